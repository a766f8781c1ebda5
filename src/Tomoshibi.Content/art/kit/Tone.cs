using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A colour and what it turns to on the side that the light doesn't reach.</summary>
readonly record struct Tone(SKColor Color, SKColor Shade)
{
    static readonly SKColor s_lantern = new(0xff, 0xec, 0xd0);

    public static Tone Brass { get; } = new SKColor(0xe8, 0xb6, 0x5a);

    public static Tone Leather { get; } = new SKColor(0x8a, 0x52, 0x36);

    /// <summary>Cloth, hair and metal turn cool in the shade.</summary>
    public static implicit operator Tone(SKColor color) => new(color, Scaled(color, 0.56f, 0.46f, 0.68f));

    /// <summary>Skin and cream stay warm in the shade: cool ones look ill.</summary>
    public static Tone Warm(SKColor color) => new(color, Scaled(color, 0.86f, 0.65f, 0.72f));

    /// <summary>For what lies in the shade, or glows, as a whole.</summary>
    public static Tone Flat(SKColor color) => new(color, color);

    /// <summary>Where the lantern falls on it: brighter and warmer, but as strong a colour as before.</summary>
    public SKColor Lit
    {
        get
        {
            // Without a colour that overflows: skin would turn yellow.
            var most = Math.Max(Math.Max(Color.Red, Color.Green), Math.Max(Color.Blue, (byte)1));
            // Dark cloth rises further, or it would have no form when it is seen small.
            var dark = 1 - most / 255f;
            var factor = Math.Min(1.24f + 1.1f * dark * dark, 252f / most);
            return Palette.Mix(Scaled(Color, Part(Color.Red), Part(Color.Green), Part(Color.Blue)), s_lantern, 0.1f);

            // Its colour rises, too: grey light on dark cloth looks like dust.
            float Part(byte part) => factor * MathF.Pow((part + 1f) / (most + 1f), 0.9f * dark * dark);
        }
    }

    /// <summary>The line round a shape of this colour; it is never black.</summary>
    public SKColor Line => new((byte)(Color.Red * 0.3f + 10), (byte)(Color.Green * 0.2f + 4), (byte)(Color.Blue * 0.3f + 18));

    static SKColor Scaled(SKColor color, float red, float green, float blue) =>
        new((byte)(color.Red * red), (byte)(color.Green * green), (byte)(color.Blue * blue), color.Alpha);
}
