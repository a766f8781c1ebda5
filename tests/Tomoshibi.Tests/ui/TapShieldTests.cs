/*
 * Checks that a quick second tap does not reach what the first one has brought up or uncovered.
 * BuildPage lays a button over the whole page, finds where the dialog's own button will appear,
 * and returns that place, so that one spot hits the page while nothing is open and the dialog's
 * button otherwise. Tap and TapTwice then send pointer events there with fixed pauses, and
 * _pressed counts what reached the page.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The whole page is one button, which opens a dialog. Tapped is where that has its own button.</summary>
public sealed class TapShieldTests : IDisposable
{
    /// <summary>
    /// Run once by BuildPage to find the button and again by taps on the page. The balloon looks up
    /// the page's collider, so the page has to exist first.
    /// </summary>
    static readonly Dictionary<string, Action> s_dialogs = new()
    {
        ["one of a kind"] = static () => ConfirmDialog.Open("確認", "", null),
        ["simple"] = static () => GeneralPurposeList.Open("ならべかえ", ["レベル"], 0, new Node("Owner"), ""),
        ["without motion"] = static () => UrlManager.OpenWebViewDialog("お知らせ", null),
        ["balloon"] = static () => SimpleGuideDialog.OpenTapPosition("灯石", "", Node.FindComponent<ButtonInvisibleCollider>()!.UINode),
    };

    readonly TestFolders _folders = new();
    int _pressed;

    public TapShieldTests()
    {
        Runtime.Start();
        GameParts.Register();
        EventSystemController.Init();
        new Node("Events").Add<EventSystem>();
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// Goes by the back key handler, which the loop in BuildPage also uses to close what is open.
    /// </summary>
    static bool IsOpen => Node.FindComponent<BackKeyButton>() is not null;

    [Theory]
    [InlineData("one of a kind", 1)]
    [InlineData("simple", 1)]
    [InlineData("simple", 0)] // as in a paused battle
    [InlineData("without motion", 1)]
    [InlineData("balloon", 1)]
    public void TheSecondOfTwoTapsIsMeantNeitherForWhatHasComeNorForWhatWasUncovered(string kind, float timeScale)
    {
        Time.Scale = timeScale;
        var place = BuildPage(s_dialogs[kind]);
        // The first tap opens the dialog, the second lands on its button and must not close it. In
        // the next pair the first closes it and the second must not press the page. With a time
        // scale of 0 this holds only if the wait does not follow game time.
        TapTwice(place);
        Assert.Equal((1, true), (_pressed, IsOpen));
        TapTwice(place);
        Assert.Equal((1, false), (_pressed, IsOpen));
        Tap(place);
        Assert.Equal(2, _pressed);
    }

    [Theory]
    [InlineData("one of a kind")]
    [InlineData("simple")]
    [InlineData("without motion")]
    [InlineData("balloon")]
    public void ATapEveryHalfSecondCountsAlsoWhenTheDialogTookAMomentToBuild(string kind)
    {
        var place = BuildPage(s_dialogs[kind]);
        for (var i = 0; i < 5; i++)
        {
            Tap(place);
            // A single long frame, as when building the dialog holds the game up. With the 0.1 of
            // Tap and the 0.2 below, taps come 0.45 seconds apart.
            Runtime.Step(0.15);
            Frames.Run(0.2);
        }

        // Taps 1, 3 and 5 press the page, 2 and 4 close the dialog.
        Assert.Equal(3, _pressed);
    }

    [Fact]
    public void TheSecondTapOnAQuestionsButtonDoesNotAnswerTheNextQuestion()
    {
        var answers = new List<string>();
        var place = BuildPage(() => ConfirmDialog.OpenReply("一", "", _ =>
        {
            answers.Add("一");
            ConfirmDialog.OpenReply("二", "", _ => answers.Add("二"));
        }), "はい");
        // BuildPage has already opened and closed the questions once, which may have left answers.
        answers.Clear();
        Tap(place);
        Frames.Run(1);
        // The first tap answers 一, which brings up 二 with its button in the same place; the second
        // tap must leave that one alone.
        TapTwice(place);
        Assert.Equal(["一"], answers);
        TapTwice(place);
        Assert.Equal(["一", "二"], answers);
    }

    [Fact]
    public void TapsCountAgainAlsoAfterADialogThatWasClosedOnItsWayInAndOpenedOnItsWayOut()
    {
        var place = BuildPage(static () => ConfirmDialog.Open("一", "", static () => ConfirmDialog.Open("二", "", null)));
        Tap(place);
        // Closes it shortly after the tap, while it is still coming in. Its callback opens 二 from
        // the same dialog as that goes out, and whatever holds taps back must still end.
        ConfirmDialog.Registered!.OnButton_Close();
        Frames.Run(1);
        Assert.True(IsOpen);
        Tap(place);
        Frames.Run(1);
        Assert.False(IsOpen);
        Tap(place);
        Assert.Equal(2, _pressed);
    }

    [Fact]
    public void ATapTakesNothingBackThatTheOneBeforeItHasSwitchedOn()
    {
        var (box, battle, setting) = (Theme.CheckBox("同意する", 200), new SwitchUI(), false);
        var canvas = new UINode("Canvas").Add(new Canvas());
        Check(box, () => box.IsOn);
        Check(new UINode("オート").Add(battle).With(Theme.TapArea(battle.Switch, new UINode("Look")).Filling()), () => battle.IsON);
        Check(OptionSwitch.Build(() => setting, isOn => setting = isOn), () => setting);

        void Check(Component control, Func<bool> isOn)
        {
            // Each control fills the canvas above the one before, so the middle of the screen hits
            // the newest.
            canvas.With(control.Filling());
            var place = new Vector2(Screen.Width, Screen.Height) / 2;
            TapTwice(place);
            // Had the second tap counted, the control would be off again. The single tap after the
            // pause shows that it can still be switched off.
            Assert.True(isOn());
            Tap(place);
            Assert.False(isOn());
        }
    }

    /// <returns>Where the dialog has that button.</returns>
    Vector2 BuildPage(Action open, string label = "閉じる")
    {
        var page = new UINode("Page").Add(new ButtonInvisibleCollider()).Filling();
        page.Node.Add(new Button()).Clicked.Add(() =>
        {
            _pressed++;
            open();
        });
        new UINode("Canvas").Add(new Canvas()).With(page);
        // Opened directly and not through the page, so _pressed stays 0. The second that follows
        // lets the dialog reach its final place before the button is measured.
        open();
        Frames.Run(1);
        // A dialog without a visible button of that label gives the middle of the page.
        var button = (Node.FindComponents<Button>().Find(button => button.Name == label && button.Node.ActiveInHierarchy) ?? (Component)page).UINode;
        var place = button.GetInParents<Canvas>()!.WorldToScreen(button.ToWorld(new(button.Rect.Center, 0)));
        // Closing one dialog may open the next, so this goes on until none is left.
        while (Node.FindComponent<BackKeyButton>() is { } back)
        {
            back.ClickEvent();
            Frames.Run(1);
        }

        return place;
    }

    static void TapTwice(Vector2 place)
    {
        Tap(place);
        // The second press comes 0.25 seconds after the first: 0.05 held, 0.05 after letting go,
        // and this pause. The full second at the end lets motions finish and taps count again.
        Frames.Run(0.15);
        Tap(place);
        Frames.Run(1);
    }

    static void Tap(Vector2 place)
    {
        Input.PointerDown(place);
        Frames.Run(0.05);
        Input.PointerUp(place);
        Frames.Run(0.05);
    }
}
