namespace Tomoshibi;

/// <summary>What a sale brings in.</summary>
public sealed class PriceElement
{
    public int gold;

    public List<Item> Items { get; } = [];

    /// <summary>Each item has one line, however often it comes.</summary>
    public void AddItem(Item item)
    {
        if (Items.Find(line => line.MstItemID == item.MstItemID) is { } line) line.Amount += item.Amount;
        else Items.Add(item);
    }

    public sealed class Item(int mstItemId, int amount)
    {
        public int MstItemID { get; } = mstItemId;
        public int Amount { get; set; } = amount;
        public string? Name => ItemManager.GetName(MstItemID);
    }
}
