/*
 * Paints a tunic in separate passes for the trunk, the shoulders, the back and what lies over the
 * back. Each pass builds up from the large cloth to the small trim, because later strokes cover
 * earlier ones. Folds and the hem band are clipped to the garment's outline, while buttons, belt,
 * seam and collar are drawn after the clip has ended. The passes share no changing state; they
 * depend only on the tones, the waist and hasDiamonds.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A belted tunic with brass buttons, and a short cape with a collar over both shoulders.</summary>
sealed class Tunic(Tone cloth, Tone trim, float waist, bool hasDiamonds) : Costume(cloth, trim, waist)
{
    /// <summary>
    /// Stroked twice by PaintShoulders, so both strokes must keep the same curve.
    /// </summary>
    const string Seam = "M-152 76 C-116 102 -62 106 -14 86 C50 112 128 106 180 76";

    public override void PaintTrunk(SKCanvas canvas)
    {
        using var trunk = Body.Trunk(Waist);
        canvas.Form(trunk, Cloth, 20);
        canvas.Within(trunk, _ =>
        {
            Pleats(canvas, Cloth);
            canvas.Fold("M96 96 C104 160 96 220 84 300", 15, Cloth, 0.6f);
            canvas.Fold("M-84 96 C-92 160 -84 220 -72 300", 12, Cloth, 0.6f);
            canvas.Stroke("M-14 96 C-13 180 -14 250 -14 310", 3, Cloth.Line);
            // The band runs from -240 to 300, wider than the body, and the clip cuts it to the
            // trunk. That way it meets both edges at any waist that stays within those ends.
            canvas.Form("M-240 566 C-100 592 120 590 300 552 L300 576 C120 614 -100 616 -240 590 Z", Trim, 5, 5);
        });
        Buttons(canvas, 150, 200, 250);
        Belt(canvas);
    }

    public override void PaintShoulders(SKCanvas canvas)
    {
        using var cape = Brush.Path("M-58 -2 C-100 10 -146 34 -158 84 C-120 112 -60 116 -14 96 C50 122 130 116 186 84 C176 34 120 8 64 -4 C30 24 -26 24 -58 -2 Z");
        canvas.Form(cape, Cloth, 16);
        canvas.Within(cape, _ =>
        {
            foreach (var fold in (string[])["M-74 10 C-100 34 -114 66 -122 108", "M-36 26 C-50 52 -58 78 -62 112", "M88 12 C116 36 130 66 138 112", "M46 26 C62 52 70 82 72 116"])
                canvas.Fold(fold, 15, Cloth, 0.7f);
        });
        canvas.Stroke(Seam, 8, Trim.Line);
        // The narrower stroke over the 8 wide one leaves (8 - 4.4) / 2 = 1.8 of the line colour on
        // either side as an outline.
        canvas.Stroke(Seam, 4.4f, Trim.Color);
        if (hasDiamonds) Diamonds(canvas);
        // The collar comes after cape, seam and diamonds because it covers the cape's upper edge
        // at the neck; the brass ball then sits on the collar.
        canvas.Form("M-60 -30 C-70 -6 -60 22 -20 36 C24 40 66 24 72 -26 C58 -22 46 -18 40 -8 C16 10 -18 10 -36 -8 C-40 -18 -48 -26 -60 -30 Z", Trim, 10);
        canvas.Ball(-10, 38, 12.5f, Tone.Brass);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        using var back = Back(canvas, Cloth, 640, 20);
        BackBand(canvas, Tone.Leather, 307, 341);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        Cape(canvas, Cloth, Trim);
        // The shoulder cape lies over the long one painted just before. Its edge below is again a
        // double stroke, 12 under 7, which leaves 2.5 of outline on either side.
        canvas.Form("M-60 0 C-104 10 -146 34 -164 92 C-110 122 -50 112 0 126 C50 112 110 122 164 92 C146 34 104 10 60 0 C30 20 -30 20 -60 0 Z", Cloth, 14);
        const string Edge = "M-158 82 C-108 110 -50 100 0 114 C50 100 108 110 158 82";
        canvas.Stroke(Edge, 12, Trim.Line);
        canvas.Stroke(Edge, 7, Trim.Color);
        canvas.Form("M-62 -30 C-40 -18 40 -18 62 -30 C70 -4 64 14 50 22 C20 34 -20 34 -50 22 C-64 14 -70 -4 -62 -30 Z", Trim, 10);
    }

    void Diamonds(SKCanvas canvas)
    {
        // Centres sit above the seam and follow its sag. The first, (-134, 66), gets corners at y
        // 58 and 74 and at x -139.4 and -128.6.
        foreach (var (x, y) in ((float, float)[])[(-134, 66), (-107, 75), (-78, 80), (-48, 78), (-16, 66), (20, 76), (54, 84), (88, 86), (122, 80), (154, 68)])
        {
            using var diamond = Brush.Polygon(new(x, y - 8), new(x + 5.4f, y), new(x, y + 8), new(x - 5.4f, y));
            canvas.Fill(diamond, Trim.Color);
        }
    }
}
