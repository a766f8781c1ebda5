/*
 * Paints a bronze bell at the moment of a blow, with light bursting from the crack. Paint builds
 * the outline once and uses it for the trembling ghosts, the edge, the metal and the clip of
 * Relief. Crack comes last and outside that clip, since its glow and rays reach beyond the metal.
 * It gets its shapes from Rift, which turns a line of points into a gap of changing width.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The temple's bell in the moment in which it cracks, 210 high over (0, 0), the middle of its mouth. It still trembles.</summary>
static class CrackedBell
{
    static readonly SKColor s_edge = new(0x10, 0x0a, 0x24);
    static readonly SKColor s_light = new(0xff, 0xd8, 0x90);

    public static SKColor Bronze { get; } = new(0x80, 0xa8, 0x98);

    public static void Paint(SKCanvas canvas)
    {
        Shape(canvas, "M-9 -232 H9 V-204 H-9 Z", new(0x70, 0x68, 0x88), new(0x34, 0x2c, 0x4c), 2.4f);
        Shape(canvas, "M-27 -166 C-34 -196 -16 -211 0 -211 C16 -211 34 -196 27 -166 H14 C18 -186 10 -196 0 -196 C-10 -196 -18 -186 -14 -166 Z", Bronze.Lighter(0.2f), Bronze.Darker(0.4f), 3);
        using var bell = Brush.Path("M-58 -156 C-46 -180 46 -180 58 -156 C66 -110 70 -54 80 -16 L88 4 C50 17 -50 17 -88 4 L-80 -16 C-70 -54 -66 -110 -58 -156 Z");
        // Copies of the outline, 5 and 9 to either side and fainter farther out. The bell is
        // painted over them, so they show just beyond its rim.
        foreach (var (aside, strength) in new[] { (-9, 70), (-5, 120), (9, 70), (5, 120) })
            canvas.At(aside, 0, 1, ghost => ghost.Stroke(bell, 1.6f, s_light.WithAlpha((byte)strength)));
        // Half of these 6 units gets covered by the fill that follows, which leaves an edge of 3
        // outside.
        canvas.Stroke(bell, 6, s_edge);
        canvas.Fill(bell, SKShader.CreateLinearGradient(new(-90, 0), new(90, -30), [Bronze.Darker(0.62f), Bronze.Darker(0.3f), Bronze, Bronze.Lighter(0.3f), Bronze.Darker(0.2f)], [0, 0.25f, 0.52f, 0.74f, 1], SKShaderTileMode.Clamp));
        canvas.Within(bell, Relief);
        Crack(canvas);
    }

    static void Relief(SKCanvas canvas)
    {
        SKColor light = Bronze.Lighter(0.45f), dark = Bronze.Darker(0.72f);
        // Bands round it and down it.
        foreach (var (y, bow) in new[] { (-150f, 6f), (-92, 8), (-84, 8), (-34, 10), (-26, 10), (-10, 12) })
        {
            // A quadratic curve passes halfway to its control point, so doubling bow makes the
            // band sag by bow in the middle: from y = -150 at the sides to -144.
            Line(canvas, $"M-100 {y} Q0 {y + bow * 2} 100 {y}", 3, dark);
            Line(canvas, $"M-100 {y - 1.6f} Q0 {y + bow * 2 - 1.6f} 100 {y - 1.6f}", 1.2f, light);
        }

        // Each x is a fraction of the bell's half width, which is 58, 66, 70 and 80 on the way
        // down. So the lines spread with the flank: 0.8 goes from 46 at the top to 64 at the
        // bottom.
        foreach (var x in new[] { -0.74f, -0.64f, -0.08f, 0.08f, 0.7f, 0.8f }) Line(canvas, $"M{x * 58} -160 C{x * 66} -110 {x * 70} -54 {x * 80} -28", 2.4f, dark);
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 4; i++)
                {
                    // Studs rise by 1.2 a step away from the middle, and lower rows stand a little
                    // wider, as the round metal demands. The outermost of the last row lies at
                    // 40.7, -102.6.
                    var (x, y) = (side * (11 + i * 9.4f + row * 0.5f), -138 + row * 13 - i * 1.2f);
                    using var stud = Brush.Circle(x, y, 3.4f);
                    canvas.Stroke(stud, 2, dark);
                    // Brighter towards the right, as in the fill of the bell. With x between -40.7
                    // and 40.7 the share of light stays between 0.18 and 0.92.
                    canvas.Fill(stud, Palette.Mix(Bronze, light, (x + 60) / 110));
                }
    }

    /// <summary>From where the beam has hit the bell to its mouth, and up between the studs. Morning light shines out of it.</summary>
    static void Crack(SKCanvas canvas)
    {
        canvas.Glow(30, -52, 130, new(0xff, 0xa0, 0x50), 0.9f);
        // Two main rifts start where the beam hit, near (30, -52), and four branches leave them
        // and end in a point. They are joined before painting: one after the other, the dark rim
        // of a branch would cut across the light of the rift it leaves.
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
            // Steps of 2.4 radians, about 137 degrees, scatter the rays evenly without a
            // generator. The remainder is taken before the sum, so the lengths vary between 90 and
            // 153: for i = 3, 90 + 87 % 70 = 107.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 90 + i * 29 % 70;
            using var ray = Brush.Polygon(new(30, -52), new(30 + cos * far - sin * 7, -52 + sin * far + cos * 7), new(30 + cos * far + sin * 7, -52 + sin * far - cos * 7));
            canvas.Fill(ray, SKShader.CreateRadialGradient(new(30, -52), far, [s_light.WithAlpha(150), s_light.WithAlpha(0)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        }

        canvas.Glow(30, -52, 40, SKColors.White, 0.9f);
    }

    /// <summary>A gap along these points that gets wider or narrower on its way.</summary>
    static SKPath Rift(float from, float to, params SKPoint[] way)
    {
        // One side of the gap fills the array from the front and the other from the back, so the
        // points go once round the shape. With three points, the pairs are 0 and 5, 1 and 4, 2 and
        // 3.
        var rim = new SKPoint[way.Length * 2];
        for (var i = 0; i < way.Length; i++)
        {
            // The direction at a point is that from its neighbour before to the one after; the
            // ends use themselves instead of the missing one. There have to be two points or more,
            // and these neighbours mustn't coincide, or a division by zero follows.
            var ahead = way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)];
            // Half the width here, divided by the length of ahead, so that side gets exactly that
            // length. From 9 to 12 over four points, the second is 10 wide and side is 5 long.
            var half = (from + (to - from) * i / (way.Length - 1)) / 2 / ahead.Length;
            SKPoint side = new(-ahead.Y * half, ahead.X * half);
            (rim[i], rim[^(i + 1)]) = (way[i] + side, way[i] - side);
        }

        return Brush.Polygon(rim);
    }
}
