using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class OilSeller
{
    public override Person Figure => new(
        Hair: new(0x54, 0x3c, 0x34), Eyes: new(0x6a, 0x50, 0x3c), Complexion.Fair, HairFront.Parted, HairBack.Braid,
        new(Models.Robe.Sew), Cloth: new(0x4c, 0x70, 0x74), Trim: new(0xe4, 0xd0, 0xa4))
    {
        Features = new()
        {
            Skull = new(Cheeks: 2, Chin: 20, Jaw: 0.2f, Long: 3),
            Eyes = new(0.96f, 0.82f) { Slant = -0.08f, Low = 20, Lashes = 0.6f },
            Brows = new(Width: 7, Slant: -0.08f, Up: 4),
        },
        Marks = static (canvas, _) => Marks.Mole(canvas, -70, 132),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals },
    };
}
