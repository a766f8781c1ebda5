/*
 * Checks the web pages shown in the game, both in their own window and laid over a dialog, and the
 * way out to the device's browser. Pages stands in for the network and answers by path, while
 * Browser notes the address it is asked to open. The tests start through UrlManager, step frames
 * until the Shown text matches, and then look at the window, the page's size or the noted address.
 */
using System.Net;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class WebViewTests : IDisposable
{
    /// <summary>A few pages, by address.</summary>
    sealed class Pages : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // The heading repeats the path, so the shown text tells which page was loaded.
            // "/missing" has the same body, which makes its status the only sign of failure.
            var path = request.RequestUri!.AbsolutePath;
            var answer = new HttpResponseMessage(path switch
            {
                "/old" => HttpStatusCode.Found,
                "/missing" => HttpStatusCode.NotFound,
                _ => HttpStatusCode.OK,
            })
            {
                Content = new StringContent($"<h1>{path}</h1><a href='/next'>次へ</a>"),
            };
            if (path == "/old") answer.Headers.Location = new Uri("/new", UriKind.Relative);
            return Task.FromResult(answer);
        }
    }

    sealed class Dialog : Component
    {
        public int Finished { get; private set; }

        /// <summary>
        /// Called through its name, which the test passes as a string, so a rename has to change
        /// those strings too.
        /// </summary>
        [Handler]
        void Callback_OnFinishLoadWebView() => Finished++;
    }

    sealed class Browser : DeviceServices
    {
        public string? Opened { get; private set; }

        /// <summary>
        /// Only notes the address, so no real browser is started.
        /// </summary>
        public override bool Open(Uri address)
        {
            Opened = address.AbsoluteUri;
            return true;
        }
    }

    public WebViewTests()
    {
        // The runtime gets Pages as its HTTP handler before a page is asked for, so the requests
        // are answered within the process.
        Runtime.Start(new() { Http = new Pages() });
        GameParts.Register();
        ServerAddress.Init(); // other tests leave theirs
    }

    /// <summary>
    /// The texts of the page in order, without the link colour. It is empty while there is no page
    /// view, so it can be polled from the first frame on.
    /// </summary>
    static string Shown =>
        string.Join('|', Node.FindComponent<WebPageView>()?.Node.GetAllInChildren<Text>()
            .Select(text => text.Value.Replace("<color=#2f5fb3>", "").Replace("</color>", "")) ?? []);

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void AWindowShowsAPageItsLinksAndTheWayBack()
    {
        UrlManager.OpenWebViewDialog("利用規約", "https://game.test/old");
        var window = WebViewController.GetInstance()!;
        Assert.Equal("利用規約", window._Title!.Value);
        // The warning appears only once a page has been loaded.
        Assert.False(window._WarningText!.Node.Active);
        Frames.Until(() => Shown == "/new|次へ");
        Assert.True(window._WarningText.Node.Active);

        // Single also asserts that the page has exactly one link button. Its "/next" is resolved
        // against the page the redirect led to.
        Node.FindComponents<Button>().Single(button => button.Name == "Label").Clicked.Invoke();
        Frames.Until(() => Shown == "/next|次へ");
        window.Back();
        Frames.Until(() => Shown == "/new|次へ");
        window.Forward();
        Frames.Until(() => Shown == "/next|次へ");

        window.Close();
        // The window is looked for only after a further step, which gives the closing time to
        // finish.
        Runtime.Step(0.05);
        Assert.False(WebViewController.IsOpen());
        Assert.Null(WebViewController.GetInstance());
    }

    /// <summary>
    /// An error status, an address that is not of the web, a bare path and null all end with the
    /// same message and without the warning.
    /// </summary>
    [Theory]
    [InlineData("https://game.test/missing")]
    [InlineData("file:///etc/hostname")]
    [InlineData("/etc/hostname")]
    [InlineData(null)]
    public void WhatIsNoPageIsNotLoaded(string? url)
    {
        UrlManager.OpenWebViewDialog("お知らせ", url);
        Frames.Until(() => Shown.StartsWith("ページを表示できませんでした。"));

        Assert.False(WebViewController.GetInstance()!._WarningText!.Node.Active);
    }

    [Fact]
    public void APageFollowsItsWindowAsThatPopsOpen()
    {
        UrlManager.OpenWebViewDialog("お知らせ", "https://game.test/new");
        var (window, page) = (WebViewController.GetInstance()!, Node.FindComponent<WebPageView>()!);
        // Half the scale stands for a window that is still popping open. The page must take the
        // window's size as seen on screen, within 2 units, and follow it again when the scale
        // returns to 1.
        window._WebViewRect!.Parent!.LocalScale = new(0.5f);
        Frames.Run(0.1);
        Assert.Equal(window._WebViewRect.Size.X / 2, page.UINode.Size.X, tolerance: 2);
        window._WebViewRect.Parent.LocalScale = Vector3.One;
        Frames.Run(0.1);
        Assert.Equal(window._WebViewRect.Size.X, page.UINode.Size.X, tolerance: 2);
    }

    [Fact]
    public void ADialogsPageCoversItsAreaTellsItWhenLoadedAndGoesWithIt()
    {
        var area = new UINode { AnchoredPosition = new(0, 10), SizeDelta = new(640, 400) };
        var dialog = new UINode { Components = { new Canvas() }, Children = { area } }.Add<Dialog>();

        UrlManager.LoadWebView("https://game.test/guide", area, dialog.Node, "Callback_OnFinishLoadWebView");
        // The four numbers are margins on a canvas of 1280 by 720. Across, (1280 - 640) / 2 = 320
        // on both sides; the other way (720 - 400) / 2 = 160, moved by the offset of 10 to 150 and
        // 170.
        Assert.Equal(new WebViewScreenSize(320, 320, 150, 170), WebViewScreenSize.Over(area));
        Assert.Equal(new Vector2(640, 400), Node.FindComponent<WebPageView>()!.UINode.Size);
        Frames.Until(() => dialog.Finished == 1);

        UrlManager.LoadWebView("https://game.test/guide", new WebViewScreenSize(640, 40, 20, 20), dialog.Node, "Callback_OnFinishLoadWebView");
        // Given as margins, 1280 - 640 - 40 = 600 and 720 - 20 - 20 = 680.
        Assert.Equal(new Vector2(600, 680), Node.FindComponent<WebPageView>()!.UINode.Size);
        UrlManager.LoadWebViewFullScreen("https://game.test/guide", dialog.Node, "Callback_OnFinishLoadWebView");
        Assert.Equal(new Vector2(1280, 720), Node.FindComponent<WebPageView>()!.UINode.Size);

        // The page belongs to the dialog it was loaded for and must go when that is destroyed; two
        // steps are allowed for it.
        dialog.Node.Destroy();
        Runtime.Step(0.05);
        Runtime.Step(0.05);
        Assert.Null(Node.FindComponent<WebView>());
    }

    [Fact]
    public void TheBrowserOpensOnlyAfterAYesAndOnlyForTheWeb()
    {
        var browser = new Browser();
        Device.Services = browser;

        UrlManager.OpenBrowser("公式", "https://game.test/");
        Runtime.Step(0.05);
        Assert.Equal("外部ブラウザで公式ページを開きます。\nよろしいですか？", ConfirmDialog.Registered!._DialogText!.Value);
        // Two attempts must leave the browser untouched: a web address answered with no, and a
        // file address answered with yes.
        ConfirmDialog.Registered.OnButton_No();
        UrlManager.OpenBrowser("公式", "file:///bin/sh");
        ConfirmDialog.Registered!.OnButton_Yes();
        Assert.Null(browser.Opened);

        UrlManager.OpenBrowser("公式", "https://game.test/");
        ConfirmDialog.Registered!.OnButton_Yes();
        Assert.Equal("https://game.test/", browser.Opened);
    }

    [Fact]
    public void TheGamesOwnPagesLieOnItsContentServer()
    {
        var browser = new Browser();
        Device.Services = browser;
        ServerAddress.AssetServerAddress = "https://game.test/";

        UrlManager.OpenBrowser("ヘルプ", "pages/help.html");
        Runtime.Step(0.05);
        ConfirmDialog.Registered!.OnButton_Yes();
        // The address is static, so it is cleared before the assertion; a failure then leaves
        // nothing behind for other tests. It must stay set until the button is pressed, which
        // keeps this order necessary.
        ServerAddress.AssetServerAddress = "";
        Assert.Equal("https://game.test/pages/help.html", browser.Opened);
    }
}
