/*
 * Draws two pieces of headwear as icons: a tied cloth headband bearing a sign, and a pair of round
 * gold glasses in two kinds. Each method paints straight onto the canvas it is given, from the
 * farthest layer to the nearest, so the order of the calls decides what covers what. Neither keeps
 * any state, but both leave the canvas moved or turned, so a caller that goes on drawing has to
 * save and restore around them.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What several people wear on their heads, laid down to be looked at.</summary>
static class HeadwearIcons
{
    public static void Headband(SKCanvas canvas, string sign, SKColor color)
    {
        var cloth = new SKColor(0xf4, 0xec, 0xe4);
        canvas.Translate(-14, 0);
        // The inner back of the band comes first, then the hanging ends; the front band and the
        // knot are laid over them afterwards.
        canvas.Solid("M-138 -56 C-110 -110 98 -116 132 -62 L128 -20 C90 -72 -100 -66 -132 -18 Z", cloth.Shaded(0.4f), 6);
        canvas.Solid("M118 -30 C158 0 132 70 176 138 L134 158 C100 100 120 40 98 0 Z", cloth.Shaded(0.16f), 6);
        canvas.Solid("M112 -26 C126 20 86 70 104 150 L58 146 C50 80 78 40 88 -4 Z", cloth, 6);
        canvas.Solid("M146 102 L160 92 L176 138 L134 158 L122 136 Z M60 118 L100 120 L104 150 L58 146 Z", color, 4);
        canvas.Solid("M-142 -62 C-130 12 88 26 130 -44 L138 10 C94 92 -128 76 -146 0 Z", cloth, 6);
        Line(canvas, "M-136 -30 C-112 32 92 42 130 -18 M-138 6 C-112 60 88 70 130 14", 4, color);
        Writing.Write(canvas, sign, -16, 22, 70, color.Shaded(0.3f), cloth);
        canvas.Solid("M104 -54 C132 -66 156 -46 150 -16 C146 8 114 10 104 -10 C98 -24 96 -44 104 -54 Z", cloth, 6);
        Line(canvas, "M116 -44 C126 -30 126 -16 120 -4 M134 -46 C140 -32 140 -20 134 -8", 4, cloth.Shaded(0.5f));
    }

    /// <param name="hasMoon">The moon is always in them. Else they hang on a chain.</param>
    public static void Glasses(SKCanvas canvas, bool hasMoon)
    {
        canvas.RotateDegrees(-8);
        Line(canvas, "M-150 -16 C-170 -60 -130 -110 -90 -120 M150 -16 C172 -60 140 -110 100 -120", 17, Matter.Gold.Shaded(0.84f));
        Line(canvas, "M-150 -16 C-170 -60 -130 -110 -90 -120 M150 -16 C172 -60 140 -110 100 -120", 8, Matter.Gold);
        if (!hasMoon)
        {
            // Fifteen beads hang on a parabola: part runs from -1 to 1, so bead 0 sits at (-146,
            // 30), bead 7 at the lowest point (0, 134) and bead 14 at (146, 30). Every third, from
            // bead 0 on, is larger and blue.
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
            canvas.Fill(lens, hasMoon
                ? Brush.Down(lens.Bounds, new(0x20, 0x28, 0x70, 0xe0), new(0x68, 0x60, 0xc0, 0xd0))
                : Brush.Across(lens.Bounds, new(0xf0, 0xfc, 0xff, 0xe0), new(0x90, 0xc8, 0xf0, 0x90), new(0x50, 0x80, 0xd0, 0xa0)));
            // The clip keeps the moon, stars or streaks within the glass. It has to be lifted
            // before the rim is stroked, or the outer half of the rim would be cut away.
            canvas.Save();
            canvas.ClipPath(lens, antialias: true);
            if (hasMoon)
            {
                Shape(canvas, $"M{x + 12} -36 C{x - 34} -32 {x - 42} 20 {x - 10} 40 C{x + 10} 50 {x + 30} 42 {x + 38} 26 C{x + 4} 30 {x - 16} -4 {x + 12} -36 Z", new(0xff, 0xf4, 0xc0), new(0xf0, 0xc0, 0x60), 4);
                foreach (var (dx, dy) in new[] { (28f, -20f), (40, 4), (-34, -24) }) canvas.Glint(x + dx, 6 + dy, 9);
            }
            else
            {
                Line(canvas, $"M{x - 60} 30 L{x + 10} -60 M{x - 34} 50 L{x + 44} -50", 16, SKColors.White.WithAlpha(170));
            }

            canvas.Restore();
            canvas.Stroke(lens, 23, Matter.Gold.Shaded(0.84f));
            canvas.BrassEdge(lens, 14);
        }

        canvas.Glint(-120, -36, 32);
    }
}
