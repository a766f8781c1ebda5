/*
 * Sends the requests for the gift box, the exchange shop and receipt checks. Each method passes
 * the caller's callbacks to Call along with a lambda that makes the Server request; the lambda
 * must use the success and error it is given, not the caller's own, or Call would be bypassed. The
 * .Invoke turns one delegate type into another with the same signature. Selling is the one request
 * here with a step of its own on the answer.
 */
namespace Tomoshibi;

// The gift box, the shops and purchases.
public static partial class Player
{
    public static JsonRpcPacket? Present(JsonRpc.OnPresent onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.PresentRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Present(success.Invoke, error, Retry));

    /// <summary>
    /// One request carries the whole idList, so several gifts are asked for together and share one
    /// answer.
    /// </summary>
    public static JsonRpcPacket? PresentReceive(long[] idList, JsonRpc.OnPresentReceive onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.PresentReceiveRes>(onSuccess.Invoke, onError,
            (success, error) => Server.PresentReceive(idList, success.Invoke, error, Retry));

    public static JsonRpcPacket? ExchangeshopList(JsonRpc.OnExchangeshop onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ExchangeshopRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Exchangeshop(success.Invoke, error, Retry));

    public static JsonRpcPacket? ExchangeshopPurchase_itemshop(
        int list_id, int amount, JsonRpc.OnExchangeshopPurchase_itemshop onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ExchangeshopPurchase_itemshopRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ExchangeshopPurchase_itemshop(list_id, amount, success.Invoke, error, Retry));

    /// <summary>
    /// Hands the answer's reward_list to Receive in the beforeMerge step, so what the sale brought
    /// is dealt with ahead of the merge.
    /// </summary>
    public static JsonRpcPacket? ExchangeshopSell_item(
        RewardData[] items, JsonRpc.OnExchangeshopSell_item onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ExchangeshopSell_itemRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ExchangeshopSell_item(items, success.Invoke, error, Retry),
            beforeMerge: response => Receive(response.reward_list));

    public static JsonRpcPacket? ExchangeshopCheck_purchase(
        int list_id, JsonRpc.OnExchangeshopCheck_purchase onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ExchangeshopCheck_purchaseRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ExchangeshopCheck_purchase(list_id, success.Invoke, error, Retry));

    /// <summary>
    /// Nothing is verified here. Pass signed_data and signature exactly as they were obtained: a
    /// signature matches only the text it was made over, so trimming or reformatting would break
    /// the match.
    /// </summary>
    public static JsonRpcPacket? ReceiptVerify_android(
        int mst_product_id, string signed_data, string signature, JsonRpc.OnReceiptVerify_android onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ReceiptVerify_androidRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ReceiptVerify_android(mst_product_id, signed_data, signature, success.Invoke, error, Retry));
}
