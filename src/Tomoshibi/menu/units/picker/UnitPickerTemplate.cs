/*
 * Lays out the page on which a unit is picked for a party, and offers its pieces to other layouts.
 * Picker makes the component with its texts and switches, Row makes the rows for a list, and
 * SetList joins the two; the list has to be set before UnitPicker.SetData, which uses it at once.
 * Build puts them together with the panel of the present unit and the button that takes it out. A
 * tap runs from the cell to the picker's signal and on to the page.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the unit picker: rows of icons, and the classes that they show.</summary>
static class UnitPickerTemplate
{
    const float IconSize = 108;
    /// <summary>
    /// Leaves 20 between icons of 108.
    /// </summary>
    const float Pitch = 128;
    const float RowHeight = 144;

    [Template(MenuPage.Folder + nameof(MenuPage.FormationUnitSelect))]
    static Node Build()
    {
        const int Columns = 7;
        const float ToEdge = 140;
        // Rows are built with enough cells for the widest window, while 7 columns, 7 * 128 = 896,
        // are the narrowest width.
        var most = IconRows.Most(Columns, Pitch);

        var picker = Picker();
        // Picker leaves the count without a size or place, so a layout that uses it sets them
        // itself.
        picker._UnitCountNumber.Sized(120, 40).At(Point.BottomLeft, 112, 44);
        picker._UnitCountNumber.Alignment = Alignment.Left;
        var page = new UnitSelectListMenu { _Picker = picker, _Present = PageTemplate.AsHighAsList(UnitViewEasy.Build("Glass").At(Point.Right, -24), ToEdge) };
        picker._Picked.Bind(page.OnButtonSelect);
        var list = PageTemplate.LongList(Row(Columns, most), ToEdge, isLeft: true);
        IconRows.Grow(list);
        SetList(picker, list, most);
        var remove = Theme.GoButton("はずす", page.OnButtonUnitSelectCancel, look: ButtonLook.Night).Sized(232, 72).At(Point.BottomRight, -24, 24);
        // Has the same width, place and height as the present unit's panel, as BeginPageIn shows
        // one of the two and hides the other.
        var vacant = PageTemplate.AsHighAsList(Theme.Frame("Glass").Sized(UnitViewEasy.Width, 0).At(Point.Right, -24), ToEdge).With(
            Theme.Picture("IconUnit", Color.FromHex("#3d4f9a")).Sized(120, 120).At(Point.Center, 0, 50),
            Theme.Caption("空いています", Theme.LargeText).Sized(260, 40).At(Point.Center, 0, -44),
            Theme.Caption("押した仲間が入ります", Theme.SmallText, Theme.Moonlight).Sized(260, 30).At(Point.Center, 0, -80));
        (page._Remove, page._Vacant) = (remove.Node, vacant.Node);
        var built = PageTemplate.Page(page, "PlaceTent", Classes(picker._Switchs).At(Point.TopLeft, 400, -78),
            PageTemplate.Sorting(picker._SortTypeText, picker.OnButtonSortType, picker._OrderSwitch),
            PageTemplate.GlassBehind(list), list, page._Present, vacant, picker._UnitCountNumber,
            Theme.Caption("長押しで、くわしく見られます", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(360, 30).At(Point.BottomLeft, 240, 49), remove);
        // The picker has to be on a node above the list, since rows and cells look for it among
        // their parents. Without it rows would stay unfilled and taps would do nothing.
        built.Components.Add(picker);
        return built;
    }

    /// <summary>A picker without its list.</summary>
    public static UnitPicker Picker()
    {
        var picker = new UnitPicker
        {
            _SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(top: -2),
            _UnitCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight),
        };
        // Has to agree with ViewUpdate, which turns the switch on for an ascending order.
        picker._OrderSwitch = TabTemplate.Order(picker.OnButtonOrder, isOnWhenAscending: true);
        // Same order as the values of UnitElementType from 1 on, because ViewUpdate finds the
        // class by the index.
        picker._Switchs = ClassTabs(
            picker.OnButtonElement_Powerful, picker.OnButtonElement_Tricky, picker.OnButtonElement_Schemer,
            picker.OnButtonElement_Negative, picker.OnButtonElement_Positive, picker.OnButtonElement_Ten);
        return picker;
    }

    /// <summary>Switches for the classes, in their order.</summary>
    public static SwitchUI[] ClassTabs(params Action[] pressed) => [.. pressed.Select(static (press, place) => TabTemplate.Class(place + 1, press))];

    public static Component Classes(SwitchUI[] tabs) => TabTemplate.Row(tabs, 48);

    /// <param name="columns">Units in a row of the narrowest window.</param>
    /// <param name="most">In one of the widest.</param>
    public static UINode Row(int columns, int most)
    {
        // The cells start on top of each other in the centre; CallUpdate later passes them to
        // IconRows.Place with their column and row.
        var item = new UnitSelectListItem { _Cells = [.. Enumerable.Range(0, most).Select(static _ => Cell().At(Point.Center))] };
        return new UINode("Row").Add(item).Sized(Pitch * columns, RowHeight).With(item._Cells).UINode;
    }

    /// <summary>
    /// Expects the same most that the rows were built with, or places and cells no longer match.
    /// </summary>
    public static void SetList(UnitPicker picker, ScrollListManager list, int most)
    {
        picker._ScrollLimited = list._LimitedController;
        picker._Rows = IconRows.Of(list, most, Pitch);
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
