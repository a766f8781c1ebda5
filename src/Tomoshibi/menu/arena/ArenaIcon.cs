namespace Tomoshibi;

/// <summary>The emblem of the grade that a number of arena points has reached.</summary>
public sealed class ArenaIcon : Component
{
    const int Grades = 8;

    /// <summary>One for each grade, the lowest first.</summary>
    public Node[] _Icons = [];

    public static ArenaIcon Build(float size)
    {
        var emblems = Enumerable.Range(1, Grades).Select(grade => Theme.Picture($"ArenaGrade{grade}").Sized(size, size).At(Point.Center)).ToArray();
        // The arena's page is there before its points are known.
        foreach (var emblem in emblems) emblem.Node.Active = false;
        var icon = new ArenaIcon { _Icons = Array.ConvertAll(emblems, static emblem => emblem.Node) };
        return new UINode("Grade").Add(icon).Sized(size, size).With(emblems);
    }

    public void SetIcon(int arena_point)
    {
        Log.Info($"SetIcon arena_point:{arena_point}");
        var grade = MstArenaRankList.Of(arena_point);
        if (grade is null) Log.Error("アリーナポイントに対応したマスターデータが見つかりませんでした");
        else if (grade.id < 1 || grade.id > _Icons.Length) Log.Error($"アリーナポイントに対応したIDがおかしいです id:{grade.id}");
        for (var i = 0; i < _Icons.Length; i++) _Icons[i].Active = i + 1 == grade?.id;
    }
}
