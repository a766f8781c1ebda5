/*
 * Gives Mio a fixed voice and her four cries, made once per instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Mio
{
    public override Voice Voice { get; } = new(new(236, 1.02, 0.45) { Pace = 0.88, Lilt = 0.6 }, "ano", Mood.Plain);

    public override string[] Cries { get; } = ["haa", "nagare", "seiryuu", "harae"];
}
