/*
 * Plays the title screen against a server double: signing up, logging in, going on with an
 * unfinished quest, taking over a company, and the back key. The constructor resets the server
 * addresses and waits until the title is up, so tests can use Title at once. A test that needs an
 * account calls SignUp first and then sets its own answer, because SignUp replaces the current
 * one. Dialogs are reached through their static Registered or by a search of the nodes, and open
 * or close as frames run.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class TitleTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public TitleTests()
    {
        ServerAddress.Init(); // other tests leave theirs
        ServerAddress.ServerID = "test";
        ServerAddress.APIServerAddress = "https://game.test/index.php/";
        Scenes.Load(TitleMain.SceneName);
        Frames.Until(() => Title is not null);
    }

    /// <summary>
    /// Null until the scene has come up, which is what the constructor waits for.
    /// </summary>
    static TitleMain? Title => Node.FindComponent<TitleMain>();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void ANewPlayerIsAskedForANameAndAgainWhenTheServerRefuses()
    {
        _server.Answer = _ => GameServerDouble.Plain("""{"res":9,"errmsg":"満員です"}""");
        Title!.OnButton_GameStart();
        // The second press comes before any frame has run and must not open a second dialog, as
        // the Single below checks.
        Title.OnButton_GameStart();
        Frames.Until(() => Node.FindComponent<TutorialPlayerNameDialog>() is not null);
        Frames.Run(1);

        var dialog = Assert.Single(Node.FindComponents<TutorialPlayerNameDialog>());
        // The button stays locked until the agreement is ticked.
        Assert.False(dialog._ButtonAgree.IsInteractable);
        dialog.OnCheckAgreement(true);
        Assert.True(dialog._ButtonAgree.IsInteractable);
        dialog._UserName.Value = "あかり";
        dialog.OnNameChange();
        Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
        Assert.Equal(("ログインエラー", "満員です"), (ConfirmDialog.Registered!._DialogTitle!.Value, ConfirmDialog.Registered._DialogText!.Value));
        Assert.Equal("/index.php/auth/nologin", _server.Requests[^1].Path);

        ConfirmDialog.Registered.OnButton_Close();
        // After the refusal a new dialog has to appear, not the old one, and it keeps the name
        // that was typed.
        Frames.Until(() => Node.FindComponent<TutorialPlayerNameDialog>() is { } again && again != dialog && again._UserName.Value == "あかり");
    }

    [Fact]
    public void WhoHasACompanyElsewhereCanGoBackFromTheNewName()
    {
        Title!.OnButton_GameStart();
        Frames.Until(() => Node.FindComponent<TutorialPlayerNameDialog>() is not null);
        Assert.False(Title._ButtonRoot.Active);
        var dialog = Node.FindComponent<TutorialPlayerNameDialog>()!;
        dialog.OnPutOff();
        // OnPutOff came first and wins: the name is dropped, and no request to auth/ may go out.
        dialog.OnNameChange(); // both buttons in the same moment
        Frames.Until(() => Title._ButtonRoot.Active && Node.FindComponent<TutorialPlayerNameDialog>() is null);
        Assert.DoesNotContain(_server.Requests, static request => request.Path.Contains("auth/"));

        // Going back must leave the title usable, so the name can be asked for once more.
        Title.OnButton_GameStart();
        Frames.Until(() => Node.FindComponent<TutorialPlayerNameDialog>() is not null);
    }

    [Fact]
    public void TheBackKeyDoesNotCloseTheNewNameWhereTheTutorialWaitsForIt()
    {
        // Opened directly with null where other callers pass a callback; in this form the back key
        // must leave the dialog standing.
        TutorialPlayerNameDialog.Open(null);
        Frames.Run(1);
        Keys.PressBack();
        Frames.Run(1);
        Assert.NotNull(Node.FindComponent<TutorialPlayerNameDialog>());
    }

    /// <summary>
    /// A time that has passed decides the text even though there was a battle. An empty end sets no
    /// limit, and then hasFought chooses between the words for a battle and those for a quest.
    /// </summary>
    [Theory]
    [InlineData("2020-01-01 00:00:00", true, "プレイ期限が過ぎている")]
    [InlineData("", true, "戦闘の中断が見つかりました。")]
    [InlineData("", false, "クエストの途中で中断しています。")]
    public void AnUnfinishedQuestIsOfferedUntilItsTimeIsOver(string end, bool hasFought, string text)
    {
        SignUp();
        Interrupt(new GameInfo { stageEndAt = end }, hasFought);

        // Set after SignUp, which needs an answer of its own. The refused login keeps the game at
        // the title.
        _server.Answer = _ => GameServerDouble.Plain("""{"res":9,"errmsg":"満員です"}""");
        Title!.OnButton_GameStart();
        Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
        var dialog = ConfirmDialog.Registered!;
        Assert.Contains(text, dialog._DialogText!.Value);
        // The dialog has two forms, told apart by the switch, and turning down the offer in either
        // must lead on to the login and clear the save.
        if (dialog._SwitchUI!.IsON) dialog.OnButton_Close();
        else dialog.OnButton_No();

        Frames.Until(() => _server.Requests[^1].Path == "/index.php/auth/login");
        Assert.False(IsInterrupted());
    }

    [Fact]
    public void TheBackKeyLeavesAnUnfinishedBattleForLater()
    {
        SignUp();
        Interrupt(new GameInfo(), hasFought: true);
        Title!.OnButton_GameStart();
        Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
        // Unlike No, the back key closes the dialog and keeps the save, so the next start offers
        // the battle again.
        Keys.PressBack();
        Assert.Null(ConfirmDialog.Registered);
        Assert.True(IsInterrupted());

        Title.OnButton_GameStart();
        Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
    }

    /// <summary>
    /// With an empty notice from the login the game uses its own sentence; otherwise the server's
    /// words are shown.
    /// </summary>
    [Theory]
    [InlineData("", "この戦いの結果は、もう届いています。")]
    [InlineData("控えに戻しました。", "控えに戻しました。")]
    public void ABattleThatTheServerDoesNotKnowIsNotOfferedAgain(string notice, string text)
    {
        SignUp();
        Interrupt(new GameInfo(), hasFought: true);
        // The login succeeds, but the answers after it carry nothing about a battle, so the saved
        // one is unknown to the server.
        _server.Answer = request => request.Path.EndsWith("auth/login") ? GameServerDouble.Plain($$"""{"res":0,"errmsg":"{{notice}}"}""") : _server.Session("""{"res":0}""");
        Title!.OnButton_GameStart();
        Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
        ConfirmDialog.Registered!.OnButton_Yes();

        Frames.Until(() => ConfirmDialog.Registered?._DialogText!.Value == text);
        // The save is gone although the player said Yes, so the same battle cannot be offered once
        // more.
        Assert.False(IsInterrupted());
    }

    [Fact]
    public void WhatTheServerHasToSayIsReadEvenAfterALoginThatFailedBehindIt()
    {
        SignUp();
        // In the first round the login brings the notice, but the next request fails with 9 and
        // its error is shown instead. In the second round the login brings no notice and all goes
        // well, so the text seen then is the one kept from the first round.
        foreach (var (notice, result, text) in new[] { ("控えに戻しました。", 9, "満員です"), ("", 0, "控えに戻しました。") })
        {
            _server.Answer = request => request.Path.EndsWith("auth/login")
                ? GameServerDouble.Plain(notice == "" ? """{"res":0}""" : $$"""{"res":0,"errmsg":"{{notice}}"}""")
                : _server.Session($$"""{"res":{{result}},"errmsg":"満員です"}""");
            Title!.OnButton_GameStart();
            Frames.Until(() => ConfirmDialog.Registered?._DialogText!.Value == text);
            ConfirmDialog.Registered!.OnButton_Close();
        }

        // Once read, the notice is cleared, so it will not be shown at a later login.
        Frames.Until(static () => LoginController.notice == "");
    }

    /// <summary>
    /// "account" is the company that SignUp made, "gone" the one still noted under this server's
    /// key. The battle belongs to one of them.
    /// </summary>
    [Theory]
    [InlineData("account")]
    [InlineData("gone")]
    public void WhereFoldersHaveMovedABattleGoesOnWithItsOwnCompanyOnly(string fighter)
    {
        SignUp();
        SPlayerPrefs.SetString($"authid:{ServerAddress.ServerID}:", "gone"); // of the folder that lay here before
        SPlayerPrefs.Save();
        Interrupt(new GameInfo(), hasFought: true, fighter);
        // A login whose body names "gone" is refused with 20001, while one as "account" succeeds.
        _server.Answer = request =>
            !request.Path.EndsWith("auth/login") ? _server.Session("""{"res":0}""")
            : GameServerDouble.Plain(request.Body.Contains("gone") ? """{"res":20001}""" : """{"res":0}""");
        Title!.OnButton_GameStart();
        Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
        Assert.Contains("戦闘の中断が見つかりました。", ConfirmDialog.Registered!._DialogText!.Value);
        // The offer is made under the account that fought, even if that is the lost one.
        Assert.Equal(fighter, LoginController.authid);

        ConfirmDialog.Registered.OnButton_Yes();
        Frames.Until(() => _server.Requests.Count(request => request.Path.EndsWith("auth/login")) == 3);
        Assert.Equal("account", LoginController.authid);
        // The battle of "gone" stays saved after its login was refused. In the other case nothing
        // was saved under that name.
        Assert.Equal(fighter == "gone", IsInterrupted("gone"));
    }

    /// <summary>The title must not look for the unfinished battle of the lost account again and again.</summary>
    [Fact]
    public void WhereFoldersHaveMovedTheGameBeginsEvenIfNobodyCanNoteWhoseTheyAre()
    {
        SignUp();
        SPlayerPrefs.SetString($"authid:{ServerAddress.ServerID}:", "gone"); // of the folder that lay here before
        SPlayerPrefs.Save();
        // A folder now holds the name that saving needs for its file, so later saves fail. It has
        // to come after the Save above, which must still succeed.
        Directory.CreateDirectory(SPlayerPrefs.savePath + "tmp"); // stands in for a full disk
        _server.Answer = request =>
            !request.Path.EndsWith("auth/login") ? _server.Session("""{"res":0}""")
            : GameServerDouble.Plain(request.Body.Contains("gone") ? """{"res":20001}""" : """{"res":0,"errmsg":"おかえりなさい。"}""");
        Title!.OnButton_GameStart();
        // This text comes with the login as "account" alone, so seeing it proves that the game got
        // past the lost account.
        Frames.Until(() => ConfirmDialog.Registered?._DialogText!.Value == "おかえりなさい。");
    }

    [Fact]
    public void WhoseCompanyTheServerHasLostMayBeginAnew()
    {
        SignUp();
        _server.Answer = _ => GameServerDouble.Plain("""{"res":20001,"errmsg":"見つかりませんでした。"}""");
        // No comes first: it leaves the account as it is, and the next start must ask again. Yes
        // then leads to the dialog for a new name.
        foreach (var yes in new[] { false, true })
        {
            Title!.OnButton_GameStart();
            Frames.Until(() => ConfirmDialog.Registered is { IsOpend: true });
            Assert.StartsWith("見つかりませんでした。", ConfirmDialog.Registered!._DialogText!.Value);
            if (yes) ConfirmDialog.Registered.OnButton_Yes();
            else ConfirmDialog.Registered.OnButton_No();
            // Without this wait the next round could take the old dialog for the new one.
            Frames.Until(() => ConfirmDialog.Registered is null);
        }

        Frames.Until(() => Node.FindComponent<TutorialPlayerNameDialog>() is not null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoTakesOverACompanyIsToldOfTheOneThatTheyGiveUp(bool hasOne)
    {
        if (hasOne) SignUp();
        Title!.OnButton_Transfer();
        Frames.Run(1);
        (TransferExeDialog.Registered!.transferCodeText.Value, TransferExeDialog.Registered.transferPassText.Value) = ("ABCD", "lantern1");
        TransferExeDialog.Registered.Button_Submit();
        // The warning depends on there being a company to lose; without one the question comes
        // without it.
        Assert.Equal(hasOne, ConfirmDialog.Registered!._DialogText!.Value.Contains("戻れなくなります"));
    }

    [Fact]
    public void NobodyStartsTheGameWhileACompanyIsTakenOver()
    {
        SignUp();
        var answer = new TaskCompletionSource();
        // Holds back the answers until SetResult below. SignUp had to come earlier, since it waits
        // for its own answer.
        _server.Delay = answer.Task;
        _server.Answer = _ => GameServerDouble.Plain("""{"res":0,"aid":"taken","skey":"key"}""");
        Title!.OnButton_Transfer();
        Frames.Run(1);
        (TransferExeDialog.Registered!.transferCodeText.Value, TransferExeDialog.Registered.transferPassText.Value) = ("ABCD", "lantern1");
        TransferExeDialog.Registered.Button_Submit();
        Frames.Run(1);
        ConfirmDialog.Registered!.OnButton_Yes();
        Frames.Run(1);
        // The request is still on its way, and the back key must not close the transfer dialog
        // under it.
        Keys.PressBack();
        Assert.NotNull(TransferExeDialog.Registered);

        answer.SetResult();
        Frames.Until(static () => ConfirmDialog.Registered is { IsOpend: true });
        // The account is the aid of the answer and no longer the one from SignUp.
        Assert.Equal("taken", LoginController.authid);
        ConfirmDialog.Registered.OnButton_Close();
        Frames.Until(static () => TransferExeDialog.Registered is null);
    }

    [Fact]
    public void ANameWithEmojiIsEmptiedAndAnEmptyOneRefused()
    {
        // The callback fails the test, so an empty name that was passed on would be noticed.
        TutorialPlayerNameDialog.Open(_ => Assert.Fail("There was no name."));
        Frames.Run(1);
        var dialog = Node.FindComponent<TutorialPlayerNameDialog>()!;
        // One emoji empties the whole name and is not just cut out, which is why the next call
        // finds no name at all.
        dialog.OnEndEditName("あかり🏮");
        dialog.OnNameChange();
        Assert.Equal("プレイヤー名が空欄です。", ConfirmDialog.Registered!._DialogText!.Value);
        Assert.True(dialog.Alive());
    }

    [Fact]
    public void TheTitleEmergesFromTheDarkThatTheSplashLeft()
    {
        // The fade is under way after 0.1 seconds and has to be over at 0.7.
        Frames.Run(0.1);
        Assert.True(ScreenFade.Instance!.IsWorking);
        Frames.Run(0.6);
        Assert.False(ScreenFade.Instance.IsWorking);
    }

    [Fact]
    public void AnErrorLeadsBackToTheStartEvenWhileTheScreenFades()
    {
        Frames.Run(0.1);
        _server.Client.BackToTitle();
        // A second error during the fade must not hinder the return that the first one began.
        _server.Client.BackToTitle();
        Frames.Until(() => Scenes.Active.Name == SplashController.SceneName);
    }

    [Fact]
    public void ALetterToTheSupportIsAddressed()
    {
        var mailer = new Mailer();
        Device.Services = mailer;
        var texts = Directory.CreateDirectory(Path.Combine(Files.Shipped, "texts")).FullName;
        // The line break at the end has to be trimmed, or the address would not be followed
        // directly by ?subject= below.
        File.WriteAllText(Path.Combine(texts, "SupportMail.txt"), "support@game.test\n");
        Title!.OnButton_Contact();
        Assert.StartsWith("mailto:support@game.test?subject=", mailer.Opened);
        Assert.EndsWith("support@game.test", ConfirmDialog.Registered!._DialogText!.Value);
    }

    /// <summary>
    /// Reads with the same account and ContinueID that Interrupt saves under; null means that
    /// nothing is saved.
    /// </summary>
    static bool IsInterrupted(string account = "account") => GameStateSave.LoadState(account, "", $"{ServerAddress.ContinueID}") is not null;

    static void Interrupt(GameInfo battle, bool hasFought, string account = "account")
    {
        GameStateSave.SaveState(account, "", $"{ServerAddress.ContinueID}", "", battle, out _);
        // The saved unit is what makes this an interrupted battle; without it the title speaks of
        // a quest.
        if (hasFought) GameUnitStateSave.SaveState(battle, new GameUnitInfo());
    }

    void SignUp()
    {
        // This answer stays in force afterwards, so a test that needs another must set it after
        // the call.
        _server.Answer = _ => GameServerDouble.Plain("""{"aid":"account","skey":"secret"}""");
        LoginController.Signup("あかり", null, _ => { });
        Frames.Until(() => LoginController.isSignuped);
    }

    sealed class Mailer : DeviceServices
    {
        public string? Opened { get; private set; }

        /// <summary>
        /// Notes the address and reports success, so no mail program is opened.
        /// </summary>
        public override bool Open(Uri address)
        {
            Opened = address.AbsoluteUri;
            return true;
        }
    }

    [Fact]
    public void TheBackKeyClosesWhatLiesOnTopAndAsksBeforeItEndsTheGame()
    {
        Title!.OnButton_Transfer();
        Frames.Run(1);
        // Submitting lays a ConfirmDialog over the transfer dialog, and one press of the back key
        // takes away just the upper one.
        TransferExeDialog.Registered!.Button_Submit();
        Keys.PressBack();
        Assert.Null(ConfirmDialog.Registered);
        Assert.NotNull(TransferExeDialog.Registered);

        // Two of one kind: the one that came later is seen.
        AttributeDialog.Open();
        Keys.PressBack();
        Assert.Null(Node.FindComponent<AttributeDialog>());
        Assert.NotNull(TransferExeDialog.Registered);

        Keys.PressBack();
        Assert.Null(TransferExeDialog.Registered);
        // Nothing is left to close, so this press asks whether to end the game.
        Keys.PressBack();
        Assert.Equal("アプリを終了しますか？", ConfirmDialog.Registered!._DialogText!.Value);

        // Errors come at any time, and lie on top.
        ErrorDialog.Open("エラー", "", null);
        Keys.PressBack();
        Assert.Null(ErrorDialog.Registered);
        Assert.NotNull(ConfirmDialog.Registered);
    }
}
