/*
 * Builds the nodes of the two scenes that play stories. Build makes the parts first and then ties
 * them together: the engine gets the stage, window, back log and sounds, and the controller gets
 * the engine, the loading cover, the download counter and the auto switch. The helpers after it
 * make one part each and fill in the fields that its components rely on. The class itself keeps no
 * state, so each build starts with new parts.
 */
namespace Tomoshibi;

/// <summary>The stage on which all scenes play: the place, its people, the box to read, and the player's three buttons.</summary>
static class ScenarioTemplate
{
    const float BoxWidth = 980;
    const float BoxHeight = 176;

    /// <summary>Above the stage, below the dialogs that may ask something.</summary>
    const int LoadingOrder = DialogTemplate.SortingOrder - 10;

    [Scene(ScenarioController.SceneName)]
    static IEnumerable<Node> BuildStory() => Build(new ScenarioController());

    [Scene(ScenarioReadbackController.SceneName)]
    static IEnumerable<Node> BuildReadback() => Build(new ScenarioReadbackController());

    /// <summary>
    /// Both scenes come through here and differ only in the controller, so a change to the layout
    /// shows in the story and in the readback alike.
    /// </summary>
    static IEnumerable<Node> Build(ScenarioController controller)
    {
        Artwork.Open("Interface");
        // The back log is still empty here. BackLog fills in its line, list and window further
        // down, while the engine and the log button already hold this same object.
        var (stage, window, backLog) = (Stage(), Window(), new ScenarioBackLog());
        var sounds = new ScenarioSounds { _Ambience = new AudioSource { Loop = true }, _Events = new AudioSource(), _Voices = new AudioSource() };
        var engine = new ScenarioEngine { _Stage = stage, _Window = window, _BackLog = backLog, _Sounds = sounds };
        var loading = LoadingBackground.Build();
        loading.Add(new Canvas { SortingOrder = LoadingOrder });
        controller._Engine = engine;
        // Has to be set before Downloads is called, which takes the bar out of this cover.
        controller._Loading = loading.Get<LoadingBackground>()!;
        controller._DownloadUI = Downloads(engine, controller._Loading);
        controller._ScenarioAutoSwitch = AutoSwitch(controller);
        controller._SEAudioOnEndBacklog = new SEAudioClip { m_ClipName = InterfaceSound.Close };
        engine.PageEnded.Bind(controller.OnEndPage);

        loading.Children.Add(controller._DownloadUI);
        // The three buttons run leftwards from the corner with gaps of 4: skip covers 20 to 160,
        // auto 164 to 300, and log begins at 304. Another width for one moves the offsets of those
        // to its left.
        var log = Theme.Button("ログ", backLog.OnButton_Open, ButtonLook.Night).Sized(120, 50).At(Point.TopRight, -304, -20);
        var skip = Theme.Button("スキップ", controller.OnButtonSkip, ButtonLook.Night).Sized(140, 50).At(Point.TopRight, -20, -20).OnBackKey(priority: 0);
        // The window takes taps over the whole screen, so the buttons come after it, then the back
        // log, and the loading cover last.
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            Ceremony.CreateNode(),
            new Node("ScenarioEngine") { Components = { sounds._Ambience, sounds._Events, sounds._Voices, sounds, controller._SEAudioOnEndBacklog, engine } },
            new Node("Shaders") { Components = { new PreloadShaderVariants { m_ShaderVariants = [ScenarioFigure.Turning] } } },
            .. SceneFrame.Around(
                controller, stage, window, log, controller._ScenarioAutoSwitch, skip, BackLog(backLog, controller), loading.Get<LoadingBackground>()!),
        ];
    }

    static ScenarioStage Stage()
    {
        var stage = new ScenarioStage
        {
            _Place = Place(),
            _LastPlace = Place(),
            _People = new UINode("People"),
        };
        stage._People.Stretch();
        // The last place follows the place and so lies over it, which the fade in ScenarioStage
        // relies on. The people are added after both, to stand in front.
        new UINode("Stage").Add(stage).Filling().With(
            new UINode("Places").Add(new CoverScreen()).Filling().With(stage._Place, stage._LastPlace));
        stage.Node.Children.Add(stage._People);
        return stage;
    }

    /// <summary>
    /// Clear as long as it has no picture, just as ScenarioStage keeps it; ShowPlace turns it white
    /// together with the texture.
    /// </summary>
    static RawImage Place() => new UINode("Place").Add(new RawImage { Color = Color.Clear, RaycastTarget = false }).Sized(1400, 720);

    static ScenarioWindow Window()
    {
        var window = new ScenarioWindow
        {
            _Name = Theme.Label("", Theme.NormalText, Theme.Gold).Filling(20, 4, 20, 4),
            _Page = Theme.Caption("", Theme.LargeText, alignment: Alignment.TopLeft).Filling(96, 16, 96, 32),
            _DeedText = Theme.Burning("", Theme.NormalText).Filling(10, 6, 10, 2),
        };
        window._Page.LineSpacing = 1.3f;
        window._Page.Literal = true;
        var plate = Theme.Frame("TitlePlate").Sized(230, 48).At(Point.TopLeft, 60, 26).With(window._Name);
        var mark = Theme.Picture("IconNext", Theme.Gold).Sized(26, 26).At(Point.BottomRight, -40, 22);
        mark.Node.Add(new TweenAlpha { From = 1, To = 0.25f, Duration = 0.6f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        var deed = Theme.Frame("ButtonFlame").Sized(250, 58).At(Point.BottomRight, -26, -26).With(window._DeedText);
        deed.Node.Add(new TweenScale { From = Vector3.One, To = new(1.05f), Duration = 0.5f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        // These only decorate the box. Taps on them are left to the collider that fills the
        // screen.
        foreach (var picture in new[] { plate, mark, deed }) picture.RaycastTarget = false;
        var box = Theme.Frame("PanelNight").Sized(BoxWidth, BoxHeight).At(Point.Bottom, 0, 24).With(window._Page, plate, mark, deed);
        box.RaycastTarget = false;
        (window._Root, window._NamePlate, window._TurnMark, window._Deed) = (box.Node, plate.Node, mark.Node, deed.Node);
        // Only the box is hidden, not the node that carries the window. ScenarioWindow shows the
        // box with its first page, and the mark or the deed once a page is full.
        box.Node.Active = mark.Node.Active = deed.Node.Active = false;

        // A tap anywhere turns the page; the buttons lie above.
        var everywhere = new UINode("Window").Add(new ButtonInvisibleCollider()).Filling();
        var tap = everywhere.Node.Add(new Button { Transition = SelectableTransition.None });
        // The tap only sets a flag that ScenarioWindow.Say takes up in its loops: while a page is
        // being written it fills the page, and on a full page it turns it.
        tap.Clicked.Bind(window.OnTap);
        everywhere.Node.Add(window);
        return window.With(box);
    }

    static SwitchUI AutoSwitch(ScenarioController controller)
    {
        var choice = new ScenarioAutoSwitch { _Controller = controller };
        // The button for the state that is on calls OnButton_Off, and the other one OnButton_On: a
        // press leaves the state that the button stands for.
        var (on, off) = (Theme.Button("オート中", choice.OnButton_Off), Theme.Button("オート", choice.OnButton_On, ButtonLook.Night));
        foreach (var button in new[] { on, off }) button.Sized(136, 50).At(Point.Center);
        var auto = new UINode("Auto") { Components = { choice } }.Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node });
        choice._Switch = auto;
        return auto.Sized(136, 50).At(Point.TopRight, -164, -20).With(on, off);
    }

    /// <summary>Fills the bar of the cover over the scene, and counts below it.</summary>
    static ScenarioResourceDownloader Downloads(ScenarioEngine engine, LoadingBackground cover)
    {
        var count = Theme.Caption("").Sized(200, 30).At(Point.Bottom, 0, 10);
        // The downloader moves the cover's own bar instead of one of its own. The cast throws
        // while the scene is built if that bar is another kind of image.
        return new UINode("Downloads").Add(new ScenarioResourceDownloader { _Engine = engine, _LoadingBar = (UISA.ImageSA)cover.m_LoadingBar!, _TextCount = count })
            .Filling().With(count);
    }

    static BackLogBackReceiver BackLog(ScenarioBackLog backLog, ScenarioController controller)
    {
        var line = new ScenarioBackLogItem
        {
            _TextName = Theme.Label("", Theme.NormalText, Theme.FaintInk, Alignment.TopLeft).Sized(150, 30).At(Point.TopLeft, 20, -8),
            _TextMessage = Theme.Label("", Theme.NormalText, alignment: Alignment.TopLeft).Filling(190, 8, 20, 10),
        };
        line._TextMessage.Literal = true;
        // The chain ends at the LayoutElement, so the item is fetched back from the node; it is
        // the same object as line.
        backLog._Line = new UINode("Line") { Components = { line } }.Add(new LayoutElement { PreferredHeight = 92, FlexibleWidth = 1 })
            .With(line._TextName, line._TextMessage).Node.Get<ScenarioBackLogItem>()!;
        line.Node.Active = false;

        // Hangs from the top edge of the viewport at its full width and takes its height from its
        // lines, so it grows downwards.
        var lines = new UINode("Lines")
        {
            Components = { new VerticalLayout { Spacing = 4, ControlsWidth = true, ControlsHeight = true }, new ContentFitter { Height = Fit.Preferred } },
            Children = { line },
        };
        (lines.AnchorMin, lines.AnchorMax, lines.Pivot, lines.SizeDelta) = (new(0, 1), new(1, 1), new(0.5f, 1), Vector2.Zero);
        var view = new UINode("Viewport") { Children = { lines } };
        // Keeps the text clear of the scroll bar, which is added to the list beside the viewport
        // and so doesn't move with the lines.
        view.Stretch(right: Theme.ScrollBarWidth + 8);
        var bar = Theme.ScrollBar();
        backLog._ScrollView = new ScrollView { Content = lines, Viewport = view, Horizontal = false, VerticalBar = bar };
        // The clear image can't be seen but gives the list a surface to drag, also between the
        // lines; the mask cuts off what scrolls out.
        var list = new UINode("List") { Components = { new Image { Color = Color.Clear }, new RectMask(), backLog._ScrollView }, Children = { view } };
        list.Stretch(40, 110, 40, 60);
        list.Children.Add(bar);

        var back = new BackLogBackEvent();
        var close = Theme.Button("閉じる", back.OnTapBack, ButtonLook.Night).At(Point.Bottom, 0, 30).OnBackKey();
        close.Node.Add(back);
        var title = DialogTemplate.Title(out var plate);
        title.Value = "ログ";
        var paper = Theme.Panel(900, 620).At(Point.Center).With(plate, close);
        paper.Node.Children.Add(list);
        var window = DialogTemplate.Frame("BackLogWindow", new ScenarioUI(), paper);
        window.Stretch();
        backLog._Window = window;
        // The back log sits on the root and not in the window, because ScenarioUI switches its own
        // node off when it is created.
        var root = new UINode("BackLog") { Components = { backLog }, Children = { window } };
        return root.Add(new BackLogBackReceiver { _ScenarioControl = controller }).Filling();
    }
}
