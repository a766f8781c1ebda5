using System.Globalization;

namespace Tomoshibi.Game.Common;

/// <summary>
/// Times for the menus: whether a term of the server is running, how long it still lasts, and the short texts that
/// the screens show. Server texts and the player's clock are taken to be in the same zone.
/// </summary>
public static class TimeUtil
{
    public const string TIMESTAMP_FORMAT = "HH:mm:ss";
    public const string TIMESTAMP_EMPTY = "0000-00-00 00:00:00";
    public const string TIMESTAMP_EMPTY_YMD = "0000-00-00";
    public const string TIME_FORMAT_AT = "yyyy/MM/dd HH:mm:ss";
    public const string TIME_FORMAT_HYPHEN = "yyyy-MM-dd HH:mm:ss";
    public const string TIME_FORMAT_HYPHEN_SHORT = "yyyy-MM-dd HH:mm";
    public const string TIME_FORMAT_SLASH = "yyyy/MM/dd HH:mm";
    public const string TIME_FORMAT_SLASH_SHORT = "MM/dd HH:mm";
    public const string TIME_FORMAT_ARENA = "yyyy/MM/dd";
    public const string REMAINING_COMPLETE = "完了";
    public const string REMAINING_EMPTY = "00:00:00";
    public const string REMAINING_DEFAULT = "--:--:--";

    const int _SEASON_START_HOUR = 4;

    static readonly Dictionary<string, DateTime> IntervalDic = [];

    /// <summary>Whether the text stands for no time at all.</summary>
    public static bool IsNullOrEmpty(string? time) =>
        string.IsNullOrEmpty(time)
        || time is REMAINING_DEFAULT or REMAINING_EMPTY or REMAINING_COMPLETE or TIMESTAMP_EMPTY or TIMESTAMP_EMPTY_YMD;

    /// <summary>Negative once the end has passed; practically endless without an end.</summary>
    public static TimeSpan GetRemainingTimeFromNow(string? endAt) =>
        TryRead(endAt, out var end) ? end - Time.LocalNow : TimeSpan.FromTicks(Time.LocalNow.Ticks);

    public static int GetRemainingTimeTotalSeconds(string? endAt) => WholeSeconds(GetRemainingTimeFromNow(endAt));

    public static int GetRemainingTimeTotalSeconds(DateTime end) => WholeSeconds(end - Time.LocalNow);

    public static TimeSpan GetRemainingTime(DateTime start, DateTime end) => end - start;

    /// <summary>Whether at least a whole second is left.</summary>
    public static bool IsInTerm(string? endAt) => GetRemainingTimeTotalSeconds(endAt) > 0;

    /// <summary>A term without a start has not begun; one without an end lasts for ever.</summary>
    public static bool IsInTerm(string? startAt, string? endAt) =>
        GetRemainingTimeFromNow(startAt) < TimeSpan.Zero && GetRemainingTimeFromNow(endAt) >= TimeSpan.Zero;

    /// <summary>The seconds as a time of day: the hours begin again after 24.</summary>
    public static string GetRemainingTimeStamp(int seconds, string format) =>
        Format(DateTime.MinValue.AddSeconds(Math.Max(0, seconds)), format);

    public static string GetRemainingTimeStampFromNow(string? endAt) => TryRead(endAt, out var end)
        ? GetRemainingTimeStamp(GetRemainingTimeTotalSeconds(end), TIMESTAMP_FORMAT)
        : REMAINING_EMPTY;

    public static void UpdateElapsedTime(string? startAt, out int seconds, out string text)
    {
        seconds = TryRead(startAt, out var start) ? WholeSeconds(Time.LocalNow - start) : 0;
        text = GetRemainingTimeStamp(seconds, TIMESTAMP_FORMAT);
    }

    /// <summary>Whether its last day is so far away that nobody should be told of it.</summary>
    public static bool IsForYears(string? endAt) => GetRemainingTimeFromNow(endAt) > TimeSpan.FromDays(365);

    public static string GetTimeStampAfterXMin(int minutes) => Format(Time.LocalNow.AddMinutes(minutes), TIMESTAMP_FORMAT);

    public static string GetTimeStampAfterXSec(int seconds) => Format(Time.LocalNow.AddSeconds(seconds), TIMESTAMP_FORMAT);

    public static string GetRemainingTimeStringFromMin(int minutes)
    {
        var rest = $"{minutes % 60}分";
        return minutes < 60 ? rest : $"{minutes / 60}時間{rest}";
    }

