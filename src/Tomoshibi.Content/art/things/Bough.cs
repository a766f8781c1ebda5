using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A part of a tree: trunk, bough or root, along one curve.</summary>
readonly record struct Bough(SKPoint From, SKPoint Leaving, SKPoint Arriving, SKPoint To, float Thick, float Thin)
{
    public float Width(float t) => Thick + (Thin - Thick) * t;

    public SKPath Outline() => Ribbon.Along(From, Leaving, Arriving, To, Width);

    /// <param name="aside">From one edge (−1) to the other (1).</param>
    public SKPoint At(float t, float aside)
    {
        var middle = Ribbon.At(From, Leaving, Arriving, To, t);
        var ahead = Ribbon.At(From, Leaving, Arriving, To, t + 0.01f) - middle;
        var away = aside * Width(t) / 2 / ahead.Length;
        return middle + new SKPoint(-ahead.Y * away, ahead.X * away);
    }
}
