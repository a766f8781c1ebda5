using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where home ends. Shut, the gate keeps the night out and all light in; open, it frames the whole journey: the road, the
/// lighthouse by the sea, and the lights that climb 雲嶺.
/// </summary>
static class VillageGate
{
    const float Horizon = 20;
    const float Sill = 74;

    // Who lives by the gate, from far to near, and which of their windows one sees.
    static readonly (float X, float Near, int[] Windows)[] s_houses = [(-226, 1.26f, [22]), (232, 1.3f, [-50, 22]), (-186, 2.3f, [22])];

    static readonly SKColor s_edge = new(0x14, 0x0e, 0x22);
    static readonly SKColor s_wood = new(0xb8, 0x80, 0x64);
    static readonly SKColor s_straw = new(0xd0, 0xac, 0x7c);
    static readonly SKColor s_stone = new(0xa8, 0xa0, 0xb0);
    static readonly SKColor s_moss = new(0x78, 0xa0, 0x60);
    static readonly SKColor s_paper = new(0xf8, 0xec, 0xd8);

    public static Action<SKCanvas> Open { get; } = Once(static canvas => Paint(canvas, isOpen: true));

    public static Action<SKCanvas> Shut { get; } = Once(static canvas => Paint(canvas, isOpen: false));

    static void Paint(SKCanvas canvas, bool isOpen)
    {
        Sky(canvas, new(0x06, 0x0a, 0x28), new(0x14, 0x1c, 0x54), new(0x48, 0x40, 0x90), new(0xc0, 0x80, 0xa0), new(0xc0, 0x80, 0xa0));
        Stars(canvas, 31, 0);
        TitleScenery.Moon(canvas, -226, -152, 22);
        Journey(canvas);
        canvas.SaveLayer();
        foreach (var side in new[] { -1, 1 }) Wall(canvas, side);
        Yard(canvas);
        if (isOpen) Leaves(canvas);
        else Doors(canvas);
        Frame(canvas);
        for (var i = 0; i < s_houses.Length; i++)
        {
            var (x, near, _) = s_houses[i];
            var place = At(x, near);
            MenuPlaces.At(canvas, place.X, place.Y, near, house => House(house, i));
        }

        Charms(canvas, isOpen);
        Guardians(canvas);
        Rack(canvas);
        Light(canvas, isOpen);
        canvas.Restore();
        Lanterns(canvas, isOpen);
        DarkEdges(canvas, s_edge, 470);
    }

    /// <summary>What one sees from the sill: as far as 雲嶺.</summary>
    static void Journey(SKCanvas canvas)
    {
        var mist = new SKColor(0xc8, 0x94, 0xb8);
        foreach (var (x, top, half) in new[] { (-210f, -50f, 130f), (-390, -80, 170), (-62, -8, 60), (310, -48, 150), (470, -90, 170), (96, -14, 60) })
            Shape(canvas, Invariant($"M{x} {top} L{x - half * 0.3f} {top + 22} L{x - half} 30 H{x + half} L{x + half * 0.4f} {top + 24} L{x + half * 0.16f} {top + 12} Z"), new(0x54, 0x50, 0xa0), mist, 0);
        Shape(canvas, "M22 -46 L12 -32 L-2 -26 L-14 -8 L-26 -4 L-62 26 H120 L70 2 L58 -2 L42 -26 L34 -30 Z", new(0x50, 0x4c, 0xa4), mist, 0);
        Shape(canvas, "M22 -46 L34 -30 L42 -26 L58 -2 L70 2 L120 26 H60 L44 4 L34 0 L36 -14 L26 -22 L29 -34 Z", new(0xd0, 0xc4, 0xf8), mist, 0);
        for (var i = 0; i < 20; i++)
        {
            var (x, y) = (23 + MathF.Sin(i * 0.8f) * (15 - i * 0.7f), 18 - i * 3.2f);
            canvas.Glow(x, y, 5, Palette.Flame, 0.9f);
            using var light = Brush.Circle(x, y, 0.9f);
            canvas.Fill(light, Palette.FlameHeart);
        }

        FlatGlow(canvas, 30, -10, 70, 0.1f, SKColors.White, 0.5f);
        Shape(canvas, "M-200 15 H-16 L-30 32 H-200 Z", new(0xf0, 0xc0, 0xc8), new(0x68, 0x70, 0xb8), 0);
        Line(canvas, "M-56 14 L-200 -10 M-56 14 L0 9", 2.4f, Palette.FlameHeart.WithAlpha(150), 1);
        Shape(canvas, "M-58 24 L-57 12 H-55 L-54 24 Z", SKColors.White, new(0x88, 0x80, 0xb0), 0.5f);
        canvas.Glow(-56, 13, 14, Palette.FlameHeart);
        Ground(canvas, 25, 1.4f, 6, new(0x68, 0x64, 0xa4), new(0x2c, 0x38, 0x60));
        var random = new Random(3);
        foreach (var (from, to, y, size) in new[] { (26f, 110f, 30f, 0.07f), (-110, -34, 31, 0.06f), (44, 120, 42, 0.12f), (-120, -50, 46, 0.13f) })
            CampScenery.Trees(canvas, random, 12, y, size, Palette.Mix(new(0x48, 0x50, 0x90), new(0x24, 0x34, 0x5c), size * 7), from, to);
        Road(canvas);
    }

