using SkiaSharp;

namespace Tomoshibi.Content.Places;

/// <summary>Something painted that lies on things. It gets a cell in the place's picture once a thing uses it.</summary>
/// <param name="Paint">Gets the cell's area, and should paint a little beyond it.</param>
sealed record Surface(int Width, int Height, Action<SKCanvas, SKRect> Paint)
{
    /// <summary>How far light reaches round it.</summary>
    public float Softness { get; init; } = 0.25f;

    /// <summary>Windows and lanterns keep their own light.</summary>
    public bool Shines { get; init; }
}
