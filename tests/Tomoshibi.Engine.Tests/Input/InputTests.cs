/*
 * Checks how raw pointer and key events become the state of a frame. The tests feed events to the
 * static Input, call NextFrame to publish them, and then read touches, keys and keystrokes. Events
 * alone change nothing that is asserted here until a frame has begun.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class InputTests : IDisposable
{
    /// <summary>
    /// Input is static, so it is reset before and after each test; otherwise what one test leaves
    /// could reach another.
    /// </summary>
    public InputTests() => Input.Reset();

    public void Dispose() => Input.Reset();

    [Fact]
    public void ATapShorterThanAFrameIsSeenAsPressAndRelease()
    {
        // All five events come before the first frame. The press shows at 10 and the release a
        // frame later at 14, with a delta of 14 − 10 = 4. The move to 90 waits for the third
        // frame.
        Input.PointerMove(new(5, 5));
        Input.PointerDown(new(10, 10));
        Input.PointerMove(new(12, 10));
        Input.PointerUp(new(14, 10));
        Input.PointerMove(new(90, 90));

        Assert.Equal((PointerPhase.Began, new Vector2(10, 10)), NextPhase());
        Assert.Equal((PointerPhase.Ended, new Vector2(14, 10)), NextPhase());
        Assert.Equal(new Vector2(4, 0), Input.Pointers[0].Delta);

        Input.NextFrame();
        Assert.True(Input.Touches.IsEmpty);
        Assert.Equal((PointerPhase.Hovering, new Vector2(90, 90)), (Input.Pointers[0].Phase, Input.Pointers[0].Position));
    }

    [Fact]
    public void FingersKeepTheirOrderAndLeaveAfterTheyAreLifted()
    {
        // The touches stand in the order of their presses, not of their ids.
        Input.PointerDown(new(10, 0), id: 7);
        Input.PointerDown(new(20, 0), id: 3);
        Input.NextFrame();
        Assert.Equal([7, 3], Input.Touches.ToArray().Select(touch => touch.Id));

        // A lifted finger keeps its place for one more frame as Ended; after that finger 3 moves
        // up to index 0.
        Input.PointerUp(new(10, 0), id: 7);
        Input.PointerMove(new(25, 0), id: 3);
        Input.NextFrame();
        Assert.Equal([PointerPhase.Ended, PointerPhase.Moved], Input.Touches.ToArray().Select(touch => touch.Phase));

        Input.NextFrame();
        Assert.Equal((3, PointerPhase.Stationary), (Input.Touches[0].Id, Input.Touches[0].Phase));
    }

    [Fact]
    public void WithoutMultiTouchASecondFingerIsIgnored()
    {
        Input.MultiTouch = false;
        Input.PointerDown(new(10, 0), id: 1);
        Input.PointerDown(new(20, 0), id: 2);
        Input.NextFrame();
        // The release of the ignored finger must not end the press of finger 1.
        Input.PointerUp(new(20, 0), id: 2);
        Input.NextFrame();

        Assert.Equal((1, true), (Input.Touches[0].Id, Input.Touches[0].IsDown));
    }

    [Fact]
    public void AKeyGoesDownOnceAndRepeatsAsKeystrokes()
    {
        Input.KeyDown(Key.Backspace);
        Input.NextFrame();
        Assert.True(Input.WentDown(Key.Backspace));

        // A second down without an up is a repeat: it gives a keystroke but no new WentDown.
        Input.KeyDown(Key.Backspace);
        Input.Type("あ");
        Input.NextFrame();
        Assert.False(Input.WentDown(Key.Backspace));
        Assert.Equal([new(Key.Backspace), new(Key.None, Text: "あ")], Input.Keystrokes.ToArray());

        // An up and a down within one frame count as a new press, and an Escape pressed and let go
        // within it is still seen.
        Input.KeyUp(Key.Backspace);
        Input.KeyDown(Key.Backspace);
        Input.KeyDown(Key.Escape);
        Input.KeyUp(Key.Escape);
        Input.NextFrame();
        Assert.True(Input.BackKey && Input.WentDown(Key.Backspace));
    }

    [Fact]
    public void KeysPressedWhileTheInputMethodWorksStayWithIt()
    {
        Input.Compose("とうか", caret: 3);
        // Enter confirms the composition. It stays swallowed although the composition is over
        // before the frame begins, and just the finished text arrives.
        Input.KeyDown(Key.Enter);
        Input.Compose("");
        Input.Type("灯火");
        Input.NextFrame();

        Assert.Equal([new(Key.None, Text: "灯火")], Input.Keystrokes.ToArray());
        Assert.False(Input.WentDown(Key.Enter));
    }

    [Fact]
    public void LosingTheWindowCancelsPressesAndLetsKeysGo()
    {
        Input.PointerDown(new(10, 10));
        Input.KeyDown(Key.Left);
        Input.NextFrame();
        Input.ReleaseAll();
        Input.NextFrame();

        Assert.Equal(PointerPhase.Cancelled, Input.Touches[0].Phase);
        // There was no KeyUp, so this would be a mere repeat if ReleaseAll had not forgotten the
        // key.
        Input.KeyDown(Key.Left);
        Input.NextFrame();
        Assert.True(Input.WentDown(Key.Left));
    }

    /// <summary>
    /// Begins a frame itself, and needs at least one touch in it.
    /// </summary>
    static (PointerPhase, Vector2) NextPhase()
    {
        Input.NextFrame();
        return (Input.Touches[0].Phase, Input.Touches[0].Position);
    }
}
