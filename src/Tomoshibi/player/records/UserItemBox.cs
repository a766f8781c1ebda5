namespace Tomoshibi;

/// <summary>An item box of the exchange shop, opened day by day.</summary>
public sealed class UserItemBox : WireRecord
{
    public int mst_itembox_list_id;
    public string? start_at;
    public string? end_at;
    public int openable;
    public string? last_received_at;
    public UserItemBoxItem[]? item_list;
}

public sealed class UserItemBoxItem : IdRecord<UserItemBoxItem>
{
    public int mst_itembox_item_id;
    public int day;
    public int type;
    public int mst_id;
    public int amount;
    public int is_received;
    public string? received_at;
}