    static void Road(SKCanvas canvas)
    {
        static (float X, float Y, float Half) Way(float far)
        {
            var near = MathF.Pow(1 - far, 1.8f);
            return (20 * far + 34 * MathF.Sin(far * 8.5f) * (0.12f + near) * MathF.Min(1, far * 4), 24 + near * 54, 0.7f + near * 62);
        }

        var bends = Enumerable.Range(0, 41).Select(static i => Way(i / 40f)).ToArray();
        using var road = Brush.Polygon([.. bends.Select(static bend => new SKPoint(bend.X - bend.Half, bend.Y)), .. bends.Reverse().Select(static bend => new SKPoint(bend.X + bend.Half, bend.Y))]);
        canvas.Fill(road, Brush.Down(road.Bounds, new(0xff, 0xdc, 0xd8), new(0xb0, 0xa0, 0xd0), new(0x90, 0x84, 0xb8)));
        for (var i = 9; i >= 1; i--)
        {
            var (x, y, half) = Way(i * 0.09f);
            foreach (var side in new[] { -1, 1 }) StoryPlaces.StoneLamp(canvas, x + side * (half + 2), y, 0.02f + half * 0.009f);
        }
    }

    /// <summary>A place on the ground. At 1 it is as near as the gate, and things are twice as large at 2.</summary>
    static SKPoint At(float x, float near) => new(x * near, Horizon + (Sill - Horizon) * near);

    /// <summary>Stones with moss, and tiles on top. It comes nearer towards the edges, as if it held whoever stands here.</summary>
    static void Wall(SKCanvas canvas, int side)
    {
        var random = new Random(side + 5);
        for (var x = 112f; x < 420;)
        {
            var size = 1 + (x - 110) * 0.0012f;
            var foot = At(x, size);
            canvas.Save();
            canvas.Translate(side * foot.X, foot.Y);
            canvas.Scale(side * size, size);
            Shape(canvas, "M-2 2 V-92 H18 V2 Z", s_edge.Lighter(0.1f), s_edge, 0);
            for (var row = 0; row < 7; row++)
            {
                var (left, wide, tone) = (random.Next(-4, 3), 13 + random.Next(7), Palette.Mix(s_stone, s_moss, row < 6 ? 0 : 0.3f).Darker(random.NextSingle() * 0.3f));
                Shape(canvas, Invariant($"M{left} {-row * 10} C{left - 3} {-row * 10 - 11} {left + 2} {-row * 10 - 11} {left + wide * 0.5f} {-row * 10 - 11} C{left + wide + 3} {-row * 10 - 11} {left + wide + 1} {-row * 10 - 3} {left + wide - 1} {-row * 10} Z"), tone.Lighter(0.1f), tone.Darker(0.35f), 1);
                if (random.Next(4) == 0) Line(canvas, Invariant($"M{left + 2} {-row * 10 - 9} q5 -3 10 0 M{left + 4} {-row * 10 - 7} q3 -1 5 1"), 2.4f, s_moss);
            }

            Shape(canvas, "M-1 -70 H17 V-84 H-1 Z", s_paper, s_paper.Darker(0.2f), 0);
            Shape(canvas, "M-1 -82 L1 -96 H15 L17 -82 q-9 5 -18 0 Z", new(0x78, 0x7c, 0xa8), new(0x40, 0x40, 0x68), 1.2f);
            Line(canvas, "M8 -96 V-80", 1.6f, s_edge);
            canvas.Restore();
            x += 14.6f;
        }
    }

