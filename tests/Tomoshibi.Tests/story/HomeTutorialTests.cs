/*
 * Runs short tutorial scripts against a server double and checks progress, input locks, messages
 * and the requests sent. TestTutorial.Begin takes a script as pairs of command and argument; the
 * controller works through it over the frames until a step has to wait, and the test then does
 * what that step waits for. Progress grows by 10 with each step, so a script's fifth step shows as
 * 50. The server's reply can be changed before Begin, and the player set up in the constructor
 * decides whether a tutorial runs at all.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class HomeTutorialTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public HomeTutorialTests()
    {
        TestRules.Set(new(), new() { users = new() { id = 7, name = "灯" } });
        // Result 0 is the plain yes that the tests get unless they put in another answer.
        _server.Answer = _ => _server.Session("""{"res":0}""");
    }

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void AScriptRunsStepByStepAndEndsWithTheServersYes()
    {
        var hasEnded = 0;
        HomeTutorialController.InitUser();
        HomeTutorialController.AddEndAction(() => hasEnded++);
        TestTutorial.Begin(
            (TutorialCommandType.SetProgress, "30"),
            (TutorialCommandType.SendProgress, ""),
            (TutorialCommandType.WaitGachaResult, ""),
            (TutorialCommandType.EndTutorial, ""),
            (TutorialCommandType.WaitGachaResult, ""));
        Frames.Until(() => HomeTutorialController.Instance!.TutorialProgress == 30);
        Frames.Until(EventSystemController.IsLocked); // the request's own lock may end in this very frame
        Assert.False(HomeTutorialController.Instance!._DebugSprite.Active); // only testers see why nothing answers
        // Requests[^1] is the latest request; it carries the 30 that SetProgress was given and
        // says that the tutorial isn't finished.
        Assert.EndsWith("""{"tutorial":{"is_finish":0,"progress":30},"last_activity":1}""", _server.Requests[^1].Body);

        // This flag lets the script out of WaitGachaResult and on to EndTutorial. The controller
        // is gone afterwards, although one more step stands in the script.
        HomeTutorialController.Instance!.PostFinished_GachaReDraw = true;
        Frames.Until(() => HomeTutorialController.Instance is null);
        Assert.Contains("\"is_finish\":1", _server.Requests[^1].Body);
        Frames.Until(() => !EventSystemController.IsLocked());
        // The end action must have run exactly once, and the player counts as through only after
        // the server's reply.
        Assert.Equal((1, 1), (hasEnded, Player.GetUser()!.is_tutorial_end));
    }

    [Fact]
    public void AFailureAtTheEndLeadsToTheTitleInsteadOfWaitingForEver()
    {
        // Set before Begin, because the script's only step already sends the request that is to
        // fail.
        _server.Answer = _ => _server.Session("""{"res":101}""");
        TestTutorial.Begin((TutorialCommandType.EndTutorial, ""));
        Frames.Until(() => ErrorDialog.Registered is not null);
        Assert.EndsWith("タイトルへ戻ります。", ErrorDialog.Registered!._DialogText!.Value);
        Assert.Equal(0, Player.GetUser()!.is_tutorial_end);
        // The lock has to go even after a failure, or the dialog could not be answered.
        Frames.Until(() => !EventSystemController.IsLocked());
    }

    [Fact]
    public void AMessageIsPutTogetherAndWaitsForItsReader()
    {
        // The first step waits for a message that was never opened and must not stop the script.
        // The empty image makes the text appear in the field for messages without a picture.
        var tutorial = TestTutorial.Begin(
            (TutorialCommandType.WaitMessageFinish, ""), // of an older script
            (TutorialCommandType.StartMessage, "灯"),
            (TutorialCommandType.AddMessageImage, ""),
            (TutorialCommandType.AddMessageText, "夜道です。"),
            (TutorialCommandType.WaitMessageFinish, ""),
            (TutorialCommandType.AddMessageText, "朝です。"),
            (TutorialCommandType.WaitMessageFinish, ""));
        Frames.Until(() => Node.FindComponent<TutorialMessageDialog>() is not null);
        Frames.Run(2);
        // 50 is the fifth step, where the script waits. Input is free in the meantime, as the
        // reader has to close the message.
        Assert.Equal((50, false), (tutorial.TutorialProgress, EventSystemController.IsLocked()));
        var dialog = Node.FindComponent<TutorialMessageDialog>()!;
        Assert.Equal(("灯", "夜道です。"), (dialog._Title.Value, dialog._MessageTextNoImage.Value));

        dialog.OnClickClose();
        Frames.Until(() => tutorial.TutorialProgress == 60);
        // Once the message is closed the sixth step runs, and input is locked again until the next
        // message is there.
        Assert.True(EventSystemController.IsLocked());
        Frames.Until(() => Node.FindComponent<TutorialMessageDialog>() is not null);
        // No StartMessage came before the second text, so the first title must not linger.
        Assert.Equal(("", "朝です。"), (Node.FindComponent<TutorialMessageDialog>()!._Title.Value, Node.FindComponent<TutorialMessageDialog>()!._MessageTextNoImage.Value));
    }

    [Fact]
    public void OnlyTheButtonThatTheStepNamesAnswers()
    {
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        var pressed = "";
        var (right, wrong) = (Button("right", 5), Button("wrong", 6));
        // Opened before the script starts, so its buttons are already there when the restriction
        // is applied.
        ConfirmDialog.Open("確認", "何も減っていません。", null);
        var tutorial = TestTutorial.Begin(
            (TutorialCommandType.RestrictInput, "5"),
            (TutorialCommandType.WaitButton, ""),
            (TutorialCommandType.WaitGachaResult, ""));
        Frames.Run(2);
        Assert.Equal((true, false, true), (tutorial._RestrictCanvas.Active, right.ClickIgnore, wrong.ClickIgnore));
        // The opening in the restricting canvas takes over the size and the position that Button
        // gave to the right button.
        Assert.Equal((new Vector2(200, 60), new Vector2(100, 50)), (tutorial._RestrictC.Size, tutorial._RestrictC.AnchoredPosition));
        // A notice must stay closable, or the player could never reach the right button.
        Assert.DoesNotContain(ConfirmDialog.Registered!.Node.GetAllInChildren<UISA.ButtonSA>(), static button => button.ClickIgnore);

        wrong.OnSubmit();
        Assert.Equal("", pressed);
        // OnSubmit respected ClickIgnore and did nothing, while invoking Clicked directly gets
        // past it. So the wrong action does run here, but the step still waits at 20 for its own
        // button.
        wrong.Clicked.Invoke();
        Frames.Run(1);
        Assert.Equal(20, tutorial.TutorialProgress);
        right.Clicked.Invoke();
        // The restriction falls with the click itself, before another frame runs.
        Assert.False(tutorial._RestrictCanvas.Active);
        Frames.Until(() => tutorial.TutorialProgress == 30);
        Assert.Equal(("wrongright", false), (pressed, wrong.ClickIgnore));

        UISA.ButtonSA Button(string name, int tag)
        {
            var button = new UINode(name) { Size = new(200, 60) }.Add(new UISA.ButtonSA());
            button.Clicked.Add(() => pressed += name);
            // The tag's number is what the argument "5" of RestrictInput is matched with.
            button.Node.Add(new TutorialTag { TagId = tag });
            canvas.Children.Add(button.Node);
            button.UINode.AnchoredPosition = new(100, 50);
            return button;
        }
    }

    [Fact]
    public void WaysOutAreHiddenUntilTheTutorialEnds()
    {
        var (sign, wayOut) = (new Node("Sign"), new Node("Back"));
        sign.Children.Add(wayOut);
        // The component sits on the parent and hides a child, so hiding doesn't switch off the
        // node that has to bring it back.
        sign.Add(new DisactiveOnTutorial { _DisactiveObj = wayOut });
        Frames.Run(0.1);
        Assert.False(wayOut.Active);

        // The page is left before the end, and comes back after it.
        sign.Active = false;
        // The end comes while the sign is inactive, so the component has to notice it when the
        // sign is active again.
        Player.GetUser()!.is_tutorial_end = 1;
        Frames.Run(0.1);
        sign.Active = true;
        Frames.Run(0.1);
        Assert.True(wayOut.Active);
    }

    [Fact]
    public void APlayerWhoIsThroughSeesNothingOfIt()
    {
        Player.GetUser()!.is_tutorial_end = 1;
        // Even a script without steps would leave a controller or a lock behind if the player's
        // state were not looked at first.
        TestTutorial.Begin();
        Frames.Run(0.2);
        Assert.Equal((null, false), (HomeTutorialController.Instance, EventSystemController.IsLocked()));
    }
}
