/*
 * Paints freckles, a mole, a plaster or a scar straight onto a face, each method on its own and in
 * the coordinates of the canvas it is given.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What a life has left in a face.</summary>
static class Marks
{
    /// <summary>Over the nose and both cheeks.</summary>
    public static void Freckles(SKCanvas canvas, Tone skin, float x, float y)
    {
        // Offsets from (x, y): three dots to the left and six to the right, which are spread
        // wider.
        foreach (var (aside, down, size) in ((float, float, float)[])[(-31, 0, 2.2f), (-23, 6, 2.6f), (-35, 9, 2), (36, 2, 2.8f), (47, 8, 3), (57, 1, 2.6f), (62, 11, 2.2f), (40, 13, 2.2f), (52, 17, 2.4f)])
        {
            using var dot = Brush.Circle(x + aside, y + down, size);
            canvas.Fill(dot, Palette.Mix(skin.Shade, new(0xa8, 0x50, 0x30), 0.6f).WithAlpha(190));
        }
    }

    public static void Mole(SKCanvas canvas, float x, float y)
    {
        using var mole = Brush.Circle(x, y, 3.4f);
        canvas.Fill(mole, new SKColor(0x4c, 0x20, 0x28));
    }

    public static void Plaster(SKCanvas canvas, float x, float y, float turn)
    {
        canvas.Save();
        // The plaster is drawn round (0, 0), so Place has to come before it, and Restore undoes it
        // for the caller.
        canvas.Place(x, y, turn);
        canvas.Form("M-19 -7 C-22 -7 -22 7 -19 7 L19 7 C22 7 22 -7 19 -7 Z", Tone.Warm(new(0xfa, 0xdc, 0xa8)), 3, 3.4f);
        canvas.Stroke("M-8 -6 V6 M8 -6 V6", 1.8f, new(0xa8, 0x70, 0x50, 170));
        canvas.Restore();
    }

    public static void Scar(SKCanvas canvas, string line)
    {
        // The pale line is wider and goes first, so 1.2 of it shows on either side of the red.
        canvas.Stroke(line, 5, new(0xff, 0xe0, 0xd4, 150));
        canvas.Stroke(line, 2.6f, new(0xb8, 0x48, 0x48));
    }
}
