namespace Tomoshibi;

/// <summary>The layout of the dictionaries: rows of pictures with their numbers below them.</summary>
static class DictionaryTemplate
{
    const float Width = 1204;

    // These pages have no header: the tabs that hang below it elsewhere lie beside the page's sign.
    const float SignLine = -14;
    const float ListTop = 74;

    /// <param name="page">With its kinds.</param>
    /// <param name="columns">Pictures in a row of the narrowest window.</param>
    /// <param name="kindPitch">From one kind's tab to the next.</param>
    /// <param name="makeCell">Makes the cell that a picture belongs to.</param>
    public static Node Page(DictionaryMenu page, int columns, float iconSize, float kindPitch, Func<UISA.Icon, DictionaryCell> makeCell)
    {
        var pitch = Width / columns;
        var most = IconRows.Most(columns, pitch);

        page._SortNameText = Theme.Caption("", Theme.ButtonText).Filling(top: -2);
        page._CountNumber = Theme.Caption("", Theme.NormalText, alignment: Alignment.Left).Sized(160, 40).At(Point.BottomLeft, 112, 44);
        page._OrderSwitch = TabTemplate.Order(page.OnButtonOrder, isOnWhenAscending: true);
        var item = new DictionaryListItem { _Cells = [.. Enumerable.Range(0, most).Select(_ => Cell(iconSize, makeCell).At(Point.Center, 0, 10))] };
        var row = new UINode("Row").Add(item).Sized(Width, iconSize + 44).With(item._Cells).UINode;
        var list = PageTemplate.LongList(row, toEdge: 104, isLeft: true);
        list.UINode.OffsetMax = list.UINode.OffsetMax with { Y = -ListTop };
        IconRows.Grow(list);
        (page._ScrollLimited, page._Rows) = (list._LimitedController, IconRows.Of(list, most, pitch));
        return PageTemplate.Page(page, "PlaceLibrary",
            TabTemplate.Row(page._Masks, kindPitch).At(Point.TopLeft, 420, SignLine),
            PageTemplate.Sorting(page._SortNameText, page.OnButtonSortType, page._OrderSwitch).At(Point.TopRight, -24, SignLine),
            PageTemplate.GlassBehind(list), list, page._CountNumber);
    }

    static DictionaryCell Cell(float size, Func<UISA.Icon, DictionaryCell> makeCell)
    {
        var picture = IconTemplate.Icon(size).Filling();
        var cell = makeCell(picture);
        picture.RaycastTarget = false;
        var unknown = Theme.Frame("Glass").Filling().With(Theme.Caption("？", Theme.TitleText, Theme.Moonlight.WithAlpha(0.6f)));
        var veil = Theme.Frame("PlatePlain").Filling(3, 3, 3, 3).With(Theme.Caption("未所持", Theme.SmallText));
        (veil.Color, veil.RaycastTarget) = (Theme.Night.WithAlpha(0.7f), false);
        var fresh = Theme.Picture("BadgeNew").At(Point.TopRight, 8, 6);
        // Above the stars, of which it would cover one.
        var completed = Theme.Tag("極", Theme.Brass, 36).At(Point.BottomLeft, -6, 24);
        (cell._Picture, cell._Undiscovered, cell._NotPossession) = (picture.Node, unknown.Node, veil.Node);
        (cell._New, cell._Completed) = (fresh.Node, completed.Node);
        cell._Label = Theme.Caption("", Theme.SmallText, Theme.Moonlight).Sized(size + 24, 24).At(Point.Bottom, 0, -28);
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(unknown, picture, veil, fresh, completed, cell._Label);
        var area = Theme.TapArea(cell.OnTap, look.UINode).Sized(size, size).With(look);
        return area.Node.Add(cell);
    }
}
