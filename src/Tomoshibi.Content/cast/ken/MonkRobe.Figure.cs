/*
 * Sews the robe as a solid figure: shoes and trousers, then chest, skirt and crossed collar, then
 * the rope, and last the sleeves and bandages. Sew sets the order, and Rope ties the waist. Cloth
 * and trim come from the person, the sign and the hem from the attire.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class MonkRobe
{
    static readonly SKColor s_plum = new(0x62, 0x40, 0x58);

    public override void Sew(Tailor tailor)
    {
        var (color, trim, sculpture) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Sculpture);
        Footwear.Make(tailor);
        var trousers = tailor.Creased(70, 70, s_plum, Anatomy.Leg);
        // Wide, and tied below the knee.
        sculpture.OnBothSides(() => tailor.Shape.Leg(trousers, 8, 5, (440, 44), (390, 54), (325, 56), (235, 67), (178, 62), (152, 42)));

        Chest(tailor);
        // The attire may set its own hem; without one the skirt ends at 315. The trousers start at
        // 440, well under it, so no gap shows.
        tailor.Skirt(new(color, trim) { Hem = 0.13f, Edge = 0.07f, Sign = tailor.Attire.Sign }, 20, 4,
            [new(505, 98, 78, 78), new(430, 118, 98, 102), new(tailor.Attire.Hem ?? 315, 152, 128, 134)], (0, 34), 0.06f, follow: Anatomy.ShortSkirt);
        Cross(tailor, trim);
        Rope(tailor, trim);

        var sleeve = tailor.Creased(60, 50, color, Anatomy.UpperSleeve);
        var edge = tailor.Felt(trim, Anatomy.UpperSleeve);
        sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 0.84f, 8, 5, 10, 46, 50, 54, 60);
            // The edge starts at 0.78, before the sleeve ends at 0.84, so the two overlap. Mouth
            // then closes the opening at the edge's own end, 0.9, with the same width of 56;
            // change them together.
            tailor.Shape.Sleeve(edge, 0.78f, 0.9f, 8, 2, 60, 64, 56);
            tailor.Shape.Mouth(edge, 0.9f, 56);
            tailor.Shape.Sleeve(tailor.Felt(trim, Anatomy.Limb), 1.5f, 1.95f, 8, 3, 28, 33, 33, 27);
        });
    }

    static void Rope(Tailor tailor, SKColor band)
    {
        SKColor rope = new(0xe8, 0xc8, 0x84);
        Section waist = new(512, 102, 83, 82);
        tailor.Belt(band, 84, waist, hasBuckle: false);
        // Three turns at 21, 1 and -19, so they lie side by side, evenly about the waist.
        for (var turn = 0; turn < 3; turn++) tailor.Cord(tailor.Felt(rope, Anatomy.Trunk), 84, waist, 21 - turn * 20);

        // The ends hang beside the knot, with tassels.
        var end = tailor.Felt(rope, Anatomy.Skirt);
        tailor.Sculpture.Ball(6, 4, end, new(34, 508, 116), new(19, 19, 15));
        // Each point has its width in the second list. From 7 it doubles to 14 within 6 of height,
        // which makes the tassel; the two ends differ in length through low.
        foreach (var (x, low) in new[] { (26f, 372f), (50, 404) })
            tailor.Sculpture.Tube(5, 5, end, [new(34, 500, 120), new(x, 450, 130), new(x + 2, low + 34, 140), new(x + 2, low + 28, 142), new(x + 2, low, 146)], [7, 7, 7, 14, 16]);
    }
}
