/*
 * Paints one emblem of 96 by 96 for each pair of colours, named ArenaGrade1 to ArenaGrade8. The
 * place of a pair in the table is its grade, counted from 0, and Emblem derives the number of
 * rays, the width of the brass edge and the size of the flame from it. The layers go from back to
 * front, so their order matters.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The emblems of the arena's grades: a light that grows from a firefly's to the dawn.</summary>
static class ArenaGrades
{
    /// <summary>
    /// The order is the order of the grades, and the names come from it: a pair put in the middle
    /// renames all emblems after it.
    /// </summary>
    static readonly (SKColor Light, SKColor Deep)[] s_colors =
    [
        (new(0xd8, 0xff, 0x9c), new(0x4c, 0x8c, 0x3c)), (new(0xff, 0xe0, 0x9c), new(0xa0, 0x5c, 0x2c)), (new(0xff, 0xd0, 0x78), new(0xb0, 0x58, 0x20)),
        (new(0xff, 0xb8, 0x60), new(0xc0, 0x44, 0x20)), (new(0xff, 0xa0, 0x48), new(0xc0, 0x30, 0x20)), (new(0xff, 0x8c, 0x5c), new(0xa0, 0x20, 0x34)),
        (new(0xf0, 0xa0, 0xff), new(0x6c, 0x2c, 0x9c)), (new(0xff, 0xf6, 0xd0), new(0xe8, 0x8c, 0x3c)),
    ];

    public static IEnumerable<Picture> All =>
        s_colors.Select((colors, index) => new Picture($"ArenaGrade{index + 1}", 96, 96, 0, (canvas, area) => Emblem(canvas, area, index, colors.Light, colors.Deep)));

    static void Emblem(SKCanvas canvas, SKRect area, int grade, SKColor light, SKColor deep)
    {
        // Rays from the fourth grade on, more of them with each.
        if (grade > 2)
        {
            // Index 3 gives 10 and index 7 gives 18. The rays reach 45 from the middle, which with
            // half the stroke still fits into the 48 that the picture has.
            using var rays = Brush.Star(area.MidX, area.MidY, 45, 33, 4 + grade * 2);
            canvas.Fill(rays, Brush.Down(area, light, deep));
            canvas.Stroke(rays, 1.6f, deep.Darker(0.5f));
        }

        using var disc = Brush.Circle(area.MidX, area.MidY, 33);
        canvas.Fill(disc, Brush.Down(area, Palette.NightLow, Palette.NightTop));
        canvas.BrassEdge(disc, 2 + grade * 0.3f);
        // Grows from 13 to 27.7 over the eight grades. The glow is 1.7 times as large, 47.1 at the
        // last one, so a ninth grade would reach past the picture's edge.
        var size = 13 + grade * 2.1f;
        canvas.Glow(area.MidX, area.MidY, size * 1.7f, light, 0.8f);
        using var flame = Symbols.Flame(new(area.MidX - size, area.MidY - size, area.MidX + size, area.MidY + size));
        canvas.Fill(flame, Brush.Down(flame.Bounds, deep, light));
        canvas.Stroke(flame, 1.4f, deep.Darker(0.45f));
        // Half as wide as the flame and set low in it, from a tenth of the size above the middle
        // to nine tenths below.
        using var heart = Symbols.Flame(new(area.MidX - size * 0.5f, area.MidY - size * 0.1f, area.MidX + size * 0.5f, area.MidY + size * 0.9f));
        canvas.Fill(heart, SKColors.White.WithAlpha(220));
    }
}