    /// <summary>Flagstones lead out. Grass grows where nobody walks.</summary>
    static void Yard(SKCanvas canvas)
    {
        var random = new Random(9);
        Shape(canvas, Invariant($"M-620 {Sill} H620 V330 H-620 Z"), new(0x88, 0x74, 0x6c), new(0x70, 0x60, 0x68), 0);
        for (var near = 0.98f; near < 4;)
        {
            var next = near * 1.14f + 0.03f;
            for (var x = -74f - random.Next(10); x < 66;)
            {
                var wide = 20 + random.Next(18);
                var tone = s_stone.Darker(random.NextSingle() * 0.22f);
                var (a, b, c, d) = (At(x + 1.6f, near + 0.02f), At(x + wide - 1, near + 0.02f), At(x + wide - 1 - random.Next(3), next - 0.02f), At(x + 1.6f + random.Next(3), next - 0.02f));
                Shape(canvas, Invariant($"M{a.X + 2} {a.Y} L{b.X - 2} {b.Y} Q{b.X} {b.Y} {(b.X + c.X) / 2} {(b.Y + c.Y) / 2} Q{c.X} {c.Y} {c.X - 5 * near} {c.Y} L{d.X + 5 * near} {d.Y} Q{d.X} {d.Y} {(a.X + d.X) / 2} {(a.Y + d.Y) / 2} Q{a.X} {a.Y} {a.X + 2} {a.Y} Z"), tone, tone.Darker(0.18f), 1.2f);
                x += wide;
            }

            near = next;
        }

        for (var i = 0; i < 170; i++)
        {
            var near = 1.04f + MathF.Pow(random.NextSingle(), 1.4f) * 2.4f;
            var place = At((random.Next(2) * 2 - 1) * (76 + random.NextSingle() * 200), near);
            Line(canvas, Invariant($"M{place.X - 2 * near} {place.Y} q0 {-3 * near} {-2 * near} {-5 * near} M{place.X} {place.Y} q0 {-4 * near} {near} {-7 * near} M{place.X + 2 * near} {place.Y} q0 {-3 * near} {3 * near} {-5 * near}"), 0.9f + near * 0.4f, s_moss.Darker(random.NextSingle() * 0.4f));
        }
    }

    static void House(SKCanvas canvas, int number)
    {
        Shape(canvas, "M-58 0 V-56 H58 V0 Z", s_paper.Darker(0.1f), s_paper.Darker(0.35f), 1.6f);
        Shape(canvas, "M-58 -2 H58 V-16 H-58 Z", s_wood, s_wood.Darker(0.4f), 1.2f);
        foreach (var x in new[] { -58, -22, 14, 52 }) Shape(canvas, Invariant($"M{x} 0 V-56 h6 V0 Z"), s_wood, s_wood.Darker(0.4f), 1.2f);
        Thatch(canvas, new(number), 0, -46, 84, 44, 50, 15);
    }

