using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Turns what Skia draws into textures of models, places and effects.</summary>
static class Painting
{
    /// <summary>A texture with what is drawn on its canvas. Things in 3D need mipmaps, as they are also seen from afar.</summary>
    public static Texture Of(int width, int height, Action<SKCanvas> draw, bool hasMipmaps = true)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap)) draw(canvas);
        var texture = Texture.FromBitmap(bitmap);
        texture.HasMipmaps = hasMipmaps;
        return texture;
    }
}
