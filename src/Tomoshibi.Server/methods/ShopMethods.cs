/*
 * Sells the offers of the master data, buys goods back from players and redeems purchases made in
 * the store. Buy checks limit and room, takes the payment and hands over the goods; offers paid in
 * cash can't pass Pay and are delivered by VerifyReceipt instead. Both ways end in HandOver, which
 * counts the purchase in player.purchases, and HasLeft reads that count.
 */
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
    static Response List(Call call) => new JsonRpc.ExchangeshopRes { shop_itemshop_list = OffersFor(call) };

    [Method("exchangeshop/purchase_itemshop")]
    static Response Buy(Call call)
    {
        var (offer, amount) = (OfferOf(call), call.Int("amount"));
        // The lower bound matters for the sums below: a negative amount would turn the price and
        // the goods negative.
        Call.Require(amount > 0 && amount <= offer.maxOnceTime && HasLeft(call.Player, offer, amount), "この数は購入できません。");
        // All goods of the offer must fit before anything is paid, so a purchase is delivered
        // whole or refused.
        Call.Require(GoodsOf(offer, amount).All(thing => Goods.Fits(call.Player, thing.Type, thing.Id, thing.Amount)), "これ以上は持てません。", RefusalCode.NoRoom);
        // Paid before the goods are handed over: an offer that can't be paid this way throws here,
        // and nothing is given or counted.
        Pay(call.Player, offer, offer.paymentAmount * amount);
        call.Results.AddRange(HandOver(call.Player, offer, amount, call.Now));
        call.CountPayment();
        return new JsonRpc.ExchangeshopPurchase_itemshopRes { shop_itemshop_list = OffersFor(call) };
    }

    [Method("exchangeshop/check_purchase")]
    static Response CheckPurchase(Call call)
    {
        var offer = OfferOf(call);
        // Asks about a single piece, since a receipt brings an offer once.
        return new JsonRpc.ExchangeshopCheck_purchaseRes { enable = offer.paymentType == Cash && HasLeft(call.Player, offer, 1) };
    }

    /// <summary>Pays what the sale dialogs show.</summary>
    [Method("exchangeshop/sell_item")]
    static Response Sell(Call call)
    {
        var player = call.Player;
        var (gold, items) = (0, new List<GachaRewardItem>());
        foreach (var order in call.Records<RewardData>("sale_item_orders"))
        {
            Call.Require(order.amount > 0, "売却できません。");
            var price = TakeForSale(player, order);
            // A price of no gold and no items means that the thing isn't for sale.
            Call.Require(price is not { gold: 0, Items: [] }, "このアイテムは売却できません。");
            // The price is for one piece: at 30 gold, an order of 4 brings 120. The answer adds up
            // the amounts that Give reports.
            gold += Goods.Give(player, RewardType.Gold, Goods.GoldItem, price.gold * order.amount, call.Now).amount;
            var coins = price.Items.Select(item => (RewardType.Item, item.MstItemID, item.Amount * order.amount));
            items.AddRange(Goods.GiveAll(player, coins, call.Now).Select(given =>
                new GachaRewardItem { id = given.id, mst_item_id = given.mst_id, amount = given.amount }));
        }
        call.CountPayment();
        return new JsonRpc.ExchangeshopSell_itemRes { reward_list = new GachaReward { gold = gold, items = [.. items] } };
    }

    /// <summary>Brings what was paid for in the store. The game checks a purchase again when the answer got lost.</summary>
    [Method("receipt/verify_android")]
    static Response VerifyReceipt(Call call)
    {
        var product = MstProduct.instance.Search(call.Int("mst_product_id"));
        var purchase = call.Server.Store.FindPurchase(call.Text("signature", 64));
        // The receipt must be for this very product and carry the same data as the store's record.
        // A purchase without an account is still unredeemed and may pass; one with an account
        // passes only for that same account.
        Call.Require(product is not null && purchase?.Product == product.productCode && purchase.Data == call.Text("signed_data", 1000)
            && (purchase.Account ?? call.Account) == call.Account && !IsSomebodyElses(call, purchase), "購入を確認できませんでした。");
        // This account has redeemed it before. The answer is again a success, so the client can
        // close the purchase, but nothing is given twice.
        if (purchase.Account is not null) return new JsonRpc.ReceiptVerify_androidRes();

        // From here on the purchase names its account, which is what the check above goes by when
        // the receipt comes again.
        call.Server.Store.RedeemPurchase(purchase, call.Account);
        call.Player.player_info.month_paid_amount += product.price;
        // Searches the whole list, not just the offers of the moment, so a purchase is still
        // delivered when its offer ended meanwhile. A product without an offer is plain stones,
        // paid and free ones apart.
        if (MstItemshopList.instance.list.Find(offer => offer.paymentType == Cash && offer.mstProductId == product.id) is { } offer)
        {
            HandOver(call.Player, offer, 1, call.Now);
        }
        else
        {
            Goods.Give(call.Player, RewardType.Item, (int)ItemManager.MstItemID.ChargeStone, product.vel, call.Now);
            Goods.Give(call.Player, RewardType.Item, (int)ItemManager.MstItemID.FreeStone, product.freeVel, call.Now);
        }
        return new JsonRpc.ReceiptVerify_androidRes();
    }

    /// <summary>Another player made the purchase. Those of earlier versions name no player, and go to whoever shows the receipt first.</summary>
    static bool IsSomebodyElses(Call call, Purchase purchase) =>
        call.Server.Store.FindOthers(call.Account).Exists(other => purchase.Data.Contains(ReceiptNetworkManager.MarkOf(other)));

    /// <summary>Purchases of another store, with which this server has no dealings.</summary>
    [Method("receipt/verify_iphone")]
    static Response VerifyForeignReceipt(Call call)
    {
        call.Int("mst_product_id");
        throw new RefusalException(RefusalCode.NotPossible, "購入を確認できませんでした。");
    }

    /// <summary>
    /// The offers on sale at this time. OfferOf looks here too, so an offer that has ended can't be
    /// bought from a list still on the screen.
    /// </summary>
    static IEnumerable<MstItemshopList.Param> OffersAt(DateTime now) =>
        MstItemshopList.instance.list.Where(offer => offer.valid != 0 && now.IsWithin(offer.startAt, offer.endAt));

    static ShopItemshop[] OffersFor(Call call) => [.. OffersAt(call.Now).Select(offer => new ShopItemshop
    {
        id = offer.id,
        name = offer.paymentType == Cash ? MstProduct.instance.Search(offer.mstProductId)?.name : ItemManager.GetName(offer.mstItemId),
        disp = offer.disp,
        purchase_count = call.Player.purchases.GetValueOrDefault(offer.id),
        product_mst_id = offer.mstItemId,
        limit_at = offer.endAt == "" ? Stamps.Unset : offer.endAt,
    })];

    static MstItemshopList.Param OfferOf(Call call)
    {
        var id = call.Int("list_id");
        var offer = OffersAt(call.Now).FirstOrDefault(offer => offer.id == id);
        Call.Require(offer is not null, "この商品は取り扱っていません。");
        return offer;
    }

    /// <summary>
    /// An intervalValue of 0 or less sets no limit. With a limit of 5 and 3 already bought, 2 more
    /// pass and 3 don't.
    /// </summary>
    static bool HasLeft(PlayerState player, MstItemshopList.Param offer, int amount) =>
        offer.intervalValue <= 0 || player.purchases.GetValueOrDefault(offer.id) + amount <= offer.intervalValue;

    /// <summary>
    /// Counts and gives in one step. It checks neither limit nor room; that is up to the caller.
    /// </summary>
    static RewardData[] HandOver(PlayerState player, MstItemshopList.Param offer, int amount, DateTime now)
    {
        player.purchases[offer.id] = player.purchases.GetValueOrDefault(offer.id) + amount;
        return Goods.GiveAll(player, GoodsOf(offer, amount), now);
    }

    /// <summary>
    /// One offer can hold several goods. Each is multiplied by the number bought: 10 pieces in an
    /// offer bought 3 times make 30.
    /// </summary>
    static IEnumerable<(RewardType Type, int Id, int Amount)> GoodsOf(MstItemshopList.Param offer, int amount) =>
        MstItemshopItem.instance.list.Where(item => item.mstItemshopListId == offer.id)
            .Select(item => ((RewardType)item.type, item.mstId, item.amount * amount));

    static void Pay(PlayerState player, MstItemshopList.Param offer, int price)
    {
        switch (offer.paymentType)
        {
            case PaidStones: Goods.TakePaidStones(player, price); break;
            case AnyStones: Goods.TakeStones(player, price); break;
            case Gold: Goods.TakeGold(player, price); break;
            case SummonsTicket: Goods.TakeItem(player, (int)ItemManager.MstItemID.SummonsTicket, price); break;
            case Item: Goods.TakeItem(player, offer.paymentMstId, price); break;
            default: throw new RefusalException(RefusalCode.NotPossible, "この商品は購入できません。");
        }
        // Reached only when the payment went through. Paid stones, any stones and summons tickets
        // all count as ExchangeVel.
        Deeds.Add(player, offer.paymentType switch
        {
            Gold => MissionType.ExchangeZec,
            Item => MissionType.ExchangeMedal,
            _ => MissionType.ExchangeVel,
        });
    }

    /// <summary>Takes what is sold; answers the price of one.</summary>
    static PriceElement TakeForSale(PlayerState player, RewardData order)
    {
        Deeds.Add(player, MissionType.ItemSell);
        if (order.reward_type == RewardType.Item)
        {
            Goods.TakeItem(player, order.mst_id, order.amount);
            // Asked without an amount, as the caller multiplies the price itself.
            return ItemManager.GetSalePrice(new RewardData { reward_type = RewardType.Item, mst_id = order.mst_id });
        }

        var card = player.memorias.Find(card => card.id == order.id);
        // Cards are sold singly, as the id stands for one card, hence the amount of 1. Unknown
        // cards, protected ones and any other kind of goods end here too.
        Call.Require(order is { reward_type: RewardType.Memoria, amount: 1 } && card is { protect: 0 }, "売却できません。");
        player.memorias.Remove(card);
        return ItemManager.GetSalePrice(new RewardData { reward_type = RewardType.Memoria, mst_id = card.mst_id });
    }
}
