/*
 * Holds what she sounds like: a glad voice on "rara" and four cries.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Seika
{
    public override Voice Voice { get; } = new(new(225, 0.9, 0.2) { Pace = 0.92, Lilt = 1.9 }, "rara", Mood.Glad);

    public override string[] Cries { get; } = ["rara", "kirari", "hosi otosi", "meguru"];
}
