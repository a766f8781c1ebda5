namespace Tomoshibi;

// The home tutorial tells the server how far the player is, and waits for the answers to some calls.
public static partial class Player
{
    /// <summary>The step of the tutorial's script that the server is told of.</summary>
    public static int ServerTutorialProgress { get; private set; }

    public static bool IsTutorial() => s_user is { is_tutorial_end: 0 } && HomeTutorialController.Instance is not null;

    public static void SetServerTutorialProgress(int progress) => ServerTutorialProgress = progress;

    public static TutorialState? GetTutorialState() => s_user is null
        ? null
        : new TutorialState { is_finish = s_user.is_tutorial_end > 0 ? 1 : 0, progress = ServerTutorialProgress };

    static void TellTutorial(Action<HomeTutorialController> tell)
    {
        if (IsTutorial()) tell(HomeTutorialController.Instance!);
    }

    // Goes by the state that the request sent: its answer may have ended the tutorial.
    static void TellTutorial(TutorialState? sent, Action<HomeTutorialController> tell)
    {
        if (sent is { is_finish: 0 } && HomeTutorialController.Instance is { } tutorial) tell(tutorial);
    }
}
