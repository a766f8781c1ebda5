using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A layer of a person, painted alone and lit at its own outline. It can be laid on more than one picture.</summary>
sealed class Layer : IDisposable
{
    readonly SKBitmap _picture;
    readonly SKPointI _place;
    readonly (SKBitmap Mask, SKPointI Place) _shadow;
    readonly SKColor _dark;

    /// <param name="field">What was painted; only the part that isn't empty is kept.</param>
    /// <param name="scale">Pixels a unit.</param>
    /// <param name="rim">How much of the light it catches.</param>
    /// <param name="backing">What lies behind it, as large as the field; edges there stay nearly dark.</param>
    /// <param name="finish">Painted after the light.</param>
    public Layer(SKBitmap field, float scale, Light light, float rim, SKBitmap? backing, Action<SKCanvas>? finish)
    {
        _place = Trim(field, out _picture);
        if (rim > 0) EdgeLight.Lay(_picture, _place, backing, light, scale, rim);
        if (finish is not null)
        {
            using var canvas = new SKCanvas(_picture);
            canvas.Translate(-_place.X, -_place.Y);
            finish(canvas);
        }

        _shadow = Outline(_picture, 7 * scale);
        _shadow.Place.Offset(_place.X - (int)(4 * scale), _place.Y + (int)(11 * scale));
        _dark = light.Shadow;
    }

    /// <summary>The shadow falls only on what is there already.</summary>
    public void Lay(SKCanvas canvas, float shadow, SKSamplingOptions sampling)
    {
        using var dark = new SKPaint { Color = _dark.WithAlpha((byte)(_dark.Alpha * shadow)), BlendMode = SKBlendMode.SrcATop };
        if (shadow > 0) canvas.DrawBitmap(_shadow.Mask, _shadow.Place, sampling, dark);
        canvas.DrawBitmap(_picture, _place, sampling);
    }

    public void Dispose()
    {
        _picture.Dispose();
        _shadow.Mask.Dispose();
    }

    /// <summary>Which pixels something covers.</summary>
    public static (SKBitmap Mask, SKPointI Place) Outline(SKBitmap picture, float blur = 0)
    {
        var mask = new SKBitmap();
        using var soft = blur > 0 ? new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) } : null;
        picture.ExtractAlpha(mask, soft, out var place);
        return (mask, place);
    }

    static SKPointI Trim(SKBitmap field, out SKBitmap picture)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(field.GetPixelSpan());
        var (top, left, right, bottom) = (field.Height, field.Width, 0, 0);
        for (var y = 0; y < field.Height; y++)
        {
            var row = pixels.Slice(y * field.Width, field.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }

        // An empty layer, such as that behind people who carry nothing on their backs, still needs a pixel.
        if (bottom == 0) (left, top, right, bottom) = (0, 0, 1, 1);
        using var part = new SKBitmap();
        field.ExtractSubset(part, new(left, top, right, bottom));
        picture = part.Copy();
        return new(left, top);
    }
}
