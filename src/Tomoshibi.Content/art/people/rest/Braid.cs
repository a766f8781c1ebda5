/*
 * Paints a braid from its loose end upwards: first the tuft, then the knots along one curve, and
 * last the tie, which covers the joint between them.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A braid that falls over the shoulder, on the picture.</summary>
static class Braid
{
    const int Knots = 9;

    public static void Paint(SKCanvas canvas, Tone hair, Tone tie)
    {
        SKPoint from = new(560, 420), leaving = new(628, 490), arriving = new(556, 600), to = new(576, 716);
        using (var brush = Ribbon.Along("M576 716 C590 734 584 756 568 776", t => 34 * (1 - t * t) + 2)) canvas.Form(brush, hair, 7);
        // Starts with the lowest knot, so that each one overlaps the top of that below it.
        for (var i = Knots - 1; i >= 0; i--)
        {
            var t = (i + 0.5f) / Knots;
            var (middle, next) = (Ribbon.At(from, leaving, arriving, to, t), Ribbon.At(from, leaving, arriving, to, t + 0.02f));
            // Shrinks from about 1.06 at the top knot to 0.76 at the lowest.
            var size = 1.08f - 0.34f * t;
            canvas.Save();
            // Strands are drawn hanging down, hence the 90 taken off: where the curve runs
            // straight down, the angle is 90 and the turn 0.
            canvas.Place(middle.X, middle.Y, MathF.Atan2(next.Y - middle.Y, next.X - middle.X) * 180 / MathF.PI - 90, size);
            if (i % 2 == 1) canvas.Scale(-1, 1);
            // Each strand comes from one side and disappears under the next.
            canvas.Form("M-30 -16 C-34 6 -20 24 6 26 C24 26 32 14 28 -2 C14 -22 -12 -30 -30 -16 Z", hair, 8, 5);
            canvas.Stroke("M-20 -8 C-10 6 4 14 20 12", 2.4f, hair.Line.WithAlpha(110));
            canvas.Restore();
        }

        canvas.Form("M556 704 C566 712 586 712 596 702 L596 722 C586 730 566 730 556 722 Z", tie, 6, 5);
    }
}
