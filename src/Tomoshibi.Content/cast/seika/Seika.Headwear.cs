/*
 * Paints her horns and offers them under the number 101230. The band goes down first, then a horn,
 * its gold mount and a star for either side, and last the blue stone in the middle, which covers
 * the crest of the band.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

partial class Seika
{
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [101230] = Horns };

    /// <summary>They call shooting stars.</summary>
    static void Horns(SKCanvas canvas)
    {
        canvas.Glow(0, -20, 180, new(0xb0, 0xd0, 0xff), 0.7f);
        Line(canvas, "M-146 136 C-150 0 150 0 146 136", 32, new(0x1c, 0x28, 0x58));
        // The same way again but 12 narrower, so 6 of the dark line shows on both edges.
        Line(canvas, "M-146 136 C-150 0 150 0 146 136", 20, new(0x78, 0xc0, 0xec));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.Solid("M38 58 C36 0 110 -10 118 -60 C122 -94 110 -120 100 -150 C150 -120 176 -70 162 -16 C150 34 122 50 110 78 Z", new(0xf4, 0xec, 0xf4), 6);
            Line(canvas, "M60 18 C80 30 104 44 116 60 M92 -10 C112 0 132 10 142 24 M114 -44 C132 -40 150 -30 162 -20 M116 -84 C132 -84 146 -78 158 -70", 6, new(0x98, 0x80, 0xb8));
            canvas.Metal("M32 42 C60 40 96 60 116 84 L104 100 C84 78 58 66 32 66 Z", Matter.Gold);
            canvas.Restore();
            // Made after the restore, with the side worked into its x instead, so that the stars
            // are moved across but not mirrored.
            using var star = Brush.Star(side * 96, -156, 30, 13);
            canvas.Glow(side * 96, -156, 50, Palette.FlameHeart);
            canvas.CutStone(star, new(0xff, 0xd8, 0x68), 10, 0.5f, 4);
        }

        using var middle = Brush.Star(0, 36, 44, 20);
        canvas.CutStone(middle, new(0x70, 0xa8, 0xff), 10, 0.5f, 5);
        canvas.Glint(-20, 8, 24);
    }
}
