/*
 * Moves one player's clock forwards and backwards and checks what becomes of bonuses, points,
 * expeditions, worlds and presents. Days are offsets from s_today, so 4000 is a clock running
 * years ahead and -4000 one years behind. Come stands for a visit on such a day: it turns the game
 * day and then mends what the clock has upset. The tests act on the shared _player between visits,
 * and each test gets a new one from the constructor.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>Players turn their clocks, and batteries run out: nothing is given twice, and nothing is lost for good.</summary>
public sealed class TurnedClockTests
{
    const int DailyLogin = 201;

    static readonly DateTime s_today = Stamps.Parse("2026-04-08 12:00:00");

    readonly PlayerState _player;

    public TurnedClockTests()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        _player = NewPlayer.Make(1, "トモ", s_today);
    }

    /// <summary>
    /// The first number is the bonuses expected, the rest are the days of the visits. With 0, 1, 0,
    /// 2 the return to day 0 brings nothing, which leaves three. After 4000 the days 0 and 1 bring
    /// nothing either, and only day 2 gives the second bonus.
    /// </summary>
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
            // A null daily_bonus means that this visit brought none, so neither the count nor the
            // mission moves.
            if (LoginBonuses.Take(_player, s_today.AddDays(day)).daily_bonus is null) continue;

            taken++;
            Missions.Update(_player, s_today);
            Missions.Receive(_player, DailyLogin, s_today);
        }
        Assert.Equal((bonuses, bonuses), (taken, _player.login_days));
    }

    [Fact]
    public void WhatBeganWhileTheClockRanAheadComesToItsEndAllTheSame()
    {
        var user = _player.user;
        Come(4000);
        // Both kinds of points are spent to the last while the clock is ahead, so that their
        // recovery has to start from a time in the far future.
        Points.TakeAction(user, user.max_action_point, s_today.AddDays(4000));
        Points.TakeBattle(user, user.max_battle_point, s_today.AddDays(4000));
        _player.expedition_data = Expeditions.SetOut(1, s_today.AddDays(4000));
        var world = MstWorld.instance.list[0];
        QuestMap.OpenByKey(_player, world, s_today.AddDays(4000));

        Come(0);
        var expedition = _player.expedition_data;
        // The same expedition goes on, but ends when one that set out today would.
        Assert.Equal((1, Expeditions.SetOut(1, s_today).limited_at), (expedition.mst_expedition_id, expedition.limited_at));
        Assert.Equal(s_today.AddHours(1).ToStamp(), _player.opened_worlds[world.id]);
        // Taking the full maximum again a day after the return asks for points that have recovered
        // by the mended clock.
        Points.TakeAction(user, user.max_action_point, s_today.AddDays(1));
        Points.TakeBattle(user, user.max_battle_point, s_today.AddDays(1));
    }

    [Fact]
    public void RunsOfYearsAheadDoNotCountForEver()
    {
        // s_today is a Wednesday, so four days later it is Sunday.
        var (world, sunday) = (MstWorld.instance.Search(51)!, 4);
        Come(4000);
        for (var i = 0; i < 3; i++) QuestMap.Enter(_player, world, s_today.AddDays(4000));
        foreach (var day in new[] { 0, 1, sunday }) Come(day);
        Assert.Equal(3, QuestMap.Describe(_player, world, s_today.AddDays(sunday)).limit_count);
    }

    [Fact]
    public void TheWelcomeWaitsForWhoeverBeganYearsAgoByTheClock()
    {
        // A new player has exactly one present, and it must still wait after 4000 days.
        var welcome = Assert.Single(_player.present_list);
        Assert.Contains(welcome, Presents.Waiting(_player, s_today.AddDays(4000)));
    }

    [Fact]
    public void GiftsThatAClockAheadTookAwayAreBackWithTheRightTime()
    {
        _player.present_list.Clear();
        Presents.Add(_player, RewardType.Gold, Goods.GoldItem, 1, "", s_today);
        var (held, later) = (_player.present_list.Count, s_today.AddDays(4000));
        Presents.Update(_player, later);
        Assert.Equal((0, 0), (Presents.Waiting(_player, later).Count, Badge()));
        Presents.Update(_player, s_today);
        // The expired gift had only been hidden: it was kept in the list, so that it can wait
        // again once the clock is right.
        Assert.Equal((held, held), (Presents.Waiting(_player, s_today).Count, Badge()));

        for (var i = 0; i < 2 * Presents.MostExpired; i++) Presents.Add(_player, RewardType.Gold, Goods.GoldItem, i, "", s_today);
        Presents.Update(_player, later);
        // Of the expired gifts only the newest MostExpired are kept. The amounts count up from 0,
        // so the last one shows that the old end of the list was cut.
        Assert.Equal((Presents.MostExpired, 2 * Presents.MostExpired - 1), (_player.present_list.Count, _player.present_list[^1].amount));

        int Badge() => _player.user_notices.Find(notice => notice.type == NoticeType.Present)!.amount;
    }

    /// <summary>
    /// After a single jump the gift still waits, however long it was. With a visit on day 15 the
    /// player had a chance to take it, so by day 31 it is gone.
    /// </summary>
    [Theory]
    [InlineData(true, 4000)] // the clock was years behind
    [InlineData(true, 30)]
    [InlineData(true, 29)]
    [InlineData(false, 15, 31)] // whoever comes meanwhile can take them
    public void GiftsOfADayOnWhichTheClockWasFarBehindCanStillBeTaken(bool isThere, params int[] days)
    {
        _player.present_list.Clear();
        LoginBonuses.Take(_player, s_today);
        var gift = _player.present_list[0];
        foreach (var day in days) Come(day);
        Assert.Equal(isThere, Presents.Waiting(_player, s_today.AddDays(days[^1])).Contains(gift));
    }

    /// <summary>
    /// Mend comes after Turn in each visit, so the tests see the player as left by both.
    /// </summary>
    void Come(int day)
    {
        GameDay.Turn(_player, s_today.AddDays(day));
        TurnedClock.Mend(_player, s_today.AddDays(day));
    }
}
