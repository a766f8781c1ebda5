using SkiaSharp;
using static Tomoshibi.Content.Art.Landscapes;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The land of the first chapter: wet rice fields that hold the moon, and the town whose tower carries the light.</summary>
static class LanternCoast
{
    const float Shore = 598;
    const float MoonX = GoalX - 60;

    static readonly SKColor s_edge = new(0x10, 0x10, 0x2c);
    static readonly SKColor s_haze = new(0xb4, 0x88, 0xac);

    public static void Paint(SKCanvas canvas)
    {
        Landscapes.Sky(canvas, new(0x08, 0x0c, 0x2a), new(0x18, 0x22, 0x5c), new(0x4c, 0x46, 0x90), new(0xb8, 0x80, 0xa0), new(0xe8, 0xac, 0x9c));
        MilkyWay(canvas, 560, 330, -24, new(0x84, 0x88, 0xdc));
        canvas.Glow(MoonX, 450, 380, new(0xff, 0xdc, 0xb0), 0.5f);
        Moon(canvas, MoonX, 450, 80);
        Clouds(canvas);
        Range(canvas, 590, 128, 5, new(0x5c, 0x54, 0x9c), s_haze, snow: 0);
        Range(canvas, 596, 64, 11, new(0x48, 0x48, 0x8c), Palette.Mix(s_haze, new(0x48, 0x48, 0x8c), 0.4f), snow: 0);
        Bay(canvas);
        Town(canvas);
        Fields(canvas);
        Farms(canvas);
        Wayside(canvas);
    }

