/*
 * Gives the character a voice and four cries, both built with the instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Tsuzuri
{
    public override Voice Voice { get; } = new(new(212, 0.93, 0.65) { Pace = 0.95, Lilt = 0.4 }, "fumu", Mood.Plain);

    public override string[] Cries { get; } = ["soko", "tugi", "arasi", "siori"];
}
