/*
 * Builds the options page from panels of rows whose controls read and write GameOptionManager
 * directly through getter and setter pairs. A change therefore takes hold in memory at once, while
 * SaveData runs on leaving the page or when the app is paused. The notice rows go through Notice,
 * which also has the planned local notifications updated.
 */
namespace Tomoshibi;

/// <summary>The player's settings on this machine. Each acts at once; all are saved when the page is left.</summary>
public sealed class OptionMenuView : SubPageContent
{
    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => GameOptionManager.instance.SaveData();

    protected override void OnAppPaused(bool paused)
    {
        // A paused app can be ended by the system without the page being left, so the settings are
        // saved here too.
        if (paused) GameOptionManager.instance.SaveData();
    }

    static int Quality
    {
        // A stored value other than 1 or 2 reads as 0, so OptionLevels has a switch to light; a
        // stored 5 shows the low level. Reading does not write the 0 back.
        get => GameOptionManager.GameQuality is 1 or 2 ? GameOptionManager.GameQuality : 0;
        set => GameOptionManager.GameQuality = value;
    }

    [Template(MenuPage.Folder + nameof(MenuPage.Option))]
    static Node Build() => PageTemplate.Page(new OptionMenuView(), "PlaceTent",
        OptionPanel.Sounds().At(Point.Top, -312, -138),
        OptionPanel.Build("画面",
            OptionPanel.FrameRate(isInBattle: false),
            OptionPanel.Row("画質", OptionLevels.Build(() => Quality, level => Quality = level)))
            .At(Point.Top, -312, -418),
        OptionPanel.Build("お知らせ",
            Notice("霊気が満ちたとき",
                () => GameOptionManager.PushNotificationAPRecovery, isOn => GameOptionManager.PushNotificationAPRecovery = isOn),
            Notice("闘気が満ちたとき",
                () => GameOptionManager.PushNotificationBPRecovery, isOn => GameOptionManager.PushNotificationBPRecovery = isOn),
            Notice("遠征から帰ったとき",
                () => GameOptionManager.PushNotificationExpeditionReturn, isOn => GameOptionManager.PushNotificationExpeditionReturn = isOn),
            Notice("イベントが始まるとき",
                () => GameOptionManager.PushNotificationEventQuestRelease, isOn => GameOptionManager.PushNotificationEventQuestRelease = isOn),
            OptionPanel.Vibration())
            .At(Point.Top, 312, -138));

    // The system must not show a notification that was planned before the player switched it off.
    static Component Notice(string name, Func<bool> get, Action<bool> set) => OptionPanel.Row(name, OptionSwitch.Build(get, isOn =>
    {
        set(isOn);
        // Has to follow set, or the notifications would be planned with the old choice.
        Player.UpdateLocalNotification();
    }));
}
