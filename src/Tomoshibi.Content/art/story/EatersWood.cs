/*
 * Paints a dark wood round one source of light, the swollen belly of a beast that either sleeps or
 * sits up. PaintWood lays the layers from back to front and lends one seeded Random to those that
 * scatter things, so the layout repeats, and one draw more or less changes what later layers
 * scatter. s_heart ties the scene together: haze, shadows, bark, leaves and streams of light are
 * reckoned from it. Sleeper and Sitter share Back and Front, and Front fills the belly through
 * Town.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The wood where something sleeps that has eaten a town. All light is drawn to it: its belly shines like a paper lantern as large
/// as a hill.
/// </summary>
static class EatersWood
{
    static readonly SKColor s_edge = new(0x10, 0x08, 0x1c);
    static readonly SKColor s_gold = new(0xff, 0xb4, 0x58);
    static readonly SKColor s_glow = new(0x58, 0xf0, 0xd0);
    /// <summary>
    /// The middle of the light. It has to stand above s_fur, because static fields are set in the
    /// order of the text and s_fur already reads it.
    /// </summary>
    static readonly SKPoint s_heart = new(62, 14);
    static readonly Fur s_fur = LightEaterFur.Of(new(s_heart.X, s_heart.Y, 330, new(0xff, 0x9c, 0x70), 84)) with { Line = 3 };

    // Where they stand and how thick they are; the light itself stays free.
    static readonly (float X, float Foot, float Half)[] s_middle = [(-262, 88, 28), (-204, 84, 17), (226, 96, 25), (300, 84, 22)];
    /// <summary>
    /// The near pair frame the picture: the left trunk reaches in to -264, the right one begins at
    /// 302. Hollows has places on these trunks written as plain numbers, so they have to move
    /// together.
    /// </summary>
    static readonly (float X, float Foot, float Half)[] s_near = [(-356, 150, 92), (392, 156, 90)];

    // They run across the way.
    static readonly Bough[] s_roots =
    [
        new(new(-300, 140), new(-170, 112), new(-90, 172), new(66, 150), 24, 2), new(new(-120, 142), new(-70, 150), new(-60, 172), new(-10, 182), 12, 1.4f),
        new(new(330, 140), new(230, 122), new(196, 166), new(112, 172), 22, 2), new(new(222, 144), new(190, 140), new(170, 138), new(138, 144), 9, 1.4f),
    ];

    public static Action<SKCanvas> Paint { get; } = Once(static canvas => PaintWood(canvas, isAwake: false));

    /// <summary>A bowl of soup stands on a stone before the beast.</summary>
    public static Action<SKCanvas> WithSoup { get; } = Once(static canvas =>
    {
        // The whole wood comes first, so stone and bowl lie over it, dark edges included.
        Paint(canvas);
        Shade(canvas, 2, 90, 44, s_edge);
        Shape(canvas, "M-34 88 C-36 76 -18 72 2 72 C24 72 40 78 38 88 C30 98 -24 98 -34 88 Z", new(0xb0, 0x78, 0x70), new(0x48, 0x2c, 0x48), 1.8f);
        canvas.At(2, 81, 1.05f, static soup => Household.Soup(soup, isEaten: false));
    });

    /// <summary>It has got up, and its head is somewhere over the leaves.</summary>
    public static void PaintAwake(SKCanvas canvas) => PaintWood(canvas, isAwake: true);

    static void PaintWood(SKCanvas canvas, bool isAwake)
    {
        var random = new Random(5);
        Haze(canvas, random);
        Floor(canvas, random);
        // Both poses hand the generator to Front alone, and once, which keeps the trees, ferns and
        // leaves painted afterwards alike in both pictures.
        if (isAwake) Sitter(canvas, random);
        else Sleeper(canvas, random);
        foreach (var tree in s_middle) Tree(canvas, random, tree, new(0x2c, 0x1c, 0x48), new(0x58, 0x30, 0x50), new(0x90, 0x48, 0x4c));
        for (var x = 22f; x < 200; x += 8 + random.Next(22)) Foliage.Fern(canvas, (int)x, (x, 96 + random.Next(6), 0.26f + random.NextSingle() * 0.4f));
        canvas.Glow(s_heart.X, s_heart.Y + 20, 230, s_gold, 0.4f);
        OldTree.Paint(canvas, random, s_roots, [new(0x58, 0x30, 0x50), new(0x58, 0x30, 0x50), new(0x44, 0x28, 0x48)], s_gold, side: 1, rim: 1.6f);
        SpentLantern(canvas);
        foreach (var tree in s_near) Tree(canvas, random, tree, new(0x14, 0x18, 0x34), new(0x24, 0x20, 0x44), new(0x48, 0x2c, 0x48));
        // Only after the near trunks, since the faces lie on their bark and would be painted over.
        Hollows(canvas);
        Canopy(canvas, random);
        Undergrowth(canvas);
        // The streams end at 34 in the sleeping belly. Sitter's transform lifts the heart from 14
        // to about -98, hence -100 when it is awake.
        Drawn(canvas, random, isAwake ? -100 : s_heart.Y + 20);
        DarkEdges(canvas, s_edge);
    }

    /// <summary>The wood goes on behind, and the light stands between its trunks like smoke.</summary>
    static void Haze(SKCanvas canvas, Random random)
    {
        // The gradient ends at 520 but the rectangle goes farther out; Clamp carries the last dark
        // blue on to its corners.
        using (var light = new SKPaint { Shader = SKShader.CreateRadialGradient(s_heart, 520, [new(0xff, 0xe0, 0x98), new(0xf8, 0xa8, 0x60), new(0xa8, 0x50, 0x64), new(0x3c, 0x28, 0x5c), new(0x0c, 0x14, 0x2c)], [0, 0.3f, 0.52f, 0.78f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawRect(-620, -620, 1240, 1240, light);
        // Three rows, far to near, each 4 lower and 3 thicker to either side, so later rows
        // overlap earlier ones. The way to the next trunk is at least 32 even in the last row (44
        // - 12), so the loop moves on.
        for (var row = 0; row < 3; row++)
            for (var x = -420f + row * 17; x < 440; x += 44 + random.Next(40) - row * 6)
            {
                var (half, foot, lean) = (4 + row * 3f + random.Next(4), 52 + row * 4f, random.Next(-14, 14));
                // Full within 42 of the heart and gone at 462: a trunk at 272 is 210 away and gets
                // 1.1 - 0.5 = 0.6. The nearer rows take 0.14 and 0.28 off, so they stand darker
                // against the light.
                var haze = Math.Clamp(1.1f - MathF.Abs(x - s_heart.X) / 420, 0, 1);
                Shape(canvas, $"M{x - half * 0.6f + lean} -400 L{x - half} {foot - 20} L{x - half * 2.4f} {foot} H{x + half * 2.4f} L{x + half} {foot - 20} L{x + half * 0.6f + lean} -400 Z",
                    Palette.Mix(new(0x28, 0x20, 0x4c), new(0x90, 0x50, 0x68), haze - row * 0.14f), Palette.Mix(new(0x58, 0x30, 0x58), new(0xf0, 0x98, 0x60), haze - row * 0.14f), 0);
            }
    }

    /// <summary>As thick as a house.</summary>
    static void Tree(SKCanvas canvas, Random random, (float X, float Foot, float Half) place, params SKColor[] bark) =>
        OldTree.Stand(canvas, random, place, bark, s_gold, MathF.Sign(s_heart.X - place.X));

    /// <summary>
    /// The shadows have to come after FlatGlow to darken it, and the leaves lie on top of both.
    /// </summary>
    static void Floor(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-640 56 C-300 62 -100 56 0 58 C200 60 400 56 640 58 V340 H-640 Z", new(0xe8, 0x90, 0x58), new(0x14, 0x10, 0x2c), 0);
        FlatGlow(canvas, s_heart.X, 84, 300, 0.3f, s_gold, 0.9f);
        // The trunks' shadows point away from the light.
        foreach (var (x, foot, half) in s_middle)
        {
            // A shadow runs sideways by 1.6 times the trunk's distance from the heart, and towards
            // the viewer by six times the depth of its foot below 66. For the trunk at -262 with
            // its foot at 88 that is -518 and 132. A foot above 66 would throw it backwards.
            var (away, down) = ((x - s_heart.X) * 1.6f, (foot - 66) * 6);
            using var shadow = Brush.Polygon(new(x - half, foot), new(x + half, foot), new(x + half * 3 + away, foot + down), new(x - half * 3 + away, foot + down));
            canvas.Fill(shadow, s_edge.WithAlpha(100));
        }

        foreach (var color in new SKColor[] { new(0x50, 0x24, 0x40), new(0xc0, 0x58, 0x40), new(0xff, 0xc0, 0x70) })
        {
            // One path for each colour: leaves filled together don't add up where they overlap,
            // though the colour lets the ground through.
            using var builder = new SKPathBuilder();
            for (var i = 0; i < 90; i++)
            {
                // The power of 1.4 crowds the leaves towards 66, the far end of the floor. Their
                // size grows with y, from 1.3 at 66 to 8.3 at 206.
                var (x, y) = ((random.NextSingle() - 0.5f) * 760, 66 + MathF.Pow(random.NextSingle(), 1.4f) * 140);
                var size = (y - 40) * 0.05f;
                builder.MoveTo(x - size, y);
                builder.QuadTo(x, y - size * 0.9f, x + size, y - size * 0.2f);
                builder.QuadTo(x, y + size * 0.5f, x - size, y);
            }

            using var leaves = builder.Detach();
            canvas.Fill(leaves, color.WithAlpha(170));
        }
    }

    /// <summary>360 wide and 280 high; it lies at (62, 96).</summary>
    public static void Sleeper(SKCanvas canvas, Random random)
    {
        // The order hides the joins: the lamp at -134 has its foot at about -120, and the fur that
        // Front lays along the upper rim, at about -123 in the middle, hangs over it. The head
        // comes last and lies before the belly.
        Back(canvas);
        foreach (var (x, y, lean) in new[] { (32f, -134f, -9f), (104, -130, 6), (172, -98, 24) }) StreetLamp(canvas, x, y, lean);
        Front(canvas, random);
        Head(canvas);
    }

    /// <summary>Like a dog that was caught: both paws side by side.</summary>
    static void Sitter(SKCanvas canvas, Random random)
    {
        canvas.Save();
        // Body and belly are cut off at 0, where legs and hanging fur take over. Restore has to
        // come before those, or they would be cut as well.
        canvas.ClipRect(new(-620, -620, 620, 0));
        canvas.At(s_heart.X, -22, 1.36f, body =>
        {
            // Puts the body's point (62, 70) at (62, -22), with everything 1.36 times as large
            // round it. The belly's lowest point, 96, would land at about 13 and falls to the
            // clip.
            body.Translate(-s_heart.X, -70);
            Back(body);
            Front(body, random);
        });
        canvas.Restore();
        foreach (var side in new[] { -1, 1 })
            canvas.At(s_heart.X + side * 44, 92, 1, static leg =>
            {
                FlatGlow(leg, 0, 2, 60, 0.16f, s_edge, 1);
                s_fur.OnBall(leg, 0, -66, 36, 50, 26, 14, new(0, -1), 0.2f);
                leg.At(0, -4, 1.3f, LightEaterFur.Toes);
            });
        // What hangs down from under it.
        foreach (var (low, length) in new[] { (4f, 46f), (-10, 44), (-24, 40) })
            s_fur.Along(canvas, $"M{s_heart.X - 250} {low - 50} C{s_heart.X - 120} {low + 6} {s_heart.X + 120} {low + 6} {s_heart.X + 250} {low - 50}", new(length * 0.5f, length), new(length * -0.5f, length), 30, 27, (int)length);
    }

    static void Back(SKCanvas canvas)
    {
        canvas.Save();
        // Lets the round back end flat just below 96, where the belly touches the ground. When
        // Sitter calls, its own clip is the tighter one and decides.
        canvas.ClipRect(new(-620, -620, 620, 97));
        s_fur.OnBall(canvas, s_heart.X, 22, 176, 164, 44, 17, new(0, -0.2f));
        canvas.Restore();
    }

    static void Front(SKCanvas canvas, Random random)
    {
        using (var belly = Brush.Path("M-98 8 C-98 -60 -26 -114 62 -114 C150 -114 222 -60 222 8 C222 56 150 96 62 96 C-26 96 -98 56 -98 8 Z"))
        {
            // Its skin is thin as paper.
            canvas.Stroke(belly, 7, s_edge);
            // The brightest spot sits at 40, well below the belly's middle. Its lower edge is only
            // 56 away and stays bright, its top is 154 of 175 away and comes out nearly the
            // darkest red.
            canvas.Fill(belly, SKShader.CreateRadialGradient(new(s_heart.X, 40), 175, [Palette.FlameHeart, new(0xff, 0xd4, 0x78), new(0xf8, 0x98, 0x44), new(0xa8, 0x44, 0x44)], [0, 0.35f, 0.7f, 1], SKShaderTileMode.Clamp));
            // Town paints from -110 to 240, past the belly's sides at -98 and 222, so it needs
            // Within to hold it inside.
            canvas.Within(belly, town => Town(town, random));
        }

        // Fur hangs over the edge.
        s_fur.Along(canvas, "M-104 60 C-112 -184 236 -184 228 60", new(12, 30), new(-12, 30), 28, 17, 2);
    }

    /// <summary>Torn out with the street, and still alight.</summary>
    static void StreetLamp(SKCanvas canvas, float x, float y, float lean)
    {
        canvas.Save();
        canvas.Place(x, y, lean);
        // The same line twice, 4.4 dark and 2 light, leaves a rim of 1.2 on either side.
        Line(canvas, "M0 14 V-26 M-6 -22 H6", 4.4f, s_edge);
        Line(canvas, "M0 14 V-26 M-6 -22 H6", 2, new(0x90, 0x70, 0x90));
        canvas.Glow(0, -34, 40, Palette.Flame, 0.8f);
        Shape(canvas, "M-6 -26 L-8 -40 H8 L6 -26 Z", Palette.FlameHeart, Palette.Flame, 1.6f);
        Shape(canvas, "M-11 -40 L0 -49 L11 -40 Z", new(0x58, 0x48, 0x70), s_edge, 1.6f);
        canvas.Restore();
    }

    /// <summary>It has eaten too much, and lies on its paws beside its own belly.</summary>
    static void Head(SKCanvas canvas)
    {
        FlatGlow(canvas, -96, 102, 130, 0.12f, s_edge, 1);
        canvas.At(-96, 40, 0.9f, static head =>
        {
            LightEaterFur.SleepingHead(head, s_fur);
            LightEaterFur.SleepingFace(head, s_fur);
        });
        foreach (var x in new[] { -136, -50 }) canvas.At(x, 94, 1, LightEaterFur.Toes);
    }

    /// <summary>Its lights still burn.</summary>
    static void Town(SKCanvas canvas, Random random)
    {
        // Multiplies by the first colour and adds the second: black turns to (80, 34, 14) in hex
        // and white to (ff, f4, 84), so whatever colours the houses have come out as lamplight.
        using var warm = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0xff, 0xc0, 0x70), new(0x80, 0x34, 0x14)) };
        // The filter works on the layer as a whole when Restore puts it down. Goldfish and hoops
        // follow after that and keep their own colours.
        canvas.SaveLayer(new SKRect(-100, -120, 226, 100), warm);
        TitleHarbour.Lighthouse(canvas, 108, -62, 0.5f);
        // Back to front, each row 18 lower and a little larger. The ground bends up at the sides:
        // 172 from the middle a house stands about 10 higher.
        for (var row = 0; row < 4; row++)
            for (var x = -110f + row * 6; x < 240; x += 24 + random.Next(10)) FarTown.House(canvas, random, x, 28 + row * 18 - MathF.Abs(x - 62) * 0.06f, 0.8f + row * 0.16f);
        canvas.Restore();
        // A goldfish lamp, among the town's lights in its belly.
        canvas.Glow(30, 44, 22, new(0xff, 0x60, 0x40), 0.9f);
        Shape(canvas, "M22 44 C26 36 34 36 38 42 L46 37 L44 44 L46 51 L38 46 C34 52 26 52 22 44 Z", new(0xff, 0x80, 0x58), new(0xe0, 0x30, 0x30), 1);
        // Hoops, as in any lantern.
        for (var i = 0; i < 13; i++)
        {
            // The hoops bend as if round a ball. The eighth, at 8, is straight; the first has its
            // ends at -87 and arches up to about -124, the last sags from 76 to 102.
            var (y, bend) = (-104 + i * 16, (i - 7) * 8);
            Line(canvas, $"M-110 {y - bend * 0.3f} Q62 {y + bend} 234 {y - bend * 0.3f}", 1.3f, new(0xa8, 0x4c, 0x34, 0xa0));
        }
    }

    /// <summary>Dropped by whoever came before.</summary>
    static void SpentLantern(SKCanvas canvas)
    {
        canvas.Save();
        // Turned by 80 it lies almost flat; the shapes below are given as for an upright lantern.
        canvas.Place(64, 128, 80);
        Line(canvas, "M12 -36 V0", 8, s_edge.WithAlpha(120), 3);
        Wayside.HandLantern(canvas, new(0xb0, 0x98, 0xa0), new(0x64, 0x50, 0x6c), new(0x78, 0x50, 0x50));
        Shape(canvas, "M-6 -26 L0 -20 L4 -25 L6 -14 L1 -10 L-5 -15 Z", s_edge, s_edge, 0);
        canvas.Restore();
    }

    /// <summary>Hollows in the bark that look like faces. Some have eyes in them.</summary>
    static void Hollows(SKCanvas canvas)
    {
        // The last number says how many fireflies look out as eyes; 0 leaves the hollow empty.
        foreach (var (x, y, turn, size, eyes) in new[] { (-340f, -46f, -14f, 0.8f, 1), (-304, -52, 12, 0.9f, 1), (-320, 4, 3, 1.4f, 0), (340, -40, 80, 1.3f, 2) })
        {
            canvas.Save();
            canvas.Place(x, y, turn, size);
            // From the outermost ring inward with alpha 80, 120 and 160, so the wrinkles fade into
            // the bark.
            for (var ring = 3; ring > 0; ring--) Line(canvas, $"M{-17 - ring * 4} 2 C{-10 - ring * 3} {-14 - ring * 4} {12 + ring * 3} {-14 - ring * 4} {18 + ring * 4} 0 C{10 + ring * 3} {12 + ring * 3} {-10 - ring * 3} {14 + ring * 3} {-17 - ring * 4} 2 Z", 1.6f, s_edge.WithAlpha((byte)(200 - ring * 40)));
            Shape(canvas, "M-17 2 C-10 -14 12 -14 18 0 C10 12 -10 14 -17 2 Z", new(0x5c, 0x44, 0x68), new(0x38, 0x28, 0x48), 2);
            Shape(canvas, "M-13 2 C-7 -10 9 -10 14 0 C7 9 -7 10 -13 2 Z", s_edge, new(0x08, 0x04, 0x10), 0);
            for (var i = 0; i < eyes; i++) Wayside.Firefly(canvas, i * 7 - 1, i * 3, 1.8f);
            canvas.Restore();
        }
    }

    /// <summary>Leaves and moss leave an arch free before the light.</summary>
    static void Canopy(SKCanvas canvas, Random random)
    {
        using var moss = new SKPathBuilder();
        for (var i = 0; i < 220; i++)
        {
            var x = (random.NextSingle() - 0.5f) * 800;
            // The cube keeps most strands short: a draw of 0.5 adds 11 to the length, where 1
            // would add 90. Their tops, 20 above the arch, vanish under the leaves, whose edge is
            // 8 above it.
            var (top, low, sway) = (Arch(x) - 20, Arch(x) + 20 + MathF.Pow(random.NextSingle(), 3) * 90, random.Next(-3, 4));
            // The test comes after the draws, so a change to the gap doesn't shift the numbers for
            // later strands and leaves.
            if (MathF.Abs(x - s_heart.X) > 120) moss.AddPoly([new(x - 1.6f, top), new(x + 1.6f, top), new(x + 1 + sway, low - 9), new(x + sway, low), new(x - 1 + sway * 0.5f, low - 16)], true);
        }

        using (var strands = moss.Detach()) canvas.Fill(strands, new SKColor(0x24, 0x38, 0x50));
        using var leaves = Brush.Polygon([new(-620, -900), .. Enumerable.Range(-31, 63).Select(static i => new SKPoint(i * 20, Arch(i * 20) - 8)), new(620, -900)]);
        canvas.Fill(leaves, new SKColor(0x0c, 0x12, 0x28));
        for (var i = 0; i < 84; i++)
        {
            // 37 and 84 share no factor, so i * 37 % 84 visits each of the 84 places once, in
            // scattered order: 0, 37, 74, 27. Later sprays sit higher and cover earlier ones here
            // and there.
            var (x, near) = (-400 + i * 37 % 84 * 9.6f + random.Next(9), i / 84f);
            // Early sprays near the heart catch the light: the second, at about -45, gets a little
            // under 0.8, the first, at about -400, nothing.
            var lit = Math.Clamp(1.1f - near - MathF.Abs(x - s_heart.X) / 330, 0, 1);
            Foliage.Spray(canvas, random.Next(5), x, Arch(x) - near * 26 - random.Next(12), 0.6f + random.NextSingle() * 0.4f, new(0x0c, 0x12, 0x28), Palette.Mix(Palette.Mix(new(0x14, 0x20, 0x3c), new(0x30, 0x50, 0x60), random.NextSingle()), new(0xb8, 0x68, 0x58), lit));
        }
    }

    /// <summary>
    /// A parabola with its top at -214 over the heart. As y grows downwards, the leaves 300 to the
    /// side hang 54 lower, at -160. Moss, leaves and sprays share it, which keeps them on one edge.
    /// </summary>
    static float Arch(float x) => -214 + (x - s_heart.X) * (x - s_heart.X) * 0.0006f;

    static void Undergrowth(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (-300f, 170f, 1.6f), (-240, 180, 1.3f), (320, 180, 1.7f), (260, 184, 1.4f), (-360, 190, 2f), (370, 196, 2) }) Foliage.Fern(canvas, (int)x, (x, y, size));
        foreach (var (x, y, size) in new[] { (-286f, 150f, 1f), (-262, 156, 0.7f), (-274, 162, 0.8f), (300, 156, 1), (282, 162, 0.7f), (-268, 50, 0.7f), (-262, 66, 0.6f), (318, 30, 0.7f) }) Mushroom(canvas, x, y, size, s_glow);
        foreach (var (x, y, size) in new[] { (-168f, 124f, 0.6f), (-156, 130, 0.42f), (250, 118, 0.6f), (238, 122, 0.4f), (-48, 134, 0.5f) }) Mushroom(canvas, x, y, size, null);
    }

    /// <summary>Mushrooms glow where the sleeper hasn't eaten their light yet.</summary>
    static void Mushroom(SKCanvas canvas, float x, float y, float size, SKColor? glow) => canvas.At(x, y, size, cap =>
    {
        // Null means that the light is gone: grey skin and no halo. The other shades are derived
        // from skin, so they follow by themselves.
        var skin = glow ?? new(0x98, 0x80, 0x88);
        if (glow is not null) cap.Glow(0, -16, 54, skin, 0.6f);
        Shape(cap, "M-4 0 C-2 -8 -3 -12 -3 -16 H3 C3 -12 2 -8 5 0 Z", skin.Lighter(0.7f), skin.Darker(0.5f), 1.4f);
        Shape(cap, "M-18 -14 C-16 -34 16 -34 18 -14 C8 -9 -8 -9 -18 -14 Z", skin.Lighter(0.6f), skin.Darker(0.4f), 1.8f);
        Line(cap, "M-9 -22 h3 M2 -25 h4 M8 -18 h3", 2, skin.Lighter(0.8f));
    });

    /// <summary>The light of all that shines flies to the sleeper. Only the fireflies get away.</summary>
    /// <param name="goal">How high it goes.</param>
    static void Drawn(SKCanvas canvas, Random random, float goal)
    {
        // The cords start at -240, above the leaves' edge (about -188 and -198 here), so that the
        // lanterns seem to hang from among them.
        foreach (var x in new[] { -176, 262 })
        {
            Line(canvas, $"M{x} -240 V-112", 1.4f, s_edge);
            Wayside.Lantern(canvas, x, -114, 0.8f);
        }

        for (var i = 0; i < 26; i++)
        {
            var (side, away) = (i % 2 * 2 - 1, random.NextSingle());
            var (x, y) = (s_heart.X + side * (190 + away * 200), 150 - random.NextSingle() * 250);
            // The tail runs 12 to 23 back towards the heart, so the firefly seems to fly away from
            // it.
            Line(canvas, $"M{x} {y} q{-side * 8} {4 - random.Next(9)} {-side * (12 + random.Next(12))} {random.Next(-4, 9)}", 0.9f, new(0xc8, 0xff, 0x70, 0x90));
            Wayside.Firefly(canvas, x, y, 1.6f);
        }

        // These starting points are matched by hand to mushrooms and lanterns, such as (-268, 34)
        // over the mushroom at (-268, 50). Whoever moves one of those has to move its stream.
        foreach (var (x, y, bend) in new[] { (-268f, 34f, -150f), (300, 134, 50), (318, 10, -60), (-176, -84, -50), (262, -88, -40) })
        {
            SKPoint from = new(x, y), to = new(s_heart.X + MathF.Sign(x) * 40, goal);
            foreach (var (width, strength) in new[] { (9f, 60), (3, 170) })
            {
                // The sine goes from 0.31 up to 1 and back, so the wide ribbon swells from 2.8 to
                // 9. Wide and faint under narrow and strong gives a core with a soft border.
                using var stream = Ribbon.Along(from, new(x * 0.8f, y + bend), new((x + to.X) / 2, to.Y + bend), to, t => width * MathF.Sin(MathF.PI * (0.1f + t * 0.8f)));
                canvas.Fill(stream, SKShader.CreateLinearGradient(from, to, [s_glow.WithAlpha((byte)strength), s_gold.WithAlpha((byte)strength), Palette.FlameHeart.WithAlpha(0)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
            }
        }
    }
}
