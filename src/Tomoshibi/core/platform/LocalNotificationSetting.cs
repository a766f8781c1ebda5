namespace Tomoshibi.util.LocalNotification;

public enum RepeatType
{
    NoRepeat,
    Year,
    Month,
    Day,
    Hour,
    Minute,
    Second,
    Week,
}

/// <summary>One note to the player, and when it is shown.</summary>
public sealed record LocalNotificationSetting(DateTime fireDate, string alertAction, string alertBody)
{
    public RepeatType repeatType { get; init; }

    /// <summary>Units of the repeat type between two notes.</summary>
    public int repeatInterval { get; init; }

    /// <summary>Zero for a note that comes once.</summary>
    public TimeSpan Interval => repeatInterval * repeatType switch
    {
        RepeatType.Year => TimeSpan.FromDays(365),
        RepeatType.Month => TimeSpan.FromDays(30),
        RepeatType.Week => TimeSpan.FromDays(7),
        RepeatType.Day => TimeSpan.FromDays(1),
        RepeatType.Hour => TimeSpan.FromHours(1),
        RepeatType.Minute => TimeSpan.FromMinutes(1),
        RepeatType.Second => TimeSpan.FromSeconds(1),
        _ => TimeSpan.Zero,
    };
}
