using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// A head, turned by 40° to the left. Its units: (0, 0) is the skull's middle, the chin lies at (−40, 158). Each method
/// paints what belongs to one layer, from the back to the front.
/// </summary>
sealed class Head(Looks looks, SKColor light)
{
    const string Ear = "M84 20 C100 4 118 14 114 40 C110 62 96 76 84 70 Z";

    /// <summary>Hair behind the neck, the hood's back and ribbons.</summary>
    /// <param name="isBlown">In the wind of a fight, or hanging.</param>
    public void PaintBehind(SKCanvas canvas, bool isBlown)
    {
        HeadgearPainter.PaintBehind(canvas, looks, isBlown);
        Hair.PaintBehind(canvas, looks, isBlown ? looks.Style.Blown : looks.Style.Hanging);
    }

    public void PaintFace(SKCanvas canvas, Face face)
    {
        var skin = Tone.Warm(looks.Skin);
        canvas.Form(Ear, skin, 6, 5);
        canvas.Stroke("M92 30 C100 22 108 28 106 42 M94 56 C98 50 98 44 94 40", 2.2f, skin.Line.WithAlpha(150));
        using var skull = Skull();
        canvas.Form(skull, skin, 0, 5);
        canvas.Within(skull, _ =>
        {
            canvas.Form("M110 -30 L60 -30 C66 30 58 70 30 104 C10 128 -14 146 -30 164 L110 164 Z", Tone.Flat(skin.Shade), 0, 0);
            canvas.Form("M-130 -130 H120 V0 C84 6 70 -8 50 8 C30 -14 6 6 -14 -6 C-30 12 -52 -4 -70 10 C-86 -2 -104 12 -130 4 Z", Tone.Flat(skin.Shade), 0, 0);
            Blush(canvas, -88, 82, 22, face.Blush);
            Blush(canvas, 18, 84, 32, face.Blush);
        });
        var jaw = looks.Jaw;
        using (var nose = Brush.Path($"M{-63 + 3 * jaw} {72 - 18 * jaw} C{-67 - 2 * jaw} 78 {-70 - 4 * jaw} 84 {-68 - 4 * jaw} 87 L-61 {89 + jaw}")) canvas.Stroke(nose, 2.2f + 0.4f * jaw, skin.Line);
        using (var under = Brush.Path("M-58 84 L-68 87 C-62 92 -55 92 -50 88 Z")) canvas.Fill(under, skin.Shade);
        Eyes.Paint(canvas, looks, face);
        Mouths.Paint(canvas, looks, face.Mouth);
        // Beside the mouth, and on the forehead.
        if (looks.Years > 0) canvas.Stroke("M-22 92 C-10 102 -8 114 -14 126 M-82 94 C-86 102 -84 110 -80 116 M-72 -30 C-50 -38 -24 -38 -4 -32 M-64 -16 C-46 -22 -26 -22 -10 -18", 2.4f, skin.Line.WithAlpha((byte)(90 * looks.Years)));
        if (looks.HasScar) canvas.Stroke("M26 66 L52 92 M50 70 L32 90", 2.6f, new(0xc0, 0x4c, 0x48));
        HeadgearPainter.PaintOnFace(canvas, looks, face.Mouth);
    }

    /// <summary>What the hair in front grows out of: its tips are lit softly there, or they draw the eye away from the face.</summary>
    public void PaintSeam(SKCanvas canvas)
    {
        using var skull = Skull();
        canvas.Fill(skull, SKColors.Black);
    }

    /// <summary>The hair in front, and what is worn on it.</summary>
    public void PaintHair(SKCanvas canvas)
    {
        Hair.PaintCap(canvas, looks);
        foreach (var one in looks.Style.Fringe) Hair.Paint(canvas, one, looks.Hair);
        Hair.PaintShine(canvas, looks, light);
        HeadgearPainter.PaintOnHair(canvas, looks);
    }

    /// <summary>Over the hair, without light or shadow of their own: brows, and a drop of sweat.</summary>
    public void PaintBrows(SKCanvas canvas, Face face)
    {
        Eyes.PaintBrows(canvas, looks, face);
        if (face.Sweats) canvas.Form("M-106 -34 C-120 -12 -124 2 -110 9 C-94 9 -94 -10 -106 -34 Z", new SKColor(0x9c, 0xdc, 0xff), 5, 4);
    }

    SKPath Skull()
    {
        var jaw = looks.Jaw;
        return Brush.Path($"M-112 -40 C-118 -5 -115 18 -108 36 C-113 54 -111 76 {-102 - jaw} {96 + 2 * jaw} C{-94 - 3 * jaw} {120 + 6 * jaw} {-74 - 5 * jaw} {142 + 6 * jaw} {-54 - 6 * jaw} {154 + 4 * jaw} C-42 {161 + 2 * jaw} {-28 + 6 * jaw} {160 + 2 * jaw} {-16 + 12 * jaw} {153 + jaw} C{18 + 16 * jaw} {136 + 6 * jaw} {62 + 14 * jaw} {104 + 10 * jaw} {86 + 3 * jaw} 66 L100 10 C112 -70 60 -124 -10 -124 C-74 -124 -106 -90 -112 -40 Z");
    }

    static void Blush(SKCanvas canvas, float x, float y, float radius, float amount)
    {
        var red = new SKColor(0xff, 0x5a, 0x58);
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(x, y), radius, [red.WithAlpha((byte)Math.Min(130 * amount, 255)), red.WithAlpha(0)], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, radius, paint);
    }
}
