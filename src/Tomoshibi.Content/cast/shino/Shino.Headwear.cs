/*
 * Ties the key 100930 to Hood, which paints from the outside in: cloth and seams, the dark opening
 * with its glints, then the rim, its stitches and the clasp.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

partial class Shino
{
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [100930] = Hood };

    /// <summary>Evening is in it, even by day.</summary>
    static void Hood(SKCanvas canvas)
    {
        var cloth = new SKColor(0x74, 0x48, 0xc0);
        canvas.Solid("M-6 -172 C70 -176 116 -110 122 -30 C126 40 160 100 168 176 H-168 C-160 100 -126 40 -122 -30 C-116 -110 -70 -150 -6 -172 Z", cloth, 6);
        Line(canvas, "M-132 60 C-120 110 -130 150 -124 172 M132 60 C120 110 130 150 124 172 M40 -160 C90 -120 104 -60 106 -10", 8, cloth.Shaded(0.6f).WithAlpha(170), 2);
        using var inside = Brush.Path("M0 -122 C54 -118 84 -60 82 0 C80 60 44 100 0 118 C-44 100 -80 60 -82 0 C-84 -60 -54 -118 0 -122 Z");
        canvas.Fill(inside, Brush.Down(inside.Bounds, new(0x10, 0x0c, 0x38), new(0x40, 0x28, 0x80), new(0xb0, 0x60, 0xa0)));
        // The f suffixes in the first tuple make the whole array one of floats.
        foreach (var (x, y, size) in new[] { (-34f, -50f, 12f), (30, -70, 16), (46, -8, 9), (-48, 10, 9), (2, -14, 13), (-10, -88, 7) }) canvas.Glint(x, y, size);
        // This stroke is 25 wide and the next 15 on the same path, so 5 of the darker tone stays
        // visible on either side.
        canvas.Stroke(inside, 25, cloth.Shaded(0.85f));
        canvas.Stroke(inside, 15, new(0xc0, 0x98, 0xf0));
        // Dashes of 13 with gaps of 9 run along the middle of the rim.
        using (var stitches = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = Matter.Gold, PathEffect = SKPathEffect.CreateDash([13, 9], 0) }) canvas.DrawPath(inside, stitches);
        // Sits just below the opening's lowest point, at 118, and so covers the rim there.
        canvas.At(0, 122, 0.9f, static clasp =>
        {
            using var disc = Brush.Circle(0, 0, 32);
            clasp.Metal(disc, Matter.Gold, 6);
            EquipmentPictures.Gem(clasp, 0, 0, 17, new(0x98, 0x60, 0xe8));
        });
    }
}
