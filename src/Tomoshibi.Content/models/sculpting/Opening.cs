namespace Tomoshibi.Content.Models;

/// <summary>How far a garment stays open in front: degrees to each side, at its top and at its hem.</summary>
readonly record struct Opening(float Top, float Low)
{
    public static implicit operator Opening(float degrees) => new(degrees, degrees);

    public static implicit operator Opening((float Top, float Low) degrees) => new(degrees.Top, degrees.Low);

    /// <summary>The angle at a place across and down the garment.</summary>
    public float Angle(float across, float down)
    {
        var open = Top + (Low - Top) * down;
        return open + (360 - open * 2) * across;
    }
}
