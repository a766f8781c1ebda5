/*
 * Paints a potters' yard in two passes over the same canvas. Ground lays the earth, the paving and
 * the shards, coloured by how near they are to the fire, whose x the caller gives; Tools then sets
 * shelf, wheel, pots, sacks, tea and chopping block at fixed places. Ground has to come first,
 * since its earth fills the area where the tools stand. Each thing is drawn around its own origin
 * and moved into place by At, and the caller's Random decides glazes, forms and scatter, so the
 * order of draws matters.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Where those live who feed the kiln: what they work with, and what it has baked for them.</summary>
static class PotterYard
{
    static readonly SKColor s_edge = new(0x14, 0x0c, 0x22);
    static readonly SKColor s_wood = new(0x94, 0x60, 0x4c);
    static readonly SKColor s_ember = new(0xff, 0x78, 0x30);
    static readonly SKColor[] s_glazes = [new(0xd0, 0x98, 0x80), new(0x70, 0xa8, 0xa0), new(0x58, 0x70, 0xb8), new(0xe0, 0xc8, 0xb0), new(0x98, 0x50, 0x50)];
    /// <summary>
    /// Each form stands with its foot on y = 0 and its middle on x = 0, so that Pot can set it down
    /// on a point. The tallest is 42, which at 0.94 on the shelf makes 39.5 and still fits into the
    /// 43 between two boards.
    /// </summary>
    static readonly string[] s_pots =
    [
        "M-9 0 C-18 -10 -16 -24 -6 -30 L-8 -36 H8 L6 -30 C16 -24 18 -10 9 0 Z", "M-6 0 L-14 -16 H14 L6 0 Z", "M-11 0 V-22 H11 V0 Z",
        "M-8 0 C-14 -12 -10 -22 -4 -30 V-42 H4 V-30 C10 -22 14 -12 8 0 Z", "M-9 0 C-18 -12 -15 -26 0 -27 C15 -26 18 -12 9 0 Z",
    ];

    public static void Ground(SKCanvas canvas, Random random, float fire)
    {
        Shape(canvas, "M-620 56 C-300 50 -100 62 60 58 C200 54 300 48 620 56 V330 H-620 Z", new(0x70, 0x58, 0x78), new(0x24, 0x1a, 0x38), 0);
        FlatGlow(canvas, fire, 130, 400, 0.28f, s_ember, 0.9f);
        Paving(canvas, random, fire);
        // This second, smaller glow comes after the paving, so that it falls on the stones too.
        FlatGlow(canvas, fire, 122, 170, 0.3f, Palette.Flame, 0.7f);
        // What broke was trodden into the ground.
        for (var i = 0; i < 170; i++)
        {
            // The power draws shards towards the far edge. `down` runs from 0 to 1 and sets both
            // place and size: y goes from 66 to 212 while the pieces grow.
            var (x, down) = (random.Next(-500, 420), MathF.Pow(random.NextSingle(), 1.3f));
            var (y, half) = (66 + down * 146, 1.4f + down * 6 * (0.4f + random.NextSingle()));
            // One shard in nine is bluish, the rest are like baked clay. The share of that colour
            // goes from 0.1 in the dark to 0.9 in full light.
            var tone = Palette.Mix(new(0x4c, 0x3c, 0x60), i % 9 == 0 ? new(0x70, 0xa0, 0xb0) : new(0xe0, 0x90, 0x70), LightAt(x - fire, y) * 0.8f + 0.1f);
            // Ferns take the place of every fourth shard, but only in the dim parts: at y = 120
            // that is more than 234 to either side of the fire.
            if (i % 4 == 0 && LightAt(x - fire, y) < 0.3f) Foliage.Fern(canvas, i, (x, y, 0.2f + down * 0.6f));
            else Shape(canvas, $"M{x - half} {y} l{half * 0.7f} {-half * 0.5f} l{half} {half * 0.1f} l{half * 0.3f} {half * 0.4f} l{-half * 1.1f} {half * 0.35f} Z", tone, tone.Darker(0.4f), 0.5f);
        }
    }

    /// <summary>
    /// x counts from the fire, y from the picture's own zero. Light is full within 52 to either
    /// side at y = 120, then falls evenly and is gone at 312; in height the same steps are 20 and
    /// 120.
    /// </summary>
    static float LightAt(float x, float y) => Math.Clamp(1.2f - new Vector2(x / 260, (y - 120) / 100).Length(), 0, 1);

    /// <summary>Before the mouth. Farther off, the earth has taken the stones back.</summary>
    static void Paving(SKCanvas canvas, Random random, float fire)
    {
        var top = 100f;
        for (var row = 0; row < 8; row++)
        {
            // Rows grow from 8 to 29 in height and stones from 24 to 73 in width, which makes the
            // ground seem to come nearer. Together the eight rows reach from 100 to 248.
            var (high, wide) = (8 + row * 3f, 24 + row * 7f);
            for (var i = -9; i < 9; i++)
            {
                // Odd rows are shifted by half a stone, so that the joints do not line up.
                var x = fire + (i + row % 2 * 0.5f) * wide;
                // Measures from the stone's middle. The limit is drawn anew for each stone, from
                // 21 to 110 in the first row and from 175 to 264 in the last, which frays the
                // edge.
                if (MathF.Abs(x + wide / 2 - fire) > 110 + row * 22 - random.Next(90)) continue;

                var tone = Palette.Mix(new(0x58, 0x48, 0x70), new(0xf0, 0xa8, 0x84), LightAt(x - fire, top) * 0.8f).Lighter(random.NextSingle() * 0.08f);
                // Small nudges to the corners make the stones differ, while each stays within its
                // own cell and leaves a joint.
                var (left, right) = (random.Next(4), random.Next(4));
                Shape(canvas, $"M{x + 3 + left} {top + 1} L{x + wide - 3 - right} {top + 1 + right * 0.4f} Q{x + wide} {top + 2} {x + wide - 1} {top + high * 0.6f} Q{x + wide - 1} {top + high - 1} {x + wide - 4} {top + high - 1} L{x + 3} {top + high - 1 - left * 0.3f} Q{x} {top + high - 2} {x + 1} {top + high * 0.4f} Z", tone, tone.Darker(0.22f), 1.2f);
            }

            top += high;
        }
    }

    public static void Tools(SKCanvas canvas, Random random)
    {
        Shelf(canvas, random);
        Wheel(canvas);
        // Listed from back to front, as are the sacks, so that nearer ones cover those behind.
        // Heat sets both the glow beneath a pot and how far its glaze turns to orange.
        foreach (var (x, y, heat) in new[] { (232f, 118f, 0f), (206, 120, 0.3f), (222, 132, 0.2f), (194, 134, 0.9f), (212, 144, 0.6f) })
        {
            FlatGlow(canvas, x, y, 30, 0.3f, s_ember, heat);
            Pot(canvas, random, x, y, 0.74f, heat);
        }

        foreach (var (x, y, size) in new[] { (366f, 176f, 1f), (326, 194, 1.1f), (382, 206, 1.25f) }) canvas.At(x, y, size, Sack);
        canvas.At(274, 88, 0.62f, Tea);
        canvas.At(214, 186, 1, Block);
    }

    /// <summary>What has been turned and not yet baked, or baked and not yet fetched.</summary>
    static void Shelf(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-500 -30 H-308 V176 H-500 Z", new(0x40, 0x2c, 0x48), new(0x28, 0x1c, 0x38), 0);
        for (var board = 0; board < 4; board++)
        {
            var y = 16 + board * 50f;
            // Pots go in before their board, whose front edge then runs along under their feet.
            // The step is drawn again after each pot, 30 to 37.
            for (var x = -486f + random.Next(8); x < -318; x += 30 + random.Next(8))
                Pot(canvas, random, x, y, 0.94f);

            Shape(canvas, $"M-500 {y} H-302 V{y + 7} H-500 Z", s_wood.Lighter(0.16f), s_wood.Darker(0.5f), 1.6f);
        }

        // Post and top beam come last and cover the right ends of the boards. The lantern is set
        // near the beam's end.
        Shape(canvas, "M-314 -44 H-304 V190 H-314 Z M-500 -48 H-292 V-38 H-500 Z", s_wood, s_wood.Darker(0.6f), 1.8f);
        Wayside.Lantern(canvas, -298, -38, 0.7f);
    }

    static void Pot(SKCanvas canvas, Random random, float x, float y, float size, float heat = 0)
    {
        // Heat 0 leaves the glaze as it is, 0.9 makes it almost wholly orange. The glaze is drawn
        // from random before the form.
        var glaze = Palette.Mix(s_glazes[random.Next(s_glazes.Length)], new(0xff, 0x80, 0x30), heat);
        canvas.At(x, y, size, pot =>
        {
            Shape(pot, s_pots[random.Next(s_pots.Length)], glaze.Lighter(0.16f), glaze.Darker(0.5f), 1.6f);
            Line(pot, "M5 -20 q3 5 1 11", 1.8f, SKColors.White.WithAlpha(120));
        });
    }

    static void Wheel(SKCanvas canvas) => canvas.At(-226, 190, 1, static wheel =>
    {
        Shade(wheel, 0, 14, 90, s_edge);
        Shape(wheel, "M-12 -10 H12 V20 H-12 Z", s_wood, s_wood.Darker(0.6f), 2);
        Shape(wheel, "M-46 -14 a46 12 0 1 0 92 0 v-7 a46 12 0 1 0 -92 0 Z", s_wood.Lighter(0.2f), s_wood.Darker(0.5f), 2);
        Line(wheel, "M-46 -20 a46 12 0 1 0 92 0 M-30 -20 a30 7 0 1 0 60 0", 1.4f, s_edge.WithAlpha(170));
        Shape(wheel, "M-14 -20 C-30 -34 -28 -50 -22 -60 H22 C28 -50 30 -34 14 -20 C8 -17 -8 -17 -14 -20 Z", new(0xd0, 0xa0, 0x90), new(0x68, 0x44, 0x50), 2);
        // The rim runs from dark to light, the other way round from the body below it, which makes
        // the opening look hollow.
        Shape(wheel, "M-23 -60 a23 6 0 1 0 46 0 a23 6 0 1 0 -46 0 Z", new(0x68, 0x40, 0x48), new(0xb0, 0x80, 0x78), 1.6f);
        Line(wheel, "M-22 -46 q22 8 44 0 M-22 -36 q20 8 42 0 M16 -54 q6 12 0 26", 1.2f, new(0xff, 0xe0, 0xd0, 0x90));
    });

    /// <summary>Of charcoal.</summary>
    static void Sack(SKCanvas canvas)
    {
        Shade(canvas, 0, 4, 44, s_edge);
        Shape(canvas, "M-24 4 C-32 -18 -28 -40 -18 -52 C-8 -46 8 -46 18 -52 C28 -40 32 -18 24 4 C10 9 -10 9 -24 4 Z", new(0xc8, 0xa0, 0x78), new(0x58, 0x40, 0x50), 2);
        Line(canvas, "M-26 -14 q26 9 52 0 M-25 -32 q25 8 50 0", 2, new(0x70, 0x4c, 0x4c));
        // The lumps come after the sack, so that they lie over its mouth at -52 and seem to fill
        // it.
        foreach (var (x, y) in new[] { (-9f, -54f), (8, -55), (0, -60), (-2, -51), (12, -50), (-13, -49) })
            Shape(canvas, $"M{x - 6} {y + 4} L{x - 5} {y - 4} L{x + 1} {y - 6} L{x + 6} {y - 2} L{x + 5} {y + 4} Z", new(0x60, 0x58, 0x78), new(0x1c, 0x16, 0x2c), 1);
    }

    /// <summary>The block on which the kiln's firewood is split.</summary>
    static void Block(SKCanvas canvas)
    {
        Shade(canvas, 0, 8, 70, s_edge);
        Shape(canvas, "M-30 -26 L-34 6 C-20 18 20 18 34 6 L30 -26 Z", s_wood, s_wood.Darker(0.6f), 2);
        Shape(canvas, "M-30 -26 a30 9 0 1 0 60 0 a30 9 0 1 0 -60 0 Z", new(0xf0, 0xb8, 0x88), new(0xa8, 0x70, 0x5c), 1.8f);
        Line(canvas, "M-17 -26 a17 5 0 1 0 34 0 a17 5 0 1 0 -34 0 M-22 -10 l-2 16 M-4 -12 v22 M16 -12 l2 18", 1, s_edge.WithAlpha(140));
        // The same line twice: the wider one leaves a dark edge of 1.4 on both sides of the
        // handle. The blade follows and covers its lower end.
        Line(canvas, "M2 -34 L46 -74", 7.4f, s_edge);
        Line(canvas, "M2 -34 L46 -74", 4.6f, s_wood.Lighter(0.3f));
        Shape(canvas, "M-12 -24 L-4 -46 L12 -40 L8 -30 Z", new(0xd0, 0xd0, 0xe8), new(0x60, 0x60, 0x88), 1.8f);
        foreach (var (x, y) in new[] { (-56f, 8f), (50, 14) }) Shape(canvas, $"M{x - 16} {y} L{x + 12} {y - 9} L{x + 18} {y - 1} L{x - 12} {y + 8} Z", new(0xf0, 0xb8, 0x88), s_wood.Darker(0.4f), 1.6f);
    }

    /// <summary>A pot of tea for all.</summary>
    static void Tea(SKCanvas canvas)
    {
        Shape(canvas, "M-50 -6 V4 C-40 18 40 18 50 4 V-6 C40 -18 -40 -18 -50 -6 Z", new(0x98, 0x84, 0xa0), new(0x40, 0x34, 0x54), 1.8f);
        Line(canvas, "M-32 -30 C-32 -56 8 -56 8 -30", 2.6f, s_edge);
        // Spout and belly are two outlines in one path, so they share their shading.
        Shape(canvas, "M6 -20 L24 -32 L26 -27 L10 -10 Z M-34 -8 C-44 -34 20 -34 10 -8 C2 -3 -26 -3 -34 -8 Z", new(0x70, 0x68, 0x88), new(0x24, 0x1e, 0x38), 1.8f);
        foreach (var x in new[] { 22f, 36 }) Shape(canvas, $"M{x - 6} -12 H{x + 6} L{x + 4} 0 H{x - 4} Z", new(0xe0, 0xd0, 0xc8), new(0x70, 0x80, 0xa0), 1.2f);
        // One wisp rises from the tip of the spout, the other from above the pot.
        Line(canvas, "M26 -34 c6 -8 -4 -12 2 -22 M-12 -34 c-6 -8 4 -12 -2 -22", 3, new(0xff, 0xec, 0xdc, 0x70), 1.6f);
    }
}
