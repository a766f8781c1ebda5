/*
 * Lets the player pick how many pieces of one stack to sell and previews the proceeds. Open
 * creates the dialog, hands it the stack and then registers the owner's handler. From there the
 * slider drives the display: OnValueChanged reads the chosen amount back from it and rewrites the
 * question, the counts before and after, and the price lines. The sell button only passes the
 * amount to the handler and closes, so the selling itself is up to the owner.
 */
namespace Tomoshibi;

/// <summary>How many of an item to sell, and what that brings.</summary>
public sealed class ItemSaleDialog : DialogBase
{
    const string PrefabName = "PrefabItemSaleDialog";

    public CommonIcon _ItemIcon = null!;
    public Text _ItemName = null!;
    public Text _SaleConf = null!;
    public Text _BeforePossession = null!;
    public Text _AfterPossession = null!;
    public AmountSlider _SliderSaleAmount = null!;
    public ItemPriceLabel _SellPrice1 = null!;
    public ItemPriceLabel _SellPrice2 = null!;

    RewardData _Item = null!;

    /// <param name="item">The whole stack.</param>
    /// <param name="methodSaleCB">The owner's handler that sells as many as it is told.</param>
    public static void Open(RewardData item, Node owner, string methodSaleCB)
    {
        if (Open<ItemSaleDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.Initialize(item);
        dialog.SetCallBack(owner, methodSaleCB, "");
    }

    /// <summary>
    /// The argument is ignored, as the slider's own Amount is what counts. With 10 pieces held, 3
    /// chosen and a price of 50 gold each, this shows 10, then 7, and 150 gold.
    /// </summary>
    public void OnValueChanged(float _)
    {
        var amount = _SliderSaleAmount.Amount;
        _SaleConf.Value = $"{_ItemName.Value}×{amount}を売却しますか？";
        _BeforePossession.Value = $"{_Item.amount}";
        _AfterPossession.Value = $"{_Item.amount - amount}";
        var price = ItemManager.GetSalePrice(_Item);
        // The price is for one piece, so each line multiplies it by the amount. A line that has
        // nothing to show is never set and so stays hidden, as it was built.
        if (price.gold > 0) _SellPrice1.SetGold(price.gold, amount);
        if (price.Items is [var line, ..]) _SellPrice2.SetItem(line, amount);
    }

    public void OnButton_SaleItem()
    {
        // A second press while the dialog is closing would otherwise send the amount to the owner
        // again.
        if (IsClosing) return;

        SendMessageEnterCallback(_SliderSaleAmount.Amount);
        OnButton_Close();
    }

    void Initialize(RewardData item)
    {
        _Item = item;
        _ItemIcon.LoadItemIcon(item.mst_id);
        _ItemName.Value = ItemManager.GetName(item.mst_id) ?? "";
        // The slider comes last because OnValueChanged reads both _Item and the name text, which
        // must be in place before it reports an amount.
        _SliderSaleAmount.Init(item.amount);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ItemSaleDialog
        {
            _ItemIcon = IconTemplate.Common(104).At(Point.TopLeft, 56, -56),
            _ItemName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(460, 36).At(Point.TopLeft, 184, -60),
            _SaleConf = Theme.Label("").Sized(600, 32).At(Point.Bottom, 0, 112),
            _BeforePossession = Number().At(Point.TopLeft, 236, -120),
            _AfterPossession = Number().At(Point.TopLeft, 326, -120),
            _SellPrice1 = ItemPriceLabel.Build(360, onPaper: true).At(Point.Bottom, 0, 186),
            _SellPrice2 = ItemPriceLabel.Build(360, onPaper: true).At(Point.Bottom, 0, 154),
        };
        dialog._ItemName.Bold = true;
        // Built only after the initializer, because its handler is a method of the dialog and
        // needs the finished instance.
        dialog._SliderSaleAmount = AmountSlider.Build(dialog.OnValueChanged).At(Point.Top, 0, -184);
        DialogTemplate.Title(out var plate).Value = "売却";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            720, 520, plate, dialog._ItemIcon, dialog._ItemName,
            Theme.Label("所持", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(60, 30).At(Point.TopLeft, 184, -120),
            dialog._BeforePossession, Theme.Picture("IconNext", Theme.FaintInk).Sized(18, 18).At(Point.TopLeft, 296, -126), dialog._AfterPossession,
            dialog._SliderSaleAmount, dialog._SellPrice1, dialog._SellPrice2, dialog._SaleConf,
            Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(),
            Theme.Button("売却", dialog.OnButton_SaleItem).At(Point.Bottom, 130, 34)));
    }

    static Text Number() => Theme.Label("", alignment: Alignment.Left).Sized(80, 30);
}
