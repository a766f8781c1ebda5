/*
 * Gives the kiln its voice, made once with each instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Kiln
{
    public override Voice Voice { get; } = new(new(74, 1.2, 0.6), "gou", Mood.Sad);
}
