using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Where things lie in a picture that stand so and so many metres away.</summary>
/// <param name="Eye">How high one's eyes are above the ground.</param>
/// <param name="Horizon">Its height in the picture.</param>
/// <param name="Focus">How long a metre is in the picture when it is a metre away.</param>
readonly record struct Perspective(float Eye, float Horizon, float Focus)
{
    /// <summary>A place in the picture, and how long a metre is there.</summary>
    public (float X, float Y, float Size) At(float x, float up, float away)
    {
        var size = Focus / away;
        return (x * size, Horizon + (Eye - up) * size, size);
    }

    public SKPoint Point(float x, float up, float away)
    {
        var place = At(x, up, away);
        return new(place.X, place.Y);
    }

    /// <summary>A way from place to place.</summary>
    public string Way(params ReadOnlySpan<(float X, float Up, float Away)> corners)
    {
        var way = "";
        foreach (var (x, up, away) in corners)
        {
            var place = At(x, up, away);
            way += $"{(way == "" ? 'M' : 'L')}{place.X} {place.Y} ";
        }

        return way;
    }

    /// <summary>A thing of a hundred units to the metre.</summary>
    public void Put(SKCanvas canvas, float x, float up, float away, Action<SKCanvas> thing)
    {
        var place = At(x, up, away);
        canvas.At(place.X, place.Y, place.Size / 100, thing);
    }
}
