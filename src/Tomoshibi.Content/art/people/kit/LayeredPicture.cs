using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A picture of a person that grows from the back to the front: each layer is lit alone and darkens what lies below it.</summary>
sealed class LayeredPicture : IDisposable
{
    readonly float _scale;
    readonly Light _light;
    readonly SKBitmap _picture;

    /// <param name="scale">Pixels a unit.</param>
    public LayeredPicture(float width, float height, float scale, Light light)
    {
        (_scale, _light) = (scale, light);
        _picture = Empty((int)(width * scale), (int)(height * scale));
        Canvas = new(_picture);
        Canvas.Scale(scale);
    }

    /// <summary>For what neither catches light nor throws a shadow: glows, brows, the evening over all that is there.</summary>
    public SKCanvas Canvas { get; }

    public SKImage Finish() => SKImage.FromBitmap(_picture);

    public void Add(Action<SKCanvas> paint, float rim = 1, float shadow = 1, Action<SKCanvas>? finish = null)
    {
        using var layer = Paint(paint, rim, finish);
        Lay(layer, shadow);
    }

    /// <summary>A layer for this picture and others of the same size.</summary>
    public Layer Paint(Action<SKCanvas> paint, float rim = 1, Action<SKCanvas>? finish = null)
    {
        using var field = Empty(_picture.Width, _picture.Height);
        using var canvas = new SKCanvas(field);
        canvas.Scale(_scale);
        paint(canvas);
        return new(field, _scale, _light, rim, finish);
    }

    public void Lay(Layer layer, float shadow = 1)
    {
        Canvas.Save();
        Canvas.ResetMatrix();
        layer.Lay(Canvas, shadow);
        Canvas.Restore();
    }

    /// <summary>Multiplies all that is there, such as a foot that sinks into the colour behind it.</summary>
    public void Tint(SKShader colors)
    {
        using var paint = new SKPaint { Shader = colors, BlendMode = SKBlendMode.Modulate };
        Canvas.DrawPaint(paint);
    }

    public void Dispose()
    {
        Canvas.Dispose();
        _picture.Dispose();
    }

    static SKBitmap Empty(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
