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
        var isFirstToday = player.login_bonus_day != GameDay.Of(call.Now);
        if (isFirstToday) player.login_days++;
        var place = (player.login_days - 1) % MstLoginBonus.instance.list.Count;
        if (isFirstToday)
        {
            player.login_bonus_day = GameDay.Of(call.Now);
            Deeds.Add(player, MissionType.LoginTime);
            Deeds.Add(player, MissionType.LoginContinuous);
            var bonus = MstLoginBonus.instance.list[place];
            Presents.Add(player, bonus.typeId, bonus.targetId, bonus.amount, $"ログインボーナス {player.login_days}日目", call.Now);
        }

        return new JsonRpc.Login_bonusRes
        {
            login_bonus = new LoginBonusInfo
            {
                total_login_day = player.login_days,
                daily_bonus = new LoginBonusState { id = 1, day = place % BonusesPerSheet + 1, sheet_num = place / BonusesPerSheet + 1 },
                special_bonus = [],
            },
            last_update_at = call.Now.ToStamp(),
        };
    }
}
