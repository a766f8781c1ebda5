/*
 * Gives Jin his voice and his four cries, made once for each instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Jin
{
    public override Voice Voice { get; } = new(new(122, 1.13, 0.6) { Pace = 1.1, Lilt = 0.7 }, "oi", Mood.Plain);

    public override string[] Cries { get; } = ["ora", "simee", "kagenui", "tigiri"];
}
