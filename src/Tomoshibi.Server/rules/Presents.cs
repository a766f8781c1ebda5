namespace Tomoshibi.Server;

/// <summary>The gift box: what the player gets without having asked waits there.</summary>
static class Presents
{
    const int DaysKept = 30;

    /// <summary>How many expired presents are kept, unseen: they count again if the clock only ran ahead.</summary>
    public const int MostExpired = 200;

    // The tabs of the box.
    const int Items = 1;
    const int Cards = 2;

    /// <param name="isKept">It waits until the player takes it.</param>
    public static void Add(PlayerState player, RewardType type, int mstId, int amount, string reason, DateTime now, bool isKept = false)
    {
        var name = Goods.NameOf(type, mstId);
        player.present_list.Add(new UserPresentDefaultData
        {
            id = player.NextId(),
            category = type == RewardType.Memoria ? Cards : Items,
            type = (UserPresentType)type,
            mst_id = mstId,
            amount = amount,
            title = name,
            name = name,
            comment = reason,
            rarity = Goods.RarityOf(type, mstId),
            received_at = now.ToStamp(),
            end_at = isKept ? Stamps.Unset : now.AddDays(DaysKept).ToStamp(),
        });
    }

    /// <summary>What the player can take now.</summary>
    public static List<UserPresentDefaultData> Waiting(PlayerState player, DateTime now) =>
        player.present_list.FindAll(present => !IsExpired(present, now));

    /// <summary>
    /// When the player comes back after <see cref="DaysKept"/> or later, what waited on the last day waits as long again: the clock may
    /// have been far behind then.
    /// </summary>
    public static void Renew(PlayerState player, DateTime lastDay, DateTime now)
    {
        if (now < lastDay.AddDays(DaysKept)) return;

        foreach (var present in Waiting(player, lastDay).Where(present => IsExpired(present, now))) present.end_at = now.AddDays(DaysKept).ToStamp();
    }

    /// <summary>Brings the badge up to date, and throws away the oldest of too many that expired.</summary>
    public static void Update(PlayerState player, DateTime now)
    {
        var expired = player.present_list.FindAll(present => IsExpired(present, now));
        foreach (var present in expired.SkipLast(MostExpired)) player.present_list.Remove(present);
        Notices.Set(player, NoticeType.Present, Waiting(player, now).Count);
    }

    static bool IsExpired(UserPresentDefaultData present, DateTime now) => !now.IsWithin("", present.end_at!);
}
