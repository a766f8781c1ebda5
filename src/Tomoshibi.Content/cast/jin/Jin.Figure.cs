using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Jin
{
    public override Person Figure => new(
        Hair: new(0x24, 0x26, 0x36), Eyes: new(0xc8, 0x3c, 0x3c), Complexion.Fair, HairFront.Wild, HairBack.Ponytail,
        new(Models.LacedArmour.Sew, HidesArms: true), Cloth: new(0x26, 0x28, 0x38), Trim: new(0xd0, 0x38, 0x38), Headgear.HairTie)
    {
        Features = s_face,
        Marks = static (canvas, _) => Marks.Scar(canvas, "M92 108 L68 152 M64 126 L94 138"),
        Tie = new(0xa8, 0x2c, 0x34), Rest = new(Mouth.Firm, 0.92f, 0.35f) { Blush = 0 },
        Attire = new(Sign.Diamond) { IsMale = true, Wide = 1.08f, Steel = new(0x48, 0x4c, 0x60), Shoes = Shoes.Greaves, HasLantern = false },
    };
}
