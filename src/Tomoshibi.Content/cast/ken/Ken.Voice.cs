/*
 * Gives the voice and the cries, each made once with the object.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Ken
{
    public override Voice Voice { get; } = new(new(160, 1.08, 0.12) { Pace = 1.08, Lilt = 1.5 }, "hai", Mood.Shout);

    public override string[] Cries { get; } = ["osu", "toryaa", "nitirin", "kiai"];
}
