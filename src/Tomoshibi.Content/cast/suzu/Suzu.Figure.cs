using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Suzu
{
    public override Person Figure => new(
        Hair: new(0xb8, 0x3c, 0x3c), Eyes: new(0x44, 0xa4, 0x8c), Complexion.Fair, HairFront.Swept, HairBack.Ponytail,
        new(Models.FireworkCoat.Sew, HidesArms: true), Cloth: new(0x2c, 0x2e, 0x44), Trim: new(0xe8, 0xa4, 0x30), Headgear.HairTie)
    {
        Features = s_face,
        Marks = static (canvas, _) => Marks.Mole(canvas, 36, 152),
        Rest = new(Mouth.Smirk, 0.94f, 0.15f),
        Attire = new(Sign.Spark) { Prop = Prop.Rockets },
    };
}
