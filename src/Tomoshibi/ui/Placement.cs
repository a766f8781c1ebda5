namespace Tomoshibi;

/// <summary>Points of a rectangle, as fractions of its size.</summary>
public static class Point
{
    public static readonly Vector2 TopLeft = new(0, 1);
    public static readonly Vector2 Top = new(0.5f, 1);
    public static readonly Vector2 TopRight = new(1, 1);
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 Center = new(0.5f, 0.5f);
    public static readonly Vector2 Right = new(1, 0.5f);
    public static readonly Vector2 BottomLeft = new(0, 0);
    public static readonly Vector2 Bottom = new(0.5f, 0);
    public static readonly Vector2 BottomRight = new(1, 0);
}

/// <summary>Puts the parts of templates in their places. Each call gives the part back, so that it can stand in a tree.</summary>
public static class Placement
{
    /// <summary>Ties a point of the part to the same point of its parent, moved right and up by x and y.</summary>
    public static T At<T>(this T part, Vector2 point, float x = 0, float y = 0) where T : Component
    {
        part.UINode.At(point, x, y);
        return part;
    }

    /// <inheritdoc cref="At{T}"/>
    public static UINode At(this UINode node, Vector2 point, float x = 0, float y = 0)
    {
        node.Anchor = node.Pivot = point;
        node.AnchoredPosition = new(x, y);
        return node;
    }

    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        part.UINode.SizeDelta = new(width, height);
        return part;
    }

    /// <summary>Covers the parent, less a margin on each side.</summary>
    public static T Filling<T>(this T part, float left = 0, float bottom = 0, float right = 0, float top = 0) where T : Component
    {
        part.UINode.Stretch(left, bottom, right, top);
        return part;
    }

    public static T With<T>(this T part, params ReadOnlySpan<Component> children) where T : Component
    {
        foreach (var child in children) part.Node.Children.Add(child);
        return part;
    }
}
