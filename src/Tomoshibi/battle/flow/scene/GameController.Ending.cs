namespace Tomoshibi;

// From the first wave to the way home.
public sealed partial class GameController
{
    const int OpeningCameraLayer = 0;

    /// <summary>Seconds that the winners are looked at.</summary>
    const float CelebrationTime = 4;

    /// <summary>Plays what one of the winners says.</summary>
    public SimpleSoundPlayer? _Voice;

    static GameInfo Info => StageLoader.gameInfo!;

    static bool IsArena => Info.gameType == GameInfo.GAMETYPE.ARENA;

    static bool IsVictory => Field!.GetGameStatus() == Battlefield.GAMESTATUS.VICTORY;

    /// <summary>For the server, a draw clears the stage as well.</summary>
    static bool IsCleared => IsVictory || Field!.GetGameStatus() == Battlefield.GAMESTATUS.DRAW;

    /// <summary>The player gives the battle up.</summary>
    public void GameRetire() => Field!.Retire();

    /// <summary>The result window has shown all.</summary>
    [Handler]
    public void OnClosedResultWindow()
    {
        Log.Info("OnClosedResultWindow");
        if (!IsArena && MenuGameData.Instance?.QuestData is { } quest) quest.Sequence = QuestSequenceData.QuestSequence.ScenarioAfter;
        Leave(IsArena ? MainMenuController.SceneName : QuestSequenceController.SceneName, userBar: IsArena);
    }

    IEnumerator _WeAreMissionLaunch(Map map)
    {
        yield return Open(map);
        var oldUser = Player.GetUser();
        var isContinued = new Value<bool>(false);
        do
        {
            yield return WaitForOutcome();
            if (Field!.HasFailed)
            {
                GiveUp("戦いを続けられなくなりました。");
                yield break;
            }

            SoundManager.PlayBGM(BGM.NULL);
            Overlay?.DeleteChats();
            if (IsCleared) break;

            yield return OfferToContinue(isContinued);
            if (isContinued.val) Field!.GameContinue();
        }
        while (isContinued.val);

        yield return Finish(oldUser);
    }

    /// <summary>The camera wanders over the place, the party walks up, and the battle is announced.</summary>
    static IEnumerator Open(Map map)
    {
        CameraController.instance?.SetResetFlag();
        var shot = map.m_OpeningCamera is { } opening ? CameraController.instance?.SetLayer(OpeningCameraLayer, opening, playerSide: true) : null;
        foreach (var unit in Field!.GetPlayers()) unit.ToIdle();
        yield return Spectacle.Watch(shot);
        // The player may have given up already.
        if (Field.IsOver) yield break;

        Field.waveStartInterrupt = true;
        Overlay?.SetBackMaskAlpha(0);
        Overlay?.SetTitleAlpha(0);
        Field.GameStart();
        if (!IsArena)
        {
            yield return Wait.Until(static () => Field!.waveStartWaitingInterrupt || Field.HasFailed || Field.IsOver);
            if (!Field.IsOver && Overlay is { } overlay) yield return overlay.GameStartCut();
        }

        Field.waveStartInterrupt = false;
    }

    static IEnumerator WaitForOutcome()
    {
        using var sleepLock = new SleepLock();
        while (!Field!.IsOver && !Field.AtRetire() && !Field.HasFailed) yield return null;
    }

    static IEnumerator OfferToContinue(Value<bool> isContinued)
    {
        isContinued.val = false;
        Overlay?.GameOverSound();
        yield return Wait.Seconds(1);
        Vibrate();
        if (!IsArena && !Field!.AtRetire() && Info.noContinue == 0 && Overlay is { } overlay) yield return overlay.TestContinueDlg(isContinued);
    }

    IEnumerator Finish(User? oldUser)
    {
        var isCleared = IsCleared;
        if (IsVictory) Field!.HideAllEnemies();
        if (Overlay is { } overlay)
        {
            overlay.HUDDisable = true;
            overlay.Finish();
        }

        // A victory keeps its resume files until the server has the result. A defeat must not be resumed and fought again.
        if (!isCleared) DeleteSaves();
        var (result, hasFailed) = (new StageResultData(), new Value<bool>(false));
        var request = PostFinish(isCleared, result, hasFailed);
        InputLock.Lock(request);
        while (request is { isDone: false }) yield return null;

        // The player is already on the way back to the title: the session has ended, or a request has failed in the tutorial.
        if (request is { isDropped: true } || hasFailed.val && Player.IsTutorial()) yield break;

        if (hasFailed.val && isCleared && !IsArena)
        {
            GiveUp("戦いの結果を届けられませんでした。\n続きはタイトルから再開できます。");
            yield break;
        }

        if (isCleared)
        {
            DeleteSaves();
            yield return Celebrate();
        }
        else if (!IsArena)
        {
            StageLoader.questResult = null;
            Leave(MainMenuController.SceneName, userBar: true);
            yield break;
        }

        if (!IsArena) StageManager.SetRewards(result, Info.stageId);
        StageResultWindow.Open(result, Info, Node, nameof(OnClosedResultWindow), oldUser);
    }

    IEnumerator Celebrate()
    {
        if (!IsArena && Overlay is { } overlay) yield return overlay.GameWinCut();
        Vibrate();
        SoundManager.PlayBGM(BGM.BATTLE_WIN);
        Overlay?.SkillPanelHide();
        if (IsVictory)
        {
            PlayWinnerVoice();
            Field!.GameClear();
        }

        yield return Spectacle.Watch(CelebrationTime);
    }

    void PlayWinnerVoice()
    {
        var winners = Field!.GetPlayers().FindAll(static unit => !unit.isDead);
        if (winners.Count > 0 && _Voice is not null)
            UnitVoiceManager.PlayVoiceRandom(_Voice, winners[Runtime.Random.Next(winners.Count)].mstUnit.id, UnitVoiceCategoryType.Win, null);
    }

    static void Vibrate()
    {
        if (GameOptionManager.VibrationBattleFinish) GameOption.PlayVibration();
    }

    /// <summary>Afterwards there is no battle to resume.</summary>
    internal static void DeleteSaves()
    {
        GameStateSave.DeleteState();
        GameUnitStateSave.DeleteState();
    }

    /// <summary>Goes to a scene of the game, or back to the developers' scene that the battle came from.</summary>
    internal static void Leave(string scene, bool userBar)
    {
        if (StageLoader.NoDebug && StageLoader.NoDebugBattleTestTool) ScreenFade.Instance!.SwitchScene(scene, userBar, useFadeMark: true);
        else ScreenFade.Instance!.SwitchScene(StageLoader.NoDebugBattleTestTool ? TestMenu.SceneName : BattleTestScene.SceneName, userBar: false, useFadeMark: true);
    }
}
