using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Fur and feathers: hundreds of locks that lie over each other like tiles, each in the light that falls on its place.</summary>
sealed record Fur(SKColor Dark, SKColor Middle, SKColor Light, Firelight Fire)
{
    /// <summary>Feathers have round ends and a quill.</summary>
    public bool AreFeathers { get; init; }

    /// <summary>Around it and in the gaps between its locks. What is far away has a thinner one.</summary>
    public float Line { get; init; } = 7;

    SKColor Gaps => Palette.Mix(Dark.Darker(0.45f), Middle, 0.12f);

    /// <summary>Over a ball that looks at the viewer: away from its parting, and down.</summary>
    /// <param name="parting">How far from the middle it is, in parts of the ball: (0, 0) for fur round a face, (0, −1) for what hangs from a crown.</param>
    /// <param name="lift">How far the locks stand off.</param>
    public void OnBall(SKCanvas canvas, float x, float y, float wide, float high, float length, float width, SKPoint parting, float lift = 0.35f, int seed = 1)
    {
        canvas.Dot(x, y, wide, high, Dark);
        var random = new Random(seed);
        var count = (int)(MathF.PI * wide * high / (width * length * 0.42f));
        var roots = Enumerable.Range(0, count).Select(i => Ink.Seed(i, count, seed));
        Lay(canvas, [.. roots.OrderByDescending(root => (root - parting).Length).Select(root =>
        {
            var away = root - parting;
            var size = Math.Max(away.Length, 0.05f);
            var way = new SKPoint(away.X / size + lift * root.X, away.Y / size + lift * root.Y + 0.3f);
            var reach = length * (0.8f + 0.4f * random.NextSingle()) / Math.Max(way.Length, 0.1f);
            var place = new SKPoint(x + wide * root.X, y + high * root.Y);
            return new Lock(place, new(place.X + way.X * reach, place.Y + way.Y * reach), width, random.NextSingle() - 0.5f, At(place, root.X, root.Y, random.NextSingle()));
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
        var locks = new List<Lock>();
        for (var i = count - 1; i >= 0; i--)
        {
            var t = (i + 0.5f) / count;
            var way = new SKPoint(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t);
            var root = Ribbon.At(points[0], points[1], points[2], points[3], t);
            var (length, reach) = (way.Length, 0.85f + 0.3f * random.NextSingle());
            locks.Add(new(root, new(root.X + way.X * reach, root.Y + way.Y * reach), width, random.NextSingle() - 0.5f, At(root, way.X / length * 0.7f, way.Y / length * 0.4f, random.NextSingle())));
        }

        Lay(canvas, locks);
    }

    /// <summary>What the fur looks like at a place that looks there: three values from the night's light at the upper right, and the fire.</summary>
    public SKColor At(SKPoint place, float across, float down, float chance = 0.5f)
    {
        var ahead = MathF.Sqrt(Math.Max(0, 1 - across * across - down * down));
        var light = 0.5f * across - 0.6f * down + 0.42f * ahead + (chance - 0.5f) * 0.3f;
        var color = light < 0.42f ? Palette.Mix(Dark, Middle, Ink.Rise(-0.2f, 0.25f, light)) : Palette.Mix(Middle, Light, Ink.Rise(0.5f, 0.85f, light));
        // Tips that stand against the night catch its light.
        var rim = Ink.Rise(0.72f, 1, across * across + down * down) * Ink.Rise(0.3f, 1, 0.7f * across - 0.7f * down);
        color = Palette.Mix(color, Hide.Moon, rim * 0.55f);
        return Palette.Mix(color, Fire.Color, Math.Min(0.85f, Fire.On(place, across, down) * 1.25f));
    }

    void Lay(SKCanvas canvas, IReadOnlyList<Lock> locks)
    {
        var shapes = locks.Select(Outline).ToArray();
        using var all = new SKPathBuilder();
        foreach (var shape in shapes) all.AddPath(shape);
        using (var outlines = all.Detach()) canvas.Contour(outlines, AreFeathers ? 5 : Line, Gaps, SKStrokeJoin.Miter);
        using var quill = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.4f };
        foreach (var (shape, part) in shapes.Zip(locks))
        {
            using var own = shape;
            canvas.Edge(shape, 1.8f, Palette.Mix(part.Color, Gaps, 0.6f));
            canvas.Fill(shape, SKShader.CreateLinearGradient(part.Root, part.Tip, [Palette.Mix(part.Color, Gaps, 0.45f), part.Color, part.Color.Lighter(0.08f)], [0, 0.6f, 1], SKShaderTileMode.Clamp));
            quill.Color = AreFeathers ? part.Color.Lighter(0.3f).WithAlpha(130) : Palette.Mix(part.Color, Gaps, 0.5f).WithAlpha(170);
            canvas.DrawLine(part.At(0.2f, 0), part.At(AreFeathers ? 0.85f : 0.62f, AreFeathers ? 0 : 0.2f), quill);
        }
    }

    /// <summary>A lock of fur has two tips, a feather is round.</summary>
    SKPath Outline(Lock part)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(part.At(0, -0.62f));
        if (AreFeathers)
        {
            shape.CubicTo(part.At(0.5f, -0.74f), part.At(0.9f, -0.62f), part.At(1, part.Bend * 0.6f));
            shape.CubicTo(part.At(0.9f, 0.62f), part.At(0.5f, 0.74f), part.At(0, 0.62f));
        }
        else
        {
            shape.QuadTo(part.At(0.5f, -0.7f), part.At(1, part.Bend));
            shape.QuadTo(part.At(0.74f, part.Bend * 0.4f), part.At(0.6f, 0.2f));
            shape.QuadTo(part.At(0.74f, 0.4f + part.Bend * 0.4f), part.At(0.84f, 0.56f + part.Bend * 0.6f));
            shape.QuadTo(part.At(0.5f, 0.74f), part.At(0, 0.62f));
        }

        shape.QuadTo(part.At(-0.2f, 0), part.At(0, -0.62f));
        shape.Close();
        return shape.Detach();
    }

    /// <param name="Bend">How far its tip swings aside, in parts of its width.</param>
    readonly record struct Lock(SKPoint Root, SKPoint Tip, float Width, float Bend, SKColor Color)
    {
        /// <summary>A place on it: along its length, and aside in parts of its width.</summary>
        public SKPoint At(float along, float aside)
        {
            var way = Tip - Root;
            var wide = aside * Width / Math.Max(way.Length, 0.001f);
            return new(Root.X + way.X * along - way.Y * wide, Root.Y + way.Y * along + way.X * wide);
        }
    }
}
