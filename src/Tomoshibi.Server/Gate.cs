using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tomoshibi.Server;

/// <summary>
/// Takes requests apart, checks whose they are and whether they come in turn, has the method answer them, and keeps
/// the new state together with the answer.
/// </summary>
sealed class Gate(GameServer server, ILogger log)
{
    public const string Cookie = "sid";

    /// <summary>The calls without a session: the boot check, and those that open one.</summary>
    static readonly string[] s_open = ["boot/check", "auth/signup", "auth/login", "auth/nologin", "auth/transfer"];

    readonly Dictionary<string, Func<Call, Response>> _methods = MethodAttribute.FindAll();

    public async Task Answer(HttpContext context, string path)
    {
        if (!_methods.TryGetValue(path, out var method))
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        try
        {
            var body = await ReadBody(context.Request);
            if (s_open.Contains(path)) await AnswerOpen(context, path, method, body);
            else await AnswerSession(context, path, method, body);
        }
        catch (ProtocolException exception)
        {
            log.LogInformation("{Path}: {Number}, {Reason}", path, exception.Number, exception.Message);
            context.Response.Headers["NP-ERROR"] = $"{(int)exception.Number}";
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
        }
    }

    async Task AnswerOpen(HttpContext context, string path, Func<Call, Response> method, string body)
    {
        string answer;
        lock (server.Store.Turn)
        {
            CheckMaintenance(path);
            var call = new Call(server, Parse(body), null);
            answer = Keep(() => ServerJson.Write(Run(method, call)));
            if (call.OpenedSession is { Token: var token })
                context.Response.Headers.SetCookie = $"{Cookie}={token}; Path=/; Secure; HttpOnly";
        }

        if (server.Switches.TakeDrop()) context.Abort();
        else await context.Response.WriteAsync(answer);
    }

    async Task AnswerSession(HttpContext context, string path, Func<Call, Response> method, string body)
    {
        string answer;
        Session session;
        lock (server.Store.Turn)
        {
            CheckMaintenance(path);
            session = server.Store.FindSession(context.Request.Cookies[Cookie] ?? "")
                ?? throw new ProtocolException(ProtocolNumber.SessionTimeout, "Unknown session");
            if (session.Status == SessionStatus.Replaced)
                throw new ProtocolException(ProtocolNumber.DuplicateLogin, "Logged in elsewhere");

            var text = Decrypt(session, context.Request.Headers["session-id"].ToString(), body);
            answer = AnswerInTurn(session, path, method, text);
        }

        if (server.Switches.TakeDrop()) context.Abort();
        else await WriteEncrypted(context.Response, session, answer);
    }

