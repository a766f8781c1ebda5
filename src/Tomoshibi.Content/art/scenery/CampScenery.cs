/*
 * Paints the camp by night in a single pass from back to front: sky and mountains, three bands of
 * firs, the floor with tents and belongings, the fire, and at last the lanterns and the near trees
 * that frame it all. Paint fixes the order and hands one seeded generator to the sky, the firs,
 * the sparks and the fireflies. A draw added to one of them therefore changes all that come later.
 * Mountains and Floor bring their own seeds and stay out of that sequence.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The company's camp at the edge of the forest: what the player comes home to.</summary>
static class CampScenery
{
    /// <summary>
    /// Not a border: sky and floor run 200 beyond it at both sides, and trees, stars and fireflies
    /// also cross it.
    /// </summary>
    const float Width = 1400;
    const float Height = 720;
    const float Ground = 520;
    /// <summary>
    /// Glow, grass, stones, pot, steam and sparks follow this value. The poles over the fire are
    /// written as plain numbers around 760 in Fireplace and have to be moved by hand.
    /// </summary>
    const float FireX = 760;

    public static void Paint(SKCanvas canvas)
    {
        var random = new Random(5);
        Heaven(canvas, random);
        Mountains(canvas);
        // From far to near the bands have fewer but larger trees, a lower baseline and a darker
        // colour. The glow inside the loop falls on its own band and is covered by the next, which
        // sets them apart in depth.
        foreach (var (count, baseline, size, color) in new[] { (90, 494f, 0.34f, new SKColor(0x70, 0x58, 0x98)), (70, 504, 0.46f, new(0x4c, 0x44, 0x88)), (46, 518, 0.66f, new(0x30, 0x32, 0x70)) })
        {
            Foliage.Firs(canvas, random, count, baseline, size, color, -120, Width + 120);
            // Smoke and light hang between them.
            Scenery.FlatGlow(canvas, 720, baseline - 14, 900, 0.08f, new(0xff, 0xa0, 0x78), 0.3f);
        }

        // These stand before the floor is drawn, which then hides their feet.
        foreach (var (x, foot, tall) in new[] { (400f, 520f, 210f), (668, 512, 170), (1010, 514, 230), (1240, 520, 260) }) Foliage.Fir(canvas, random, x, foot, tall);
        Floor(canvas);
        canvas.At(366, 540, 0.6f, Household.Washing);
        Camping.Wagon(canvas, 1090, 512);
        Camping.Tent(canvas, 250, 520, 1.15f);
        Camping.Tent(canvas, 545, 500, 0.72f);
        Camping.Tent(canvas, 880, 494, 0.56f);
        Belongings(canvas);
        Fireplace(canvas);
        Sparks(canvas, random);
        Lights(canvas);
        // Drawn after the lanterns, so these tall trees stand before the ends of the rope. Their
        // feet lie near or below the lower edge at 720.
        foreach (var (x, foot, tall) in new[] { (1352f, 700f, 470f), (1450, 730, 640), (84, 690, 420), (-30, 730, 620) }) Foliage.Fir(canvas, random, x, foot, tall);
        for (var i = 0; i < 26; i++) Wayside.Firefly(canvas, random.Next(-100, 1500), 540 + random.Next(160), 1 + random.NextSingle());
    }

    /// <summary>The company looks at the mountain that it wants to climb.</summary>
    static void Mountains(SKCanvas canvas)
    {
        Scenery.Moon(canvas, 284, 200, 32);
        canvas.At(-180, 0, 1.1f, static range => Landscapes.Range(range, 452, 110, 21, new(0x54, 0x50, 0x98), new(0xc8, 0x84, 0xa8), snow: 0.5f));
        Mountain.Ridged(canvas, new(7), new(836, 190), 270, 510, new(0x40, 0x3c, 0x88), new(0xc0, 0x80, 0xa8), snow: 0.34f);
        // The path up the mountain is placed almost on the point (836, 190) given to the mountain
        // itself, so both must move together.
        canvas.At(834, 194, 1.2f, Mountain.Way);
        Scenery.FlatGlow(canvas, 836, 430, 420, 0.2f, new(0xf0, 0xa8, 0xb0), 0.5f);
    }

    static void Heaven(SKCanvas canvas, Random random)
    {
        using var sky = Brush.Box(new(-200, -300, Width + 200, Height), 0);
        canvas.Fill(sky, Brush.Down(new(0, -300, 0, 500), new(0x06, 0x0a, 0x24), new(0x12, 0x1a, 0x4c), new(0x3c, 0x38, 0x84), new(0x94, 0x5c, 0x90), new(0xe0, 0x90, 0x88)));
        canvas.Save();
        // The glow is tilted round its own centre, so it stays in place and only slants, rising to
        // the right. Restore keeps the stars out of the turn.
        canvas.RotateDegrees(-20, 700, 120);
        Scenery.FlatGlow(canvas, 700, 120, 1000, 0.18f, new(0x7c, 0x84, 0xe0), 0.34f);
        canvas.Restore();
        for (var i = 0; i < 360; i++)
        {
            // Stars fall between -150 and 1550 across and between -260 and 330 down, with a radius
            // from 0.4 to 1.3.
            using var star = Brush.Circle(random.NextSingle() * (Width + 300) - 150, random.NextSingle() * 590 - 260, 0.4f + random.NextSingle() * 0.9f);
            canvas.Fill(star, new SKColor(0xe0, 0xe8, 0xff, (byte)(70 + random.Next(160))));
        }
    }

    static void Floor(SKCanvas canvas)
    {
        using var floor = Brush.Path($"M-200 {Ground - 8} C200 {Ground - 34} 520 {Ground - 4} 760 {Ground - 12} C1000 {Ground - 20} 1200 {Ground - 30} {Width + 200} {Ground - 8} V{Height} H-200 Z");
        canvas.Fill(floor, Brush.Down(floor.Bounds, new(0x4c, 0x40, 0x70), new(0x28, 0x24, 0x4c), new(0x10, 0x10, 0x28)));
        canvas.Save();
        // Without the clip the firelight would also spread over the trees behind the floor's upper
        // edge.
        canvas.ClipPath(floor, antialias: true);
        Scenery.FlatGlow(canvas, FireX, 606, 560, 0.3f, new(0xff, 0x92, 0x3c), 0.72f);
        Scenery.FlatGlow(canvas, FireX, 606, 240, 0.3f, Palette.Flame, 0.6f);
        canvas.Restore();
        var random = new Random(3);
        for (var i = 0; i < 420; i++)
        {
            // One number sets the depth of a tuft: from 0 to 1 its foot sinks from 524 to 714, its
            // height grows from 6 to 21 and its line from 1 to 2.
            var near = random.NextSingle();
            var (x, y, tall) = (random.NextSingle() * (Width + 300) - 150, 524 + near * 190, 6 + near * 15);
            // Light falls off in a flat ellipse around the fire. A tuft 260 to the side at height
            // 606 gets 1.05 - 0.5 = 0.55; above 0.8 lies a bare patch about 130 to each side and
            // 40 up and down.
            var light = Math.Clamp(1.05f - new Vector2((x - FireX) / 520, (y - 606) / 160).Length(), 0, 1);
            // Nobody lets grass grow round a fire.
            if (light > 0.8f) continue;

            Scenery.Line(canvas, $"M{x - 4} {y} q0 {-tall * 0.5f} {-tall * 0.3f} {-tall * 0.8f} M{x} {y} q1 {-tall * 0.6f} {tall * 0.1f} {-tall * 1.2f} M{x + 4} {y} q0 {-tall * 0.5f} {tall * 0.36f} {-tall * 0.9f}", 1 + near, Palette.Mix(new(0x44, 0x40, 0x74), new(0xf0, 0xa0, 0x60), light));
        }
    }

    /// <summary>What a company on the road owns.</summary>
    static void Belongings(SKCanvas canvas)
    {
        SKColor wood = new(0xa4, 0x68, 0x48), dark = new(0x44, 0x28, 0x34);
        foreach (var (x, y, size) in new[] { (420f, 536f, 54f), (468, 540, 42), (438, 492, 38), (980, 540, 46) })
        {
            Scenery.Shape(canvas, $"M{x - size / 2} {y} v{-size * 0.84f} h{size} v{size * 0.84f} Z", wood, dark, 2.6f);
            Scenery.Line(canvas, $"M{x - size / 2} {y - size * 0.28f} h{size} M{x - size / 2} {y - size * 0.56f} h{size} M{x - size * 0.4f} {y - 3} L{x + size * 0.4f} {y - size * 0.8f}", 2.4f, dark);
        }

        // Logs to sit on.
        foreach (var (x, y, half, lean) in new[] { (600f, 604f, 66f, 10f), (914, 606, 70, -10) })
        {
            Scenery.Line(canvas, $"M{x - half} {y - lean + 12} L{x + half} {y + lean + 12}", 30, new(0x14, 0x0c, 0x24, 0x90), 7);
            // A log is a dark stroke of 33 under a lighter one of 27, which leaves a rim of 3.
            // Both logs lean so that the end towards the fire is the lower one.
            Scenery.Line(canvas, $"M{x - half} {y - lean} L{x + half} {y + lean}", 33, dark.Darker(0.4f));
            Scenery.Line(canvas, $"M{x - half} {y - lean} L{x + half} {y + lean}", 27, wood.Darker(0.25f));
            Scenery.Line(canvas, $"M{x - half} {y - lean - 7} L{x + half} {y + lean - 7}", 7, new(0xf0, 0xa8, 0x70, 0x90));
        }

        TitleHarbour.Cat(canvas, 968, 594);
        canvas.At(1010, 552, 0.72f, Household.Luggage);
        canvas.At(342, 566, 0.8f, Household.Firewood);
        foreach (var (x, y, color) in new[] { (668f, 660f, new SKColor(0xc8, 0x50, 0x50)), (862, 664, new(0x50, 0x78, 0xc0)) }) canvas.At(x, y, 0.9f, seat => Household.Cushion(seat, color));
    }

    /// <summary>Supper is on.</summary>
    static void Fireplace(SKCanvas canvas)
    {
        // The fire burns inside the ring, so the far stones must be drawn before it and the near
        // ones after it.
        Stones(canvas, -1);
        Camping.Fire(canvas, FireX, 596);
        Stones(canvas, 1);
        Scenery.Line(canvas, "M682 628 L756 396 M838 628 L764 396", 9, new(0x24, 0x14, 0x20));
        Scenery.Line(canvas, "M682 626 L756 396 M838 626 L764 396", 4, new(0xa0, 0x60, 0x48));
        canvas.At(FireX, 522, 0.72f, Household.Pot);
        FirstEvening.Steam(canvas, FireX, 480);
    }

    /// <param name="side">Of the fire: behind it (−1) or before it (1).</param>
    static void Stones(SKCanvas canvas, int side)
    {
        for (var i = 0; i < 9; i++)
        {
            // Nine angles from 10 to 170 degrees make half a ring. As the sine is positive there,
            // side alone decides whether the stones lie above or below 604.
            var (sin, cos) = MathF.SinCos(MathF.PI * (i + 0.5f) / 9);
            var (x, y, half) = (FireX + cos * 66, 604 + side * sin * 15, 10 + i * 5 % 4);
            Scenery.Shape(canvas, $"M{x - half} {y + 6} C{x - half} {y - 8} {x - 4} {y - 11} {x + 2} {y - 10} C{x + half} {y - 8} {x + half + 2} {y + 4} {x + half} {y + 7} Z", new(0xd0, 0x98, 0x90), new(0x50, 0x34, 0x48), 2);
        }
    }

    static void Sparks(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 70; i++)
        {
            // The higher a spark, the farther it strays and the smaller it is. At 0.5 it is at
            // height 290, at most 95 from the fire's middle, with a radius of 1.75.
            var rise = random.NextSingle();
            var (x, y) = (FireX + (random.NextSingle() - 0.5f) * (30 + rise * 320), 500 - rise * 420);
            canvas.Glow(x, y, 12 - rise * 6, new(0xff, 0x92, 0x3c), 0.8f);
            using var spark = Brush.Circle(x, y, 2.4f - rise * 1.3f);
            canvas.Fill(spark, Palette.FlameHeart);
        }
    }

    /// <summary>A string of lanterns between the trees.</summary>
    static void Lights(SKCanvas canvas)
    {
        using var rope = Brush.Path("M-130 36 C200 126 420 126 700 50 C960 126 1200 126 1530 32");
        canvas.Stroke(rope, 3, new(0x14, 0x10, 0x24));
        using var measure = new SKPathMeasure(rope);
        // Thirteen lanterns hang at equal lengths along the rope, none at its ends. The remainder
        // varies their size without a generator, from 0.86 to 1.18: the first three get 1.02, 1.18
        // and 0.94.
        for (var i = 1; i < 14; i++)
        {
            var point = measure.GetPosition(measure.Length * i / 14);
            Wayside.Lantern(canvas, point.X, point.Y, 0.86f + i * 37 % 5 * 0.08f);
        }
    }
}
