using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// The game's one client of the game server. The server's methods stand in the files named after their family
/// (<c>JsonRpc.User.cs</c>), each as an answer record and the call that asks for it.
/// </summary>
public partial class JsonRpc : Component
{
    /// <summary>Receives "CODE:" and the server's error number, "STATUS:" and the HTTP status, or the server's own text.</summary>
    public delegate void OnErrorCallback(string? error);
    public delegate void OnErrorCode(int code);

    static JsonRpc? s_instance;

    public static JsonRpc? instance => s_instance.OrNull();

    /// <summary>The address that every method's path is appended to.</summary>
    public string DomainName { get; set; } = "";

    // The values of the session, set by each login. The session's key is made from the three texts.
    public string AuthID { get; set; } = "";
    public string SaltKey { get; set; } = "";
    public string LoggedInAt { get; set; } = "";

    /// <summary>The server's count of this session's calls.</summary>
    public int LastActivity;

    /// <summary>The error number that ended the last session by force; 0 when none did.</summary>
    public int CriticalErrorCode { get; set; }

    /// <summary>
    /// The client as the start-up scene places it. A session that runs out is renewed unseen, the other errors end it; maintenance has no
    /// handler here, since the splash screen shows it itself.
    /// </summary>
    public static Node CreateNode()
    {
        var reconnection = new AutoReconnection();
        var disconnection = new ForceDisconnection();
        return new Node(nameof(JsonRpc))
        {
            Components =
            {
                reconnection,
                disconnection,
                new JsonRpc
                {
                    outputJson = LogsCalls,
                    DefInvaliteParamater = disconnection,
                    DefDatabaseError = disconnection,
                    DefInvaliteUser = disconnection,
                    DefMCryptError = disconnection,
                    DefLastActivityError = reconnection,
                    DefSessionTimeout = reconnection,
                    DefDuplicateLogin = disconnection,
                    DefMaintenanceLoginError = disconnection,
                },
            },
        };
    }

    protected override void OnCreated()
    {
        if (Util.RegisterSingleton(this, ref s_instance)) Time.Scale = 1;
    }

    /// <summary>Queues the request of a method. One without values sends the key "_".</summary>
    JsonRpcPacket Send<TRes>(
        string method, Action<TRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retryType,
        Action<Utf8JsonWriter>? writeValues = null)
        where TRes : Response, new() =>
        Send(method, auth: true, onSuccess, onError, retryType, writeValues);

    /// <param name="auth">Off for what is sent before there is a session.</param>
    JsonRpcPacket Send<TRes>(
        string method, bool auth, Action<TRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retryType,
        Action<Utf8JsonWriter>? writeValues)
        where TRes : Response, new()
    {
        var packet = new MethodPacket<TRes>(DomainName + method, auth, onSuccess, onError) { retryType = retryType };
        var body = packet.BeginParams();
        if (writeValues is null) body.WriteNumber("_", 0);
        else writeValues(body);
        packet.EndParams();
        MessageQueueing(packet);
        return packet;
    }

    public static int Compare(int l, int r) => l - r;
    public static int Compare(long l, long r) => l.CompareTo(r);
}
