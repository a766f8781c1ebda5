namespace Tomoshibi;

/// <summary>Presents the two sides of an arena battle for a moment.</summary>
public sealed class StageStartWindow : DialogBase
{
    const string PrefabName = "PrefabStageStartWindow";

    static StageStartWindow? _Instance;

    public ArenaStartFrame _ArenaStartFrame = null!;

    public static StageStartWindow? Instance => _Instance.OrNull();

    /// <summary>Seconds that it stays.</summary>
    public static float ArenaStartWait => 1.8f;

    /// <param name="methodCloseCB">Called on the owner when the window closes; empty for nothing.</param>
    public static void Open(GameInfo info, Node owner, string methodCloseCB)
    {
        if (Instance is not null || Open<StageStartWindow>(PrefabName, PrefabController.DirType.Stage) is not { } window) return;

        _Instance = window;
        window.SetCallBack(owner, "", methodCloseCB);
        if (info.gameType != GameInfo.GAMETYPE.ARENA) return;

        window._ArenaStartFrame.Init(info);
        window.StartRoutine(window.AutoClose());
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    IEnumerator AutoClose()
    {
        yield return Wait.Seconds(ArenaStartWait);
        OnButton_Close();
    }

    [Template("Prefabs/Stage/" + PrefabName)]
    static Node Build() => ArenaTemplate.Start(PrefabName);
}
