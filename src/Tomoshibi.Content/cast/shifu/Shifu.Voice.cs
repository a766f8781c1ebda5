using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Shifu
{
    public override Voice Voice { get; } = new(Voices.ThroatOf(1, isMan: false), "ossu", Mood.Glad);
}
