/*
 * Presses buttons through simulated pointer input and counts what they call. Place puts a control
 * with an image on the canvas, and Hold plays one whole touch at the middle of the screen: down,
 * wait, move, up. A few tests skip the pointer and call the control directly. The long press and
 * rest tests depend on the frame time that Hold runs, so changing its waits changes their expected
 * counts.
 */
using Tomoshibi.Engine;
using Tomoshibi.Game.Scene;

namespace Tomoshibi.Tests;

/// <summary>Buttons that do more than click, under a real finger.</summary>
public sealed class ButtonTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly UINode _canvas;
    int _calls;

    public ButtonTests()
    {
        Runtime.Start();
        GameParts.Register();
        // Hold only feeds the pointer, so the scene needs an event system to pass the touch on to
        // the button.
        new Node("Events").Add<EventSystem>();
        _canvas = new UINode("Canvas") { Components = { new Canvas() } };
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Theory]
    [InlineData(true, false, 1)]
    [InlineData(true, true, 2)]
    [InlineData(false, false, 4)]
    public void AHeldButtonCallsOnceOrAgainAndAgain(bool oneCallOnly, bool firstToo, int expected)
    {
        var button = Place(new ButtonLongPress { oneCallOnly = oneCallOnly, callEventFirstPress = firstToo });
        button.onLongPress.Add(() => _calls++);
        // The finger is down for 1.1 s, counting the 0.1 s after the move. That gives one call, or
        // two if the press itself also calls, or four when the calls repeat. The second touch
        // lasts 0.2 s, too short for a long press, so only the call of the press itself can be
        // added.
        Hold(1);
        Assert.Equal(expected, _calls);
        Hold(0.1);
        Assert.Equal(firstToo ? expected + 1 : expected, _calls);
    }

    [Fact]
    public void HeldStillItIsALongPressAndMovedSoonItFollows()
    {
        var button = Place(new ButtonDragLongPress());
        var events = new List<string>();
        button.onLongPress.Add(() => events.Add("press"));
        button.onDragStart.Add(() => events.Add("start"));
        button.onDragEnd.Add(() => events.Add("end"));
        // After 0.5 s without moving, the touch is already a long press, so the later move must
        // not drag. In the second touch the move comes after 0.1 s, and the button follows it.
        Hold(0.5, moveTo: new(200, 0));
        Assert.Equal(["press"], events);
        Assert.Equal(Vector2.Zero, button.UINode.AnchoredPosition);

        Hold(0.1, moveTo: new(200, 0));
        Assert.Equal(["press", "start", "end"], events);
        Assert.Equal(200, button.UINode.AnchoredPosition.X, tolerance: 1);
    }

    [Fact]
    public void AButtonRestsAfterAClick()
    {
        var button = Place(new UISA.ButtonSA());
        button.Node.Add(new ButtonCoolTime());
        button.Clicked.Add(() => _calls++);
        // Each round lasts 1 s, so clicks fall at about 0.9, 1.9, 2.9 and 3.9 s and only the first
        // counts. The fifth comes at about 4.2 s, 3.3 s after the first, and counts again, so
        // ignored clicks do not prolong the rest.
        for (var i = 0; i < 4; i++) Hold(0.8);
        Assert.Equal(1, _calls);
        Hold(0.1);
        Assert.Equal(2, _calls);
    }

    [Fact]
    public void AllPicturesOfAButtonTakeItsColour()
    {
        var button = Place(new ButtonMultiImage { Colors = new() { FadeSeconds = 0, Disabled = Color.Black } });
        var sign = new Image();
        button.Node.Children.Add(new UINode("Sign").Add(sign));
        // The sign joins after the button was placed, so the button has to gather its pictures
        // again before its colour changes.
        button.ResetGraphics();
        button.Interactable = false;
        Frames.Run(0.1);
        Assert.Equal(Color.Black, sign.CanvasRenderer.Tint);
    }

    [Theory]
    [InlineData(false, "010", "010")]
    [InlineData(true, "010", "000")]
    public void OfAGroupOfTogglesOneIsOn(bool allowSwitchOff, string afterOne, string afterTwo)
    {
        var group = new Node("Group").Add(new SwitchToggleController { allowSwitchOff = allowSwitchOff });
        var toggles = Enumerable.Range(0, 3).Select(i => Templates.Build(() => new Node
        {
            Components = { new SwitchToggle { switchToggleController = group, isON = i == 0, onTarget = new Node("On") } },
        }).Copy().Get<SwitchToggle>()!).ToArray();

        toggles[1].Switch();
        Assert.Equal(afterOne, Shown());
        // From "100" the first switch gives "010". Switching the same toggle again leaves it on,
        // unless the group allows all to be off.
        toggles[1].Switch();
        Assert.Equal(afterTwo, Shown());

        string Shown() => string.Concat(toggles.Select(toggle => toggle.onTarget!.Active ? '1' : '0'));
    }

    [Fact]
    public void WhoeverTakesOverAButtonLeavesItItsSound()
    {
        var sound = SoundManager.Build().Get<SoundManager>()!;
        TestSounds.Ship("SE_SYS_Tap01", 0.3f);
        TestContent.Publish();
        var button = Theme.Pressable<UISA.ButtonSA>("ButtonPaper");
        _canvas.Children.Add(button.Node);
        // No frames run between the click and the check of IsPlaying, so the sound must be loaded
        // beforehand.
        Frames.Until(() => button.Node.Get<SEAudioClip>()!.Loaded);

        // Set replaces the click handlers, and the sound must survive that.
        button.Clicked.Set(() => _calls++);
        button.Clicked.Invoke();
        Assert.Equal(1, _calls);
        Assert.True(sound.m_SE2DAudioSource.IsPlaying);
    }

    T Place<T>(T control) where T : Component
    {
        _canvas.Children.Add(new UINode("Button") { Components = { new Image(), control } });
        // Lets the canvas lay the button out before a finger looks for it.
        Frames.Run(0.1);
        return control;
    }

    static void Hold(double seconds, Vector2 moveTo = default)
    {
        var middle = new Vector2(640, 360);
        Input.PointerDown(middle);
        Frames.Run(seconds);
        Input.PointerMove(middle + moveTo);
        Frames.Run(0.1);
        Input.PointerUp(middle + moveTo);
        Frames.Run(0.1);
    }
}
