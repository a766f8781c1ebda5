using Tomoshibi.util.LocalNotification;

namespace Tomoshibi;

// What reminds players who are doing something else.
public static partial class Player
{
    /// <summary>Schedules the reminders anew: action points full, battle points full, expedition back.</summary>
    public static void UpdateLocalNotification()
    {
        if (offline) return;

        LocalNotificationManager.CancelAll();
        if (s_user is not { } user) return;

        // The character on the player's icon speaks.
        var speaker = MstUserIcon.instance?.Search(user.selected_usericon)?.mstLocalnotifId ?? 0;
        if (speaker == 0) speaker = 1;
        if (MstLocalnotification.instance?.Search(speaker) is not { } texts)
        {
            Log.Error($"ローカル通知用のマスターデータが見つかりませんでした mstNotifId:{speaker}");
            return;
        }

        if (GameOptionManager.PushNotificationAPRecovery)
        {
            var missing = user.max_action_point - user.action_point;
            Remind(FullAt(UserManager.LastActionPointAt, user.action_point_recover_interval, missing), texts.msgApRecovery);
        }
        if (GameOptionManager.PushNotificationBPRecovery)
        {
            var missing = user.max_battle_point - user.battle_point;
            Remind(FullAt(UserManager.LastBattlePointAt, user.battle_point_recover_interval, missing), texts.msgBpRecovery);
        }
        if (GameOptionManager.PushNotificationExpeditionReturn && TimeManager.TryRead(ExpeditionData?.limited_at, out var back))
            Remind(back, texts.msgExpeditionReturn);
    }

    static void Remind(DateTime? at, string message)
    {
        if (at > Time.LocalNow) LocalNotificationManager.SendLocalNotification(at.Value, "灯火の旅団", message);
    }

    // The points come back one by one after countedAt. Null when none is missing: where the server's clock is ahead, countedAt lies in the
    // future, and would set off a reminder.
    static DateTime? FullAt(DateTime countedAt, int interval, int missing) =>
        missing > 0 ? (countedAt == default ? Time.LocalNow : countedAt).AddSeconds(interval * missing) : null;
}
