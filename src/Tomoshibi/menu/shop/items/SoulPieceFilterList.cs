/*
 * Tells the generic sorted list which soul pieces to show and how to order them. Source supplies
 * the pieces held, Passes drops those that don't fit the filter, Key gives the main sort value and
 * ThenBy settles ties. SoulPieceSort holds the sort types with their texts and opens the list to
 * choose from.
 */
namespace Tomoshibi;

/// <summary>The soul pieces of units that the player owns, filtered by the unit's element.</summary>
public sealed class SoulPieceFilterList() : SortedFilterList<UserItem, SoulPieceSort.Type, UnitFilterType>(
    SoulPieceSort.Type.Rarity, GameSort.OrderType.ASC, UnitFilterType.DefaultALL)
{
    protected override IEnumerable<UserItem> Source => ItemManager.GetMySoulPieces();

    protected override long IdOf(UserItem item) => item.id;

    /// <summary>
    /// A piece without an owned unit is dropped whatever the filter says. Otherwise the element of
    /// the least evolved owned unit of its series decides.
    /// </summary>
    protected override bool Passes(UserItem item) =>
        ItemManager.GetUnitBySoulPiece(item) is { } unit && Filter.Shows(UnitManager.GetElementType(unit.mst_id));

    protected override Func<UserItem, long>? Key => Index switch
    {
        SoulPieceSort.Type.Rarity => item => RowOf(item)?.rarity ?? 0,
        SoulPieceSort.Type.Amount => item => item.amount,
        _ => null,
    };

    /// <summary>
    /// When sorting by amount, ties follow the chosen direction: of two stacks of 20, the rarer
    /// comes last in ascending order and first in descending. When sorting by rarity, ties go by
    /// ascending id in either direction.
    /// </summary>
    protected override IEnumerable<UserItem> ThenBy(IOrderedEnumerable<UserItem> sorted)
    {
        if (Index != SoulPieceSort.Type.Amount) return sorted.ThenBy(item => item.mst_item_id);

        return Order == GameSort.OrderType.ASC
            ? sorted.ThenBy(item => RowOf(item)?.rarity).ThenBy(item => item.mst_item_id)
            : sorted.ThenByDescending(item => RowOf(item)?.rarity).ThenByDescending(item => item.mst_item_id);
    }

    static MstItem.Param? RowOf(UserItem item) => MstItem.instance.Search(item.mst_item_id);
}

/// <summary>What soul pieces can be sorted by.</summary>
public static class SoulPieceSort
{
    public enum Type { Rarity, Amount, Max }

    /// <summary>
    /// Indexed by the value of Type, so both must keep the same order. Max has no entry and gets an
    /// empty text.
    /// </summary>
    static readonly string[] s_typeTexts = ["レアリティ順", "所持数"];

    public static string ToTypeText(Type type) => s_typeTexts.ElementAtOrDefault((int)type) ?? "";

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", s_typeTexts, (int)type, owner, methodEnterCB);
}
