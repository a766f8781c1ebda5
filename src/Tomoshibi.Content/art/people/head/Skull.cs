using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The outline of a face. Its upper half lies under the hair and is the same for all.</summary>
/// <param name="Cheeks">How far the cheeks stand out: 10 for small children, below 0 for sunken ones.</param>
/// <param name="Chin">Half its width: 9 is pointed, 30 square.</param>
/// <param name="Jaw">From soft, 0, to square, 1.</param>
/// <param name="Long">How much lower than usual the chin lies.</param>
sealed record Skull(float Cheeks = 0, float Chin = 18, float Jaw = 0, float Long = 0)
{
    /// <param name="aside">1 for a head turned by 40°, less for one that nearly looks at you.</param>
    public SKPath Outline(float aside)
    {
        var (middle, foot, full) = (-36 * aside + 4 * Jaw, 154 + Long + 2 * Jaw, Math.Max(Cheeks, 0));
        var (far, high) = (-109 - 0.8f * Cheeks, 70 + full);
        var (left, right, round) = (middle - Chin, middle + Chin, 0.55f * Chin);
        return Brush.Path(
            $"M-112 -40 C-118 -5 -114 16 -108 34 C-109 44 {far} {high - 14} {far} {high} " +
            $"C{far} {high + (foot - high) * (0.36f + 0.2f * Jaw + 0.016f * full)} {left - 15 - 1.8f * full} {foot - 9 + 2 * Jaw + 0.2f * full} {left} {foot} " +
            $"C{left + round} {foot + 0.5f * round} {right - round} {foot + 0.5f * round} {right} {foot} " +
            $"C{right + 34 + full} {foot - 17 + 8 * Jaw + 0.4f * full} {64 + 15 * Jaw + 1.7f * full + 0.6f * (Cheeks - full)} {106 + 12 * Jaw + full} {88 + 3 * Jaw} 62 " +
            "L100 10 C112 -70 60 -124 -10 -124 C-74 -124 -106 -90 -112 -40 Z");
    }
}
