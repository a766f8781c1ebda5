using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The outline of a face: temple, cheekbone, chin and jaw. Its upper half lies under the hair and is the same for all.</summary>
/// <param name="Cheeks">How far the cheeks stand out: 10 for small children, below 0 for sunken ones.</param>
/// <param name="Chin">Half its width: 9 is pointed, 30 square.</param>
/// <param name="Jaw">Its corner under the ear, from round, 0, to square, 1.</param>
/// <param name="Long">How much lower than usual the chin lies.</param>
/// <param name="Wide">How far the jaw stands out: below 0 the face narrows from the cheekbones on.</param>
sealed record Skull(float Cheeks = 0, float Chin = 18, float Jaw = 0, float Long = 0, float Wide = 0)
{
    /// <param name="aside">1 for a head turned by 40°, less for one that nearly looks at you.</param>
    public SKPath Outline(float aside)
    {
        var (middle, foot, full) = (-36 * aside + 5 * Jaw, 161 + Long, Math.Max(Cheeks, 0));
        // The far cheek is highest below the eye, which lies a little deeper.
        var (bone, high) = (-108 - 0.7f * Cheeks, 68 + full);
        var corner = new SKPoint(60 + Wide + 11 * Jaw + 0.7f * Cheeks, 108 + 0.6f * Long + 11 * Jaw + 0.8f * full);
        var soft = 30 - 18 * Jaw;
        return Brush.Path(
            $"M-112 -40 C-117 -8 -112 14 -106 32 C-107 44 {bone} {high - 16} {bone} {high} " +
            $"C{bone + 3} {high + (foot - high) * (0.42f + 0.1f * Jaw) + full} {middle - 8 - 1.15f * Chin - 0.5f * full} {foot} {middle} {foot} " +
            $"C{middle + 6 + 1.5f * Chin} {foot} {corner.X - 0.85f * soft} {corner.Y + 0.75f * soft} {corner.X} {corner.Y} " +
            $"C{corner.X + 0.7f * soft} {corner.Y - 0.8f * soft} {89 + 2 * Jaw} 82 {91 + 2 * Jaw} 54 " +
            "L100 10 C112 -70 60 -124 -10 -124 C-74 -124 -106 -90 -112 -40 Z");
    }
}
