/*
 * Checks the arena's remaining time, ranking dialog, emblem, grades and rewards. Tests that need
 * master or player data set it with TestRules before they build a view, then run frames so that
 * the view can fill itself. Dispose stops the runtime before the folders are removed.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ArenaTests : IDisposable
{
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// Above a day, minutes and seconds are dropped. Below it the leading unit is not padded, and
    /// neither are minutes that follow hours: 02:03:04 becomes 2:3:04.
    /// </summary>
    [Theory]
    [InlineData("1.02:03:04", "残り 1日 2時間")]
    [InlineData("02:03:04", "残り 2:3:04")]
    [InlineData("00:59:05", "残り 59:05")]
    [InlineData("00:00:00", "残り 0:00")]
    public void TheSeasonsRestIsToldInTheLargestUnits(string left, string expected) =>
        Assert.Equal(expected, ArenaMenuView.TextOf(TimeSpan.Parse(left)));

    /// <summary>
    /// 2026-05-04 is a Monday. At 03:59 the week that began on 04/27 still runs, and at 04:00 the
    /// next one begins.
    /// </summary>
    [Theory]
    [InlineData("2026-05-03 23:00:00", "今週 ( 2026/04/27 ～ 2026/05/04 ）")]
    [InlineData("2026-05-04 03:59:00", "今週 ( 2026/04/27 ～ 2026/05/04 ）")]
    [InlineData("2026-05-04 04:00:00", "今週 ( 2026/05/04 ～ 2026/05/11 ）")]
    public void TheRankingNamesTheSeasonThatRunsUntilFourOnMonday(string now, string expected)
    {
        TestClock.Start(now);
        GameParts.Register();
        ArenaRankingDialog.Open(new());
        Frames.Run(0.1);
        Assert.Equal(expected, ArenaRankingDialog.Instance!._PeriodText.Value);
    }

    [Fact]
    public void EveryPlayerOfTheWeekIsInTheRanking()
    {
        TestRules.Set(new(), new() { users = new() { id = 7 } });
        ArenaRankingDialog.Open(new() { this_week = [new() { name = "一" }, new() { name = "二" }, new() { name = "三" }], last_week = [] });
        Frames.Run(0.5);
        Assert.Equal(["一", "三", "二"], Listed());
        var dialog = ArenaRankingDialog.Instance!;
        // Three players give an ItemMax of 2, so it counts rows and not players.
        Assert.Equal(2, dialog._ScrollLimited.ItemMax);
        dialog.OnButton_Prev();
        // The previous week's list is empty, so the lines must be hidden and the notice shown;
        // going forward has to undo both.
        Assert.Equal((0, true), (Listed().Count(), dialog._Empty.Active));
        dialog.OnButton_Next();
        Assert.Equal((3, false), (Listed().Count(), dialog._Empty.Active));

        // Inactive lines are left out, as they may still hold old names. The ordinal order makes
        // the result independent of the layout, which is why 三 comes before 二.
        static IEnumerable<string> Listed() =>
            ArenaRankingDialog.Instance!.Node.GetAllInChildren<ArenaRankingView>(includeInactive: false).Select(static line => line._NameText.Value).Order(StringComparer.Ordinal);
    }

    [Fact]
    public void NoEmblemIsSeenBeforeThePointsAreKnown()
    {
        TestRules.Set(new() { mst_arena_rank_lists = [new() { id = 2, maxRange = 199 }] }, new());
        var icon = ArenaIcon.Build(72);
        Assert.DoesNotContain(icon._Icons, static emblem => emblem.Active);
        icon.SetIcon(100);
        // The grade with id 2 lights the emblem at index 1.
        Assert.Equal(icon._Icons[1], icon._Icons.Single(static emblem => emblem.Active));
    }

    [Fact]
    public void TheUpperEndOfAGradeBelongsToIt()
    {
        TestRules.Set(new()
        {
            mst_arena_rank_lists =
            [
                new() { id = 1, rank = "蛍火", maxRange = 199, exhibitId1 = 1, exhibitAmount1 = 10 },
                new() { id = 2, rank = "灯心", minRange = 200, maxRange = 399 },
            ],
            mst_arena_rank_rewards = [new() { id = 1, minAreneRank = 1, maxAreneRank = 3, exhibitId2 = 4, exhibitAmount2 = 5 }],
        }, new());
        Assert.Equal(["蛍火", "蛍火", "灯心", null], new[] { 0, 199, 200, 400 }.Select(static points => MstArenaRankList.Of(points)?.rank));
        // Place 3 still lies within 1 to 3 and 199 points within the first grade, so both rewards
        // are given, that for the place first. Slots without an exhibit are left out, here the
        // first slot of the place reward.
        Assert.Equal([(4, 5), (1, 10)], ArenaRewards.Of(lastPlace: 3, lastPoints: 199).Select(static reward => (reward.mst_id, reward.amount)));
        // Zero points belong to the first grade but earn no reward.
        Assert.Empty(ArenaRewards.Of(lastPlace: 4, lastPoints: 0));
    }

    [Fact]
    public void WhoeverIsRenamedOnTheirCardIsSeenSoInTheRankingBehindIt()
    {
        TestRules.Set(new(), new() { users = new() { id = 7, name = "ルカ" } });
        var line = ArenaRankingView.Build();
        line.SetItemData(new() { user_id = 7, name = "ルカ" });
        line.OnTap();
        Frames.Run(0.1);
        // The name changes in the player's data alone. The line has to take it over when the
        // profile dialog closes.
        Player.GetUser()!.name = "ソラ";
        MyProfileDialog.Registered!.CloseDialog();
        Assert.Equal("ソラ", line._NameText.Value);
    }
}
