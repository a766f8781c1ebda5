using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The last sound of the temple's bell, on the first morning that didn't come. 拳 had overslept and wanted to make up for it: the
/// whole land hears him, and lights its windows.
/// </summary>
static class LastBell
{
    const float Horizon = -34;

    // How far the sound has come.
    static readonly float[] s_fronts = [3, 11, 28, 60, 118];

    static readonly SKPoint s_blow = new(-52, -44);
    static readonly SKColor s_edge = new(0x10, 0x0a, 0x24);
    static readonly SKColor s_sound = new(0xff, 0xd8, 0x90);
    static readonly SKColor s_wood = new(0xa8, 0x68, 0x54);
    static readonly SKColor s_bronze = new(0x80, 0xa8, 0x98);

    public static Action<SKCanvas> Empty { get; } = Once(static canvas => Paint(canvas, isRung: false));

    public static Action<SKCanvas> Rung { get; } = Once(static canvas => Paint(canvas, isRung: true));

    static void Paint(SKCanvas canvas, bool isRung)
    {
        var random = new Random(5);
        Heaven(canvas, random);
        Land(canvas, random);
        Birds(canvas, random);
        Tower(canvas);
        Beam(canvas);
        // Whoever stands before it hides its other side.
        canvas.Save();
        canvas.Translate(-82, 0);
        canvas.Scale(isRung ? 1 : -1, 1);
        Bell(canvas);
        canvas.Restore();
        if (isRung)
        {
            Rooster(canvas);
            Ringer(canvas);
        }

        Splinters(canvas, random);
        DarkEdges(canvas, s_edge);
    }

    static void Heaven(SKCanvas canvas, Random random)
    {
        Sky(canvas, new(0x0a, 0x0a, 0x2c), new(0x24, 0x24, 0x68), new(0x6c, 0x50, 0x9c), new(0xe0, 0x90, 0x90), new(0xe0, 0x90, 0x90));
        foreach (var seed in new[] { 21, 36 }) Stars(canvas, seed, -60);
        canvas.Glow(s_blow.X, s_blow.Y, 330, new(0xff, 0xa0, 0x70), 0.5f);
        // The clouds make way.
        for (var i = 0; i < 70; i++)
        {
            var (angle, far) = (MathF.PI * (1 + random.NextSingle()), 152 + random.Next(6) * 56);
            var (sin, cos) = MathF.SinCos(angle);
            canvas.Save();
            canvas.Translate(s_blow.X + cos * far, s_blow.Y + sin * far);
            canvas.RotateRadians(angle + MathF.PI / 2);
            FlatGlow(canvas, 0, 0, 30 + random.Next(70), 0.14f, Palette.Mix(new(0x90, 0x80, 0xe0), new(0xff, 0xb0, 0x90), random.NextSingle()), 0.5f);
            canvas.Restore();
        }

        Rings(canvas);
    }

