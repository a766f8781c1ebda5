/*
 * Grants login bonuses at most once per game day and puts them in the gift box. Take counts the
 * day first, then asks for the daily, beginner and campaign bonuses, which work from that new
 * count or from a campaign's own. Each helper adds its presents and answers a state to show, or
 * null where none is due.
 */
namespace Tomoshibi.Server;

/// <summary>What players get for coming back: each game day once, into their gift box.</summary>
static class LoginBonuses
{
    const int PerSheet = 15;

    /// <returns>What the player got by this call, to be shown.</returns>
    public static LoginBonusInfo Take(PlayerState player, DateTime now)
    {
        // A repeated call on the same game day ends here, before anything is counted or given, and
        // answers only the total.
        if (player.login_bonus_day == player.day) return new() { total_login_day = player.login_days };

        player.login_bonus_day = player.day;
        // Raised before the bonuses are taken, as they subtract one from it to get a table index.
        player.login_days++;
        Deeds.Add(player, MissionType.LoginTime);
        Deeds.Add(player, MissionType.LoginContinuous);
        return new LoginBonusInfo
        {
            total_login_day = player.login_days,
            daily_bonus = TakeDaily(player, now),
            beginner_bonus = TakeBeginner(player, now),
            special_bonus = [.. MstLoginSpecialBonus.instance.list.Select(campaign => TakeSpecial(player, campaign, now)).OfType<LoginBonusState>()],
        };
    }

    /// <summary>The player has been logged in since an earlier day, and hasn't got today's.</summary>
    public static bool IsOverlooked(PlayerState player, DateTime now) =>
        player.login_bonus_day < player.day && GameDay.Of(Stamps.Parse(player.user.logged_in_at!)) != GameDay.Of(now);

    static LoginBonusState TakeDaily(PlayerState player, DateTime now)
    {
        // The table starts over after its last row, and must not be empty, as the remainder would
        // divide by zero. On the 18th login, with more than 17 rows, place is 17: day 3 of sheet
        // 2.
        var place = (player.login_days - 1) % MstLoginBonus.instance.list.Count;
        var bonus = MstLoginBonus.instance.list[place];
        Presents.Add(player, bonus.typeId, bonus.targetId, bonus.amount, $"ログインボーナス {player.login_days}日目", now);
        return new() { id = bonus.id, day = place % PerSheet + 1, sheet_num = place / PerSheet + 1 };
    }

    static LoginBonusState? TakeBeginner(PlayerState player, DateTime now)
    {
        // Past the table's last row this finds null, which ends the bonus.
        if (MstLoginBeginnerBonus.instance.list.ElementAtOrDefault(player.login_days - 1) is not { } bonus) return null;

        Presents.Add(player, bonus.typeId, bonus.targetId, bonus.amount, $"はじめの七日間 {player.login_days}日目", now);
        return new() { id = bonus.id, day = player.login_days };
    }

    /// <summary>A campaign counts the days on which the player came while it runs.</summary>
    static LoginBonusState? TakeSpecial(PlayerState player, MstLoginSpecialBonus.Param campaign, DateTime now)
    {
        if (campaign.valid == 0 || now < Stamps.Parse(campaign.startAt) || now > Stamps.Parse(campaign.endAt)) return null;

        var day = player.campaign_days.GetValueOrDefault(campaign.id) + 1;
        // The count is stored only if the day has a row. With rows for days 1 to 5, a sixth visit
        // looks for 6, finds none and leaves the count at 5.
        if (MstLoginSpecialBonusList.instance.list.Find(row => row.mstLoginSpecialId == campaign.id && row.loginBonusNum == day) is not { } today) return null;

        player.campaign_days[campaign.id] = day;
        foreach (var reward in MstLoginSpecialBonusReward.instance.list.Where(reward => reward.groupId == today.rewardGroupId))
            Presents.Add(player, reward.typeId, reward.targetId, reward.amount, $"灯火祭 {day}日目", now);
        return new() { id = campaign.id, day = day };
    }
}
