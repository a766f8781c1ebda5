/*
 * Gives Gen his voice and his four cries, both built with the instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Gen
{
    public override Voice Voice { get; } = new(new(92, 1.26, 0.35) { Pace = 0.82, Lilt = 0.6 }, "umu", Mood.Plain);

    public override string[] Cries { get; } = ["fun", "nuu", "iwakudaki", "niou"];
}
