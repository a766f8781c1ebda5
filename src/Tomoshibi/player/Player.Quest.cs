/*
 * Sends the requests for the quest map and for starting, finishing and resuming quests through
 * Call. WorldInfo, QuestInfo and QuestFinish also pass a whenDone step that sets a flag for the
 * tutorial. QuestFinish is the only one to send the tutorial state with its request.
 */
namespace Tomoshibi;

// The quest map and the quest under way.
public static partial class Player
{
    /// <summary>
    /// Sets PostFinished_WorldList, while QuestInfo sets PostFinished_SectionList, so the tutorial
    /// can tell the two steps of the map apart.
    /// </summary>
    public static JsonRpcPacket? WorldInfo(int world_type, JsonRpc.OnQuestWorld_list onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestWorld_listRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestWorld_list(world_type, success.Invoke, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_WorldList = true));

    public static JsonRpcPacket? QuestInfo(int world_type, int world_id, JsonRpc.OnQuest onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Quest(world_type, world_id, success.Invoke, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_SectionList = true));

    /// <summary>
    /// Covers several world types in one request but sets no tutorial flag, so it cannot stand in
    /// for WorldInfo or QuestInfo where the tutorial waits for theirs.
    /// </summary>
    public static JsonRpcPacket? QuestListByType(int[] world_types, JsonRpc.OnQuestListbytype onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestListbytypeRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestListbytype(world_types, success.Invoke, error, Retry));

    public static JsonRpcPacket? QuestStart(
        int difficulty, int stage_id, long[] unit_ids, QuestFriendData? support, int partyNo,
        JsonRpc.OnQuestStart onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestStartRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestStart(difficulty, stage_id, unit_ids, support, partyNo, success.Invoke, error, Retry));

    /// <summary>
    /// The tutorial state is not a parameter: the method reads it itself, so callers cannot supply
    /// another one.
    /// </summary>
    public static JsonRpcPacket? QuestFinish(
        int[] option, int cleared, string quest_code, int[] enemy_ids, QuestUnit[] units, BattleReport report,
        JsonRpc.OnQuestFinish onSuccess, JsonRpc.OnErrorCode onError)
    {
        // Read once, before sending, and used twice: in the request and again in whenDone. The
        // flag is thus reported for the state that was sent, even if GetTutorialState() would give
        // another one by the time the request is done.
        var sent = GetTutorialState();
        return Call<JsonRpc.QuestFinishRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestFinish(
                option, cleared, quest_code, enemy_ids, units, report, sent, success.Invoke, error, Retry),
            whenDone: () => TellTutorial(sent, tutorial => tutorial.PostFinished_QuestFinish = true));
    }

    public static JsonRpcPacket? QuestOpen(int world_id, JsonRpc.OnQuestOpen onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestOpenRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestOpen(world_id, success.Invoke, error, Retry));

    public static JsonRpcPacket? QuestCount(int[] world_types, JsonRpc.OnQuestCount onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestCountRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestCount(world_types, success.Invoke, error, Retry));

    /// <summary>
    /// Sends only the code and the save_hash. Both are passed on without a check, so they must
    /// belong to the same saved quest.
    /// </summary>
    public static JsonRpcPacket? QuestContinue(
        int quest_code, string save_hash, JsonRpc.OnQuestContinue onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestContinueRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestContinue(quest_code, save_hash, success.Invoke, error, Retry));

    public static JsonRpcPacket? QuestSavestateActivate(
        int quest_code, string save_hash, JsonRpc.OnQuestSavestate_activate onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestSavestate_activateRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestSavestate_activate(quest_code, save_hash, success.Invoke, error, Retry));

    public static JsonRpcPacket? QuestHistory(int[] world_types, JsonRpc.OnQuestHistory onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.QuestHistoryRes>(onSuccess.Invoke, onError,
            (success, error) => Server.QuestHistory(world_types, success.Invoke, error, Retry));
}
