/*
 * Puts Gen in armour with a cape, on a copy of his Looks in which only the trim differs; Looks
 * itself stays as it is.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Gen
{
    public override Person Figure => new(Looks with { Trim = new(0x9e, 0x8c, 0x78) }, Models.Armour.Outfit)
    {
        // Adds two mirrored lines to the shared marks of age.
        Marks = static (canvas, skin) => FrontMarks.Lines(canvas, skin, FrontMarks.Old + "M-7 18 C-9 28 -9 38 -6 46 M7 18 C9 28 9 38 6 46"),
        Rest = new(Mouth.Calm, 0.9f, 0.4f) { Blush = 0 },
        Attire = new(Sign.Bar) { IsMale = true, Wide = 1.28f, Cape = new(0x7c, 0x34, 0x30), Steel = new(0x78, 0x7c, 0x8c), Shoes = Shoes.Greaves },
    };
}
