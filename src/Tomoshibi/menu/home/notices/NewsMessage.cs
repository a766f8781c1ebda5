namespace Tomoshibi;

/// <summary>The news ticker: one text that runs through a strip and then closes itself.</summary>
public sealed class NewsMessage : Component
{
    const string PrefabName = "PrefabNewsMessage";
    const float Width = 480;

    // Units a second: slow enough to read along.
    const float Speed = 110;

    static NewsMessage? s_instance;

    public Text _MessageText = null!;
    public TweenPosition _Run = null!;
    public UINode _Strip = null!;

    /// <summary>The ticker on screen, or null.</summary>
    public static NewsMessage? Instance => s_instance.OrNull();

    /// <summary>Opens the ticker, unless one is on screen.</summary>
    public static void Create(string text)
    {
        if (Instance is not null) return;

        Log.Info(text);
        if (PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Dialog, true)?.Get<NewsMessage>() is { } ticker)
            ticker.Begin(text);
    }

    /// <summary>Bound to the end of the run.</summary>
    public void OnFinish() => ForceFinish();

    public void ForceFinish() => Node.Destroy();

    protected override void OnCreated() => s_instance = this;

    protected override void OnFrame() => Place();

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    // Pages have their tabs below the header, and keep the lower edge free; the home page and the raised shelf need that edge.
    void Place()
    {
        if (MainMenuButton.Instance is { IsOpen: true }) _Strip.At(Point.Top, -50, -72);
        else _Strip.At(Point.Bottom);
    }

    void Begin(string text)
    {
        Place();
        _MessageText.Value = text;
        var way = (Width + _MessageText.NaturalSize.X) / 2;
        (_Run.From, _Run.To, _Run.Duration) = (new(way, 0, 0), new(-way, 0, 0), 2 * way / Speed);
        _Run.JumpToStart();
        _Run.PlayForward();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var ticker = new NewsMessage { _MessageText = Theme.Caption("", Theme.SmallText) };
        ticker._MessageText.Wrap = false;
        ticker._Run = ticker._MessageText.Node.Add(new TweenPosition { Ease = Ease.Linear });
        ticker._Run.Finished.Bind(ticker.OnFinish);
        var window = new UINode("Window").Add(new RectMask()).Filling(14, 0, 14, 0).With(ticker._MessageText);
        var strip = Theme.Frame("Glass").Sized(Width, 26).With(window);
        ticker._Strip = strip.UINode;
        strip.RaycastTarget = false;
        return new UINode(PrefabName)
        {
            Components = { new Canvas { SortingOrder = DialogTemplate.SortingOrder - 20 }, ticker },
            Children = { strip },
        };
    }
}
