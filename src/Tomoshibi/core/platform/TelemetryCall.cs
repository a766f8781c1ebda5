/*
 * Writes events through Send to AnalyticsLog under the service name "telemetry", in the same file
 * that TallyCall uses. Event, Spend and Attribute first show their values in the log and then pass
 * them to TrackEvent, TrackSpend and SetAttribute, which can also be called directly to record
 * without that log line. No state is kept between calls.
 */
namespace Tomoshibi;

/// <summary>Events for the second analytics service: what players do, spend and buy.</summary>
public static class TelemetryCall
{
    public static void SessionStart() => TrackEvent("session", "session");

    /// <summary>A purchase, and the same as a spend in whole units of the currency.</summary>
    public static void Purchase(string productId, double price, string? currency)
    {
        TrackPurchase(productId, price, currency);
        // The spend is rounded while the purchase record keeps the exact price: 4.99 is spent as
        // 5. Halves go to the even number, so 2.5 becomes 2.
        TrackSpend("stone_purchase", "stone_purchase", (int)Math.Round(price));
    }

    public static void Event(string category, string name)
    {
        Log.Info($"<color=yellow>Category:{category} Name:{name}</color>");
        TrackEvent(category, name);
    }

    public static void Spend(string category, string name, int value)
    {
        Log.Info($"<color=yellow>Spend Category:{category} Name:{name} Value:{value}</color>");
        TrackSpend(category, name, value);
    }

    public static void Attribute(string key, string value)
    {
        Log.Info($"<color=yellow>Attribute KEY:{key} VALUE:{value}</color>");
        SetAttribute(key, value);
    }

    /// <summary>Goes to the log only.</summary>
    public static void UserProfile(string profileKey, string value) =>
        Log.Info($"<color=yellow>UserProfile key:{profileKey} value:{value}</color>");

    /// <summary>
    /// Without a value the event counts as 1, as it does for SessionStart and Event.
    /// </summary>
    public static void TrackEvent(string category, string name, int value = 1) =>
        Send("event", ("category", category), ("name", name), ("value", value));

    /// <summary>
    /// A missing currency is written as an empty text, so the field is never null in the record.
    /// </summary>
    public static void TrackPurchase(string productId, double price, string? currency) =>
        Send("purchase", ("product", productId), ("price", price), ("currency", currency ?? ""));

    public static void TrackSpend(string category, string name, int value) =>
        Send("spend", ("category", category), ("name", name), ("value", value));

    public static void SetAttribute(string key, string value) => Send("attribute", ("key", key), ("value", value));

    /// <summary>
    /// This form leaves "value" out of the record altogether instead of writing an empty one.
    /// </summary>
    public static void TrackAction(string name) => Send("action", ("name", name));

    public static void TrackAction(string name, string value) => Send("action", ("name", name), ("value", value));

    public static void SetUserProfile(string profileKey, string value) => Send("profile", ("key", profileKey), ("value", value));

    static void Send(string kind, params (string Name, object? Value)[] values) => AnalyticsLog.Write("telemetry", kind, values);
}
