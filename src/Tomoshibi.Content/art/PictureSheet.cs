/*
 * Renders a chosen set of pictures and lays them out in rows on one labelled PNG. Write chooses
 * and renders the pictures, lets Place measure the bitmaps and work out their positions and the
 * sheet's height, then draws image and name at each position and saves the sheet. Place returns
 * positions in the order of its input, which is all that ties a position to its picture.
 */
using SkiaSharp;
using Tomoshibi.Content.Stories;

namespace Tomoshibi.Content.Art;

/// <summary>Pictures side by side, to look at while drawing them.</summary>
static class PictureSheet
{
    const int Width = 1800;
    const int Gap = 14;
    const int LabelHeight = 24;

    /// <summary>All that is painted, whether a scene shows it yet or not.</summary>
    static IEnumerable<Picture> All =>
    [
        .. InterfacePictures.All, .. TitleScenery.All, TitleValley.Still, .. TitleValley.All, .. TitleHarbour.All, .. TitleFestival.All,
        .. MenuPlaces.All, .. HomePictures.All, .. HomePictures.Banners, .. JourneyPages.All, .. StagePictures.All, .. BattlePictures.All, Spoils.Picture,
        .. DoorPictures.Quests, .. DoorPictures.Formation, .. DoorPictures.Memoria, .. DoorPictures.Dictionary, .. BoardPictures.All,
        .. CardPictures.All, .. CardPictures.Waiting, WindowIcon.Picture, .. SummonsLights.All, .. IconPictures.All.Select(static icon => icon.Picture),
        .. StoryPlaces.Pictures.Concat(StoryBundles.Pictures).DistinctBy(static picture => picture.Name),
    ];

    /// <param name="part">Of the names of those to show; empty shows the interface.</param>
    /// <returns>Whether there are any.</returns>
    public static bool Write(string path, string part)
    {
        // The match minds case and may lie anywhere in the name: "Drift" finds DriftFlame, "drift"
        // does not.
        var pictures = part.Length == 0 ? InterfacePictures.All : All.Where(picture => picture.Name.Contains(part));
        // AsOrdered keeps the sheet in list order although rendering runs on several threads, so a
        // picture's Draw must not change shared state.
        var images = pictures.AsParallel().AsOrdered().Select(picture => (picture.Name, Image: picture.Render())).ToArray();
        if (images.Length == 0) return false;

        var places = Place(images.Select(image => image.Image), out var height);

        using var surface = new SKBitmap(Width, height);
        using var canvas = new SKCanvas(surface);
        canvas.Clear(new(0x42, 0x4a, 0x74));
        using var font = new SKFont(SKTypeface.Default, 12);
        using var ink = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var ((name, image), (x, y)) in images.Zip(places))
        {
            canvas.DrawBitmap(image, x, y, SKSamplingOptions.Default);
            canvas.DrawText(name, x, y + image.Height + 13, SKTextAlign.Left, font, ink);
            image.Dispose();
        }

        using var data = surface.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
        return true;
    }

    static List<(int X, int Y)> Place(IEnumerable<SKBitmap> images, out int height)
    {
        var places = new List<(int, int)>();
        var (x, y, row) = (Gap, Gap, 0);
        foreach (var image in images)
        {
            // A row ends where an image would cross x = 1786, which is Width less Gap; the next
            // starts below the tallest image and its label.
            if (x + image.Width > Width - Gap) (x, y, row) = (Gap, y + row + LabelHeight, 0);
            places.Add((x, y));
            // Narrow images still take 90 pixels, for their names: one 32 wide at x = 14 puts the
            // next at 118.
            x += Math.Max(image.Width, 90) + Gap;
            row = Math.Max(row, image.Height);
        }

        height = y + row + LabelHeight;
        return places;
    }
}
