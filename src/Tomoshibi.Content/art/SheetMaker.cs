using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Turns pictures into the sheets that the game reads.</summary>
static class SheetMaker
{
    const int MostWidth = 2048;

    // Keeps neighbours out of each other's edges when the atlas is drawn smaller.
    const int Gap = SplitPicture.Spread;

    /// <summary>Packs small pictures into one atlas, its colours and its alpha in textures of their own.</summary>
    /// <param name="arePaintings">They may lose a little that nobody sees, so that their page opens sooner.</param>
    public static SpriteSheet Pack(IEnumerable<Picture> pictures, bool arePaintings = false)
    {
        var placed = Place([.. pictures.OrderByDescending(picture => picture.Height * picture.Scale)], out var height);
        var width = placed.Max(place => place.X + (int)(place.Picture.Width * place.Picture.Scale)) + Gap;
        using var atlas = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(atlas))
        {
            foreach (var (picture, x, y) in placed)
            {
                using var image = picture.Render();
                canvas.DrawBitmap(image, x, y, SKSamplingOptions.Default);
            }
        }

        var (colors, alpha) = SplitPicture.Split(atlas);
        colors.MayLoseDetail = arePaintings;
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
            Sprites = [.. all.Select(static picture => new Sprite(picture.ToTexture()) { PixelsPerUnit = picture.Scale })],
            AlphaSprites = new Sprite?[all.Length],
        };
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
            if (x + width + Gap > MostWidth) (x, y, row) = (Gap, y + row + Gap, 0);
            placed.Add((picture, x, y));
            x += width + Gap;
            row = Math.Max(row, tall);
        }

        height = y + row + Gap;
        return placed;
    }
}
