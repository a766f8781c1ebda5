/*
 * Checks when QuestMap lets a player into worlds and stages: by weekday and runs left, by key, by
 * the stages won before, and by an event's dates. Times are passed in as fixed moments, so no test
 * depends on the clock. QuestMap.Enter uses up a run, Describe and IsOpen report what is left, and
 * cleared_stages holds the wins. The last test compares this with QuestEventView, which chooses
 * what the player is offered.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

public sealed class QuestMapTests
{
    const int Evolution = 51; // Mondays, Thursdays and Sundays, three runs a day

    readonly PlayerState _player = new();

    public QuestMapTests() => MasterDecoder.SetupMaster(ShippedTables.Read());

    [Theory]
    [InlineData("2026-04-06 12:00:00", 0, true, 3)]
    [InlineData("2026-04-06 12:00:00", 2, true, 1)]
    [InlineData("2026-04-06 12:00:00", 3, false, 0)]
    [InlineData("2026-04-06 00:00:00", 0, true, 3)]
    [InlineData("2026-04-07 00:00:00", 0, false, 0)]
    public void ASpecialWorldIsOpenInItsHoursForSoManyRuns(string time, int runs, bool isOpen, int left)
    {
        // The sixth of April 2026 is a Monday and the seventh a Tuesday. Two runs on Monday leave
        // 1, a third closes the world, and on Tuesday it is closed with 0 left although no run was
        // made.
        var (now, world) = (Stamps.Parse(time), MstWorld.instance.Search(Evolution)!);
        for (var i = 0; i < runs; i++) QuestMap.Enter(_player, world, now);

        var shown = QuestMap.Describe(_player, world, now);
        Assert.Equal((isOpen, left), (shown.is_open, shown.limit_count));
    }

    [Fact]
    public void RunsBeginAnewAtMidnightAsSpecialWorldsOpenThen()
    {
        var player = NewPlayer.Make(1, "トモ", Stamps.Parse("2026-04-05 12:00:00"));
        var world = MstWorld.instance.Search(Evolution)!;
        // Sunday's three runs are used up in its last second. One second later it is Monday and
        // all three are back.
        for (var i = 0; i < 3; i++) QuestMap.Enter(player, world, Stamps.Parse("2026-04-05 23:59:59"));
        Assert.Equal(3, LeftAt("2026-04-06 00:00:00"));

        QuestMap.Enter(player, world, Stamps.Parse("2026-04-06 00:00:00"));
        // One run was made on Monday, so 2 are left. The turn of the game day at four must not
        // give it back, as these worlds count from midnight.
        Assert.Equal(2, LeftAt("2026-04-06 04:00:00")); // a new day for all else
        Assert.Equal(2, LeftAt("2026-04-05 12:00:00")); // by a clock that was turned back

        int LeftAt(string time)
        {
            // The day is turned before the world is described, because the turn is what could
            // wrongly reset the count.
            GameDay.Turn(player, Stamps.Parse(time));
            return QuestMap.Describe(player, world, Stamps.Parse(time)).limit_count;
        }
    }

    [Fact]
    public void AKeyOpensAWorldForAnHour()
    {
        // On a Tuesday the world is closed, so only the key can account for its being open.
        var (now, world) = (Stamps.Parse("2026-04-07 12:00:00"), MstWorld.instance.Search(Evolution)!);
        var until = Stamps.Parse(QuestMap.OpenByKey(_player, world, now));

        Assert.Equal(now.AddHours(1), until);
        // The last second still counts: a key used at 12:00:00 works at 13:00:00 and no longer at
        // 13:00:01.
        Assert.True(QuestMap.IsOpen(_player, world, until));
        Assert.False(QuestMap.IsOpen(_player, world, until.AddSeconds(1)));
    }

    [Fact]
    public void EachStageOfTheStoryOpensTheNext()
    {
        var now = Stamps.Parse("2026-04-07 12:00:00");
        int[] stages = [.. MstStage.instance.list.Where(stage => QuestMap.WorldOf(stage).id == 1).Select(stage => stage.id)];
        foreach (var stage in stages)
        {
            // Stages are won in the order of the table and Except keeps that order, so the first
            // open one has to be the first that is not yet won.
            Assert.Equal(stage,
                stages.Except(_player.cleared_stages).First(id => QuestMap.IsOpen(_player, MstStage.instance.Search(id)!, now)));
            Assert.False(QuestMap.IsOpen(_player, MstWorld.instance.Search(11)!, now)); // its free quests wait for the whole chapter
            _player.cleared_stages.Add(stage);
        }
        Assert.True(QuestMap.IsOpen(_player, MstWorld.instance.Search(11)!, now));
    }

    [Theory]
    [InlineData("2026-04-07 12:00:00", false)]
    [InlineData("2026-12-31 23:59:59", false)]
    [InlineData("2027-01-01 00:00:00", true)]
    public void AStageOfAnEventOpensOnItsDay(string time, bool isOpen)
    {
        var stage = MstStage.instance.list.First(stage => stage.startAt == "2027-01-01 00:00:00");
        // The earlier stages of the section are won beforehand, so that nothing but the date can
        // keep this one closed. It opens with the very second in startAt.
        _player.cleared_stages.AddRange(
            MstStage.instance.list.Where(other => other.mstSectionId == stage.mstSectionId && other.id < stage.id).Select(other => other.id));

        Assert.Equal(isOpen, QuestMap.IsOpen(_player, stage, Stamps.Parse(time)));
    }

    [Fact]
    public void TheEventsPageOffersOnlyWhatCanBeEntered()
    {
        var now = Stamps.Parse("2027-01-02 12:00:00");
        var stages = MstStage.instance.list.Where(stage =>
            QuestMap.WorldOf(stage).worldType == WorldType.SPEvent && now.IsWithin(stage.startAt, stage.endAt)).ToArray();
        foreach (var next in stages)
        {
            // The list is made anew after each win, since a win can both open a stage and change
            // what is offered.
            var offered = QuestEventView.CreateStageList(
                [.. stages.Select(stage => new UserStage { mst_id = stage.id, cleared = QuestMap.IsWon(_player, stage) })]);
            Assert.All(offered, stage => Assert.True(QuestMap.IsOpen(_player, MstStage.instance.Search(stage.mst_id)!, now)));
            // The win is added after the check, so the page is tried with no stage won and then
            // after each further one but the last.
            _player.cleared_stages.Add(next.id);
        }
    }
}
