/*
 * Asks for the two collections through Send with no body, since neither request has arguments;
 * units and memoria cards arrive in separate answers but share the row type CollectionData, so one
 * piece of code can show both.
 */
namespace Tomoshibi;

/// <summary>The dictionary of units and memoria cards that the player has met.</summary>
public partial class JsonRpc
{
    public class CollectionUnitRes : SessionResponse
    {
        public CollectionData[]? units;
    }

    public JsonRpcPacket CollectionUnit(
        Action<CollectionUnitRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("collection/unit", onSuccess, onError, retry_type);

    public class CollectionMemoriaRes : SessionResponse
    {
        public CollectionData[]? memorias;
    }

    public JsonRpcPacket CollectionMemoria(
        Action<CollectionMemoriaRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("collection/memoria", onSuccess, onError, retry_type);
}
