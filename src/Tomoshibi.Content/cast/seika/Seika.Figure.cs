using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Seika
{
    public override Person Figure => new(
        Hair: new(0xa8, 0xd8, 0xe8), Eyes: new(0x6c, 0x5c, 0xd0), Complexion.Pale, HairFront.Parted, HairBack.Twintails,
        new(Models.StarDress.Sew), Cloth: new(0x2c, 0x3c, 0x80), Trim: new(0xb8, 0xd8, 0xf4), Headgear.Horns)
    {
        Features = s_face,
        Rest = new(Mouth.Smile, 0.95f, -0.3f),
        Attire = new(Sign.Star) { Leather = new(0x34, 0x48, 0x98) },
    };
}
