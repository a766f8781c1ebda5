/*
 * Builds a new Person at each read from Looks and the shrine robe, adding mole, sign and sandals.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Mio
{
    public override Person Figure => new(Looks, Models.ShrineRobe.Outfit)
    {
        Marks = static (canvas, _) => Marks.Mole(canvas, 84, 128),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals, Leather = new(0xc8, 0x4c, 0x58) },
    };
}
