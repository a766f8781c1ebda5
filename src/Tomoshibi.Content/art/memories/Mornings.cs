/*
 * Draws one of five small crayon-like pictures on a paper sheet and pins it up. Pin moves the
 * canvas to the sheet's place, paints the paper, runs the drawing picked by number and puts a red
 * pin on top. The drawings work in the sheet's own coordinates, with (0, 0) in the middle and y
 * growing downwards. They share Disc for round faces and, but for the cat, Smile for eyes and
 * mouth.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What a morning looks like to a child who has only been told: round and yellow, warm, shy, and it climbs over the mountains.</summary>
static class Mornings
{
    static readonly SKColor s_ink = new(0x58, 0x30, 0x50);
    static readonly SKColor s_yellow = new(0xff, 0xc4, 0x38);
    static readonly SKColor s_red = new(0xf0, 0x68, 0x58);
    static readonly SKColor s_blue = new(0x68, 0x90, 0xe0);
    static readonly SKColor s_green = new(0x70, 0xb0, 0x68);

    /// <summary>
    /// Pin's number indexes this list, and Nursery passes the numbers 0 to 4 directly, so a new
    /// order would change which picture hangs where. A number outside 0 to 4 throws.
    /// </summary>
    static readonly Action<SKCanvas>[] s_drawings = [Climber, Egg, Shy, Potato, Cat];

    /// <summary>One on its sheet, 50 by 60.</summary>
    public static void Pin(SKCanvas canvas, int which, float x, float y, float turn, float size = 1)
    {
        canvas.Save();
        canvas.Place(x, y, turn, size);
        using (var sheet = Brush.Box(new(-25, -30, 25, 30), 1))
        {
            canvas.Shadow(sheet, 3, 3);
            canvas.Fill(sheet, Brush.Down(sheet.Bounds, Palette.Paper, Palette.PaperShade));
            canvas.Stroke(sheet, 1.2f, s_ink.WithAlpha(170));
        }

        // Runs after the paper is painted, or the sheet would cover it, and inside the same Save
        // and Restore, so the picture turns and scales with its sheet.
        s_drawings[which](canvas);
        canvas.Ball(0, -26, 2.4f, new SKColor(0xd0, 0x48, 0x48), 1);
        canvas.Restore();
    }

    static void Disc(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var disc = Brush.Circle(x, y, radius);
        canvas.Fill(disc, color);
        canvas.Stroke(disc, 1.8f, color.Darker(0.2f));
    }

    /// <summary>
    /// The eyes are two strokes 1 long, 3.6 to either side of x. The mouth is a curve 6 wide whose
    /// control point lies 4 lower, so it sags by 2 in the middle. The face stays this size whatever
    /// the disc's radius.
    /// </summary>
    static void Smile(SKCanvas canvas, float x, float y) =>
        Line(canvas, $"M{x - 3.6f} {y - 2} v1 M{x + 3.6f} {y - 2} v1 M{x - 3} {y + 2} q3 4 6 0", 1.7f, s_ink);

    /// <summary>With legs and luggage.</summary>
    static void Climber(SKCanvas canvas)
    {
        Line(canvas, "M-21 22 L4 -6 L21 22 M-12 22 L-6 14 M0 22 L4 12 M12 22 L10 16", 2.6f, s_green);
        Line(canvas, "M-14 2 L-9 6 M-8 1 L-3 1 M-17 -16 L-23 -20 M-4 -13 L2 -9", 2, s_ink);
        Shape(canvas, "M-24 -16 q-3 10 3 13 l4 -2 v-12 Z", s_red, s_red.Darker(0.2f), 1);
        // Comes after the luggage, because the disc reaches left to x -19 and covers the inner
        // edge of the pack, which ends at -17.
        Disc(canvas, -10, -8, 9, s_yellow);
        Smile(canvas, -10, -8);
    }

    static void Egg(SKCanvas canvas)
    {
        Shape(canvas, "M-18 -2 C-22 -16 -6 -20 0 -16 C10 -24 22 -12 17 -2 C24 8 12 18 2 14 C-8 22 -22 12 -18 -2 Z", SKColors.White, new(0xe8, 0xe8, 0xf8), 1.2f);
        Disc(canvas, 0, -1, 9, s_yellow);
        Smile(canvas, 0, -1);
    }

    static void Shy(SKCanvas canvas)
    {
        Line(canvas, "M0 -20 V-24 M-12 -16 L-16 -20 M12 -16 L16 -20 M-18 -6 H-22 M18 -6 H22", 2.4f, s_red);
        Disc(canvas, 0, -2, 13, s_yellow);
        Disc(canvas, -7, 2, 2.6f, s_red);
        Disc(canvas, 7, 2, 2.6f, s_red);
        Smile(canvas, 0, -3);
        // Covers the lower part of the disc, which reaches down to y 15, while the mouth round y 0
        // stays visible. The yellow strokes that follow reach up to the edge of the blue and would
        // vanish if drawn before it.
        Shape(canvas, "M-24 29 V8 C-14 2 -6 6 0 7 C8 2 16 4 24 9 V29 Z", s_blue, s_blue.Darker(0.1f), 0);
        Line(canvas, "M-8 10 v-5 M-5 10 v-6 M5 10 v-6 M8 10 v-5", 2, s_yellow.Darker(0.15f));
    }

    /// <summary>A potato instead of the sun: it is yellow and warm, too.</summary>
    static void Potato(SKCanvas canvas)
    {
        Line(canvas, "M0 -18 V-23 M-14 -13 L-18 -17 M14 -13 L18 -17 M-20 0 H-23 M20 0 H23 M-14 13 L-18 17 M14 13 L18 17 M0 18 V22", 2.4f, s_yellow.Darker(0.1f));
        Shape(canvas, "M-17 4 C-18 -8 -2 -14 10 -10 C20 -8 18 6 8 9 C-2 13 -15 14 -17 4 Z", new(0xa8, 0x58, 0x88), new(0x88, 0x40, 0x70), 1.2f);
        Shape(canvas, "M-2 -12 C8 -14 19 -10 17 1 C14 8 4 6 0 2 C4 -2 -4 -6 -2 -12 Z", s_yellow.Lighter(0.3f), s_yellow, 0.8f);
        // Set left of the pale flap, so that the face lies on the dark skin.
        Smile(canvas, -8, 3);
    }

    static void Cat(SKCanvas canvas)
    {
        Shape(canvas, "M-13 -6 L-12 -20 L-3 -13 Z M13 -6 L12 -20 L3 -13 Z", s_yellow, s_yellow.Darker(0.1f), 1);
        Line(canvas, "M-17 2 L-23 0 M-17 6 L-23 8 M17 2 L23 0 M17 6 L23 8 M-8 16 L-11 22 M8 16 L11 22 M0 18 V24", 2, s_red);
        Disc(canvas, 0, 2, 14, s_yellow);
        // Draws its own face instead of calling Smile, as the mouth has two arcs that meet at (0,
        // 7).
        Line(canvas, "M-7 -2 v3 M7 -2 v3 M-4 7 q2 3 4 0 q2 3 4 0", 2, s_ink);
    }
}
