namespace Tomoshibi;

/// <summary>
/// Shows pages of the web over the game, as far as a reader needs them: texts, pictures and links. It lies on the dialog
/// that opens it and below later ones, within margins that are given in pixels of the screen.
/// </summary>
public sealed class WebView : Component
{
    const int MaxRedirects = 5;
    const string Unavailable = "ページを表示できませんでした。\n通信環境をお確かめください。";

    readonly List<Uri> _history = [];
    int _place = -1;
    Canvas _canvas = null!;
    WebPageView _page = null!;
    Routine? _loading;
    UINode? _area;
    WebViewScreenSize _margins;

    /// <summary>"loaded" when a page stands, "clicked" for each link pressed on it.</summary>
    public event Action<string>? Message;

    public bool CanGoBack => _place > 0;

    public bool CanGoForward => _place < _history.Count - 1;

    public static WebView Create()
    {
        var canvas = new Canvas { SortingOrder = DialogTemplate.SortingOrder };
        var view = new WebView { _canvas = canvas };
        new UINode(nameof(WebView)).Components.Add(canvas);
        return canvas.Node.Add(view);
    }

    /// <summary>Lies over an area, which may move and grow; without one it keeps the margins.</summary>
    public void Cover(UINode? area, WebViewScreenSize margins = default)
    {
        _area = area;
        SetMargins(area.Alive() ? WebViewScreenSize.Over(area) : margins);
    }

    public void SetVisibility(bool isVisible) => _canvas.Enabled = isVisible;

    /// <summary>Addresses come from the server: only pages of the web are opened.</summary>
    public void LoadURL(string? url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && WebPage.IsWebAddress(address)) Open(address);
        else Refuse($"Not a web page: {url}");
    }

    public void GoBack()
    {
        if (CanGoBack) Show(--_place);
    }

    public void GoForward()
    {
        if (CanGoForward) Show(++_place);
    }

    protected override void OnCreated()
    {
        _page = WebPageView.Create(link =>
        {
            Message?.Invoke("clicked");
            Open(link);
        });
        Node.Children.Add(_page.Node);
    }

    protected override void OnLateFrame()
    {
        if (_area.Alive() && WebViewScreenSize.Over(_area) is var size && size != _margins) SetMargins(size);
    }

    void SetMargins(WebViewScreenSize size)
    {
        Log.Info($"margin x:{size}");
        _margins = size;
        var scale = _canvas.ScaleFactor;
        _page.UINode.Stretch(size._Left / scale, size._Bottom / scale, size._Right / scale, size._Top / scale);
    }

    void Refuse(string reason)
    {
        Log.Warning(reason);
        _page.ShowNotice(Unavailable);
    }

    void Open(Uri address)
    {
        _history.RemoveRange(_place + 1, _history.Count - _place - 1);
        _history.Add(address);
        Show(++_place);
    }

    void Show(int place)
    {
        _loading?.Stop();
        _loading = StartRoutine(Load(_history[place]));
    }

    IEnumerator Load(Uri address)
    {
        _page.ShowNotice("読み込み中…");
        // The caller must be done before it hears "loaded", however fast the page comes.
        yield return null;
        for (var attempt = 0; attempt <= MaxRedirects; attempt++)
        {
            using var request = Web.Get(address.AbsoluteUri);
            yield return request.Send();

            if (request.Status is >= 300 and < 400 && request.AnswerHeaders.TryGetValue("Location", out var target)
                && Uri.TryCreate(address, target, out var next) && WebPage.IsWebAddress(next))
            {
                address = next;
                continue;
            }
            if (request.Failed || request.Status is < 200 or >= 300) break;

            var reading = WebPage.Read(request.Data, address);
            yield return reading;
            if (reading.Result is not { } blocks) break;

            _page.Show(blocks);
            Message?.Invoke("loaded");
            yield break;
        }

        Refuse($"The page cannot be shown: {address}");
    }
}
