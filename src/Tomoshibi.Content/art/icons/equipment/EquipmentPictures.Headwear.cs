/*
 * Paints headwear, chosen through a table that leads from an avatar's id to the method that draws
 * it; methods that need more than a canvas are wrapped in lambdas, so Headband and Glasses each
 * serve two ids. Each drawing is built around 0,0 from back to front, and later layers hide the
 * seams of earlier ones. Bands and frames are often one path stroked twice, wide and dark, then
 * narrow and bright, which leaves an outline. Headband, LastingFlower, Glasses and PaperCrown
 * return with the canvas moved or turned, so the caller has to restore it before painting anything
 * else there.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What is worn on the head, laid down to be looked at.</summary>
static partial class EquipmentPictures
{
    /// <summary>By avatar.</summary>
    static readonly Dictionary<int, Action<SKCanvas>> s_headwear = new()
    {
        [100330] = static canvas => Headband(canvas, "飛", new(0x38, 0x9c, 0x6c)),
        [100530] = static canvas => Headband(canvas, "気", new(0xe0, 0x70, 0x30)),
        [100410] = WaterFlower,
        [100430] = LastingFlower,
        [100630] = CatEars,
        [100830] = static canvas => Glasses(canvas, false),
        [3010330] = static canvas => Glasses(canvas, true),
        [100930] = Hood,
        [101110] = PaperCrown,
        [101130] = Crown,
        [101230] = Horns,
    };

    static void Headband(SKCanvas canvas, string sign, SKColor color)
    {
        var cloth = new SKColor(0xf4, 0xec, 0xe4);
        // The hanging ends make the drawing reach from -146 to 176. Moved by 14, it spans -160 to
        // 162 and looks centred.
        canvas.Translate(-14, 0);
        // The far side of the band, seen from within: darker than the front and painted first, so
        // that the front covers its lower edge.
        canvas.Solid("M-138 -56 C-110 -110 98 -116 132 -62 L128 -20 C90 -72 -100 -66 -132 -18 Z", cloth.Shaded(0.4f), 6);
        canvas.Solid("M118 -30 C158 0 132 70 176 138 L134 158 C100 100 120 40 98 0 Z", cloth.Shaded(0.16f), 6);
        canvas.Solid("M112 -26 C126 20 86 70 104 150 L58 146 C50 80 78 40 88 -4 Z", cloth, 6);
        // These coloured tips repeat corner points of the two hanging ends above, such as 176,138
        // and 58,146. If an end is reshaped, its tip has to follow.
        canvas.Solid("M146 102 L160 92 L176 138 L134 158 L122 136 Z M60 118 L100 120 L104 150 L58 146 Z", color, 4);
        canvas.Solid("M-142 -62 C-130 12 88 26 130 -44 L138 10 C94 92 -128 76 -146 0 Z", cloth, 6);
        Line(canvas, "M-136 -30 C-112 32 92 42 130 -18 M-138 6 C-112 60 88 70 130 14", 4, color);
        Writing.Write(canvas, sign, -16, 22, 70, color.Shaded(0.3f), cloth);
        // The knot comes last, because it hides the place where the band stops and the hanging
        // ends begin.
        canvas.Solid("M104 -54 C132 -66 156 -46 150 -16 C146 8 114 10 104 -10 C98 -24 96 -44 104 -54 Z", cloth, 6);
        Line(canvas, "M116 -44 C126 -30 126 -16 120 -4 M134 -46 C140 -32 140 -20 134 -8", 4, cloth.Shaded(0.5f));
    }

    static void LastingFlower(SKCanvas canvas)
    {
        canvas.Solid("M10 10 C50 40 60 100 120 160 L76 176 C40 130 20 80 -10 30 Z M-10 20 C-10 70 -50 110 -60 170 L-100 148 C-80 100 -50 60 -36 14 Z", new(0x50, 0xa8, 0xec), 6);
        // The ribbons are painted before this move and keep their place; everything after it is
        // counted from the flower's middle.
        canvas.Translate(0, -30);
        canvas.Glow(0, 0, 150, new(0xd0, 0xe8, 0xff), 0.8f);
        Petals(canvas, 5, 112, new(0xf4, 0xf0, 0xff));
        // Shorter than 90, so Petals turns this wreath by half a step and its petals fill the gaps
        // of the longer one.
        Petals(canvas, 5, 66, new(0xff, 0xe4, 0xf0));
        using var heart = Brush.Circle(0, 0, 26);
        canvas.Metal(heart, Matter.Gold);
        foreach (var (x, y) in new[] { (-62f, -50f), (70, 20), (-20, 74) })
        {
            using var pearl = Brush.Circle(x, y, 9);
            canvas.Solid(pearl, new(0xb0, 0xe0, 0xff), 3);
        }

        canvas.Glint(-50, -88, 34);
    }

    static void Petals(SKCanvas canvas, int count, float length, SKColor color)
    {
        for (var i = 0; i < count; i++)
        {
            canvas.Save();
            // With five petals a long wreath stands at 0, 72, 144 degrees and so on, and a short
            // one at 36, 108, 180. The limit of 90 is what tells the inner wreath from the outer.
            canvas.RotateDegrees(i * 360f / count + (length < 90 ? 180f / count : 0));
            // The petal's path is about 100 long, so this brings it to the wanted length. Its
            // outline scales too: 5 becomes 5.6 at a length of 112 and 3.3 at 66.
            canvas.Scale(length / 100);
            canvas.Solid("M0 0 C-58 -24 -56 -94 -12 -102 L0 -90 L12 -102 C56 -94 58 -24 0 0 Z", color, 5);
            Line(canvas, "M0 -14 V-74 M-8 -20 L-24 -72 M8 -20 L24 -72", 3, color.Shaded(0.3f).WithAlpha(140));
            canvas.Restore();
        }
    }

    /// <summary>It opens on water.</summary>
    static void WaterFlower(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(0, 92);
        // Flattens circles into ripples seen from the side: a radius of 176 is only about 56 high.
        // Moving first keeps the 92 itself from being flattened.
        canvas.Scale(1, 0.32f);
        // Fainter the farther out. The alphas are cast to a byte below, so they must stay within 0
        // to 255.
        foreach (var (radius, alpha) in new[] { (176f, 90), (138, 150), (98, 220) })
        {
            using var ripple = Brush.Circle(0, 0, radius);
            canvas.Stroke(ripple, 9, new SKColor(0xa0, 0xe4, 0xff).WithAlpha((byte)alpha));
        }

        canvas.Restore();
        canvas.Glow(0, 10, 170, new(0x70, 0xc8, 0xff), 0.8f);
        var color = new SKColor(0x78, 0xc0, 0xf8);
        // Turn, size and lightness, from the back to the front: the order is the overlap, and the
        // nearer petals are lighter. All grow from 0,88; the tallest is 150 * 1.3 = 195 long and
        // ends at y = -107.
        foreach (var (turn, size, tone) in new[] { (-74f, 0.92f, 0.1f), (74, 0.92f, 0.1f), (-44, 1.12f, 0.25f), (44, 1.12f, 0.25f), (0, 1.3f, 0.45f), (-22, 0.98f, 0.6f), (22, 0.98f, 0.6f), (0, 0.72f, 0.8f) })
        {
            canvas.Save();
            canvas.Translate(0, 88);
            canvas.RotateDegrees(turn);
            canvas.Scale(size);
            canvas.Solid("M0 10 C-50 -20 -46 -100 0 -150 C46 -100 50 -20 0 10 Z", color.Lighter(tone), 5);
            Line(canvas, "M0 -10 V-110", 3, color.Shaded(0.2f).WithAlpha(120));
            canvas.Restore();
        }

        canvas.Glow(0, 26, 60, Palette.FlameHeart, 0.9f);
        canvas.Glint(-66, -40, 30);
        canvas.Glint(40, -96, 22);
    }

    static void CatEars(SKCanvas canvas)
    {
        var fur = new SKColor(0xf0, 0x90, 0xb8);
        Line(canvas, "M-150 130 C-156 -40 156 -40 150 130", 30, fur.Shaded(0.85f));
        Line(canvas, "M-150 130 C-156 -40 156 -40 150 130", 19, new(0x60, 0x40, 0x78));
        // The ear is drawn once, for the right side; a scale of -1 mirrors it to the left. Saving
        // and restoring inside the loop keeps one side's mirroring from reaching the next.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.Solid("M26 8 C28 -60 70 -130 126 -160 C158 -100 160 -20 140 54 L122 38 L112 58 L92 30 L78 40 L62 14 L46 22 Z", fur, 6);
            canvas.Solid("M60 0 C62 -50 86 -96 118 -122 C134 -76 134 -20 122 24 L108 6 L98 18 L84 -4 L74 8 Z", new(0xff, 0xd8, 0xe4), 4);
            Line(canvas, "M86 -8 L96 -50 M104 6 L112 -44", 5, SKColors.White);
            canvas.Restore();
        }

        canvas.Solid("M0 40 C-30 8 -84 6 -84 44 C-84 82 -30 80 0 48 C30 80 84 82 84 44 C84 6 30 8 0 40 Z", new(0xd8, 0x38, 0x60), 6);
        // The bell has its own coordinates around 0,0. It comes after the bow, so that it covers
        // the knot's lower part.
        canvas.At(0, 72, 1, static bell =>
        {
            using var ball = Brush.Circle(0, 0, 38);
            bell.Metal(ball, Matter.Gold, 6);
            Line(bell, "M-36 -4 H36 M0 8 V30", 7, Matter.Gold.Shaded(0.8f));
            using var hole = Brush.Circle(0, 10, 8);
            bell.Fill(hole, Matter.Gold.Shaded(0.85f));
        });
        canvas.Glint(-18, 54, 24);
    }

    /// <summary>The librarian's hang on a chain; the moon is always in those of the calendar's keeper.</summary>
    static void Glasses(SKCanvas canvas, bool isKeepers)
    {
        canvas.RotateDegrees(-8);
        Line(canvas, "M-150 -16 C-170 -60 -130 -110 -90 -120 M150 -16 C172 -60 140 -110 100 -120", 17, Matter.Gold.Shaded(0.84f));
        Line(canvas, "M-150 -16 C-170 -60 -130 -110 -90 -120 M150 -16 C172 -60 140 -110 100 -120", 8, Matter.Gold);
        if (!isKeepers)
        {
            // Fifteen beads on a parabola. Part runs from -1 to 1, so the outermost hang at x =
            // -146 and 146 with y = 30, and the middle one, i = 7, at y = 134. Every third, from i
            // = 0 to 12, is large and blue.
            foreach (var i in Enumerable.Range(0, 15))
            {
                var part = i / 14f * 2 - 1;
                using var bead = Brush.Circle(part * 146, 30 + (1 - part * part) * 104, i % 3 == 0 ? 10 : 6);
                canvas.Solid(bead, i % 3 == 0 ? new(0x58, 0x98, 0xf0) : Matter.Gold, 3);
            }
        }

        Line(canvas, "M-20 -6 C-10 -26 10 -26 20 -6", 19, Matter.Gold.Shaded(0.84f));
        Line(canvas, "M-20 -6 C-10 -26 10 -26 20 -6", 9, Matter.Gold.Lighter(0.2f));
        foreach (var x in (ReadOnlySpan<float>)[-82, 82])
        {
            using var lens = Brush.Circle(x, 6, 66);
            canvas.Fill(lens, isKeepers
                ? Brush.Down(lens.Bounds, new(0x20, 0x28, 0x70, 0xe0), new(0x68, 0x60, 0xc0, 0xd0))
                : Brush.Across(lens.Bounds, new(0xf0, 0xfc, 0xff, 0xe0), new(0x90, 0xc8, 0xf0, 0x90), new(0x50, 0x80, 0xd0, 0xa0)));
            canvas.Save();
            // The reflections run past the glass, for instance to 44,-56 from its middle, which is
            // 71 away with a radius of 66. The clip ends them at the rim.
            canvas.ClipPath(lens, antialias: true);
            if (isKeepers)
            {
                // Written relative to x and not mirrored, so the crescent opens to the same side
                // in both lenses.
                Shape(canvas, $"M{x + 12} -36 C{x - 34} -32 {x - 42} 20 {x - 10} 40 C{x + 10} 50 {x + 30} 42 {x + 38} 26 C{x + 4} 30 {x - 16} -4 {x + 12} -36 Z", new(0xff, 0xf4, 0xc0), new(0xf0, 0xc0, 0x60), 4);
                foreach (var (dx, dy) in new[] { (28f, -20f), (40, 4), (-34, -24) }) canvas.Glint(x + dx, 6 + dy, 9);
            }
            else
            {
                Line(canvas, $"M{x - 60} 30 L{x + 10} -60 M{x - 34} 50 L{x + 44} -50", 16, SKColors.White.WithAlpha(170));
            }

            canvas.Restore();
            // The frame is centred on the lens's edge, so it needs the clip lifted to show its
            // outer half. It also covers the edge where the clip cut the reflections.
            canvas.Stroke(lens, 23, Matter.Gold.Shaded(0.84f));
            canvas.BrassEdge(lens, 14);
        }

        canvas.Glint(-120, -36, 32);
    }

    /// <summary>Evening is in it, even by day.</summary>
    static void Hood(SKCanvas canvas)
    {
        var cloth = new SKColor(0x74, 0x48, 0xc0);
        canvas.Solid("M-6 -172 C70 -176 116 -110 122 -30 C126 40 160 100 168 176 H-168 C-160 100 -126 40 -122 -30 C-116 -110 -70 -150 -6 -172 Z", cloth, 6);
        Line(canvas, "M-132 60 C-120 110 -130 150 -124 172 M132 60 C120 110 130 150 124 172 M40 -160 C90 -120 104 -60 106 -10", 8, cloth.Shaded(0.6f).WithAlpha(170), 2);
        // One path serves for the evening sky, the hem and its stitches, so they stay aligned when
        // the opening changes.
        using var inside = Brush.Path("M0 -122 C54 -118 84 -60 82 0 C80 60 44 100 0 118 C-44 100 -80 60 -82 0 C-84 -60 -54 -118 0 -122 Z");
        canvas.Fill(inside, Brush.Down(inside.Bounds, new(0x10, 0x0c, 0x38), new(0x40, 0x28, 0x80), new(0xb0, 0x60, 0xa0)));
        foreach (var (x, y, size) in new[] { (-34f, -50f, 12f), (30, -70, 16), (46, -8, 9), (-48, 10, 9), (2, -14, 13), (-10, -88, 7) }) canvas.Glint(x, y, size);
        // Painted after the stars, so that the hem lies over whatever of their shine reaches the
        // edge. 25 under 15 leaves a dark line of 5 on both sides.
        canvas.Stroke(inside, 25, cloth.Shaded(0.85f));
        canvas.Stroke(inside, 15, new(0xc0, 0x98, 0xf0));
        // Stitches of 13 with gaps of 9, running along the middle of the hem.
        using (var stitches = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = Matter.Gold, PathEffect = SKPathEffect.CreateDash([13, 9], 0) }) canvas.DrawPath(inside, stitches);
        // Sits on the lowest point of the opening, 0,118, and hides the tip where the hem's two
        // sides meet.
        canvas.At(0, 122, 0.9f, static clasp =>
        {
            using var disc = Brush.Circle(0, 0, 32);
            clasp.Metal(disc, Matter.Gold, 6);
            Gem(clasp, 0, 0, 17, new(0x98, 0x60, 0xe8));
        });
    }

    static void Crown(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 180, Palette.Flame, 0.8f);
        // The red lining has to come before the gold: it shows only between the points, and the
        // band covers its lower edge.
        canvas.Solid("M-112 -10 C-80 -76 80 -76 112 -10 L100 60 H-100 Z", new(0xb0, 0x28, 0x48), 6);
        canvas.Metal("M-128 96 L-152 -66 L-82 8 L-54 -104 L-12 -8 L0 -142 L12 -8 L54 -104 L82 8 L152 -66 L128 96 C60 124 -60 124 -128 96 Z", Matter.Gold, 6);
        canvas.Metal("M-132 66 C-60 96 60 96 132 66 L126 112 C60 142 -60 142 -126 112 Z", Matter.Gold, 5);
        // The first five sit 8 above the crown's points, as at 0,-150 over the point 0,-142, and
        // the last two on the band. They have to move with the gold's outline.
        foreach (var (x, y, color) in new[] { (-152f, -74f, new SKColor(0x58, 0xa8, 0xf0)), (-54, -112, new(0x58, 0xc8, 0x80)), (0, -150, new(0xe8, 0x38, 0x48)), (54, -112, new(0x58, 0xc8, 0x80)), (152, -74, new(0x58, 0xa8, 0xf0)), (-78, 102, new(0x58, 0xa8, 0xf0)), (78, 102, new(0x58, 0xa8, 0xf0)) })
            Gem(canvas, x, y, 13, color);
        using (var ruby = Brush.Path("M0 14 L30 44 L18 92 H-18 L-30 44 Z")) canvas.CutStone(ruby, new(0xe8, 0x30, 0x48), 5, 0.5f, 6);
        canvas.Glint(-96, 34, 36);
    }

    /// <summary>Cut out and glued for one evening.</summary>
    static void PaperCrown(SKCanvas canvas)
    {
        canvas.RotateDegrees(-6);
        // The back of the crown, seen between the front's points, and therefore darker and painted
        // first.
        canvas.Solid("M-120 20 C-80 -20 80 -20 120 20 L112 70 H-112 Z", new(0xc0, 0x80, 0x38), 6);
        canvas.Solid("M-134 106 L-146 -60 L-88 16 L-66 -84 L-22 8 L0 -116 L22 8 L66 -84 L88 16 L146 -60 L134 106 C60 134 -60 134 -134 106 Z", new(0xff, 0xcc, 0x48), 6);
        Line(canvas, "M-132 84 C-60 110 60 110 132 84", 17, new(0xe8, 0x50, 0x58));
        Line(canvas, "M-134 60 C-60 86 60 86 134 60", 8, new(0x58, 0xa8, 0xe8));
        // Each bobble's middle is 6 above a point of the crown, so it hides the tip.
        foreach (var (x, y, color) in new[] { (-146f, -66f, new SKColor(0xe8, 0x50, 0x58)), (-66, -90, new(0x58, 0xb8, 0x78)), (0, -122, new(0x58, 0xa8, 0xe8)), (66, -90, new(0xb8, 0x70, 0xd8)), (146, -66, new(0xe8, 0x50, 0x58)) })
        {
            using var bobble = Brush.Circle(x, y, 20);
            canvas.Solid(bobble, color, 5);
        }

        // The block ends this star's scope, which leaves the name free for the stars in the loop
        // below.
        using (var star = Brush.Star(0, 28, 36, 17)) canvas.Solid(star, new(0xf8, 0xf4, 0xff), 5);
        foreach (var x in (ReadOnlySpan<float>)[-78, 78])
        {
            using var star = Brush.Star(x, 34, 20, 9);
            canvas.Solid(star, new(0xe8, 0x50, 0x58), 4);
        }

        Line(canvas, "M112 18 L136 40 M136 18 L112 40", 6, new(0xf8, 0xf0, 0xe0, 0xd0));
    }

    /// <summary>They call shooting stars.</summary>
    static void Horns(SKCanvas canvas)
    {
        canvas.Glow(0, -20, 180, new(0xb0, 0xd0, 0xff), 0.7f);
        Line(canvas, "M-146 136 C-150 0 150 0 146 136", 32, new(0x1c, 0x28, 0x58));
        Line(canvas, "M-146 136 C-150 0 150 0 146 136", 20, new(0x78, 0xc0, 0xec));
        // One horn drawn for the right side and mirrored for the left, with the gold mount that
        // covers its root.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.Solid("M38 58 C36 0 110 -10 118 -60 C122 -94 110 -120 100 -150 C150 -120 176 -70 162 -16 C150 34 122 50 110 78 Z", new(0xf4, 0xec, 0xf4), 6);
            Line(canvas, "M60 18 C80 30 104 44 116 60 M92 -10 C112 0 132 10 142 24 M114 -44 C132 -40 150 -30 162 -20 M116 -84 C132 -84 146 -78 158 -70", 6, new(0x98, 0x80, 0xb8));
            canvas.Metal("M32 42 C60 40 96 60 116 84 L104 100 C84 78 58 66 32 66 Z", Matter.Gold);
            canvas.Restore();
            // Drawn after the restore and placed by side * 96 instead of being mirrored, so both
            // stars are cut and lit alike. They cover the horns' tips near 100,-150.
            using var star = Brush.Star(side * 96, -156, 30, 13);
            canvas.Glow(side * 96, -156, 50, Palette.FlameHeart);
            canvas.CutStone(star, new(0xff, 0xd8, 0x68), 10, 0.5f, 4);
        }

        // Lies on the middle of the headband, whose curve passes through about y = 34 there.
        using var middle = Brush.Star(0, 36, 44, 20);
        canvas.CutStone(middle, new(0x70, 0xa8, 0xff), 10, 0.5f, 5);
        canvas.Glint(-20, 8, 24);
    }
}
