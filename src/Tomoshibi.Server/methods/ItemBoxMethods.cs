namespace Tomoshibi.Server;

/// <summary>Item boxes, which bring something every day for a while. No shop of this server has any.</summary>
static class ItemBoxMethods
{
    [Method("exchangeshop/user_itembox")]
    static Response List(Call call) => new JsonRpc.ExchangeshopUser_itemboxRes { user_itembox_list = [] };

    [Method("exchangeshop/purchase_itembox")]
    static Response Buy(Call call) => throw Refuse(call, RefusalCode.NotPossible, "この商品は取り扱っていません。");

    [Method("exchangeshop/open_itembox")]
    static Response Open(Call call) => throw Refuse(call, RefusalCode.NotOwned, "このアイテムは持っていません。");

    static RefusalException Refuse(Call call, RefusalCode code, string reason)
    {
        call.Int("list_id");
        return new(code, reason);
    }
}
