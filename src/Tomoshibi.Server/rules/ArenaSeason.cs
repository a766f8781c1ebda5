namespace Tomoshibi.Server;

/// <summary>The arena's seasons, a week each: who stands where, and what it brings in the end.</summary>
static class ArenaSeason
{
    /// <summary>Everybody's points at the start of a season: in the lowest grade, not far below the second.</summary>
    public const int FirstPoints = 10_000;

    public static int At(DateTime now) => (int)(GameDay.EndOfWeek(now).Date.Ticks / TimeSpan.TicksPerDay / 7);

    /// <summary>The season ends: whoever has fought in it gets its rewards.</summary>
    public static void End(PlayerState player, DateTime lastDay, DateTime now)
    {
        if (player.arena_matches > 0)
        {
            // Rewards of an earlier season that haven't been taken go to the gift box.
            if (HasReward(player))
                foreach (var reward in ArenaRewards.Of(player.arena_last_ranking, player.arena_last_point))
                    Presents.Add(player, reward.reward_type, reward.mst_id, reward.amount, "闘技場の報酬", now, isKept: true);

            player.arena_last_season = At(lastDay);
            player.arena_last_point = player.arena_point;
            player.arena_last_ranking = Ranking(player, player.arena_point, lastDay).First(entry => entry.user_id == player.user.id).rank;
            Notices.Set(player, NoticeType.ArenaReward, 1);
        }

        (player.arena_point, player.arena_matches, player.arena_wins) = (FirstPoints, 0, 0);
    }

    /// <summary>What the last season has brought waits to be taken.</summary>
    public static bool HasReward(PlayerState player) => player.user_notices.Exists(notice => notice is { type: NoticeType.ArenaReward, is_active: > 0 });

    public static ArenaRankingData[] Ranking(PlayerState player, int points, DateTime now)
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
