namespace Tomoshibi;

/// <summary>Brings the player back to the start-up screens after an error that ends the session.</summary>
public class ErrorBackToTitleManager : Component
{
    static ErrorBackToTitleManager? s_instance;

    bool _isLeaving;

    public static ErrorBackToTitleManager Instance => s_instance.OrNull() ?? (s_instance = Create());

    public void ErrorBackToTitle()
    {
        if (Player.IsTutorial()) HomeTutorialController.Instance!.OnNetworkError();
        Player.DebugClear();
        if (_isLeaving) return;

        _isLeaving = true;
        StartRoutine(GoToSplash());
    }

    /// <summary>The same, once the error dialog is closed. Its own callback isn't enough: another error may have replaced it.</summary>
    public void LeaveOnceRead() => StartRoutine(LeaveAfterDialog());

    IEnumerator LeaveAfterDialog()
    {
        var scene = Scenes.Active;
        yield return Wait.Until(() => ErrorDialog.Registered is null || Scenes.Active != scene);
        if (Scenes.Active == scene) ErrorBackToTitle();
    }

    // SwitchScene does nothing while a fade runs.
    IEnumerator GoToSplash()
    {
        yield return Wait.Until(static () => ScreenFade.Instance is not { IsWorking: true });
        var scene = Scenes.Active;
        if (ScreenFade.Instance is { } fade) fade.SwitchScene(SplashController.SceneName, userBar: false, useFadeMark: true);
        else Scenes.Load(SplashController.SceneName);
        yield return Wait.Until(() => Scenes.Active != scene);
        _isLeaving = false;
    }

    static ErrorBackToTitleManager Create() =>
        new Node(nameof(ErrorBackToTitleManager)) { Persistent = true }.Add<ErrorBackToTitleManager>();
}
