using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Sora
{
    public override Person Figure => new(
        Hair: new(0xe0, 0xc0, 0x80), Eyes: new(0x4a, 0x8c, 0xb8), Complexion.Fair, HairFront.Tousled, HairBack.Short,
        new(Models.StudentCoat.Sew, HidesArms: true), Cloth: new(0x30, 0x3c, 0x74), Trim: new(0xe8, 0xc0, 0x5c), Headgear.Glasses)
    {
        Features = s_face,
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 132),
        Rest = new(Mouth.Shy, 1, -0.5f) { Blush = 1.2f },
        Attire = new(Sign.Star) { IsMale = true },
    };
}
