/*
 * Paints one small wanderer straight onto the canvas, with two switches for what they carry. Draw
 * works from back to front: shadow, glow, staff, legs and arm come first, the cloak then covers
 * their inner ends, and headgear and lantern lie on top. Hat and Lantern use the coordinates that
 * Draw has set up, so they belong between its Save and Restore.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>A pilgrim far away on the road, seen from behind: a cloak against the night, a hat of straw or a hood, and a lantern held ahead.</summary>
static class Walker
{
    static readonly SKColor s_edge = new(0x0c, 0x0a, 0x20);
    static readonly SKColor s_cloak = new(0x40, 0x3c, 0x78);
    static readonly SKColor s_straw = new(0xd0, 0xa0, 0x70);

    /// <param name="x">Between their feet.</param>
    /// <param name="y">Of the middle of the body.</param>
    /// <param name="size">1 for somebody 92 units tall.</param>
    public static void Draw(SKCanvas canvas, float x, float y, float size, bool lantern, bool staff)
    {
        // The origin lies at the cloak's hem, not at the soles: the legs end at 12 and the
        // headgear at -80, which makes the 92 units. For feet on a line at 500 and a size of 2, y
        // is 500 - 12 * 2 = 476.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        Shade(canvas, 0, 13, 22, s_edge);
        // Shares its centre with the lantern's body, which spans 22 to 32 and -49 to -35. Whoever
        // moves one moves the other, and the arm's end at (26, -55) too.
        if (lantern) canvas.Glow(27, -42, 110, Palette.Flame, 0.55f);
        if (staff) Rod(canvas, "M-24 14 L-20 -88 M-24 -86 H-15", 2.2f, new(0x90, 0x68, 0x60), s_edge);
        Line(canvas, "M-8 2 V12 M6 2 V12", 6, new(0x58, 0x3c, 0x48));
        Rod(canvas, "M9 -54 L26 -55", 5, s_cloak, s_edge);
        using (var cloak = Brush.Path("M-9 -60 C-17 -54 -17 -34 -21 -5 C-16 0 -12 -2 -7 2 C-2 -1 4 3 9 0 C13 2 17 0 20 -4 C18 -34 17 -54 9 -60 Z"))
        {
            // Stroked before it is filled: the fill hides the inner half, and 1.3 of the 2.6 units
            // stay as an outline.
            canvas.Stroke(cloak, 2.6f, s_edge);
            canvas.Fill(cloak, Brush.Across(cloak.Bounds, s_cloak.Darker(0.45f), s_cloak, lantern ? new(0xb0, 0x70, 0x70) : s_cloak.Lighter(0.2f)));
            canvas.Within(cloak, static folds =>
            {
                Line(folds, "M-8 -48 C-10 -30 -14 -14 -14 4 M0 -50 C0 -30 -2 -14 -2 4 M8 -48 C9 -30 10 -14 10 4", 2, s_edge.WithAlpha(130));
                Line(folds, "M-22 -8 C-14 -2 8 -2 22 -7", 1.6f, s_straw);
            });
        }

        // Lit from ahead, on the lantern's side only.
        if (lantern) Line(canvas, "M11 -58 C17 -50 17 -30 20 -6", 1.3f, Palette.FlameHeart);
        // The staff also decides the headgear: hat with it, hood without.
        if (staff) Hat(canvas);
        else Shape(canvas, "M-1 -80 C8 -80 12 -72 11 -64 C11 -58 8 -54 0 -52 C-9 -54 -12 -58 -12 -64 C-12 -72 -9 -79 -1 -80 Z", s_cloak.Lighter(0.12f), s_cloak.Darker(0.4f), 1.4f);
        if (lantern) Lantern(canvas);
        canvas.Restore();
    }

    static void Hat(SKCanvas canvas)
    {
        Shape(canvas, "M-19 -60 C-12 -64 -6 -76 0 -80 C6 -76 12 -64 19 -60 C10 -55 -10 -55 -19 -60 Z", s_straw, s_straw.Darker(0.55f), 1.4f);
        Line(canvas, "M0 -79 L-12 -59 M0 -79 L-4 -57 M0 -79 L5 -57 M0 -79 L13 -59", 0.7f, s_edge.WithAlpha(150));
    }

    static void Lantern(SKCanvas canvas)
    {
        Line(canvas, "M27 -55 V-49", 1.4f, s_edge);
        Shape(canvas, "M22 -49 H32 C34 -44 34 -40 32 -35 H22 C20 -40 20 -44 22 -49 Z", Palette.FlameHeart, Palette.Flame, 1.2f);
        Line(canvas, "M22 -49 H32 M22 -35 H32", 1.6f, s_edge);
        canvas.Glow(27, -42, 26, Palette.FlameHeart, 0.8f);
    }
}
