namespace Tomoshibi.Server;

/// <summary>What the home screen asks for.</summary>
static class HomeMethods
{
    static readonly string[] s_news =
    [
        "【お知らせ】灯火の旅団へようこそ。夜道にはお気をつけて。",
        "【お知らせ】ログインボーナスは毎朝4時に切り替わります。",
    ];

    [Method("periodic_connect")]
    static Response Connect(Call call) => new JsonRpc.Periodic_connectRes
    {
        // New players are on the way into the first story, and the strip of the news would only flash past.
        news_messages = call.Int("type") == (int)PeriodicConnectType.News && call.Player.user.is_tutorial_end != 0 ? s_news : null,
    };

    [Method("login_bonus")]
    static Response LoginBonus(Call call) =>
        new JsonRpc.Login_bonusRes { login_bonus = LoginBonuses.Take(call.Player, call.Now), last_update_at = call.Now.ToStamp() };
}
