/*
 * Draws the crowns Hinata can wear. Headwear maps a number to the method that paints it, and both
 * painters work around x = 0 on the canvas they are given. Each starts with the inside of the
 * crown, lays the pointed front over it, and ends with the ornaments.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

partial class Hinata
{
    /// <summary>
    /// Each read makes a new dictionary, so what a caller adds to it is gone at the next read.
    /// </summary>
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [101110] = PaperCrown, [101130] = Crown };

    /// <summary>Cut out and glued for one evening.</summary>
    static void PaperCrown(SKCanvas canvas)
    {
        // The tilt holds for everything below and is not taken back here; a caller that goes on
        // drawing must restore the canvas.
        canvas.RotateDegrees(-6);
        canvas.Solid("M-120 20 C-80 -20 80 -20 120 20 L112 70 H-112 Z", new(0xc0, 0x80, 0x38), 6);
        canvas.Solid("M-134 106 L-146 -60 L-88 16 L-66 -84 L-22 8 L0 -116 L22 8 L66 -84 L88 16 L146 -60 L134 106 C60 134 -60 134 -134 106 Z", new(0xff, 0xcc, 0x48), 6);
        Line(canvas, "M-132 84 C-60 110 60 110 132 84", 17, new(0xe8, 0x50, 0x58));
        Line(canvas, "M-134 60 C-60 86 60 86 134 60", 8, new(0x58, 0xa8, 0xe8));
        // The bobbles sit 6 above the five points of the front: the middle point is at -116, its
        // bobble at -122. The first entry spells out float and SKColor, which gives the others
        // their type.
        foreach (var (x, y, color) in new[] { (-146f, -66f, new SKColor(0xe8, 0x50, 0x58)), (-66, -90, new(0x58, 0xb8, 0x78)), (0, -122, new(0x58, 0xa8, 0xe8)), (66, -90, new(0xb8, 0x70, 0xd8)), (146, -66, new(0xe8, 0x50, 0x58)) })
        {
            using var bobble = Brush.Circle(x, y, 20);
            canvas.Solid(bobble, color, 5);
        }

        // The stars come after the two bands, since they lie on them.
        using (var star = Brush.Star(0, 28, 36, 17)) canvas.Solid(star, new(0xf8, 0xf4, 0xff), 5);
        foreach (var x in (ReadOnlySpan<float>)[-78, 78])
        {
            using var star = Brush.Star(x, 34, 20, 9);
            canvas.Solid(star, new(0xe8, 0x50, 0x58), 4);
        }

        Line(canvas, "M112 18 L136 40 M136 18 L112 40", 6, new(0xf8, 0xf0, 0xe0, 0xd0));
    }

    static void Crown(SKCanvas canvas)
    {
        // The glow has to be first, or it would wash over the gold.
        canvas.Glow(0, 0, 180, Palette.Flame, 0.8f);
        canvas.Solid("M-112 -10 C-80 -76 80 -76 112 -10 L100 60 H-100 Z", new(0xb0, 0x28, 0x48), 6);
        canvas.Metal("M-128 96 L-152 -66 L-82 8 L-54 -104 L-12 -8 L0 -142 L12 -8 L54 -104 L82 8 L152 -66 L128 96 C60 124 -60 124 -128 96 Z", Matter.Gold, 6);
        // The band covers the lower part of the points.
        canvas.Metal("M-132 66 C-60 96 60 96 132 66 L126 112 C60 142 -60 142 -126 112 Z", Matter.Gold, 5);
        // Five gems sit 8 above the points, as -150 over -142; the last two are on the band.
        foreach (var (x, y, color) in new[] { (-152f, -74f, new SKColor(0x58, 0xa8, 0xf0)), (-54, -112, new(0x58, 0xc8, 0x80)), (0, -150, new(0xe8, 0x38, 0x48)), (54, -112, new(0x58, 0xc8, 0x80)), (152, -74, new(0x58, 0xa8, 0xf0)), (-78, 102, new(0x58, 0xa8, 0xf0)), (78, 102, new(0x58, 0xa8, 0xf0)) })
            EquipmentPictures.Gem(canvas, x, y, 13, color);
        using (var ruby = Brush.Path("M0 14 L30 44 L18 92 H-18 L-30 44 Z")) canvas.CutStone(ruby, new(0xe8, 0x30, 0x48), 5, 0.5f, 6);
        canvas.Glint(-96, 34, 36);
    }
}
