/*
 * Builds Jin's figure from a copy of his Looks with a brighter red trim, so that Looks itself
 * keeps the darker one for its other users.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Jin
{
    public override Person Figure => new(Looks with { Trim = new(0xde, 0x3a, 0x3a) }, Models.LacedArmour.Outfit)
    {
        Marks = static (canvas, _) => Marks.Scar(canvas, "M92 108 L68 152 M64 126 L94 138"),
        Rest = new(Mouth.Firm, 0.92f, 0.35f) { Blush = 0 },
        Attire = new(Sign.Diamond) { IsMale = true, Wide = 1.08f, Steel = new(0x48, 0x4c, 0x60), Shoes = Shoes.Greaves, HasLantern = false },
    };
}
