using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A braid with its tie and the loose hair at its end.</summary>
static class Braid
{
    const int Knots = 10;

    // Each strand comes from one side, bulges, and disappears under the next.
    const string Strand = "M-31 -22 C-38 0 -26 22 2 30 C20 34 32 22 30 4 C20 -6 10 -12 -2 -20 C-12 -28 -26 -32 -31 -22 Z";

    /// <param name="curve">One cubic curve from the root to the tie, as "M x y C x y x y x y".</param>
    public static void Paint(SKCanvas canvas, string curve, Tone hair, Tone tie)
    {
        using var path = Brush.Path(curve);
        var points = path.Points;
        Knot(1.02f, 0.78f, () =>
        {
            foreach (var one in Lock.Parse("-10 -10 -22 62 4 24 6 / 10 -10 24 58 -4 24 -6 / 0 -10 2 78 2 30 8")) Hair.Paint(canvas, one with { IsTied = true }, hair);
            canvas.Form("M-19 -16 C-10 -9 10 -9 19 -16 C24 -8 24 0 19 6 C10 13 -10 13 -19 6 C-24 0 -24 -8 -19 -16 Z", tie, 6, 5);
        });
        for (var i = Knots - 1; i >= 0; i--)
        {
            var (t, isOdd) = ((i + 0.5f) / Knots, i % 2 == 1);
            Knot(t, 1.06f - 0.34f * t, () =>
            {
                if (isOdd) canvas.Scale(-1, 1);
                using var strand = Brush.Path(Strand);
                canvas.Form(strand, hair, 9, 5);
                canvas.Within(strand, _ =>
                {
                    // Dark where it comes out from under the one before, and single hairs along its way.
                    using (var under = Brush.Path("M-40 -26 C-20 -30 10 -14 34 4")) canvas.Stroke(under, 12, Palette.Mix(hair.Shade, hair.Line, 0.5f).WithAlpha(150), 3);
                    foreach (var hairs in (string[])["M-26 -18 C-26 4 -10 20 16 26", "M-18 -20 C-14 -2 2 12 26 16", "M-30 -6 C-28 12 -14 26 4 30"]) canvas.Stroke(hairs, 1.8f, hair.Line.WithAlpha(90));
                    canvas.Stroke("M-22 -6 C-18 6 -8 15 4 19", 4, hair.Color.Lighter(0.6f).WithAlpha(150));
                });
            });
        }

        void Knot(float t, float size, Action paint)
        {
            var (at, next) = (Ribbon.At(points[0], points[1], points[2], points[3], t), Ribbon.At(points[0], points[1], points[2], points[3], t + 0.02f));
            canvas.Save();
            canvas.Place(at.X, at.Y, (next - at).Direction() - 90, size);
            paint();
            canvas.Restore();
        }
    }
}
