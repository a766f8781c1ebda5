/*
 * Makes Hinata's modelled figure anew at each read from her looks and the dawn dress.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Hinata
{
    public override Person Figure => new(Looks, Models.DawnDress.Outfit)
    {
        Rest = new(Mouth.Smile, 1, -0.1f),
        Attire = new(Sign.Sun) { Hem = 190, Legs = Legs, Shoes = Shoes.Slippers },
    };
}
