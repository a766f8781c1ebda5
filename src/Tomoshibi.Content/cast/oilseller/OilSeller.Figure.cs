/*
 * Builds the oil seller's figure from her looks and the plain robe's outfit, with a mole and
 * sandals.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class OilSeller
{
    public override Person Figure => new(Looks, Models.Robe.Outfit)
    {
        Marks = static (canvas, _) => Marks.Mole(canvas, -70, 132),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals },
    };
}
