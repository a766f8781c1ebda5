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
            Theme.Button("窓を開く", sample.OpenWebView, ButtonLook.Paper).Sized(300, 64).At(Point.Center, 0, 80),
            Theme.Button("窓を待って開く", sample.OpenWebViewAndWait, ButtonLook.Paper).Sized(300, 64).At(Point.Center),
            Theme.Button("今の窓で開く", sample.OpenURL, ButtonLook.Paper).Sized(300, 64).At(Point.Center, 0, -80));
    }
}
