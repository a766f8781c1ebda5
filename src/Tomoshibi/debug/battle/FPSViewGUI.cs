/*
 * Shows how many frames went by in the last second. Create opens the prefab that Build lays out,
 * unless a counter is already alive, and makes it persistent so that it outlasts a change of
 * scene. From then on OnFrame counts, and writes and clears the count as each second ends.
 */
namespace Tomoshibi;

/// <summary>Counts the frames of each second. Comes up once, and stays.</summary>
public sealed class FPSViewGUI : Component
{
    const string PrefabName = "PrefabDebugFPSViewGUI";

    static FPSViewGUI? _Instance;

    public Text _FPSText = null!;

    int frameCount;
    double nextTime;

    /// <summary>Only in builds for testers, and while they want to see such things.</summary>
    public static void Create()
    {
        if (_Instance.Alive() || ServerAddress.noDebug || StageLoader.NoDebugBattleInfo) return;

        _Instance = PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Debug, isActive: true)?.Get<FPSViewGUI>();
        if (_Instance is not null) _Instance.Node.Persistent = true;
    }

    protected override void OnStarted() => nextTime = Time.RealNow + 1;

    protected override void OnFrame()
    {
        frameCount++;
        if (Time.RealNow < nextTime) return;

        _FPSText.Value = $"FPS:{frameCount:0.0}";
        frameCount = 0;
        // Goes on from the planned time and not from now, so the small delay of each reading does
        // not add up.
        nextTime++;
    }

    [Template("Prefabs/Debug/" + PrefabName)]
    static Node Build()
    {
        var counter = new FPSViewGUI { _FPSText = Theme.Caption("", 17, Theme.Gold, Alignment.Right).Sized(120, 26).At(Point.TopRight, -8, -76) };
        return new UINode(PrefabName) { Components = { new Canvas { SortingOrder = DialogTemplate.SortingOrder }, counter }, Children = { counter._FPSText } };
    }
}
