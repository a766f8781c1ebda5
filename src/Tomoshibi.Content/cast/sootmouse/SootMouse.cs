/*
 * Paints a mouse with a candle from back to front: tail, ears, feet and the round body, then the
 * face, and at last the candle, the paws that hold it and the crumbs. Later shapes cover earlier
 * ones, so the order of the steps decides what hides what.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>It hugs the candle that it has stolen, and has already bitten off a piece.</summary>
sealed partial class SootMouse() : Monster(3000100, "煤鼠")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor skin = new(0xe8, 0x8c, 0x94), skinShade = new(0x90, 0x48, 0x68);
        var fur = new Fur(new(0x2a, 0x26, 0x40), new(0x54, 0x4c, 0x72), new(0x86, 0x80, 0xb4), new(86, 66, 230, new(0xff, 0xa8, 0x58), 90));
        // The width falls from 19 at the root to 4 at the tip.
        using (var tail = Ribbon.Along("M-60 150 C-150 190 -210 120 -160 66", t => 19 - 15 * t)) canvas.Body(tail, skin, skinShade, 3, 5, 2);
        // The sign mirrors both place and tilt: -98 with -14, and 98 with 14.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Place(side * 98, -104, side * 14);
            canvas.Body("M0 -64 C44 -64 62 -26 50 12 C40 44 -40 44 -50 12 C-62 -26 -44 -64 0 -64 Z", fur.Light, fur.Dark, 4, 12);
            canvas.Body("M0 -48 C32 -48 44 -20 36 10 C28 34 -28 34 -36 10 C-44 -20 -32 -48 0 -48 Z", skin, skinShade, 0, 12, 0);
            canvas.Restore();
        }

        // The path text is put together from x. Whole numbers keep it free of decimal signs, which
        // some cultures write as a comma.
        foreach (var x in new[] { -52f, 52 })
            canvas.Body($"M{x - 38} 176 C{x - 40} 148 {x + 40} 148 {x + 38} 176 C{x + 26} 186 {x + 14} 180 {x + 12} 176 C{x + 8} 186 {x - 8} 186 {x - 12} 176 C{x - 14} 180 {x - 26} 186 {x - 38} 176 Z", skin, skinShade, 3, 6, 0);
        fur.OnBall(canvas, 0, 26, 120, 114, 40, 19, new(0, -0.2f));

        // Its cheeks are full of wax.
        canvas.Body("M0 12 C34 2 62 18 62 44 C62 70 34 78 0 74 C-34 78 -62 70 -62 44 C-62 18 -34 2 0 12 Z", new(0xa8, 0x9c, 0xc0), new(0x6c, 0x5c, 0x88), 0, 10, 0);
        // Repeats the outline of the cheeks, so that the candle's glow ends where they do; change
        // both together.
        canvas.Warm("M0 12 C34 2 62 18 62 44 C62 70 34 78 0 74 C-34 78 -62 70 -62 44 C-62 18 -34 2 0 12 Z", 74, 62, 100, new(0xff, 0xa0, 0x50), 0.8f);
        // Both eyes look down and to the right, towards the candle.
        canvas.Look(-50, -20, 32, Firelight.Ember, new(0.24f, 0.16f));
        canvas.Look(50, -20, 32, Firelight.Ember, new(0.1f, 0.2f));
        canvas.Body("M-15 18 C-8 8 8 8 15 18 C10 32 -10 32 -15 18 Z", new(0xff, 0xa8, 0xa4), new(0xc0, 0x58, 0x70), 2, 3, 0);
        Line(canvas, "M0 30 V40 M0 40 C-10 50 -24 48 -30 40 M0 40 C10 50 24 48 30 40", 3.4f, new(0x3c, 0x28, 0x48));
        // The teeth end at -1 and begin at 1, which leaves a gap of 2 between them.
        canvas.Body("M-13 44 H-1 V62 C-4 66 -11 66 -12 62 Z M1 44 H13 L12 62 C11 66 4 66 1 62 Z", SKColors.White, Palette.PaperShade, 2, 0, 0);
        Line(canvas, "M-58 38 C-84 30 -112 30 -136 36 M-58 50 C-84 50 -110 56 -130 66 M60 36 C88 26 114 26 138 30", 2.4f, new(0xc0, 0xb8, 0xd8, 0xc0));

        canvas.Save();
        canvas.Place(62, 128, 10);
        // The notch in the left side, between 22 and 6, is the bite.
        canvas.Body("M-24 -34 C-20 -42 -12 -36 -8 -40 C-2 -46 4 -38 10 -42 C18 -46 22 -40 24 -34 L25 50 H-25 L-24 22 C-12 20 -12 8 -22 6 Z", new(0xff, 0xf6, 0xe0), new(0xe0, 0xb8, 0x90), 3.4f, 8, 3);
        canvas.Body("M-24 -34 C-16 -28 -14 -16 -16 -6 C-18 2 -24 0 -24 -6 Z M6 -38 C14 -30 12 -18 16 -10 C20 -6 24 -10 24 -18 V-34 Z", SKColors.White, new(0xff, 0xe4, 0xb8), 0, 0, 0);
        canvas.Restore();
        // Placed after Restore, so in the picture's own coordinates. The candle's top, 40 above
        // its middle, lands near 69 89 once tilted by 10, and the wick stands there.
        canvas.Wick(70, 88, 0.86f, lean: 4);
        // One paw shape serves twice; a turn of 168 makes the second reach in from the other side.
        foreach (var (x, y, turn) in new[] { (34f, 134f, 12f), (92, 146, 168) })
        {
            canvas.At(x, y, turn, 1, _ => canvas.Body("M-34 -16 C-18 -22 4 -20 14 -16 C24 -18 28 -10 18 -8 C28 -8 28 2 18 2 C26 4 24 12 14 10 C2 18 -20 18 -34 12 Z", skin.Lighter(0.12f), skinShade.Lighter(0.2f), 3, 5, 0));
        }

        // Drawn over the paws' outer ends. The test on x sends the hair outwards: left for 4,
        // right for 114.
        foreach (var (x, y) in new[] { (4f, 130f), (114, 136) }) fur.OnBall(canvas, x, y, 20, 19, 19, 12, new(x < 50 ? -1 : 1, -0.6f), 0.3f, 3);
        // Crumbs of wax.
        foreach (var (x, y, size) in new[] { (2f, 78f, 5f), (12, 100, 4), (-10, 94, 3.4f) })
        {
            using var crumb = Brush.Circle(x, y, size);
            // The fill that follows covers the inner half of this stroke, leaving a rim of 1.
            canvas.Stroke(crumb, 2, fur.Dark);
            canvas.Fill(crumb, Palette.Paper);
        }
    }
}
