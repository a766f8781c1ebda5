/*
 * Checks opening, choosing, closing and refilling a dropdown through taps and keys. The
 * constructor builds the box with its list template and three options, and _heard collects the
 * values that Changed reports. The rows hang below the box, whose lower edge is at -20, so their
 * middles are at -35, -65 and -95; the tests tap by these numbers.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>The list opens below a box that is 40 high, with rows of 30.</summary>
public sealed class DropdownTests : ControlTest
{
    readonly Dropdown _dropdown;
    readonly List<int> _heard = [];

    public DropdownTests()
    {
        var node = Box("dropdown", 0, 0, 200, 40);
        var list = Box("list", 0, 0, 200, 300, node);
        (list.Anchor, list.Pivot, list.AnchoredPosition) = (new(0.5f, 0), new(0.5f, 1), Vector2.Zero);
        var rows = Box("rows", 0, 0, 200, 300, list);
        rows.Stretch();
        var row = Box("row", 0, 0, 200, 30, rows);
        row.Add<Toggle>();
        row.Add<DropdownItem>();

        _dropdown = new Dropdown { Template = list, Options = [new() { Text = "火" }, new() { Text = "水" }, new() { Text = "風" }] };
        node.Add(_dropdown);
        _dropdown.Changed.Add(_heard.Add);
        Step();
    }

    [Fact]
    public void ATapOnARowChoosesItAndClosesTheList()
    {
        Tap(0, 0);
        Assert.True(_dropdown.IsOpen);
        Step(10);
        Tap(0, -20 - 45);
        Assert.Equal((1, false), (_dropdown.Value, _dropdown.IsOpen));
        Assert.Equal([1], _heard);

        Step(10);
        Tap(0, 0);
        Tap(0, -20 - 45);
        // The row tapped before this was already chosen, so nothing more is heard. A tap on an
        // empty place leaves the list closed.
        Tap(0, 300);
        Assert.Equal((1, false), (_dropdown.Value, _dropdown.IsOpen));
        Assert.Equal([1], _heard);
    }

    [Fact]
    public void APressBesideTheListOrTheBackKeyOnlyCloses()
    {
        var clicks = 0;
        var behind = Box("behind", 300, 0).Add<Button>();
        behind.Clicked.Add(() => clicks++);
        Tap(0, 0);
        Tap(300, 0);
        // The press that closes the list is used up and doesn't reach the button behind it.
        Assert.Equal((false, 0), (_dropdown.IsOpen, clicks));

        Step(10);
        Tap(0, 0);
        Strike(Key.Escape);
        // The open list uses up the key. With the list closed, the same key below reaches the game
        // as the back key.
        Assert.False(_dropdown.IsOpen || Input.BackKey);
        Assert.Empty(_heard);

        Input.KeyDown(Key.Escape);
        Step();
        Assert.True(Input.BackKey);
    }

    [Fact]
    public void AListWithoutRoomBelowOpensAbove()
    {
        _dropdown.UINode.AnchoredPosition = new(0, -300);
        Tap(0, -300);
        // The box ends at -320 and the screen at -360, too little room for 90 units of rows.
        // Above, the list begins at -280, so its lowest row, the third, has its middle at -265.
        Tap(0, -300 + 20 + 15);
        Assert.Equal(2, _dropdown.Value);
    }

    [Fact]
    public void ValuesStayAmongTheOptions()
    {
        _dropdown.Value = 7;
        _dropdown.Value = 2;
        // 7 is cut to the last option, 2, and reported; setting 2 again is no change.
        Assert.Equal([2], _heard);

        _dropdown.Options = [];
        _dropdown.Value = 1;
        // Without options there is nothing to choose from, so the old value stays and nobody is
        // told.
        Assert.Equal((2, 1), (_dropdown.Value, _heard.Count));
    }

    [Fact]
    public void RefilledOptionsKeepTheChoice()
    {
        var caption = _dropdown.Caption = Box("caption", 0, 0).Add<Text>();
        _dropdown.Value = 2;
        var options = _dropdown.Options;
        _dropdown.Options = [];
        Assert.Equal("", caption.Value);
        _dropdown.Options = options;
        // The value outlives the empty list, so the caption returns without a new choice.
        Assert.Equal("風", caption.Value);
    }

    [Fact]
    public void ATemplateWithoutARowOpensNothingThatCoversTheScreen()
    {
        _dropdown.Template!.GetInChildren<DropdownItem>(includeInactive: true)!.Node.Destroy();
        Tap(0, 0);
        Assert.Equal((false, 1), (_dropdown.IsOpen, Errors));
    }

    [Fact]
    public void ArrowKeysReachRowsThatLieOutOfView()
    {
        var list = _dropdown.Template!;
        var rows = list.Children.OfType<UINode>().Single();
        // Room for two rows of 30. The third can only be reached by scrolling.
        list.Size = new(200, 60);
        (rows.AnchorMin, rows.AnchorMax, rows.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        list.Add(new ScrollView { Content = rows, Viewport = list, Horizontal = false });
        Tap(0, 0);
        Step(10);
        Strike(Key.Down);
        Strike(Key.Down);
        // The selection starts on the row of the current value, 0, so two strikes lead to the
        // third row, which is named after its option.
        Assert.Equal("風", Events.Selected!.Name);
        // The list has scrolled: the third row lies where the second was.
        Tap(0, -20 - 45);
        Assert.Equal(2, _dropdown.Value);
    }
}
