/*
 * Sends the requests for the gift box, the exchange shop and store receipts. Each method wraps one
 * server method in a lambda and gives it to Call together with the caller's two callbacks; Call
 * hands the lambda the success and error callbacks that the request uses, so the caller's own are
 * not passed to Server directly. Only the sale adds a step of its own before the merge.
 */
namespace Tomoshibi;

// The gift box, the shops and purchases.
public static partial class Player
{
    public static JsonRpcPacket? Present(Action<JsonRpc.PresentRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Present(success, error, Retry));

    public static JsonRpcPacket? PresentReceive(
        long[] idList, Action<JsonRpc.PresentReceiveRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.PresentReceive(idList, success, error, Retry));

    public static JsonRpcPacket? ExchangeshopList(Action<JsonRpc.ExchangeshopRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Exchangeshop(success, error, Retry));

    public static JsonRpcPacket? ExchangeshopPurchase_itemshop(
        int list_id, int amount, Action<JsonRpc.ExchangeshopPurchase_itemshopRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.ExchangeshopPurchase_itemshop(list_id, amount, success, error, Retry));

    /// <summary>
    /// Books the rewards that the answer lists, not the items sent, and does so before the merge.
    /// </summary>
    public static JsonRpcPacket? ExchangeshopSell_item(
        RewardData[] items, Action<JsonRpc.ExchangeshopSell_itemRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ExchangeshopSell_item(items, success, error, Retry),
            beforeMerge: response => Receive(response.reward_list));

    public static JsonRpcPacket? ExchangeshopCheck_purchase(
        int list_id, Action<JsonRpc.ExchangeshopCheck_purchaseRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ExchangeshopCheck_purchase(list_id, success, error, Retry));

    /// <summary>
    /// A signature fits only the exact text it was made for, so signed_data must go out unchanged,
    /// without trimming or reformatting.
    /// </summary>
    public static JsonRpcPacket? ReceiptVerify_android(
        int mst_product_id, string signed_data, string signature,
        Action<JsonRpc.ReceiptVerify_androidRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.ReceiptVerify_android(mst_product_id, signed_data, signature, success, error, Retry));
}
