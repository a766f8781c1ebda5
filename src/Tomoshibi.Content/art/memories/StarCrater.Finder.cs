/*
 * Paints what lies nearest to the viewer in the picture of the found star: a smoking mortar at the
 * right, and at the left a hand that holds a lantern on a stick. Paint calls Finder after the
 * front grass, so that both stand before it, and only the sparks and dark edges follow. Hand and
 * mortar are each drawn about an origin of their own and put in place with At.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What 鈴 sees of herself.</summary>
static partial class StarCrater
{
    /// <summary>Her hand with a lantern, and the mortar from which she has fired.</summary>
    static void Finder(SKCanvas canvas)
    {
        canvas.At(146, 264, 1, Mortar);
        FlatGlow(canvas, -96, 214, 150, 0.5f, Palette.Flame, 0.8f);
        canvas.At(-146, 214, 0.34f, static hand =>
        {
            Tone skin = Tone.Warm(new(0xff, 0xe2, 0xcc)), sleeve = new SKColor(0x50, 0x54, 0x88), cuff = new SKColor(0xf0, 0xb0, 0x3c), wood = new SKColor(0xb8, 0x70, 0x4c);
            // The tip at (148, -190), scaled by 0.34 and moved, comes to about (-96, 149), where
            // the lantern is hung below. Move one and the other has to follow.
            using (var stick = Ribbon.Limb(new(-30, 90), 8, new(148, -190), 6)) hand.Form(stick, wood, 4);
            foreach (var (x, y, radius) in new[] { (34f, -50f, 15f), (56, -26, 16), (62, 2, 16), (52, 30, 14) })
            {
                // The fingers go over the stick, and the back of the hand later covers their
                // roots.
                using var finger = Ribbon.Limb(new(x - 36, y + 10), radius, new(x, y), radius);
                hand.Form(finger, skin, 6, 5);
            }

            hand.Form("M-300 30 C-220 10 -150 20 -96 44 L-34 124 C-60 190 -120 300 -140 400 H-400 Z", sleeve, 20);
            hand.Stroke("M-150 70 C-140 120 -150 170 -180 220 M-200 60 C-210 110 -230 150 -260 180", 5, sleeve.Line.WithAlpha(140));
            hand.Form("M-110 30 C-70 38 -30 70 -12 106 L-42 138 C-60 100 -90 72 -126 64 Z", cuff, 9);
            hand.Form("M-84 46 C-74 4 -50 -34 -14 -50 L16 -58 C38 -36 46 10 28 46 C14 72 -6 88 -24 98 C-38 72 -58 54 -84 46 Z", skin, 12, 5);
            hand.Stroke("M18 -34 C24 -30 26 -26 26 -20 M32 -6 C36 -2 36 4 34 8 M30 20 C32 26 30 30 28 34", 2.6f, skin.Line.WithAlpha(120));
            // Last of the hand, so that the thumb closes over the stick and the palm.
            using var thumb = Ribbon.Limb(new(-38, -6), 17, new(38, -26), 12.5f);
            hand.Form(thumb, skin, 7, 5);
            hand.Stroke("M26 -32 C32 -36 42 -36 46 -30", 2.4f, skin.Line.WithAlpha(120));
        });
        Wayside.Lantern(canvas, -96, 147, 1.1f);
    }

    /// <summary>It still smokes.</summary>
    static void Mortar(SKCanvas canvas)
    {
        // Before the rotation, so that the shadow stays flat on the ground while the mortar leans.
        Shade(canvas, 4, 6, 38, s_edge);
        canvas.Save();
        canvas.RotateDegrees(9);
        foreach (var (wisp, width) in new[] { ("M0 -84 C-16 -104 18 -118 24 -140", 14f), ("M4 -84 C16 -102 2 -116 12 -126", 9), ("M-5 -84 C-14 -98 -2 -108 -8 -120", 8) })
        {
            // Thin at both ends and widest halfway: the first wisp goes from 3 to 17 and back to
            // 3.
            using var smoke = Ribbon.Along(wisp, t => 3 + width * MathF.Sin(MathF.PI * t));
            canvas.Fill(smoke, new SKColor(0xd8, 0xd0, 0xf0, 0x50));
        }

        Shape(canvas, "M-19 4 L-17 -84 H17 L19 4 C10 10 -10 10 -19 4 Z", new(0xa8, 0xb0, 0x78), new(0x48, 0x54, 0x58), 2.2f);
        Line(canvas, "M-10 -80 L-12 2", 4, new(0xe8, 0xe8, 0xb0, 0x90));
        // Three bands of four stripes, 4 apart and red and cream in turn; the one at -70 has them
        // at -72, -68, -64 and -60. The curve sags in the middle, which makes the tube look round.
        foreach (var y in new[] { -70, -42, -10 })
            for (var turn = 0; turn < 4; turn++) Line(canvas, $"M-19 {y + turn * 4 - 2} Q0 {y + turn * 4 + 3} 19 {y + turn * 4 - 2}", 3.4f, turn % 2 == 0 ? new(0xe8, 0x60, 0x50) : new(0xf8, 0xe0, 0xb0));
        Shape(canvas, "M-19 -84 a19 6 0 1 1 38 0 a19 6 0 1 1 -38 0 Z", new(0xd0, 0xd0, 0x90), new(0x88, 0x88, 0x68), 2);
        Shape(canvas, "M-13 -84 a13 3.8 0 1 1 26 0 a13 3.8 0 1 1 -26 0 Z", new(0x40, 0x20, 0x28), new(0xf0, 0x70, 0x38), 1);
        // Still inside the rotation, so that the glow stays at the tilted mouth.
        canvas.Glow(0, -86, 30, new(0xff, 0x80, 0x40), 0.8f);
        canvas.Restore();
    }
}
