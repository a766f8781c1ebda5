using System.Text;
using System.Text.Json;

namespace Tomoshibi;

/// <summary>One request to the game server, from its body to the callbacks that its answer ends in.</summary>
public abstract class JsonRpcPacket(string url, bool auth, JsonRpc.OnErrorCallback? onError)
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

    /// <summary>The largest one carries all master tables.</summary>
    const int LongestAnswer = 64 << 20;

    const string LastActivityPlaceholder = "\"last_activity\":\"placeholder\"";

    public readonly string url = url;

    /// <summary>
    /// Part of a session: the body is encrypted and carries the activity counter. Requests without a session have no key, and go over
    /// HTTPS.
    /// </summary>
    public readonly bool auth = auth;

    public readonly Dictionary<string, string> headers = [];
    public readonly JsonRpc.OnErrorCallback? onError = onError;
    public RetryType retryType;

    /// <summary>How often it is sent again before the player is asked.</summary>
    public int retriesLeft;

    /// <summary>The callbacks have run, or never will. The input lock waits for this.</summary>
    public bool isDone;

    /// <summary>Done without an answer, since the session has ended: no callback has run, and the player is led back to the title.</summary>
    public bool isDropped;

    /// <summary>A request of the error handling itself, which is not sent again by it.</summary>
    public bool isControlPacket;

    /// <summary>The activity counter that the answer brought.</summary>
    public int lastActivity;

    /// <summary>Why the answer could not be read, or null.</summary>
    public string? error;

    /// <summary>The finished request body.</summary>
    public string json = "";

    MemoryStream? _buffer;
    Utf8JsonWriter? writer;

    /// <summary>Opens the body; its values are written to the returned writer.</summary>
    public Utf8JsonWriter BeginParams()
    {
        _buffer = new MemoryStream();
        writer = new Utf8JsonWriter(_buffer, JsonMapper.WriterOptions);
        writer.WriteStartObject();
        return writer;
    }

    public void EndParams()
    {
        if (auth) writer!.WriteString("last_activity", "placeholder");
        writer!.WriteEndObject();
        writer.Dispose();
        json = Encoding.UTF8.GetString(_buffer!.GetBuffer(), 0, (int)_buffer.Length);
        writer = null;
        _buffer = null;
    }

    /// <summary>The request as it goes on the wire. Every attempt gets a new one, with a fresh initialisation vector.</summary>
    public WebRequest CreateWWW(string authId, string saltKey, string loggedInAt, int lastActivity)
    {
        var body = json;
        if (auth)
        {
            var iv = JsonRpc.CreateIV();
            headers["session-id"] = iv;
            var plain = json.Replace(LastActivityPlaceholder, $"\"last_activity\":{lastActivity}");
            var key = JsonRpc.SessionKey(authId, saltKey, loggedInAt);
            body = Convert.ToBase64String(JsonRpc.EncryptString(key, Encoding.UTF8.GetBytes(iv), plain));
        }

        var www = Web.PostForm(auth ? url : url.Replace("http://", "https://"), ("p", body));
        www.MaxBytes = LongestAnswer;
        foreach (var (name, value) in headers) www.Headers[name] = value;
        return www;
    }

    /// <summary>The routine that reads the answer (a text, or the bytes of a MessagePack answer) and calls back.</summary>
    public abstract IEnumerator OnSuccess(WebRequest www, object body);

    public void OnError(string error) => onError?.Invoke(error);
}
