using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>What the shop and the event's stall share: shelves of offers, and how they are bought.</summary>
public abstract class ShopView : SubPageContent
{
    public const int _ContentsItemCount = 4;

    /// <summary>The message that the server refuses with too.</summary>
    const int NoRoom = 20007;

    public ItemScrollLimited _ScrollParent = null!;
    public Node _EmptyView = null!;
    public SimpleSoundPlayer _VoicePlayer = null!;

    /// <summary>The offers on the shelves, in the server's order.</summary>
    public ShopItemshop[] FilterdItemList { get; private set; } = [];

    protected static MenuGameData Cache => MenuGameData.Instance!;

    public override void OnRefresh() => UpdateShopItemList();

    /// <summary>Asks how many, and buys them.</summary>
    public virtual void OnClickItem(ShopItemshop item)
    {
        Log.Info($"ShopItem.name = {item.name}");
        if (MstItemshopList.instance.Search(item.id) is { } offer && ShopManager.GetRoom(offer) == 0 && MessageManager.GetParam(NoRoom) is { } message)
            ConfirmDialog.Open(message.title, message.message, null);
        else
            ExchangeshopCheckDialog.Open(item, amount => CallApiProcessing(item, amount));
    }

    /// <summary>The page shows this offer.</summary>
    protected abstract bool IsListed(MstItemshopList.Param offer);

    protected abstract void PlayPurchaseVoice();

    protected virtual void CallApiProcessing(ShopItemshop item, int amount)
    {
        var offer = MstItemshopList.instance.Search(item.id)!;
        UnansweredPayment.Make<JsonRpc.ExchangeshopPurchase_itemshopRes>(
            $"「{item.name}」の購入",
            (onMade, onFailed) => MenuNetworkManager.Post_ExchangeshopPurchase_itemshop(item.id, amount, onMade, onFailed),
            response =>
            {
                Cache.ShopItemBundleList = response.shop_itemshop_list;
                ShopResultDialog.Open(item.name, response.playercommon?.results ?? [], isItemSet: offer.type == (int)RewardType.ItemSet);
                MainMenuController.Instance?.RefreshView();
                if (!this.Alive()) return;

                _ScrollParent.ScrollReset();
                PlayPurchaseVoice();
            },
            static error =>
            {
                // Without an answer, it may have been bought all the same: the list must be asked for again.
                if (error == Player.system_error) Cache.ShopItemBundleList = null;
            });
    }

    /// <summary>Shows the offers, asking the server for them when those that are known may have changed.</summary>
    protected void UpdateShopItemList()
    {
        if (IsListGood())
        {
            UpdateItemList();
            return;
        }

        InputLock.Lock(MenuNetworkManager.Post_Exchangeshop(response =>
        {
            Cache.ShopItemBundleList = response.shop_itemshop_list;
            Cache.ShopMonthPaidAmount = Player.Info?.month_paid_amount ?? 0;
            UnansweredPayment.Tell();
            if (this.Alive()) UpdateItemList();
        }));
    }

    protected virtual void UpdateItemList()
    {
        FilterdItemList = [.. (Cache.ShopItemBundleList ?? []).Where(item => MstItemshopList.instance.Search(item.id) is { } offer && IsListed(offer))];
        _EmptyView.Active = FilterdItemList.Length == 0;
        _ScrollParent.RefreshAll((FilterdItemList.Length + _ContentsItemCount - 1) / _ContentsItemCount, _ScrollParent.Scrolled);
    }

    static bool IsListGood() => Cache.ShopItemBundleList is { Length: > 0 } offers
        && Cache.ShopMonthPaidAmount == (Player.Info?.month_paid_amount ?? 0)
        && !Array.Exists(offers, static item => ShopManager.IsOver(MstItemshopList.instance.Search(item.id)));
}
