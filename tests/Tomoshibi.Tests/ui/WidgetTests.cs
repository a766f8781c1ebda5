/*
 * Checks small interface helpers: button sounds, timed showing and hiding, hiding after an
 * animation, and pinch zoom. Each test builds its nodes, advances engine time with Frames.Run or
 * Frames.Until, and then reads the state. The constructor starts the runtime before it registers
 * the game parts and creates the canvas; Dispose stops the runtime before it releases the test
 * folders. Sound tests ship their clip first, then publish the content, and only then create the
 * button that loads it.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The small helpers of templates.</summary>
public sealed class WidgetTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly UINode _canvas;

    public WidgetTests()
    {
        Runtime.Start();
        GameParts.Register();
        _canvas = new UINode("Canvas") { Components = { new Canvas() } };
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void AButtonIsHeardAlsoWhenItHidesItself()
    {
        var sound = SoundManager.Build().Get<SoundManager>()!;
        TestSounds.Ship("SE_SYS_Decide01", 0.3f);
        TestContent.Publish();
        var page = new Page();
        var button = Theme.Button("はい", page.Leave);
        _canvas.Children.Add(new UINode("Page").Add(page).With(button));
        // Clicking before the clip has loaded would leave nothing to play, so the test waits for
        // it.
        Frames.Until(() => button.Node.Get<SEAudioClip>()!.Loaded);

        button.Clicked.Invoke();
        Assert.True(sound.m_SE2DAudioSource.IsPlaying);
        // The second lets the first sound run out; otherwise the last assertion could hear it
        // still playing. The page is then shown again, because the click had hidden it together
        // with its button.
        Frames.Run(1);
        page.Node.Active = true;
        button.Node.Get<UIButtonSEAudio>()!.Enabled = false;
        button.Clicked.Invoke();
        Assert.False(sound.m_SE2DAudioSource.IsPlaying);
    }

    [Fact]
    public void AButtonIsHeardAlsoWhenItsWindowIsGoneAtOnce()
    {
        var sound = SoundManager.Build().Get<SoundManager>()!;
        TestSounds.Ship("SE_SYS_Cancel01", 0.3f);
        TestContent.Publish();
        UrlManager.OpenWebViewDialog("お知らせ", null);
        // Single also requires that exactly one button of this name exists, and throws otherwise.
        var button = Node.FindComponents<Button>().Single(static button => button.Name == "閉じる");
        Frames.Until(() => button.Node.Get<SEAudioClip>()!.Loaded);

        button.Clicked.Invoke();
        // The window may go within these frames, yet the sound must go on, since it plays from the
        // manager's source and not from the window.
        Frames.Run(0.1);
        Assert.True(sound.m_SE2DAudioSource.IsPlaying);
    }

    [Fact]
    public void TimesBeginAnewWithEachShowing()
    {
        var hint = new Node("Hint");
        var lamp = new Node("Lamp")
        {
            Components = { new DisableAtTime { disableTime = 1 }, new EnableTargetAtTime { enableTime = 0.5f, target = hint } },
        };
        hint.Active = false;
        // Hiding the lamp after 0.4 s must discard that time. At the first check 0.8 s have passed
        // in all, but only 0.4 s since the new showing, short of the hint's 0.5 s. At 0.8 s the
        // hint is on, and at 1.2 s the lamp has passed its limit of 1 s.
        Frames.Run(0.4);
        lamp.Active = false;
        lamp.Active = true;
        Frames.Run(0.4);
        Assert.False(hint.Active);
        Frames.Run(0.4);
        Assert.True(hint.Active);
        Assert.True(lamp.Active);
        Frames.Run(0.4);
        Assert.False(lamp.Active);
    }

    [Fact]
    public void AnObjectLeavesWithItsAnimation()
    {
        var shown = new Node("Mark")
        {
            Components = { new TweenScale { Duration = 0.5f, PlaysWhenShown = true }, new DisableOnAnimationEnd() },
        };
        // Without an animation there is no end to wait for, so this node must stay active.
        var still = new Node("Still") { Components = { new DisableOnAnimationEnd() } };
        var told = 0;
        shown.Get<DisableOnAnimationEnd>()!.Disabled.Add(() => told++);
        // The tween lasts 0.5 s: at 0.4 s the node must still be there, at 0.7 s it must be gone
        // and have told so once.
        Frames.Run(0.4);
        Assert.True(shown.Active);
        Frames.Run(0.3);
        Assert.Equal((false, true, 1), (shown.Active, still.Active, told));
    }

    [Fact]
    public void TwoFingersZoomAndTheGridComesToRestInItsRange()
    {
        var grid = new GridLayout { CellSize = new(100) };
        var pinch = new PinchInPinchOut
        {
            content = grid,
            wrapper = new Node(),
            RangeScale = new() { min = 0.5f, max = 2 },
            RangeLimitedScale = new() { min = 0.8f, max = 1.5f },
        };
        _canvas.Children.Add(new UINode("Grid") { Components = { grid, pinch } });
        Frames.Run(0.1);

        // Two fingers on one point are no measure yet.
        Touch(600, 600);
        Assert.Equal(new Vector2(100), grid.CellSize);
        // A distance of 100 becomes the measure for scale 1. Spreading to 190 gives 190 / 100 =
        // 1.9, and cells of 190.
        Touch(600, 700);
        Touch(600, 790);
        Assert.Equal(1.9f, pinch.scale, 0.001f);
        Assert.Equal(new Vector2(190), grid.CellSize, (expected, actual) => Vector2.Distance(expected, actual) < 0.1f);
        // A distance of 600 would give 6, but RangeScale holds it at 2 while the fingers are down.
        Touch(600, 1200);
        Assert.Equal(2, pinch.scale);

        // Lifting one finger ends the pinch, and the scale settles from 2 to 1.5, the upper end of
        // the narrower RangeLimitedScale.
        Input.PointerUp(new(1200, 300), 2);
        Frames.Run(1);
        Assert.Equal((1.5f, 1.5f), (pinch.scale, pinch.wrapper.LocalScale.X));

        // The first call puts both fingers down; later calls move only the second, so the first
        // argument then has no effect.
        void Touch(float first, float second)
        {
            if (Input.Touches.Length == 0)
            {
                Input.PointerDown(new(first, 300), 1);
                Input.PointerDown(new(second, 300), 2);
            }
            else
            {
                Input.PointerMove(new(second, 300), 2);
            }

            Frames.Run(0.05);
        }
    }

    sealed class Page : Component
    {
        public void Leave() => Node.Active = false;
    }
}
