/*
 * Paints a lake at dusk with a camp on its far shore, from back to front: sky, peak and woods,
 * then water, isle, shore and jetty, then meadow, road and the near camp, with rain over
 * everything. Peak is called twice, once for the mountain itself and once by Lake for its
 * reflection. Waterline ties the water, the mirror and the woods behind it together, while isle,
 * shore and jetty carry their own heights. Fixed seeds keep the scattered details the same at each
 * painting.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Landscapes;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>A day without walking: a camp by a lake, and rain.</summary>
static class QuietLake
{
    /// <summary>
    /// Moving this moves the water and its reflection, but not the isle, the shore, the jetty or
    /// the reeds, whose paths have fixed coordinates.
    /// </summary>
    const float Waterline = 600;

    static readonly SKColor s_glow = new(0xff, 0x92, 0x4c);

    public static void Paint(SKCanvas canvas)
    {
        Landscapes.Sky(canvas, new(0x0e, 0x10, 0x30), new(0x2c, 0x2a, 0x64), new(0x74, 0x50, 0x8c), new(0xd8, 0x84, 0x88), new(0xff, 0xbc, 0x90));
        Landscapes.Stars(canvas, 14);
        Clouds(canvas);
        foreach (var (x, half, tall, seed) in new[] { (190f, 360f, 280f, 12), (1330, 300, 240, 7), (1580, 200, 300, 3) }) Cumulus(canvas, x, 590, half, tall, seed, new(0x6c, 0x58, 0x9c), new(0xff, 0xb0, 0x98));
        Peak(canvas);
        Range(canvas, 604, 120, 8, new(0x5c, 0x48, 0x88), new(0xc8, 0x80, 0x98), snow: 0);
        Foliage.Firs(canvas, new(41), 90, Waterline + 2, 0.3f, new(0x48, 0x3c, 0x74), -20, Width);
        Lake(canvas);
        Isle(canvas);
        Shore(canvas);
        Jetty(canvas);
        Meadow(canvas, 700, 6, new(0x64, 0x50, 0x80), new(0x20, 0x1c, 0x48), new(0xe0, 0xa0, 0xa0));
        Road.Paint(canvas);
        Camping.Tent(canvas, 948, 786, 0.5f);
        canvas.At(1190, 690, 0.8f, Camp);
        // Last, so that the rain falls before the tents and the company too.
        canvas.At(800, 600, 1.5f, static sky => RainyCamp.Rain(sky, new(2), 260, near: 0));
    }

    /// <summary>The company has split over whether salt or miso belongs into the soup.</summary>
    static void Camp(SKCanvas canvas)
    {
        (SKColor, SKColor) light = (new(0xff, 0xe4, 0xc8), new(0xc0, 0xa0, 0xd0));
        // The shelter comes first, so that the two who quarrel stand before it.
        RainyCamp.Shelter(canvas, isDivided: true);
        Standing.Draw(canvas, Cast.Akari, -34, 154, 0.74f, light, looksRight: true, Expression.Angry);
        Standing.Draw(canvas, Cast.Gen, 64, 160, 0.8f, light, expression: Expression.Speaking);
    }

    /// <summary>
    /// The seed is given anew at each call, so the reflection repeats the same ridges. A generator
    /// shared between the calls would give the mirrored mountain another shape.
    /// </summary>
    static void Peak(SKCanvas canvas) => Mountain.Ridged(canvas, new(8), new(846, 340), 390, 604, new(0x5c, 0x48, 0x88), new(0xd0, 0x80, 0x90), snow: 0.34f);

    /// <summary>What is left of the rain, lit from below.</summary>
    static void Clouds(SKCanvas canvas)
    {
        var random = new Random(12);
        for (var i = 0; i < 46; i++)
        {
            // One number sets both height and colour, so that the clouds grow warmer as they sink
            // from 330 to 540.
            var low = random.NextSingle();
            FlatGlow(canvas, random.NextSingle() * Width, 330 + low * 210, 120 + random.Next(220), 0.08f + random.NextSingle() * 0.1f, Palette.Mix(new(0x80, 0x68, 0xb0), new(0xff, 0xb8, 0x98), low), 0.3f);
        }
    }

    static void Lake(SKCanvas canvas)
    {
        using (var water = Brush.Box(new(0, Waterline, Width, 720), 0))
        {
            canvas.Fill(water, Brush.Down(water.Bounds, new(0xe4, 0x98, 0x90), new(0x80, 0x5c, 0x98), new(0x30, 0x30, 0x6c)));
            // Keeps the reflection inside the water; the layer below fades it as a whole, so the
            // mountain's overlapping parts don't show through each other.
            canvas.Within(water, static mirror =>
            {
                const float Flat = 0.44f;
                using var faint = new SKPaint { Color = SKColors.White.WithAlpha(150) };
                mirror.SaveLayer(faint);
                // Together with the scale this maps y to 864 - 0.44y: the waterline at 600 stays
                // where it is, and the summit at 340 lands at about 714, just inside the box that
                // ends at 720.
                mirror.Translate(0, Waterline * (1 + Flat));
                mirror.Scale(1, -Flat);
                Peak(mirror);
                mirror.Restore();
            });
        }

        var random = new Random(7);
        for (var i = 0; i < 420; i++)
        {
            var (x, down) = (random.NextSingle() * Width, random.NextSingle());
            // The glow of the camp on the water is 70 wide to either side at the far shore and 130
            // in front.
            var light = MathF.Max(0, 1 - MathF.Abs(x - GoalX) / (70 + down * 60));
            // Squaring gathers the glints near the far shore: at down = 0.5 they lie only 22.5
            // below the first ones, not 45. Two of three are light and the rest dark. The alpha
            // stays below 230.
            Line(canvas, $"M{x} {Waterline + 2 + down * down * 90} h{5 + down * 24}", 0.7f + down, Palette.Mix(random.Next(3) > 0 ? new(0xff, 0xd0, 0xc0) : new(0x3c, 0x34, 0x74), Palette.Flame, light).WithAlpha((byte)(40 + random.Next(60) + light * 130)));
        }

        // The last drops fall from the trees.
        for (var i = 0; i < 26; i++)
        {
            var (x, down) = (340 + random.NextSingle() * 900, random.NextSingle());
            for (var ring = 1; ring < 3; ring++)
            {
                // The second ring is twice as wide as the first and, through its alpha of 130 /
                // ring, half as strong. A drop at the far end has rings of 3 and 6.
                var half = ring * (3 + down * 7);
                // Two half arcs, one to the right and one back, close the ellipse; 0.24 flattens
                // it to how water looks from the shore.
                Line(canvas, $"M{x - half} {Waterline + 12 + down * 70} a{half} {half * 0.24f} 0 1 1 {half * 2} 0 a{half} {half * 0.24f} 0 1 1 {-half * 2} 0", 0.9f, new(0xff, 0xe4, 0xd8, (byte)(130 / ring)));
            }
        }
    }

    static void Isle(SKCanvas canvas)
    {
        Shape(canvas, "M560 616 C590 596 640 598 670 604 C700 600 730 604 752 616 C700 622 610 622 560 616 Z", new(0x58, 0x4c, 0x7c), new(0x28, 0x24, 0x54), 0);
        Foliage.Firs(canvas, new(5), 5, 610, 0.34f, new(0x34, 0x30, 0x68), 590, 730);
        canvas.At(655, 612, 0.3f, static shrine =>
        {
            Shape(shrine, "M-30 0 V-70 H-22 V0 Z M22 0 V-70 H30 V0 Z M-36 -52 H36 V-45 H-36 Z M-48 -74 C-20 -66 20 -66 48 -74 L44 -62 H-44 Z", new(0xe8, 0x68, 0x54), new(0x8c, 0x2c, 0x44), 2);
            // After the gate, so that the light lies over its posts.
            shrine.Glow(0, -20, 50, Palette.Flame, 0.9f);
        });
    }

    static void Shore(SKCanvas canvas)
    {
        FlatGlow(canvas, 330, 640, 700, 0.05f, new(0xff, 0xc8, 0xc0), 0.5f);
        Shape(canvas, "M1040 660 C1120 618 1220 596 1330 590 C1440 586 1540 592 1620 604 V760 H900 C960 720 1000 690 1040 660 Z", new(0x74, 0x50, 0x74), new(0x28, 0x20, 0x4c), 0);
        Foliage.Firs(canvas, new(44), 12, 606, 0.42f, new(0x38, 0x30, 0x64), 1230, 1640);
        canvas.Glow(GoalX, GoalY + 10, 260, s_glow, 0.55f);
        // The tents are placed from GoalX and so follow the goal sideways, but their heights are
        // fixed. The middle one is the largest and comes last, covering its neighbours where they
        // meet.
        foreach (var (x, y, size) in new[] { (GoalX + 112, 604f, 0.42f), (GoalX - 86, 606, 0.4f), (GoalX + 16, 596, 0.54f) }) Camping.Tent(canvas, x, y, size);
        // Covers the lower edge of the far shore, before the nearest firs and the reeds are set on
        // it.
        Ridge(canvas, 712, 9, 9, new(0x5c, 0x48, 0x74), new(0x12, 0x12, 0x34));
        Foliage.Firs(canvas, new(43), 8, 742, 0.74f, new(0x24, 0x22, 0x50), -20, 260);
        Reeds(canvas);
    }

    static void Jetty(SKCanvas canvas)
    {
        var wood = new SKColor(0xa8, 0x70, 0x68);
        for (var i = 0; i < 13; i++)
        {
            // The jetty runs from (880, 648) to (1036, 616.8), and its half width shrinks from 19
            // to 13, which makes it lead away from the viewer.
            var (x, y, half) = (880 + i * 13f, 648 - i * 2.6f, 19 - i * 0.5f);
            // Every fourth plank has a pair of posts, painted before it so that the plank covers
            // their tops.
            if (i % 4 == 0) Line(canvas, $"M{x - half * 0.5f} {y + 14} V{y} M{x + half * 0.5f} {y + 8} V{y - 8}", 3, wood.Darker(0.6f));
            // A plank is 11 wide but the next begins after 13, which leaves a gap of 2 between
            // them.
            Shape(canvas, $"M{x - half * 0.5f} {y + 5} L{x + half * 0.5f} {y - 6} l11 -2.6 L{x - half * 0.5f + 11} {y + 2.4f} Z", wood.Lighter(i % 3 * 0.06f), wood.Darker(0.3f), 0.8f);
        }

        Shape(canvas, "M780 634 C796 646 844 646 866 632 C862 652 846 660 824 660 C800 660 784 652 780 634 Z", wood, wood.Darker(0.6f), 1.4f);
        Line(canvas, "M786 638 C800 647 842 646 862 637 M866 634 L882 644", 1.4f, new(0xf0, 0xb8, 0x90));
        Wayside.Lantern(canvas, 792, 610, 0.32f);
    }

    static void Reeds(SKCanvas canvas)
    {
        var random = new Random(9);
        foreach (var (from, to, count) in new[] { (280f, 470f, 40), (560, 700, 22), (980, 1060, 14) })
        {
            // A clump is gathered into one path for the blades and one for the heads, so that the
            // thin light stroke lies over all of its dark blades, and the heads over both.
            var (blades, heads) = ("", "");
            for (var i = 0; i < count; i++)
            {
                var (x, y, tall, lean) = (from + random.NextSingle() * (to - from), 716 + random.NextSingle() * 26, 30 + random.NextSingle() * 34, random.Next(-8, 12));
                blades += $"M{x} {y} q{lean * 0.2f} {-tall * 0.6f} {lean} {-tall} ";
                // Every third blade carries a head, which starts just where the blade's curve
                // ends.
                if (i % 3 == 0) heads += $"M{x + lean} {y - tall} l1 -9 ";
            }

            Line(canvas, blades, 2, new(0x4c, 0x48, 0x74));
            Line(canvas, blades, 0.7f, new(0xc8, 0x90, 0xa0));
            Line(canvas, heads, 4.4f, new(0x7c, 0x4c, 0x50));
        }
    }
}
