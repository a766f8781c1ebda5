using SkiaSharp;

namespace Tomoshibi.Engine;

/// <summary>A glyph's picture: its place from the pen in pixels, and in the atlas as fractions.</summary>
readonly record struct GlyphPicture(Vector2 Min, Vector2 Max, Vector2 UvMin, Vector2 UvMax);

/// <summary>
/// One texture with the glyphs of all texts, each drawn in the very size that the screen shows. When it is full it
/// grows, or starts anew; then all texts look up their glyphs again.
/// </summary>
static class GlyphAtlas
{
    /// <summary>Glyphs lie on quarters of a pixel, which spaces them evenly.</summary>
    public const int Steps = 4;

    /// <summary>Larger ones are stretched.</summary>
    public const float MaxGlyphSize = 256;

    const int FirstSize = 1024;
    const int LastSize = 4096;

    // An empty pixel around each picture, so that neighbours don't shine through when it is scaled.
    const int Rim = 1;

    static readonly SKPaint s_paint = new() { IsAntialias = true };
    static readonly Dictionary<Key, GlyphPicture> s_pictures = [];
    static Texture? s_texture;
    static int s_x;
    static int s_y;
    static int s_rowHeight;
    static long s_restartedAt = -1;

    public static Texture Texture => s_texture ??= MakeTexture(FirstSize);

    /// <param name="step">How many quarters of a pixel the pen stands past a whole one.</param>
    public static GlyphPicture Get(FontGlyph glyph, float size, bool bold, int step)
    {
        var key = new Key(glyph.Face, glyph.Index, (ushort)MathF.Round(size * Steps), bold, (byte)step);
        if (s_pictures.TryGetValue(key, out var picture)) return picture;

        return s_pictures[key] = Draw(key);
    }

    public static void Reset()
    {
        s_texture = null;
        s_restartedAt = -1;
        Clear();
    }

    static GlyphPicture Draw(Key key)
    {
        using var outline = key.Face.GetOutline(key.Glyph, key.Size / (float)Steps, key.Bold);
        if (outline is null || outline.IsEmpty) return default;

        outline.Transform(SKMatrix.CreateTranslation(key.Step / (float)Steps, 0));
        var bounds = SKRectI.Ceiling(outline.Bounds, outwards: true);
        bounds.Inflate(Rim, Rim);
        if (!TakePlace(bounds.Width, bounds.Height, out var x, out var y)) return default;

        Texture.Write(x, y, bounds.Width, bounds.Height, Paint(outline, bounds));
        var size = new Vector2(Texture.Width);
        return new(
            new(bounds.Left, -bounds.Bottom),
            new(bounds.Right, -bounds.Top),
            new Vector2(x, y) / size,
            new Vector2(x + bounds.Width, y + bounds.Height) / size);
    }

    // The bottom row first, as textures have it.
    static unsafe byte[] Paint(SKPath outline, SKRectI bounds)
    {
        var pixels = new byte[bounds.Width * bounds.Height];
        fixed (byte* start = pixels)
        {
            var info = new SKImageInfo(bounds.Width, bounds.Height, SKColorType.Alpha8);
            using var surface = SKSurface.Create(info, (nint)start, bounds.Width);
            surface.Canvas.Scale(1, -1);
            surface.Canvas.Translate(-bounds.Left, -bounds.Bottom);
            surface.Canvas.DrawPath(outline, s_paint);
        }

        return pixels;
    }

    // Row by row: glyphs of one text are of much the same height.
    static bool TakePlace(int width, int height, out int x, out int y)
    {
        if (s_x + width > Texture.Width) (s_x, s_y, s_rowHeight) = (0, s_y + s_rowHeight, 0);
        if (s_y + height > Texture.Height && !Restart())
        {
            (x, y) = (0, 0);
            return false;
        }

        (x, y) = (s_x, s_y);
        s_x += width;
        s_rowHeight = Math.Max(s_rowHeight, height);
        return true;
    }

    // Twice at full size in one frame means that the frame's glyphs don't fit at all: the rest stays blank.
    static bool Restart()
    {
        if (Texture.Width < LastSize)
        {
            s_texture = MakeTexture(Texture.Width * 2);
        }
        else
        {
            if (s_restartedAt == Time.FrameCount) return false;

            s_restartedAt = Time.FrameCount;
        }

        Clear();
        Text.RebuildAll();
        return true;
    }

    static void Clear()
    {
        s_pictures.Clear();
        (s_x, s_y, s_rowHeight) = (0, 0, 0);
    }

    static Texture MakeTexture(int size) => new(size, size, TextureFormat.Alpha) { Name = "Glyphs" };

    readonly record struct Key(FontFace Face, ushort Glyph, ushort Size, bool Bold, byte Step);
}
