namespace Tomoshibi.Server;

/// <summary>What began while the clock ran ahead would lie in the future once it is right again, and be waited for in vain.</summary>
static class TurnedClock
{
    /// <summary>Lets it begin now.</summary>
    public static void Mend(PlayerState player, DateTime now)
    {
        var (user, stamp) = (player.user, now.ToStamp());
        if (IsAhead(user.last_action_point_at)) user.last_action_point_at = stamp;
        if (IsAhead(user.last_battle_point_at)) user.last_battle_point_at = stamp;
        var expedition = player.expedition_data;
        if (TeamMethods.IsUnderWay(expedition) && IsAhead(expedition.started_at))
            player.expedition_data = TeamMethods.SetOut(expedition.mst_expedition_id, now);
        QuestMap.ShutInTime(player, now);

        bool IsAhead(string? time) => string.CompareOrdinal(time, stamp) > 0;
    }
}
