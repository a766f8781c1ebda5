namespace Tomoshibi;

/// <summary>The first scene: it shows nothing but the night, sets what holds for the whole run, and goes on to the splash.</summary>
public sealed class WarmupController : Component
{
    public enum STATE
    {
        END = 5,
        NEXT = 6,
    }

    public const string SceneName = "Warmup";

    const float WaitSeconds = 0.5f;
    const int CachedDays = 30;
    const long CachedBytes = 1 << 30;

    STATE m_State = STATE.END;
    float m_T;

    protected override void OnCreated()
    {
#if !DEBUG
        Log.Minimum = LogLevel.Error;
#endif
        Time.Scale = 1;
        TallyCall.PushInit();
        TelemetryCall.SessionStart();
        Artwork.Prepare("Interface");
        Artwork.Prepare("Title");
        ShippedAsset.Begin<UIIconFrameMaster>(UIIconFrameMaster.AssetName);
        Task.Run(() => BundleCache.Trim(TimeSpan.FromDays(CachedDays), CachedBytes));
    }

    protected override void OnFrame()
    {
        if (m_State != STATE.END) return;

        m_T += Time.UnscaledDelta / WaitSeconds;
        if (m_T < 1) return;

        m_State = STATE.NEXT;
        Scenes.Load(SplashController.SceneName);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build() =>
        [new Node("Warmup") { Components = { new WarmupController(), new Camera { Background = Theme.Night } } }];
}
