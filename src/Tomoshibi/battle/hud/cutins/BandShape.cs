namespace Tomoshibi;

/// <summary>
/// The wedge of a skill's band: narrow at the name, wide at the person. All places are units from the upper left corner of a
/// screen of 1280 by 720, and wider screens see more at both sides.
/// </summary>
public static class BandShape
{
    public const float Left = -200, Right = 1480;

    public static readonly Slant Upper = new(252, -0.118f);
    public static readonly Slant Lower = new(454, 0.045f);

    /// <summary>The rectangle around the whole wedge.</summary>
    public static readonly Rect Ground = new(Left, 70, Right - Left, 456);

    /// <summary>A line between the two edges. All of them meet in one point, far to the left.</summary>
    /// <param name="part">0 is the upper edge, 1 the lower one.</param>
    public static Slant Between(float part) => Slant.Between(Upper, Lower, part);

    /// <summary>The same place around the middle of the screen, with y upwards.</summary>
    public static Vector3 ToCanvas(float x, float y) => new(x - Canvas.DesignWidth / 2, Canvas.DesignHeight / 2 - y, 0);
}

/// <summary>A line from the left to the right of the screen.</summary>
/// <param name="Height">How far below the upper edge it begins.</param>
/// <param name="Fall">How much lower it is with each unit to the right.</param>
public readonly record struct Slant(float Height, float Fall)
{
    public float At(float x) => Height + Fall * x;

    public static Slant Between(Slant one, Slant other, float part) =>
        new(float.Lerp(one.Height, other.Height, part), float.Lerp(one.Fall, other.Fall, part));
}
