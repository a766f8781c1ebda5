using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Tomoshibi.Server.Tests;

/// <summary>A signed-in player whose calls hold whatever a test likes.</summary>
sealed class RawSession : IDisposable
{
    public const string Iv = "0123456789abcdef";

    readonly byte[] _key;

    RawSession(RawClient client, (string Aid, string Skey) account, byte[] key)
    {
        _key = key;
        Client = client;
        Account = account;
    }

    /// <summary>Holds the session's cookie.</summary>
    public RawClient Client { get; }

    public (string Aid, string Skey) Account { get; }

    /// <summary>The number of the last call that the server took.</summary>
    public int Counter { get; private set; }

    /// <param name="account">To log in to; without one a new account is made.</param>
    public static async Task<RawSession> Open(LocalServer server, (string Aid, string Skey)? account = null)
    {
        var client = new RawClient(server);
        var (aid, skey) = account ?? await SignUp(server);
        var login = await Read(client.Post("auth/login", $$"""{"aid":"{{aid}}","session_token":null}"""));
        return new RawSession(client, (aid, skey), JsonRpc.SessionKey(aid, skey, login.GetProperty("logged_in_at").GetString()!));
    }

    public static async Task<(string Aid, string Skey)> SignUp(LocalServer server)
    {
        using var client = new RawClient(server);
        var account = await Read(client.Post("auth/signup", $$"""{"name":"ナナシ","uid":"{{JsonRpc.NewGuid()}}"}"""));
        return (account.GetProperty("aid").GetString()!, account.GetProperty("skey").GetString()!);
    }

    public void Dispose() => Client.Dispose();

    /// <summary>Sends the body as it is.</summary>
    public Task<HttpResponseMessage> Post(string method, string body) => Client.Post(method, Encrypt(_key, body), Iv);

    /// <summary>Sends the values as the next call in turn; answers "res", or minus the number of a protocol error.</summary>
    public async Task<int> Call(string method, string values)
    {
        var answer = await Post(method, InTurn(values));
        return answer.StatusCode == HttpStatusCode.OK ? (await Open(answer)).GetProperty("res").GetInt32() : -NumberOf(answer);
    }

    /// <summary>Like <see cref="Call"/>, for a call that the server takes; answers all that it says.</summary>
    public async Task<JsonElement> Ask(string method, string values) => await Open(await Post(method, InTurn(values)));

    /// <summary>The values as the body of the next call.</summary>
    public string InTurn(string values) => $"{values[..values.LastIndexOf('}')]},\"last_activity\":{Counter + 1}}}";

    /// <summary>Reads a whole answer, which also says how many calls the server has taken.</summary>
    async Task<JsonElement> Open(HttpResponseMessage answer)
    {
        using var aes = Aes.Create();
        aes.Key = _key;
        var iv = Convert.FromBase64String(answer.Headers.GetValues("SESSION-ID").Single());
        var plain = aes.DecryptCbc(await answer.Content.ReadAsByteArrayAsync(), iv, PaddingMode.None);
        var values = JsonDocument.Parse(Encoding.UTF8.GetString(plain).TrimEnd('\0')).RootElement;
        Counter = values.GetProperty("last_activity").GetInt32();
        return values;
    }

    public static string Encrypt(byte[] key, string body)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(body), Encoding.ASCII.GetBytes(Iv), PaddingMode.Zeros));
    }

    public static async Task<JsonElement> Read(Task<HttpResponseMessage> answer) =>
        JsonDocument.Parse(await (await answer).Content.ReadAsStringAsync()).RootElement;

    // A fault of the server itself has no number, and no test expects one.
    static int NumberOf(HttpResponseMessage answer)
    {
        Assert.True(answer.Headers.TryGetValues("NP-ERROR", out var number), $"The server failed with status {(int)answer.StatusCode}.");
        return int.Parse(number!.Single());
    }
}
