using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// A hand that lies on something, seen from its back: 100 long, the wrist at (0, 0), fingers to the right and the thumb above.
/// </summary>
static class RestingHand
{
    const float Line = 4.4f;

    // From the little finger up, so that each lies on the one before.
    static readonly (SKPoint Root, float Length, float Radius, float Spread)[] s_fingers =
        [(new(42, 17), 36, 6.6f, 9), (new(47, 7), 46, 7.2f, 4), (new(48, -4), 50, 7.4f, -1), (new(44, -15), 45, 7.2f, -6)];

    /// <param name="curl">0 lies flat, 0.3 holds on to a hip or a pommel.</param>
    /// <param name="hasThumb">It isn't seen when it is behind what the hand lies on.</param>
    public static void Paint(SKCanvas canvas, Tone skin, float curl = 0.1f, bool hasThumb = true)
    {
        foreach (var finger in s_fingers)
        {
            var middle = Along(finger.Root, finger.Length * 0.52f, finger.Spread + 22 * curl);
            var tip = Along(middle, finger.Length * 0.48f, finger.Spread + 96 * curl);
            using var near = Ribbon.Limb(finger.Root, finger.Radius, middle, finger.Radius * 0.95f);
            using var far = Ribbon.Limb(middle, finger.Radius * 0.95f, tip, finger.Radius * 0.8f);
            using var whole = near.Op(far, SKPathOp.Union);
            canvas.Form(whole, skin, 5, Line);
            // Seen only while the finger lies nearly flat.
            if (curl < 0.25f) Hands.Nail(canvas, skin, tip, finger.Spread + 96 * curl, finger.Radius * 0.62f);
        }

        if (hasThumb)
        {
            using var thumb = Ribbon.Limb(new(12, -12), 11, new(50, -36), 7);
            canvas.Form(thumb, skin, 4, Line);
        }

        using var back = Brush.Path("M-8 -15 C8 -20 26 -27 42 -25 C56 -22 56 18 44 25 C30 29 8 18 -8 15 Z");
        canvas.Stroke("M-8 -15 C8 -20 20 -24 30 -26 M-8 15 C8 18 24 26 36 27", Line, skin.Line);
        canvas.Form(back, skin, 0, 0);
        canvas.Within(back, _ => canvas.Form("M-10 8 C10 10 30 20 50 14 L50 40 L-10 40 Z", Tone.Flat(skin.Shade), 0, 0));
        // Knuckles.
        canvas.Stroke("M45 -12 C49 -10 49 -7 46 -5 M48 0 C52 2 52 5 49 7 M45 11 C48 13 48 16 45 18", 1.8f, skin.Line.WithAlpha(80));
    }

    /// <summary>Folded like a cat's paw, seen from its front, 90 high round (0, 0).</summary>
    public static void Paw(SKCanvas canvas, Tone skin)
    {
        canvas.Form("M-34 -20 C-40 10 -34 34 -22 46 H20 C34 34 40 8 36 -20 Z", skin, 9, Line);
        foreach (var (x, top) in ((float, float)[])[(-27, -34), (-9.5f, -41), (8.5f, -42), (26, -36)])
        {
            using var finger = Brush.Box(new(x - 10, top, x + 10, 10), 9.5f);
            canvas.Form(finger, skin, 5, Line);
        }

        canvas.Form("M34 2 C44 14 34 28 18 28 C4 29 -12 30 -15 22 C-17 13 -4 11 8 11 C18 10 22 0 34 2 Z", skin, 5, Line);
    }

    static SKPoint Along(SKPoint from, float length, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(from.X + cos * length, from.Y + sin * length);
    }
}
