/*
 * Holds the voice's settings and four short cries, built once per instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Shino
{
    public override Voice Voice { get; } = new(new(262, 0.86, 0.8) { Pace = 0.78, Lilt = 0.8 }, "ano ne", Mood.Sad);

    public override string[] Cries { get; } = ["kiete", "yaa", "yotuyu", "nenne"];
}
