/*
 * Draws a guard's helmet round a face centred near (0, 0), for each mix of lived-in or empty and
 * whole or broken. Paint works from the inside outwards: the dark hollow, the fire that lives
 * there, the mask over its lower half, the flaps, the bowl and the crest, and at the very end the
 * crack. Being inhabited also changes the outer parts, which are then lit from within; being
 * broken adds rust, shortens a horn and opens the crack.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What the guards of the checkpoint wear on their heads, 290 high round its face, with or without a fire in it.</summary>
static class GuardHelmet
{
    /// <summary>
    /// Serves as the hollow, as the limit of the flames and as their background, so that the three
    /// keep the same edge.
    /// </summary>
    const string Face = "M-70 -40 H70 C76 30 50 90 0 104 C-50 90 -76 30 -70 -40 Z";

    static readonly SKColor s_steel = new(0x9c, 0x9c, 0xb4);
    static readonly SKColor s_dark = new(0x34, 0x32, 0x48);

    public static void Paint(SKCanvas canvas, bool isInhabited, bool isWhole)
    {
        // Painted in every case; in an empty helmet this darkness is what one sees above the mask.
        canvas.Body(Face, new(0x1c, 0x10, 0x20), new(0x3c, 0x14, 0x18), 4, 0, 0);
        if (isInhabited) Inhabitant(canvas);
        Mask(canvas, isInhabited);
        Flaps(canvas);
        Bowl(canvas, isInhabited, isWhole);
        Crest(canvas, isWhole);
        if (!isWhole) Crack(canvas, isInhabited);
    }

    static void Inhabitant(SKCanvas canvas)
    {
        using var face = Brush.Path(Face);
        // Keeps the fire within the opening of the face. The eyes and brows follow outside this
        // limit.
        canvas.Within(face, _ =>
        {
            canvas.Body(Face, new(0x7c, 0x1c, 0x20), new(0xf0, 0x60, 0x28), 0, 0, 0);
            // Two tongues of flame over the red ground, the smaller and brighter one last.
            canvas.Body("M0 110 C-50 100 -66 56 -56 18 C-50 28 -46 30 -42 32 C-48 6 -40 -14 -30 -30 C-28 -12 -22 -2 -14 4 C-16 -20 -4 -36 6 -50 C8 -28 16 -12 22 2 C28 -6 30 -18 28 -32 C44 -14 48 10 44 32 C50 28 54 22 56 14 C68 56 50 100 0 110 Z", new(0xf8, 0x60, 0x28), new(0xff, 0xb0, 0x48), 0, 0, 0);
            canvas.Body("M0 110 C-36 100 -46 70 -40 40 C-34 46 -30 48 -26 48 C-28 24 -14 8 0 -12 C4 8 18 20 24 46 C30 46 34 44 38 38 C46 70 36 100 0 110 Z", new(0xff, 0x9c, 0x38), new(0xff, 0xe0, 0x80), 0, 0, 0);
        });
        foreach (var side in new[] { -1, 1 })
        {
            // White-hot, and a tongue of fire for a brow.
            canvas.Glow(side * 28, 16, 34, Palette.FlameHeart, 0.8f);
            using (var eye = Brush.Path($"M{side * 28} -5 C{side * 42} -5 {side * 46} 12 {side * 44} 20 C{side * 42} 36 {side * 14} 36 {side * 12} 20 C{side * 10} 12 {side * 14} -5 {side * 28} -5 Z"))
            {
                // Stroked before it is filled, so that the fill covers the inner half of the line
                // and a rim of about 2.5 stays outside.
                canvas.Stroke(eye, 5, new(0x8c, 0x28, 0x20));
                canvas.Fill(eye, Brush.Down(eye.Bounds, new(0xff, 0xf0, 0xb0), SKColors.White));
            }

            canvas.Dot(side * 27, 17, 8, 11, new(0x5c, 0x18, 0x1c));
            // The 3 isn't multiplied by the side: both eyes catch the light at their right, at −24
            // and 30, as from one lamp.
            canvas.Dot(side * 27 + 3, 11, 3.6f, 3.6f, SKColors.White);
            canvas.Gleam($"M{side * 6} 2 C{side * 16} -6 {side * 34} -16 {side * 56} -14", 11, new(0xc8, 0x30, 0x24));
        }
    }

    static void Mask(SKCanvas canvas, bool isInhabited)
    {
        const string Jaw = "M-74 36 C-40 62 40 62 74 36 C72 94 38 124 0 130 C-38 124 -72 94 -74 36 Z";
        // Covers the face from about 36 downwards, so the fire has to be painted already.
        canvas.Body(Jaw, new(0xa0, 0x44, 0x3c), new(0x44, 0x18, 0x28), 3.4f, 10, 3);
        // The mask grins, so that he needn't.
        canvas.Body("M-40 70 C-20 80 20 80 40 70 C36 90 -36 90 -40 70 Z", new(0x20, 0x0c, 0x18), new(0x30, 0x10, 0x18), 2.4f, 0, 0);
        // The same outline as the mouth above; change them together, or the glow leaves the grin.
        if (isInhabited) canvas.Warm("M-40 70 C-20 80 20 80 40 70 C36 90 -36 90 -40 70 Z", 0, 74, 44, Palette.Flame, 1);
        // The teeth come after the glow, so that they stand out against it.
        Line(canvas, "M-26 76 V85 M-13 79 V88 M0 79 V88 M13 79 V88 M26 76 V85", 3, new(0xd8, 0xa0, 0x70));
        Line(canvas, "M-56 62 C-52 84 -42 98 -28 108 M56 62 C52 84 42 98 28 108", 3, new(0x30, 0x10, 0x1c));
    }

    /// <summary>They turn outwards beside the face.</summary>
    static void Flaps(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // Mirrors the whole flap for the left side. Without the Restore below, the right one
            // would be drawn mirrored too, on top of the left.
            canvas.Scale(side, 1);
            const string Flap = "M132 -16 C170 0 178 40 170 70 C140 62 112 40 96 -22 Z";
            canvas.Body(Flap, new(0xa0, 0x50, 0x44), new(0x3c, 0x1c, 0x2c), 3.4f, 9, 3);
            Line(canvas, "M112 4 C130 22 148 32 170 38 M104 -10 C126 0 148 8 166 14", 3.4f, new(0x34, 0x16, 0x24));
            // A thin light line just below each dark one makes the grooves look cut in.
            Line(canvas, "M114 8 C132 25 150 34 169 41", 1.6f, new(0xe0, 0x90, 0x70, 0xa0));
            canvas.Restore();
        }
    }

    static void Bowl(SKCanvas canvas, bool isInhabited, bool isWhole)
    {
        const string Dome = "M-132 -12 C-140 -110 -70 -156 0 -156 C70 -156 140 -110 132 -12 C80 -36 -80 -36 -132 -12 Z";
        canvas.Body(Dome, s_steel.Lighter(0.08f), s_dark, 4, 20, 4);
        using var bowl = Brush.Path(Dome);
        // The ribs begin at up to −160, above the top of the dome at −156, and are cut off at its
        // edge.
        canvas.Within(bowl, _ =>
        {
            Line(canvas, "M-64 -140 C-74 -96 -76 -60 -78 -20 M64 -140 C74 -96 76 -60 78 -20 M-22 -160 C-26 -110 -26 -70 -26 -20 M22 -160 C26 -110 26 -70 26 -20", 4, s_dark.Darker(0.3f));
            // Beside the dark lines, 3 to the right, as the lit edge of a rib.
            Line(canvas, "M-61 -140 C-71 -96 -73 -60 -75 -20 M67 -140 C77 -96 79 -60 81 -20 M25 -160 C29 -110 29 -70 29 -20", 1.6f, s_steel.Lighter(0.5f).WithAlpha(150));
        });

        canvas.Gleam("M-100 -66 C-94 -104 -70 -128 -44 -138", 13, new(0xe4, 0xec, 0xff, 0x90), 2);
        // Rust and firelight come before the brim and its studs, which therefore lie over them.
        if (!isWhole) canvas.Rust(Dome, 11);
        if (isInhabited) canvas.Warm(Dome, 0, 0, 110, Firelight.Ember, 0.75f);
        const string Brim = "M-134 -14 C-80 -38 80 -38 134 -14 L128 4 C80 -20 -80 -20 -128 4 Z";
        canvas.Body(Brim, Palette.BrassLight.Darker(0.1f), Palette.BrassDark, 3, 0, 2.4f);
        // The heights follow the curve of the brim: −26 near the middle, −12 at the ends.
        foreach (var (x, y) in new[] { (-104f, -12f), (-62, -22), (-20, -26), (20, -26), (62, -22), (104, -12) }) canvas.Ball(x, y, 4.4f, Tone.Brass, 2);
    }

    static void Crest(SKCanvas canvas, bool isWhole)
    {
        // One horn of the crest breaks off easily.
        var left = isWhole ? "M-14 -96 C-60 -110 -100 -150 -104 -196 C-76 -170 -40 -150 -6 -134 Z" : "M-14 -96 C-34 -102 -50 -112 -60 -124 L-52 -124 L-46 -136 L-36 -132 L-6 -134 Z";
        // Both shapes begin at (−14, −96) and end at (−6, −134), so the stump sits on the same
        // root as the whole horn. It reaches only to −60 instead of −104.
        canvas.Body(left, Palette.BrassLight, Palette.Brass, 3.4f, 4, 0);
        canvas.Body("M14 -96 C60 -110 100 -150 104 -196 C76 -170 40 -150 6 -134 Z", Palette.BrassLight, Palette.Brass, 3.4f, 4, 3);
        // Covers the gap between the roots of the horns. The smaller ball on the same centre
        // leaves a brass ring 10 wide.
        canvas.Ball(0, -112, 21, Tone.Brass);
        canvas.Ball(0, -112, 11, new SKColor(0xd0, 0x48, 0x3c), 2.4f);
    }

    static void Crack(SKCanvas canvas, bool isInhabited)
    {
        const string Gap = "M40 -42 L56 -70 L44 -84 L64 -108 L58 -122 L70 -108 L54 -84 L64 -70 L50 -40 Z";
        // The dark gap is all there is in an empty helmet; with a guard inside, the same shape is
        // filled again with flame, and the glow spreads over the steel round it.
        canvas.Body(Gap, s_dark.Darker(0.5f), s_dark.Darker(0.5f), 3, 0, 0);
        if (!isInhabited) return;

        // His fire shines through.
        canvas.Body(Gap, Palette.FlameEdge, Palette.Flame, 0, 0, 0);
        canvas.Glow(54, -80, 54, Firelight.Ember, 0.8f);
    }
}
