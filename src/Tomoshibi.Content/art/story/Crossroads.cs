/*
 * Paints the whole crossroads at night, from back to front, as a list of steps in Paint: the
 * distance, the meadow with its ways, the things standing on it, the pine with its gifts, and the
 * flowers in front. Each step covers what came before, so their order is the depth of the picture.
 * Positions are picture coordinates with y growing downwards; Size turns a y into a scale, and
 * Ground turns a curve into a road in that perspective. The steps share one seeded Random, so a
 * draw more or less in one of them changes the look of those after it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where the ways part, each into a night of its own: rain over the wood, stars over the mountains, the moon over the sea. Nobody
/// read the signposts any more, so their letters are leaving, too.
/// </summary>
static partial class Crossroads
{
    /// <summary>
    /// Also the height of the viewer's eyes: a man at y 108 has Size 1 and is 100 tall, one at y 58
    /// has 0.5 and is 50 tall, and the heads of both reach y 8. Above this line Size is negative.
    /// </summary>
    const float Horizon = 8;
    // How flat the ground lies to whoever stands on it.
    const float Flatness = 0.34f;

    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x26);
    static readonly SKColor s_mist = new(0x9c, 0xa4, 0xe4);
    static readonly SKColor s_earth = new(0xb4, 0x90, 0x98);
    static readonly SKColor s_hemp = new(0xe0, 0xb8, 0x90);
    /// <summary>
    /// The shadow and the boards follow this point, but the outline of the post has its place
    /// written into its path, round x 66. Moving the post means changing both.
    /// </summary>
    static readonly SKPoint s_post = new(66, 98);
    /// <summary>
    /// The hearth stands here, and the glow on the meadow and the warm tint of the grass are
    /// measured from the same point.
    /// </summary>
    static readonly SKPoint s_fire = new(-132, 118);

    // Each as one curve: the way that one has come, those into the three nights, and one that goes on along the hills.
    static readonly SKPoint[][] s_ways =
    [
        [new(-40, 340), new(-20, 200), new(10, 130), new(24, 100)],
        [new(24, 106), new(-60, 88), new(-150, 92), new(-190, 50)],
        [new(24, 106), new(14, 88), new(-36, 76), new(-12, 50)],
        [new(24, 106), new(110, 92), new(150, 80), new(180, 50)],
        [new(10, 108), new(150, 108), new(300, 122), new(640, 150)],
    ];

    /// <summary>
    /// The first two make the trunk: the second starts at (-237, -52), a little below the end of
    /// the first at (-240, -70), and takes over its 42, so that no gap shows. The four after them
    /// branch off the trunk, and the last three run down from its foot as roots.
    /// </summary>
    static readonly Bough[] s_boughs =
    [
        new(new(-296, 128), new(-336, 40), new(-226, 10), new(-240, -70), 66, 42),
        new(new(-237, -52), new(-246, -120), new(-196, -150), new(-216, -280), 42, 20),
        new(new(-236, -30), new(-200, -66), new(-150, -44), new(-96, -80), 22, 5),
        new(new(-226, -118), new(-170, -160), new(-100, -140), new(-24, -174), 22, 5),
        new(new(-276, 40), new(-330, 10), new(-370, 10), new(-430, -30), 26, 8),
        new(new(-240, -100), new(-290, -110), new(-330, -130), new(-390, -130), 22, 6),
        new(new(-300, 92), new(-280, 118), new(-250, 122), new(-214, 136), 40, 3),
        new(new(-304, 96), new(-316, 124), new(-336, 128), new(-374, 138), 44, 3),
        new(new(-296, 100), new(-292, 130), new(-282, 140), new(-262, 152), 44, 4),
    ];

    /// <summary>
    /// Middle and full width of each cushion of needles. Several sit 12 to 18 above the tip of a
    /// bough, such as (-92, -92) over the one that ends at (-96, -80), so a bough and its pad
    /// belong together. Later ones cover earlier ones.
    /// </summary>
    static readonly (float X, float Y, float Width)[] s_pads =
    [
        (-200, -300, 190), (-300, -250, 150), (-120, -244, 130), (-400, -146, 130), (-330, -158, 120), (-430, -48, 130), (-366, -18, 96),
        (-190, -184, 120), (-108, -172, 110), (-30, -190, 110), (-260, -196, 120), (-92, -92, 74),
    ];

    /// <summary>
    /// The seed is fixed, so every run starts from the same row of numbers. Statues, Letters, Gifts
    /// and Kettle take none of them and can change without disturbing the others. The property
    /// stands below the fields because static initialisers run in the order of the text.
    /// </summary>
    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        var random = new Random(5);
        Nights(canvas, random);
        Meadow(canvas, random);
        Statues(canvas);
        Signpost(canvas, random);
        Letters(canvas);
        Pine(canvas, random);
        Gifts(canvas);
        Kettle(canvas);
        Near(canvas, random);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>How large things are that stand on the meadow at this height of the picture: a man is 100 tall.</summary>
    static float Size(float y) => (y - Horizon) / 100;

    /// <summary>A band that lies on the ground, so wide at the feet of whoever looks.</summary>
    static SKPath Ground(SKPoint[] way, float width)
    {
        // The band is made on ground stretched upright, then pressed flat. So a road that leads
        // away keeps its full width, while one that runs across the picture gets only 0.34 of it
        // in height.
        var flat = SKMatrix.CreateScale(1, Flatness);
        var raised = Array.ConvertAll(way, static point => new SKPoint(point.X, point.Y / Flatness));
        // The width is read from the way as given, not from the raised points, because Size
        // expects heights of the picture. With a width of 92 the way that one has come is about
        // 305 wide at y 340 and 85 at y 100.
        var band = Ribbon.Along(raised[0], raised[1], raised[2], raised[3], t => width * Size(Ribbon.At(way[0], way[1], way[2], way[3], t).Y));
        band.Transform(in flat);
        return band;
    }

    static void Meadow(SKCanvas canvas, Random random)
    {
        using var meadow = Brush.Path("M-640 52 C-400 60 -200 70 0 65 C200 70 400 62 640 50 V340 H-640 Z");
        canvas.Fill(meadow, Brush.Down(new(0, 50, 0, 260), new(0x50, 0x68, 0x90), new(0x28, 0x38, 0x5c), new(0x10, 0x16, 0x30)));
        // One path for all ways: edge, filling, pebbles and grass have to agree on where the road
        // is.
        using var earth = Brush.Joined(s_ways.Select(static way => Ground(way, 92)));
        canvas.Save();
        // The ways to the three nights end at y 50, above the upper edge of the meadow. The clip
        // cuts them off there.
        canvas.ClipPath(meadow, antialias: true);
        // The filling covers the inner half of this line, so 2.5 of it remains as a rim.
        canvas.Stroke(earth, 5, new(0x24, 0x2c, 0x50));
        canvas.Fill(earth, Brush.Down(new(0, 60, 0, 240), s_earth.Lighter(0.1f), s_earth.Darker(0.2f), new(0x40, 0x38, 0x58)));
        Pebbles(canvas, random, earth);
        canvas.Restore();
        FlatGlow(canvas, s_fire.X, s_fire.Y, 250, 0.3f, Palette.Flame, 0.7f);
        FlatGlow(canvas, 220, 106, 170, 0.2f, Palette.Flame, 0.6f);
        Grass(canvas, random, earth);
    }

    static void Pebbles(SKCanvas canvas, Random random, SKPath earth)
    {
        foreach (var color in new SKColor[] { new(0x60, 0x4c, 0x68), new(0xd8, 0xb8, 0xb8) })
        {
            using var builder = new SKPathBuilder();
            for (var i = 0; i < 150; i++)
            {
                // The power crowds the pebbles towards the distance: a draw of 0.5 gives y 115,
                // not the middle at 141.
                var (x, y) = ((random.NextSingle() - 0.5f) * 800, 66 + MathF.Pow(random.NextSingle(), 1.6f) * 150);
                var half = Size(y) * (1 + random.NextSingle() * 2.4f);
                // A miss is dropped, not drawn again, so there are fewer than 150 of a colour. Its
                // three numbers are already taken by then, so changed roads don't shift what
                // random gives to the steps after the pebbles.
                if (earth.Contains(x, y)) builder.AddOval(new(x - half, y - half * 0.5f, x + half, y + half * 0.5f));
            }

            using var pebbles = builder.Detach();
            canvas.Fill(pebbles, color.WithAlpha(170));
        }
    }

    static void Grass(SKCanvas canvas, Random random, SKPath earth)
    {
        // Nothing is drawn from random until the loop below asks for the first place; OrderBy then
        // takes all 620 before the first tuft is painted. Going through the places a second time
        // would give others.
        var places = Enumerable.Range(0, 620).Select(_ => new SKPoint((random.NextSingle() - 0.5f) * 860, 70 + MathF.Pow(random.NextSingle(), 1.5f) * 150)).Where(place => !earth.Contains(place.X, place.Y));
        // The roads' edges aren't mown.
        foreach (var (x, y) in places.Concat(earth.Points).OrderBy(static place => place.Y).Select(static place => (place.X, place.Y)))
        {
            // 1 at the fire and 0 from the rim of an ellipse 130 wide and 34 high to each side,
            // flat like the ground. A tuft 65 to the right of the fire gets 0.5.
            var light = Math.Clamp(1 - new Vector2((x - s_fire.X) / 130, (y - s_fire.Y) / 34).Length(), 0, 1);
            Blades(canvas, random, x + random.Next(-6, 6), y + 2, Size(y) * (9 + random.Next(6)), Palette.Mix(Palette.Mix(new(0x28, 0x40, 0x68), new(0x74, 0x9c, 0xac), random.NextSingle()), new(0xe8, 0xa0, 0x70), light));
        }
    }

    /// <summary>The wind comes from the sea.</summary>
    static void Blades(SKCanvas canvas, Random random, float x, float y, float size, SKColor color)
    {
        if (canvas.QuickReject(new SKRect(x - size, y - size * 2, x + size, y))) return;

        using var builder = new SKPathBuilder();
        for (var i = -1; i < 2; i++)
        {
            // The 0.7 tips the tuft to the left: the middle blade leans between 0.1 and 0.35 of
            // the size that way, the left one 0.6 to 0.85, and the right one only 0.15 to 0.4 to
            // the right.
            var (foot, lean, tall) = (x + i * size * 0.18f, (i - 0.7f + random.NextSingle() * 0.5f) * size * 0.5f, size * (0.6f + random.NextSingle() * 0.7f));
            builder.AddPoly([new(foot - size * 0.07f, y), new(foot + lean * 0.3f - size * 0.05f, y - tall * 0.6f), new(foot + lean, y - tall), new(foot + lean * 0.3f + size * 0.08f, y - tall * 0.5f), new(foot + size * 0.07f, y)], true);
        }

        using var tuft = builder.Detach();
        canvas.Fill(tuft, color);
    }

    /// <summary>Six of them, and seven bowls.</summary>
    static void Statues(SKCanvas canvas)
    {
        Shape(canvas, "M112 88 H306 L318 106 H108 Z", new(0x98, 0x88, 0xa4), new(0x60, 0x50, 0x74), 2);
        Shape(canvas, "M108 106 H318 V113 H110 Z", new(0x60, 0x50, 0x74), new(0x38, 0x30, 0x54), 2);
        for (var i = 0; i < 7; i++)
        {
            // The row comes slightly nearer to the right, from y 94 to 102.4, so sizes grow from
            // 0.86 to 0.94 and each figure is painted after its farther neighbour. The seventh
            // place gets a bowl but no statue.
            var (x, y) = (132 + i * 27, 94 + i * 1.4f);
            if (i < 6) Wayside.Statue(canvas, i, x, y, Size(y));
            if (i % 2 == 1) Wayside.Pinwheel(canvas, x + 14, y - 3, Size(y), i * 23);
            Wayside.Bowl(canvas, x, y + 5, Size(y));
        }
    }

    /// <summary>280 high; it stands at (66, 102).</summary>
    public static void Signpost(SKCanvas canvas, Random random)
    {
        FlatGlow(canvas, s_post.X, s_post.Y + 4, 30, 0.2f, s_edge, 1);
        Shape(canvas, "M58 -176 L66 -182 L74 -176 L76 102 H56 Z", new(0xc0, 0x98, 0x94), new(0x60, 0x44, 0x58), 2.4f);
        Line(canvas, "M62 -170 L61 96 M70 -168 L71 96 M66 -140 V-20 M67 10 V80", 1, new(0x50, 0x38, 0x50, 0xa0));
        // Height, length and lean of each board. A negative length points to the left. The letter
        // that rests lies on the topmost board, at (92, -165), so the two have to move together.
        foreach (var (y, length, lean) in new[] { (-152f, 94f, -3f), (-125, -104, 4), (-97, 82, 5), (-66, 62, 24) }) Board(canvas, random, y, length, lean);
    }

    /// <summary>Washed white by the rain, with nothing on it.</summary>
    static void Board(SKCanvas canvas, Random random, float y, float length, float lean)
    {
        canvas.Save();
        canvas.Place(s_post.X, y, lean);
        // Mirrors the board for a negative length; all that follows is drawn as if it pointed
        // right. The lean is applied before and isn't mirrored. A length of 0 would squeeze the
        // board to nothing.
        canvas.Scale(MathF.Sign(length), 1);
        var end = MathF.Abs(length);
        // The underside first: it reaches 3 lower than the white face laid over it, and that strip
        // shows as the thickness of the wood.
        Shape(canvas, $"M-22 -10 L-20 -5 L-23 2 L-20 14 H{end - 12} L{end} 3 L{end - 12} -8 Z", new(0x90, 0x84, 0xa8), new(0x60, 0x54, 0x80), 2.4f);
        Shape(canvas, $"M-22 -11 L-20 -5 L-23 2 L-20 11 H{end - 12} L{end} 0 L{end - 12} -11 Z", SKColors.White, new(0xc4, 0xbc, 0xdc), 1);
        var grain = "";
        // The grain stays on the face: a line starts at most 42 before the tip and is at most 23
        // long, so it ends before the point begins at 12. This needs boards longer than 26.
        for (var i = 0; i < 7; i++) grain += $"M{-16 + random.NextSingle() * (end - 26)} {-8 + random.Next(16)} h{8 + random.Next(16)} ";
        Line(canvas, grain, 0.8f, new(0x9c, 0x94, 0xc0, 0xa0));
        foreach (var nail in new[] { -6, 6 })
        {
            using var head = Brush.Circle(nail, -5, 1.7f);
            canvas.Fill(head, s_edge);
        }

        canvas.Restore();
    }

    /// <summary>They walk away from the signpost, and one rests on it.</summary>
    static void Letters(SKCanvas canvas)
    {
        using var font = new SKFont(Writing.Face, 15) { Embolden = true };
        using var moonlit = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.4f, StrokeJoin = SKStrokeJoin.Round, Color = new(0xe4, 0xdc, 0xf4, 0xb0) };
        using var ink = new SKPaint { IsAntialias = true, Color = s_edge };
        foreach (var (letter, x, y, lean) in new[] { ("六", 40f, 105f, -10f), ("元", 17, 99, 8), ("光", -2, 92, -8), ("見", -12, 80, 6), ("先", -24, 71.5f, -8), ("休", 92, -165, 5) })
        {
            canvas.Save();
            // Those on the way shrink with distance, from 0.97 at y 105 to 0.64 at y 71.5. The one
            // on the board is above the horizon, where Size is -1.73: Abs makes that positive, and
            // Min holds it at 1.2.
            canvas.Place(x, y, lean, MathF.Min(MathF.Abs(Size(y)), 1.2f));
            // The pale outline goes under the ink, so only its outer half is left as a thin rim.
            canvas.DrawText(letter, 0, 0, SKTextAlign.Center, font, moonlit);
            canvas.DrawText(letter, 0, 0, SKTextAlign.Center, font, ink);
            canvas.Restore();
        }
    }

    static void Pine(SKCanvas canvas, Random random)
    {
        OldTree.Paint(canvas, random, s_boughs, [new(0x50, 0x40, 0x6c), new(0x74, 0x50, 0x68), new(0xa8, 0x68, 0x5c)], new(0xf4, 0xb8, 0x9c), side: 1, rim: 3);
        // After the boughs, so that the needles hide their tips.
        foreach (var (x, y, width) in s_pads) Pad(canvas, random, x, y, width);
    }

    static void Pad(SKCanvas canvas, Random random, float x, float y, float width)
    {
        // One number per pad, whatever its width: the layers make their own Random from it, so
        // changes to the needles don't disturb the steps after the pine.
        var seed = random.Next();
        // The first two layers have the same down and so the same seed: their tufts fall on the
        // same places, the first ones larger by 2.5 and lower by 1.8, which leaves the edge.
        // Giving only one of them another down would tear them apart. The upper layers are lighter
        // and narrower.
        foreach (var (down, spread, edge, color) in new[] { (7f, 1f, 1.8f, s_edge), (7, 1, 0, new(0x14, 0x28, 0x44)), (0, 0.94f, 0, new(0x24, 0x4c, 0x60)), (-7, 0.8f, 0, new(0x58, 0x8c, 0x8c)) })
        {
            // The dark edge lies round the same needles as the lowest layer.
            var chance = new Random(seed + (int)down);
            using var tufts = new SKPathBuilder();
            for (var i = 0; i < width * 0.24f; i++)
            {
                var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
                // The root spreads the tufts evenly over the ellipse, a draw of 0.25 landing half
                // way out; without it they would crowd in the middle. A pad of 190 gets 46 tufts,
                // within 95 to each side and 27 up and down.
                var away = MathF.Sqrt(chance.NextSingle()) * spread;
                Tuft(tufts, chance, x + cos * away * width * 0.5f, y + down + edge + sin * away * width * 0.14f, 12 + chance.Next(6) + edge * 1.4f);
            }

            using var needles = tufts.Detach();
            canvas.Fill(needles, color);
        }
    }

    static void Tuft(SKPathBuilder path, Random random, float x, float y, float size)
    {
        const int Needles = 8;
        Span<SKPoint> rim = stackalloc SKPoint[Needles * 2 + 1];
        for (var i = 0; i < rim.Length; i++)
        {
            // A fan over the upper half: from just above the left, straight up at i 8, to just
            // above the right, in steps of about 10 degrees. Odd points are the eight tips, even
            // ones the notches between them, so both ends are notches.
            var (sin, cos) = MathF.SinCos(MathF.PI * (1.05f + 0.9f * i / (rim.Length - 1)));
            var reach = i % 2 == 1 ? size * (0.8f + random.NextSingle() * 0.3f) : size * 0.4f;
            rim[i] = new(x + cos * reach, y + sin * reach);
        }

        path.AddPoly(rim, true);
    }

    static void Gifts(SKCanvas canvas)
    {
        // From the tip of a bough to the signpost. The line and the knots use the same four
        // points, so the gifts stay on the rope when it is moved.
        SKPoint from = new(-100, -78), leaving = new(-48, -46), arriving = new(8, -46), to = new(60, -72);
        var rope = $"M{from.X} {from.Y} C{leaving.X} {leaving.Y} {arriving.X} {arriving.Y} {to.X} {to.Y}";
        Line(canvas, rope, 3.4f, s_edge);
        Line(canvas, rope, 1.8f, s_hemp);
        for (var i = 0; i < Wayside.Gifts.Length; i++)
        {
            // Leaves the same space at both ends for any number of gifts: with five they would
            // hang from 0.14 to 0.86 of the rope.
            var knot = Ribbon.At(from, leaving, arriving, to, (i + 0.8f) / (Wayside.Gifts.Length + 0.6f));
            canvas.Save();
            canvas.Place(knot.X, knot.Y, 6 + i % 3 * 3, 0.9f);
            Line(canvas, "M0 0 V10", 1.2f, s_hemp);
            // One less than the string is long, so that the gift overlaps its end.
            canvas.Translate(0, 9);
            Wayside.Gifts[i](canvas);
            canvas.Restore();
        }

        // Somebody has hung up a dishcloth.
        canvas.Save();
        canvas.Place(-140, -143, -4);
        Shape(canvas, "M-20 0 C-10 3 10 3 20 0 C22 14 26 26 20 40 C10 34 0 44 -10 38 C-16 36 -22 40 -24 38 C-18 24 -22 12 -20 0 Z", SKColors.White, new(0xb8, 0xb4, 0xd8), 1.8f);
        Line(canvas, "M-21 28 C-10 32 0 34 22 30 M-21 32 C-10 36 0 38 22 34 M-14 2 C-13 14 -18 26 -16 37 M12 2 C14 14 18 24 14 37", 1.8f, new(0x50, 0x78, 0xd0, 0xc0));
        canvas.Restore();
    }

    /// <summary>
    /// Drawn round the foot of the fire, at 1.1 of its size. The flames come before the pot, so
    /// that it hangs in front of them.
    /// </summary>
    static void Kettle(SKCanvas canvas) => canvas.At(s_fire.X, s_fire.Y, Size(s_fire.Y), static hearth =>
    {
        // The same strokes twice, dark and wide, then coloured and narrower, leave an outline of 1
        // on each side. Both paths have to stay equal.
        Line(hearth, "M-30 6 L3 -66 M30 6 L-3 -66 M6 -2 L0 -66", 4.4f, s_edge);
        Line(hearth, "M-30 6 L3 -66 M30 6 L-3 -66 M6 -2 L0 -66", 2.4f, new(0xb0, 0x78, 0x60));
        hearth.At(0, 0, 0.34f, static fire => Camping.Fire(fire, 0, 0));
        Line(hearth, "M0 -62 V-48 M-9 -34 C-9 -50 9 -50 9 -34", 1.6f, s_edge);
        Shape(hearth, "M-13 -32 C-13 -40 13 -40 13 -32 C16 -22 8 -16 0 -16 C-8 -16 -16 -22 -13 -32 Z M12 -30 L22 -36 L20 -30 L13 -24 Z", new(0x60, 0x58, 0x78), new(0x30, 0x20, 0x30), 1.6f);
        Line(hearth, "M23 -38 c8 -8 -4 -14 4 -24 c6 -8 -2 -12 2 -18", 4, new(0xff, 0xf0, 0xe8, 0x70), 2);
    });

    static void Near(SKCanvas canvas, Random random)
    {
        Wayside.Milestone(canvas);
        // In front of everything and at one fixed size; those in the next line stand among the
        // things on the meadow and follow its perspective, 0.69 at y 106.
        foreach (var (x, y) in new[] { (-372f, 200f), (-340, 206), (-318, 196), (-282, 208), (218, 208), (244, 199), (272, 206), (296, 199), (386, 206) }) Wayside.Lily(canvas, random, x, y, 1.5f);
        foreach (var (x, y) in new[] { (112f, 106f), (100, 101), (-216, 116), (-232, 122), (-184, 126) }) Wayside.Lily(canvas, random, x, y, Size(y) * 0.7f);
    }
}
