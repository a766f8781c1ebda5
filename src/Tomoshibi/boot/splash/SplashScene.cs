/*
 * Builds the splash in one pass: it ends the last session, makes the controller and its widgets,
 * joins them, and returns the service nodes along with the framed layout. The controller's fields
 * start as null and its OnStarted uses them at once, so they must be filled before Build returns.
 * The buttons call back into the controller, which then shows and hides the nodes handed to it.
 */
namespace Tomoshibi;

/// <summary>The splash's layout, and the services that live from here on.</summary>
static class SplashScene
{
    [Scene(SplashController.SceneName)]
    static IEnumerable<Node> Build()
    {
        // Comes before the nodes below, because it destroys the MenuGameData of the last session
        // and a new one is made here.
        SplashController.EndSession();
        Artwork.Open("Interface");
        var splash = new SplashController
        {
            m_Message = Theme.Label("", Theme.NormalText, Theme.Cream).Sized(800, 40).At(Point.Bottom, 0, 96),
            m_VerText = Theme.Label("", Theme.SmallText, Theme.Cream.WithAlpha(0.6f), Alignment.Left).Sized(300, 30).At(Point.BottomLeft, 24, 14),
        };
        var touchArea = new UINode("TouchArea").Add(new ButtonInvisibleCollider()).Filling();
        touchArea.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(splash.OnTouchScreen);
        // A child of the touch area, so the hint shows and hides with it.
        touchArea.Node.Children.Add(Note("画面をタップすると、サーバーにつなぎます。"));
        var retryNote = Note("しばらくすると、もう一度つなぎます。");
        // OnStarted doesn't hide this one, so it has to begin hidden; Retry shows it.
        retryNote.Node.Active = false;
        var debugButton = Theme.Button("サーバー選択", splash.OnDebugButton, ButtonLook.Night).At(Point.TopLeft, 20, -20);
        var debugPanel = ServerPanel(splash);
        splash.m_TouchScreenArea = touchArea.Node;
        splash._RetryNote = retryNote.Node;
        splash.m_DebugButton = debugButton.Node;
        splash.m_DebugPanel = debugPanel.Node;

        return
        [
            JsonRpc.CreateNode(),
            SoundManager.Build(),
            Ceremony.CreateNode(),
            new Node(nameof(BackkeyManager)) { Components = { new BackkeyManager() } },
            new Node(nameof(TouchScreenEffectFactory)) { Components = { new TouchScreenEffectFactory() } },
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            .. SceneFrame.Around(
                splash,
                new UINode("Night").Add(new Image { Color = Theme.Night, RaycastTarget = false }).Filling(),
                Theme.Picture("SkyLantern").Sized(128, 176).At(Point.Center, 0, 50),
                Theme.Caption("灯火の旅団", Theme.LargeText, Theme.Gold).Sized(400, 50).At(Point.Center, 0, -80),
                splash.m_Message,
                splash.m_VerText,
                retryNote,
                touchArea,
                debugButton,
                debugPanel),
        ];
    }

    static Text Note(string text) => Theme.Label(text, Theme.SmallText, Theme.Cream.WithAlpha(0.7f)).Sized(800, 30).At(Point.Bottom, 0, 62);

    static Component ServerPanel(SplashController splash)
    {
        (string Name, Action Choose)[] servers =
        [
            ("開発1", splash.OnServer10), ("開発1.1", splash.OnServer11), ("開発1.2", splash.OnServer12), ("検証2", splash.OnServer2),
            ("検証3.1", splash.OnServer31), ("審査4", splash.OnServer4), ("本番5", splash.OnServer5), ("この端末", splash.OnLocalHost),
            ("データ削除", splash.UserDel),
        ];
        var panel = Theme.Frame("PanelNight").Sized(760, 320).At(Point.Center);
        // Three cells and their gaps take 3 × 220 + 2 × 16 = 692 of the 704 units that the padding
        // leaves, so the nine buttons make three rows, 218 units high in 264. A tenth would need a
        // fourth row, 296 units in all.
        panel.Node.Add(new GridLayout { CellSize = new(220, 62), Spacing = new(16), Padding = new(28), ChildAlignment = Alignment.Center });
        foreach (var (name, choose) in servers) panel.Node.Children.Add(Theme.Button(name, choose, ButtonLook.Paper));
        return panel;
    }
}
