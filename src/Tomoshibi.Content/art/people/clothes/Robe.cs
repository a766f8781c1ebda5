using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A robe that is crossed on the chest, with a sash and a pleated skirt below it.</summary>
sealed class Robe(Tone cloth, Tone trim, Tone skirt, float waist, bool hasShortSleeves = false) : Costume(cloth, trim, waist)
{
    static readonly Tone s_cord = Tone.Warm(new(0xff, 0xf0, 0xd4));

    public override Sleeve Sleeve => hasShortSleeves ? Sleeve.Short : Sleeve.Wide;

    public override Tone? Cuffs => null;

    public override void PaintTrunk(SKCanvas canvas)
    {
        using var trunk = Body.Trunk(Waist);
        canvas.Form(trunk, skirt, 20);
        canvas.Within(trunk, _ => Pleats(canvas, skirt, 1.7f, 7));
        using var upper = Top(trunk);
        canvas.Form(upper, Cloth, 20);
        canvas.Within(upper, _ =>
        {
            foreach (var fold in (string[])["M-112 70 C-100 140 -84 190 -66 260", "M126 70 C120 140 100 190 84 260", "M96 60 C84 120 70 180 44 250"]) canvas.Fold(fold, 16, Cloth, 0.55f);
            Collar(canvas, "M-46 -14 C-44 40 0 130 62 250");
            Collar(canvas, "M49 -14 C50 50 -14 146 -92 250");
        });
        Band(canvas, Trim, 240, 332, 6);
        using var cord = Brush.Path($"M{-106 * Waist} 288 C-40 306 60 304 {132 * Waist} 280");
        canvas.Stroke(cord, 11, s_cord.Line);
        canvas.Stroke(cord, 7, s_cord.Color);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        using var back = Back(canvas, skirt, 760, 24);
        using var upper = Top(back);
        canvas.Form(upper, Cloth, 20);
        canvas.Within(upper, _ =>
        {
            foreach (var fold in (string[])["M-110 70 C-96 140 -80 190 -64 250", "M110 70 C96 140 80 190 64 250", "M0 60 C4 120 -4 180 0 250"]) canvas.Fold(fold, 14, Cloth, 0.55f);
        });
        BackBand(canvas, Trim, 240, 336);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        BackBow(canvas, 286, 0.9f, Trim);
        // The collar stands off from the neck.
        canvas.Form("M-64 -26 C-52 30 52 30 64 -26 L84 -12 C70 58 -70 58 -84 -12 Z", Trim, 8);
    }

    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin)
    {
        arm.Paint(canvas, hasShortSleeves ? skin : Cloth, Trim);
        if (hasShortSleeves) arm.ShortSleeve(canvas, Cloth, Trim);
    }

    static SKPath Top(SKPath trunk)
    {
        using var area = Brush.Box(new(-400, -100, 400, 290), 0);
        return trunk.Op(area, SKPathOp.Intersect);
    }

    void Collar(SKCanvas canvas, string curve)
    {
        using var band = Ribbon.Along(curve, _ => 31);
        canvas.Form(band, Trim, 8);
    }
}
