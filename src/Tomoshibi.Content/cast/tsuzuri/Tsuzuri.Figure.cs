using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Tsuzuri
{
    public override Person Figure => new(Looks, Models.ScholarRobe.Outfit)
    {
        Rest = new(Mouth.Calm, 0.95f, -0.1f),
        Attire = new(Sign.Page) { Shoes = Shoes.Slippers, Leather = new(0x5c, 0x48, 0x48) },
    };
}
