using System.Globalization;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A lock of hair from its root to its tip.</summary>
/// <param name="Bend">How far it swings sideways near the root. Near the tip it swings back by Curl.</param>
/// <param name="Cut">0 runs out in a point, 1 is cut straight.</param>
readonly record struct Lock(SKPoint Root, SKPoint Tip, float Bend, float Width, float Curl, float Cut = 0)
{
    /// <param name="locks">Root, tip, bend, width and curl of each, and how straight it is cut if it is, parted by slashes.</param>
    public static Lock[] Parse(string locks) =>
        [.. locks.Split('/').Select(text => text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray())
            .Select(n => new Lock(new(n[0], n[1]), new(n[2], n[3]), n[4], n[5], n[6], n.Length > 7 ? n[7] : 0))];

    /// <summary>The area along a part of the lock, so many units beside its middle.</summary>
    public SKPath Outline(float breadth = 1, float aside = 0)
    {
        var (root, tip, width, cut) = (Root, Tip, Width * breadth, Cut);
        var way = tip - root;
        var side = new SKPoint(-way.Y / way.Length, way.X / way.Length);
        return Ribbon.Along(
            root + Scaled(side, aside), root + Scaled(way, 0.33f) + Scaled(side, Bend + aside),
            root + Scaled(way, 0.7f) + Scaled(side, Bend - Curl + aside), tip, t => width * Profile(t, cut));
    }

    static float Profile(float t, float cut) => t < 0.25f ? 0.78f + 0.88f * t : 1 - (1 - 0.8f * cut) * MathF.Pow((t - 0.25f) / 0.75f, 1.7f + cut);

    static SKPoint Scaled(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);
}
