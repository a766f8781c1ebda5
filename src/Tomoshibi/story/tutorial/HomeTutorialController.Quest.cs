/*
 * Starts a quest for the script without the player choosing one, and waits for its end. QuestStart
 * uses the stage's id only to find its world, then asks the server for that world's sections and
 * takes the first stage of the first one. SaveAndGo prepares the battle, saves it and changes the
 * scene. The order is fixed, because each request needs what came before it: the start needs the
 * stage, and the saved state needs the quest's code.
 */
using System.Globalization;

namespace Tomoshibi;

// A script can send the player straight into a quest, and wait for its end.
public sealed partial class HomeTutorialController
{
    static MenuGameData Cache => MenuGameData.Instance!;

    static void ChooseWorld(int id)
    {
        Cache.QuestMode = QuestType.Story;
        // An unknown id leaves the selected world as it was; only the mode has changed by then.
        if (MstWorld.instance.Search(id) is { } world)
            Cache.SelectWorld = new() { id = world.id, name = world.name, world_type = world.worldType };
    }

    IEnumerator WaitQuestFinish()
    {
        yield return Freely(Await(() => PostFinished_QuestFinish, () => PostFinished_QuestFinish = false));
        // Lowered only after the quest has ended, so that the flag holds throughout the battle.
        IsBattleTutorial = false;
    }

    /// <summary>Starts the first quest of the world that a stage belongs to. What can't be started is left out.</summary>
    IEnumerator QuestStart(int stage)
    {
        Cache.QuestMode = QuestType.Story;
        var party = Player.TeamData?.FirstOrDefault(static party => party.seq == (int)PartyType.Quest_1);
        if (SPQuestCommon.GetWorldParam(stage) is not { } world || party is null)
        {
            Log.Warning($"The tutorial can't start the quest {stage}.");
            yield break;
        }

        // Filled in by the answer's callback. It stays null when the world has no sections, and
        // the check after the request then ends the step.
        UserSection? section = null;
        yield return Ask(done => MenuNetworkManager.Post_QuestInfo((int)world.worldType, world.id, answer =>
        {
            section = answer.sections?.FirstOrDefault();
            done();
        }));
        if (section?.stages is not [var first, ..])
        {
            Log.Warning($"The server knows no stage of the world {world.id}.");
            yield break;
        }

        Cache.SelectStage.SelectItem(first, difficulty: 0);
        StageSelectView.PrevPlaySection = section;
        var code = 0;
        // An empty slot becomes 0 and keeps its place: units 7 and 9 with a gap between them give
        // 7, 0, 9.
        long[] units = [.. party.Slots.Select(static slot => slot?.unit_id ?? 0)];
        yield return Ask(done => MenuNetworkManager.Post_QuestStart(0, first.id, units, null, party.seq, answer =>
        {
            code = answer.quest_code;
            done();
        }));
        yield return SaveAndGo(first, party, code);
    }

    IEnumerator SaveAndGo(UserStage stage, UserParty party, int code)
    {
        Cache.IsWorldListDownloaded = Cache.IsQuietTalkListDownloaded = false;
        Cache.SectionList.Clear();
        Cache.SectionListAll.Clear();
        Cache.QuestData = new()
        {
            Sequence = QuestSequenceData.QuestSequence.ScenarioBefore,
            QuestCode = code,
            BattleStageMstId = stage.mst_id,
        };
        BattleStartManager.InitGameStart(stage, party, null, code, difficulty: 0);
        if (StageLoader.gameInfo is { } battle)
        {
            // After an interruption the script goes on with the step after this one.
            var next = Next(TutorialProgress);
            (battle.tutorialActive, battle.tutorialProgress) = (next is not null, next?.id ?? 0);
            // Saving yields the hash that the request below sends, so it has to come first.
            GameStateSave.SaveState(
                LoginController.authid, "", ServerAddress.ContinueID.ToString(CultureInfo.InvariantCulture), "", battle, out var hash);
            StageLoader.saveHash = hash;
            yield return Ask(done => MenuNetworkManager.Post_QuestSavestateActivate(code, hash, _ => done()));
        }

        ScreenFade.Instance?.SwitchScene(QuestSequenceController.SceneName, userBar: false, useFadeMark: true);
    }
}
