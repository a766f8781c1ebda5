/*
 * Turns a premultiplied bitmap, four bytes a pixel with alpha last, into an opaque colour texture
 * and an alpha texture of the same size. Split undoes the premultiplying and turns the rows upside
 * down; SpreadColors then fills clear pixels near the shape, using the alpha to tell which colours
 * are real, before both arrays go to their textures.
 */
using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Takes a picture apart into colours without transparency, and the transparency.</summary>
static class SplitPicture
{
    // How far colours reach into the clear parts around them.
    public const int Spread = 4;

    public static (Texture Colors, Texture Alpha) Split(SKBitmap picture)
    {
        var (width, height) = (picture.Width, picture.Height);
        var colors = new byte[width * height * 4];
        var alpha = new byte[width * height];
        var source = picture.GetPixelSpan();
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var from = source.Slice((y * width + x) * 4, 4);
                var to = (height - 1 - y) * width + x;
                alpha[to] = from[3];
                // Red 64 at alpha 128 becomes 64 * 255 / 128 = 127. Alpha 0 is skipped, as nothing
                // can be divided by it.
                for (var part = 0; part < 3 && from[3] > 0; part++)
                    colors[to * 4 + part] = (byte)Math.Min(255, from[part] * 255 / from[3]);
            }
        }

        SpreadColors(colors, alpha, width, height);
        for (var i = 3; i < colors.Length; i += 4) colors[i] = 255;

        var colorTexture = new Texture(width, height) { Name = "Colors" };
        colorTexture.Write(0, 0, width, height, colors);
        var alphaTexture = new Texture(width, height, TextureFormat.Alpha) { Name = "Alpha" };
        alphaTexture.Write(0, 0, width, height, alpha);
        return (colorTexture, alphaTexture);
    }

    // Clear pixels have no colour of their own; without their neighbours' one they would darken every edge.
    static void SpreadColors(byte[] colors, byte[] alpha, int width, int height)
    {
        var known = Array.ConvertAll(alpha, value => value > 0);
        for (var round = 0; round < Spread; round++)
        {
            // Reading from a copy lets colours go one pixel further a round; otherwise one could
            // run along a whole row at once.
            var before = (bool[])known.Clone();
            // The outermost pixels are left out, so that all four neighbours lie within the
            // arrays.
            for (var y = 1; y < height - 1; y++)
            {
                for (var x = 1; x < width - 1; x++)
                {
                    var at = y * width + x;
                    if (before[at]) continue;

                    var from = before[at - 1] ? at - 1 : before[at + 1] ? at + 1 : before[at - width] ? at - width : before[at + width] ? at + width : -1;
                    if (from < 0) continue;

                    colors.AsSpan(from * 4, 3).CopyTo(colors.AsSpan(at * 4, 3));
                    known[at] = true;
                }
            }
        }
    }
}
