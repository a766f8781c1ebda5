using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Two hands palm to palm, fingers up, 100 high.</summary>
static class JoinedHands
{
    const float Line = 4.4f;

    // Of the hand in front, from the forefinger to the little one.
    static readonly (SKPoint Root, SKPoint Tip, float Radius)[] s_fingers =
        [(new(20, -46), new(6, -96), 7.2f), (new(10, -48), new(-4, -104), 7.4f), (new(-1, -46), new(-13, -99), 7.2f), (new(-11, -40), new(-21, -84), 6.6f)];

    /// <param name="heel">Where both wrists meet. The forearms come from below, one from each side.</param>
    public static void Paint(SKCanvas canvas, Tone skin, SKPoint heel, float size = 1)
    {
        canvas.Save();
        canvas.Place(heel.X, heel.Y, 0, size);
        // All that is seen of the other hand.
        canvas.Form("M-44 -14 C-34 -24 -31 -40 -30 -54 C-30 -70 -28 -84 -23 -97 C-19 -106 -8 -106 -8 -96 L-2 0 L-34 18 Z", skin, 6, Line);
        using var thumb = Ribbon.Limb(new(26, -28), 9, new(21, -66), 6.4f);
        canvas.Form(thumb, skin, 4, Line);
        foreach (var (root, tip, radius) in s_fingers)
        {
            using var finger = Ribbon.Limb(root, radius, tip, radius * 0.82f);
            canvas.Form(finger, skin, 5, Line);
            Hands.Nail(canvas, skin, tip, -100, radius * 0.62f);
        }

        using var back = Brush.Path("M-18 -44 C-10 -56 20 -60 28 -46 C32 -34 36 -22 50 -12 L36 20 C18 18 -2 10 -10 -6 C-16 -18 -20 -32 -18 -44 Z");
        canvas.Stroke("M28 -46 C32 -34 36 -22 50 -12 M36 20 C18 18 -2 10 -10 -6 C-16 -18 -20 -32 -18 -44", Line, skin.Line);
        canvas.Form(back, skin, 0, 0);
        canvas.Within(back, _ => canvas.Form("M-24 -44 C-8 -30 -2 0 40 10 L36 30 L-30 20 Z", Tone.Flat(skin.Shade), 0, 0));
        // Knuckles.
        canvas.Stroke("M-14 -38 C-12 -41 -9 -41 -7 -39 M-3 -45 C-1 -48 2 -48 4 -46 M8 -47 C10 -50 13 -50 15 -48 M18 -45 C20 -48 22 -47 24 -45", 1.8f, skin.Line.WithAlpha(80));
        canvas.Restore();
    }
}
