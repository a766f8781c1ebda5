using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// All shapes of particles in one picture. Alpha is the shape, and grey is how hot it is: bodies are cold, hearts are hot. Each
/// particle brings its own colour.
/// </summary>
static class ShapeAtlas
{
    const int Size = 1024;
    const int Gap = 4;

    static readonly (Shape Shape, int Width, int Height, Action<SKCanvas> Paint)[] s_shapes =
    [
        (Shape.Bolt, 128, 384, Bolt),
        (Shape.Slash, 384, 256, Slash),
        (Shape.Ring, 256, 256, Ring),
        (Shape.Seal, 256, 256, Seal),
        (Shape.Burst, 256, 256, Burst),
        (Shape.Beam, 64, 256, Beam),
        (Shape.Feather, 72, 256, Feather),
        (Shape.Door, 112, 192, Door),
        (Shape.Shard, 64, 160, Shard),
        (Shape.Flame, 96, 144, Flame),
        (Shape.Haze, 128, 128, canvas => Soft(canvas, 64, 0, (0, 0.9f), (0.2f, 0.6f), (0.45f, 0.24f), (0.75f, 0.06f), (1, 0))),
        (Shape.Glow, 128, 128, canvas => Soft(canvas, 64, 0.9f, (0, 1), (0.12f, 0.8f), (0.3f, 0.3f), (0.6f, 0.08f), (1, 0))),
        (Shape.Hole, 128, 128, Hole),
        (Shape.Smoke, 128, 128, Smoke),
        (Shape.Moon, 128, 128, Moon),
        (Shape.Glint, 96, 96, Glint),
        (Shape.Page, 64, 84, Page),
        (Shape.Arrow, 64, 80, Arrow),
        (Shape.Drop, 64, 64, Drop),
        (Shape.Cross, 64, 64, Cross),
        (Shape.Paw, 64, 64, Paw),
        (Shape.Eyes, 128, 64, Eyes),
        (Shape.Wisp, 64, 192, canvas => Upright(canvas, 192, Wisp)),
        (Shape.Spark, 24, 192, canvas => Upright(canvas, 192, Spark)),
        (Shape.Shaft, 32, 192, Shaft),
        (Shape.Blade, 40, 128, Blade),
        (Shape.Shield, 80, 96, Shield),
        (Shape.Leaf, 96, 48, Leaf),
    ];

    static readonly Dictionary<Shape, SKRectI> s_places = Place();

    /// <summary>The shape's part of the picture, as textures count: from the bottom left, as fractions.</summary>
    public static Rect Cell(Shape shape)
    {
        var place = s_places[shape];
        return new(place.Left / (float)Size, 1 - place.Bottom / (float)Size, place.Width / (float)Size, place.Height / (float)Size);
    }

    /// <summary>Width by height.</summary>
    public static float Proportion(Shape shape) => s_places[shape].Width / (float)s_places[shape].Height;

