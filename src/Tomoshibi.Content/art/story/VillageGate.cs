/*
 * Paints a village gate in three states: open and shut from within, and shut from outside. The two
 * inner views share one path, which lays the distance down first, then the gate in a layer of its
 * own that is tinted as a whole, and then whatever shines by itself. The outer view reuses the
 * wall, yard, doors and frame with the colours of night. Things on the ground are placed by a
 * common perspective that shrinks towards the horizon, and fixed seeds keep stones, grass and wood
 * grain the same at each drawing.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Household;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where home ends. Shut, the gate keeps the night out and all light in; open, it frames the whole journey: the road, the
/// lighthouse by the sea, and the lights that climb 雲嶺.
/// </summary>
static class VillageGate
{
    /// <summary>
    /// Horizon and sill carry the perspective. A point on the ground lies at y = 20 + 54 * near: 20
    /// at nearness 0, 74 at the gate itself, 128 at nearness 2.
    /// </summary>
    const float Horizon = 20;
    const float Sill = 74;
    // The lintel's lower edge, and how far the posts stand from the middle.
    const float Head = -84, Post = 110;

    // Who lives by the gate, from far to near, and which of their windows one sees.
    static readonly (float X, float Near, int[] Windows)[] s_houses = [(-226, 1.26f, [22]), (232, 1.3f, [-50, 22]), (-186, 2.3f, [22])];

    static readonly SKColor s_iron = new(0x70, 0x68, 0x88);

    public static Action<SKCanvas> Open { get; } = Once(static canvas => Paint(canvas, isOpen: true));

    public static Action<SKCanvas> Shut { get; } = Once(static canvas => Paint(canvas, isOpen: false));

    /// <summary>Shut behind the company. From here home is a seam of light, and some roofs over a wall.</summary>
    public static Action<SKCanvas> Outside { get; } = Once(static canvas =>
    {
        Heaven(canvas);
        // Drawn before the gate, so that wall and doors cover its middle and the light seems to
        // rise from the home behind them.
        FlatGlow(canvas, 0, -20, 420, 0.36f, Palette.Flame, 0.6f);
        FromOutside(canvas);
        FlatGlow(canvas, 0, Sill + 4, 90, 0.24f, Palette.Flame, 0.7f);
        // They like the light in the seam.
        foreach (var (x, y, size) in new[] { (34f, 62f, 0.1f), (-36, 64, 0.11f), (4, 68, 0.13f) }) canvas.At(x, y, size, Cast.SootMouse.Paint);
        // One generator goes through the firs of both sides, so that the second side carries on
        // its sequence and does not start it again.
        var random = new Random(4);
        foreach (var side in new[] { -1, 1 })
        {
            // Placed before the canvas is mirrored, so only the firs are turned round.
            Wayside.StoneLantern(canvas, (side * 240, 150, 0.7f), new(3));
            canvas.Save();
            // Firs have their light on the right, and here it comes from the gate.
            canvas.Scale(-side, 1);
            // All of them are given for the left. For side -1 the scale is 1 and they stay there;
            // for side 1 it is -1, and -470 becomes 470. Their feet go from 190 down to 250, so
            // nearer trees cover farther ones.
            foreach (var (x, foot, tall) in new[] { (-470f, 190f, 430f), (-402, 200, 330), (-350, 214, 250), (-430, 236, 400), (-540, 250, 480) }) Foliage.Fir(canvas, random, x, foot, tall);
            canvas.Restore();
        }

        DarkEdges(canvas, Edge, 470);
    });

    /// <summary>The gate with its wall and yard: 270 high, down to 74.</summary>
    public static void FromOutside(SKCanvas canvas)
    {
        // Here isOpen only chooses the colours of the night for the light. The doors are drawn
        // shut all the same, and the charms are told so.
        Lit(canvas, new(-600, -220, 600, 270), isOpen: true, static gate =>
        {
            // Before the wall, so that it hides their lower parts. Seen from within, houses come
            // after the wall instead, since they stand on this side of it.
            foreach (var x in new[] { -236, 226, -152, 148 }) Put(gate, x, 1.3f, VillageHouse.Paint);
            foreach (var side in new[] { -1, 1 }) Wall(gate, side);
            Yard(gate);
            Doors(gate);
            Frame(gate);
            Charms(gate, isOpen: false);
            Guardians(gate);
        });
        Lanterns(canvas);
        // A wide blurred stroke with a thin bright one over it. The seam breaks off from -46 to
        // -14, because the charm on the shut doors hangs there: its middle is at -84 + 54 = -30,
        // and it reaches 15 up and down. Whoever moves that charm must move the gap too.
        foreach (var (width, color, blur) in new[] { (9f, Palette.Flame.WithAlpha(110), 4f), (2, Palette.FlameHeart, 0) }) Line(canvas, $"M0 -53 V-46 M0 -14 V{Sill}", width, color, blur);
    }

    static void Paint(SKCanvas canvas, bool isOpen)
    {
        canvas.Save();
        // The road in the distance runs on to about y 87, below the sill. The clip ends it there,
        // and the 2 units beyond the sill lie under the yard, so that no gap shows between them.
        canvas.ClipRect(new(-600, -600, 600, Sill + 2));
        Distance(canvas);
        canvas.Restore();
        // The distance stays outside this layer and keeps its own colours. The layer is empty
        // where the gate stands open, and there the distance shows through.
        Lit(canvas, new(-600, -220, 600, 270), isOpen, gate =>
        {
            foreach (var side in new[] { -1, 1 }) Wall(gate, side);
            // The wall sinks below the sill as it comes nearer, and the yard covers that part.
            // Doors, posts and guardians have to follow, or the yard would cover their feet as
            // well.
            Yard(gate);
            if (isOpen) Leaves(gate);
            else Doors(gate);
            Frame(gate);
            Charms(gate, isOpen);
            Guardians(gate);
            // At this x the wall's tiles end at about y -26, which is where the rooster is put.
            gate.At(-200, -26, 0.9f, Rooster);
            foreach (var (x, near, _) in s_houses) Put(gate, x, near, VillageHouse.Paint);
        });
        // The houses are gone through a second time, outside the tinted layer, so that their
        // windows are not darkened with the walls. Both passes must use the same x and nearness,
        // or the light would slip off the windows.
        foreach (var (x, near, windows) in s_houses) Put(canvas, x, near, house => VillageHouse.Light(house, windows));
        Lanterns(canvas);
        if (isOpen) Moonlight(canvas);
        // This comes after the lanterns, so it needs a tinted layer of its own. The light is fixed
        // to the canvas and not to the area, so the colours match those of the gate's layer at the
        // same spot.
        Lit(canvas, new(230, 0, 480, 220), isOpen, static yard => yard.At(328, 177, 1.5f, HatRack));
        Wayside.StoneLantern(canvas, (-298, 192, 0.9f), new(3));
        DarkEdges(canvas, Edge, 470);
    }

    static void Distance(SKCanvas canvas)
    {
        Heaven(canvas);
        Moon(canvas, -240, -138, 20);
        // Enlarged by 1.16 about the horizon, because Journey takes the shift back before it draws
        // anything.
        canvas.At(0, Horizon, 1.16f, Journey);
    }

    static void Heaven(SKCanvas canvas)
    {
        // The last colour is given twice, so the sky does not change any more in its lowest part.
        Sky(canvas, new(0x06, 0x0a, 0x28), new(0x14, 0x1c, 0x54), new(0x48, 0x40, 0x90), new(0xc0, 0x80, 0xa0), new(0xc0, 0x80, 0xa0));
        for (var i = 0; i < 2; i++) Stars(canvas, 32 + i, 0);
        foreach (var (x, y, wide) in new[] { (-330, -60, 190), (250, -100, 160), (350, -70, 220) }) FlatGlow(canvas, x, y, wide, 0.07f, new(0xd8, 0x98, 0xc8), 0.4f);
    }

    /// <summary>What one sees from the sill: as far as 雲嶺.</summary>
    static void Journey(SKCanvas canvas)
    {
        // The origin was moved to the horizon, and this takes it back within the enlarged scale.
        // So y 20 stays where it is, while y 78, the near end of the road, comes to 20 + 58 *
        // 1.16, about 87.
        canvas.Translate(0, -Horizon);
        var mist = new SKColor(0xc8, 0x94, 0xb8);
        // A last glow in the east.
        canvas.Glow(26, -14, 150, new(0xff, 0xa0, 0xb8), 0.6f);
        foreach (var (x, top, half) in new[] { (-210f, -50f, 130f), (-390, -80, 170), (-62, -8, 60), (310, -48, 150), (470, -90, 170), (96, -14, 60) })
            Shape(canvas, $"M{x} {top} L{x - half * 0.3f} {top + 22} L{x - half} 30 H{x + half} L{x + half * 0.4f} {top + 24} L{x + half * 0.16f} {top + 12} Z", new(0x54, 0x50, 0xa0), mist, 0);
        Shape(canvas, "M22 -46 L12 -32 L-2 -26 L-14 -8 L-26 -4 L-62 26 H120 L70 2 L58 -2 L42 -26 L34 -30 Z", new(0x50, 0x4c, 0xa4), mist, 0);
        // The bright flank over the mountain. Its first six points repeat the right outline of the
        // shape before it, so a change to that outline has to be made in both.
        Shape(canvas, "M22 -46 L34 -30 L42 -26 L58 -2 L70 2 L120 26 H60 L44 4 L34 0 L36 -14 L26 -22 L29 -34 Z", new(0xd0, 0xc4, 0xf8), mist, 0);
        // Lights that wind up the mountain. The first is at 23, 18 where the path swings 15 to
        // each side; the last is near 24, -43 with a swing below 2, just under the peak at 22,
        // -46.
        for (var i = 0; i < 20; i++)
        {
            var (x, y) = (23 + MathF.Sin(i * 0.8f) * (15 - i * 0.7f), 18 - i * 3.2f);
            canvas.Glow(x, y, 5, Palette.Flame, 0.9f);
            using var light = Brush.Circle(x, y, 0.9f);
            canvas.Fill(light, Palette.FlameHeart);
        }

        FlatGlow(canvas, 30, -10, 70, 0.1f, SKColors.White, 0.5f);
        Shape(canvas, "M-200 15 H-16 L-30 32 H-200 Z", new(0xf0, 0xc0, 0xc8), new(0x68, 0x70, 0xb8), 0);
        // Both beams start at the lantern of the tower, which is drawn after them and so stands in
        // front.
        Line(canvas, "M-56 14 L-200 -10 M-56 14 L0 9", 2.4f, Palette.FlameHeart.WithAlpha(150), 1);
        Shape(canvas, "M-58 24 L-57 12 H-55 L-54 24 Z", SKColors.White, new(0x88, 0x80, 0xb0), 0.5f);
        canvas.Glow(-56, 13, 14, Palette.FlameHeart);
        Ground(canvas, 25, 1.4f, 6, new(0x68, 0x64, 0xa4), new(0x2c, 0x38, 0x60));
        Road(canvas);
        var random = new Random(3);
        // From far to near, so that later rows cover earlier ones. The size also gives the colour:
        // 0.06 is mixed at 0.42 and 0.13 at 0.91, so sizes above 1/7 would go past the darker
        // colour.
        foreach (var (from, to, y, size) in new[] { (26f, 110f, 30f, 0.07f), (-110, -34, 31, 0.06f), (44, 120, 42, 0.12f), (-120, -50, 46, 0.13f) })
            Foliage.Firs(canvas, random, 12, y, size, Palette.Mix(new(0x48, 0x50, 0x90), new(0x24, 0x34, 0x5c), size * 7), from, to);
        // Lamps from far to near, 0.8 down to 0.24 along the road. Even numbers stand at the left,
        // odd ones at the right, 2 beyond the edge. They grow with the road's width, from about
        // 0.1 to 0.34.
        for (var i = 10; i > 2; i--)
        {
            var (x, y, half) = Way(i * 0.08f);
            Wayside.StoneLamp(canvas, x + (i % 2 * 2 - 1) * (half + 2), y, 0.07f + half * 0.007f);
        }
    }

    /// <summary>The road's middle and half its width, from the sill at 0 to the mountain at 1.</summary>
    static (float X, float Y, float Half) Way(float far)
    {
        // The power crowds the far part together as perspective does. An argument above 1 would
        // give no number at all, since the base becomes negative.
        var near = MathF.Pow(1 - far, 1.8f);
        // At 0 the last factor removes the sway, so the road leaves from the middle of the gate: x
        // 0, y 78, half width 62.7. The sway has its full share from 0.25 on. At 1 the road ends
        // near x 23, y 24 with a half width of 0.7, at the foot of the mountain's lights.
        return (20 * far + 34 * MathF.Sin(far * 8.5f) * (0.12f + near) * MathF.Min(1, far * 4), 24 + near * 54, 0.7f + near * 62);
    }

    static void Road(SKCanvas canvas)
    {
        var bends = Enumerable.Range(0, 41).Select(static i => Way(i / 40f)).ToArray();
        // Along the left edge to the mountain and back along the right one, which closes the
        // outline without crossing itself. The array keeps its own order, and the ruts rely on
        // that.
        using var road = Brush.Polygon([.. bends.Select(static bend => new SKPoint(bend.X - bend.Half, bend.Y)), .. bends.Reverse().Select(static bend => new SKPoint(bend.X + bend.Half, bend.Y))]);
        canvas.Fill(road, Brush.Down(road.Bounds, new(0xff, 0xdc, 0xd8), new(0xb0, 0xa0, 0xd0), new(0x90, 0x84, 0xb8)));
        // Only the first 28 of 41 points, up to 0.675 of the way. Farther on the road is so narrow
        // that the two ruts would run together.
        foreach (var rut in new[] { -0.5f, 0.5f })
            Line(canvas, "M" + string.Join(" L", bends[..28].Select(bend => $"{bend.X + bend.Half * rut} {bend.Y}")), 1.2f, new(0x78, 0x68, 0xa0, 0x90));
        var random = new Random(8);
        var grass = "";
        for (var i = 0; i < 120; i++)
        {
            var (x, y, half) = Way(random.NextSingle() * 0.7f);
            // A sign of -1 or 1 picks the side. Adding the half width first keeps tufts off the
            // road, up to 90 away from its edge.
            x += (random.Next(2) * 2 - 1) * (half + random.NextSingle() * 90);
            grass += $"M{x} {y} l{random.Next(-1, 2)} {-0.6f - half * 0.04f}";
        }

        // All tufts are gathered in one path and drawn in a single stroke, so the half transparent
        // colour does not add up where they overlap.
        Line(canvas, grass, 0.8f, new(0x98, 0xa0, 0xd0, 0x90));
    }

    /// <summary>A place on the ground. At 1 it is as near as the gate, and things are twice as large at 2.</summary>
    static SKPoint At(float x, float near) => new(x * near, Horizon + (Sill - Horizon) * near);

    static void Put(SKCanvas canvas, float x, float near, Action<SKCanvas> thing)
    {
        // Nearness spreads x, lowers y and enlarges the thing, all by the same number. A house at
        // 232 with nearness 1.3 stands at 301.6, 90.2 and is drawn 1.3 times as large.
        var place = At(x, near);
        canvas.At(place.X, place.Y, near, thing);
    }

    /// <summary>Stones with moss, and tiles on top. It comes nearer towards the edges, as if it held whoever stands here.</summary>
    static void Wall(SKCanvas canvas, int side)
    {
        // Seeds 4 and 6, so that the two sides have different stones, each side the same ones at
        // each drawing.
        var random = new Random(side + 5);
        // Begins just beyond the posts at 110. A column is 20 wide and the next follows after
        // 14.6, so they overlap and leave no gaps.
        for (var x = 112f; x < 420;)
        {
            // Grows from 1.002 beside the post to 1.37 at the last column. That one is pushed out
            // to x 574, with its foot at y 94.
            var size = 1 + (x - 110) * 0.0012f;
            var foot = At(x, size);
            canvas.Save();
            canvas.Translate(side * foot.X, foot.Y);
            // The side mirrors each column, so the same shapes serve left and right.
            canvas.Scale(side * size, size);
            Shape(canvas, "M-2 2 V-92 H18 V2 Z", Edge.Lighter(0.1f), Edge, 0);
            for (var row = 0; row < 7; row++)
            {
                // Rows count upwards from the ground, 10 apart. Only the top row, right under the
                // plaster, takes on some of the moss's colour.
                var (left, wide, tone) = (random.Next(-4, 3), 13 + random.Next(7), Palette.Mix(Stone, Moss, row < 6 ? 0 : 0.3f).Darker(random.NextSingle() * 0.3f));
                Shape(canvas, $"M{left} {-row * 10} C{left - 3} {-row * 10 - 11} {left + 2} {-row * 10 - 11} {left + wide * 0.5f} {-row * 10 - 11} C{left + wide + 3} {-row * 10 - 11} {left + wide + 1} {-row * 10 - 3} {left + wide - 1} {-row * 10} Z", tone.Lighter(0.1f), tone.Darker(0.35f), 1);
                if (random.Next(4) == 0) Line(canvas, $"M{left + 2} {-row * 10 - 9} q5 -3 10 0 M{left + 4} {-row * 10 - 7} q3 -1 5 1", 2.4f, Moss);
            }

            Shape(canvas, "M-1 -70 H17 V-84 H-1 Z", Paper, Paper.Darker(0.2f), 0);
            Shape(canvas, "M-1 -82 L1 -96 H15 L17 -82 q-9 5 -18 0 Z", new(0x78, 0x7c, 0xa8), new(0x40, 0x40, 0x68), 1.2f);
            Line(canvas, "M8 -96 V-80", 1.6f, Edge);
            canvas.Restore();
            x += 14.6f;
        }
    }

    /// <summary>Flagstones lead out. Grass grows where nobody walks.</summary>
    static void Yard(SKCanvas canvas)
    {
        var random = new Random(9);
        Shape(canvas, $"M-620 {Sill} H620 V330 H-620 Z", new(0x88, 0x74, 0x6c), new(0x70, 0x60, 0x68), 0);
        // Each row of flagstones is deeper than the one before, as perspective asks. The first
        // begins at 0.98, and with the joint of 0.02 its upper edge lies exactly on the sill.
        for (var near = 0.98f; near < 4;)
        {
            var next = near * 1.14f + 0.03f;
            // The last stone of a row starts below 66 and is at most 37 wide, so the path stays
            // within 103, narrower than the gate.
            for (var x = -74f - random.Next(10); x < 66;)
            {
                var wide = 20 + random.Next(18);
                var tone = Stone.Darker(random.NextSingle() * 0.22f);
                // Two far corners and two near ones. What is taken off at each side leaves the
                // joints, where the earth shows.
                var (a, b, c, d) = (At(x + 1.6f, near + 0.02f), At(x + wide - 1, near + 0.02f), At(x + wide - 1 - random.Next(3), next - 0.02f), At(x + 1.6f + random.Next(3), next - 0.02f));
                Shape(canvas, $"M{a.X + 2} {a.Y} L{b.X - 2} {b.Y} Q{b.X} {b.Y} {(b.X + c.X) / 2} {(b.Y + c.Y) / 2} Q{c.X} {c.Y} {c.X - 5 * near} {c.Y} L{d.X + 5 * near} {d.Y} Q{d.X} {d.Y} {(a.X + d.X) / 2} {(a.Y + d.Y) / 2} Q{a.X} {a.Y} {a.X + 2} {a.Y} Z", tone, tone.Darker(0.18f), 1.2f);
                x += wide;
            }

            near = next;
        }

        for (var i = 0; i < 170; i++)
        {
            // The power draws the tufts towards the gate, where the ground is foreshortened and
            // they should stand closer. Nearness runs from 1.04 to 3.44.
            var near = 1.04f + MathF.Pow(random.NextSingle(), 1.4f) * 2.4f;
            var place = At((random.Next(2) * 2 - 1) * (76 + random.NextSingle() * 200), near);
            Line(canvas, $"M{place.X - 2 * near} {place.Y} q0 {-3 * near} {-2 * near} {-5 * near} M{place.X} {place.Y} q0 {-4 * near} {near} {-7 * near} M{place.X + 2 * near} {place.Y} q0 {-3 * near} {3 * near} {-5 * near}", 0.9f + near * 0.4f, Moss.Darker(random.NextSingle() * 0.4f));
        }
    }

    /// <summary>Seven stone guardians, one more than everybody knows of.</summary>
    static void Guardians(SKCanvas canvas)
    {
        // From 137 to 194.6 along the wall at the right. Each second one stands 0.03 nearer, which
        // makes the row uneven.
        for (var i = 0; i < 7; i++) Put(canvas, 137 + i * 9.6f, 1.1f + i % 2 * 0.03f, Guardian);
    }

    static void Doors(SKCanvas canvas)
    {
        var random = new Random(2);
        const float plank = Post / 6;
        // Twelve planks, six for each door, so that a joint falls on the middle. The limit is 1
        // short of the post, because the sum of rounded steps might end just below 110 and add a
        // thirteenth.
        for (var x = -Post; x < Post - 1; x += plank)
        {
            var tone = Wood.Darker(random.NextSingle() * 0.2f);
            Shape(canvas, $"M{x} {Head - 2} h{plank} V{Sill} h{-plank} Z", tone.Darker(0.1f), tone.Darker(0.35f), 1.4f);
            for (var i = 0; i < 3; i++) Line(canvas, $"M{x + 3 + i * 5} {random.Next(-76, 10)} v{20 + random.Next(40)}", 0.9f, Edge.WithAlpha(90));
        }

        // Moonlight comes through the gap between the shut doors.
        Line(canvas, $"M0 {Head} V{Sill}", 1.4f, new(0xa8, 0xc0, 0xff));
        foreach (var y in new[] { -58, -2, 52 })
            foreach (var side in new[] { -1, 1 })
            {
                Shape(canvas, $"M{side * Post} {y} H{side * 36} L{side * 28} {y + 6} L{side * 36} {y + 12} H{side * Post} Z", s_iron, s_iron.Darker(0.5f), 1.6f);
                // Five studs on each band, from 42 to 98. The next would be at 112, already on the
                // post.
                for (var x = 42; x < Post; x += 14)
                {
                    using var stud = Brush.Circle(side * x, y + 6, 2.6f);
                    canvas.Fill(stud, s_iron.Lighter(0.5f));
                }
            }

        foreach (var x in new[] { -16, 16 })
        {
            using var ring = Brush.Circle(x, 24, 9);
            // The dark ring is wider than the brass one drawn over it, and what remains visible
            // makes its outline.
            canvas.Stroke(ring, 5, Edge);
            canvas.Stroke(ring, 2.6f, Palette.Brass.Lighter(0.3f));
        }
    }

    /// <summary>They have swung out, away from us.</summary>
    static void Leaves(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
            for (var plank = 0; plank < 4; plank++)
            {
                // Each plank lies between two nearnesses, from 1 at the post down to 0.8 at the
                // free edge. Top and bottom shrink towards the horizon with the same number: the
                // free edge runs from about -63 to 63, while at the post it is -84 to 74.
                var (from, to) = (1 - plank * 0.05f, 0.95f - plank * 0.05f);
                Shape(canvas, $"M{side * (Post * from + plank)} {Horizon + (Head - Horizon) * from} L{side * (Post * to + plank)} {Horizon + (Head - Horizon) * to} V{Horizon + (Sill - Horizon) * to} L{side * (Post * from + plank)} {Horizon + (Sill - Horizon) * from} Z",
                    Wood.Darker(0.3f), Wood.Darker(0.5f), 1.4f);
            }
    }

    static void Frame(SKCanvas canvas)
    {
        var random = new Random(7);
        foreach (var side in new[] { -1, 1 })
        {
            // Widths are multiplied by the side, so posts, feet and bands grow outwards from the
            // opening at both sides.
            Shape(canvas, $"M{side * Post} {Head - 20} h{side * 28} V{Sill} h{side * -28} Z", Wood.Lighter(0.1f), Wood.Darker(0.2f), 2.4f);
            for (var i = 0; i < 6; i++) Line(canvas, $"M{side * (Post + 4 + i * 4)} {random.Next(-70, 0)} v{20 + random.Next(50)}", 1, Edge.WithAlpha(110));
            Shape(canvas, $"M{side * (Post - 6)} {Sill - 8} h{side * 40} l{side * 4} 16 h{side * -48} Z", Stone.Lighter(0.1f), Stone.Darker(0.4f), 2);
            Shape(canvas, $"M{side * (Post - 1)} -12 h{side * 30} v9 h{side * -30} Z", s_iron, s_iron.Darker(0.5f), 1.6f);
        }

        // The lintel lies over the tops of the posts, and roof, rafters and crest come over it in
        // turn.
        Shape(canvas, $"M-208 {Head - 24} H208 L202 {Head} H-202 Z", Wood.Lighter(0.16f), Wood.Darker(0.3f), 2.4f);
        Line(canvas, $"M-180 {Head - 16} H-60 M-100 {Head - 10} H40 M20 {Head - 17} H150 M90 {Head - 8} H190", 1, Edge.WithAlpha(120));
        VillageHouse.Roof(canvas, Head - 26, 250, 126, 58, 26);
        for (var x = -216; x < 220; x += 12) Shape(canvas, $"M{x} {Head - 27} h5 v9 h-5 Z", Wood.Lighter(0.35f), Wood, 1);
        Shape(canvas, $"M-24 {Head - 42} h48 l-4 44 h-40 Z", Wood.Darker(0.4f), Wood.Darker(0.6f), 2.4f);
        Shape(canvas, $"M-19 {Head - 38} h38 l-3 36 h-32 Z", new(0x58, 0x3c, 0x50), new(0x38, 0x24, 0x38), 1.4f);
        using var crest = Symbols.Flame(SKRect.Create(-11, Head - 35, 22, 30));
        canvas.Fill(crest, Brush.Down(crest.Bounds, Palette.BrassLight, Palette.Flame));
    }

    /// <summary>It hangs before the doors and shows the wind that comes in.</summary>
    static void Charms(SKCanvas canvas, bool isOpen)
    {
        canvas.Save();
        // From here y counts from the lintel's lower edge, so everything hangs along if that edge
        // is moved.
        canvas.Translate(0, Head);
        Rope(canvas, "M-112 2 C-60 20 60 20 112 2", 9, Edge, Straw.Lighter(0.2f));
        foreach (var x in new[] { -112, 112 }) Shape(canvas, $"M{x - 8} 2 a8 8 0 1 1 16 0 a8 8 0 1 1 -16 0 Z M{x - 3} 9 h6 l4 18 h-14 Z", Straw.Lighter(0.2f), Straw.Darker(0.2f), 1.6f);
        foreach (var x in new[] { -112, 112 }) Line(canvas, $"M{x - 6} 5 q8 4 12 -3 M{x - 7} 0 q7 4 12 -4 M{x - 4} -5 q4 2 8 0 M{x - 2} 12 v12 M{x + 3} 12 v12", 1.2f, Edge.WithAlpha(170));
        foreach (var (x, y) in new[] { (-86f, 8f), (-54, 14), (46, 15), (76, 10) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            // Pushes the strips to the right the farther down they are: at their lower end, 30
            // below the rope, by 15 at the left and 21 at the right. The nested save keeps the
            // slant from reaching the next strip.
            if (isOpen) canvas.Skew(x < 0 ? 0.5f : 0.7f, 0);
            Shape(canvas, "M-4 0 H4 L2 9 H9 L6 18 H13 L9 30 H2 L5 21 H-1 L2 12 H-5 Z", SKColors.White, Paper.Darker(0.1f), 1.2f);
            canvas.Restore();
        }

        // Three charms stay where they are. The fourth hangs straight before the shut doors, and
        // flies aside at 38 degrees when the gate is open.
        foreach (var (x, y, lean) in new[] { (-124f, 32f, 3f), (124, 36, -2), (124, 94, 4), isOpen ? (64, 90, 38) : (0, 54, 1) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(lean);
            Shape(canvas, "M-8 -15 H8 V15 H-8 Z", SKColors.White, Paper.Darker(0.06f), 1.4f);
            Line(canvas, "M0 -11 V10 M-4 -8 H4 M-4 -3 L4 -1 M-4 4 H4", 1.8f, Edge);
            Shape(canvas, "M-5 6 H5 V13 H-5 Z", new(0xe0, 0x50, 0x40), new(0xe0, 0x50, 0x40), 0);
            canvas.Restore();
        }

        canvas.Restore();
    }

    /// <summary>Shut in, everything is warm. Through the open gate comes the night, and only lanterns and windows hold out.</summary>
    static void Lit(SKCanvas canvas, SKRect area, bool isOpen, Action<SKCanvas> paint)
    {
        // A layer of its own, so that the light multiplies only what paint has drawn. Where
        // nothing was drawn it stays transparent, and the picture below keeps its colours.
        canvas.SaveLayer(area, null);
        paint(canvas);
        // Five colours from the middle outwards, as many as the stops in the gradient need.
        SKColor[] colors = isOpen
            ? [new(0xb8, 0xb0, 0xf0), new(0xa8, 0x98, 0xd8), new(0xb8, 0x84, 0x9c), new(0x98, 0x6c, 0x84), new(0x48, 0x40, 0x74)]
            : [new(0xff, 0xe8, 0xc0), new(0xff, 0xc8, 0x90), new(0xc8, 0x88, 0x80), new(0x70, 0x58, 0x88), new(0x38, 0x38, 0x70)];
        // A circle of radius 1 is stretched to 440 by 270 and only then moved down by 30; the
        // other way round the shift would be stretched as well. Beyond the ellipse the last and
        // darkest colour goes on.
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(
                new(0, 0), 1, colors, [0, 0.3f, 0.56f, 0.8f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(440, 270).PostConcat(SKMatrix.CreateTranslation(0, 30))),
        };
        // Covers just the area, so anything painted outside it would miss the light. The area has
        // to hold all that paint draws.
        canvas.DrawRect(area, light);
        canvas.Restore();
    }

    /// <summary>The gate's lanterns, and smoke over the roofs.</summary>
    static void Lanterns(SKCanvas canvas)
    {
        // Glow and the pool of light on the ground come first, the lantern last. Callers do this
        // outside the tinted layer, which would dim them.
        foreach (var x in new[] { -164, 164 })
        {
            canvas.Glow(x, Head + 40, 150, new(0xff, 0x88, 0x40), 0.6f);
            FlatGlow(canvas, x, Sill + 16, 150, 0.26f, Palette.Flame, 0.8f);
            Wayside.Lantern(canvas, x, Head, 1.3f);
        }

        // Each column of smoke starts about 20 to the right of one of the two far houses, at -285
        // and 302.
        foreach (var (x, y) in new[] { (-262, -66), (322, -60) })
            Line(canvas, $"M{x} {y} c-14 -20 12 -34 0 -56 c-10 -20 14 -30 6 -52", 9, new(0xc8, 0xb8, 0xe0, 0x38), 5);
    }

    static void Moonlight(SKCanvas canvas)
    {
        SKColor moon = new(0xa0, 0xb0, 0xff);
        // The opening's light spreads out on the ground, from 78 at each side on the sill to 300
        // at the lower edge.
        using var way = Brush.Polygon(new(-78, Sill), new(78, Sill), new(300, 330), new(-300, 330));
        // Screen can only brighten, so the stones stay visible beneath. The strength falls from
        // about 0.75 at the sill to 0.12 at y 230.
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = Brush.Down(new(0, Sill, 0, 230), moon.WithAlpha(190), moon.WithAlpha(30)), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
        canvas.Save();
        // Keeps the blur from spilling over the sill into the distance.
        canvas.ClipRect(new(-600, Sill, 600, 330));
        canvas.DrawPath(way, paint);
        canvas.Restore();
        // A thin rim of the same light along the inner edges of both posts.
        Line(canvas, $"M{-Post} {Head + 12} V{Sill - 8} M{Post} {Head + 12} V{Sill - 8}", 1.6f, moon.Lighter(0.3f).WithAlpha(100), 0.8f);
    }
}
