/*
 * Builds the node tree of the stage page and hands its parts to the view through the view's public
 * fields. Build makes the StageSelectView first, since the tabs bind their taps to its methods and
 * the panel is built with it, and then puts the road, list, tabs and panel together. Section makes
 * the row that the carousel is given, and Tabs makes the two tabs along with the form the second
 * has while it can't be pressed.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// The layout of the stage page, which is the landscape itself: the sections at the left, the road from under the player's feet to
/// the next town, and below it what awaits there.
/// </summary>
static class StageTemplate
{
    const float Edge = 24;

    [Template(MenuPage.Folder + nameof(MenuPage.StageSelect))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var page = new StageSelectView
        {
            _Voice = new SimpleSoundPlayer(),
            _BackGround = IconTemplate.Picture(1600, 960),
            _InputBan = new UINode("InputBan").Add(new ButtonInvisibleCollider()).Filling().Node,
        };
        // The celebration is a child of the ban, so it is hidden along with it.
        page._InputBan.Add(new Ceremony());
        // Fully transparent until the world's picture has loaded; the view then plays the fade
        // stored on the next line. Until that moment the plain night colour built below is what
        // shows behind the road.
        page._BackGround.Color = Color.White.WithAlpha(0);
        page._BackGroundFade = page._BackGround.Node.Add(new TweenAlpha { From = 0, Duration = 0.4f });

        var road = RoadTemplate.Build();
        page._StageInfoWindow = StagePanelTemplate.Build(page, road);
        var sections = ListTemplate.Carousel(Section(), 344, 414, ScrollContent.Direction.Vertical).At(Point.TopLeft, 4, -182);
        // The view calls RefreshAll on this type, so the carousel must have been built with a
        // snapping controller or the cast throws. The SnapScroll is looked up on the controller's
        // own node.
        page._ScrollLimited = (ItemScrollLimitedSnap)sections._LimitedController;
        page._SnapScroll = page._ScrollLimited.Node.Get<SnapScroll>()!;

        var night = new UINode("Night").Add(new Image { Color = Theme.Night, RaycastTarget = false }).Sized(1600, 960).With(page._BackGround);
        var built = PageTemplate.Page(page, PageTemplate.Place(night).With(road), sections, Tabs(page), page._StageInfoWindow.At(Point.BottomRight, -Edge, Edge));
        // Comes after the page's own parts, so that while active it lies over them and takes their
        // taps.
        built.Children.Add(page._InputBan);
        built.Children.Add(new Node("Voice") { Components = { page._Voice } });
        return built;
    }

    static Component Tabs(StageSelectView page)
    {
        page._Switch_Main = TabTemplate.OnPlace("物語", 124, page.OnButtonMainQuest);
        page._Switch_Free = TabTemplate.OnPlace("フリークエスト", 172, page.OnButtonFreeQuest);
        // The node around the switch, so that showing or hiding it takes the whole tab along and
        // not just the switch.
        page._FreeOpen = page._Switch_Free.Node.Parent!;
        var locked = TabTemplate.Locked("フリークエスト");
        var lockedTab = Theme.TapArea(page.OnButtonFreeQuestNotOpen, locked.UINode).Sized(172, 40).With(locked);
        page._FreeNotOpen = lockedTab.Node;

        var row = new UINode("Tabs").Add(new CanvasGroup()).Sized(304, 40).At(Point.TopLeft, Edge, -138);
        page._Tabs = row.Node;
        // The open and the locked form share the right end and the same 172 by 40, so one replaces
        // the other in place. The widths leave a gap of 8 between the tabs: 304 - 124 - 172.
        return row.With(TabTemplate.Area(page._Switch_Main).At(Point.Left), TabTemplate.Area(page._Switch_Free).At(Point.Right), lockedTab.At(Point.Right));
    }

    static readonly Color s_locked = Color.FromHex("#a8aed0");

    static UINode Section()
    {
        var row = new StageSectionListItem { _BackGround = IconTemplate.Picture(304, 116) };
        // Negative insets let the frame stand out 8 on each side of the 304 by 116 card. It
        // ignores raycasts, so taps go to the card's area.
        var selected = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        selected.RaycastTarget = false;
        var isNew = Theme.Picture("BadgeNew").At(Point.TopRight, 6, 8);
        var stamp = Theme.Picture("Stamp").Sized(64, 64).At(Point.Right, -16);
        var night = Theme.Frame("PlatePlain");
        (night.Color, night.RaycastTarget) = (Theme.Night.WithAlpha(0.62f), false);
        var locked = night.Filling(2, 2, 2, 2).With(Theme.Picture("IconLock", s_locked).Sized(36, 36).At(Point.Right, -26));
        (row._Selected, row._New, row._Clear, row._Lock) = (selected.Node, isNew.Node, stamp.Node, locked.Node);

        // Later children lie over earlier ones: the frame is behind the picture, the lock's shade
        // covers the picture, and the stamp and badge stay on top.
        var look = new UINode("Look").Add(new CanvasGroup()).Sized(304, 116).With(selected, row._BackGround.Filling(), locked, stamp, isNew);
        row._Look = look.UINode;
        var area = Theme.TapArea(row.OnTap, look.UINode).Sized(304, 116).With(look);
        return new UINode("Section").Add(row).Sized(344, 122).With(area).UINode;
    }
}
