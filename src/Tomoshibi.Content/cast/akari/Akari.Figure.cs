using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Akari
{
    public override Person Figure => new(
        Hair: new(0xd8, 0x5a, 0x34), Eyes: new(0xf0, 0x94, 0x2c), Complexion.Fair, HairFront.Parted, HairBack.Bob,
        new(Models.CapedTunic.Sew, HidesArms: true), Cloth: new(0x33, 0x45, 0x92), Trim: new(0xf2, 0x8c, 0x3c))
    {
        Features = s_face,
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 126),
        Rest = new(Mouth.Smile), HasCowlick = true,
        Attire = new(Sign.Flame),
    };
}
