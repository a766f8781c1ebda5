using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The lands that the story leads through, each behind its stage page: one road from under the player's feet to the next place of
/// light. Painted like all menu places for tall and wide windows, with what matters in the lower middle.
/// </summary>
static class Landscapes
{
    const float Width = 1600;
    const float Height = 960;

    // The end of the road.
    const float GoalX = 1372;
    const float GoalY = 566;

    /// <summary>By the worlds' ids.</summary>
    public static IEnumerable<(int World, string Name, Action<SKCanvas> Paint)> All =>
    [
        (1, "第一章　消えない種火", LighthouseCoast),
        (2, "第二章　雲嶺の門", CloudRidge),
        (11, "第一章　見回り", canvas => UnderVeil(canvas, LighthouseCoast, new(0x1c, 0x44, 0x6c), fireflies: 46)),
        (12, "第二章　見回り", canvas => UnderVeil(canvas, CloudRidge, new(0x34, 0x3c, 0x74), fireflies: 20)),
        (21, "灯守たちの休日", RestingPlace),
    ];

    public static void Paint(SKCanvas canvas, string name, Action<SKCanvas> land)
    {
        land(canvas);
        Road.PaintNight(canvas, Width / 2, Height);
        Grass(canvas);
        // The bars and the panel lie here.
        MenuPlaces.Band(canvas, 200, 330, from: 0.5f, to: 0);
        MenuPlaces.Band(canvas, 720, Height, from: 0, to: 0.72f);
        Writing.Write(canvas, name, 524, 396, 32, Palette.FlameHeart, Palette.NightTop, SKTextAlign.Left);
    }

    static void LighthouseCoast(SKCanvas canvas)
    {
        Sky(canvas, new(0x0a, 0x0f, 0x2e), new(0x1c, 0x26, 0x5c), new(0x50, 0x48, 0x88), new(0x8c, 0x6c, 0x9c));
        Stars(canvas, 3);
        Clouds(canvas, 5, new(0x8c, 0x90, 0xd0));
        canvas.Glow(GoalX - 44, 436, 260, new(0xff, 0xe8, 0xb4), 0.5f);
        TitleScenery.Moon(canvas, GoalX - 44, 436, 84);
        Ridge(canvas, 540, 34, 3, new(0x6c, 0x5c, 0x9c), new(0x3c, 0x3c, 0x7c));
        Sea(canvas, 586, 640);
        Ridge(canvas, 596, 16, 8, new(0x40, 0x42, 0x80), new(0x28, 0x2c, 0x60));
        Firs(canvas, 11, 70, 608, 0.52f, new(0x30, 0x34, 0x6c), -20, 1180);
        Town(canvas);
        Pagoda(canvas, GoalX, GoalY - 2, 1);
        Ridge(canvas, 628, 12, 5, new(0x3a, 0x40, 0x7c), new(0x1e, 0x24, 0x54));
        Firs(canvas, 17, 26, 660, 0.86f, new(0x20, 0x26, 0x56), -20, 560);
        Firs(canvas, 19, 9, 650, 0.9f, new(0x22, 0x28, 0x58), 1450, 1640);
        Ridge(canvas, 690, 10, 14, new(0x30, 0x36, 0x6c), new(0x10, 0x14, 0x36));
    }

    static void CloudRidge(SKCanvas canvas)
    {
        Sky(canvas, new(0x08, 0x0e, 0x2c), new(0x1c, 0x30, 0x68), new(0x4c, 0x64, 0xa0), new(0xa4, 0xac, 0xd0));
        Stars(canvas, 9);
        TitleScenery.Moon(canvas, 1010, 430, 46);
        Peaks(canvas, 21, 560, 250, new(0x8c, 0x9c, 0xcc), new(0x4c, 0x5c, 0x98));
        CloudSea(canvas, 548, 5, 0.75f);
        Peaks(canvas, 33, 610, 170, new(0x74, 0x84, 0xb8), new(0x34, 0x40, 0x7c));
        CloudSea(canvas, 606, 8, 0.6f);
        Ridge(canvas, 622, 20, 5, new(0x70, 0x80, 0xb4), new(0x2c, 0x36, 0x70));
        CloudGate(canvas, GoalX, GoalY + 4);
        Firs(canvas, 23, 22, 650, 0.7f, new(0x34, 0x44, 0x78), -20, 620);
        Ridge(canvas, 664, 14, 12, new(0x90, 0xa0, 0xcc), new(0x24, 0x2c, 0x60));
        Snow(canvas);
    }

