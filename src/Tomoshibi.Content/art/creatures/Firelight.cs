using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The light that a creature is after: whatever looks at it turns warm.</summary>
/// <param name="Reach">From there on nothing is left of it.</param>
/// <param name="Ahead">How far it burns before the creature. What lies before its middle gets no light.</param>
readonly record struct Firelight(float X, float Y, float Reach, SKColor Color, float Ahead = 70)
{
    public static readonly SKColor Ember = new(0xff, 0x8c, 0x3c);

    /// <summary>Of flames that the night has touched.</summary>
    public static readonly SKColor Cold = new(0x8c, 0xd8, 0xff);

    /// <param name="across">How far the surface looks to the right, from −1 to 1.</param>
    /// <param name="down">How far it looks down.</param>
    public float On(SKPoint place, float across, float down)
    {
        var (x, y) = (X - place.X, Y - place.Y);
        var far = MathF.Sqrt(x * x + y * y + Ahead * Ahead);
        var ahead = MathF.Sqrt(Math.Max(0, 1 - across * across - down * down));
        var facing = Math.Max(0, (x * across + y * down + Ahead * ahead) / far);
        return facing * Math.Clamp(1 - far / Reach, 0, 1);
    }
}
