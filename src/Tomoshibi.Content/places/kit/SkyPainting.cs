using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>Paints the sky once round the horizon, with long thin clouds and stars.</summary>
static class SkyPainting
{
    const int Width = 1024, Height = 256;

    public static Texture Paint(Night night) => Painting.Of(Width, Height, canvas =>
    {
        // A battle's cameras see little more than the lowest tenth.
        using var blue = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(0, Height), Array.ConvertAll(night.Heavens, Strokes.Rgb), [0, 0.45f, 0.78f, 0.92f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(blue);
        Stars(canvas);
        Clouds(canvas, Strokes.Rgb(night.Heavens[^1]).Lighter(0.12f), night.Clouds);
    });

    static void Stars(SKCanvas canvas)
    {
        var random = new Random(5);
        for (var i = 0; i < 200; i++)
        {
            using var star = new SKPaint { Color = new(230, 235, 255, (byte)random.Next(40, 190)), IsAntialias = true };
            canvas.DrawCircle(random.Next(Width), random.Next(Height - 30), 0.3f + random.NextSingle() * 0.5f, star);
        }
    }

    // Long and flat, and the same on both ends of the picture.
    static void Clouds(SKCanvas canvas, SKColor color, float strength)
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(0.008f, 0.11f, 3, 3, new SKSizeI(Width, Height));
        float[] toAlpha = [0, 0, 0, 0, color.Red / 255f, 0, 0, 0, 0, color.Green / 255f, 0, 0, 0, 0, color.Blue / 255f, 3.6f * strength, 0, 0, 0, -1.5f * strength];
        using var filter = SKColorFilter.CreateColorMatrix(toAlpha);
        using var paint = new SKPaint { Shader = noise, ColorFilter = filter };
        canvas.DrawPaint(paint);
    }
}
