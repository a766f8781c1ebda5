/*
 * Checks a texture's pixels in memory, without a device: what Decode makes of an encoded picture,
 * and what Write changes and marks as changed.
 */
using SkiaSharp;

namespace Tomoshibi.Engine.Tests;

public class TextureTests
{
    [Fact]
    public void DecodedPicturesStandUprightWithColorsMultipliedByAlpha()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(2, 2, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bitmap.SetPixel(0, 0, new SKColor(255, 0, 0, 128));
        bitmap.SetPixel(0, 1, new SKColor(0, 0, 255));
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);

        var texture = Texture.Decode(file.AsSpan());

        // Row 0 is the bottom one, so the blue of the bitmap's second row comes first. The red
        // starts after one row of two pixels, at byte 8, and is scaled to 255 * 128 / 255 = 128.
        Assert.Equal([0, 0, 255, 255], texture.Pixels[..4].ToArray());
        Assert.Equal([128, 0, 0, 128], texture.Pixels.Slice(8, 4).ToArray());
    }

    [Fact]
    public void BytesThatAreNoPictureAreAnError() =>
        Assert.Throws<InvalidDataException>(() => Texture.Decode("no picture"u8));

    [Fact]
    public void WritingMarksTheRowsThatTheDeviceMustCopy()
    {
        var texture = new Texture(4, 8, TextureFormat.Alpha);
        texture.Write(1, 2, 2, 1, [10, 20]);
        texture.Write(0, 5, 1, 2, [30, 40]);

        // The writes touch row 2 and rows 5 to 6. One range spans both, with its end not included.
        Assert.Equal((2, 7), texture.ChangedRows);
        Assert.Equal([0, 10, 20, 0], texture.Pixels.Slice(8, 4).ToArray());
        // Columns 3 and 4 are asked for, but the last one is 3.
        Assert.Throws<ArgumentOutOfRangeException>(() => texture.Write(3, 0, 2, 1, [1, 2]));
    }
}
