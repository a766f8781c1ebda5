using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Tsuzuri
{
    public override Person Figure => new(
        Hair: new(0xd4, 0xd8, 0xe6), Eyes: new(0x7a, 0x84, 0xc8), Complexion.Pale, HairFront.Middle, HairBack.Braid,
        new(Models.ScholarRobe.Sew), Cloth: new(0x44, 0x68, 0x94), Trim: new(0xe6, 0xdc, 0xc0), Headgear.Glasses)
    {
        Features = s_face,
        Rest = new(Mouth.Calm, 0.95f, -0.1f),
        Attire = new(Sign.Page) { Shoes = Shoes.Slippers, Leather = new(0x5c, 0x48, 0x48) },
    };
}
