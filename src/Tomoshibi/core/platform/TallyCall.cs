/*
 * Turns each call into a kind of event and a list of named values, which Send passes to
 * AnalyticsLog under the service name "tally". There they become one JSON line in a local file,
 * written before the call returns. Failures are logged there and not thrown, so callers get no
 * result and need no handling. No state is kept here, and the calls need no order.
 */
namespace Tomoshibi;

/// <summary>Events for the first analytics service, and the push messages' set-up.</summary>
public static class TallyCall
{
    public static void LogSignUp(string method, bool bSuccess) => Send("sign_up", ("method", method), ("success", bSuccess));

    public static void LogLogin(string method, bool bSuccess) => Send("login", ("method", method), ("success", bSuccess));

    public static void LogShare(string method, string contentName, string contentType, string contentId) =>
        Send("share", ("method", method), ("name", contentName), ("type", contentType), ("id", contentId));

    public static void LogInvite(string method) => Send("invite", ("method", method));

    public static void LogLevelStart(string level) => Send("level_start", ("level", level));

    public static void LogLevelEnd(string level, double score, bool bSuccess) =>
        Send("level_end", ("level", level), ("score", score), ("success", bSuccess));

    public static void LogAddToCart(decimal itemPrice, string currency, string itemName, string itemType, string itemId) =>
        Send("add_to_cart", ("price", itemPrice), ("currency", currency), ("name", itemName), ("type", itemType), ("id", itemId));

    /// <summary>
    /// A failed purchase is recorded too, with "success" false, so a sum of prices must look at
    /// that value first.
    /// </summary>
    public static void LogPurchase(
        decimal price, string currency, bool bSuccess, string itemName, string itemType, string itemId) =>
        Send("purchase", ("price", price), ("currency", currency), ("success", bSuccess), ("name", itemName), ("type", itemType),
            ("id", itemId));

    /// <summary>
    /// The total goes under "price", the same key that holds a single item's price in
    /// "add_to_cart".
    /// </summary>
    public static void LogStartCheckout(decimal totalPrice, string currency, int itemCount) =>
        Send("start_checkout", ("price", totalPrice), ("currency", currency), ("count", itemCount));

    public static void LogRating(int rating, string contentName, string contentType, string contentId) =>
        Send("rating", ("rating", rating), ("name", contentName), ("type", contentType), ("id", contentId));

    public static void LogContentView(string contentName, string contentType, string contentId) =>
        Send("content_view", ("name", contentName), ("type", contentType), ("id", contentId));

    public static void LogSearch(string query) => Send("search", ("query", query));

    /// <summary>
    /// The kind stays "custom" for all of these; the event's own name is found only under "name".
    /// </summary>
    public static void LogCustom(string eventName) => Send("custom", ("name", eventName));

    /// <summary>Prepares for push messages. A desktop has no service for them, so none will ever come.</summary>
    public static void PushInit() => Log.Info("プッシュ通知はこの端末にありません。");

    /// <summary>
    /// The names must not be "time", "service" or "event": AnalyticsLog puts the values into the
    /// same dictionary, where they would replace its own entries.
    /// </summary>
    static void Send(string kind, params (string Name, object? Value)[] values) => AnalyticsLog.Write("tally", kind, values);
}
