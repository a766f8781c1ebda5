/*
 * Paints a trail across mud from near a lantern to a pond, each print reckoned from its number
 * alone. Print finds the place of a step and hands Shoe, HastyShoe or FrogFoot to At, which moves,
 * flattens and turns it. SizeAt gives mud, prints and grass one scale for distance. One seeded
 * Random goes through Mud, Pond, Grass and the rain in turn, so a change in how much one of them
 * draws alters those after it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What the lantern shows behind the camp: footprints of somebody in shoes, who gets smaller, has four toes, and hops into the pond.</summary>
static class FrogTrail
{
    /// <summary>
    /// Steps 0 to 5 wear shoes, 6 to 9 are the frog's. Steps has to stay above 1, as Print divides
    /// by Steps - 1.
    /// </summary>
    const int Steps = 10, InShoes = 6;

    static readonly SKColor s_edge = new(0x12, 0x0c, 0x24);
    static readonly SKColor s_mud = new(0x84, 0x68, 0x70);
    static readonly SKColor s_reed = new(0x70, 0xa8, 0x78);
    static readonly SKPoint s_lantern = new(-196, -40);

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        var random = new Random(29);
        Mud(canvas, random);
        Pond(canvas, random);
        for (var step = 0; step < Steps; step++) Print(canvas, step);
        Grass(canvas, random);
        RainyCamp.Rain(canvas, random, 150, near: 0);
        Lantern(canvas);
        // Comes last, so it lies over the lantern and the rain as well.
        Nightfall(canvas, new(-90, 0), new(560, 330), new(0xff, 0xf0, 0xdc), new(0xb0, 0xa0, 0xd0), new(0x50, 0x58, 0xa4));
    });

    static void Mud(SKCanvas canvas, Random random)
    {
        Sky(canvas, s_mud.Darker(0.4f), s_mud, s_mud.Darker(0.3f));
        for (var i = 0; i < 260; i++)
        {
            var (x, y) = (random.Next(-480, 480), random.Next(-220, 220));
            // Strokes grow towards the viewer: SizeAt gives 0.58 at the upper edge, -220, and
            // about 1.55 at the lower.
            var half = (5 + random.Next(22)) * SizeAt(y);
            Line(canvas, $"M{x - half} {y} Q{x} {y - half * 0.3f} {x + half} {y + random.Next(-2, 3)}", 1 + random.NextSingle() * 2.4f, (random.Next(3) == 0 ? s_mud.Lighter(0.3f) : s_mud.Darker(0.4f)).WithAlpha(120));
        }

        foreach (var (x, y, half) in new[] { (210f, 44f, 92f), (-330, 92, 80), (-20, -112, 52), (330, 128, 90) })
        {
            Shape(canvas, $"M{x - half} {y} C{x - half * 0.7f} {y - half * 0.32f} {x + half * 0.4f} {y - half * 0.2f} {x + half} {y} C{x + half * 0.6f} {y + half * 0.24f} {x - half * 0.5f} {y + half * 0.28f} {x - half} {y} Z", new(0x50, 0x5c, 0xa0), new(0xa0, 0x98, 0xc4), 1.8f);
            // The spread follows the puddle's width: up to 40 from the middle for the widest, 92,
            // and about 23 for the one of 52.
            for (var i = 0; i < 3; i++) StillWater.Rings(canvas, x + random.Next(-40, 40) * half / 92, y + random.Next(-8, 8), 8, new(0xe8, 0xec, 0xff));
        }
    }

    static void Pond(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M60 -300 C70 -190 120 -170 190 -146 C250 -126 330 -120 480 -104 V-300 Z", new(0x20, 0x34, 0x68), new(0x64, 0x7c, 0xb8), 3);
        Line(canvas, "M74 -196 C110 -166 160 -154 206 -138 C260 -120 340 -112 480 -98", 4, s_mud.Lighter(0.35f).WithAlpha(170));
        foreach (var (x, y, half) in new[] { (168f, -176f, 22f), (336, -150, 30), (402, -182, 24) })
            Shape(canvas, $"M{x} {y} L{x + half} {y - half * 0.14f} A{half} {half * 0.36f} 0 1 1 {x + half * 0.8f} {y - half * 0.24f} Z", s_reed.Lighter(0.1f), s_reed.Darker(0.4f), 1.4f);
        // Something has just jumped in.
        foreach (var size in new[] { 12f, 22 }) StillWater.Rings(canvas, 262, -156, size, new(0xf0, 0xf4, 0xff));
        Line(canvas, "M252 -160 q-8 -14 -16 -16 M262 -162 v-20 M272 -160 q8 -12 17 -13", 2.6f, new(0xe0, 0xec, 0xff));
        for (var i = 0; i < 16; i++)
        {
            var (x, tall, lean) = (300 + i * 9 + random.Next(8), 50 + random.Next(50), random.Next(-18, 18));
            Shape(canvas, $"M{x - 3} -112 Q{x} {-112 - tall * 0.6f} {x + lean} {-112 - tall} Q{x + 5} {-112 - tall * 0.5f} {x + 4} {-108 + i % 3 * 3} Z", s_reed, s_reed.Darker(0.6f), 1);
        }
    }

    /// <summary>From the near left to the far right, first one foot after the other, then both at once.</summary>
    static void Print(SKCanvas canvas, int step)
    {
        var way = step / (Steps - 1f);
        // Leads from (-232, 72) to about (164, -134); the sine keeps it from being a straight
        // line.
        var (x, y) = (-232 + way * 396, 72 - way * 196 + MathF.Sin(way * 5) * 10);
        var isLeft = step % 2 == 0;
        // Two shrinkings multiply: distance takes SizeAt from 1.22 to 0.77, and the walker's own
        // goes from 1.25 to 0.75. The first print is thus about 1.53 in size, the last 0.58.
        var size = SizeAt(y) * (1.25f - way * 0.5f);
        if (step < InShoes)
        {
            var side = isLeft ? -17 : 17;
            At(canvas, x + side * size, y + side * size * 0.7f, size, isLeft ? 40 : 56, isLeft ? HastyShoe : Shoe);
            return;
        }

        // It hops, so its feet come down beside each other.
        var hop = (step - InShoes) * 13;
        // The extra 0, 13, 26 and 39 make the leaps longer than the strides. The last pair comes
        // down round (203, -145), at the edge of the pond.
        foreach (var side in new[] { -1, 1 }) At(canvas, x + hop + side * 16 * size, y - hop * 0.3f + side * 13 * size, size * 0.74f, 52 + side * 14, FrogFoot);
    }

    static void At(SKCanvas canvas, float x, float y, float size, float turn, Action<SKCanvas> print)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Seen from the side of the path.
        canvas.Scale(size, size * 0.66f);
        // Called last, so it acts on the print first: turned, then flattened. The other way round
        // the foot would be squashed along its own axes and not along the ground's.
        canvas.RotateDegrees(turn);
        print(canvas);
        canvas.Restore();
    }

    static void Shoe(SKCanvas canvas)
    {
        Pressed(canvas, "M-12 -4 C-19 -24 -16 -48 0 -50 C16 -48 19 -24 12 -4 Z M-11 4 H11 C14 22 9 31 0 31 C-9 31 -14 22 -11 4 Z");
        Line(canvas, "M-12 -36 H12 M-14 -27 H14 M-13 -18 H13 M-9 14 H9 M-8 22 H8", 2.4f, s_mud.Darker(0.35f).WithAlpha(170));
    }

    /// <summary>Deeper, and it has slipped.</summary>
    static void HastyShoe(SKCanvas canvas)
    {
        // Slide marks and spatter go down first, so that the shoe covers where they begin.
        Line(canvas, "M-9 34 C-12 50 -10 60 -6 70 M0 36 V78 M9 34 C11 48 9 58 7 66", 4, s_edge.WithAlpha(130));
        Line(canvas, "M-22 -44 l-9 -10 M-10 -58 l-4 -12 M8 -58 l5 -12 M21 -44 l10 -8 M25 -26 l12 -2", 4.4f, s_mud.Lighter(0.2f));
        Shoe(canvas);
    }

    static void FrogFoot(SKCanvas canvas)
    {
        foreach (var (x, y) in new[] { (-25f, -14f), (-10, -33), (11, -33), (26, -13) })
        {
            // The toes meet at (0, 8), where the sole, pressed after them, hides the joint.
            Line(canvas, $"M0 8 L{x} {y}", 9, s_edge);
            Pressed(canvas, $"M{x - 7} {y} a7 7 0 1 1 14 0 a7 7 0 1 1 -14 0 Z");
        }

        Pressed(canvas, "M-12 8 C-12 -4 12 -4 12 8 C12 20 -12 20 -12 8 Z");
    }

    /// <summary>The mud stands up round it, bright where it faces the lantern.</summary>
    static void Pressed(SKCanvas canvas, string outline)
    {
        // The fill covers the inner half of this stroke, which leaves a rim of 3.5 outside the
        // outline.
        Line(canvas, outline, 7, s_mud.Lighter(0.22f));
        Shape(canvas, outline, s_edge, new(0x38, 0x30, 0x58), 0);
    }

    static void Grass(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 70; i++)
        {
            // Ferns less than 60 above or below the line y = 72 - 0.45 * (x + 232) are dropped
            // before their size is drawn. A wider gap therefore also shifts the numbers for later
            // ferns and for the rain.
            var (x, y) = (random.Next(-460, 460), random.Next(-190, 200));
            // The trail stays free.
            if (MathF.Abs(y - 72 + (x + 232) * 0.45f) < 60) continue;

            Foliage.Fern(canvas, i, (x, y, SizeAt(y) * (0.4f + random.NextSingle() * 0.4f)));
        }
    }

    static void Lantern(SKCanvas canvas)
    {
        FlatGlow(canvas, s_lantern.X, s_lantern.Y + 14, 330, 0.5f, Palette.Flame, 0.7f);
        Shade(canvas, s_lantern.X, s_lantern.Y + 20, 34, s_edge);
        canvas.At(s_lantern.X, s_lantern.Y + 20, 1.7f, static lamp => Wayside.HandLantern(lamp, Palette.FlameHeart, Palette.Flame, Palette.BrassDark));
    }

    /// <summary>
    /// 0.8 at -120 and 0.0022 more for each unit farther down, so 1.22 at 72.
    /// </summary>
    static float SizeAt(float y) => 0.8f + (y + 120) * 0.0022f;
}
