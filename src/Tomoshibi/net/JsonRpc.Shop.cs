/*
 * Builds the requests for gifts, item shop trades and store receipts, and hands each to Send with
 * its retry type. A request is a set of four: a delegate for the answer, a response class, a
 * packet class that binds the two to MethodPacket, and a method that joins the path to DomainName
 * and creates the packet. Parameters are written into the body by a lambda; requests without
 * parameters pass none. No state is kept here between calls. The caller can watch the returned
 * packet, but isDone also turns true after an error or a drop, so only onSuccess tells of success.
 */
namespace Tomoshibi;

/// <summary>The gift box, the shops, sales and purchases through the app store.</summary>
public partial class JsonRpc
{
    public delegate void OnPresent(PresentRes response);

    public class PresentRes : SessionResponse;

    /// <summary>
    /// The lambda bridges from the named delegate to the base class, and its null check lets a
    /// caller pass no onSuccess: the answer is then received and told to nobody. onError goes to
    /// the base class as it is, null included.
    /// </summary>
    public class PresentPacket(string url, bool auth, bool https, OnPresent? onSuccess, OnErrorCallback? onError)
        : MethodPacket<PresentRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The address is joined here, at the call, while Attempt reads AuthID and LoggedInAt anew for
    /// each attempt. No slash is added, so DomainName has to bring its own. The two flags are
    /// positional: true is auth, false is https.
    /// </summary>
    public JsonRpcPacket Present(OnPresent? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new PresentPacket(DomainName + "present", true, false, onSuccess, onError), retry_type);

    public delegate void OnPresentReceive(PresentReceiveRes response);

    public class PresentReceiveRes : SessionResponse;

    public class PresentReceivePacket(string url, bool auth, bool https, OnPresentReceive? onSuccess, OnErrorCallback? onError)
        : MethodPacket<PresentReceiveRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The lambda captures the array itself, not a copy, so the caller should leave it unchanged
    /// until the request is done.
    /// </summary>
    public JsonRpcPacket PresentReceive(
        long[]? present_id_list, OnPresentReceive? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new PresentReceivePacket(DomainName + "present/receive", true, false, onSuccess, onError), retry_type, body =>
        {
            // Null leaves the key out of the body, while an empty array is still handed to the
            // writer. The two are different requests, so don't turn one into the other.
            if (present_id_list != null) body.WriteArray("present_id_list", present_id_list);
        });

    public delegate void OnExchangeshop(ExchangeshopRes response);

    public class ExchangeshopRes : SessionResponse
    {
        /// <summary>
        /// Null unless the answer fills it, so a callback has to check before it loops.
        /// </summary>
        public ShopItemshop[]? shop_itemshop_list;
    }

