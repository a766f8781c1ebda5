/*
 * Checks how arena seasons end and pay for one player. Fight writes a result straight into the
 * player, GameDay.Turn sets the day, and the tests then read points, notices and presents. xUnit
 * makes a new instance for each test, so each starts with a fresh player on the same Wednesday.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

public sealed class ArenaSeasonTests
{
    static readonly DateTime s_wednesday = Stamps.Parse("2026-04-08 12:00:00");

    readonly PlayerState _player;

    public ArenaSeasonTests()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        _player = NewPlayer.Make(1, "トモ", s_wednesday);
    }

    /// <summary>
    /// A notice that is there but no longer active doesn't count.
    /// </summary>
    bool HasReward => _player.user_notices.Exists(notice => notice is { type: NoticeType.ArenaReward, is_active: > 0 });

    [Fact]
    public void ASeasonEndsOnceHoweverTheClockIsTurned()
    {
        GameDay.Turn(_player, s_wednesday.AddDays(7));
        Assert.False(HasReward, "who hasn't fought gets nothing");

        Fight(10_400);
        // Day 7 was already turned above, and none of these days is later, so the season must stay
        // open and the points untouched.
        foreach (var day in new[] { 0, 7, -30, 7 }) GameDay.Turn(_player, s_wednesday.AddDays(day));
        Assert.Equal((10_400, false), (_player.arena_point, HasReward));

        // The first new week since the fight: the points move to arena_last_point, and arena_point
        // starts over.
        GameDay.Turn(_player, s_wednesday.AddDays(14));
        Assert.True(HasReward);
        Assert.Equal((10_400, ArenaSeason.FirstPoints), (_player.arena_last_point, _player.arena_point));
        Assert.InRange(_player.arena_last_ranking, 2, 10);

        // Now the clock goes back by a week, and on from there: days count again from the third one on, but no season ends.
        Fight(10_050);
        foreach (var day in new[] { 7, 8, 9 }) GameDay.Turn(_player, s_wednesday.AddDays(day));
        Assert.Equal((10_050, 10_400), (_player.arena_point, _player.arena_last_point));
    }

    [Fact]
    public void RewardsThatNobodyTookBeforeTheNextSeasonsComeAsPresentsOnce()
    {
        Fight(10_400);
        GameDay.Turn(_player, s_wednesday.AddDays(7));
        // Worked out now, because the end of the next season overwrites ranking and points.
        var rewards = ArenaRewards.Of(_player.arena_last_ranking, _player.arena_last_point);
        // Leaves only the presents that come from here on to be compared.
        _player.present_list.Clear();
        Fight(10_050);
        // Day 14 ends the second season. Nobody fights after it, so days 21 and 28 must add
        // nothing.
        foreach (var day in new[] { 14, 21, 28 }) GameDay.Turn(_player, s_wednesday.AddDays(day));

        Assert.NotEmpty(rewards);
        // Comparing the whole lists also catches a reward that is handed out twice.
        Assert.Equal(
            rewards.Select(reward => (reward.mst_id, reward.amount)),
            Presents.Waiting(_player, s_wednesday.AddYears(1)).Select(present => (present.mst_id, present.amount)));
        Assert.True(HasReward, "those of the second season wait in the arena");
    }

    [Fact]
    public void EveryGradeHasARivalWhoFightsWithOneOfEachAndEveryRewardHasItsPlace()
    {
        var rivals = Neighbours.All(_player, s_wednesday).ToArray();
        // The player takes a place too, so the lowest possible rank is one more than the number of
        // rivals.
        Assert.All(MstArenaRankReward.instance.list, reward => Assert.InRange(reward.minAreneRank, 1, rivals.Length + 1));
        Assert.All(MstArenaRankList.instance.list, grade =>
            Assert.Contains(rivals, rival => MstArenaRankList.Of(ArenaRivals.PointsOf(rival)) == grade));
        Assert.All(rivals.Select(ArenaRivals.PartyOf), party =>
        {
            Assert.Distinct(party.Select(place => UnitManager.GetSeriesID(place.unit!.mst_id)));
            Assert.DoesNotContain(party, place => _player.units.Exists(own => own.id == place.unit!.id));
        });
        // The chat shows rivals by their leader.
        Assert.Distinct(rivals.Select(rival => UnitManager.GetSeriesID(rival.leader_unit!.mst_id)));
    }

    /// <summary>
    /// One match is enough to count as having fought; no battle is played.
    /// </summary>
    void Fight(int points) => (_player.arena_matches, _player.arena_point) = (1, points);
}
