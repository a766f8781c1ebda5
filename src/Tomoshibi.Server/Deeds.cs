namespace Tomoshibi.Server;

/// <summary>What a player has done, as missions and locks on features count it.</summary>
static class Deeds
{
    // Kinds that no call counts yet stay at 0.
    public static int Count(PlayerState player, MissionType type) => type switch
    {
        MissionType.LoginTotal or MissionType.LoginTime => Math.Max(player.login_days, 1),
        MissionType.UserLevel => player.user.level,
        MissionType.FriendNumber => player.friend_list.Count,
        MissionType.IllustrationUnit => player.units.DistinctBy(unit => unit.mst_id).Count(),
        MissionType.QuestNormalClear => player.cleared_stages.Count,
        MissionType.ArenaPlay => player.arena_matches,
        MissionType.ArenaWins => player.arena.total_arena_win_count,
        _ => 0,
    };
}
