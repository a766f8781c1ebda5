/*
 * Paints the crow in one of two poses, Sewing or Serving, out of many single feathers. Both poses
 * hand their parts to Lit, which collects them in a layer, shades what was painted there and gives
 * it a bright edge. Wing, Tail, Body and Head work out where feathers are rooted and which way
 * they point, and Feather paints each one. The parts share a seeded generator, apart from Head, so
 * the order of the calls decides both what overlaps and how the feathers fall.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The great crow, as large as a temple, that keeps the morning asleep. It looks to the left and stands on (0, 0).</summary>
static class GreatCrow
{
    static readonly SKColor s_edge = new(0x08, 0x06, 0x18);
    static readonly SKColor s_horn = new(0x90, 0x8c, 0xc0);
    static readonly SKColor s_thread = new(0xb0, 0x68, 0xff);
    static readonly SKColor s_lamps = new(0xe0, 0x88, 0x78);

    /// <summary>The colours of a feather, from the night at its root to a dawn at its tip.</summary>
    static readonly SKColor[] s_dawn = [new(0x14, 0x16, 0x3c), new(0x20, 0x20, 0x54), new(0x30, 0x2c, 0x6c), new(0x84, 0x44, 0x80), new(0xf4, 0x84, 0x68), new(0xff, 0xe0, 0x98)];

    static readonly SKColor[] s_night = [new(0x12, 0x14, 0x34), new(0x22, 0x26, 0x58), new(0x48, 0x50, 0x98)];

    /// <summary>
    /// The line of the back from the neck, near where the head is placed, to the root of the tail.
    /// Body takes the points in this order.
    /// </summary>
    static readonly SKPoint[] s_spine = [new(-58, -182), new(-36, -134), new(10, -96), new(92, -42)];

    /// <summary>One wing holds the gate, the other pulls the thread tight.</summary>
    public static void Sewing(SKCanvas canvas)
    {
        var random = new Random(11);
        Shade(canvas, 20, 2, 120, s_edge);
        // The far wing gets a layer of its own, to be darker than the rest (0.4 against 0.1) and
        // to leave room for the glow between it and the body.
        Lit(canvas, s_lamps, 0.4f, far => Wing(far, random, [new(-40, -130), new(-96, -214), new(-180, -240), new(-262, -204)], 98, 192, 104));
        // The dusk that it sews with still shines.
        canvas.Glow(-96, -176, 100, s_thread, 0.5f);
        Lit(canvas, s_lamps, 0.1f, near =>
        {
            Tail(near, random);
            Legs(near);
            Body(near, random);
            Wing(near, random, [new(-2, -120), new(40, -200), new(120, -246), new(230, -222)], 78, -12, 128);
            // This moves the canvas for good as far as the part is concerned, so the head must
            // come last. Lit undoes it afterwards.
            near.Place(-70, -190, 0, 1.14f);
            Head(near, isAwake: true);
        });
        Needles(canvas);
    }

    /// <summary>It has stopped sewing, and folds its wings.</summary>
    /// <param name="bow">How deeply it bows, in degrees.</param>
    public static void Serving(SKCanvas canvas, float bow)
    {
        var random = new Random(11);
        Shade(canvas, 20, 2, 120, s_edge);
        Lit(canvas, new(0xff, 0xe0, 0x9c), 0.1f, crow =>
        {
            Legs(crow);
            // The legs are already painted and stay upright; the rest turns about their upper end.
            // Minus is anticlockwise, which lowers a head that looks left. The head adds 0.6 of
            // the bow: at 20 degrees it hangs by 32.
            crow.RotateDegrees(-bow, 40, -54);
            Tail(crow, random);
            Body(crow, random);
            Wing(crow, random, [new(-16, -118), new(6, -112), new(40, -88), new(66, -66)], 62, 34, 104);
            crow.Place(-70, -190, -bow * 0.6f, 1.14f);
            // Any bow other than exactly 0 shuts its eye.
            Head(crow, isAwake: bow == 0);
        });
    }

    /// <summary>The light comes from the lower left.</summary>
    static void Lit(SKCanvas canvas, SKColor light, float night, Action<SKCanvas> part)
    {
        SKColor dark = new(0x10, 0x0c, 0x34);
        using (var edge = BurningEdge(light, (2.4f, -1.2f))) canvas.SaveLayer(edge);
        canvas.Save();
        part(canvas);
        // Takes back whatever the part did to the matrix, so that the gradient below keeps its
        // place.
        canvas.Restore();
        using var fall = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(-110, -40), 420, [light.WithAlpha(40), dark.WithAlpha(0), dark.WithAlpha(170)], SKShaderTileMode.Clamp),
        };
        // SrcATop colours just what the layer already holds, so the shade falls on the crow and
        // not on the scene behind it. That is what the layer is for.
        canvas.DrawPaint(fall);
        // Night must lie between 0 and 1: 0.4 gives an alpha of 102.
        canvas.DrawColor(dark.WithAlpha((byte)(255 * night)), SKBlendMode.SrcATop);
        canvas.Restore();
    }

    static void Wing(SKCanvas canvas, Random random, SKPoint[] arm, float from, float to, float longest)
    {
        // The longest row goes first and shorter ones cover its roots. Within a row the loop runs
        // from the tip of the wing inwards.
        foreach (var (count, length, half, colors) in new[] { (19, 1f, 12f, s_dawn), (17, 0.56f, 9, s_night), (19, 0.34f, 8, s_night), (24, 0.18f, 6, s_night) })
            for (var i = count - 1; i >= 0; i--)
            {
                var part = (i + 0.5f) / count;
                var root = Ribbon.At(arm[0], arm[1], arm[2], arm[3], part);
                // The exponent keeps the inner feathers near the first angle: halfway along, a
                // wing that turns from 98 to 192 degrees has reached about 129, not 145.
                Feather(canvas, root, from + (to - from) * MathF.Pow(part, 1.6f) + random.Next(-2, 3), longest * length * (0.8f + 0.35f * part), half, colors);
            }

        // Small ones lie along its edge.
        for (var i = 30; i >= 0; i--)
        {
            var part = i / 31f;
            var root = Ribbon.At(arm[0], arm[1], arm[2], arm[3], part);
            // The step gives the direction of the arm here. Part ends at 30 / 31, so the point
            // ahead stays just below 1.
            var way = Ribbon.At(arm[0], arm[1], arm[2], arm[3], part + 0.03f) - root;
            Feather(canvas, root, way.Direction() + MathF.Sign(to - from) * -8, 17, 6 - part * 2, s_night);
        }
    }

    static void Tail(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 7; i++) Feather(canvas, new(74, -56), 58 - i * 7 + random.Next(-2, 3), 116 + i * 6, 11, s_dawn);
    }

    static void Legs(SKCanvas canvas)
    {
        foreach (var x in new[] { 34, 0 })
        {
            Rod(canvas, $"M{x + 8} -50 L{x} -4 M{x} -3 L{x - 26} 2 M{x} -3 L{x - 12} 6 M{x} -3 L{x + 16} 3", 6, s_horn.Darker(0.4f), s_edge);
            Line(canvas, $"M{x + 3} -38 h6 M{x + 2} -30 h6 M{x} -22 h6 M{x - 1} -14 h6", 1.2f, s_edge);
        }
    }

    static void Body(SKCanvas canvas, Random random)
    {
        using var body = Ribbon.Along(s_spine[0], s_spine[1], s_spine[2], s_spine[3], Width);
        canvas.Stroke(body, 5, s_edge);
        canvas.Fill(body, s_night[0]);
        const int Rows = 17;
        // From the tail up to the neck, so that each row covers the roots of the one behind it.
        // Odd rows shift by half a lane, as tiles do.
        for (var row = Rows; row >= 0; row--)
            for (var lane = -4; lane <= 4; lane++)
            {
                var (part, aside) = ((float)row / Rows, (lane + row % 2 * 0.5f) / 4.6f);
                var root = Ribbon.At(s_spine[0], s_spine[1], s_spine[2], s_spine[3], part);
                // In the last row part is 1 and this looks ahead to 1.02. Ribbon.At has to carry
                // on past the end there, or way would have no length to divide by.
                var way = Ribbon.At(s_spine[0], s_spine[1], s_spine[2], s_spine[3], part + 0.02f) - root;
                var away = aside * Width(part) * 0.46f / way.Length;
                Feather(canvas, new(root.X - way.Y * away, root.Y + way.X * away), way.Direction() + aside * 14 + random.Next(-5, 6), 15 + part * 14, 4 + Width(part) * 0.03f, s_night);
            }

        // It is 40 at both ends and about 115 in the middle.
        static float Width(float part) => 40 + 84 * MathF.Sin(MathF.PI * MathF.Pow(part, 0.9f)) * (1 - part * 0.2f);
    }

    static void Head(SKCanvas canvas, bool isAwake)
    {
        // With its own seed the head looks alike in both poses, however many numbers the other
        // parts have drawn.
        var random = new Random(3);
        using (var skull = Brush.Path("M30 16 C34 -12 14 -32 -10 -30 C-28 -28 -38 -16 -38 -4 C-36 12 -20 24 -4 28 Z"))
        {
            canvas.Stroke(skull, 4, s_edge);
            canvas.Fill(skull, s_night[0]);
        }

        for (var row = 5; row >= 0; row--)
            for (var lane = -3; lane <= 3; lane++)
                Feather(canvas, new(-22 + row * 8 - MathF.Abs(lane) * 1.4f, -3 + lane * 7.4f + row * 2), 24 + lane * 9 + random.Next(-6, 7), 14, 4.4f, s_night);
        Shape(canvas, "M-28 -16 C-50 -18 -84 -6 -108 22 C-84 10 -56 8 -30 8 Z", s_horn, s_horn.Darker(0.55f), 2.4f);
        Shape(canvas, "M-30 7 C-56 8 -80 12 -98 24 C-76 24 -48 22 -26 16 Z", s_horn.Darker(0.3f), s_horn.Darker(0.65f), 2);
        // The sky shines on it, or it would be lost before the wing.
        canvas.Gleam("M-34 -11 C-54 -12 -80 -2 -99 14", 8, new(0xe4, 0xe4, 0xff), 0.8f);
        // Bristles, as crows have them.
        for (var i = 0; i < 5; i++) Feather(canvas, new(-22, -15 + i * 5), 176 - i * 3, 26 - i * 2, 3.4f, s_night);
        if (isAwake) canvas.Look(-12, -8, 9, new(0xff, 0x58, 0x68), new(-0.22f, 0.24f), (0.24f, s_night[2]), -10, glow: 0.95f);
        else
        {
            Shape(canvas, "M-21 -8 a9 9 0 1 1 18 0 a9 9 0 1 1 -18 0 Z", s_night[2].Lighter(0.1f), s_night[2], 1.6f);
            Line(canvas, "M-19 -7 Q-12 2 -5 -7", 2.4f, s_edge);
        }

        // An eyeglass for fine work.
        using var glass = Brush.Circle(-12, -7, 11.4f);
        canvas.Stroke(glass, 3.6f, s_edge);
        canvas.Stroke(glass, 2.2f, Palette.BrassLight);
        Line(canvas, "M-1 -4 C10 6 12 26 -4 50", 1.2f, Palette.Brass);
    }

    /// <summary>Spare needles in its beak.</summary>
    static void Needles(SKCanvas canvas)
    {
        // These places are on the crow's own canvas, not the head's, and fit the beak only where
        // Sewing puts it. The first thread starts at the eye of the first needle: 38 back from
        // (-126, -182) at 72 degrees is about (-138, -218).
        Line(canvas, "M-138 -214 L-130 -247 M-162 -202 L-190 -247", 9, s_thread.WithAlpha(130), 4);
        Rope(canvas, "M-138 -214 L-130 -247 M-162 -202 L-190 -247", 4, s_edge, s_thread);
        foreach (var (x, y, lean) in new[] { (-126f, -182f, 72f), (-148, -176, 92), (-170, -168, 112) })
        {
            canvas.Save();
            canvas.Place(x, y, lean);
            Shape(canvas, "M-38 -3.6 C-43 0 -43 2 -38 4.6 L20 3 L52 0.5 L20 -2 Z", SKColors.White, new(0xb8, 0xb8, 0xe0), 1.2f);
            Line(canvas, "M-37 0.5 h7", 2, s_edge);
            canvas.Restore();
        }
    }

    static void Feather(SKCanvas canvas, SKPoint root, float direction, float length, float half, SKColor[] colors)
    {
        canvas.Save();
        canvas.Place(root.X, root.Y, direction);
        using var vane = Brush.Path($"M0 0 C{length * 0.2f} {-half} {length * 0.8f} {-half * 1.1f} {length * 0.95f} {-half * 0.4f} Q{length * 1.03f} {half * 0.2f} {length * 0.93f} {half * 0.5f} C{length * 0.7f} {half} {length * 0.2f} {half * 0.8f} 0 0 Z");
        canvas.Stroke(vane, 2.2f, s_edge);
        canvas.Fill(vane, Brush.Across(new(0, -1, length, 0), colors));
        Line(canvas, $"M{length * 0.2f} 0 H{length * 0.9f}", 0.8f, s_edge.WithAlpha(120));
        // This compares the array itself, not its colours: a copy of s_dawn would get no glow.
        if (colors == s_dawn) canvas.Glow(length * 0.9f, 0, half * 3, new(0xff, 0x80, 0x60), 0.4f);
        canvas.Restore();
    }
}
