/*
 * Supplies what is particular to units in a sorted and filtered list: where they come from, which
 * pass the element filter, what number they are sorted by and how ties are broken. The overrides
 * read the Index and Filter of the list at the time they run. UnitSort lends the same order to a
 * given array through a short-lived list, and UnitFilter turns an element into its bit of the
 * filter.
 */
namespace Tomoshibi;

public sealed class UnitFilterList() : SortedFilterList<Unit, UnitSort.Type, UnitFilterType>(
    UnitSort.Type.Rarity, GameSort.OrderType.DESC, UnitFilterType.DefaultALL)
{
    /// <summary>Chooses the elements to show, and keeps the page's wishes.</summary>
    public void SetFilter(bool powerful, bool tricky, bool schemer, bool negative, bool positive, bool ten, string pageName)
    {
        // The set is rebuilt from nothing: powerful and negative alone give 1 | 8 = 9, and with no
        // flag it is None, which no unit passes.
        Filter = (powerful ? UnitFilterType.Powerful : 0)
            | (tricky ? UnitFilterType.Tricky : 0)
            | (schemer ? UnitFilterType.Schemer : 0)
            | (negative ? UnitFilterType.Negative : 0)
            | (positive ? UnitFilterType.Positive : 0)
            | (ten ? UnitFilterType.Ten : 0);
        SaveUserSetting(pageName);
    }

    protected override IEnumerable<Unit> Source => Player.units ?? [];

    protected override long IdOf(Unit unit) => unit.id;

    /// <summary>
    /// A unit without a master row is left out, whatever the filter.
    /// </summary>
    protected override bool Passes(Unit unit) => RowOf(unit) is { } row && Filter.Shows(row.battleType);

    /// <summary>
    /// Null means that the type has no key, as with Max. Favorite becomes 1 or 0, so that
    /// descending order puts favourites first.
    /// </summary>
    protected override Func<Unit, long>? Key => Index switch
    {
        UnitSort.Type.New => unit => TimeOf(unit.created_at),
        UnitSort.Type.Rarity => unit => RowOf(unit)?.rarity ?? 0,
        UnitSort.Type.Level => unit => unit.level,
        UnitSort.Type.FavoriteLevel => unit => unit.favorite_level,
        UnitSort.Type.AdditionalLevel => unit => UnitManager.GetOpenSphereBoardNum(unit),
        UnitSort.Type.Awake => unit => unit.awake_level,
        UnitSort.Type.Favorite => unit => unit.is_favorite ? 1 : 0,
        UnitSort.Type.HP => unit => UnitManager.GetTotalHP(unit, 0),
        UnitSort.Type.Attack => unit => UnitManager.GetTotalAttack(unit, 0),
        UnitSort.Type.Defense => unit => UnitManager.GetTotalDefence(unit, 0),
        UnitSort.Type.Speed => unit => UnitManager.GetTotalAgility(unit, 0),
        _ => null,
    };

    /// <summary>
    /// Breaks ties in a direction of its own, whatever Order says. By rarity, element comes next,
    /// then the higher level; otherwise the higher rarity, then element. A missing row gives null,
    /// which sorts below every value.
    /// </summary>
    protected override IEnumerable<Unit> ThenBy(IOrderedEnumerable<Unit> sorted)
    {
        if (Index != UnitSort.Type.Rarity) sorted = sorted.ThenByDescending(unit => RowOf(unit)?.rarity);
        sorted = sorted.ThenBy(unit => RowOf(unit)?.battleType);
        if (Index == UnitSort.Type.Rarity) sorted = sorted.ThenByDescending(unit => unit.level);
        return sorted.ThenBy(unit => unit.mst_id);
    }

    static MstUnit.Param? RowOf(Unit unit) => MstUnit.instance.Search(unit.mst_id);
}

/// <summary>What units can be sorted by.</summary>
public static class UnitSort
{
    /// <summary>
    /// The numbers index TypeTexts, so both must keep the same order. Max only ends the list and
    /// has no text.
    /// </summary>
    public enum Type { New, Rarity, Level, FavoriteLevel, AdditionalLevel, Awake, Favorite, HP, Attack, Defense, Speed, Max }

    /// <summary>What the sort types are called.</summary>
    public static readonly string[] TypeTexts =
    [
        "入手順", "レアリティ順", "Lv順", "貢献度Lv順", "能力解放Lv順", "覚醒Lv順", "お気に入り順", "HP順", "ATK順", "DEF順", "SPD順",
    ];

    /// <summary>Sorts units that no list of their own holds.</summary>
    public static List<Unit> Sort(Unit[] list, Type type, GameSort.OrderType order) =>
        new UnitFilterList { Index = type, Order = order }.Sorting(list);

    /// <summary>
    /// A number outside the texts, negative ones too, gives an empty text.
    /// </summary>
    public static string ToTypeText(int sort_id) => TypeTexts.ElementAtOrDefault(sort_id) ?? "";

    public static string ToTypeText(Type sort_id) => ToTypeText((int)sort_id);

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", TypeTexts, (int)type, owner, methodEnterCB);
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
    /// <summary>
    /// The sum of the six bits above; a new element must be added here too.
    /// </summary>
    DefaultALL = 63,
}

public static class UnitFilter
{
    /// <summary>The element as a member of the set; units without an element are in none.</summary>
    public static UnitFilterType ToFilterType(this UnitElementType element) =>
        element == UnitElementType.None ? UnitFilterType.None : (UnitFilterType)(1 << (int)element - 1);

    /// <summary>
    /// ToFilterType subtracts before it shifts, so element number 3 becomes 1 &lt;&lt; 2 = 4. None
    /// has no bit and fails even with DefaultALL.
    /// </summary>
    public static bool Shows(this UnitFilterType filter, UnitElementType element) =>
        (filter & element.ToFilterType()) != 0;
}
