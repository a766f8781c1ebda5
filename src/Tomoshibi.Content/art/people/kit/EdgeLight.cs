using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Lights a layer where its outline isn't covered by the same outline, moved. It works on the pixels themselves, as thousands of
/// layers are painted and all but the edges is empty.
/// </summary>
static class EdgeLight
{
    /// <param name="place">Of the layer in the whole picture.</param>
    /// <param name="backing">As large as the whole picture: edges on it stay nearly dark.</param>
    public static void Lay(SKBitmap layer, SKPointI place, SKBitmap? backing, Light light, float scale, float strength)
    {
        using var mask = Layer.Outline(layer).Mask;
        // A copy, because the mask's rows can be longer than those of its copies, which are compared byte by byte.
        using var outline = mask.Copy();
        using var wide = Widened(outline);
        if (backing is not null) Join(wide, backing, place);
        foreach (var rim in light.Rims)
        {
            using var edge = Uncovered(outline, wide, (int)MathF.Round(rim.X * scale), (int)MathF.Round(rim.Y * scale));
            var (shine, shift) = rim.Blur > 0 ? Layer.Outline(edge, rim.Blur * scale) : (edge, default);
            Shine(layer, shine, shift, light.Color.Lighter(rim.White), rim.Strength * strength);
            if (shine != edge) shine.Dispose();
        }
    }

    /// <summary>Colours the picture where the mask has something.</summary>
    static void Shine(SKBitmap picture, SKBitmap mask, SKPointI place, SKColor light, float strength)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var shine = mask.GetPixelSpan();
        var most = (int)(256 * strength);
        for (var y = Math.Max(0, -place.Y); y < Math.Min(mask.Height, picture.Height - place.Y); y++)
        {
            var from = Math.Max(0, -place.X);
            var line = shine[(y * mask.RowBytes + from)..(y * mask.RowBytes + Math.Min(mask.Width, picture.Width - place.X))];
            var row = pixels[((y + place.Y) * picture.Width + from + place.X)..];
            for (var x = line.IndexOfAnyExcept((byte)0); x >= 0 && x < line.Length; x++)
            {
                if (line[x] > 0) row[x] = Lit(row[x], light, line[x] * most >> 8);
                else if (line[x..].IndexOfAnyExcept((byte)0) is var gap and > 0) x += gap - 1;
                else break;
            }
        }
    }

    // Red lies in the lowest byte, and each colour is stored multiplied by the pixel's alpha.
    static uint Lit(uint pixel, SKColor light, int strength)
    {
        var cover = pixel >> 24;
        return Part(0, light.Red) | Part(8, light.Green) | Part(16, light.Blue) | cover << 24;

        uint Part(int shift, byte bright) => (uint)(((pixel >> shift & 0xff) * (255 - strength) + bright * cover / 255 * strength) / 255) << shift;
    }

    static void Join(SKBitmap outline, SKBitmap backing, SKPointI place)
    {
        using var canvas = new SKCanvas(outline);
        using var behind = Layer.Outline(backing).Mask;
        using var most = new SKPaint { Color = SKColors.Black.WithAlpha(190) };
        canvas.DrawBitmap(behind, -place.X, -place.Y, SKSamplingOptions.Default, most);
    }

    // The outline and one pixel around it. Without that, edges along the light's direction would be dotted.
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
}
