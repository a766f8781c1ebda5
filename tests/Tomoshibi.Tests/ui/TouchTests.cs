/*
 * Drives the drag, swipe and touch components with simulated pointer input and checks what they
 * report. xUnit builds a new instance for each test case, so the constructor starts the runtime
 * and lays out the slots anew, and Dispose stops it. Input takes effect as frames run, which is
 * why each press, move and release is followed by Frames.Run. Callbacks write into the shared
 * _calls list, whose order the tests compare.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Three slots, 200 units apart; the first two hold somebody.</summary>
public sealed class TouchTests : IDisposable
{
    readonly DropTarget[] _slots = new DropTarget[3];
    readonly List<string> _calls = [];

    public TouchTests()
    {
        Runtime.Start();
        new Node("Events").Add<EventSystem>();
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        for (var i = 0; i < 3; i++)
        {
            var slot = new UINode($"Slot {i}") { Components = { new Image() } };
            slot.SetParent(canvas);
            slot.Add(new Canvas());
            slot.AnchoredPosition = new(i * 200 - 200, 0);
            _slots[i] = slot.Add(new DropTarget { Identifier = i });
            // Only a swap is expected to write here; a drop on a free slot must leave _calls
            // empty.
            _slots[i].OnSwapItemEvent.Add(places => _calls.Add($"{places.Source} to {places.Target}"));
            // The last slot stays without a member, so the first drag has a free place to land on.
            if (i == 2) continue;

            var member = new UINode($"Member {i}") { Components = { new Image(), new DragObject() } };
            member.SetParent(slot);
        }

        Frames.Run(0.1);
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// Lists the occupants from left to right, with "-" for a free slot, so the start reads "Member
    /// 0, Member 1, -".
    /// </summary>
    string Places => string.Join(", ", _slots.Select(slot => slot.Item?.Name ?? "-"));

    [Fact]
    public void WhatIsDroppedTakesAFreePlaceOrChangesPlaces()
    {
        Drag(-200, 200);
        Assert.Equal("-, Member 1, Member 0", Places);
        Assert.Empty(_calls);

        Drag(0, 200);
        Assert.Equal("-, Member 0, Member 1", Places);
        Assert.Equal(["1 to 2"], _calls);

        // Releases 300 units right of the last slot's centre, where no slot takes the member. The
        // second that follows gives it time to return to the middle of slot 1.
        Drag(0, 500);
        Frames.Run(1);
        Assert.Equal("-, Member 0, Member 1", Places);
        Assert.Equal(Vector2.Zero, _slots[1].Item!.UINode.AnchoredPosition);
    }

    [Theory]
    [InlineData(-300, 0, "left")]
    [InlineData(300, 40, "right")]
    [InlineData(0, 300, "up")]
    [InlineData(-20, -300, "down")]
    [InlineData(300, 300, null)]
    public void SwipesAreCalledByTheirDirection(float x, float y, string? heard)
    {
        var receiver = new Node("Receiver").Add<Receiver>();
        _ = new Node("Swipes") { Components = { new SwipeGesture(), new SimpleSwipe { swipeReceiver = receiver.Node } } };
        Input.PointerDown(new(640, 100));
        Frames.Run(0.05);
        Input.PointerUp(new Vector2(640, 100) + new Vector2(x, y));
        Frames.Run(0.05);
        Assert.Equal(heard, receiver.Heard);
    }

    [Fact]
    public void ATouchTellsOfItsBeginningItsMovesAndItsEnd()
    {
        var touch = new Node("Touch").Add<SimpleTouchEvent>();
        touch._Event_TouchBegan.Add(() => _calls.Add("began"));
        touch._Event_TouchMoved.Add(() => _calls.Add("moved"));
        touch._Event_TouchEnded.Add(() => _calls.Add("ended"));
        Input.PointerDown(new(10, 10));
        Frames.Run(0.5);
        Input.PointerMove(new(10, 30));
        Frames.Run(0.1);
        Input.PointerUp(new(10, 30));
        Frames.Run(0.1);
        Assert.Equal(["began", "moved", "ended"], _calls);
    }

    /// <summary>
    /// Moves by way of the midpoint, with frames between the steps, so the drag is seen under way
    /// before the release. Drag(-200, 200) presses at x 640 - 200 = 440, passes 640 and lets go at
    /// 840.
    /// </summary>
    static void Drag(float from, float to)
    {
        Input.PointerDown(At(from));
        Frames.Run(0.05);
        Input.PointerMove(At((from + to) / 2));
        Frames.Run(0.05);
        Input.PointerMove(At(to));
        Frames.Run(0.05);
        Input.PointerUp(At(to));
        Frames.Run(0.05);
    }

    static Vector2 At(float x) => new(640 + x, 360);

    sealed class Receiver : SwipeReciever
    {
        public string? Heard { get; private set; }

        public override void LeftSwipe() => Heard = "left";

        public override void RightSwipe() => Heard = "right";

        public override void UpSwipe() => Heard = "up";

        public override void DownSwipe() => Heard = "down";
    }
}
