/*
 * Opens the game's dialogs, guides, notifications and switches on a bare runtime and drives them
 * by calling their button handlers. Frames moves time on in fixed steps, 0.05 s unless told
 * otherwise, and the waits are chosen around the opening, closing and showing times. Answers
 * arrive either in _answers through a callback or in an Owner component, whose handlers the
 * dialogs call by name. Registered or Instance gives the dialog that is open at the moment.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class DialogTests : IDisposable
{
    readonly List<string> _answers = [];

    public DialogTests()
    {
        Runtime.Start();
        GameParts.Register();
        EventSystemController.Init();
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void AQuestionIsAnsweredOnceAndLeavesAfterItsTween()
    {
        ConfirmDialog.OpenReply("確認", "進みますか？", yes => _answers.Add(yes ? "yes" : "no"));
        Frames(2);
        var dialog = ConfirmDialog.Registered!;
        dialog.OnButton_Yes();
        // The dialog is still there while it shrinks, so a second button can be pressed; only the
        // first answer may count. One second later it is no longer registered.
        dialog.OnButton_No();
        Assert.Equal(["yes"], _answers);

        Frames(20);
        Assert.Null(ConfirmDialog.Registered);
    }

    [Fact]
    public void ASecondNoticeTakesTheDialogOver()
    {
        ConfirmDialog.OpenReply("一", "一つ目", _ => _answers.Add("first"));
        Frames(2);
        ConfirmDialog.Open("二", "二つ目", () => _answers.Add("second"));
        Frames(2);
        var dialog = ConfirmDialog.Registered!;
        // The open dialog is filled anew instead of a second one being made, and its switch
        // changes from the question's buttons to the notice's. The first question is dropped
        // without an answer.
        Assert.Equal(("二", "二つ目", true), (dialog._DialogTitle!.Value, dialog._DialogText!.Value, dialog._SwitchUI!.IsON));

        dialog.OnButton_Close();
        Assert.Equal(["second"], _answers);
    }

    [Fact]
    public void ADialogThatIsOpenedAgainWhileItClosesGrowsAndShrinksLikeANewOne()
    {
        // The answer itself opens the next notice, so the dialog is taken over at the moment it
        // starts to close.
        ConfirmDialog.OpenReply("一", "一つ目", _ => ConfirmDialog.Open("二", "二つ目", null));
        Frames(3);
        var dialog = ConfirmDialog.Registered!;
        dialog.OnButton_No();
        Frames(30);
        // After 1.5 s it must stand at full size, neither shrunk nor gone through the closing that
        // was interrupted.
        Assert.Equal(1, dialog.tweenScale!.Node.LocalScale.X);

        dialog.OnButton_Close();
        Frames(5);
        // A quarter of a second into closing, the scale lies between the smallest paper and 0.8,
        // which shows that the shrinking tween really runs again.
        Assert.InRange(dialog.tweenScale.Node.LocalScale.X, PaperFade.SmallestPaper, 0.8f);
    }

    [Fact]
    public void ThePlateHasRoomForAChaptersName()
    {
        ConfirmDialog.Open("第一章　消えない種火　1話　あらすじ", "", null);
        Frames(2);
        var title = ConfirmDialog.Registered!._DialogTitle!;
        // The lower bound makes sure that a long text was measured at all, and the upper one that
        // it fits the width of its node.
        Assert.InRange(title.NaturalSize.X, 400, title.UINode.Size.X);
    }

    [Fact]
    public void OnlyANoticeWithATitleHasAPlate()
    {
        ConfirmDialog.Open("", "一つ目", null);
        Frames(2);
        var plate = ConfirmDialog.Registered!._DialogTitle!.Node.Parent!;
        Assert.False(plate.Active);

        ConfirmDialog.Open("二", "二つ目", null);
        // No frames run in between, so Open itself must bring the plate back.
        Assert.True(plate.Active);
    }

    [Fact]
    public void AnErrorRaisedWhileTheLastOneClosesIsShown()
    {
        // The second error is raised from within the closing callback of the first, and must not
        // be swept away when that closing ends.
        ErrorDialog.Open("失敗", "一つ目", () => ErrorDialog.Open("失敗", "二つ目", () => _answers.Add("second")));
        Frames(2);
        ErrorDialog.Registered!.OnButtonClose();
        Frames(30);

        Assert.Equal("二つ目", ShownError.Message);
        ShownError.Answer(true);
        Assert.Equal(["second"], _answers);
    }

    [Fact]
    public void ClosingAnErrorCallsItsOwnerByName()
    {
        var owner = new Node("Owner").Add<Owner>();
        ErrorDialog.Open("失敗", "失敗しました", owner.Node, "OnClosedError");
        Frames(2);
        ErrorDialog.Registered!.OnButtonClose();
        // The dialog stays registered while it closes, so the second press reaches it too, and the
        // owner must still be called only once.
        ErrorDialog.Registered!.OnButtonClose();
        Assert.Equal(1, owner.Calls);
    }

    [Fact]
    public void AnErrorThatTheOwnerOfTheLastOneRaisesIsShown()
    {
        var owner = new Node("Owner").Add<Owner>();
        ErrorDialog.Open("失敗", "一つ目", owner.Node, "OnClosedErrorWithAnother");
        Frames(2);
        // Here the next error comes from a handler called by name, a different way than the
        // callback, and it has to outlive the closing just the same.
        ErrorDialog.Registered!.OnButtonClose();
        Frames(30);
        Assert.Equal("二つ目", ShownError.Message);
    }

    [Fact]
    public void OneOfManyTextsIsPicked()
    {
        var owner = new Node("Owner").Add<Owner>();
        var dialog = PrefabController.OpenResoucesPrefab(GeneralPurposeList.PrefabName, PrefabController.DirType.Dialog, true)!
            .Get<GeneralPurposeList>()!;
        dialog.SetItemDataList("ならべかえ", ["レベル", "レア度", "属性", "名前"]);
        dialog.SetCallBack(owner.Node, "OnChosen", "");
        Frames(10);

        var items = Node.FindComponents<GeneralPurposeListItem>();
        Assert.Equal(["レベル", "レア度", "属性", "名前"], items.Select(item => item._Text.Value));
        // The owner gets the index of the picked text, counted from 0. The second pick comes
        // before the dialog has gone and is ignored.
        items[2].OnButton();
        items[3].OnButton();
        Assert.Equal([2], owner.Chosen);
        Frames(10);
        Assert.False(dialog.Alive());
    }

    /// <summary>
    /// The left edge stands 50 to the right of the target: -500 gives -450 and 0 gives 50. For 600
    /// that would be 650, too far out, so the window is held at 224. A target at height 340 would
    /// push the window over the top, so its upper edge is held at 344, while otherwise its middle
    /// is level with the target.
    /// </summary>
    [Theory]
    [InlineData(-500, 0, -450, 0)]
    [InlineData(600, 0, 224, 0)]
    [InlineData(0, 340, 50, 1)]
    public void AGuideStandsRightOfWhatItExplainsAndStaysOnTheScreen(float x, float y, float left, int isBelowTheTop)
    {
        new Node("Events").Add<EventSystem>();
        var target = new UINode("Target");
        target.SetParent(new UINode("Canvas") { Components = { new Canvas() } });
        target.AnchoredPosition = new(x, y);
        SimpleGuideDialog.OpenTapPosition("ひとつ目", "", target);
        // The second guide replaces the first, so only one is left to find below.
        SimpleGuideDialog.OpenTapPosition("灯石", "旅に誘うときに使います。", target);
        Frames(1);

        var window = SimpleGuideDialog.Instance!._ParentWindow;
        Assert.Equal(left, window.AnchoredPosition.X - window.Size.X / 2, 0.1f);
        Assert.Equal(isBelowTheTop == 1 ? 344 - window.Size.Y / 2 : 0, window.AnchoredPosition.Y, 0.1f);
        Assert.Single(Node.FindComponents<SimpleGuideDialog>());

        Frames(30);
        // A touch away from the window closes the guide, once it has stood for a while.
        Input.PointerDown(new(100, 100));
        Frames(1);
        Assert.Null(SimpleGuideDialog.Instance);
    }

    [Fact]
    public void AGuideLeavesWithThePageThatItExplains()
    {
        var page = new UINode("Page") { Components = { new Canvas() }, Children = { new UINode("Target") } };
        SimpleGuideDialog.OpenTapPosition("灯石", "", (UINode)page.Children[0]);
        Frames(1);
        Assert.NotNull(SimpleGuideDialog.Instance);
        // The guide is not part of the page, so it has to notice by itself, within a frame, that
        // its target is gone.
        page.Destroy();
        Frames(1);
        Assert.Null(SimpleGuideDialog.Instance);
    }

    [Fact]
    public void AHigherLevelBorrowsTheInputSwitchAndGivesItBackAsTheLowerWantsIt()
    {
        // Default locks, then Network unlocks over it, so input works. Releasing Network brings
        // back what Default last asked for, which is the lock.
        EventSystemController.Lock(EventSystemController.ControlLevel.Default);
        EventSystemController.Unlock(EventSystemController.ControlLevel.Network);
        Assert.False(EventSystemController.IsLocked());
        EventSystemController.ReleaseControlLevel(EventSystemController.ControlLevel.Network);
        Assert.True(EventSystemController.IsLocked());

        // A lock that ends while the question stands must not leave the game dead to input.
        EventSystemController.Unlock(EventSystemController.ControlLevel.Network);
        // Default's wish is kept while Network still rules, and it takes effect when Network lets
        // go.
        EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
        EventSystemController.ReleaseControlLevel(EventSystemController.ControlLevel.Network);
        Assert.False(EventSystemController.IsLocked());
    }

    [Fact]
    public void NotificationsComeOneAfterAnother()
    {
        NotificationMessage.Open("一つ目");
        NotificationMessage.Open("二つ目");
        var strip = Node.FindComponent<NotificationMessage>()!;
        Assert.Equal("一つ目", strip._Message!.Value);
        // A notice shows at once when none is up, and its turn is over within 2.4 s. After 4.8 s
        // both have been shown and the strip switches itself off.
        Frames(24, 0.1);
        Assert.Equal("二つ目", strip._Message.Value);
        Frames(24, 0.1);
        Assert.False(strip.Node.Active);
    }

    [Fact]
    public void NotificationsEndWithTheSession()
    {
        NotificationMessage.Open("一つ目");
        NotificationMessage.Open("二つ目");
        // Ending the session drops the waiting notice along with the visible one; otherwise the
        // second would show up next.
        SplashController.EndSession();
        Frames(2, 0.1);
        // The strip is only switched off, not destroyed, so an ordinary search would not find it.
        // The next notice uses it again.
        Assert.False(Node.FindComponent<NotificationMessage>(includeInactive: true)!.Node.Active);

        NotificationMessage.Open("三つ目");
        Assert.Equal("三つ目", Node.FindComponent<NotificationMessage>()!._Message!.Value);
    }

    [Fact]
    public void NotificationsWaitUntilTheMenuIsSeen()
    {
        var cover = new UINode("Cover").Add<Image>();
        var mask = cover.Node.Add(new ScreenMask { _BackScreen = cover });
        mask.StartMask();
        NotificationMessage.Open("おかえりなさい");
        var strip = Node.FindComponent<NotificationMessage>()!;
        // Without the mask 3 s would be enough for the notice to come and go, so a strip that is
        // still active has been waiting.
        Frames(30, 0.1);
        Assert.True(strip.Node.Active);

        mask.FadeIn(null);
        Frames(10, 0.1);
        Assert.Equal(strip._TweenPosition!.To.Y, strip._TweenPosition.UINode.AnchoredPosition.Y);
    }

    [Fact]
    public void NewsWaitsForTheEndOfACeremony()
    {
        var evolution = Ceremony.CreateNode();
        var isTold = false;
        NotificationMessage.Open("任務を達成しました！");
        Ceremony.WhenOver(() => isTold = true);
        Frames(30, 0.1);
        var strip = Node.FindComponent<NotificationMessage>()!._TweenPosition!;
        // Both must be false: the callback has not run and the strip has not reached its place.
        Assert.False(isTold || strip.UINode.AnchoredPosition.Y == strip.To.Y);

        // Destroying the node is what ends the ceremony, and it releases the callback and the
        // notice alike.
        evolution.Destroy();
        Frames(10, 0.1);
        Assert.True(isTold && strip.UINode.AnchoredPosition.Y == strip.To.Y);
    }

    [Fact]
    public void NotificationsKeepClearOfTheTitleOfAnOpenDialog()
    {
        NotificationMessage.Open("一つ目");
        NotificationMessage.Open("二つ目");
        ConfirmDialog.Open("確認", "読んでください", null);
        Frames(2, 0.1);
        var strip = Node.FindComponent<NotificationMessage>()!._TweenPosition!.UINode;
        // The pivot tells where the strip stands: at the bottom while a dialog is open, otherwise
        // at the top.
        Assert.Equal(Point.Bottom, strip.Pivot);

        Frames(20, 0.1);
        ConfirmDialog.Registered!.OnButton_Close();
        // This is 2.5 s after the start, when the second notice is showing, and with the dialog
        // closed it goes back to the top.
        Frames(3, 0.1);
        Assert.Equal(Point.Top, strip.Pivot);
    }

    [Fact]
    public void SwitchesThatExcludeEachOtherKeepOneOn()
    {
        var row = new Node("Row");
        var switches = Enumerable.Range(0, 2).Select(index => MakeSwitch(row, isOn: index == 0)).ToArray();
        Frames(1);
        // Each look has its own button, so a switch is turned on through its off look. That turns
        // the other switch in the row off.
        switches[1]._OffTarget!.Get<SwitchUIButton>()!.Clicked.Invoke();
        Frames(1);
        Assert.Equal([false, true], switches.Select(item => item._OnTarget!.Active));

        // Pressing the one that is on would leave none on, which _InvalidAllOff forbids.
        switches[1]._OnTarget!.Get<SwitchUIButton>()!.Clicked.Invoke();
        Assert.True(switches[1].IsON);
    }

    static SwitchUI MakeSwitch(Node parent, bool isOn)
    {
        UINode[] looks = [new("On"), new("Off")];
        var item = new UINode("Switch");
        foreach (var look in looks)
        {
            look.SetParent(item);
            look.Add(new SwitchUIButton());
        }

        // The switch is hung in the row before SwitchUI is added, so the component comes to a
        // finished tree with its neighbours.
        item.SetParent(parent);
        return item.Add(new SwitchUI
        {
            _OnTarget = looks[0],
            _OffTarget = looks[1],
            _ChooseOnlyOne = true,
            _InvalidAllOff = true,
            _OnStart = isOn,
        });
    }

    static void Frames(int count, double seconds = 0.05)
    {
        for (var i = 0; i < count; i++) Runtime.Step(seconds);
    }

    /// <summary>
    /// Receives the calls that dialogs make by method name; the names given in the tests must match
    /// these handlers.
    /// </summary>
    sealed class Owner : Component
    {
        public int Calls { get; private set; }

        public List<int> Chosen { get; } = [];

        [Handler]
        void OnClosedError() => Calls++;

        [Handler]
        void OnClosedErrorWithAnother() => ErrorDialog.Open("失敗", "二つ目", null);

        [Handler]
        void OnChosen(int index) => Chosen.Add(index);
    }
}