    /// <summary>A day without walking: tents by a lake, and rain that has just stopped.</summary>
    static void RestingPlace(SKCanvas canvas)
    {
        Sky(canvas, new(0x10, 0x12, 0x30), new(0x2c, 0x2c, 0x5c), new(0x6c, 0x50, 0x78), new(0xb0, 0x78, 0x7c));
        Stars(canvas, 14);
        Clouds(canvas, 12, new(0xc0, 0x90, 0xa8));
        Ridge(canvas, 556, 30, 6, new(0x54, 0x4c, 0x80), new(0x34, 0x34, 0x68));
        Firs(canvas, 41, 64, 600, 0.6f, new(0x2c, 0x2e, 0x5c), -20, 1620);
        Sea(canvas, 596, 672);
        Ridge(canvas, 656, 12, 9, new(0x44, 0x44, 0x74), new(0x18, 0x1a, 0x40));
        foreach (var (x, size) in new[] { (GoalX, 0.5f), (GoalX - 96, 0.36f), (GoalX + 92, 0.4f) })
            CampScenery.Tent(canvas, x, GoalY + 22, size);
        canvas.Glow(GoalX, GoalY + 10, 240, Palette.Flame, 0.5f);
        Firs(canvas, 43, 10, 700, 1.1f, new(0x18, 0x1c, 0x40), -20, 300);
    }

    /// <summary>The same land on another evening: quieter, under a veil, with fireflies.</summary>
    static void UnderVeil(SKCanvas canvas, Action<SKCanvas> land, SKColor veil, int fireflies)
    {
        land(canvas);
        using var whole = Brush.Box(new(0, 0, Width, Height), 0);
        canvas.Fill(whole, veil.WithAlpha(96));
        CloudSea(canvas, 640, 3, 0.3f);
        var random = new Random(fireflies);
        for (var i = 0; i < fireflies; i++)
            canvas.Glow(random.NextSingle() * Width, 560 + random.NextSingle() * 260, 6 + random.NextSingle() * 9, new(0xd8, 0xff, 0x9c), 0.9f);
    }

    public static void Sky(SKCanvas canvas, params SKColor[] colors)
    {
        using var whole = Brush.Box(new(0, 0, Width, Height), 0);
        canvas.Fill(whole, Brush.Down(new(0, 0, Width, 640), colors));
    }

