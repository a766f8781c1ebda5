/*
 * Builds the window for web pages: a shade over the screen and a paper panel with the title, the
 * address, the page area and the buttons. The WebViewController is made first, since the buttons
 * call its methods and it receives the labels and the page's rectangle through its fields.
 */
namespace Tomoshibi;

/// <summary>The look of the window for web pages.</summary>
static class WebViewWindow
{
    [Template("Prefabs/Common/PrefabWebView")]
    static Node Build()
    {
        var window = new WebViewController { _CloseAndDestroy = true };
        var title = Theme.Label("お知らせ", Theme.LargeText, Theme.Gold);
        var warning = Theme.Label("表示内容は予告なく変わることがあります。", Theme.SmallText, Theme.FaintInk);
        var address = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left);
        var area = new UINode("Page");
        // The page gets 660 - 108 - 64 = 488 units of the panel's height. The address line is 24
        // high from 84, so it ends at 108, where the page begins.
        area.Stretch(36, 108, 36, 64);

        warning.Node.Active = false;
        (window._Title, window._WarningText, window._DebugUrl, window._WebViewRect) = (title, warning, address, area);

        var back = Theme.RoundButton("Next", window.Back).At(Point.BottomLeft, 36, 26);
        // Only the button's first child is mirrored, which turns the "Next" picture round for
        // going back.
        back.Node.Children[0].LocalScale = new(-1, 1, 1);

        var paper = Theme.Panel(1080, 660).With(
            Theme.Frame("TitlePlate").Sized(460, 62).At(Point.Top, 0, 22).With(title.Filling()),
            address.Filling(40, 84, 40, 552),
            warning.Filling(260, 20, 260, 574),
            back,
            Theme.RoundButton("Next", window.Forward).At(Point.BottomLeft, 112, 26),
            Theme.Button("閉じる", window.Close, ButtonLook.Night).At(Point.BottomRight, -36, 26));
        paper.Node.Children.Add(area);

        var shade = new UINode("Shade") { Components = { new Image { Color = Theme.Night.WithAlpha(0.6f) } } };
        shade.Stretch();
        // Order 100 leaves the window beneath the notification banner, which uses 30000.
        return new UINode("PrefabWebView") { Components = { new Canvas { SortingOrder = 100 }, window }, Children = { shade, paper.Node } };
    }
}
