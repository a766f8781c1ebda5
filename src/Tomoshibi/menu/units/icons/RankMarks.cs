namespace Tomoshibi;

/// <summary>How far a unit has come in one of the ways to grow: a mark for each rank, one below the other.</summary>
public abstract class RankMarks : Component
{
    const float MarkSize = 36;
    const float Pitch = 24;

    public Node[] _Marks = [];

    public void SetIcon(int rank)
    {
        for (var i = 0; i < _Marks.Length; i++) _Marks[i].Active = i < rank;
    }

    protected static T Build<T>(string picture, int ranks) where T : RankMarks, new()
    {
        var marks = Enumerable.Range(0, ranks).Select(rank => Theme.Picture(picture).Sized(MarkSize, MarkSize).At(Point.Top, 0, -rank * Pitch)).ToArray();
        return new UINode(picture).Add(new T { _Marks = [.. marks.Select(static mark => mark.Node)] }).Sized(MarkSize, MarkSize).With(marks);
    }
}
