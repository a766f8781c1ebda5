/*
 * Checks which nodes hear pointer, drag and key events, and in what order. Hear builds a control
 * carrying a Hearer that writes lines such as "a down" into one list shared by the whole test. The
 * helpers inherited from ControlTest feed in the input, and TakeHeard hands back the lines and
 * empties the list, so the next take holds just what came later. Order therefore matters: a
 * forgotten take would leave old lines in the next comparison.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class EventSystemTests : ControlTest
{
    readonly List<string> _heard = [];

    [Fact]
    public void AClickIsPressAndReleaseOnTheSameNode()
    {
        var a = Hear<Clicker>("a", -100, 0);
        Hear<Clicker>("b", 100, 0);

        Tap(-100, 0);
        Assert.Equal(["a enter", "a down", "a up", "a click"], TakeHeard());

        // The press starts on a and is let go over b. The up still goes to a, which took the
        // press, and neither node gets a click. There is no "a enter", because the tap before left
        // the pointer on a.
        Press(-100, 0);
        Drag(100, 0);
        Release(100, 0);
        Assert.Equal(["a down", "a exit", "b enter", "a up"], TakeHeard());

        // The first pointer already rests on b, yet finger 5 brings an enter of its own, so
        // hovering is kept per pointer. A cancelled press gets its up and exit but no click.
        Press(100, 0, finger: 5);
        Input.PointerCancel(At(100, 0), 5);
        Step();
        Assert.Equal(["b enter", "b down", "b up", "b exit"], TakeHeard());
        Assert.True(a.Alive());
    }

    [Fact]
    public void TheNearestNodeUpTheTreeHears()
    {
        var parent = Hear<Clicker>("parent", 0, 0, 300);
        var child = Box("child", 0, 0, parent: parent);
        // An Enterer has no press handlers, so the press climbs past it and past the plain child
        // to the parent. The enter, in contrast, is heard by both, the innermost first.
        Hear<Enterer>("inner", 0, 0, 50, child);

        Tap(0, 0);
        Assert.Equal(["inner enter", "parent enter", "parent down", "parent up", "parent click"], TakeHeard());

        // The point is outside inner, 50 wide, but still over the parent, 300 wide, so the parent
        // hears no exit.
        Drag(100, 0);
        Assert.Equal(["inner exit"], TakeHeard());
    }

    [Fact]
    public void ADragTakesThePressFromTheNodeUnderIt()
    {
        var list = Hear<Dragger>("list", 0, 0, 400);
        Hear<Clicker>("row", 0, 0, parent: list);
        Hear<Dropper>("target", 300, 0);

        // A move of 4 is too short to begin a drag; the one to 20 is enough. The row then gets its
        // up before the first drag line, and no click follows the release.
        Press(0, 0);
        Drag(4, 0);
        Assert.Equal(["row enter", "row down", "list ready"], TakeHeard());

        Drag(20, 0);
        Assert.Equal(["list begin", "row up", "list drag"], TakeHeard());

        // The drop on the target comes before the end on the list, so a drop handler runs while
        // the drag has not yet ended.
        Drag(300, 0);
        Release(300, 0);
        Assert.Equal(["row exit", "list drag", "target drop", "list end"], TakeHeard());
    }

    [Fact]
    public void AModelIsTouchedWhereNoControlLiesInFront()
    {
        var camera = new Node("Camera") { Position = new(0, 0, -10), Components = { new Camera { Depth = 1 }, new PointerCamera() } };
        // Stands in the same place but is turned by 180 degrees, with the model at its back. If it
        // could touch things behind it, the last tap would still reach the model.
        new Node("Behind") { Position = new(0, 0, -10), Components = { new Camera(), new PointerCamera() } }.EulerAngles = new(0, 180, 0);
        Hear<Clicker>("button", 100, 0);
        var model = new Node("model") { Components = { new BoxCollider { Size = new(8, 1, 1) } } };
        // Added by hand, because Hear would make a control and this has to be a shape in the
        // scene.
        model.Add(new Clicker { Heard = _heard });

        // The first tap meets the model, the second the button, and the third neither of them.
        Tap(0, 0);
        Tap(100, 0);
        Tap(0, 300);
        Assert.Equal(["model click", "button click"], TakeHeard().Where(line => line.EndsWith("click")));
        camera.Get<PointerCamera>()!.Enabled = false;
        Tap(0, 0);
        Assert.Empty(TakeHeard());
    }

    [Fact]
    public void FingersPressApartFromEachOther()
    {
        Hear<Clicker>("a", -100, 0);
        Hear<Clicker>("b", 100, 0);

        // The presses overlap: finger 2 is down before finger 1 is lifted, and each release still
        // has to click the node its own finger pressed.
        Press(-100, 0, finger: 1);
        Press(100, 0, finger: 2);
        Release(-100, 0, finger: 1);
        Release(100, 0, finger: 2);

        Assert.Equal(["a click", "b click"], TakeHeard().Where(line => line.EndsWith("click")));
    }

    [Theory]
    [InlineData("hide")]
    [InlineData("switch off input")]
    public void APressEndsWithoutAClickWhenItsNode(string fate)
    {
        var list = Hear<Dragger>("list", 0, 0, 400);
        var row = Hear<Clicker>("row", 0, 0, parent: list);
        // The first pointer holds the row. Finger 1 lands on the list beside the row and moves by
        // 100, which makes it a drag of the list. The lines of this preparation are thrown away.
        Press(0, 0);
        Press(-100, -100, finger: 1);
        Drag(-100, 0, finger: 1);
        TakeHeard();

        if (fate == "hide") (row.Active, list.Active) = (false, false);
        else Events.Enabled = false;
        Step();
        Release(0, 0);
        Release(-100, 0, finger: 1);

        // Sorted, so the test fixes which lines come but not their order. The two releases after
        // the end must add nothing.
        Assert.Equal(["list end", "row exit", "row up"], TakeHeard().Order());
    }

    [Fact]
    public void DestroyedNodesHearNothingMore()
    {
        var list = Hear<Dragger>("list", 0, 0, 400);
        Press(0, 0);
        Drag(50, 0);
        TakeHeard();

        // The list goes while its drag is under way, so the release finds a dragged node that no
        // longer exists. It must neither call the handler nor log an error.
        list.Destroy();
        Release(50, 0);

        Assert.Empty(TakeHeard());
        Assert.Equal(0, Errors);
    }

    [Fact]
    public void AHandlerThatThrowsEndsOnlyItsOwnCall()
    {
        var node = Hear<Clicker>("a", 0, 0);
        node.Get<Clicker>()!.Fails = true;
        // A second Clicker on the same node. The first one throws after it has noted its click, so
        // two lines and one error show that the second was still called.
        node.Add(new Clicker { Heard = _heard });

        Tap(0, 0);

        Assert.Equal(2, TakeHeard().Count(line => line == "a click"));
        Assert.Equal(1, Errors);
    }

    [Fact]
    public void KeysGoToTheSelectedNodeAndPressesElsewhereDeselect()
    {
        var node = Hear<KeyHearer>("field", 0, 0);
        Events.Selected = node;
        Strike(Key.Enter);
        Strike(Key.Escape);
        Assert.Equal(["field select", "field submit", "field cancel"], TakeHeard());
        // OnCancel returned true, which uses up the Escape, so it does not also count as the back
        // key.
        Assert.False(Input.BackKey);

        // A tap beside the field deselects it, and the Escape after that no longer reaches it.
        Tap(300, 0);
        Strike(Key.Escape);
        Assert.Equal(["field deselect"], TakeHeard());
        Assert.Null(Events.Selected);
    }

    [Fact]
    public void QuickClicksInOnePlaceAreCounted()
    {
        var counts = new List<int>();
        Hear<Clicker>("a", 0, 0).Get<Clicker>()!.Clicked = e => counts.Add(e.ClickCount);

        Tap(0, 0);
        Tap(0, 0);
        // Half a second is too long a pause for the clicks to belong together, so the count starts
        // again at 1.
        Step(seconds: 0.5);
        Tap(0, 0);

        Assert.Equal([1, 2, 1], counts);
    }

    [Fact]
    public void AFrameWithARestingPointerAllocatesNothing()
    {
        var list = Hear<Dragger>("list", 0, 0, 400);
        for (var i = 0; i < 20; i++) Hear<Clicker>($"row {i}", 0, 0, parent: list);
        Press(0, 0);
        // Frames to settle before measuring, so that what is set up once for the press is not
        // counted.
        Step(10);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    Node Hear<T>(string name, float x, float y, float size = 100, Node? parent = null) where T : Hearer, new()
    {
        var node = Box(name, x, y, size, size, parent);
        node.Add(new T { Heard = _heard });
        return node;
    }

    string[] TakeHeard()
    {
        var heard = _heard.ToArray();
        _heard.Clear();
        return heard;
    }

    abstract class Hearer : Component
    {
        /// <summary>
        /// Hear replaces this with the list of the test, which is how lines from several nodes end
        /// up in one order.
        /// </summary>
        [NotSaved] public List<string> Heard = [];

        protected void Note(string what) => Heard.Add($"{Name} {what}");
    }

    class Enterer : Hearer, IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent e) => Note("enter");

        public void OnPointerExit(PointerEvent e) => Note("exit");
    }

    sealed class Clicker : Enterer, IPointerDown, IPointerUp, IPointerClick
    {
        [NotSaved] public Action<PointerEvent>? Clicked;
        public bool Fails;

        public void OnPointerDown(PointerEvent e) => Note("down");

        public void OnPointerUp(PointerEvent e) => Note("up");

        public void OnPointerClick(PointerEvent e)
        {
            // Noted before the callback and the throw, so a failing handler still leaves its line.
            Note("click");
            Clicked?.Invoke(e);
            if (Fails) throw new InvalidOperationException("broken");
        }
    }

    /// <summary>
    /// Has no enter, exit, down or up handlers, which is why a list never shows those lines in the
    /// tests.
    /// </summary>
    sealed class Dragger : Hearer, IDragPress, IBeginDrag, IDrag, IEndDrag
    {
        public void OnDragPress(PointerEvent e) => Note("ready");

        public void OnBeginDrag(PointerEvent e) => Note("begin");

        public void OnDrag(PointerEvent e) => Note("drag");

        public void OnEndDrag(PointerEvent e) => Note("end");
    }

    sealed class Dropper : Hearer, IDrop
    {
        public void OnDrop(PointerEvent e) => Note("drop");
    }

    sealed class KeyHearer : Hearer, ISelect, IDeselect, ISubmit, ICancel
    {
        public void OnSelect() => Note("select");

        public void OnDeselect() => Note("deselect");

        public void OnSubmit() => Note("submit");

        public bool OnCancel()
        {
            Note("cancel");
            return true;
        }
    }
}
