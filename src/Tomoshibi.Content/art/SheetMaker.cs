using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Turns pictures into the sheets that the game reads.</summary>
static class SheetMaker
{
    const int AtlasWidth = 2048;

    // Keeps neighbours out of each other's edges when the atlas is drawn smaller.
    const int Gap = 4;

    /// <summary>Packs small pictures into one atlas, its colours and its alpha in textures of their own.</summary>
    public static SpriteSheet Pack(IEnumerable<Picture> pictures)
    {
        var placed = Place([.. pictures.OrderByDescending(picture => picture.Height * picture.Scale)], out var height);
        using var atlas = new SKBitmap(new SKImageInfo(AtlasWidth, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(atlas))
        {
            foreach (var (picture, x, y) in placed)
            {
                using var image = picture.Render();
                canvas.DrawBitmap(image, x, y, SKSamplingOptions.Default);
            }
        }

        var (colors, alpha) = Split(atlas);
        return new()
        {
            Names = [.. placed.Select(place => place.Picture.Name)],
            Sprites = [.. placed.Select(place => MakeSprite(colors, place, height))],
            AlphaSprites = [.. placed.Select(place => MakeSprite(alpha, place, height))],
        };
    }

    /// <summary>Keeps each picture in a texture of its own: scenery fills the screen.</summary>
    public static SpriteSheet Separate(IEnumerable<Picture> pictures)
    {
        var all = pictures.ToArray();
        return new()
        {
            Names = [.. all.Select(picture => picture.Name)],
            Sprites = [.. all.Select(MakeOwnSprite)],
            AlphaSprites = new Sprite?[all.Length],
        };
    }

    static Sprite MakeOwnSprite(Picture picture)
    {
        using var image = picture.Render();
        var texture = Texture.FromBitmap(image);
        texture.Name = picture.Name;
        return new(texture) { PixelsPerUnit = picture.Scale };
    }

    static Sprite MakeSprite(Texture texture, (Picture Picture, int X, int Y) place, int height)
    {
        var (picture, x, y) = place;
        var (width, tall) = (picture.Width * picture.Scale, picture.Height * picture.Scale);
        return new(texture, new Rect(x, height - y - tall, width, tall))
        {
            Name = picture.Name,
            Border = new(
                picture.Border * picture.Scale, picture.VerticalBorder * picture.Scale,
                picture.Border * picture.Scale, picture.VerticalBorder * picture.Scale),
            PixelsPerUnit = picture.Scale,
            IsPacked = true,
        };
    }

    static List<(Picture Picture, int X, int Y)> Place(Picture[] pictures, out int height)
    {
        var placed = new List<(Picture, int, int)>();
        var (x, y, row) = (Gap, Gap, 0);
        foreach (var picture in pictures)
        {
            var (width, tall) = ((int)(picture.Width * picture.Scale), (int)(picture.Height * picture.Scale));
            if (x + width + Gap > AtlasWidth) (x, y, row) = (Gap, y + row + Gap, 0);
            placed.Add((picture, x, y));
            x += width + Gap;
            row = Math.Max(row, tall);
        }

        height = y + row + Gap;
        return placed;
    }

    static (Texture Colors, Texture Alpha) Split(SKBitmap atlas)
    {
        var (width, height) = (atlas.Width, atlas.Height);
        var colors = new byte[width * height * 4];
        var alpha = new byte[width * height];
        var source = atlas.GetPixelSpan();
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var from = source.Slice((y * width + x) * 4, 4);
                var to = (height - 1 - y) * width + x;
                alpha[to] = from[3];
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
        for (var round = 0; round < Gap; round++)
        {
            var before = (bool[])known.Clone();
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
