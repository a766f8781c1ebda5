namespace Tomoshibi;

/// <summary>Pixels between the screen's edges and a page.</summary>
[Saved]
public record struct WebViewScreenSize(int _Left, int _Right, int _Top, int _Bottom)
{
    /// <summary>Covers a rectangle of a canvas.</summary>
    public static WebViewScreenSize Over(UINode rect)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        var canvas = rect.GetInParents<Canvas>()!;
        var (topLeft, bottomRight) = (canvas.WorldToScreen(corners[1]), canvas.WorldToScreen(corners[3]));
        return new((int)topLeft.X, (int)(Screen.Width - bottomRight.X), (int)(Screen.Height - topLeft.Y), (int)bottomRight.Y);
    }
}

/// <summary>The window that shows news, terms and help pages. All such windows share one web view.</summary>
public sealed class WebViewController : Component
{
    static WebViewController? _Instance;
    static WebView? _WebView;

    /// <summary>Closing removes the window too.</summary>
    public bool _CloseAndDestroy;

    public Text? _Title;

    /// <summary>Shows the address in builds for testers.</summary>
    public Text? _DebugUrl;

    /// <summary>Appears once a page has been loaded.</summary>
    public Text? _WarningText;

    /// <summary>Where the page is shown when there is no area for it.</summary>
    public WebViewScreenSize _WebViewSize;

    public UINode? _WebViewRect;

    // Each works while there is a page in its direction.
    public Button _Back = null!;
    public Button _Forward = null!;

    /// <summary>The window that came up last.</summary>
    public static WebViewController? GetInstance() => _Instance.OrNull();

    public static bool IsOpen() => _WebView.Alive();

    /// <param name="title">Null keeps the window's own.</param>
    public void Open(string? url, string? title)
    {
        if (title is not null && _Title.Alive()) _Title.Value = title;
        if (_DebugUrl.Alive())
        {
            _DebugUrl.Node.Active = BuildConfig.ServerSelectable;
            _DebugUrl.Value = $"URL: {url}";
        }

        if (!_WebView.Alive())
        {
            _WebView = WebView.Create();
            _WebView.Message += OnMessage;
        }
        _WebView.Cover(_WebViewRect, _WebViewSize);
        _WebView.SetVisibility(true);
        _WebView.LoadURL(url);
    }

    public void Back() => _WebView.OrNull()?.GoBack();

    public void Forward() => _WebView.OrNull()?.GoForward();

    public void Close()
    {
        _WebView.OrNull()?.Node.Destroy();
        _WebView = null;
        if (_CloseAndDestroy) Node.Destroy();
    }

    protected override void OnCreated() => _Instance = this;

    protected override void OnFrame() =>
        (_Back.Interactable, _Forward.Interactable) = (_WebView is { CanGoBack: true }, _WebView is { CanGoForward: true });

    protected override void OnDestroyed()
    {
        if (_Instance != this) return;

        _Instance = null;
        Close();
    }

    // The window that is up now may not be the one that made the web view.
    static void OnMessage(string message)
    {
        Log.Info($"WebView: {message}");
        if (message == "loaded" && GetInstance()?._WarningText is { } warning) warning.Node.Active = true;
    }

    [Template("Prefabs/Common/PrefabWebView")]
    static Node Build()
    {
        var window = new WebViewController { _CloseAndDestroy = true };
        window._Title = DialogTemplate.Title(out var plate, 460);
        window._Title.Value = "お知らせ";
        window._DebugUrl = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Filling(40, 600, 40, 36);
        window._WarningText = Theme.Label("表示内容は予告なく変わることがあります。", Theme.SmallText, Theme.FaintInk).Filling(260, 20, 260, 574);
        window._WarningText.Node.Active = false;
        window._WebViewRect = new UINode("Page");
        window._WebViewRect.Stretch(36, 108, 36, 64);

        window._Back = Theme.RoundButton("Previous", window.Back).At(Point.BottomLeft, 36, 26);
        window._Forward = Theme.RoundButton("Next", window.Forward).At(Point.BottomLeft, 112, 26);
        window._Back.Interactable = window._Forward.Interactable = false;
        var close = Theme.Button("閉じる", window.Close, ButtonLook.Night)
            .At(Point.BottomRight, -36, 26).OnBackKey(DialogTemplate.SortingOrder + 1);

        var paper = Theme.Panel(1080, 660).With(plate, window._DebugUrl, window._WarningText, window._Back, window._Forward, close);
        paper.Node.Children.Add(window._WebViewRect);
        return DialogTemplate.Frame("PrefabWebView", window, paper);
    }
}
