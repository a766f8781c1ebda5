using SkiaSharp;

namespace Tomoshibi.Content.Art;

[Flags]
enum Headgear
{
    None = 0,
    Ears = 1,
    Horns = 2,
    Crown = 4,
    Headband = 8,
    Glasses = 16,
    Hood = 32,
    Flower = 64,
    Beard = 128,
    HairTie = 256,
    Hairpin = 512,
    Cap = 1024,
}

/// <summary>How a person is coloured and what they wear on their head, the same in all their pictures.</summary>
sealed record Looks(SKColor Skin, SKColor Hair, SKColor Eyes, SKColor Cloth, SKColor Trim, Hairstyle Style, Headgear Wears = Headgear.None)
{
    /// <summary>Of most shoes.</summary>
    public static readonly SKColor BrownLeather = new(0x70, 0x48, 0x44);

    public Features Features { get; init; } = new();

    /// <summary>The colour of the shoes.</summary>
    public SKColor Leather { get; init; } = BrownLeather;

    public bool HasFang { get; init; }

    /// <summary>Between the upper teeth.</summary>
    public bool HasGap { get; init; }
}
