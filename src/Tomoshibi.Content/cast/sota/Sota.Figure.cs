using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Sota
{
    public override Person Figure => new(
        Hair: new(0x8a, 0x5c, 0x34), Eyes: new(0x4c, 0x9a, 0x5c), new(0xf2, 0xc6, 0xa0), HairFront.Tousled, HairBack.Short,
        new(Models.Coat.Sew, HidesArms: true), Cloth: new(0x3f, 0x7a, 0x5a), Trim: new(0xe4, 0xc8, 0x7c), Headgear.Headband)
    {
        Features = s_face,
        Marks = static (canvas, _) => FrontMarks.Plaster(canvas, 0, 104, -8),
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Feather) { IsMale = true, Hem = 270, Legs = new(0x7a, 0x62, 0x48), Under = new(0x8a, 0x5a, 0x38), Prop = Prop.Satchel },
    };
}
