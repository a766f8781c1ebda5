/*
 * Shows the presents waiting for a player and hands out the chosen ones. Listing marks them as
 * browsed; receiving gives the goods and takes the present out of the box in the same step.
 */
namespace Tomoshibi.Server;

/// <summary>The gift box.</summary>
static class PresentMethods
{
    const int MostAtOnce = 40;

    [Method("present")]
    static Response List(Call call)
    {
        foreach (var present in Presents.Waiting(call.Player, call.Now)) present.is_browsed = 1;
        call.Reload = (updates, player) => updates.present_list = [.. Presents.Waiting(player, call.Now)];
        return new JsonRpc.PresentRes();
    }

    [Method("present/receive")]
    static Response Receive(Call call)
    {
        var player = call.Player;
        var ids = call.Longs("present_id_list");
        // Counts the ids as sent: 40 pass, 41 are refused as a whole.
        Call.Require(ids.Length <= MostAtOnce, "一度に受け取れる数を超えています。");
        // The client lists all that has left the box as received, so nothing else may leave it here.
        foreach (var present in Presents.Waiting(player, call.Now).Where(present => ids.Contains(present.id)))
        {
            var type = (RewardType)present.type;
            // Asked anew for each present, after the earlier ones were given. What doesn't fit
            // stays in the box.
            if (!Goods.Fits(player, type, present.mst_id, present.amount)) continue;

            call.Results.Add(Goods.Give(player, type, present.mst_id, present.amount, call.Now));
            player.present_list.Remove(present);
        }
        return new JsonRpc.PresentReceiveRes();
    }
}