    static void Windows(SKCanvas canvas)
    {
        foreach (var (x, near, windows) in s_houses)
        {
            var place = At(x, near);
            MenuPlaces.At(canvas, place.X, place.Y, near, house =>
            {
                foreach (var left in windows)
                {
                    house.Glow(left + 14, -28, 70, Palette.Flame, 0.5f);
                    Shape(house, Invariant($"M{left} -18 V-40 h28 V-18 Z"), Palette.FlameHeart, Palette.Flame, 1.2f);
                    for (var bar = left + 4; bar < left + 28; bar += 4) Line(house, Invariant($"M{bar} -18 V-40"), 1, s_wood.Darker(0.6f));
                    Line(house, Invariant($"M{left} -29 h28"), 1, s_wood.Darker(0.6f));
                    FlatGlow(house, left + 14, 8, 60, 0.2f, Palette.Flame, 0.5f);
                }
            });
        }
    }

    static void Doors(SKCanvas canvas)
    {
        var random = new Random(2);
        for (var x = -105f; x < 100; x += 17.5f)
        {
            var tone = s_wood.Darker(random.NextSingle() * 0.2f);
            Shape(canvas, Invariant($"M{x} -66 h17.5 V{Sill} h-17.5 Z"), tone.Darker(0.1f), tone.Darker(0.35f), 1.4f);
            for (var i = 0; i < 3; i++) Line(canvas, Invariant($"M{x + 3 + i * 5} {random.Next(-60, 20)} v{20 + random.Next(30)}"), 0.9f, s_edge.WithAlpha(90));
        }

        SKColor iron = new(0x70, 0x68, 0x88);
        foreach (var y in new[] { -44, 6, 54 })
            foreach (var side in new[] { -1, 1 })
            {
                Shape(canvas, Invariant($"M{side * 104} {y} H{side * 36} L{side * 28} {y + 6} L{side * 36} {y + 12} H{side * 104} Z"), iron, iron.Darker(0.5f), 1.6f);
                for (var x = 42; x < 104; x += 14)
                {
                    using var stud = Brush.Circle(side * x, y + 6, 2.6f);
                    canvas.Fill(stud, iron.Lighter(0.5f));
                }
            }

        foreach (var x in new[] { -16, 16 })
        {
            using var ring = Brush.Circle(x, 30, 9);
            canvas.Stroke(ring, 5, s_edge);
            canvas.Stroke(ring, 2.6f, Palette.Brass.Lighter(0.3f));
        }
    }

    static void Leaves(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
            for (var plank = 0; plank < 4; plank++)
            {
                // They have swung out, away from us.
                var (from, to) = (1 - plank * 0.06f, 0.94f - plank * 0.06f);
                var (left, right) = (104 * from + plank, 104 * to + plank);
                Shape(canvas, Invariant($"M{side * left} {Horizon - 86 * from} L{side * right} {Horizon - 86 * to} V{Horizon + 54 * to} L{side * left} {Horizon + 54 * from} Z"), s_wood.Darker(0.3f), s_wood.Darker(0.5f), 1.4f);
            }
    }

