/*
 * Builds the page where the player ticks units for an expedition and ties its widgets to the
 * handlers of ExpeditionSelectPartyView. Build creates the view first, since the tabs, the sort
 * bar and the buttons take its methods, and the view in turn gets the switches and the list that
 * it refreshes. Row makes a line of that list and Cell a single unit in it. Both look for the view
 * among their parents at run time, so the list has to stay beneath the node that holds it.
 */
namespace Tomoshibi;

/// <summary>The layout of the page that picks the people for an expedition.</summary>
static class ExpeditionPartyTemplate
{
    const float IconSize = 120;
    const float PitchX = 147;
    const float PitchY = 146;

    [Template(MenuPage.Folder + nameof(MenuPage.ExpeditionPartySelect))]
    static Node Build()
    {
        var page = new ExpeditionSelectPartyView
        {
            SortNameText = Theme.Caption("", Theme.ButtonText).Filling(top: -2),
            UnitCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight).Sized(120, 40).At(Point.BottomLeft, 128, 40),
        };
        // ViewUpdate lights Masks[i] from the element with the value i + 1, so the tabs have to
        // come out in the order of those values.
        page.Masks = UnitPickerTemplate.ClassTabs(
            page.OnButtonElement_Powerful, page.OnButtonElement_Tricky, page.OnButtonElement_Schemer,
            page.OnButtonElement_Negative, page.OnButtonElement_Positive, page.OnButtonElement_Ten);
        page.OrderSwitch = TabTemplate.Order(page.OnButtonOrder, isOnWhenAscending: true);
        var list = PageTemplate.LongList(Row(), toEdge: 136);
        page.ScrollLimited = list._LimitedController;
        return PageTemplate.Page(page, "PlaceRoad",
            UnitPickerTemplate.Classes(page.Masks).At(Point.TopLeft, 400, -78),
            PageTemplate.Sorting(page.SortNameText, page.OnButtonSortType, page.OrderSwitch),
            PageTemplate.GlassBehind(list), list, page.UnitCountNumber,
            Theme.Caption($"{ExpeditionSelectPartyView.MaxMembers}人まで送り出せます\n長押しで、くわしく見られます", Theme.SmallText, Theme.Moonlight, Alignment.Left)
                .Sized(400, 60).At(Point.BottomLeft, 264, 30),
            Theme.GoButton("えらび直す", page.OnButtonSelectCancel, look: ButtonLook.Night).Sized(232, 72).At(Point.BottomRight, -336, 24),
            Theme.GoButton("決定", page.OnButtonDecision).Sized(296, 96).At(Point.BottomRight, -24, 24));
    }

    static UINode Row()
    {
        // The 27 left over between pitch and icon is halved, so the columns start at 13.5, 160.5
        // and so on up to 1042.5 in a row 1176 wide.
        var item = new ExpeditionUnitSelectListItem
        {
            Cells = [.. Enumerable.Range(0, ExpeditionSelectPartyView.MaxLineUnit).Select(static column => Cell().At(Point.Left, column * PitchX + (PitchX - IconSize) / 2))],
        };
        return new UINode("Row").Add(item).Sized(PitchX * ExpeditionSelectPartyView.MaxLineUnit, PitchY).With(item.Cells).UINode;
    }

    static ExpeditionUnitCell Cell()
    {
        var unit = UnitIcon.Build(IconSize);
        var number = Theme.Burning("", Theme.NormalText).Filling();
        // The number is a child of the cursor, so switching off the cursor's node hides both.
        var cursor = Theme.Picture("ButtonRound").Sized(40, 40).At(Point.TopLeft, -8, 8).With(number);
        var cell = new ExpeditionUnitCell { UnitIcon = unit, Cursor = cursor.Node, SelectNum = number };
        var area = Theme.TapArea(cell.OnTap, unit.UINode).Sized(IconSize, IconSize).With(unit.With(cursor));
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(cell.OnHold);
        // The cell sits on the tap area's own node: when Show switches that node off, icon, cursor
        // and touch go together.
        return area.Node.Add(cell);
    }
}
