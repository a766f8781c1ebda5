/*
 * Feeds the player's weapons and costume pieces, turned into EquipmentCommon entries, to the
 * general sorted list. The base class takes its entries from Source and its rules from Passes, Key
 * and ThenBy. EquipmentSort holds the sort types with their texts and opens the dialog to choose
 * one.
 */
namespace Tomoshibi;

/// <summary>Weapons and costume pieces in one list.</summary>
public sealed class EquipmentFilterList() : SortedFilterList<EquipmentCommon, EquipmentSort.Type, EquipmentFilterType>(
    EquipmentSort.Type.New, GameSort.OrderType.ASC, EquipmentFilterType.DefaultALL)
{
    /// <summary>
    /// Makes new entries at every read, so changes to an entry do not reach the player's record. A
    /// player without equipment gives an empty list.
    /// </summary>
    protected override IEnumerable<EquipmentCommon> Source => ToCommon(Player.equipments?.weapons, Player.equipments?.cloths);

    public List<EquipmentCommon> Sorting(IEnumerable<Weapon>? weapons, IEnumerable<Cloth>? cloths) => Sorting(ToCommon(weapons, cloths));

    /// <summary>Shows other kinds from now on, also the next time that the page is opened.</summary>
    public void SetFilter(EquipmentFilterType filter, string pageName)
    {
        // Set before saving, as SaveUserSetting is told only the page's name and not the filter.
        Filter = filter;
        SaveUserSetting(pageName);
    }

    protected override long IdOf(EquipmentCommon equipment) => equipment.id;

    /// <summary>
    /// One shared bit is enough: a filter of 5 (Weapon and Cloth) lets Cloth through, as 5 &amp; 4
    /// is 4, but not Accessory, as 5 &amp; 8 is 0. An entry still at None fails even with
    /// DefaultALL.
    /// </summary>
    protected override bool Passes(EquipmentCommon equipment) => (Filter & equipment.filterType) != 0;

    /// <summary>
    /// Max and undefined values have no key and give null.
    /// </summary>
    protected override Func<EquipmentCommon, long>? Key => Index switch
    {
        EquipmentSort.Type.New => equipment => TimeOf(equipment.created_at),
        EquipmentSort.Type.Rarity => equipment => equipment.rarity,
        EquipmentSort.Type.Type => equipment => (long)equipment.commonType,
        EquipmentSort.Type.Level => equipment => equipment.level,
        EquipmentSort.Type.Attack => equipment => equipment.base_attack,
        EquipmentSort.Type.Def => equipment => equipment.base_defence,
        EquipmentSort.Type.MDef => equipment => equipment.base_mdef,
        _ => null,
    };

    /// <summary>
    /// Orders entries whose main key is equal, leaving out the key already used. Sorting by attack
    /// goes on with rarity, kind and mst_id; sorting by rarity goes on with kind, level and mst_id.
    /// Rarity and level run from high to low here, kind and mst_id from low to high.
    /// </summary>
    protected override IEnumerable<EquipmentCommon> ThenBy(IOrderedEnumerable<EquipmentCommon> sorted)
    {
        if (Index != EquipmentSort.Type.Rarity) sorted = sorted.ThenByDescending(equipment => equipment.rarity);
        if (Index != EquipmentSort.Type.Type) sorted = sorted.ThenBy(equipment => equipment.commonType);
        if (Index is EquipmentSort.Type.Rarity or EquipmentSort.Type.Type) sorted = sorted.ThenByDescending(equipment => equipment.level);
        return sorted.ThenBy(equipment => equipment.mst_id);
    }

    static IEnumerable<EquipmentCommon> ToCommon(IEnumerable<Weapon>? weapons, IEnumerable<Cloth>? cloths) =>
        [
            .. (weapons ?? []).Select(weapon => new EquipmentCommon().Set(weapon)),
            .. (cloths ?? []).Select(cloth => new EquipmentCommon().Set(cloth)),
        ];
}

/// <summary>What weapons and clothes can be sorted by.</summary>
public static class EquipmentSort
{
    /// <summary>
    /// The values are indexes into TypeTexts, so both must keep the same order. Max stands at 7,
    /// one past the last text, and ToTypeText returns an empty text for it.
    /// </summary>
    public enum Type { New, Rarity, Type, Level, Attack, Def, MDef, Max }

    /// <summary>What the sort types are called.</summary>
    public static readonly string[] TypeTexts = ["入手順", "レアリティ順", "装備種別順", "レベル順", "攻撃力順", "物理防御力順", "魔法防御力順"];

    public static string ToTypeText(Type sort_id) => TypeTexts.ElementAtOrDefault((int)sort_id) ?? "";

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", TypeTexts, (int)type, owner, methodEnterCB);
}
