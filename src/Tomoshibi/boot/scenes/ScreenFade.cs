namespace Tomoshibi;

/// <summary>
/// Covers the change from one scene to the next: the picture blurs and darkens while the next scene loads, and the next
/// one can clear it again. Stands on the fade camera of each scene.
/// </summary>
public sealed class ScreenFade : Component
{
    /// <summary>The blur's full reach in pixels.</summary>
    const float FullSpread = 4;

    /// <summary>Seconds in the dark before players are to see that a scene still loads.</summary>
    const double Patience = 1;

    static ScreenFade? _Instance;

    public float m_BlurPower = 1;
    public Color _FadeInColor = Color.Black;
    public Color _FadeOutColor = Color.Black;
    public Node? _FadeMark;
    public Node? m_BarRoot;
    public Graphic? m_BarBack;
    public Image? m_Bar;

    Camera? m_Camera;
    ScreenFadeBlur? m_Blur;

    public static ScreenFade? Instance => _Instance.OrNull();

    /// <summary>A fade or a change of scenes is under way.</summary>
    public bool IsWorking { get; private set; }

    // A paused battle stops the game's clock, but the fade that leads out of it has to go on.
    static float FrameTime => Time.Scale == 0 ? Time.UnscaledDelta : Time.Delta;

    /// <param name="isReady">Until then the scene stays dark, unless that takes long: then players see its loading page, or what went wrong.</param>
    public void FadeIn(Func<bool>? isReady = null)
    {
        if (IsWorking) return;

        IsWorking = true;
        StartRoutine(ClearPicture(isReady));
    }

    /// <summary>Goes over to another scene. Ignored while a fade runs.</summary>
    /// <param name="userBar">Show how far the scene has loaded.</param>
    /// <param name="useFadeMark">Show the mark that asks for patience.</param>
    /// <param name="keepsMusic">The next scene has music of its own, and there is to be no silence before it.</param>
    public void SwitchScene(string scene, bool userBar, bool useFadeMark, bool keepsMusic = false)
    {
        if (IsWorking) return;

        if (!Scenes.Exists(scene))
        {
            Log.Error($"There is no scene \"{scene}\".");
            return;
        }

        IsWorking = true;
        // While the scene darkens, a second tap could pay twice. The next scene brings its own event system.
        Node.FindComponent<EventSystemController>()?.Node.Active = false;
        StartRoutine(CoverAndLoad(scene, userBar && m_BarRoot.Alive(), useFadeMark, keepsMusic));
    }

    protected override void OnCreated()
    {
        _Instance = this;
        m_Camera = Node.Get<Camera>();
        m_Blur = Node.Get<ScreenFadeBlur>();
    }

    protected override void OnStarted()
    {
        if (!IsWorking) SetCover(false);
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    IEnumerator ClearPicture(Func<bool>? isReady)
    {
        SetCover(true);
        Cover(1, _FadeInColor);
        var end = Time.RealNow + Patience;
        while (isReady?.Invoke() == false && Time.RealNow < end) yield return null;
        yield return null;

        for (var t = 1f; t > 0;)
        {
            t = MathF.Max(0, t - 2 * FrameTime);
            Cover(t, _FadeInColor);
            if (t > 0) yield return null;
        }

        SetCover(false);
        IsWorking = false;
    }

    IEnumerator CoverAndLoad(string scene, bool useBar, bool useFadeMark, bool keepsMusic)
    {
        if (useFadeMark && _FadeMark.Alive()) _FadeMark.Active = true;
        if (!keepsMusic)
        {
            SoundManager.PlayBGM(0);
            Log.Info("<color=green>BGM OFF!!</color>");
        }

        SetCover(true);
        var loading = Scenes.Load(scene);
        loading.AllowActivation = false;
        if (useBar) ShowBar(0, 0);
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(1, t + 2 * FrameTime);
            Cover(t, _FadeOutColor);
            if (useBar) ShowBar(MathF.Min(loading.Progress / 0.9f, t), MathF.Min(2 * t, 1));
            yield return null;
        }

        if (useBar) yield return FinishBar(loading);

        // IsWorking stays true: another change of scenes, begun in the moment that this scene has left, would be lost with it.
        loading.AllowActivation = true;
    }

    IEnumerator FinishBar(SceneLoading loading)
    {
        while (loading.Progress < 0.9f)
        {
            ShowBar(loading.Progress / 0.9f, 1);
            yield return null;
        }

        for (var t = 1f; t > 0; t = MathF.Max(0, t - 4 * FrameTime))
        {
            ShowBar(1, t);
            yield return null;
        }
    }

    void SetCover(bool isOn)
    {
        if (m_Camera.Alive()) m_Camera.Enabled = isOn;
        if (m_Blur.Alive()) m_Blur.Enabled = isOn;
    }

    void Cover(float amount, Color color)
    {
        if (!m_Blur.Alive()) return;

        m_Blur.m_SpreadX = amount * m_BlurPower * FullSpread / Screen.Width;
        m_Blur.m_SpreadY = amount * m_BlurPower * FullSpread / Screen.Height;
        m_Blur.m_BlurC = color.WithAlpha(amount);
    }

    void ShowBar(float fill, float alpha)
    {
        m_BarRoot!.Active = true;
        var tint = Color.White.WithAlpha(alpha / 4);
        if (m_BarBack.Alive()) m_BarBack.Color = tint;
        if (!m_Bar.Alive()) return;

        m_Bar.Color = tint;
        m_Bar.FillAmount = fill;
    }
}
