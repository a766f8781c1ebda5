/*
 * Builds the docker's figure from his Looks and the coat outfit, and adds legs, under layer and
 * shoes.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Docker
{
    public override Person Figure => new(Looks, Models.Coat.Outfit)
    {
        Attire = new(Sign.Wave) { IsMale = true, Wide = 1.12f, Hem = 330, Legs = new(0x54, 0x50, 0x5c), Under = new(0x6c, 0x74, 0x94), Shoes = Shoes.Wraps },
    };
}
