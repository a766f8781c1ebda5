/*
 * Checks that game days, weeks and months begin at 04:00 and that a term includes both its ends.
 * The tests that depend on the present set TestClock first, and At turns a date into the switch at
 * four on that day.
 */
using System.Globalization;

namespace Tomoshibi.Tests;

public class TimeManagerTests
{
    /// <summary>
    /// Before four the previous day still counts, and week and month follow from that day. Monday
    /// 2024-05-06 at 02:00 belongs to Sunday the 5th, whose week began on April 29; 2025-01-01 at
    /// 01:00 still falls into December 2024.
    /// </summary>
    [Theory]
    [InlineData("2024-05-01 03:59:59", "2024-04-30", "2024-04-29", "2024-04-01")] // Wednesday, before the switch
    [InlineData("2024-05-01 04:00:00", "2024-05-01", "2024-04-29", "2024-05-01")]
    [InlineData("2024-05-06 02:00:00", "2024-05-05", "2024-04-29", "2024-05-01")] // Monday, before the switch
    [InlineData("2024-05-06 04:00:00", "2024-05-06", "2024-05-06", "2024-05-01")]
    [InlineData("2024-05-07 02:00:00", "2024-05-06", "2024-05-06", "2024-05-01")] // Tuesday night is still Monday
    [InlineData("2024-05-12 02:00:00", "2024-05-11", "2024-05-06", "2024-05-01")] // Sunday ends the week
    [InlineData("2024-03-01 01:00:00", "2024-02-29", "2024-02-26", "2024-02-01")]
    [InlineData("2025-01-01 01:00:00", "2024-12-31", "2024-12-30", "2024-12-01")]
    public void DaysWeeksAndMonthsBeginAtFour(string now, string day, string week, string month)
    {
        TestClock.Start(now);

        Assert.Equal(At(day), TimeManager.GetDailyStartDT());
        Assert.Equal(At(week), TimeManager.GetWeeklyStartDT());
        Assert.Equal(At(month), TimeManager.GetMonthlyStartDT());
    }

    [Fact]
    public void ATermIncludesBothItsEnds()
    {
        TestClock.Start("2024-05-01 12:00:00");

        Assert.True(TimeManager.IsToday("2024-05-01 04:00:00"));
        // One tick outside either end is enough to be refused. The switch itself is accepted at
        // both ends, so it counts for the day that ends as well as for the one that begins.
        Assert.False(TimeManager.IsToday(At("2024-05-01").AddTicks(-1)));
        Assert.True(TimeManager.IsToday("2024-05-02 04:00:00"));
        Assert.False(TimeManager.IsToday(At("2024-05-02").AddTicks(1)));
        Assert.True(TimeManager.IsToweek("2024-05-06 04:00:00"));
        Assert.False(TimeManager.IsToweek("2024-05-06 04:00:01"));
        Assert.True(TimeManager.IsTomonth("2024-06-01 04:00:00"));
        Assert.False(TimeManager.IsTomonth("2024-06-01 04:00:01"));
    }

    /// <summary>
    /// Text that holds no date gives false instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData(null)]
    [InlineData("0000-00-00 00:00:00")]
    [InlineData("昨日")]
    public void NoTimeIsNeverToday(string? text) => Assert.False(TimeManager.IsToday(text));

    static DateTime At(string day) => DateTime.Parse(day, CultureInfo.InvariantCulture).AddHours(4);
}
