using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Somebody large before a place, as banners and hints show them: its light falls on them, and its dusk rises from below.</summary>
static class Visitor
{
    static readonly SKColor s_dusk = new(0x6c, 0x64, 0xb0);

    /// <param name="light">Of the place, on the side to which they look.</param>
    /// <param name="looksRight">Most look to the left.</param>
    public static void Draw(SKCanvas canvas, SKRect area, Character who, Crop crop, SKColor light, bool looksRight = false, Pose pose = Pose.AtRest, Expression? expression = null)
    {
        canvas.Save();
        if (looksRight) canvas.Scale(-1, 1, area.MidX, 0);
        canvas.ClipRect(area);
        var air = area.Width * 0.02f;
        using (var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, air * 0.4f, air, air, new SKColor(0x0c, 0x0a, 0x28, 0xb0)) }) canvas.SaveLayer(shadow);
        Portraits.Draw(canvas, area, who, crop, expression, pose, isTurned: looksRight);
        // Many a thing of the night has a fire of its own.
        if (Portraits.HasFaces(who)) Light();
        canvas.Restore();
        canvas.Restore();

        void Light()
        {
            // Below the chin, also where the picture ends there.
            var chest = area.Top + Math.Max(area.Height * 0.6f, area.Width * 0.45f);
            Wash(SKBlendMode.Modulate, SKShader.CreateLinearGradient(new(0, chest), new(0, chest + area.Height * 0.4f), [SKColors.White, s_dusk], SKShaderTileMode.Clamp));
            Wash(SKBlendMode.SrcATop, SKShader.CreateLinearGradient(new(area.Left, area.MidY), new(area.Left + area.Width * 0.44f, area.Top + area.Height * 0.4f), [light.WithAlpha(52), light.WithAlpha(0)], SKShaderTileMode.Clamp));
        }

        void Wash(SKBlendMode mode, SKShader colors)
        {
            using var paint = new SKPaint { Shader = colors, BlendMode = mode };
            canvas.DrawRect(area, paint);
        }
    }
}
