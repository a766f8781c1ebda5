using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The mountains that stand round the land, and the one with the stair.</summary>
static class Mountain
{
    /// <summary>Lit from the right, and paler towards the mist at their feet.</summary>
    public static void Peaks(SKCanvas canvas, int seed)
    {
        const float Foot = 58;
        var random = new Random(seed);
        for (var x = -600f; x < 620; x += 56 + random.Next(60))
        {
            var (top, half) = (Foot - 110 - random.Next(100), 130 + random.Next(80));
            Ridged(canvas, random, new(x, top), half, Foot, new(0x4c, 0x40, 0x88), new(0x98, 0x68, 0x98), snow: 0.3f);
        }
    }

    /// <summary>The mountain with the stair. The lanterns on it go on until they are stars.</summary>
    public static void Summit(SKCanvas canvas)
    {
        Ridged(canvas, new(7), new(30, -232), 250, 30, new(0x3c, 0x3c, 0x88), new(0xa0, 0x78, 0xb0), snow: 0.34f);
        canvas.At(26, -230, 1, Way);
    }

    /// <summary>The lanterns from 112 below the summit up to it.</summary>
    public static void Way(SKCanvas canvas)
    {
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = (MathF.Sin(i * 0.62f) * (30 - i * 0.8f), 112 - i * 3.4f);
            canvas.Glow(x, y, 7 - i * 0.1f, Palette.Flame, 0.9f);
            using var light = Brush.Circle(x, y, 1.3f - i * 0.02f);
            canvas.Fill(light, Palette.FlameHeart);
        }
    }

    /// <summary>Its ridges fan out from the summit. They have the light from the right, and fade towards the mist at their feet.</summary>
    /// <param name="snow">How far down it lies, from 0 to 1.</param>
    public static void Ridged(SKCanvas canvas, Random random, SKPoint summit, float half, float foot, SKColor rock, SKColor mist, float snow)
    {
        const int Ridges = 9, Steps = 8;
        var (bend, high) = ((random.NextSingle() - 0.5f) * half * 0.4f, foot - summit.Y);
        foreach (var side in new[] { -1, 1 })
        {
            var places = new SKPoint[Ridges + 1, Steps + 1];
            for (var ridge = 0; ridge <= Ridges; ridge++)
                for (var step = 0; step <= Steps; step++)
                {
                    var (aside, down) = ((float)ridge / Ridges, (float)step / Steps);
                    var sway = ridge == 0 || step == 0 ? 0 : (random.NextSingle() - 0.5f) * half * 0.11f;
                    places[ridge, step] = new(
                        summit.X + (1 - aside) * bend * MathF.Sin(down * 5) * 0.5f + side * half * aside * down * (0.7f + 0.3f * down) + sway,
                        summit.Y + high * (down + (ridge % 2 == 0 || step is 0 or Steps ? 0 : 0.05f)));
                }

            for (var step = 0; step < Steps; step++)
                for (var ridge = 0; ridge < Ridges; ridge++)
                {
                    var down = (step + 0.5f) / Steps;
                    var isSnowy = down < snow * (0.7f + ridge % 2 * 0.5f) + (random.NextSingle() - 0.5f) * 0.16f * snow;
                    var light = (side > 0 ? 0.24f : 0) + (ridge % 2 == 0 == side > 0 ? 0.14f : 0) + random.NextSingle() * 0.05f;
                    var tone = isSnowy ? Palette.Mix(new(0x8c, 0x9c, 0xdc), SKColors.White, light * 2.2f) : rock.Lighter(light);
                    using var face = Brush.Polygon(places[ridge, step], places[ridge + 1, step], places[ridge + 1, step + 1], places[ridge, step + 1]);
                    tone = Palette.Mix(tone, mist, MathF.Pow(down, 1.7f));
                    canvas.Fill(face, tone);
                    canvas.Edge(face, 0.8f, tone);
                }
        }
    }
}
