namespace Tomoshibi;

/// <summary>Opens pages in the window that shows news and help.</summary>
public sealed class WebViewSample : Component
{
    public const string SceneName = "WebViewTest";

    /// <summary>A page that every server has.</summary>
    const string TestPage = "pages/terms.html";

    Node? obj;

    /// <summary>Opens a page in the window that is there already.</summary>
    public void OpenURL() => WebViewController.GetInstance()?.Open(Address, null);

    public void OpenWebView() => OpenWindow()?.Get<WebViewController>()?.Open(Address, null);

    /// <summary>The page comes once the window is there.</summary>
    public void OpenWebViewAndWait()
    {
        obj = OpenWindow();
        StartRoutine(OpenWhenReady());
    }

    /// <summary>Beside the buttons, so that another page can be opened in its place.</summary>
    public void OpenWithMargins() =>
        UrlManager.LoadWebView(Address, new WebViewScreenSize(_Left: (int)Screen.Width / 2, _Right: 40, _Top: 40, _Bottom: 40), Node, nameof(OnLoaded));

    /// <summary>Only the back key leads out of it.</summary>
    public void OpenFullScreen() => UrlManager.LoadWebViewFullScreen(Address, Node, nameof(OnLoaded));

    [Handler]
    public void OnLoaded() => NotificationMessage.Open("ページが開きました");

    protected override void OnStarted() => ScreenFade.Instance?.FadeIn();

    static string Address => ServerAddress.AssetServerAddress + TestPage;

    static Node? OpenWindow() => PrefabController.OpenResoucesPrefab("PrefabWebView", PrefabController.DirType.Common, isActive: true);

    IEnumerator OpenWhenReady()
    {
        yield return Wait.Until(() => obj.Alive());
        obj!.Get<WebViewController>()?.Open(Address, null);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var sample = new WebViewSample();
        return ToolTemplate.Around(
            sample,
            Theme.Button("窓を開く", sample.OpenWebView, ButtonLook.Paper).Sized(300, 64).At(Point.Left, 230, 160),
            Theme.Button("窓を待って開く", sample.OpenWebViewAndWait, ButtonLook.Paper).Sized(300, 64).At(Point.Left, 230, 80),
            Theme.Button("今の窓で開く", sample.OpenURL, ButtonLook.Paper).Sized(300, 64).At(Point.Left, 230),
            Theme.Button("余白をつけて開く", sample.OpenWithMargins, ButtonLook.Paper).Sized(300, 64).At(Point.Left, 230, -80),
            Theme.Button("全画面で開く", sample.OpenFullScreen, ButtonLook.Paper).Sized(300, 64).At(Point.Left, 230, -160));
    }
}
