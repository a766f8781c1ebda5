using System.Diagnostics;

namespace Tomoshibi;

/// <summary>The development log of all requests and answers. Secrets never get into it.</summary>
public partial class JsonRpc
{
    const int LoggedCharacters = 12288;

    // Their requests or answers hold the keys to an account or the master data, or the proof of a purchase.
    static readonly string[] SecretMethods =
        ["user/get_transfer_code", "user/set_transfer_pass", "master/startup", "receipt/verify_android", "receipt/verify_iphone"];

    /// <summary>Turns the log on.</summary>
    public bool outputJson;

    /// <summary>Turns it on for the client that the start-up scene is about to place.</summary>
    public static bool LogsCalls { get; set; }

    /// <summary>"[name,value]," for every entry.</summary>
    public static string DumpDictionary(IEnumerable<KeyValuePair<string, string>> entries) =>
        string.Concat(entries.Select(entry => $"[{entry.Key},{entry.Value}],"));

    void LogRequest(JsonRpcPacket packet)
    {
        if (!outputJson) return;

        Log.Asked($"{packet.url} {(IsSecret(packet) ? "" : packet.json)} {DumpHeaders(packet.headers)}");
    }

    void LogHeaders(WebRequest www)
    {
        if (outputJson) Log.Asked($"responseHeaders:{DumpHeaders(www.AnswerHeaders)}");
    }

    void LogAnswer(JsonRpcPacket packet, object body, double seconds)
    {
        if (!outputJson) return;

        if (body is not string json) Log.Asked($"Recv({seconds:F3}): MessagePack");
        else if (IsSecret(packet)) Log.Asked($"Recv({seconds:F3})");
        else
        {
            Log.Asked($"Recv({seconds:F3}): {json[..Math.Min(json.Length, LoggedCharacters)]}");
            KeepAnswer(packet.url, json);
        }
    }

    [Conditional("DEBUG")]
    void KeepAnswer(string url, string json)
    {
        const string script = "index.php";
        var start = url.IndexOf(script, StringComparison.Ordinal);
        var method = start < 0 ? url[DomainName.Length..] : url[(start + script.Length)..];
        TextFileUtility.SaveTextFile(Path.Combine(SaveFileUtility.GetCachePath(), method.Replace('/', '_') + ".txt"), json, bom: false);
    }

    // The requests before a session carry the account itself.
    static bool IsSecret(JsonRpcPacket packet) => !packet.auth || SecretMethods.Any(packet.url.EndsWith);

    static string DumpHeaders(IEnumerable<KeyValuePair<string, string>> headers) =>
        DumpDictionary(headers.Where(header => !header.Key.EndsWith("Cookie", StringComparison.OrdinalIgnoreCase)));
}
