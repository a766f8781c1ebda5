/*
 * Paints a simpler laced dress whose trunk is one shape from neck to hem, with details clipped to
 * it and the ribbon laid on top. Front and back each have a body step and a later step for collar,
 * puffs and bow, which have to cover what the body step painted. Both later steps share Puff,
 * which works in units of its own and gives the canvas back as it was.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A dress with laces, a ribbon round the waist, a white collar with a bow, and puffed sleeves.</summary>
sealed class LacedDress(Tone cloth, Tone trim, float waist) : Costume(cloth, trim, waist)
{
    public override Sleeve Sleeve => Sleeve.None;

    public override Tone? Cuffs => Cloth;

    public override void PaintTrunk(SKCanvas canvas)
    {
        using var trunk = Body.Trunk(Waist, 76);
        canvas.Form(trunk, Cloth, 20);
        // Clipped to the dress, so the pleats cannot spill over its outline; the laces come after
        // them and stay clear.
        canvas.Within(trunk, _ =>
        {
            Pleats(canvas, Cloth, 2.4f, 7);
            canvas.Stroke("M-78 60 C-84 150 -72 230 -64 320 M84 60 C92 150 78 230 72 320", 2.8f, Cloth.Line.WithAlpha(160));
            // Rows 36 apart with crosses 26 high leave 10 between them, and the last cross ends at
            // 276, above the ribbon.
            foreach (var y in (float[])[142, 178, 214, 250])
                canvas.Stroke($"M-34 {y} L14 {y + 26} M14 {y} L-34 {y + 26}", 4.6f, Trim.Color.Lighter(0.1f));
        });
        // Outside the clip and after it: the ribbon covers the lower ends of the seams at 320.
        Band(canvas, Trim, 304, 340, 5);
    }

    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin) => arm.Paint(canvas, skin, Trim);

    public override void PaintShoulders(SKCanvas canvas)
    {
        canvas.Form("M-60 -10 C-92 12 -104 40 -96 62 C-70 74 -40 66 -14 44 C20 70 74 74 108 56 C112 30 92 6 64 -10 C40 20 -30 22 -60 -10 Z", s_linen, 9);
        Puff(canvas, 136, 66, 1);
        // Mirrored by the negative width and a little narrower than the other one.
        Puff(canvas, -112, 76, -0.96f);
        canvas.Form("M-22 60 L-44 118 L-24 110 L-14 62 Z M-8 60 L8 120 L22 106 L0 60 Z", Trim, 6, 5);
        canvas.Form("M-14 46 C-50 24 -66 40 -64 60 C-60 80 -40 74 -14 56 Z M-14 46 C20 22 44 34 44 56 C42 78 14 74 -14 56 Z", Trim, 7, 5);
        // The knot hides the place where loops and tails meet, so it has to be the last piece.
        canvas.Form("M-25 40 H-3 V66 H-25 Z", Trim, 5, 5);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        using var back = Back(canvas, Cloth, 560, 96);
        // Back has already painted the cloth; its path serves here to keep seams and hem band
        // inside the outline.
        canvas.Within(back, _ =>
        {
            canvas.Stroke("M-70 60 C-78 150 -66 230 -60 320 M70 60 C78 150 66 230 60 320", 2.8f, Cloth.Line.WithAlpha(160));
            canvas.Stroke("M0 70 V310", 4, Cloth.Line);
            canvas.Stroke("M-260 526 C-100 552 100 552 260 526", 16, Trim.Color);
        });
        // Covers the ends of the middle seam at 310 and of the side seams at 320.
        BackBand(canvas, Trim, 304, 340);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        canvas.Form("M-62 -14 C-92 6 -108 30 -104 54 C-96 92 -60 98 0 98 C60 98 96 92 104 54 C108 30 92 6 62 -14 C30 16 -30 16 -62 -14 Z", s_linen, 9);
        Puff(canvas, 128, 70, 1);
        Puff(canvas, -128, 70, -1);
        BackBow(canvas, 318, 1, Trim);
    }

    void Puff(SKCanvas canvas, float x, float y, float width)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Applied after the move, so a negative width flips the puff about its own middle and not
        // about the body's.
        canvas.Scale(width, 1);
        canvas.Form("M-30 44 C0 70 30 70 56 46 L60 64 C34 86 -4 84 -34 60 Z", s_linen, 6, 5);
        using var puff = Brush.Path("M-50 -10 C-50 -50 20 -60 50 -30 C80 0 70 50 40 64 C10 72 -36 50 -50 -10 Z");
        canvas.Form(puff, Cloth, 14);
        // The three creases are one path, so their see-through colour is laid on in a single
        // stroke.
        canvas.Within(puff, _ => canvas.Stroke("M-24 -40 C-20 0 -6 40 16 66 M4 -48 C14 -10 22 30 34 64 M30 -44 C46 -14 52 20 52 50", 2.8f, Cloth.Line.WithAlpha(140)));
        canvas.Restore();
    }
}
