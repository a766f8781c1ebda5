namespace Tomoshibi;

/// <summary>The request of one server method: reads the answer into <typeparamref name="TRes"/> and hands it on.</summary>
public abstract class MethodPacket<TRes>(
    string url, bool auth, bool https, Action<TRes> onSuccess, JsonRpc.OnErrorCallback? onError)
    : JsonRpcPacket(url, auth, https, onError)
    where TRes : Response, new()
{
    protected readonly Action<TRes> onSuccess = onSuccess;
}
