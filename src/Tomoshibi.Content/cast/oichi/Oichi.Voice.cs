/*
 * Gives お壱 her voice, made once with her and kept.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Oichi
{
    public override Voice Voice { get; } = new(new(208, 1, 0.6), "doree", Mood.Plain);
}
