/*
 * Checks the helpers that compare server times with the present, turn them into text, find arena
 * seasons and hold back repeated presses. The clock stands at noon on a Wednesday at the start of
 * each case and moves only when a test calls Pass or Set.
 */
using Tomoshibi.Game.Common;

namespace Tomoshibi.Tests;

public class TimeUtilTests
{
    readonly TestClock _clock = TestClock.Start("2024-05-01 12:00:00"); // a Wednesday

    /// <summary>
    /// An end equal to the present is already over here. An empty or unreadable end means that the
    /// term has no end.
    /// </summary>
    [Theory]
    [InlineData("2024-05-01 12:00:01", true)]
    [InlineData("2024-05-01 12:00:00", false)]
    [InlineData("", true)]
    [InlineData("unreadable", true)]
    public void ATermRunsWhileAWholeSecondIsLeft(string end, bool runs) => Assert.Equal(runs, TimeUtil.IsInTerm(end));

    /// <summary>
    /// The start is exclusive and the end inclusive, unlike in the form without a start, where an
    /// end equal to the present is over. A zero date as the end leaves the term open; as the start
    /// it means that the term has not begun.
    /// </summary>
    [Theory]
    [InlineData("2024-05-01 12:00:00", "", false)] // begins just now
    [InlineData("2024-05-01 11:59:59", "2024-05-01 12:00:00", true)] // ends just now
    [InlineData("2024-05-01 11:59:59", "2024-05-01 11:59:59", false)]
    [InlineData("2024-05-01 11:59:59", "0000-00-00 00:00:00", true)]
    [InlineData("0000-00-00 00:00:00", "2024-05-02 00:00:00", false)]
    public void ATermWithAStartIncludesItsEndOnly(string start, string end, bool runs) =>
        Assert.Equal(runs, TimeUtil.IsInTerm(start, end));

    [Fact]
    public void RemainingSecondsAreCutAndKeptInRange()
    {
        // The clock now shows 11:59:59.5. The half second left is cut to 0, and -3599.5 becomes
        // -3599 because the cut goes towards zero. Unreadable ends and those too far off for an
        // int give int.MaxValue.
        _clock.Pass(-0.5);
        Assert.Equal(0, TimeUtil.GetRemainingTimeTotalSeconds("2024-05-01 12:00:00"));
        Assert.Equal(-3599, TimeUtil.GetRemainingTimeTotalSeconds("2024-05-01 11:00:00"));
        Assert.Equal(int.MaxValue, TimeUtil.GetRemainingTimeTotalSeconds("完了"));
        Assert.Equal(int.MaxValue, TimeUtil.GetRemainingTimeTotalSeconds("9999-01-01 00:00:00"));
    }

    /// <summary>
    /// Whole days are dropped: 90061 is 86400 + 3661, which reads 01:01:01. Negative times read as
    /// zero.
    /// </summary>
    [Theory]
    [InlineData(-5, "00:00:00")]
    [InlineData(3599, "00:59:59")]
    [InlineData(86400, "00:00:00")]
    [InlineData(90061, "01:01:01")]
    public void RemainingTimesReadAsTimesOfDay(int seconds, string text) =>
        Assert.Equal(text, TimeUtil.GetRemainingTimeStamp(seconds, TimeUtil.TIMESTAMP_FORMAT));

    /// <summary>
    /// From 60 minutes on the hours are shown, and the minutes stay even when they are 0.
    /// </summary>
    [Theory]
    [InlineData(45, "45分")]
    [InlineData(60, "1時間0分")]
    [InlineData(125, "2時間5分")]
    public void MinutesReadAsHoursAndMinutes(int minutes, string text) =>
        Assert.Equal(text, TimeUtil.GetRemainingTimeStringFromMin(minutes));

    [Theory]
    [InlineData("2024-01-02 03:04:05", "yyyy-MM-dd HH:mm:ss")]
    [InlineData("2024-01-02 03:04", "yyyy-MM-dd HH:mm")]
    [InlineData("01/02 03:04", "MM/dd HH:mm")]
    [InlineData("2024/01/02 03:04", "yyyy/MM/dd HH:mm")]
    [InlineData("2024/01/02", "yyyy/MM/dd")]
    [InlineData("2024/01/02 03:04:05", "yyyy/MM/dd HH:mm:ss")]
    public void TheFormatOfATextWritesItAgain(string text, string format)
    {
        // The format is found from the text alone, and writing the text with it must change
        // nothing, even where the year is missing.
        Assert.Equal(format, TimeUtil.GetTimestampFormat(text));
        Assert.Equal(text, TimeUtil.NormalizeTimeStringFormat(text, format));
    }

    /// <summary>
    /// The season changes with the date at midnight, although its start carries the hour 4: Monday
    /// at 01:00 already gives the new one. Week -1 moves both ends back by seven days.
    /// </summary>
    [Theory]
    [InlineData("2024-05-01 12:00:00", 0, "2024/04/29", "2024/05/06")]
    [InlineData("2024-05-05 23:00:00", 0, "2024/04/29", "2024/05/06")] // Sunday
    [InlineData("2024-05-06 01:00:00", 0, "2024/05/06", "2024/05/13")] // Monday, before the season begins
    [InlineData("2024-05-05 23:00:00", -1, "2024/04/22", "2024/04/29")]
    public void ArenaSeasonsRunFromMondayToMonday(string now, int week, string start, string end)
    {
        _clock.Set(now);

        Assert.Equal(start, TimeUtil.Get_SeasonStartAt(week));
        Assert.Equal(end, TimeUtil.Get_SeasonEndAt(week));
        Assert.Equal(4, TimeUtil.Get_SeasonStartDate(week).Hour);
    }

    [Fact]
    public void RepeatedPressesCountFromTheLastAcceptedOne()
    {
        // True means that the press came too soon. With presses at 0, 1, 2.5, 3 and 5 seconds,
        // those at 0 and 3 are accepted. Were the refused ones to restart the count, the press at
        // 3 would be refused as well.
        var answers = new List<bool> { TimeUtil.CheckInterval("press", 3) };
        foreach (var pause in new[] { 1, 1.5, 0.5, 2 })
        {
            _clock.Pass(pause);
            answers.Add(TimeUtil.CheckInterval("press", 3));
        }

        Assert.Equal([false, true, true, false, true], answers);
    }

    [Fact]
    public void AnExpeditionBeganItsLengthBeforeItsEnd()
    {
        // Creating the table is enough for TimeUtil to use it. The 90 counts minutes: 12:00 less
        // 90 minutes is 10:30.
        _ = new MstConstant { list = [new() { id = 48, value = "90" }] };

        Assert.Equal(new DateTime(2024, 5, 1, 10, 30, 0), TimeUtil.GetExpeditionStartTime("2024-05-01 12:00:00"));
        // An unreadable end gives 0 here, not int.MaxValue as for the general remaining time.
        Assert.Equal(0, TimeUtil.GetExpeditionRemainingTimeTotalSeconds("完了"));
    }
}
