/*
 * Puts a gift in the player's box with its name and rarity already looked up through Goods; the
 * goods themselves are not added to the player's holdings here.
 */
namespace Tomoshibi.Server;

/// <summary>The gift box: what the player gets without having asked waits there.</summary>
static class Presents
{
    const int DaysKept = 30;

    public static void Add(PlayerState player, RewardType type, int mstId, int amount, string title, DateTime now)
    {
        player.present_list.Add(new UserPresentDefaultData
        {
            id = player.NextId(),
            type = (UserPresentType)type,
            mst_id = mstId,
            amount = amount,
            title = title,
            comment = "旅団より",
            name = Goods.NameOf(type, mstId),
            rarity = Goods.RarityOf(type, mstId),
            end_at = now.AddDays(DaysKept).ToStamp(),
            received_at = Stamps.Unset,
        });
        // Set after the row is added, so the notice counts the new gift too.
        Notices.Set(player, NoticeType.Present, player.present_list.Count);
    }
}
