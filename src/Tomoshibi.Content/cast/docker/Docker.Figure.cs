using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Docker
{
    public override Person Figure => new(
        Hair: new(0x3c, 0x34, 0x38), Eyes: new(0x54, 0x44, 0x38), new(0xf2, 0xc6, 0xa0), HairFront.Spiky, HairBack.Short,
        new(Models.Coat.Sew, HidesArms: true), Cloth: new(0x40, 0x4c, 0x78), Trim: new(0xe0, 0xdc, 0xd0), Headgear.Headband)
    {
        Features = Looks.Features,
        Attire = new(Sign.Wave) { IsMale = true, Wide = 1.12f, Hem = 330, Legs = new(0x54, 0x50, 0x5c), Under = new(0x6c, 0x74, 0x94), Shoes = Shoes.Wraps },
    };
}
