/*
 * Follows missions from the deeds that fill them to the rewards they pay. Deeds.Add or a change of
 * the player's state makes progress, Missions.Update turns it into scores and statuses,
 * Missions.Receive pays, and GameDay.Turn starts daily and weekly missions anew. Score and Status
 * go through Find, which runs Missions.Update first, so a test may change the player and read the
 * result at once. The ids at the top are rows of the shipped tables, which the constructor has to
 * load before it makes the player.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

public sealed class MissionsTests
{
    const int EightPeople = 109;
    const int DailyLogin = 201;
    const int DailyWins = 202; // three quests a day
    const int WeeklyLogins = 301; // five days a week
    const int ArenaLoop = 151; // ten wins, again and again
    const int FortySparklers = 30001; // a day
    const int Sparkler = 5101;
    const int FirstPanel = 20100;
    const int LeaveTheVillage = 20101; // names its stage

    static readonly DateTime s_monday = Stamps.Parse("2026-04-06 12:00:00");

    readonly PlayerState _player;

    public MissionsTests()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        _player = NewPlayer.Make(1, "トモ", s_monday);
    }

    [Fact]
    public void DailyMissionsBeginAnewEachDayAndWeeklyOnesOnMondays()
    {
        // The weekly score equals the number of days already played: 0 on Monday, 1 on Tuesday, up
        // to 4 on Friday. Friday's login makes it 5 and ends the loop, while the daily wins start
        // from 0 on each of these days.
        for (var day = s_monday; day < s_monday.AddDays(7); day = day.AddDays(1))
        {
            GameDay.Turn(_player, day);
            Assert.Equal((0, (day - s_monday).Days), (Score(DailyWins), Score(WeeklyLogins)));
            Deeds.Add(_player, MissionType.LoginContinuous);
            Deeds.Add(_player, MissionType.QuestNormalClear, 3);
            Assert.Equal(MissionStatus.Achived, Status(DailyWins));
            if (Status(WeeklyLogins) == MissionStatus.Achived) break;
        }
        Assert.Equal(5, Score(WeeklyLogins));

        // The game day changes at four in the morning. At three on the next Monday the old week
        // still holds, and an hour later the mission is empty again.
        GameDay.Turn(_player, s_monday.AddDays(7).Date.AddHours(3));
        Assert.Equal(MissionStatus.Achived, Status(WeeklyLogins));
        GameDay.Turn(_player, s_monday.AddDays(7).Date.AddHours(4));
        Assert.Equal((MissionStatus.Incompleted, 0), (Status(WeeklyLogins), Score(WeeklyLogins)));
        // Its reward belonged to the week that has ended, so asking for it now gets a refusal of
        // its own kind.
        Assert.Equal(RefusalCode.MissionRenewed, Assert.Throws<RefusalException>(() => Missions.Receive(_player, WeeklyLogins, s_monday)).Code);
    }

    [Fact]
    public void RewardsThatWereNotTakenInTimeWaitInTheGiftBox()
    {
        GameDay.Turn(_player, s_monday);
        Deeds.Add(_player, MissionType.LoginTime);
        Deeds.Add(_player, MissionType.QuestNormalClear, 3);
        Missions.Update(_player, s_monday);
        // Of the two finished missions one is taken and one is left. The presents are counted
        // after that, so that the next day can add just the login reward.
        Missions.Receive(_player, DailyWins, s_monday);
        var before = _player.present_list.Count;

        GameDay.Turn(_player, s_monday.AddDays(1));
        var row = MstMission.instance.Search(DailyLogin)!;
        var present = Assert.Single(_player.present_list.Skip(before));
        Assert.Equal((row.mstRewardId, row.param5), (present.mst_id, present.amount));
        // Nobody logged in on the second day, so its turn has nothing to put into the box, and the
        // first day's reward must not come again.
        GameDay.Turn(_player, s_monday.AddDays(2));
        Assert.Equal(before + 1, _player.present_list.Count);
    }

    [Fact]
    public void ARepeatingMissionKeepsWhatWasDoneBeyondIt()
    {
        // Twelve wins show as 10 of 10. Receiving takes ten away and leaves 2 towards the next
        // round.
        Deeds.Add(_player, MissionType.ArenaWins, 12);
        Assert.Equal((MissionStatus.Achived, 10), (Status(ArenaLoop), Score(ArenaLoop)));
        Missions.Receive(_player, ArenaLoop, s_monday);
        Assert.Equal((MissionStatus.Incompleted, 2), (Status(ArenaLoop), Score(ArenaLoop)));
    }

    [Fact]
    public void WhatTheFestivalCollectsCountsWhereverItComesFrom()
    {
        // No deed is reported here. Giving the item has to move the mission by itself, by the
        // amount given.
        Goods.Give(_player, RewardType.Item, Sparkler, 30, s_monday);
        Assert.Equal(30, Score(FortySparklers));
    }

    [Fact]
    public void ARewardThatThePlayerHasNoRoomForWaitsInTheGiftBox()
    {
        var row = MstMission.instance.Search(DailyLogin)!;
        var held = _player.items.Find(item => item.mst_item_id == row.mstRewardId)!;
        // There is room for one more. The reward is not split: the held amount stays at max - 1
        // and the full param5 goes into the box.
        held.amount = held.max - 1;
        Deeds.Add(_player, MissionType.LoginTime);
        Assert.Equal(MissionStatus.Achived, Status(DailyLogin));

        Missions.Receive(_player, DailyLogin, s_monday);
        var present = _player.present_list[^1];
        Assert.Equal((held.max - 1, row.mstRewardId, row.param5), (held.amount, present.mst_id, present.amount));
    }

    [Fact]
    public void WhoeverEvolvesIsStillTheSamePerson()
    {
        Assert.Equal(5, Score(EightPeople));
        // The unit becomes another row of the table. A count of distinct rows ever owned would
        // rise to 6, but the mission counts people.
        _player.units[0].mst_id = MstUnitEvolution.instance.Search(_player.units[0].mst_id)!.newUnitId;
        _player.Settle();
        Assert.Equal(5, Score(EightPeople));
    }

    [Fact]
    public void AMissionThatNamesAStageWantsThatOne()
    {
        int stage = MstMission.instance.Search(LeaveTheVillage)!.param1;
        // Another stage is won first, to show that a win alone is not enough when param1 names a
        // stage.
        _player.cleared_stages.Add(MstStage.instance.list.Find(other => other.id != stage)!.id);
        Assert.Equal(MissionStatus.Incompleted, Status(LeaveTheVillage));
        _player.cleared_stages.Add(stage);
        Assert.Equal(MissionStatus.Achived, Status(LeaveTheVillage));
    }

    [Fact]
    public void APanelIsDoneWhenAllItsRewardsWereTaken()
    {
        // The cells of a panel have the ids that follow the panel's own, up to 99 of them, so
        // 20101 belongs to panel 20100.
        var cells = _player.mission_list.FindAll(mission => mission.mst_mission_id is > FirstPanel and < FirstPanel + 100);
        foreach (var cell in cells)
        {
            // This is checked before each cell is taken, so the panel must stay open up to the
            // last one. Its score is then the number of cells received.
            Assert.Equal(MissionStatus.Incompleted, Status(FirstPanel));
            cell.status = MissionStatus.Achived;
            Missions.Receive(_player, cell.mst_mission_id, s_monday);
        }
        Assert.Equal((MissionStatus.Achived, cells.Count), (Status(FirstPanel), Score(FirstPanel)));
    }

    [Fact]
    public void TheBadgeOfTheSheetsCountsOnlyWhatCanBeReceived()
    {
        var cells = _player.mission_list.FindAll(mission => MstMission.instance.Search(mission.mst_mission_id)!.missionCategory == MissionCategory.PanelChild);
        // The statuses are set by hand and nothing is received, so Missions.Update has to work out
        // the badge from the list alone.
        foreach (var cell in cells) cell.status = MissionStatus.Achived;
        Missions.Update(_player, s_monday);
        Assert.Equal(9, _player.user_notices.Find(notice => notice.type == NoticeType.PanelClear)!.amount);
    }

    int Score(int id) => Find(id).score;

    MissionStatus Status(int id) => Find(id).status;

    MissionList Find(int id)
    {
        // The update runs with Monday's time even when a test has turned the day further, so the
        // turning of days is left to GameDay.Turn. An id that is not in the player's list ends in
        // a null reference in Score or Status.
        Missions.Update(_player, s_monday);
        return _player.mission_list.Find(mission => mission.mst_mission_id == id)!;
    }
}
