namespace Tomoshibi.Content.Art;

/// <summary>Where a part with units of its own lies on the picture.</summary>
/// <param name="Long">Over 1 for grown-ups, whose heads are longer than wide, and under 1 for children.</param>
readonly record struct Placement(float X, float Y, float Turn, float Size, float Long = 1);
