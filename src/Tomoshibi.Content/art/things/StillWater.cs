using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Water so still that it mirrors: what it shows hangs upside down and sways more the nearer it comes.</summary>
static class StillWater
{
    const float Sharpness = 1.8f;
    const float Slice = 1.5f;

    /// <param name="shown">Painted as it is seen, upside down.</param>
    public static void Mirror(SKCanvas canvas, SKRect water, float swell, Action<SKCanvas> shown)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(water.Width * Sharpness), (int)(water.Height * Sharpness)));
        surface.Canvas.Scale(Sharpness);
        surface.Canvas.Translate(-water.Left, -water.Top);
        shown(surface.Canvas);
        using var image = surface.Snapshot();
        var sampling = new SKSamplingOptions(SKFilterMode.Linear);
        for (var down = 0f; down < water.Height; down += Slice)
        {
            // Waves look longer the nearer they are.
            var wave = 8 * MathF.Sqrt(down);
            var sway = swell * down / water.Height * (MathF.Sin(wave) + 0.5f * MathF.Sin(wave * 1.7f));
            var high = Math.Min(Slice + 1, water.Height - down);
            canvas.DrawImage(image, SKRect.Create(0, down * Sharpness, image.Width, high * Sharpness), SKRect.Create(water.Left + sway, water.Top + down, water.Width, high), sampling);
        }
    }

    /// <summary>Rings round something that lies on the water.</summary>
    public static void Rings(SKCanvas canvas, float x, float y, float size, SKColor light)
    {
        for (var i = 0; i < 3; i++)
        {
            var half = size * (0.7f + i * 0.45f);
            using var ring = Brush.Path($"M{x - half} {y} a{half} {half * 0.2f} 0 1 0 {half * 2} 0 a{half} {half * 0.2f} 0 1 0 {-half * 2} 0");
            canvas.Stroke(ring, size * 0.04f + 0.3f, light.WithAlpha((byte)(150 - i * 50)));
        }
    }
}
