/*
 * Fetches the missions and the event panel, and claims mission rewards. The three responses add no
 * fields of their own, so whatever a handler reads comes from SessionResponse. The first two calls
 * send no arguments; MissionReceive writes its own through the lambda given to Send.
 */
namespace Tomoshibi;

/// <summary>Missions and their rewards.</summary>
public partial class JsonRpc
{
    public delegate void OnMission(MissionRes response);

    /// <summary>
    /// Kept as its own type although it is empty, because MethodPacket and the delegate are typed
    /// by it and so tell the three answers apart.
    /// </summary>
    public class MissionRes : SessionResponse;

    public class MissionPacket(string url, bool auth, bool https, OnMission? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MissionRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Mission(OnMission? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MissionPacket(DomainName + "mission", true, false, onSuccess, onError), retry_type);

    public delegate void OnMissionEventpanel(MissionEventpanelRes response);

    public class MissionEventpanelRes : SessionResponse;

    public class MissionEventpanelPacket(string url, bool auth, bool https, OnMissionEventpanel? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MissionEventpanelRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket MissionEventpanel(OnMissionEventpanel? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MissionEventpanelPacket(DomainName + "mission/eventpanel", true, false, onSuccess, onError), retry_type);

    public delegate void OnMissionReceive(MissionReceiveRes response);

    public class MissionReceiveRes : SessionResponse;

    public class MissionReceivePacket(string url, bool auth, bool https, OnMissionReceive? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MissionReceiveRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Claims several missions in one request, since the ids go out as one array.
    /// </summary>
    public JsonRpcPacket MissionReceive(
        int[]? target_mst_ids, TutorialState? tutorial,
        OnMissionReceive? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MissionReceivePacket(DomainName + "mission/receive", true, false, onSuccess, onError), retry_type, body =>
        {
            // A null array leaves the key out, while an empty one is still written. The tutorial
            // record has no such test and is handed over even when null.
            if (target_mst_ids != null) body.WriteArray("target_mst_ids", target_mst_ids);
            body.WriteRecord("tutorial", tutorial);
        });
}
