/*
 * Runs the player's arena matches, from the summary screen through start and finish to the
 * season's reward and ranking. Start takes a battle point, draws an opponent and stores a random
 * code in arena_code; Finish accepts only that code and sets it back to 0, so a positive
 * arena_code means that a match is open. Info and Start first call GiveBackMissed, which closes a
 * match marked as missed and returns its battle point. Finish adds up points, wins and matches on
 * the player's state, and ArenaSeason ranks the player by those points on request.
 */
namespace Tomoshibi.Server;

/// <summary>The arena: matches against the parties of the company's regulars, in seasons of a week.</summary>
static class ArenaMethods
{
    const int MatchPoints = 1;
    const int PointsForWin = 50;
    const int PointsForLoss = 5;

    [Method("arena")]
    static Response Info(Call call)
    {
        var player = call.Player;
        GiveBackMissed(player, call.Now);
        // Serves as both the end of this season and the start of the next, so the client sees no
        // gap between them.
        var end = GameDay.EndOfWeek(call.Now);
        return new JsonRpc.ArenaRes
        {
            arena_id = ArenaSeason.At(call.Now),
            my_rank = ArenaSeason.Ranking(player, player.arena_point, call.Now).First(entry => entry.user_id == player.user.id).rank,
            arena_point = player.arena_point,
            count_battle = player.arena_matches,
            count_win = player.arena_wins,
            // The client shows all digits of it.
            average = player.arena_matches == 0 ? 0 : MathF.Round((float)player.arena_wins / player.arena_matches, 3),
            arena_last_point = player.arena_last_point,
            arena_last_ranking = player.arena_last_ranking,
            arena_end_at = end.ToStamp(),
            arena_next_start_at = end.ToStamp(),
        };
    }

    [Method("arena/start")]
    static Response Start(Call call)
    {
        var player = call.Player;
        GiveBackMissed(player, call.Now);
        // The client names the season it has on screen. If the week has turned since then, the
        // start is refused before a battle point is taken.
        Call.Require(call.Int("arena_id") == ArenaSeason.At(call.Now), "このシーズンは終了しました。", RefusalCode.SeasonOver);
        // team_data counts from 0, so a party lies one below the value of its PartyType.
        var party = player.team_data[(int)PartyType.Arena - 1];
        Call.Require(BattleStartManager.CanFight(party, hasGuest: false), "部隊に仲間がいません。");
        // Paid only after the season and the party are checked, so a start refused by them doesn't
        // get as far as the payment.
        Points.TakeBattle(player.user, MatchPoints, call.Now);
        var opponent = ArenaRivals.Draw(player, call.Now);
        // The lower bound of 1 keeps 0 free to mean that no match is open. Starting again replaces
        // the code, so only the latest match can be finished.
        player.arena_code = Random.Shared.Next(1, int.MaxValue);
        var enemies = ArenaRivals.PartyOf(opponent);
        // TryAdd keeps the stamp of the first meeting when a unit turns up again.
        foreach (var enemy in enemies) player.seen_units.TryAdd(enemy.unit!.mst_id, call.Now.ToStamp());
        return new JsonRpc.ArenaStartRes
        {
            units = [party.slot1!, party.slot2!, party.slot3!, party.slot4!, party.slot5!, party.slot6!],
            enemy_user = new EnemyUserData
            {
                id = opponent.user!.id,
                name = opponent.user.name,
                selected_usericon = opponent.mst_icon_id,
                level = opponent.user.level,
                arena_point = ArenaRivals.PointsOf(opponent),
                logged_in_at = opponent.user.logged_in_at,
            },
            enemy_team = enemies,
            quest_code = player.arena_code,
            battle_point = player.user.battle_point,
            last_arena_start_at = call.Now.ToStamp(),
        };
    }

    [Method("arena/finish")]
    static Response Finish(Call call)
    {
        var player = call.Player;
        // The test for a positive code comes first, since a client sending "0" would otherwise
        // match the cleared code of a closed match.
        Call.Require(player.arena_code > 0 && call.Text("quest_code", 20) == $"{player.arena_code}", "この対戦は終了しています。");
        var won = call.Int("cleared") == 1;
        // Closes the match, so sending the same finish again is refused and its points count once.
        player.arena_code = 0;
        player.arena_matches++;
        Deeds.Add(player, MissionType.ArenaPlay);
        // A lost match earns points too: two wins and a loss bring 50 + 50 + 5 = 105.
        player.arena_point += won ? PointsForWin : PointsForLoss;
        if (won)
        {
            player.arena_wins++;
            player.arena.total_arena_win_count++;
            Deeds.Add(player, MissionType.ArenaWins);
        }
        // Keeps the highest rank id reached so far. Points for which the list has no rank count as
        // 0 and leave the old value.
        player.arena.max_arena_user_rank = Math.Max(player.arena.max_arena_user_rank, MstArenaRankList.Of(player.arena_point)?.id ?? 0);
        return new JsonRpc.ArenaFinishRes { arena_point = player.arena_point };
    }

    [Method("arena/receive_reward")]
    static Response ReceiveReward(Call call)
    {
        var player = call.Player;
        Call.Require(ArenaSeason.HasReward(player), "この報酬は、もう受け取っています。", RefusalCode.AlreadyReceived);
        Notices.Set(player, NoticeType.ArenaReward, 0);
        // The goods go by the stored rank and points of the last season, not by the running ones.
        Goods.GiveAll(player,
            ArenaRewards.Of(player.arena_last_ranking, player.arena_last_point).Select(reward => (reward.reward_type, reward.mst_id, reward.amount)), call.Now);
        return new JsonRpc.ArenaReceive_rewardRes();
    }

    [Method("arena/ranking")]
    static Response ShowRanking(Call call)
    {
        var player = call.Player;
        // Last week's list is filled only if the player's stored season is the one just before
        // this one. In season 12, a player with 11 stored gets the list, and one with 9 gets an
        // empty one.
        return new JsonRpc.ArenaRankingRes
        {
            arena_ranking_data = new UserArenaRanking
            {
                this_week = ArenaSeason.Ranking(player, player.arena_point, call.Now),
                last_week = player.arena_last_season == ArenaSeason.At(call.Now) - 1 ? ArenaSeason.Ranking(player, player.arena_last_point, call.Now) : [],
            },
        };
    }

    /// <summary>A player who opens the arena isn't in a match. If the client has missed the last one, or its end, the battle points come back.</summary>
    static void GiveBackMissed(PlayerState player, DateTime now)
    {
        // Both conditions must hold: a match that is open but not marked as missed stays open and
        // keeps its battle point.
        if (player is not { is_match_missed: true, arena_code: > 0 }) return;

        (player.arena_code, player.is_match_missed) = (0, false);
        // Returns the same amount that Start took. The code is already 0 here, so calling this
        // again gives nothing more.
        Points.GiveBattle(player.user, MatchPoints, now);
    }
}
