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
}

/// <summary>How a person is coloured and what they wear on their head, the same in all their pictures.</summary>
sealed record Looks(SKColor Skin, SKColor Hair, SKColor Eyes, SKColor Cloth, SKColor Trim, Hairstyle Style, Headgear Wears = Headgear.None)
{
    /// <summary>How thick the brows are: 5 for girls, up to 13.</summary>
    public float Brows { get; init; } = 5;

    /// <summary>How strong jaw and nose are: 0 for girls and children, up to 1.</summary>
    public float Jaw { get; init; }

    /// <summary>Children have the largest eyes, old people the smallest.</summary>
    public float EyeSize { get; init; } = 1;

    /// <summary>A second tip at the outer corners of the eyes.</summary>
    public bool HasLashes { get; init; } = true;

    public bool HasSlitPupils { get; init; }

    public bool HasFang { get; init; }

    public bool HasScar { get; init; }

    /// <summary>Lines round the eyes: a little (0.5) to many (1).</summary>
    public float Years { get; init; }
}
