namespace Tomoshibi;

/// <summary>Takes up a quest that was interrupted. The title has put its battle back into <see cref="StageLoader"/>.</summary>
public sealed class ContinueThunk : Component
{
    public const string SceneName = "Continue";

    protected override void OnStarted()
    {
        var (menu, battle) = (MenuGameData.Instance!, StageLoader.gameInfo!);
        menu.ForgetQuestLists();
        menu.SelectWorldOf(battle.stageId);
        menu.QuestData = new()
        {
            // Whoever has been in the battle already has seen the story before it.
            Sequence = StageLoader.gameUnitInfo is null
                ? QuestSequenceData.QuestSequence.ScenarioBefore
                : QuestSequenceData.QuestSequence.Battle,
            QuestCode = battle.questCode,
            BattleStageMstId = battle.stageId,
        };
        if (battle.tutorialActive && HomeTutorialController.Create() is { } tutorial)
            (tutorial.TutorialProgress, tutorial.SkipInit) = (battle.tutorialProgress, true);
        StartRoutine(GoOn());
    }

    static IEnumerator GoOn()
    {
        while (ScreenFade.Instance!.IsWorking) yield return null;

        ScreenFade.Instance.SwitchScene(QuestSequenceController.SceneName, userBar: false, useFadeMark: true);
    }
}
