using SkiaSharp;

namespace Tomoshibi.Engine;

/// <summary>Pictures, compressed without loss.</summary>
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
        var (format, wrap, filter, mipmaps) =
            (input.Bytes.Raw<byte>(), input.Bytes.Raw<byte>(), input.Bytes.Raw<byte>(), input.Bytes.Raw<byte>());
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
        for (var row = 0; row < texture.Height; row++)
            texture.Pixels.Slice((texture.Height - 1 - row) * rowLength, rowLength).CopyTo(pixels[(row * bitmap.RowBytes)..]);

        using var picture = bitmap.PeekPixels();
        // More effort takes twice as long and saves less than a hundredth.
        using var file = isColor
            ? picture.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 40))
            : picture.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 6));
        return file?.ToArray() ?? throw new ContentException("The picture can't be compressed.");
    }
}
