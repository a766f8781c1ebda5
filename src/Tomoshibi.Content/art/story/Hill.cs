/*
 * Paints the view from the hill down to the town in three states, which differ only in two flags:
 * whether the town sleeps, and whether the goldfish lamp lies in the grass. Paint works from the
 * sky to the reeds and calls Homecoming three times, so that the stream of lights passes behind
 * the town, before it and before the hill. Slope then interleaves rows of grass with the things
 * that stand in it, sorted by how far they are below the crest. Crest, SizeAt and PathAt are the
 * shared measure of the hill, so grass, fence, lilies and lamp agree on place and size.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The hill over the town, on the evening on which its lights fly home.</summary>
static class Hill
{
    /// <summary>
    /// For the whole way; each call of Homecoming goes through all of them and paints those in its
    /// own stretch.
    /// </summary>
    const int Lights = 250;

    static readonly SKColor s_edge = new(0x0a, 0x0a, 0x20);
    /// <summary>
    /// Grass chooses by index: the first three are for blades in the dark, the fourth for those the
    /// town or the lamp's edge lights, the fifth for those close to the lamp. The order must stay.
    /// </summary>
    static readonly SKColor[] s_grass = [new(0x1c, 0x24, 0x4c), new(0x30, 0x40, 0x68), new(0x4c, 0x60, 0x88), new(0x98, 0x78, 0x84), new(0xf0, 0xb0, 0x60)];
    /// <summary>
    /// In the coordinates of Slope, which Paint shifts up by 24. LightAt measures from here too, so
    /// the light moves with the lamp.
    /// </summary>
    static readonly SKPoint s_goldfish = new(22, 107);
    /// <summary>
    /// The index of a lily is also its seed in Lily. Inserting one in the middle changes the shape
    /// and height of those after it, so new ones are best added at the end.
    /// </summary>
    static readonly SKPoint[] s_lilies =
    [
        new(-140, 148), new(-150, 164), new(-122, 140), new(-146, 184), new(-98, 138), new(-74, 142), new(-166, 154), new(-172, 178),
        new(-212, 150), new(-226, 166), new(86, 150), new(104, 168), new(112, 150), new(74, 178), new(-290, 140), new(-276, 158), new(92, 196), new(-330, 176),
    ];

    // So near that the picture's edges cut them off.
    static readonly (float X, float Top, float Lean)[] s_reeds = [(-372, 66, -14), (-352, 96, 16), (-330, 124, -10), (372, 58, -22), (350, 92, -30), (384, 108, 10), (322, 136, -24)];

    public static Action<SKCanvas> Evening { get; } = Once(static canvas => Paint(canvas, isAsleep: false, hasGoldfish: true));

    /// <summary>Somebody has taken along the one lantern that couldn't fly.</summary>
    public static Action<SKCanvas> Later { get; } = Once(static canvas => Paint(canvas, isAsleep: false));

    /// <summary>The same town an hour later: all are home, and have blown out their lights.</summary>
    public static Action<SKCanvas> Asleep { get; } = Once(static canvas => Paint(canvas, isAsleep: true));

    /// <summary>
    /// The order is that of covering, and the three stretches of Homecoming have to join without
    /// gaps, since each includes its start but not its end.
    /// </summary>
    static void Paint(SKCanvas canvas, bool isAsleep, bool hasGoldfish = false)
    {
        canvas.Save();
        // All below is town and grass.
        canvas.ClipRect(new(-620, -620, 620, -30));
        Sky(canvas, new(0x06, 0x08, 0x24), new(0x14, 0x1a, 0x50), new(0x60, 0x4c, 0x90), new(0xe0, 0x90, 0x90), new(0x50, 0x40, 0x80), new(0x10, 0x12, 0x38));
        Distance(canvas);
        // The darker a town, the more there are.
        if (isAsleep) for (var i = 0; i < 4; i++) Stars(canvas, 70 + i, -96);
        canvas.Restore();
        // This stretch comes before the town is painted, so that its buildings cover the lights
        // flying behind them.
        if (!isAsleep) Homecoming(canvas, 0.34f, 0.62f);
        LanternTown.Paint(canvas, isAsleep, isBitten: true);
        if (!isAsleep) Homecoming(canvas, 0.62f, 1);
        Wood(canvas);
        // All that Slope paints, the lamp included, is moved up by 24; the reeds below are not.
        canvas.At(0, -24, 1, slope => Slope(slope, hasGoldfish));
        if (!isAsleep) Homecoming(canvas, 0, 0.34f);
        foreach (var (x, top, lean) in s_reeds) Reed(canvas, x, top, lean);
        DarkEdges(canvas, s_edge);
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Save();
        // Only the band of light across the sky is tilted. Without the Restore after it, stars and
        // mountains would lean as well.
        canvas.RotateDegrees(-24);
        FlatGlow(canvas, -60, -190, 560, 0.16f, new(0x80, 0x88, 0xe8), 0.5f);
        canvas.Restore();
        Stars(canvas, 47, -50);
        Stars(canvas, 48, -50);
        canvas.At(-66, -46, 0.6f, Mountain.Summit);
        canvas.At(-264, -58, 0.44f, static peaks => Mountain.Peaks(peaks, 9));
        canvas.At(264, -58, 0.44f, static peaks => Mountain.Peaks(peaks, 6));
        FlatGlow(canvas, 0, -38, 620, 0.1f, new(0xd0, 0x80, 0xa0), 0.7f);
        var random = new Random(3);
        // The farther row is lighter and smaller and comes first. The patches of mist below take
        // their places from the same random numbers, so another count of firs would move them.
        foreach (var (low, size, color) in new[] { (-39f, 0.07f, new SKColor(0x78, 0x58, 0x8c)), (-34, 0.1f, new(0x54, 0x44, 0x80)) })
            Foliage.Firs(canvas, random, 130, low, size, color, -600, 600);
        for (var i = 0; i < 12; i++) FlatGlow(canvas, random.Next(-500, 500), -80 - random.Next(70), 60 + random.Next(120), 0.07f, new(0xd0, 0x90, 0xb0), 0.34f);
    }

    /// <summary>The lights that were eaten. They come from behind whoever stands here, pass the pagoda and look for their windows.</summary>
    static void Homecoming(SKCanvas canvas, float from, float to)
    {
        using var way = Brush.Path("M470 -70 C360 -190 230 -190 110 -140 C20 -100 -40 -110 -90 -70 C-130 -36 -150 -10 -210 10");
        using var measure = new SKPathMeasure(way);
        for (var i = 0; i < Lights; i++)
        {
            // Rises from nearly 0 to 0.987, so each light falls into one of the stretches. The
            // power packs them more closely at the start: light 125 of 250, half of them, is only
            // 39 percent along the way.
            var done = 1 - MathF.Pow(1 - (i + 0.5f) / Lights, 0.7f);
            if (done < from || done >= to) continue;

            // Far from each other, yet in no order.
            var (aside, high) = (i * 0.618f % 1 * 2 - 1, i * 0.755f % 1 * 2 - 1);
            var (place, near) = (measure.GetPosition(measure.Length * done), MathF.Pow(1 - done, 2));
            // The stream is 53 wide to each side where it starts, narrows to about 9 at 0.8 of the
            // way, and opens again to 33 at the end, where the lights spread out to their houses.
            var spread = 7 + 46 * near + 130 * MathF.Max(0, done - 0.8f);
            var (x, y, size) = (place.X + aside * spread, place.Y + high * spread * 0.7f, near * (0.7f + i * 0.37f % 0.5f));
            // Small ones are mere dots. As the factor for size lies between 0.7 and 1.2, all are
            // lamps up to 46 percent of the way and all are dots from 60 percent.
            if (size < 0.2f) Light(canvas, x, y, 0.9f + size * 5);
            else Lamp(canvas, i, x, y, size * 0.44f);
        }
    }

    static void Light(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size * 6.5f, Palette.Flame, 0.8f);
        using var light = Brush.Circle(x, y, size * 0.8f);
        canvas.Fill(light, Palette.FlameHeart);
    }

    static void Lamp(SKCanvas canvas, int number, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The number alone decides tilt and kind, with angles from -25 to 24 degrees and every
        // third lamp a square one, so a lamp keeps its looks in each picture.
        canvas.RotateDegrees(number * 53 % 50 - 25);
        canvas.Scale(size);
        if (number % 3 > 0) Wayside.Lantern(canvas, 0, -28, 0.8f + number % 2 * 0.3f);
        else
        {
            canvas.Glow(0, 0, 90, Palette.Flame, 0.5f);
            Shape(canvas, "M-15 -22 H15 L12 20 H-12 Z", Palette.FlameHeart, Palette.Flame, 0);
            Line(canvas, "M-18 -22 H18 M-13 20 H13 M-15 -22 L-12 20 M15 -22 L12 20 M0 -22 V20 M-13 0 H13", 3, new(0x5c, 0x30, 0x30));
        }

        canvas.Restore();
    }

    /// <summary>Between the hill and the first roofs, and so near that the picture's edges cut it off.</summary>
    static void Wood(SKCanvas canvas)
    {
        // Shared by both sides, so the right edge is a mirrored layout but not a mirrored copy of
        // the left.
        var random = new Random(8);
        Foliage.Firs(canvas, random, 60, 104, 0.12f, new(0x3c, 0x38, 0x6c), -560, 560);
        Foliage.Firs(canvas, random, 46, 114, 0.18f, new(0x24, 0x28, 0x56), -560, 560);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // Firs have their light on the right, and here it comes from the town.
            canvas.Scale(-side, 1);
            foreach (var (x, foot, tall) in new[] { (-332f, 112f, 84f), (-426, 124, 150), (-374, 130, 130), (-500, 140, 220), (-404, 150, 210), (-560, 150, 260) }) Foliage.Fir(canvas, random, x, foot, tall);
            canvas.Restore();
        }
    }

    /// <summary>
    /// Up is negative, so the hill lies lowest, at about 100, within 110 of x = -50, and climbs by
    /// 26 towards both sides until 340 from there. That hollow leaves the view of the town open.
    /// The sine adds small bumps.
    /// </summary>
    static float Crest(float x) => 100 - 26 * Math.Clamp((MathF.Abs(x + 50) - 110) / 230, 0, 1) + 2.4f * MathF.Sin(x / 31);

    /// <summary>How large things are that stand so far down in the picture.</summary>
    static float SizeAt(float y) => 0.45f + (y - 84) * 0.0075f;

    /// <summary>Down to the town: its middle, and half its width.</summary>
    static (float X, float Half) PathAt(float y)
    {
        // Near is 0 at the crest and 1 at y = 203, where the path is 47 wide to each side. The Max
        // is needed: grass at the sides and the post before the first lie above 95, and a negative
        // number to the power of 0.7 is not a number.
        var near = MathF.Max(0, (y - 95) / 108);
        return (-70 + 74 * MathF.Pow(near, 0.7f) + 5 * MathF.Sin(near * 9), 3.4f + 44 * near);
    }

    static void Slope(SKCanvas canvas, bool hasGoldfish)
    {
        Shape(canvas, "M-620 340 L" + string.Join(" L", Enumerable.Range(-62, 125).Select(static i => $"{i * 10} {Crest(i * 10)}")) + " V340 Z", new(0x40, 0x44, 0x74), new(0x10, 0x16, 0x36), 0);
        var way = Enumerable.Range(0, 38).Select(static i => 97 + i * 4f).ToArray();
        // Down along the left edge and, reversed, up along the right one, which closes the outline
        // without crossing itself.
        using (var path = Brush.Polygon([.. way.Select(static y => new SKPoint(PathAt(y).X - PathAt(y).Half, y)), .. way.Reverse().Select(static y => new SKPoint(PathAt(y).X + PathAt(y).Half, y))]))
            canvas.Fill(path, Brush.Down(path.Bounds, new(0xe8, 0xa0, 0x88), new(0x8c, 0x68, 0x80), new(0x4c, 0x40, 0x64)));
        // Stepping stones, whose distances grow with their size. Each is 0.6 of the path wide, as
        // two half ellipses.
        for (var y = 101f; y < 240; y += 5 + (y - 97) * 0.14f)
        {
            var (x, half) = PathAt(y);
            Shape(canvas, $"M{x - half * 0.6f} {y} a{half * 0.6f} {half * 0.17f} 0 1 0 {half * 1.2f} 0 a{half * 0.6f} {half * 0.17f} 0 1 0 {half * -1.2f} 0 Z", new(0xd8, 0xb0, 0xb0), new(0x74, 0x60, 0x84), 1);
        }

        if (hasGoldfish) FlatGlow(canvas, s_goldfish.X, s_goldfish.Y, 130, 0.4f, Palette.FlameEdge, 0.8f);
        var random = new Random(14);
        // The loop below walks through this list only once and so relies on the order.
        var things = Things(hasGoldfish).OrderBy(static thing => thing.Down).ToArray();
        var next = 0;
        for (var down = 0f; down < 150; down += 5 + down * 0.07f)
        {
            // Paints what stands farther up than the coming row, so that this row and all nearer
            // ones grow before it. The last row is at about 139, and a thing with a larger Down
            // would not be painted at all.
            for (; next < things.Length && things[next].Down < down; next++) things[next].Paint(canvas);
            Grass(canvas, random, down, hasLamp: hasGoldfish);
        }
    }

    /// <summary>
    /// Down is the distance below the crest, the same measure that Slope uses for its rows. Posts
    /// count from 100, roughly the crest's height beside the path.
    /// </summary>
    static IEnumerable<(float Down, Action<SKCanvas> Paint)> Things(bool hasGoldfish) =>
    [
        At(302, 98, static canvas => canvas.At(0, 0, 1.16f, Beast)),
        .. hasGoldfish ? new[] { At(s_goldfish.X, s_goldfish.Y, Goldfish) } : [],
        .. Enumerable.Range(0, 6).Select(static post => (Post(post).Y - 100, (Action<SKCanvas>)(canvas => Fence(canvas, post)))),
        .. s_lilies.Select(static (foot, i) => At(foot.X, foot.Y, canvas => Lily(canvas, i, LightAt(foot.X, foot.Y)))),
    ];

    /// <summary>Something that stands in the grass: some of it grows before its feet.</summary>
    static (float Down, Action<SKCanvas> Paint) At(float x, float y, Action<SKCanvas> paint) => (y - Crest(x) - 7, canvas => canvas.At(x, y, SizeAt(y), paint));

    /// <summary>Of the lamp in the grass.</summary>
    static float LightAt(float x, float y) => 1 - new Vector2((x - s_goldfish.X) / 110, (y - s_goldfish.Y) / 50).Length();

    static void Grass(SKCanvas canvas, Random random, float down, bool hasLamp)
    {
        // One builder for each colour, so that a row takes five fills and not one for each blade.
        var blades = s_grass.Select(static _ => new SKPathBuilder()).ToArray();
        for (var x = -500f; x < 430; x += (2 + random.Next(4)) * (0.7f + down * 0.016f))
        {
            var y = Crest(x) + down + random.Next(5);
            var (middle, half) = PathAt(y);
            if (MathF.Abs(x - middle) < half) continue;

            // The lamp's light is 1 at its foot, 0 at 110 aside or 50 up or down, and negative
            // beyond. Half way out, at 0.5, two blades in three get the brightest colour and the
            // rest the next. Without a lamp it is 0, which leaves only the town's light at the
            // crest.
            var (light, size) = (hasLamp ? LightAt(x, y) : 0, SizeAt(y));
            var (tall, lean) = ((9 + random.Next(15)) * size, (random.Next(14) - 4) * size);
            // The town shines on those that stand before it, the lamp on those around it.
            var blade = blades[light > 0.3f + random.NextSingle() * 0.3f ? 4 : light > 0 || down < 4 ? 3 : random.Next(3)];
            blade.MoveTo(x - size * 1.1f, y + 3);
            blade.LineTo(x + lean, y - tall);
            blade.LineTo(x + size * 1.1f, y + 3);
        }

        foreach (var (builder, color) in blades.Zip(s_grass))
            using (builder)
            using (var path = builder.Detach())
                canvas.Fill(path, Palette.Mix(color, s_edge, Math.Clamp(down / 260, 0, 0.5f)));
    }

    /// <summary>Beside the path, the higher its number the nearer.</summary>
    static (float X, float Y, float Size) Post(int number)
    {
        // The gaps widen towards the viewer: y is 100, 112.4, 129.6, 151.6, 178.4 and 210 for
        // numbers 0 to 5.
        var y = 100 + number * (10 + number * 2.4f);
        return (PathAt(y).X + PathAt(y).Half + 9 * SizeAt(y), y, SizeAt(y));
    }

    /// <summary>A post, and its rails to the last one.</summary>
    static void Fence(SKCanvas canvas, int number)
    {
        SKColor wood = new(0xa0, 0x74, 0x70);
        // Number 0 asks for post -1, which has no post of its own but gives y = 92.4, so the first
        // rails run on over the crest.
        var ((x, y, size), (lastX, lastY, lastSize)) = (Post(number), Post(number - 1));
        foreach (var high in new[] { 16, 31 })
            Shape(canvas, $"M{x} {y - high * size} L{lastX} {lastY - high * lastSize} v{5 * lastSize} L{x} {y - (high - 5) * size} Z", wood, wood.Darker(0.4f), 1);
        canvas.At(x, y, size, post => Shape(post, "M-4 4 V-40 L0 -44 L4 -40 V4 Z", wood.Lighter(0.1f), wood.Darker(0.6f), 1.4f));
    }

    /// <summary>A child's lamp. It is the only light that can't fly.</summary>
    static void Goldfish(SKCanvas canvas)
    {
        // The glow comes before the scale and the turn. Those aren't undone here, so the caller
        // has to restore the canvas, as for Lily.
        canvas.Glow(0, -14, 90, Palette.Flame, 0.8f);
        canvas.Scale(1.3f);
        canvas.RotateDegrees(-12);
        SKColor red = new(0xf0, 0x54, 0x3c), ink = new(0x60, 0x1c, 0x28);
        Shape(canvas, "M16 -16 C26 -36 42 -40 50 -32 C42 -28 40 -22 46 -16 C52 -6 42 4 32 0 C26 -4 20 -10 16 -16 Z", new(0xff, 0xa0, 0x68), red, 1.4f);
        Line(canvas, "M20 -17 L42 -32 M21 -16 L42 -18 M20 -14 L38 -4", 1, ink.WithAlpha(150));
        using var body = Brush.Path("M-26 -14 C-24 -32 4 -36 20 -18 C22 -15 22 -13 20 -11 C6 6 -22 6 -26 -14 Z");
        canvas.Fill(body, SKShader.CreateRadialGradient(new(-4, -9), 26, [SKColors.White, Palette.FlameHeart, Palette.Flame, red], [0, 0.35f, 0.6f, 1], SKShaderTileMode.Clamp));
        Shape(canvas, "M-22 -24 C-12 -34 8 -32 18 -20 C8 -22 -8 -22 -22 -24 Z", red, new(0xff, 0x80, 0x50), 0);
        Line(canvas, "M-8 -30 C-12 -20 -12 -8 -8 1 M4 -29 C2 -20 2 -8 4 0 M14 -23 C12 -16 12 -10 13 -5", 0.8f, ink.WithAlpha(120));
        canvas.Stroke(body, 1.4f, ink);
        Shape(canvas, "M-2 -10 C4 -8 8 -2 6 4 C0 2 -4 -4 -2 -10 Z", new(0xff, 0xa0, 0x68), red, 1);
        using var eye = Brush.Circle(-16, -17, 4.4f);
        canvas.Fill(eye, SKColors.White);
        canvas.Stroke(eye, 1.2f, ink);
        using var pupil = Brush.Circle(-17, -17, 2.2f);
        canvas.Fill(pupil, ink);
    }

    /// <summary>It has given back the town, and lies there like an empty sack.</summary>
    static void Beast(SKCanvas canvas)
    {
        var fur = LightEaterFur.Of(new(-150, -150, 330, new(0xff, 0xa0, 0x80), 0));
        canvas.Save();
        // It lies in the grass, whose blades stand before it.
        using var above = Brush.Path("M-300 -140 H300 V8 " + string.Concat(Enumerable.Range(0, 120).Select(static i => $"l-3 {-5 - i * 7 % 13} L{295 - i * 5} 8 ")) + "Z");
        canvas.ClipPath(above, antialias: true);
        fur.OnBall(canvas, 112, 10, 134, 54, 34, 14, new(0.5f, -0.8f), 0.2f, 4);
        // Nothing is left in its belly, so it lies in folds.
        Line(canvas, "M66 -40 C52 -28 58 -14 48 4 M116 -46 C104 -28 112 -14 104 4 M162 -42 C152 -26 158 -10 150 4", 5, fur.Dark.WithAlpha(190), 2);
        canvas.At(-74, 10, 1, head => LightEaterFur.SleepingHead(head, fur));
        canvas.Restore();
        // The last small light that it was given.
        canvas.Glow(84, -14, 60, Palette.Flame, 0.5f);
        // The face uses the same place as the head above and must move with it. It comes after the
        // Restore, so no blade cuts into it.
        canvas.At(-74, 10, 1, head => LightEaterFur.SleepingFace(head, fur));
    }

    static void Reed(SKCanvas canvas, float x, float top, float lean)
    {
        // The plume hangs to the side to which the reed leans. A lean of 0 would give 0 here and
        // fold all its strands into upright lines.
        var side = MathF.Sign(lean);
        Line(canvas, $"M{x} 230 Q{x} {top + 50} {x + lean} {top}", 2.2f, new(0x4c, 0x58, 0x78));
        foreach (var (from, far) in new[] { (200, 54), (180, -44), (214, -60) })
            Shape(canvas, $"M{x - 2} 230 Q{x + far * 0.2f} {from - 60} {x + far} {from - 40} Q{x + far * 0.3f} {from - 50} {x + 3} 230 Z", new(0x50, 0x68, 0x88), new(0x14, 0x1c, 0x3c), 1);
        var plume = string.Concat(Enumerable.Range(0, 14).Select(i => $"M{x + lean * (1 - i * 0.02f)} {top + i * 1.6f} q{side * (4 + i * 5 % 7)} {-3 + i * 0.2f} {side * (5 + i * 7 % 9)} {16 + i * 5 % 11} "));
        // The same strands twice, first dark and wide, then light and narrow, which leaves a dark
        // rim.
        Line(canvas, plume, 3.4f, new(0x58, 0x48, 0x74));
        Line(canvas, plume, 1.7f, new(0xc8, 0xa8, 0xc0));
    }

    /// <param name="light">From below, out of the grass.</param>
    static void Lily(SKCanvas canvas, int seed, float light)
    {
        var random = new Random(seed);
        // Stalks are 28 to 71 high: seed 1 gives 47, seed 3 gives 41. Warmth is full from a light
        // of 0.59 on, and the clamp turns the negative light outside the lamp's reach into 0.
        var (bend, high, warm) = (random.Next(-9, 10), -28 - seed * 19 % 44, Math.Clamp(light * 1.7f, 0, 1));
        var (petals, hearts, threads) = ("", "", "");
        for (var i = -4; i <= 4; i++)
        {
            // Nine petals fan out from left to right. The middle one rises highest, by 18 to 21,
            // and the outermost only by 6 to 9 before their tips curl down.
            var (side, rise) = (i / 4f + random.NextSingle() * 0.12f, 3 * MathF.Abs(i) - 18 - random.Next(4));
            petals += $"M0 0 C{side * 5} {rise * 0.7f} {side * 16} {rise - 5} {side * 20} {rise + 6} ";
            hearts += $"M0 0 C{side * 3} {rise * 0.5f} {side * 6} {rise * 0.7f} {side * 9} {rise * 0.8f} ";
            if (i != 0) threads += $"M0 0 C{side * 16} {rise * 0.3f} {side * 30} {rise * 0.4f} {side * 29} {rise - 8} ";
        }

        Line(canvas, $"M0 2 Q{-bend * 0.3f} {high * 0.5f} {bend} {high}", 2, Palette.Mix(new(0x38, 0x58, 0x5c), new(0xc0, 0xb0, 0x60), warm));
        // From here on the origin is the tip of the stalk, where all petals start, and the flower
        // tilts with the bend. The stalk has to be painted before that.
        canvas.Translate(bend, high);
        canvas.RotateDegrees(bend);
        Line(canvas, threads, 0.8f, Palette.Mix(new(0xd8, 0x60, 0x80), new(0xff, 0xc8, 0x98), warm));
        Line(canvas, petals, 4.6f, new(0x48, 0x0c, 0x30));
        Line(canvas, petals, 3, Palette.Mix(new(0xb8, 0x2c, 0x50), new(0xf0, 0x48, 0x40), warm));
        Line(canvas, hearts, 1.7f, Palette.Mix(new(0xe0, 0x50, 0x68), Palette.FlameHeart, warm));
    }
}