    static void Frame(SKCanvas canvas)
    {
        var random = new Random(7);
        foreach (var side in new[] { -1, 1 })
        {
            Shape(canvas, Invariant($"M{side * 104} -90 H{side * 132} V{Sill} H{side * 104} Z"), s_wood.Lighter(0.1f), s_wood.Darker(0.2f), 2.4f);
            for (var i = 0; i < 6; i++) Line(canvas, Invariant($"M{side * (108 + i * 4)} {random.Next(-50, 10)} v{20 + random.Next(40)}"), 1, s_edge.WithAlpha(110));
            Shape(canvas, Invariant($"M{side * 98} {Sill - 8} H{side * 138} L{side * 142} {Sill + 8} H{side * 94} Z"), s_stone.Lighter(0.1f), s_stone.Darker(0.4f), 2);
            Shape(canvas, Invariant($"M{side * 103} -6 H{side * 133} v9 H{side * 103} Z"), new(0x70, 0x68, 0x88), new(0x30, 0x2c, 0x48), 1.6f);
        }

        for (var x = -222; x < 226; x += 12) Shape(canvas, Invariant($"M{x} -96 h6 v10 h-6 Z"), s_wood.Lighter(0.3f), s_wood.Darker(0.2f), 1);
        Shape(canvas, "M-204 -88 H204 L198 -64 H-198 Z", s_wood.Lighter(0.16f), s_wood.Darker(0.3f), 2.4f);
        Line(canvas, "M-180 -80 H-60 M-100 -74 H40 M20 -82 H150 M90 -72 H190", 1, s_edge.WithAlpha(120));
        Thatch(canvas, new(3), 0, -90, 246, 120, 66, 28);
        Shape(canvas, "M-24 -106 H24 L20 -62 H-20 Z", s_wood.Darker(0.4f), s_wood.Darker(0.6f), 2.4f);
        Shape(canvas, "M-19 -102 H19 L16 -66 H-16 Z", new(0x58, 0x3c, 0x50), new(0x38, 0x24, 0x38), 1.4f);
        using var crest = Symbols.Flame(SKRect.Create(-11, -99, 22, 30));
        canvas.Fill(crest, Brush.Down(crest.Bounds, Palette.BrassLight, Palette.Flame));
    }

    /// <summary>It hangs before the doors and shows the wind that comes in.</summary>
    static void Charms(SKCanvas canvas, bool isOpen)
    {
        const string way = "M-106 -62 C-60 -44 60 -44 106 -62";
        Rope(canvas, way, 9, s_edge, s_straw.Lighter(0.2f));
        foreach (var (x, y) in new[] { (-74f, -52f), (-32, -47), (32, -47), (74, -52) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            if (isOpen) canvas.Skew(x < 0 ? 0.5f : 0.7f, 0);
            Shape(canvas, "M-4 0 H4 L2 9 H9 L6 18 H13 L9 30 H2 L5 21 H-1 L2 12 H-5 Z", SKColors.White, s_paper.Darker(0.1f), 1.2f);
            canvas.Restore();
        }

        foreach (var x in new[] { -53, 0, 53 }) Shape(canvas, Invariant($"M{x - 2} -48 H{x + 2} L{x + 6 + (isOpen ? 9 : 0)} -24 H{x - 6 + (isOpen ? 9 : 0)} Z"), s_straw.Lighter(0.2f), s_straw.Darker(0.1f), 1.2f);
        foreach (var (x, y, lean) in isOpen ? new[] { (-118f, -34f, 3f), (118, -28, -2), (118, 18, 4), (58, 4, 38) } : [(-118, -34, 3), (118, -28, -2), (118, 18, 4), (0, -4, 1)])
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(lean);
            Shape(canvas, "M-8 -15 H8 V15 H-8 Z", SKColors.White, s_paper.Darker(0.06f), 1.4f);
            Line(canvas, "M0 -11 V10 M-4 -8 H4 M-4 -3 L4 -1 M-4 4 H4", 1.8f, s_edge);
            Shape(canvas, "M-5 6 H5 V13 H-5 Z", new(0xe0, 0x50, 0x40), new(0xe0, 0x50, 0x40), 0);
            canvas.Restore();
        }
    }

    /// <summary>Everybody knows six of them.</summary>
    static void Guardians(SKCanvas canvas)
    {
        for (var i = 0; i < 7; i++)
        {
            var place = At(133 + i * 10.5f, 1.1f + i % 2 * 0.02f);
            MenuPlaces.At(canvas, place.X, place.Y, 0.84f + i * 5 % 3 * 0.06f, static stone =>
            {
                Shape(stone, "M-6 0 C-8 -14 -6 -18 0 -18 C6 -18 8 -14 6 0 Z M-5 -20 C-6 -30 6 -30 5 -20 C4 -15 -4 -15 -5 -20 Z", s_stone.Lighter(0.2f), s_stone.Darker(0.3f), 1.2f);
                Shape(stone, "M-6 -17 H6 L4 -7 Q0 -5 -4 -7 Z", new(0xe8, 0x58, 0x48), new(0xa8, 0x34, 0x38), 1);
                Line(stone, "M-3 -22 q1 1 2 0 M1 -22 q1 1 2 0", 0.9f, s_edge);
            });
        }
    }

