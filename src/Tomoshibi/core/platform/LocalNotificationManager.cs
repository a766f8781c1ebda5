namespace Tomoshibi.util.LocalNotification;

/// <summary>
/// The notes that wait for their time. A desktop shows none for a game that is closed, so they appear in a corner of its
/// window: see <see cref="LocalNotificationBanner"/>.
/// </summary>
public static class LocalNotificationManager
{
    static readonly Dictionary<int, LocalNotificationSetting> s_scheduled = [];
    static int s_lastId;

    internal static IReadOnlyCollection<LocalNotificationSetting> Scheduled => s_scheduled.Values;

    /// <returns>The number to cancel it by.</returns>
    public static int SendLocalNotification(DateTime fire_date, string title, string message) =>
        SendLocalNotification(new LocalNotificationSetting(fire_date, title, message));

    public static int SendLocalNotification(LocalNotificationSetting setting)
    {
        Log.Info($"【SendLocalNotification】Notification : {setting.fireDate:s}");
        s_scheduled.Add(++s_lastId, setting);
        return s_lastId;
    }

    public static void Cancel(int id) => s_scheduled.Remove(id);

    public static void CancelAll()
    {
        Log.Info("【LocalNotification】CancelAll");
        s_scheduled.Clear();
    }

    /// <summary>A note whose time has come, or null. It waits again if it repeats.</summary>
    internal static LocalNotificationSetting? TakeDue()
    {
        if (s_scheduled.Count == 0) return null;

        var now = Time.LocalNow;
        foreach (var (id, setting) in s_scheduled)
        {
            if (setting.fireDate > now) continue;

            s_scheduled.Remove(id);
            if (setting.Interval > TimeSpan.Zero)
            {
                // Missed ones are not made up for.
                var missed = (now - setting.fireDate).Ticks / setting.Interval.Ticks;
                s_scheduled.Add(id, setting with { fireDate = setting.fireDate + setting.Interval * (missed + 1) });
            }
            return setting;
        }
        return null;
    }
}
