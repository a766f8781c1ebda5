/*
 * Follows the screen fade through simulated time: leaving a page, being interrupted by an error,
 * and coming out of the dark. Camp and Road are both built by Page, a single button that counts
 * its presses, so a tap shows whether the page in front still answers. Tap itself runs 0.2 seconds
 * of frames, which count towards the fade under way.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ScreenFadeTests : IDisposable
{
    readonly TestFolders _folders = new();
    /// <summary>
    /// Both scenes share this count, so it runs on from 1 to 2 across the switch.
    /// </summary>
    int _presses;

    public ScreenFadeTests()
    {
        Runtime.Start();
        GameParts.Register();
        Scenes.Register("Camp", Page);
        Scenes.Register("Road", Page);
        Scenes.Load("Camp");
        Frames.Run(0.1);
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void APageThatIsBeingLeftAnswersNoTapThoughTheInputIsGivenBackMeanwhile()
    {
        Tap();
        Assert.Equal(1, _presses);

        // As after a server's answer: the input is locked still, and free again before the page has gone.
        EventSystemController.Lock(EventSystemController.ControlLevel.Default);
        ScreenFade.Instance!.SwitchScene("Road", userBar: false, useFadeMark: false);
        Frames.Run(0.1);
        EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
        Tap();
        // About 0.3 seconds after the switch began Camp is still active, and the second tap has
        // not been counted although the input is unlocked.
        Assert.Equal(("Camp", 1), (Scenes.Active.Name, _presses));

        Frames.Run(0.6);
        Tap();
        Assert.Equal(("Road", 2), (Scenes.Active.Name, _presses));
    }

    [Fact]
    public void AnErrorThatEndsTheSessionWhileAPageDarkensLeadsBackToTheStart()
    {
        // A plain page takes the place of the real splash, so the way back ends there.
        Scenes.Register(SplashController.SceneName, Page);
        ScreenFade.Instance!.SwitchScene("Road", userBar: false, useFadeMark: false);
        Frames.Run(0.2);
        ErrorBackToTitleManager.Instance.ErrorBackToTitle();
        Frames.Run(2);
        Assert.Equal(SplashController.SceneName, Scenes.Active.Name);
    }

    [Fact]
    public void ASceneComesOutOfTheDarkWhenItIsReady()
    {
        var isReady = false;
        ScreenFade.Instance!.FadeIn(() => isReady);
        Frames.Run(0.8);
        var cover = ScreenFade.Instance.Node.Get<ScreenFadeBlur>()!;
        // The cover is still fully opaque after 0.8 seconds because the condition has not been
        // met.
        Assert.Equal((true, 1), (cover.Enabled, cover.m_BlurC.A));

        isReady = true;
        Frames.Run(0.3);
        // Halfway through, the alpha is between its ends; 0.4 seconds later the cover must be off.
        Assert.InRange(cover.m_BlurC.A, 0.2f, 0.8f);
        Frames.Run(0.4);
        Assert.False(cover.Enabled || ScreenFade.Instance.IsWorking);
    }

    [Fact]
    public void NobodyIsLeftInTheDarkBeforeASceneThatIsNeverReady()
    {
        ScreenFade.Instance!.FadeIn(static () => false);
        // The condition stays false, so the fade can end within these two seconds only if the wait
        // has a limit.
        Frames.Run(2);
        Assert.False(ScreenFade.Instance.IsWorking);
    }

    IEnumerable<Node> Page()
    {
        var button = new Button();
        button.Clicked.Add(() => _presses++);
        return SceneFrame.Around(new CanvasGroup(), new UINode("Button").Add(new Image()).Node.Add(button));
    }

    static void Tap()
    {
        Input.PointerDown(new(Screen.Width / 2, Screen.Height / 2));
        Frames.Run(0.1);
        Input.PointerUp(new(Screen.Width / 2, Screen.Height / 2));
        Frames.Run(0.1);
    }
}
