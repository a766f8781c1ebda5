namespace Tomoshibi.Server;

/// <summary>Mends times that were set while the clock ran ahead: players would wait for them in vain once it is right again.</summary>
static class TurnedClock
{
    /// <summary>What began in the future begins now.</summary>
    public static void Mend(PlayerState player, DateTime now)
    {
        var (user, stamp) = (player.user, now.ToStamp());
        if (IsAhead(user.last_action_point_at)) user.last_action_point_at = stamp;
        if (IsAhead(user.last_battle_point_at)) user.last_battle_point_at = stamp;
        var expedition = player.expedition_data;
        if (Expeditions.IsUnderWay(expedition) && IsAhead(expedition.started_at))
            player.expedition_data = Expeditions.SetOut(expedition.mst_expedition_id, now);
        QuestMap.ShutInTime(player, now);

        bool IsAhead(string? time) => string.CompareOrdinal(time, stamp) > 0;
    }
}
