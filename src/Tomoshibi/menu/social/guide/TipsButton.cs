namespace Tomoshibi;

/// <summary>Opens the tip of its screen. The first time that the screen is seen, the tip comes by itself.</summary>
public sealed class TipsButton : Component
{
    const float Pause = 0.5f;

    public TipsType _TipsType;

    string Key => $"tips:{(int)_TipsType}";

    public void OnClick() => TipsDialog.Open(_TipsType);

    /// <summary>A round question mark.</summary>
    public static Component Build(TipsType type)
    {
        var tips = new TipsButton { _TipsType = type };
        return Theme.RoundButton("Help", tips.OnClick).Node.Add(tips);
    }

    protected override void OnShown()
    {
        if (_TipsType != TipsType.None && PPlayerPrefs.GetInt(Key, 0) != 1) StartRoutine(OpenByItself());
    }

    IEnumerator OpenByItself()
    {
        // Whoever is being led through the menus has enough to read.
        if (Player.IsTutorial()) yield break;

        while (ScreenFade.Instance is { IsWorking: true }) yield return null;
        yield return Wait.Seconds(Pause);

        OnClick();
        PPlayerPrefs.SetInt(Key, 1);
        PPlayerPrefs.Save();
    }
}
