using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A layer of a person, painted alone and lit at its own outline. It can be laid on more than one picture.</summary>
sealed class Layer : IDisposable
{
    static readonly SKColor s_dusk = new(0x9c, 0x70, 0x98);

    readonly SKBitmap _picture;
    readonly SKPointI _place;
    readonly (SKBitmap Mask, SKPointI Place) _shadow;
    readonly SKColor _dark;

    /// <param name="field">What was painted; only the part that isn't empty is kept.</param>
    /// <param name="scale">Pixels a unit.</param>
    /// <param name="rim">How much of the light it catches.</param>
    /// <param name="below">What the picture shows already: edges before it catch less light than those before the night.</param>
    /// <param name="seam">What the layer grows out of: edges there stay nearly dark.</param>
    /// <param name="finish">Painted after the light.</param>
    public Layer(SKBitmap field, float scale, Light light, float rim = 0, SKBitmap? below = null, SKBitmap? seam = null, Action<SKCanvas>? finish = null)
    {
        _place = Trim(field, out _picture);
        if (rim > 0.5f) Round(_picture, scale, light.Shadow);
        if (rim > 0) EdgeLight.Lay(_picture, _place, [(below, 60), (seam, 190)], light, scale, rim);
        if (finish is not null)
        {
            using var canvas = new SKCanvas(_picture);
            canvas.Translate(-_place.X, -_place.Y);
            finish(canvas);
        }

        _shadow = Outline(_picture, 6 * scale);
        _shadow.Place.Offset(_place.X + (int)(6 * scale), _place.Y + (int)(15 * scale));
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

    /// <summary>Sinks the side that looks away from the light into soft darkness, over all that is painted on it.</summary>
    static void Round(SKBitmap picture, float scale, SKColor shadow)
    {
        // It is so soft that a quarter of the size will do.
        const int Part = 4;
        SKImageInfo size = new(picture.Width / Part + 1, picture.Height / Part + 1, SKColorType.Rgba8888, SKAlphaType.Premul);
        SKRect whole = new(0, 0, size.Width * Part, size.Height * Part);
        using var form = new SKBitmap(size);
        form.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(form))
        {
            canvas.Scale(1f / Part);
            canvas.DrawBitmap(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        }

        var (solid, place) = Outline(form, 20 * scale / Part);
        using var mask = solid;
        using var light = new SKBitmap(size);
        light.Erase(SKColors.White);
        using (var canvas = new SKCanvas(light))
        {
            canvas.SaveLayer();
            // Multiplied, or skin would turn grey.
            canvas.DrawColor(Palette.Mix(shadow.WithAlpha(255), s_dusk, 0.8f));
            using var clear = new SKPaint { BlendMode = SKBlendMode.DstOut };
            for (var i = 0; i < 2; i++) canvas.DrawBitmap(mask, place.X - 15 * scale / Part, place.Y - 7 * scale / Part, new SKSamplingOptions(SKFilterMode.Linear), clear);
            canvas.Restore();
        }

        using var all = new SKCanvas(picture);
        using var over = new SKPaint { BlendMode = SKBlendMode.Modulate };
        all.DrawBitmap(light, whole, new SKSamplingOptions(SKFilterMode.Linear), over);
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
