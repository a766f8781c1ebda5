/*
 * Builds the node tree of the unit list page and hands its parts to a UnitListMenuView, which
 * fills and moves them later. Build calls a method per region; these write texts, buttons and
 * nodes into the page's fields and return the piece to be placed. Level has to run before Ranks,
 * because it makes the UnitViewDetailParam that Ranks adds to. The texts about the list and the
 * chosen unit start empty and get their values when the view runs UpdateUnitList and
 * ShowSelectedUnit. What can slide away is sorted into three groups, which one TweenGroup moves
 * together.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The unit list's layout: the figure at the left, six icons a row at the right, the ways to grow below them.</summary>
static class UnitListTemplate
{
    const float Edge = 24;
    const float Column = 712;
    const float IconSize = 104;
    /// <summary>
    /// Leaves 9 between icons of 104. Six of them take 678, which fits into the 692 that People
    /// gives to a row.
    /// </summary>
    const float Pitch = 113;
    const float RowHeight = 122;
    /// <summary>
    /// Four buttons and three gaps of 8 share the column: (712 - 24) / 4 = 172.
    /// </summary>
    const float ButtonWidth = (Column - 3 * 8) / 4;
    const float ButtonHeight = 72;

    // Makes the figure stand midway between the names and the list's glass, which covers a part of the stage.
    const float StageWidth = 0.515f;

    // Keeps the pedestal free of the list, which lies over the stage's edge.
    const float NarrowestStage = 0.8f;

    /// <summary>
    /// The key holds the member's name, so renaming MenuPage.UnitList also changes the key under
    /// which this layout is registered.
    /// </summary>
    [Template(MenuPage.Folder + nameof(MenuPage.UnitList))]
    static Node Build()
    {
        var page = new UnitListMenuView { _Voice = new SimpleSoundPlayer() };
        var around = new UINode("Around").Add(new CanvasGroup()).Filling().With(People(page), Growth(page));
        var below = new UINode("Below").Add(new CanvasGroup()).Filling().With(Level(page));
        var beside = Beside(page);
        // The distances follow from the layout and must change with it. The list's left side lies
        // 736 from the right edge, so 760 takes it 24 outside. The level panel reaches up to 24 +
        // 92 = 116, so 140 takes it 24 below the screen. Beside moves by 736 and so comes to rest
        // 24 inside the edge.
        page._Windows = around.Node.Add(new TweenGroup
        {
            Tweens =
            [
                around.Node.Add(new TweenPosition { To = new(Column + 2 * Edge, 0, 0), Duration = 0.2f }),
                below.Node.Add(new TweenPosition { To = new(0, -140, 0), Duration = 0.2f }),
                beside.Node.Add(new TweenPosition { To = new(Column + Edge, 0, 0), Duration = 0.2f }),
            ],
        });
        // The slider doesn't know the stage yet: BeginPageIn gives it the stage's controller and
        // figures.
        page._ModelZoomSlider = ModelZoomSlider.Build(420);
        // The stage comes first, so that the rest lies over it. Name, ranks and slider are in none
        // of the sliding groups and keep their place beside the figure.
        var root = PageTemplate.Page(page, "PlaceCamp",
            Stage(page), Name(page), Ranks(page._UnitViewDetailParam), below, page._ModelZoomSlider, around, beside);
        // The player was made before there was a node to hold it, so it joins the page here.
        root.Add(page._Voice);
        return root;
    }

    /// <summary>What stays with the figure: next to the list, and at the screen's edge when the list has gone.</summary>
    static Component Beside(UnitListMenuView page)
    {
        // 24 to the screen's edge, 712 for the list and 24 of air make 760. Once the group has
        // slid by 736, the remaining 24 are the usual margin.
        const float ToEdge = Column + 2 * Edge;
        page._FavoriteSwitch = FavoriteSwitch.Build(56).At(Point.TopRight, -ToEdge, -150);
        page._FavoriteSwitch.Changed.Bind(page.OnFavoriteChanged);
        return new UINode("Beside").Add(new CanvasGroup()).Filling().With(
            page._FavoriteSwitch, Theme.RoundButton("Unit", page.OnButton_ViewMode).Sized(56, 56).At(Point.TopRight, -ToEdge, -218));
    }

    /// <summary>
    /// Neither the picture nor its group takes touches, so the stage can fill the whole page
    /// without catching taps.
    /// </summary>
    static Component Stage(UnitListMenuView page)
    {
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Filling();
        page._Stage = picture.Node.Add(new StagePicture { _Picture = picture, _Width = StageWidth, _NarrowestView = NarrowestStage });
        var light = Theme.Picture("Glow", Theme.Cream.WithAlpha(0)).Sized(620, 620);
        // A flash for the moment a figure arrives. The light has no opacity at rest, jumps to 0.7
        // when the view plays the group, and fades to 0 while it grows from half its size, so
        // nothing has to hide it afterwards.
        page._LoadEffect = light.Node.Add(new TweenGroup
        {
            Tweens = [light.Node.Add(new TweenAlpha { From = 0.7f, To = 0, Duration = 0.6f }), light.Node.Add(new TweenScale { From = new(0.5f), Duration = 0.6f })],
        });
        var waiting = Theme.Picture("IconLantern", Theme.Gold.WithAlpha(0)).Sized(72, 72);
        // The lantern starts invisible and waits 0.3 seconds, so a figure that loads faster than
        // that shows none. It plays anew when the view activates the node, and pulses until the
        // view hides it.
        waiting.Node.Add(new TweenAlpha { From = 0, To = 0.6f, Delay = 0.3f, Duration = 0.5f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        page._LoadingModel = waiting.Node;
        return new UINode("Stage").Add(new CanvasGroup { BlocksRaycasts = false }).Filling().With(picture.With(light, waiting));
    }

    /// <summary>
    /// The UnitView sits on the node that holds its icon and texts. The icon is 44 wide and the
    /// texts start at 54, which leaves 10 between them.
    /// </summary>
    static Component Name(UnitListMenuView page)
    {
        page._UnitView = new()
        {
            _ElementIcon = IconTemplate.Element(44).At(Point.TopLeft, 0, -4),
            _UnitStatus = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(330, 24).At(Point.TopLeft, 54),
            _UnitName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(330, 38).At(Point.TopLeft, 54, -22),
        };
        page._UnitView._UnitName.Bold = true;
        return new UINode("Name").Add(page._UnitView).Sized(400, 64).At(Point.TopLeft, Edge, -138).With(
            // A dark ground for long names, as the figure's hair or weapon can reach behind them.
            Theme.Picture("Glow", Theme.Night.WithAlpha(0.8f)).Sized(420, 130).At(Point.Left, -60),
            page._UnitView._ElementIcon, page._UnitView._UnitStatus, page._UnitView._UnitName);
    }

    /// <summary>How far the unit is on each way.</summary>
    static Component Ranks(UnitViewDetailParam unit)
    {
        // Needs the component that Level has made; without it the field is still null and this
        // line throws.
        unit._UnitRarityIcon = IconTemplate.Rarity().At(Point.TopLeft, Edge, -206);
        return new UINode("Ranks").Add(new CanvasGroup()).Filling().With(
            unit._UnitRarityIcon,
            Theme.Frame("Glass").Sized(172, 128).At(Point.TopLeft, Edge, -244).With(
                Rank("レアリティ", 0, out unit._UnitRarity), Rank("能力解放", 1, out unit._UnitSphereComp), Rank("覚醒", 2, out unit._UnitAwake)));
    }

    /// <summary>
    /// Lines are 32 high and 34 apart. The three in the panel start at 14, 48 and 82, and the last
    /// ends at 114, which leaves the same 14 below as above in a height of 128.
    /// </summary>
    static Component Rank(string name, int line, out Text value)
    {
        value = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Right).Filling();
        value.Bold = true;
        return new UINode(name).Add(new CanvasGroup()).Sized(144, 32).At(Point.Top, 0, -14 - line * 34).With(
            Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(), value);
    }

    static Component Level(UnitListMenuView page)
    {
        var gauge = Theme.Gauge(GaugeLook.Experience, 236, 14, out var bar).At(Point.BottomLeft, 18, 18);
        var details = Theme.GoButton("くわしく", page.OnButton_UnitDetails, look: ButtonLook.Night).Sized(128, 56).At(Point.Right, -14);
        details.Label!.FontSize = Theme.NormalText;
        // Kept on the page, because ShowSelectedUnit disables it while no unit is chosen, as when
        // the filter leaves an empty list.
        page._UnitDetailButton = details;
        page._UnitViewDetailParam = new()
        {
            _UnitLevel = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(130, 40).At(Point.TopLeft, 46, -10),
            _UnitExpToNextLevel = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Right).Sized(120, 30).At(Point.TopLeft, 134, -18),
            _ExpGauge = bar,
        };
        page._UnitViewDetailParam._UnitLevel.Bold = true;
        // The component goes onto the panel's own node, and Add returns it, so the caller can
        // place the whole panel through it.
        return Theme.Frame("Glass").Sized(408, 92).At(Point.BottomLeft, 128, Edge).With(
            Theme.Caption("Lv.", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(30, 30).At(Point.TopLeft, 18, -17),
            page._UnitViewDetailParam._UnitLevel, page._UnitViewDetailParam._UnitExpToNextLevel, gauge, details).Node.Add(page._UnitViewDetailParam);
    }

    static Component People(UnitListMenuView page)
    {
        page._UnitCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight, Alignment.Right).Sized(80, 40).At(Point.TopRight, -296, -14);
        page._SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(top: -2);
        // Must agree with UpdateUnitList, which turns the switch on for a descending order. The
        // unit picker has it the other way round.
        page._OrderSwitch = TabTemplate.Order(page.OnButtonOrder, isOnWhenAscending: false);
        // The order counts: UpdateUnitList takes the switch at index i for the class with the
        // value i + 1, so a handler in the wrong place would flip another class than its tab
        // shows.
        page._Masks = UnitPickerTemplate.ClassTabs(
            page.OnMask_Powerful, page.OnMask_Tricky, page.OnMask_Schemer, page.OnMask_Negative, page.OnMask_Positive, page.OnMask_Ten);

        var list = ListTemplate.Vertical(Row(), Column - 20, 100).Filling(16, 6, 4, 66);
        // Rows are made for the tallest window.
        list._InfiniteScroll.instantateItemCount = 8;
        page._ScrollLimited = list._LimitedController;
        // Lies in the glass together with the list; UpdateUnitList shows it when the filter leaves
        // nobody.
        var empty = Theme.Caption("えらんだ属性の仲間はいません", color: Theme.Moonlight).Sized(Column, 60);
        page._UnitEmpty = empty.Node;
        var glass = Theme.Frame("Glass").Filling().With(
            UnitPickerTemplate.Classes(page._Masks).At(Point.TopLeft, 14, -14), page._UnitCountNumber,
            PageTemplate.Sorting(page._SortTypeText, page.OnButton_SortChange, page._OrderSwitch).At(Point.TopRight, -16, -14), list, empty);
        // Tied to the right edge over the full height, so the glass grows with the window. Its
        // sides lie 736 and 24 from that edge. Below, 24 + 72 + 16 = 112 stay free for the buttons
        // of Growth, and above it 138 for the top of the page.
        var side = new UINode("People").Add(new CanvasGroup()).With(glass);
        (side.UINode.AnchorMin, side.UINode.AnchorMax) = (new(1, 0), new(1, 1));
        (side.UINode.OffsetMin, side.UINode.OffsetMax) = (new(-Edge - Column, Edge + ButtonHeight + 16), new(-Edge, -138));
        return side;
    }

    /// <summary>
    /// The number of cells has to be the _IconCount by which the view counts rows: 13 units give
    /// (13 + 5) / 6 = 3 rows. An icon stands in the middle of its pitch, so the first starts at 4.5
    /// and the last ends at 673.5 of 678.
    /// </summary>
    static UINode Row()
    {
        var item = new UnitListIconItem
        {
            _Cells = [.. Enumerable.Range(0, UnitListMenuView._IconCount).Select(static column => Cell().At(Point.Left, column * Pitch + (Pitch - IconSize) / 2))],
        };
        return new UINode("Row").Add(item).Sized(Pitch * UnitListMenuView._IconCount, RowHeight).With(item._Cells).UINode;
    }

    /// <summary>
    /// The cell is made before its tap area, because the area needs the cell's handlers. It then
    /// joins the area's node, so that placing the cell moves icon and touch area together.
    /// </summary>
    static UnitListCell Cell()
    {
        var unit = UnitIcon.Build(IconSize);
        var cell = new UnitListCell { _UnitIcon = unit };
        var area = Theme.TapArea(cell.OnTap, unit.UINode).Sized(IconSize, IconSize).With(unit);
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(cell.OnHold);
        return area.Node.Add(cell);
    }

    static Component Growth(UnitListMenuView page)
    {
        var ways = page._ButtonController = new();
        ways._ButtonAwakening = Way(0, "覚醒", page.OnButton_Awakening, out ways._NoticeAwake);
        ways._ButtonBoard = Way(1, "能力解放", page.OnButton_SphereBoard, out ways._NoticeSphereBoard);
        ways._ButtonEvolution = Way(2, "進化", page.OnButton_Evolution, out ways._NoticeEvolution);
        // Stands at the right end, which is where place 3 would be: 3 * 180 = 540 = 712 - 172. It
        // has no badge, so it isn't made by Way.
        ways._ButtonEnhance = Theme.GoButton("強化", page.OnButton_Strengthen).Sized(ButtonWidth, ButtonHeight).At(Point.Right);
        ways._BoardLevel = Reason("");
        // The mask is the node of the text itself, so showing or hiding it takes the words along.
        ways._BoardMask = ways._BoardLevel.Node;
        var last = Reason("最後の姿です");
        ways._EvolutionInfo = last.Node;
        ways._ButtonBoard.With(ways._BoardLevel);
        ways._ButtonEvolution.With(last);
        return new UINode("Growth").Add(ways).Sized(Column, ButtonHeight).At(Point.BottomRight, -Edge, Edge).With(
            ways._ButtonAwakening, ways._ButtonBoard, ways._ButtonEvolution, ways._ButtonEnhance);
    }

    /// <summary>
    /// A step is the button's 172 and a gap of 8, so the places 0, 1 and 2 start at 0, 180 and 360.
    /// The dot's node is handed out, so that the controller can reach it without searching the
    /// button.
    /// </summary>
    static ButtonSA Way(int place, string name, Action pressed, out Node notice)
    {
        var dot = Theme.Picture("BadgeDot").Sized(22, 22).At(Point.TopRight, 5, 5);
        notice = dot.Node;
        return Theme.GoButton(name, pressed, look: ButtonLook.Night).Sized(ButtonWidth, ButtonHeight).At(Point.Left, place * (ButtonWidth + 8)).With(dot);
    }

    /// <summary>Why a way is closed, on the edge of its button.</summary>
    static Text Reason(string text) => Theme.Caption(text, Theme.SmallText, Color.FromHex("#ff8a70")).Sized(ButtonWidth, 24).At(Point.Top, 0, 16);
}
