using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The wood where something sleeps that has eaten a town. All light is drawn to it: one sees gold between the trunks, then a
/// paper lantern as large as a hill, and only then what it is.
/// </summary>
static class EatersWood
{
    const float Horizon = 30;

    static readonly SKColor s_edge = new(0x10, 0x08, 0x1c);
    static readonly SKColor s_gold = new(0xff, 0xb0, 0x50);
    static readonly SKColor s_glow = new(0x58, 0xf0, 0xd0);
    static readonly SKPoint s_heart = new(62, 6);

    // Where they stand and how thick they are; the light itself stays free.
    static readonly (float X, float Foot, float Half)[] s_far = [(-330, 62, 13), (-268, 60, 16), (-214, 64, 13), (-150, 60, 15), (-96, 58, 11), (238, 60, 14), (290, 62, 12), (342, 60, 16), (400, 62, 13)];
    static readonly (float X, float Foot, float Half)[] s_middle = [(-236, 92, 30), (-88, 86, 22), (186, 88, 24), (278, 100, 34)];
    static readonly (float X, float Foot, float Half)[] s_near = [(-352, 168, 88), (368, 176, 82)];

    public static void Paint(SKCanvas canvas)
    {
        var random = new Random(5);
        Sky(canvas, new(0x06, 0x0c, 0x20), new(0x24, 0x1c, 0x48), new(0x8c, 0x48, 0x58), new(0xd0, 0x80, 0x50), new(0x60, 0x34, 0x48));
        canvas.Glow(s_heart.X, s_heart.Y, 420, s_gold, 0.9f);
        Trunks(canvas, random, s_far, new(0xa8, 0x5c, 0x50));
        Floor(canvas);
        Sleeper(canvas, random);
        Trunks(canvas, random, s_middle, new(0x4c, 0x28, 0x48));
        Trunks(canvas, random, s_near, new(0x24, 0x1c, 0x3c));
        DarkEdges(canvas, s_edge);
    }

    static void Trunks(SKCanvas canvas, Random random, (float X, float Foot, float Half)[] places, SKColor bark)
    {
        foreach (var (x, foot, half) in places)
        {
            using var trunk = Trunk(random, x, foot, half);
            if (half > 20) canvas.Stroke(trunk, 3, s_edge);
            canvas.Fill(trunk, Brush.Down(new(0, -200, 0, foot), bark.Darker(0.4f), bark));
            canvas.FillBeyond(trunk, new(x < s_heart.X ? -half * 0.12f : half * 0.12f, 1), s_gold);
        }
    }

    /// <summary>As thick as a house, on roots that one has to climb over.</summary>
    static SKPath Trunk(Random random, float x, float foot, float half) => SKPath.ParseSvgPathData(Invariant(
        $"M{x - half * 0.8f} -700 L{x - half * 0.86f} {foot - half * 2.2f} C{x - half} {foot - half * 0.8f} {x - half * 1.3f} {foot - half * 0.2f} {x - half * 2.1f} {foot + half * 0.1f} L{x - half * 1.1f} {foot + half * 0.06f} L{x - half * 1.2f} {foot + half * 0.34f} L{x - half * 0.4f} {foot + half * 0.1f} L{x - half * 0.1f} {foot + half * 0.4f} L{x + half * 0.4f} {foot + half * 0.1f} L{x + half * 1.3f} {foot + half * 0.3f} L{x + half * 1.1f} {foot + half * 0.04f} L{x + half * 2.1f} {foot + half * 0.1f} C{x + half * 1.3f} {foot - half * 0.2f} {x + half} {foot - half * 0.8f} {x + half * 0.86f} {foot - half * 2.2f} L{x + half * 0.8f} -700 Z"));

    static void Floor(SKCanvas canvas)
    {
        Shape(canvas, "M-640 56 C-300 62 -100 56 0 58 C200 60 400 56 640 58 V340 H-640 Z", new(0xc8, 0x78, 0x48), new(0x1c, 0x14, 0x2c), 0);
        FlatGlow(canvas, s_heart.X, 80, 330, 0.3f, s_gold, 0.9f);
    }

    static void Sleeper(SKCanvas canvas, Random random)
    {
        SKColor hide = new(0x5c, 0x3c, 0x60);
        Shape(canvas, "M-96 -96 C-128 -130 -136 -166 -128 -186 C-98 -176 -74 -150 -60 -122 Z M-40 -130 C-60 -160 -60 -190 -48 -208 C-22 -194 -8 -170 -2 -146 Z", new(0x9c, 0x74, 0x7c), new(0x50, 0x30, 0x50), 3);
        using (var fur = Fur(random)) 
        {
            canvas.Stroke(fur, 4, s_edge);
            canvas.Fill(fur, Brush.Down(fur.Bounds, hide.Lighter(0.1f), hide.Darker(0.3f)));
        }

        using var belly = SKPath.ParseSvgPathData("M-116 78 C-132 -40 -40 -124 62 -124 C164 -124 248 -40 236 78 C180 92 -60 92 -116 78 Z");
        canvas.Fill(belly, SKShader.CreateRadialGradient(new(s_heart.X, 40), 190, [Palette.FlameHeart, new(0xff, 0xc8, 0x60), new(0xf0, 0x88, 0x3c), new(0xa0, 0x40, 0x40)], [0, 0.35f, 0.7f, 1], SKShaderTileMode.Clamp));
        canvas.Within(belly, town => Town(town, random));
        canvas.Stroke(belly, 2, new(0x90, 0x38, 0x3c));
    }

    static SKPath Fur(Random random)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-150, 88);
        for (var i = 0; i <= 44; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (1 + i / 44f));
            var reach = i % 2 == 0 ? 1 : 1.09f + random.NextSingle() * 0.04f;
            builder.LineTo(s_heart.X + cos * 196 * reach, 70 + sin * 216 * reach);
        }

        builder.LineTo(270, 88);
        builder.Close();
        return builder.Detach();
    }

    /// <summary>Its lights still burn.</summary>
    static void Town(SKCanvas canvas, Random random)
    {
        using var warm = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0xff, 0xc0, 0x50), new(0x78, 0x28, 0x08)) };
        canvas.SaveLayer(new SKRect(-140, -130, 260, 100), warm);
        for (var row = 0; row < 4; row++)
            for (var x = -110f + row * 6; x < 240; x += 26 + random.Next(10)) TitleScenery.House(canvas, random, x, 20 + row * 20 - MathF.Abs(x - 62) * 0.06f, 0.9f + row * 0.16f);
        canvas.Restore();
        for (var i = 0; i < 13; i++) Line(canvas, Invariant($"M-140 {-106 + i * 16} Q62 {-130 + i * 18.5f} 264 {-106 + i * 16}"), 1.2f, new(0xa0, 0x48, 0x30, 0x90));
    }
}
