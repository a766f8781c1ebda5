using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

enum HairFront { Parted, Middle, Straight, Spiky, Tousled, Swept, Wild, Wavy, Combed }

enum HairBack { Short, Bob, Long, Ponytail, Twintails, Braid, Bun }

/// <summary>How somebody's clothes are cut.</summary>
/// <param name="HidesArms">Else one sees them in the sleeves.</param>
sealed record Outfit(Action<Tailor> Sew, bool HidesArms = false)
{
    /// <summary>The surfaces of the body that it lies over.</summary>
    public string[] Covers => HidesArms ? ["trunk", "legs", "arms"] : ["trunk", "legs"];
}

/// <summary>How somebody looks in 3D. Pictures have colours of their own, as no light of a place falls on them; the face is the same.</summary>
sealed record Person(
    SKColor Hair, SKColor Eyes, SKColor Skin, HairFront Front, HairBack Back,
    Outfit Outfit, SKColor Cloth, SKColor Trim, Headgear Wears = Headgear.None)
{
    /// <summary>The face, as in the portrait. Its lines and marks are drawn for a head that looks aside, and stay away here.</summary>
    public required Features Features { get; init; }

    public required Attire Attire { get; init; }

    /// <summary>Lines and marks as they are from the front.</summary>
    public Action<SKCanvas, Tone>? Marks { get; init; }

    /// <summary>What the face does while nothing happens.</summary>
    public Face Rest { get; init; } = new(Mouth.Calm);

    /// <summary>The colour of what binds the hair, where it isn't the clothes' trim.</summary>
    public SKColor? Tie { get; init; }

    /// <summary>One lock at the crown that no comb holds down.</summary>
    public bool HasCowlick { get; init; }

    /// <summary>Between the upper teeth.</summary>
    public bool HasGap { get; init; }

    public Skeleton Skeleton => Anatomy.Skeleton.With([.. Models.Hair.Strands(Back), .. Attire.Prop == Prop.Tail ? new[] { CatTail.Strand } : []], Attire.Wide);
}