    /// <summary>In the sky: each has a bright edge, and a soft one on both sides.</summary>
    static void Rings(SKCanvas canvas)
    {
        const float Reach = 480;
        var (colors, places) = (new List<SKColor>(), new List<float>());
        for (var i = 0; i < 7; i++)
            foreach (var (aside, strength) in new[] { (-16f, 0f), (-1.6f, 0.3f), (-0.5f, 1), (0.5f, 1), (1.6f, 0.3f), (10, 0) })
            {
                colors.Add(s_sound.WithAlpha((byte)((220 - i * 24) * strength)));
                places.Add((118 + i * 54 + aside) / Reach);
            }

        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = SKShader.CreateRadialGradient(s_blow, Reach, [.. colors], [.. places], SKShaderTileMode.Clamp) };
        canvas.DrawRect(s_blow.X - Reach, s_blow.Y - Reach, Reach * 2, Reach, paint);
    }

    /// <summary>How far down the picture lies what is so far away: the rings of sound on the land, and all that stands there.</summary>
    /// <param name="near">0 is the horizon, 210 right below us.</param>
    static float Down(float x, float near) => Horizon + near * MathF.Sqrt(1 + (x - s_blow.X) * (x - s_blow.X) / 60000);

    static void Land(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-640 -50 L-520 -84 L-440 -60 L-360 -104 L-300 -74 L-240 -92 L-190 -58 L-140 -78 L-80 -52 L0 -70 L60 -96 L110 -64 L180 -88 L260 -50 L340 -100 L420 -70 L520 -110 L640 -60 V60 H-640 Z", new(0x70, 0x60, 0xb0), new(0xe0, 0x98, 0xa0), 0);
        using (var land = Across(0, 2000)) canvas.Fill(land, Brush.Down(new(0, Horizon, 0, 210), new(0x90, 0x70, 0xa8), new(0x50, 0x4c, 0x90), new(0x2c, 0x34, 0x74)));
        Fields(canvas, random);
        foreach (var near in s_fronts)
        {
            // Brightest where it has just arrived.
            using var wake = Across(near, near * 1.5f + 1);
            canvas.Fill(wake, Brush.Down(new(0, Down(s_blow.X, near), 0, Down(s_blow.X, near * 1.5f + 1) + near * 0.3f), s_sound.WithAlpha(170), s_sound.WithAlpha(0)), SKBlendMode.Screen);
            using var front = Across(near, near * 1.03f + 0.7f);
            canvas.Fill(front, s_sound.Lighter(0.5f));
        }

        for (var i = 0; i < 66; i++) Village(canvas, random, i * 0.618f % 1 * 900 - 450, 4 + MathF.Pow(i / 66f, 1.6f) * 290);
        foreach (var near in s_fronts)
        {
            using var front = Across(near, near * 1.02f + 0.5f);
            canvas.Fill(front, s_sound.Lighter(0.3f).WithAlpha(150), SKBlendMode.Screen);
        }
    }

    /// <summary>The land between two distances.</summary>
    static SKPath Across(float far, float near)
    {
        using var band = new SKPathBuilder();
        band.MoveTo(-640, Down(-640, far));
        for (var x = -620; x <= 640; x += 20) band.LineTo(x, Down(x, far));
        for (var x = 640; x >= -640; x -= 20) band.LineTo(x, Down(x, near));
        band.Close();
        return band.Detach();
    }

    /// <summary>Rice under water, which holds the sky.</summary>
    static void Fields(SKCanvas canvas, Random random)
    {
        SKColor[] colors = [new(0x38, 0x44, 0x84), new(0x58, 0x58, 0xa0), new(0x80, 0x70, 0xb4), new(0xa8, 0x84, 0xb8)];
        var fields = Array.ConvertAll(colors, static _ => new SKPathBuilder());
        for (var near = 3f; near < 230; near *= 1.26f)
            for (var x = -480 + random.NextSingle() * near; x < 480;)
            {
                var (wide, low) = (near * (0.7f + random.NextSingle()) + 6, near * 1.22f);
                fields[random.Next(colors.Length)].AddPoly([new(x, Down(x, near)), new(x + wide / 2, Down(x + wide / 2, near)), new(x + wide, Down(x + wide, near)), new(x + wide * 0.94f, Down(x + wide, low)), new(x + wide * 0.4f, Down(x + wide / 2, low)), new(x - wide * 0.06f, Down(x, low))], true);
                x += wide * 1.05f;
            }

        for (var i = 0; i < colors.Length; i++)
        {
            using var water = fields[i].Detach();
            canvas.Fill(water, colors[i].WithAlpha(200));
            fields[i].Dispose();
        }
    }

    static void Village(SKCanvas canvas, Random random, float x, float near)
    {
        var size = 0.13f + near / 200;
        FlatGlow(canvas, x + 10 * size, Down(x, near), 90 * size, 0.4f, Palette.Flame, 0.6f);
        CampScenery.Trees(canvas, random, 3, Down(x, near) - 2 * size, size * 0.22f, Palette.Mix(new(0x70, 0x5c, 0xa0), new(0x2c, 0x38, 0x74), MathF.Min(near / 70, 1)), x - 50 * size, x + 70 * size);
        for (var i = 0; i < 5; i++) House(canvas, random, x + (i * 37 % 90 - 45 + random.Next(14)) * size, Down(x, near) + (i * 6 - 4) * size, size);
    }

    /// <summary>Somebody has just got up, and lit a lamp.</summary>
    static void House(SKCanvas canvas, Random random, float x, float y, float size)
    {
        if (canvas.QuickReject(new SKRect(x - 24 * size, y - 40 * size, x + 24 * size, y + 6 * size))) return;

        var (half, high, edge) = (9 + random.Next(5), 11 + random.Next(5), size > 0.3f ? 1.6f : 0);
        canvas.Save();
        canvas.Place(x, y, 0, size);
        Shape(canvas, Invariant($"M{-half} 0 V{-high} H{half} V0 Z"), new(0x80, 0x68, 0x90), new(0x44, 0x3c, 0x70), edge);
        var windows = "";
        for (var left = -half + 3; left < half - 4; left += 6)
            if (random.Next(5) > 0) windows += Invariant($"M{left} {-high + 4} h4.4 v5 h-4.4 Z ");
        using (var light = SKPath.ParseSvgPathData(windows)) canvas.Fill(light, new SKColor(0xff, 0xd4, 0x70));
        Shape(canvas, Invariant($"M{-half - 6} {-high + 2} C{-half} {-high - 3} {-half * 0.7f} {-high - 10} {-half * 0.5f} {-high - 13} H{half * 0.5f} C{half * 0.7f} {-high - 10} {half} {-high - 3} {half + 6} {-high + 2} Z"), new(0x78, 0x84, 0xc8), new(0x3c, 0x44, 0x84), edge);
        if (edge > 0) Line(canvas, Invariant($"M{-half * 0.5f} {-high - 12} H{half * 0.5f} M{-half * 0.3f} {-high - 9} L{-half * 0.5f} {-high} M0 {-high - 9} V{-high} M{half * 0.3f} {-high - 9} L{half * 0.5f} {-high}"), 1.1f, new(0xd8, 0xc8, 0xf0, 0xa0));
        canvas.Glow(0, -high + 6, 22, new(0xff, 0x98, 0x40), 0.7f);
        canvas.Restore();
    }

    static void Birds(SKCanvas canvas, Random random)
    {
        using var flock = new SKPathBuilder();
        for (var i = 0; i < 80; i++)
        {
            var rise = random.NextSingle();
            var (x, y, size) = (40 + (random.NextSingle() - 0.5f) * (200 + rise * 600), 40 - rise * 210, 2 + random.NextSingle() * 4 + rise * 2);
            flock.MoveTo(x - size, y - size * 0.5f);
            flock.QuadTo(x - size * 0.4f, y - size * 0.8f, x, y);
            flock.QuadTo(x + size * 0.4f, y - size * 0.8f, x + size, y - size * 0.4f);
        }

        using var birds = flock.Detach();
        canvas.Stroke(birds, 1.5f, new(0xff, 0xf0, 0xe0, 0xe0));
    }

    static void Tower(SKCanvas canvas)
    {
        Shape(canvas, "M-640 -640 H640 V-222 H-640 Z", new(0x30, 0x1c, 0x34), new(0x58, 0x30, 0x40), 0);
        for (var x = -620; x < 640; x += 44)
        {
            var low = x * 0.82f;
            Shape(canvas, Invariant($"M{x * 1.3f - 9} -300 H{x * 1.3f + 9} L{low + 7} -222 H{low - 7} Z"), new(0x58, 0x30, 0x3c), new(0xa0, 0x60, 0x50), 1.6f);
        }

        var grain = "";
        for (var i = 0; i < 60; i++) grain += Invariant($"M{i * 21 - 630} {-222 + i * 7 % 20} h{20 + i * 13 % 40} ");
        Shape(canvas, "M-640 -230 H640 V-198 H-640 Z", s_wood, s_wood.Darker(0.4f), 3);
        Line(canvas, grain, 1.2f, s_edge.WithAlpha(110));
        foreach (var x in new[] { -208, 232 })
        {
            Shape(canvas, Invariant($"M{x - 17} -198 H{x + 17} V300 H{x - 17} Z"), s_wood, s_wood.Darker(0.5f), 3);
            Line(canvas, Invariant($"M{x - 8} -190 V40 M{x - 3} -120 V180 M{x + 6} -180 V-40 M{x + 9} 0 V240"), 1.2f, s_edge.WithAlpha(110));
        }

        Line(canvas, "M-640 -199 H640 M-190 -196 V176", 2.4f, s_sound.WithAlpha(150));
        for (var x = -620; x < 640; x += 56) Shape(canvas, Invariant($"M{x - 5} 208 H{x + 5} V300 H{x - 5} Z"), s_wood, s_wood.Darker(0.5f), 2);
        Shape(canvas, "M-640 194 H640 V210 H-640 Z", s_wood.Lighter(0.16f), s_wood.Darker(0.3f), 2.4f);
    }

    /// <summary>As heavy as a house, round (0, 0) at its mouth. It still trembles.</summary>
    static void Bell(SKCanvas canvas)
    {
        Shape(canvas, "M-9 -232 H9 V-204 H-9 Z", new(0x70, 0x68, 0x88), new(0x34, 0x2c, 0x4c), 2.4f);
        Shape(canvas, "M-27 -166 C-34 -196 -16 -211 0 -211 C16 -211 34 -196 27 -166 H14 C18 -186 10 -196 0 -196 C-10 -196 -18 -186 -14 -166 Z", s_bronze.Lighter(0.2f), s_bronze.Darker(0.4f), 3);
        using var bell = SKPath.ParseSvgPathData("M-58 -156 C-46 -180 46 -180 58 -156 C66 -110 70 -54 80 -16 L88 4 C50 17 -50 17 -88 4 L-80 -16 C-70 -54 -66 -110 -58 -156 Z");
        foreach (var (aside, strength) in new[] { (-9, 70), (-5, 120), (9, 70), (5, 120) })
            MenuPlaces.At(canvas, aside, 0, 1, ghost => ghost.Stroke(bell, 1.6f, s_sound.WithAlpha((byte)strength)));
        canvas.Stroke(bell, 6, s_edge);
        canvas.Fill(bell, SKShader.CreateLinearGradient(new(-90, 0), new(90, -30), [s_bronze.Darker(0.62f), s_bronze.Darker(0.3f), s_bronze, s_bronze.Lighter(0.3f), s_bronze.Darker(0.2f)], [0, 0.25f, 0.52f, 0.74f, 1], SKShaderTileMode.Clamp));
        canvas.Within(bell, Relief);
        Crack(canvas);
    }

    static void Relief(SKCanvas canvas)
    {
        SKColor light = s_bronze.Lighter(0.45f), dark = s_bronze.Darker(0.72f);
        // Bands round it and down it.
        foreach (var (y, bow) in new[] { (-150f, 6f), (-92, 8), (-84, 8), (-34, 10), (-26, 10), (-10, 12) })
        {
            Line(canvas, Invariant($"M-100 {y} Q0 {y + bow * 2} 100 {y}"), 3, dark);
            Line(canvas, Invariant($"M-100 {y - 1.6f} Q0 {y + bow * 2 - 1.6f} 100 {y - 1.6f}"), 1.2f, light);
        }

        foreach (var x in new[] { -0.74f, -0.64f, -0.08f, 0.08f, 0.7f, 0.8f }) Line(canvas, Invariant($"M{x * 58} -160 C{x * 66} -110 {x * 70} -54 {x * 80} -28"), 2.4f, dark);
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 4; i++)
                {
                    var (x, y) = (side * (11 + i * 9.4f + row * 0.5f), -138 + row * 13 - i * 1.2f);
                    using var stud = Brush.Circle(x, y, 3.4f);
                    canvas.Stroke(stud, 2, dark);
                    canvas.Fill(stud, Palette.Mix(s_bronze, light, (x + 60) / 110));
                }
    }

    /// <summary>From where the beam has hit it to its mouth, and up between the studs. It is morning inside.</summary>
    static void Crack(SKCanvas canvas)
    {
        canvas.Glow(30, -52, 130, new(0xff, 0xa0, 0x50), 0.9f);
        using var crack = Brush.Joined(
        [
            Rift(9, 3, new(30, -52), new(19, -72), new(33, -92), new(20, -116), new(29, -138), new(23, -158)),
            Rift(9, 12, new(30, -54), new(42, -34), new(27, -15), new(38, 16)),
            Rift(6, 0, new(32, -90), new(50, -102), new(52, -122)),
            Rift(6, 0, new(20, -72), new(2, -78), new(-10, -98), new(-24, -100)),
            Rift(6, 0, new(40, -34), new(58, -30), new(70, -40)),
            Rift(5, 0, new(28, -16), new(8, -18), new(-6, -2)),
        ]);
        canvas.Stroke(crack, 9, Palette.FlameEdge.WithAlpha(170), 4);
        canvas.Stroke(crack, 3.4f, s_edge);
        canvas.Fill(crack, SKShader.CreateRadialGradient(new(30, -52), 110, [SKColors.White, Palette.FlameHeart, Palette.Flame], [0, 0.4f, 1], SKShaderTileMode.Clamp));
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 90 + i * 29 % 70;
            using var ray = Brush.Polygon(new(30, -52), new(30 + cos * far - sin * 7, -52 + sin * far + cos * 7), new(30 + cos * far + sin * 7, -52 + sin * far - cos * 7));
            canvas.Fill(ray, SKShader.CreateRadialGradient(new(30, -52), far, [s_sound.WithAlpha(150), s_sound.WithAlpha(0)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        }

        canvas.Glow(30, -52, 40, SKColors.White, 0.9f);
    }

    /// <summary>A gap along these points that gets wider or narrower on its way.</summary>
    static SKPath Rift(float from, float to, params SKPoint[] way)
    {
        var rim = new SKPoint[way.Length * 2];
        for (var i = 0; i < way.Length; i++)
        {
            var ahead = way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)];
            var half = (from + (to - from) * i / (way.Length - 1)) / 2 / ahead.Length;
            SKPoint side = new(-ahead.Y * half, ahead.X * half);
            (rim[i], rim[^(i + 1)]) = (way[i] + side, way[i] - side);
        }

        return Brush.Polygon(rim);
    }

    static void Splinters(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 44; i++)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            var (far, size) = (40 + random.NextSingle() * 90, 1.6f + random.NextSingle() * 4);
            var (x, y) = (s_blow.X + cos * far, s_blow.Y + sin * far);
            // None of them hits him.
            if (x > 6) continue;

            if (i % 2 == 0) Shape(canvas, Invariant($"M{x - size} {y} L{x} {y - size * 1.3f} L{x + size * 1.2f} {y + size * 0.4f} L{x - size * 0.2f} {y + size} Z"), s_bronze.Lighter(0.4f), s_bronze.Darker(0.4f), 1);
            else
            {
                canvas.Glow(x, y, size * 3, Palette.Flame, 0.8f);
                using var spark = Brush.Star(x, y, size, size * 0.3f, 4);
                canvas.Fill(spark, Palette.FlameHeart);
            }
        }
    }

    /// <summary>It swings back, and takes whoever holds its rope along.</summary>
    static void Beam(SKCanvas canvas)
    {
        SKColor hemp = new(0xf0, 0xd0, 0x98);
        foreach (var rope in new[] { "M70 -200 L92 -104", "M262 -200 L284 -144" })
        {
            Line(canvas, rope, 6, s_edge);
            Line(canvas, rope, 3.6f, hemp);
        }

        canvas.Save();
        canvas.Place(20, -92, -12);
        Shape(canvas, "M0 -17 H420 V17 H0 Z", s_wood.Lighter(0.25f), s_wood.Darker(0.45f), 3);
        Line(canvas, "M14 -8 H120 M60 0 H210 M24 8 H90 M130 9 H300 M170 -7 H330", 1.4f, s_edge.WithAlpha(120));
        Shape(canvas, "M0 -17 C8 -17 8 17 0 17 C-9 17 -9 -17 0 -17 Z", new(0xff, 0xe0, 0xb0), new(0xe0, 0xa0, 0x78), 2.6f);
        Line(canvas, "M0 -10 C5 -10 5 10 0 10 C-5 10 -5 -10 0 -10 M0 -4 V4", 1.3f, s_wood.Darker(0.3f));
        foreach (var x in new[] { 70, 76, 82, 270, 276, 282 })
        {
            Line(canvas, Invariant($"M{x} -18 Q{x + 5} 0 {x} 18"), 6.4f, s_edge);
            Line(canvas, Invariant($"M{x} -18 Q{x + 5} 0 {x} 18"), 4, hemp);
        }

        canvas.Restore();
    }

    static void Ringer(SKCanvas canvas)
    {
        const float Size = 0.326f;
        // The rope that he holds.
        Line(canvas, "M28 -82 C24 -60 26 -40 26 -20 C26 40 27 90 24 128", 9.4f, s_edge);
        Line(canvas, "M28 -82 C24 -60 26 -40 26 -20 C26 40 27 90 24 128", 6.6f, new(0xf8, 0xe8, 0xd0));
        var twist = "";
        for (var y = -78; y < 126; y += 8) twist += Invariant($"M23 {y + 3} L29 {y - 2} ");
        Line(canvas, twist, 2.8f, new(0xe0, 0x58, 0x50));
        Shape(canvas, "M19 130 L12 160 L16 157 L18 163 L22 158 L25 164 L28 158 L32 162 L37 158 L30 130 Z", new(0xf8, 0x78, 0x60), new(0xb0, 0x38, 0x48), 2);
        Shape(canvas, "M17 122 H32 V132 H17 Z", new(0xff, 0xe0, 0x90), new(0xc8, 0x80, 0x48), 2);
        using var ringer = Lit(new KenRinging());
        canvas.DrawImage(ringer, SKRect.Create(112 - 470 * Size, -8 - 400 * Size, AtRest.Width * Size, AtRest.Height * Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    }

    /// <summary>In the light that comes out of the bell, and not larger than any picture shows him.</summary>
    static SKImage Lit(AtRest person)
    {
        const float Scale = 0.7f;
        using var bitmap = new SKBitmap((int)(AtRest.Width * Scale), (int)(AtRest.Height * Scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        SKRect area = new(0, 0, AtRest.Width, AtRest.Height);
        using (var edge = BurningEdge(new(0xff, 0xd0, 0x80), 8, 2)) canvas.SaveLayer(area, edge);
        using (var portrait = person.Paint(person.Face)) canvas.DrawImage(portrait, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using (var night = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(new(40, 300), 1000, [new(0xff, 0xf8, 0xdc), new(0xff, 0xec, 0xdc), new(0xa0, 0x90, 0xcc)], [0, 0.45f, 1], SKShaderTileMode.Clamp),
        })
            canvas.DrawRect(area, night);
        canvas.Restore();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>He had overslept, too.</summary>
    static void Rooster(SKCanvas canvas) => MenuPlaces.At(canvas, -124, 195, 1, static rooster =>
    {
        Line(rooster, "M0 -10 V0 M-5 0 H5 M10 -10 V0 M5 0 H15", 2.6f, new(0xf0, 0xa0, 0x48));
        Shape(rooster, "M-14 -20 C-36 -26 -48 -44 -42 -60 C-36 -52 -30 -46 -22 -42 C-34 -54 -34 -72 -22 -78 C-20 -64 -14 -52 -4 -40 Z", new(0x60, 0xa0, 0xa8), new(0x28, 0x40, 0x70), 2);
        Shape(rooster, "M-20 -24 C-18 -40 -2 -42 8 -46 C8 -58 12 -68 22 -68 C33 -68 35 -56 33 -48 C34 -30 26 -10 6 -8 C-10 -6 -20 -14 -20 -24 Z", SKColors.White, new(0xd0, 0xa8, 0xb8), 2);
        Shape(rooster, "M-8 -20 C-24 -34 -28 -52 -22 -64 C-16 -58 -12 -56 -8 -58 C-8 -50 -4 -48 0 -50 C0 -42 6 -40 10 -40 C10 -30 4 -20 -8 -20 Z", SKColors.White, new(0xe0, 0xb8, 0xb8), 2);
        Shape(rooster, "M33 -62 L45 -66 L36 -56 Z M34 -54 L43 -47 L32 -50 Z", new(0xff, 0xc8, 0x58), new(0xe0, 0x88, 0x38), 1.6f);
        Shape(rooster, "M28 -50 C34 -48 34 -38 30 -36 C26 -38 25 -46 28 -50 Z", new(0xf0, 0x58, 0x50), new(0xb0, 0x30, 0x40), 1.4f);
        using (var eye = Brush.Circle(26, -59, 5.2f))
        {
            rooster.Fill(eye, SKColors.White);
            rooster.Stroke(eye, 1.5f, s_edge);
        }

        using (var pupil = Brush.Circle(27, -60, 1.3f)) rooster.Fill(pupil, s_edge);
        Shape(rooster, "M26 -66 C24 -76 31 -78 32 -72 C37 -77 41 -70 36 -66 C39 -62 34 -60 30 -62 Z", new(0xf0, 0x58, 0x50), new(0xb0, 0x30, 0x40), 1.4f);
        Shape(rooster, "M12 -62 C8 -72 -4 -76 -10 -68 C-14 -62 -12 -54 -8 -50 C-8 -60 -2 -64 4 -62 C8 -60 10 -60 12 -60 Z", new(0x78, 0xa0, 0xe0), new(0x48, 0x60, 0xb0), 1.8f);
        Shape(rooster, "M10 -60 C8 -80 26 -82 30 -68 L28 -63 C24 -68 18 -66 12 -58 Z", new(0x78, 0xa0, 0xe0), new(0x48, 0x60, 0xb0), 1.8f);
        Line(rooster, "M18 -73 L22 -63 M27 -74 L29 -64 M0 -74 L1 -64 M-9 -68 L-3 -61", 2.6f, SKColors.White);
        foreach (var (x, y, turn) in new[] { (-54f, -84f, 20f), (-2, -92, -50), (52, -30, 70), (-62, -30, -20) })
        {
            rooster.Save();
            rooster.Place(x, y, turn);
            Shape(rooster, "M0 -9 C5 -5 5 4 0 9 C-5 4 -5 -5 0 -9 Z M0 6 V13", SKColors.White, new(0xe0, 0xb8, 0xb8), 1.3f);
            rooster.Restore();
        }

        using var ball = Brush.Circle(-8, -48, 4.6f);
        rooster.Stroke(ball, 2, s_edge);
        rooster.Fill(ball, SKColors.White);
    });
}
