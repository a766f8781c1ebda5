/*
 * Drives scheduled local notifications with a test clock set to noon and looks at the banner that
 * shows them. Tests schedule notes through LocalNotificationManager, move the clock with Pass and
 * let the runtime step, upon which the banner takes due notes one at a time. Shown joins the text
 * of the whole scene, so an empty string means that no banner is visible. The schedule is static,
 * which is why Dispose cancels what is left.
 */
using Tomoshibi.Engine;
using Tomoshibi.util.LocalNotification;

namespace Tomoshibi.Tests;

public sealed class NotificationTests : IDisposable
{
    readonly TestClock _clock = TestClock.Start("2024-05-01 12:00:00");

    public void Dispose()
    {
        LocalNotificationManager.CancelAll();
        Runtime.Stop();
    }

    static LocalNotificationSetting Note(string time, RepeatType type = RepeatType.NoRepeat, int interval = 0) =>
        new(DateTime.Parse(time), "灯火の旅団", "体力が回復しました") { repeatType = type, repeatInterval = interval };

    static string Shown => string.Concat(Node.FindComponents<Text>().Select(text => text.Value));

    [Fact]
    public void NotesAppearAtTheirTimeOneAfterTheOther()
    {
        LocalNotificationBanner.Start();
        LocalNotificationManager.SendLocalNotification(Note("2024-05-01 12:10:00"));
        LocalNotificationManager.SendLocalNotification(Note("2024-05-01 12:10:00") with { alertBody = "遠征から帰還しました" });
        // This note is already due at noon. Had Cancel failed, it would show at the first step.
        var cancelled = LocalNotificationManager.SendLocalNotification(Note("2024-05-01 12:00:00"));
        LocalNotificationManager.Cancel(cancelled);
        Runtime.Step(1);
        Assert.Equal("", Shown);

        // 600 seconds bring the clock to 12:10, when both remaining notes fall due together.
        _clock.Pass(600);
        Runtime.Step(1);
        Assert.Equal("灯火の旅団体力が回復しました", Shown);
        // Nine more steps of a second are enough for the first banner to leave and the second to
        // take its place.
        for (var i = 0; i < 9; i++) Runtime.Step(1);
        Assert.Equal("灯火の旅団遠征から帰還しました", Shown);
        for (var i = 0; i < 9; i++) Runtime.Step(1);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void WhoeverIsPlayingIsNotCalledBackAlsoNotLater()
    {
        var desktop = new Desktop();
        Device.Services = desktop;
        LocalNotificationBanner.Start();
        LocalNotificationManager.SendLocalNotification(Note("2024-05-01 12:00:00"));
        // The game has focus, so the due note is used up without being shown. Losing focus
        // afterwards must not bring it back.
        Runtime.Step(1);
        desktop.HasGameInFront = false;
        Runtime.Step(1);
        Assert.Equal("", Shown);

        // The counterpart: without focus, a note that falls due does appear.
        LocalNotificationManager.SendLocalNotification(Note("2024-05-01 12:00:00"));
        Runtime.Step(1);
        Assert.NotEqual("", Shown);
    }

    /// <summary>
    /// Two weeks from 1 May is 15 May. A month counts as 30 days, giving 31 May and not 1 June. An
    /// undefined type or an interval of 0 means that the note does not repeat.
    /// </summary>
    [Theory]
    [InlineData(RepeatType.Week, 2, "2024-05-15 12:00:00")]
    [InlineData(RepeatType.Month, 1, "2024-05-31 12:00:00")]
    [InlineData(RepeatType.Hour, 1, "2024-05-01 13:00:00")]
    [InlineData((RepeatType)9, 1, null)]
    [InlineData(RepeatType.Day, 0, null)]
    public void RepeatedNotesWaitForTheirNextTime(RepeatType type, int interval, string? next)
    {
        LocalNotificationManager.SendLocalNotification(Note("2024-05-01 12:00:00", type, interval));

        // Taking a due note also schedules its successor. That one lies in the future, so the
        // second call finds nothing.
        Assert.NotNull(LocalNotificationManager.TakeDue());
        Assert.Null(LocalNotificationManager.TakeDue());
        Assert.Equal(next is null ? [] : [DateTime.Parse(next)], LocalNotificationManager.Scheduled.Select(note => note.fireDate));
    }

    sealed class Desktop : DeviceServices
    {
        public bool HasGameInFront = true;

        public override bool HasFocus => HasGameInFront;
    }
}
