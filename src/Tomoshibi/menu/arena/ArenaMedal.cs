namespace Tomoshibi;

/// <summary>The medal for one of the first places of the arena's ranking.</summary>
public sealed class ArenaMedal : Component
{
    /// <summary>The place whose medal is for all who come after the third.</summary>
    public const int Others = 4;

    /// <summary>The first place's comes first.</summary>
    public Node[] _RankIcons = [];

    public static ArenaMedal Build(float size)
    {
        var medals = Enumerable.Range(1, Others).Select(place => Theme.Picture($"ArenaMedal{place}").Sized(size, size).At(Point.Center)).ToArray();
        var medal = new ArenaMedal { _RankIcons = Array.ConvertAll(medals, static picture => picture.Node) };
        return new UINode("Medal").Add(medal).Sized(size, size).With(medals);
    }

    /// <param name="place">From 1; any other shows nothing.</param>
    public void SetIcon(int place)
    {
        for (var i = 0; i < _RankIcons.Length; i++) _RankIcons[i].Active = i + 1 == place;
    }
}
