using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Tests;

public sealed class SheetMakerTests
{
    /// <summary>The game cuts every button and sign out of such sheets.</summary>
    [Fact]
    public void EachPictureLiesWholeAndUprightInItsOwnPlace()
    {
        // Too many for one row, and of several heights.
        var pictures = Enumerable.Range(0, 60).Select(static number => new Picture($"{number}", 40, 20 + number % 3 * 8, 0, (canvas, _) =>
        {
            canvas.Clear(SKColors.Blue);
            using var paint = new SKPaint { Color = new(0xff, (byte)(number * 4), 0, 128), BlendMode = SKBlendMode.Src };
            canvas.DrawRect(0, 0, 40, 10, paint);
        })).ToArray();
        var sheet = SheetMaker.Pack(pictures);

        Assert.Equal(pictures.Select(static picture => picture.Name).Order(), sheet.Names.Order());
        foreach (var (place, name) in sheet.Names.Index())
        {
            var (colors, alpha) = (sheet.Sprites[place]!, sheet.AlphaSprites[place]!);
            // Rows are counted from below. What shines through keeps its full colour.
            var (top, bottom) = ((int)colors.Rect.Max.Y - 1, (int)colors.Rect.Y);
            foreach (var x in new[] { (int)colors.Rect.X, (int)colors.Rect.Max.X - 1 })
            {
                var pixel = (top * colors.Texture.Width + x) * 4;
                Assert.InRange(colors.Texture.Pixels[pixel], 250, 255);
                Assert.InRange(colors.Texture.Pixels[pixel + 1], int.Parse(name) * 4 - 3, int.Parse(name) * 4 + 3);
                Assert.Equal(128, alpha.Texture.Pixels[top * alpha.Texture.Width + x]);
                Assert.Equal((0, 255), (colors.Texture.Pixels[(bottom * colors.Texture.Width + x) * 4], colors.Texture.Pixels[(bottom * colors.Texture.Width + x) * 4 + 2]));
                // Smaller on the screen, the edge mixes with what lies beside it.
                Assert.InRange(colors.Texture.Pixels[((top + 1) * colors.Texture.Width + x) * 4], 250, 255);
            }
        }
    }
}
