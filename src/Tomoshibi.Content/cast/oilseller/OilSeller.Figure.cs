using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class OilSeller
{
    public override Person Figure => new(
        Hair: new(0x54, 0x3c, 0x34), Eyes: new(0x6a, 0x50, 0x3c), Complexion.Fair, HairFront.Parted, HairBack.Braid,
        new(Models.Robe.Sew), Cloth: new(0x4c, 0x70, 0x74), Trim: new(0xe4, 0xd0, 0xa4))
    {
        Features = Looks.Features,
        Marks = static (canvas, _) => Marks.Mole(canvas, -70, 132),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals },
    };
}
