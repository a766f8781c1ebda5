/*
 * Paints three scenes of one desk at a window: Blank, Half and Full. Each begins with Study, which
 * lays down sky, window and desk, then adds props, the jade ring and the sheet. Light comes next
 * and multiplies a tint into whatever is on the canvas by then, so what a scene draws after it
 * keeps its own colours. No state is kept between calls, and clouds and grain use constant seeds,
 * so they fall the same way each time.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// 綴's desk above the clouds, where days are written into rings: nothing yet, half a day, a whole one. Each time her cat has had a
/// part in it.
/// </summary>
static class WritingDesk
{
    static readonly SKColor s_edge = new(0x14, 0x0c, 0x24);
    static readonly SKColor s_wood = new(0x9c, 0x60, 0x54);
    static readonly SKColor s_paper = new(0xfc, 0xf4, 0xe4);
    static readonly SKColor s_quilt = new(0xd8, 0x58, 0x60);

    /// <summary>The paper has nothing on it but the cat's footprints, and the brush lies in its bed.</summary>
    public static void Blank(SKCanvas canvas)
    {
        Study(canvas);
        canvas.At(-168, 112, 0.9f, static books => Stationery.Books(books, 5, 2));
        canvas.At(168, 108, 0.94f, Stationery.Rack);
        Ring(canvas, new(0xc8, 0xf0, 0xdc));
        Sheet(canvas, lines: 0);
        canvas.At(-150, 184, 0.9f, Stationery.InkStone);
        InkCat.Prints(canvas, "M-118 182 C-80 170 -50 236 10 190 C60 150 100 170 230 116", 20, 1.3f);
        Bed(canvas);
        // Cold colours around the ring. The glow comes after it, because the tint would otherwise
        // darken it too.
        Light(canvas, JadeRing.Place, [SKColors.White, new(0xdc, 0xe4, 0xff), new(0x88, 0x90, 0xd8)]);
        canvas.Glow(JadeRing.Place.X, JadeRing.Place.Y, 150, new(0xd0, 0xff, 0xf0), 0.3f);
    }

    /// <summary>The cat has fallen asleep on the brush.</summary>
    public static void Half(SKCanvas canvas)
    {
        Study(canvas);
        canvas.At(-168, 112, 0.9f, static books => Stationery.Books(books, 3, 4));
        Ring(canvas, new(0x48, 0xbc, 0x90));
        // 4.6 gives four full columns and a fifth that breaks off after six tenths of the text.
        // Being under 9, it also brings the streak of the dragged brush.
        Sheet(canvas, lines: 4.6f);
        // Centred near the lamp, not on the ring. The ring's writing, the cat and the lamp follow,
        // so this tint doesn't darken them.
        Light(canvas, new(140, 50), [SKColors.White, new(0xff, 0xdc, 0xb0), new(0xc0, 0x88, 0xa8), new(0x60, 0x48, 0x88)]);
        JadeRing.Stood(canvas, static ring => JadeRing.Write(ring, 10, 20, 25));
        canvas.At(4, 46, 1.08f, InkCat.Asleep);
        canvas.At(176, 124, 1, Stationery.Lamp);
    }

    /// <summary>A whole day. The cat sits in its sunshine.</summary>
    public static void Full(SKCanvas canvas)
    {
        Study(canvas);
        canvas.At(168, 108, 0.94f, Stationery.Rack);
        Ring(canvas, new(0x30, 0xa8, 0x78));
        Sheet(canvas, lines: 9);
        Light(canvas, JadeRing.Place, [SKColors.White, new(0xff, 0xf0, 0xc8), new(0xe0, 0xa8, 0x98), new(0x70, 0x58, 0x90)]);
        JadeRing.Stood(canvas, static ring =>
        {
            // In the ring's own coordinates, whose middle is 0, 0. Day is painted after Light, so
            // the dusk around the ring doesn't dim it, and before the writing.
            using var hole = Brush.Circle(0, 0, JadeRing.Inner);
            ring.Within(hole, Day);
            JadeRing.Write(ring, 26, 26, 21);
        });
        // Has to come before the cat: it adds light to the pixels already there and would bleach
        // her if she were drawn first.
        Sunshine(canvas);
        canvas.At(-112, 172, 1, InkCat.Basking);
        foreach (var (x, y, turn, size) in new[] { (-132f, -96f, 60f, 1.1f), (142, -130, -50, 1), (96, -166, -20, 0.7f), (-92, -160, 30, 0.7f), (164, -20, -80, 0.8f), (-150, 20, 80, 0.7f) }) Moth(canvas, x, y, turn, size);
    }

    /// <summary>
    /// Each scene calls this before Light, so the jade takes on the tint. Writing is added later,
    /// through another call of Stood.
    /// </summary>
    static void Ring(SKCanvas canvas, SKColor jade)
    {
        JadeRing.Stand(canvas);
        JadeRing.Stood(canvas, ring => JadeRing.Paint(ring, jade));
    }

    /// <summary>A window over a sea of clouds.</summary>
    static void Study(SKCanvas canvas)
    {
        Sky(canvas, new(0x08, 0x0c, 0x30), new(0x1c, 0x24, 0x68), new(0x70, 0x60, 0xa8), new(0xe0, 0xa0, 0xa8), new(0x50, 0x40, 0x80));
        Stars(canvas, 47, -50);
        Stars(canvas, 48, -50);
        // Shares its centre with the ring, so it stands right behind it.
        Moon(canvas, JadeRing.Place.X, JadeRing.Place.Y, 44);
        canvas.At(30, 60, 0.6f, static peaks => Mountain.Peaks(peaks, 9));
        // Three banks of 30 puffs, 18 apart from x = -260 to 262, the highest first. The lowest
        // can reach down to y = 86 + 16 = 102; Desk starts at 86 and covers that, so it has to be
        // drawn later.
        var random = new Random(5);
        foreach (var (y, color) in new[] { (50f, new SKColor(0x98, 0x84, 0xc8)), (64, new(0xc0, 0x9c, 0xc8)), (80, new(0xe8, 0xc0, 0xd0)) })
            Cloud(canvas, [.. Enumerable.Range(0, 30).Select(i => (-260 + i * 18f, y + random.Next(7), 8f + random.Next(9)))], color.Lighter(0.4f), color);
        Window(canvas);
        Desk(canvas);
    }

    /// <summary>With its blind rolled up.</summary>
    static void Window(SKCanvas canvas)
    {
        // Each post is 18 wide: the left one covers -195 to -177, the right one 185 to 203. The
        // walls on the next line start at these outer edges, so move them together.
        foreach (var x in new[] { -186, 194 }) Shape(canvas, $"M{x - 9} -620 V90 H{x + 9} V-620 Z", s_wood.Darker(0.3f), s_wood.Darker(0.2f), 2.4f);
        Shape(canvas, "M-620 -620 V90 H-195 V-620 Z M620 -620 V90 H203 V-620 Z", s_wood.Darker(0.6f), s_wood.Darker(0.5f), 0);
        Shape(canvas, "M-620 -620 H620 V-232 H-620 Z", s_wood.Darker(0.5f), s_wood.Darker(0.3f), 2.4f);
        Shape(canvas, "M-184 -244 C-192 -236 -192 -212 -184 -204 H192 C200 -212 200 -236 192 -244 Z", new(0xe0, 0xc0, 0x88), new(0x98, 0x78, 0x58), 2.4f);
        Line(canvas, "M-180 -236 H188 M-182 -228 H190 M-182 -220 H190 M-180 -212 H188", 1.2f, s_edge.WithAlpha(130));
        foreach (var x in new[] { -128, 136 })
        {
            // The wider, darker line lies under the red one and shows 1.5 on either side as its
            // outline.
            Line(canvas, $"M{x} -248 V-200", 9, s_quilt.Darker(0.5f));
            Line(canvas, $"M{x} -248 V-200", 6, s_quilt);
            Shape(canvas, $"M{x - 5} -198 h10 l5 34 h-20 Z", s_quilt, s_quilt.Darker(0.4f), 1.8f);
        }
    }

    static void Desk(SKCanvas canvas)
    {
        Shape(canvas, "M-620 86 H620 V620 H-620 Z", s_wood.Lighter(0.1f), s_wood.Darker(0.6f), 3);
        var random = new Random(3);
        var grain = "";
        for (var i = 0; i < 90; i++)
        {
            // The power crowds the grain towards the far edge, as perspective does: 0.5 becomes
            // about 0.41, so the middle draw lands near y = 173 instead of 192.
            var (x, y) = (random.Next(-420, 420), 92 + MathF.Pow(random.NextSingle(), 1.3f) * 200);
            grain += $"M{x} {y} q{20 + random.Next(40)} {random.Next(-3, 4)} {50 + random.Next(90)} 0 ";
        }

        // The strokes are gathered into one path and drawn in one call, so the translucent ink
        // doesn't add up where they cross.
        Line(canvas, grain, 1.2f, s_edge.WithAlpha(80));
        Line(canvas, "M-620 91 H620", 2.4f, s_wood.Lighter(0.5f));
    }

    static void Cloud(SKCanvas canvas, (float X, float Y, float Radius)[] puffs, SKColor top, SKColor low)
    {
        // The puffs become one shape, so a single gradient runs over the whole bank instead of
        // starting anew in each circle.
        using var cloud = new SKPathBuilder();
        foreach (var (x, y, radius) in puffs) cloud.AddCircle(x, y, radius);
        using var outline = cloud.Detach();
        canvas.Fill(outline, Brush.Down(outline.Bounds, top, low));
    }

    /// <param name="lines">How many are written. On a page that isn't full, something has pulled the brush over the paper.</param>
    static void Sheet(SKCanvas canvas, float lines)
    {
        Shape(canvas, "M-106 134 H120 L172 300 H-168 Z", s_paper, s_paper.Darker(0.12f), 1.6f);
        // An empty page gets no streak either, so this returns before the canvas is saved.
        if (lines == 0) return;

        canvas.Save();
        // The middle of the sheet's upper edge, halfway between -106 and 120, becomes the origin,
        // so the perspective spreads evenly to both sides.
        canvas.Translate(7, 134);
        // Lays the writing flat on the desk. A point is divided by 1 - 0.00145 × y: at y = 100
        // that is 0.855, so x grows by 1.17 and y becomes 62 / 0.855, about 72.5. Persp2 must be
        // set, as the initializer would leave it at 0.
        canvas.Concat(new SKMatrix { ScaleX = 1, ScaleY = 0.62f, Persp1 = -0.00145f, Persp2 = 1 });
        using var font = new SKFont(Writing.Face, 16);
        using var ink = new SKPaint { IsAntialias = true, Color = s_edge };
        // Columns run from right to left, 24 apart, and signs downwards, 18 apart. The fraction i
        // / Length lets the last column stop midway: with 4.6, column 4 goes on while i / Length
        // is under 0.6.
        for (var line = 0; line < lines; line++)
            for (var i = 0; i < JadeRing.Text.Length && line + i / (float)JadeRing.Text.Length < lines; i++)
                canvas.DrawText(JadeRing.Text[i].ToString(), 86 - line * 24, 22 + i * 18, SKTextAlign.Left, font, ink);
        // Still in the paper's perspective; it ends above the sheet's upper edge, at y = -6.
        if (lines < 9) Line(canvas, "M-8 158 C-30 176 -40 120 -70 130 C-100 136 -96 40 -120 -6", 4, s_edge);
        canvas.Restore();
    }

    /// <summary>A small bed, in which the brush sleeps.</summary>
    static void Bed(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Place(88, 222, -9, 0.8f);
        Shape(canvas, "M-92 -22 C-96 -30 98 -32 96 -22 L104 26 C100 34 -98 36 -100 26 Z", s_paper, s_paper.Darker(0.3f), 2.2f);
        Shape(canvas, "M-84 -16 C-92 -18 -94 20 -86 20 H-50 C-42 18 -42 -16 -50 -17 Z", new(0xf0, 0xd8, 0xb0), new(0xc0, 0x98, 0x80), 2);
        // After the pillow and before the quilt, so that it lies on one and under the other.
        canvas.At(6, 0, 1, Stationery.Pen);
        Line(canvas, "M-48 -3 q2 3 4 0 M-48 3 q2 3 4 0", 1.4f, s_edge);
        // Its right side repeats the bed's corners at 96, -22 and 104, 26; change both together.
        Shape(canvas, "M-26 -24 C-30 -8 -30 12 -25 27 C20 34 70 32 104 26 L96 -22 C60 -28 20 -28 -26 -24 Z", s_quilt.Lighter(0.1f), s_quilt.Darker(0.3f), 2.4f);
        Line(canvas, "M-18 -24 C-22 -8 -22 12 -17 28", 6, s_paper);
        canvas.Restore();
    }

    /// <summary>The day inside the ring: an ordinary one, on which the washing dried.</summary>
    static void Day(SKCanvas canvas)
    {
        // Full paints this through the ring's hole. Sky and hill are plain, oversized shapes, and
        // the circle gives them their outline.
        Shape(canvas, "M-70 -70 H70 V70 H-70 Z", new(0x38, 0x98, 0xf0), new(0xe0, 0xf8, 0xff), 0);
        Cloud(canvas, [(-46, 6, 13), (-30, -8, 17), (-12, 2, 14), (4, 10, 9), (-56, 14, 10)], SKColors.White, new(0xd0, 0xe8, 0xf8));
        canvas.Glow(30, -34, 54, new(0xff, 0xf0, 0xa0), 1);
        using (var sun = Brush.Circle(30, -34, 13)) canvas.Fill(sun, SKColors.White);
        Shape(canvas, "M-80 30 C-40 8 10 12 80 30 V80 H-80 Z", new(0x98, 0xe0, 0x70), new(0x38, 0x98, 0x60), 1.4f);
        Line(canvas, "M-46 40 V8 M44 42 V10 M-46 10 Q0 18 44 12", 2, new(0x80, 0x50, 0x40));
        // Each piece is 15 wide and they hang 20 apart, which leaves gaps of 5 and keeps them
        // between the poles at -46 and 44.
        foreach (var (x, color) in new[] { (-36, s_quilt), (-16, SKColors.White), (4, new SKColor(0x50, 0x78, 0xd0)), (24, SKColors.White) })
            Shape(canvas, $"M{x} 13 h15 q3 9 0 17 h-15 q-3 -8 0 -17 Z", color, color.Darker(0.12f), 1.2f);
    }

    /// <summary>It falls through the ring on the desk.</summary>
    static void Sunshine(SKCanvas canvas)
    {
        SKColor gold = new(0x50, 0x40, 0x1c), air = new(0x30, 0x20, 0x0c);
        canvas.Save();
        // Keeps the beam off the ring and the day inside it. Outer is in the ring's coordinates,
        // so Size scales it to the canvas.
        using (var ring = Brush.Circle(JadeRing.Place.X, JadeRing.Place.Y, JadeRing.Outer * JadeRing.Size)) canvas.ClipPath(ring, SKClipOperation.Difference, antialias: true);
        using var beam = Brush.Path("M-70 -50 L40 60 L0 176 C-20 214 -200 214 -216 176 Z");
        // An ellipse around -108, 176, where Full seats the cat; its left and right ends are also
        // the foot of the beam.
        using var spot = Brush.Path("M-216 176 a108 34 0 1 1 216 0 a108 34 0 1 1 -216 0 Z");
        foreach (var (shape, top, low) in new[] { (beam, air.WithAlpha(0), air), (spot, gold, gold) })
        {
            // Plus adds to the colours below, which is why the golds are so dark: the spot adds at
            // most 80 red, 64 green and 28 blue. The beam starts at alpha 0 and gains strength on
            // its way down.
            using var light = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus, Shader = Brush.Down(shape.Bounds, top, low), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
            canvas.DrawPath(shape, light);
        }

        canvas.Restore();
        // After Restore, so that this glow reaches the ring that the clip left out.
        canvas.Glow(JadeRing.Place.X, JadeRing.Place.Y, 190, Palette.Flame, 0.3f);
    }

    /// <summary>Moths take the ring for a lamp.</summary>
    static void Moth(SKCanvas canvas, float x, float y, float turn, float size)
    {
        canvas.Save();
        canvas.Place(x, y, turn, size);
        canvas.Glow(0, 0, 26, Palette.Flame, 0.7f);
        // One wing pair is written for the right and mirrored by the sign of side.
        foreach (var side in new[] { -1, 1 })
        {
            Shape(canvas, $"M0 -2 C{side * 6} -16 {side * 20} -18 {side * 20} -10 C{side * 19} -2 {side * 8} 2 0 1 Z M0 1 C{side * 8} 1 {side * 14} 6 {side * 11} 12 C{side * 7} 15 {side * 2} 8 0 4 Z", Palette.FlameHeart, new(0xf0, 0xb0, 0x80), 1.2f);
            Line(canvas, $"M{side * 13} -10 h0.1 M0 -6 Q{side * 2} -13 {side * 6} -15", 1.6f, new(0x90, 0x58, 0x60));
        }

        // Drawn last, to cover the seam where the wings meet.
        Line(canvas, "M0 -5 V8", 3, new(0x90, 0x58, 0x60));
        canvas.Restore();
    }

    static void Light(SKCanvas canvas, SKPoint source, SKColor[] colors)
    {
        // Modulate multiplies: white leaves a pixel as it is, and a channel of 200 under 0x88
        // becomes 200 × 136 / 255, about 107. The colours are spaced evenly, so four lie at 0,
        // 120, 240 and 360 from the source, and Clamp carries the last one outwards.
        using var light = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = SKShader.CreateRadialGradient(source, 360, colors, SKShaderTileMode.Clamp) };
        canvas.DrawRect(-620, -620, 1240, 1240, light);
    }
}
