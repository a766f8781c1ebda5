using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Suzu
{
    public override Voice Voice { get; } = new(new(308, 1.02, 0.1) { Pace = 1.3 }, "saa", Mood.Plain);

    public override string[] Cries { get; } = ["don", "sorya", "hanabi", "kemuri"];
}
