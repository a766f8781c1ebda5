using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Everything that is long and changes its width on its way: locks, folds, water, tassels, tails, fingers.</summary>
static class Ribbon
{
    const int Steps = 30;

    /// <param name="curve">One cubic curve, as "M x y C x y x y x y".</param>
    /// <param name="width">From the beginning (0) to the end (1).</param>
    public static SKPath Along(string curve, Func<float, float> width)
    {
        using var path = Brush.Path(curve);
        var points = path.Points;
        return Along(points[0], points[1], points[2], points[3], width);
    }

    /// <summary>A tail: thinner towards its tip, and round there.</summary>
    public static SKPath Tail(string curve, float root, float tip)
    {
        using var way = Brush.Path(curve);
        using var tail = Along(curve, t => float.Lerp(root, tip, t));
        using var end = Brush.Circle(way.LastPoint.X, way.LastPoint.Y, tip / 2);
        return tail.Op(end, SKPathOp.Union);
    }

    public static SKPath Along(SKPoint from, SKPoint leaving, SKPoint arriving, SKPoint to, Func<float, float> width)
    {
        Span<SKPoint> rim = stackalloc SKPoint[(Steps + 1) * 2];
        for (var i = 0; i <= Steps; i++)
        {
            var t = (float)i / Steps;
            var middle = At(from, leaving, arriving, to, t);
            var way = At(from, leaving, arriving, to, Math.Min(t + 0.01f, 1)) - At(from, leaving, arriving, to, Math.Max(t - 0.01f, 0));
            var half = width(t) / 2 / Math.Max(way.Length, 0.0001f);
            var side = new SKPoint(-way.Y * half, way.X * half);
            rim[i] = middle + side;
            rim[^(i + 1)] = middle - side;
        }

        return Brush.Polygon(rim);
    }

    /// <summary>Thick at both ends in different ways, and round there: fingers and the parts of arms.</summary>
    public static SKPath Limb(SKPoint from, float radius, SKPoint to, float end)
    {
        const int Arc = 14;
        var way = to - from;
        var angle = MathF.Atan2(way.Y, way.X);
        // Where the straight sides touch both circles.
        var side = MathF.Acos(Math.Clamp((radius - end) / way.Length, -1, 1));
        Span<SKPoint> rim = stackalloc SKPoint[(Arc + 1) * 2];
        for (var i = 0; i <= Arc; i++)
        {
            rim[i] = OnCircle(to, end, angle - side + 2 * side * i / Arc);
            rim[Arc + 1 + i] = OnCircle(from, radius, angle + side + (MathF.Tau - 2 * side) * i / Arc);
        }

        return Brush.Polygon(rim);

        static SKPoint OnCircle(SKPoint middle, float radius, float angle) => new(middle.X + radius * MathF.Cos(angle), middle.Y + radius * MathF.Sin(angle));
    }

    public static SKPoint At(SKPoint from, SKPoint leaving, SKPoint arriving, SKPoint to, float t)
    {
        var s = 1 - t;
        var (a, b, c, d) = (s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t);
        return new(from.X * a + leaving.X * b + arriving.X * c + to.X * d, from.Y * a + leaving.Y * b + arriving.Y * c + to.Y * d);
    }
}
