namespace Tomoshibi.util.LocalNotification;

/// <summary>Notes that the device shows at their time.</summary>
public static class LocalNotificationManager
{
    static readonly List<LocalNotificationSetting> s_scheduled = [];

    /// <summary>What waits for its time.</summary>
    public static IReadOnlyList<LocalNotificationSetting> Scheduled => s_scheduled;

    public static void SendLocalNotification(DateTime fireDate, string title, string message) =>
        s_scheduled.Add(new LocalNotificationSetting(fireDate, title, message));

    public static void CancelAll() => s_scheduled.Clear();
}

public sealed record LocalNotificationSetting(DateTime fireDate, string alertAction, string alertBody);
