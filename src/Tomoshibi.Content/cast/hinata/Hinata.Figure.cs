using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Hinata
{
    public override Person Figure => new(
        Hair: new(0xf4, 0xc8, 0x60), Eyes: new(0xe8, 0x7c, 0x5c), Complexion.Pale, HairFront.Wavy, HairBack.Long,
        new(Models.DawnDress.Sew), Cloth: new(0xf2, 0xa8, 0x8c), Trim: new(0xf4, 0xd0, 0x74), Headgear.Crown)
    {
        Features = s_face,
        Rest = new(Mouth.Smile, 1, -0.1f),
        Attire = new(Sign.Sun) { Hem = 190, Legs = new(0xfa, 0xf0, 0xee), Shoes = Shoes.Slippers, Leather = new(0xd8, 0x6c, 0x64) },
    };
}
