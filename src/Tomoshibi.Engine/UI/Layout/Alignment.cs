namespace Tomoshibi.Engine;

/// <summary>Where something lies in a rectangle that has room to spare.</summary>
public enum Alignment
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

static class Alignments
{
    /// <summary>The share of the spare room that lies before the thing: from the left (X), from the top (Y).</summary>
    public static float Share(this Alignment alignment, Axis axis) =>
        (axis == Axis.X ? (int)alignment % 3 : (int)alignment / 3) / 2f;
}
