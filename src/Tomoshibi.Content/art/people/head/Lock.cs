using System.Globalization;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A lock of hair from its root to its tip.</summary>
/// <param name="Bend">How far it swings sideways near the root. Near the tip it swings back by Curl.</param>
/// <param name="Cut">0 runs out in a point, 1 is cut straight.</param>
readonly record struct Lock(SKPoint Root, SKPoint Tip, float Bend, float Width, float Curl, float Cut = 0)
{
    /// <summary>A tie holds it together at its root.</summary>
    public bool IsTied { get; init; }

    /// <param name="locks">Root, tip, bend, width and curl of each, and how straight it is cut if it is, parted by slashes.</param>
    public static Lock[] Parse(string locks) =>
        [.. locks.Split('/').Select(text => text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray())
            .Select(n => new Lock(new(n[0], n[1]), new(n[2], n[3]), n[4], n[5], n[6], n.Length > 7 ? n[7] : 0))];

    /// <summary>The area along the lock, so many units beside its middle.</summary>
    public SKPath Outline(float breadth = 1, float aside = 0)
    {
        var (width, cut, isTied) = (Width * breadth, Cut, IsTied);
        return Along(aside, t => width * (isTied ? MathF.Min(1, 0.2f + 2.6f * t) : 1) * Profile(t, cut));
    }

    /// <summary>A few hairs of it, pointed at both ends. Those that end beyond 1 have come loose.</summary>
    public SKPath Hairs(float from, float to, float width, float aside)
    {
        var (start, end, third) = (At(from, aside), At(to, aside), (to - from) / 3);
        return Ribbon.Along(start, start + Scaled(Way(from, aside), third), end - Scaled(Way(to, aside), third), end, t => width * MathF.Sin(MathF.PI * t));
    }

    public SKPoint At(float t, float aside = 0)
    {
        var (root, leaving, arriving, tip) = Curve(aside);
        return Ribbon.At(root, leaving, arriving, tip, t);
    }

    SKPoint Way(float t, float aside) => Scaled(At(t + 0.01f, aside) - At(t - 0.01f, aside), 50);

    SKPath Along(float aside, Func<float, float> width)
    {
        var (root, leaving, arriving, tip) = Curve(aside);
        return Ribbon.Along(root, leaving, arriving, tip, width);
    }

    // Beside the middle all runs together towards the tip, unless that is cut.
    (SKPoint Root, SKPoint Leaving, SKPoint Arriving, SKPoint Tip) Curve(float aside)
    {
        var way = Tip - Root;
        var side = new SKPoint(-way.Y / way.Length, way.X / way.Length);
        return (
            Root + Scaled(side, aside), Root + Scaled(way, 0.33f) + Scaled(side, Bend + aside),
            Root + Scaled(way, 0.7f) + Scaled(side, Bend - Curl + aside), Tip + Scaled(side, aside * 0.8f * Cut));
    }

    static float Profile(float t, float cut) => t < 0.25f ? 0.46f + 0.54f * MathF.Sin(MathF.PI * 2 * t) : 1 - (1 - 0.8f * cut) * MathF.Pow((t - 0.25f) / 0.75f, 1.7f + cut);

    static SKPoint Scaled(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);
}
