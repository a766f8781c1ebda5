/*
 * Paints a festival night by a river in two versions, told apart only by isWatched, which adds a
 * visitor before the benches and a hand with a mortar in the foreground. Paint works from back to
 * front, so a later call covers an earlier one: sky and burst, town, river, quay with its benches,
 * cat, foreground, and the dark edges last. Town and Water take their numbers in turn from one
 * seeded Random, while the sparks and the seats seed their own. Burst is drawn twice, in the sky
 * and upside down in the river, and Size makes things on the quay grow with their y.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The festival is over, and 鈴 has one shell left. She stands behind all the seats and sees what she has never seen since: that
/// one of them isn't empty.
/// </summary>
static class LastFirework
{
    /// <summary>
    /// Both are y coordinates, and a larger y is nearer to the viewer. The river fills the band
    /// between them, and the benches stand below Quay.
    /// </summary>
    const float Shore = 6;
    const float Quay = 96;

    /// <summary>
    /// The sparks and their colour gradient are measured from here, in the sky and in the river
    /// alike. The trail in Firemaker ends near this point with numbers of its own, so it has to be
    /// moved by hand.
    /// </summary>
    static readonly SKPoint s_heart = new(0, -104);
    static readonly SKColor s_edge = new(0x10, 0x0c, 0x28);
    static readonly SKColor s_gold = new(0xff, 0xc8, 0x78);
    static readonly SKColor s_rose = new(0xff, 0x78, 0x90);
    static readonly SKColor[] s_cushions = [new(0xa8, 0x48, 0x58), new(0x48, 0x60, 0xa0), new(0x50, 0x80, 0x78), new(0x80, 0x58, 0x98)];

    static readonly Looks s_visitor = new(new(0xf0, 0xc0, 0xa8), new(0x5c, 0x44, 0x64), default, new(0x50, 0x58, 0xa8), new(0xe8, 0xd0, 0xb0), Hairstyle.Bob);

    /// <summary>
    /// Where the feet of the benches stand, from the farthest row to the nearest. The gaps widen
    /// (17, 22, 29, 38, 50) as the benches grow. Keep the order ascending: near rows must cover far
    /// ones, and the first entry decides when the visitor is drawn.
    /// </summary>
    static readonly float[] s_rows = [114, 131, 153, 182, 220, 270];

    public static Action<SKCanvas> Unwatched { get; } = Once(static canvas => Paint(canvas, isWatched: false));

    public static Action<SKCanvas> Watched { get; } = Once(static canvas => Paint(canvas, isWatched: true));

    static void Paint(SKCanvas canvas, bool isWatched)
    {
        // The fixed seed gives the same town in both versions. Water goes on where Town stops, so
        // one more random number used in Town moves all the ripples.
        var random = new Random(4);
        Sky(canvas, new(0x08, 0x0a, 0x2c), new(0x20, 0x1c, 0x58), new(0x54, 0x34, 0x78), new(0x80, 0x48, 0x78));
        Stars(canvas, 12, -20);
        FallingStar(canvas);
        Burst(canvas);
        Town(canvas, random);
        Water(canvas, random);
        Seats(canvas, isWatched);
        Cat(canvas);
        // Nearest to the viewer, so it comes after everything on the quay, but before the dark
        // edges, which must fall on it too.
        if (isWatched) Firemaker(canvas);
        DarkEdges(canvas, s_edge);
    }

    /// <summary>A falling star. 鈴 believes that her shell has hit it: see <see cref="StarCrater"/>.</summary>
    static void FallingStar(SKCanvas canvas)
    {
        // The width grows with t from 0 to 3.4 while the fill goes from transparent to pale blue,
        // so the tail thins out and fades away from the star. The star sits one unit beyond the
        // path's end at (180, -204).
        using var tail = Ribbon.Along("M110 -262 C138 -244 160 -226 180 -204", static t => 3.4f * t);
        canvas.Fill(tail, Brush.Across(tail.Bounds, new SKColor(0xa8, 0xe0, 0xff, 0), new SKColor(0xd0, 0xf0, 0xff)));
        canvas.Glow(181, -203, 20, new(0xa8, 0xe0, 0xff), 0.9f);
        using var star = Brush.Star(181, -203, 6.4f, 2.8f);
        canvas.Fill(star, SKColors.White);
    }

    /// <summary>The largest that there is: three hundred sparks in four colours.</summary>
    static void Burst(SKCanvas canvas)
    {
        canvas.Glow(s_heart.X, s_heart.Y, 330, new(0xff, 0x78, 0x60), 0.62f);
        // From the widest ring to the narrowest, so that the pale inner sparks lie on the red
        // ones. Each list of colours runs from the centre outwards and needs at least three
        // entries, because Sparks also takes the third for the dust and the last for the halos.
        Sparks(canvas, 204, 150, 1.1f, [s_rose.WithAlpha(0), s_rose.WithAlpha(160), new(0xff, 0x90, 0xb8), new(0x90, 0xb8, 0xff)]);
        Sparks(canvas, 140, 120, 1, [s_gold.WithAlpha(0), s_gold.WithAlpha(160), s_gold, Palette.FlameHeart]);
        Sparks(canvas, 74, 60, 0.9f, [SKColors.White, Palette.FlameHeart, s_gold, SKColors.White]);
        canvas.Glow(s_heart.X, s_heart.Y, 46, SKColors.White, 0.9f);
    }

    static void Sparks(SKCanvas canvas, float reach, int count, float width, SKColor[] colors)
    {
        // Seeded with the count, so the three rings scatter differently, yet the reflection
        // repeats the sky spark for spark.
        var random = new Random(count);
        var (heads, dust) = (new List<SKPoint>(), new List<SKPoint>());
        using var trails = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            // 2.4 radians are about 137.5 degrees, the golden angle. Sparks 0 to 3 point to 0,
            // 137.5, 275 and 52.5 degrees, and so on: any count fills the circle evenly without
            // visible spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Lengths lie between 62 and 100 percent of the reach, and the square root crowds them
            // towards the outside: a random 0.25 gives 0.62 + 0.38 * 0.5 = 0.81.
            var far = reach * (0.62f + 0.38f * MathF.Sqrt(random.NextSingle()));
            trails.MoveTo(On(0.06f));
            trails.QuadTo(On(0.7f), On(1));
            heads.Add(On(1));
            // What it loses on its way goes on glowing for a moment.
            for (var t = 0.5f; t < 1.04f; t += 0.05f + random.NextSingle() * 0.1f) dust.Add(On(t) + new SKPoint(random.NextSingle() * 5 - 2.5f, random.NextSingle() * 9));

            // The point at share t of the spark's way: a straight ray plus a fall that grows with
            // the square of t, as under gravity. With reach and far both 204 the spark has sunk
            // 8.2 at t = 0.5 and 32.6 at t = 1. Shorter sparks sink less.
            SKPoint On(float t) => new(s_heart.X + cos * far * t, s_heart.Y + sin * far * t + far * far / reach * 0.16f * t * t);
        }

        using var rays = trails.Detach();
        // One paint serves the trails and then the dots. The round cap matters for both: without
        // it the points would come out as squares.
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round,
            Shader = SKShader.CreateRadialGradient(s_heart, reach * 1.06f, colors, SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(rays, paint);
        // As long as a shader is set, it decides the colour and not paint.Color. It has to go
        // before the dots get their plain colours.
        paint.Shader = null;
        Dots(dust, 0.9f, colors[2].Lighter(0.5f).WithAlpha(210));
        Dots(heads, 5.6f, colors[^1].WithAlpha(80));
        Dots(heads, 2, SKColors.White);
        // Sparks 0, 3, 6 and so on get a larger core over the small one, 50 of the 150 in the
        // widest ring, so that the heads don't look all alike.
        Dots([.. heads.Where(static (_, i) => i % 3 == 0)], 3.8f, SKColors.White);

        // Overwrites the width and colour of the shared paint, so the trails must have been drawn
        // before the first call.
        void Dots(List<SKPoint> places, float size, SKColor color)
        {
            (paint.StrokeWidth, paint.Color) = (size, color);
            canvas.DrawPoints(SKPointMode.Points, [.. places], paint);
        }
    }

    static void Town(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 9; i++) FlatGlow(canvas, random.Next(-420, 420), -60 - random.Next(130), 80 + random.Next(90), 0.16f, new(0xd0, 0x78, 0x98), 0.3f);
        // The three groups get different numbers (-341, 5 and 351), so that the same range doesn't
        // stand there three times.
        foreach (var x in new[] { -346, 0, 346 }) canvas.At(x, -6, 0.3f, peaks => Mountain.Peaks(peaks, 5 + x));
        FlatGlow(canvas, 0, -16, 420, 0.14f, s_rose, 0.5f);
        // The rows step down from y -12 to 6, which is Shore, so the last one stands at the
        // water's edge and covers the feet of those behind.
        for (var row = 0; row < 4; row++) HouseRow.Paint(canvas, random, -560, 560, -12 + row * 6, 2.3f - row * 0.3f, hour: TownHour.Asleep);
    }

    /// <summary>The river, in which everything is seen a second time.</summary>
    static void Water(SKCanvas canvas, Random random)
    {
        // Reaches 4 beyond Quay. The quay is painted later and covers the surplus, so no gap can
        // show between them.
        using var river = Brush.Box(new(-640, Shore, 640, Quay + 4), 0);
        canvas.Fill(river, Brush.Down(river.Bounds, new(0x50, 0x38, 0x70), new(0x20, 0x20, 0x5c)));
        Still(canvas, new(-300, Shore, 300, Quay + 4), static mirror =>
        {
            // Read the three steps from the last to the first: move the shore to 0, flip and
            // flatten, move it back. A point at the shore stays where it is, and the burst's
            // centre at y -104 lands at 6 + 110 * 0.62 = 74.2.
            mirror.Translate(0, Shore);
            mirror.Scale(1, -0.62f);
            mirror.Translate(0, -Shore);
            Burst(mirror);
        });
        // First dark ripples across a width of 900, then warm ones in the middle 260, under the
        // burst. The count also tells the two passes apart below, so keep one above 200 and the
        // other not.
        foreach (var (count, color) in new[] { (240, new SKColor(0x28, 0x20, 0x58, 0x90)), (110, new(0xff, 0xd8, 0xb0, 0x90)) })
        {
            using var builder = new SKPathBuilder();
            for (var i = 0; i < count; i++)
            {
                // 0 is the far shore and 1 the quay; place, length and thickness all follow from
                // it. At 0.5 a ripple lies at y 53 and is 12 to 31 long.
                var near = random.NextSingle();
                var (x, y, half) = ((random.NextSingle() - 0.5f) * (count > 200 ? 900 : 260), Shore + 2 + near * (Quay - Shore), 3 + near * random.Next(6, 26));
                builder.AddOval(new(x - half, y - 0.3f - near * 0.7f, x + half, y + 0.3f + near * 0.7f));
            }

            using var ripples = builder.Detach();
            canvas.Fill(ripples, color);
        }
    }

    /// <summary>How large things are that stand so far down on the quay.</summary>
    static float Size(float y) => (y + 14) / 126;

    static void Seats(SKCanvas canvas, bool isWatched)
    {
        // A Random of its own. The visitor takes nothing from it, so the cushions lie the same in
        // both versions.
        var random = new Random(12);
        Shape(canvas, $"M-640 {Quay} H640 V340 H-640 Z", new(0xa8, 0x6c, 0x7c), new(0x20, 0x1a, 0x40), 0);
        Planks(canvas);
        foreach (var side in new[] { -1, 1 }) Lanterns(canvas, side);
        foreach (var y in s_rows)
        {
            // Comparing floats exactly works here, as y is that very entry of the array. Being
            // drawn before the first bench, the visitor stands behind whatever overlaps.
            if (isWatched && y == s_rows[0]) Visitor(canvas);
            // Benches are 90 wide and start every 100, in units that Size then enlarges, and the
            // first starts at 20 to leave an aisle. The row at 114 has room for five on a side,
            // the row at 270 for two.
            foreach (var side in new[] { -1, 1 })
                for (var x = 20f; x * Size(y) < 460; x += 100) Bench(canvas, random, side, x, y);
        }
    }

    static void Planks(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        for (var x = -60; x <= 60; x++)
        {
            // Size is 0 at y -14, so all the gaps run towards the point (0, -14), and the boards
            // share the perspective of the benches.
            builder.MoveTo(x * 14 * Size(Quay), Quay);
            builder.LineTo(x * 14 * Size(300), 300);
        }

        using var gaps = builder.Detach();
        canvas.Edge(gaps, 1, s_edge.WithAlpha(150));
        // The sky shines on them where nothing stands.
        FlatGlow(canvas, 0, Quay + 20, 200, 0.3f, s_gold, 0.5f);
    }

    /// <summary>They have been put out: the last guests have gone home.</summary>
    static void Lanterns(SKCanvas canvas, int side)
    {
        for (var post = 0; post < 4; post++)
        {
            var x = side * (150 + post * 110f);
            Line(canvas, $"M{x} 118 V-36", 4.4f, s_edge);
            Line(canvas, $"M{x - side} 116 V-35", 1.4f, s_gold);
            // Four posts carry three strings: the last post only ends the string before it.
            if (post == 3) return;

            Line(canvas, $"M{x} -32 q{side * 55} 34 {side * 110} 0", 1.2f, s_edge);
            for (var i = 1; i < 5; i++)
            {
                var t = i / 5f;
                // The string is a quadratic curve whose control point hangs 34 below its middle,
                // so at t it has sunk 2 * 34 * t * (1 - t). That is the 68 here, and it keeps the
                // lanterns on the string: at t = 0.4 both are 16.3 down.
                canvas.At(x + side * 110 * t, -32 + 68 * t * (1 - t), 0.36f, static lantern =>
                {
                    Shape(lantern, "M-11 8 H11 C22 18 22 38 11 48 H-11 C-22 38 -22 18 -11 8 Z", new(0xb0, 0x80, 0x90), new(0x40, 0x34, 0x60), 3);
                    Line(lantern, "M-17 18 H17 M-19 28 H19 M-17 38 H17", 1.6f, s_edge);
                    Shape(lantern, "M-10 2 H10 V9 H-10 Z M-10 47 H10 V53 H-10 Z", s_edge, s_edge, 0);
                });
            }
        }
    }

    /// <summary>Nobody sits on it, but there are cushions.</summary>
    static void Bench(SKCanvas canvas, Random random, int side, float x, float y)
    {
        canvas.Save();
        canvas.Translate(0, y);
        // A negative x scale mirrors the bench to the left. Only y is translated, because x counts
        // from the aisle in bench units and must be scaled as well.
        canvas.Scale(side * Size(y), Size(y));
        var wood = new SKColor(0xa0, 0x60, 0x5c);
        Shape(canvas, $"M{x + 6} 0 V-18 H{x + 11} V0 Z M{x + 79} 0 V-18 H{x + 84} V0 Z", wood.Darker(0.5f), s_edge, 1);
        Shape(canvas, $"M{x} -22 L{x + 4} -33 H{x + 86} L{x + 90} -22 Z", s_gold, wood, 1);
        for (var seat = 0; seat < 3; seat++)
        {
            var (left, color) = (x + 6 + seat * 27, s_cushions[random.Next(s_cushions.Length)]);
            // One of 14 values leaves the seat bare and another puts a fan on the cushion. Both
            // numbers are drawn before the seat can be skipped, so a bare seat uses up as many as
            // a full one.
            var leftBehind = random.Next(14);
            if (leftBehind == 0) continue;

            Shape(canvas, $"M{left} -24 C{left - 2} -27 {left + 1} -35 {left + 4} -35 H{left + 20} C{left + 23} -35 {left + 26} -27 {left + 24} -24 C{left + 20} -22 {left + 4} -22 {left} -24 Z", Palette.Mix(color, s_gold, 0.55f), color.Darker(0.2f), 0.9f);
            if (leftBehind == 1) Fan(canvas, left + 12);
        }

        // The front board comes after the cushions, to hide their lower edges.
        Shape(canvas, $"M{x} -22 H{x + 90} V-16 H{x} Z", wood, wood.Darker(0.5f), 1);
        canvas.Restore();
    }

    static void Fan(SKCanvas canvas, float x)
    {
        Line(canvas, $"M{x} -30 l9 7", 1.6f, s_gold);
        Shape(canvas, $"M{x + 1} -28 C{x - 12} -24 {x - 14} -38 {x - 4} -40 C{x + 6} -42 {x + 8} -32 {x + 1} -28 Z", new(0xff, 0xe4, 0xd0), new(0xd0, 0x90, 0x98), 0.9f);
        Line(canvas, $"M{x} -29 L{x - 9} -32 M{x} -29 L{x - 5} -39 M{x} -29 L{x + 2} -38", 0.7f, new(0xb0, 0x60, 0x70));
    }

    /// <summary>Looks up, and so has lost the hat. The wide sleeves are held up to catch the sparks.</summary>
    static void Visitor(SKCanvas canvas) => Still(canvas, new(-110, -90, 110, 220), static still => still.At(0, 124, 1.02f, static visitor =>
    {
        Shade(visitor, 0, 0, 34, s_edge);
        // Before so much light it falls far back.
        using (var shadow = Brush.Polygon(new(-14, 0), new(14, 0), new(44, 84), new(-44, 84))) visitor.Fill(shadow, Brush.Down(shadow.Bounds, s_edge.WithAlpha(190), s_edge.WithAlpha(0)));
        FromBehind.Draw(visitor, s_visitor, new Robe(s_visitor.Cloth, s_visitor.Trim, s_visitor.Cloth.Darker(0.4f), 0.94f), 0, 0, 0.86f, Light.Ahead(s_gold), Reach.Up, Reach.Up);
        // After the figure, so that the hat hangs on its back. Its band comes before the straw,
        // which covers both ends.
        visitor.At(1, -82, 1.1f, static hat =>
        {
            SKColor straw = new(0xe0, 0xa8, 0x68);
            Line(hat, "M-8 -14 C-8 -30 8 -30 8 -14", 1.4f, s_rose);
            Shape(hat, "M-19 2 C-19 -12 -8 -19 0 -19 C8 -19 19 -12 19 2 C19 14 10 20 0 20 C-10 20 -19 14 -19 2 Z", straw.Lighter(0.24f), straw.Darker(0.4f), 1.6f);
            Line(hat, "M0 0 V-18 M0 0 L12 -13 M0 0 L18 3 M0 0 L11 16 M0 0 V19 M0 0 L-11 16 M0 0 L-18 3 M0 0 L-12 -13 M-10 0 C-10 -13 10 -13 10 0 C10 12 -10 12 -10 0", 0.9f, straw.Darker(0.55f));
        });
    }));

    /// <summary>
    /// It lies on a bench of the row at 182, whose front board runs from about y 148 to 157,
    /// although its own y equals the baseline of another row. If s_rows or Size changes, move it
    /// too.
    /// </summary>
    static void Cat(SKCanvas canvas) => canvas.At(-103, 153, 1.3f, static cat =>
    {
        Shape(cat, "M-13 0 C-19 -8 -12 -17 0 -16 C3 -18 4 -21 7 -22 L9 -18 L13 -21 C15 -16 18 -10 14 -4 C12 1 -6 2 -13 0 Z", new(0x48, 0x3c, 0x64), s_edge, 1);
        Line(cat, "M-13 -2 C-8 4 4 3 10 0", 2.6f, new(0x48, 0x3c, 0x64));
        Line(cat, "M8 -11 q2 1.6 4 0 M-12 -9 C-8 -15 -4 -16 0 -16", 0.9f, s_gold);
    });

    /// <summary>鈴's hand, and the mortar from which she has fired the shell.</summary>
    static void Firemaker(SKCanvas canvas)
    {
        // The trail rises from the mortar's mouth to just below s_heart. It is drawn first, so the
        // mortar hides its lower end.
        Line(canvas, "M32 214 C44 150 30 90 38 20 C42 -20 14 -60 2 -96", 3, new(0xff, 0xdc, 0xc8, 0x48), 1.4f);
        SKColor wood = new(0xa8, 0x6c, 0x54), coat = new(0x4c, 0x50, 0x80), brass = new(0xf0, 0xb0, 0x50);
        Shape(canvas, "M14 300 L18 218 H48 L52 300 Z", wood, wood.Darker(0.6f), 1.8f);
        // The hoops widen with the mortar: the one at 230 is 33.2 across, the one at 252 about
        // 34.5.
        foreach (var y in new[] { 230, 252 }) Shape(canvas, $"M{16.4f - (y - 230) * 0.03f} {y} H{49.6f + (y - 230) * 0.03f} V{y + 6} H{16.2f - (y - 230) * 0.03f} Z", brass, brass.Darker(0.5f), 1);
        Shape(canvas, "M17 218 a16 5 0 1 1 32 0 a16 5 0 1 1 -32 0 Z", s_edge, wood, 1.8f);
        canvas.Glow(33, 214, 26, Palette.FlameEdge, 0.8f);
        Shape(canvas, "M-96 300 L-66 246 L-44 258 L-50 300 Z", coat, coat.Darker(0.5f), 1.8f);
        Shape(canvas, "M-70 244 L-62 238 L-38 250 L-42 260 Z", brass, brass.Darker(0.4f), 1.6f);
        canvas.Save();
        canvas.Place(-42, 234, 24, 0.34f);
        // The flip comes after the placing, so it turns the fist about its own origin and leaves
        // it where it is.
        canvas.Scale(-1, 1);
        Hands.Fist(canvas, Tone.Warm(new(0xff, 0xd8, 0xc0)), 86, static match =>
        {
            match.Stroke("M0 70 V-96", 13, s_edge);
            match.Stroke("M0 70 V-96", 8, new(0xc8, 0x90, 0x68));
            match.Glow(0, -98, 60, Palette.Flame);
        });
        canvas.Restore();
    }
}
