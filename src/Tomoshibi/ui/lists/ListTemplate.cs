namespace Tomoshibi;

/// <summary>
/// Puts the lists of the screens together, each from one row: a template with a <see cref="ScrollItem"/>, whose size is the
/// way to the next row.
/// </summary>
public static class ListTemplate
{
    const float BarGap = 8;

    /// <summary>Rows grow a little under the mouse.</summary>
    const float SwellRoom = 8;

    /// <summary>A list that scrolls up and down, with its bar.</summary>
    public static ScrollListManager Vertical(UINode row, float width, float height)
    {
        // Two rows of play and one that is half in view.
        var list = new InfiniteScroll { instantateItemCount = (int)MathF.Ceiling(height / row.Size.Y) + 2 };
        var manager = Build(new ScrollView(), row, list, new ItemScrollLimited()).Sized(width, height);
        manager._ScrollRect.Viewport.Stretch(right: Theme.ScrollBarWidth + BarGap);
        manager._ScrollRect.VerticalBar = manager._ScrollBar = Theme.ScrollBar();
        return manager.With(manager._ScrollBar);
    }

    /// <summary>A list that scrolls from side to side.</summary>
    public static ScrollListManager Horizontal(UINode row, float width, float height)
    {
        var list = new InfiniteScroll
        {
            direction = ScrollContent.Direction.Horizontal,
            instantateItemCount = (int)MathF.Ceiling(width / row.Size.X) + 2,
        };
        return Build(new ScrollView(), row, list, new ItemScrollLimited()).Sized(width, height);
    }

    /// <summary>A list that stops with one item in its middle. The <see cref="SnapScroll"/> lies beside the list's other parts.</summary>
    public static ScrollListManager Carousel(
        UINode item, float width, float height, ScrollContent.Direction direction = ScrollContent.Direction.Horizontal)
    {
        var isHorizontal = direction == ScrollContent.Direction.Horizontal;
        var (pitch, length) = isHorizontal ? (item.Size.X, width) : (item.Size.Y, height);
        var list = new InfiniteScrollSnap
        {
            direction = direction,
            instantateItemCount = (int)MathF.Ceiling((length / pitch + 1) / 2) + 4,
        };
        var manager = Build(new SnapScrollDragEvent(), item, list, new ItemScrollLimitedSnap { _CorrectionSize = (int)pitch });
        list.Node.Components.Add(new SnapScroll());

        // The viewport is as long as the middle item, where items stop. Those beside it are seen all the same.
        var middle = manager._ScrollRect.Viewport;
        middle.Stretch();
        (middle.AnchorMin, middle.AnchorMax) = isHorizontal ? (Point.Bottom, Point.Top) : (Point.Left, Point.Right);
        middle.SizeDelta = isHorizontal ? new(pitch, 0) : new(0, pitch);
        return manager.Sized(width, height);
    }

    static ScrollListManager Build(ScrollView view, UINode row, InfiniteScroll list, ItemScrollLimited limited)
    {
        list.itemPrototype = row;
        // Only its copies are ever seen.
        row.Active = false;
        var content = new UINode("Content") { Components = { list, limited }, Children = { row } };
        if (list.direction == ScrollContent.Direction.Vertical)
        {
            row.At(Point.Top);
            (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        }
        else
        {
            row.At(Point.Left);
            (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 0), new(0, 1), new(0, 0.5f));
        }

        content.SizeDelta = Vector2.Zero;
        view.Content = content;
        view.Viewport = new UINode("Viewport") { Children = { content } };
        view.Viewport.Stretch();
        var manager = new ScrollListManager { _ScrollRect = view, _InfiniteScroll = list, _LimitedController = limited };
        var mask = new RectMask { Margin = list.direction == ScrollContent.Direction.Vertical ? new(SwellRoom, 0) : new(0, SwellRoom) };
        _ = new UINode("List")
        {
            // The image takes the touches between the rows.
            Components = { new Image { Color = Color.Clear }, mask, view, manager },
            Children = { view.Viewport },
        };
        return manager;
    }
}