    /// <summary>Hats and staffs for whoever goes. They are lent.</summary>
    static void Rack(SKCanvas canvas)
    {
        var place = At(122, 2.5f);
        MenuPlaces.At(canvas, place.X, place.Y, 1.5f, static rack =>
        {
            Line(rack, "M-50 2 H60", 9, s_edge.WithAlpha(150), 4);
            for (var i = 0; i < 6; i++)
            {
                Line(rack, Invariant($"M{-40 + i * 16} 2 L{-34 + i * 15} {-92 - i * 7 % 16}"), 5, s_edge);
                Line(rack, Invariant($"M{-40 + i * 16} 2 L{-34 + i * 15} {-92 - i * 7 % 16}"), 3, i % 2 == 0 ? s_wood.Lighter(0.3f) : s_straw);
            }

            Shape(rack, "M-58 4 V-82 H-51 V4 Z M53 4 V-82 H60 V4 Z M-62 -66 H64 V-59 H-62 Z M-62 -22 H64 V-16 H-62 Z", s_wood, s_wood.Darker(0.4f), 1.6f);
            foreach (var (x, y) in new[] { (-28, -50), (14, -46), (44, -52) })
            {
                Shape(rack, Invariant($"M{x} {y - 12} C{x + 8} {y - 8} {x + 20} {y + 4} {x + 25} {y + 12} C{x + 10} {y + 19} {x - 10} {y + 19} {x - 25} {y + 12} C{x - 20} {y + 4} {x - 8} {y - 8} {x} {y - 12} Z"), s_straw.Lighter(0.35f), s_straw.Darker(0.2f), 1.6f);
                for (var i = -2; i < 3; i++) Line(rack, Invariant($"M{x + i * 1.5f} {y - 9} L{x + i * 9} {y + 15 - i * i * 0.8f}"), 0.9f, s_straw.Darker(0.5f));
            }
        });
    }

    /// <summary>A roof of reed, whose layers show where they are cut.</summary>
    /// <param name="y">Where its eaves end.</param>
    static void Thatch(SKCanvas canvas, Random random, float x, float y, float half, float ridge, float high, float thick)
    {
        // From −1 at the left to 1 at the right, and from the ridge down.
        SKPoint On(float aside, float down) => new(
            x + aside * (ridge + (half - ridge) * (0.66f * down + 0.34f * down * down)),
            y - thick - high * (1 - down) + high * 0.1f * aside * aside * down);
        var eave = Enumerable.Range(-12, 25).Select(i => On(i / 12f, 1)).ToArray();
        for (var layer = 4; layer >= 0; layer--)
        {
            var (low, tone) = (thick * (layer + 1) / 5, s_straw.Darker(0.12f + layer * 0.06f + layer % 2 * 0.16f));
            using var cut = Brush.Polygon([.. eave, .. eave.Reverse().Select(point => new SKPoint(x + (point.X - x) * (1 - layer * 0.01f), point.Y + low))]);
            canvas.Fill(cut, tone);
            canvas.Stroke(cut, 1, tone.Darker(0.4f));
        }

        var ends = "";
        for (var i = 0; i < half * 0.9f; i++)
        {
            var from = On(random.NextSingle() * 1.96f - 0.98f, 1);
            ends += Invariant($"M{from.X} {from.Y + random.NextSingle() * thick * 0.7f} v{thick * 0.16f}");
        }

        Line(canvas, ends, 1, s_straw.Darker(0.6f).WithAlpha(170));

        using var slope = Brush.Polygon([On(-1, 0), On(1, 0), On(1, 0.25f), On(1, 0.5f), On(1, 0.75f), .. eave.Reverse(), On(-1, 0.75f), On(-1, 0.5f), On(-1, 0.25f)]);
        canvas.Fill(slope, Brush.Down(slope.Bounds, s_straw.Darker(0.2f), s_straw));
        var (dark, light) = ("", "");
        for (var i = 0; i < half * 3; i++)
        {
            var (aside, down) = (random.NextSingle() * 2 - 1, random.NextSingle() * 0.86f);
            var (from, to) = (On(aside, down), On(aside, down + 0.14f));
            var reed = Invariant($"M{from.X} {from.Y} L{to.X} {to.Y}");
            if (i % 3 == 0) light += reed;
            else dark += reed;
        }

        Line(canvas, dark, 1, s_straw.Darker(0.55f).WithAlpha(150));
        Line(canvas, light, 1, s_straw.Lighter(0.4f).WithAlpha(170));
        canvas.Stroke(slope, 1.6f, s_edge);
        using var cap = Brush.Polygon(On(-1.04f, 0.1f), On(-1.02f, -0.1f), On(1.02f, -0.1f), On(1.04f, 0.1f));
        canvas.Fill(cap, s_wood.Darker(0.4f));
        canvas.Stroke(cap, 1.6f, s_edge);
        for (var i = -3; i < 4; i++)
        {
            var (top, foot) = (On(i / 3.2f, -0.2f), On(i / 3.2f, 0.2f));
            Line(canvas, Invariant($"M{top.X - high * 0.06f} {top.Y} L{foot.X + high * 0.06f} {foot.Y} M{top.X + high * 0.06f} {top.Y} L{foot.X - high * 0.06f} {foot.Y}"), high * 0.06f, s_edge);
            Line(canvas, Invariant($"M{top.X - high * 0.06f} {top.Y} L{foot.X + high * 0.06f} {foot.Y} M{top.X + high * 0.06f} {top.Y} L{foot.X - high * 0.06f} {foot.Y}"), high * 0.03f, s_straw.Lighter(0.1f));
        }
    }

