/*
 * Gives 灯 her voice and four cries, each made once with her.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Akari
{
    public override Voice Voice { get; } = new(new(280, 0.97, 0.25) { Lilt = 1.2 }, "nee", Mood.Plain);

    public override string[] Cries { get; } = ["ei", "taa", "issen", "ikuyo"];
}
