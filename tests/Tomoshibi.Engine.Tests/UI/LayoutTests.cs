/*
 * Checks how rows, columns, grids and fitters place and size the children of one box of 300 by 100
 * below a canvas. A test adds a layout and children, calls Step to have the layout run, and
 * compares the results. Places gives rectangles measured from the box's lower left corner with y
 * pointing up, so the first child of a column has the largest y. Later changes to children need
 * another Step before they show.
 */
using System.Runtime.CompilerServices;

namespace Tomoshibi.Engine.Tests;

public sealed class LayoutTests : EngineTest
{
    readonly UINode _box;

    public LayoutTests()
    {
        _box = new UINode("Box") { Size = new(300, 100) };
        _box.SetParent(new UINode("Canvas") { Components = { new Canvas() } });
    }

    [Fact]
    public void ChildrenLieSideBySideInsideThePadding()
    {
        // The padding is 10 on the left and 20 at the top: y is 100 - 20 - 30 = 50, and the second
        // child starts at 10 + 40 + 5 = 55.
        _box.Add(new HorizontalLayout { Spacing = 5, Padding = new Edges(10, 0, 0, 20) });
        var children = AddChildren(40, 60);
        Step();

        Assert.Equal([new(10, 50, 40, 30), new(55, 50, 60, 30)], Places(children));
    }

    // Each child wants 50, would do with 20 and the second one takes what is left.
    [Theory]
    [InlineData(300, 50, 250)]
    [InlineData(100, 50, 50)]
    [InlineData(70, 35, 35)]
    [InlineData(10, 20, 20)]
    public void RoomIsSharedByWishes(float width, float first, float second)
    {
        _box.Size = new(width, 100);
        // A row without room to spare starts at the left, however it is aligned.
        _box.Add(new HorizontalLayout { ControlsWidth = true, ChildAlignment = Alignment.Right });
        var children = AddChildren(1, 1);
        // At 300 both get 50 and the second also takes the spare 200. At 70 the 30 left above the
        // minimums are split evenly, giving 20 + 15 each. At 10 neither goes below 20 and the row
        // overflows.
        foreach (var child in children) child.Add(new LayoutElement { MinWidth = 20, PreferredWidth = 50 });
        children[1].Get<LayoutElement>()!.FlexibleWidth = 1;
        Step();

        Assert.Equal([first, second], children.Select(child => child.Size.X));
        Assert.Equal(first, Places(children)[1].X, 3);
    }

    [Fact]
    public void AColumnStartsAtTheTopAndSpreadsWhenAsked()
    {
        var layout = _box.Add(new VerticalLayout { ChildAlignment = Alignment.Right });
        var children = AddChildren(40, 60);
        Step();
        // The two children are 60 high together, so 20 stay free above and below. Aligned right,
        // they start at 300 - 40 and 300 - 60.
        Assert.Equal([new(260, 50, 40, 30), new(240, 20, 60, 30)], Places(children));

        layout.ControlsHeight = layout.ExpandsHeight = true;
        Step();
        Assert.Equal([50, 50], children.Select(child => child.Size.Y));
    }

    [Theory]
    [InlineData(0, Alignment.TopLeft, 0, 60, 200, 60)]
    [InlineData(2, Alignment.TopLeft, 0, 60, 0, 10)]
    [InlineData(0, Alignment.BottomRight, 10, 50, 210, 50)]
    public void CellsFillRows(int columns, Alignment alignment, float x1, float y1, float x3, float y3)
    {
        // With 0 columns as many cells as fit share a row: 3 * 90 + 2 * 10 = 290 of 300. With 2
        // columns the third cell starts a new row, 50 lower. Aligned to the lower right, the 10
        // left over move the row to the right.
        _box.Add(new GridLayout { CellSize = new(90, 40), Spacing = new(10), Columns = columns, ChildAlignment = alignment });
        var places = Places(AddChildren(1, 1, 1), Step);

        Assert.Equal(new Rect(x1, y1 - (alignment == Alignment.BottomRight ? 50 : 0), 90, 40), places[0]);
        Assert.Equal(new Rect(x3, y3 - (alignment == Alignment.BottomRight ? 50 : 0), 90, 40), places[2]);
    }

    [Fact]
    public void LayoutsFollowWhateverChangesBelowThem()
    {
        _box.Add(new HorizontalLayout());
        var children = AddChildren(10, 20, 30);
        Step();
        Assert.Equal(30, Places(children)[2].X);

        // An inactive child takes no room, so the 10 it occupied are gone.
        children[0].Active = false;
        Step();
        Assert.Equal(20, Places(children)[2].X);

        // The order is now 30, the inactive 10, then 20, so the last child leads and the middle
        // one starts at 30.
        children[2].SiblingIndex = 0;
        Step();
        Assert.Equal((0, 30), (Places(children)[2].X, Places(children)[1].X));

        children[2].Destroy();
        Step();
        Assert.Equal(0, Places(children)[1].X);

        children[1].Add<LayoutElement>().IgnoreLayout = true;
        children[1].AnchoredPosition = new(77, 0);
        Step();
        Assert.Equal(77, children[1].AnchoredPosition.X);
    }

    [Fact]
    public void AFrameGrowsWithItsWrappedText()
    {
        // Less the padding, 100 units are left, exactly five characters of 20. The sixth wraps and
        // adds a second line of 24, and the fitter passes this on to the box's height.
        _box.Size = new(120, 10);
        _box.Add(new VerticalLayout { Padding = new Edges(10), Spacing = 5, ControlsWidth = true, ControlsHeight = true });
        _box.Add(new ContentFitter { Height = Fit.Preferred });
        var text = AddChildren(1)[0].Add(new Text { Value = "一二三四五", FontSize = 20 });
        Step();
        Assert.Equal(20 + 24, _box.Size.Y, 3);

        text.Value = "一二三四五六";
        Step();
        Assert.Equal(20 + 48, _box.Size.Y, 3);
        Assert.Equal(new Vector2(100, 48), text.UINode.Size);
    }

    [Fact]
    public void WhatHasLeftIsNotKept()
    {
        var left = ShowAndDestroy();
        // A frame passes after Destroy. Whatever still holds the page after it keeps the weak
        // reference alive and fails the test.
        Step();
        GC.Collect();
        Assert.False(left.IsAlive);
    }

    // In a method of its own, whose variables end with it.
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference ShowAndDestroy()
    {
        var page = new UINode("Page") { Components = { new Canvas(), new HorizontalLayout() }, Children = { new UINode("Child") } };
        // The page has to be shown for a frame, so that canvas and layout have really dealt with
        // it.
        Step();
        page.Destroy();
        return new WeakReference(page);
    }

    UINode[] AddChildren(params float[] widths) => [.. widths.Select(width =>
    {
        var child = new UINode("Child") { Size = new(width, 30) };
        child.SetParent(_box);
        return child;
    })];

    /// <summary>
    /// Runs the given step first, if there is one. LocalPosition is where the child's pivot lies,
    /// so adding the child's Rect.Min gives its lower left corner, and taking off the box's
    /// Rect.Min measures it from the corner of the box.
    /// </summary>
    Rect[] Places(UINode[] children, Action<int, double>? step = null)
    {
        step?.Invoke(1, 0.02);
        return [.. children.Select(child =>
        {
            var corner = new Vector2(child.LocalPosition.X, child.LocalPosition.Y) + child.Rect.Min - _box.Rect.Min;
            return new Rect(corner, child.Size);
        })];
    }
}
