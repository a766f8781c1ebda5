/*
 * Gives Sora a voice built once with the object.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Sora
{
    public override Voice Voice { get; } = new(new(196, 1, 0.3), "anoo", Mood.Asking);
}
