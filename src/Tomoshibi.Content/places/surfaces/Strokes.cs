/*
 * Gives the surfaces their common brushwork as extensions of the canvas. A painter usually calls
 * Ground first, since it covers everything, then Marks, then Line, Dot and Block for single
 * shapes, and Chamfer at the end. Nothing here clips: shapes may run past the cell, and the
 * caller's clip decides what remains.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>How surfaces are painted: a ground, many marks in near tones, and light on the edges.</summary>
static class Strokes
{
    /// <summary>
    /// Fills in the highest byte, so six digits give an opaque colour; for a transparent one, use
    /// WithAlpha or the SKColor constructor.
    /// </summary>
    public static SKColor Rgb(uint hex) => new(0xff000000 | hex);

    /// <summary>
    /// Fills the whole clip and not only the area, so whatever was painted before is lost. The area
    /// only sets where the gradient runs.
    /// </summary>
    public static void Ground(this SKCanvas canvas, SKRect area, uint top, uint foot)
    {
        using var paint = new SKPaint { Shader = Brush.Down(area, Rgb(top), Rgb(foot)) };
        canvas.DrawPaint(paint);
    }

    /// <summary>Round marks in tones near to a colour. What leaves one side comes in on the other.</summary>
    /// <param name="contrast">How much lighter or darker they get.</param>
    public static void Marks(this SKCanvas canvas, SKRect area, uint color, int count, float contrast, Vector2 size, byte alpha)
    {
        // The count is the seed: the same call gives the same marks, and changing the count moves
        // all of them.
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var tone = (random.NextSingle() * 2 - 1) * contrast;
            var mark = tone > 0 ? Rgb(color).Lighter(tone) : Rgb(color).Darker(-tone);
            using var paint = new SKPaint { Color = mark.WithAlpha(alpha), IsAntialias = true };
            // Each side is 0.4 to 1.4 times the given size.
            var (width, height) = (size.X * (0.4f + random.NextSingle()), size.Y * (0.4f + random.NextSingle()));
            var (x, y) = (area.Left + random.NextSingle() * area.Width, area.Top + random.NextSingle() * area.Height);
            // A mark's upper left corner lies inside the area, so it can only overhang on the
            // right and below; copies one width to the left, one height up, and both, are enough.
            // In a cell of 116, a mark at 110 that is 20 wide has its copy at -6, which shows the
            // missing 14.
            for (var side = 0; side < 4; side++)
            {
                var spot = SKRect.Create(x - side % 2 * area.Width, y - side / 2 * area.Height, width, height);
                canvas.DrawOval(spot, paint);
            }
        }
    }

    /// <summary>Each cell gets light from above left, so that hard things look chamfered.</summary>
    public static void Chamfer(this SKCanvas canvas, SKRect area, float width = 3, byte alpha = 110)
    {
        // The bands start 8 outside the cell and are 8 + width thick, so exactly width of them
        // lies inside. Dark comes after light and so wins in the two corners where they cross.
        using var light = new SKPaint { Color = new(0xff, 0xee, 0xd8, alpha) };
        using var dark = new SKPaint { Color = new(0x10, 0x08, 0x1c, alpha) };
        canvas.DrawRect(SKRect.Create(area.Left - 8, area.Top - 8, area.Width + 16, 8 + width), light);
        canvas.DrawRect(SKRect.Create(area.Left - 8, area.Top, 8 + width, area.Height), light);
        canvas.DrawRect(SKRect.Create(area.Left - 8, area.Bottom - width, area.Width + 16, 8 + width), dark);
        canvas.DrawRect(SKRect.Create(area.Right - width, area.Top, 8 + width, area.Height), dark);
    }

    /// <summary>
    /// The round ends reach half the width beyond both points.
    /// </summary>
    public static void Line(this SKCanvas canvas, float x, float y, float toX, float toY, float width, SKColor color)
    {
        using var paint = new SKPaint { Color = color, StrokeWidth = width, IsAntialias = true, StrokeCap = SKStrokeCap.Round, Style = SKPaintStyle.Stroke };
        canvas.DrawLine(x, y, toX, toY, paint);
    }

    /// <summary>
    /// Here x and y are the middle, and width and height are radii: 6 and 6 give a dot 12 across.
    /// </summary>
    public static void Dot(this SKCanvas canvas, float x, float y, float width, float height, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawOval(x, y, width, height, paint);
    }

    /// <summary>
    /// Unlike Dot, this takes the upper left corner and the full size, and its edges aren't
    /// smoothed.
    /// </summary>
    public static void Block(this SKCanvas canvas, float x, float y, float width, float height, SKColor color)
    {
        using var paint = new SKPaint { Color = color };
        canvas.DrawRect(x, y, width, height, paint);
    }
}
