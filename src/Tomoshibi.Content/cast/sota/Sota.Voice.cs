/*
 * Holds the courier's voice and four cries, both made once with the object.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Sota
{
    public override Voice Voice { get; } = new(new(190, 1.03, 0.2) { Pace = 1.2, Lilt = 1.3 }, "yoo", Mood.Glad);

    public override string[] Cries { get; } = ["hoi", "yotto", "sanren", "oikaze"];
}
