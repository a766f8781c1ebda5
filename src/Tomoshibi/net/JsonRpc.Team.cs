/*
 * Builds the requests that read and save the player's parties and that start and finish an
 * expedition. Each method creates its packet with the address and the callbacks, then hands it to
 * Send with the retry type and, where there are parameters, a lambda that writes the body. No
 * party is remembered here: TeamInfo delivers them to its callback, and the other requests take
 * what they need as arguments.
 */
namespace Tomoshibi;

/// <summary>The player's parties, and the expeditions they are sent on.</summary>
public partial class JsonRpc
{
    public delegate void OnTeamInfo(TeamInfoRes response);

    public class TeamInfoRes : SessionResponse
    {
        /// <summary>
        /// Null unless the answer fills it; an empty array and null are therefore two cases for the
        /// callback.
        /// </summary>
        public UserParty[]? team_list;
    }

    public class TeamInfoPacket(string url, bool auth, bool https, OnTeamInfo? onSuccess, OnErrorCallback? onError)
        : MethodPacket<TeamInfoRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket TeamInfo(OnTeamInfo? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new TeamInfoPacket(DomainName + "team/info", true, false, onSuccess, onError), retry_type);

    public delegate void OnTeamEntry_all(TeamEntry_allRes response);

    public class TeamEntry_allRes : SessionResponse;

    public class TeamEntry_allPacket(string url, bool auth, bool https, OnTeamEntry_all? onSuccess, OnErrorCallback? onError)
        : MethodPacket<TeamEntry_allRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The six parties share one type, so only their position tells them apart. An argument shifted
    /// by one place still compiles and lands under the wrong key; named arguments avoid that.
    /// </summary>
    public JsonRpcPacket TeamEntry_all(
        UserParty? slot_quest1, UserParty? slot_quest2, UserParty? slot_quest3, UserParty? slot_quest4, UserParty? slot_quest5,
        UserParty? slot_arena, TutorialState? tutorial,
        OnTeamEntry_all? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new TeamEntry_allPacket(DomainName + "team/entry_all", true, false, onSuccess, onError), retry_type, body =>
        {
            // All six slots are handed over even when null, so a caller cannot leave a key out by
            // passing null; WriteRecord decides what an absent party becomes.
            body.WriteRecord("slot_quest1", slot_quest1);
            body.WriteRecord("slot_quest2", slot_quest2);
            body.WriteRecord("slot_quest3", slot_quest3);
            body.WriteRecord("slot_quest4", slot_quest4);
            body.WriteRecord("slot_quest5", slot_quest5);
            body.WriteRecord("slot_arena", slot_arena);
            body.WriteRecord("tutorial", tutorial);
        });

    public delegate void OnExpeditionStart(ExpeditionStartRes response);

    public class ExpeditionStartRes : SessionResponse;

    public class ExpeditionStartPacket(string url, bool auth, bool https, OnExpeditionStart? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExpeditionStartRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The party travels in the request itself. Nothing is taken from an earlier TeamEntry_all, so
    /// the caller must pass the party it means.
    /// </summary>
    public JsonRpcPacket ExpeditionStart(
        int mst_expedition_id, UserParty? team_data,
        OnExpeditionStart? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExpeditionStartPacket(DomainName + "expedition/start", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("mst_expedition_id", mst_expedition_id);
            body.WriteRecord("team_data", team_data);
        });

    public delegate void OnExpeditionFinish(ExpeditionFinishRes response);

    public class ExpeditionFinishRes : SessionResponse;

    public class ExpeditionFinishPacket(string url, bool auth, bool https, OnExpeditionFinish? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ExpeditionFinishRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes no id and writes no body parameters, so the request itself does not name the
    /// expedition to finish.
    /// </summary>
    public JsonRpcPacket ExpeditionFinish(OnExpeditionFinish? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ExpeditionFinishPacket(DomainName + "expedition/finish", true, false, onSuccess, onError), retry_type);
}
