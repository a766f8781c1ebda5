namespace Tomoshibi.Engine;

/// <summary>A distance for each side of a rectangle: borders, margins, padding.</summary>
public readonly record struct Edges(float Left, float Bottom, float Right, float Top)
{
    public Edges(float all)
        : this(all, all, all, all)
    {
    }

    public Vector2 Size => new(Left + Right, Bottom + Top);

    public static Edges operator /(Edges edges, float divisor) =>
        new(edges.Left / divisor, edges.Bottom / divisor, edges.Right / divisor, edges.Top / divisor);
}
