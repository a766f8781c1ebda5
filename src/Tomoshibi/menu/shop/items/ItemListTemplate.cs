/*
 * Builds the item page from code and connects its controls to an ItemListMenuView. Build lays out
 * tabs, list, details, buttons and the hidden result view, and the helpers store what they make in
 * the page or its ItemDetailInfo for later use. Row and Cell make the list's repeated part.
 */
namespace Tomoshibi;

/// <summary>The layout of the item list: the icons at the left, the chosen item at the right, and below it what can be done with it.</summary>
static class ItemListTemplate
{
    const float IconSize = 112;
    const float ChosenSize = 144;
    /// <summary>
    /// The distance from one icon to the next; with icons of 112 it leaves 22 between them.
    /// </summary>
    const float Pitch = 134;
    const int Columns = 5;
    const float DetailWidth = 504;
    /// <summary>
    /// Given to both the list and the detail panel, so that they keep the same height.
    /// </summary>
    const float ToEdge = 112;

    [Template(MenuPage.Folder + nameof(MenuPage.ItemList))]
    static Node Build()
    {
        var page = new ItemListMenuView { _EmptyText = Theme.Caption("", color: Theme.Moonlight).Filling() };
        page._CommonItem = TabTemplate.OnPlace("アイテム", 140, page.OnTab_ItemList);
        page._SoulPiece = TabTemplate.OnPlace("魂魄の欠片", 140, page.OnTab_SoulPiece);
        // The row is built with this many cells, and IconRows.Of must be told the same number.
        var most = IconRows.Most(Columns, Pitch);
        var list = PageTemplate.LongList(Row(most), ToEdge, isLeft: true);
        IconRows.Grow(list);
        (page._ScrollLimited, page._Rows) = (list._LimitedController, IconRows.Of(list, most, Pitch));
        // The order of the arguments matters: Detail sets page._DetailView, and Actions, evaluated
        // after it, puts its buttons there.
        return PageTemplate.Page(page, "PlaceTent",
            TabTemplate.Row([page._CommonItem, page._SoulPiece], 148).At(Point.TopLeft, 320, -78),
            PageTemplate.GlassBehind(list).With(page._EmptyText), list, Detail(page), Actions(page), Result(page));
    }

    static Component Result(ItemListMenuView page)
    {
        var stage = new UINode("Stage").Add(new CanvasGroup()).Filling();
        var night = Theme.Frame("White").Filling().With(stage);
        night.Color = Theme.Night;
        // A tap anywhere or the back key closes the result. The key is registered with the same
        // order as the canvas that lies over the menu.
        var view = Theme.TapArea(page.OnButton_CloseSummonResult, stage.UINode).Filling().With(night).OnBackKey(GrowthTemplate.PresentationOrder);
        // The summoned unit covers the menu's header, too.
        view.Node.Add(new Canvas { OverrideSorting = true, SortingOrder = GrowthTemplate.PresentationOrder });
        view.Node.Add(new Ceremony());
        (page._ResultView, page._ResultStage, view.Node.Active) = (view.Node, stage.Node, false);
        return view;
    }

    static Component Detail(ItemListMenuView page)
    {
        // The texts are 48 narrower than the panel, which leaves 24 at either side. The price
        // lines are 34 apart, at 52 and 18, and the heading stands another 34 above, at 86.
        var detail = page._DetailView = new ItemDetailInfo
        {
            _ItemIcon = IconTemplate.Common(ChosenSize).At(Point.Top, 0, -28),
            _Name = Theme.Caption("", Theme.LargeText).Sized(DetailWidth - 48, 44).At(Point.Top, 0, -182),
            _Info = Theme.Caption("", Theme.ButtonText).Sized(DetailWidth - 48, 92).At(Point.Top, 0, -228),
            _SellPrice1 = ItemPriceLabel.Build(DetailWidth - 48, onPaper: false).At(Point.Bottom, 0, 52),
            _SellPrice2 = ItemPriceLabel.Build(DetailWidth - 48, onPaper: false).At(Point.Bottom, 0, 18),
            _SummonsText = Theme.Caption("", color: Theme.Gold).Sized(DetailWidth - 48, 32).At(Point.Top, 0, -322),
        };
        detail._Name.Bold = true;
        var heading = Theme.Caption("1個の売値", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(200, 28).At(Point.BottomLeft, 24, 86);
        detail._SellHeading = heading.Node;
        // Centred behind the icon: 60 - 160 and -28 - 72 both give -100. It is added first, so
        // that the icon is drawn over it.
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.4f)).Sized(320, 320).At(Point.Top, 0, 60);
        // The height of 0 is a mere placeholder, as AsHighAsList fits the panel to the list.
        return PageTemplate.AsHighAsList(Theme.Frame("Glass").Sized(DetailWidth, 0).At(Point.Right, -24), ToEdge).With(
            glow,
            detail._ItemIcon, detail._Name, detail._Info, detail._SummonsText, heading, detail._SellPrice1, detail._SellPrice2).Node.Add(detail);
    }

    /// <summary>The buttons for the chosen item. A hidden one leaves no gap.</summary>
    static Component Actions(ItemListMenuView page)
    {
        var detail = page._DetailView;
        // Stored in the details, which show, hide and label the buttons, although these lie
        // outside the panel.
        detail._SellButton = Theme.GoButton("売却", page.OnButton_OpenSaleDialog, look: ButtonLook.Night).Sized(244, 72);
        detail._SummonsButton = Theme.GoButton("召喚可能", page.OnButton_OpenSummonDialog).Sized(244, 72);
        // Two buttons and the gap fill the width exactly: 2 × 244 + 16 = 504. With the summons
        // button hidden, the layout moves the sale button to the right edge.
        return new UINode("Actions").Add(new HorizontalLayout { Spacing = 16, ChildAlignment = Alignment.Right }).Sized(DetailWidth, 72).At(Point.BottomRight, -24, 24)
            .With(detail._SellButton, detail._SummonsButton);
    }

    static UINode Row(int most)
    {
        // All cells start in the centre, since their places are worked out later, when CallUpdate
        // hands them to IconRows.
        var row = new ItemListItem { _Cells = [.. Enumerable.Range(0, most).Select(static _ => Cell().At(Point.Center))] };
        return new UINode("Row").Add(row).Sized(Pitch * Columns, Pitch).With(row._Cells).UINode;
    }

    static ItemCell Cell()
    {
        var icon = IconTemplate.Common(IconSize).Filling();
        // The picture must not catch touches, or the tap area around it would miss them.
        icon._Icon.RaycastTarget = false;
        var ready = Theme.Tag("召喚可能", Color.FromHex("#e46a26"), 88).At(Point.Bottom, 0, -10);
        // Serves as the icon's effect, which ItemCell.Show turns on for pieces that can summon.
        icon._Effect = ready.Node;
        var cell = new ItemCell { _Icon = icon, _LongPress = new ButtonLongPress { intervalAction = 0.5f } };
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(icon.With(ready));
        var area = Theme.TapArea(cell.OnTap, look.UINode).Sized(IconSize, IconSize).With(look);
        // The long press sits on the same node as the tap, so one cell offers both choosing and
        // the description.
        area.Node.Add(cell._LongPress).onLongPress.Bind(cell.OnButton_ItemDetail);
        return area.Node.Add(cell);
    }
}