    /// <summary>The format that the text is written in.</summary>
    public static string GetTimestampFormat(string text) =>
        (CountChar(text, '-'), CountChar(text, '/'), CountChar(text, ':')) switch
        {
            (2, _, 2) => TIME_FORMAT_HYPHEN,
            (2, _, 1) => TIME_FORMAT_HYPHEN_SHORT,
            (_, 1, 1) => TIME_FORMAT_SLASH_SHORT,
            (_, 2, 1) => TIME_FORMAT_SLASH,
            (_, > 0, _) when !text.Contains(' ') => TIME_FORMAT_ARENA,
            _ => TIME_FORMAT_AT,
        };

    public static int CountChar(string text, char character) => text.AsSpan().Count(character);

    /// <summary>The same time in another format; a text that holds no time stays as it is.</summary>
    public static string NormalizeTimeStringFormat(string text, string format) =>
        TryRead(text, out var time) ? Format(time, format) : text;

    /// <summary>When an event begins or ends, as one reads it.</summary>
    public static string GetDayText(string text) => NormalizeTimeStringFormat(text, "M月d日 HH:mm");

    public static string ConvertUnixtimeToString(double seconds, string format) =>
        Format(TimeZoneInfo.ConvertTimeFromUtc(DateTime.UnixEpoch.AddSeconds(seconds), Runtime.Options.Clock.LocalTimeZone), format);

    /// <summary>Monday at four, when the arena season of a week begins; 0 is this week, -1 the one before.</summary>
    public static DateTime Get_SeasonStartDate(int week) => Monday(week).AddHours(_SEASON_START_HOUR);

    public static DateTime Get_SeasonEndDate(int week) => Monday(week + 1);

    public static string Get_SeasonStartAt(int week) => Format(Get_SeasonStartDate(week), TIME_FORMAT_ARENA);

    public static string Get_SeasonEndAt(int week) => Format(Get_SeasonEndDate(week), TIME_FORMAT_ARENA);

    /// <summary>Whether the server's day has changed since the list of that name was last reloaded.</summary>
    public static bool IsNeedUpdate(string key)
    {
        if (MenuGameData.Instance is not { } menu || !menu.LastUpdateTable.TryGetValue(key, out var ticks) || ticks <= 0) return true;

        var hour = Player.GetUser()?.switching_time ?? 0;
        var updated = new DateTime(ticks);
        var boundary = updated.Date.AddDays(updated.Hour >= hour ? 1 : 0).AddHours(hour);
        return Time.LocalNow > boundary;
    }

    public static DateTime GetExpeditionStartTime(string? endAt)
    {
        if (!TryRead(endAt, out var end)) end = Time.LocalNow;

        return end.AddMinutes(-MstConstant.Int(MstConstantType.EXPEDITION_TIME_MAX));
    }

    public static int GetExpeditionRemainingTimeTotalSeconds(string? endAt) =>
        IsExpeditionDone(endAt) ? 0 : GetRemainingTimeTotalSeconds(endAt);

    public static bool IsExpeditionDone(string? remaining) => remaining is REMAINING_EMPTY or REMAINING_COMPLETE;

    public static bool IsExpeditionEmpty(string? remaining) => remaining is REMAINING_DEFAULT;

    /// <summary>Whether the last accepted call with that key is less than so many seconds ago; if not, this one is accepted.</summary>
    public static bool CheckInterval(string key, int seconds)
    {
        var now = Time.LocalNow;
        var since = IntervalDic.TryGetValue(key, out var previous) ? (now - previous).TotalSeconds : 0;
        Log.Info($"前回コールとの時間差:{since} Key:{key}");
        if (since < seconds && since != 0) return true;

        IntervalDic[key] = now;
        return false;
    }

    /// <summary>Guards buttons against a second press. All callers share one key.</summary>
    public static bool IsHitRepeatedly(int seconds) => CheckInterval("PRE_HIT_TIME", seconds);

    public static bool IsAvailableAccessCampaign(int seconds) => !CheckInterval("PRE_ACCESS_CAMPAIGN", seconds);

    static bool TryRead(string? text, out DateTime time)
    {
        time = default;
        if (IsNullOrEmpty(text)) return false;
        if (TimeManager.TryRead(text, out time)) return true;

        Log.Warning($"Not a date and time: {text}");
        return false;
    }

    static int WholeSeconds(TimeSpan span) => (int)Math.Clamp(span.TotalSeconds, int.MinValue, int.MaxValue);

    static DateTime Monday(int week)
    {
        var today = Time.LocalNow.Date;
        return today.AddDays(7 * week - ((int)today.DayOfWeek + 6) % 7);
    }

    static string Format(DateTime time, string format) => time.ToString(format, CultureInfo.InvariantCulture);
}
