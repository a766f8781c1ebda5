/*
 * Checks which reminders LocalNotificationManager schedules after Player has received new data.
 * The clock stands at noon and the local zone is UTC, so the times in the data and in the expected
 * text compare directly. Scheduled turns the list into one string of message and time, so one
 * assertion covers texts, times, order and absence.
 */
using Tomoshibi.Engine;
using Tomoshibi.util.LocalNotification;

namespace Tomoshibi.Tests;

public sealed class LocalNotificationTests : IDisposable
{
    sealed class FixedClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(2026, 1, 1, 12, 0, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    }

    readonly TestFolders _folders = new();

    public LocalNotificationTests()
    {
        Runtime.Start(new RuntimeOptions { Clock = new FixedClock() });
        // Each kind of reminder gets a text of its own, by which Scheduled tells them apart.
        new MstLocalnotification().list.Add(new() { id = 1, msgApRecovery = "AP", msgBpRecovery = "BP", msgExpeditionReturn = "遠征" });
        Player.DebugClear();
        Player.Debug_OnlineSetup();
    }

    public void Dispose()
    {
        // The option is static and one test turns it off, so it is set back for whatever runs
        // next.
        GameOptionManager.PushNotificationAPRecovery = true;
        Runtime.Stop();
        _folders.Dispose();
    }

    static string Scheduled =>
        string.Join(" ", LocalNotificationManager.Scheduled.Select(note => $"{note.alertBody}{note.fireDate:HH:mm}"));

    [Fact]
    public void RemindersCountFromWhenThePointsWereCountedAndLeaveOutWhatHasPassed()
    {
        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new()
            {
                users = new User
                {
                    action_point = 10, max_action_point = 60, action_point_recover_interval = 300,
                    last_action_point_at = "2026-01-01 11:00:00",
                    battle_point = 1, max_battle_point = 2, battle_point_recover_interval = 600,
                    last_battle_point_at = "2026-01-01 11:00:00",
                },
                expedition_data = new ExpeditionData { limited_at = "2026-01-01 13:30:00" },
            },
        });
        // 50 missing points at 300 seconds each take 4 hours 10 minutes, from 11:00 to 15:10. The
        // one missing battle point was back at 11:10, which is past, so it gets no reminder.
        Assert.Equal("AP15:10 遠征13:30", Scheduled);

        // The server's clock is ahead and no point is missing.
        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new()
            {
                users = new User { action_point = 60, max_action_point = 60, last_action_point_at = "2026-01-01 12:05:00" },
            },
        });
        // Full points need no reminder, even though their time of 12:05 is still to come. The
        // expedition stays because this update says nothing about it.
        Assert.Equal("遠征13:30", Scheduled);

        GameOptionManager.PushNotificationAPRecovery = false;
        // The zero date means that no expedition is under way and takes its reminder away.
        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new() { expedition_data = new() { limited_at = "0000-00-00 00:00:00" } },
        });
        Assert.Equal("", Scheduled);
    }

    [Fact]
    public void WithoutATimeOfTheServerThePointsCountFromNow()
    {
        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new() { users = new User { action_point = 10, max_action_point = 60, action_point_recover_interval = 300 } },
        });

        // The same 4 hours 10 minutes as above, here counted from the clock's 12:00.
        Assert.Equal("AP16:10", Scheduled);
    }
}
