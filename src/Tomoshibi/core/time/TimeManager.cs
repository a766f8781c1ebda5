using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// The game's calendar on the player's clock: a game day begins at four in the morning, a week on Monday and a month
/// on its first day at that hour.
/// </summary>
public static class TimeManager
{
    public const int DAY_SWITCH_HOUR = 4;

    // A clock that is DAY_SWITCH_HOUR hours behind shows the date of the game day.
    static DateTime GameDate => Time.LocalNow.AddHours(-DAY_SWITCH_HOUR).Date;

    public static DateTime GetDailyStartDT() => GameDate.AddHours(DAY_SWITCH_HOUR);

    public static DateTime GetWeeklyStartDT()
    {
        var daysSinceMonday = ((int)GameDate.DayOfWeek + 6) % 7;
        return GetDailyStartDT().AddDays(-daysSinceMonday);
    }

    public static DateTime GetMonthlyStartDT() => GetDailyStartDT().AddDays(1 - GameDate.Day);

    // Both ends count as inside.
    public static bool IsToday(DateTime time) => IsWithin(time, GetDailyStartDT(), GetDailyStartDT().AddDays(1));

    public static bool IsToweek(DateTime time) => IsWithin(time, GetWeeklyStartDT(), GetWeeklyStartDT().AddDays(7));

    public static bool IsTomonth(DateTime time) => IsWithin(time, GetMonthlyStartDT(), GetMonthlyStartDT().AddMonths(1));

    public static bool IsToday(string? time) => TryRead(time, out var moment) && IsToday(moment);

    public static bool IsToweek(string? time) => TryRead(time, out var moment) && IsToweek(moment);

    public static bool IsTomonth(string? time) => TryRead(time, out var moment) && IsTomonth(moment);

    /// <summary>Reads a date-time text of the server; its clock and the player's count as one.</summary>
    internal static bool TryRead(string? text, out DateTime time) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);

    static bool IsWithin(DateTime time, DateTime start, DateTime end) => start <= time && time <= end;
}
