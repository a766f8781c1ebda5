/*
 * Lays out titled panels of setting rows and supplies the rows for sound, frame rate and
 * vibration. Build stacks finished rows in a frame, and Row puts a caption on the left and adds
 * the controls. The controls come from OptionSlider, OptionSwitch and OptionLevels, which get
 * lambdas over GameOptionManager and so hold no copy of a setting.
 */
namespace Tomoshibi;

/// <summary>Panels of settings, for the page of the menu and for the pause of a battle.</summary>
static class OptionPanel
{
    const float Width = 608;
    const float RowHeight = 66;
    const int MiddleRate = 1;

    // Frames a second in the menus and in battle.
    static readonly (int Menu, int Battle)[] s_frameRates =
    [
        (Config.DEFAULTFRAMERATE_LOW, Config.GAMEFRAMERATE_LOW),
        (Config.DEFAULTFRAMERATE_MIDDLE, Config.GAMEFRAMERATE_MIDDLE),
        (Config.DEFAULTFRAMERATE_HIGH, Config.GAMEFRAMERATE_HIGH),
    ];

    public static Component Build(string title, params ReadOnlySpan<Component> rows)
    {
        // The height grows with the rows: three give 56 + 3 * 66 + 8 = 262. They start at -52,
        // -118 and -184, so the last ends at 250, inside the frame.
        var panel = Theme.Frame("Glass").Sized(Width, 56 + rows.Length * RowHeight + 8)
            .With(Theme.Caption(title, Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(300, 30).At(Point.TopLeft, 26, -16));
        for (var i = 0; i < rows.Length; i++) panel.With(rows[i].At(Point.Top, 0, -52 - i * RowHeight));
        return panel;
    }

    public static Component Row(string name, params ReadOnlySpan<Component> controls) =>
        new UINode(name).Add(new CanvasGroup()).Sized(Width, RowHeight)
            .With(Theme.Caption(name, alignment: Alignment.Left).Sized(360, 40).At(Point.Left, 26))
            .With(controls);

    /// <summary>The volumes, each with its switch.</summary>
    public static Component Sounds() => Build("音",
        Sound("音楽",
            OptionSlider.Build(() => GameOptionManager.VolumeBGM, value => GameOptionManager.VolumeBGM = value),
            OptionSwitch.Build(() => !GameOptionManager.MuteBGM, isOn => GameOptionManager.MuteBGM = !isOn)),
        Sound("効果音",
            OptionSlider.Build(() => GameOptionManager.VolumeSE, value => GameOptionManager.VolumeSE = value),
            OptionSwitch.Build(() => !GameOptionManager.MuteSE, isOn => GameOptionManager.MuteSE = !isOn)),
        Sound("ボイス",
            OptionSlider.Build(() => GameOptionManager.VolumeVoice, value => GameOptionManager.VolumeVoice = value),
            OptionSwitch.Build(() => !GameOptionManager.MuteVoice, isOn => GameOptionManager.MuteVoice = !isOn)));

    /// <param name="isInBattle">Which of a level's rates holds at once.</param>
    public static Component FrameRate(bool isInBattle) => Row("なめらかさ", OptionLevels.Build(GetFrameRate, level =>
    {
        // The level is an index into s_frameRates, so that table needs one entry for each switch
        // of OptionLevels, from low to high.
        var (menu, battle) = s_frameRates[level];
        (GameOptionManager.DefaultFrameRate, GameOptionManager.GameFrameRate) = (menu, battle);
        // Both rates are stored, but only the one for the present place is applied now; the other
        // is for the change between menu and battle.
        Time.TargetFrameRate = isInBattle ? battle : menu;
    }));

    public static Component Vibration() => Row("戦いの終わりに振動する",
        OptionSwitch.Build(() => GameOptionManager.VibrationBattleFinish, isOn => GameOptionManager.VibrationBattleFinish = isOn));

    /// <summary>
    /// The level is not stored but found again from the pair of rates. Both must match one entry;
    /// any other pair gives -1 from IndexOf and is shown as the middle level.
    /// </summary>
    static int GetFrameRate() =>
        Array.IndexOf(s_frameRates, (GameOptionManager.DefaultFrameRate, GameOptionManager.GameFrameRate)) is >= 0 and var level ? level : MiddleRate;

    static Component Sound(string name, Component volume, Component isOn) => Row(name, volume.At(Point.Left, 140), isOn);
}
