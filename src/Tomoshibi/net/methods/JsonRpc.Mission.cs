/*
 * Sends the mission requests through the shared Send; their answer types add no fields of their
 * own, so whatever a caller reads in onSuccess comes from SessionResponse. The separate empty
 * types still matter, because they keep a callback written for one request from being passed to
 * another.
 */
namespace Tomoshibi;

/// <summary>Missions and their rewards.</summary>
public partial class JsonRpc
{
    public class MissionRes : SessionResponse;

    public JsonRpcPacket Mission(Action<MissionRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("mission", onSuccess, onError, retry_type);

    public class MissionEventpanelRes : SessionResponse;

    public JsonRpcPacket MissionEventpanel(
        Action<MissionEventpanelRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("mission/eventpanel", onSuccess, onError, retry_type);

    public class MissionReceiveRes : SessionResponse;

    /// <summary>
    /// Takes several missions at once, by int ids; one mission is an array of one.
    /// </summary>
    public JsonRpcPacket MissionReceive(
        int[]? target_mst_ids, TutorialState? tutorial,
        Action<MissionReceiveRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("mission/receive", onSuccess, onError, retry_type, body =>
        {
            body.WriteList("target_mst_ids", target_mst_ids);
            body.WriteRecord("tutorial", tutorial);
        });
}
