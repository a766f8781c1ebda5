using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Mio
{
    public override Person Figure => new(
        Hair: new(0x2f, 0x45, 0x6e), Eyes: new(0x3c, 0x8c, 0xd0), Complexion.Pale, HairFront.Straight, HairBack.Long,
        new(Models.ShrineRobe.Sew), Cloth: new(0xee, 0xee, 0xf6), Trim: new(0x5a, 0xa6, 0xd8), Headgear.Flower)
    {
        Features = s_face,
        Marks = static (canvas, _) => Marks.Mole(canvas, 84, 128),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals, Leather = new(0xc8, 0x4c, 0x58) },
    };
}
