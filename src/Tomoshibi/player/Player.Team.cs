/*
 * Sends the requests for parties, the arena, expeditions and missions, and keeps TeamData in step
 * with them. TeamInfo replaces TeamData with the answer's parties, while TeamEntry writes its six
 * parties over the first six places in argument order and leaves the seventh onward alone.
 * UserManager.GetPartyData finds a party by its place in that array, so both must keep the same
 * order. TeamEntry, Mission and MissionReceive also tell the tutorial when they are done.
 */
namespace Tomoshibi;

// Parties, arena, expeditions and missions.
public static partial class Player
{
    /// <summary>
    /// Sorts by seq because GetPartyData reads by place: parties arriving with seq 3, 1, 2 are
    /// stored as 1, 2, 3, and a PartyType of value 1 then reads the first. The single-argument
    /// Present is a different overload from the gift box request. If it gives null, TeamData
    /// becomes null too.
    /// </summary>
    public static JsonRpcPacket? TeamInfo(JsonRpc.OnTeamInfo onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.TeamInfoRes>(onSuccess.Invoke, onError,
            (success, error) => Server.TeamInfo(success.Invoke, error, Retry),
            beforeMerge: response => TeamData = Present(response.team_list)?.OrderBy(party => party.seq).ToArray());

    /// <summary>Saves the five quest parties and the arena party.</summary>
    public static JsonRpcPacket? TeamEntry(
        UserParty slot_quest1, UserParty slot_quest2, UserParty slot_quest3, UserParty slot_quest4, UserParty slot_quest5,
        UserParty slot_arena, JsonRpc.OnTeamEntry_all onSuccess, JsonRpc.OnErrorCode onError)
    {
        // Read once, before the request, so that the request and TellTutorial work from the same
        // state even if the tutorial moves on while the answer is awaited.
        var sent = GetTutorialState();
        return Call<JsonRpc.TeamEntry_allRes>(onSuccess.Invoke, onError,
            (success, error) => Server.TeamEntry_all(
                slot_quest1, slot_quest2, slot_quest3, slot_quest4, slot_quest5, slot_arena, sent, success.Invoke, error, Retry),
            beforeMerge: _ => KeepParties(slot_quest1, slot_quest2, slot_quest3, slot_quest4, slot_quest5, slot_arena),
            whenDone: () => TellTutorial(sent, tutorial => tutorial.PostFinished_TeamEntry = true));
    }

    // Copies, since the party pages go on editing theirs. The expedition's party, the last one, stays.
    static void KeepParties(params UserParty[] saved) =>
        TeamData = [.. saved.Select(party => party.Copy()), .. (TeamData ?? []).Skip(saved.Length)];

    public static JsonRpcPacket? ArenaInfo(JsonRpc.OnArena onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ArenaRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Arena(success.Invoke, error, Retry));

    public static JsonRpcPacket? ArenaStart(int arena_id, JsonRpc.OnArenaStart onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ArenaStartRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ArenaStart(arena_id, success.Invoke, error, Retry));

    /// <summary>
    /// The result of the match goes out as the caller gives it; the only thing stored from the
    /// answer here is the arena point.
    /// </summary>
    public static JsonRpcPacket? ArenaFinish(
        int[] option, int cleared, string quest_code, int[] enemy_ids, QuestUnit[] units, BattleReport report,
        JsonRpc.OnArenaFinish onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ArenaFinishRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ArenaFinish(
                option, cleared, quest_code, enemy_ids, units, report, success.Invoke, error, Retry),
            afterMerge: response =>
            {
                // Without a menu instance the point is not stored, but the caller still finds it
                // in the response. The value replaces the earlier one and is not added to it.
                if (MenuGameData.Instance is { } menu) menu.ArenaResultPoint = response.arena_point;
            });

    public static JsonRpcPacket? ArenaReceiveReward(JsonRpc.OnArenaReceive_reward onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ArenaReceive_rewardRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ArenaReceive_reward(success.Invoke, error, Retry));

    public static JsonRpcPacket? ArenaRanking(JsonRpc.OnArenaRanking onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ArenaRankingRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ArenaRanking(success.Invoke, error, Retry));

    /// <summary>
    /// Sends team_data without writing it to TeamData, unlike TeamEntry, which stores copies of
    /// what it sent.
    /// </summary>
    public static JsonRpcPacket? ExpeditionStart(
        int mst_expedition_id, UserParty team_data, JsonRpc.OnExpeditionStart onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ExpeditionStartRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ExpeditionStart(mst_expedition_id, team_data, success.Invoke, error, Retry));

    public static JsonRpcPacket? ExpeditionFinish(JsonRpc.OnExpeditionFinish onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ExpeditionFinishRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ExpeditionFinish(success.Invoke, error, Retry));

    /// <summary>
    /// The request carries no tutorial state, so TellTutorial is called without one.
    /// </summary>
    public static JsonRpcPacket? Mission(JsonRpc.OnMission onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.MissionRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Mission(success.Invoke, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_MissionList = true));

    public static JsonRpcPacket? MissionEventPanel(JsonRpc.OnMissionEventpanel onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.MissionEventpanelRes>(onSuccess.Invoke, onError,
            (success, error) => Server.MissionEventpanel(success.Invoke, error, Retry));

    /// <summary>
    /// Takes several missions in one request. The tutorial state is read inside the lambda, at the
    /// moment Call runs it, and is not kept for whenDone as TeamEntry does.
    /// </summary>
    public static JsonRpcPacket? MissionReceive(int[] target_mst_ids, JsonRpc.OnMissionReceive onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.MissionReceiveRes>(onSuccess.Invoke, onError,
            (success, error) => Server.MissionReceive(target_mst_ids, GetTutorialState(), success.Invoke, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_MissionReceive = true));
}
