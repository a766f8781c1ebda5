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
    /// <param name="finish">Painted after the light, such as the soft end where a sleeve melts into its shoulder.</param>
    public Layer(SKBitmap field, float scale, Light light, float rim, Action<SKCanvas>? finish)
    {
        _place = Trim(field, out _picture);
        if (rim > 0) CatchLight(scale, light, rim);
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
    public void Lay(SKCanvas canvas, float shadow)
    {
        using var dark = new SKPaint { Color = _dark.WithAlpha((byte)(_dark.Alpha * shadow)), BlendMode = SKBlendMode.SrcATop };
        if (shadow > 0) canvas.DrawBitmap(_shadow.Mask, _shadow.Place, SKSamplingOptions.Default, dark);
        canvas.DrawBitmap(_picture, _place, SKSamplingOptions.Default);
    }

    public void Dispose()
    {
        _picture.Dispose();
        _shadow.Mask.Dispose();
    }

    void CatchLight(float scale, Light light, float strength)
    {
        using var canvas = new SKCanvas(_picture);
        using var outline = Outline(_picture).Mask;
        using var wide = Widened(outline);
        foreach (var rim in light.Rims)
        {
            using var edge = outline.Copy();
            using (var cutter = new SKCanvas(edge))
            using (var away = new SKPaint { BlendMode = SKBlendMode.DstOut })
                cutter.DrawBitmap(wide, rim.X * scale, rim.Y * scale, new(SKFilterMode.Linear), away);

            using var paint = new SKPaint { BlendMode = SKBlendMode.SrcATop, Color = light.Color.Lighter(rim.White).WithAlpha((byte)(255 * rim.Strength * strength)) };
            var (mask, place) = rim.Blur > 0 ? Outline(edge, rim.Blur * scale) : (edge, default);
            canvas.DrawBitmap(mask, place, SKSamplingOptions.Default, paint);
            if (mask != edge) mask.Dispose();
        }
    }

    /// <summary>Which pixels something covers.</summary>
    static (SKBitmap Mask, SKPointI Place) Outline(SKBitmap picture, float blur = 0)
    {
        var mask = new SKBitmap();
        using var soft = blur > 0 ? new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) } : null;
        picture.ExtractAlpha(mask, soft, out var place);
        return (mask, place);
    }

    // Without the pixel more, edges that run along the light's way get dotted.
    static SKBitmap Widened(SKBitmap outline)
    {
        var wide = outline.Copy();
        using var canvas = new SKCanvas(wide);
        using var lighter = new SKPaint { BlendMode = SKBlendMode.Lighten };
        foreach (var (x, y) in ((int, int)[])[(-1, 0), (1, 0), (0, -1), (0, 1)]) canvas.DrawBitmap(outline, x, y, SKSamplingOptions.Default, lighter);
        return wide;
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

        using var part = new SKBitmap();
        if (!field.ExtractSubset(part, new(left, top, right, bottom))) throw new InvalidOperationException("A layer must have something on it.");
        picture = part.Copy();
        return new(left, top);
    }
}
