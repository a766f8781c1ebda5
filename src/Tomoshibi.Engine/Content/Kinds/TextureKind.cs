/*
 * Stores a texture as four bytes of settings and then a compressed picture that fills the rest of
 * the asset. Write picks the compression by format and content: PNG for one-channel textures, JPEG
 * or lossless WebP for colour. Read doesn't store or ask which it was, and leaves that to
 * Texture.Decode.
 */
using SkiaSharp;

namespace Tomoshibi.Engine;

/// <summary>Pictures, compressed without loss unless they may lose some detail.</summary>
sealed class TextureKind : AssetKind
{
    public override bool IsHeavy => true;

    public override void Write(object asset, AssetWriter output)
    {
        var texture = (Texture)asset;
        if (texture is RenderTexture) throw new ContentException("A render texture has nothing to store.");

        output.Bytes.Raw([(byte)texture.Format, (byte)texture.Wrap, (byte)texture.Filter, (byte)(texture.HasMipmaps ? 1 : 0)]);
        output.Bytes.Raw<byte>(Encode(texture));
    }

    public override object Read(Type type, AssetReader input)
    {
        // The tuple is evaluated from left to right, which matches the order of the four bytes in
        // Write.
        var (format, wrap, filter, mipmaps) =
            (input.Bytes.Raw<byte>(), input.Bytes.Raw<byte>(), input.Bytes.Raw<byte>(), input.Bytes.Raw<byte>());
        // A format byte above Alpha is lowered to Alpha, so the cast gives no value beyond it.
        var texture = Texture.Decode(input.Bytes.Rest.Span, (TextureFormat)Math.Min(format, (byte)TextureFormat.Alpha));
        texture.Name = input.AssetName;
        (texture.Wrap, texture.Filter, texture.HasMipmaps) = ((TextureWrap)wrap, (TextureFilter)filter, mipmaps != 0);
        return texture;
    }

    static byte[] Encode(Texture texture)
    {
        var isColor = texture.Format == TextureFormat.Color;
        using var bitmap = new SKBitmap(new SKImageInfo(
            texture.Width, texture.Height, isColor ? SKColorType.Rgba8888 : SKColorType.Gray8,
            isColor ? SKAlphaType.Premul : SKAlphaType.Opaque));
        var pixels = bitmap.GetPixelSpan();
        var rowLength = texture.Width * texture.BytesPerPixel;
        // Rows are turned upside down: with a height of 4, picture row 0 comes from texture row 3.
        // The target steps by RowBytes, since the bitmap may pad its rows beyond rowLength.
        for (var row = 0; row < texture.Height; row++)
            texture.Pixels.Slice((texture.Height - 1 - row) * rowLength, rowLength).CopyTo(pixels[(row * bitmap.RowBytes)..]);

        using var picture = bitmap.PeekPixels();
        using var file = isColor ? EncodeColor(picture, texture.MayLoseDetail) : picture.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 6));
        return file?.ToArray() ?? throw new ContentException("The picture can't be compressed.");
    }

    static SKData? EncodeColor(SKPixmap picture, bool mayLoseDetail)
    {
        // JPEG takes a third of the room and a tenth of the time. Its colours keep their full size, so outlines stay sharp.
        if (mayLoseDetail && IsOpaque(picture.GetPixelSpan<SKColor>()))
            return picture.Encode(new SKJpegEncoderOptions(92, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore));

        // More effort takes twice as long and saves less than a hundredth.
        return picture.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 40));
    }

    /// <summary>
    /// The pixels lie as RGBA but are seen as SKColor, which swaps red and blue on little-endian
    /// machines. Alpha is the top byte either way, and only alpha is looked at.
    /// </summary>
    static bool IsOpaque(ReadOnlySpan<SKColor> pixels)
    {
        foreach (var pixel in pixels)
            if (pixel.Alpha < 255) return false;
        return true;
    }
}
