using static Tomoshibi.MainMenuButton;

namespace Tomoshibi;

/// <summary>The scene of the menu: a place for each of its pages, and the shelf that leads to them.</summary>
static class HomeMenuScene
{
    // Above the pages and their presentations, below dialogs.
    const int MaskOrder = DialogTemplate.SortingOrder - 10;

    [Scene(MainMenuController.SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var menu = new MainMenuController();
        menu.m_MainHost = Host("Pages", MenuPage.All.Select(Page));
        menu.m_TitleHost = Host("Signs", MenuPage.All.Select(page => Sign(page, menu)));
        menu.m_HeaderHost = Host("Headers", [Header(MainMenuController.HeaderEmpty), Header(MainMenuController.HeaderHome, HeaderTemplate.Build())]);
        var shelf = ShelfTemplate.Build(out var shade);
        shelf._SideMenus = Host("SideMenus",
        [
            Side(null, null), Side(ContentType.Home, HomeSideMenu.Build()), Side(ContentType.Quest, QuestSideMenu.Build()),
            Side(ContentType.Formation, FormationSideMenu.Build()), Side(ContentType.Memoria, MemoriaSideMenu.Build()),
        ]);
        var back = new BackKeyButton();
        back._Event.Bind(menu.OnBackMenu);
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            // Returning to the title ends the session's cache; the home scene brings a new one.
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            new Node(nameof(PeriodicConnectionManager)) { Components = { new PeriodicConnectionManager() } },
            new Node(nameof(FeatureUnlockManager)) { Components = { new FeatureUnlockManager() } },
            new Node(nameof(ExpeditionManager)) { Components = { new ExpeditionManager() } },
            new Node("BackKey") { Components = { back } },
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            .. SceneFrame.Around(menu, Mask(), menu.m_MainHost, menu.m_TitleHost, shade, menu.m_HeaderHost, shelf._SideMenus, shelf),
        ];
    }

    static WindowHost Host(string name, IEnumerable<UINode> pages)
    {
        var host = new UINode(name).Add(new WindowHost()).Filling();
        foreach (var page in pages) host.Node.Children.Add(page);
        // The first page is there without coming in, so it has to be the empty one.
        host.Node.Add(new HostInit { m_Host = host, m_InitMoniker = host.Node.GetInChildren<StaticWindowMoniker>(includeInactive: true) });
        return host;
    }

    static UINode Page(MenuPage page)
    {
        var control = new MainPageControl { _ManualFadeIn = page == MenuPage.Home };
        // Some pages have no content of their own, only a sign that is shown over another page.
        if (Templates.Exists(MenuPage.Folder + page.Name)) control._PagePrefab = MenuPage.Folder + page.Name;

        var node = Entry(page.Main, control);
        control.m_Pivot = node;
        return node;
    }

    static UINode Sign(MenuPage page, MainMenuController menu)
    {
        var control = new TopTitleControl();
        var node = Entry(page.Title, control);
        control.m_Root = Rising(page.Title.Index == MonikerIndex.Home ? null : SignTemplate.Build(page, menu.OnBackMenu));
        node.Children.Add(control.m_Root);
        return node;
    }

    static UINode Header(WinMoniker key, HeaderPageView? header = null)
    {
        var control = new TopHeaderControl { m_Content = header };
        var node = Entry(key, control);
        control.m_Root = Rising(header);
        node.Children.Add(control.m_Root);
        return node;
    }

    static UINode Side(ContentType? area, SideMenu? menu)
    {
        // An area without a menu has nothing to slide away, so its host changes at once.
        var control = new SideMenuControl { m_Content = menu, _TargetX = menu is null ? 0 : 640 };
        var node = Entry(SideMenu.KeyOf(area), control);
        var root = new UINode("Root").Add(new CanvasGroup()).Filling();
        if (menu is not null) root.With(menu);
        control.m_Root = control.m_Footer = root.Node;
        node.Children.Add(root.Node);
        return node;
    }

    static UINode Entry(WinMoniker key, WindowControl control)
    {
        var node = new UINode(key.Address)
        {
            Components = { control },
            Children = { new Node("Entry") { Components = { new StaticWindowMoniker { m_Moniker = key, m_Control = control } } } },
        };
        node.Stretch();
        return node;
    }

    static Node Rising(Component? strip)
    {
        var rising = new UINode("Rising").Add(new RiseWithDepth()).Filling();
        if (strip is not null) rising.With(strip);
        return new UINode("Root").Add(new CanvasGroup()).Filling().With(rising).Node;
    }

    static ScreenMask Mask()
    {
        var cover = new UINode("ScreenMask").Add(new Image { Color = Color.Black }).Filling();
        cover.Node.Add(new Canvas { OverrideSorting = true, SortingOrder = MaskOrder });
        // Enlarged until nothing of the place is seen but its stars.
        var sky = new UINode("Sky").Add(new CanvasGroup()).Filling().With(PageTemplate.Place("PlaceStars"));
        (sky.UINode.Pivot, sky.UINode.LocalScale) = (Point.Top, new(3));
        sky.Node.Active = false;
        cover.With(sky);
        // After a quest the menu is there so soon that the lanterns would only flash up.
        var patience = MenuGameData.Instance is { IsMenuSceneFirstLoad: false } ? null : Patience();
        if (patience is not null) cover.With(patience);
        return cover.Node.Add(new ScreenMask { _BackScreen = cover, _OptionObject = patience?.Node, _Sky = sky.Node });
    }

    /// <summary>What the player sees while the menu loads for the first time: the title's lanterns.</summary>
    static Component Patience()
    {
        var night = new UINode("Night").Add(new CanvasGroup()).Filling().With(PageTemplate.Place("PlaceStars"));
        night.Node.Children.Add(RisingLanterns.Build());
        night.Node.Add(new TweenAlpha { From = 0, PlaysWhenShown = true });
        return new UINode("Patience").Add(new CanvasGroup()).Filling().With(night, SceneFrame.PatienceMark());
    }
}
