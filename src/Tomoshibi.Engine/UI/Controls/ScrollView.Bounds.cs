namespace Tomoshibi.Engine;

/// <summary>Where the content lies in the view, and the scroll bars that show it.</summary>
public partial class ScrollView
{
    /// <summary>How far the content is scrolled: 0 at the left and bottom end, 1 at the right and top end.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set => (HorizontalPosition, VerticalPosition) = (value.X, value.Y);
    }

    public float HorizontalPosition
    {
        get => PositionAlong(0);
        set => MoveAlong(0, value);
    }

    /// <summary>1 at the top.</summary>
    public float VerticalPosition
    {
        get => PositionAlong(1);
        set => MoveAlong(1, value);
    }

    /// <summary>Scrolls no further than it takes to show a part of the content.</summary>
    public void Reveal(UINode part)
    {
        if (Content is not { } content || !Matrix4x4.Invert(Viewport.WorldMatrix, out var toView)) return;

        var toViewport = part.WorldMatrix * toView;
        var (min, max) = (Vector2.Transform(part.Rect.Min, toViewport), Vector2.Transform(part.Rect.Max, toViewport));
        var (view, way) = (Viewport.Rect, Vector2.Zero);
        for (var axis = 0; axis < 2; axis++)
        {
            if (!(axis == 0 ? Horizontal : Vertical)) continue;

            if (max[axis] > view.Max[axis]) way[axis] = view.Max[axis] - max[axis];
            else if (min[axis] < view.Min[axis]) way[axis] = view.Min[axis] - min[axis];
        }

        if (way == Vector2.Zero) return;

        content.AnchoredPosition += way;
        Stop();
    }

    /// <summary>The content's rectangle in the view's space, at least as large as the view.</summary>
    Rect ContentBounds
    {
        get
        {
            if (Content is not { } content || !Matrix4x4.Invert(Viewport.WorldMatrix, out var toView)) return Viewport.Rect;

            var toViewport = content.WorldMatrix * toView;
            var (min, max) = (Vector2.Transform(content.Rect.Min, toViewport), Vector2.Transform(content.Rect.Max, toViewport));
            var missing = Vector2.Max(Viewport.Size - (max - min), Vector2.Zero);
            return Rect.FromCorners(min - missing * content.Pivot, max + missing * (Vector2.One - content.Pivot));
        }
    }

    /// <summary>What brings the content back into its bounds after it has moved by some way; zero while it is inside.</summary>
    Vector2 Excess(Vector2 way)
    {
        var (view, content) = (Viewport.Rect, ContentBounds);
        var (min, max) = (content.Min + way, content.Max + way);
        return new(
            Horizontal ? ExcessAlong(view.Min.X - min.X, view.Max.X - max.X) : 0,
            Vertical ? ExcessAlong(view.Min.Y - min.Y, view.Max.Y - max.Y) : 0);
    }

    static float ExcessAlong(float toMin, float toMax)
    {
        // Less comes from rounding, not from scrolling.
        if (toMin < -0.01f) return toMin;
        return toMax > 0.01f ? toMax : 0;
    }

    float PositionAlong(int axis)
    {
        var (view, content) = (Viewport.Rect, ContentBounds);
        var room = content.Size[axis] - view.Size[axis];
        return room <= 0.01f ? axis : Math.Clamp((view.Min[axis] - content.Min[axis]) / room, 0, 1);
    }

    void MoveAlong(int axis, float value)
    {
        if (Content is not { } content) return;

        var (view, bounds) = (Viewport.Rect, ContentBounds);
        var position = content.AnchoredPosition;
        position[axis] += view.Min[axis] - value * (bounds.Size[axis] - view.Size[axis]) - bounds.Min[axis];
        content.AnchoredPosition = position;
        Stop();
    }

    void Join(ref Scrollbar? field, Scrollbar? bar, Action<float> move)
    {
        field.OrNull()?.Changed.Remove(move);
        field = bar;
        bar.OrNull()?.Changed.Add(move);
    }

    void MoveHorizontally(float value) => HorizontalPosition = value;

    void MoveVertically(float value) => VerticalPosition = value;

    void ShowBars()
    {
        ShowBar(HorizontalBar, 0, Horizontal);
        ShowBar(VerticalBar, 1, Vertical);
    }

    void ShowBar(Scrollbar? bar, int axis, bool scrolls)
    {
        if (bar is null) return;

        var (view, content) = (Viewport.Size[axis], ContentBounds.Size[axis]);
        if (HidesIdleBars) bar.Node.Active = scrolls && content > view + 0.01f;
        bar.Size = content > 0 ? view / content : 1;
        bar.SetQuietly(PositionAlong(axis));
    }
}
