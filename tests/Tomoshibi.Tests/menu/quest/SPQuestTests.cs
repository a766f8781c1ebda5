/*
 * Checks the rules behind the special quests without opening a page: the text for the time left,
 * the end of an opening, the description of the hours, and the order and choice of tab in the
 * list. Times are measured from one fixed Friday at 18:00, so no test depends on the clock for
 * them. SPQuestList keeps its last position in static state, which outlives the list itself; the
 * tests that build a list therefore call Forget first.
 */
using System.Globalization;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class SPQuestTests
{
    static readonly DateTime s_friday = new(2026, 4, 10, 18, 0, 0);

    /// <summary>
    /// Hours are a total and don't roll over into days: from Friday 18:00 to Tuesday 21:59:59 is 4
    /// days and 3:59:59, thus 99:59:59, and a second later the number grows to three digits.
    /// </summary>
    [Theory]
    [InlineData("2026-04-10 18:00:00", "")]
    [InlineData("2026-04-11 18:00:00", "あと24：00：00")]
    [InlineData("2026-04-14 21:59:59", "あと99：59：59")]
    [InlineData("2026-04-14 22:00:00", "あと100：00：00")]
    public void TheTimeLeftIsToldInHours(string end, string expected)
    {
        var time = DateTime.Parse(end, CultureInfo.InvariantCulture);
        Assert.Equal(expected.Length > 0 ? expected : "このクエストは未開放です", SPQuestCommon.GetTimelimitMessage(s_friday, time));
        // MinValue is what GetCurrentEndTime gives for a quest that isn't open, and it is treated
        // differently from an end that has just been reached.
        Assert.Equal("", SPQuestCommon.GetTimelimitMessage(s_friday, DateTime.MinValue));
    }

    [Fact]
    public void AKeyHoldsAQuestOpenAtLeastAsLongAsItsHours()
    {
        var quest = new SPQuestParam { m_Intervals = [Interval(Weekday.Thursday, 12, 23), Interval(Weekday.Friday, 12, 20)] };
        // The Friday hours cover 18:00, yet without m_IsOpen there is no end to report. Once it is
        // set, Friday's 20 is taken and not Thursday's later 23.
        Assert.Equal(DateTime.MinValue, quest.GetCurrentEndTime(s_friday));
        quest.m_IsOpen = true;
        Assert.Equal(20, quest.GetCurrentEndTime(s_friday).Hour);

        // The key would end at 19, but the hours run until 20 and the later end wins. With the
        // daily interval whose limit is 3, further down, the key's own 19 is returned.
        quest.m_DurationForceOpen = new(s_friday, s_friday.AddHours(1));
        Assert.Equal(20, quest.GetCurrentEndTime(s_friday).Hour);
        quest.m_Intervals = [Interval(Weekday.None, 12, 20) with { m_LimitMax = 3 }];
        Assert.Equal(19, quest.GetCurrentEndTime(s_friday).Hour);
    }

    [Fact]
    public void DaysWithTheSameHoursShareALine()
    {
        var quest = new SPQuestParam { m_Intervals = [Interval(Weekday.Tuesday, 12, 13)] };
        Assert.Equal("開放日時\n火曜 12:00:00　～　13:00:00", quest.CreateDetailText());
        // Monday and Wednesday have equal hours and merge, although another interval stands
        // between them; the line takes the place of the first. Weekday.None is written as every
        // day. With several intervals each line ends in a line break, with a single one it
        // doesn't.
        quest.m_Intervals = [Interval(Weekday.Monday, 12, 13), Interval(Weekday.None, 18, 19), Interval(Weekday.Wednesday, 12, 13)];
        Assert.Equal("開放日時\n月曜 水曜 12:00:00　～　13:00:00\n毎日 18:00:00　～　19:00:00\n", quest.CreateDetailText());
        // A period that reaches over several days is written with dates and weekdays instead of
        // hours alone.
        quest.m_Intervals = [new(Weekday.None, new(new(2018, 4, 1, 4, 0, 0), new(2018, 4, 8, 3, 59, 59)), 0)];
        Assert.Equal("開放日時\n4/1 04:00:00(日曜)\n～\n4/8 03:59:59(日曜)", quest.CreateDetailText());
    }

    [Fact]
    public void OpenPlacesComeFirstAndUsedUpOnesNotAtAll()
    {
        TestRules.Set(new()
        {
            mst_sections = [new() { id = 1 }],
            mst_stages = [new() { id = 1, mstSectionId = 1 }, new() { id = 2, mstSectionId = 1, requireStage = 1 }],
        });
        SPQuestList.Forget();
        var list = new SPQuestList();
        // Four worlds go in and two remain: the one with no runs left and the one of type SPEvent
        // are dropped. The open one then precedes the closed one, though its priority number is 9
        // against 1.
        list.Set(
        [
            World(7, WorldType.SPSpecialGold, isOpen: false, priority: 1), World(8, WorldType.SPSpecialExp, isOpen: true, priority: 9),
            World(9, WorldType.SPSpecialExp, isOpen: true, priority: 2, runs: 0), World(4, WorldType.SPEvent, isOpen: true, priority: 0),
        ]);
        list.TabIndexOpenClose = SPQuestList.SPQuestOpenTab.All;
        Assert.Equal([9, 1], list.GetCurrentList().Select(static quest => quest.Priority));
        list.TabIndexOpenClose = SPQuestList.SPQuestOpenTab.Open;
        Assert.Equal(9, Assert.Single(list.GetCurrentList()).Priority);
        // The second stage waits for the first.
        Assert.Equal(1, Assert.Single(SPQuestList.StagesOf(list.GetCurrentList()[0])).m_Stage.mst_id);
    }

    [Fact]
    public void WhoeverComesForTheFirstTimeFindsAnOpenPlace()
    {
        TestRules.Set(new() { mst_sections = [new() { id = 1 }], mst_stages = [new() { id = 1, mstSectionId = 1 }, new() { id = 2, mstSectionId = 1 }] });
        QuestWorld[] worlds = [World(7, WorldType.SPSpecialGold, isOpen: false, priority: 1), World(6, WorldType.SPSeed, isOpen: true, priority: 2)];
        SPQuestList.Forget();
        var list = new SPQuestList();
        list.Set(worlds);
        // The closed place comes first in the input and has the lower priority number, but the tab
        // of the open one is chosen.
        Assert.Equal(SPQuestList.SPQuestListTab.TabSphereboard, list.Tab);

        list.Tab = SPQuestList.SPQuestListTab.TabSpecial;
        // A saved tab is kept by the next list even though nothing is open there, so memory goes
        // before the search for an open place.
        list.SavePosition();
        list = new SPQuestList();
        list.Set(worlds);
        Assert.Equal(SPQuestList.SPQuestListTab.TabSpecial, list.Tab);
        // Clears the static position again, so that no later test starts on this tab.
        SPQuestList.Forget();
    }

    /// <summary>
    /// Both ends lie on the date of the fixed Friday whatever weekday is passed, so just the day
    /// argument tells the intervals apart by day.
    /// </summary>
    static SPQuestInterval Interval(Weekday day, int from, int to) => new(day, new(s_friday.Date.AddHours(from), s_friday.Date.AddHours(to)), 0);

    /// <summary>
    /// The hours span the whole day, so is_open alone decides whether the world counts as open;
    /// runs = 0 makes a world that is used up. Section 1 and stages 1 and 2 must exist in the rules
    /// of the calling test.
    /// </summary>
    static QuestWorld World(int id, WorldType type, bool isOpen, int priority, int runs = 1) => new()
    {
        id = id, world_type = type, is_open = isOpen, priority = priority, limit_count = runs,
        intervals = [new() { start_time = "00:00:00", end_time = "23:59:59", limit_max = isOpen ? 3 : 0 }],
        sections = [new() { mst_section_id = 1, stages = [new() { mst_id = 1 }, new() { mst_id = 2 }] }],
    };
}
