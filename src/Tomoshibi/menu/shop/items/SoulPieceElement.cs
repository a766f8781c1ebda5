namespace Tomoshibi;

/// <summary>A soul piece that the player holds, and the units it summons.</summary>
public sealed class SoulPieceElement(UserItem item, MstItem.Param row)
{
    public readonly int mst_item_id = row.id;
    public readonly string name = row.name;
    public readonly int amount = item.amount;
    public readonly int series_id = row.param;
}
