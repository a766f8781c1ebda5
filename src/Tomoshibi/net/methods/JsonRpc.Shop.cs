/*
 * Sends the requests for gifts, the exchange shop and store receipts through the shared Send. In
 * the shop, item boxes and shop items are kept apart: a box is bought with
 * ExchangeshopPurchase_itembox and opened by a second request, which brings the rewards, while
 * ExchangeshopPurchase_itemshop has rewards in its own answer. Buying and opening also answer with
 * a list of the kind concerned, so a caller can redraw without asking again. The receipt requests
 * are among the secret methods, so the log leaves out their bodies and answers.
 */
namespace Tomoshibi;

/// <summary>The gift box, the shops, sales and purchases through the app store.</summary>
public partial class JsonRpc
{
    public class PresentRes : SessionResponse;

    public JsonRpcPacket Present(Action<PresentRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("present", onSuccess, onError, retry_type);

    public class PresentReceiveRes : SessionResponse;

    /// <summary>
    /// Collects several gifts in one request; a single gift is an array of one id.
    /// </summary>
    public JsonRpcPacket PresentReceive(
        long[]? present_id_list,
        Action<PresentReceiveRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("present/receive", onSuccess, onError, retry_type,
            body => body.WriteList("present_id_list", present_id_list));

    public class ExchangeshopRes : SessionResponse
    {
        public ShopItemshop[]? shop_itemshop_list;
    }

    public JsonRpcPacket Exchangeshop(
        Action<ExchangeshopRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop", onSuccess, onError, retry_type);

    public class ExchangeshopUser_itemboxRes : SessionResponse
    {
        public UserItemBox[]? user_itembox_list;
    }

    public JsonRpcPacket ExchangeshopUser_itembox(
        Action<ExchangeshopUser_itemboxRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop/user_itembox", onSuccess, onError, retry_type);

    public class ExchangeshopPurchase_itemboxRes : SessionResponse
    {
        public UserItemBox[]? user_itembox_list;
    }

    /// <summary>
    /// Has no amount to give, unlike ExchangeshopPurchase_itemshop; list_id is all that is sent.
    /// </summary>
    public JsonRpcPacket ExchangeshopPurchase_itembox(
        int list_id,
        Action<ExchangeshopPurchase_itemboxRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop/purchase_itembox", onSuccess, onError, retry_type, body => body.WriteNumber("list_id", list_id));

    public class ExchangeshopOpen_itemboxRes : SessionResponse
    {
        /// <summary>
        /// One GachaReward object, not an array, in spite of the name; the same holds for
        /// reward_list in the answers to buying a shop item and to selling.
        /// </summary>
        public GachaReward? reward_list;
        public UserItemBox[]? user_itembox_list;
    }

    public JsonRpcPacket ExchangeshopOpen_itembox(
        int list_id,
        Action<ExchangeshopOpen_itemboxRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop/open_itembox", onSuccess, onError, retry_type, body => body.WriteNumber("list_id", list_id));

    public class ExchangeshopPurchase_itemshopRes : SessionResponse
    {
        public GachaReward? reward_list;
        public ShopItemshop[]? shop_itemshop_list;
    }

    public JsonRpcPacket ExchangeshopPurchase_itemshop(
        int list_id, int amount,
        Action<ExchangeshopPurchase_itemshopRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop/purchase_itemshop", onSuccess, onError, retry_type, body =>
            {
                body.WriteNumber("list_id", list_id);
                body.WriteNumber("amount", amount);
            });

    public class ExchangeshopSell_itemRes : SessionResponse
    {
        public GachaReward? reward_list;
    }

    /// <summary>
    /// RewardData serves here as an order that names what is to be sold, while in the quest and
    /// summon answers the same type holds what the player gets.
    /// </summary>
    public JsonRpcPacket ExchangeshopSell_item(
        RewardData?[]? sale_item_orders,
        Action<ExchangeshopSell_itemRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop/sell_item", onSuccess, onError, retry_type,
            body => body.WriteList("sale_item_orders", sale_item_orders));

    public class ExchangeshopCheck_purchaseRes : SessionResponse
    {
        /// <summary>
        /// Stays false, the default of a bool, if nothing sets it.
        /// </summary>
        public bool enable;
    }

    /// <summary>
    /// Sends no amount, so the answer can't take into account how many the caller means to buy with
    /// ExchangeshopPurchase_itemshop.
    /// </summary>
    public JsonRpcPacket ExchangeshopCheck_purchase(
        int list_id,
        Action<ExchangeshopCheck_purchaseRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("exchangeshop/check_purchase", onSuccess, onError, retry_type, body => body.WriteNumber("list_id", list_id));

    public class ReceiptVerify_androidRes : SessionResponse;

    /// <summary>
    /// A signature covers an exact text, so pass signed_data as the store gave it, together with
    /// its own signature, without trimming or reformatting.
    /// </summary>
    public JsonRpcPacket ReceiptVerify_android(
        int mst_product_id, string? signed_data, string? signature,
        Action<ReceiptVerify_androidRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("receipt/verify_android", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("mst_product_id", mst_product_id);
            body.WriteString("signed_data", signed_data);
            body.WriteString("signature", signature);
        });

    public class ReceiptVerify_iphoneRes : SessionResponse;

    /// <summary>
    /// SecretMethods holds both receipt names and compares them with the end of the URL; renaming a
    /// request here without changing that list could put the receipt into the log while outputJson
    /// is on.
    /// </summary>
    public JsonRpcPacket ReceiptVerify_iphone(
        int mst_product_id, string? receipt, string? confirmation_code,
        Action<ReceiptVerify_iphoneRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("receipt/verify_iphone", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("mst_product_id", mst_product_id);
            body.WriteString("receipt", receipt);
            body.WriteString("confirmation_code", confirmation_code);
        });
}
