namespace Tomoshibi.Server;

/// <summary>The arena: matches against the parties of the company's regulars, in seasons of a week.</summary>
static class ArenaMethods
{
    /// <summary>Everybody's points at the start of a season: in the lowest grade, not far below the second.</summary>
    public const int FirstPoints = 10_000;

    const int MatchPoints = 1;
    const int PointsForWin = 50;
    const int PointsForLoss = 5;

    [Method("arena")]
    static Response Info(Call call)
    {
        var player = call.Player;
        GiveBackMissed(player, call.Now);
        var end = GameDay.EndOfWeek(call.Now);
        return new JsonRpc.ArenaRes
        {
            arena_id = SeasonAt(call.Now),
            my_rank = Ranking(player, player.arena_point, call.Now).First(entry => entry.user_id == player.user.id).rank,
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
        Call.Require(call.Int("arena_id") == SeasonAt(call.Now), "このシーズンは終了しました。", RefusalCode.SeasonOver);
        var party = player.team_data[(int)PartyType.Arena - 1];
        Call.Require(BattleStartManager.CanFight(party, hasGuest: false), "部隊に仲間がいません。");
        Points.TakeBattle(player.user, MatchPoints, call.Now);
        var opponent = ArenaRivals.Draw(player, call.Now);
        player.arena_code = Random.Shared.Next(1, int.MaxValue);
        var enemies = ArenaRivals.PartyOf(opponent);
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
        Call.Require(player.arena_code > 0 && call.Text("quest_code", 20) == $"{player.arena_code}", "この対戦は終了しています。");
        var won = call.Int("cleared") == 1;
        player.arena_code = 0;
        player.arena_matches++;
        Deeds.Add(player, MissionType.ArenaPlay);
        player.arena_point += won ? PointsForWin : PointsForLoss;
        if (won)
        {
            player.arena_wins++;
            player.arena.total_arena_win_count++;
            Deeds.Add(player, MissionType.ArenaWins);
        }
        player.arena.max_arena_user_rank = Math.Max(player.arena.max_arena_user_rank, MstArenaRankList.Of(player.arena_point)?.id ?? 0);
        return new JsonRpc.ArenaFinishRes { arena_point = player.arena_point };
    }

    [Method("arena/receive_reward")]
    static Response ReceiveReward(Call call)
    {
        var player = call.Player;
        Call.Require(HasReward(player), "この報酬は、もう受け取っています。", RefusalCode.AlreadyReceived);
        Notices.Set(player, NoticeType.ArenaReward, 0);
        Goods.GiveAll(player,
            ArenaRewards.Of(player.arena_last_ranking, player.arena_last_point).Select(reward => (reward.reward_type, reward.mst_id, reward.amount)), call.Now);
        return new JsonRpc.ArenaReceive_rewardRes();
    }

    [Method("arena/ranking")]
    static Response ShowRanking(Call call)
    {
        var player = call.Player;
        return new JsonRpc.ArenaRankingRes
        {
            arena_ranking_data = new UserArenaRanking
            {
                this_week = Ranking(player, player.arena_point, call.Now),
                last_week = player.arena_last_season == SeasonAt(call.Now) - 1 ? Ranking(player, player.arena_last_point, call.Now) : [],
            },
        };
    }

    public static int SeasonAt(DateTime now) => (int)(GameDay.EndOfWeek(now).Date.Ticks / TimeSpan.TicksPerDay / 7);

    /// <summary>The season ends: whoever has fought in it gets its rewards.</summary>
    public static void EndSeason(PlayerState player, DateTime lastDay, DateTime now)
    {
        if (player.arena_matches > 0)
        {
            // Rewards of an earlier season that haven't been taken go to the gift box.
            if (HasReward(player))
                foreach (var reward in ArenaRewards.Of(player.arena_last_ranking, player.arena_last_point))
                    Presents.Add(player, reward.reward_type, reward.mst_id, reward.amount, "闘技場の報酬", now, isKept: true);

            player.arena_last_season = SeasonAt(lastDay);
            player.arena_last_point = player.arena_point;
            player.arena_last_ranking = Ranking(player, player.arena_point, lastDay).First(entry => entry.user_id == player.user.id).rank;
            Notices.Set(player, NoticeType.ArenaReward, 1);
        }

        (player.arena_point, player.arena_matches, player.arena_wins) = (FirstPoints, 0, 0);
    }

    static bool HasReward(PlayerState player) => player.user_notices.Exists(notice => notice is { type: NoticeType.ArenaReward, is_active: > 0 });

    /// <summary>A player who opens the arena isn't in a match. If the client has missed the last one, or its end, the battle points come back.</summary>
    static void GiveBackMissed(PlayerState player, DateTime now)
    {
        if (player is not { is_match_missed: true, arena_code: > 0 }) return;

        (player.arena_code, player.is_match_missed) = (0, false);
        Points.GiveBattle(player.user, MatchPoints, now);
    }

    static ArenaRankingData[] Ranking(PlayerState player, int points, DateTime now)
    {
        var people = Neighbours.All(player, now).Select(person => Entry(person.user!, person.mst_icon_id, ArenaRivals.PointsOf(person)))
            .Append(Entry(player.user, player.user.selected_usericon, points))
            .OrderByDescending(entry => entry.arena_point).ToArray();
        for (var i = 0; i < people.Length; i++) people[i].rank = i + 1;
        return people;
    }

    static ArenaRankingData Entry(User user, int icon, int points) =>
        new() { user_id = user.id, name = user.name, icon_id = icon, level = user.level, arena_point = points };
}
