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
        if (rim > 0) CatchLight(scale, light, rim, backing);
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

    void CatchLight(float scale, Light light, float strength, SKBitmap? backing)
    {
        using var mask = Outline(_picture).Mask;
        // Its rows may be longer than those of its copies.
        using var outline = mask.Copy();
        using var wide = Widened(outline);
        if (backing is not null) Join(wide, backing);
        foreach (var rim in light.Rims)
        {
            using var edge = Uncovered(outline, wide, (int)MathF.Round(rim.X * scale), (int)MathF.Round(rim.Y * scale));
            var (shine, place) = rim.Blur > 0 ? Outline(edge, rim.Blur * scale) : (edge, default);
            Shine(shine, place, light.Color.Lighter(rim.White), rim.Strength * strength);
            if (shine != edge) shine.Dispose();
        }
    }

    /// <summary>Colours the picture where the mask has something. Most of it is empty, which no canvas would make use of.</summary>
    void Shine(SKBitmap mask, SKPointI place, SKColor light, float strength)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(_picture.GetPixelSpan());
        var shine = mask.GetPixelSpan();
        var most = (int)(256 * strength);
        for (var y = Math.Max(0, -place.Y); y < Math.Min(mask.Height, _picture.Height - place.Y); y++)
        {
            var from = Math.Max(0, -place.X);
            var line = shine[(y * mask.RowBytes + from)..(y * mask.RowBytes + Math.Min(mask.Width, _picture.Width - place.X))];
            var row = pixels[((y + place.Y) * _picture.Width + from + place.X)..];
            for (var x = line.IndexOfAnyExcept((byte)0); x >= 0 && x < line.Length; x++)
            {
                if (line[x] > 0) row[x] = Lit(row[x], light, line[x] * most >> 8);
                else if (line[x..].IndexOfAnyExcept((byte)0) is var gap and > 0) x += gap - 1;
                else break;
            }
        }
    }

    // Red lies in the lowest byte, all parts are as strong as the pixel covers.
    static uint Lit(uint pixel, SKColor light, int strength)
    {
        var cover = pixel >> 24;
        return Part(0, light.Red) | Part(8, light.Green) | Part(16, light.Blue) | cover << 24;

        uint Part(int shift, byte bright) => (uint)(((pixel >> shift & 0xff) * (255 - strength) + bright * cover / 255 * strength) / 255) << shift;
    }

    /// <summary>Which pixels something covers.</summary>
    static (SKBitmap Mask, SKPointI Place) Outline(SKBitmap picture, float blur = 0)
    {
        var mask = new SKBitmap();
        using var soft = blur > 0 ? new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) } : null;
        picture.ExtractAlpha(mask, soft, out var place);
        return (mask, place);
    }

    void Join(SKBitmap outline, SKBitmap backing)
    {
        using var canvas = new SKCanvas(outline);
        using var behind = Outline(backing).Mask;
        using var most = new SKPaint { Color = SKColors.Black.WithAlpha(190) };
        canvas.DrawBitmap(behind, -_place.X, -_place.Y, SKSamplingOptions.Default, most);
    }

    // Without the pixel more, edges that run along the light's way get dotted.
    static SKBitmap Widened(SKBitmap outline)
    {
        var (wide, stride) = (outline.Copy(), outline.RowBytes);
        ReadOnlySpan<byte> from = outline.GetPixelSpan();
        var to = wide.GetPixelSpan();
        foreach (var step in (int[])[1, stride])
        {
            Raise(to[step..], from);
            Raise(to, from[step..]);
        }

        return wide;
    }

    // At least as high as the other, pixel by pixel.
    static void Raise(Span<byte> pixels, ReadOnlySpan<byte> other)
    {
        var length = Math.Min(pixels.Length, other.Length);
        var many = MemoryMarshal.Cast<byte, Vector<byte>>(pixels[..length]);
        var others = MemoryMarshal.Cast<byte, Vector<byte>>(other[..length]);
        for (var i = 0; i < many.Length; i++) many[i] = Vector.Max(many[i], others[i]);
        for (var i = many.Length * Vector<byte>.Count; i < length; i++) pixels[i] = Math.Max(pixels[i], other[i]);
    }

    /// <summary>The part of an outline that another one, moved so many pixels, leaves free.</summary>
    static SKBitmap Uncovered(SKBitmap outline, SKBitmap cover, int x, int y)
    {
        var (free, stride) = (outline.Copy(), outline.RowBytes);
        var pixels = free.GetPixelSpan();
        var covering = cover.GetPixelSpan();
        for (var row = Math.Max(0, y); row < Math.Min(outline.Height, outline.Height + y); row++)
        {
            var (left, right) = (Math.Max(0, x), Math.Min(outline.Width, outline.Width + x));
            var mine = pixels[(row * stride + left)..(row * stride + right)];
            var over = covering[((row - y) * stride + left - x)..];
            for (var i = 0; i < mine.Length; i++) mine[i] = (byte)(mine[i] * (255 - over[i]) / 255);
        }

        return free;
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
