/*
 * Paints a shrine's garden at night with a stone basin, in two pictures. Empty shows the basin
 * alone, with the moon, a cat and a ladle. Held puts a host behind it and the viewer's cupped
 * hands before it, and the moon lies in those hands instead of the basin. Both start with Garden
 * and end with the dark edges, and both use Basin, whose hasMoon flag decides what belongs to the
 * first picture only. Water is painted inside a clip that is lifted again before its rim is drawn.
 * The random numbers made here come from fixed seeds, so the scatter stays the same.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The basin of 澪's shrine, on a night when the sky had lost its moon. Whoever remembers it came late, and had to wash their hands
/// before supper: between the fingers, too.
/// </summary>
static class MoonBasin
{
    static readonly SKColor s_edge = new(0x0a, 0x0a, 0x20);
    static readonly SKColor s_stone = new(0x9c, 0x98, 0xb4);
    static readonly SKColor s_moss = new(0x5c, 0x94, 0x68);
    static readonly SKColor s_rose = new(0xf0, 0x80, 0xa0);
    static readonly SKColor s_moonlight = new(0xff, 0xf0, 0xc8);

    public static Action<SKCanvas> Empty { get; } = Once(static canvas =>
    {
        Garden(canvas);
        canvas.At(0, 62, 0.9f, static basin => Basin(basin, hasMoon: true));
        DarkEdges(canvas, s_edge);
    });

    /// <summary>Who scoops up the water has the moon in their hands.</summary>
    public static Action<SKCanvas> Held { get; } = Once(static canvas =>
    {
        Garden(canvas);
        // All that matters lies above the stars of the card's icon.
        canvas.At(0, -36, 0.8f, static moment =>
        {
            Host(moment);
            // Without its moon, which lies in the hands, and so also without its ladle, which the
            // host is holding. The basin covers the host's lower part, the bushes its corners, and
            // the hands come last.
            moment.At(-6, 106, 1, static basin => Basin(basin, hasMoon: false));
            Foliage.Cloud(moment, [new(196, 262), new(222, 240), new(250, 268), new(214, 292), new(246, 310), new(178, 296), new(-214, 300), new(-238, 276), new(-196, 326), new(-244, 330)], 24, new(0x44, 0x7c, 0x60), s_rose);
            moment.At(-42, 116, 1, Hands);
        });
        canvas.Save();
        // Outside the scaled group and after it, so the blossoms hang in front of everything but
        // the dark edges.
        canvas.Place(-246, -280, 118, 0.9f);
        Foliage.Cherry(canvas, isInBlossom: true);
        canvas.Restore();
        DarkEdges(canvas, s_edge);
    });

    static void Garden(SKCanvas canvas)
    {
        Sky(canvas, new(0x05, 0x07, 0x1c), new(0x10, 0x16, 0x42), new(0x2c, 0x2c, 0x68), new(0x74, 0x4c, 0x80));
        // None of them is so large that one could take it for the moon.
        foreach (var seed in new[] { 204, 335, 380 }) Stars(canvas, seed, 0);
        Foliage.Firs(canvas, new(7), 60, 10, 0.5f, new(0x20, 0x28, 0x58), -620, 620);
        FlatGlow(canvas, 0, 0, 620, 0.1f, new(0xb0, 0x80, 0xb0), 0.6f);
        Lawn(canvas);
        // Even bushes go left and odd ones right, each 13 farther out than the last: (-250, 12),
        // (263, 15.5) and so on to 575. The middle stays free for the hall and the gate.
        Foliage.Cloud(canvas, [.. Enumerable.Range(0, 26).Select(static i => new SKPoint((i % 2 * 2 - 1) * (250 + i * 13), 12 + i % 5 * 3 + i * 0.5f))], 20, new(0x44, 0x7c, 0x60), s_rose);
        canvas.At(330, 30, 0.9f, static tree => Foliage.Cherry(tree, isInBlossom: true));
        canvas.At(-130, 14, 0.84f, static hall => Shrine.Hall(hall, isKept: true));
        canvas.At(210, 40, 1, static gate => Shrine.Gate(gate, isKept: true));
        // The farther down a lamp stands, the larger it is, from 0.74 at y 26 to 1.7 at y 84, and
        // its light grows by the same factor. The light is painted first, so that it lies behind
        // the lamp.
        foreach (var (x, y, size) in new[] { (-250f, 34f, 0.9f), (118, 26, 0.74f), (-330, 66, 1.5f), (330, 84, 1.7f) })
        {
            FlatGlow(canvas, x, y, 120 * size, 0.26f, Palette.Flame, 0.6f);
            canvas.At(x, y, size, static lamp => Shrine.Lamp(lamp, isKept: true));
        }

        Petals(canvas);
    }

    static void Petals(SKCanvas canvas)
    {
        var random = new Random(9);
        for (var i = 0; i < 60; i++)
        {
            var (x, y, size) = (random.Next(-600, 600), random.Next(-220, 250), 1.6f + random.NextSingle() * 3);
            // Every offset is a multiple of size, so a petal keeps its shape at any size. The
            // second curve goes back exactly as far as the first went out, 2.4 sizes across and
            // 0.4 up, and so closes the petal.
            Shape(canvas, $"M{x} {y} q{size} {-size * 1.4f} {size * 2.4f} {-size * 0.4f} q{-size * 0.6f} {size * 1.6f} {-size * 2.4f} {size * 0.4f} Z", new(0xff, 0xe0, 0xec), new(0xe8, 0x98, 0xb4), 0);
        }
    }

    /// <summary>Moss, and stones to step on.</summary>
    static void Lawn(SKCanvas canvas)
    {
        var random = new Random(6);
        Ground(canvas, 4, 2, 3, s_moss.Darker(0.3f), s_moss.Darker(0.86f));
        FlatGlow(canvas, -130, 26, 260, 0.2f, Palette.Flame, 0.8f);
        // From the darkest green to the lightest, so that the bright blades stand out on top.
        foreach (var (shade, count) in new[] { (0.7f, 360), (0.5f, 360), (0.2f, 220) })
        {
            // Gathers all tufts of one shade into a single path, which is then stroked once
            // instead of hundreds of times.
            var blades = new System.Text.StringBuilder();
            for (var i = 0; i < count; i++)
            {
                // The power pushes the values towards 0, the far end, where more and smaller
                // blades are needed: 0.5 becomes 0.33, a tuft at y 96 that is 5 tall.
                var near = MathF.Pow(random.NextSingle(), 1.6f);
                var (x, y, tall) = (random.Next(-600, 600), 10 + near * 260, 2 + near * 9);
                blades.Append($"M{x} {y} l{-tall * 0.3f} {-tall * 0.8f} M{x + tall * 0.3f} {y} l{tall * 0.1f} {-tall} M{x + tall * 0.6f} {y} l{tall * 0.4f} {-tall * 0.7f}");
            }

            Line(canvas, blades.ToString(), 1.4f, s_moss.Darker(shade));
        }

        for (var i = 0; i < 9; i++)
        {
            // Nine stones, so dividing by 8 runs from exactly 0 to 1. Distance grows with the
            // square, as in perspective: the stones at 0, 0.5 and 1 lie at y 22, 77 and 242 and
            // are 18, 64 and 110 wide. The first lies before the hall, and the path then drifts to
            // the left.
            var near = i / 8f;
            var (x, y, half) = (-128 + 20 * MathF.Sin(i * 2.3f) * near - near * near * 90, 22 + near * near * 220, 9 + near * 46);
            Shape(canvas, $"M{x - half} {y} C{x - half} {y - half * 0.36f} {x + half * 0.9f} {y - half * 0.4f} {x + half} {y} C{x + half * 0.9f} {y + half * 0.4f} {x - half * 0.9f} {y + half * 0.34f} {x - half} {y} Z", s_stone, s_stone.Darker(0.5f), 1 + near);
        }
    }

    /// <summary>A boulder with a hollow, 350 wide round (0, 0).</summary>
    static void Basin(SKCanvas canvas, bool hasMoon)
    {
        var random = new Random(4);
        Line(canvas, "M-120 176 H120", 40, s_edge.WithAlpha(190), 14);
        Shape(canvas, "M-174 6 C-188 50 -170 110 -136 150 C-100 188 -40 184 10 186 C70 190 120 176 146 136 C174 96 186 44 172 2 Z", s_stone.Darker(0.1f), s_stone.Darker(0.72f), 3);
        var cracks = "";
        for (var i = 0; i < 70; i++) cracks += $"M{random.Next(-150, 150)} {60 + random.Next(100)} q{random.Next(4, 10)} {random.Next(-4, 4)} {random.Next(8, 26)} {random.Next(-3, 6)} ";
        Line(canvas, cracks, 1.4f, s_edge.WithAlpha(70));
        canvas.Save();
        canvas.Translate(-2, 78);
        // Stretches the rope more in width than in height, to span the boulder. It is drawn before
        // the upper face of the stone, which may cover it.
        canvas.Scale(3.3f, 2);
        Shrine.Rope(canvas);
        canvas.Restore();
        Shape(canvas, "M-176 2 C-178 -34 -110 -60 -30 -62 C60 -66 170 -44 176 0 C176 40 90 62 0 62 C-100 62 -176 40 -176 2 Z", s_stone.Lighter(0.3f), s_stone, 2.4f);
        Foliage.Cloud(canvas, [new(-158, 34), new(-142, 46), new(-120, 56), new(-92, 62), new(-150, 62), new(120, 56), new(144, 44), new(160, 30), new(152, 60), new(96, 62), new(160, 78), new(-160, 84)], 11, s_moss.Darker(0.2f), new(0xa0, 0xc4, 0x78));
        // Two half arcs, as a single arc can't end where it begins. The water is 300 wide and 92
        // high.
        using var water = Brush.Path("M-150 0 a150 46 0 1 1 300 0 a150 46 0 1 1 -300 0 Z");
        canvas.Save();
        // Keeps stars and moon inside the water. It is lifted before the shadow and the outline,
        // or the outer half of that stroke would be cut off.
        canvas.ClipPath(water, antialias: true);
        canvas.Fill(water, Brush.Down(water.Bounds, new(0x0c, 0x10, 0x38), new(0x20, 0x2c, 0x70)));
        Stars(canvas, 8, 170);
        if (hasMoon) Moon(canvas, 0, 0, 38);
        canvas.Restore();
        canvas.InnerShadow(water, 9, s_edge);
        canvas.Stroke(water, 2.4f, s_edge);
        // The canvas is already restored here, so leaving early is balanced. What follows belongs
        // to the picture without hands.
        if (!hasMoon) return;

        // Outside the clip on purpose: at 130 it reaches past the water and lights the stone too.
        canvas.Glow(0, 0, 130, s_moonlight, 0.36f);
        // A cat on the basin's edge, which thinks of fish.
        canvas.At(-128, -22, 2, static cat =>
        {
            TitleHarbour.Cat(cat, 0, 0);
            Line(cat, "M9 -31 V-22 C10 -18 8 -15 6 -13 C11 -8 10 -2 8 0", 1, s_moonlight.WithAlpha(200));
        });
        canvas.Save();
        canvas.Place(176, 2, -64, 0.42f);
        Props.Ladle(canvas);
        canvas.Restore();
    }

    /// <summary>In the water, which moves a little.</summary>
    static void Moon(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Glow(x, y, radius * 2.4f, s_moonlight, 0.4f);
        // Everything inside is drawn for a disc of radius 90 and then scaled, so the ripples fit
        // any moon. A radius of 38 gives 0.42.
        canvas.At(x, y, radius / 90, static moon =>
        {
            // The class name is needed: this method hides the imported one, and without it the
            // call would come back here without end.
            Scenery.Moon(moon, 0, 0, 90);
            // Slivers in the colour of the water, all in the lower half, cut the disc into strips.
            // Each bulges 3.5 up and 4.5 down, half of what its control points say.
            foreach (var (left, top, length) in new[] { (-96f, 20f, 54f), (40, 34, 70), (-90, 50, 84), (10, 60, 90), (-60, 74, 50) })
                Shape(moon, $"M{left} {top} q{length / 2} -7 {length} 0 q{-length / 2} 9 {-length} 0 Z", new(0x30, 0x3c, 0x80), new(0x30, 0x3c, 0x80), 0);
            // These lie wholly beside the disc, beyond x 90 on either side: light that the waves
            // have carried off.
            Line(moon, "M-150 10 q20 -5 44 0 M108 -20 q24 -6 50 0 M-130 -40 q16 -4 30 0 M120 44 q20 5 44 0", 5, new(0xe0, 0xe8, 0xff, 0xa0));
        });
    }

    static void Host(SKCanvas canvas)
    {
        var host = new MioWithLadle();
        CloseUp.Draw(canvas, host, host.Face, 98, -124, 0.43f, SKShader.CreateRadialGradient(new(200, 800), 900, [new(0xff, 0xfa, 0xe4), new(0xf4, 0xe4, 0xe8), new(0xa8, 0x9c, 0xd4)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
    }

    /// <summary>The hands of whoever looks, full of water. What runs out of them is dark, with stars in it.</summary>
    static void Hands(SKCanvas canvas)
    {
        var skin = CloseUp.OwnSkin;
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            Shape(canvas, "M14 56 L78 36 L104 88 L44 104 Z", skin.Color, skin.Shade, 2);
            CloseUp.OwnSleeve(canvas);
            // Root, tip and radius of each finger, from the outermost to the innermost, so the
            // inner ones overlap. The palm is drawn afterwards and hides the roots.
            foreach (var (root, tip, radius) in new[] { (new SKPoint(74, 4), new SKPoint(62, -40), 8.6f), (new(58, -4), new(46, -55), 9), (new(38, -8), new(27, -58), 9), (new(18, -6), new(10, -48), 8) })
            {
                using var finger = Ribbon.Limb(root, radius + 1, tip, radius);
                canvas.Form(finger, skin, 4, 3);
            }

            canvas.Form("M0 -14 C24 -20 60 -18 82 -4 C92 18 84 48 62 62 C40 74 16 74 0 70 Z", skin, 0, 3);
            canvas.Restore();
        }

        // Painted once over both hands and not mirrored, so it hides most of the seam where the
        // palms meet at x 0.
        using var pool = Brush.Path("M-74 4 C-70 -16 -30 -18 0 -14 C30 -18 70 -16 74 4 C76 40 44 66 0 66 C-44 66 -76 40 -74 4 Z");
        canvas.Save();
        canvas.ClipPath(pool, antialias: true);
        // A circle of radius 1, first scaled to 80 by 46 and then moved down by 24. The other way
        // round, the shift would be scaled too and end at 1104. The last colour is partly
        // transparent, so skin shows through at the rim.
        using (var depth = new SKPaint { Shader = SKShader.CreateRadialGradient(new(0, 0), 1, [new(0x0c, 0x12, 0x40), new(0x10, 0x18, 0x50), new(0x28, 0x40, 0x90, 0x60)], [0, 0.7f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(80, 46).PostConcat(SKMatrix.CreateTranslation(0, 24))) })
            canvas.DrawRect(-90, -30, 180, 110, depth);
        Stars(canvas, 3, 170);
        Moon(canvas, 2, 23, 37);
        canvas.Restore();
        // After the pool, so that the thumbs lie over its edge. A thumb is straight, so changing
        // the sign of x is enough and the canvas needn't be flipped.
        foreach (var side in new[] { -1, 1 })
        {
            using var thumb = Ribbon.Limb(new(side * 80, 30), 12, new(side * 80, -24), 8.4f);
            canvas.Form(thumb, skin, 5, 3);
        }

        // Round the same point as the moon, but after the clip is lifted, so that it shines on the
        // fingers as well.
        canvas.Glow(2, 23, 140, s_moonlight, 0.22f);
        Stream(canvas);
    }

    /// <summary>From the ladle, and out between the fingers: there it is dark, and has stars in it.</summary>
    static void Stream(SKCanvas canvas)
    {
        // Ends at y 4, just above the rings that it makes at (-48, 6). Its upper end must meet the
        // ladle, which Host places in other coordinates: move one and the other has to follow.
        Shape(canvas, "M-45 -96 C-54 -95 -59 -86 -57 -70 C-53 -40 -52 -20 -52 4 H-43 C-43 -20 -45 -50 -48 -74 C-49 -84 -46 -90 -45 -96 Z", new(0xe8, 0xf4, 0xff, 0xd0), new(0x90, 0xc0, 0xf8, 0xc0), 0.8f);
        StillWater.Rings(canvas, -48, 6, 12, SKColors.White);
        // Three drops fall between the hands and shrink on their way, from 1.2 at y 84 to 0.7 at
        // 128. The others run off at the outer sides.
        foreach (var (x, y, size) in new[] { (-3f, 84f, 1.2f), (2, 108, 0.9f), (-2, 128, 0.7f), (-80, 66, 0.9f), (-84, 88, 0.7f), (80, 70, 0.8f) })
            canvas.At(x, y, size, static drop =>
            {
                Shape(drop, "M0 -11 C4 -3 7 1 7 5 C7 14 -7 14 -7 5 C-7 1 -4 -3 0 -11 Z", new(0x30, 0x3c, 0x90), new(0x0c, 0x10, 0x3c), 1.2f);
                drop.Glow(-1, 4, 5, SKColors.White, 1);
            });
    }
}
