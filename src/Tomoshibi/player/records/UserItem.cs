namespace Tomoshibi;

/// <summary>The stack of one item that the player holds; there is one a master item.</summary>
public sealed class UserItem : IdRecord<UserItem>
{
    public int mst_item_id;
    public int amount;
    public int max;
}
