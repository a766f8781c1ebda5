using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The hill from which the company calls for help. Its lanterns wind up to the stars, and whoever sees them comes down the same
/// way: they arrive in the ring.
/// </summary>
static class CallingHill
{
    // Where whoever is featured stands.
    const float X = 726, Y = 912;

    /// <summary>Over the whole field of a menu's place.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Heaven(canvas);
        Valley(canvas);
        Light(canvas);
        Hilltop(canvas);
        foreach (var isBehind in new[] { true, false }) Lanterns(canvas, isBehind);
    }

    static void Heaven(SKCanvas canvas)
    {
        Landscapes.Sky(canvas, new(0x06, 0x0a, 0x28), new(0x10, 0x18, 0x4c), new(0x1c, 0x2c, 0x78), new(0x34, 0x40, 0x98), new(0x6c, 0x58, 0xa4));
        Landscapes.MilkyWay(canvas, X + 40, 380, -72, new(0x88, 0x9c, 0xff));
    }

    static void Valley(SKCanvas canvas)
    {
        Landscapes.Range(canvas, 716, 120, 9, new(0x34, 0x3c, 0x8c), new(0x60, 0x58, 0xa4), 0);
        canvas.At(942, 848, 1.75f, static town => LanternTown.Paint(town));
    }

    static void Hilltop(SKCanvas canvas)
    {
        const string Hill = "M-20 980 C180 900 380 858 726 852 C1080 858 1340 900 1620 980 Z";
        Shape(canvas, Hill, new(0x50, 0x54, 0x98), new(0x20, 0x24, 0x54), 4);
        using (var hill = Brush.Path(Hill)) canvas.Within(hill, static ground => Landscapes.Meadow(ground, 846, 4, new(0x4c, 0x50, 0x94), new(0x20, 0x28, 0x5c), new(0x9c, 0x9c, 0xdc)));
        FlatGlow(canvas, X, Y, 520, 0.16f, new(0xff, 0xa8, 0x60), 0.9f);
        var random = new Random(6);
        foreach (var (x, foot, tall) in new[] { (330f, 930f, 250f), (1370, 930, 260), (232, 950, 350), (60, 950, 400), (1450, 960, 360), (150, 990, 490), (1560, 990, 500), (-20, 1000, 560) })
            Foliage.Fir(canvas, random, x, foot, tall);
        foreach (var (x, y, size) in new[] { (420f, 926f, 0.7f), (452, 938, 0.8f), (386, 944, 0.86f), (500, 952, 0.9f), (1100, 908, 0.6f), (1132, 920, 0.7f), (1180, 930, 0.8f), (1224, 946, 0.9f), (1080, 940, 0.8f) }) Wayside.Lily(canvas, random, x, y, size);
        // お壱 and 宙 welcome whoever comes: those who can't be called themselves.
        foreach (var (who, x, size, left, right) in new[] { (Cast.Oichi, 938f, 0.78f, Reach.Out, Reach.Before), (Cast.Sora, 1008, 0.72f, Reach.Up, Reach.Hip) })
        {
            Shade(canvas, x, 872, 44 * size, new(0x10, 0x10, 0x34));
            FromBehind.Draw(canvas, who, x, 872, size, TitleScenery.Lanterns, left, right);
        }
    }

    /// <summary>A beam that goes up with the lanterns, and widens.</summary>
    static void Light(SKCanvas canvas)
    {
        foreach (var (x, y, length) in new[] { (470f, 372f, 190f), (1120, 330, 130), (1340, 470, 90), (330, 560, 70) }) FallingStar(canvas, x, y, length);
        using var beam = Brush.Path($"M{X - 120} {Y} C{X - 170} 600 {X - 330} 200 {X - 420} -20 H{X + 420} C{X + 330} 200 {X + 170} 600 {X + 120} {Y} Z");
        using var paint = new SKPaint
        {
            BlendMode = SKBlendMode.Screen, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 40),
            Shader = Brush.Down(beam.Bounds, new(0x80, 0x98, 0xff, 0x20), new(0x80, 0x98, 0xff, 0x70), new(0xff, 0xc8, 0xa0, 0xa0)),
        };
        canvas.DrawPath(beam, paint);
    }

    /// <summary>They leave the ground as a ring, and wind up round whoever stands in it.</summary>
    static void Lanterns(SKCanvas canvas, bool isBehind)
    {
        const int Count = 76;
        for (var i = 0; i < Count; i++)
        {
            var rise = i / (float)Count;
            var (sin, cos) = MathF.SinCos(2.6f + i * 0.33f);
            if (sin < 0 != isBehind) continue;

            var reach = 230 + rise * 240;
            var (x, y) = (X + cos * reach, Y - 20 - MathF.Pow(rise, 0.9f) * 800 + sin * reach * 0.2f);
            // Leaves room for whoever is featured, for a card's name, and for the two who wait beside.
            if (y > 640 && x > X - 170 && x < X + 340) continue;

            canvas.At(x, y, (0.85f + sin * 0.3f) * (1.2f - rise * 0.7f), lantern =>
            {
                lantern.Translate(-32, -44);
                TitleScenery.SkyLantern(lantern, new(0, 0, 64, 88));
            });
        }
    }

    static void FallingStar(SKCanvas canvas, float x, float y, float length)
    {
        using var tail = Brush.Polygon(new(x, y - 2), new(x, y + 2), new(x - length, y - length * 0.72f));
        canvas.Fill(tail, SKShader.CreateLinearGradient(new(x, y), new(x - length, y - length * 0.72f), [SKColors.White.WithAlpha(220), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp));
        canvas.Glow(x, y, 22, SKColors.White, 0.9f);
    }
}
