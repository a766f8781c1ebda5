namespace Tomoshibi;

/// <summary>The request of one server method: reads the answer into <typeparamref name="TRes"/> and hands it on.</summary>
public sealed class MethodPacket<TRes>(string url, bool auth, Action<TRes>? onSuccess, JsonRpc.OnErrorCallback? onError)
    : JsonRpcPacket(url, auth, onError)
    where TRes : Response, new()
{
    public override IEnumerator OnSuccess(WebRequest www, object body)
    {
        var decode = new JsonDecode<TRes>(body);
        while (!decode.Finished && !isDropped) yield return null;
        if (isDropped) yield break;

        error = decode.GetError();
        if (decode.GetResult() is not { } response) yield break;

        if (auth && response is SessionResponse { last_activity: var counter }) lastActivity = counter;
        onSuccess?.Invoke(response);
    }
}
