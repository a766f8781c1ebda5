/*
 * Chooses and orders the player's memoria cards for a list, starting with all classes, by rarity,
 * descending. SortedFilterList holds the chosen Index and Filter; the overrides here supply the
 * cards, the test, the main sort key and the tie breaks. Most of these look up the card's master
 * row through RowOf, which may find none. MemoriaSort names the sort types for the player.
 */
namespace Tomoshibi;

public sealed class MemoriaFilterList() : SortedFilterList<Memorial, MemoriaSort.Type, MemoriaFilterType>(
    MemoriaSort.Type.Rarity, GameSort.OrderType.DESC, MemoriaFilterType.DefaultALL)
{
    protected override IEnumerable<Memorial> Source => Player.memorias ?? [];

    protected override long IdOf(Memorial memoria) => memoria.id;

    /// <summary>
    /// Class n is bit n - 1: value 3 shifts by 2 and tests flag 4. A card without a row or class is
    /// left out; value 0 would shift by -1.
    /// </summary>
    protected override bool Passes(Memorial memoria) =>
        RowOf(memoria) is { equipmentType: > EquipmentType.None } row && ((int)Filter >> (int)row.equipmentType - 1 & 1) != 0;

    protected override Func<Memorial, long>? Key => Index switch
    {
        MemoriaSort.Type.New => memoria => TimeOf(memoria.created_at),
        MemoriaSort.Type.Rarity => memoria => RowOf(memoria)?.rarity ?? 0,
        MemoriaSort.Type.Level => memoria => memoria.level,
        MemoriaSort.Type.HP => memoria => MemoriaManager.GetTotalHP(memoria),
        MemoriaSort.Type.Attack => memoria => MemoriaManager.GetTotalAttack(memoria),
        MemoriaSort.Type.Defense => memoria => MemoriaManager.GetTotalDefense(memoria),
        _ => null,
    };

    protected override IEnumerable<Memorial> ThenBy(IOrderedEnumerable<Memorial> sorted)
    {
        // Rarity is skipped when it is already the main key. Sorting by level breaks ties by
        // rarity, class and mst_id; sorting by rarity uses class, level and mst_id.
        if (Index != MemoriaSort.Type.Rarity) sorted = sorted.ThenByDescending(memoria => RowOf(memoria)?.rarity);
        sorted = sorted.ThenBy(memoria => RowOf(memoria)?.equipmentType);
        if (Index == MemoriaSort.Type.Rarity) sorted = sorted.ThenByDescending(memoria => memoria.level);
        return sorted.ThenBy(memoria => memoria.mst_id);
    }

    static MstEquipment.Param? RowOf(Memorial memoria) => MstEquipment.instance.Search(memoria.mst_id);
}

/// <summary>What memoria cards can be sorted by.</summary>
public static class MemoriaSort
{
    public enum Type { New, Rarity, Level, HP, Attack, Defense, Max }

    /// <summary>
    /// In the order of Type, whose values index this array; Max has no text and gives an empty one.
    /// </summary>
    static readonly string[] s_typeTexts = ["入手順", "レアリティ順", "Lv順", "HP順", "ATK順", "DEF順"];

    public static string ToTypeText(Type type) => s_typeTexts.ElementAtOrDefault((int)type) ?? "";

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", s_typeTexts, (int)type, owner, methodEnterCB);
}

/// <summary>The classes of memoria cards (<see cref="EquipmentType"/>) as a set.</summary>
[Flags]
public enum MemoriaFilterType
{
    None = 0,
    Attacker = 1,
    Defender = 2,
    Supporter = 4,
    StrengthOnly = 8,
    EvolveOnly = 16,
    /// <summary>
    /// The sum of the five flags; a new class needs its bit added here to be shown by default.
    /// </summary>
    DefaultALL = 31,

    /// <summary>Both kinds of material, which one switch shows and hides.</summary>
    Material = StrengthOnly | EvolveOnly,
}
