namespace Tomoshibi.Server;

/// <summary>The game's days begin at four in the morning, and with them its weeks, on Mondays, and its months.</summary>
static class GameDay
{
    // player.day lies in the future if the clock ran ahead then. A player who has since called on so many different days has the
    // right clock again, and their days count.
    const int DaysOfDoubt = 3;

    static readonly TimeOnly s_start = new(4, 0);

    public static int FirstHour => s_start.Hour;

    public static DateOnly Of(DateTime time) => DateOnly.FromDateTime(time.AddHours(-FirstHour));

    /// <summary>When the running week ends.</summary>
    public static DateTime EndOfWeek(DateTime now) => MondayOf(Of(now)).AddDays(7).ToDateTime(s_start);

    /// <summary>A day begins only when it is later than all before: a clock that is turned back brings nothing twice.</summary>
    public static bool Begins(PlayerState player, DateTime now)
    {
        var today = Of(now);
        return today > player.day || today < player.day && player.earlier_days.Append(today).Distinct().Count() >= DaysOfDoubt;
    }

    /// <summary>Lets the player begin anew with what counts for a day, a week or a month.</summary>
    public static void Turn(PlayerState player, DateTime now)
    {
        var (last, today) = (player.day, Of(now));
        var begins = Begins(player, now);
        // Special quests open and close at midnight, and so their runs begin anew then.
        var date = DateOnly.FromDateTime(now);
        if (date > player.date_of_runs || begins && today < last) (player.date_of_runs, player.runs_today) = (date, []);
        if (!begins)
        {
            if (today < last) player.earlier_days.Add(today);
            return;
        }

        player.day = today;
        player.earlier_days.Clear();
        player.stages_won_today.Clear();
        player.draws_today.Clear();
        player.greeted_today.Clear();
        foreach (var friend in player.friend_list) friend.is_gift_friend_point = 0;
        Friendships.WelcomeApplicant(player, last, now);
        Presents.Renew(player, last.ToDateTime(s_start), now);
        Missions.Restart(player, MissionCategory.Day, player.deeds_today, now);
        // A clock that ran ahead has ended the week already.
        if (MondayOf(today) > MondayOf(last))
        {
            Missions.Restart(player, MissionCategory.Week, player.deeds_this_week, now);
            ArenaSeason.End(player, last.ToDateTime(s_start), now);
        }
        if ((today.Year, today.Month) != (last.Year, last.Month)) player.player_info.month_paid_amount = 0;
    }

    static DateOnly MondayOf(DateOnly day) => day.AddDays(-((int)day.DayOfWeek + 6) % 7);
}
