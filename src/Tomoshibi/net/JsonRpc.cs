using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// The game's one client of the game server. The server's methods stand in the files named after their family
/// (<c>JsonRpc.User.cs</c>), each as a builder, an answer record, a packet and a callback type.
/// </summary>
public partial class JsonRpc
{
    /// <summary>Receives "CODE:" and the server's error number, "STATUS:" and the HTTP status, or the server's own text.</summary>
    public delegate void OnErrorCallback(string? error);
    public delegate void OnErrorCode(int code);

    /// <summary>The address that every method's path is appended to.</summary>
    public string DomainName { get; set; } = "";

    readonly LinkedList<JsonRpcPacket> m_Messages = new();

    public void MessageQueueing(JsonRpcPacket packet)
    {
        packet.isDone = false;
        m_Messages.AddLast(packet);
    }

    /// <summary>Writes the packet's body and queues it. A method without values sends the key "_".</summary>
    JsonRpcPacket Send(JsonRpcPacket packet, JsonRpcPacket.RetryType retryType, Action<Utf8JsonWriter>? writeValues = null)
    {
        var body = packet.BeginParams();
        if (writeValues == null) body.WriteNumber("_", 0);
        else writeValues(body);
        packet.EndParams();
        packet.retryType = retryType;
        MessageQueueing(packet);
        return packet;
    }

    public static int Compare(int l, int r) => l - r;
    public static int Compare(long l, long r) => l.CompareTo(r);
}
