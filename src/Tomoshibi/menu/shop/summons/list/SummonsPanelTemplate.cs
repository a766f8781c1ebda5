/*
 * Builds the node tree of the summons list and stores its nodes in the fields of
 * SummonsScrollList, SummonsScrollItem and their parts. Build makes one panel for people, one for
 * memorias, and the tabs beside them. Both panels are put together by the same helpers, which
 * write what they make into the panel they are given. Pages has to run before Arrows, since the
 * arrows are bound to the _PageScroll that Pages sets.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// The layout of the summons: their tabs at the left, whom they feature in the middle and at the right, and below them the purse and
/// the draws.
/// </summary>
static class SummonsPanelTemplate
{
    /// <summary>
    /// The column has room for no more: 6 tabs of 64 with 5 gaps of 12 take 444 of its 460 units,
    /// and a seventh would need 520.
    /// </summary>
    const int Tabs = 6;
    const float TabHeight = 64;
    /// <summary>
    /// Shared width of the right-hand column, the purse of stones and the two larger draw buttons;
    /// the tabs are derived from it too.
    /// </summary>
    const float Side = 296;
    const float Edge = 24;

    // Where the light of the place comes together.
    const float FigureX = -80;

    public static SummonsScrollList Build()
    {
        var list = new SummonsScrollList();
        var root = new UINode("Panels").Add(new CanvasGroup()).Filling();
        (list._PrefabStonePanel, list._PrefabPointPanel) = (People(), Cards());
        list._ScrollRoot = root.With(list._PrefabStonePanel, list._PrefabPointPanel).Node;

        var tabs = new UINode("Tabs").Add(new VerticalLayout { Spacing = 12 }).Sized(Side + 8, 460).At(Point.TopLeft, Edge, -144);
        // The query runs once, into the list's own collection, so the tabs laid out below are the
        // very ones the list holds.
        list._TabButtons = [.. Enumerable.Range(0, Tabs).Select(_ => Tab(list))];
        return new UINode("Summons").Add(list).Filling().With(root, tabs.With(list._TabButtons), HelpButton.Build(ViewType.SummonsMain));
    }

    /// <summary>The chosen one is paper, and wider than the others.</summary>
    static SummonsBannerListItem Tab(SummonsScrollList list)
    {
        // SetTitle writes the same title to both labels, so a switch of the look needs no new
        // text.
        var tab = new SummonsBannerListItem
        {
            _List = list,
            _TitleOn = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Filling(24, 2, 8, 0),
            _TitleOff = Theme.Label("", Theme.NormalText, Theme.Cream, Alignment.Left).Filling(24, 2, 8, 0),
        };
        tab._TitleOn.Bold = true;
        // Both looks start at the left edge, so the chosen one, 304 wide against 280, stands out
        // to the right.
        var on = Theme.Frame("PanelRow").Sized(Side + 8, TabHeight).At(Point.Left).With(tab._TitleOn);
        var off = Theme.Frame("Glass").Sized(Side - 16, TabHeight).At(Point.Left).With(tab._TitleOff);
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(on, off);
        var area = Theme.TapArea(tab.OnTapItem, look.UINode).Sized(Side + 8, TabHeight).With(look);
        area.Node.Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node, _ChooseOnlyOne = true });
        // The tab sits on the outermost node, so placing it in the column moves the tap area and
        // both looks together.
        return area.Node.Add(tab);
    }

    /// <summary>For summons that call people.</summary>
    static SummonsScrollItem People()
    {
        var panel = new SummonsScrollItem();
        var stand = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.6f)).Sized(420, 90).At(Point.Bottom, FigureX, 0);
        // The figure is 748 units wide and reaches under other parts; without a raycast target it
        // takes no taps.
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(748, 748).At(Point.Bottom, FigureX, 6);
        panel._Figure = picture.Node.Add(new FigurePicture { _Picture = picture, _Turn = 12 });
        // Its alpha is 0 before the tween and again at its end, so the light is seen only during
        // the 0.7 seconds in which it fades from 0.8.
        var light = Theme.Picture("Glow", Theme.Cream.WithAlpha(0)).Sized(760, 760).At(Point.Bottom, FigureX, -60);
        panel._UnitChangeEffect = light.Node.Add(new TweenGroup
        {
            Tweens = [light.Node.Add(new TweenAlpha { From = 0.8f, To = 0, Duration = 0.7f }), light.Node.Add(new TweenScale { From = new(0.5f), Duration = 0.7f })],
        });

        var row = new SummonsPickupListItem { _Item = panel, _PickupImage = IconTemplate.Picture(Side, 104) };
        row._ElementIcon = IconTemplate.Element(40).At(Point.TopLeft, 10, -24);
        row._JobName = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(220, 26).At(Point.TopLeft, 60, -14);
        row._Name = Theme.Caption("", Theme.TitleText, alignment: Alignment.Left).Sized(228, 48).At(Point.TopLeft, 60, -40);
        // BestFit shrinks a long name to the 228 units beside the icon.
        row._Name.Bold = row._Name.BestFit = true;
        var person = new UINode("Person").Add(row).Sized(Side, 104).With(row._PickupImage, row._ElementIcon, row._JobName, row._Name);
        var pages = Pages(panel, person.UINode, Side, 104).At(Point.TopRight, -Edge, -346);
        // The parts are drawn in this order: stand and light lie behind the figure, the pages
        // before it. The two night buttons are 144 wide each and, with a gap of 8, fill the 296
        // units of the column.
        return Panel(panel, stand, light, picture, pages,
            Banner(panel),
            Theme.Button("くわしく", panel.OnButton_PickupDetail, ButtonLook.Night).Sized(Side / 2 - 4, 44).At(Point.TopRight, -Edge - Side / 2 - 4, -462),
            Theme.Button("提供割合", panel.OnButton_Terms, ButtonLook.Night).Sized(Side / 2 - 4, 44).At(Point.TopRight, -Edge, -462),
            Arrows(panel).At(Point.TopRight, -Edge, -512),
            Stones(panel).At(Point.BottomLeft, 128, Edge),
            Draws(panel, "CurrencyStone"));
    }

    /// <summary>For summons that call memorias.</summary>
    static SummonsScrollItem Cards()
    {
        var panel = new SummonsScrollItem();
        // This row gets a picture only; the icon and labels that People gives its row stay unset
        // here.
        var row = new SummonsPickupListItem { _Item = panel, _PickupImage = IconTemplate.Picture(520, 420) };
        var card = new UINode("Card").Add(row).Sized(520, 420).With(row._PickupImage);
        panel._ZecPoint = Amount(130).At(Point.Left, 58, -15);
        var points = Means(208, Theme.Picture("CurrencyGold").At(Point.Left, 10), Name("雲嶺ポイント").At(Point.Left, 58, 15), panel._ZecPoint).At(Point.BottomLeft, 128, Edge);
        // Arguments are evaluated from left to right, so Pages has set _PageScroll by the time
        // Arrows reads it. With the two swapped, Arrows would fail on null.
        return Panel(panel,
            Pages(panel, card.UINode, 520, 420).At(Point.Center, FigureX + 30, 10), Banner(panel),
            Arrows(panel).At(Point.TopRight, -Edge, -350), points, Draws(panel, "CurrencyGold"));
    }

    /// <summary>
    /// The item is added to the node that holds the parts, so switching that node switches the
    /// whole panel.
    /// </summary>
    static SummonsScrollItem Panel(SummonsScrollItem panel, params ReadOnlySpan<Component> parts) =>
        new UINode("Panel").Add(new CanvasGroup()).Filling().With(parts).Node.Add(panel);

    static Component Banner(SummonsScrollItem panel)
    {
        panel._BannerImage = IconTemplate.Picture(Side, 200);
        return panel._BannerImage.At(Point.TopRight, -Edge, -134);
    }

    /// <summary>One of the featured at a time; they are leafed through or flung.</summary>
    static Component Pages(SummonsScrollItem panel, UINode row, float width, float height)
    {
        var list = ListTemplate.Horizontal(row, width, height);
        panel._PickupViewport = list._LimitedController;
        panel._PageScroll = list._InfiniteScroll.Node.Add(new PageScroll_2());
        // Without this binding the panel wouldn't hear that another of the featured has come into
        // view.
        panel._PageScroll._OnChangeCurrentElement.Bind(panel.OnChangeCurrentPickupUnit);
        return list;
    }

    static Component Arrows(SummonsScrollItem panel)
    {
        var (dot, dim) = (Theme.Picture("PageDot", Theme.Cream).Sized(12, 12), Theme.Picture("PageDot", Theme.Moonlight.WithAlpha(0.4f)));
        // One dot is two pictures on the same spot, bright and dim, between which SwitchUI
        // changes.
        panel._PrefabToggle = new UINode("Dot").Add(new SwitchUI { _OnTarget = dot.Node, _OffTarget = dim.Node, _ChooseOnlyOne = true })
            .Sized(12, 12).With(dot, dim);
        var dots = new UINode("Dots").Add(new HorizontalLayout { Spacing = 12, ChildAlignment = Alignment.Center }).Sized(160, 20).With(panel._PrefabToggle);
        var (previous, next) = (
            Theme.RoundButton("Previous", panel._PageScroll!.OnMovePrev).Sized(48, 48).At(Point.Left),
            Theme.RoundButton("Next", panel._PageScroll.OnMoveNext).Sized(48, 48).At(Point.Right));
        (panel._PrevCursor, panel._NextCursor) = (previous.Node, next.Node);
        var arrows = new UINode("Arrows").Add(new CanvasGroup()).Sized(Side, 48).With(previous, dots, next);
        panel._Arrows = arrows.Node;
        return arrows;
    }

    static Component Stones(SummonsScrollItem panel)
    {
        (panel._ChargeStone, panel._FreeStone) = (Amount(86).At(Point.Left, 94, 16), Amount(86).At(Point.Left, 94, -16));
        // Space is tight here: the stone amounts end at 94 + 86 = 180, and the ticket's picture
        // starts at 296 - 72 - 36 = 188.
        panel._TicketCount = Amount(60).At(Point.Right, -8);
        return Means(Side,
            Theme.Picture("CurrencyStone").At(Point.Left, 8), Name("有償").At(Point.Left, 52, 16), panel._ChargeStone,
            Name("無償").At(Point.Left, 52, -16), panel._FreeStone,
            Theme.Picture("CurrencyTicket").Sized(36, 36).At(Point.Right, -72), panel._TicketCount);
    }

    static Component Means(float width, params ReadOnlySpan<Component> parts) => Theme.Frame("Glass").Sized(width, 88).With(parts);

    static Text Name(string name) => Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(130, 28);

    static Text Amount(float width)
    {
        var amount = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(width, 28);
        amount.Bold = true;
        return amount;
    }

    /// <summary>The draw buttons. Only that for ten draws is a flame.</summary>
    static Component Draws(SummonsScrollItem panel, string currency)
    {
        // Counted from the right edge, ten draws take 24 to 320, one draw 336 to 632, and the
        // limited one 640 to 832. The offsets -336 and -640 are fixed, so they must be changed
        // along with Side or Edge.
        panel._Buttons =
        [
            Draw(panel, SummonsButtonType.Limited, ButtonLook.Night, currency).Sized(192, 88).At(Point.BottomRight, -640, Edge),
            Draw(panel, SummonsButtonType.OneTime, ButtonLook.Night, currency).Sized(Side, 88).At(Point.BottomRight, -336, Edge),
            Draw(panel, SummonsButtonType.TenTimes, ButtonLook.Flame, currency).Sized(Side, 96).At(Point.BottomRight, -Edge, Edge),
        ];
        return new UINode("Draws").Add(new CanvasGroup()).Filling().With(panel._Buttons);
    }

    static SummonsButton Draw(SummonsScrollItem panel, SummonsButtonType type, ButtonLook look, string currency)
    {
        var isFlame = look == ButtonLook.Flame;
        // Both texts have a width of 0 because the layouts around them set it.
        var draw = new SummonsButton
        {
            _ButtonType = type,
            _Panel = panel,
            _SummonCount = (isFlame ? Theme.Burning("", Theme.TitleText) : Theme.Caption("", Theme.LargeText)).Sized(0, 46),
            _SummonPrice = Theme.Caption("").Sized(0, 28),
        };
        draw._SummonCount.BestFit = draw._SummonCount.Bold = draw._SummonPrice.Bold = true;
        // Stones and points share one picture, that of the panel's currency. Reset hides both
        // pictures, and SetParams then shows at most one, by the option's use_type.
        var (main, ticket) = (Theme.PictureInLine(currency, 28), Theme.PictureInLine("CurrencyTicket", 28));
        (draw._Stone, draw._FriendPoint, draw._Ticket) = (main.Node, main.Node, ticket.Node);
        var price = new UINode("Price").Add(new HorizontalLayout { Spacing = 8, ControlsWidth = true, ChildAlignment = Alignment.Center })
            .Sized(180, 28).With(main, ticket, draw._SummonPrice);
        // SetParams hides this node for the tutorial, and the price and its picture go with it.
        draw._Board = price.Node;
        // Without a price, the text above it moves to the middle.
        var lines = new UINode("Lines").Add(new VerticalLayout { ControlsWidth = true, ExpandsWidth = true, ChildAlignment = Alignment.Center }).Filling(12, 4, 12, 0);
        // The look's name is part of the frame's name: Night gives "ButtonNight". Renaming a
        // ButtonLook value changes which frame is asked for.
        var button = Theme.Pressable<ButtonSA>("Button" + look).With(lines.With(draw._SummonCount, price));
        button.Clicked.Bind(draw.OnTap);
        // The draw must share the node with its button: SetParams looks there for a Button, to
        // disable it when the option can't be drawn.
        return button.Node.Add(draw);
    }
}
