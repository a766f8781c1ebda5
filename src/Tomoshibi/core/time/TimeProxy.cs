namespace Tomoshibi;

/// <summary>
/// Frame times at real speed, whatever the game's time scale: for waits on the server and for story commands. Made on
/// first use.
/// </summary>
public sealed class TimeProxy : Component
{
    const float m_DeltaLimit = 0.1f;

    static TimeProxy? _Instance;

    double m_RealtimeSinceStartup;
    float m_DeltaTime;
    float m_Speed = 1;
    float m_StopWatch;
    bool m_ResetFlag;

    /// <summary>Real seconds since the last frame, 0.1 at most, times <see cref="speed"/>.</summary>
    public static float deltaTime => Clock.m_DeltaTime * Clock.m_Speed;

    /// <summary>Sum of the frame times since the last reset.</summary>
    public static float stopWatch => Clock.m_StopWatch;

    public static float speed
    {
        get => Clock.m_Speed;
        set => Clock.m_Speed = value;
    }

    static TimeProxy Clock => GetInstance() ?? Spawn();

    public static void ResetStopWatch() => Clock.m_StopWatch = 0;

    public static TimeProxy? GetInstance() => _Instance.OrNull();

    public static TimeProxy Spawn() => new Node("_TimeProxy_").Add<TimeProxy>();

    protected override void OnCreated()
    {
        if (!Util.RegisterSingleton(this, ref _Instance)) return;

        m_RealtimeSinceStartup = Time.RealNow;
    }

    protected override void OnFrame()
    {
        if (m_ResetFlag) m_RealtimeSinceStartup = Time.RealNow;
        m_ResetFlag = false;

        var now = Time.RealNow;
        m_DeltaTime = Math.Clamp((float)(now - m_RealtimeSinceStartup), 0, m_DeltaLimit);
        m_RealtimeSinceStartup = now;
        m_StopWatch += m_DeltaTime * m_Speed;

        var seconds = (float)now;
        ShaderGlobals.SetVector("_RealTime", new(seconds / 20, seconds, seconds * 2, seconds * 3));
    }

    // The time that the game spends in the background must not count as a frame's.
    protected override void OnAppPaused(bool paused)
    {
        m_ResetFlag = true;
        m_DeltaTime = 0;
    }
}
