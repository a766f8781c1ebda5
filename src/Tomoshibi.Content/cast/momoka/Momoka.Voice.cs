/*
 * Gives Momoka a fixed voice and her four cries, made once per instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Momoka
{
    public override Voice Voice { get; } = new(new(300, 0.86, 0.3) { Pace = 1.12, Lilt = 1.5 }, "nyaa", Mood.Asking);

    public override string[] Cries { get; } = ["nya", "hunyaa", "ranbu", "sinobi"];
}
