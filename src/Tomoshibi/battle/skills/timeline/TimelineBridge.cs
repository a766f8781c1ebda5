namespace Tomoshibi;

/// <summary>Plays the timelines of skills, and keeps what their clips need to know of the scene.</summary>
public sealed class TimelineBridge : Component
{
    const string Tint = "_GlobalColor";

    static TimelineBridge? s_instance;

    public Director? mainPlayableDirector;

    bool _inGame;
    CameraFunction? _defaultEditorCamera;
    Node? _editorCameraPivot;
    Camera? _editorCamera;
    Node? _cutinRoot;
    CutinList? _cutinList;
    ulong _lastFrameId;

    public static TimelineBridge? instance => s_instance.OrNull();

    /// <summary>Whether a battle is played, and not a preview.</summary>
    public static bool GetInGame() => instance is { _inGame: true };

    public static void SetInGame(bool inGame)
    {
        if (instance is { } bridge) bridge._inGame = inGame;
    }

    /// <summary>What a preview's camera goes back to.</summary>
    public static CameraFunction? GetDefaultEditorCamera() => instance?._defaultEditorCamera.OrNull();

    public static void SetDefaultEditorCamera(CameraFunction? camera)
    {
        if (instance is { } bridge) bridge._defaultEditorCamera = camera;
    }

    public static Node? GetEditorCameraPivot() => instance?._editorCameraPivot.OrNull();

    public static void SetEditorCameraPivot(Node? pivot)
    {
        if (instance is { } bridge) bridge._editorCameraPivot = pivot;
    }

    /// <summary>The camera of a preview; none in battles.</summary>
    public static Camera? GetEditorCamera() => instance?._editorCamera.OrNull();

    public static void SetEditorCamera(Camera? camera)
    {
        if (instance is { } bridge) bridge._editorCamera = camera;
    }

    public static Node? GetCutinRoot() => instance?._cutinRoot.OrNull();

    public static void SetCutinRoot(Node? root)
    {
        if (instance is { } bridge) bridge._cutinRoot = root;
    }

    public static CutinList? GetCutinList() => instance?._cutinList.OrNull();

    public static void SetCutinList(CutinList? list)
    {
        if (instance is { } bridge) bridge._cutinList = list;
    }

    /// <summary>Starts a timeline in place of the one that plays. It goes on with <see cref="CameraUpdate"/>.</summary>
    public static void Play(Timeline timeline, TimelineBaseUnitLineUp tbulu)
    {
        if (MainDirector is not { } director) return;

        director.Stop();
        tbulu.rootPlayableDirector = director;
        tbulu.unit.OrNull()?.EnterTimeline(tbulu);
        TimelineBaseUnitLineUp.Bind(director, tbulu);
        director.Asset = timeline;
        director.Time = 0;
        director.Play();
    }

    public static bool IsPlaying => MainDirector is { IsPlaying: true };

    /// <summary>As <see cref="IsPlaying"/>; at the end it also clears the last shakes and tints.</summary>
    public static bool NowPlaying()
    {
        if (IsPlaying) return true;

        ClearFrame();
        return false;
    }

    /// <summary>Moves the timeline on by seconds. The camera rig calls it once a frame.</summary>
    public static void CameraUpdate(float dt)
    {
        if (MainDirector is not { IsPlaying: true } director) return;

        var duration = director.Duration;
        director.Time += Math.Min(dt, (float)(duration - director.Time));
        director.Evaluate();
        if (director.Time < duration) return;

        var tbulu = TimelineBaseUnitLineUp.Of(director);
        director.Stop();
        TimelineBaseUnitLineUp.Bind(director, null);
        tbulu?.unit.OrNull()?.LeaveTimeline(tbulu);
    }

    /// <summary>Shakes a preview's camera in this evaluation.</summary>
    public static void AddCameraShakeOffset(ulong frameId, float x, float y)
    {
        BeginFrame(frameId);
        if (GetEditorCamera() is { } camera) camera.Node.LocalPosition += new Vector3(x, y, 0);
    }

    /// <summary>Tints everything in this evaluation; alpha is the strength.</summary>
    public static void GlobalColor(ulong frameId, Color color)
    {
        BeginFrame(frameId);
        if (instance is not null) ShaderGlobals.SetColor(Tint, color);
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        // Whoever leaves a battle in the middle of a skill would see its tint on the next place.
        ClearFrame();
        if (s_instance == this) s_instance = null;
    }

    static Director? MainDirector => instance?.mainPlayableDirector.OrNull();

    // Shakes and tints hold for one evaluation: the first to speak in it clears those of the last.
    static void BeginFrame(ulong frameId)
    {
        if (instance is not { } bridge || bridge._lastFrameId == frameId) return;

        bridge._lastFrameId = frameId;
        ClearFrame();
    }

    static void ClearFrame()
    {
        if (GetEditorCamera() is { } camera) camera.Node.LocalPosition = Vector3.Zero;
        ShaderGlobals.SetColor(Tint, Color.Clear);
    }
}
