using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A colour and what it turns to on the side that the light doesn't reach.</summary>
readonly record struct Tone(SKColor Color, SKColor Shade)
{
    public static Tone Brass { get; } = new SKColor(0xe8, 0xb6, 0x5a);

    public static Tone Leather { get; } = new SKColor(0x8a, 0x52, 0x36);

    /// <summary>Cloth, hair and metal turn cool in the shade.</summary>
    public static implicit operator Tone(SKColor color) => new(color, Scaled(color, 0.66f, 0.56f, 0.74f));

    /// <summary>Skin and cream stay warm in the shade: cool ones look ill.</summary>
    public static Tone Warm(SKColor color) => new(color, Scaled(color, 0.86f, 0.65f, 0.72f));

    /// <summary>For what lies in the shade, or glows, as a whole.</summary>
    public static Tone Flat(SKColor color) => new(color, color);

    /// <summary>The line round a shape of this colour; it is never black.</summary>
    public SKColor Line => new((byte)(Color.Red * 0.3f + 10), (byte)(Color.Green * 0.2f + 4), (byte)(Color.Blue * 0.3f + 18));

    static SKColor Scaled(SKColor color, float red, float green, float blue) =>
        new((byte)(color.Red * red), (byte)(color.Green * green), (byte)(color.Blue * blue), color.Alpha);
}
