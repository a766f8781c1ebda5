/*
 * Hands out test goods while the DebugGoods switch is on: type 1 raises three balances directly,
 * and other types give ten of each item that fits.
 */
namespace Tomoshibi.Server;

/// <summary>Goods for the test menu, when the server's console allows it.</summary>
static class DebugMethods
{
    [Method("debug/prepare_user_for_debug")]
    static Response Prepare(Call call)
    {
        Call.Require(call.Server.Switches.DebugGoods, "デバッグ機能は使えません。");
        if (call.Int("type") == 1)
        {
            call.Player.user.vel += 10_000;
            call.Player.user.zec += 1_000_000;
            call.Player.user.friend_point += 10_000;
        }
        else
        {
            // The filter runs as the loop goes, so each item is checked against what the player
            // holds after the gifts before it.
            foreach (var item in MstItem.instance.list.Where(item => Goods.Fits(call.Player, RewardType.Item, item.id, 10)))
                Goods.Give(call.Player, RewardType.Item, item.id, 10, call.Now);
        }
        return new JsonRpc.DebugPrepare_user_for_debugRes();
    }
}
