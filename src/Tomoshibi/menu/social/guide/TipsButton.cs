namespace Tomoshibi;

/// <summary>Opens the tip of its screen. The first time that the screen is seen, the tip comes by itself.</summary>
public sealed class TipsButton : Component
{
    const float Pause = 0.5f;

    public TipsType _TipsType;

    string Key => $"tips:{(int)_TipsType}";

    public void OnClick()
    {
        // Ends OpenByItself, which would open the tip a second time.
        StopAllRoutines();
        TipsDialog.Open(_TipsType);
        PPlayerPrefs.SetInt(Key, 1);
        PPlayerPrefs.Save();
    }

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

        // Waits until no window lies over the page. A player who closes one to go elsewhere leaves during the pause, which ends this routine.
        do
        {
            yield return Wait.Until(IsPageInFront);
            yield return Wait.Seconds(Pause);
        }
        while (!IsPageInFront());

        OnClick();
    }

    // The page may be a window itself.
    bool IsPageInFront() =>
        ScreenFade.Instance is not { IsWorking: true }
        && Node.FindComponents<PaperFade>().TrueForAll(window => window == Node.GetInParents<PaperFade>());
}
