/*
 * Paints the crow from back to front in one pass: glow, wings, the bright seam with the tail,
 * body, head, and at last needle, thread and claws. Wing feathers come from the local Quill, while
 * body, head and throat are locks laid by a Coat. That Coat is given the dawn as its Fire, so
 * plumage takes on the warm colour according to its place. The order of the calls is the order of
 * depth, so moving one changes what covers what.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

static partial class Creatures
{
    /// <summary>It sews the dawn shut. Each of its feathers is a morning that somebody didn't see, and still ends in that light.</summary>
    static void GateCrow(SKCanvas canvas)
    {
        SKColor dark = new(0x0a, 0x0a, 0x26), low = new(0x1c, 0x20, 0x58), blue = new(0x38, 0x42, 0x90), thread = new(0xd0, 0xa0, 0xff);
        var dawn = new Fire(-8, 170, 190, new(0xff, 0xa0, 0x6c), 50);
        var plumage = new Coat(new(0x14, 0x16, 0x42), new(0x2c, 0x34, 0x7c), new(0x74, 0x88, 0xe4), dawn) { AreFeathers = true };
        canvas.Glow(0, -30, 215, new(0x80, 0x78, 0xf0), 0.6f);
        foreach (var side in new[] { 1f, -1 })
        {
            // Counts down from the tip to the shoulder, so inner feathers lie over outer ones.
            // Length peaks near t = 0.7: about 94 at the shoulder, 118 at the peak and 108 at the
            // tip.
            for (var i = 13; i >= 0; i--) Quill(side, i / 13f, 118 - 34 * MathF.Abs(i / 13f - 0.7f), 13, [low, low, blue, new(0x9c, 0x50, 0x90), new(0xff, 0x98, 0x68), new(0xff, 0xec, 0xb0)]);
            // Shorter rows follow the longest, 68 and then 38, and cover its roots while leaving
            // the coloured ends free. In reverse order the long feathers would hide them.
            for (var i = 10; i >= 0; i--) Quill(side, i / 10f, 68, 13, [low, blue, blue.Lighter(0.16f)]);
            for (var i = 8; i >= 0; i--) Quill(side, i / 8f, 38, 13, [low, blue.Lighter(0.06f), blue.Lighter(0.4f)]);
        }

        // What is still open of the seam.
        canvas.Glow(0, 172, 96, new(0xff, 0xb8, 0x70), 0.95f);
        using (var tail = Brush.Path("M-26 96 L-50 164 L-28 156 L-16 176 L0 152 L16 176 L28 156 L50 164 L26 96 Z")) canvas.Body(tail, blue, dark, 3, 6, 3);
        canvas.Body("M0 128 C15 152 15 184 0 214 C-15 184 -15 152 0 128 Z", SKColors.White, new(0xff, 0xd8, 0x90), 3, 0, 0);

        // The parting at (0, -1.1) lies just above the ball, so the feathers run downwards from
        // the neck. These sizes give 49 of them: π · 52 · 82 / (34 · 19 · 0.42), cut to a whole
        // number.
        plumage.OnBall(canvas, 0, 36, 52, 82, 34, 19, new(0, -1.1f), 0.25f, 3);
        // The head looks down at the work. Its throat is shaggy, as with all ravens.
        plumage.OnBall(canvas, 6, -84, 47, 44, 26, 14, new(-0.9f, -0.1f), 0.1f, 5);
        // Nine locks whose direction swings from down-left to down-right along the curve. Being
        // painted after both balls, they cover the join of head and body.
        plumage.Along(canvas, "M-34 -62 C-26 -40 0 -30 36 -44", new(-14, 40), new(18, 36), 9, 15, 8);
        const string Beak = "M-24 -112 C-58 -114 -100 -92 -124 -46 C-96 -52 -56 -46 -26 -56 C-16 -72 -14 -98 -24 -112 Z";
        canvas.Body(Beak, new(0x8c, 0x90, 0xc4), new(0x24, 0x22, 0x4c), 4, 10, 3);
        canvas.Gleam("M-32 -102 C-62 -102 -88 -86 -104 -66", 8, new(0xe8, 0xee, 0xff, 0xd0), 0.8f);
        Line(canvas, "M-22 -72 C-50 -72 -80 -68 -108 -58", 3.4f, dark);
        canvas.Look(-2, -94, 17, new(0xff, 0x58, 0x68), new(-0.25f, 0.2f), (0.2f, plumage.Dark), -14, glow: 0.95f);

        // In its beak, the needle; in its claws, the thread that is night.
        canvas.Save();
        canvas.Place(-78, -62, 64);
        canvas.Body("M92 0 C40 -4 -20 -6 -44 -6 C-54 -5 -54 5 -44 6 C-20 6 40 4 92 0 Z M-30 -2 H-44 V2 H-30 Z", SKColors.White, new(0x9c, 0xa8, 0xe0), 3, 0, 0);
        canvas.Restore();
        canvas.Glow(-40, 18, 24, SKColors.White, 0.95f);
        Rod(canvas, "M-95 -98 C-150 -60 -110 20 -78 74 C-56 110 -70 140 -19 150", 3, thread, dark);
        // Three slanted stitches across the seam, each 12 lower at its right end. The loose
        // threads must meet them: the one from the beak stops at (-19, 150) near the top stitch's
        // left end, the next starts at its right end (19, 164), and the last at the lowest one's
        // left end (-19, 186).
        foreach (var y in new[] { 192f, 175, 158 }) Rod(canvas, FormattableString.Invariant($"M-19 {y - 6} L19 {y + 6}"), 4.4f, thread, dark);
        Rod(canvas, "M19 164 C60 176 70 150 38 124", 3, thread, dark);
        Rod(canvas, "M-19 186 C-60 202 -100 176 -136 192", 3, thread, dark);
        foreach (var (x, y, turn) in new[] { (32f, 116f, -16f), (-34, 118, 16) })
        {
            canvas.Save();
            canvas.Place(x, y, turn);
            foreach (var toe in new[] { -13f, 0, 13 })
            {
                // The toes fan out from a common foot: toe 13 starts at x = 5.2 and ends at 14.3,
                // narrowing from 10 to 2. Invariant formatting matters, since a decimal comma
                // would split 5.2 into two numbers of the path.
                using var claw = Ribbon.Along(FormattableString.Invariant($"M{toe * 0.4f} -18 C{toe} -8 {toe * 1.5f} 4 {toe * 1.1f} 18"), t => 10 - 8 * t);
                canvas.Body(claw, new(0xb8, 0xa4, 0xc0), new(0x50, 0x44, 0x6c), 2.6f, 0, 0);
            }

            canvas.Restore();
        }

        // Along the wing's arm, from the shoulder to the tip, feathers turn from down to up.
        void Quill(float side, float t, float length, float half, ReadOnlySpan<SKColor> colors)
        {
            var root = Ribbon.At(new(22, -24), new(54, -80), new(96, -84), new(122, -116), t);
            // The direction turns with t, from (0.12, 0.95), nearly straight down, to (1.07,
            // -0.55), outwards and up. As x is at least 0.12, the size that divides it below is
            // never zero.
            var (x, y) = (0.12f + t * 0.95f, 0.95f - 1.5f * t * t);
            var size = MathF.Sqrt(x * x + y * y);
            // Only x is multiplied by side, so one set of numbers serves both wings.
            Feather.Paint(canvas, new(side * root.X, root.Y), new(side * (root.X + x / size * length), root.Y + y / size * length), half, dark, colors);
        }
    }
}
