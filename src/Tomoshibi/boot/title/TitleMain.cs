using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The title. A tap leads from here into the game: content, account, unfinished battle, login.</summary>
public sealed class TitleMain : Component
{
    public const string SceneName = "Title";

    public Node _TapElea = null!;
    public Node _TapWaitObject = null!;
    public Node _ButtonRoot = null!;

    /// <summary>Shown in place of the tap indication while the game gets ready to start.</summary>
    public Node _BusyMark = null!;

    /// <summary>Only in builds for testers: off leads to the test menu.</summary>
    public ToggleSA? _TestMenuSkipToggle;

    public string[] _TitleCallSounds = [];
    public SimpleSoundPlayer? _Voice;
    public Text m_VerText = null!;

    GameInfo? continueGameInfo;
    string continueSaveHash = "";
    GameUnitInfo? continueGameUnitInfo;

    /// <summary>The game gets ready to start: further taps do nothing.</summary>
    bool _isBusy;

    public void OnButton_GameStart()
    {
        Log.Info("OnButton_GameStart");
        if (_isBusy) return;

        _isBusy = true;
        _TapWaitObject.Active = _ButtonRoot.Active = false;
        _BusyMark.Active = true;
        JsonRpc.instance!.DomainName = ServerAddress.APIServerAddress;
        LoginController.messagepack = ServerAddress.UseMessagePack;
        StartRoutine(DoInitDownload());
    }

    public void OnButton_Transfer()
    {
        Log.Info("OnButton_Transfer");
        TransferExeDialog.Open();
    }

    public void OnButton_CacheClear()
    {
        Log.Info("OnButton_CacheClear");
        ConfirmDialog.OpenReply("確認", "キャッシュをクリアします。\nよろしいですか？", static yes =>
        {
            if (yes) ConfirmDialog.Open("確認", BundleCache.Clear() ? "キャッシュをクリアしました。" : "キャッシュのクリアに失敗しました。", null);
        });
    }

    public void OnButton_Contact()
    {
        Log.Info("OnButton_Contact");
        ContactMail.Open();
    }

    public void OnButton_PrivacyPolicy()
    {
        Log.Info("OnButton_PrivacyPolicy");
        UrlManager.OpenBrowser("プライバシーポリシー", "pages/privacy.html");
    }

    public void OnBackKey()
    {
        if (_isBusy) return;

        ConfirmDialog.OpenReply("確認", "アプリを終了しますか？", static yes =>
        {
            if (yes) Device.Quit();
        });
    }

    protected override void OnCreated()
    {
        ScreenFade.Instance?.FadeIn();
        GameOptionManager.GetGameOption();
        (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, Config.DEFAULTFRAMERATE, 1);
        if (JsonRpc.instance is { } client) client.CriticalErrorCode = 0;
        BecomeIdle();
        SoundManager.PlayBGM((int)BGM.TITLE);
        StartRoutine(PlayRandomCharaVoice());
        HomeTutorialController.Instance?.OnNetworkError();
        m_VerText.Value = "ver " + Device.AppVersion;
    }

    void BecomeIdle()
    {
        _isBusy = false;
        _TapElea.Active = _TapWaitObject.Active = _ButtonRoot.Active = true;
        _BusyMark.Active = false;
        if (_TestMenuSkipToggle is { } toggle) toggle.Node.Active = !ServerAddress.noDebug;
    }

    IEnumerator PlayRandomCharaVoice()
    {
        if (_TitleCallSounds.Length == 0 || _Voice is null) yield break;

        yield return Wait.Seconds(0.5f);
        _Voice.Play(_TitleCallSounds[Runtime.Random.Next(_TitleCallSounds.Length)], SimpleSoundPlayer.SoundType.Voice, null);
    }

    IEnumerator DoInitDownload()
    {
        var isReady = false;
        yield return FirstContent.Bring(ready => isReady = ready);
        // A second window may have signed up since this one opened.
        SPlayerPrefs.Load();
        if (isReady) TryLogin();
        else BecomeIdle();
    }

    void TryLogin()
    {
        LoginController.debugStart = false;
        if (!LoginController.isSignuped)
        {
            AskForName();
            return;
        }

        continueGameInfo = GameStateSave.LoadState(LoginController.authid, "", ServerAddress.ContinueID.ToString(CultureInfo.InvariantCulture));
        continueSaveHash = GameStateSave.StageCode(continueGameInfo);
        continueGameUnitInfo = GameUnitStateSave.LoadState(continueGameInfo);
        Player.Debug_OnlineSetup();
        if (continueGameInfo is null) Login();
        else if (IsOver(continueGameInfo)) ConfirmDialog.Open("確認", "保存されているバトルの中断データは\nプレイ期限が過ぎているため復帰できません。\nホームに遷移します。", ForgetBattle);
        else if (continueGameUnitInfo is null) ConfirmDialog.OpenReply("確認", "クエストの途中で中断しています。\n\n続きからはじめますか？", ResumeBattle, onPutOff: BecomeIdle);
        else ConfirmDialog.OpenReply("確認", "戦闘の中断が見つかりました。\n\n再開を試みますか？", ResumeBattle, onPutOff: BecomeIdle);
    }

