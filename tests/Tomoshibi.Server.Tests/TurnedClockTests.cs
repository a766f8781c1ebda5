using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>Players turn their clocks, and batteries run out: nothing is given twice, and nothing is lost for good.</summary>
public sealed class TurnedClockTests
{
    const int DailyLogin = 201;

    static readonly DateTime s_today = Stamps.Parse("2026-04-08 12:00:00");

    readonly PlayerState player;

    public TurnedClockTests()
    {
        MasterDecoder.SetupMaster(SampleTables.Read());
        player = NewPlayer.Make(1, "トモ", s_today);
    }

    [Theory]
    [InlineData(2, 0, 1, 0, 1)]
    [InlineData(3, 0, 1, 0, 2)]
    [InlineData(1, 0, -4000, 0)]
    [InlineData(2, 0, -4000, 1)]
    [InlineData(1, 4000, 0, 1)]
    [InlineData(2, 4000, 0, 1, 2)] // on the third day back, the days count again
    public void ADayBringsItsBonusOnce(int bonuses, params int[] days)
    {
        var taken = 0;
        foreach (var day in days)
        {
            Come(day);
            if (LoginBonuses.Take(player, s_today.AddDays(day)).daily_bonus is null) continue;

            taken++;
            Missions.Update(player, s_today);
            Missions.Receive(player, DailyLogin, s_today);
        }
        Assert.Equal((bonuses, bonuses), (taken, player.login_days));
    }

    [Fact]
    public void WhatBeganWhileTheClockRanAheadComesToItsEndAllTheSame()
    {
        var user = player.user;
        Come(4000);
        Points.TakeAction(user, user.max_action_point, s_today.AddDays(4000));
        Points.TakeBattle(user, user.max_battle_point, s_today.AddDays(4000));
        player.expedition_data = TeamMethods.SetOut(1, s_today.AddDays(4000));
        var world = MstWorld.instance.list[0];
        QuestMap.OpenByKey(player, world, s_today.AddDays(4000));

        Come(0);
        var expedition = player.expedition_data;
        Assert.Equal((1, TeamMethods.SetOut(1, s_today).limited_at), (expedition.mst_expedition_id, expedition.limited_at));
        Assert.Equal(s_today.AddHours(1).ToStamp(), player.opened_worlds[world.id]);
        Points.TakeAction(user, user.max_action_point, s_today.AddDays(1));
        Points.TakeBattle(user, user.max_battle_point, s_today.AddDays(1));
    }

    [Fact]
    public void RunsOfYearsAheadDoNotCountForEver()
    {
        var (world, sunday) = (MstWorld.instance.Search(51)!, 4);
        Come(4000);
        for (var i = 0; i < 3; i++) QuestMap.Enter(player, world, s_today.AddDays(4000));
        foreach (var day in new[] { 0, 1, sunday }) Come(day);
        Assert.Equal(3, QuestMap.Describe(player, world, s_today.AddDays(sunday)).limit_count);
    }

    [Fact]
    public void TheWelcomeWaitsForWhoeverBeganYearsAgoByTheClock()
    {
        var welcome = Assert.Single(player.present_list);
        Assert.Contains(welcome, Presents.Waiting(player, s_today.AddDays(4000)));
    }

    [Fact]
    public void GiftsThatAClockAheadTookAwayAreBackWithTheRightTime()
    {
        player.present_list.Clear();
        Presents.Add(player, RewardType.Gold, Goods.GoldItem, 1, "", s_today);
        var (held, later) = (player.present_list.Count, s_today.AddDays(4000));
        Presents.Update(player, later);
        Assert.Equal((0, 0), (Presents.Waiting(player, later).Count, Badge()));
        Presents.Update(player, s_today);
        Assert.Equal((held, held), (Presents.Waiting(player, s_today).Count, Badge()));

        for (var i = 0; i < 2 * Presents.MostExpired; i++) Presents.Add(player, RewardType.Gold, Goods.GoldItem, i, "", s_today);
        Presents.Update(player, later);
        Assert.Equal((Presents.MostExpired, 2 * Presents.MostExpired - 1), (player.present_list.Count, player.present_list[^1].amount));

        int Badge() => player.user_notices.Find(notice => notice.type == NoticeType.Present)!.amount;
    }

    [Theory]
    [InlineData(true, 4000)] // the clock was years behind
    [InlineData(true, 30)]
    [InlineData(true, 29)]
    [InlineData(false, 15, 31)] // whoever comes meanwhile can take them
    public void GiftsOfADayOnWhichTheClockWasFarBehindCanStillBeTaken(bool isThere, params int[] days)
    {
        player.present_list.Clear();
        LoginBonuses.Take(player, s_today);
        var gift = player.present_list[0];
        foreach (var day in days) Come(day);
        Assert.Equal(isThere, Presents.Waiting(player, s_today.AddDays(days[^1])).Contains(gift));
    }

    void Come(int day)
    {
        GameDay.Turn(player, s_today.AddDays(day));
        TurnedClock.Mend(player, s_today.AddDays(day));
    }
}
