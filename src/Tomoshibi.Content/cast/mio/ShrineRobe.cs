/*
 * Paints the robe flat, as the skirt seen from the front and from behind, the sleeves' blossoms
 * and the sash. The overrides fill in what Robe leaves open and take their colours from the tones
 * given to the constructor. Later shapes cover earlier ones, so the order of drawing decides what
 * lies in front: the silk goes under the bell in the front view and over it in the back view.
 * Patterns and folds are drawn inside Within, which keeps them to the cloth's outline.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A shrine's white robe over a bell of broad pleats, with waves round its foot and a long ribbon from the sash.</summary>
sealed partial class ShrineRobe(Tone cloth, Tone trim, Tone skirt, float waist) : Robe(cloth, trim, skirt, waist)
{
    /// <summary>
    /// Runs from x = -280 to 320, wider than the bell's foot at -188 to 226, so the waves reach
    /// both edges and the bell's outline cuts off the rest.
    /// </summary>
    const string Foot = "M-280 596 C-120 632 140 630 320 582";

    static readonly SKColor s_foam = new(0xe4, 0xf4, 0xff);

    protected override string Motif => Needlework.Wave;

    // Blossoms fall towards the mouth of the sleeve.
    protected override void WeaveSleeve(SKCanvas canvas, Arm arm) =>
        canvas.Pattern(SKRect.Create(arm.Wrist.X - 150, arm.Wrist.Y + 6, 300, 130), Needlework.Petals, 44, 1.25f, Trim.Color.WithAlpha(150));

    protected override void PaintSkirt(SKCanvas canvas)
    {
        // An open robe of thin silk floats behind it.
        foreach (var panel in (string[])["M-104 250 C-150 400 -214 520 -250 700 C-200 724 -150 716 -110 700 Z", "M120 250 C170 400 240 510 284 680 C236 716 180 716 140 700 Z"])
        {
            using var silk = Brush.Path(panel);
            canvas.Form(silk, Cloth, 14);
            canvas.Within(silk, _ =>
            {
                canvas.Pattern(silk.Bounds, Needlework.Petals, 54, 1.3f, Trim.Color.WithAlpha(110));
                foreach (var fold in (string[])["M-120 320 C-160 440 -196 560 -206 740", "M136 320 C176 440 216 560 226 740"]) canvas.Fold(fold, 24, Cloth, 0.8f);
            });
        }

        // Only the top corners follow Waist: at 0.9 they lie near -86 and 108, while the foot
        // stays as it is.
        using var bell = Brush.Path($"M{-96 * Waist} 320 C-122 400 -172 520 -188 800 H226 C208 520 160 400 {120 * Waist} 320 Z");
        canvas.Form(bell, Skirt, 20);
        canvas.Within(bell, _ =>
        {
            canvas.Save();
            canvas.Translate(0, 26);
            canvas.Hem(Foot, 46, Skirt.Color.Darker(0.2f), s_foam);
            canvas.Sew(Foot, Needlework.Wave, 30, 1.5f, s_foam);
            // Shifts add up, so this second row lies 12 above the line of Foot (26 - 38), and the
            // first lies 26 below it. Restore must come before the folds, or they would be shifted
            // too.
            canvas.Translate(0, -38);
            canvas.Sew(Foot, Needlework.Wave, 44, 0.9f, Trim.Color);
            canvas.Restore();
            // Pairs give a pleat's place at the waist and at the foot; -66 goes out to -138 and 90
            // to 176, so the pleats fan with the bell.
            foreach (var (x, foot) in ((float, float)[])[(-66, -138), (-34, -78), (-4, -16), (30, 50), (62, 116), (90, 176)])
            {
                // The root widens the pleat quickly at first: 6 at the top, 21 a quarter of the
                // way down, 36 at the foot.
                canvas.Fold(new(x, 330), new(x, 430), new(foot, 540), new(foot, 800), static t => 6 + 30 * MathF.Sqrt(t), Skirt, 0.75f);
                canvas.Stroke($"M{x - 5} 334 C{x - 5} 430 {foot - 13} 540 {foot - 16} 800", 2.6f, Skirt.Line.WithAlpha(170));
            }
        });
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        // Back hands over the foot line for the trimming and returns a path, which is held here
        // only to be disposed.
        using var bell = Back(canvas, Skirt, 760, 44, foot =>
        {
            canvas.Hem(foot, 60, Skirt.Color.Darker(0.2f), s_foam);
            canvas.Sew(foot, Needlework.Wave, 32, 1.6f, s_foam, 14);
            canvas.Sew(foot, Needlework.Wave, 44, 1.1f, Trim.Color, 54);
        });
        // The open robe of thin silk, which falls apart over the bell.
        foreach (var panel in (string[])["M-104 300 C-140 420 -186 560 -206 716 C-170 736 -130 730 -104 716 C-84 560 -50 420 -20 300 Z", "M104 300 C140 420 186 560 206 716 C170 736 130 730 104 716 C84 560 50 420 20 300 Z"])
        {
            using var silk = Brush.Path(panel);
            canvas.Form(silk, Cloth, 14);
            canvas.Within(silk, _ =>
            {
                canvas.Pattern(silk.Bounds, Needlework.Petals, 54, 1.3f, Trim.Color.WithAlpha(130));
                foreach (var fold in (string[])["M-70 320 C-100 440 -134 560 -148 740", "M70 320 C100 440 134 560 148 740"]) canvas.Fold(fold, 24, Cloth, 0.8f);
            });
        }
    }

    protected override void PaintSash(SKCanvas canvas)
    {
        base.PaintSash(canvas);
        // One curve serves for the ribbon's outline, its row of petals and its fold, so changing
        // the text moves them together.
        foreach (var (end, turn) in ((string, float)[])[("M-24 300 C-44 380 -30 450 -62 540", 6), ("M2 300 C18 380 4 440 26 520", -4)])
        {
            using var ribbon = Ribbon.Along(end, static t => 20 + 16 * t);
            canvas.Form(ribbon, Trim, 8, 5);
            canvas.Within(ribbon, _ =>
            {
                canvas.Sew(end, Needlework.Petals, 36, 0.95f, s_foam);
                canvas.Fold(end, 9, Trim, 0.6f);
            });
        }

        // Two loops start from the same point, -14, 292. They are painted after the ribbons to
        // hide their upper ends, and the knot comes last to cover the place where the loops meet.
        canvas.Form("M-14 292 C-60 252 -82 270 -80 292 C-78 322 -50 322 -14 298 Z M-14 292 C30 250 56 268 56 290 C54 320 24 322 -14 298 Z", Trim, 9, 5);
        canvas.Form("M-27 278 H0 V310 H-27 Z", Trim, 6, 5);
    }
}
