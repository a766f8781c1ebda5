/*
 * Gives Shifu his voice, set once for each instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Shifu
{
    public override Voice Voice { get; } = new(new(247, 0.93, 0.39), "ossu", Mood.Glad);
}
