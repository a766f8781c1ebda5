using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>What the pages with lists of memoria cards are put together from.</summary>
static class MemoriaListTemplate
{
    const float Pitch = 128;
    const int WholePage = 9;

    // Without anything beside them, the cards reach the right edge.
    const float WidePitch = 134;
    const float RowHeight = 134;
    const float ToEdge = 116;
    const float IconSize = 108;

    // Where the tabs of the classes begin on a whole page: beside the sign with its name.
    const float ClassesOfPage = 420;

    /// <summary>A page with its cards at the left. The right side is for what it does with them.</summary>
    /// <param name="columns">Six leave 400 at the right, seven 296.</param>
    /// <param name="empty">What is said of the chosen classes where there are no cards.</param>
    public static Node Page(MemoriaListPage page, int columns, string empty, bool hasMaterials, params ReadOnlySpan<Component> side) =>
        PageTemplate.Page(page, "PlaceLibrary", Parts(page, columns, IconRows.Most(columns, PitchOf(columns)), empty, hasMaterials, ClassesOfPage, side));

    /// <summary>The same as a part of a page that shows other things too.</summary>
    public static Component Panel(MemoriaListPage page, int columns, string empty, bool hasMaterials, params ReadOnlySpan<Component> side) =>
        new UINode(page.GetType().Name).Add(page).Filling().With(Parts(page, columns, columns, empty, hasMaterials, 24, side));

    /// <param name="most">Cards in a row of the widest window.</param>
    static Component[] Parts(MemoriaListPage page, int columns, int most, string empty, bool hasMaterials, float classesAt, ReadOnlySpan<Component> side)
    {
        page._SortNameText = Theme.Caption("", Theme.ButtonText).Filling(top: -2);
        page._MemoriaCountNumber = Theme.Caption("", Theme.ButtonText, Theme.Moonlight, Alignment.Left).Sized(120, 40).At(Point.BottomLeft, 112, 44);
        page._OrderSwitch = TabTemplate.Order(page.OnButtonOrder, page._OrderOfSwitch == GameSort.OrderType.ASC);
        var list = PageTemplate.LongList(Row(columns, most), ToEdge, isLeft: true);
        if (most > columns) IconRows.Grow(list);
        page._ScrollLimited = list._LimitedController;
        page._Rows = IconRows.Of(list, most, PitchOf(columns));
        var note = Theme.Caption("えらんだ種類には、" + empty, color: Theme.Moonlight).Filling();
        page._EmptyView = note.Node;
        return
        [
            Classes(page, hasMaterials).At(Point.TopLeft, classesAt, -78),
            PageTemplate.Sorting(page._SortNameText, page.OnButtonSortType, page._OrderSwitch),
            PageTemplate.GlassBehind(list).With(note), list, page._MemoriaCountNumber,
            Theme.Caption(page.Hint, Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(360, 30).At(Point.BottomLeft, 240, 49),
            .. side,
        ];
    }

    /// <summary>The glass at the right, as high as the list.</summary>
    public static Component Side(float width, params ReadOnlySpan<Component> parts) =>
        PageTemplate.AsHighAsList(Theme.Frame("Glass").Sized(width, 0).At(Point.Right, -24).With(parts), ToEdge);

    /// <summary>A button that takes back the choice of all cards, beside the page's main button.</summary>
    public static Button PutBack(Action pressed) =>
        Theme.GoButton("すべて戻す", pressed, look: ButtonLook.Night).Sized(192, 72).At(Point.BottomRight, -272, 24);

    static Component Classes(MemoriaListPage page, bool hasMaterials)
    {
        SwitchUI[] classes =
        [
            TabTemplate.OnPlace("攻撃", 80, page.OnAttack),
            TabTemplate.OnPlace("防御", 80, page.OnDefense),
            TabTemplate.OnPlace("支援", 80, page.OnSupport),
            TabTemplate.OnPlace("素材", 80, page.OnMaterial),
        ];
        page._Switchs = hasMaterials ? classes : classes[..3];
        return TabTemplate.Row(page._Switchs, 88);
    }

    static float PitchOf(int columns) => columns < WholePage ? Pitch : WidePitch;

    static UINode Row(int columns, int most)
    {
        var item = new MemoriaListItem { _Cells = [.. Enumerable.Range(0, most).Select(static _ => Cell().At(Point.Center))] };
        return new UINode("Row").Add(item).Sized(PitchOf(columns) * columns, RowHeight).With(item._Cells).UINode;
    }

    static MemoriaCell Cell()
    {
        var icon = IconTemplate.Icon(IconSize).Filling();
        icon.RaycastTarget = false;
        var label = IconTemplate.Line(IconSize);
        var cursor = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        cursor.RaycastTarget = false;
        var worn = Theme.Tag("装備中", Color.FromHex("#2f62b0"), 64).At(Point.TopRight, 6, 8);
        var locked = Dark().Sized(30, 30).At(Point.Right, 4, 4).With(Theme.Picture("IconLock", Theme.Gold).Sized(20, 20));
        var mask = Dark().Filling(3, 3, 3, 3);
        var note = Theme.Caption("", Theme.SmallText).Filling(3, 0, 3, -2);
        note.BestFit = true;
        var band = Dark().Sized(IconSize, 30).At(Point.Center).With(note);
        var number = Theme.Caption("", Theme.LargeText).Filling(top: -2);
        number.Bold = true;
        var order = Theme.Picture("ButtonRound").Sized(52, 52).At(Point.Center).With(number);
        var cell = new MemoriaCell
        {
            _MemoriaIcon = icon.Node.Add(new MemoriaSelectIcon { _Icon = icon, _Label = label, _Info = label.Node, _Edit = worn.Node, _Lock = locked.Node }),
            _Cursor = cursor.Node,
            _Mask = mask.Node,
            _NoteBand = band.Node,
            _Note = note,
            _SelectNumSymbol = order.Node,
            _SelectNum = number,
        };
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(cursor, icon.With(label), mask, worn, locked, band, order);
        var area = Theme.TapArea(cell.OnTap, look.UINode).Sized(IconSize, IconSize).With(look);
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(cell.OnHold);
        return area.Node.Add(cell);
    }

    static ImageSA Dark()
    {
        var plate = Theme.Frame("PlatePlain");
        (plate.Color, plate.RaycastTarget) = (Theme.Night.WithAlpha(0.7f), false);
        return plate;
    }
}
