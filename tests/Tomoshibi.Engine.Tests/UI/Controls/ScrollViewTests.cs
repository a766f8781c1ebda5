/*
 * Scrolls a view by finger, wheel, velocity and scroll bar, and reads the result from the
 * content's anchored position. The content is anchored and pivoted at its top, so Place grows as
 * it moves up. Dragging, gliding and springing back take frames, which is why tests step on after
 * a release before they compare.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>The view is 200 high, its content 1000; at the top the content's place is 0, at the bottom 800.</summary>
public sealed class ScrollViewTests : ControlTest
{
    readonly ScrollView _view;
    readonly UINode _content;

    public ScrollViewTests()
    {
        _view = Box("view", 0, 0, 300, 200).Add<ScrollView>();
        _content = Box("content", 0, 0, 300, 1000, _view.Node);
        (_content.Anchor, _content.Pivot, _content.AnchoredPosition) = (new(0.5f, 1), new(0.5f, 1), Vector2.Zero);
        (_view.Content, _view.Horizontal) = (_content, false);
        Step();
    }

    float Place => _content.AnchoredPosition.Y;

    [Fact]
    public void TheContentFollowsTheFingerAndGlidesOn()
    {
        Press(0, -50);
        // Ten moves from -50 to 50 add up to 100. The sideways 5 is ignored because Horizontal is
        // off.
        for (var y = -40; y <= 50; y += 10) Drag(5, y);
        Assert.Equal(100, Place, 0.01f);

        Release(5, 50);
        Step(20);
        var glide = Place;
        Assert.InRange(glide, 130, 300);
        Assert.Equal(0, _content.AnchoredPosition.X);

        // A press stops the glide, so Place stays near where it was and the velocity falls to
        // zero.
        Press(0, 0);
        Step(5);
        Assert.Equal(glide, Place, 15f);
        Assert.Equal(Vector2.Zero, _view.Velocity);
    }

    [Fact]
    public void AnElasticContentGivesWayAndSpringsBack()
    {
        Press(0, 0);
        Drag(0, -100);
        // Past its end the content follows only part of the pull, here 30 to 60 of 100.
        Assert.InRange(Place, -60, -30);

        Release(0, -100);
        Step(60);
        Assert.Equal(0, Place, 0.01f);
    }

    [Fact]
    public void AClampedContentStopsAtItsEnds()
    {
        _view.Movement = ScrollMovement.Clamped;
        Press(0, 0);
        Drag(0, -100);
        Assert.Equal(0, Place, 0.01f);

        Drag(0, 0);
        Release(0, 0);
        // Far more than the 800 available, so the end must hold against speed as well as against a
        // drag.
        _view.Velocity = new(0, 100_000);
        Step(10);
        Assert.Equal(800, Place, 0.01f);
    }

    [Fact]
    public void TheWheelScrollsToTheEndAndNoFurther()
    {
        // Without a press this only brings the pointer over the view, so that the wheel reaches
        // it.
        Drag(0, 0);
        Input.TurnWheel(new(0, -1));
        Step(60);
        Assert.Equal(_view.WheelStep, Place, 0.1f);

        Input.TurnWheel(new(0, -100));
        Step(120);
        Assert.Equal(800, Place, 0.1f);
        Assert.Equal(0, Input.Wheel.Y);
    }

    [Fact]
    public void NormalisedPositionsAndBarsSayTheSame()
    {
        var bar = Box("bar", 200, 0, 20, 200).Add<Scrollbar>();
        (bar.Direction, _view.VerticalBar) = (TrackDirection.BottomToTop, bar);
        var moved = new List<float>();
        _view.Moved.Add(position => moved.Add(position.Y));

        // 1 is the top and 0 the bottom: (1 - 0.25) * 800 = 600. The bar's size is the visible
        // share, 200 / 1000.
        _view.VerticalPosition = 0.25f;
        Step();
        Assert.Equal(600, Place, 0.01f);
        Assert.Equal((0.2f, 0.25f), (bar.Size, bar.Value));

        bar.Value = 1;
        Step(2);
        Assert.Equal(0, Place, 0.01f);
        Assert.Equal([0.25f, 1], moved);

        // Content shorter than the view leaves nothing to scroll, so the bar is hidden and the
        // position reads as the top.
        _content.Size = new(300, 150);
        Step();
        Assert.False(bar.Node.Active);
        Assert.Equal(1, _view.VerticalPosition);
    }

    [Fact]
    public void AShortContentStaysAtItsTop()
    {
        _content.Size = new(300, 50);
        Press(0, 90);
        Drag(0, 0);
        Release(0, 0);
        Step(60);
        Assert.Equal(0, Place, 0.01f);
    }

    [Fact]
    public void HidingTheViewEndsTheDrag()
    {
        Press(0, 0);
        Drag(0, -80);
        // No release follows. Hiding alone must end the drag, or the content would stay pulled
        // down instead of springing back.
        _view.Node.Active = false;
        Step();
        _view.Node.Active = true;
        Step(60);

        Assert.False(_view.IsDragging);
        Assert.Equal(0, Place, 0.01f);
    }
}
