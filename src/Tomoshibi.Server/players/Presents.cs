/*
 * Adds presents to the player's box and removes them once their time is over. Both ways end by
 * setting the notice to the number of presents left, so code that changes present_list elsewhere
 * has to see to the notice itself.
 */
namespace Tomoshibi.Server;

/// <summary>The gift box: what the player gets without having asked waits there.</summary>
static class Presents
{
    const int DaysKept = 30;

    // The tabs of the box.
    const int Items = 1;
    /// <summary>
    /// Only cards go under this tab; every other reward type goes under Items.
    /// </summary>
    const int Cards = 2;

    public static void Add(PlayerState player, RewardType type, int mstId, int amount, string reason, DateTime now)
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
            end_at = now.AddDays(DaysKept).ToStamp(),
        });
        Notices.Set(player, NoticeType.Present, player.present_list.Count);
    }

    /// <summary>Throws away what waited too long.</summary>
    public static void Clear(PlayerState player, DateTime now)
    {
        player.present_list.RemoveAll(present => IsExpired(present, now));
        Notices.Set(player, NoticeType.Present, player.present_list.Count);
    }

    /// <summary>
    /// The comparison is strict: a present whose end is exactly now is still there.
    /// </summary>
    public static bool IsExpired(UserPresentDefaultData present, DateTime now) => Stamps.Parse(present.end_at!) < now;
}
