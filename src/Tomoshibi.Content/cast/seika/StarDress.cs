/*
 * Paints the dress in parts, front and back, which the base class asks for one by one. Skirts are
 * a pale underskirt with petals over it, and both sides send their petals through Petal. Stars
 * scatters sparks on bodice, petals and puffs by a fixed rule, so they come out in the same places
 * every time. Coordinates with Waist in them are those at the belt; the others stay put, so a
 * narrow waist does not narrow the hem.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A dress for looking at the sky: long petals of night cloth full of stars over a pale pleated skirt, and a star-shaped collar.</summary>
sealed partial class StarDress(Tone cloth, Tone trim, float waist) : Dress(cloth, trim, waist)
{
    static readonly SKColor s_gold = new(0xff, 0xe4, 0x9c);

    protected override void PaintSkirt(SKCanvas canvas)
    {
        // With a waist of 0.9 the belt runs from -82.8 to 104.4, while the hem keeps its width.
        using var pale = Brush.Path($"M{-92 * Waist} 322 C-130 400 -176 540 -192 800 H226 C208 540 162 400 {116 * Waist} 322 Z");
        canvas.Form(pale, Trim, 20);
        canvas.Within(pale, _ =>
        {
            // The row of stars runs from -280 to 330, past both edges, and is held to the cloth by
            // Within.
            canvas.Sew("M-280 640 C-100 676 120 674 330 626", Needlework.Star, 40, 1.1f, Cloth.Color);
            Pleats(canvas, Trim, 2.1f, 9, 350);
        });
        // The right petal comes first, then the left, and the middle one last, so that it covers
        // the inner edges of both.
        foreach (var (petal, folds) in ((string, string[])[])
        [
            ($"M{60 * Waist} 320 C130 400 220 470 246 620 C190 600 110 540 70 470 C50 420 40 370 30 330 Z", ["M80 340 C120 420 170 500 220 590"]),
            ($"M{-94 * Waist} 320 C-150 380 -210 470 -222 610 C-170 590 -110 540 -70 460 C-50 410 -40 370 -34 330 Z", ["M-70 340 C-110 420 -160 500 -198 586"]),
            ($"M{-60 * Waist} 320 C-92 420 -84 520 -26 640 C40 540 80 430 {96 * Waist} 320 Z", ["M-30 340 C-46 430 -42 520 -26 610", "M10 340 C10 430 0 520 -14 600", "M48 340 C44 420 26 500 6 560"]),
        ])
            Petal(canvas, petal, folds);
    }

    protected override void PaintBodice(SKCanvas canvas)
    {
        using var all = Brush.Path("M-200 60 H240 V340 H-200 Z");
        // Both ends have the same violet and differ in alpha alone, so nothing shows above 120 and
        // the colour grows down to the belt.
        canvas.Fill(all, SKShader.CreateLinearGradient(new(0, 120), new(0, 330), [new(0x8c, 0x60, 0xe0, 0), new(0x8c, 0x60, 0xe0, 110)], SKShaderTileMode.Clamp));
        // An area of 280 by 210 gets 45 stars.
        Stars(canvas, new(-130, 110, 150, 320));
        canvas.Stroke("M-80 60 C-88 150 -76 230 -66 330 M92 60 C100 150 86 230 76 330", 5, Trim.Color);
        canvas.Stroke("M-14 120 V330", 3, Cloth.Line);
        foreach (var y in (float[])[170, 216, 262])
        {
            using var button = Brush.Star(Body.Middle, y, 12, 5.4f);
            canvas.Form(button, s_gold, 4, 4);
        }

        canvas.Fold("M110 150 C106 190 90 214 56 232", 15, Cloth, 0.7f);
        canvas.Fold("M-106 150 C-100 190 -84 214 -56 230", 13, Cloth, 0.7f);
    }

    public override void PaintShoulders(SKCanvas canvas)
    {
        // The puffs go first, so the collar hides where they begin. The negative size of the
        // second one turns it to the other side.
        Puff(canvas, 136, 66, 1);
        Puff(canvas, -112, 76, -0.96f);
        using var collar = Brush.Path("M-60 -12 C-92 4 -130 26 -156 70 C-120 70 -92 78 -74 96 C-60 84 -40 80 -22 128 C4 84 30 84 52 100 C74 80 110 70 176 66 C150 24 98 4 64 -12 C40 20 -30 22 -60 -12 Z");
        canvas.Overhang(collar, Cloth, 14);
        canvas.Within(collar, _ =>
        {
            // Within shows the inner half of a stroke. So 18 of trim leaves 9, the cloth over it
            // takes back the outer 4.5, and a line of trim remains a little way in from the edge.
            canvas.Stroke(collar, 18, Trim.Color);
            canvas.Stroke(collar, 9, Cloth.Color);
            canvas.Sew("M-128 50 C-90 54 -50 70 -20 72 C30 70 90 56 146 48", Needlework.Star, 30, 0.8f, s_gold);
        });
        using var star = Brush.Star(-14, 40, 30, 13);
        canvas.Form(star, s_gold, 7, 5);
        canvas.Ball(-14, 41, 7, new SKColor(0x7c, 0x8c, 0xff), 2.4f);
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        // Back paints the underskirt and returns its path, which is disposed of here. The callback
        // sews the stars along the foot that Back works out.
        using var pale = Back(canvas, Trim, 660, 60, foot => canvas.Sew(foot, Needlework.Star, 40, 1.3f, Cloth.Color, 14));
        // Two mirrored pairs, the outer one first and the inner one over it. Each petal has one
        // fold here, which Petal takes as a list of one.
        foreach (var (petal, fold) in ((string, string)[])
        [
            ($"M{-100 * Waist} 320 C-150 380 -214 470 -226 600 C-170 584 -104 530 -64 450 C-44 410 -34 370 -30 330 Z", "M-70 340 C-110 420 -160 500 -202 580"),
            ($"M{100 * Waist} 320 C150 380 214 470 226 600 C170 584 104 530 64 450 C44 410 34 370 30 330 Z", "M70 340 C110 420 160 500 202 580"),
            ($"M{-84 * Waist} 320 C-110 440 -120 540 -72 640 C-20 560 8 440 10 320 Z", "M-44 340 C-60 430 -70 520 -68 610"),
            ($"M{84 * Waist} 320 C110 440 120 540 72 640 C20 560 -8 440 -10 320 Z", "M44 340 C60 430 70 520 68 610"),
        ])
            Petal(canvas, petal, fold);
    }

    protected override void PaintBodiceBack(SKCanvas canvas)
    {
        // The stars must come after the base has painted the cloth, or it would cover them.
        base.PaintBodiceBack(canvas);
        Stars(canvas, new(-110, 110, 110, 310));
    }

    /// <summary>Night cloth, from 340 at the belt to 640 at its tip.</summary>
    public void Petal(SKCanvas canvas, string petal, params string[] folds)
    {
        using var leaf = Brush.Path(petal);
        canvas.Overhang(leaf, Cloth, 18);
        canvas.Within(leaf, _ =>
        {
            // Clear down to 360 and strongest at 640, the tip of the longest petal; shorter petals
            // end before the full violet.
            canvas.Fill(leaf, SKShader.CreateLinearGradient(new(0, 360), new(0, 640), [new(0x8c, 0x60, 0xe0, 0), new(0x8c, 0x60, 0xe0, 170)], SKShaderTileMode.Clamp));
            canvas.Stroke(leaf, 16, Trim.Color);
            canvas.Stroke(leaf, 9, Cloth.Color);
            // Stars are counted and strewn for the box around the petal, so those in its corners
            // fall outside the leaf and are cut away.
            Stars(canvas, leaf.Bounds);
            // Last, so that the shade of a fold also falls on the stars and the border.
            foreach (var fold in folds) canvas.Fold(fold, 22, Cloth, 0.75f);
        });
    }

    protected override void PaintPuff(SKCanvas canvas)
    {
        base.PaintPuff(canvas);
        Stars(canvas, new(-40, -40, 60, 50));
    }

    /// <summary>
    /// Strews stars over a rectangle without chance, and does not clip them itself, so a caller
    /// that needs an edge must set it.
    /// </summary>
    static void Stars(SKCanvas canvas, SKRect area)
    {
        using var spark = Brush.Path(Needlework.Spark);
        // One star to 1300 square units, rounded down; an area smaller than that gets none.
        var count = (int)(area.Width * area.Height / 1300);
        for (var i = 0; i < count; i++)
        {
            // Steps by a fraction and keeps what is left after the whole number, which spreads the
            // stars without rows. The first stands in the upper left corner at size 0.16; the
            // second is 0.618 across, 0.754 down and 0.345 big. Sizes stay below 0.66.
            var (x, y, size) = (area.Left + area.Width * (i * 0.618f % 1), area.Top + area.Height * (i * 0.754f % 1), 0.16f + 0.5f * (i * 0.37f % 1));
            // Every third star is gold, beginning with the first.
            canvas.At(x, y, 0, size, _ => canvas.Fill(spark, i % 3 == 0 ? s_gold : new SKColor(0xe8, 0xf0, 0xff)));
        }
    }
}
