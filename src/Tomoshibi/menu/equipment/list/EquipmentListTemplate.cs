/*
 * Builds what pages with equipment lists share: filter switches, sorting bar, count, note for an
 * empty list and rows of icons. A page sets _Columns, makes its scroll list with List and passes
 * it to Page, which fills the page's fields and returns the finished node. Both steps read
 * _Columns, so it must be set before them.
 */
namespace Tomoshibi;

/// <summary>What the pages with lists of equipment are put together from.</summary>
static class EquipmentListTemplate
{
    /// <summary>
    /// Width of a cell: 7 columns make a row of 1204.
    /// </summary>
    const float Pitch = 172;
    const float RowHeight = 152;
    const float IconSize = 108;
    const float ToEdge = 116;

    /// <summary>A page with its pieces at the left. The right side is for what it does with them.</summary>
    /// <param name="list">Made by <see cref="List"/>.</param>
    public static Node Page(EquipmentListPage page, ScrollListManager list, params ReadOnlySpan<Component> side)
    {
        // The list that is shown first. EquipmentListView puts another controller here when it
        // changes between its two lists.
        page._ScrollLimited = list._LimitedController;
        page._CountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight, Alignment.Left).Sized(120, 40).At(Point.BottomLeft, 32, 40);
        page._SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(top: -2);
        page._OrderSwitch = TabTemplate.Order(page.OnButtonOrder, isOnWhenAscending: true);
        var note = Theme.Caption("えらんだ種類の装備はありません", color: Theme.Moonlight).Sized(page._Columns * Pitch, 80).At(Point.Left, 24, 20);
        page._EmptyView = note.Node;
        return PageTemplate.Page(page, "PlaceTent",
        [
            Kinds(page), PageTemplate.Sorting(page._SortTypeText, page.OnButtonSortType, page._OrderSwitch),
            PageTemplate.GlassBehind(list), list, note, page._CountNumber, .. side,
        ]);
    }

    /// <summary>Rows of icons with their names.</summary>
    /// <param name="icon">Builds one of the given size.</param>
    public static ScrollListManager List<TRow>(EquipmentListPage page, Func<float, EquipmentIcon> icon) where TRow : EquipmentListItem, new()
    {
        // ToArray is needed because the cells are used twice, for _IconList and as children. A
        // lazy query would build a second set, and the row would fill icons that are not on the
        // screen.
        var cells = Enumerable.Range(0, page._Columns).Select(column => Cell(icon(IconSize)).At(Point.Left, column * Pitch)).ToArray();
        var row = new UINode("Row").Add(new TRow { _IconList = [.. cells.Select(static cell => cell._Icon)] });
        return PageTemplate.LongList(row.Sized(Pitch * page._Columns, RowHeight).With(cells).UINode, ToEdge, isLeft: true);
    }

    /// <summary>
    /// Also keeps the switches in _Filters, from which ViewUpdate sets them. The one with two flags
    /// is on when either is in the filter; a tap then clears both, and with neither set it adds
    /// both.
    /// </summary>
    static Component Kinds(EquipmentListPage page)
    {
        // Pieces for the head count as clothes.
        page._Filters =
        [
            EquipmentFilterElement.Build("武器", EquipmentFilterType.Weapon, 80),
            EquipmentFilterElement.Build("頭・服", EquipmentFilterType.Head | EquipmentFilterType.Cloth, 96),
            EquipmentFilterElement.Build("アクセサリ", EquipmentFilterType.Accessory, 128),
            EquipmentFilterElement.Build("素材", EquipmentFilterType.Material, 80),
        ];
        // The four widths and three gaps come to 384 + 24 = 408, just within 410. A wider switch
        // needs a wider row.
        var row = new UINode("Kinds").Add(new HorizontalLayout { Spacing = 8 }).Sized(410, 40).At(Point.TopLeft, 24, -78);
        return row.With(page._Filters);
    }

    /// <summary>
    /// Adds the name that the icon template leaves out, and leads taps to the cell, which finds its
    /// page through its parents.
    /// </summary>
    static EquipmentListCell Cell(EquipmentIcon icon)
    {
        icon._Name = Theme.Caption("", Theme.SmallText).Sized(Pitch - 4, 28).At(Point.Bottom, 0, 6);
        var cell = new EquipmentListCell { _Icon = icon };
        return new UINode("Cell").Add(cell).Sized(Pitch, RowHeight).With(
            EquipmentIconTemplate.TapArea(icon, IconSize, cell.OnTap).At(Point.Top, 0, -10), icon._Name);
    }
}
