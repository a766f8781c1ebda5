namespace Tomoshibi.Content.Art;

/// <summary>The part of a portrait that a picture shows, in the portrait's units.</summary>
/// <param name="Above">From the middle of the head to the upper edge.</param>
/// <param name="Aside">How far the middle of the picture lies right of the head's.</param>
/// <param name="Grows">By how much it gets wider for each unit that ears, horns or a crown stand over the hair.</param>
sealed record Crop(float Width, float Above, float Aside, float Grows = 0)
{
    /// <summary>Nothing frames the picture: what reaches beyond it, such as a bow, fades out instead of being cut off.</summary>
    public bool IsFree { get; init; }

    /// <summary>A picture of one person, which lies among others of the same kind: some look to the right there.</summary>
    public bool IsAlone { get; init; }

    /// <summary>More room above ears, horns and crowns, which a frame would cover.</summary>
    public float Headroom { get; init; }

    public static Crop Full { get; } = new(900, 318, 16);

    /// <summary>Before the place that belongs to them.</summary>
    public static Crop AtHome { get; } = Full with { IsAlone = true };

    /// <summary>For the companion of the home page, party cards and results.</summary>
    public static Crop UpperBody { get; } = new(700, 215, 24) { IsFree = true, IsAlone = true };

    /// <summary>The upper body with all that they carry.</summary>
    public static Crop Shape { get; } = new(933, 215, 24) { IsAlone = true };

    public static Crop Card { get; } = new(480, 190, 12) { IsAlone = true };

    /// <summary>From the fringe to the collar: stars and level lie over its foot, so the face fills what is above them.</summary>
    public static Crop Icon { get; } = new(400, 138, 14, 1.3f) { IsAlone = true, Headroom = 42 };

    /// <summary>In a ring.</summary>
    public static Crop Face { get; } = new(396, 192, 12, 1.2f) { IsAlone = true };

    /// <summary>A face at the right, with room for words beside it.</summary>
    public static Crop Banner { get; } = new(640, 192, -60, 1.9f);

    public static Crop Tip { get; } = new(1013, 190, 16);

    public static Crop Story { get; } = new(901, 240, 24) { IsFree = true };
}
