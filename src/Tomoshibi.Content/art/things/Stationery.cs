/*
 * Draws writing things round the origin and leaves it to the caller where they go. Within each,
 * later shapes cover earlier ones, from the shadow or the lowest part up to the last detail. Rack
 * draws no brushes of its own but turns and shrinks Pen, so a change to the pen's length or
 * direction also changes how it hangs there. Books moves the canvas as its pile grows.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What 綴 writes with, and keeps. Each thing stands on its origin.</summary>
static class Stationery
{
    static readonly SKColor s_edge = new(0x18, 0x10, 0x28);
    static readonly SKColor s_ink = new(0x24, 0x20, 0x40);
    static readonly SKColor s_bamboo = new(0xe8, 0xc4, 0x84);
    static readonly SKColor s_red = new(0xe0, 0x58, 0x58);
    static readonly SKColor s_wood = new(0xa8, 0x68, 0x58);
    static readonly SKColor s_paper = new(0xfc, 0xf4, 0xe4);
    static readonly SKColor[] s_covers = [new(0x48, 0x78, 0xb0), new(0x40, 0x90, 0x78), new(0xb8, 0x58, 0x68), new(0xd8, 0xa0, 0x58), new(0x78, 0x60, 0xa8)];

    /// <summary>Lies round the origin, 170 long, its hair to the left.</summary>
    public static void Pen(SKCanvas canvas)
    {
        Rod(canvas, "M84 0 C98 -8 100 10 86 2", 2, s_red, s_edge);
        canvas.Form("M-34 -6 H82 C85 -6 85 6 82 6 H-34 Z", s_bamboo, 4, 3.4f);
        Line(canvas, "M0 -5 V5 M40 -5 V5", 1.4f, s_bamboo.Darker(0.4f));
        canvas.Form("M-80 0 C-66 -3 -58 -11 -44 -9 L-34 -7 V7 L-44 9 C-58 11 -66 3 -80 0 Z", s_paper, 4, 3.4f);
        Shape(canvas, "M-80 0 C-68 -3 -62 -9 -54 -9 C-58 -3 -56 3 -54 9 C-62 9 -68 3 -80 0 Z", s_ink, s_ink.Darker(0.4f), 0);
        // A collar from −38 to −30, painted last because it hides the seam at −34, where hair and
        // shaft meet.
        Shape(canvas, "M-38 -8 H-30 V8 H-38 Z", s_red, s_red.Darker(0.3f), 1.4f);
    }

    /// <summary>Black, with a pool of ink.</summary>
    public static void InkStone(SKCanvas canvas)
    {
        Shade(canvas, 4, 2, 60, s_edge);
        Shape(canvas, "M-44 2 L-34 -26 H36 L48 2 V10 H-44 Z", new(0x60, 0x58, 0x78), s_ink.Darker(0.3f), 2.4f);
        Shape(canvas, "M-34 0 L-27 -21 H30 L39 0 Z", s_ink.Darker(0.2f), s_ink, 1.4f);
        Shape(canvas, "M-26 -17 C-14 -22 16 -22 28 -17 C24 -9 -20 -9 -26 -17 Z", new(0x40, 0x48, 0x90), s_ink.Darker(0.5f), 0);
        Line(canvas, "M-16 -17 q10 -3 22 -2", 2, new(0xc0, 0xc8, 0xff));
        // This piece lies across the right end of the pool and the front edge of the hollow, so it
        // must follow both.
        Shape(canvas, "M12 -10 L26 -16 L38 -2 L24 6 Z", s_ink.Lighter(0.15f), s_ink.Darker(0.3f), 1.6f);
        Line(canvas, "M22 -9 L30 -2", 2.4f, new(0xe0, 0xb0, 0x60));
    }

    /// <summary>Bound with thread, as 綴 does it; the backs of the books look at us.</summary>
    public static void Books(SKCanvas canvas, int count, int seed)
    {
        // The seed fixes sizes and shifts, so a pile looks the same at each drawing. It also picks
        // the first cover, and must not be negative for that.
        var random = new Random(seed);
        Shade(canvas, 6, 0, 90, s_edge);
        for (var i = 0; i < count; i++)
        {
            // Half widths run from 52 to 65, heights from 15 to 23 and shifts from −7 to 7. The
            // covers are taken in turn, so books that touch differ in colour.
            var (half, high, aside, cover) = (52 + random.Next(14), 15 + random.Next(9), random.Next(-7, 8), s_covers[(i + seed) % s_covers.Length]);
            canvas.Save();
            canvas.Translate(aside, 0);
            Shape(canvas, $"M{-half} 0 V{-high} H{half} V0 Z", s_paper, s_paper.Darker(0.3f), 2.2f);
            Line(canvas, $"M{-half + 4} {-high * 0.66f} H{half - 2} M{-half + 4} {-high * 0.36f} H{half - 2}", 1, s_paper.Darker(0.4f));
            Shape(canvas, $"M{-half - 3} 0 V-4 H{half + 2} V0 Z M{-half - 3} {-high} V{-high - 4} H{half + 2} V{-high} Z", cover, cover.Darker(0.3f), 1.8f);
            Line(canvas, $"M{-half + 10} 1 V{-high - 4} M{-half + 20} 1 V{-high - 4} M{half - 18} 1 V{-high - 4} M{half - 8} 1 V{-high - 4}", 1.7f, s_red);
            canvas.Restore();
            // The shift to the side was undone by Restore, but this step upwards stays, so the
            // next book lies on this one: at a height of 20 it starts 24 higher, with 4 for the
            // cover. It also stays after the last book, so the origin is then on top of the pile,
            // and a caller who needs the old one must save it.
            canvas.Translate(0, -high - 4);
        }
    }

    /// <summary>Brushes hang from it to dry.</summary>
    public static void Rack(SKCanvas canvas)
    {
        Shade(canvas, 0, 2, 74, s_edge);
        Shape(canvas, "M-58 4 C-58 -6 -40 -6 -38 0 H40 C42 -6 60 -6 60 4 Z M-50 0 V-150 H-42 V0 Z M44 0 V-150 H52 V0 Z", s_wood, s_wood.Darker(0.5f), 2.2f);
        Shape(canvas, "M-70 -150 C-64 -164 -52 -158 -50 -156 H52 C54 -158 66 -164 72 -150 C60 -144 -58 -144 -70 -150 Z", s_wood.Lighter(0.1f), s_wood.Darker(0.4f), 2.2f);
        foreach (var (x, size, turn) in new[] { (-30f, 0.62f, 1f), (-12, 0.76f, -2), (7, 0.56f, 2), (26, 0.7f, -1) })
        {
            canvas.Save();
            // The quarter turn brings the hair down. The loop is about 92 from the pen's origin,
            // so going down by 92 times the size hangs each pen from the bar at −146, however
            // small it is: size 0.62 puts its origin at about −89.
            canvas.Place(x, -146 + 92 * size, turn - 90, size);
            Pen(canvas);
            canvas.Restore();
        }
    }

    /// <summary>Paper round a small flame.</summary>
    public static void Lamp(SKCanvas canvas)
    {
        Shade(canvas, 0, 2, 60, s_edge);
        canvas.Glow(0, -56, 170, Palette.Flame, 0.6f);
        Shape(canvas, "M-34 0 V-106 H34 V0 Z", Palette.Flame, Palette.FlameHeart, 0);
        // The bright core lies on the paper but under the grille and the frame, so that the wood
        // stays dark before it.
        canvas.Glow(0, -36, 50, SKColors.White, 0.8f);
        Line(canvas, "M-11 -4 V-104 M11 -4 V-104 M-34 -38 H34 M-34 -72 H34", 1.6f, s_wood.Darker(0.3f));
        Shape(canvas, "M-40 4 V-110 H-33 V4 Z M33 4 V-110 H40 V4 Z M-42 -112 H42 V-104 H-42 Z M-42 -6 H42 V3 H-42 Z", s_wood, s_wood.Darker(0.5f), 2);
    }
}
