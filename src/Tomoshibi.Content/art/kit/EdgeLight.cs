using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Lights a layer along the side from which the light comes: broad where the form is round, thin in hollows, and gone where the
/// outline turns away. It works on the pixels themselves, as thousands of layers are painted and all but the edges is empty.
/// </summary>
static class EdgeLight
{
    /// <param name="place">Of the layer in the whole picture.</param>
    /// <param name="backings">What lies behind its edges, as large as the whole picture, and how much of the light that takes.</param>
    public static void Lay(SKBitmap layer, SKPointI place, ReadOnlySpan<(SKBitmap? Picture, byte Taken)> backings, Light light, float scale, float strength)
    {
        using var outline = Layer.Outline(layer).Mask;
        foreach (var (backing, taken) in backings)
            if (backing is not null) Join(outline, backing, place, taken);
        var (cover, shift) = Layer.Outline(outline, light.Roundness * scale);
        using var _ = cover;
        var strengths = Strengths(strength);
        foreach (var way in light.Ways) Shine(layer, cover, new((int)MathF.Round(way.X * scale) + shift.X, (int)MathF.Round(way.Y * scale) + shift.Y), light.Color, strengths);
    }

    /// <summary>Colours the picture where the cover, laid at that place, leaves it free.</summary>
    static void Shine(SKBitmap picture, SKBitmap cover, SKPointI place, SKColor light, byte[] strengths)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var covering = cover.GetPixelSpan();
        var (left, right) = (Math.Max(0, place.X), Math.Min(picture.Width, cover.Width + place.X));
        for (var y = Math.Max(0, place.Y); y < Math.Min(picture.Height, cover.Height + place.Y); y++)
        {
            var row = pixels[(y * picture.Width + left)..(y * picture.Width + right)];
            var over = covering.Slice((y - place.Y) * cover.RowBytes + left - place.X, row.Length);
            // Most of a form is covered as a whole, and most of the rest is empty.
            for (var x = over.IndexOfAnyExcept((byte)255); x >= 0 && x < row.Length; x++)
            {
                if (row[x] == 0) x += Next(row[x..].IndexOfAnyExcept(0u));
                else if (over[x] == 255) x += Next(over[x..].IndexOfAnyExcept((byte)255));
                else if (strengths[over[x]] is var strength and > 0) row[x] = Lit(row[x], light, strength);
            }
        }

        // The loop itself goes on by one.
        static int Next(int found) => found < 0 ? short.MaxValue : found - 1;
    }

    /// <summary>How much light falls on a pixel, by how far the moved outline covers it: a clear edge in a soft glow.</summary>
    static byte[] Strengths(float most) =>
        [.. Enumerable.Range(0, 256).Select(cover => (byte)(255 * most * (0.34f * Ink.Rise(0.5f, 1, 1 - cover / 255f) + 0.6f * Ink.Rise(0.6f, 0.72f, 1 - cover / 255f))))];

    // It is added to what is there, so cloth keeps its colour in it. Red lies in the lowest byte, and each colour is stored
    // multiplied by the pixel's alpha.
    static uint Lit(uint pixel, SKColor light, int strength)
    {
        var cover = pixel >> 24;
        return Part(0, light.Red) | Part(8, light.Green) | Part(16, light.Blue) | cover << 24;

        uint Part(int shift, byte bright)
        {
            var color = Math.Min(pixel >> shift & 0xff, cover);
            return color + (cover - color) * bright * (uint)strength / 65025 << shift;
        }
    }

    static void Join(SKBitmap outline, SKBitmap backing, SKPointI place, byte taken)
    {
        using var part = new SKBitmap();
        if (!backing.ExtractSubset(part, SKRectI.Create(place.X, place.Y, outline.Width, outline.Height))) return;

        using var canvas = new SKCanvas(outline);
        using var behind = Layer.Outline(part).Mask;
        using var most = new SKPaint { Color = SKColors.Black.WithAlpha(taken) };
        canvas.DrawBitmap(behind, 0, 0, SKSamplingOptions.Default, most);
    }
}
