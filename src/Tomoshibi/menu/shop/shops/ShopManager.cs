using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The rules of the shops: what the player can pay for an offer, and how often they may still take it.</summary>
public static class ShopManager
{
    public static string GetCategoryName(ShopCategory category) => category switch
    {
        ShopCategory.Vel => "仙桃石ショップ",
        ShopCategory.Coin => "四不象人形ショップ",
        ShopCategory.Point => "各種交換",
        ShopCategory.Etc => "その他",
        _ => "",
    };

    public static string GetPaymentName(MstItemshopList.Param offer) => (ShopPaymentType)offer.paymentType switch
    {
        ShopPaymentType.ChargeVel => "有償仙桃石",
        ShopPaymentType.AllVel => "仙桃石",
        ShopPaymentType.ZecPoint => "雲嶺ポイント",
        ShopPaymentType.SummonsTicket => "チケット",
        ShopPaymentType.Item => ItemManager.GetName(offer.paymentMstId) ?? "",
        ShopPaymentType.Cash => "現金",
        _ => "Unknown",
    };

    /// <summary>What the player has of that with which the offer is paid; below 0 for no limit.</summary>
    public static int GetBuyItemHavingCount(ShopItemshop item) => OfferOf(item) is not { } offer ? 0 : (ShopPaymentType)offer.paymentType switch
    {
        ShopPaymentType.ChargeVel => UserManager.Format_ChargeStone,
        ShopPaymentType.AllVel => UserManager.Format_AllStone,
        ShopPaymentType.ZecPoint => UserManager.Format_Zec,
        ShopPaymentType.SummonsTicket => UserManager.SummonTicket,
        ShopPaymentType.Item => ItemManager.GetHavingAmount(offer.paymentMstId),
        ShopPaymentType.Cash => ProductPrefs.PriceLimit,
        _ => 0,
    };

    /// <summary>How many the player can pay; -1 for any number.</summary>
    public static int GetBuyCountForPayment(ShopItemshop item) => OfferOf(item) is not { } offer ? 0
        : GetBuyItemHavingCount(item) is var held && (held < 0 || offer.paymentAmount <= 0) ? -1
        : held / offer.paymentAmount;

    /// <summary>How many the player may still take.</summary>
    public static int GetPurchasableRestCount(ShopItemshop item) => OfferOf(item) is not { } offer ? 0
        : Math.Max(0, offer.intervalValue != 0 ? offer.intervalValue - item.purchase_count : GetBuyCountForPayment(item));

    /// <summary>How many can be bought at once.</summary>
    public static int GetCanBuyMaxCount(ShopItemshop item)
    {
        if (OfferOf(item) is not { } offer) return 0;

        var (paid, rest) = (GetBuyCountForPayment(item), offer.intervalValue > 0 ? GetPurchasableRestCount(item) : int.MaxValue);
        return Math.Min(Math.Min(paid < 0 ? int.MaxValue : paid, GetRoom(offer)), Math.Min(rest, offer.maxOnceTime));
    }

    /// <summary>For how many of an offer the player has room.</summary>
    public static int GetRoom(MstItemshopList.Param offer) =>
        GetContents(offer).Select(static thing => Math.Max(0, RoomFor(thing) / Math.Max(1, thing.amount))).DefaultIfEmpty(int.MaxValue).Min();

    public static bool IsSoldOut(ShopItemshop item) => OfferOf(item) is { intervalValue: > 0 and var limit } && item.purchase_count >= limit;

    public static string GetPurchasableRestCountText(ShopItemshop item) => OfferOf(item) switch
    {
        null => "",
        { intervalValue: < 1 } => "制限なし",
        var offer => $"残り {offer.intervalValue - item.purchase_count:#,0}個",
    };

    public static bool IsActiveRestTime(MstItemshopList.Param? offer) => !TimeUtil.IsNullOrEmpty(offer?.endAt);

    /// <summary>The offer was taken off the shelf while the player looked at it.</summary>
    public static bool IsOver(MstItemshopList.Param? offer) => IsActiveRestTime(offer) && TimeUtil.GetRemainingTimeFromNow(offer!.endAt) < TimeSpan.Zero;

    /// <summary>Until when an offer is sold.</summary>
    public static string GetEndTime(MstItemshopList.Param? offer) =>
        IsActiveRestTime(offer) ? TimeUtil.NormalizeTimeStringFormat(offer!.endAt, "yyyy/M/d HH:mm") + "まで" : "";

    /// <summary>What is in one unit of an offer.</summary>
    public static RewardData[] GetContents(MstItemshopList.Param offer) =>
    [
        .. MstItemshopItem.instance.list.Where(thing => thing.mstItemshopListId == offer.id)
            .Select(static thing => new RewardData { mst_id = thing.mstId, reward_type = (RewardType)thing.type, amount = thing.amount }),
    ];

    static int RoomFor(RewardData thing) => thing.reward_type switch
    {
        RewardType.Memoria => UserManager.GetMaxMemoriaPossession() - (Player.memorias?.Length ?? 0),
        // Currencies have no limit.
        RewardType.Item when MstItem.instance.Search(thing.mst_id) is { subType: not (ItemSubType.Vel or ItemSubType.Gold or ItemSubType.Respect) } row =>
            row.maxPossession - ItemManager.GetHavingAmount(row.id),
        _ => int.MaxValue,
    };

    static MstItemshopList.Param? OfferOf(ShopItemshop item) => MstItemshopList.instance.Search(item.id);
}
