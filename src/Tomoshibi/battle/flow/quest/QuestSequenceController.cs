using System.Globalization;

namespace Tomoshibi;

/// <summary>Leads through a quest: story, battle, story, and home again. Every scene of a quest comes back here.</summary>
public sealed class QuestSequenceController : Component
{
    public const string SceneName = "QuestSequence";

    protected override void OnStarted()
    {
        Time.Scale = 1;
        StartRoutine(TakeNextStep());
    }

    IEnumerator TakeNextStep()
    {
        yield return Scenes.ReleaseUnused();
        // The change of scenes that led here may not have ended.
        while (ScreenFade.Instance!.IsWorking) yield return null;

        var quest = MenuGameData.Instance?.QuestData;
        var stage = quest is null ? null : MstStage.instance.Search(quest.BattleStageMstId);
        if (quest is null || stage is null || quest.Sequence == QuestSequenceData.QuestSequence.None)
        {
            // An update may have removed the stage. Without its saves, the title doesn't offer this quest again.
            GameController.DeleteSaves();
            GiveUp("出発するクエストが見つかりません。");
            yield break;
        }

        var step = SkipMissing(quest.Sequence, stage);
        Log.Info("ChangeToNextScene:" + step);
        if (step == QuestSequenceData.QuestSequence.Result && !HasBattle(stage)) yield return FinishStory(quest);
        else Leave(quest, step, stage);
    }

    /// <summary>The next step that the stage has.</summary>
    static QuestSequenceData.QuestSequence SkipMissing(QuestSequenceData.QuestSequence step, MstStage.Param stage)
    {
        if (step == QuestSequenceData.QuestSequence.ScenarioBefore && stage.prologueScenario == 0) step++;
        if (step == QuestSequenceData.QuestSequence.Battle && !HasBattle(stage) && !MovieController.HasFilm(stage.mapId)) step++;
        if (step == QuestSequenceData.QuestSequence.ScenarioAfter && stage.epilogueScenario == 0) step++;
        return step;
    }

    static bool HasBattle(MstStage.Param stage) => MstMap.instance.Search(stage.mapId)?.mapType != MapType.Movie;

    /// <summary>Goes to the scene of a step, and remembers what comes after it.</summary>
    static void Leave(QuestSequenceData quest, QuestSequenceData.QuestSequence step, MstStage.Param stage)
    {
        switch (step)
        {
            case QuestSequenceData.QuestSequence.ScenarioBefore:
                quest.Sequence = QuestSequenceData.QuestSequence.Battle;
                PlayStory(stage.prologueScenarioFileName);
                break;
            case QuestSequenceData.QuestSequence.Battle:
                quest.Sequence = QuestSequenceData.QuestSequence.ScenarioAfter;
                BattleStartManager.DoGameStart();
                break;
            case QuestSequenceData.QuestSequence.ScenarioAfter:
                quest.Sequence = QuestSequenceData.QuestSequence.Result;
                PlayStory(stage.epilogueScenarioFileName);
                break;
            default:
                quest.Sequence = QuestSequenceData.QuestSequence.None;
                GoTo(MainMenuController.SceneName);
                break;
        }
    }

    static void PlayStory(string name)
    {
        MenuGameData.Instance!.ScenarioName = name;
        GoTo(ScenarioController.SceneName);
    }

    /// <summary>A stage that is only a story has had no battle to report its end.</summary>
    static IEnumerator FinishStory(QuestSequenceData quest)
    {
        StageLoader.NoDebug = StageLoader.NoDebugBattleTestTool = true;
        var hasFailed = false;
        var request = MenuNetworkManager.Post_QuestFinish(
            [], 1, quest.QuestCode.ToString(CultureInfo.InvariantCulture), [], [], new BattleReport(), OnFinished, _ => hasFailed = true);
        InputLock.Lock(request);
        while (request is { isDone: false }) yield return null;

        // The session has ended: the player is on the way back to the title, which offers the story again.
        if (request is { isDropped: true }) yield break;

        if (hasFailed)
        {
            GiveUp("クエストの結果を届けられませんでした。");
            yield break;
        }

        quest.Sequence = QuestSequenceData.QuestSequence.None;
        GoTo(MainMenuController.SceneName);

        void OnFinished(JsonRpc.QuestFinishRes response)
        {
            GameController.DeleteSaves();
            StageLoader.questResult = response;
            StageManager.SetRewards(response, quest.BattleStageMstId);
            QuestFinishTelemetryManager.Call(quest.BattleStageMstId);
        }
    }

    static void GiveUp(string reason)
    {
        Log.Error(reason);
        ErrorDialog.Open("クエストエラー", reason + "\nメニューへ戻ります。", static () => GoTo(MainMenuController.SceneName));
    }

    static void GoTo(string scene) => ScreenFade.Instance!.SwitchScene(scene, userBar: false, useFadeMark: false);
}
