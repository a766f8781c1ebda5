namespace Tomoshibi.Engine;

/// <summary>Children in cells of one size, row by row from the top left.</summary>
public sealed class GridLayout : LayoutGroup
{
    [Saved] Vector2 _cellSize = new(100);
    [Saved] Vector2 _spacing;
    [Saved] int _columns;
    [Saved] int _rows;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => Set(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => Set(ref _spacing, value);
    }

    /// <summary>The fixed number of columns; 0 takes as many as fit.</summary>
    public int Columns
    {
        get => _columns;
        set => Set(ref _columns, value);
    }

    /// <summary>The fixed number of rows, when the columns are free; 0 takes as many as are needed.</summary>
    public int Rows
    {
        get => _rows;
        set => Set(ref _rows, value);
    }

    public override LayoutSize Measure(Axis axis)
    {
        var count = CollectChildren().Count;
        var isFree = axis == Axis.X && Columns == 0 && Rows == 0;
        // Without fixed columns, one cell is the least width, as the others wrap, and a square the best.
        var columns = isFree ? (int)MathF.Ceiling(MathF.Sqrt(count)) : CountColumns(count);
        var cells = axis == Axis.X ? columns : (count + columns - 1) / columns;
        var fewest = isFree ? Math.Min(1, cells) : cells;
        return new(LengthOf(fewest, axis) + Padding.Size[(int)axis], LengthOf(cells, axis) + Padding.Size[(int)axis], 0);
    }

    public override void Arrange(Axis axis)
    {
        var children = CollectChildren();
        var columns = CountColumns(children.Count);
        var cells = axis == Axis.X ? Math.Min(columns, children.Count) : (children.Count + columns - 1) / columns;
        var spare = UINode.Size[(int)axis] - Padding.Size[(int)axis] - LengthOf(cells, axis);
        var start = (axis == Axis.X ? Padding.Left : Padding.Top) + spare * ChildAlignment.Share(axis);
        var step = CellSize[(int)axis] + Spacing[(int)axis];
        for (var i = 0; i < children.Count; i++)
        {
            var cell = axis == Axis.X ? i % columns : i / columns;
            Place(children[i], axis, start + cell * step, CellSize[(int)axis]);
        }
    }

    int CountColumns(int count)
    {
        if (Columns > 0) return Columns;
        if (Rows > 0) return Math.Max(1, (count + Rows - 1) / Rows);

        var room = UINode.Size.X - Padding.Size.X;
        var fitting = (int)MathF.Floor((room + Spacing.X + 0.001f) / (CellSize.X + Spacing.X));
        return Math.Max(1, fitting);
    }

    float LengthOf(int cells, Axis axis) =>
        cells * CellSize[(int)axis] + Math.Max(0, cells - 1) * Spacing[(int)axis];
}
