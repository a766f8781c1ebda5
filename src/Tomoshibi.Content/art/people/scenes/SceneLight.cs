using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What shines in a place, on a picture of 540 by 720. People look towards it.</summary>
/// <param name="Ground">The colour of the ground's shadow.</param>
readonly record struct Lamp(float X, float Y, float Reach, SKColor Ground);

/// <summary>
/// Puts somebody of the company into the place that belongs to them: its lamp, fire or moon shines on them from where it is painted,
/// and what the place is dark with rises from their feet.
/// </summary>
static class SceneLight
{
    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);

    public static void Draw(SKCanvas canvas, SKRect area, Comrade who)
    {
        var (x, y, reach, ground) = who.Lamp;
        var light = who.AtRest.Light;
        // Cut out once, in the size in which it is seen.
        var scale = canvas.TotalMatrix.ScaleX;
        using var surface = SKSurface.Create(new SKImageInfo((int)(area.Width * scale), (int)(area.Height * scale)));
        surface.Canvas.Scale(scale);
        Portraits.Draw(surface.Canvas, area, who, Crop.AtHome);
        using var figure = surface.Snapshot();

        // Air between the figure and what lies behind it.
        using (var air = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadowOnly(0, 8, 16, 16, new SKColor(0x0c, 0x0a, 0x28, 0xb4)) }) Layer(air);

        canvas.SaveLayer();
        canvas.DrawImage(figure, area, s_smooth);
        Wash(SKShader.CreateRadialGradient(new(x, y), reach, [light.WithAlpha(110), light.WithAlpha(36), light.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp), SKBlendMode.SoftLight);
        Wash(SKShader.CreateLinearGradient(new(0, area.Height * 0.7f), new(0, area.Height * 1.05f), [SKColors.White, ground.Lighter(0.4f)], SKShaderTileMode.Clamp), SKBlendMode.Modulate);
        // Only on the figure itself.
        using (var within = new SKPaint { BlendMode = SKBlendMode.DstIn }) Layer(within);
        canvas.Restore();

        void Wash(SKShader colors, SKBlendMode mode)
        {
            using var paint = new SKPaint { Shader = colors, BlendMode = mode };
            canvas.DrawRect(area, paint);
        }

        void Layer(SKPaint how)
        {
            canvas.SaveLayer(how);
            canvas.DrawImage(figure, area, s_smooth);
            canvas.Restore();
        }
    }
}
