using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Puts somebody of the company into the place that belongs to them: its lamp, fire or moon shines on them from where it is painted,
/// and what the place is dark with rises from their feet.
/// </summary>
static class SceneLight
{
    // What shines in each place, on a picture of 540 by 720, and the colour of the ground's shadow. People look towards it.
    static readonly Dictionary<int, Lamp> s_lamps = new()
    {
        // The campfire.
        [100100] = new(110, 540, 290, new(0x70, 0x48, 0x68)),
        // Snow in the moonlight.
        [100200] = new(500, 640, 460, new(0x54, 0x60, 0xa4)),
        // Lamps on the road.
        [100300] = new(60, 470, 340, new(0x48, 0x5c, 0x88)),
        // The moon in the basin.
        [100400] = new(80, 420, 400, new(0x48, 0x54, 0x88)),
        // The town below the bell.
        [100500] = new(480, 620, 420, new(0x60, 0x50, 0x88)),
        // The pagoda's windows.
        [100600] = new(400, 300, 380, new(0x58, 0x50, 0x8c)),
        // The sparkler.
        [100700] = new(118, 312, 330, new(0x60, 0x48, 0x80)),
        // The library's lanterns.
        [100800] = new(20, 100, 480, new(0x78, 0x54, 0x68)),
        // Lanterns that rise over the town.
        [100900] = new(430, 180, 400, new(0x48, 0x48, 0x84)),
        // What glows in the hollow tree.
        [101000] = new(130, 330, 380, new(0x70, 0x50, 0x64)),
        // The painted sun.
        [101100] = new(150, 330, 380, new(0x7c, 0x50, 0x64)),
        // Fireworks behind the hill.
        [101200] = new(410, 110, 400, new(0x3c, 0x5c, 0x8c)),
    };

    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);

    public static void Draw(SKCanvas canvas, SKRect area, int series)
    {
        var (x, y, reach, ground) = s_lamps[series];
        var light = Portraits.Sitter(series, Pose.AtRest).Light;
        // Cut out once, in the size in which it is seen.
        var scale = canvas.TotalMatrix.ScaleX;
        using var surface = SKSurface.Create(new SKImageInfo((int)(area.Width * scale), (int)(area.Height * scale)));
        surface.Canvas.Scale(scale);
        Portraits.Draw(surface.Canvas, area, series, Crop.AtHome);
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

    readonly record struct Lamp(float X, float Y, float Reach, SKColor Ground);
}
