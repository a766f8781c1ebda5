using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>What people carry besides lantern and weapon.</summary>
enum Prop { None, Satchel, Beads, Rockets, Tail }

/// <summary>What people walk on.</summary>
enum Shoes { Boots, Greaves, Sandals, Wraps, Slippers }

/// <summary>What people have below the head besides their clothes: build, shoes, and what they carry.</summary>
/// <param name="Sign">What is embroidered on the hems.</param>
sealed record Attire(string Sign)
{
    public bool IsMale { get; init; }

    /// <summary>How broad shoulders and chest are.</summary>
    public float Wide { get; init; } = 1;

    public Shoes Shoes { get; init; }

    /// <summary>The colour of the shoes, where it isn't that of the person's Looks.</summary>
    public SKColor? Leather { get; init; }

    /// <summary>Trousers or stockings, where they aren't of the clothes' own colour.</summary>
    public SKColor? Legs { get; init; }

    /// <summary>The waistcoat below a coat.</summary>
    public SKColor? Under { get; init; }

    public SKColor? Cape { get; init; }

    public SKColor Steel { get; init; } = new(0xa8, 0xb0, 0xc8);

    /// <summary>The height at which skirts, robes and coats end, where it isn't the usual one.</summary>
    public float? Hem { get; init; }

    public Prop Prop { get; init; }

    /// <summary>Those without one still wear its hook, empty.</summary>
    public bool HasLantern { get; init; } = true;
}
