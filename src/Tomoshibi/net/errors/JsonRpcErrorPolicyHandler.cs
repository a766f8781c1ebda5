namespace Tomoshibi;

/// <summary>What to do about one of the server's error numbers. Sits in a slot of <see cref="JsonRpc"/>.</summary>
public abstract class JsonRpcErrorPolicyHandler : Component
{
    /// <summary>Send the failed request again.</summary>
    public abstract bool autoRecovery { get; }

    /// <summary>A request to send before everything else, or null.</summary>
    public abstract JsonRpcPacket? ProtocolInjection();

    /// <summary>What the send queue waits for before it goes on, or null.</summary>
    public abstract IEnumerator? Execute(int code);

    /// <summary>Afterwards retry or report the request as if there were no handler.</summary>
    public abstract bool errorFallThrough { get; }
}
