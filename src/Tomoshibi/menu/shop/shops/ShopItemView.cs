/*
 * Runs the market shop with its three tabs, whose choice lives in Cache.SelectShopCategory. On
 * entering, the age check comes first, then OpenShop prepares the in-app purchases behind the
 * loading sign, and only then are the offers asked for. IsListed filters them by the chosen tab,
 * and UpdateGroupTab shows the matching purse. Offers paid in cash take their own way: they are
 * hidden or refused while the store is offline, and bought through ReceiptNetworkManager instead
 * of the base class.
 */
using Tomoshibi.Game.Common;
using Tomoshibi.Game.Scene.Shop;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The shop at the market: for stones, for coins and for points.</summary>
public sealed class ShopItemView : ShopView
{
    static readonly ShopCategory[] s_tabs = [ShopCategory.Vel, ShopCategory.Coin, ShopCategory.Point];

    public ShopTabController tabController = null!;

    public Node _StoneAmountRoot = null!;
    public Text _FreeStone = null!;
    public Text _ChargeStone = null!;
    public Node _CoinAmountRoot = null!;

    // Copper, silver, gold
    public Text[] _CoinAmounts = [];
    public ShopConsumeIcon[] _CoinIcons = [];

    public Node _PointAmountRoot = null!;
    public Text _ZecPoint = null!;
    public Text _LimitDate = null!;
    public Node _LoadingView = null!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // The cached category may be one without a tab here, such as Etc; the stone tab takes its
        // place.
        if (Array.IndexOf(s_tabs, Cache.SelectShopCategory) < 0) Cache.SelectShopCategory = ShopCategory.Vel;
        SoundManager.PlayBGM(BGM.SHOP);
        // Relies on the three coin ids following one another from BronzeCoin, in the order of the
        // icons; UpdateGroupTab counts on the same order.
        for (var i = 0; i < _CoinIcons.Length; i++) _CoinIcons[i].SetIcon(ShopPaymentType.Item, (int)MstItemID.BronzeCoin + i);
        UpdateGroupTab();
        AgeTypeSelectDialog.CheckAge(() =>
        {
            // The answer to the age check may come after the page is gone, and a routine must not
            // start on it then.
            if (this.Alive()) StartRoutine(OpenShop());
        });
    }

    public override void EndPageIn(WinMoniker thisMoniker) =>
        PlayVoice(!TimeUtil.IsNullOrEmpty(Player.LimitedShopRemainingTime) && TimeUtil.IsInTerm(Player.LimitedShopRemainingTime) ? "002" : "001");

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => PlayVoice("003");

    public void OnButton_StoneTab() => ReFiltering(ShopCategory.Vel);
    public void OnButton_CoinTab() => ReFiltering(ShopCategory.Coin);
    public void OnButton_PointTab() => ReFiltering(ShopCategory.Point);

    public void OnButton_BuyStone() => InAppPurchaseDialog.Open();

    /// <summary>
    /// The dialog is given the name of the method to call back, so OnFinishExtensionMemoria must
    /// stay reachable by that name.
    /// </summary>
    public void OnButton_ExtensionMemoria() => MemoriaExtensionDialog.Open(Node, nameof(OnFinishExtensionMemoria));

    [Handler]
    public void OnFinishExtensionMemoria() => OnRefresh();

    public override void OnClickItem(ShopItemshop item)
    {
        if (MstItemshopList.instance.Search(item.id) is not { } offer) return;

        // The store may have gone offline since the list was filtered, so this is checked again on
        // the tap. The price limit of ProductPrefs comes next, and only then does the base class
        // handle the tap.
        if (IsCash(offer) && ReceiptNetworkManager.Instance.IsOffline) ConfirmDialog.Open("確認", "現在、利用できません。", null);
        else if (IsCash(offer) && !ProductPrefs.Allows(offer.paymentAmount)) ConfirmDialog.Open("確認", "この商品は購入できません。", null);
        else base.OnClickItem(item);
    }

    protected override bool IsListed(MstItemshopList.Param offer) =>
        offer.category == Cache.SelectShopCategory && !(IsCash(offer) && ReceiptNetworkManager.Instance.IsOffline);

    /// <summary>Money goes through the store, once the server says that the offer still stands.</summary>
    protected override void CallApiProcessing(ShopItemshop item, int amount)
    {
        // All that isn't cash goes the common way with its amount. For cash the amount is not
        // used: the check dialog limits such offers to one.
        if (MstItemshopList.instance.Search(item.id) is not { } offer || !IsCash(offer))
        {
            base.CallApiProcessing(item, amount);
            return;
        }

        // The purchase starts only if the server enables the offer and its mstProductId has a row
        // in MstProduct; otherwise the player gets a message and nothing is bought.
        InputLock.Lock(MenuNetworkManager.Post_ExchangeshopCheck_purchase(item.id, response =>
        {
            if (!response.enable) ConfirmDialog.Open("確認", "このアイテムは購入できません", null);
            else if (MstProduct.instance.Search(offer.mstProductId) is { } product) ReceiptNetworkManager.Instance.PurchaseProduct(product);
            else ErrorDialog.Open("エラー", "ストアに商品が見つかりません。", null);
        }));
    }

    protected override void PlayPurchaseVoice() => PlayVoice("004");

    protected override void UpdateItemList()
    {
        // Comes before the early return, so that tab and balances are up to date even while the
        // shop opens.
        UpdateGroupTab();
        // While the shop opens, its sign stands where the offers will be.
        if (_LoadingView.Active) return;

        base.UpdateItemList();
        // The label takes the end of the last offer listed; without offers, or if that one has no
        // end, it stays empty.
        _LimitDate.Value = FilterdItemList.Select(static item => ShopManager.GetEndTime(MstItemshopList.instance.Search(item.id))).LastOrDefault() ?? "";
    }

    static bool IsCash(MstItemshopList.Param offer) => offer.paymentType == (int)ShopPaymentType.Cash;

    IEnumerator OpenShop()
    {
        _LoadingView.Active = true;
        yield return StartRoutine(ReceiptNetworkManager.Instance.InitIAP());
        // Must be off before the update, because UpdateItemList returns early while the sign is
        // shown.
        _LoadingView.Active = false;
        UpdateShopItemList();
    }

    void ReFiltering(ShopCategory category)
    {
        // IsListed and UpdateGroupTab read the category from the cache, so it changes before the
        // list is updated.
        Cache.SelectShopCategory = category;
        // After a purchase without an answer, the offers have to be asked for again.
        UpdateShopItemList();
        _ScrollParent.ScrollReset();
    }

    /// <summary>Shows the tab, and what the player has of its currencies.</summary>
    void UpdateGroupTab()
    {
        var category = Cache.SelectShopCategory;
        tabController.SetTab(category);
        _StoneAmountRoot.Active = category == ShopCategory.Vel;
        _CoinAmountRoot.Active = category == ShopCategory.Coin;
        _PointAmountRoot.Active = category == ShopCategory.Point;
        _FreeStone.Value = $"{UserManager.Format_FreeStone:#,0}";
        _ChargeStone.Value = $"{UserManager.Format_ChargeStone:#,0}";
        _ZecPoint.Value = $"{UserManager.Format_Zec:#,0}";
        for (var i = 0; i < _CoinAmounts.Length; i++) _CoinAmounts[i].Value = $"{ItemManager.GetHavingAmount((int)MstItemID.BronzeCoin + i)}";
    }

    /// <summary>The keeper speaks.</summary>
    /// <param name="occasion">001 welcome, 002 welcome to the sale, 003 farewell, 004 thanks.</param>
    void PlayVoice(string occasion)
    {
        // The sale welcome has two recordings, the others three. Next(2) gives 0 or 1, so 002
        // plays shop_001_002_01 or shop_001_002_02.
        var lines = occasion == "002" ? 2 : 3;
        _VoicePlayer.Play($"shop_001_{occasion}_{Random.Shared.Next(lines) + 1:00}", SimpleSoundPlayer.SoundType.Voice, null);
    }
}
