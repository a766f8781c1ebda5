using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>All interface pictures side by side, to look at while drawing them: <c>art sheet FILE.png</c>.</summary>
static class PictureSheet
{
    public static void Write(string path)
    {
        using var surface = new SKBitmap(1800, 1500);
        using var canvas = new SKCanvas(surface);
        canvas.Clear(new(0x42, 0x4a, 0x74));
        using var font = new SKFont(SKTypeface.Default, 12);
        using var ink = new SKPaint { IsAntialias = true, Color = SKColors.White };
        var (x, y, row) = (12f, 12f, 0f);
        foreach (var picture in InterfacePictures.All)
        {
            using var image = picture.Render();
            if (x + image.Width > surface.Width - 12) (x, y, row) = (12, y + row + 24, 0);
            canvas.DrawBitmap(image, x, y, SKSamplingOptions.Default);
            canvas.DrawText(picture.Name, x, y + image.Height + 13, SKTextAlign.Left, font, ink);
            x += Math.Max(image.Width, 90) + 14;
            row = Math.Max(row, image.Height);
        }

        using var data = surface.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
