using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the unit picker: rows of icons, and the classes that they show.</summary>
static class UnitPickerTemplate
{
    const float IconSize = 128;
    const float PitchX = 168;
    const float PitchY = 152;

    [Template(MenuPage.Folder + nameof(MenuPage.FormationUnitSelect))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var page = new UnitSelectListMenu
        {
            _SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(top: -2),
            _UnitCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight).Sized(120, 40).At(Point.BottomLeft, 128, 40),
        };
        var list = PageTemplate.LongList(Row(), toEdge: 98);
        page._ScrollLimited = list._LimitedController;
        page._OrderSwitch = TabTemplate.Order(page.OnButtonOrder, isOnWhenAscending: true);
        return PageTemplate.Page(page, "PlaceTent", Classes(page), PageTemplate.Sorting(page._SortTypeText, page.OnButtonSortType, page._OrderSwitch), list, page._UnitCountNumber,
            Theme.GoButton("はずす", page.OnButtonUnitSelectCancel, look: ButtonLook.Night).Sized(232, 72).At(Point.BottomRight, -24, 24));
    }

    /// <summary>Switches for the classes, in their order.</summary>
    public static SwitchUI[] ClassTabs(params Action[] pressed) =>
        [.. pressed.Zip(["剛", "巧", "謀", "陰", "陽", "天"], static (press, name) => TabTemplate.OnPlace(name, 56, press))];

    static Component Classes(UnitSelectListMenu page)
    {
        page._Switchs = ClassTabs(
            page.OnButtonElement_Powerful, page.OnButtonElement_Tricky, page.OnButtonElement_Schemer,
            page.OnButtonElement_Negative, page.OnButtonElement_Positive, page.OnButtonElement_Ten);
        return TabTemplate.Row(page._Switchs, 64).At(Point.TopLeft, 400, -78);
    }

    static UINode Row()
    {
        var item = new UnitSelectListItem
        {
            _Cells = [.. Enumerable.Range(0, UnitSelectListMenu._MaxLineUnit).Select(static column => Cell().At(Point.Left, column * PitchX + (PitchX - IconSize) / 2))],
        };
        var row = new UINode("Row").Add(item).Sized(PitchX * UnitSelectListMenu._MaxLineUnit, PitchY);
        return row.With(item._Cells).UINode;
    }

    static UnitSelectCell Cell()
    {
        var unit = UnitIcon.Build(IconSize);
        var member = Theme.Tag("編成中", Color.FromHex("#2f62b0"), 64).At(Point.Top, 0, 8);
        var cell = new UnitSelectCell { _UnitIcon = unit, _OrganizationSymbol = member.Node };
        var area = Theme.TapArea(cell.OnTap, unit.UINode).Sized(IconSize, IconSize).With(unit.With(member));
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(cell.OnHold);
        return area.Node.Add(cell);
    }
}