    /// <summary>Shut in, everything is warm. Through the open gate the night's own light comes in.</summary>
    static void Light(SKCanvas canvas, bool isOpen)
    {
        SKColor[] colors = isOpen
            ? [new(0xd8, 0xc8, 0xf0), new(0xe0, 0xb0, 0xb0), new(0xc0, 0x88, 0x90), new(0x80, 0x68, 0x98), new(0x48, 0x48, 0x88)]
            : [new(0xff, 0xe8, 0xc0), new(0xff, 0xc8, 0x90), new(0xc0, 0x80, 0x88), new(0x64, 0x58, 0x98), new(0x38, 0x3c, 0x78)];
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(
                new(0, 0), 1, colors, [0, 0.3f, 0.56f, 0.8f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(430, 260).PostConcat(SKMatrix.CreateTranslation(0, 30))),
        };
        canvas.DrawRect(-600, -600, 1200, 1200, light);
    }

    static void Lanterns(SKCanvas canvas, bool isOpen)
    {
        Windows(canvas);
        foreach (var x in new[] { -156, 156 })
        {
            FlatGlow(canvas, x, Sill + 16, 130, 0.24f, Palette.Flame, 0.7f);
            CampScenery.Lantern(canvas, x, -64, 1.25f);
        }

        if (!isOpen)
        {
            // The night waits in the gap.
            Line(canvas, Invariant($"M0 -64 V{Sill}"), 1.2f, new(0x98, 0xa8, 0xff, 0xc0), 0.8f);
            return;
        }

        SKColor moon = new(0xa8, 0xb0, 0xff);
        using var beam = Brush.Polygon(new(-82, Sill), new(82, Sill), new(330, 330), new(-330, 330));
        canvas.Fill(beam, Brush.Down(new(0, Sill, 0, 210), moon.WithAlpha(150), moon.WithAlpha(0)), SKBlendMode.Screen);
        Line(canvas, Invariant($"M-104 -62 V{Sill} M104 -62 V{Sill} M-102 -63 H102"), 2, moon.Lighter(0.4f).WithAlpha(190), 0.8f);
    }
}
