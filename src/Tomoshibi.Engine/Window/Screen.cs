using SkiaSharp;

namespace Tomoshibi.Engine;

/// <summary>The picture that the player sees. Without a window its size is what the runtime was started with.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1280;

    public static int Height { get; private set; } = 720;

    public static Vector2 Size => new(Width, Height);

    /// <summary>The part that no notch or rounded corner covers: on windows all of it.</summary>
    public static Rect SafeArea => new(0, 0, Width, Height);

    /// <summary>The present picture. Only whole between a frame's drawing and the next frame, and null where nothing is drawn.</summary>
    public static SKBitmap? TakePicture()
    {
        if (Graphics.Device is not { } device) return null;

        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = device.Read(null);
        var target = bitmap.GetPixelSpan();
        for (var row = 0; row < Height; row++)
            pixels.AsSpan(row * Width * 4, Width * 4).CopyTo(target[((Height - 1 - row) * Width * 4)..]);
        return bitmap;
    }

    /// <summary>Writes the present picture to a PNG file, at the same time as <see cref="TakePicture"/>.</summary>
    public static void SavePicture(string path)
    {
        using var bitmap = TakePicture();
        if (bitmap is null) return;

        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
        Log.Info($"Picture: {path}");
    }

    internal static void SetSize(int width, int height) => (Width, Height) = (Math.Max(width, 1), Math.Max(height, 1));
}
