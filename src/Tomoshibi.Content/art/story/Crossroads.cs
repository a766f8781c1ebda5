using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where the ways part, each into a night of its own: rain over the wood, stars over the mountains, the moon over the sea. Nobody
/// read the signposts any more, so their letters are leaving, too.
/// </summary>
static class Crossroads
{
    const float Horizon = 8;
    // How flat the ground lies to whoever stands on it.
    const float Flatness = 0.34f;

    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x26);
    static readonly SKColor s_mist = new(0x9c, 0xa4, 0xe4);
    static readonly SKColor s_earth = new(0xb4, 0x90, 0x98);
    static readonly SKPoint s_post = new(66, 98);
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

    static readonly (float X, float Y, float Width)[] s_pads =
    [
        (-200, -300, 190), (-300, -250, 150), (-120, -244, 130), (-400, -146, 130), (-330, -158, 120), (-430, -48, 130), (-366, -18, 96),
        (-190, -184, 120), (-108, -172, 110), (-30, -190, 110), (-260, -196, 120), (-92, -92, 74),
    ];

    public static void Paint(SKCanvas canvas)
    {
        var random = new Random(5);
        Nights(canvas, random);
        Wood(canvas, random);
        Coast(canvas, random);
        Foothills(canvas, random);
        Meadow(canvas, random);
        Statues(canvas);
        Signpost(canvas, random);
        Letters(canvas);
        Pine(canvas, random);
        Gifts(canvas);
        Kettle(canvas);
        Near(canvas, random);
        DarkEdges(canvas, s_edge);
    }

    /// <summary>How large things are that stand on the meadow at this height of the picture: a man is 100 tall.</summary>
    static float Size(float y) => (y - Horizon) / 100;

    static void Nights(SKCanvas canvas, Random random)
    {
        Sky(canvas, new(0x05, 0x08, 0x24), new(0x12, 0x1c, 0x58), new(0x40, 0x44, 0x98), new(0xc8, 0x88, 0xa8), new(0x40, 0x40, 0x80), new(0x18, 0x1c, 0x40));
        MilkyWay(canvas, random);
        Stars(canvas, 37, -20);
        TitleScenery.Moon(canvas, 152, -42, 28);
        for (var i = 0; i < 12; i++) FlatGlow(canvas, 120 + random.Next(420), -70 + random.Next(64), 70 + random.Next(120), 0.06f, new(0xff, 0xc8, 0xc0), 0.5f);
        // Lower peaks stand round the one that all lanterns go to.
        foreach (var (x, y, half) in new[] { (-150, -34, 70), (-104, -56, 66), (30, -44, 70), (84, -24, 64) })
        {
            Shape(canvas, Invariant($"M{x} {y} l{-half} {24 - y} h{half * 2} Z"), new(0x4c, 0x4c, 0x98), new(0xa0, 0x7c, 0xb0), 0);
            Shape(canvas, Invariant($"M{x} {y} L{x + half} 24 H{x + half * 0.4f} L{x + half * 0.1f} {y * 0.4f + 8} L{x + half * 0.24f} {y * 0.6f + 6} Z"), new(0xa4, 0x9c, 0xe0), new(0xa8, 0x84, 0xb8), 0);
        }

        MenuPlaces.At(canvas, -55, 0, 0.56f, StoneStair.Summit);
    }

    /// <summary>It rises behind the mountain.</summary>
    static void MilkyWay(SKCanvas canvas, Random random)
    {
        canvas.Save();
        canvas.Place(-30, -120, -52);
        FlatGlow(canvas, 60, 0, 330, 0.34f, new(0x78, 0x80, 0xe8), 0.6f);
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 420; i++)
        {
            var aside = (random.NextSingle() + random.NextSingle() + random.NextSingle() - 1.5f) * 70;
            builder.AddCircle(random.Next(-200, 420), aside, 0.3f + random.NextSingle() * 0.6f);
        }

        using var dust = builder.Detach();
        canvas.Fill(dust, new SKColor(0xe4, 0xe0, 0xff, 0xc0));
        canvas.Restore();
    }

    /// <summary>There it rains, and no star is to be seen.</summary>
    static void Wood(SKCanvas canvas, Random random)
    {
        using (var cloud = new SKPaint { Shader = SKShader.CreateLinearGradient(new(-420, 0), new(-100, -20), [new(0x10, 0x2c, 0x44, 250), new(0x1c, 0x3c, 0x5c, 220), new(0x1c, 0x3c, 0x5c, 0)], SKShaderTileMode.Clamp) })
            canvas.DrawRect(-620, -600, 560, 1200, cloud);
        Shape(canvas, "M-640 -10 C-420 -16 -260 2 -120 36 V90 H-640 Z", new(0x28, 0x50, 0x6c), new(0x18, 0x2c, 0x4c), 0);
        for (var row = 0; row < 4; row++)
        {
            var tone = Palette.Mix(new(0x34, 0x5c, 0x78), new(0x10, 0x24, 0x3c), row / 3f);
            CampScenery.Trees(canvas, random, 30 - row * 5, 16 + row * 13, 0.15f + row * 0.1f, tone, -480, -130 - row * 22);
            FlatGlow(canvas, -330, 12 + row * 14, 300, 0.07f, new(0x68, 0xa8, 0xb4), 0.5f);
        }

        using var drops = new SKPathBuilder();
        for (var i = 0; i < 260; i++)
        {
            var (x, y, length) = (-130 - random.NextSingle() * 320, random.NextSingle() * 260 - 210, 8 + random.Next(18));
            drops.MoveTo(x, y);
            drops.LineTo(x - length * 0.2f, y + length);
        }

        using var rain = drops.Detach();
        canvas.Stroke(rain, 0.7f, new(0xb0, 0xe0, 0xf0, 0x60));
    }

    /// <summary>A quiet town under the moon. Its lighthouse is dark.</summary>
    static void Coast(SKCanvas canvas, Random random)
    {
        using (var sea = Brush.Box(new(60, Horizon, 620, 80), 0)) canvas.Fill(sea, Brush.Down(new(0, Horizon, 0, 60), new(0xb0, 0x90, 0xc0), new(0x40, 0x4c, 0x94)));
        var path = "";
        for (var i = 0; i < 110; i++)
        {
            var (near, aside) = (random.NextSingle(), random.NextSingle() + random.NextSingle() - 1);
            path += Invariant($"M{152 + aside * (24 + near * 40)} {Horizon + 1 + near * 40} h{3 + near * 9} ");
        }

        Line(canvas, path, 0.9f, Palette.FlameHeart.WithAlpha(200));
        Shape(canvas, "M210 14 C222 6 250 4 280 12 L300 30 H214 Z", new(0x3c, 0x38, 0x70), new(0x28, 0x28, 0x58), 0);
        using (var dark = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0x88, 0x78, 0xb0), new(0x18, 0x14, 0x30)) })
        {
            canvas.SaveLayer(new SKRect(210, -60, 270, 20), dark);
            MenuPlaces.At(canvas, 240, -30, 0.2f, static tower => MenuPlaces.At(tower, -1012, -268, 1, static sea => TitleHarbour.Lighthouse(sea, isLit: false)));
            canvas.Restore();
        }

        Shape(canvas, "M640 -60 C520 -52 420 -30 330 0 C290 12 240 20 170 44 L140 90 H640 Z", new(0x60, 0x50, 0x8c), new(0x2c, 0x2c, 0x5c), 0);
        canvas.Glow(340, 14, 110, Palette.Flame, 0.5f);
        for (var row = 0; row < 5; row++)
            for (var x = 250f - row * 4; x < 450; x += 11 + random.Next(6)) TitleScenery.House(canvas, random, x, 20 - (x - 250) * 0.2f + row * 7, 0.36f + row * 0.06f);
    }

    static void Foothills(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-230 60 C-170 30 -120 8 -70 10 C-30 12 0 22 40 24 C90 26 120 34 160 60 V90 H-230 Z", new(0x68, 0x60, 0xa8), new(0x34, 0x3c, 0x74), 0);
        Way(canvas, new(-14, 62), new(64, 44), new(-70, 34), new(-34, 11));
        Way(canvas, new(-180, 62), new(-270, 54), new(-170, 44), new(-264, 34));
        Way(canvas, new(178, 62), new(270, 48), new(200, 38), new(290, 22));
        CampScenery.Trees(canvas, random, 9, 40, 0.12f, new(0x38, 0x40, 0x7c), -150, -60);
        CampScenery.Trees(canvas, random, 9, 50, 0.16f, new(0x30, 0x38, 0x70), 50, 140);
        // The hollow in between is full of fog.
        using (var fog = new SKPaint { Shader = Brush.Down(new(0, 40, 0, 68), s_mist.WithAlpha(0), s_mist.WithAlpha(210)) }) canvas.DrawRect(-620, 40, 1240, 40, fog);
        foreach (var (x, y, width) in new[] { (-70, 52, 150), (120, 50, 130), (-250, 50, 170), (330, 52, 170) }) FlatGlow(canvas, x, y, width, 0.09f, s_mist, 0.7f);
    }

    /// <summary>Goes on beyond the hollow, with the lanterns of those who went before.</summary>
    static void Way(SKCanvas canvas, SKPoint from, SKPoint leaving, SKPoint arriving, SKPoint to)
    {
        using var way = Ground([from, leaving, arriving, to], 34);
        canvas.Fill(way, s_earth.Lighter(0.1f));
        for (var i = 7; i >= 0; i--)
        {
            var place = Ribbon.At(from, leaving, arriving, to, i * 0.125f + 0.1f);
            if (i < 2) TitleScenery.Walker(canvas, place.X + i * 5, place.Y, Size(place.Y) * 0.56f, lantern: true, staff: i == 0);
            canvas.Glow(place.X, place.Y - 4, 9, Palette.Flame, 0.9f);
            canvas.Glow(place.X, place.Y - 4, 2.6f, Palette.FlameHeart);
        }
    }

    /// <summary>A band that lies on the ground, so wide at the feet of whoever looks.</summary>
    static SKPath Ground(SKPoint[] way, float width)
    {
        var flat = SKMatrix.CreateScale(1, Flatness);
        var raised = Array.ConvertAll(way, static point => new SKPoint(point.X, point.Y / Flatness));
        var band = Ribbon.Along(raised[0], raised[1], raised[2], raised[3], t => width * Size(Ribbon.At(way[0], way[1], way[2], way[3], t).Y));
        band.Transform(in flat);
        return band;
    }

    static void Meadow(SKCanvas canvas, Random random)
    {
        using var meadow = SKPath.ParseSvgPathData("M-640 52 C-400 60 -200 70 0 65 C200 70 400 62 640 50 V340 H-640 Z");
        canvas.Fill(meadow, Brush.Down(new(0, 50, 0, 260), new(0x50, 0x68, 0x90), new(0x28, 0x38, 0x5c), new(0x10, 0x16, 0x30)));
        using var earth = Brush.Joined(s_ways.Select(static way => Ground(way, 92)));
        canvas.Save();
        canvas.ClipPath(meadow, antialias: true);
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
                var (x, y) = ((random.NextSingle() - 0.5f) * 800, 66 + MathF.Pow(random.NextSingle(), 1.6f) * 150);
                var half = Size(y) * (1 + random.NextSingle() * 2.4f);
                if (earth.Contains(x, y)) builder.AddOval(new(x - half, y - half * 0.5f, x + half, y + half * 0.5f));
            }

            using var pebbles = builder.Detach();
            canvas.Fill(pebbles, color.WithAlpha(170));
        }
    }

    static void Grass(SKCanvas canvas, Random random, SKPath earth)
    {
        var places = Enumerable.Range(0, 620).Select(_ => new SKPoint((random.NextSingle() - 0.5f) * 860, 70 + MathF.Pow(random.NextSingle(), 1.5f) * 150)).Where(place => !earth.Contains(place.X, place.Y));
        // The roads' edges aren't mown.
        foreach (var (x, y) in places.Concat(earth.Points).OrderBy(static place => place.Y).Select(static place => (place.X, place.Y)))
        {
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
            var (foot, lean, tall) = (x + i * size * 0.18f, (i - 0.7f + random.NextSingle() * 0.5f) * size * 0.5f, size * (0.6f + random.NextSingle() * 0.7f));
            builder.AddPoly([new(foot - size * 0.07f, y), new(foot + lean * 0.3f - size * 0.05f, y - tall * 0.6f), new(foot + lean, y - tall), new(foot + lean * 0.3f + size * 0.08f, y - tall * 0.5f), new(foot + size * 0.07f, y)], true);
        }

        using var tuft = builder.Detach();
        canvas.Fill(tuft, color);
    }

    /// <summary>Six of them, and seven bowls.</summary>
    static void Statues(SKCanvas canvas)
    {
        Shape(canvas, "M112 88 H322 L336 106 H108 Z", new(0x98, 0x88, 0xa4), new(0x60, 0x50, 0x74), 2);
        Shape(canvas, "M108 106 H336 V113 H110 Z", new(0x60, 0x50, 0x74), new(0x38, 0x30, 0x54), 2);
        for (var i = 0; i < 6; i++) Statue(canvas, i, 136 + i * 32, 93 + i * 2.4f);
        for (var i = 0; i < 7; i++) MenuPlaces.At(canvas, 136 + i * 32, 97 + i * 2.4f, Size(97 + i * 2.4f), static bowl =>
        {
            bowl.Glow(0, -5, 22, Palette.Flame, 0.8f);
            Shape(bowl, "M-6 -3 H6 C5 3 -5 3 -6 -3 Z", new(0xd8, 0xc8, 0xc8), new(0x70, 0x60, 0x80), 1);
            Shape(bowl, "M0 -11 C4 -6 3 -3 0 -3 C-3 -3 -4 -6 0 -11 Z", Palette.FlameHeart, Palette.Flame, 0);
        });
    }

    static void Statue(SKCanvas canvas, int i, float x, float y)
    {
        SKColor[] wool = [new(0xe8, 0x50, 0x50), new(0xe0, 0x64, 0x44), new(0xd0, 0x40, 0x58)];
        var (red, tall) = (wool[i % 3], 1 + i * 5 % 3 * 0.09f);
        canvas.Save();
        canvas.Place(x, y, i * 7 % 5 - 2, Size(y));
        canvas.Scale(1.1f, 1.1f * tall);
        Line(canvas, "M-20 1 H20", 5, s_edge.WithAlpha(120), 2);
        Shape(canvas, "M-15 0 C-17 -20 -14 -30 -8 -33 H8 C14 -30 17 -20 15 0 Z", new(0xb0, 0xa8, 0xc0), new(0x5c, 0x50, 0x74), 1.6f);
        Shape(canvas, "M-11 -40 a11 12 0 1 1 22 0 a11 12 0 1 1 -22 0 Z", new(0xc8, 0xc0, 0xd0), new(0x80, 0x74, 0x94), 1.6f);
        Line(canvas, "M-6 -39 q2 2 4 0 M2 -39 q2 2 4 0 M-2 -33 q2 1.4 4 0", 1, s_edge);
        Shape(canvas, "M-12 -43 C-12 -58 12 -58 12 -43 C6 -46 -6 -46 -12 -43 Z", red, red.Darker(0.4f), 1.4f);
        Shape(canvas, "M-9 -30 H9 L12 -14 C6 -9 -6 -9 -12 -14 Z", red, red.Darker(0.4f), 1.4f);
        canvas.Restore();
        if (i % 2 == 1) Pinwheel(canvas, x + 17, y - 3, Size(y), i);
    }

    static void Pinwheel(SKCanvas canvas, float x, float y, float size, int i)
    {
        canvas.Save();
        canvas.Place(x, y, 4, size);
        Line(canvas, "M0 4 V-62", 1.6f, new(0xc8, 0xa0, 0x90));
        canvas.Translate(0, -62);
        canvas.RotateDegrees(i * 23);
        SKColor[] paper = [new(0xff, 0xd0, 0x60), new(0xf8, 0x78, 0x78), new(0x80, 0xc8, 0xf0), SKColors.White];
        foreach (var color in paper)
        {
            Shape(canvas, "M0 0 L0 -14 C8 -14 11 -8 8 -3 Z", color, color.Darker(0.25f), 0.9f);
            canvas.RotateDegrees(90);
        }

        canvas.Restore();
    }

    static void Signpost(SKCanvas canvas, Random random)
    {
        FlatGlow(canvas, s_post.X, s_post.Y + 4, 30, 0.2f, s_edge, 1);
        Shape(canvas, "M58 -176 L66 -182 L74 -176 L76 102 H56 Z", new(0xc0, 0x98, 0x94), new(0x60, 0x44, 0x58), 2.4f);
        Line(canvas, "M62 -170 L61 96 M70 -168 L71 96 M66 -140 V-20 M67 10 V80", 1, new(0x50, 0x38, 0x50, 0xa0));
        foreach (var (y, length, lean) in new[] { (-152f, 94f, -3f), (-125, -104, 4), (-97, 82, 5), (-66, 62, 24) }) Board(canvas, random, y, length, lean);
    }

    /// <summary>Washed white by the rain, with nothing on it.</summary>
    static void Board(SKCanvas canvas, Random random, float y, float length, float lean)
    {
        canvas.Save();
        canvas.Place(s_post.X, y, lean);
        canvas.Scale(MathF.Sign(length), 1);
        var end = MathF.Abs(length);
        Shape(canvas, Invariant($"M-22 -10 L-20 -5 L-23 2 L-20 14 H{end - 12} L{end} 3 L{end - 12} -8 Z"), new(0x90, 0x84, 0xa8), new(0x60, 0x54, 0x80), 2.4f);
        Shape(canvas, Invariant($"M-22 -11 L-20 -5 L-23 2 L-20 11 H{end - 12} L{end} 0 L{end - 12} -11 Z"), SKColors.White, new(0xc4, 0xbc, 0xdc), 1);
        var grain = "";
        for (var i = 0; i < 7; i++) grain += Invariant($"M{-16 + random.NextSingle() * (end - 26)} {-8 + random.Next(16)} h{8 + random.Next(16)} ");
        Line(canvas, grain, 0.8f, new(0x9c, 0x94, 0xc0, 0xa0));
        foreach (var nail in new[] { -6, 6 })
        {
            using var head = Brush.Circle(nail, -5, 1.7f);
            canvas.Fill(head, s_edge);
        }

        canvas.Restore();
    }

    /// <summary>Those that have legs go first. One has a rest.</summary>
    static void Letters(SKCanvas canvas)
    {
        using var font = new SKFont(Writing.Face, 15) { Embolden = true };
        using var moonlit = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.4f, StrokeJoin = SKStrokeJoin.Round, Color = new(0xe4, 0xdc, 0xf4, 0xb0) };
        using var ink = new SKPaint { IsAntialias = true, Color = s_edge };
        foreach (var (letter, x, y, lean) in new[] { ("六", 40f, 105f, -10f), ("元", 17, 99, 8), ("光", -2, 91, -8), ("見", -9, 80, 6), ("先", -17, 71, -8), ("休", 126, -164, 5) })
        {
            canvas.Save();
            canvas.Place(x, y, lean, MathF.Min(MathF.Abs(Size(y)), 1.2f));
            canvas.DrawText(letter, 0, 0, SKTextAlign.Center, font, moonlit);
            canvas.DrawText(letter, 0, 0, SKTextAlign.Center, font, ink);
            canvas.Restore();
        }
    }

    static void Pine(SKCanvas canvas, Random random)
    {
        OldTree.Paint(canvas, random, s_boughs, [new(0x50, 0x40, 0x6c), new(0x74, 0x50, 0x68), new(0xa8, 0x68, 0x5c)], new(0xf4, 0xb8, 0x9c), side: 1, rim: 3);
        foreach (var (x, y, width) in s_pads) Pad(canvas, random, x, y, width);
    }

    static void Pad(SKCanvas canvas, Random random, float x, float y, float width)
    {
        var seed = random.Next();
        foreach (var (down, spread, edge, color) in new[] { (7f, 1f, 1.8f, s_edge), (7, 1, 0, new(0x14, 0x28, 0x44)), (0, 0.94f, 0, new(0x24, 0x4c, 0x60)), (-7, 0.8f, 0, new(0x58, 0x8c, 0x8c)) })
        {
            // The dark edge lies round the same needles as the lowest layer.
            var chance = new Random(seed + (int)down);
            using var tufts = new SKPathBuilder();
            for (var i = 0; i < width * 0.24f; i++)
            {
                var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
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
            var (sin, cos) = MathF.SinCos(MathF.PI * (1.05f + 0.9f * i / (rim.Length - 1)));
            var reach = i % 2 == 1 ? size * (0.8f + random.NextSingle() * 0.3f) : size * 0.4f;
            rim[i] = new(x + cos * reach, y + sin * reach);
        }

        path.AddPoly(rim, true);
    }

    /// <summary>Whoever sets out hangs something up, to find it when they come back.</summary>
    static void Gifts(SKCanvas canvas)
    {
        SKPoint from = new(-100, -78), to = new(60, -72);
        Line(canvas, Invariant($"M{from.X} {from.Y} Q-20 -34 {to.X} {to.Y}"), 3.4f, s_edge);
        Line(canvas, Invariant($"M{from.X} {from.Y} Q-20 -34 {to.X} {to.Y}"), 1.8f, new(0xe0, 0xb8, 0x90));
        Action<SKCanvas>[] gifts = [Doll, Plaque, Bell, Sandals, Lamp, Plaque, Doll];
        for (var i = 0; i < gifts.Length; i++)
        {
            var t = (i + 0.8f) / (gifts.Length + 0.6f);
            var (x, y) = (from.X * (1 - t) * (1 - t) - 40 * t * (1 - t) + to.X * t * t, from.Y * (1 - t) * (1 - t) - 68 * t * (1 - t) + to.Y * t * t);
            canvas.Save();
            canvas.Place(x, y, 6 + i % 3 * 3, 0.9f);
            Line(canvas, "M0 0 V10", 1.2f, new(0xe0, 0xb8, 0x90));
            canvas.Translate(0, 9);
            gifts[i](canvas);
            canvas.Restore();
        }

        // Somebody has hung up a dishcloth.
        canvas.Save();
        canvas.Place(-140, -143, -4);
        Shape(canvas, "M-20 0 C-10 3 10 3 20 0 C22 14 26 26 20 40 C10 34 0 44 -10 38 C-16 36 -22 40 -24 38 C-18 24 -22 12 -20 0 Z", SKColors.White, new(0xb8, 0xb4, 0xd8), 1.8f);
        Line(canvas, "M-21 28 C-10 32 0 34 22 30 M-21 32 C-10 36 0 38 22 34 M-14 2 C-13 14 -18 26 -16 37 M12 2 C14 14 18 24 14 37", 1.8f, new(0x50, 0x78, 0xd0, 0xc0));
        canvas.Restore();
    }

    static void Doll(SKCanvas canvas)
    {
        Shape(canvas, "M-4 10 C-6 18 -12 24 -11 28 C-6 26 -3 30 0 27 C4 30 7 26 11 28 C12 24 6 18 4 10 Z", SKColors.White, new(0xb8, 0xb0, 0xd8), 1.4f);
        Shape(canvas, "M-7 5 a7 7 0 1 1 14 0 a7 7 0 1 1 -14 0 Z", SKColors.White, new(0xe0, 0xd8, 0xec), 1.4f);
        Line(canvas, "M-3 4 v1 M3 4 v1 M-2 8 q2 1.6 4 0", 1.3f, s_edge);
        Line(canvas, "M-5 11 H5", 2, new(0xe0, 0x58, 0x58));
    }

    static void Plaque(SKCanvas canvas)
    {
        Shape(canvas, "M0 -2 L13 5 V21 H-13 V5 Z", new(0xf0, 0xc4, 0x88), new(0xb0, 0x78, 0x58), 1.6f);
        Shape(canvas, "M0 6 C5 11 5 17 0 17 C-5 17 -5 11 0 6 Z", new(0xe8, 0x60, 0x48), new(0xb8, 0x38, 0x40), 0);
    }

    static void Bell(SKCanvas canvas)
    {
        Shape(canvas, "M-9 11 C-10 -3 10 -3 9 11 C5 14 -5 14 -9 11 Z", new(0xd0, 0xf0, 0xff), new(0x70, 0xa0, 0xd8), 1.4f);
        Line(canvas, "M0 10 V18", 1, s_edge);
        Shape(canvas, "M-4 18 H4 L6 34 H-2 Z", new(0xff, 0xe0, 0xa0), new(0xe0, 0x90, 0x70), 1.2f);
    }

    static void Sandals(SKCanvas canvas)
    {
        Shape(canvas, "M-10 4 C-10 -2 -1 -2 -1 4 C0 12 0 20 -2 24 C-4 27 -8 27 -9 24 C-11 18 -10 10 -10 4 Z M2 6 C2 0 11 0 11 6 C12 14 11 20 10 25 C8 28 4 28 3 25 C1 20 2 12 2 6 Z", new(0xf0, 0xd0, 0x88), new(0xb0, 0x80, 0x58), 1.5f);
        Line(canvas, "M-9 12 L-5 4 L-2 12 M3 14 L6 6 L10 14", 1.6f, new(0xd0, 0x50, 0x50));
    }

    static void Lamp(SKCanvas canvas) => CampScenery.Lantern(canvas, 0, -4, 0.6f);

    static void Kettle(SKCanvas canvas) => MenuPlaces.At(canvas, s_fire.X, s_fire.Y, Size(s_fire.Y), static hearth =>
    {
        Line(hearth, "M-30 6 L3 -66 M30 6 L-3 -66 M6 -2 L0 -66", 4.4f, s_edge);
        Line(hearth, "M-30 6 L3 -66 M30 6 L-3 -66 M6 -2 L0 -66", 2.4f, new(0xb0, 0x78, 0x60));
        MenuPlaces.At(hearth, 0, 0, 0.34f, static fire => CampScenery.Fire(fire, 0, 0));
        Line(hearth, "M0 -62 V-48 M-9 -34 C-9 -50 9 -50 9 -34", 1.6f, s_edge);
        Shape(hearth, "M-13 -32 C-13 -40 13 -40 13 -32 C16 -22 8 -16 0 -16 C-8 -16 -16 -22 -13 -32 Z M12 -30 L22 -36 L20 -30 L13 -24 Z", new(0x60, 0x58, 0x78), new(0x30, 0x20, 0x30), 1.6f);
        Line(hearth, "M23 -38 c8 -8 -4 -14 4 -24 c6 -8 -2 -12 2 -18", 4, new(0xff, 0xf0, 0xe8, 0x70), 2);
    });

    static void Near(SKCanvas canvas, Random random)
    {
        Milestone(canvas);
        foreach (var (x, y) in new[] { (-372f, 200f), (-340, 206), (-318, 196), (-282, 208), (218, 208), (244, 199), (272, 206), (296, 199), (386, 206) }) Lily(canvas, random, x, y, 1.5f);
        foreach (var (x, y) in new[] { (120f, 103f), (322, 112), (338, 108), (-216, 116), (-232, 122), (-184, 126), (106, 101) }) Lily(canvas, random, x, y, Size(y) * 0.7f);
    }

    /// <summary>Even what was cut into it has gone.</summary>
    static void Milestone(SKCanvas canvas)
    {
        using var stone = SKPath.ParseSvgPathData("M304 230 L308 136 C310 112 322 102 340 100 C352 96 372 104 376 122 L384 230 Z");
        canvas.Form(stone, new SKColor(0x90, 0x88, 0xb0), 16, 5);
        canvas.FillBeyond(stone, new(3, 1.4f), new(0xf0, 0xc0, 0xa8));
        Shape(canvas, "M324 138 C326 124 356 124 358 138 L362 230 H320 Z", new(0x68, 0x5c, 0x88), new(0x90, 0x84, 0xa8), 2);
        Line(canvas, "M314 150 l6 8 l-4 9 M368 140 l-5 12 l7 10 l-3 12", 1.6f, s_edge.WithAlpha(170));
        Shape(canvas, "M312 122 C318 100 330 98 340 98 C354 94 370 102 375 118 C368 116 366 122 360 117 C354 112 350 120 344 114 C336 110 334 120 328 116 C322 114 318 124 312 122 Z", new(0x78, 0xa8, 0x84), new(0x38, 0x60, 0x68), 1.6f);
    }

    /// <summary>They grow where one takes leave of somebody.</summary>
    static void Lily(SKCanvas canvas, Random random, float x, float y, float size)
    {
        canvas.Save();
        canvas.Place(x, y, random.Next(-10, 2), size);
        Line(canvas, "M0 4 C1 -12 -1 -24 0 -36", 1.8f, new(0x4c, 0x80, 0x70));
        var (petals, threads) = ("", "");
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.9f + i * 0.1f));
            // They bend back to where they come from.
            petals += Invariant($"M0 -36 C{cos * 7} {-36 + sin * 9} {cos * 15} {-38 + sin * 15} {cos * 13} {-34 + sin * 8} ");
            threads += Invariant($"M0 -36 Q{cos * 18} {-34 + sin * 12} {cos * 19} {-40 + sin * 20} ");
        }

        Line(canvas, threads, 0.8f, new(0xff, 0x90, 0x80));
        Line(canvas, petals, 2.6f, new(0x90, 0x1c, 0x3c));
        Line(canvas, petals, 1.5f, new(0xf0, 0x48, 0x50));
        canvas.Restore();
    }
}