    string AnswerInTurn(Session session, string path, Func<Call, Response> method, string text)
    {
        var values = Parse(text);
        var number = new Call(server, values, null).Int("last_activity");

        // The answer to this very call got lost. Giving it again is safe even when the session has run out since.
        var fingerprint = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(path + text)));
        if (number == session.Counter && fingerprint == session.LastCall) return session.LastAnswer;

        if (session.Status == SessionStatus.Expired) throw new ProtocolException(ProtocolNumber.SessionTimeout, "Session ran out");
        if (number != session.Counter + 1)
            throw new ProtocolException(ProtocolNumber.LastActivity, $"Call {number} after {session.Counter}");

        return Keep(() =>
        {
            var answer = ServerJson.Write(RunForPlayer(session, method, values, number));
            server.Store.SaveSession(session with { Counter = number, LastCall = fingerprint, LastAnswer = answer });
            return answer;
        }, session.Counter);
    }

    /// <summary>Keeps what a call changes, together with its answer. On a full disk, the call is refused and changes nothing.</summary>
    /// <param name="counter">Of the session's calls before this one.</param>
    string Keep(Func<string> call, int counter = 0)
    {
        try
        {
            return server.Store.Together(call);
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == SQLITE_FULL)
        {
            log.LogWarning("{Reason}", exception.Message);
            return ServerJson.Write(new RefusedResponse
            {
                res = (int)RefusalCode.DiskFull,
                errmsg = "端末の空き容量が足りないため、記録できません。",
                last_activity = counter,
            });
        }
    }

    Response RunForPlayer(Session session, Func<Call, Response> method, JsonElement values, int number)
    {
        var stored = session.Account is { } account ? server.Store.LoadPlayer(account) : null;
        var call = new Call(server, values, stored is null ? null : ServerJson.Read<PlayerState>(stored));
        if (stored is not null)
        {
            GameDay.Turn(call.Player, call.Now);
            TurnedClock.Mend(call.Player, call.Now);
        }

        var response = Run(method, call);
        if (response is SessionResponse answer) answer.last_activity = number;
        if (stored is null || response.res != Response.SUCCESS) return response;

        // Whoever took the account over has called with its new key, so the transfer code has done its work.
        if (call.Player.is_moving) server.Store.EndTransfer(session.Account!.Value);
        call.Player.is_moving = false;
        call.Player.Settle();
        Missions.Update(call.Player, call.Now);
        Presents.Update(call.Player, call.Now);
        response.playercommon = ChangesBy(call, ServerJson.Read<PlayerState>(stored));
        server.Store.SavePlayer(session.Account!.Value, call.Player);
        return response;
    }

    static PlayerCommon ChangesBy(Call call, PlayerState before)
    {
        var player = call.Player;
        var updates = StateDelta.Updates(before, player);
        if (player.is_client_behind)
        {
            StateDelta.AddPlayer(updates, player);
            // The game asks for them only once: it would go on offering rewards that it has, and each would be refused.
            updates.mission_list = [.. player.mission_list];
        }

        player.last_removals = StateDelta.Removals(before, player, player.is_client_behind ? player.last_removals : null);
        player.is_client_behind = false;
        call.Reload?.Invoke(updates, player);
        return new PlayerCommon
        {
            update_data = updates,
            remove_data = player.last_removals,
            results = [.. call.Results],
        };
    }

    Response Run(Func<Call, Response> method, Call call)
    {
        try
        {
            return method(call);
        }
        catch (RefusalException refusal)
        {
            log.LogInformation("Refused: {Code}, {Reason}", refusal.Code, refusal.Message);
            return new RefusedResponse { res = (int)refusal.Code, errmsg = refusal.Message };
        }
    }

    void CheckMaintenance(string path)
    {
        if (server.Switches.Maintenance) throw new ProtocolException(ProtocolNumber.Maintenance, path);
    }

    static async Task<string> ReadBody(HttpRequest request)
    {
        try
        {
            return request.HasFormContentType ? (await request.ReadFormAsync())["p"].ToString() : "";
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException)
        {
            throw new ProtocolException(ProtocolNumber.InvalidParameter, exception.Message);
        }
    }

    static JsonElement Parse(string json)
    {
        try
        {
            var values = JsonDocument.Parse(json).RootElement;
            if (values.ValueKind == JsonValueKind.Object) return values;
        }
        catch (JsonException)
        {
        }
        throw new ProtocolException(ProtocolNumber.InvalidParameter, "The body is no JSON object.");
    }

    static string Decrypt(Session session, string iv, string body)
    {
        try
        {
            using var aes = AesOf(session);
            var plain = aes.DecryptCbc(Convert.FromBase64String(body), Encoding.ASCII.GetBytes(iv), PaddingMode.None);
            return Encoding.UTF8.GetString(plain).TrimEnd('\0');
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or ArgumentException)
        {
            throw new ProtocolException(ProtocolNumber.Encryption, exception.Message);
        }
    }

    static async Task WriteEncrypted(HttpResponse response, Session session, string answer)
    {
        using var aes = AesOf(session);
        response.Headers["SESSION-ID"] = Convert.ToBase64String(aes.IV);
        await response.Body.WriteAsync(aes.EncryptCbc(Encoding.UTF8.GetBytes(answer), aes.IV, PaddingMode.Zeros));
    }

    static Aes AesOf(Session session)
    {
        var aes = Aes.Create();
        aes.Key = session.Key;
        return aes;
    }

    sealed class RefusedResponse : SessionResponse;
}