    static bool IsOver(GameInfo battle) =>
        !string.IsNullOrEmpty(battle.stageEndAt)
        && DateTime.TryParse(battle.stageEndAt, CultureInfo.InvariantCulture, out var end)
        && end <= Time.LocalNow;

    void ResumeBattle(bool yes)
    {
        if (yes) LoginController.Continue(continueSaveHash, ToContinue, UnlessAnotherIsPlayed(EndResume), OnError);
        else ForgetBattle();
    }

    /// <summary>The server doesn't wait for this quest's end. Mostly it has the result already, and only its answer was lost.</summary>
    void EndResume()
    {
        DeleteBattle();
        // The notice says that the server went back to an older copy of the player: the result is lost.
        if (LoginController.notice != "") ToMenu();
        else ConfirmDialog.Open("確認", continueGameUnitInfo is null ? "このクエストは、もう続けられません。" : "この戦いの結果は、もう届いています。", ToMenu);
    }

    void ForgetBattle()
    {
        DeleteBattle();
        Login();
    }

    static void DeleteBattle()
    {
        GameStateSave.DeleteState();
        GameUnitStateSave.DeleteState();
    }

    void Login()
    {
        Player.Debug_OnlineSetup();
        LoginController.Login(UnlessAnotherIsPlayed(ToMenu), OnError);
    }

    /// <summary>Where players' folders have moved, the login may open another account: then its own unfinished battle is looked for.</summary>
    Action UnlessAnotherIsPlayed(Action next)
    {
        var expected = LoginController.authid;
        return () =>
        {
            // Not LoginController.authid: on a full disk, it stays the account from before this login.
            if (JsonRpc.instance!.AuthID == expected) next();
            else TryLogin();
        };
    }

    // The player may go back to the title, where a company can be taken over from another device.
    void AskForName(string? typed = null) => TutorialPlayerNameDialog.Open(SignUp, typed, onPutOff: BecomeIdle);

    void SignUp(string name)
    {
        LoginController.Nologin(() =>
        {
            LoginController.startName = name;
            LoginController.Signup(name, Login, AskAgain);
        }, AskAgain);

        void AskAgain(string? error) => ConfirmDialog.Open("ログインエラー", ProtocolError.Describe(error), () => AskForName(name));
    }

    void OnError(string? error)
    {
        if (LoginController.isAccountUnknown)
        {
            ConfirmDialog.OpenReply("ログインエラー", $"{error}\n\n新しい旅団で、はじめから旅をしますか？", BeginAnew);
            return;
        }

        ConfirmDialog.Open("ログインエラー", ProtocolError.Describe(error), null);
        BecomeIdle();
    }

    void BeginAnew(bool yes)
    {
        if (yes) AskForName();
        else BecomeIdle();
    }

    void ToMenu()
    {
        Player.Debug_OnlineSetup();
        Log.Info("GameStartWait Start");
        var toHome = ServerAddress.noDebug || _TestMenuSkipToggle is { IsOn: true };
        StartRoutine(GoTo(toHome ? MainMenuController.SceneName : TestMenu.SceneName, useBar: toHome));
    }

    void ToContinue()
    {
        Log.Info("GameContinueWait Start");
        StageLoader.NoDebug = StageLoader.NoDebugBattleTestTool = StageLoader.BattleContinue = true;
        (StageLoader.gameInfo, StageLoader.saveHash, StageLoader.gameUnitInfo) = (continueGameInfo, continueSaveHash, continueGameUnitInfo);
        StartRoutine(GoTo(ContinueThunk.SceneName, useBar: false));
    }

    static IEnumerator TellNotice()
    {
        if (LoginController.notice == "") yield break;

        var isRead = false;
        ConfirmDialog.Open("確認", LoginController.notice, () => isRead = true);
        yield return Wait.Until(() => isRead);
        LoginController.notice = "";
    }

    IEnumerator GoTo(string scene, bool useBar)
    {
        yield return null;
        yield return TellNotice();
        // A fast login may be done before the title has faded in.
        yield return Wait.Until(static () => !ScreenFade.Instance!.IsWorking);
        ScreenFade.Instance!.SwitchScene(scene, useBar, useFadeMark: true, keepsMusic: scene == MainMenuController.SceneName);
        // Not every build has the scenes for testers.
        if (!ScreenFade.Instance!.IsWorking) BecomeIdle();
    }
}
