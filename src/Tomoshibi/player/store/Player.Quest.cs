/*
 * Sends the requests for the quest map and for starting, finishing and resuming quests, all
 * through Call, which merges the answer's delta before onSuccess. The two map requests WorldInfo
 * and QuestInfo, and QuestFinish, also tell the tutorial, as the last step after onSuccess; a
 * refused, lost or offline call leaves it untold. Nothing here remembers the running quest:
 * callers pass its code, hash and units each time.
 */
namespace Tomoshibi;

// The quest map and the quest under way.
public static partial class Player
{
    public static JsonRpcPacket? WorldInfo(
        int world_type, Action<JsonRpc.QuestWorld_listRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.QuestWorld_list(world_type, success, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_WorldList = true));

    public static JsonRpcPacket? QuestInfo(
        int world_type, int world_id, Action<JsonRpc.QuestRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Quest(world_type, world_id, success, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_SectionList = true));

    public static JsonRpcPacket? QuestListByType(
        int[] world_types, Action<JsonRpc.QuestListbytypeRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.QuestListbytype(world_types, success, error, Retry));

    /// <summary>
    /// stage_id is the id of a UserStage, not its mst_id; mixing them up still compiles, as both
    /// are int.
    /// </summary>
    public static JsonRpcPacket? QuestStart(
        int difficulty, int stage_id, long[] unit_ids, QuestFriendData? support, int partyNo,
        Action<JsonRpc.QuestStartRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.QuestStart(difficulty, stage_id, unit_ids, support, partyNo, success, error, Retry));

    /// <summary>
    /// The parameter units hides the store's own field of that name, so what is sent is the
    /// caller's QuestUnit array. quest_code is a string here, but an int in QuestContinue and
    /// QuestSavestateActivate.
    /// </summary>
    public static JsonRpcPacket? QuestFinish(
        int[] option, int cleared, string quest_code, long[] enemy_ids, QuestUnit[] units, BattleReport report,
        Action<JsonRpc.QuestFinishRes> onSuccess, JsonRpc.OnErrorCode onError)
    {
        // Read once, before sending: the merge and onSuccess run ahead of whenDone, and the
        // tutorial may have moved on by then. The server and TellTutorial thus get the same state.
        var sent = GetTutorialState();
        return Call(onSuccess, onError,
            (success, error) => Server.QuestFinish(
                option, cleared, quest_code, enemy_ids, units, report, sent, success, error, Retry),
            whenDone: () => TellTutorial(sent, tutorial => tutorial.PostFinished_QuestFinish = true));
    }

    public static JsonRpcPacket? QuestOpen(int world_id, Action<JsonRpc.QuestOpenRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.QuestOpen(world_id, success, error, Retry));

    public static JsonRpcPacket? QuestCount(
        int[] world_types, Action<JsonRpc.QuestCountRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.QuestCount(world_types, success, error, Retry));

    public static JsonRpcPacket? QuestContinue(
        int quest_code, string save_hash, Action<JsonRpc.QuestContinueRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.QuestContinue(quest_code, save_hash, success, error, Retry));

    public static JsonRpcPacket? QuestSavestateActivate(
        int quest_code, string save_hash, Action<JsonRpc.QuestSavestate_activateRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.QuestSavestate_activate(quest_code, save_hash, success, error, Retry));

    public static JsonRpcPacket? QuestHistory(
        int[] world_types, Action<JsonRpc.QuestHistoryRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.QuestHistory(world_types, success, error, Retry));
}
