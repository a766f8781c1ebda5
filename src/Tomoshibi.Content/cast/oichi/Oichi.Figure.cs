/*
 * Builds お壱's figure from her looks and the inn robe's outfit, with the lines of her face, a
 * resting smile and sandals.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Oichi
{
    public override Person Figure => new(Looks, Models.InnRobe.Outfit)
    {
        Marks = static (canvas, skin) => FrontMarks.Lines(canvas, skin, FrontMarks.Old + "M-30 118 C-42 126 -44 142 -36 154 M30 118 C42 126 44 142 36 154"),
        Rest = new(Mouth.Smile, 0.9f, -0.35f),
        Attire = new(Sign.Flame) { Shoes = Shoes.Sandals, Leather = new(0x5c, 0x3c, 0x58) },
    };
}
