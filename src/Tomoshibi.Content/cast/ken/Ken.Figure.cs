/*
 * Describes the figure that the tailor dresses: looks, outfit, plaster, resting face and attire.
 * Every read builds a new Person.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Ken
{
    public override Person Figure => new(Looks, Models.MonkRobe.Outfit)
    {
        Marks = static (canvas, _) => FrontMarks.Plaster(canvas, 82, 144, 14),
        Rest = new(Mouth.Grin, 1, 0.1f),
        Attire = new(Sign.Bell) { IsMale = true, Shoes = Shoes.Wraps, Leather = new(0xd8, 0xb4, 0x70), Prop = Prop.Beads },
    };
}
