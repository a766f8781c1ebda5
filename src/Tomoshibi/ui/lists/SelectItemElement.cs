namespace Tomoshibi;

/// <summary>The item chosen in a list, by its place and its ids.</summary>
public sealed class SelectItemElement
{
    public int index = -1;
    public long id;
    public int mst_id;

    /// <summary>The player owns what is chosen.</summary>
    public bool IsMaterialized => id > 0 && mst_id > 0;

    public void Set(int index, UserItem item) => Set(index, item.id, item.mst_item_id);

    public void Set(int index, long item_id, int mst_id) => (this.index, id, this.mst_id) = (index, item_id, mst_id);
}
