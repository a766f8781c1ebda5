using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the memoria picker: the cards at the left, and at the right what the chosen one gives.</summary>
static class MemoriaPickerTemplate
{
    const float IconSize = 112;
    const float PitchX = 134;
    const float PitchY = 140;

    [Template(MenuPage.Folder + nameof(MenuPage.FormationMemoriaSelect))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var page = new MemoriaSelectListMenu
        {
            _SortNameText = Theme.Caption("", Theme.ButtonText).Filling(top: -2),
            _MemoriaCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight).Sized(120, 40).At(Point.BottomLeft, 128, 40),
        };
        var list = PageTemplate.LongList(Row(), toEdge: 116, isLeft: true);
        page._ScrollLimited = list._LimitedController;
        page._OrderSwitch = TabTemplate.OnPlace("昇順", 72, page.OnButtonOrder);
        return PageTemplate.Page(page, "PlaceLibrary", Classes(page), PageTemplate.Sorting(page._SortNameText, page.OnButtonSortType, page._OrderSwitch), list, page._MemoriaCountNumber, Detail(page),
            Theme.GoButton("はずす", page.OnButtonMemoriaSelectCancel, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -272, 24),
            Theme.GoButton("決定", page.OnButtonDecision).Sized(232, 72).At(Point.BottomRight, -24, 24));
    }

    static Component Classes(MemoriaSelectListMenu page)
    {
        page._Switchs =
        [
            TabTemplate.OnPlace("攻撃", 80, page.OnAttack),
            TabTemplate.OnPlace("防御", 80, page.OnDefense),
            TabTemplate.OnPlace("支援", 80, page.OnSupport),
        ];
        return TabTemplate.Row(page._Switchs, 88).At(Point.TopLeft, 420, -78);
    }

    static Component Detail(MemoriaSelectListMenu page)
    {
        var (unit, card) = (IconTemplate.Icon(84).At(Point.TopRight, -20, -20), IconTemplate.Icon(150).At(Point.TopLeft, 20, -20));
        var detail = page._DetailWindow = new MemoriaSelectDetail
        {
            _UnitIcon = unit.Node.Add(new UnitIcon { _Icon = unit }),
            _MemoriaIcon = card.Node.Add(new MemoriaSelectIcon { _Icon = card }),
            _SkillName = Theme.Caption("", alignment: Alignment.Left).Sized(360, 32).At(Point.TopLeft, 20, -184),
            _SkillText = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft).Sized(360, 90).At(Point.TopLeft, 20, -220),
            _ParamHP = Value(),
            _ParamATK = Value(),
            _ParamDEF = Value(),
        };
        detail._SkillName.Bold = true;
        return Theme.Frame("Glass").Sized(400, 414).At(Point.TopRight, -24, -138).With(
            unit, card, detail._SkillName, detail._SkillText,
            Line("HP", detail._ParamHP, 76), Line("ATK", detail._ParamATK, 46), Line("DEF", detail._ParamDEF, 16)).Node.Add(detail);
    }

    static Text Value() => Theme.Caption("", alignment: Alignment.Right).Filling();

    static Component Line(string name, Text value, float y) => new UINode(name).Add(new CanvasGroup()).Sized(360, 28).At(Point.Bottom, 0, y)
        .With(Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Filling(), value);

    static UINode Row()
    {
        var item = new MemoriaListItem
        {
            _Cells = [.. Enumerable.Range(0, MemoriaSelectListMenu._MaxLineMemoria).Select(static column => Cell().At(Point.Left, column * PitchX + (PitchX - IconSize) / 2))],
        };
        return new UINode("Row").Add(item).Sized(PitchX * MemoriaSelectListMenu._MaxLineMemoria, PitchY).With(item._Cells).UINode;
    }

    static MemoriaSelectCell Cell()
    {
        var icon = IconTemplate.Icon(IconSize).Filling();
        icon.RaycastTarget = false;
        var label = Theme.Caption("", Theme.SmallText).Sized(IconSize + 20, 24).At(Point.Bottom, 0, 16);
        var cursor = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        cursor.RaycastTarget = false;
        var member = Theme.Tag("装備中", Color.FromHex("#2f62b0"), 72).At(Point.TopRight, 6, 8);
        var cell = new MemoriaSelectCell
        {
            _MemoriaIcon = icon.Node.Add(new MemoriaSelectIcon { _Icon = icon, _Label = label, _Info = label.Node }),
            _OrganizationSymbol = member.Node,
            _Cursor = cursor.Node,
        };
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(cursor, icon.With(label), member);
        return Theme.TapArea(cell.OnTap, look.UINode).Sized(IconSize, IconSize).With(look).Node.Add(cell);
    }
}
