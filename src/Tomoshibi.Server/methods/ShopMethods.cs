namespace Tomoshibi.Server;

/// <summary>The shops: what the master data offers, and what players sell.</summary>
static class ShopMethods
{
    // How an offer is paid.
    const int PaidStones = 1;
    const int AnyStones = 2;
    const int Gold = 3;
    const int SummonsTicket = 4;
    const int Item = 5;
    const int Cash = 6;

    [Method("exchangeshop")]
    static Response List(Call call) => new JsonRpc.ExchangeshopRes { shop_itemshop_list = OffersFor(call.Player) };

    [Method("exchangeshop/purchase_itemshop")]
    static Response Buy(Call call)
    {
        var (offer, amount) = (OfferOf(call), call.Int("amount"));
        var bought = call.Player.purchases.GetValueOrDefault($"{offer.id}");
        Call.Require(amount > 0 && amount <= offer.maxOnceTime && (offer.intervalValue <= 0 || bought + amount <= offer.intervalValue),
            RefusalCode.NotPossible, "この数は購入できません。");
        Pay(call.Player, offer, checked(offer.paymentAmount * amount));
        foreach (var item in MstItemshopItem.instance.list.Where(item => item.mstItemshopListId == offer.id))
            call.Results.Add(Goods.Give(call.Player, (RewardType)item.type, item.mstId, checked(item.amount * amount), call.Now));

        call.Player.purchases[$"{offer.id}"] = bought + amount;
        return new JsonRpc.ExchangeshopPurchase_itemshopRes { shop_itemshop_list = OffersFor(call.Player) };
    }

    [Method("exchangeshop/check_purchase")]
    static Response CheckPurchase(Call call) =>
        new JsonRpc.ExchangeshopCheck_purchaseRes { enable = OfferOf(call).paymentType == Cash };

    [Method("exchangeshop/sell_item")]
    static Response Sell(Call call)
    {
        var player = call.Player;
        var gold = 0;
        foreach (var order in call.Records<RewardData>("sale_item_orders"))
        {
            Call.Require(order.amount > 0, RefusalCode.NotPossible, "売却できません。");
            gold = checked(gold + order.amount * TakeForSale(player, order));
        }
        player.user.zec += gold;
        return new JsonRpc.ExchangeshopSell_itemRes { reward_list = new GachaReward { gold = gold } };
    }

    /// <summary>Stones for money: there is no store yet whose receipts would be good.</summary>
    [Method("receipt/verify_android")]
    static Response VerifyReceipt(Call call) => throw new RefusalException(RefusalCode.NotPossible, "購入を確認できませんでした。");

    static ShopItemshop[] OffersFor(PlayerState player) => [.. MstItemshopList.instance.list.Where(offer => offer.valid != 0).Select(offer => new ShopItemshop
    {
        id = offer.id,
        name = offer.disp,
        disp = offer.disp,
        purchase_count = player.purchases.GetValueOrDefault($"{offer.id}"),
        product_mst_id = offer.mstProductId,
        limit_at = offer.endAt,
    })];

    static MstItemshopList.Param OfferOf(Call call)
    {
        var offer = MstItemshopList.instance.Search(call.Int("list_id"));
        Call.Require(offer is { valid: not 0 }, RefusalCode.NotPossible, "この商品は取り扱っていません。");
        return offer!;
    }

    static void Pay(PlayerState player, MstItemshopList.Param offer, int price)
    {
        switch (offer.paymentType)
        {
            case PaidStones:
                Call.Require(player.user.valuablevel >= price, RefusalCode.NotEnough, "有償仙桃石が足りません。");
                player.user.valuablevel -= price;
                player.user.vel -= price;
                break;
            case AnyStones: Goods.TakeStones(player, price); break;
            case Gold: Goods.TakeGold(player, price); break;
            case SummonsTicket: Goods.TakeItem(player, 102, price); break;
            case Item: Goods.TakeItem(player, offer.paymentMstId, price); break;
            default: throw new RefusalException(RefusalCode.NotPossible, "この商品は購入できません。");
        }
    }

    /// <summary>Takes what is sold; answers the price of one.</summary>
    static int TakeForSale(PlayerState player, RewardData order)
    {
        if (order.reward_type == RewardType.Item)
        {
            var row = MstItem.instance.Search(order.mst_id);
            Goods.TakeItem(player, order.mst_id, order.amount);
            return PriceOf(row?.sellingPriceId ?? 0);
        }

        var card = player.memorias.Find(card => card.id == order.id);
        Call.Require(order is { reward_type: RewardType.Memoria, amount: 1 } && card is { protect: 0 }, RefusalCode.NotOwned, "売却できません。");
        player.memorias.Remove(card!);
        return PriceOf(MstEquipment.instance.Search(card!.mst_id)!.sellingPriceId);
    }

    static int PriceOf(int sellingPriceId)
    {
        var price = MstSell.instance.Search(sellingPriceId);
        Call.Require(price != null, RefusalCode.NotPossible, "このアイテムは売却できません。");
        return price!.gold;
    }
}
