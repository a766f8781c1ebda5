namespace Tomoshibi;

/// <summary>Shows web pages: in a window, in a part of a dialog, or in the system's browser.</summary>
public static class UrlManager
{
    const string OfficialSite = "pages/news.html";

    static WebView? _WebView;

    // Who is told when the page has been loaded.
    static Node? s_owner;
    static string s_finishMethod = "";

    public static void OpenWebViewDialog(string? title, string? url)
    {
        Log.Info($"URL:{url}");
        PrefabController.OpenResoucesPrefab("PrefabWebView", PrefabController.DirType.Common, isActive: true)
            ?.Get<WebViewController>()?.Open(Absolute(url), title);
    }

    /// <summary>Shows a page over a rectangle of a dialog for as long as the dialog's object lives.</summary>
    /// <param name="finishCbMethod">Handler of <paramref name="go"/> that is called when the page has been loaded.</param>
    public static void LoadWebView(string? url, UINode? rect, Node go, string finishCbMethod) => LoadWebView(url, default, rect, go, finishCbMethod);

    /// <summary>Leaves that much of the screen free.</summary>
    public static void LoadWebView(string? url, WebViewScreenSize size, Node go, string finishCbMethod) => LoadWebView(url, size, null, go, finishCbMethod);

    public static void LoadWebViewFullScreen(string? url, Node go, string finishCbMethod) => LoadWebView(url, default, null, go, finishCbMethod);

    /// <summary>Dialogs hide their page while another lies over it.</summary>
    public static void SetWebViewVisibility(bool isVisible)
    {
        Log.Info($"SetWebViewVisibility:{isVisible}");
        _WebView.OrNull()?.SetVisibility(isVisible);
    }

    public static void UnlinkWebView()
    {
        Log.Info("CloseWebView");
        _WebView.OrNull()?.Node.Destroy();
        _WebView = null;
    }

    /// <summary>Asks first, because the player leaves the game.</summary>
    public static void OpenBrowser(string siteName, string? url)
    {
        Log.Info($"OpenBrowser url:{url}");
        ConfirmDialog.OpenReply("確認", $"外部ブラウザで{siteName}ページを開きます。\nよろしいですか？", yes =>
        {
            if (yes) Device.OpenAddress(Absolute(url));
        });
    }

    /// <param name="url">A page that a banner leads to; null for the site's own first page.</param>
    public static void OpenOfficialSite(string? url = null) =>
        ConfirmDialog.OpenReply("確認", "ブラウザで公式ページを開きます。\nよろしいですか？", yes =>
        {
            if (yes) Device.OpenAddress(Absolute(url ?? OfficialSite));
        });

    /// <summary>The tables name the game's own pages without the server that they lie on.</summary>
    public static string? Absolute(string? url) =>
        url is null || url.Contains(':') ? url : ServerAddress.AssetServerAddress + url;

    static void LoadWebView(string? url, WebViewScreenSize size, UINode? rect, Node go, string finishCbMethod)
    {
        Log.Info($"LoadWebView: url:{url}");
        (s_owner, s_finishMethod) = (go, finishCbMethod);
        if (!_WebView.Alive())
        {
            _WebView = WebView.Create();
            _WebView.Message += OnMessage;
            _WebView.StartRoutine(CloseWithOwner());
        }

        _WebView.Cover(rect, size);
        _WebView.SetVisibility(true);
        _WebView.LoadURL(Absolute(url));
    }

    static IEnumerator CloseWithOwner()
    {
        while (s_owner.Alive()) yield return null;
        UnlinkWebView();
    }

    static void OnMessage(string message)
    {
        Log.Info($"WebView: {message}");
        if (message != "loaded") return;

        Log.Info($"Webページの読み込み終了 finishCBMethod:{s_finishMethod}");
        if (s_owner.Alive()) s_owner.Call(s_finishMethod, required: true);
    }
}
