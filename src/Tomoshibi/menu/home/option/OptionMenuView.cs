namespace Tomoshibi;

/// <summary>The player's settings on this machine. Each acts at once; all are saved when the page is left.</summary>
public sealed class OptionMenuView : SubPageContent
{
    const float PanelWidth = 608;
    const float RowHeight = 66;

    enum FrameRateLevel { Low, Middle, High }

    // Frames a second in the menus and in battle.
    static readonly (int Menu, int Battle)[] s_frameRates =
    [
        (Config.DEFAULTFRAMERATE_LOW, Config.GAMEFRAMERATE_LOW),
        (Config.DEFAULTFRAMERATE_MIDDLE, Config.GAMEFRAMERATE_MIDDLE),
        (Config.DEFAULTFRAMERATE_HIGH, Config.GAMEFRAMERATE_HIGH),
    ];

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => GameOptionManager.instance.SaveData();

    protected override void OnAppPaused(bool paused)
    {
        if (paused) GameOptionManager.instance.SaveData();
    }

    static int FrameRate
    {
        get => Array.IndexOf(s_frameRates, (GameOptionManager.DefaultFrameRate, GameOptionManager.GameFrameRate)) is >= 0 and var level
            ? level
            : (int)FrameRateLevel.Middle;
        set
        {
            (GameOptionManager.DefaultFrameRate, GameOptionManager.GameFrameRate) = s_frameRates[value];
            Time.TargetFrameRate = s_frameRates[value].Menu;
        }
    }

    static int Quality
    {
        get => GameOptionManager.GameQuality is 1 or 2 ? GameOptionManager.GameQuality : 0;
        set => GameOptionManager.GameQuality = value;
    }

    [Template(MenuPage.Folder + nameof(MenuPage.Option))]
    static Node Build() => PageTemplate.Page(new OptionMenuView(), "PlaceTent",
        Panel("音",
            Sound("音楽",
                OptionSlider.Build(() => GameOptionManager.VolumeBGM, value => GameOptionManager.VolumeBGM = value),
                OptionSwitch.Build(() => !GameOptionManager.MuteBGM, isOn => GameOptionManager.MuteBGM = !isOn)),
            Sound("効果音",
                OptionSlider.Build(() => GameOptionManager.VolumeSE, value => GameOptionManager.VolumeSE = value),
                OptionSwitch.Build(() => !GameOptionManager.MuteSE, isOn => GameOptionManager.MuteSE = !isOn)),
            Sound("ボイス",
                OptionSlider.Build(() => GameOptionManager.VolumeVoice, value => GameOptionManager.VolumeVoice = value),
                OptionSwitch.Build(() => !GameOptionManager.MuteVoice, isOn => GameOptionManager.MuteVoice = !isOn)))
            .At(Point.TopLeft, 24, -138),
        Panel("画面",
            Row("なめらかさ", OptionLevels.Build(() => FrameRate, level => FrameRate = level)),
            Row("画質", OptionLevels.Build(() => Quality, level => Quality = level)))
            .At(Point.TopLeft, 24, -418),
        Panel("お知らせ",
            Notice("霊気（AP）が満ちたとき",
                () => GameOptionManager.PushNotificationAPRecovery, isOn => GameOptionManager.PushNotificationAPRecovery = isOn),
            Notice("闘気（BP）が満ちたとき",
                () => GameOptionManager.PushNotificationBPRecovery, isOn => GameOptionManager.PushNotificationBPRecovery = isOn),
            Notice("遠征から帰ったとき",
                () => GameOptionManager.PushNotificationExpeditionReturn, isOn => GameOptionManager.PushNotificationExpeditionReturn = isOn),
            Notice("イベントが始まるとき",
                () => GameOptionManager.PushNotificationEventQuestRelease, isOn => GameOptionManager.PushNotificationEventQuestRelease = isOn),
            Row("戦いの終わりに振動する",
                OptionSwitch.Build(() => GameOptionManager.VibrationBattleFinish, isOn => GameOptionManager.VibrationBattleFinish = isOn)))
            .At(Point.TopRight, -24, -138));

    static Component Panel(string title, params ReadOnlySpan<Component> rows)
    {
        var panel = Theme.Frame("Glass").Sized(PanelWidth, 56 + rows.Length * RowHeight + 8)
            .With(Theme.Caption(title, Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(300, 30).At(Point.TopLeft, 26, -16));
        for (var i = 0; i < rows.Length; i++) panel.With(rows[i].At(Point.Top, 0, -52 - i * RowHeight));
        return panel;
    }

    static Component Row(string name, params ReadOnlySpan<Component> controls) =>
        new UINode(name).Add(new CanvasGroup()).Sized(PanelWidth, RowHeight)
            .With(Theme.Caption(name, alignment: Alignment.Left).Sized(360, 40).At(Point.Left, 26))
            .With(controls);

    static Component Sound(string name, Component volume, Component isOn) => Row(name, volume.At(Point.Left, 140), isOn);

    // What is switched off is taken off the system's list at once.
    static Component Notice(string name, Func<bool> get, Action<bool> set) => Row(name, OptionSwitch.Build(get, isOn =>
    {
        set(isOn);
        Player.UpdateLocalNotification();
    }));
}
