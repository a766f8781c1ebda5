/*
 * Checks how sliders and scroll bars turn presses, drags and keys into values. Tracks run from x
 * -200 to 200. A slider's Changed values go into one list, which shows what was announced and what
 * was set quietly.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class TrackControlTests : ControlTest
{
    readonly List<float> _heard = [];

    [Theory]
    [InlineData(TrackDirection.LeftToRight, 0.75f)]
    [InlineData(TrackDirection.RightToLeft, 0.25f)]
    public void ASliderJumpsToThePointerAndFollowsIt(TrackDirection direction, float expected)
    {
        var slider = AddSlider();
        slider.Direction = direction;

        // (100 + 200) / 400 = 0.75 of the track, or 0.25 counted from the right.
        Press(100, 0);
        Assert.Equal(expected, slider.Value, 0.001f);
        Assert.Equal(expected, slider.Fill!.AnchorMax.X - slider.Fill.AnchorMin.X, 0.001f);

        Drag(-1000, 0);
        Assert.Equal(direction == TrackDirection.LeftToRight ? 0 : 1, slider.Value);
    }

    [Fact]
    public void AHandleStaysUnderTheFingerThatTookIt()
    {
        var slider = AddSlider();
        slider.Value = 0.5f;
        // The handle reaches from -10 to 10, so this press takes hold of it without moving it. The
        // 40 units dragged then add 40 / 400.
        Press(8, 0);
        Assert.Equal(0.5f, slider.Value);

        Drag(48, 0);
        Assert.Equal(0.6f, slider.Value, 0.001f);
    }

    [Fact]
    public void WholeNumbersAreToldOnce()
    {
        var slider = AddSlider();
        (slider.Max, slider.WholeNumbers) = (4, true);

        // The value is 0 already, so nothing is told. At 10 the result 2.1 rounds to 2 again, and
        // only the key brings 3.
        Press(-200, 0);
        Drag(0, 0);
        Drag(10, 0);
        Strike(Key.Right);
        slider.SetQuietly(1);

        Assert.Equal([2, 3], _heard);
        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void AScrollBarLeafsTowardsThePressAndStopsThere()
    {
        var bar = AddBar();
        Press(90, 0);
        Assert.Equal(0.25f, bar.Value, 0.001f);

        // Held down, the bar goes on in steps of 0.25. The handle is 80 wide and has 320 to
        // travel, so at 0.75 it covers 40 to 120 and has reached the press at 90.
        Step(100);
        Assert.Equal(0.75f, bar.Value, 0.001f);
        Release(90, 0);

        Press(100, 0);
        Drag(0, 0);
        Assert.Equal(0.75f - 100 / 320f, bar.Value, 0.001f);
    }

    // Tracks are 400 wide.
    Slider AddSlider()
    {
        var slider = Box("slider", 0, 0, 400, 40).Add<Slider>();
        slider.Fill = Box("fill", 0, 0, parent: slider.Node);
        slider.Handle = Box("handle", 0, 0, 20, 40, slider.Node);
        slider.Changed.Add(_heard.Add);
        return slider;
    }

    Scrollbar AddBar()
    {
        var bar = Box("bar", 0, 0, 400, 40).Add<Scrollbar>();
        bar.Handle = Box("handle", 0, 0, parent: bar.Node);
        bar.Handle.SizeDelta = new(0, 40);
        bar.Size = 0.2f;
        return bar;
    }
}
