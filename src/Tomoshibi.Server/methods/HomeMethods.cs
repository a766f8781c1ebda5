namespace Tomoshibi.Server;

/// <summary>What the home screen asks for.</summary>
static class HomeMethods
{
    const int BonusesPerSheet = 15;

    static readonly string[] s_news =
    [
        "【お知らせ】灯火の旅団へようこそ。夜道にはお気をつけて。",
        "【お知らせ】ログインボーナスは毎朝4時に切り替わります。",
    ];

    [Method("periodic_connect")]
    static Response Connect(Call call) => new JsonRpc.Periodic_connectRes
    {
        news_messages = call.Int("type") == (int)PeriodicConnectType.News ? s_news : null,
    };

    /// <summary>The first call of a game day puts that day's bonus into the gift box.</summary>
    [Method("login_bonus")]
    static Response LoginBonus(Call call)
    {
        var player = call.Player;
        var today = GameDay.Of(call.Now);
        if (player.login_bonus_day != today)
        {
            player.login_bonus_day = today;
            player.login_days++;
            var bonuses = MstLoginBonus.instance.list;
            if (bonuses.Count > 0)
            {
                var bonus = bonuses[(player.login_days - 1) % bonuses.Count];
                Presents.Add(player, bonus.typeId, bonus.targetId, bonus.amount, $"ログインボーナス {player.login_days}日目", call.Now);
            }
        }

        var days = Math.Max(player.login_days - 1, 0);
        return new JsonRpc.Login_bonusRes
        {
            login_bonus = new LoginBonusInfo
            {
                total_login_day = player.login_days,
                daily_bonus = new LoginBonusState { id = 1, day = days % BonusesPerSheet + 1, sheet_num = days / BonusesPerSheet + 1 },
                special_bonus = [],
            },
            last_update_at = call.Now.ToStamp(),
        };
    }
}
