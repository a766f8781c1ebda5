using System.Text;

namespace Tomoshibi;

/// <summary>What a request carries besides its body, and how an answer is taken apart.</summary>
public partial class JsonRpc
{
    public void SetDefaultHeader(JsonRpcPacket packet)
    {
        // An invalid address fails when the request is sent, like an unreachable one.
        if (Uri.TryCreate(packet.url, UriKind.Absolute, out var url) && GetCookieString(url.Host, GetURLPath(url)) is { Length: > 0 } cookies)
            packet.headers["Cookie"] = cookies;
        packet.headers["np-version"] = "1.0.0";
        packet.headers["np-branch"] = "master";
    }

    /// <summary>The text of a session's JSON answer; empty when it is damaged.</summary>
    public string DecodeResponseJson(WebRequest www) => TextOf(DecodeResponseMSG(www));

    /// <summary>The bytes of a session's MessagePack answer; none when it is damaged.</summary>
    public byte[] DecodeResponseMSG(WebRequest www)
    {
        var iv = new byte[16];
        if (Convert.TryFromBase64String(HeaderOf(www, "SESSION-ID"), iv, out var length) && length == iv.Length)
            return DecryptBytes(SessionKey(AuthID, SaltKey, LoggedInAt), iv, www.Data, HeaderIs(www, "NP-COMPRESSION", "applied"));

        Log.Error($"No key to the answer of {www.Address}");
        return [];
    }

    object BodyOf(JsonRpcPacket packet, WebRequest www)
    {
        var isMessagePack = HeaderIs(www, "NP-ENCODE", "messagepack");
        if (!packet.auth) return isMessagePack ? www.Data : www.Text;
        return isMessagePack ? DecodeResponseMSG(www) : DecodeResponseJson(www);
    }

    static bool IsSuccess(WebRequest www) => !www.Failed && www.Status is >= 200 and <= 300;

    static bool IsOverloaded(WebRequest www) => www.Status is 408 or 502 or 503 or 504 or 509;

    static string ErrorNumberOf(WebRequest www)
    {
        var number = HeaderOf(www, "NP-ERROR");
        return number != "" ? number : HeaderOf(www, "ERROR");
    }

    static string HeaderOf(WebRequest www, string name) => www.AnswerHeaders.GetValueOrDefault(name, "");

    static bool HeaderIs(WebRequest www, string name, string value) =>
        HeaderOf(www, name).Equals(value, StringComparison.OrdinalIgnoreCase);

    // The last block of a session's answer is filled with zero bytes.
    static string TextOf(byte[] utf8) => Encoding.UTF8.GetString(utf8).TrimEnd(' ', '\r', '\n', '\t', '\0');
}
