/*
 * Asks the server which units and which memoria cards are in the collection, with two calls that
 * take no arguments. A call method builds its packet from DomainName and the path and hands it to
 * Send without a body writer. The packet gives its base class a lambda that forwards the typed
 * response to onSuccess.
 */
namespace Tomoshibi;

/// <summary>The dictionary of units and memoria cards that the player has met.</summary>
public partial class JsonRpc
{
    public delegate void OnCollectionUnit(CollectionUnitRes response);

    public class CollectionUnitRes : SessionResponse
    {
        public CollectionData[]? units;
    }

    /// <summary>
    /// A null onSuccess is allowed: the lambda then drops the response. The same holds for
    /// CollectionMemoriaPacket.
    /// </summary>
    public class CollectionUnitPacket(string url, bool auth, bool https, OnCollectionUnit? onSuccess, OnErrorCallback? onError)
        : MethodPacket<CollectionUnitRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket CollectionUnit(OnCollectionUnit? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new CollectionUnitPacket(DomainName + "collection/unit", true, false, onSuccess, onError), retry_type);

    public delegate void OnCollectionMemoria(CollectionMemoriaRes response);

    public class CollectionMemoriaRes : SessionResponse
    {
        public CollectionData[]? memorias;
    }

    public class CollectionMemoriaPacket(string url, bool auth, bool https, OnCollectionMemoria? onSuccess, OnErrorCallback? onError)
        : MethodPacket<CollectionMemoriaRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket CollectionMemoria(OnCollectionMemoria? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new CollectionMemoriaPacket(DomainName + "collection/memoria", true, false, onSuccess, onError), retry_type);
}
