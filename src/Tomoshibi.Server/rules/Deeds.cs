namespace Tomoshibi.Server;

/// <summary>What a player has done, as missions and locks on features count it.</summary>
static class Deeds
{
    public static void Add(PlayerState player, MissionType type, int times = 1)
    {
        foreach (var counts in new[] { player.deeds, player.deeds_today, player.deeds_this_week })
            counts[type] = counts.GetValueOrDefault(type) + times;
    }

    /// <summary>How far the player has come with it, since the beginning.</summary>
    public static int Count(PlayerState player, MissionType type) => type switch
    {
        MissionType.LoginTotal => Math.Max(player.login_days, 1),
        MissionType.UserLevel => player.user.level,
        MissionType.UserMyFavorite => player.units.Count(unit => unit.is_favorite),
        MissionType.FriendNumber => player.friend_list.Count,
        // All forms of a character count as one.
        MissionType.IllustrationUnit => player.known_units.Keys.Select(UnitManager.GetSeriesID).Distinct().Count(),
        MissionType.IllustrationMemorial => player.known_cards.Keys.Select(MemoriaManager.GetSeriesID).Distinct().Count(),
        MissionType.UnitLevel => player.units.Max(unit => unit.level),
        MissionType.UnitContribution => player.units.Max(unit => unit.favorite_level),
        MissionType.QuestNormalClear => player.cleared_stages.Count,
        _ => player.deeds.GetValueOrDefault(type),
    };
}
