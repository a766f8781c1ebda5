namespace Tomoshibi;

public sealed class UnitFilterList() : SortedFilterList<Unit, UnitSort.Type, UnitFilterType>(
    UnitSort.Type.Rarity, GameSort.OrderType.DESC, UnitFilterType.DefaultALL)
{
    protected override IEnumerable<Unit> Source => Player.units ?? [];

    protected override long IdOf(Unit unit) => unit.id;

    protected override bool Passes(Unit unit) => RowOf(unit) is { } row && Filter.Shows(row.battleType);

    protected override long KeyOf(Unit unit) => Index switch
    {
        UnitSort.Type.New => TimeOf(unit.created_at),
        UnitSort.Type.Rarity => RowOf(unit)?.rarity ?? 0,
        UnitSort.Type.Level => unit.level,
        UnitSort.Type.FavoriteLevel => unit.favorite_level,
        UnitSort.Type.Awake => unit.awake_level,
        UnitSort.Type.Favorite => unit.is_favorite ? 1 : 0,
        _ => 0,
    };

    protected override IEnumerable<Unit> ThenBy(IOrderedEnumerable<Unit> sorted)
    {
        if (Index != UnitSort.Type.Rarity) sorted = sorted.ThenByDescending(unit => RowOf(unit)?.rarity);
        sorted = sorted.ThenBy(unit => RowOf(unit)?.battleType);
        if (Index == UnitSort.Type.Rarity) sorted = sorted.ThenByDescending(unit => unit.level);
        return sorted.ThenBy(unit => unit.mst_id);
    }

    static MstUnit.Param? RowOf(Unit unit) => MstUnit.instance.Search(unit.mst_id);
}

public static class UnitSort
{
    public enum Type { New, Rarity, Level, FavoriteLevel, AdditionalLevel, Awake, Favorite, HP, Attack, Defense, Speed, Max }
}

/// <summary>The unit elements as a set.</summary>
[Flags]
public enum UnitFilterType
{
    None = 0,
    Powerful = 1,
    Tricky = 2,
    Schemer = 4,
    Negative = 8,
    Positive = 16,
    Ten = 32,
    DefaultALL = 63,
}

public static class UnitFilter
{
    /// <summary>The element as a member of the set; units without an element are in none.</summary>
    public static UnitFilterType ToFilterType(this UnitElementType element) =>
        element == UnitElementType.None ? UnitFilterType.None : (UnitFilterType)(1 << (int)element - 1);

    public static bool Shows(this UnitFilterType filter, UnitElementType element) => (filter & element.ToFilterType()) != 0;
}
