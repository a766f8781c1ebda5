namespace Tomoshibi;

/// <summary>Puts as many icons into each row of a list as the window has room for. It lies beside the list's other parts.</summary>
public sealed class IconRows : Component
{
    /// <summary>What the widest window, 1600 units, has more than the one that pages are laid out for.</summary>
    const float MoreRoom = 320;

    /// <summary>The cells of a row. Narrow windows don't show all.</summary>
    public int _Most;

    /// <summary>The room that an icon needs.</summary>
    public float _Pitch;

    int _icons;
    int _columns;

    /// <summary>How many stand in a row.</summary>
    public int Columns => Math.Clamp((int)(UINode.Size.X / _Pitch), 1, _Most);

    /// <summary>The cells that a row needs to fill the widest window.</summary>
    /// <param name="columns">Those seen in the narrowest.</param>
    public static int Most(int columns, float pitch) => columns + (int)(MoreRoom / pitch);

    /// <summary>Has the list filled again. It stays where it is.</summary>
    public void Show(int icons)
    {
        (_icons, _columns) = (icons, Columns);
        var list = Node.Get<ItemScrollLimited>()!;
        list.RefreshAll((icons + _columns - 1) / _columns, list.Scrolled);
    }

    /// <summary>Spreads the cells of a row evenly.</summary>
    /// <returns>The index that each shows, or -1.</returns>
    public int Place(Component cell, int column, int row)
    {
        cell.UINode.Anchor = new((column + 0.5f) / Columns, 0.5f);
        return row < 0 || column >= Columns ? -1 : row * Columns + column;
    }

    /// <param name="most">The cells of each row.</param>
    public static IconRows Of(ScrollListManager list, int most, float pitch) => list._LimitedController.Node.Add(new IconRows { _Most = most, _Pitch = pitch });

    /// <summary>Lets a list at the left grow with the window. What lies beside it keeps its width.</summary>
    public static void Grow(ScrollListManager list)
    {
        var (place, row) = (list.UINode, (UINode)list._InfiniteScroll.itemPrototype!);
        var right = Canvas.DesignWidth - place.OffsetMax.X;
        place.AnchorMax = new(1, 1);
        place.OffsetMax = place.OffsetMax with { X = -right };
        (row.AnchorMin, row.AnchorMax, row.SizeDelta) = (new(0, 1), new(1, 1), row.SizeDelta with { X = 0 });
    }

    protected override void OnRectChanged()
    {
        if (_columns > 0 && _columns != Columns) Show(_icons);
    }
}
