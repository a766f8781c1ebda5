/*
 * Checks that gestures turn finger and wheel input into messages with the right phase, distance
 * and direction. Add puts a gesture on a node of its own and points it at the one Receiver, whose
 * handlers write a line per message. Take returns the lines and empties the list, so each check
 * starts afresh.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class GestureTests : ControlTest
{
    // Screen pixels of a centimetre on a screen 720 high.
    const float Centimetre = 720 / 6.5f;

    readonly Receiver _receiver;

    public GestureTests() => _receiver = new Node("Receiver").Add<Receiver>();

    [Fact]
    public void TapsAndDoubleTaps()
    {
        Add(new TapGesture());
        Add(new TapGesture { Taps = 2, Message = "OnDoubleTap" });

        Tap(0, 0);
        Assert.Equal(["tap"], _receiver.Take());
        Tap(10, 0);
        Assert.Equal(["tap", "double tap"], _receiver.Take());

        // Three things that are no tap: a release 200 pixels away, a press held for a second, and
        // two fingers down at once.
        Press(0, 0);
        Release(200, 0);
        Press(0, 0);
        Step(seconds: 1);
        Release(0, 0);
        Press(0, 0, finger: 1);
        Press(50, 0, finger: 2);
        Release(0, 0, finger: 1);
        Release(50, 0, finger: 2);
        Assert.Empty(_receiver.Take());
    }

    [Fact]
    public void ADragCountsItsFingersAndItsCentimetres()
    {
        Add(new DragGesture());
        Add(new DragGesture { FingerCount = 2, Message = "OnTwoFingerDrag" });

        // The first finger moves one centimetre, and the second one landing ends that drag with no
        // movement. Then finger 2 moves two centimetres while finger 1 rests, so their middle
        // moves (2 + 0) / 2 = 1.
        Press(0, 0, finger: 1);
        Drag(Centimetre, 0, finger: 1);
        Press(0, 0, finger: 2);
        Drag(2 * Centimetre, 0, finger: 2);

        Assert.Equal(["drag Began 1", "drag Ended 0", "two Began 1"], _receiver.Take());
    }

    [Fact]
    public void FingersAndWheelPinch()
    {
        Add(new PinchGesture());
        Press(0, 0, finger: 1);
        Press(100, 0, finger: 2);
        // The gap grows from 100 pixels to 100 and a centimetre, hence 1.00. Lifting finger 1 ends
        // the pinch, so the far jump in finger 2's release adds nothing.
        Drag(100 + Centimetre, 0, finger: 2);
        Release(0, 0, finger: 1);
        Release(0, 0, finger: 2);
        Assert.Equal(["pinch 1.00"], _receiver.Take());

        // Each unit of the wheel counts as 0.05 centimetres, so −2 gives −0.10.
        Input.TurnWheel(new(0, -2));
        Step();
        Assert.Equal(["pinch -0.10"], _receiver.Take());
    }

    /// <summary>
    /// A clear main axis names the direction, and equal parts make a diagonal. 50 pixels are about
    /// 0.45 centimetres, too short for a swipe.
    /// </summary>
    [Theory]
    [InlineData(300, 20, "Right")]
    [InlineData(-300, 20, "Left")]
    [InlineData(20, 300, "Up")]
    [InlineData(20, -300, "Down")]
    [InlineData(200, 200, "Diagonal")]
    [InlineData(50, 0, null)]
    public void ASwipeHasADirection(float x, float y, string? direction)
    {
        Add(new SwipeGesture());
        Press(0, 0);
        Release(x, y);
        Assert.Equal(direction is null ? [] : ["swipe " + direction], _receiver.Take());
    }

    void Add(Gesture gesture)
    {
        gesture.Receiver = _receiver.Node;
        new Node("Gesture").Add(gesture);
    }

    sealed class Receiver : Component
    {
        readonly List<string> _heard = [];

        public string[] Take()
        {
            var heard = _heard.ToArray();
            _heard.Clear();
            return heard;
        }

        /// <summary>
        /// Handlers are found by message name: a TapGesture without a Message arrives here, one
        /// with "OnDoubleTap" at the next.
        /// </summary>
        [Handler] void OnTap() => _heard.Add("tap");

        [Handler] void OnDoubleTap() => _heard.Add("double tap");

        [Handler] void OnDrag(DragGesture drag) => _heard.Add($"drag {drag.Phase} {drag.DeltaCentimetres.X:0.##}");

        [Handler] void OnTwoFingerDrag(DragGesture drag) => _heard.Add($"two {drag.Phase} {drag.DeltaCentimetres.X:0.##}");

        [Handler] void OnPinch(PinchGesture pinch) => _heard.Add($"pinch {pinch.DeltaCentimetres:0.00}");

        [Handler] void OnSwipe(SwipeGesture swipe) => _heard.Add($"swipe {swipe.Direction}");
    }
}
