/*
 * Collects shrunken copies of the screen and writes them as one PNG, row by row from the top left.
 * `Take` adds a picture per call; `Save` draws and disposes them all without emptying the list, so
 * it ends the sheet's use.
 */
using SkiaSharp;

namespace Tomoshibi.Gallery;

/// <summary>Pictures of the screen side by side, so that all can be looked through at once.</summary>
sealed class ScreenSheet(int columns, int width)
{
    readonly int _height = width * 9 / 16;
    readonly List<SKImage> _pictures = [];

    /// <summary>At the end of a frame.</summary>
    public void Take()
    {
        using var picture = Screen.TakePicture()!;
        using var small = picture.Resize(new SKSizeI(width, _height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        _pictures.Add(SKImage.FromBitmap(small));
    }

    public void Save(string path)
    {
        // Rounds the number of rows up: 7 pictures in 3 columns give (7 + 2) / 3 = 3 rows, the
        // last one part empty.
        using var sheet = new SKBitmap(columns * width, (_pictures.Count + columns - 1) / columns * _height);
        using var canvas = new SKCanvas(sheet);
        foreach (var (i, picture) in _pictures.Index())
        {
            canvas.DrawImage(picture, i % columns * width, i / columns * _height, SKSamplingOptions.Default);
            picture.Dispose();
        }

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Log.Info($"Pictures: {path}");
    }
}
