using System.Globalization;

namespace Tomoshibi;

/// <summary>Covers a scene while it loads: a bar, and a picture with a hint that is another each time.</summary>
public sealed class LoadingBackground : Component
{
    const int MaxLoadintTipsImage = 50;

    public Graphic? m_BackMask;
    public Graphic? m_LoadingBarBack;
    public Image? m_LoadingBar;
    public Graphic? m_LoadingBarCover;
    public Text? m_LoadingText;
    public UISA.Icon? _LoadingTips;

    /// <summary>A cover that fills its parent.</summary>
    /// <param name="hasSky">For a long wait: lanterns rise behind the picture with the hint.</param>
    public static UINode Build(bool hasSky = false)
    {
        var gauge = Theme.Gauge(GaugeLook.Flame, 760, 24, out var bar).At(Point.Bottom, 0, 44);
        var loading = new LoadingBackground
        {
            m_BackMask = new UINode("BackMask").Add(new Image { Color = hasSky ? Theme.Night : Color.Black }).Filling(),
            m_LoadingBar = bar,
            m_LoadingBarBack = gauge,
            m_LoadingText = Theme.Caption("").Sized(120, 30).At(Point.Bottom, 0, 74),
            _LoadingTips = IconTemplate.Picture(800, 450).At(Point.Center, 0, 40),
        };
        if (hasSky) AddSky(loading.m_BackMask.Node);
        var cover = new UINode("Loading")
        {
            Components = { loading },
            Children = { loading.m_BackMask, loading._LoadingTips, loading.m_LoadingBarBack, loading.m_LoadingText },
        };
        cover.Stretch();
        return cover;
    }

    static void AddSky(Node night)
    {
        night.Children.Add(Theme.Picture("Glow", Color.FromHex("#6a56b0").WithAlpha(0.8f)).Sized(2800, 1100).At(Point.Bottom, 0, -480));
        night.Children.Add(RisingLanterns.Build(count: 18, gap: 860));
    }

    /// <summary>0 lets the scene be seen.</summary>
    public void SetBackMaskAlpha(float t)
    {
        Fade(m_BackMask, t);
        Node.Active = true;
    }

    public void SetLoadingAlpha(float t)
    {
        Fade(m_LoadingBarBack, t);
        Fade(m_LoadingBar, t);
        Fade(m_LoadingBarCover, t);
        Fade(m_LoadingText, t);
        Node.Active = true;
    }

    /// <param name="p">0 to 1.</param>
    public void LoadingProgress(float p)
    {
        if (m_LoadingBar.Alive()) m_LoadingBar.FillAmount = p;
        if (m_LoadingText.Alive()) m_LoadingText.Value = ((int)(p * 100)).ToString("00", CultureInfo.InvariantCulture) + "％";
        Node.Active = true;
    }

    protected override void OnCreated()
    {
        // The last hint speaks of holding a button. Until the tutorial is over, that does nothing.
        var number = Runtime.Random.Next(Player.IsTutorial() ? MaxLoadintTipsImage - 1 : MaxLoadintTipsImage) + 1;
        IconManager.LoadIcon(ResourceNames.DLImage($"LoadingTips_{number:00}"), OnLoadTips);
    }

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadTips);

    static void Fade(Graphic? part, float alpha)
    {
        if (!part.Alive()) return;

        part.Color = part.Color.WithAlpha(alpha);
        part.Node.Active = alpha > 0;
    }

    void OnLoadTips(IconDataRef? data)
    {
        if (_LoadingTips.Alive()) _LoadingTips.IconDataRef = data;
    }
}
