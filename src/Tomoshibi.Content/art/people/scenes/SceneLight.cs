using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Puts somebody of the company into the place that belongs to them: its lamp, fire or moon shines on them from where it is painted,
/// and what the place is dark with rises from their feet.
/// </summary>
static class SceneLight
{
    // Where the light is, on a picture of 540 by 720, how far it reaches, and the colour of the ground's shadow.
    static readonly Dictionary<int, (float X, float Y, float Reach, SKColor Light, SKColor Ground)> s_places = new()
    {
        [100100] = (110, 540, 290, new(0xff, 0x9a, 0x40), new(0x70, 0x48, 0x68)),
        [100200] = (40, 640, 460, new(0x8c, 0xb4, 0xff), new(0x54, 0x60, 0xa4)),
        [100300] = (60, 470, 340, new(0xff, 0xb8, 0x70), new(0x48, 0x5c, 0x88)),
        [100400] = (80, 420, 400, new(0xc8, 0xdc, 0xff), new(0x48, 0x54, 0x88)),
        [100500] = (60, 620, 420, new(0xff, 0xc4, 0x78), new(0x60, 0x50, 0x88)),
        [100600] = (75, 230, 380, new(0xff, 0xe4, 0xa8), new(0x58, 0x50, 0x8c)),
        [100700] = (118, 312, 330, new(0xff, 0xb4, 0x5c), new(0x60, 0x48, 0x80)),
        [100800] = (20, 100, 480, new(0xff, 0xc0, 0x60), new(0x78, 0x54, 0x68)),
        [100900] = (40, 460, 400, new(0xff, 0x8c, 0x9c), new(0x48, 0x48, 0x84)),
        [101000] = (130, 330, 380, new(0xff, 0xa0, 0x50), new(0x70, 0x50, 0x64)),
        [101100] = (150, 330, 380, new(0xff, 0xcc, 0x60), new(0x7c, 0x50, 0x64)),
        [101200] = (70, 420, 400, new(0xb4, 0xec, 0xff), new(0x3c, 0x5c, 0x8c)),
    };

    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);

    public static void Draw(SKCanvas canvas, SKRect area, int series)
    {
        var (x, y, reach, light, ground) = s_places[series];
        // Cut out once, in the size in which it is seen.
        var scale = canvas.TotalMatrix.ScaleX;
        using var surface = SKSurface.Create(new SKImageInfo((int)(area.Width * scale), (int)(area.Height * scale)));
        surface.Canvas.Scale(scale);
        Portraits.Draw(surface.Canvas, area, series, Crop.AtHome);
        using var figure = surface.Snapshot();

        // Air between the figure and what lies behind it.
        using (var air = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadowOnly(0, 8, 16, 16, new SKColor(0x0c, 0x0a, 0x28, 0xb4)) }) Layer(air, default);

        canvas.SaveLayer();
        canvas.DrawImage(figure, area, s_smooth);
        Wash(SKShader.CreateRadialGradient(new(x, y), reach, [light.WithAlpha(170), light.WithAlpha(60), light.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp), SKBlendMode.SoftLight);
        Wash(SKShader.CreateRadialGradient(new(x, y), reach * 0.6f, [light.WithAlpha(36), light.WithAlpha(0)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        Wash(SKShader.CreateLinearGradient(new(0, area.Height * 0.7f), new(0, area.Height * 1.05f), [SKColors.White, ground.Lighter(0.4f)], SKShaderTileMode.Clamp), SKBlendMode.Multiply);
        // Only on the figure itself.
        using (var within = new SKPaint { BlendMode = SKBlendMode.DstIn }) Layer(within, default);
        Rim();
        canvas.Restore();

        void Wash(SKShader colors, SKBlendMode mode)
        {
            using var paint = new SKPaint { Shader = colors, BlendMode = mode };
            canvas.DrawRect(area, paint);
        }

        // What the figure, moved away from the light, leaves free of itself.
        void Rim()
        {
            // Never upwards: that would leave the picture's lower edge free.
            var way = new SKPoint(area.MidX - x, Math.Max(0, area.MidY - y));
            using var lit = new SKPaint { BlendMode = SKBlendMode.SrcATop, ColorFilter = SKColorFilter.CreateBlendMode(light.Lighter(0.3f).WithAlpha(200), SKBlendMode.SrcIn) };
            canvas.SaveLayer(lit);
            canvas.DrawImage(figure, area, s_smooth);
            using (var free = new SKPaint { BlendMode = SKBlendMode.DstOut }) Layer(free, new(way.X / way.Length * 2.4f, way.Y / way.Length * 2.4f));
            Wash(SKShader.CreateRadialGradient(new(x, y), reach * 1.25f, [SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.5f, 1], SKShaderTileMode.Clamp), SKBlendMode.DstIn);
            canvas.Restore();
        }

        void Layer(SKPaint how, SKPoint moved)
        {
            canvas.SaveLayer(how);
            canvas.Translate(moved.X, moved.Y);
            canvas.DrawImage(figure, area, s_smooth);
            canvas.Restore();
        }
    }
}