    public class ExchangeshopPacket(string url, bool auth, bool https, OnExchangeshop? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Exchangeshop(OnExchangeshop? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopPacket(DomainName + "exchangeshop", true, false, onSuccess, onError), retry_type);

    public delegate void OnExchangeshopUser_itembox(ExchangeshopUser_itemboxRes response);

    public class ExchangeshopUser_itemboxRes : SessionResponse
    {
        public UserItemBox[]? user_itembox_list;
    }

    public class ExchangeshopUser_itemboxPacket(
        string url, bool auth, bool https, OnExchangeshopUser_itembox? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopUser_itemboxRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket ExchangeshopUser_itembox(
        OnExchangeshopUser_itembox? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopUser_itemboxPacket(DomainName + "exchangeshop/user_itembox", true, false, onSuccess, onError), retry_type);

    public delegate void OnExchangeshopPurchase_itembox(ExchangeshopPurchase_itemboxRes response);

    /// <summary>
    /// The same shape as ExchangeshopUser_itemboxRes, but an unrelated type. A callback that takes
    /// one cannot serve the other; a method that takes SessionResponse fits both delegates.
    /// </summary>
    public class ExchangeshopPurchase_itemboxRes : SessionResponse
    {
        public UserItemBox[]? user_itembox_list;
    }

    public class ExchangeshopPurchase_itemboxPacket(
        string url, bool auth, bool https, OnExchangeshopPurchase_itembox? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopPurchase_itemboxRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The send queue repeats a request whose connection failed. With AUTO_RETRY at 2, retriesLeft
    /// goes to 1, 0 and then -1, so the player is asked after the third failed attempt.
    /// RetryType.Through skips both the repeats and the question, and the first such failure is
    /// reported.
    /// </summary>
    public JsonRpcPacket ExchangeshopPurchase_itembox(
        int list_id, OnExchangeshopPurchase_itembox? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopPurchase_itemboxPacket(DomainName + "exchangeshop/purchase_itembox", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("list_id", list_id));

    public delegate void OnExchangeshopOpen_itembox(ExchangeshopOpen_itemboxRes response);

    /// <summary>
    /// The reward and the boxes are two independent fields: either can be null while the other is
    /// filled.
    /// </summary>
    public class ExchangeshopOpen_itemboxRes : SessionResponse
    {
        public GachaReward? reward_list;
        public UserItemBox[]? user_itembox_list;
    }

    public class ExchangeshopOpen_itemboxPacket(
        string url, bool auth, bool https, OnExchangeshopOpen_itembox? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopOpen_itemboxRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket ExchangeshopOpen_itembox(
        int list_id, OnExchangeshopOpen_itembox? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopOpen_itemboxPacket(DomainName + "exchangeshop/open_itembox", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("list_id", list_id));

    public delegate void OnExchangeshopPurchase_itemshop(ExchangeshopPurchase_itemshopRes response);

    public class ExchangeshopPurchase_itemshopRes : SessionResponse
    {
        public GachaReward? reward_list;
        public ShopItemshop[]? shop_itemshop_list;
    }

    public class ExchangeshopPurchase_itemshopPacket(
        string url, bool auth, bool https, OnExchangeshopPurchase_itemshop? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopPurchase_itemshopRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Both numbers are int, so swapped arguments still compile: (7, 3) writes list_id 7 and amount
    /// 3, (3, 7) the reverse.
    /// </summary>
    public JsonRpcPacket ExchangeshopPurchase_itemshop(
        int list_id, int amount,
        OnExchangeshopPurchase_itemshop? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopPurchase_itemshopPacket(DomainName + "exchangeshop/purchase_itemshop", true, false, onSuccess, onError),
            retry_type, body =>
            {
                body.WriteNumber("list_id", list_id);
                // Written as given, zero and negative numbers included; keeping the range is up to
                // the caller.
                body.WriteNumber("amount", amount);
            });

    public delegate void OnExchangeshopSell_item(ExchangeshopSell_itemRes response);

    public class ExchangeshopSell_itemRes : SessionResponse
    {
        public GachaReward? reward_list;
    }

    public class ExchangeshopSell_itemPacket(string url, bool auth, bool https, OnExchangeshopSell_item? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopSell_itemRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket ExchangeshopSell_item(
        RewardData?[]? sale_item_orders,
        OnExchangeshopSell_item? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopSell_itemPacket(DomainName + "exchangeshop/sell_item", true, false, onSuccess, onError), retry_type, body =>
        {
            // Single entries may be null by their type. Only a null array is held back here; null
            // entries go on to WriteRecords with the rest.
            if (sale_item_orders != null) body.WriteRecords("sale_item_orders", sale_item_orders);
        });

    public delegate void OnExchangeshopCheck_purchase(ExchangeshopCheck_purchaseRes response);

    public class ExchangeshopCheck_purchaseRes : SessionResponse
    {
        /// <summary>
        /// False by default, so an answer that leaves it out reads as not enabled.
        /// </summary>
        public bool enable;
    }

    public class ExchangeshopCheck_purchasePacket(
        string url, bool auth, bool https, OnExchangeshopCheck_purchase? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExchangeshopCheck_purchaseRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Nothing ties this to a later purchase. The queue would send a purchase queued right behind
    /// it whatever enable says, so a caller that depends on the result must start the purchase from
    /// onSuccess.
    /// </summary>
    public JsonRpcPacket ExchangeshopCheck_purchase(
        int list_id, OnExchangeshopCheck_purchase? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExchangeshopCheck_purchasePacket(DomainName + "exchangeshop/check_purchase", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("list_id", list_id));

    public delegate void OnReceiptVerify_android(ReceiptVerify_androidRes response);

    /// <summary>
    /// Adds no verdict of its own: beyond what SessionResponse holds, the caller learns the outcome
    /// from which of its two callbacks runs.
    /// </summary>
    public class ReceiptVerify_androidRes : SessionResponse;

    public class ReceiptVerify_androidPacket(string url, bool auth, bool https, OnReceiptVerify_android? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ReceiptVerify_androidRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// signed_data and signature are both strings, so the compiler does not notice when they are
    /// swapped; each must end up under its own key.
    /// </summary>
    public JsonRpcPacket ReceiptVerify_android(
        int mst_product_id, string? signed_data, string? signature,
        OnReceiptVerify_android? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ReceiptVerify_androidPacket(DomainName + "receipt/verify_android", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("mst_product_id", mst_product_id);
            // Unlike the arrays of the other requests, the strings are passed on even when null,
            // so the writer decides what null becomes in the body.
            body.WriteString("signed_data", signed_data);
            body.WriteString("signature", signature);
        });

    public delegate void OnReceiptVerify_iphone(ReceiptVerify_iphoneRes response);

    public class ReceiptVerify_iphoneRes : SessionResponse;

    public class ReceiptVerify_iphonePacket(string url, bool auth, bool https, OnReceiptVerify_iphone? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ReceiptVerify_iphoneRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Shares only mst_product_id with the Android request. Path, keys and response type are
    /// separate, so a change to one platform's receipt does not reach the other.
    /// </summary>
    public JsonRpcPacket ReceiptVerify_iphone(
        int mst_product_id, string? receipt, string? confirmation_code,
        OnReceiptVerify_iphone? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ReceiptVerify_iphonePacket(DomainName + "receipt/verify_iphone", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("mst_product_id", mst_product_id);
            body.WriteString("receipt", receipt);
            body.WriteString("confirmation_code", confirmation_code);
        });
}
