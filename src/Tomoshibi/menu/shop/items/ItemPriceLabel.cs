namespace Tomoshibi;

/// <summary>One line of what a sale brings in. It is hidden until there is something to say.</summary>
public sealed class ItemPriceLabel : Component
{
    public Text _ItemName = null!;
    public Text _Price = null!;

    public void Set(string? item_name, string price)
    {
        (_ItemName.Value, _Price.Value) = (item_name ?? "", price);
        Node.Active = true;
    }

    public void SetGold(int unitPrice, int amount = 1) => Set("雲嶺ポイント", $"{(long)unitPrice * amount:N0}");

    public void SetItem(string? name, int amount) => Set(name, $"{amount}個");

    public void SetItem(PriceElement.Item item, int amount = 1) => SetItem(item.Name, item.Amount * amount);

    /// <summary>Writes a whole price into four lines: gold, then copper, silver and gold coins.</summary>
    public static void ShowAll(ItemPriceLabel[] labels, PriceElement price)
    {
        labels[0].SetGold(price.gold);
        for (var coin = MstItemID.BronzeCoin; coin <= MstItemID.GoldCoin; coin++)
            labels[1 + coin - MstItemID.BronzeCoin].SetItem(price.Items.Find(line => line.MstItemID == (int)coin) ?? new((int)coin, 0));
    }

    public static ItemPriceLabel Build(float width, bool onPaper)
    {
        var name = Theme.Label("", Theme.ButtonText, onPaper ? Theme.FaintInk : Theme.Moonlight, Alignment.Left).Filling();
        var price = Theme.Label("", Theme.NormalText, onPaper ? Theme.Ink : Theme.Cream, Alignment.Right).Filling();
        price.Bold = true;
        var label = new UINode("Price").Add(new ItemPriceLabel { _ItemName = name, _Price = price }).Sized(width, 30).With(name, price);
        label.Node.Active = false;
        return label;
    }
}
