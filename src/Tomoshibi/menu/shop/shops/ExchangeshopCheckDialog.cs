/*
 * Asks how many of one offer to buy and shows the price against what the player holds. Open fills
 * the registered dialog through SetItemData and then hands over the callback. Each move of the
 * slider runs OnValueChanged, which works out the total and decides whether the buy button can be
 * pressed. The yes button closes with the slider's number, the no button without one.
 */
using Tomoshibi.Game.Scene;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>How many of an offer to buy, and what that costs.</summary>
public sealed class ExchangeshopCheckDialog : GeneralDialogBase<ExchangeshopCheckDialog>
{
    const string PrefabName = "PrefabExchangeshopCheckDialog";
    const float IconSize = 72;

    public EasyShopParam _ShopParam = null!;
    public AmountSlider _SliderPurchaseAmount = null!;
    public Node _PackItemListArea = null!;
    public RewardIcon _DummyRewardItem = null!;
    public Text _TextLabel = null!;
    public Text _TextHavingLabel = null!;
    public Text _TextHavingAmount = null!;
    public Text _TextRequireAmount = null!;
    public ButtonSA _BuyButton = null!;

    ShopItemshop _ShopItem = null!;
    MstItemshopList.Param _MstShop = null!;

    /// <param name="onBuy">Gets the number when the player agrees.</param>
    public static void Open(ShopItemshop item, Action<int> onBuy)
    {
        // Nothing is filled in and onBuy is not set if the dialog can't be opened or isn't
        // registered.
        if (!Open(PrefabName, PrefabController.DirType.Dialog, true) || Registered is not { } dialog) return;

        dialog.SetItemData(item);
        dialog.SetCallBack(onBuy);
    }

    public void OnValueChanged(float _)
    {
        // The cast to long comes before the multiplication, so a large price times a large amount
        // can't overflow an int.
        var (held, price) = (ShopManager.GetBuyItemHavingCount(_ShopItem), (long)_MstShop.paymentAmount * _SliderPurchaseAmount.Amount);
        _TextRequireAmount.Value = $"{price:#,0}";
        // A negative held count means no limit and passes at any price. With 1,000 held and 300
        // each, three cost 900 and pass, four cost 1,200 and turn the count red.
        _TextHavingAmount.Color = held < 0 || price <= held ? Theme.Ink : ShopTemplate.MissingOnPaper;
        _BuyButton.Interactable = (held < 0 || price <= held) && !ShopManager.IsSoldOut(_ShopItem);
    }

    public void OnButton_Yes() => CloseDialog(_SliderPurchaseAmount.Amount);

    public void OnButton_No() => CloseDialog();

    void SetItemData(ShopItemshop item)
    {
        (_ShopItem, _MstShop) = (item, MstItemshopList.instance.Search(item.id)!);
        // _ShopItem and _MstShop must be set by now, because OnValueChanged reads both. The offer
        // needs its row in MstItemshopList, as the lines below use it unchecked.
        _ShopParam.SetData(item);
        var isItemSet = _MstShop.type == (int)RewardType.ItemSet;
        _TextLabel.Value = ShopManager.GetPaymentName(_MstShop);
        // Of money the game knows only what the month still allows.
        _TextHavingLabel.Value = _MstShop.paymentType == (int)ShopPaymentType.Cash ? "今月あと" : "所持";
        // Only a count above 0 appears as a number; both 0 and the negative value for no limit
        // appear as ---.
        _TextHavingAmount.Value = ShopManager.GetBuyItemHavingCount(item) is > 0 and var held ? $"{held:#,0}" : "---";

        // Sets and cash offers go one at a time. Otherwise the smallest limit counts: if 1,000
        // held pays for 3, 2 may still be taken and 10 are allowed at once, max is 2. A result of
        // 0 is raised to 1 to give the slider a valid range.
        var max = isItemSet || _MstShop.paymentType == (int)ShopPaymentType.Cash ? 1 : Math.Max(1, ShopManager.GetCanBuyMaxCount(item));
        _SliderPurchaseAmount.Node.Active = !isItemSet && _MstShop.maxOnceTime > 1;
        _SliderPurchaseAmount.Init(max);

        _PackItemListArea.Active = isItemSet;
        if (isItemSet) _DummyRewardItem.CopyFor(ShopManager.GetContents(_MstShop));
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ExchangeshopCheckDialog
        {
            _ShopParam = ShopTemplate.OnPaper().At(Point.Top, 0, -48),
            _DummyRewardItem = RewardIcon.Build(IconSize),
            _TextLabel = Theme.Label("", Theme.ButtonText, Theme.FaintInk, Alignment.Left).Sized(220, 30).At(Point.Bottom, -190, 122),
            _TextHavingLabel = Caption("").At(Point.Bottom, -20, 158),
            _TextHavingAmount = Number().At(Point.Bottom, -20, 122),
            _TextRequireAmount = Number().At(Point.Bottom, 200, 122),
        };
        // The slider and the button call methods of the dialog, so they can be made only once it
        // exists.
        dialog._SliderPurchaseAmount = AmountSlider.Build(dialog.OnValueChanged).At(Point.Top, 0, -206);
        // The pack overlaps the slider's place; SetItemData shows the pack only for a set and the
        // slider only for other offers.
        var pack = new UINode("Pack").Add(new HorizontalLayout { Spacing = 14, ChildAlignment = Alignment.Center })
            .Sized(600, IconSize).At(Point.Top, 0, -214).With(dialog._DummyRewardItem);
        dialog._PackItemListArea = pack.Node;
        dialog._BuyButton = Theme.Button("購入", dialog.OnButton_Yes).At(Point.Bottom, 130, 34);
        DialogTemplate.Title(out var plate).Value = "購入の確認";
        dialog.tweenScale = DialogTemplate.Paper(
            740, 520, plate, dialog._ShopParam, dialog._SliderPurchaseAmount, pack,
            dialog._TextHavingLabel, Caption("必要").At(Point.Bottom, 200, 158), dialog._TextLabel, dialog._TextHavingAmount, dialog._TextRequireAmount,
            Theme.Button("やめる", dialog.OnButton_No, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(), dialog._BuyButton);
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }

    static Text Caption(string text) => Theme.Label(text, Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(160, 26);

    static Text Number()
    {
        var number = Theme.Label("", alignment: Alignment.Right).Sized(160, 32);
        number.Bold = true;
        return number;
    }
}
