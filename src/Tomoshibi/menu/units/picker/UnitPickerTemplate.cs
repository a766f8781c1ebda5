using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the unit picker: rows of icons, and the classes that they show.</summary>
static class UnitPickerTemplate
{
    const float IconSize = 128;
    const float RowHeight = 152;

    [Template(MenuPage.Folder + nameof(MenuPage.FormationUnitSelect))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var picker = Picker(7);
        picker._UnitCountNumber.Sized(120, 40).At(Point.BottomLeft, 128, 40);
        var page = new UnitSelectListMenu { _Picker = picker };
        picker._Picked.Bind(page.OnButtonSelect);
        var list = PageTemplate.LongList(Row(picker, 168), toEdge: 98);
        picker._ScrollLimited = list._LimitedController;
        var built = PageTemplate.Page(page, "PlaceTent", Classes(picker).At(Point.TopLeft, 400, -78),
            PageTemplate.Sorting(picker._SortTypeText, picker.OnButtonSortType, picker._OrderSwitch), list, picker._UnitCountNumber,
            Theme.GoButton("はずす", page.OnButtonUnitSelectCancel, look: ButtonLook.Night).Sized(232, 72).At(Point.BottomRight, -24, 24));
        built.Components.Add(picker);
        return built;
    }

    /// <summary>A picker without its list.</summary>
    public static UnitPicker Picker(int columns)
    {
        var picker = new UnitPicker
        {
            _Columns = columns,
            _SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(top: -2),
            _UnitCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight),
        };
        picker._OrderSwitch = TabTemplate.Order(picker.OnButtonOrder, isOnWhenAscending: true);
        picker._Switchs = ClassTabs(
            picker.OnButtonElement_Powerful, picker.OnButtonElement_Tricky, picker.OnButtonElement_Schemer,
            picker.OnButtonElement_Negative, picker.OnButtonElement_Positive, picker.OnButtonElement_Ten);
        return picker;
    }

    /// <summary>Switches for the classes, in their order.</summary>
    public static SwitchUI[] ClassTabs(params Action[] pressed) =>
        [.. pressed.Zip(["剛", "巧", "謀", "陰", "陽", "天"], static (press, name) => TabTemplate.OnPlace(name, 56, press))];

    public static Component Classes(UnitPicker picker) => TabTemplate.Row(picker._Switchs, 64);

    /// <param name="pitch">From one icon to the next.</param>
    public static UINode Row(UnitPicker picker, float pitch)
    {
        var item = new UnitSelectListItem
        {
            _Cells = [.. Enumerable.Range(0, picker._Columns).Select(column => Cell().At(Point.Left, column * pitch + (pitch - IconSize) / 2))],
        };
        var row = new UINode("Row").Add(item).Sized(pitch * picker._Columns, RowHeight);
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
