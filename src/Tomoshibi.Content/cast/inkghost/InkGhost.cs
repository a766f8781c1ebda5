/*
 * Paints the ghost as a still picture around the origin, from back to front: a glow, the puddle,
 * the body with its words, the wet lights, the face, and then a page and a hand on each side. The
 * body's outline serves three times, to fill it, to clip the words and to bound the inner light,
 * so it is kept in one constant. Each side is drawn in frames of its own, and every Save needs its
 * Restore before the next frame begins.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>Ink that has run out of a book, and now holds its pages out to everybody: how does it go on?</summary>
sealed partial class InkGhost() : Monster(3000400, "墨坊主")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor ink = new(0x4c, 0x44, 0x80), black = new(0x0e, 0x0a, 0x20), gold = new(0xff, 0xd8, 0x5c);
        canvas.Glow(0, 0, 190, new(0x74, 0x68, 0xd0), 0.4f);
        // A puddle, from which it rises.
        canvas.Body("M-150 178 C-140 158 -60 154 0 156 C60 154 140 158 150 178 C146 196 60 198 0 196 C-60 198 -146 196 -150 178 Z", ink.Darker(0.2f), black, 3, 6, 3);
        const string Figure = "M0 -168 C72 -168 114 -108 112 -34 C114 30 126 72 136 112 C142 140 128 152 116 138 C108 128 100 132 98 148 C96 172 78 176 72 156 C66 140 54 142 50 160 C44 186 20 184 16 164 C12 148 -4 148 -10 162 C-18 184 -42 180 -46 160 C-50 142 -64 142 -70 154 C-80 172 -98 166 -98 146 C-100 130 -108 128 -116 136 C-130 148 -142 136 -134 110 C-122 70 -114 30 -112 -34 C-114 -108 -72 -168 0 -168 Z";
        canvas.Body(Figure, ink, black, 4, 24, 6);
        // The same outline as a clip: the words stop at the body's edge and can't show in the gaps
        // between its drops.
        using var figure = Brush.Path(Figure);
        canvas.Within(figure, _ =>
        {
            // Words still swim in it.
            foreach (var (sign, x, y, size, alpha) in new[] { ("昔", -66f, 74f, 34f, 90), ("夜", 62, 60, 40, 80), ("灯", -30, 116, 30, 80), ("話", 26, 108, 34, 100), ("続", 82, 108, 26, 80) })
                Writing.Write(canvas, sign, x, y, size, new(0xb4, 0xa8, 0xff, (byte)alpha), SKColors.Transparent);
        });

        // The candle by which it wants to be read shines through its lower half.
        canvas.Warm(Figure, 0, 130, 130, new(0x88, 0x5c, 0xd8), 0.7f);
        // Wet: a window's broad light, and a second from below.
        canvas.Gleam("M-90 -40 C-94 -104 -54 -144 -10 -150", 22, new(0xc4, 0xbc, 0xff, 0xb0), 2);
        canvas.Gleam("M-84 -70 C-80 -100 -62 -122 -42 -132", 7, SKColors.White.WithAlpha(230));
        canvas.Gleam("M96 20 C100 60 110 90 118 120", 8, new(0x90, 0xa8, 0xff, 0xa0), 1.5f);
        foreach (var (x, y) in new[] { (-58f, 136f), (-110, 118), (34, 148), (86, 136) }) canvas.Gleam($"M{x - 6} {y - 12} C{x - 9} {y - 2} {x - 7} {y + 6} {x - 2} {y + 12}", 5, SKColors.White.WithAlpha(150));

        canvas.Look(-40, -40, 33, gold, new(0.05f, 0.1f), (0.13f, black), -13);
        // The mirror of the eye above: x, the sideways offset and the last angle change their
        // sign, while the rest has to stay equal.
        canvas.Look(40, -40, 33, gold, new(-0.05f, 0.1f), (0.13f, black), 13);
        // Its brows want to be angry.
        canvas.Gleam("M-78 -76 C-66 -92 -44 -98 -20 -90", 9, black.Darker(0.3f));
        canvas.Gleam("M78 -76 C66 -92 44 -98 20 -90", 9, black.Darker(0.3f));
        foreach (var side in new[] { -1, 1 }) canvas.Glow(side * 72, 2, 26, new(0xff, 0x78, 0x90), 0.42f);
        canvas.Body("M-11 18 C-8 8 8 8 11 18 C12 32 -12 32 -11 18 Z", new(0x18, 0x08, 0x1c), new(0xc8, 0x58, 0x78), 2.6f, 0, 0);
        canvas.Gleam("M-12 36 C-4 41 4 41 12 36", 4, new(0xc4, 0xbc, 0xff, 0x90));

        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // The page is moved and tilted but not mirrored, so on both sides the columns shorten
            // towards the left and the text breaks off in the same corner.
            canvas.Place(side * 128, 56, side * 11);
            canvas.Body("M-44 -50 L38 -56 C42 -20 38 20 44 50 L-40 56 C-36 20 -42 -20 -44 -50 Z", new(0xff, 0xf8, 0xe4), new(0xd8, 0xc0, 0xa4), 3, 8, 3);
            // The last column, at x -28, ends at y -6 while the others reach 20 to 38: there the
            // sentence stops.
            Line(canvas, "M28 -42 V34 M14 -42 V38 M0 -42 V20 M-14 -40 V36 M-28 -38 V-6", 5, new(0x48, 0x40, 0x68, 0xd0));
            // Cuts the columns into signs by painting the paper's tone across them. At 7 wide it
            // covers the ink's 5; the first gap comes after 8 units and the next ones follow every
            // 11, each 2.4 long. The path has to be the same as the one above, or the gaps miss
            // the columns.
            using (var gaps = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7, Color = new(0xf4, 0xe8, 0xd0), PathEffect = SKPathEffect.CreateDash([2.4f, 8.6f], 3) })
            using (var lines = Brush.Path("M28 -42 V34 M14 -42 V38 M0 -42 V20 M-14 -40 V36 M-28 -38 V-6"))
                canvas.DrawPath(lines, gaps);
            // Here it breaks off.
            canvas.Body("M-40 56 C-36 36 -22 44 -20 26 C-8 34 -2 40 4 53 Z", ink.Darker(0.4f), black, 0, 0, 0);
            canvas.Restore();
            // A fresh frame, without the page's tilt. The hand is mirrored by the scale, and comes
            // after the page so that it lies over its inner edge.
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.Body("M62 74 C74 50 92 54 100 64 C112 58 124 64 118 74 C130 74 132 86 122 90 C128 98 118 106 108 102 C98 112 70 106 62 74 Z", ink.Darker(0.15f), black, 2.6f, 7, 0);
            canvas.Gleam("M78 66 C84 60 92 62 98 68", 6, new(0xd0, 0xcc, 0xff, 0xc0));
            canvas.Gleam("M108 68 C112 66 115 67 116 70", 4, SKColors.White.WithAlpha(190));
            canvas.Restore();
        }
    }
}
