using SkiaSharp;

namespace Tomoshibi.Engine;

public enum TextureWrap
{
    Clamp,
    Repeat,
}

public enum TextureFilter
{
    Linear,
    Nearest,
}

public enum TextureFormat
{
    /// <summary>Four bytes a pixel, colours multiplied by alpha: so edges stay clean when the picture is scaled.</summary>
    Color,

    /// <summary>One byte a pixel; drawn as white with that alpha.</summary>
    Alpha,
}

/// <summary>
/// A picture to draw with. Its pixels live here, bottom row first; the graphics device copies them when it first
/// needs them and after each change, so textures work without a device too. Those of a decoded file leave the memory then, as
/// nobody writes to them.
/// </summary>
public class Texture : EngineObject
{
    // Pixels. A few bytes can claim to be a picture of any size.
    const int LargestPicture = 4096 * 4096;

    static Texture? s_white;

    byte[]? _pixels;
    PixelMemory? _decoded;
    bool _isOnDeviceOnly;

    /// <summary>A transparent picture.</summary>
    public Texture(int width, int height, TextureFormat format = TextureFormat.Color)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        Width = width;
        Height = height;
        Format = format;
    }

    /// <summary>One white pixel: what plain coloured rectangles are drawn with.</summary>
    public static Texture White => s_white ??= MakeWhite();

    public int Width { get; }

    public int Height { get; }

    public TextureFormat Format { get; }

    public TextureWrap Wrap { get; set; }

    public TextureFilter Filter { get; set; }

    /// <summary>Smaller copies for pictures seen from afar, as on 3D models. Set before the first drawing.</summary>
    public bool HasMipmaps { get; set; }

    /// <summary>It is there to be looked at, and may be stored with losses that nobody sees.</summary>
    public bool MayLoseDetail { get; set; }

    public int BytesPerPixel => Format == TextureFormat.Color ? 4 : 1;

    /// <summary>All pixels, bottom row first.</summary>
    /// <exception cref="InvalidOperationException">Only the device has them.</exception>
    public ReadOnlySpan<byte> Pixels => Storage;

    /// <summary>The device's copy. It frees itself when the texture is collected.</summary>
    internal IDisposable? DeviceCopy { get; set; }

    /// <summary>The rows that the device's copy lacks.</summary>
    internal (int From, int To) ChangedRows { get; private set; }

    Span<byte> Storage => _isOnDeviceOnly
        ? throw new InvalidOperationException($"The pixels of {Name} have left the memory.")
        : _decoded is not null ? _decoded.Span : _pixels ??= new byte[Width * Height * BytesPerPixel];

    /// <summary>Reads a PNG, JPEG or WebP picture.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    public static Texture Decode(ReadOnlySpan<byte> file, TextureFormat format = TextureFormat.Color)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("Not a picture.");
        if ((long)codec.Info.Width * codec.Info.Height > LargestPicture) throw new InvalidDataException("The picture is too large.");

        var colorType = format == TextureFormat.Color ? SKColorType.Rgba8888 : SKColorType.Gray8;
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, colorType, SKAlphaType.Premul);
        var texture = new Texture(info.Width, info.Height, format) { _decoded = new PixelMemory(info.BytesSize) };
        // Of a file that was cut off, the part that is there is shown.
        if (codec.GetPixels(info, texture._decoded.Start) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
        {
            texture.Free();
            throw new InvalidDataException("The picture is damaged.");
        }

        texture.TurnOver();
        texture.MarkChanged();
        return texture;
    }

    /// <summary>A copy of what was drawn with Skia.</summary>
    public static Texture FromBitmap(SKBitmap bitmap, TextureFormat format = TextureFormat.Color)
    {
        var texture = new Texture(bitmap.Width, bitmap.Height, format);
        var pixels = bitmap.GetPixelSpan();
        var rowLength = texture.Width * texture.BytesPerPixel;
        for (var row = 0; row < texture.Height; row++)
            pixels.Slice(row * bitmap.RowBytes, rowLength)
                .CopyTo(texture.Storage.Slice((texture.Height - 1 - row) * rowLength, rowLength));
        texture.MarkChanged(0, texture.Height);
        return texture;
    }

    /// <summary>Replaces a rectangle of pixels, given bottom row first.</summary>
    public void Write(int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (x < 0 || y < 0 || width < 0 || height < 0 || x + width > Width || y + height > Height)
            throw new ArgumentOutOfRangeException(nameof(x), "The rectangle leaves the texture.");

        var rowLength = width * BytesPerPixel;
        for (var row = 0; row < height; row++)
            pixels.Slice(row * rowLength, rowLength)
                .CopyTo(Storage.Slice(((y + row) * Width + x) * BytesPerPixel, rowLength));
        MarkChanged(y, y + height);
    }

    /// <summary>All rows are missing on the device.</summary>
    internal void MarkChanged() => MarkChanged(0, Height);

    internal void MarkUploaded()
    {
        ChangedRows = default;
        if (_decoded is null) return;

        _isOnDeviceOnly = true;
        _decoded.Dispose();
        _decoded = null;
    }

    protected internal override void Free()
    {
        DeviceCopy?.Dispose();
        DeviceCopy = null;
        _pixels = null;
        _decoded?.Dispose();
        _decoded = null;
    }

    static Texture MakeWhite()
    {
        var white = new Texture(1, 1) { Name = "White" };
        white.Write(0, 0, 1, 1, [255, 255, 255, 255]);
        return white;
    }

    // Files begin with the top row.
    void TurnOver()
    {
        var rowLength = Width * BytesPerPixel;
        var kept = new byte[rowLength];
        for (var (top, bottom) = (0, Height - 1); top < bottom; top++, bottom--)
        {
            var upper = Storage.Slice(top * rowLength, rowLength);
            var lower = Storage.Slice(bottom * rowLength, rowLength);
            upper.CopyTo(kept);
            lower.CopyTo(upper);
            kept.CopyTo(lower);
        }
    }

    void MarkChanged(int from, int to)
    {
        var (oldFrom, oldTo) = ChangedRows;
        ChangedRows = oldTo == 0 ? (from, to) : (Math.Min(from, oldFrom), Math.Max(to, oldTo));
    }
}
