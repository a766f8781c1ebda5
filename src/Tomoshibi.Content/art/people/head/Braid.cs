using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A braid with its tie and the loose hair at its end.</summary>
static class Braid
{
    const int Knots = 9;

    /// <param name="curve">One cubic curve from the root to the tie, as "M x y C x y x y x y".</param>
    public static void Paint(SKCanvas canvas, string curve, Tone hair, Tone tie)
    {
        using var path = Brush.Path(curve);
        var points = path.Points;
        Knot(1.03f, 0.74f, () =>
        {
            canvas.Form("M-20 -12 C-24 20 -10 44 4 66 C16 40 24 16 20 -12 Z", hair, 7);
            canvas.Form("M-21 -16 C-10 -8 10 -8 21 -16 L20 4 C10 12 -10 12 -20 4 Z", tie, 6, 5);
        });
        for (var i = Knots - 1; i >= 0; i--)
        {
            var (t, isOdd) = ((i + 0.5f) / Knots, i % 2 == 1);
            Knot(t, 1.08f - 0.34f * t, () =>
            {
                if (isOdd) canvas.Scale(-1, 1);
                // Each strand comes from one side and disappears under the next.
                canvas.Form("M-30 -16 C-34 6 -20 24 6 26 C24 26 32 14 28 -2 C14 -22 -12 -30 -30 -16 Z", hair, 8, 5);
                canvas.Stroke("M-20 -8 C-10 6 4 14 20 12", 2.4f, hair.Line.WithAlpha(110));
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
