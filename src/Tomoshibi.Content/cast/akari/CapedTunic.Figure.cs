/*
 * Sews the caped tunic for the 3D figure, from the trousers outwards: bodice, pale skirt, tunic
 * skirt, belt and pouch, sleeves, long cape, short mantle, collar and clasp. The lists of rings
 * run from the top down, each beginning with its height.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class CapedTunic
{
    static readonly SKColor s_leather = new(0x94, 0x58, 0x34);

    public override void Sew(Tailor tailor)
    {
        // Colours come from the person sewn for, and not from this costume's own Cloth and Trim,
        // which the painting methods use.
        var (color, trim, sign) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Attire.Sign);
        tailor.Trousers(tailor.Attire.Legs ?? color.Darker(0.35f));
        Footwear.Make(tailor, trim);

        tailor.Garment(new(color, trim) { Folds = 2, FoldsFrom = 0.4f, Details = canvas => canvas.Buttons(trim, 95, 235, 5, loop: 26) },
            Anatomy.Torso, 14, 5, tailor.Shape.Trunk(735, 490, 7), folds: 0, hasHem: false);
        // The tunic parts in front, and a pale skirt looks out.
        tailor.Garment(new(new(0xf0, 0xd8, 0xc4), trim) { Folds = 9 }, Anatomy.Skirt, 20, 3,
            [new(500, 84, 70, 70), new(440, 106, 90, 92), new(350, 138, 118, 124), new(258, 162, 140, 146)], folds: 0.06f);
        // Wider than the pale skirt inside it, 120 against 106 at height 440. An attire's Hem
        // replaces only the last height: it has to stay below 350, the ring before, and above 258
        // if the pale skirt is to look out underneath.
        tailor.Skirt(new(color, trim) { Hem = 0.13f, Edge = 0.06f, Sign = sign }, 20, 4,
            [new(505, 92, 78, 78), new(440, 120, 102, 106), new(350, 156, 134, 142), new(tailor.Attire.Hem ?? 285, 176, 152, 160)], (0, 15));
        tailor.Belt(s_leather, 36, new(500, 90, 76, 77));
        Pouch(tailor);
        Cloak.Sleeves(tailor, color, trim);

        Cloak.Cape(tailor, new(tailor.Attire.Cape ?? color, trim) { Hem = 0.1f, Edge = 0.06f, Sign = sign, HasFlame = true }, trim,
            [new(705, 112, 80, 92), new(600, 146, 104, 124), new(420, 188, 138, 178), new(205, 232, 160, 214)], 92);
        // Lies over the long cape's upper end: it is 150 wide at 690, where the cape has only 112
        // at 705.
        tailor.Garment(new(color, trim) { Hem = 0.17f, Folds = 6, Sign = sign }, Anatomy.Mantle, 30, 3,
            [new(752, 56, 50, 56), new(730, 108, 72, 82), new(690, 150, 104, 112), new(640, 178, 128, 142)], folds: 0.02f, cut: new(10, 17));
        Cloak.Collar(tailor, trim);
        tailor.Sculpture.Ball(8, 4, tailor.Brass(Anatomy.Trunk), new(0, 742, 78), new(17, 17, 10));
    }

    /// <summary>For flint and wicks, at the right hip.</summary>
    static void Pouch(Tailor tailor) => tailor.Sculpture.Within(Matrix4x4.CreateRotationY(0.75f) * Matrix4x4.CreateTranslation(88, 452, 92), () =>
    {
        // Bound to the waist's bone, the pouch goes with the hips and not with a leg.
        // System.Numerics applies the left matrix first, so it turns by 0.75, about 43 degrees,
        // round its own middle before it is moved to the hip.
        var waist = Follows.Bone("waist");
        tailor.Sculpture.Plate(tailor.Leather(s_leather, waist), [new(-27, 26), new(27, 26), new(29, -16), new(18, -28), new(-18, -28), new(-29, -16)], 30, 0.2f);
        tailor.Sculpture.Ball(5, 3, tailor.Brass(waist), new(0, -2, 16), new(7, 7, 5));
    });
}
