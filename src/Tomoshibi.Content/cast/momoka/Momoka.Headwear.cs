/*
 * Draws a headband with two cat's ears, a bow and a gold bell, and offers it as headwear under its
 * number. CatEars paints from back to front: band, ears, bow, bell, then a glint.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

partial class Momoka
{
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [100630] = CatEars };

    static void CatEars(SKCanvas canvas)
    {
        var fur = new SKColor(0xf0, 0x90, 0xb8);
        Line(canvas, "M-150 130 C-156 -40 156 -40 150 130", 30, fur.Shaded(0.85f));
        // The same curve, 19 wide over 30, leaves a darker rim of 5.5 on both sides.
        Line(canvas, "M-150 130 C-156 -40 156 -40 150 130", 19, new(0x60, 0x40, 0x78));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.Save();
            // The ear is drawn for one side only, and -1 mirrors it. Save and Restore keep the
            // mirroring from reaching the next ear or the bow.
            canvas.Scale(side, 1);
            canvas.Solid("M26 8 C28 -60 70 -130 126 -160 C158 -100 160 -20 140 54 L122 38 L112 58 L92 30 L78 40 L62 14 L46 22 Z", fur, 6);
            canvas.Solid("M60 0 C62 -50 86 -96 118 -122 C134 -76 134 -20 122 24 L108 6 L98 18 L84 -4 L74 8 Z", new(0xff, 0xd8, 0xe4), 4);
            Line(canvas, "M86 -8 L96 -50 M104 6 L112 -44", 5, SKColors.White);
            canvas.Restore();
        }

        canvas.Solid("M0 40 C-30 8 -84 6 -84 44 C-84 82 -30 80 0 48 C30 80 84 82 84 44 C84 6 30 8 0 40 Z", new(0xd8, 0x38, 0x60), 6);
        canvas.At(0, 72, 1, static bell =>
        {
            using var ball = Brush.Circle(0, 0, 38);
            bell.Metal(ball, Matter.Gold, 6);
            Line(bell, "M-36 -4 H36 M0 8 V30", 7, Matter.Gold.Shaded(0.8f));
            using var hole = Brush.Circle(0, 10, 8);
            bell.Fill(hole, Matter.Gold.Shaded(0.85f));
        });
        canvas.Glint(-18, 54, 24);
    }
}
