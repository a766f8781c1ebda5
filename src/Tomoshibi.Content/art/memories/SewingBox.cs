/*
 * Paints four pictures of one scene: a jade ring on a sewing box, torn into two, three and four
 * pieces and at last bound whole, with a cat in the open drawer below. Two, Three, Four and
 * Finished only choose silk, spools, threads and the cat's pose; the private methods draw them.
 * Later shapes cover earlier ones, so each picture goes from back to front: Silk, Box, ring,
 * Drawer. Inside JadeRing.Stood the origin is the middle of the ring, and the drawer's callback
 * has an origin of its own. Nothing is kept between calls but the fixed colours.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where 綴 ties torn memories together, on her sewing box. With every piece there is more thread, another knot and other silk; and the
/// cat, which only wanted to play, is drawn deeper into it.
/// </summary>
static class SewingBox
{
    static readonly SKColor s_edge = new(0x18, 0x0c, 0x24);
    static readonly SKColor s_lacquer = new(0x98, 0x30, 0x3c);
    static readonly SKColor s_jade = new(0x38, 0xac, 0x80);
    static readonly SKColor s_red = new(0xf0, 0x50, 0x50);
    static readonly SKColor s_blue = new(0x58, 0xb8, 0xf8);
    static readonly SKColor s_gold = new(0xff, 0xc8, 0x50);
    /// <summary>
    /// Static fields are set in the order in which they are written, so this one must stay below
    /// the colours it takes in. Finished picks from it with i % 5, so it needs five entries.
    /// </summary>
    static readonly SKColor[] s_threads = [s_red, s_gold, new(0x60, 0xd0, 0x90), s_blue, new(0xe0, 0x80, 0xe0)];

    /// <summary>The cat in the drawer has seen the thread's loose end.</summary>
    public static void Two(SKCanvas canvas)
    {
        // The silk fills the whole picture and would cover whatever was painted before it.
        Silk(canvas, new(0x30, 0x50, 0xa0), BandPatterns.Tortoise);
        Box(canvas, s_red);
        Mended(canvas, 2, s_red);
        Drawer(canvas, cat =>
        {
            // Painted before the cat, which therefore lies over the thread. In Three the order is
            // reversed, and that is what winds the thread about the cat.
            Thread(cat, "M0 -96 C14 -84 44 -92 34 -72", s_red);
            InkCat.Reaching(cat);
        });
    }

    /// <summary>The cat has caught the thread, and the thread the cat.</summary>
    public static void Three(SKCanvas canvas)
    {
        Silk(canvas, new(0xa8, 0x44, 0x78), BandPatterns.Waves);
        Box(canvas, s_blue, s_red);
        Mended(canvas, 3, s_blue);
        Drawer(canvas, static cat =>
        {
            InkCat.Caught(cat);
            Thread(cat, "M24 -100 C50 -76 44 -52 20 -50 C-10 -48 -44 -30 -34 -14 C-20 4 40 -30 46 -44 C54 -60 70 -40 50 -34 C20 -26 -50 -50 -40 -30 C-30 0 10 20 30 26", s_blue);
        });
    }

    /// <summary>The cat holds the thread.</summary>
    public static void Four(SKCanvas canvas)
    {
        Silk(canvas, new(0x70, 0x4c, 0xb0), BandPatterns.Rings);
        Box(canvas, s_gold, s_blue, s_red);
        Mended(canvas, 4, s_gold);
        Drawer(canvas, static cat =>
        {
            Thread(cat, "M-44 -104 C-80 -80 -50 -50 -66 -26", s_gold);
            InkCat.Helping(cat, s_gold);
        });
    }

    /// <summary>Bound all round, and a thread of every colour was left over for whoever has helped.</summary>
    public static void Finished(SKCanvas canvas)
    {
        Silk(canvas, new(0xf0, 0xac, 0x48), BandPatterns.Scales);
        // Between silk and box, so that the light falls on the cloth while the box still covers
        // the lower part of it.
        canvas.Glow(JadeRing.Place.X, JadeRing.Place.Y, 260, Palette.FlameHeart, 0.8f);
        Box(canvas, s_threads[..4]);
        JadeRing.Stood(canvas, static ring =>
        {
            const int Pieces = 10;
            ring.Glow(0, 0, 90, Palette.FlameHeart, 1);
            // Each thread runs three places on, 108 degrees, so from i = 0 to 3 and from 9 to 12,
            // which is 2 again. As 3 and 10 share no divisor, the ten chords make one closed star.
            // They come before the ring, whose body is painted over their ends.
            for (var i = 0; i < Pieces; i++) Web(ring, 360f * i / Pieces, 360f * (i + 3) / Pieces, s_threads[i % 5], 1);
            JadeRing.Paint(ring, s_jade);
            JadeRing.Write(ring, Pieces, Pieces, 24);
            // The half step less 90 gives -72, -36, 0 and so on, all multiples of 36, so a binding
            // sits wherever two threads of the star meet the ring.
            for (var i = 0; i < Pieces; i++) Binding(ring, 360f * (i + 0.5f) / Pieces - 90, s_threads[i % 5], [-2, -1, 0, 1, 2]);
            // Y grows downwards, so this is the bottom of the ring.
            ring.At(0, JadeRing.Outer - 8, 1.5f, static knot => Bow(knot, s_red));
        });
        Drawer(canvas, static cat => InkCat.Dressed(cat, static bow => Bow(bow, s_gold)));
    }

    /// <summary>A torn ring, as many pieces as it has stars.</summary>
    static void Mended(SKCanvas canvas, int pieces, SKColor thread) => JadeRing.Stood(canvas, ring =>
    {
        JadeRing.Paint(ring, s_jade);
        // The light grows with the pieces: 0.4 for two, 0.6 for three, 0.8 for four.
        ring.Glow(0, 0, 74, Palette.FlameHeart, 0.2f * pieces);
        JadeRing.Write(ring, 20, 20, 25);
        // The angle of the first tear; the others follow in equal steps. Two pieces tear at 0 and
        // 180, three at -90, 30 and 150, four at 45, 135, 225 and 315.
        var first = pieces switch { 3 => -90, 4 => 45, _ => 0 };
        // All webs are done before the first tear and binding, so that no thread across the hole
        // runs over a binding that is already tied.
        for (var i = 0; i < pieces; i++) Web(ring, first + 360f * i / pieces, first + 360f * (i + 1) / pieces, thread, 3);
        for (var i = 0; i < pieces; i++)
        {
            Tear(ring, first + 360f * i / pieces);
            // The gap between -1.4 and 1.4 leaves the tear in view; only the two crossed strands
            // go over it.
            Binding(ring, first + 360f * i / pieces, thread, [-3.4f, -2.4f, -1.4f, 1.4f, 2.4f, 3.4f]);
        }
    });

    /// <summary>
    /// Takes degrees from the middle of the ring: 0 is right, 90 is down and -90 is up, because y
    /// grows downwards.
    /// </summary>
    static SKPoint On(float angle, float radius)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new(cos * radius, sin * radius);
    }

    /// <summary>From one tear to another, across the hole.</summary>
    static void Web(SKCanvas canvas, float here, float there, SKColor thread, int strands)
    {
        for (var i = 0; i < strands; i++)
        {
            // Spreads the strands evenly about the middle: three get -5, 0 and 5 degrees, a single
            // one gets 0. What is added at one end is taken off at the other, which keeps the
            // chords parallel.
            var aside = (i - (strands - 1) / 2f) * 5;
            var (from, to) = (On(here + aside, JadeRing.Inner + 4), On(there - aside, JadeRing.Inner + 4));
            Rod(canvas, $"M{from.X} {from.Y} L{to.X} {to.Y}", 2.6f, thread, thread.Darker(0.7f));
        }
    }

    /// <summary>Where the ring is torn; what is written there shines out.</summary>
    static void Tear(SKCanvas canvas, float angle)
    {
        var tear = "M" + string.Join(" L", Enumerable.Range(0, 7).Select(i =>
        {
            // Steps from the inner edge (i = 0) to the outer one (i = 6), 1.6 degrees to either
            // side in turn, which makes the zigzag.
            var point = On(angle + (i % 2 * 2 - 1) * 1.6f, JadeRing.Inner + (JadeRing.Outer - JadeRing.Inner) * i / 6f);
            return $"{point.X} {point.Y}";
        }));
        // The dark line is wider and goes first, so that it is left as a rim on both sides of the
        // light.
        Line(canvas, tear, 6, s_edge);
        Line(canvas, tear, 2.4f, Palette.FlameHeart);
    }

    /// <param name="strands">Where they lie, from the middle.</param>
    static void Binding(SKCanvas canvas, float angle, SKColor thread, ReadOnlySpan<float> strands)
    {
        // Strands must not be empty, and its outermost values must stand first and last, for the
        // cross below is made from those two.
        foreach (var strand in strands) Strand(strand, strand);
        // Half of each outer value, swapped between the edges, gives an X: for -3.4 to 3.4, one
        // strand runs from -1.7 to 1.7 and the other back.
        Strand(strands[0] / 2, strands[^1] / 2);
        Strand(strands[^1] / 2, strands[0] / 2);

        void Strand(float from, float to)
        {
            // A step is 4.2 degrees inside but 3.6 outside, where the radius is larger, so the
            // strands fan out less than true radii would. Both ends reach past the ring, as if the
            // thread went round it.
            var (low, high) = (On(angle + from * 4.2f, JadeRing.Inner - 3), On(angle + to * 3.6f, JadeRing.Outer + 4));
            var way = $"M{low.X} {low.Y} L{high.X} {high.Y}";
            Rod(canvas, way, 4.2f, thread, thread.Darker(0.7f));
            Line(canvas, way, 1.2f, thread.Lighter(0.6f));
        }
    }

    /// <summary>70 wide, its knot on the origin.</summary>
    static void Bow(SKCanvas canvas, SKColor cord)
    {
        // Tails, loops, the dark inside of the loops, then the knot: each covers the ends of the
        // one before.
        Shape(canvas, "M-4 2 C-8 16 -16 26 -22 32 L-12 36 C-6 28 0 16 2 4 Z M4 2 C8 16 16 26 22 32 L12 36 C6 28 0 16 -2 4 Z", cord, cord.Darker(0.4f), 1.6f);
        Shape(canvas, "M0 0 C-10 -18 -34 -20 -36 -6 C-36 10 -12 10 0 0 Z M0 0 C10 -18 34 -20 36 -6 C36 10 12 10 0 0 Z", cord.Lighter(0.2f), cord.Darker(0.2f), 2);
        Shape(canvas, "M-8 -3 C-14 -10 -26 -10 -28 -5 C-26 2 -14 2 -8 -3 Z M8 -3 C14 -10 26 -10 28 -5 C26 2 14 2 8 -3 Z", cord.Darker(0.5f), cord.Darker(0.3f), 0);
        Shape(canvas, "M-7 -6 H7 V6 H-7 Z", cord.Lighter(0.3f), cord, 2);
    }

    static void Thread(SKCanvas canvas, string way, SKColor color) => Rod(canvas, way, 2.6f, color, color.Darker(0.7f));

    static void Silk(SKCanvas canvas, SKColor silk, Action<SKCanvas, SKPaint> pattern)
    {
        Sky(canvas, silk.Lighter(0.1f), silk);
        // Keeps the shift and scale to the pattern alone. A point p of the pattern lands at 0.8 p
        // + (-230, -320), so (500, 800) comes to (170, 320).
        canvas.SaveLayer();
        canvas.Translate(-230, -320);
        canvas.Scale(0.8f);
        using (var line = new SKPaint { Color = silk.Lighter(0.45f), Style = SKPaintStyle.Stroke, StrokeWidth = 2, IsAntialias = true }) pattern(canvas, line);
        canvas.Restore();
        // The clear colour is the silk's own with no alpha, so the folds fade out without a tint
        // of another hue.
        SKColor dark = s_edge.WithAlpha(190), light = SKColors.White.WithAlpha(80), none = silk.WithAlpha(0);
        // Colours and positions are paired, sixteen of each, and must stay equal in number. Two
        // clear stops, at 0.34 and 0.7, keep the middle of the cloth smooth behind the ring;
        // Mirror repeats the folds beyond 200 on either side.
        using (var folds = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(-200, 0), new(200, 26), [dark, none, light, none, dark, none, light, none, none, light, none, dark, none, light, none, dark],
                [0, 0.05f, 0.09f, 0.14f, 0.19f, 0.2f, 0.24f, 0.34f, 0.7f, 0.76f, 0.8f, 0.82f, 0.84f, 0.88f, 0.92f, 1], SKShaderTileMode.Mirror),
        })
            canvas.DrawRect(-620, -620, 1240, 1240, folds);
        DarkEdges(canvas, s_edge, 330);
        Rod(canvas, "M-620 -236 H620", 13, new(0xe0, 0xb0, 0x78), s_edge);
        Line(canvas, "M-620 -239 H620", 2.4f, SKColors.White.WithAlpha(120));
        foreach (var x in new[] { -176, -92, -8, 76, 160 })
        {
            // Loops of cloth from -250 to -206 that hang over the rod at -236, so they have to be
            // painted after it.
            Shape(canvas, $"M{x - 9} -250 H{x + 9} L{x + 13} -206 H{x - 13} Z", silk.Lighter(0.3f), silk.Darker(0.2f), 2.2f);
            Line(canvas, $"M{x - 4} -246 V-210 M{x + 4} -246 V-210", 1.4f, Palette.BrassLight);
        }
    }

    /// <param name="threads">The colours of the spools that stand on it.</param>
    static void Box(SKCanvas canvas, params ReadOnlySpan<SKColor> threads)
    {
        // The top of the box, from 92 to 136; its front begins where this ends.
        Shape(canvas, "M-620 92 H620 V136 H-620 Z", s_lacquer.Lighter(0.2f), s_lacquer, 2.4f);
        Shape(canvas, "M-620 136 H620 V620 H-620 Z", s_lacquer, s_lacquer.Darker(0.6f), 2.4f);
        Line(canvas, "M-620 139 H620", 2, new(0xff, 0xb0, 0x90));
        // Its other drawers.
        foreach (var (x, y) in new[] { (-170, 150), (-170, 214), (186, 150), (186, 214) })
        {
            // These reach from -208 to -132 and from 148 to 224, which leaves room for the open
            // drawer from -122 to 138.
            Shape(canvas, $"M{x - 38} {y} H{x + 38} V{y + 56} H{x - 38} Z", s_lacquer.Lighter(0.1f), s_lacquer.Darker(0.4f), 2.4f);
            Line(canvas, $"M{x - 33} {y + 5} H{x + 33} V{y + 51} H{x - 33} Z", 1.4f, Palette.Brass);
            canvas.Ball(x, y + 28, 7, Tone.Brass);
        }

        JadeRing.Stand(canvas);
        canvas.At(172, 124, 1, Pincushion);
        for (var i = 0; i < threads.Length; i++)
        {
            canvas.Save();
            // Fills two columns from the bottom up: the first four stand at (-176, 112), (-130,
            // 121), (-176, 70) and (-130, 79). A spool is 48 high and the step is 42, so the rims
            // of stacked spools overlap.
            canvas.Translate(-176 + i % 2 * 46, 112 + i % 2 * 9 - i / 2 * 42);
            Spool(canvas, threads[i]);
            canvas.Restore();
        }
    }

    static void Pincushion(SKCanvas canvas)
    {
        foreach (var (x, y, color) in new[] { (-22, -56, s_blue), (-6, -66, s_gold), (12, -60, SKColors.White), (28, -48, s_red) })
        {
            // The pins start at -24, well inside the cushion, which is painted afterwards and
            // covers their lower ends.
            Line(canvas, $"M{x * 0.4f} -24 L{x} {y}", 2, new(0xd0, 0xd8, 0xe8));
            canvas.Ball(x, y, 5, color, 2.4f);
        }

        Shape(canvas, "M-34 0 C-44 -30 -20 -42 0 -40 C20 -42 44 -30 34 0 Z", new(0xff, 0x98, 0x98), new(0xc0, 0x40, 0x60), 2.4f);
        Line(canvas, "M0 -40 V0 M0 -40 C-16 -30 -20 -14 -18 0 M0 -40 C16 -30 20 -14 18 0", 1.6f, new(0x98, 0x30, 0x50));
        Shape(canvas, "M0 -42 C-14 -46 -18 -38 -12 -32 C-6 -34 -2 -36 0 -38 C2 -36 6 -34 12 -32 C18 -38 14 -46 0 -42 Z", new(0x98, 0xd8, 0x80), new(0x40, 0x88, 0x60), 1.6f);
    }

    static void Spool(SKCanvas canvas, SKColor thread)
    {
        SKColor wood = new(0xe0, 0xb0, 0x80);
        Shape(canvas, "M-20 -42 H20 L22 -6 H-22 Z", thread.Lighter(0.1f), thread.Darker(0.3f), 2);
        Line(canvas, "M-20 -36 L20 -32 M-20 -29 L21 -25 M-21 -22 L21 -18 M-21 -15 L22 -11", 1.4f, thread.Darker(0.5f));
        // The wooden rims come last and overlap the ends of the wound thread by one. The spool
        // stands on its origin.
        Shape(canvas, "M-26 -48 H26 V-41 H-26 Z M-26 -7 H26 V0 H-26 Z", wood, wood.Darker(0.4f), 2);
    }

    /// <summary>It stands open, and is as large as a cat.</summary>
    static void Drawer(SKCanvas canvas, Action<SKCanvas> cat)
    {
        Shape(canvas, "M-104 146 H120 V240 H-104 Z", s_edge, s_lacquer.Darker(0.7f), 2.4f);
        Shape(canvas, "M-122 226 H138 V320 H-122 Z", s_lacquer.Lighter(0.2f), s_lacquer.Darker(0.3f), 3);
        Line(canvas, "M-114 234 H130 V312 H-114 Z", 1.6f, Palette.BrassLight);
        Line(canvas, "M-104 290 q8 -26 30 -22 q18 4 8 16 q-12 8 -14 -4 M120 290 q-8 -26 -30 -22 q-18 4 -8 16 q12 8 14 -4", 2, Palette.BrassLight);
        // The origin of the cat is the middle of the front's upper edge, and it is painted last:
        // what has a negative y rises out of the drawer, and what has a positive y hangs over the
        // front.
        canvas.At(8, 226, 1.16f, cat);
    }
}
