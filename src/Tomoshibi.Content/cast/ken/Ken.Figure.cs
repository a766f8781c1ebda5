using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Ken
{
    public override Person Figure => new(
        Hair: new(0x2c, 0x28, 0x30), Eyes: new(0x8c, 0x4a, 0x2c), new(0xf2, 0xc6, 0xa0), HairFront.Spiky, HairBack.Short,
        new(Models.MonkRobe.Sew), Cloth: new(0xe2, 0x7c, 0x34), Trim: new(0xf6, 0xea, 0xd2), Headgear.Headband)
    {
        Features = s_face,
        Marks = static (canvas, _) => FrontMarks.Plaster(canvas, 82, 144, 14),
        Rest = new(Mouth.Grin, 1, 0.1f), HasGap = true,
        Attire = new(Sign.Bell) { IsMale = true, Shoes = Shoes.Wraps, Leather = new(0xd8, 0xb4, 0x70), Prop = Prop.Beads },
    };
}
