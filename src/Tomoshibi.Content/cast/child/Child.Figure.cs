/*
 * Puts the child's figure together anew at each access: looks, a dress, freckles, a grin, and
 * sandals as shoes.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Child
{
    public override Person Figure => new(Looks, Models.Dress.Outfit)
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 138),
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Flame) { Shoes = Shoes.Sandals },
    };
}