    static void Clouds(SKCanvas canvas)
    {
        var random = new Random(8);
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = (random.NextSingle() * Width, 400 + random.NextSingle() * 150);
            // Whatever passes the moon shines.
            var light = MathF.Max(0, 1 - MathF.Abs(x - MoonX) / 420);
            FlatGlow(canvas, x, y, 90 + random.Next(190), 0.05f + random.NextSingle() * 0.06f, Palette.Mix(new(0x90, 0x7c, 0xc8), new(0xff, 0xe0, 0xc0), light), 0.26f + light * 0.34f);
        }
    }

    static void Bay(SKCanvas canvas)
    {
        using (var sea = Brush.Box(new(0, 586, Width, 650), 0)) canvas.Fill(sea, Brush.Down(sea.Bounds, new(0xc8, 0x98, 0xb4), new(0x50, 0x58, 0xa0)));
        var random = new Random(6);
        for (var i = 0; i < 240; i++)
        {
            var (x, down) = (random.NextSingle() * Width, random.NextSingle());
            var light = MathF.Max(0, 1 - MathF.Abs(x - MoonX) / (50 + down * 60));
            Line(canvas, $"M{x} {588 + down * 40} h{6 + random.Next(20)}", 1 + down, Palette.Mix(new(0xdc, 0xc0, 0xf0), Palette.FlameHeart, light).WithAlpha((byte)(50 + light * 170)));
        }

        foreach (var (x, size) in new[] { (884f, 0.3f), (1010, 0.2f), (706, 0.22f) }) canvas.At(x, 604, size, static ship => TitleHarbour.Ship(ship, 0, 0));
    }

    /// <summary>It climbs its hill towards the tower.</summary>
    static void Town(SKCanvas canvas)
    {
        static float Hill(float x) => Shore + 10 - 34 * MathF.Exp(-MathF.Pow((x - GoalX) / 130, 2));
        Shape(canvas, "M" + string.Join(" L", Enumerable.Range(0, 60).Select(i => $"{1020 + i * 12} {Hill(1020 + i * 12)}")) + " V700 H1020 Z", new(0x40, 0x3c, 0x78), new(0x24, 0x26, 0x58), 0);
        var random = new Random(2);
        Foliage.Firs(canvas, random, 22, Shore + 12, 0.2f, new(0x34, 0x38, 0x74), 1040, 1250);
        Foliage.Firs(canvas, random, 14, Shore + 8, 0.2f, new(0x34, 0x38, 0x74), 1480, 1640);
        canvas.Glow(GoalX, GoalY, 280, Palette.Flame, 0.5f);
        for (var row = 0; row < 5; row++)
            for (var x = GoalX - 120 - row * 26; x < GoalX + 130 + row * 26; x += 17 + row * 3 + random.Next(6))
                if (row > 1 || MathF.Abs(x - GoalX) > 20) TitleScenery.House(canvas, random, x, Hill(x) + 4 + row * 8, 0.5f + row * 0.11f);
        canvas.At(GoalX, GoalY + 2, 0.94f, static tower => TitleScenery.Tower(tower, 0, 0));
    }

    /// <summary>Step by step down to the road, each full of sky.</summary>
    static void Fields(SKCanvas canvas)
    {
        Ridge(canvas, 618, 5, 5, new(0x40, 0x40, 0x78), new(0x16, 0x1a, 0x40));
        var random = new Random(31);
        for (var row = 0; row < 10; row++)
            for (var x = -90f - row * 17; x < Width;)
            {
                var wide = (50 + row * 15) * (0.7f + random.NextSingle());
                if (random.Next(12) > 0) Paddy(canvas, random, row, x, x + wide);
                x += wide + 2 + row * 0.4f;
            }
    }

    /// <summary>The banks between the rows follow the slope.</summary>
    static float Bank(float row, float x) => 612 + row * 8.4f + row * row * 0.7f + (3 + row * 0.5f) * MathF.Sin(x / 120 + row * 0.5f) + 3 * MathF.Sin(x / 47 + row);

    static void Paddy(SKCanvas canvas, Random random, int row, float from, float to)
    {
        var lean = (random.NextSingle() - 0.5f) * (8 + row * 2);
        var points = new SKPoint[16];
        for (var i = 0; i < 8; i++)
        {
            var x = float.Lerp(from, to, i / 7f);
            // Its corners are round.
            var round = i is 0 or 7 ? 0.3f : 0.06f;
            points[i] = new(x + lean, Bank(row + round, x + lean));
            points[15 - i] = new(x, Bank(row + 0.9f - round, x));
        }

        using var field = Brush.Polygon(points);
        canvas.Stroke(field, 2 + row * 0.22f, s_edge.WithAlpha(0xb0));
        var light = MathF.Max(0, 1 - MathF.Abs((from + to) / 2 - MoonX) / 800) * (0.8f + random.NextSingle() * 0.4f);
        canvas.Fill(field, Brush.Down(field.Bounds, Palette.Mix(new(0x70, 0x68, 0xb4), new(0xf4, 0xbc, 0xac), light), Palette.Mix(new(0x3c, 0x48, 0x90), new(0x98, 0x80, 0xc0), light)));
        var (young, tall) = ("", 1.4f + row * 0.5f);
        for (var x = from + tall; x < to - tall; x += 3 + random.NextSingle() * 5)
        {
            var foot = Bank(row + 0.25f + random.NextSingle() * 0.6f, x);
            young += $"M{x} {foot} v{-tall} M{x + tall * 0.4f} {foot} l{tall * 0.4f} {-tall * 0.8f} ";
        }

        Line(canvas, young, 0.9f, new(0x30, 0x54, 0x74, 0xd0));
    }

    static void Farms(SKCanvas canvas)
    {
        var random = new Random(14);
        foreach (var (x, y, size) in new[] { (522f, 628f, 0.7f), (560, 634, 0.9f), (822, 640, 0.94f), (866, 632, 0.72f), (1120, 628, 0.66f), (300, 650, 1.2f) })
        {
            Foliage.Firs(canvas, random, 3, y + 2, size * 0.3f, new(0x2c, 0x34, 0x6c), x - 50 * size, x - 14 * size);
            FlatGlow(canvas, x, y + 8, 90 * size, 0.24f, Palette.Flame, 0.6f);
            TitleScenery.House(canvas, random, x, y, size);
            // Somebody is cooking.
            Line(canvas, $"M{x + 8 * size} {y - 30 * size} c{-10 * size} {-14 * size} {14 * size} {-22 * size} {4 * size} {-44 * size}", 5 * size, new(0xc8, 0xc0, 0xe8, 0x50), 3);
        }
    }

    /// <summary>What stands on this side of the road.</summary>
    static void Wayside(SKCanvas canvas)
    {
        Ridge(canvas, 730, 9, 14, new(0x38, 0x3c, 0x74), new(0x0c, 0x10, 0x2c));
        Foliage.Firs(canvas, new(17), 7, 742, 0.7f, new(0x1c, 0x22, 0x52), 20, 250);
        Foliage.Firs(canvas, new(19), 5, 742, 0.8f, new(0x18, 0x1e, 0x4a), 1430, 1640);
        var random = new Random(3);
        foreach (var (x, count) in new[] { (470f, 9), (700, 16), (960, 12), (1180, 22), (1350, 14) })
            for (var i = 0; i < count; i++)
            {
                var near = random.NextSingle();
                Lily(canvas, random, x + (random.NextSingle() + random.NextSingle() - 1) * 110, 748 + near * 60, 0.5f + near * 0.6f);
            }
    }

    /// <summary>The flower of those who left; it blooms along roads.</summary>
    static void Lily(SKCanvas canvas, Random random, float x, float y, float size)
    {
        var (tall, lean) = (30 * size, (random.NextSingle() - 0.5f) * 8 * size);
        Line(canvas, $"M{x} {y} q{-lean} {-tall * 0.6f} {lean} {-tall}", 1.4f * size, new(0x50, 0x78, 0x74));
        var petals = "";
        for (var i = -3; i < 4; i++)
        {
            var reach = i * 3.4f * size;
            petals += $"M{x + lean} {y - tall} q{reach * 0.5f} {-9 * size} {reach * 1.2f} {-5 * size + MathF.Abs(reach) * 0.3f} M{x + lean} {y - tall} q{reach * 0.8f} {-13 * size} {reach * 1.9f} {-13 * size} ";
        }

        Line(canvas, petals, 1.5f * size, new(0xb4, 0x3c, 0x5c));
        Line(canvas, petals, 0.5f * size, new(0xf0, 0x8c, 0x88));
    }
}
