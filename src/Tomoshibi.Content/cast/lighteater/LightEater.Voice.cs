/*
 * Gives the creature its voice, made once with each instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class LightEater
{
    public override Voice Voice { get; } = new(new(62, 1.2, 0.5), "aa", Mood.Sad);
}
