using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A picture of a person that grows from the back to the front: each layer is lit alone and darkens what lies below it.</summary>
sealed class LayeredPicture : IDisposable
{
    readonly float _scale;
    readonly Light _light;
    readonly SKMatrix _view;
    readonly SKBitmap _picture;

    /// <param name="scale">Pixels a unit.</param>
    /// <param name="view">Where and how large all of it is seen, if not as it is painted.</param>
    public LayeredPicture(float width, float height, float scale, Light light, SKMatrix? view = null)
    {
        (_scale, _light) = (scale, light);
        _view = SKMatrix.CreateScale(scale, scale).PreConcat(view ?? SKMatrix.Identity);
        _picture = Empty((int)(width * scale), (int)(height * scale));
        Canvas = new(_picture);
        Canvas.SetMatrix(_view);
    }

    /// <summary>For what neither catches light nor throws a shadow: glows, brows, the evening over all that is there.</summary>
    public SKCanvas Canvas { get; }

    public SKImage Finish() => SKImage.FromBitmap(_picture);

    /// <summary>All that is there as one layer, for pictures that differ only behind or before it.</summary>
    public Layer Flatten() => new(_picture, _scale, _light);

    /// <inheritdoc cref="Paint"/>
    /// <param name="shadow">How dark its shadow is.</param>
    public void Add(Action<SKCanvas> paint, float rim = 1, float shadow = 1, Action<SKCanvas>? melt = null, Action<SKCanvas>? seam = null)
    {
        using var layer = Paint(paint, rim, melt, seam);
        Lay(layer, shadow);
    }

    /// <summary>A layer for this picture and others of the same size.</summary>
    /// <param name="rim">How much of the light its edges catch.</param>
    /// <param name="melt">Covers the part that melts into what lies below it, such as the upper end of a sleeve.</param>
    /// <param name="seam">What the layer grows out of: edges that lie on it catch little light.</param>
    public Layer Paint(Action<SKCanvas> paint, float rim = 1, Action<SKCanvas>? melt = null, Action<SKCanvas>? seam = null)
    {
        using var field = Field(paint);
        using var backing = seam is null ? null : Field(seam);
        return new(field, _scale, _light, rim, _picture, backing, melt is null ? null : Melting);

        void Melting(SKCanvas layer)
        {
            using var away = new SKPaint { BlendMode = SKBlendMode.DstOut };
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            layer.SaveLayer(away);
            layer.Save();
            layer.Concat(_view);
            melt(layer);
            layer.Restore();
            layer.DrawBitmap(_picture, 0, 0, SKSamplingOptions.Default, within);
            layer.Restore();
        }
    }

    /// <param name="moved">Where the layer lies now, seen from where it was painted.</param>
    public void Lay(Layer layer, float shadow = 1, SKMatrix? moved = null)
    {
        Canvas.Save();
        if (moved is { } way) Canvas.SetMatrix(_view.PreConcat(way).PreConcat(_view.Invert()));
        else Canvas.ResetMatrix();
        layer.Lay(Canvas, shadow, moved is null ? SKSamplingOptions.Default : new(SKFilterMode.Linear));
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

    SKBitmap Field(Action<SKCanvas> paint)
    {
        var field = Empty(_picture.Width, _picture.Height);
        using var canvas = new SKCanvas(field);
        canvas.SetMatrix(_view);
        paint(canvas);
        return field;
    }

    static SKBitmap Empty(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
