/*
 * Paints a plainer suit of plates over a skirt, front and back, each method laying its shapes from
 * the bottom layer up. The trunk and the back come before the arms, while PaintShoulders and
 * PaintOverBack put collar, cape and shoulder pieces over them. Shoulder draws one piece for
 * either side, and Edge gives plates and caps the same brass rim.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Plates over chest and hips, and shoulder pieces.</summary>
sealed class Breastplate(Tone steel, Tone trim, Tone skirt, float waist) : Costume(steel, trim, waist)
{
    public override Sleeve Sleeve => Sleeve.Plate;

    public override Tone? Cuffs => Cloth.Color.Lighter(0.16f);

    public override void PaintTrunk(SKCanvas canvas)
    {
        using var trunk = Body.Trunk(Waist);
        canvas.Form(trunk, skirt, 20);
        // The folds begin at 430, where the lowest band will cover their tops, and the clip ends
        // them at the skirt's outline.
        canvas.Within(trunk, _ => Pleats(canvas, skirt, 1.5f, 6, 430));
        // The lowest band is painted first and the others overlap it upwards. These bands aren't
        // marked as steel, so Band adds the sheen itself.
        for (var i = 2; i >= 0; i--) Band(canvas, Cloth, 300 + i * 44, 356 + i * 46, 4 + i * 13);

        // The lower corners follow Waist and the upper ones don't. At a waist of 1.12 the foot
        // runs from about -119 to 146.
        using var plate = Brush.Path($"M-100 34 C-50 60 66 60 128 32 C166 90 148 180 {130 * Waist} 286 C60 312 -50 314 {-106 * Waist} 292 C-128 190 -134 100 -100 34 Z");
        using var chest = Brush.Path($"M-52 2 C-86 10 -118 18 -134 48 C-142 100 -128 160 {-112 * Waist} 226 L{-100 * Waist} 300 H{124 * Waist} L{136 * Waist} 216 C156 150 174 104 164 56 C152 24 104 8 58 0 C30 26 -22 26 -52 2 Z");
        canvas.Form(chest, Cloth, 12);
        canvas.Form(plate, Cloth, 20);
        canvas.Within(plate, _ =>
        {
            // These lines run out past the plate on purpose, and the clip cuts them off exactly at
            // its outline.
            canvas.Stroke("M-6 40 C0 130 -6 220 -8 320 M-140 150 C-60 176 80 176 180 146 M-140 222 C-60 246 80 246 180 216", 4.6f, Cloth.Line.WithAlpha(190));
            canvas.Stroke("M-2 44 C4 130 -2 220 -4 320", 2, Cloth.Color.Lighter(0.4f).WithAlpha(130));
            canvas.Stroke("M-92 66 C-104 110 -104 140 -100 168", 6, SKColors.White.WithAlpha(60));
        });
        Edge(canvas, $"M-98 36 C-50 60 66 60 126 34");
        Edge(canvas, $"M{-104 * Waist} 288 C-50 310 60 308 {128 * Waist} 282");
    }

    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin)
    {
        arm.Paint(canvas, Cloth.Color.Darker(0.28f), Trim);
        arm.Guard(canvas, Cloth);
    }

    public override void PaintShoulders(SKCanvas canvas)
    {
        canvas.Form("M-62 -24 C-74 10 -56 48 -10 56 C44 56 76 30 74 -22 C50 0 -36 4 -62 -24 Z", Trim, 12);
        canvas.Ball(-8, 56, 14, Tone.Brass);
        Shoulder(canvas, 150, 70, 1);
        Shoulder(canvas, -126, 76, -0.94f);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        using var back = Back(canvas, skirt, 600, 10);
        // Painted after the back, so that it hides the upper ends of the folds, which start at
        // 346, just above its foot at 350.
        BackBand(canvas, Cloth, 300, 350);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        Cape(canvas, Trim, Trim.Color.Lighter(0.3f));
        Shoulder(canvas, 146, 66, 1);
        Shoulder(canvas, -146, 66, -1);
        canvas.Form("M-66 -34 C-40 -22 40 -22 66 -34 C78 -2 72 22 54 32 C20 44 -20 44 -54 32 C-72 22 -78 -2 -66 -34 Z", Trim, 12);
    }

    void Shoulder(SKCanvas canvas, float x, float y, float width)
    {
        // Position and mirroring apply only up to Restore. Without it the next piece would be
        // placed relative to this one.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(width, 1);
        canvas.Form("M-60 36 C-40 76 40 90 78 60 C84 86 76 106 60 112 C10 118 -40 100 -60 66 Z", Cloth, 10);
        using var cap = Brush.Path("M-72 20 C-70 -34 -10 -54 34 -40 C74 -26 90 20 84 62 C50 84 -30 72 -72 20 Z");
        canvas.Form(cap, Cloth, 16);
        canvas.Within(cap, _ => Edge(canvas, $"M-74 10 C-30 62 50 74 86 50"));
        canvas.Stroke("M-40 -14 C-20 -32 10 -36 30 -30", 7, SKColors.White.WithAlpha(190));
        canvas.Restore();
    }

    static void Edge(SKCanvas canvas, string line)
    {
        canvas.Stroke(line, 9, Tone.Brass.Line);
        canvas.Stroke(line, 5, Tone.Brass.Color);
    }
}
