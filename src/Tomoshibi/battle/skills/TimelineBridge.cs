namespace Tomoshibi;

/// <summary>Plays the timelines of skills, and keeps what their clips need to know of the scene.</summary>
public sealed class TimelineBridge : Component
{
    static TimelineBridge? s_instance;

    public static TimelineBridge? instance => s_instance.OrNull();

    /// <summary>Whether a battle is played, and not a preview.</summary>
    public static bool GetInGame() => false;

    public static void SetInGame(bool inGame)
    {
    }

    public static CameraFunction? GetDefaultEditorCamera() => null;

    public static void SetDefaultEditorCamera(CameraFunction? camera)
    {
    }

    public static Node? GetEditorCameraPivot() => null;

    public static void SetEditorCameraPivot(Node? pivot)
    {
    }

    public static Camera? GetEditorCamera() => null;

    public static void SetEditorCamera(Camera? camera)
    {
    }

    public static Node? GetCutinRoot() => null;

    public static void SetCutinRoot(Node? root)
    {
    }

    public static CutinList? GetCutinList() => null;

    public static void SetCutinList(CutinList? list)
    {
    }

    public static void Play(Timeline timeline, TimelineBaseUnitLineUp tbulu)
    {
    }

    public static bool NowPlaying() => false;

    /// <summary>Moves the timeline on by seconds. The camera rig calls it once a frame.</summary>
    public static void CameraUpdate(float dt)
    {
    }

    /// <summary>Shakes a preview's camera in this evaluation.</summary>
    public static void AddCameraShakeOffset(ulong frameId, float x, float y)
    {
    }

    /// <summary>Tints everything in this evaluation.</summary>
    public static void GlobalColor(ulong frameId, Color color)
    {
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
