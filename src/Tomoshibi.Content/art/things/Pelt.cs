using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The fur of large beasts.</summary>
static class Pelt
{
    /// <summary>A row of tufts round something.</summary>
    /// <param name="from">In half turns: 0 is right, 0.5 down.</param>
    /// <param name="isCombed">They hang down on both sides. Otherwise all lie one way.</param>
    public static SKPath Around(Random random, SKPoint middle, float half, float high, float from, float sweep, int tufts, bool isCombed = false)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(On(0, 1));
        for (var i = 0; i < tufts; i++)
        {
            var tip = random.NextSingle();
            var lean = isCombed ? MathF.Cos(MathF.PI * (from + sweep * i / tufts)) : 1;
            builder.QuadTo(On(i + 0.1f, 1.03f), On(i + 0.5f + lean * (0.1f + tip * 1.4f), 1.04f + tip * 0.05f));
            builder.QuadTo(On(i + 0.9f, 1.01f), On(i + 1, 1));
        }

        builder.Close();
        return builder.Detach();

        SKPoint On(float tuft, float away)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (from + sweep * tuft / tufts));
            return new(middle.X + cos * half * away, middle.Y + sin * high * away);
        }
    }

    /// <summary>Three, with their claws.</summary>
    public static void Toes(SKCanvas canvas)
    {
        foreach (var x in new[] { -19, 0, 19 })
        {
            Shape(canvas, $"M{x - 11} 0 C{x - 12} -16 {x + 12} -16 {x + 12} 0 C{x + 12} 12 {x - 10} 12 {x - 11} 0 Z", new(0xd0, 0x88, 0x7c), new(0x5c, 0x38, 0x5c), 2);
            Shape(canvas, $"M{x - 4} 6 q1 8 -3 12 q9 -2 10 -11 Z", new(0xff, 0xf0, 0xe0), new(0xb8, 0x98, 0xa8), 1.2f);
        }
    }
}
