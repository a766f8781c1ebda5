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
        var list = ListTemplate.Vertical(Row(), PitchX * UnitSelectListMenu._MaxLineUnit + 24, 440);
        (list.UINode.AnchorMin, list.UINode.AnchorMax) = (new(0.5f, 0), new(0.5f, 1));
        (list.UINode.OffsetMin, list.UINode.OffsetMax) = (list.UINode.OffsetMin with { Y = 116 }, list.UINode.OffsetMax with { Y = -138 });
        list._InfiniteScroll.instantateItemCount = 7;
        page._ScrollLimited = list._LimitedController;
        return PageTemplate.Page(page, "PlaceTent", Classes(page), Sorting(page), list, page._UnitCountNumber,
            Theme.GoButton("はずす", page.OnButtonUnitSelectCancel, look: ButtonLook.Night).Sized(232, 72).At(Point.BottomRight, -24, 24));
    }

    static Component Classes(UnitSelectListMenu page)
    {
        page._Switchs =
        [
            TabTemplate.OnPlace("剛", 56, page.OnButtonElement_Powerful),
            TabTemplate.OnPlace("巧", 56, page.OnButtonElement_Tricky),
            TabTemplate.OnPlace("謀", 56, page.OnButtonElement_Schemer),
            TabTemplate.OnPlace("陰", 56, page.OnButtonElement_Negative),
            TabTemplate.OnPlace("陽", 56, page.OnButtonElement_Positive),
            TabTemplate.OnPlace("天", 56, page.OnButtonElement_Ten),
        ];
        var row = new UINode("Classes").Add(new CanvasGroup()).Sized(384, 40).At(Point.TopLeft, 400, -78);
        for (var i = 0; i < page._Switchs.Length; i++) row.Node.Children.Add(((UINode)page._Switchs[i].Node.Parent!).At(Point.Left, i * 64));
        return row;
    }

    static Component Sorting(UnitSelectListMenu page)
    {
        var glass = Theme.Frame("Glass").Filling().With(page._SortTypeText);
        var sort = Theme.TapArea(page.OnButtonSortType, glass.UINode).Sized(180, 40).At(Point.Left).With(glass);
        page._OrderSwitch = TabTemplate.OnPlace("昇順", 72, page.OnButtonOrder);
        var row = new UINode("Sorting").Add(new CanvasGroup()).Sized(260, 40).At(Point.TopRight, -24, -78).With(sort);
        row.Node.Children.Add(((UINode)page._OrderSwitch.Node.Parent!).At(Point.Right));
        return row;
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
        var icon = IconTemplate.Icon(IconSize).Filling();
        icon.RaycastTarget = false;
        var label = Theme.Caption("", Theme.SmallText).Sized(IconSize + 30, 24).At(Point.Bottom, 0, 18);
        var selected = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        selected.RaycastTarget = false;
        var member = Theme.Frame("PlatePlain").Sized(72, 26).At(Point.TopRight, 6, 8).With(Theme.Label("編成中", Theme.SmallText, Theme.Cream).Filling(top: -2));
        (member.Color, member.RaycastTarget) = (Color.FromHex("#2f62b0"), false);
        var cell = new UnitSelectCell
        {
            _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon, _Label = label, _Info = label.Node }),
            _SelectSymbol = selected.Node,
            _OrganizationSymbol = member.Node,
        };
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(selected, icon.With(label), member);
        return Theme.TapArea(cell.OnTap, look.UINode).Sized(IconSize, IconSize).With(look).Node.Add(cell);
    }
}
