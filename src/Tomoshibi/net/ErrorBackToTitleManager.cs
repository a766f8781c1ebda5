namespace Tomoshibi;

/// <summary>Brings the player back to the start-up screens after an error that ends the session.</summary>
public class ErrorBackToTitleManager : Component
{
    static ErrorBackToTitleManager? s_instance;

    public static ErrorBackToTitleManager Instance => s_instance.OrNull() ?? (s_instance = Create());

    public void ErrorBackToTitle()
    {
        if (Player.IsTutorial()) HomeTutorialController.Instance!.OnNetworkError();
        if (ScreenFade.Instance is { } fade) fade.SwitchScene("Splash", false, true);
        else Scenes.Load("Splash");
        Player.DebugClear();
    }

    static ErrorBackToTitleManager Create() =>
        new Node(nameof(ErrorBackToTitleManager)) { Persistent = true }.Add<ErrorBackToTitleManager>();
}
