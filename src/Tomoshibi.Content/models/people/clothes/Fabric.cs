using SkiaSharp;

namespace Tomoshibi.Content.Models;

/// <summary>What a garment's cloth looks like, from the middle of the front (left) to the middle of the back, and from top to hem.</summary>
sealed record Fabric(SKColor Color, SKColor Trim)
{
    /// <summary>The band along the hem, as a part of the height.</summary>
    public float Hem { get; init; }

    /// <summary>The band along the front edge, where the garment opens.</summary>
    public float Edge { get; init; }

    /// <summary>Embroidered above the hem, again and again.</summary>
    public string? Sign { get; init; }

    public int Folds { get; init; } = 5;

    /// <summary>Where folds begin: under a belt at once, below shoulders later.</summary>
    public float FoldsFrom { get; init; }

    /// <summary>How wide the garment is at its top, measured by its hem: painted things are drawn wider there.</summary>
    public float TopWidth { get; init; } = 1;

    /// <summary>The company's flame, on the back.</summary>
    public bool HasFlame { get; init; }

    /// <summary>What is sewn onto it, see <see cref="FabricDetails"/>: in millimetres from the middle of the front, and down from the top.</summary>
    public Action<SKCanvas>? Details { get; init; }
}
