using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Neck and trunk, turned by 25° to the left. Body units: (0, 0) is the pit of the neck, the shoulders lie at (−118, 66) and
/// (146, 66), the waist at 320, the hips at 430.
/// </summary>
static class Body
{
    /// <summary>The middle line of a body that is turned away.</summary>
    public const float Middle = -14;

    public static void Neck(SKCanvas canvas, Tone skin)
    {
        canvas.Form("M-34 -130 C-30 -40 -34 0 -58 14 C-20 40 30 40 64 14 C44 0 40 -30 48 -130 Z", skin, 0, 5);
        // Under the chin.
        canvas.Form("M-35 -130 L-33 -36 C-16 -8 24 -6 43 -40 L48 -130 Z", Tone.Flat(skin.Shade), 0, 0);
        canvas.Stroke("M-34 22 C-20 28 -8 32 -2 42 M40 20 C26 28 14 32 6 42", 2.4f, skin.Line.WithAlpha(110));
    }

    /// <summary>From the shoulders to the thighs.</summary>
    /// <param name="waist">How wide the waist is: under 1 for girls.</param>
    /// <param name="spread">How far the skirt stands out at its foot.</param>
    public static SKPath Trunk(float waist, float spread = 0) => Brush.Path(
        $"M-52 2 C-86 10 -118 18 -134 48 C-142 100 -128 160 {-112 * waist} 226 C{-102 * waist} 262 {-98 * waist} 290 {-100 * waist} 320 C-112 390 {-136 - spread * 0.5f} 460 {-146 - spread} 760 H{184 + spread} C{176 + spread * 0.5f} 460 146 390 {124 * waist} 320 C{120 * waist} 290 {126 * waist} 256 {136 * waist} 216 C156 150 174 104 164 56 C152 24 104 8 58 0 C30 26 -22 26 -52 2 Z");

    /// <summary>The trunk from behind. It isn't turned, so its middle line lies at x = 0.</summary>
    public static SKPath Back(float waist, float hem, float spread) => Brush.Path(
        $"M-52 -4 C-90 8 -124 16 -142 48 C-152 100 -134 160 {-116 * waist} 226 C{-106 * waist} 262 {-104 * waist} 290 {-108 * waist} 320 C{-118 * waist} 390 {-130 - spread * 0.5f} 460 {-136 - spread} {hem} C-60 {hem + 20} 60 {hem + 20} {136 + spread} {hem} C{130 + spread * 0.5f} 460 {118 * waist} 390 {108 * waist} 320 C{104 * waist} 290 {106 * waist} 262 {116 * waist} 226 C134 160 152 100 142 48 C124 16 90 8 52 -4 C28 16 -28 16 -52 -4 Z");
}
