namespace Tomoshibi;

/// <summary>Reads an experience curve: the level rows of one type, in ascending order.</summary>
static class LevelCurve
{
    public static TRow? AtLevel<TRow>(this List<TRow> curve, int level) where TRow : LevelRow<TRow>, new() =>
        curve.Find(row => row.level == level);

    /// <summary>What a level takes, up to the next; 0 when either has no row.</summary>
    public static int SpanOf<TRow>(this List<TRow> curve, int level) where TRow : LevelRow<TRow>, new() =>
        curve.AtLevel(level) is { } own && curve.AtLevel(level + 1) is { } next ? next.exp - own.exp : 0;

    /// <summary>The same for a gauge up to <paramref name="top"/>; 1 without a curve, since the gauge divides by it.</summary>
    public static int GaugeSpanOf<TRow>(this List<TRow> curve, int level, int top) where TRow : LevelRow<TRow>, new() =>
        curve.Count == 0 ? 1 : level < top ? curve.SpanOf(level) : 0;

    /// <summary>What of a total was gained within the level that it stands at; 0 from the last level on.</summary>
    public static int GainedOf<TRow>(this List<TRow> curve, int total) where TRow : LevelRow<TRow>, new()
    {
        var next = curve.FindIndex(row => row.exp > total);
        return next > 0 ? total - curve[next - 1].exp : 0;
    }

    /// <summary>Where a total stands, at most at <paramref name="cap"/>; all zeros below the first level.</summary>
    public static ExpData StandOf<TRow>(this List<TRow> curve, int total, int cap) where TRow : LevelRow<TRow>, new()
    {
        if (total >= curve.AtLevel(cap)?.exp) return new() { Level = cap, MaxLevel = cap };

        var next = curve.FindIndex(row => row.exp > total);
        if (next < 1) return new();

        var (own, above) = (curve[next - 1], curve[next]);
        return new() { Level = own.level, MaxLevel = cap, RestExp = total - own.exp, NextExp = above.exp - total };
    }

    /// <summary>The level to which a total lifts from another one, at most <paramref name="cap"/>.</summary>
    public static int LevelAfter<TRow>(this List<TRow> curve, int level, int total, int cap)
        where TRow : LevelRow<TRow>, new()
    {
        while (level < cap && total >= curve.AtLevel(level + 1)?.exp) level++;
        return level;
    }
}
