/*
 * Checks that LateRewards.Give hands out what a player has already earned, companions for finished
 * chapters and icons for the highest bond, and that calling it again brings nothing more. The
 * constructor loads the shipped tables before it makes the player and empties the gift box, so
 * that whatever lies there later comes from the calls under test. Rewards either wait in
 * present_list, where TakeAll moves them into the player's belongings, or come directly from
 * QuestRewards.Give.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>Players who had won a chapter, or somebody's trust, before it brought anything.</summary>
public sealed class LateRewardsTests
{
    static readonly DateTime s_today = Stamps.Parse("2027-01-09 12:00:00");

    readonly PlayerState _player;

    public LateRewardsTests()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        _player = NewPlayer.Make(1, "トモ", s_today);
        _player.present_list.Clear();
    }

    [Fact]
    public void CompanionsOfChaptersWonLongAgoComeOnce()
    {
        Assert.Null(QuestRewards.Give(_player, new QuestRun { stage = 10100 }, [1], s_today).chapter_reward); // the chapter has just begun
        LateRewards.Give(_player, s_today);
        Assert.Empty(_player.present_list);

        _player.cleared_stages = [.. MstStage.instance.list.Select(static stage => stage.id)];
        // At two logins, at one by a clock that is years ahead, and with the right clock again.
        foreach (var days in new[] { 0, 0, 4000, 0 })
        {
            // The reward is asked for before Presents.Update, so that the far clock also gets its
            // chance to drop or double what is waiting.
            LateRewards.Give(_player, s_today.AddDays(days));
            Presents.Update(_player, s_today.AddDays(days));
            Assert.Equal([2, 4, 3], Presents.Waiting(_player, s_today.AddDays(days)).Select(static present => present.mst_id));
        }

        // Winning a stage that was added to a finished chapter ends the chapter again, but must not bring its reward twice.
        var last = MstStage.instance.Search(10303)!;
        // With this one stage taken back, the next win completes the chapter a second time.
        _player.cleared_stages.Remove(last.id);
        QuestRewards.Give(_player, new QuestRun { stage = last.id }, [1], s_today);
        TakeAll();
        LateRewards.Give(_player, s_today);
        Assert.Empty(_player.present_list);
        // Companion 1 was there from the start. A reward given twice would show up here as a
        // repeated number.
        Assert.Equal([1, 2, 3, 4], _player.support_chars.Select(static companion => companion.mst_id).Order());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void TheHighestBondBringsThePersonsIcon(bool isLongAgo)
    {
        foreach (var row in MstUnit.instance.list.Where(static row => row.id <= NewPlayer.LastPlayerUnit && row.id % 100 == 1))
            if (!Goods.HasCharacter(_player, row.id)) Goods.GiveUnit(_player, row.id, s_today);
        var top = UnitManager.GetFriendshipMaxLevel();
        foreach (var unit in _player.units)
        {
            // Long ago means that the top level is already reached. Otherwise the experience is
            // one point short of the last row of the unit's type, so that a single quest has to
            // bring the level and the icon.
            var type = MstUnit.instance.Search(unit.mst_id)!.friendshipTypeId;
            (unit.favorite_level, unit.favorite_exp) = isLongAgo ? (top, 9999) : (top - 1, MstUnitFriendshipLevelExp.instance.list.Last(row => row.type == type).exp - 1);
        }

        LateRewards.Give(_player, s_today);
        if (isLongAgo) TakeAll();
        else QuestRewards.Give(_player, new QuestRun { stage = 10100 }, _player.units.Select(static unit => unit.id), s_today);

        Assert.Equal(MstUserIcon.instance.list.Select(static icon => icon.id), _player.user.usericon_list!.Order());
        // By now the icons are owned, so a further call has to leave the box empty in both cases.
        LateRewards.Give(_player, s_today);
        Assert.Empty(_player.present_list);
    }

    void TakeAll()
    {
        // Goods are given while the list is walked, and the list is cleared only afterwards, since
        // removing presents inside the loop would break the enumeration.
        foreach (var present in _player.present_list) Goods.Give(_player, (RewardType)present.type, present.mst_id, present.amount, s_today);
        _player.present_list.Clear();
    }
}
