/*
 * Paints the sewn gate, shut or open, with the great crow before it. Paint is the one entry for
 * both: it builds the gate itself under a perspective that narrows it upwards, then goes back to
 * plain picture coordinates for clouds, floor, crow and feathers. Inside the perspective the
 * ground is y = 0 and heights are negative; outside it the ground is Foot. The two ready-made
 * pictures show the shut gate, and the one with the lantern is painted on top of the one with the
 * tea.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The gate behind which the morning sleeps: sewn shut from the sky to the ground, until a hand's breadth of it opens.</summary>
static class SewnGate
{
    /// <summary>
    /// The height of the gate's foot in the picture. Paint moves the canvas there for the gate,
    /// while Floor works without that shift and adds Foot itself.
    /// </summary>
    const float Foot = 58;
    /// <summary>
    /// Measured in the gate's own coordinates, before the perspective shortens it. At -900 the
    /// divisor is 1 + 0.0013 * 900 = 2.17, so the top appears about 415 above the foot.
    /// </summary>
    const float Top = -900;

    static readonly SKColor s_edge = new(0x0c, 0x08, 0x1a);
    static readonly SKColor s_dusk = new(0xb0, 0x68, 0xff);
    static readonly SKColor s_iron = new(0x44, 0x40, 0x64);
    static readonly SKColor s_morning = new(0xff, 0xb8, 0x5c);

    /// <summary>The crow is a good host.</summary>
    public static Action<SKCanvas> WithTea { get; } = Once(static canvas =>
    {
        Paint(canvas, isOpen: false);
        Tea(canvas);
    });

    /// <summary>Somebody has lit their lantern.</summary>
    public static Action<SKCanvas> WithLantern { get; } = Once(static canvas =>
    {
        // WithTea stands above this property, so it is already set when this one is initialised.
        // Changing their order would put that at risk.
        WithTea(canvas);
        // The wide glow lies behind the lamp and the small one is painted over it, where its flame
        // burns.
        canvas.Glow(34, 58, 130, Palette.Flame, 0.8f);
        Wayside.StoneLamp(canvas, 34, 86, 0.9f);
        canvas.Glow(34, 44, 34, Palette.FlameHeart, 0.9f);
    });

    /// <param name="bow">How deeply the crow bows, in degrees.</param>
    public static void Paint(SKCanvas canvas, bool isOpen, float bow = 0)
    {
        Sky(canvas, new(0x04, 0x05, 0x18), new(0x12, 0x12, 0x40), new(0x50, 0x34, 0x80), new(0xc0, 0x70, 0x8c));
        Stars(canvas, 73, 10);
        Mountain.Peaks(canvas, 4);
        canvas.Save();
        // First the shift, then the perspective: so the foot stays at its full width, and what is
        // higher shrinks towards x = 0. A leaf 150 wide at the ground is 69 wide at Top.
        canvas.Translate(0, Foot);
        // Whoever stands at its foot sees it narrow towards the sky.
        canvas.Concat(new SKMatrix { ScaleX = 1, ScaleY = 1, Persp1 = -0.0013f, Persp2 = 1 });
        foreach (var side in new[] { -1, 1 })
        {
            Wall(canvas, side);
            Leaf(canvas, side);
        }

        // The planks of the two leaves meet at x = 0 without a gap, so the light in the crack has
        // to be painted on top of them. The threads follow after it and cross it.
        if (isOpen) Morning(canvas);
        else Line(canvas, $"M0 0 V{Top}", 1.6f, s_morning.WithAlpha(170), 1);
        Threads(canvas, isOpen);
        if (!isOpen) Needle(canvas);
        // From here on the perspective is gone, and numbers are those of the picture again.
        canvas.Restore();

        // It is so high that clouds pass before it.
        foreach (var (x, y) in new[] { (-150f, -128f), (120, -164), (250, -96), (-320, -84) })
            FlatGlow(canvas, x, y, 240, 0.2f, new(0x90, 0x78, 0xc8), 0.34f);

        Floor(canvas, isOpen);
        // The bow counts for the open gate alone; at the shut one the crow sews and the angle is
        // ignored. A crow that bows stands 22 further to the left than an upright one.
        if (isOpen) canvas.At(bow > 0 ? 184 : 206, 74, 0.95f, crow => GreatCrow.Serving(crow, bow));
        else canvas.At(152, 74, 0.95f, GreatCrow.Sewing);
        Feathers(canvas);
        DarkEdges(canvas, s_edge);
    }

    static void Wall(SKCanvas canvas, int side)
    {
        Shape(canvas, $"M{side * 200} -86 H{side * 900} V0 H{side * 200} Z", new(0x1c, 0x16, 0x38), s_edge, 0);
        // Stones are 52 wide at steps of 54, and every second row is shifted by half a step. The
        // dark wall painted before shows through the gaps as joints.
        for (var row = 0; row < 3; row++)
            for (var x = 170f + row % 2 * 27; x < 900; x += 54)
            {
                // A box is given by its left edge, so the mirrored stone starts at -x - 52: the
                // one from 170 to 222 becomes the one from -222 to -170.
                using var stone = Brush.Box(SKRect.Create(side < 0 ? -x - 52 : x, -28 - row * 30, 52, 28), 3);
                canvas.Fill(stone, Brush.Down(new(0, -90, 0, 0), new(0x3c, 0x34, 0x68), new(0x48, 0x30, 0x4c)));
            }

        // The post covers 150 to 206 and is painted after the stones, whose uneven beginnings at
        // 170 and 197 vanish behind it.
        using var post = Brush.Box(new(side * 178 - 28, Top, side * 178 + 28, 4), 0);
        // The colours run from left to right on both posts and are not mirrored, so the light
        // comes from the same side.
        canvas.Fill(post, Brush.Across(new(side * 178 - 28, -1, side * 178 + 28, 0), new(0x60, 0x48, 0x78), new(0x40, 0x30, 0x5c), new(0x24, 0x1a, 0x40)));
        canvas.Stroke(post, 3, s_edge);
    }

    static void Leaf(SKCanvas canvas, int side)
    {
        // Seeds 3 and 5: the leaves differ from each other, but are the same at every painting.
        var random = new Random(side + 4);
        // Nine planks of 17, the first with its edge on the middle line. The last one ends at 153
        // and so lies under the edge of the post, if the wall's post is painted first it is
        // overlapped there by 3.
        for (var x = side * 8.5f; MathF.Abs(x) < 150; x += side * 17)
        {
            // Drawn once for the plank and used for all four colours, so that the plank is lighter
            // as a whole.
            var tone = random.NextSingle() * 0.12f;
            using var plank = Brush.Box(new(x - 8.5f, Top, x + 8.5f, 0), 0);
            canvas.Fill(plank, Brush.Down(new(0, -460, 0, 0), new SKColor(0x14, 0x0e, 0x2c).Lighter(tone), new SKColor(0x30, 0x20, 0x48).Lighter(tone), new SKColor(0x54, 0x34, 0x54).Lighter(tone), new SKColor(0xa8, 0x64, 0x4c).Lighter(tone)));
            canvas.Stroke(plank, 1.8f, s_edge);
            for (var y = -20f; y > -480; y -= 50 + random.Next(80))
                Line(canvas, $"M{x - 6 + random.Next(12)} {y} v{-20 - random.Next(40)}", 1, s_edge.WithAlpha(110));
        }

        // Six iron bands from -14 to -794, each with a point at 48 and five studs from 72 to 144.
        for (var y = -14f; y > Top; y -= 156)
        {
            Shape(canvas, $"M{side * 150} {y} H{side * 62} L{side * 48} {y - 15} L{side * 62} {y - 30} H{side * 150} Z", s_iron.Lighter(0.22f), s_iron.Darker(0.4f));
            for (var x = 72; x < 150; x += 18)
            {
                using var stud = Brush.Circle(side * x, y - 15, 4.6f);
                canvas.Fill(stud, Brush.Down(stud.Bounds, new(0xc8, 0xbc, 0xe0), s_iron.Darker(0.5f)));
            }
        }
    }

    static void Morning(SKCanvas canvas)
    {
        // From wide and weak to narrow and strong, so that the light gathers at the middle. Each
        // band fades to nothing at both sides, and Screen can only brighten the wood under it.
        foreach (var (half, strength) in new[] { (150f, 90), (60, 130), (20, 200) })
        {
            using var lit = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = Brush.Across(new(-half, -1, half, 0), s_morning.WithAlpha(0), s_morning.WithAlpha((byte)strength), s_morning.WithAlpha(0)) };
            canvas.DrawRect(-half, Top, half * 2, -Top, lit);
        }

        // The opening is 14 wide at the ground. The strip of light in Floor starts with the same
        // 14; the two have to stay equal, or the light breaks at the threshold.
        Shape(canvas, $"M-2 {Top} H2 L7 0 H-7 Z", SKColors.White, Palette.FlameHeart, 0);
    }

    /// <summary>The threads of the seam, and those that pull it shut from all sides. When the gate opens, the lower stitches are torn.</summary>
    static void Threads(SKCanvas canvas, bool isOpen)
    {
        var random = new Random(5);
        var threads = new List<(string Way, float Width)>();
        foreach (var side in new[] { -1, 1 })
        {
            // Each rope starts at the height of an eyelet: -98, for one, is the second, at -46 -
            // 52. In the open gate those under -300 remain, which are the two highest.
            foreach (var (from, x, y) in new[] { (-98, 270, 4), (-150, 460, 4), (-254, 900, -40), (-358, 900, -620), (-462, 900, -1200) })
                if (!isOpen || from < -300) threads.Add(($"M{side * 40} {from} L{side * x} {y}", 6));
            // A stitch runs from its eyelet to the next higher one on the other side, and both
            // sides together give crosses. When the gate is open, the nine lowest on each side,
            // down from -462, become loose ends that curl away from the middle.
            for (var y = -46f; y > Top; y -= 52)
                threads.Add(isOpen && y > -480
                    ? ($"M{side * 40} {y} q{side * 20} {-30 - random.Next(20)} {side * (50 + random.Next(20))} {-16 - random.Next(20)} t{side * (30 + random.Next(30))} {10 - random.Next(40)}", 5)
                    : ($"M{side * 40} {y} L{side * -40} {y - 52}", 9));
        }

        // They are twisted from the dusk, which still glows in them.
        Line(canvas, string.Concat(threads.Select(static thread => thread.Way)), 15, s_dusk.WithAlpha(130), 5);
        foreach (var (way, width) in threads) Rope(canvas, way, width);
        // The eyelets come last and cover the ends of the threads. Their steps of 52 must match
        // those of the stitches above.
        for (var y = -46f; y > Top; y -= 52)
            foreach (var x in new[] { -40, 40 })
            {
                using var eye = Brush.Circle(x, y, 7);
                canvas.Fill(eye, s_edge);
                canvas.Stroke(eye, 3.4f, s_iron.Lighter(0.3f));
            }
    }

    /// <summary>
    /// This method hides the Rope that the static import brings, so the call has to name Scenery.
    /// </summary>
    static void Rope(SKCanvas canvas, string way, float width) => Scenery.Rope(canvas, way, width, s_edge, s_dusk.Darker(0.4f));

    /// <summary>In the last stitch, with its thread.</summary>
    static void Needle(SKCanvas canvas)
    {
        // The thread leaves the lowest right eyelet at (40, -46) and ends in the needle's eye at
        // (62, -34). It lies under the needle, which is painted next.
        Rope(canvas, "M40 -46 C96 -84 124 -8 62 -34", 5);
        Shape(canvas, "M-66 -5 L42 -38 C54 -42 76 -42 70 -33 C65 -26 56 -25 46 -24 Z", new(0xf4, 0xec, 0xff), new(0x74, 0x70, 0x98), 1.6f);
        Line(canvas, "M52 -33 L62 -35", 3, s_edge);
    }

    static void Floor(SKCanvas canvas, bool isOpen)
    {
        Shape(canvas, $"M-620 {Foot} H620 V330 H-620 Z", new(0x58, 0x3e, 0x62), new(0x0c, 0x0a, 0x20), 2);
        for (var i = -12; i <= 12; i++) Line(canvas, $"M{i * 40} {Foot} L{i * 130} 330", 1.4f, s_edge.WithAlpha(120));
        // The distances grow towards the viewer: the first line is 6.2 below the gate's foot, the
        // eighth 228.8.
        for (var i = 1; i < 9; i++) Line(canvas, $"M-620 {Foot + i * i * 3.2f + i * 3} H620", 1 + i * 0.1f, s_edge.WithAlpha(120));
        for (var step = 0; step < 3; step++)
            Shape(canvas, $"M{-196 - step * 8} {Foot - 4 + step * 5} H{196 + step * 8} l3 5 H{-199 - step * 8} Z", new(0xb0, 0x84, 0x84), new(0x4c, 0x34, 0x54), 1);
        if (isOpen)
        {
            canvas.Glow(0, Foot, 260, s_morning, 0.7f);
            // Seven shafts spread from the middle line, 120 wide at the lower edge and 160 apart.
            for (var ray = -3; ray <= 3; ray++)
            {
                using var shaft = Brush.Polygon(new(0, -220), new(0, Foot), new(ray * 160 + 60, 330), new(ray * 160 - 60, 330));
                canvas.Fill(shaft, Brush.Down(new(0, -200, 0, 300), s_morning.WithAlpha(70), s_morning.WithAlpha(0)), SKBlendMode.Screen);
            }

            Line(canvas, $"M0 {Foot} V330", 30, s_morning.WithAlpha(150), 8);
            Shape(canvas, $"M-7 {Foot - 4} H7 L20 330 H-20 Z", Palette.FlameHeart, s_morning, 0);
        }

        // From the farthest pair, 84 from the middle and 0.2 in size, to the nearest at 332 and
        // 0.56. So a nearer lamp covers a farther one.
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var (x, y, size) = (side * (84 + i * i * 9 + i * 26), Foot + 12 + i * i * 3.6f, 0.2f + i * 0.09f);
                FlatGlow(canvas, x, y, size * 190, 0.3f, Palette.Flame, 0.7f);
                Wayside.StoneLamp(canvas, x, y, size);
            }
    }

    static void Tea(SKCanvas canvas) => canvas.At(-18, 86, 1, static tray =>
    {
        Shade(tray, 0, 2, 44, s_edge);
        Shape(tray, "M-34 0 L-26 -12 H26 L34 0 V4 H-34 Z", new(0xb8, 0x50, 0x58), new(0x58, 0x20, 0x3c), 1.4f);
        Shape(tray, "M-22 -8 C-28 -26 -2 -26 -8 -8 Z M-19 -20 C-18 -26 -12 -26 -11 -20 Z M-8 -16 L0 -21 L-7 -10 Z", new(0x70, 0x78, 0xa8), new(0x30, 0x30, 0x58), 1.4f);
        // The cast gives the list a type, which foreach needs and a bare collection expression
        // doesn't have.
        foreach (var x in (int[])[4, 16]) Shape(tray, $"M{x} -14 H{x + 9} L{x + 8} -5 H{x + 1} Z", new(0xf4, 0xf0, 0xff), new(0x98, 0x94, 0xc0), 1.2f);
    });

    /// <summary>What the great crow has lost.</summary>
    static void Feathers(SKCanvas canvas)
    {
        var random = new Random(79);
        for (var i = 0; i < 110; i++)
        {
            canvas.Save();
            // The fifth power keeps most feathers small: a draw of 0.5 gives 0.23, and 0.9 still
            // just 0.73. Save and Restore stand round each one, as otherwise the placements would
            // add up.
            canvas.Place((random.NextSingle() - 0.5f) * 800, (random.NextSingle() - 0.5f) * 400, random.Next(360), 0.2f + MathF.Pow(random.NextSingle(), 5) * 0.9f);
            Feather(canvas);
            canvas.Restore();
        }
    }

    /// <summary>50 long, its quill at the left.</summary>
    public static void Feather(SKCanvas canvas)
    {
        // Drawn round the origin and without an outline; place, turn and size are up to the
        // caller. The quill begins at -30, outside the vane, and is painted last.
        Shape(canvas, "M-21 1 C-15 -6 -2 -10 10 -7 C17 -5 22 -2 25 2 C19 5 15 5 11 6 L6 3 L7 7 C1 9 -6 9 -11 7 L-13 3 L-13 7 C-18 6 -20 4 -21 1 Z", new(0x24, 0x24, 0x48), new(0x0a, 0x08, 0x1a), 0);
        Line(canvas, "M-16 -2 C-8 -7 4 -9 14 -5", 1.1f, new(0x54, 0x60, 0xa4, 0xa0));
        Line(canvas, "M-30 4 C-18 1 2 -2 22 1", 1.2f, new(0x80, 0x8c, 0xc4, 0xc0));
    }
}
