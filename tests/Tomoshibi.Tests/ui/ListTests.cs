/*
 * Drives the scroll lists through the engine's own loop: Open registers and instantiates a
 * template and runs two frames, after which a test scrolls by call or with Drag and reads the
 * indices in Shown. Rows are 100 long, so a list resting on item n stands at -100 times n.
 * Row.Count is static and decides which rows are visible; it has to be set before rows are filled,
 * which Open does together with ItemMax. Time moves in Frames, a sixtieth of a second per step.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Lists of rows or pages, 100 units each, moved with the hands of a player.</summary>
public sealed class ListTests : IDisposable
{
    const double FrameLength = 1 / 60.0;

    readonly List<string> _log = [];

    public ListTests()
    {
        Log.Write = (_, text) => _log.Add(text);
        Runtime.Start();
        new Node("Events").Add<EventSystem>();
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void ScrolledRowsComeInAgainAtTheOtherEnd()
    {
        var list = Open(row => ListTemplate.Vertical(row, 600, 700), items: 1000);
        // Seven rows fill the view of 700; the two more are what scrolling has in reserve.
        Assert.Equal(Enumerable.Range(0, 9), Shown);

        // At 250, row 0 has moved to the end as row 9, at -900, while row 1 stays although it
        // began 150 back.
        list._InfiniteScroll.anchoredPosition = -250;
        Frames(1);
        Assert.Equal(Enumerable.Range(1, 9), Shown);
        Assert.Equal(-900, RowOf(9).UINode.AnchoredPosition.Y);

        list._InfiniteScroll.InitCall();
        list._LimitedController.SetScroll(20);
        Frames(1);
        // At item 20 the list stands at 2000, and row 18, exactly 200 back, is still kept.
        Assert.Equal(Enumerable.Range(18, 9), Shown);

        list._LimitedController.ScrollReset();
        Frames(1);
        Assert.Equal(Enumerable.Range(0, 9), Shown);
    }

    [Fact]
    public void AFlingCarriesFarLeavesNoGapAndEndsAtTheLastRow()
    {
        var list = Open(row => ListTemplate.Vertical(row, 600, 700), items: 40);
        for (var i = 0; i < 6; i++)
        {
            Drag(new(640, 100), new(640, 650), frames: 4);
            for (var frame = 0; frame < 30; frame++)
            {
                Frames(1);
                // Positions are negative downwards. With the top at 2.5 rows the view reaches to
                // 9.5, so the six rows wholly inside are 3 to 8. Indices beyond either end are
                // dropped, for the list may be pulled past them.
                var top = -list._InfiniteScroll.anchoredPosition / 100;
                var inView = Enumerable.Range((int)MathF.Ceiling(top), 6).Where(index => index is >= 0 and < 40);
                Assert.Empty(inView.Except(Shown));
            }
        }

        Frames(120);
        // 40 rows take 4000, less the view of 700.
        Assert.Equal(-3300, list._InfiniteScroll.anchoredPosition, 0.1f);
        Assert.Equal(39, Shown.Max());
    }

    [Fact]
    public void AChangedListIsFilledAgainFromItsStartOrFromWhereItWasLeft()
    {
        var list = Open(row => ListTemplate.Vertical(row, 600, 700), items: 1000);
        list._LimitedController.SetScroll(500);
        Frames(1);
        list._LimitedController._CorrectionSize = 20;
        // Row.Count is set within the argument, so that the rows and the list agree on the number
        // before the refill. Without a scroll position the list starts over, and its length is 5
        // times 100 plus the correction of 20.
        list._LimitedController.RefreshAll(Row.Count = 5);
        Frames(1);
        Assert.Equal(Enumerable.Range(0, 5), Shown);
        Assert.Equal(520, list._InfiniteScroll.UINode.Size.Y);

        // Also when the page has only now come up, and its rows are yet to be made.
        list._LimitedController.RefreshAll(Row.Count = 40, scrolled: -1250);
        list._InfiniteScroll.InitCall();
        Frames(1);
        // The position given must outlast InitCall. 1250 down, row 11 is the first one kept, 150
        // back.
        Assert.Equal((-1250, 11), (list._LimitedController.Scrolled, Shown.Min()));
    }

    [Theory]
    [InlineData(0.5f, 25)]
    [InlineData(0, 1)]
    public void AGlideEndsOnItsItem(float seconds, int frames)
    {
        var list = Open(row => ListTemplate.Horizontal(row, 300, 200), items: 30);
        list._LimitedController.SetTweenScroll(5, seconds);
        Frames(frames);
        Assert.Equal(-500, list._InfiniteScroll.anchoredPosition);
    }

    [Fact]
    public void PagesAreTurnedByFlingsButtonsAndTheirNearness()
    {
        var pages = new PageScroll_2();
        var list = Open(row => ListTemplate.Horizontal(row, 100, 200), items: 5, pages);
        var turned = new List<int>();
        // Notes the page reported at each change, so that pages passed on the way count too.
        pages._OnChangeCurrentElement.Add(page => turned.Add(page.GetScrollIndex()));

        // Pulled a little more than half a page.
        Drag(new(670, 360), new(605, 360), frames: 30);
        Frames(120);
        Assert.Equal(-100, list._InfiniteScroll.anchoredPosition);

        pages.OnMoveNext();
        Frames(120);
        Assert.Equal(-200, list._InfiniteScroll.anchoredPosition);

        // 99 lies far beyond the five pages. After this and one more step the list rests on the
        // last page, at -400, and page 3 has been reported as well.
        pages.SetAutoScroll(99);
        Frames(120);
        pages.OnMoveNext();
        Frames(120);
        Assert.Equal(-400, list._InfiniteScroll.anchoredPosition);
        Assert.Equal([1, 2, 3, 4], turned);
    }

    [Fact]
    public void ACarouselStopsOnTheItemItWasHeadingFor()
    {
        var list = Open(row => ListTemplate.Carousel(row, 500, 200), items: 6);
        var snap = list._InfiniteScroll.Node.Get<SnapScroll>()!;
        var selected = new List<int>();
        snap.onSelected = selected.Add;
        Assert.Equal([0, 1, 2, 3], Shown.Take(4));

        // Less than half an item, but towards the next one.
        Drag(new(700, 360), new(670, 360), frames: 30);
        // 30 is less than the 50 that would make item 1 the nearest, so the direction of the pull
        // decides.
        Frames(120);
        Assert.Equal(-100, list._InfiniteScroll.anchoredPosition);

        // Flung over one.
        Drag(new(700, 360), new(600, 360), frames: 30);
        Frames(120);
        Assert.Equal(-300, list._InfiniteScroll.anchoredPosition);

        snap.OnSelectButtonLeft();
        Frames(30);
        Input.TurnWheel(new(0, -1));
        Frames(120);
        // An index past the end is brought back to the last item, 5.
        snap.ToSnap(99);
        Frames(30);
        Assert.Equal([1, 3, 2, 3, 5], selected);

        // At rest, and while it runs on after a fling.
        snap.SetSnap(4);
        Frames(1);
        Assert.Equal(-400, list._InfiniteScroll.anchoredPosition);
        Drag(new(600, 360), new(700, 360), frames: 5);
        // Has to stop the run of the fling as well, or the list would drift away from item 4 in
        // the frames that follow.
        snap.SetSnap(4);
        Frames(120);
        Assert.Equal(-400, list._InfiniteScroll.anchoredPosition);

        // Two are left, and one of them must be seen.
        list._LimitedController.RefreshAll(2);
        Frames(1);
        // Item 4 is gone, so the list goes back to the last one left, item 1.
        Assert.Equal(-100, list._InfiniteScroll.anchoredPosition);
    }

    [Fact]
    public void AShortListHasRoomForItsShownRowsAndFillsThemByPlace()
    {
        Row.Count = 4;
        var list = new FiniteScroll { _CorrectionSize = 10 };
        Templates.Register("Short", () =>
        {
            var content = new UINode("Content") { Components = { list } };
            for (var i = 0; i < 4; i++) content.Children.Add(MakeRow());
            // A hidden row takes no room: three rows of 100 and the correction of 10 give 310.
            // CallUpdate still fills it by its place, and the row then shows itself.
            content.Children[1].Active = false;
            list.itemPrototype = (UINode)content.Children[0];
            return new UINode("Canvas")
            {
                Components = { new Canvas() },
                Children = { new UINode("View") { Components = { new ScrollView() }, Children = { content } } },
            };
        });
        Templates.Instantiate("Short");
        Frames(1);
        Assert.Equal(310, list.UINode.Size.Y);
        Assert.Empty(Shown);

        list.CallUpdate();
        Assert.Equal([0, 1, 2, 3], Shown);
    }

    [Fact]
    public void CellsAreNumberedThroughFromRowToRow()
    {
        var cells = new[] { new Text(), new Text() }.Select(
            text => new UINode("Cell") { Components = { text } }.Add(new ItemParamTest { _Text = text })).ToArray();
        // Row 2 starts at 2 times 3 places, which is 6. The empty place uses up no number, so the
        // second cell reads 7 and not 8.
        var row = new Node("Row").Add(new ScrollItemRoot { _Items = [cells[0], null, cells[1]] });
        row.CallUpdate(2);
        Assert.Equal(["6", "7"], cells.Select(cell => cell._Text!.Value));

        row.CallUpdate(-1);
        Assert.All(cells, cell => Assert.False(cell.Node.Active));
    }

    [Fact]
    public void NoMoreIsChosenThanThereIsRoomFor()
    {
        var chosen = new Node("Chosen").Add(new ScrollListSuccession { _SelectMax = 2 });
        // Select is lazy: the rows are added while Assert.Equal walks the results. The third is
        // refused because the two places are taken.
        Assert.Equal([true, true, false], new[] { 5, 3, 7 }.Select(chosen.Add));
        Assert.Equal((true, false), (chosen.IsOverlap(3), chosen.IsOverlap(7)));

        chosen.Remove(5);
        Assert.True(chosen.Add(7));
        Assert.Equal([3, 7], chosen.GetSelectList());
    }

    /// <summary>
    /// Finds active rows, so those that CallUpdate has hidden are left out. Sorted, because
    /// recycled rows do not stand in the order of their indices.
    /// </summary>
    static List<int> Shown => [.. Node.FindComponents<Row>().Select(row => row.m_Index).Order()];

    /// <summary>
    /// Single throws when no row, or more than one, holds the index.
    /// </summary>
    static Row RowOf(int index) => Node.FindComponents<Row>().Single(row => row.m_Index == index);

    static UINode MakeRow() => new("Row") { Size = new(100), Components = { new Image(), new Row() } };

    /// <summary>
    /// The template sets the counts while it builds, before the rows are first filled; the two
    /// frames then let the list make and place them.
    /// </summary>
    static ScrollListManager Open(Func<UINode, ScrollListManager> build, int items, Component? beside = null)
    {
        ScrollListManager list = null!;
        Templates.Register("List", () =>
        {
            list = build(MakeRow());
            Row.Count = list._LimitedController.ItemMax = items;
            if (beside is not null) list._InfiniteScroll.Node.Components.Add(beside);
            return new UINode("Canvas") { Components = { new Canvas() }, Children = { list.Node } };
        });
        Templates.Instantiate("List");
        Frames(2);
        return list;
    }

    /// <summary>
    /// The number of frames sets the speed: 550 in 4 frames is a fling of 137.5 a frame, 30 in 30
    /// frames a slow pull of 1. The pointer is let go where the last move left it.
    /// </summary>
    static void Drag(Vector2 from, Vector2 to, int frames)
    {
        Input.PointerDown(from);
        Frames(1);
        for (var i = 1; i <= frames; i++)
        {
            Input.PointerMove(Vector2.Lerp(from, to, (float)i / frames));
            Frames(1);
        }

        Input.PointerUp(to);
        Frames(1);
    }

    static void Frames(int count)
    {
        for (var i = 0; i < count; i++) Runtime.Step(FrameLength);
    }

    sealed class Row : ScrollItem
    {
        public static int Count { get; set; }

        public override void CallUpdate(int index)
        {
            // The index is kept also when it lies outside 0 to Count - 1 and the row hides.
            m_Index = index;
            Node.Active = index >= 0 && index < Count;
        }
    }
}
