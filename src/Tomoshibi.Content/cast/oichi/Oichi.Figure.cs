using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Oichi
{
    public override Person Figure => new(
        Hair: new(0xd8, 0xd4, 0xdc), Eyes: new(0x7a, 0x60, 0x50), Complexion.Weathered.Lighter(0.2f), HairFront.Combed, HairBack.Bun,
        new(Models.InnRobe.Sew), Cloth: new(0x6c, 0x4a, 0x6a), Trim: new(0xe8, 0xd8, 0xc0), Headgear.Hairpin)
    {
        Features = s_face,
        Marks = static (canvas, skin) => FrontMarks.Lines(canvas, skin, FrontMarks.Old + "M-30 118 C-42 126 -44 142 -36 154 M30 118 C42 126 44 142 36 154"),
        Rest = new(Mouth.Smile, 0.9f, -0.35f),
        Attire = new(Sign.Flame) { Shoes = Shoes.Sandals, Leather = new(0x5c, 0x3c, 0x58) },
    };
}
