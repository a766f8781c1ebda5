namespace Tomoshibi;

/// <summary>From one moment to another, both included.</summary>
public sealed record SPQuestDateDuration(DateTime m_StartTime, DateTime m_EndTime)
{
    public bool Contains(DateTime time) => m_StartTime <= time && time <= m_EndTime;
}

/// <summary>When a special quest is open: on one day of the week or on all, and for so many runs; 0 for any number.</summary>
public sealed record SPQuestInterval(Weekday m_Weekday, SPQuestDateDuration m_Duration, int m_LimitMax)
{
    public bool IsIn(DateTime now) =>
        (m_Weekday == Weekday.None || m_Weekday == SPQuestCommon.DayOfWeekToWeekDay(now.DayOfWeek)) && m_Duration.Contains(now);
}
