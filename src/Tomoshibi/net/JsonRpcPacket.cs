using System.Text;
using System.Text.Json;

namespace Tomoshibi;

/// <summary>One request to the game server, from its body to the callbacks that its answer ends in.</summary>
public abstract class JsonRpcPacket(string url, bool auth, bool https, JsonRpc.OnErrorCallback? onError)
{
    /// <summary>What happens when the transfer keeps failing.</summary>
    public enum RetryType
    {
        /// <summary>Try again, then ask the player.</summary>
        Default = 0,
        /// <summary>Report the first failure.</summary>
        Through = 1,
        /// <summary>Like <see cref="Default"/>, but a player who gives up goes back to the title.</summary>
        TitleBack = 2,
    }

    public readonly string url = url;
    /// <summary>Part of a session: the body is encrypted and carries the activity counter.</summary>
    public readonly bool auth = auth;
    public readonly bool https = https;
    public RetryType retryType;
    /// <summary>The callbacks have run, or never will. The input lock waits for this.</summary>
    public bool isDone;
    public readonly JsonRpc.OnErrorCallback? onError = onError;

    /// <summary>The finished request body.</summary>
    public string json = "";

    MemoryStream? buffer;
    Utf8JsonWriter? writer;

    /// <summary>Opens the body; its values are written to the returned writer.</summary>
    public Utf8JsonWriter BeginParams()
    {
        buffer = new MemoryStream();
        writer = new Utf8JsonWriter(buffer);
        writer.WriteStartObject();
        return writer;
    }

    public void EndParams()
    {
        if (auth) writer!.WriteString("last_activity", "placeholder");
        writer!.WriteEndObject();
        writer.Dispose();
        json = Encoding.UTF8.GetString(buffer!.GetBuffer(), 0, (int)buffer.Length);
        writer = null;
        buffer = null;
    }
}
