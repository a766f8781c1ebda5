namespace Tomoshibi.Server;

/// <summary>Action and battle points, which come back with time.</summary>
static class Points
{
    public static void TakeAction(User user, int amount, DateTime now)
    {
        CountAction(user, now);
        Call.Require(amount >= 0 && user.action_point >= amount, "霊気が足りません。", RefusalCode.NotEnough);
        // The next point starts to come back when the first one goes.
        if (user.action_point >= user.max_action_point) user.last_action_point_at = now.ToStamp();
        user.action_point -= amount;
        user.upd_action_point_at = now.ToStamp();
    }

    public static void TakeBattle(User user, int amount, DateTime now)
    {
        CountBattle(user, now);
        Call.Require(amount >= 0 && user.battle_point >= amount, "闘気が足りません。", RefusalCode.NotEnough);
        if (user.battle_point >= user.max_battle_point) user.last_battle_point_at = now.ToStamp();
        user.battle_point -= amount;
        user.upd_battle_point_at = now.ToStamp();
    }

    /// <summary>Refills lie on top of what is there; a full player may go above the maximum.</summary>
    public static void GiveAction(User user, int amount, DateTime now)
    {
        CountAction(user, now);
        user.action_point += amount;
        user.upd_action_point_at = now.ToStamp();
    }

    /// <summary>Battle points don't go above the maximum; answers how many were missing.</summary>
    public static int GiveBattle(User user, int amount, DateTime now)
    {
        CountBattle(user, now);
        var given = Math.Min(amount, user.max_battle_point - user.battle_point);
        user.battle_point += given;
        user.upd_battle_point_at = now.ToStamp();
        return given;
    }

    static void CountAction(User user, DateTime now) =>
        (user.action_point, user.last_action_point_at) =
            Count(user.action_point, user.max_action_point, user.action_point_recover_interval, user.last_action_point_at!, now);

    static void CountBattle(User user, DateTime now) =>
        (user.battle_point, user.last_battle_point_at) =
            Count(user.battle_point, user.max_battle_point, user.battle_point_recover_interval, user.last_battle_point_at!, now);

    static (int Points, string CountedAt) Count(int points, int max, int interval, string countedAt, DateTime now)
    {
        var start = Stamps.Parse(countedAt);
        var gained = (int)Math.Clamp((now - start).TotalSeconds / interval, 0, Math.Max(max - points, 0));
        return (points + gained, start.AddSeconds((double)gained * interval).ToStamp());
    }
}
