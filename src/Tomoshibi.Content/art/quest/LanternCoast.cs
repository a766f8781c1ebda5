/*
 * Paints a night coast as one wide landscape, from back to front. Paint lays sky, moon and
 * mountains first, then calls the local methods for bay, harbour, town, wood and village, and ends
 * with meadow, road and what stands nearest. Later shapes cover the feet of earlier ones, so the
 * order of the calls is the depth of the picture. The methods hand nothing to each other; they
 * agree through MoonAt, s_lamp and the goal's coordinates. Their random numbers come from fixed
 * seeds, so a repainted picture keeps its clouds, glints and flowers in place.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Landscapes;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The land of the first chapter, in the order in which it is told: the village gate, the signpost that nobody can read, the harbour
/// with its lighthouse, the wood in which something has eaten a town, and the hill to which that town returns.
/// </summary>
static class LanternCoast
{
    const float Shore = 598;

    /// <summary>
    /// Hung from GoalX, so the moon stays 50 to the left of the goal if that moves. The clouds take
    /// their shine from the same point.
    /// </summary>
    public static readonly SKPoint MoonAt = new(GoalX - 50, 420);

    static readonly SKColor s_haze = new(0xb4, 0x88, 0xac);
    static readonly SKColor s_grass = new(0x50, 0x5c, 0x8c);
    /// <summary>
    /// The lighthouse, its beam and the glints in the bay start from this point. The beam's two far
    /// corners and the rows of houses have coordinates of their own and don't move with it.
    /// </summary>
    static readonly SKPoint s_lamp = new(1040, 511);

    public static void Paint(SKCanvas canvas)
    {
        Landscapes.Sky(canvas, new(0x08, 0x0c, 0x2a), new(0x18, 0x22, 0x5c), new(0x4c, 0x46, 0x90), new(0xb8, 0x80, 0xa0), new(0xe8, 0xac, 0x9c));
        MilkyWay(canvas, 560, 330, -24, new(0x84, 0x88, 0xdc));
        canvas.Glow(MoonAt.X, MoonAt.Y, 380, new(0xff, 0xdc, 0xb0), 0.5f);
        Moon(canvas, MoonAt.X, MoonAt.Y, 96);
        // The f suffixes in the first tuple make the element type float, and the whole numbers in
        // the others are converted to it.
        foreach (var (x, half, tall, seed) in new[] { (150f, 330f, 300f, 4), (520, 190, 170, 9), (1590, 230, 210, 6) }) Cumulus(canvas, x, 596, half, tall, seed, new(0xa0, 0x84, 0xcc), new(0xf0, 0xb4, 0xb0));
        Clouds(canvas);
        Mountain.Ridged(canvas, new(3), new(976, 326), 430, 592, new(0x58, 0x50, 0x9c), s_haze, snow: 0.34f);
        canvas.At(976, 334, 1.5f, Mountain.Way);
        Range(canvas, 590, 128, 5, new(0x5c, 0x54, 0x9c), s_haze, snow: 0);
        Range(canvas, 596, 64, 11, new(0x48, 0x48, 0x8c), Palette.Mix(s_haze, new(0x48, 0x48, 0x8c), 0.4f), snow: 0);
        Bay(canvas);
        Harbour(canvas);
        Town(canvas);
        Wood(canvas);
        Village(canvas);
        // Has to come before the road, or the grass would lie over its stones.
        Meadow(canvas, 664, 5, s_grass, new(0x18, 0x24, 0x50), new(0xc8, 0xa8, 0xc0));
        Road.Paint(canvas);
        Near(canvas);
    }

    static void Clouds(SKCanvas canvas)
    {
        var random = new Random(8);
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = (random.NextSingle() * Width, 400 + random.NextSingle() * 150);
            // Those near the moon shine.
            var light = MathF.Max(0, 1 - MathF.Abs(x - MoonAt.X) / 420);
            // Light falls from 1 below the moon to 0 at 420 to either side: 210 away it is 0.5,
            // which makes the last argument 0.26 + 0.17 = 0.43.
            FlatGlow(canvas, x, y, 90 + random.Next(190), 0.05f + random.NextSingle() * 0.06f, Palette.Mix(new(0x90, 0x7c, 0xc8), new(0xff, 0xe0, 0xc0), light), 0.26f + light * 0.34f);
        }
    }

    static void Bay(SKCanvas canvas)
    {
        using (var sea = Brush.Box(new(0, 586, Width, 690), 0)) canvas.Fill(sea, Brush.Down(sea.Bounds, new(0xc8, 0x98, 0xb4), new(0x50, 0x58, 0xa0), new(0x30, 0x3c, 0x80)));
        var random = new Random(6);
        for (var i = 0; i < 420; i++)
        {
            var (x, down) = (random.NextSingle() * Width, random.NextSingle());
            // The lamp's reflection widens towards the viewer, from 30 to either side at the
            // horizon to 90 at the near end. A glint 30 beside the lamp gets 0 at the horizon, but
            // 1 - 30 / 90 = 0.67 in front.
            var light = MathF.Max(0, 1 - MathF.Abs(x - s_lamp.X) / (30 + down * 60));
            // The alpha reaches 50 + 170 = 220 at most and so fits into a byte; the streaks lie
            // between 588 and 678, inside the water's box.
            Line(canvas, $"M{x} {588 + down * 90} h{6 + random.Next(20)}", 1 + down, Palette.Mix(new(0xdc, 0xc0, 0xf0), Palette.FlameHeart, light).WithAlpha((byte)(50 + light * 170)));
        }

        foreach (var (x, size) in new[] { (112f, 0.4f), (226, 0.24f), (1000, 0.2f) }) canvas.At(x, 610, size, static ship => TitleHarbour.Ship(ship, 0, 0));
    }

    static void Harbour(SKCanvas canvas)
    {
        // The beam's far side is about 540 from the lamp, but the gradient is already clear at
        // 520, so the cut end of the triangle can't be seen. Screen only brightens what lies
        // below.
        using (var beam = Brush.Polygon(s_lamp, new(500, 410), new(500, 500)))
            canvas.Fill(beam, SKShader.CreateRadialGradient(s_lamp, 520, [Palette.FlameHeart.WithAlpha(170), Palette.Flame.WithAlpha(50), Palette.Flame.WithAlpha(0)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        Shape(canvas, "M966 668 C980 640 1010 630 1046 628 C1090 628 1140 634 1180 640 V700 H966 Z", new(0x50, 0x4c, 0x80), new(0x30, 0x34, 0x68), 0);
        // Both loops draw from this one sequence, so a change to the rows behind the tower also
        // changes the houses in front of it.
        var random = new Random(4);
        foreach (var (from, y, away) in new[] { (1076f, 610f, 1.3f), (1070, 624, 1.1f) }) HouseRow.Paint(canvas, random, from, 1190, y, away);
        // Stands between the loops so that the rows at 610 and 624 lie behind the tower and those
        // at 642 and 656 cover its foot.
        canvas.At(s_lamp.X, s_lamp.Y - 6, 0.84f, static tower => TitleHarbour.Lighthouse(tower, 0, 0, 1));
        foreach (var (from, y, away) in new[] { (1060f, 642f, 0.9f), (1000, 656, 0.8f) }) HouseRow.Paint(canvas, random, from, 1200, y, away);
    }

    /// <summary>It climbs its hill towards the tower.</summary>
    static void Town(SKCanvas canvas)
    {
        // A bell curve: the ground lies at 612 far from the goal, at about 597 when 150 away, and
        // at 572 right below the goal, since y grows downwards.
        static float Hill(float x) => Shore + 14 - 40 * MathF.Exp(-MathF.Pow((x - GoalX) / 150, 2));
        // Samples the curve every 12 from 1116 to 1728, then goes down to 760 and back to close
        // the ground.
        Shape(canvas, "M" + string.Join(" L", Enumerable.Range(0, 52).Select(i => $"{1116 + i * 12} {Hill(1116 + i * 12)}")) + " V760 H1116 Z", new(0x58, 0x4c, 0x84), new(0x28, 0x2c, 0x60), 0);
        canvas.Glow(GoalX, GoalY, 300, Palette.Flame, 0.5f);
        var random = new Random(2);
        canvas.At(GoalX, GoalY + 6, 1.44f, LanternTown.Pagoda);
        // Each row is lower, wider and nearer than the last: row 0 runs from GoalX - 40 to GoalX +
        // 50, row 5 from GoalX - 170 to GoalX + 270. Painted upwards from the front, the far
        // houses would cover the near ones.
        for (var row = 0; row < 6; row++) HouseRow.Paint(canvas, random, GoalX - 40 - row * 26, GoalX + 50 + row * 44, GoalY + 14 + row * 12, 1.3f - row * 0.09f);
    }

    /// <summary>What sleeps there shines between the trunks.</summary>
    static void Wood(SKCanvas canvas)
    {
        var random = new Random(9);
        canvas.Glow(1266, 598, 120, Palette.Flame, 0.7f);
        Foliage.Firs(canvas, random, 16, 640, 0.4f, new(0x58, 0x40, 0x78), 1140, 1310);
        Foliage.Firs(canvas, random, 4, 652, 0.5f, new(0x30, 0x2c, 0x60), 1090, 1124);
        // Its face lies beside the last stage's lantern.
        canvas.At(1256, 618, 0.44f, beast =>
        {
            beast.Translate(-62, -96);
            EatersWood.Sleeper(beast, new(5));
        });
        // These two groups come after the sleeper so that their trunks stand before it; the firs
        // above were painted behind it.
        Foliage.Firs(canvas, random, 9, 650, 0.12f, new(0x30, 0x2c, 0x60), 1180, 1280);
        Foliage.Firs(canvas, random, 5, 650, 0.2f, new(0x30, 0x2c, 0x60), 1270, 1336);
    }

    static void Village(SKCanvas canvas)
    {
        Shape(canvas, "M-20 660 C200 640 420 636 600 648 C760 650 880 656 1000 668 C1200 676 1440 664 1620 650 V980 H-20 Z", s_grass, new(0x20, 0x28, 0x54), 0);
        Foliage.Firs(canvas, new(17), 30, 660, 0.5f, new(0x38, 0x3c, 0x78), 340, 850);
        // Listed from far to near, with y and size growing together, so that a nearer house covers
        // a farther one.
        foreach (var (x, y, size) in new[] { (524f, 660f, 0.6f), (432, 672, 0.7f), (322, 690, 0.8f) }) House(canvas, x, y, size);
        // Only the village gate itself: its wall would hide the houses, and its yard the road.
        using (var view = Brush.Path("M528 410 H880 V574 H828 V684 H580 V574 H528 Z"))
            canvas.Within(view, static land => land.At(704, 632, 0.64f, VillageGate.FromOutside));
        // Narrows from 46 wide at y 700 to 14 at y 652, so it seems to run away from the viewer.
        Shape(canvas, "M878 700 C884 676 930 668 990 652 L1004 653 C960 672 926 680 924 700 Z", new(0xa8, 0x8c, 0xb0), new(0x74, 0x68, 0x9c), 0);
        canvas.At(932, 646, 0.58f, static sign =>
        {
            // Brings x = 66 of the sign's own drawing onto the anchor at 932.
            sign.Translate(-66, 0);
            Crossroads.Signpost(sign, new(3));
        });
    }

    static void House(SKCanvas canvas, float x, float y, float size) => canvas.At(x, y, size, static house =>
    {
        // Multiplies each colour and adds nothing, as the second colour is black: white becomes
        // (176, 152, 200).
        using (var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0xb0, 0x98, 0xc8), SKColors.Black) })
        {
            // The filter works on the finished layer when Restore merges it, so the whole house is
            // tinted at once.
            house.SaveLayer(dusk);
            VillageHouse.Paint(house);
            house.Restore();
        }

        // Window light and smoke follow after the layer is closed, otherwise the dusk would dull
        // them too.
        VillageHouse.Light(house, [-50, 22]);
        Line(house, "M-20 -96 c-14 -20 12 -34 0 -56 c-10 -20 14 -30 6 -52", 9, new(0xe0, 0xd0, 0xe8, 0x60), 5);
    });

    /// <summary>Lilies on this side of the road, and a shrine with stone statues.</summary>
    static void Near(SKCanvas canvas)
    {
        var random = new Random(3);
        var lilies = new List<SKPoint>();
        // The sum of two random numbers less 1 lies between -1 and 1 and is mostly near 0, so each
        // clump is dense in its middle and thins out towards 90 on either side.
        foreach (var (x, y, count) in new[] { (430f, 840f, 12), (640, 780, 12), (820, 766, 8), (960, 780, 14), (1120, 752, 12), (1400, 700, 12), (1300, 820, 16), (700, 880, 12), (1500, 790, 20), (400, 950, 14), (1180, 920, 12), (1560, 920, 16) })
            for (var i = 0; i < count; i++) lilies.Add(new(x + (random.NextSingle() + random.NextSingle() - 1) * 90, y + random.Next(-22, 22)));
        // Sorted by y so that nearer lilies cover farther ones. Size grows with y: about 0.59 at
        // 700 and 1.64 at 950. It would be 0 at 560, so clumps have to stay well below that line.
        foreach (var place in lilies.OrderBy(static place => place.Y)) Wayside.Lily(canvas, random, place.X, place.Y, (place.Y - 560) * 0.0042f);
        canvas.At(1178, 762, 1, static shrine =>
        {
            Shape(shrine, "M-16 6 L-4 -8 H190 L204 6 V14 H-16 Z", new(0x98, 0x88, 0xa4), new(0x40, 0x38, 0x60), 2);
            for (var i = 0; i < 6; i++)
            {
                Wayside.Statue(shrine, i, 14 + i * 32, 0, 0.84f);
                // After every second statue, halfway between it and the one before: for i = 1 at
                // 30, between the statues at 14 and 46.
                if (i % 2 == 1) Wayside.Pinwheel(shrine, i * 32 - 2, 0, 0.9f, i * 23);
                Wayside.Bowl(shrine, 30 + i * 32, 6, 0.9f);
            }
        });
    }
}
