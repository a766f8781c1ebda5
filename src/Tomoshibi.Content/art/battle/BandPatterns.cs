using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Old cloth patterns that fill a skill's band with thin lines.</summary>
static class BandPatterns
{
    const float Piece = 54;

    static readonly SKRect s_area = new(-216, 54, 810, 540);

    /// <summary>七宝: rings that reach into each other.</summary>
    public static void Rings(SKCanvas canvas, SKPaint line) => Each(Piece, Piece, (x, y, _) => canvas.DrawCircle(x, y, Piece * 0.7071f, line));

    /// <summary>亀甲: the shell of a tortoise.</summary>
    public static void Tortoise(SKCanvas canvas, SKPaint line)
    {
        const float Side = Piece * 0.57735f;
        Each(Piece, Side * 1.5f, (x, y, row) =>
        {
            var left = x + row % 2 * Piece / 2;
            using var half = Brush.Path($"M{left} {y + Side} V{y} L{left + Piece / 2} {y - Side / 2} L{left + Piece} {y}");
            canvas.DrawPath(half, line);
        });
    }

    /// <summary>矢絣: feathers of arrows, by turns up and down.</summary>
    public static void Arrows(SKCanvas canvas, SKPaint line) => Each(Piece, Piece, (x, y, _) =>
    {
        using var feather = Brush.Path(
            $"M{x} {y} V{y + Piece} M{x} {y} L{x + Piece / 4} {y + 16} L{x + Piece / 2} {y} V{y + Piece} M{x + Piece / 2} {y + 27} L{x + Piece * 3 / 4} {y + 11} L{x + Piece} {y + 27}");
        canvas.DrawPath(feather, line);
    });

    /// <summary>青海波: waves, the nearer before the farther.</summary>
    public static void Waves(SKCanvas canvas, SKPaint line)
    {
        using var clear = new SKPaint { BlendMode = SKBlendMode.Clear };
        Each(Piece, Piece / 4, (x, y, row) =>
        {
            var middle = x + row % 2 * Piece / 2;
            canvas.DrawCircle(middle, y, Piece / 2, clear);
            for (var ring = 1; ring <= 3; ring++) canvas.DrawCircle(middle, y, Piece / 6 * ring, line);
        });
    }

    /// <summary>市松: every other square is full.</summary>
    public static void Checks(SKCanvas canvas, SKPaint line)
    {
        using var full = new SKPaint { Color = line.Color.WithAlpha(130) };
        Each(Piece, Piece / 2, (x, y, row) => canvas.DrawRect(x + row % 2 * Piece / 2, y, Piece / 2, Piece / 2, full));
    }

    /// <summary>鱗: scales, every other one full.</summary>
    public static void Scales(SKCanvas canvas, SKPaint line)
    {
        const float Height = Piece * 0.866f;
        using var full = new SKPaint { Color = line.Color.WithAlpha(110), IsAntialias = true };
        Each(Piece, Height, (x, y, row) =>
        {
            var left = x + row % 2 * Piece / 2;
            using var scale = Brush.Polygon(new(left, y + Height), new(left + Piece / 2, y), new(left + Piece, y + Height));
            canvas.DrawPath(scale, full);
            canvas.DrawPath(scale, line);
        });
    }

    /// <param name="draw">Gets the upper left corner of a piece, and its row.</param>
    static void Each(float width, float height, Action<float, float, int> draw)
    {
        for (var row = 0; s_area.Top + row * height < s_area.Bottom; row++)
            for (var x = s_area.Left; x < s_area.Right; x += width) draw(x, s_area.Top + row * height, row);
    }
}
