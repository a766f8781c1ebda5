/*
 * Paints the crow as a flat picture, whole for the field and close up for its icon. Paint works
 * from back to front: a glow, the wings, the curtain of night and then the body, whose thread sews
 * the curtain's seam. PaintIcon leaves out wings and curtain and draws PaintBody alone, enlarged.
 * The stitches in PaintBody are placed to fit the gap that Night leaves open, so the two have to
 * be changed together.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>It sews the dawn shut. Each of its feathers is a morning that somebody didn't see, and still ends in that light.</summary>
sealed partial class GateCrow() : Monster(3001100, "大鴉")
{
    static readonly SKColor s_dark = new(0x0a, 0x0a, 0x26);
    static readonly SKColor s_low = new(0x1c, 0x20, 0x58);
    static readonly SKColor s_blue = new(0x38, 0x42, 0x90);

    public override bool IsPartOfPlaces => true;

    public override void Paint(SKCanvas canvas)
    {
        canvas.Glow(0, -30, 215, new(0x80, 0x78, 0xf0), 0.6f);
        Wings(canvas);
        Night(canvas);
        PaintBody(canvas);
    }

    // With its wings spread, it would be tiny there: one sees its head and the needle from near.
    public override void PaintIcon(SKCanvas canvas)
    {
        // The shift comes after the scale and so counts in the picture's own units: the point
        // (-27, -50) lands on the origin, and 27 moves the picture by about 45.
        canvas.Scale(1.66f);
        canvas.Translate(27, 50);
        canvas.Glow(-40, -60, 170, new(0xe0, 0xd8, 0xff), 0.95f);
        PaintBody(canvas);
    }

    static void PaintBody(SKCanvas canvas)
    {
        var thread = new SKColor(0xd0, 0xa0, 0xff);
        // A warm light from below, where the seam is open. The plumage takes it in, so its
        // feathers are lit by the same dawn.
        var dawn = new Firelight(0, 150, 190, new(0xff, 0xa4, 0x70), 50);
        var plumage = new Fur(new(0x14, 0x16, 0x42), new(0x2c, 0x34, 0x7c), new(0x74, 0x88, 0xe4), dawn) { AreFeathers = true };
        using (var tail = Brush.Path("M-20 70 L-34 128 L-20 122 L-9 138 L0 120 L9 138 L20 122 L34 128 L20 70 Z")) canvas.Body(tail, s_blue, s_dark, 3, 6, 3);

        plumage.OnBall(canvas, 0, 20, 52, 74, 33, 18, new(0, -1.1f), 0.2f, 3);
        // The head looks down at the work. Its throat is shaggy, as with all ravens.
        plumage.Along(canvas, "M-30 -66 C-22 -46 4 -34 40 -50", new(-16, 40), new(20, 36), 10, 15, 8);
        const string Beak = "M-16 -114 C-58 -116 -100 -92 -124 -46 C-96 -52 -56 -46 -16 -56 C-8 -72 -8 -98 -16 -114 Z";
        canvas.Body(Beak, new(0x9c, 0xa0, 0xd0), new(0x24, 0x22, 0x4c), 4, 10, 2.4f);
        canvas.Gleam("M-36 -103 C-62 -102 -88 -86 -104 -66", 8, new(0xf0, 0xf4, 0xff, 0xd0), 0.8f);
        Line(canvas, "M-22 -72 C-50 -72 -80 -68 -108 -58", 3.4f, s_dark);
        // The head comes after the beak and covers its root.
        plumage.OnBall(canvas, 12, -84, 42, 42, 24, 13, new(-1.3f, 0), 0, 5);
        // Bristles lie over the beak's root.
        plumage.Along(canvas, "M-12 -112 C-18 -100 -18 -84 -14 -66", new(-20, -1), new(-13, 3), 7, 9, 14);
        canvas.Look(2, -92, 18, new(0xff, 0x58, 0x68), new(-0.25f, 0.2f), (0.18f, plumage.Dark), -14, glow: 0.95f);

        // In its beak, the needle; in its claws, the thread that is night.
        canvas.At(-78, -62, 64, 1, _ => canvas.Body("M92 0 C40 -4 -20 -6 -44 -6 C-54 -5 -54 5 -44 6 C-20 6 40 4 92 0 Z M-30 -2 H-44 V2 H-30 Z", SKColors.White, new(0x9c, 0xa8, 0xe0), 3, 0, 0));
        canvas.Glow(-40, 18, 24, SKColors.White, 0.95f);
        // The thread ends at (-37, 171), which is the upper left end of the lowest stitch below.
        Rod(canvas, "M-95 -98 C-150 -60 -120 20 -92 66 C-76 104 -80 150 -37 171", 3.4f, thread, s_dark);
        // Each stitch is a cross of two strokes. They get narrower upwards as the seam does: at y
        // 178 the gap is about 27 to each side and the stitch 37, so it holds some 10 of cloth.
        foreach (var (y, half) in new[] { (178f, 37f), (160, 31), (142, 25) }) Rod(canvas, $"M{-half} {y - 7} L{half} {y + 7} M{-half} {y + 7} L{half} {y - 7}", 4, thread, s_dark);
        foreach (var (x, y, turn) in new[] { (31f, 88f, -16f), (-31, 90, 16) })
        {
            canvas.Save();
            canvas.Place(x, y, turn);
            foreach (var toe in new[] { -13f, 0, 13 })
            {
                // The toes start close together and spread towards their ends, while the width
                // falls from 10 to 2.
                using var claw = Ribbon.Along($"M{toe * 0.4f} -18 C{toe} -8 {toe * 1.5f} 4 {toe * 1.1f} 18", t => 10 - 8 * t);
                canvas.Body(claw, new(0xc8, 0xb0, 0xc8), new(0x60, 0x4c, 0x70), 2.6f, 0, 0);
            }

            canvas.Restore();
        }
    }

    static void Wings(SKCanvas canvas)
    {
        foreach (var side in new[] { 1f, -1 })
        {
            // Counting down paints from the tip to the shoulder, so inner feathers lie over outer
            // ones. The long row with the dawn in it comes first, and the two shorter rows then
            // cover its upper part.
            for (var i = 13; i >= 0; i--) Quill(side, i / 13f, 112 - 34 * MathF.Abs(i / 13f - 0.7f), 13, [s_low, s_low, s_blue, new(0x9c, 0x50, 0x90), new(0xff, 0x98, 0x68), new(0xff, 0xec, 0xb0)]);
            for (var i = 10; i >= 0; i--) Quill(side, i / 10f, 66, 13, [s_low, s_blue, s_blue.Lighter(0.16f)]);
            for (var i = 8; i >= 0; i--) Quill(side, i / 8f, 38, 13, [s_low, s_blue.Lighter(0.06f), s_blue.Lighter(0.4f)]);
        }

        // Along the wing's arm, from the shoulder to the tip, feathers turn from down to up.
        void Quill(float side, float t, float length, float half, ReadOnlySpan<SKColor> colors)
        {
            var root = Ribbon.At(new(22, -24), new(50, -80), new(84, -84), new(104, -116), t);
            // On the canvas y grows downwards, so 0.95 at the shoulder points down and -0.55 at
            // the tip points up. The feathers turn at about 0.8 of the way.
            var (x, y) = (0.12f + t * 0.85f, 0.95f - 1.5f * t * t);
            // Dividing by this makes the length exact. It can't be 0, as x is at least 0.12.
            var size = MathF.Sqrt(x * x + y * y);
            // The side is applied to both ends of the feather, which mirrors the wing without
            // touching the canvas.
            Feather.Paint(canvas, new(side * root.X, root.Y), new(side * (root.X + x / size * length), root.Y + y / size * length), half, s_dark, colors);
        }
    }

    /// <summary>A curtain, and what is still open of its seam.</summary>
    static void Night(SKCanvas canvas)
    {
        canvas.Glow(0, 170, 130, new(0xff, 0xb0, 0x70), 0.95f);
        // The curtain gets a layer of its own, because the DstIn paint at the end wipes out
        // whatever lies beneath it. Without the layer it would also fade the wings and the glow.
        canvas.SaveLayer(new SKRect(-200, 80, 200, 230), null);
        // The light of dawn fills a wedge, and the two halves of the curtain then cover all but
        // the seam.
        canvas.Body("M0 92 L40 220 H-40 Z", new(0xf0, 0x78, 0x68), new(0xff, 0xec, 0xa8), 0, 0, 0);
        canvas.Glow(0, 204, 60, SKColors.White, 0.8f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            const string Curtain = "M2 100 C22 88 50 100 76 98 C112 94 140 108 172 100 C180 136 168 176 178 220 H34 C30 176 14 132 2 100 Z";
            canvas.Body(Curtain, new(0x34, 0x34, 0x80), new(0x14, 0x12, 0x3c), 4, 9, 3);
            canvas.Warm(Curtain, 12, 190, 80, new(0xff, 0x9c, 0x68), 0.8f);
            foreach (var fold in new[] { "M44 104 C52 140 60 180 58 220", "M84 102 C82 140 96 180 92 220", "M124 104 C132 140 124 180 134 220" }) canvas.Fold(fold, 15, new Tone(default, s_dark), 0.6f);
            foreach (var (x, y, size) in new[] { (66f, 130f, 5f), (106, 160, 6.5f), (150, 132, 5), (148, 190, 4.4f), (74, 196, 4) })
            {
                using var star = Brush.Star(x, y, size, size * 0.36f, 4);
                canvas.Fill(star, new SKColor(0xe8, 0xe4, 0xff));
            }

            canvas.Restore();
        }

        // Nobody knows where the night ends.
        using (var ends = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateRadialGradient(new(0, 90), 1, [SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.6f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(186, 130, 0, 90)) })
            canvas.DrawRect(-200, 80, 400, 150, ends);
        // Puts the faded layer onto the picture. The curtain is whole up to 0.6 of an oval around
        // (0, 90) and gone at its edge, 186 to the sides and 130 down.
        canvas.Restore();
    }
}
