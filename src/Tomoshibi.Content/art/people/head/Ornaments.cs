/*
 * Paints crown, cap, flower, bow and bun for HeadgearPainter and HeadFromBehind alike, so a change
 * here shows in both views. Crown, Cap and Flower have fixed places on the head; Bow and Bun are
 * drawn round (0, 0) and moved to where the caller wants them. Each builds its piece from back to
 * front, and those that move the canvas restore it.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What lies on hair, holds it or adorns it, the same from the front and from behind. In the head's units.</summary>
static class Ornaments
{
    public static void Crown(SKCanvas canvas)
    {
        // Its far side is seen through the gaps.
        canvas.Form("M-56 -140 L-52 -186 L-26 -170 L4 -196 L32 -172 L52 -190 L52 -142 Z", Tone.Flat(Tone.Brass.Shade), 0, 5);
        using (var front = Brush.Path("M-62 -132 C-68 -158 -76 -182 -84 -204 C-66 -198 -52 -188 -41 -174 C-32 -192 -22 -210 -12 -226 C2 -214 12 -200 21 -182 C34 -196 50 -206 67 -212 C62 -188 60 -162 58 -136 C20 -152 -24 -152 -62 -132 Z")) canvas.Steel(front, Tone.Brass, 10);
        canvas.Hem("M-63 -141 C-24 -160 20 -160 58 -144", 12, Tone.Brass.Color.Lighter(0.25f), Tone.Brass.Shade);
        // One ball on each point of the front, so they move with its outline.
        foreach (var (x, y, size) in ((float, float, float)[])[(-84, -207, 7), (-12, -230, 8), (68, -215, 7)]) canvas.Ball(x, y, size, new SKColor(0xff, 0xf4, 0xe2), 3.4f);
        // The sun's stone between two of the evening.
        canvas.Ball(-5, -180, 11, new SKColor(0xe0, 0x4c, 0x3c));
        canvas.Ball(-46, -164, 6, new SKColor(0x5c, 0x9c, 0xe0), 3.4f);
        canvas.Ball(38, -168, 6, new SKColor(0x5c, 0x9c, 0xe0), 3.4f);
    }

    /// <summary>Soft and flat, as old merchants wear it.</summary>
    public static void Cap(SKCanvas canvas, Tone cloth, Tone band)
    {
        using (var crown = Brush.Path("M-122 -50 C-146 -92 -140 -158 -82 -176 C-10 -198 92 -192 138 -154 C168 -128 158 -80 138 -58 C60 -30 -60 -26 -122 -50 Z"))
        {
            canvas.Form(crown, cloth, 14);
            // The folds may run past the crown's edge and are cut off there.
            canvas.Within(crown, _ =>
            {
                foreach (var fold in (string[])["M-70 -176 C-92 -130 -86 -90 -70 -50", "M-10 -186 C-18 -140 -12 -90 -2 -40", "M60 -186 C70 -140 68 -90 66 -40", "M116 -160 C128 -120 120 -90 108 -50"]) canvas.Fold(fold, 16, cloth, 0.7f);
            });
        }

        // The band comes after the crown and hides its lower edge and the ends of the folds.
        canvas.Form("M-122 -62 C-60 -34 60 -38 139 -68 L138 -34 C56 -4 -62 -2 -121 -28 Z", band, 8);
    }

    /// <summary>At the temple, with a ribbon.</summary>
    public static void Flower(SKCanvas canvas, SKColor ribbon)
    {
        // The ribbon goes first, since its beginning at (104, -62) is to lie under the petals.
        using (var end = Ribbon.Along("M104 -62 C130 -40 140 0 176 14", t => 14 + 6 * t)) canvas.Form(end, ribbon, 5);
        // Five petals, at 12, 84, 156, 228 and 300 degrees; 360 is left out, as it would repeat
        // the first.
        for (var turn = 0; turn < 360; turn += 72)
        {
            canvas.Save();
            canvas.Place(88, -78, turn + 12);
            canvas.Form("M0 -4 C-18 -14 -20 -34 -8 -40 C-4 -42 -2 -40 0 -37 C2 -40 4 -42 8 -40 C20 -34 18 -14 0 -4 Z", new SKColor(0xfc, 0xfc, 0xff), 5, 4);
            canvas.Stroke("M0 -8 L0 -24 M-3 -8 L-7 -20 M3 -8 L7 -20", 2, new(0xf0, 0x90, 0xb0, 170));
            canvas.Restore();
        }

        // Covers the middle, where the petals start 4 from the centre.
        canvas.Ball(88, -78, 9, new SKColor(0xf4, 0xb8, 0x40));
    }

    /// <summary>A ribbon round the root of a tail.</summary>
    public static void Bow(SKCanvas canvas, SKPoint place, Tone cloth)
    {
        canvas.Save();
        // The tilt follows the side of the head: 58 on the right, -58 on the left and also at
        // exactly 0.
        canvas.Place(place.X, place.Y, place.X > 0 ? 58 : -58);
        foreach (var side in (float[])[-1, 1])
        {
            canvas.Save();
            canvas.Scale(side, 1);
            // The hanging end goes before the loop, which lies over it; both are mirrored for the
            // other half.
            canvas.Form("M4 4 C14 18 22 30 20 46 L32 36 L40 42 C38 24 26 8 10 -2 Z", cloth, 5, 5);
            canvas.Form("M2 -5 C18 -26 42 -30 48 -20 C52 -6 50 8 44 15 C30 16 14 10 2 5 Z", cloth, 7, 5);
            canvas.Fold("M10 0 C20 -4 30 -6 40 -5", 7, cloth);
            canvas.Restore();
        }

        // The knot closes the place in the middle where the two halves meet, so it follows them.
        canvas.Form("M-9 -9 C-4 -12 4 -12 9 -9 C12 -4 12 4 9 9 C4 12 -4 12 -9 9 C-12 4 -12 -4 -9 -9 Z", cloth, 5, 5);
        canvas.Restore();
    }

    /// <summary>Hair that is wound up and held by a pin.</summary>
    public static void Bun(SKCanvas canvas, float x, float y, Tone hair)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Form("M-50 14 C-58 -22 -30 -50 4 -48 C40 -48 56 -18 48 12 C42 40 20 48 -4 46 C-28 46 -46 36 -50 14 Z", hair, 14);
        // It goes round and round, towards the middle.
        foreach (var turn in (string[])["M-46 22 C-34 44 30 46 44 8", "M44 6 C50 -30 10 -46 -16 -38", "M-40 -14 C-44 20 -10 34 14 28", "M30 10 C34 -18 6 -30 -12 -22", "M-24 -8 C-26 12 -6 20 8 14"])
        {
            // Sine makes the strand pointed at both ends: 0 at t = 0, about 5.7 at a quarter, 8 in
            // the middle, 0 at t = 1.
            using var strand = Ribbon.Along(turn, static t => 8 * MathF.Sin(MathF.PI * t));
            canvas.Fill(strand, Palette.Mix(hair.Shade, hair.Line, 0.3f).WithAlpha(190));
        }

        using (var shine = Ribbon.Along("M-36 -12 C-30 -34 -6 -42 12 -38", static t => 7 * MathF.Sin(MathF.PI * t))) canvas.Fill(shine, hair.Color.Lighter(0.7f).WithAlpha(200));
        // The same line twice: 6 of bright brass over 11 of dark leaves an edge of 2.5 on either
        // side.
        canvas.Stroke("M-76 -38 L66 26", 11, Tone.Brass.Line);
        canvas.Stroke("M-76 -38 L66 26", 6, Tone.Brass.Color);
        // The head of the pin hides the end of the stroke at (-76, -38).
        canvas.Ball(-78, -39, 11, new SKColor(0xe0, 0x62, 0x4c));
        canvas.Restore();
    }
}
