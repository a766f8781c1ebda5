/*
 * Shows the item chosen in the list and sets the state of its two buttons. ItemListMenuView calls
 * SetData on a tap and after every rebuild of the list, or Clear when the list is empty, and reads
 * UserItem back when selling. ItemListTemplate fills the fields.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The chosen item: what it is, what it sells for, and whom it can summon.</summary>
public sealed class ItemDetailInfo : Component
{
    public CommonIcon _ItemIcon = null!;
    public Text _Name = null!;
    public Text _Info = null!;
    public Node _SellHeading = null!;
    public ItemPriceLabel _SellPrice1 = null!;
    public ItemPriceLabel _SellPrice2 = null!;
    public ButtonSA _SellButton = null!;
    public ButtonSA _SummonsButton = null!;
    public Text _SummonsText = null!;

    public RewardData? UserItem { get; private set; }

    /// <summary>Nothing is chosen.</summary>
    public void Clear()
    {
        UserItem = null;
        // The buttons lie outside this component's node, so hiding the node alone would leave them
        // on screen.
        Node.Active = _SellButton.Node.Active = _SummonsButton.Node.Active = false;
    }

    public void SetData(RewardData item)
    {
        UserItem = item;
        Node.Active = _SellButton.Node.Active = true;
        _ItemIcon.SetItemData(item, 0);
        // The id must have a row in MstItem; there is no fallback.
        var row = MstItem.instance.Search(item.mst_id)!;
        var isSoulPiece = row.subType == ItemSubType.SoulPiece;
        _Name.Value = row.name;
        _Info.Value = row.text;
        ShowPrice(ItemManager.GetSalePrice(item));

        // Who is with the player already is not summoned again.
        var isNew = isSoulPiece && UnitManager.GetUnitFromSeriesID(row.param) is null;
        var isPossible = ItemListMenuView.CanSummon(item.mst_id);
        // With 30 pieces needed and 12 held, 18 are missing. CanSummon reads a cached list, which
        // UpdateList renews before it calls SetData.
        var missing = isNew && !isPossible ? UnitManager.GetUnitRequiredSoulpiece(item.mst_id) - item.amount : 0;
        _SummonsText.Value = missing > 0 ? $"あと{missing}個で召喚可能" : "";
        // With too few pieces the button stays visible but can't be pressed. It is hidden for
        // common items and for units already with the player.
        _SummonsButton.Node.Active = isNew;
        _SummonsButton.Interactable = isPossible;
        _SummonsButton.Label!.Value = isPossible ? "召喚可能" : "未召喚";
    }

    void ShowPrice(PriceElement price)
    {
        // Both lines are hidden first, so that the previous item's price can't linger.
        _SellPrice1.Node.Active = _SellPrice2.Node.Active = false;
        if (price.gold > 0) _SellPrice1.Set("雲嶺ポイント", $"{price.gold}");
        if (price.Items is [var line, ..]) _SellPrice2.SetItem(line);
        // An item that brings neither gold nor other items can't be sold, and loses its price
        // heading.
        _SellHeading.Active = _SellButton.Interactable = price is not { gold: 0, Items: [] };
        _SellButton.Label!.Value = _SellButton.Interactable ? "売却" : "売却不可";
    }
}
