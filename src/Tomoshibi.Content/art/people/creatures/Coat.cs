using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Fur and feathers: hundreds of locks that lie over each other like tiles, each in the light that falls on its place.</summary>
sealed record Coat(SKColor Dark, SKColor Middle, SKColor Light, Fire Fire)
{
    /// <summary>Feathers have round ends and a quill.</summary>
    public bool AreFeathers { get; init; }

    SKColor Gaps => Dark.Darker(0.55f);

    /// <summary>Over a ball that looks at the viewer: away from its parting, and down.</summary>
    /// <param name="parting">How far from the middle it is, in parts of the ball: (0, 0) for fur round a face, (0, −1) for what hangs from a crown.</param>
    /// <param name="lift">How far the locks stand off.</param>
    public void OnBall(SKCanvas canvas, float x, float y, float wide, float high, float length, float width, SKPoint parting, float lift = 0.35f, int seed = 1)
    {
        canvas.DrawOval(x, y, wide, high, new() { IsAntialias = true, Color = Dark });
        var random = new Random(seed);
        var count = (int)(MathF.PI * wide * high / (width * length * 0.42f));
        var roots = new SKPoint[count];
        // Like the seeds of a sunflower: nowhere a gap, and no rows.
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f + seed);
            var far = MathF.Sqrt((i + 0.5f) / count);
            roots[i] = new(far * cos, far * sin);
        }

        Lay(canvas, [.. roots.OrderByDescending(root => (root - parting).Length).Select(root =>
        {
            var away = root - parting;
            var size = Math.Max(away.Length, 0.05f);
            var way = new SKPoint(away.X / size + lift * root.X, away.Y / size + lift * root.Y + 0.3f);
            var place = new SKPoint(x + wide * root.X, y + high * root.Y);
            return (Lock(place, way, length * (0.8f + 0.4f * random.NextSingle()), width, random.NextSingle() - 0.5f), At(place, root.X, root.Y, random.NextSingle()));
        })]);
    }

    /// <summary>Along a line, such as a cheek, a breast or a brow: from its end to its beginning, so that the first lies on top.</summary>
    /// <param name="curve">One cubic curve, as "M x y C x y x y x y".</param>
    /// <param name="from">Where the first lock points to; the last one points to <paramref name="to"/>.</param>
    public void Along(SKCanvas canvas, string curve, SKPoint from, SKPoint to, int count, float width, int seed = 1)
    {
        using var path = Brush.Path(curve);
        var points = path.Points;
        var random = new Random(seed);
        var locks = new List<(SKPath Shape, SKColor Color)>();
        for (var i = count - 1; i >= 0; i--)
        {
            var t = (i + 0.5f) / count;
            var way = new SKPoint(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t);
            var root = Ribbon.At(points[0], points[1], points[2], points[3], t);
            var length = way.Length;
            locks.Add((Lock(root, way, length * (0.85f + 0.3f * random.NextSingle()), width, random.NextSingle() - 0.5f), At(root, way.X / length * 0.7f, way.Y / length * 0.7f, random.NextSingle())));
        }

        Lay(canvas, locks);
    }

    /// <summary>What the coat looks like at a place that looks there: three values from the night's light at the upper right, and the fire.</summary>
    public SKColor At(SKPoint place, float across, float down, float chance = 0.5f)
    {
        var ahead = MathF.Sqrt(Math.Max(0, 1 - across * across - down * down));
        var light = 0.5f * across - 0.6f * down + 0.42f * ahead + (chance - 0.5f) * 0.3f;
        var color = light < 0.42f ? Palette.Mix(Dark, Middle, Step(-0.2f, 0.25f, light)) : Palette.Mix(Middle, Light, Step(0.5f, 0.85f, light));
        return Palette.Mix(color, Fire.Color, Math.Min(0.85f, Fire.On(place, across, down) * 1.25f));
    }

    static float Step(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    void Lay(SKCanvas canvas, List<(SKPath Shape, SKColor Color)> locks)
    {
        using var all = new SKPathBuilder();
        foreach (var (shape, _) in locks) all.AddPath(shape);
        using (var outlines = all.Detach()) canvas.Edge(outlines, 8, Gaps);
        foreach (var (shape, color) in locks)
        {
            using (shape)
            {
                canvas.Edge(shape, 1.8f, Palette.Mix(color, Gaps, 0.55f));
                canvas.Fill(shape, Palette.Mix(color, Gaps, 0.06f));
            }
        }
    }

    SKPath Lock(SKPoint root, SKPoint way, float length, float width, float bend)
    {
        var size = Math.Max(way.Length, 0.001f);
        var (along, half) = (new SKPoint(way.X / size, way.Y / size), width * 0.62f);
        SKPoint Place(float forward, float aside) => new(root.X + along.X * forward - along.Y * aside, root.Y + along.Y * forward + along.X * aside);
        using var shape = new SKPathBuilder();
        shape.MoveTo(Place(0, -half));
        if (AreFeathers)
        {
            shape.CubicTo(Place(length * 0.5f, -half * 1.2f), Place(length * 0.9f, -half), Place(length, bend * half));
            shape.CubicTo(Place(length * 0.9f, half), Place(length * 0.5f, half * 1.2f), Place(0, half));
        }
        else
        {
            shape.QuadTo(Place(length * 0.5f, -half * 1.15f), Place(length, bend * width));
            shape.QuadTo(Place(length * 0.55f, half * 1.1f), Place(0, half));
        }

        shape.QuadTo(Place(-half * 0.8f, 0), Place(0, -half));
        shape.Close();
        return shape.Detach();
    }
}
