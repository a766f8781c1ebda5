/*
 * Sets up a vertical list, a horizontal list and a banner carousel to be swiped by hand. The two
 * lists share one row builder: Row makes a strip of five cells, lying or upright, and gives the
 * cells to a ScrollItemRoot. One button sets the vertical list's length, another swaps which of
 * the two lists is active, and a third opens the notices. The banners get their count in
 * OnStarted.
 */
namespace Tomoshibi;

/// <summary>Long lists of numbered things to swipe through: cells up and down or from side to side, banners, and notices in a window.</summary>
public sealed class ScrollTest : Component
{
    public const string SceneName = "SwipeTest";

    const int Rows = 150;
    const int Columns = 5;
    const int Banners = 8;
    const float CellSize = 110;

    public ItemScrollLimited _ScrollLimited = null!;
    public ItemScrollLimited _Banners = null!;
    public Node? _HorizontalList;
    public Node? _VerticalList;

    public void OnButton_ScrollListUpdate()
    {
        // The new length has to be in place before the list sets its items up. The horizontal list
        // isn't touched here.
        _ScrollLimited.ItemMax = Rows;
        _ScrollLimited.OnPostSetupItems();
    }

    public void OnButton_ListChange()
    {
        // Both lists must be alive, as one takes the state the other gives up. The right side of
        // the assignment below is read in full before anything is written, so the vertical list
        // gets the horizontal one's old state and the two end up opposite.
        if (!_HorizontalList.Alive() || !_VerticalList.Alive()) return;

        (_HorizontalList.Active, _VerticalList.Active) = (!_HorizontalList.Active, _HorizontalList.Active);
    }

    public void OnButton_Infomation() => InfomationList.Open();

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        _Banners.RefreshAll(Banners);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var vertical = ListTemplate.Vertical(Row(isUpright: false), CellSize * Columns + 40, 600).At(Point.Right, -80);
        var horizontal = ListTemplate.Horizontal(Row(isUpright: true), 900, CellSize * Columns).At(Point.Right, -40);
        // One list starts hidden, since both stand at the right edge and would overlap.
        horizontal.Node.Active = false;
        var banners = ListTemplate.Carousel(TapBannerAction.Build(190, 90), 190, 90).At(Point.TopLeft, 16, -310);
        var test = new ScrollTest
        {
            _ScrollLimited = vertical._LimitedController,
            _Banners = banners._LimitedController,
            _VerticalList = vertical.Node,
            _HorizontalList = horizontal.Node,
        };
        return ToolTemplate.Around(
            test, vertical, horizontal, banners,
            Theme.Button("150行にする", test.OnButton_ScrollListUpdate, ButtonLook.Paper).Sized(190, 56).At(Point.TopLeft, 16, -90),
            Theme.Button("向きを変える", test.OnButton_ListChange, ButtonLook.Paper).Sized(190, 56).At(Point.TopLeft, 16, -160),
            Theme.Button("お知らせ", test.OnButton_Infomation, ButtonLook.Paper).Sized(190, 56).At(Point.TopLeft, 16, -230));
    }

    static UINode Row(bool isUpright)
    {
        // Five cells of 110 make a strip 550 long: its width when lying, its height when upright.
        var row = new UINode("Row") { Size = isUpright ? new(CellSize, CellSize * Columns) : new(CellSize * Columns, CellSize) };
        var cells = new ItemParamTest[Columns];
        for (var i = 0; i < Columns; i++)
        {
            // The out argument writes the cell straight into the array, so the array keeps the
            // order in which the cells are placed.
            var cell = Cell(out cells[i]);
            row.Children.Add(isUpright ? cell.At(Point.Top, 0, -CellSize * i).Node : cell.At(Point.Left, CellSize * i).Node);
        }

        return row.Add(new ScrollItemRoot { _Items = cells }).UINode;
    }

    static Component Cell(out ItemParamTest cell)
    {
        cell = new ItemParamTest
        {
            _Text = Theme.Caption("", 24).Filling(),
            _RawImage = Theme.Frame("PanelInset").Filling(4, 4, 4, 4),
            _RawImage2 = Theme.Frame("PanelRow").Filling(4, 4, 4, 4),
        };
        // The text comes last so that it is drawn over both pictures. These fill the same area,
        // and ParamUpdate shows one of them by the parity of the number.
        return new UINode("Cell").Add(cell).Sized(CellSize, CellSize).With((Component)cell._RawImage, (Component)cell._RawImage2, cell._Text);
    }
}
