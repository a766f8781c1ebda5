/*
 * Lets one button switch a window host between two entries: an empty one and one with a bottom
 * strip and a side menu. Build wraps the strip and the menu in sheets, gives them to a control,
 * and registers both entries through Enter, which hangs them under the host. HostInit gets the
 * empty entry as the one to begin with, so the strip comes up at the first press of the button.
 * After that Caller asks the host for its current moniker and requests the other one.
 */
namespace Tomoshibi.Gallery;

/// <summary>A strip that rises at the bottom of the screen, and a side menu that comes with it.</summary>
static class FooterScene
{
    static readonly WinMoniker s_nothing = new("Nothing", MonikerIndex.Home);
    static readonly WinMoniker s_strip = new("Strip", MonikerIndex.Home);

    [Scene("Footer")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var strip = Theme.Frame("Shelf").Sized(1280, 88).At(Point.Bottom).With(Theme.Caption("下から上がる帯").Filling());
        // The menu stands 104 above the bottom edge, which leaves a gap of 16 over the strip of
        // 88.
        var menu = Theme.Frame("Glass").Sized(296, 240).At(Point.BottomRight, -24, 104).With(Theme.Caption("横から来るメニュー").Filling());
        var (footer, side) = (Sheet(strip), Sheet(menu));
        var rising = new TopFooterControl { m_Root = footer, m_Footer = footer, m_SideMenu = side };

        // The empty entry still needs a root and a footer for its control, so it gets a sheet with
        // nothing on it.
        var empty = Sheet();
        var host = new UINode("Host").Add(new WindowHost()).Filling();
        var first = Enter(host, s_nothing, new SideMenuControl { m_Root = empty, m_Footer = empty, _TargetX = 0 }, empty);
        Enter(host, s_strip, rising, footer, side);
        host.Node.Add(new HostInit { m_Host = host, m_InitMoniker = first });
        var caller = new Caller { Host = host };
        return Company.Camp(caller, host, Theme.Button("呼ぶ・帰す", caller.Call).At(Point.Center));
    }

    static Node Sheet(params ReadOnlySpan<Component> parts) => new UINode("Sheet").Add(new CanvasGroup()).Filling().With(parts).Node;

    /// <summary>
    /// Builds one entry: a node with the control, its sheets beneath it, and a child node that
    /// holds the moniker. The moniker is returned so that the caller can name it as the first
    /// window.
    /// </summary>
    static WindowMoniker Enter(WindowHost host, WinMoniker key, WindowControl control, params ReadOnlySpan<Node> sheets)
    {
        var node = new UINode(key.Address).Add(control).Filling().Node;
        foreach (var sheet in sheets)
        {
            // Sheets start inactive, so nothing of an entry shows until its window is opened.
            sheet.Active = false;
            node.Children.Add(sheet);
        }

        // The host switches the entry's own node off.
        var entry = new StaticWindowMoniker { m_Moniker = key, m_Control = control };
        node.Children.Add(new Node("Entry") { Components = { entry } });
        host.Node.Children.Add(node);
        return entry;
    }

    sealed class Caller : Component
    {
        public WindowHost Host = null!;

        public void Call() => Host.NextWindow(Host.CurrentMoniker() == s_nothing ? s_strip : s_nothing);
    }
}