    public static void Stars(SKCanvas canvas, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < 420; i++)
        {
            var (x, y) = (random.NextSingle() * Width, MathF.Pow(random.NextSingle(), 1.3f) * 540);
            var size = 0.5f + MathF.Pow(random.NextSingle(), 8) * 1.8f;
            using var star = Brush.Circle(x, y, size);
            canvas.Fill(star, SKColors.White.WithAlpha((byte)(60 + random.Next(150) * (1 - y / 700))));
            if (size > 1.7f) canvas.Glow(x, y, size * 7, SKColors.White, 0.5f);
        }
    }

    public static void Clouds(SKCanvas canvas, int seed, SKColor color)
    {
        var random = new Random(seed);
        using var blur = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
        for (var i = 0; i < 16; i++)
        {
            blur.Color = color.WithAlpha((byte)random.Next(14, 40));
            canvas.DrawOval(random.NextSingle() * Width, 330 + random.NextSingle() * 180, 120 + random.NextSingle() * 220, 6 + random.NextSingle() * 12, blur);
        }
    }

    /// <summary>A line of hills with all below it.</summary>
    public static void Ridge(SKCanvas canvas, float height, float swing, int seed, SKColor top, SKColor low)
    {
        var phase = seed * 1.7f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, Height);
        for (var x = 0f; x <= Width; x += 8)
            builder.LineTo(x, height - swing * (MathF.Sin(x / 210 + phase) + 0.45f * MathF.Sin(x / 83 + phase * 2) + 0.12f * MathF.Sin(x / 19 + phase)));
        builder.LineTo(Width, Height);
        builder.Close();
        using var hills = builder.Detach();
        canvas.Fill(hills, Brush.Down(new(0, height - swing * 1.5f, 0, height + 190), top, low));
        canvas.Stroke(hills, 1.3f, top.Lighter(0.4f).WithAlpha(100));
    }

    /// <summary>Mountains with snow on the side of the moon.</summary>
    static void Peaks(SKCanvas canvas, int seed, float foot, float height, SKColor top, SKColor low)
    {
        var random = new Random(seed);
        for (var x = -60f; x < Width + 100; x += height * (0.3f + random.NextSingle() * 0.75f))
        {
            var tall = 0.3f + MathF.Pow(random.NextSingle(), 0.8f) * 0.7f;
            var (peak, half) = (foot - height * tall, height * (0.35f + tall * 0.75f));
            var shift = (random.NextSingle() - 0.5f) * half * 0.5f;
            using var body = Brush.Polygon(new(x - half, foot + 40), new(x + shift, peak), new(x + half, foot + 40));
            canvas.Fill(body, Brush.Down(body.Bounds, top, low));
            using var dark = Brush.Polygon(new(x + shift, peak), new(x + half, foot + 40), new(x + half * 0.1f, foot + 40), new(x + shift + half * 0.12f, peak + height * 0.3f));
            canvas.Fill(dark, low.Darker(0.25f).WithAlpha(150));
            using var snow = Brush.Polygon(
                new(x + shift, peak), new(x + shift + half * 0.14f, peak + height * 0.2f), new(x + shift + half * 0.03f, peak + height * 0.14f),
                new(x + shift - half * 0.08f, peak + height * 0.24f), new(x + shift - half * 0.2f, peak + height * 0.2f));
            canvas.Fill(snow, new SKColor(0xe4, 0xec, 0xff, 0xc8));
        }
    }

    static void CloudSea(SKCanvas canvas, float y, int seed, float strength)
    {
        var random = new Random(seed);
        using var soft = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        for (var i = 0; i < 90; i++)
        {
            var (x, down, size) = (random.NextSingle() * (Width + 200) - 100, random.NextSingle() * 34, 26 + random.NextSingle() * 60);
            soft.Color = new SKColor(0xc8, 0xd4, 0xf4).WithAlpha((byte)(70 * strength));
            canvas.DrawOval(x, y + down, size * 1.8f, size * 0.42f, soft);
        }
    }

    static void Sea(SKCanvas canvas, float top, float low)
    {
        using var water = Brush.Box(new(0, top, Width, low), 0);
        canvas.Fill(water, Brush.Down(water.Bounds, new(0x6c, 0x70, 0xb4), new(0x2c, 0x34, 0x70)));
        var random = new Random(6);
        for (var i = 0; i < 130; i++)
        {
            var nearMoon = i % 3 == 0;
            var x = nearMoon ? GoalX - 60 + (random.NextSingle() - 0.5f) * 170 : random.NextSingle() * Width;
            var (y, half) = (top + 3 + random.NextSingle() * (low - top), 6 + random.NextSingle() * 20);
            Scenery.Line(canvas, FormattableString.Invariant($"M{x - half} {y} H{x + half}"), 1.2f, (nearMoon ? Palette.FlameHeart : new(0xc8, 0xd4, 0xff)).WithAlpha((byte)random.Next(40, 130)));
        }
    }

    static void Firs(SKCanvas canvas, int seed, int count, float foot, float size, SKColor color, float from, float to) =>
        CampScenery.Trees(canvas, new Random(seed), count, foot, size * 0.6f, color, from, to);

    static void Town(SKCanvas canvas)
    {
        canvas.Glow(GoalX, GoalY, 210, Palette.Flame, 0.45f);
        var random = new Random(2);
        for (var row = 0; row < 2; row++)
            for (var x = GoalX - 190 + row * 20; x < GoalX + 190; x += 26 + row * 7)
                if (MathF.Abs(x - GoalX) > 26) TitleScenery.House(canvas, random, x, GoalY + 2 + row * 12 + random.Next(5), 0.78f + row * 0.18f);
    }

    /// <summary>The tower that carries the town's light.</summary>
    static void Pagoda(SKCanvas canvas, float x, float foot, float size)
    {
        canvas.Save();
        canvas.Translate(x, foot);
        canvas.Scale(size);
        canvas.Glow(0, -90, 120, Palette.Flame, 0.6f);
        for (var floor = 0; floor < 4; floor++)
        {
            var (y, half) = (-floor * 38f, 20 - floor * 3f);
            Scenery.Shape(canvas, FormattableString.Invariant($"M{-half} {y} H{half} V{y - 30} H{-half} Z"), new(0x4c, 0x3c, 0x60), new(0x24, 0x1c, 0x3c), 1.6f);
            Scenery.Shape(canvas, FormattableString.Invariant($"M{-half * 0.5f} {y - 6} H{half * 0.5f} V{y - 24} H{-half * 0.5f} Z"), Palette.FlameHeart, Palette.Flame, 1);
            Scenery.Shape(canvas, FormattableString.Invariant($"M{-half - 12} {y - 27} C{-half} {y - 31} {-half * 0.6f} {y - 38} {-half * 0.5f} {y - 42} H{half * 0.5f} C{half * 0.6f} {y - 38} {half} {y - 31} {half + 12} {y - 27} Z"),
                new(0x54, 0x4c, 0x80), new(0x20, 0x1e, 0x44), 1.6f);
        }

        Scenery.Line(canvas, "M0 -156 V-178", 2.4f, new(0x2c, 0x28, 0x50));
        canvas.Restore();
    }

    /// <summary>The gate in the clouds, behind which there is said to be a morning.</summary>
    static void CloudGate(SKCanvas canvas, float x, float foot)
    {
        canvas.Save();
        canvas.Translate(x, foot);
        canvas.Glow(0, -76, 210, Palette.FlameHeart, 0.55f);
        Scenery.Shape(canvas, "M-210 26 L-70 8 V-70 L-210 -40 Z M70 8 H320 V-70 H70 Z", new(0x6c, 0x74, 0xa4), new(0x30, 0x36, 0x68), 2);
        Scenery.Shape(canvas, "M-70 8 H70 V-108 H-70 Z", new(0x5c, 0x48, 0x5c), new(0x2c, 0x22, 0x3c), 2);
        Scenery.Shape(canvas, "M-40 8 H-3 V-86 H-40 Z M3 8 H40 V-86 H3 Z", new(0x8c, 0x54, 0x44), new(0x44, 0x28, 0x30), 2);
        Scenery.Shape(canvas, "M-2.5 8 H2.5 V-86 H-2.5 Z", SKColors.White, Palette.FlameHeart, 0);
        Scenery.Shape(canvas, "M-112 -100 C-70 -112 -44 -128 -34 -146 H34 C44 -128 70 -112 112 -100 L104 -92 H-104 Z", new(0xd4, 0xe0, 0xf8), new(0x50, 0x5c, 0x94), 2);
        CampScenery.Lantern(canvas, -58, -84, 0.7f);
        CampScenery.Lantern(canvas, 58, -84, 0.7f);
        canvas.Restore();
    }

    static void Snow(SKCanvas canvas)
    {
        var random = new Random(15);
        for (var i = 0; i < 260; i++)
        {
            using var flake = Brush.Circle(random.NextSingle() * Width, 240 + random.NextSingle() * 700, 0.7f + random.NextSingle() * 1.8f);
            canvas.Fill(flake, SKColors.White.WithAlpha((byte)random.Next(60, 200)));
        }
    }

    static void Grass(SKCanvas canvas)
    {
        var random = new Random(8);
        for (var i = 0; i < 420; i++)
        {
            var (x, y) = (random.NextSingle() * Width, 700 + MathF.Sqrt(random.NextSingle()) * 250);
            var height = 5 + (y - 690) * 0.07f;
            Scenery.Line(canvas, FormattableString.Invariant($"M{x} {y} q{random.Next(-2, 3)} {-height * 0.6f} {random.Next(-6, 7)} {-height}"), 1.4f, new(0x60, 0x6c, 0xac, 0x78));
        }
    }
}
