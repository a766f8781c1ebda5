/*
 * Builds the courier's figure anew at each read, from his Looks, his Legs and the outfit in
 * Models.Coat.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Sota
{
    public override Person Figure => new(Looks, Models.Coat.Outfit)
    {
        Marks = static (canvas, _) => FrontMarks.Plaster(canvas, 0, 104, -8),
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Feather) { IsMale = true, Hem = 270, Legs = Legs, Under = new(0x8a, 0x5a, 0x38), Prop = Prop.Satchel },
    };
}
