/*
 * Paints a lacquered room from back to front, and the toys on its floor in a separate step. Paint
 * lays down the wall, gold clouds, pinned drawings, panels and floor, then the pillars and
 * curtains on both sides, and last the beam that covers their tops. Toys is a call of its own so
 * that PaintedSun can put the window and its sill between the room and the things standing before
 * them. The clouds take their shapes from one seeded random source, so the room looks the same
 * each time.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Where the princesses of 暁宮 grow up: lacquer, gold leaf, and toys on the mats.</summary>
static class Nursery
{
    /// <summary>
    /// These three colours are shared with PaintedSun, so that the window matches the room.
    /// </summary>
    public static readonly SKColor Edge = new(0x18, 0x0a, 0x20);
    public static readonly SKColor Lacquer = new(0xc0, 0x40, 0x3c);
    public static readonly SKColor Gold = new(0xff, 0xcc, 0x50);

    static readonly SKColor s_wall = new(0x64, 0x38, 0x58);

    /// <param name="light">Where the window's light falls on the floor.</param>
    public static void Paint(SKCanvas canvas, SKPoint light)
    {
        Sky(canvas, s_wall.Darker(0.1f), s_wall, s_wall.Darker(0.1f));
        // The clouds draw from this one source in turn. Adding, removing or moving an entry in the
        // list below also reshapes the clouds after it.
        var random = new Random(3);
        foreach (var (x, y, half) in new[] { (-190f, -206f, 100f), (180, -164, 120), (-196, 4, 76), (200, 14, 96), (-330, -110, 70), (330, -60, 60) }) Cloud(canvas, random, x, y, half);
        // Each entry is the number of a drawing in Mornings, its middle and its turn in degrees.
        // All five drawings appear, some of them twice.
        foreach (var (which, x, y, turn) in new[] { (0, 150f, -198f, 5f), (1, 94, -216, -7), (2, -164, -206, -8), (3, 176, -128, -4), (4, -236, -132, 5), (1, -238, -54, -6), (4, 234, -164, 6), (0, -318, -150, -5), (2, 322, -120, 4) })
            Mornings.Pin(canvas, which, x, y, turn);
        // The panels reach down to y 178 and the floor begins at 176, so the floor must follow to
        // cover their lower edge.
        Panels(canvas);
        Floor(canvas, light);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // A scale of -1 mirrors the right side about x 0: the pillar from 264 to 294 also
            // appears from -294 to -264. Pillar and Curtain therefore hold coordinates for the
            // right side alone, and the lit edge of both pillars faces the middle of the room.
            canvas.Scale(side, 1);
            Pillar(canvas);
            Curtain(canvas);
            canvas.Restore();
        }

        // Reaches down to y -248 and so hides the upper ends of pillars and curtains, which start
        // at -260.
        Shape(canvas, "M-600 -600 H600 V-248 H-600 Z", Lacquer.Darker(0.5f), Lacquer.Darker(0.4f));
        Line(canvas, "M-600 -252 H600", 2.4f, Gold.Darker(0.2f));
    }

    /// <summary>Of gold leaf, as on old screens.</summary>
    static void Cloud(SKCanvas canvas, Random random, float x, float y, float half)
    {
        // Rows -1 to 1, or to 2 when the random number is 1, which makes three or four bands. The
        // bands are made only when Joined walks through them, so going through the sequence a
        // second time would draw new random numbers and give another cloud.
        var bands = Enumerable.Range(-1, 3 + random.Next(2)).Select(row =>
        {
            // Row 0 has the full width and stays centred, which keeps the cloud round x; the
            // others get 0.4 to 0.8 of it and shift by up to 0.35 of half. With half 100, row 0 is
            // 200 wide and another row 80 to 160 wide, up to 35 aside.
            var (wide, aside) = (half * (row == 0 ? 1 : 0.4f + random.NextSingle() * 0.4f), row == 0 ? 0 : half * (random.NextSingle() - 0.5f) * 0.7f);
            // Bands are 17 high but only 14 apart, so neighbours overlap by 3 and join into one
            // shape.
            return Brush.Box(SKRect.Create(x + aside - wide, y + row * 14 - 8, wide * 2, 17), 8.5f);
        });
        using var cloud = Brush.Joined(bands);
        canvas.Fill(cloud, Brush.Across(cloud.Bounds, new(0xe0, 0xa0, 0x50), new(0xb0, 0x70, 0x48), new(0xd8, 0x98, 0x50)));
        canvas.Within(cloud, leaf =>
        {
            var seams = "";
            // A grid of squares 17 wide, the single leaves. The upright seams run from y - 26 to y
            // + 64, past the bands at y - 22 to y + 37, and the shape of the cloud trims them.
            for (var i = -7; i < 8; i++) seams += $"M{x + i * 17} {y - 26} v90 M{x - half} {y + i * 17} h{half * 2}";
            Line(leaf, seams, 0.8f, new(0xff, 0xe0, 0x90, 0x60));
        });
        canvas.Stroke(cloud, 1.6f, Edge.WithAlpha(150));
    }

    static void Pillar(SKCanvas canvas)
    {
        using var post = Brush.Box(new(264, -260, 294, 184), 0);
        canvas.Fill(post, Brush.Across(new(264, 0, 294, 0), Lacquer.Lighter(0.2f), Lacquer.Darker(0.1f), Lacquer.Darker(0.6f)));
        canvas.Stroke(post, 2, Edge);
        // Three brass bands with a zigzag along the upper edge. Six steps of 5.7 make 34.2, which
        // fits the width of 34 from x 262 to 296; a change to one needs the other.
        foreach (var y in new[] { -180, 34, 168 }) Shape(canvas, $"M262 {y} H296 V{y + 14} H262 Z M262 {y} l5.7 -6 l5.7 6 l5.7 -6 l5.7 6 l5.7 -6 l5.7 6 Z", Palette.BrassLight, Palette.BrassDark, 1.4f);
    }

    static void Curtain(SKCanvas canvas)
    {
        using var cloth = Brush.Path("M330 -260 H620 V300 H420 C444 200 420 120 392 60 C430 0 360 -120 330 -260 Z");
        canvas.Fill(cloth, Brush.Down(cloth.Bounds, new(0xd8, 0x68, 0x60), new(0x90, 0x38, 0x50)));
        canvas.Within(cloth, _ =>
        {
            // Seven folds that are gathered where the rope holds the cloth: they spread over 216
            // at the top, over 84 at y 60, and over 156 at the bottom. They start and end beyond
            // the cloth, so that their ends don't show.
            for (var i = 0; i < 7; i++) Line(canvas, $"M{360 + i * 36} -270 C{390 + i * 34} -120 {440 + i * 16} 0 {398 + i * 14} 60 C{430 + i * 18} 140 {446 + i * 22} 220 {430 + i * 26} 310", 9, new(0x60, 0x1c, 0x40, 0x90), 3);
        });
        canvas.Stroke(cloth, 2.6f, Edge);
        Rope(canvas, "M388 50 C420 74 470 74 520 60", 9, Gold.Darker(0.5f), Gold);
        Shape(canvas, "M392 60 L384 104 H404 L400 60 Z", Gold, Gold.Darker(0.4f), 1.8f);
    }

    static void Panels(SKCanvas canvas)
    {
        Shape(canvas, "M-600 104 H600 V178 H-600 Z", Lacquer.Darker(0.66f), Lacquer.Darker(0.8f));
        // Eleven panels from x -560 to 560, each 100 wide with a gap of 12 to the next.
        for (var x = -560f; x < 600; x += 112)
        {
            using var panel = Brush.Box(SKRect.Create(x + 6, 118, 100, 46), 3);
            canvas.Fill(panel, Brush.Down(panel.Bounds, new(0x58, 0x30, 0x50), new(0x48, 0x28, 0x48)));
            canvas.Within(panel, waves =>
            {
                for (var row = 0; row < 4; row++)
                    for (var i = 0; i < 7; i++)
                        foreach (var radius in new[] { 10f, 6.5f, 3 })
                        {
                            // Odd rows move 10 to the left, half the distance between two circles,
                            // so each wave sits between two of the row above.
                            using var wave = Brush.Circle(x + 4 + i * 20 - row % 2 * 10, 130 + row * 12, radius);
                            // Only the largest circle is filled. It hides the lower parts of the
                            // row above and leaves scales, which is why the rows go downwards and
                            // radius 10 comes before the smaller rings.
                            if (radius == 10) waves.Fill(wave, new SKColor(0x50, 0x2c, 0x4c));
                            waves.Stroke(wave, 1, new(0xd8, 0x98, 0x50, 0xa0));
                        }
            });
            canvas.BrassEdge(panel, 1.6f);
        }
    }

    /// <summary>
    /// The borders of the mats fan out from light.X, so the light also sets where the floor seems
    /// to vanish. With light.X -40, the border for i 1 runs from x 150 at the wall to 230 at y 300,
    /// and widens from 8 to 14.
    /// </summary>
    static void Floor(SKCanvas canvas, SKPoint light)
    {
        Shape(canvas, "M-600 176 H600 V600 H-600 Z", new(0xb0, 0xa0, 0x70), new(0x80, 0x74, 0x58), 2.4f);
        var weave = "";
        // The gap between the lines grows towards the viewer, from 1.52 at y 180 to about 5 near
        // 300, which makes the floor look flat.
        for (var y = 180f; y < 300; y += 1.4f + (y - 176) * 0.03f) weave += $"M-600 {y} H600";
        Line(canvas, weave, 0.7f, new(0x50, 0x40, 0x30, 0x50));
        // The borders of the mats.
        for (var i = -2; i <= 2; i++) Shape(canvas, $"M{light.X + i * 190 - 4} 177 h8 L{light.X + i * 270 + 7} 300 h-14 Z", new(0x80, 0x74, 0x58), new(0x68, 0x5c, 0x50), 0.8f);
        FlatGlow(canvas, light.X, light.Y, 230, 0.22f, new(0xff, 0xc0, 0x60), 0.9f);
    }

    /// <summary>
    /// Must follow whatever stands behind the toys; PaintedSun calls it after the sill. The
    /// coordinates are those of the room.
    /// </summary>
    public static void Toys(SKCanvas canvas)
    {
        Cushions(canvas);
        Puddle(canvas);
        canvas.At(-150, 222, 1.5f, static rooster =>
        {
            // The shadow lies at y 17, just where the wheels touch the ground: their middle is at
            // 12 and their radius is 5.
            Line(rooster, "M-14 17 H18", 4, Edge.WithAlpha(150), 2);
            Shape(rooster, "M-18 6 H20 V10 H-18 Z", new(0xe0, 0xb0, 0x60), new(0xa0, 0x70, 0x48), 1.2f);
            Household.Rooster(rooster);
            rooster.Ball(-11, 12, 5, new SKColor(0xd8, 0x58, 0x48), 1.4f);
            rooster.Ball(13, 12, 5, new SKColor(0xd8, 0x58, 0x48), 1.4f);
        });
        foreach (var (x, y, radius, color) in new[] { (-176f, 254f, 13f, new SKColor(0x60, 0x80, 0xd8)), (-78, 204, 10, new(0xd8, 0x60, 0x70)), (-240, 214, 12, new(0xd8, 0x60, 0x70)), (250, 210, 13, new(0x60, 0xa0, 0x90)) })
            Ball(canvas, x, y, radius, color);
    }

    /// <summary>Wound from thread.</summary>
    static void Ball(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        Shade(canvas, x, y + radius * 0.9f, radius * 1.4f, Edge);
        canvas.Ball(x, y, radius, color, 2);
        using var ball = Brush.Circle(x, y, radius);
        canvas.Within(ball, threads =>
        {
            foreach (var turn in new[] { 0, 60, 120 })
            {
                threads.Save();
                // The threads are drawn for a ball of radius 10 and scaled to fit, by 1.3 for a
                // radius of 13. Three turns of 20, 80 and 140 degrees cross in the middle.
                threads.Place(x, y, turn + 20, radius / 10);
                Line(threads, "M-10 0 Q0 -5 10 0 Q0 5 -10 0 M-10 0 H10", 1, Palette.Paper);
                threads.Restore();
            }
        });
    }

    /// <summary>A pot has fallen over, and somebody has stepped into it.</summary>
    static void Puddle(SKCanvas canvas)
    {
        Shape(canvas, "M-92 246 C-96 236 -66 230 -44 234 C-24 228 4 236 0 246 C2 256 -30 256 -44 253 C-64 260 -92 256 -92 246 Z", Gold.Lighter(0.2f), new(0xf0, 0x98, 0x38), 1.6f);
        Shape(canvas, "M-104 226 L-78 222 C-68 226 -68 244 -76 250 L-104 246 C-112 240 -112 230 -104 226 Z", new(0x70, 0x80, 0xc0), new(0x40, 0x48, 0x88));
        Shape(canvas, "M-78 222 C-68 226 -68 244 -76 250 C-84 246 -86 226 -78 222 Z", Gold, new(0xe0, 0x80, 0x30), 1.4f);
        // Footprints leading away to the right, towards the cushions. The y values alternate
        // between near and far to set the two feet apart.
        foreach (var (x, y, turn) in new[] { (14f, 240f, 66f), (32, 250, 80), (50, 238, 74), (68, 246, 84) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            // The squash comes before the turn in the code and so acts after it on the shape: the
            // print is turned first, then flattened onto the floor. The other way round, it would
            // be squashed along its own length and look skewed.
            canvas.Scale(1, 0.5f);
            canvas.RotateDegrees(turn);
            Shape(canvas, "M-4 0 C-6 -10 5 -11 5 -3 C5 2 3 4 3 8 C3 13 -3 13 -3 8 C-3 5 -4 3 -4 0 Z", Gold, Gold, 0);
            // Strokes 0.1 long but 2.6 thick, which leaves mere dots for the toes.
            Line(canvas, "M-5 -12 h0.1 M-1.6 -14 h0.1 M1.8 -13.6 h0.1 M4.8 -11.6 h0.1", 2.6f, Gold);
            canvas.Restore();
        }
    }

    /// <summary>Piled up to reach the window.</summary>
    static void Cushions(SKCanvas canvas)
    {
        Shade(canvas, 126, 264, 76, Edge);
        SKColor[] colors = [new(0x58, 0x78, 0xd0), new(0xe0, 0x68, 0x58), new(0x68, 0xa8, 0x90), new(0xf0, 0xb8, 0x58), new(0xb0, 0x78, 0xc0)];
        for (var i = 0; i < colors.Length; i++)
        {
            var color = colors[i];
            canvas.Save();
            // Goes upwards, each cushion 12.6 above the last and a little smaller, so the fifth
            // stands at y 213.6 with a size of 0.88. The sines shift it by up to 6 and tilt it by
            // up to 3 degrees, untidy but the same each time.
            canvas.Place(126 + 6 * MathF.Sin(i * 2.2f), 264 - i * 12.6f, 3 * MathF.Sin(i * 2.9f), 1 - i * 0.03f);
            canvas.Form("M-52 -2 C-58 -5 -57 -11 -51 -14 C-24 -20 24 -20 51 -14 C57 -11 58 -5 52 -2 C24 3 -24 3 -52 -2 Z", color, 4, 2.4f);
            Line(canvas, "M-53 -8 C-24 -3 24 -3 53 -8", 1.2f, Edge.WithAlpha(120));
            for (var x = -40; x < 48; x += 16) Line(canvas, $"M{x} -14 l2 2.4 l-2 2.4 l-2 -2.4 Z", 1.2f, Palette.Paper.WithAlpha(170));
            Line(canvas, "M-54 -7 l-6 4 M54 -7 l6 4", 2.6f, Gold);
            canvas.Restore();
        }
    }
}
