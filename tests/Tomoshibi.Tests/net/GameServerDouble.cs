/*
 * Takes the place of the network below a real JsonRpc client, so that tests run its encryption,
 * queue and retries without a connection. The constructor starts the runtime, routes Web to this
 * handler and then builds the client; Dispose undoes the first two. A request passes through
 * SendAsync, which decrypts its body, records it in Requests, waits for Delay and returns what
 * Answer makes of it. Session hides answers under a key computed from the client's own login
 * values.
 */
using System.IO.Compression;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>A client with a game server in the same process: the test says how each request is answered.</summary>
sealed class GameServerDouble : HttpMessageHandler
{
    public sealed record Request(string Path, string Body, IReadOnlyDictionary<string, string> Headers, double Time);

    public GameServerDouble(TimeProvider? clock = null)
    {
        Runtime.Start(new() { Clock = clock ?? TimeProvider.System });
        GameParts.Register();
        Web.UseHandler(this);
        Client = new Node("JsonRpc").Add<JsonRpc>();
        Client.DomainName = "https://game.test/index.php/";
        (Client.AuthID, Client.SaltKey, Client.LoggedInAt) = ("account", "salt", "2026-01-01 00:00:00");
    }

    public JsonRpc Client { get; }

    public List<Request> Requests { get; } = [];

    /// <summary>
    /// Until a test sets this, the server is unreachable.
    /// </summary>
    public Func<Request, HttpResponseMessage> Answer { get; set; } = _ => throw new HttpRequestException("No server");

    /// <summary>No answer comes before its end.</summary>
    public Task Delay { get; set; } = Task.CompletedTask;

    /// <summary>
    /// Computed anew at each use, so it follows the client into the next session when LoggedInAt
    /// changes.
    /// </summary>
    byte[] Key => JsonRpc.SessionKey(Client.AuthID, Client.SaltKey, Client.LoggedInAt);

    public static HttpResponseMessage Plain(string json) => new(HttpStatusCode.OK) { Content = new StringContent(json) };

    public static HttpResponseMessage Error(int status, string? number = null, string header = "NP-ERROR")
    {
        var answer = new HttpResponseMessage((HttpStatusCode)status);
        if (number is not null) answer.Headers.Add(header, number);
        return answer;
    }

    public HttpResponseMessage Session(string json) => Session(Encoding.UTF8.GetBytes(json), false);

    /// <summary>An answer as the session's key hides it.</summary>
    public HttpResponseMessage Session(byte[] body, bool compressed)
    {
        if (compressed)
        {
            using var packed = new MemoryStream();
            // The stream must be closed before ToArray, or the end of the packed data would be
            // missing.
            using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal)) deflate.Write(body);
            body = packed.ToArray();
        }

        using var aes = Aes.Create();
        aes.Key = Key;
        // Zero padding fills the last block up to 16 bytes, and the random IV travels in
        // SESSION-ID for the client to decrypt with.
        var answer = new HttpResponseMessage { Content = new ByteArrayContent(aes.EncryptCbc(body, aes.IV, PaddingMode.Zeros)) };
        answer.Headers.Add("SESSION-ID", Convert.ToBase64String(aes.IV));
        if (compressed) answer.Headers.Add("NP-COMPRESSION", "applied");
        return answer;
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage message, CancellationToken stop)
    {
        var headers = message.Headers.ToDictionary(header => header.Key, header => header.Value.Single());
        var form = message.Content is null ? "" : await message.Content.ReadAsStringAsync(stop);
        var body = WebUtility.UrlDecode(form.Replace("p=", ""));
        // Requests without this header are kept as they came.
        if (headers.TryGetValue("session-id", out var iv))
            body = JsonRpc.DecryptString(Key, Encoding.UTF8.GetBytes(iv), Convert.FromBase64String(body), false);

        var request = new Request(message.RequestUri!.AbsolutePath, body, headers, Time.RealNow);
        // Recorded before the wait, so a test sees requests that are still unanswered and Answer
        // finds its own request counted.
        Requests.Add(request);
        await Delay.WaitAsync(stop);
        return Answer(request);
    }

    protected override void Dispose(bool disposing)
    {
        Runtime.Stop();
        Web.UseHandler(null);
        base.Dispose(disposing);
    }
}
