using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>
/// A picture of the interface: its size in canvas units, the border that keeps its corners when it is stretched, and
/// how it is drawn.
/// </summary>
sealed record Picture(string Name, float Width, float Height, float Border, Action<SKCanvas, SKRect> Draw)
{
    /// <summary>Room round the shape for its edge and glow.</summary>
    public const float Margin = 2;

    /// <summary>Pixels a unit: above 1, so that pictures stay sharp on large screens.</summary>
    public float Scale { get; init; } = 2;

    /// <summary>The border above and below, where it differs from that at the sides.</summary>
    public float VerticalBorder { get; init; } = Border;

    public SKBitmap Render()
    {
        var bitmap = new SKBitmap((int)(Width * Scale), (int)(Height * Scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        Draw(canvas, new(Margin, Margin, Width - Margin, Height - Margin));
        return bitmap;
    }

    /// <summary>For pictures that share their texture with no other.</summary>
    public Texture ToTexture()
    {
        using var image = Render();
        var texture = Texture.FromBitmap(image);
        (texture.Name, texture.MayLoseDetail) = (Name, true);
        return texture;
    }

    public byte[] ToPng()
    {
        using var image = Render();
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }
}
