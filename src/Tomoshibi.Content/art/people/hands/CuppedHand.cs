using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A hand that carries something on its palm, seen from the side of the thumb: 100 long.</summary>
static class CuppedHand
{
    const float Line = 4.4f;

    // From the little finger, so that each lies before the one that is further away.
    static readonly (SKPoint Root, float Length, float Radius)[] s_fingers =
        [(new(38, -13), 34, 6.4f), (new(44, -8), 42, 7), (new(47, -2), 45, 7.3f), (new(45, 5), 42, 7.3f)];

    /// <param name="degrees">Where the fingers point.</param>
    public static void Paint(SKCanvas canvas, Tone skin, SKPoint wrist, float degrees, float size = 0.88f)
    {
        canvas.Save();
        canvas.Place(wrist.X, wrist.Y, degrees, size);
        if (MathF.Abs(degrees) > 90) canvas.Scale(1, -1);
        foreach (var (root, length, radius) in s_fingers)
        {
            var middle = root + new SKPoint(length * 0.52f, length * -0.1f);
            var tip = middle + new SKPoint(length * 0.4f, length * -0.3f);
            using var near = Ribbon.Limb(root, radius, middle, radius * 0.96f);
            using var far = Ribbon.Limb(middle, radius * 0.96f, tip, radius * 0.8f);
            using var whole = near.Op(far, SKPathOp.Union);
            canvas.Form(whole, skin, 5, Line);
        }

        using var palm = Brush.Path("M-8 -15 C8 -17 28 -20 44 -14 C54 -6 56 8 49 13 C34 24 12 19 -8 15 Z");
        canvas.Stroke("M-8 -15 C8 -17 20 -19 32 -18 M-8 15 C12 19 34 24 49 13", Line, skin.Line);
        canvas.Form(palm, skin, 0, 0);
        canvas.Within(palm, _ => canvas.Form("M-10 9 C12 12 36 14 56 4 V40 H-10 Z", Tone.Flat(skin.Shade), 0, 0));
        using var thumb = Ribbon.Limb(new(14, 1), 11, new(54, -13), 7.4f);
        canvas.Form(thumb, skin, 5, Line);
        canvas.Stroke("M2 -6 C8 -12 16 -12 24 -12", Line * 1.6f, skin.Color);
        canvas.Restore();
    }
}