    public static Texture Paint()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            foreach (var (shape, width, height, paint) in s_shapes)
            {
                canvas.Save();
                canvas.Translate(s_places[shape].Left, s_places[shape].Top);
                canvas.ClipRect(new(0, 0, width, height));
                paint(canvas);
                canvas.Restore();
            }
        }

        var texture = Texture.FromBitmap(bitmap);
        (texture.Name, texture.HasMipmaps) = ("Shapes", true);
        return texture;
    }

    // In rows, the tallest first, as they stand in the list.
    static Dictionary<Shape, SKRectI> Place()
    {
        var places = new Dictionary<Shape, SKRectI>();
        var (x, y, row) = (Gap, Gap, 0);
        foreach (var (shape, width, height, _) in s_shapes)
        {
            if (x + width + Gap > Size) (x, y, row) = (Gap, y + row + Gap, 0);
            places[shape] = SKRectI.Create(x, y, width, height);
            x += width + Gap;
            row = Math.Max(row, height);
        }

        return y + row <= Size ? places : throw new InvalidOperationException("The shapes need a larger picture.");
    }

    static SKColor Hot(float heat, float alpha = 1)
    {
        var part = (byte)(heat * 255);
        return new(part, part, part, (byte)(alpha * 255));
    }

    static SKPath Path(string outline) => SKPath.ParseSvgPathData(outline);

    /// <summary>A soft halo, the body, and a hotter heart inside.</summary>
    static void Shaped(SKCanvas canvas, SKPath body, SKPath? heart = null, float halo = 5)
    {
        canvas.Stroke(body, halo, Hot(0.1f, 0.45f), halo * 0.8f);
        canvas.Fill(body, Hot(0.06f));
        canvas.Save();
        canvas.ClipPath(body, antialias: true);
        canvas.Stroke(body, halo * 0.7f, Hot(0.35f, 0.8f));
        canvas.Restore();
        if (heart is not null) canvas.Fill(heart, Hot(0.85f));
    }

    /// <summary>Turns what flies to the right, so that its head is above.</summary>
    static void Upright(SKCanvas canvas, float length, Action<SKCanvas> paint)
    {
        canvas.Translate(0, length);
        canvas.RotateDegrees(-90);
        paint(canvas);
    }

    static void Soft(SKCanvas canvas, float radius, float heat, params (float At, float Alpha)[] stops)
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(radius, radius), radius,
                [.. stops.Select(stop => Hot(heat * stop.Alpha, stop.Alpha))], [.. stops.Select(stop => stop.At)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }

    static void Slash(SKCanvas canvas)
    {
        using var body = Path("M10 186 C60 40 250 -20 376 74 C262 36 128 74 10 186 Z");
        using var heart = Path("M70 122 C130 46 268 18 372 73 C268 40 160 62 70 122 Z");
        canvas.SaveLayer();
        Shaped(canvas, body, heart, 8);
        // A dry brush: hairs are missing where it set down.
        var random = new Random(2);
        for (var i = 0; i < 11; i++)
        {
            var (lift, reach) = (-30 + i * 7f, 90 + random.Next(130));
            using var hair = Path(FormattableString.Invariant($"M0 {196 + lift} C{reach * 0.3f} {130 + lift} {reach * 0.6f} {86 + lift} {reach} {66 + lift * 0.8f}"));
            using var eraser = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1 + random.NextSingle() * 2, BlendMode = SKBlendMode.DstOut, IsAntialias = true };
            canvas.DrawPath(hair, eraser);
        }

        canvas.Restore();
        for (var i = 0; i < 5; i++)
        {
            using var streak = Path(FormattableString.Invariant($"M{80 + i * 22} {150 - i * 7} C{150 + i * 14} {96 - i * 2} {240 + i * 8} {80 + i * 2} {300 + i * 10} {84 + i * 4}"));
            canvas.Stroke(streak, 1.4f, Hot(0.4f, 0.5f));
        }
    }

    static void Flame(SKCanvas canvas)
    {
        const string Outline = "M60 3 C50 26 84 50 84 90 C84 122 66 140 44 140 C20 140 8 120 12 96 C15 76 32 70 30 44 C42 54 44 66 44 76 C56 60 58 34 60 3 Z";
        using var body = Path(Outline);
        canvas.SaveLayer();
        Shaped(canvas, body, null, 4);
        foreach (var (scale, heat) in new[] { (0.68f, 0.4f), (0.4f, 0.9f) })
        {
            canvas.Save();
            canvas.Translate(46, 134);
            canvas.Scale(scale);
            canvas.Translate(-46, -134);
            canvas.Fill(body, Hot(heat));
            canvas.Restore();
        }

        // It has no foot: else it looks like a bulb.
        using var fade = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, 84), new(0, 142), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(fade);
        canvas.Restore();
    }

    static void Shard(SKCanvas canvas)
    {
        using var body = Path("M32 3 L52 66 L44 156 H20 L11 72 Z");
        using var left = Path("M32 3 L30 156 H20 L11 72 Z");
        using var ridge = Path("M32 6 L30 154");
        Shaped(canvas, body, null, 4);
        canvas.Fill(left, Hot(0.6f));
        canvas.Stroke(ridge, 2.4f, Hot(1));
        canvas.Stroke(body, 1.6f, Hot(0.8f));
    }

    static void Feather(SKCanvas canvas)
    {
        using var body = Path("M40 4 C62 50 66 130 54 190 C50 214 44 236 36 252 C26 232 14 196 12 160 C8 110 20 44 40 4 Z");
        using var heart = Path("M40 24 C50 70 50 140 42 200 C34 160 30 80 40 24 Z");
        Shaped(canvas, body, heart, 6);
        for (var i = 0; i < 7; i++)
        {
            using var notch = Path(FormattableString.Invariant($"M38 {70 + i * 24} L{(i % 2 == 0 ? 8 : 66)} {52 + i * 24}"));
            canvas.Stroke(notch, 1.6f, Hot(0.5f, 0.8f));
        }
    }

    static void Wisp(SKCanvas canvas)
    {
        using var body = Path("M4 46 C50 54 84 8 132 10 C168 12 190 28 186 42 C182 58 152 58 146 42 C120 34 82 62 4 46 Z");
        using var heart = Path("M70 40 C96 22 124 16 146 20 C168 24 178 34 172 42 C160 46 152 34 140 30 C118 26 96 40 70 40 Z");
        Shaped(canvas, body, heart, 5);
    }

    static void Burst(SKCanvas canvas)
    {
        var random = new Random(5);
        float[] radii = [.. Enumerable.Range(0, 22).Select(i => i % 2 == 0 ? 64 + random.NextSingle() * 58 : 30 + random.NextSingle() * 10)];
        using var body = Star(radii, 1);
        using var heart = Star(radii, 0.58f);
        canvas.Stroke(body, 10, Hot(0.2f, 0.5f), 9);
        Shaped(canvas, body, heart, 6);

        static SKPath Star(float[] radii, float scale) => Brush.Polygon([.. radii.Select((radius, i) =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / radii.Length);
            return new SKPoint(128 + sin * radius * scale, 128 + cos * radius * scale);
        })]);
    }

    static void Bolt(SKCanvas canvas)
    {
        var random = new Random(8);
        var way = new SKPoint[10];
        for (var i = 0; i < way.Length; i++) way[i] = new(64 + (i is 0 or 9 ? 0 : random.Next(-26, 27)), 4 + i * 41.8f);
        Line(way, 1);
        for (var branch = 0; branch < 3; branch++)
        {
            var from = way[2 + branch * 2];
            var side = branch % 2 == 0 ? 1 : -1;
            Line([from, new(from.X + side * 16, from.Y + 24), new(from.X + side * 24, from.Y + 56), new(from.X + side * 44, from.Y + 74)], 0.45f);
        }

        void Line(SKPoint[] points, float strength)
        {
            using var builder = new SKPathBuilder();
            builder.AddPoly(points, false);
            using var path = builder.Detach();
            canvas.Stroke(path, 14 * strength, Hot(0.15f, 0.4f), 6);
            canvas.Stroke(path, 7 * strength, Hot(0.4f, 0.9f));
            canvas.Stroke(path, 3 * strength, Hot(1));
        }
    }

    static void Ring(SKCanvas canvas)
    {
        using var line = Brush.Circle(128, 128, 116);
        using var inside = Brush.Circle(128, 128, 106);
        canvas.Stroke(inside, 20, Hot(0.1f, 0.3f), 8);
        canvas.Stroke(line, 5, Hot(0.55f));
        canvas.Stroke(line, 2, Hot(0.9f));
    }

    static void Seal(SKCanvas canvas)
    {
        foreach (var (radius, width) in new[] { (120f, 3f), (108, 1.6f), (62, 2.2f), (54, 1.2f) })
        {
            using var circle = Brush.Circle(128, 128, radius);
            canvas.Stroke(circle, width * 3, Hot(0.1f, 0.3f), 4);
            canvas.Stroke(circle, width, Hot(0.5f));
        }

        // Two squares in turn, and small marks round them.
        for (var square = 0; square < 2; square++)
        {
            using var shape = Brush.Polygon([.. Enumerable.Range(0, 4).Select(i => Around(i * 90 + square * 45, 108))]);
            canvas.Stroke(shape, 1.8f, Hot(0.4f, 0.9f));
        }

        for (var i = 0; i < 24; i++)
        {
            using var mark = Brush.Polygon(Around(i * 15, 117), Around(i * 15 + 2.5f, 114), Around(i * 15, 111), Around(i * 15 - 2.5f, 114));
            canvas.Fill(mark, Hot(0.8f));
        }

        canvas.Save();
        canvas.Translate(128 - 28, 128 - 46);
        canvas.Scale(0.62f);
        using var flame = Path("M60 3 C50 26 84 50 84 90 C84 122 66 140 44 140 C20 140 8 120 12 96 C15 76 32 70 30 44 C42 54 44 66 44 76 C56 60 58 34 60 3 Z");
        Shaped(canvas, flame, null, 4);
        canvas.Restore();

        static SKPoint Around(float degrees, float radius)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new(128 + sin * radius, 128 - cos * radius);
        }
    }

    static void Beam(SKCanvas canvas)
    {
        using var across = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(64, 0),
                [Hot(0, 0), Hot(0.1f, 0.35f), Hot(0.8f, 0.95f), Hot(0.1f, 0.35f), Hot(0, 0)], [0, 0.3f, 0.5f, 0.7f, 1], SKShaderTileMode.Clamp),
        };
        canvas.SaveLayer();
        canvas.DrawPaint(across);
        using var up = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 256),
                [SKColors.Transparent, SKColors.White.WithAlpha(150), SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.35f, 0.75f, 0.94f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(up);
        canvas.Restore();
    }

    static void Hole(SKCanvas canvas)
    {
        using var rim = Brush.Circle(64, 64, 52);
        canvas.Fill(rim, Hot(0));
        canvas.Stroke(rim, 14, Hot(0.25f, 0.5f), 6);
        canvas.Stroke(rim, 4, Hot(0.8f));
    }

    static void Smoke(SKCanvas canvas)
    {
        var random = new Random(3);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var away = 30 * MathF.Sqrt(i / 16f);
            using var puff = new SKPaint
            {
                IsAntialias = true,
                Color = Hot(0.04f + random.NextSingle() * 0.16f, 0.55f),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4),
            };
            canvas.DrawCircle(64 + sin * away, 64 + cos * away, 16 + random.NextSingle() * 8, puff);
        }
    }

    static void Moon(SKCanvas canvas)
    {
        using var body = Path("M88 12 C40 4 8 36 10 72 C12 108 52 128 88 114 C112 104 122 84 120 70 C104 90 72 88 62 62 C54 40 66 20 88 12 Z");
        using var heart = Path("M66 20 C36 26 20 50 24 74 C28 98 54 112 80 106 C50 98 40 50 66 20 Z");
        Shaped(canvas, body, heart, 5);
    }

    static void Glint(SKCanvas canvas)
    {
        using var body = Path("M48 2 C50 36 60 46 94 48 C60 50 50 60 48 94 C46 60 36 50 2 48 C36 46 46 36 48 2 Z");
        using var heart = Path("M48 22 C49 42 54 47 74 48 C54 49 49 54 48 74 C47 54 42 49 22 48 C42 47 47 42 48 22 Z");
        Shaped(canvas, body, heart, 4);
    }

    static void Page(SKCanvas canvas)
    {
        using var body = Path("M10 8 L52 4 L58 74 L14 80 Z");
        Shaped(canvas, body, null, 3);
        for (var i = 0; i < 6; i++)
        {
            using var line = Path(FormattableString.Invariant($"M{18 + i * 0.6f} {20 + i * 9} L{48 + i * 0.6f} {17 + i * 9}"));
            canvas.Stroke(line, 2, Hot(0.5f, 0.8f));
        }
    }

    static void Arrow(SKCanvas canvas)
    {
        using var head = Path("M32 4 L60 36 H44 V52 H20 V36 H4 Z");
        using var foot = Path("M20 58 H44 V64 H20 Z M20 70 H44 V75 H20 Z");
        using var heart = Path("M32 14 L48 32 H38 V46 H26 V32 H16 Z");
        Shaped(canvas, head, heart, 3);
        Shaped(canvas, foot, null, 2);
    }

    static void Drop(SKCanvas canvas)
    {
        using var body = Brush.Circle(32, 32, 26);
        using var light = Brush.Circle(23, 22, 6);
        canvas.Fill(body, Hot(0.05f, 0.55f));
        canvas.Stroke(body, 3.4f, Hot(0.6f));
        canvas.Fill(light, Hot(1));
    }

    static void Cross(SKCanvas canvas)
    {
        using var body = Path("M22 4 H42 V22 H60 V42 H42 V60 H22 V42 H4 V22 H22 Z");
        using var heart = Path("M27 10 H37 V27 H54 V37 H37 V54 H27 V37 H10 V27 H27 Z");
        Shaped(canvas, body, heart, 3);
    }

    static void Paw(SKCanvas canvas)
    {
        using var pad = Path("M32 30 C44 30 54 46 48 54 C42 60 38 54 32 54 C26 54 22 60 16 54 C10 46 20 30 32 30 Z");
        Shaped(canvas, pad, null, 3);
        foreach (var (x, y) in new[] { (10f, 30f), (23, 16), (41, 16), (54, 30) })
        {
            using var toe = Brush.Circle(x, y, 7);
            Shaped(canvas, toe, null, 2);
        }
    }

    static void Eyes(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(64, 0);
            canvas.Scale(side, 1);
            using var eye = Path("M8 20 C24 18 44 26 56 10 C58 34 44 52 28 50 C16 48 8 36 8 20 Z");
            using var pupil = Path("M26 22 C32 28 32 40 27 48 C22 40 22 28 26 22 Z");
            Shaped(canvas, eye, null, 4);
            canvas.Fill(pupil, Hot(1));
            canvas.Restore();
        }
    }

    /// <summary>An arrow, feathers and all.</summary>
    static void Shaft(SKCanvas canvas)
    {
        using var stick = Path("M14 24 H18 V186 H14 Z");
        using var head = Path("M16 2 L24 30 L16 25 L8 30 Z");
        using var feathers = Path("M14 136 L4 150 V188 L14 176 Z M18 136 L28 150 V188 L18 176 Z");
        Shaped(canvas, feathers, null, 2);
        canvas.Fill(stick, Hot(0.25f));
        Shaped(canvas, head, head, 3);
    }

    static void Blade(SKCanvas canvas)
    {
        using var blade = Path("M20 3 C30 26 31 54 27 78 H13 C9 54 10 26 20 3 Z");
        using var edge = Path("M20 8 C27 28 28 54 25 76 H20 Z");
        using var grip = Path("M8 78 H32 V86 H24 V122 H16 V86 H8 Z");
        Shaped(canvas, blade, edge, 3);
        canvas.Fill(grip, Hot(0.1f));
    }

    static void Shield(SKCanvas canvas)
    {
        using var body = Path("M40 5 C52 14 64 17 74 17 C75 52 66 78 40 92 C14 78 5 52 6 17 C16 17 28 14 40 5 Z");
        using var half = Path("M40 5 C52 14 64 17 74 17 C75 52 66 78 40 92 Z");
        using var sign = Path("M40 28 C50 40 56 48 52 60 C49 69 31 69 28 60 C24 48 38 44 40 28 Z");
        Shaped(canvas, body, null, 4);
        canvas.Fill(half, Hot(0.3f));
        canvas.Stroke(body, 4, Hot(0.75f));
        canvas.Fill(sign, Hot(1));
    }

    /// <summary>One leaf of a gate: planks, iron bands and a ring to knock with.</summary>
    static void Door(SKCanvas canvas)
    {
        using var leaf = Path("M6 8 H106 V186 H6 Z");
        Shaped(canvas, leaf, null, 4);
        for (var plank = 1; plank < 5; plank++)
        {
            using var gap = Path(FormattableString.Invariant($"M{6 + plank * 20} 10 V184"));
            canvas.Stroke(gap, 1.6f, Hot(0.5f));
        }

        foreach (var y in new[] { 34, 150 })
        {
            using var band = Path(FormattableString.Invariant($"M6 {y} H106 V{y + 14} H6 Z"));
            canvas.Fill(band, Hot(0.55f));
            for (var stud = 0; stud < 5; stud++)
            {
                using var head = Brush.Circle(16 + stud * 20, y + 7, 3);
                canvas.Fill(head, Hot(1));
            }
        }

        using var knocker = Brush.Circle(56, 98, 13);
        canvas.Stroke(knocker, 4, Hot(0.9f));
    }

    static void Leaf(SKCanvas canvas)
    {
        using var body = Path("M4 26 C26 4 66 2 92 22 C68 44 28 46 4 26 Z");
        using var vein = Path("M8 26 C34 22 62 20 88 22");
        Shaped(canvas, body, null, 3);
        canvas.Stroke(vein, 2.4f, Hot(0.8f));
    }

    static void Spark(SKCanvas canvas)
    {
        using var body = Path("M4 12 C60 6 150 5 188 12 C150 19 60 18 4 12 Z");
        using var heart = Path("M50 12 C90 9 160 9 184 12 C160 15 90 15 50 12 Z");
        canvas.Stroke(body, 4, Hot(0.2f, 0.4f), 3);
        canvas.Fill(body, Hot(0.3f));
        canvas.Fill(heart, Hot(1));
    }
}
