using System.Globalization;
using System.Text;
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>A stage of a special quest or an event, with the opening hours of its world.</summary>
public sealed class SPQuestParam
{
    public WorldType m_QuestType;
    public bool m_IsOpen;
    public int m_KeyItem; // opens the world out of hours
    public UserStage m_Stage = new();
    public string m_Title = "";
    public SPQuestDateDuration? m_DurationForceOpen; // while a key holds it open
    public int m_Cost;
    public bool m_IsGotDayFirstReward;
    public bool m_IsClear;
    public SPQuestInterval[]? m_Intervals;
    public int m_Index;
    public int m_LimitCount; // runs left
    public int m_Priority;

    /// <summary>The runs that the present interval allows; 0 for any number.</summary>
    public int m_LimitNumber => GetCurrentInterval(Time.LocalNow)?.m_LimitMax ?? 0;

    /// <returns>Null for a stage that the tables don't know.</returns>
    public static SPQuestParam? Create(QuestWorld world, UserStage stage, int index)
    {
        if (MstStage.instance.Search(stage.mst_id) is not { } row) return null;

        var quest = new SPQuestParam
        {
            m_Stage = stage,
            m_QuestType = world.world_type,
            m_KeyItem = world.release_item,
            m_IsOpen = world.is_open,
            m_Title = row.title,
            m_LimitCount = world.limit_count,
            m_Priority = world.priority,
            m_Cost = stage.normal_cost,
            m_IsGotDayFirstReward = stage.normal_dayfirstreward,
            m_IsClear = stage.cleared,
            m_Index = index,
        };
        quest.SetForceOpen(world.opened_at, world.close_at);
        quest.SetIntervals(world.intervals);
        return quest;
    }

    public void SetForceOpen(string? openedAt, string? closeAt)
    {
        if (!TimeUtil.IsNullOrEmpty(openedAt) && !TimeUtil.IsNullOrEmpty(closeAt)) m_DurationForceOpen = Duration(openedAt!, closeAt!);
    }

    public void SetIntervals(QuestInterval[]? intervals)
    {
        if (intervals is not { Length: > 0 }) return;

        m_Intervals = [.. intervals.Select(static interval =>
            new SPQuestInterval((Weekday)interval.day, Duration(interval.start_time ?? "", interval.end_time ?? ""), interval.limit_max))];
    }

    public bool IsForceOpen(DateTime time) => m_DurationForceOpen?.Contains(time) == true;

    /// <summary>The first interval that this moment lies in.</summary>
    public SPQuestInterval? GetCurrentInterval(DateTime now) => m_Intervals?.FirstOrDefault(interval => interval.IsIn(now));

    /// <summary>Until when the quest stays open; <see cref="DateTime.MinValue"/> when there is nothing to count down.</summary>
    public DateTime GetCurrentEndTime(DateTime now)
    {
        var interval = GetCurrentInterval(now);
        if (!IsForceOpen(now)) return m_IsOpen && interval is not null ? interval.m_Duration.m_EndTime : DateTime.MinValue;

        var end = m_DurationForceOpen!.m_EndTime;
        return interval is { m_LimitMax: <= 0 } && interval.m_Duration.m_EndTime > end ? interval.m_Duration.m_EndTime : end;
    }

    public bool IsQuestTypeLimitCount() => m_LimitNumber > 0;

    /// <summary>Tells when the quest is open.</summary>
    public string CreateDetailText()
    {
        const string Heading = "開放日時\n";
        switch (m_Intervals)
        {
            case null or []:
                return Heading;
            case [var only]:
                var (start, end) = only.m_Duration;
                return Heading + (end - start >= TimeSpan.FromDays(1)
                    ? $"{Dated(start)}\n～\n{Dated(end)}"
                    : $"{SPQuestCommon.GetWeekdayString(only.m_Weekday)} {Hours(only)}");
        }

        var text = new StringBuilder(Heading);
        foreach (var group in m_Intervals.GroupBy(Hours))
        {
            var days = group.Select(static interval => SPQuestCommon.GetWeekdayString(interval.m_Weekday)).ToArray();
            text.Append(days.Length >= 7 ? "毎日" : string.Join(' ', days)).Append(' ').Append(group.Key).Append('\n');
        }

        return text.ToString();
    }

    static string Hours(SPQuestInterval interval) =>
        $"{interval.m_Duration.m_StartTime:HH:mm:ss}　～　{interval.m_Duration.m_EndTime:HH:mm:ss}";

    static string Dated(DateTime time) => $"{time:M/d HH:mm:ss}({SPQuestCommon.GetWeekdayString(SPQuestCommon.DayOfWeekToWeekDay(time.DayOfWeek))})";

    static SPQuestDateDuration Duration(string start, string end) => new(Read(start), Read(end));

    // A time of day alone is one of today. What can't be read is never reached.
    static DateTime Read(string text)
    {
        if (TimeSpan.TryParseExact(text, @"hh\:mm\:ss", CultureInfo.InvariantCulture, out var ofDay)) return Time.LocalNow.Date + ofDay;

        return DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : DateTime.MinValue;
    }
}
