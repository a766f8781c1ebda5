/*
 * Makes her modelled figure anew at each request, grinning, with paw sign and tail.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Momoka
{
    public override Person Figure => new(Looks, Models.FlouncedDress.Outfit)
    {
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Paw) { Prop = Prop.Tail, Legs = Legs },
    };
}
