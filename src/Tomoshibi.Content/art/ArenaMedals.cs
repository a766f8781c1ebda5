/*
 * Paints four medals of 72 by 72, ArenaMedal1 to ArenaMedal4, one for each pair of metal colours.
 * Medal layers two ribbon ends, a toothed rim and a round face, then puts a number on the first
 * three and a flame on the last. The index from the table decides both the name and that sign, so
 * the order of the metals has to stay.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The medals of the arena's ranking: for the first, the second and the third place, and for those who come next.</summary>
static class ArenaMedals
{
    static readonly SKColor s_ribbon = new(0xc0, 0x34, 0x30);

    static readonly (SKColor Light, SKColor Deep)[] s_metals =
    [
        (new(0xff, 0xf0, 0xa8), new(0xd8, 0x90, 0x20)), (new(0xf8, 0xfa, 0xff), new(0x8c, 0x9c, 0xbc)),
        (new(0xfc, 0xcc, 0x9c), new(0xa4, 0x54, 0x28)), (new(0xc4, 0xbc, 0xb4), new(0x60, 0x58, 0x58)),
    ];

    public static IEnumerable<Picture> All =>
        s_metals.Select((metal, index) => new Picture($"ArenaMedal{index + 1}", 72, 72, 0, (canvas, area) => Medal(canvas, area, index, metal.Light, metal.Deep)));

    static void Medal(SKCanvas canvas, SKRect area, int index, SKColor light, SKColor deep)
    {
        // The middle lies 6 higher than the picture's, at 30, to make room for the ribbons: they
        // end at 69 of 72, while the rim begins at 2.
        var (x, y) = (area.MidX, area.MidY - 6);
        // The side mirrors the ribbon to the left and right. Both are painted before the rim,
        // which hides their upper ends.
        foreach (var side in new[] { -1, 1 })
        {
            using var ribbon = Brush.Polygon(new(x, y + 10), new(x + side * 22, y + 10), new(x + side * 25, y + 38), new(x + side * 15, y + 33), new(x + side * 6, y + 39));
            canvas.Fill(ribbon, Brush.Down(ribbon.Bounds, s_ribbon.Darker(0.35f), s_ribbon));
            canvas.Stroke(ribbon, 1.2f, s_ribbon.Darker(0.55f));
        }

        using var rim = Brush.Star(x, y, 28, 25, 18);
        canvas.Shadow(rim, 2, 2);
        canvas.Fill(rim, Brush.Down(rim.Bounds, light, deep));
        canvas.Stroke(rim, 1.4f, deep.Darker(0.5f));
        using var face = Brush.Circle(x, y, 20);
        // The colours run the other way round than on the rim, so that the face stands out from it
        // although both are of one metal.
        canvas.Fill(face, Brush.Down(face.Bounds, deep, light));
        canvas.Stroke(face, 1.2f, deep.Darker(0.25f));
        if (index < 3)
        {
            Writing.Write(canvas, $"{index + 1}", x, y, 30, SKColors.White, deep.Darker(0.55f));
            return;
        }

        // Only index 3 gets here. The flame's box has corners 19.8 from the middle, just inside
        // the face's radius of 20.
        using var flame = Symbols.Flame(new(x - 14, y - 14, x + 14, y + 14));
        canvas.Fill(flame, SKColors.White);
        canvas.Stroke(flame, 1.6f, deep.Darker(0.4f));
    }
}
