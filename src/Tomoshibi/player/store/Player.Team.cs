/*
 * Wraps the server's party, arena, expedition and mission methods in Call and keeps part of what
 * they change. TeamInfo fills TeamData in the order of seq, and TeamEntry relies on that order,
 * since it overwrites the saved parties by position. Three calls also report to the home tutorial
 * once they are done: TeamEntry by the state it sent, the two mission calls by the state at that
 * moment.
 */
namespace Tomoshibi;

// Parties, arena, expeditions and missions.
public static partial class Player
{
    /// <summary>
    /// Empty entries have to go before the sort, which reads seq of each party. If WithoutHoles
    /// gives null, so does the whole chain, and TeamData becomes null, not empty.
    /// </summary>
    public static JsonRpcPacket? TeamInfo(Action<JsonRpc.TeamInfoRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.TeamInfo(success, error, Retry),
            beforeMerge: response => TeamData = WithoutHoles(response.team_list)?.OrderBy(party => party.seq).ToArray());

    /// <summary>Saves the five quest parties and the arena party.</summary>
    public static JsonRpcPacket? TeamEntry(
        UserParty slot_quest1, UserParty slot_quest2, UserParty slot_quest3, UserParty slot_quest4, UserParty slot_quest5,
        UserParty slot_arena, Action<JsonRpc.TeamEntry_allRes> onSuccess, JsonRpc.OnErrorCode onError)
    {
        // Read before the request goes out: the same object is sent and later decides whether the
        // tutorial is told.
        var sent = GetTutorialState();
        // The parties kept are those that were sent, not any from the answer. With seven held, the
        // six replace the first six and the seventh stays; with none held, the six are the whole
        // array. None of the six may be null, as each is copied.
        return Call(onSuccess, onError,
            (success, error) => Server.TeamEntry_all(
                slot_quest1, slot_quest2, slot_quest3, slot_quest4, slot_quest5, slot_arena, sent, success, error, Retry),
            beforeMerge: _ => KeepParties(slot_quest1, slot_quest2, slot_quest3, slot_quest4, slot_quest5, slot_arena),
            whenDone: () => TellTutorial(sent, tutorial => tutorial.PostFinished_TeamEntry = true));
    }

    // Copies, since the party pages go on editing theirs. The expedition's party, the last one, stays.
    static void KeepParties(params UserParty[] saved) =>
        TeamData = [.. saved.Select(party => party.Copy()), .. (TeamData ?? []).Skip(saved.Length)];

    public static JsonRpcPacket? ArenaInfo(Action<JsonRpc.ArenaRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Arena(success, error, Retry));

    public static JsonRpcPacket? ArenaStart(int arena_id, Action<JsonRpc.ArenaStartRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ArenaStart(arena_id, success, error, Retry));

    public static JsonRpcPacket? ArenaFinish(
        int[] option, int cleared, string quest_code, long[] enemy_ids, QuestUnit[] units, BattleReport report,
        Action<JsonRpc.ArenaFinishRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.ArenaFinish(
                option, cleared, quest_code, enemy_ids, units, report, success, error, Retry),
            afterMerge: response =>
            {
                // Without a menu instance the points are not kept here; a caller that needs them
                // has the response.
                if (MenuGameData.Instance is { } menu) menu.ArenaResultPoint = response.arena_point;
            });

    public static JsonRpcPacket? ArenaReceiveReward(
        Action<JsonRpc.ArenaReceive_rewardRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ArenaReceive_reward(success, error, Retry));

    public static JsonRpcPacket? ArenaRanking(Action<JsonRpc.ArenaRankingRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ArenaRanking(success, error, Retry));

    public static JsonRpcPacket? ExpeditionStart(
        int mst_expedition_id, UserParty team_data, Action<JsonRpc.ExpeditionStartRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.ExpeditionStart(mst_expedition_id, team_data, success, error, Retry));

    public static JsonRpcPacket? ExpeditionFinish(Action<JsonRpc.ExpeditionFinishRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ExpeditionFinish(success, error, Retry));

    /// <summary>
    /// The tutorial is told only if it still runs when the call is done, judged by s_user at that
    /// time and not by a state read beforehand.
    /// </summary>
    public static JsonRpcPacket? Mission(Action<JsonRpc.MissionRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Mission(success, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_MissionList = true));

    public static JsonRpcPacket? MissionEventPanel(Action<JsonRpc.MissionEventpanelRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.MissionEventpanel(success, error, Retry));

    /// <summary>
    /// The tutorial state is read inside the lambda, so it is the progress at the moment the
    /// request is made.
    /// </summary>
    public static JsonRpcPacket? MissionReceive(
        int[] target_mst_ids, Action<JsonRpc.MissionReceiveRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.MissionReceive(target_mst_ids, GetTutorialState(), success, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_MissionReceive = true));
}
