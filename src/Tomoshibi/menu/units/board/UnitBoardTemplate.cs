/*
 * Builds the node tree of the board page and of two short light effects, under the paths in the
 * Template attributes. Build makes the UnitBoardMenuView first, since the helpers store their
 * controls in its fields and bind its handlers, and then hands the finished parts to
 * PageTemplate.Page. Cells and their roots are made once as two fixed lists, and Arrange later
 * moves them to suit the number of cells in a panel. Texts start empty or with fixed labels, so
 * the page must be filled through those fields before it shows a unit.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the board page: the unit and its values at the left, its cells beside them, the chosen cell below.</summary>
static class UnitBoardTemplate
{
    const int Panels = 4;
    /// <summary>
    /// Sets the length of both lists, and its half is the limit at which PlaceOf changes the
    /// layout. Cell 19 falls in column 6, at x = 66 + 6 * 131 = 852, which still lies within
    /// BoardWidth; more cells would need a smaller pitch.
    /// </summary>
    const int Cells = 20;
    const int CellsPerColumn = 3;
    const float ColumnPitch = 131;
    /// <summary>
    /// The lowest row of a shifted column stands at -42 - 2 * 126 - 34 = -328, which leaves room
    /// for its text in the board's height of 414.
    /// </summary>
    const float RowPitch = 126;

    // Every second column lies lower.
    const float ColumnShift = 34;

    // How far pairs stand from the middle: any steeper, and their threads would cross the texts below the cells.
    const float PairPitch = 106;

    const float SideWidth = 296;
    /// <summary>
    /// Shared by the board and the strip of the chosen cell, which use the same BoardMiddle and so
    /// line up.
    /// </summary>
    const float BoardWidth = 920;

    // The side and the gap beside it push the board out of the page's middle.
    const float BoardMiddle = (SideWidth + 16) / 2;

    /// <summary>
    /// Measured from the board's top left corner, with y falling below zero on the way down. It
    /// holds only while List anchors the items there.
    /// </summary>
    static readonly Vector2 s_firstPlace = new(66, -42);
    /// <summary>
    /// The order gives the index in both _Icons and _IconsClosed, so one index means the same
    /// colour in both. Each name is also part of two picture names, such as BoardRed and
    /// BoardRedClosed.
    /// </summary>
    static readonly string[] s_colors = ["Red", "Blue", "Green", "Purple", "White", "AwakeLock"];

    [Template(MenuPage.Folder + nameof(MenuPage.UnitBoard))]
    static Node Build()
    {
        Artwork.Open("Board");
        var page = new UnitBoardMenuView
        {
            _SphereBoardPanelButtons = [.. Enumerable.Range(0, Panels).Select(static _ => Tab())],
            _ListRoots = List<SphereBoardRoot>(static () => Root()),
        };
        // Set after the initializer because the cells need page.OnClickCell, and a variable can't
        // be used while its own initializer runs.
        page._ListCells = List(() => Cell(page.OnClickCell));
        foreach (var tab in page._SphereBoardPanelButtons) tab._Tapped.Bind(page.OnPageChange);
        var tabs = new UINode("Tabs").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Left })
            .Sized(720, 40).At(Point.TopLeft, 350, -78).With(page._SphereBoardPanelButtons);
        // The 15 is half the picture's height, so its middle comes to -42 - 126 = -168. That is
        // the height of the middle row in the full layout and of the single cells in the sparse
        // one. The -42 repeats the y of s_firstPlace, so change both together.
        var start = Theme.Picture("IconNext", Theme.Gold).Sized(30, 30).At(Point.TopLeft, -10, -42 - RowPitch + 15);
        start.Node.Add(new TweenAlpha { From = 1, To = 0.4f, Duration = 0.8f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        page._StartObject = start.Node;
        // The roots go in before the cells, so that the threads lie beneath them.
        var board = new UINode("Board").Add(new CanvasGroup()).Sized(BoardWidth, 414).At(Point.Center, BoardMiddle, 16).With(page._ListRoots, page._ListCells, start);
        var all = Theme.Button("素材の一覧", page.OnClickItemList, ButtonLook.Night).Sized(150, 40).At(Point.TopRight, -24, -78);
        all.Label!.FontSize = Theme.SmallText;
        // Passed to the page as the last part, after all the controls that it has to cover.
        var blocker = GrowthTemplate.Blocker();
        page._InputLock = blocker.Node;
        return PageTemplate.Page(page, "PlaceStars", tabs, all, board, Side(page), Chosen(page), blocker);
    }

    /// <summary>
    /// Calls build once for each place, so no two items share a component. An item's index in
    /// _Objects is the cell number that PlaceOf works with.
    /// </summary>
    static SphereBoardList List<T>(Func<T> build) where T : SphereBoardBase
    {
        // ToArray runs the lazy query once, so that _Objects and the tree hold the same items.
        var items = Enumerable.Range(0, Cells).Select(_ =>
        {
            var item = build();
            item.UINode.Anchor = Point.TopLeft;
            return item;
        }).ToArray();
        return new UINode(typeof(T).Name).Add(new SphereBoardList { _Objects = items }).Filling().With(items);
    }

    /// <summary>Puts the items where a panel with so many cells has them.</summary>
    public static void Arrange(SphereBoardList list, int cells)
    {
        // Moves the whole list, also the items past the given number of cells, and changes nothing
        // but positions. Which items are shown has to be settled elsewhere.
        for (var i = 0; i < list._Objects.Length; i++) list._Objects[i].UINode.AnchoredPosition = PlaceOf(i, cells);
    }

    // Half as many cells reach as far: one and two by turns stand in a column.
    static Vector2 PlaceOf(int cell, int cells)
    {
        // Cells are counted down the columns: cell 7 is in column 2, row 1.
        var (column, row) = (cell / CellsPerColumn, cell % CellsPerColumn);
        // The full layout, from 11 cells up. Cell 4 is in column 1, row 1, so it stands at x = 66
        // + 131 = 197 and y = -42 - 126 - 34 = -202.
        if (cells > Cells / 2) return s_firstPlace + new Vector2(column * ColumnPitch, -row * RowPitch - column % 2 * ColumnShift);

        // Up to 10 cells, a group of three takes two columns: row 0 stands alone, rows 1 and 2
        // form the pair one step to its right, above and below.
        var (step, height) = row switch { 0 => (0, 0), 1 => (1, PairPitch), _ => (1, -PairPitch) };
        // Cell 3 stands at (328, -168), cells 4 and 5 at x = 459 with y = -62 and -274. Cell 9
        // reaches x = 66 + 6 * 131 = 852, the same as the last column of a full board.
        return s_firstPlace + new Vector2((column * 2 + step) * ColumnPitch, height - RowPitch);
    }

    static SphereBoardCell Cell(Action<SphereBoardCell> tapped)
    {
        var cell = new SphereBoardCell { _TextParamUp = Theme.Caption("", Theme.SmallText).Sized(156, 44).At(Point.Bottom, 0, -45) };
        cell._TextParamUp.LineSpacing = 0.9f;
        cell._TextParamUp.Alignment = Alignment.Top;
        // A tap takes two links: the tap area made at the end calls cell.OnTap, and the given
        // handler listens to the cell's own _Tapped.
        cell._Tapped.Bind(tapped);
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.5f)).Sized(140, 140);
        var ring = Theme.Picture("BoardRing").Sized(96, 96);
        ring.Node.Add(new TweenScale { From = Vector3.One, To = new(1.06f), Duration = 0.8f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        var cursor = Theme.Picture("BoardCursor");
        cursor.Node.Add(new TweenScale { From = Vector3.One, To = new(1.07f), Duration = 0.7f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        // The flash is 260 wide and so reaches over the neighbours, which are only about 130 away.
        // Without BlocksRaycasts = false it could catch the taps meant for them.
        var burst = new UINode("Opening").Add(new CanvasGroup { BlocksRaycasts = false }).Sized(0, 0).With(
            GrowthLights.Flash(260, Color.White), GrowthLights.Sparks(8, 90, 90, Theme.Gold));
        burst.Node.Add(new SEAudioClip { m_ClipName = "SE_SYS_GetExp01" });
        burst.Node.Add(new EventSEAudio { threeD = false, useEnableSound = true });
        // All twelve pictures lie in the same place and none is switched off here, so the code
        // that fills the cell has to choose which one shows.
        cell._Icons = [.. s_colors.Select(static color => Theme.Picture("Board" + color).Node)];
        cell._IconsClosed = [.. s_colors.Select(static color => Theme.Picture($"Board{color}Closed").Node)];
        (cell._OpenActiveObject, cell._OpenableEffect, cell._Cursor, cell._OpenEffectRoot) = (glow.Node, ring.Node, cursor.Node, burst.Node);
        // Both start hidden, and show only once their nodes are turned on through _Cursor and
        // _OpenEffectRoot.
        cursor.Node.Active = burst.Node.Active = false;
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(glow, ring);
        // The icons are nodes, not components, so they go straight into Children. They must be
        // added between the two With calls, to lie over the glow and ring but under the cursor,
        // text and burst.
        foreach (var icon in cell._Icons.Concat(cell._IconsClosed)) look.Node.Children.Add(icon);
        look.With(cursor, cell._TextParamUp, burst);
        // Node.Add gives back the component it attaches, so the caller gets the cell itself,
        // already on its node. The other builders end in the same way.
        return Theme.TapArea(cell.OnTap, look.UINode).Sized(84, 84).With(look).Node.Add(cell);
    }

    /// <summary>
    /// Makes three threads with a light and a glitter on each. The three arrays share their index,
    /// so entry 1 of _Roots, _Opened and _Glitters belongs to the same thread.
    /// </summary>
    static SphereBoardRoot Root()
    {
        var root = new SphereBoardRoot();
        var threads = Enumerable.Range(0, 3).Select(static _ =>
        {
            var thread = Thread(Color.FromHex("#7484cc").WithAlpha(0.7f));
            thread.Sized(100, 16);
            // Fills the thread, so the light keeps to its size if the thread is made longer or
            // shorter.
            var light = Thread(Theme.Gold).Filling();
            var glitter = Theme.Picture("Glow", Color.White).Sized(22, 22);
            // From and To are left out here; the tween is handed out in _Glitters, where its ends
            // can be set to fit the thread.
            glitter.Node.Add(new TweenPosition { Duration = 1.6f, Ease = Ease.Linear, Repeat = TweenRepeat.Loop, PlaysWhenShown = true });
            // The order matters: below, child 0 is taken as the light and child 1 as the glitter.
            // Swapped, the search for the TweenPosition would find none.
            return thread.With(light, glitter);
        }).ToArray();
        root._Roots = [.. threads.Select(static thread => thread.UINode)];
        root._Opened = [.. threads.Select(static thread => thread.Node.Children[0])];
        root._Glitters = [.. threads.Select(static thread => thread.Node.Children[1].Get<TweenPosition>()!)];
        return new UINode("Root").Add(root).Sized(0, 0).With(threads);

        // Takes no raycasts, as threads run between the cells and must not catch their taps.
        static ImageSA Thread(Color color)
        {
            var thread = Theme.Frame("BoardThread");
            (thread.Color, thread.RaycastTarget) = (color, false);
            return thread;
        }
    }

    static SphereBoardPanelButton Tab()
    {
        var tab = new SphereBoardPanelButton();
        // Built without a label. The texts of its two sides are fetched below with inactive ones
        // included, since a side that is switched off would otherwise not be found.
        tab._Switch = TabTemplate.OnPlace("", 176, tab.OnTap);
        var area = TabTemplate.Area(tab._Switch);
        (tab._TextOn, tab._TextOff) = (tab._Switch._OnTarget!.GetInChildren<Text>(includeInactive: true)!, tab._Switch._OffTarget!.GetInChildren<Text>(includeInactive: true)!);
        // Starts 34 from the left to clear the lock, which ends at 12 + 20 = 32.
        tab._TextClose = Theme.Label("", Theme.SmallText, Color.FromHex("#9aa4d0")).Filling(34, 0, 6, 0);
        var closed = Theme.Frame("Glass").Sized(256, 40).With(Theme.Picture("IconLock", Color.FromHex("#9aa4d0")).Sized(20, 20).At(Point.Left, 12), tab._TextClose);
        (tab._OnOffBase, tab._CloseObj) = (area.Node, closed.Node);
        var both = new UINode("Panel").Add(new HorizontalLayout()).Sized(176, 40).With(area, closed);
        // The open tab is 176 wide and the locked one 256, so the width follows the content
        // instead of staying at the 176 set above.
        both.Node.Add(new ContentFitter { Width = Fit.Preferred });
        return both.Node.Add(tab);
    }

    static Component Side(UnitBoardMenuView page)
    {
        // Leaves a margin of 16 at both sides: 296 - 32 = 264.
        const float Inner = SideWidth - 32;

        var icon = IconTemplate.Icon(104);
        var level = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(96, 24).At(Point.Bottom, 0, 22);
        page._UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon, _Label = level });
        (page._NowRankText, page._OpenedText, page._RestText) = (Number(), Number(), Number());
        page._TweenGauge = GaugeTemplate.Bar<TweenGaugeLoop>(GaugeLook.Flame, 168, 16).At(Point.TopLeft, 16, -142);
        page._TweenGauge._FillEvent.Bind(page.OnFullGauge);
        var stone = Theme.Picture("CurrencyStone").Sized(30, 30).At(Point.TopRight, -62, -135);
        page._RewardAmount = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(50, 28).At(Point.TopRight, -10, -136);
        // Lies over the stone and the amount, so it is handed out as a node that can be shown or
        // hidden on its own.
        var done = Theme.Tag("達成", Color.FromHex("#d8584a"), 56).At(Point.TopRight, -40, -136);
        page._RewardGetIcon = done.Node;

        // The pages end at 182 + 212 = 394 of the panel's 428, just above the dots, which take up
        // 402 to 416.
        var values = ListTemplate.Carousel(Values(Inner).UINode, Inner, 212).At(Point.TopLeft, 16, -182);
        page._UnitParamScroll = values;
        // One dot for each page that Values builds; the two counts must stay equal.
        page._UnitParamToggles = [.. Enumerable.Range(0, 4).Select(static _ => Dot())];
        var dots = new UINode("Dots").Add(new HorizontalLayout { Spacing = 12, ChildAlignment = Alignment.Center })
            .Sized(Inner, 14).At(Point.Bottom, 0, 12).With(page._UnitParamToggles);
        return Theme.Frame("Glass").Sized(SideWidth, 428).At(Point.TopLeft, 24, -138).With(
            icon.With(level).At(Point.TopLeft, 16, -16),
            GrowthTemplate.Line("ランク", page._NowRankText, 150).At(Point.TopRight, -14, -18),
            GrowthTemplate.Line("解放数", page._OpenedText, 150).At(Point.TopRight, -14, -52),
            GrowthTemplate.Line("次まで", page._RestText, 150).At(Point.TopRight, -14, -86),
            page._TweenGauge, stone, page._RewardAmount, done, values, dots);

        static Text Number()
        {
            var number = Theme.Caption("", Theme.NormalText, alignment: Alignment.Right);
            number.Bold = true;
            return number;
        }
    }

    /// <summary>
    /// Both pictures fill the same spot, and the SwitchUI holds their nodes to show the one that
    /// fits.
    /// </summary>
    static SwitchUI Dot()
    {
        var (on, off) = (Theme.Picture("PageDot", Theme.Gold), Theme.Picture("PageDot", Theme.Moonlight.WithAlpha(0.5f)));
        return new UINode("Dot").Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }).Sized(10, 10).With(on, off);
    }

    static SphereBoardUnitData Values(float width)
    {
        // A name's index is also the index of its line in _Params, so the values have to be filled
        // in this order. The first six make up one page, the other four the next.
        string[] names = ["HP", "ATK", "DEF", "SPD", "与ダメージ量", "クリティカル発生率", "クリティカルダメージ", "ガード発生率", "反撃率", "二回攻撃発生率"];
        const int FirstPage = 6;

        var data = new SphereBoardUnitData { _Params = [.. names.Select(name => StatLine.Build(name, width - 8))] };
        for (var i = 0; i < names.Length; i++) data._Params[i].At(Point.Top, 0, -4 - i % FirstPage * 34);
        data._SkillA = Skill(width);
        data._SkillB = Skill(width);
        Component[] pages = [Page(data._Params[..FirstPage]), Page(data._Params[FirstPage..]), Page(data._SkillA), Page(data._SkillB)];
        data._PageObjects = [.. pages.Select(static page => page.Node)];
        return new UINode("Values").Add(data).Sized(width, 212).With(pages);

        // Takes a slice of lines as well as a single skill, and fills the whole area with them.
        static Component Page(params ReadOnlySpan<Component> parts) => new UINode("Page").Add(new CanvasGroup()).Filling().With(parts);
    }

    /// <summary>
    /// The three texts are stacked to fit the page's 212: the name ends at 32, the level at 64 and
    /// the description at 70 + 140 = 210.
    /// </summary>
    static SphereBoardSkill Skill(float width)
    {
        var skill = new SphereBoardSkill
        {
            _Name = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(width - 8, 30).At(Point.Top, 0, -2),
            _Level = Theme.Label("", Theme.NormalText, Theme.Cream, Alignment.Left).Sized(width - 8, 30).At(Point.Top, 0, -34),
            _Description = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft).Sized(width - 8, 140).At(Point.Top, 0, -70),
        };
        skill._Name.BestFit = true;
        var up = Theme.Picture("IconUp", Theme.Flame).Sized(15, 15).At(Point.TopRight, -8, -42);
        skill._Up = up.Node;
        return new UINode("Skill").Add(skill).Filling().With(skill._Name, skill._Level, up, skill._Description);
    }

    /// <summary>
    /// Builds two contents for one strip: the details of a cell, and a text for when there is
    /// nothing to show. Both fill the frame, so only one should be on at a time.
    /// </summary>
    static Component Chosen(UnitBoardMenuView page)
    {
        var view = page._SphereBoardOpenView = new SphereBoardOpenView
        {
            _ParamUpText = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(276, 44).At(Point.TopLeft, 24, -18),
            _Message = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(276, 48).At(Point.TopLeft, 24, -64),
            _ItemIcons = [.. Enumerable.Range(0, 3).Select(static _ => GrowthMaterial.Build(74))],
            _NeedElec = Theme.Caption("", Theme.NormalText, alignment: Alignment.Left).Sized(90, 30).At(Point.TopLeft, 284, -20),
            _NowElec = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(136, 26).At(Point.TopLeft, 246, -60),
        };
        view._ParamUpText.Bold = view._ParamUpText.BestFit = view._NeedElec.Bold = true;
        // Starts at 920 - 20 - 200 = 700, just clear of the costs, which end at 306 + 382 = 688.
        var go = Theme.GoButton("解放", page.OpenSphereBoardAPICall).Sized(200, 88).At(Point.Right, -20);
        view._ButtonOpen = go;
        // Three icons of 74 and two gaps of 8 make exactly 238; the gold beside them starts at
        // 246.
        var items = new UINode("Items").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center }).Sized(238, 104).At(Point.Left).With(view._ItemIcons);
        var need = new UINode("Need").Add(new CanvasGroup()).Sized(382, 104).At(Point.Left, 306).With(
            items, Theme.Picture("CurrencyGold").Sized(32, 32).At(Point.TopLeft, 246, -18), view._NeedElec, view._NowElec);
        // Holds materials and gold together, so the whole cost can be hidden at once while the
        // texts and the button stay.
        view._NeedItemRoot = need.Node;
        var chosen = new UINode("Chosen").Add(new CanvasGroup()).Filling().With(view._ParamUpText, view._Message, need, go);
        (view._NotEmptyObj, view._EmptyText) = (chosen.Node, Theme.Caption("", color: Theme.Moonlight).Filling());
        // The view sits on the frame, outside the two nodes it holds, so switching either of them
        // off leaves the view itself active.
        return Theme.Frame("Glass").Sized(BoardWidth, 120).At(Point.Bottom, BoardMiddle, 24).With(chosen, view._EmptyText).Node.Add(view);
    }

    [Template("Prefabs/MenuSphereBoard/PrefabSphereBoardOpen")]
    static Node Opened() => Celebration("PrefabSphereBoardOpen", Theme.Gold);

    [Template("Prefabs/MenuSphereBoard/PrefabAwakeOpen")]
    static Node Awakened() => Celebration("PrefabAwakeOpen", Color.FromHex("#ffb0dc"));

    /// <summary>Lights the whole page up for a moment.</summary>
    static Node Celebration(string name, Color color)
    {
        // Negative margins carry the light 400 beyond the canvas on all sides, and it takes no
        // raycasts, so the page can be tapped through it.
        var light = new UINode("Light").Add(new Image { Color = color, RaycastTarget = false }).Filling(-400, -400, -400, -400)
            .Node.Add(new TweenAlpha { From = 0.28f, To = 0, Duration = 0.6f, PlaysWhenShown = true });
        // Stays five below the dialogs, so that an open one isn't covered by the light.
        var whole = new UINode(name).Add(new Canvas { SortingOrder = DialogTemplate.SortingOrder - 5 }).With(light);
        whole.Node.Add(new SEAudioClip { m_ClipName = "SE_SYS_Levelup01" });
        whole.Node.Add(new EventSEAudio { threeD = false, useEnableSound = true });
        // Removes the whole effect by itself. The light has faded after 0.6 seconds; the node
        // stays for another second with its sound components.
        return whole.Node.Add(new DestroyAtTime { destroyTime = 1.6f }).Node;
    }
}
