namespace Tomoshibi;

// How every call to the server goes. The calls themselves stand in the files named after their family.
public static partial class Player
{
    /// <summary>What callers are told when no answer came, whatever the reason.</summary>
    public const int system_error = 10000;

    const JsonRpcPacket.RetryType Retry = JsonRpcPacket.RetryType.Default;

    static JsonRpc Server => JsonRpc.instance!;

    /// <summary>
    /// Sends a request. The answer is merged into the store before the caller hears of it; a refused or lost call
    /// changes nothing. Without a server the caller gets null at once.
    /// </summary>
    /// <param name="send">Queues the request with the two handlers it is given.</param>
    /// <param name="beforeMerge">Stores what the state delta may still override.</param>
    /// <param name="afterMerge">Stores what overrides the delta.</param>
    static JsonRpcPacket? Call<TRes>(
        Action<TRes> onSuccess, JsonRpc.OnErrorCode onError, Func<Action<TRes>, JsonRpc.OnErrorCallback, JsonRpcPacket> send,
        Action<TRes>? beforeMerge = null, bool merge = true, Action<TRes>? afterMerge = null, Action? whenDone = null)
        where TRes : Response
    {
        if (offline)
        {
            onSuccess(null!);
            return null;
        }

        return send(
            response =>
            {
                if (response.res != Response.SUCCESS)
                {
                    onError(response.res);
                    return;
                }

                beforeMerge?.Invoke(response);
                if (merge) ReceivePlayerCommon(response.playercommon);
                afterMerge?.Invoke(response);
                onSuccess(response);
                whenDone?.Invoke();
            },
            _ => onError(system_error));
    }
}
