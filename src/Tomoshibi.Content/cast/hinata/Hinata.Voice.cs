/*
 * Gives Hinata her voice and her four cries, both built with the instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Hinata
{
    public override Voice Voice { get; } = new(new(362, 0.97, 0.15) { Pace = 0.82, Lilt = 0.9 }, "ara", Mood.Asking);

    public override string[] Cries { get; } = ["yaa", "hikari", "syokou", "norito"];
}
