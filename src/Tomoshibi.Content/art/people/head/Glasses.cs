using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <param name="Size">Of the lenses; 1 just holds the eyes.</param>
/// <param name="Down">How far they have slid down the nose.</param>
/// <param name="Height">Under 1 for flat lenses, over which somebody looks.</param>
sealed record GlassesShape(SKColor Frame, float Size = 1, float Down = 0, float Height = 1, float Thick = 3.6f);

static class Glasses
{
    // Round the middle of an eye, with the nose at the left.
    const string Lens = "M-37 -14 C-34 -32 30 -36 39 -18 C45 4 32 32 2 32 C-26 32 -40 8 -37 -14 Z";

    public static void Paint(SKCanvas canvas, Features features)
    {
        var shape = features.Glasses;
        var (near, far) = (Eyes.Place(features, isFar: false), Eyes.Place(features, isFar: true));
        using var frame = new SKPathBuilder();
        foreach (var (eye, side) in (((float X, float Y, float Width), int)[])[(near, 1), (far, -1)])
        {
            using var lens = Brush.Path(Lens);
            lens.Transform(SKMatrix.CreateTranslation(eye.X, eye.Y + shape.Down).PreConcat(SKMatrix.CreateScale(side * eye.Width * shape.Size * (side < 0 ? 0.92f : 1), shape.Size * shape.Height)));
            canvas.Fill(lens, Brush.Across(lens.Bounds, SKColors.White.WithAlpha(60), SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(26)));
            frame.AddPath(lens);
        }

        var (y, left, right) = (near.Y + shape.Down - 8 * shape.Height, far.X + 34 * far.Width * shape.Size, near.X - 36 * shape.Size);
        using (var bars = Brush.Path($"M{left} {y} C{left + 4} {y - 9} {right - 4} {y - 9} {right} {y} M{near.X + 39 * shape.Size} {y - 8} L96 {Math.Min(y - 18, 14)}")) frame.AddPath(bars);
        using var all = frame.Detach();
        canvas.Stroke(all, shape.Thick + 3.2f, ((Tone)shape.Frame).Line);
        canvas.Stroke(all, shape.Thick, shape.Frame);
    }
}
