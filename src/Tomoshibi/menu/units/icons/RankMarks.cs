namespace Tomoshibi;

/// <summary>How far a unit has come in one of the ways to grow: a mark for each rank.</summary>
public abstract class RankMarks : Component
{
    const float Pitch = 24;

    public Node[] _Marks = [];

    public void SetIcon(int rank)
    {
        for (var i = 0; i < _Marks.Length; i++) _Marks[i].Active = i < rank;
    }

    /// <param name="isRow">Side by side instead of one below the other.</param>
    protected static T Build<T>(string picture, int ranks, bool isRow, float size = 36, Color? tint = null) where T : RankMarks, new()
    {
        var marks = Enumerable.Range(0, ranks).Select(rank =>
        {
            var mark = Theme.Picture(picture, tint).Sized(size, size);
            return isRow ? mark.At(Point.Left, rank * Pitch) : mark.At(Point.Top, 0, -rank * Pitch);
        }).ToArray();
        return new UINode(picture).Add(new T { _Marks = [.. marks.Select(static mark => mark.Node)] })
            .Sized(isRow ? size + (ranks - 1) * Pitch : size, size).With(marks);
    }
}
