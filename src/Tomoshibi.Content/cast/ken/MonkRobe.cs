/*
 * Paints the robe flat, by filling in the steps that Robe leaves open: skirt, skirt from behind,
 * sash, weave, and the bell on the back. Within a step the order is the layering: trousers before
 * the tails of the robe, sash before rope, cords before the knot. Points at the waist are
 * multiplied by Waist, while the hems stay as wide as they are.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A temple's short robe over wide trousers, held by a rope that rings the bell as well.</summary>
sealed partial class MonkRobe(Tone cloth, Tone trim, Tone trousers, float waist) : Robe(cloth, trim, trousers, waist, hasShortSleeves: true)
{
    static readonly Tone s_rope = new SKColor(0xe0, 0xb4, 0x6c);

    protected override void PaintSkirt(SKCanvas canvas)
    {
        // One leg to a row: its outline and the folds that are clipped to it. With Waist 0.98 the
        // first leg meets the waist at 117.6, yet its foot still ends at 216.
        foreach (var (outline, folds) in ((string, string[])[])
        [
            ($"M20 330 C30 440 40 560 44 800 H216 C204 560 160 420 {120 * Waist} 326 Z", ["M52 350 C74 470 92 600 96 790", "M88 350 C124 470 150 600 158 790", "M34 360 C40 480 56 600 62 790"]),
            ($"M{-96 * Waist} 326 C-132 420 -166 560 -178 800 H16 C18 620 20 470 30 330 Z", ["M-74 350 C-104 470 -126 600 -134 790", "M-40 350 C-56 470 -70 600 -78 790", "M0 350 C-8 470 -18 600 -24 790"]),
        ])
        {
            using var leg = Brush.Path(outline);
            canvas.Form(leg, Skirt, 20);
            canvas.Within(leg, _ => Array.ForEach(folds, fold => canvas.Fold(fold, 28, Skirt, 0.8f)));
        }

        // The robe's tails.
        foreach (var (outline, hem, fold) in ((string, string, string)[])
        [
            ($"M-10 320 C0 380 14 430 18 470 C80 492 130 482 172 446 C160 400 140 360 {122 * Waist} 316 Z", "M10 462 C80 484 130 474 180 434", "M60 340 C74 390 92 430 98 490"),
            ($"M{-98 * Waist} 316 C-120 360 -138 410 -146 454 C-100 488 -30 490 26 464 C24 420 18 370 10 320 Z", "M-154 444 C-100 480 -30 482 34 454", "M-54 340 C-66 390 -76 430 -80 490"),
        ])
        {
            // The tails come after the legs and cover their tops. At the waist one reaches to -10
            // and the other to 10, so the second laps over the first.
            using var tail = Brush.Path(outline);
            canvas.Overhang(tail, Cloth, 14);
            canvas.Within(tail, _ =>
            {
                // The hem runs a little past the tail on both sides, and the clip cuts it to
                // shape.
                canvas.Hem(hem, 20, Trim, Cloth.Color);
                canvas.Fold(fold, 22, Cloth, 0.8f);
            });
        }
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        // The seam starts at 400, above the foot of the tail at 470. As the tail is painted
        // second, it hides where the seam begins.
        using (var trousers = Back(canvas, Skirt, 760, 34)) canvas.Within(trousers, _ => canvas.Stroke("M0 400 C-4 540 4 660 0 800", 7, Skirt.Line));
        using var tail = Back(canvas, Cloth, 470, 8, foot => canvas.Hem(foot, 22, Trim, Cloth.Color));
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        // The base goes first, so that the bell lies on top of what it paints.
        base.PaintOverBack(canvas);
        // His temple's bell, with the crack that he has put into it.
        canvas.Form("M-30 196 C-34 150 -26 112 0 112 C26 112 34 150 30 196 C38 204 38 212 34 214 H-34 C-38 212 -38 204 -30 196 Z", Trim, 7, 5);
        canvas.Stroke("M-30 186 H30 M-12 112 C-12 96 12 96 12 112", 4.4f, Cloth.Color);
        canvas.Stroke("M6 214 L-2 190 L10 172 L0 150", 4.4f, Cloth.Line);
    }

    protected override void PaintSash(SKCanvas canvas)
    {
        Band(canvas, Trim, 244, 334, 6);
        canvas.Fold("M-96 270 C-40 286 40 286 110 268", 12, Trim, 0.5f);
        // Two turns of rope, 28 apart. The first goes from y = 276 on the left to 268 on the right
        // and sags between.
        foreach (var y in (float[])[276, 304]) canvas.Cord($"M{-108 * Waist} {y} C-40 {y + 18} 60 {y + 16} {134 * Waist} {y - 8}", 14, s_rope);
        canvas.Cord("M-46 304 C-70 360 -52 410 -64 450", 13, s_rope);
        canvas.Cord("M-40 304 C-30 350 -36 380 -26 416", 13, s_rope);
        // The tassels start 4 above the ends of their cords, at 446 and 412, and so cover them.
        canvas.Tassel(-64, 446, 1, s_rope, 4);
        canvas.Tassel(-26, 412, 1, s_rope, -4);
        // The knot comes last and hides where both hanging cords begin, at -46 and -40.
        canvas.Ball(-44, 300, 17, s_rope, 5);
    }

    // The wheel of his temple, on the chest.
    protected override void Weave(SKCanvas canvas) => canvas.Pattern(new(-140, 60, 180, 260), Needlework.Spark, 46, 0.8f, Cloth.Shade.WithAlpha(90));
}
