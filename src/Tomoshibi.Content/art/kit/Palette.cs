using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The colours of the world: deep blue night, warm lantern light, paper and brass.</summary>
static class Palette
{
    public static readonly SKColor NightTop = new(0x0b, 0x10, 0x2b);
    public static readonly SKColor Night = new(0x18, 0x22, 0x4e);
    public static readonly SKColor NightLow = new(0x35, 0x3c, 0x7c);
    public static readonly SKColor Paper = new(0xf8, 0xee, 0xd7);
    public static readonly SKColor PaperShade = new(0xe3, 0xd0, 0xa9);
    public static readonly SKColor Flame = new(0xff, 0xb1, 0x4a);
    public static readonly SKColor FlameHeart = new(0xff, 0xf1, 0xc2);
    public static readonly SKColor FlameEdge = new(0xe0, 0x62, 0x24);
    public static readonly SKColor BrassDark = new(0x6b, 0x45, 0x1d);
    public static readonly SKColor Brass = new(0xb9, 0x86, 0x3c);
    public static readonly SKColor BrassLight = new(0xfb, 0xe3, 0xa4);

    // What pages write on the night: words, headings, and what is less than both.
    public static readonly SKColor Cream = new(0xfb, 0xf0, 0xd8);
    public static readonly SKColor Gold = new(0xff, 0xd9, 0x8a);
    public static readonly SKColor Moonlight = new(0xb4, 0xbe, 0xe6);

    /// <summary>The battle classes 剛, 巧, 謀, 陰, 陽 and 天, after the colour of those without one.</summary>
    public static readonly SKColor[] Classes =
    [
        Flame, new(0xd8, 0x48, 0x3c), new(0x3c, 0xa8, 0x5c), new(0x3c, 0x7c, 0xd8),
        new(0x80, 0x50, 0xb8), new(0xf0, 0xa8, 0x30), new(0xd8, 0xe0, 0xf0),
    ];

    public static SKColor Mix(SKColor from, SKColor to, float t) => new(
        Mix(from.Red, to.Red, t), Mix(from.Green, to.Green, t), Mix(from.Blue, to.Blue, t), Mix(from.Alpha, to.Alpha, t));

    public static SKColor Lighter(this SKColor color, float amount) => Mix(color, SKColors.White, amount).WithAlpha(color.Alpha);

    public static SKColor Darker(this SKColor color, float amount) => Mix(color, SKColors.Black, amount).WithAlpha(color.Alpha);

    static byte Mix(byte from, byte to, float t) => (byte)Math.Clamp(MathF.Round(from + (to - from) * t), 0, 255);
}
