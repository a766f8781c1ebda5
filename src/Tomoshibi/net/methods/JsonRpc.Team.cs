/*
 * Wraps the party and expedition routes in typed methods that all end in Send, which gets the
 * route, both callbacks, the retry type and, where there are arguments, a callback that writes the
 * body. The response class above each method is the type its onSuccess receives. Nothing is stored
 * here: the caller gets back the packet that Send returns.
 */
namespace Tomoshibi;

/// <summary>The player's parties, and the expeditions they are sent on.</summary>
public partial class JsonRpc
{
    public class TeamInfoRes : SessionResponse
    {
        public UserParty[]? team_list;
    }

    public JsonRpcPacket TeamInfo(Action<TeamInfoRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("team/info", onSuccess, onError, retry_type);

    /// <summary>
    /// Adds no field to SessionResponse, so the saved parties have no field of their own here;
    /// TeamInfo is the call whose reply has a team_list.
    /// </summary>
    public class TeamEntry_allRes : SessionResponse;

    public JsonRpcPacket TeamEntry_all(
        UserParty? slot_quest1, UserParty? slot_quest2, UserParty? slot_quest3, UserParty? slot_quest4, UserParty? slot_quest5,
        UserParty? slot_arena, TutorialState? tutorial,
        Action<TeamEntry_allRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("team/entry_all", onSuccess, onError, retry_type, body =>
        {
            // Each slot goes to WriteRecord whether it is null or not; this method leaves none
            // out.
            body.WriteRecord("slot_quest1", slot_quest1);
            body.WriteRecord("slot_quest2", slot_quest2);
            body.WriteRecord("slot_quest3", slot_quest3);
            body.WriteRecord("slot_quest4", slot_quest4);
            body.WriteRecord("slot_quest5", slot_quest5);
            body.WriteRecord("slot_arena", slot_arena);
            body.WriteRecord("tutorial", tutorial);
        });

    public class ExpeditionStartRes : SessionResponse;

    public JsonRpcPacket ExpeditionStart(
        int mst_expedition_id, UserParty? team_data,
        Action<ExpeditionStartRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("expedition/start", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("mst_expedition_id", mst_expedition_id);
            body.WriteRecord("team_data", team_data);
        });

    public class ExpeditionFinishRes : SessionResponse;

    /// <summary>
    /// Takes no id, so the request does not say which expedition is to end.
    /// </summary>
    public JsonRpcPacket ExpeditionFinish(
        Action<ExpeditionFinishRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("expedition/finish", onSuccess, onError, retry_type);
}
