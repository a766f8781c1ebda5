/*
 * Tells the sorted and filtered list which of the player's items to take and how to order them.
 * ItemListMenuView sets Filter, Index and Order, then calls Filtering and Sorting. Kind, sort id
 * and the like come from the item's row in MstItem.
 */
namespace Tomoshibi;

public sealed class ItemFilterList() : SortedFilterList<UserItem, ItemSort.Type, ItemFilterType>(
    ItemSort.Type.Subtype, GameSort.OrderType.ASC, ItemFilterType.DefaultALL)
{
    protected override IEnumerable<UserItem> Source => Player.Items ?? [];

    protected override long IdOf(UserItem item) => item.id;

    protected override bool Passes(UserItem item)
    {
        // An item without a master row is never listed.
        if (RowOf(item) is not { } row) return false;
        if (Filter.HasFlag(ItemFilterType.InPossession) && item.amount <= 0) return false;

        // The filter must name the item's own kind: with InPossession and SoulPiece (4 + 2 = 6),
        // common items drop out.
        return Filter.HasFlag(row.subType == ItemSubType.SoulPiece ? ItemFilterType.SoulPiece : ItemFilterType.CommonItem);
    }

    protected override Func<UserItem, long>? Key => Index switch
    {
        ItemSort.Type.Subtype => item => (long?)RowOf(item)?.subType ?? 0,
        ItemSort.Type.ID => item => item.mst_item_id,
        ItemSort.Type.SortID => item => RowOf(item)?.sortId ?? 0,
        ItemSort.Type.Max => item => item.amount,
        _ => null,
    };

    /// <summary>
    /// Breaks ties by the item's number, so that equal keys give a steady order.
    /// </summary>
    protected override IEnumerable<UserItem> ThenBy(IOrderedEnumerable<UserItem> sorted) =>
        sorted.ThenBy(item => item.mst_item_id);

    static MstItem.Param? RowOf(UserItem item) => MstItem.instance.Search(item.mst_item_id);
}

/// <summary>What items can be sorted by.</summary>
public static class ItemSort
{
    /// <summary>What the list is sorted by; <see cref="Max"/> sorts by the amount held.</summary>
    public enum Type { Subtype, ID, SortID, Max }
}

[Flags]
public enum ItemFilterType
{
    None = 0,
    CommonItem = 1,
    SoulPiece = 2,
    InPossession = 4,
    DefaultALL = 7,
}
