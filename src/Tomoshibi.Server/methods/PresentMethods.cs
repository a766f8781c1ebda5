namespace Tomoshibi.Server;

/// <summary>The gift box.</summary>
static class PresentMethods
{
    const int MostAtOnce = 40;

    [Method("present")]
    static Response List(Call call)
    {
        Presents.Clear(call.Player, call.Now);
        foreach (var present in call.Player.present_list) present.is_browsed = 1;
        call.Reload = (updates, player) => updates.present_list = [.. player.present_list];
        return new JsonRpc.PresentRes();
    }

    [Method("present/receive")]
    static Response Receive(Call call)
    {
        var player = call.Player;
        var ids = call.Longs("present_id_list");
        Call.Require(ids.Length <= MostAtOnce, "一度に受け取れる数を超えています。");
        // The screen names what is gone as received, so nothing else may leave the box here.
        foreach (var present in player.present_list.FindAll(present => ids.Contains(present.id) && !Presents.IsExpired(present, call.Now)))
        {
            var type = (RewardType)present.type;
            if (!Goods.Fits(player, type, present.mst_id, present.amount)) continue;

            call.Results.Add(Goods.Give(player, type, present.mst_id, present.amount, call.Now));
            player.present_list.Remove(present);
        }
        Notices.Set(player, NoticeType.Present, player.present_list.Count);
        return new JsonRpc.PresentReceiveRes();
    }
}
