namespace Tomoshibi;

/// <summary>The content of a scroll view that holds rows of one size, in the direction in which it scrolls.</summary>
public abstract class ScrollContent : Component
{
    public enum Direction
    {
        Vertical = 0,
        Horizontal = 1,
    }

    /// <summary>Gives the rows their size, and long lists their look.</summary>
    public UINode? itemPrototype;

    public Direction direction;

    /// <summary>How far the content has moved along its axis. Scrolling to later rows makes it negative.</summary>
    public float anchoredPosition
    {
        get => direction == Direction.Horizontal ? UINode.AnchoredPosition.X : -UINode.AnchoredPosition.Y;
        set => UINode.AnchoredPosition = direction == Direction.Horizontal
            ? UINode.AnchoredPosition with { X = value }
            : UINode.AnchoredPosition with { Y = -value };
    }

    /// <summary>The way from one row to the next.</summary>
    public float itemScale => itemPrototype.Alive() ? itemPrototype.Size[Axis] : -1;

    /// <summary>The row that lies nearest to the start of the view.</summary>
    public int NearestItem => (int)MathF.Round(-anchoredPosition / itemScale, MidpointRounding.AwayFromZero);

    public ScrollView? View => Node.GetInParents<ScrollView>();

    int Axis => direction == Direction.Horizontal ? 0 : 1;

    /// <summary>Makes room for what is in the list, and goes back to its start.</summary>
    public void SetLength(float length)
    {
        var size = UINode.Size;
        size[Axis] = length;
        UINode.Size = size;
        JumpTo(0);
    }

    /// <summary>Puts an item at the start of the view, and ends any movement.</summary>
    public void JumpTo(int index)
    {
        View?.Stop();
        anchoredPosition = -index * itemScale;
    }

    /// <summary>The item itself, or the last one in its direction that can be scrolled to the start of the view.</summary>
    public int Reachable(int index)
    {
        if (View is not { } view || view.Movement == ScrollMovement.Unrestricted) return index;

        var last = MathF.Round((UINode.Size[Axis] - view.Viewport.Size[Axis]) / itemScale);
        return Math.Clamp(index, 0, Math.Max(0, (int)last));
    }

    protected void BecomeContent()
    {
        if (View is not { } view) return;

        (view.Horizontal, view.Vertical) = (direction == Direction.Horizontal, direction == Direction.Vertical);
        view.Content = UINode;
    }
}
