using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text.Json;

namespace Tomoshibi.Server;

/// <summary>One call of a method: what the client sent, and the player it is about. Nothing sent is trusted.</summary>
sealed class Call(GameServer server, JsonElement values, PlayerState? player)
{
    /// <summary>No honest list is longer: the client caps its own choices far below.</summary>
    const int LongestList = 1000;

    public GameServer Server => server;

    /// <summary>The caller's state. Changes are kept and sent unless the method throws.</summary>
    public PlayerState Player => player ?? throw new ProtocolException(ProtocolNumber.UnknownUser, "The session has no player.");

    /// <summary>The caller's account.</summary>
    public long Account => Player.user.id;

    /// <summary>The session that the call opened, if it did.</summary>
    public Session? OpenedSession { get; private set; }

    public DateTime Now => server.Options.Clock.GetLocalNow().DateTime;

    /// <summary>What the call handed out, for the screen to show.</summary>
    public List<RewardData> Results { get; } = [];

    /// <summary>Adds lists to the answer that the client does not hold yet, whatever changed in them.</summary>
    public Action<PlayerCommonData, PlayerState>? Reload { get; set; }

    public int Int(string name) => Number(Value(name), name);

    public long Long(string name) => LongNumber(Value(name), name);

    public bool Bool(string name) => Value(name).ValueKind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => throw Malformed(name),
    };

    /// <summary>A text of at most that many characters; null counts as empty.</summary>
    public string Text(string name, int longest)
    {
        if (Value(name).ValueKind is not (JsonValueKind.String or JsonValueKind.Null)) throw Malformed(name);

        var text = Read<string>(Value(name), name) ?? "";
        return text.Length <= longest ? text : throw Malformed(name);
    }

    /// <summary>A list of ids; the client leaves the key out when it has none.</summary>
    public long[] Longs(string name) => List(name, element => LongNumber(element, name));

    public int[] Ints(string name) => List(name, element => Number(element, name));

    /// <summary>A record, or null.</summary>
    public T? Record<T>(string name) where T : WireRecord => Read<T>(Value(name), name);

    public T[] Records<T>(string name) where T : WireRecord => List(name, element => Read<T>(element, name) ?? throw Malformed(name));

    /// <summary>The client's own name for a request that it may repeat: 32 hexadecimal characters.</summary>
    public string Id(string name)
    {
        var id = Text(name, 32);
        return id.Length == 32 && id.All(char.IsAsciiHexDigit) ? id : throw Malformed(name);
    }

    public Session OpenSession(long? account, string aid, string skey, string loggedInAt)
    {
        OpenedSession = new Session(RandomNumberGenerator.GetHexString(32), account, JsonRpc.SessionKey(aid, skey, loggedInAt));
        server.Store.AddSession(OpenedSession);
        return OpenedSession;
    }

    /// <summary>A client whose answer gets lost learns from the number whether it has paid.</summary>
    public void CountPayment() => Player.player_info.payments++;

    public ProtocolException Malformed(string name) => new(ProtocolNumber.InvalidParameter, $"\"{name}\" is missing or wrong.");

    /// <summary>Refuses the call unless the condition holds.</summary>
    public static void Require(
        [DoesNotReturnIf(false)] bool condition, string reason, RefusalCode code = RefusalCode.NotPossible)
    {
        if (!condition) throw new RefusalException(code, reason);
    }

    JsonElement Value(string name) => values.TryGetProperty(name, out var value) ? value : throw Malformed(name);

    T[] List<T>(string name, Func<JsonElement, T> read)
    {
        if (!values.TryGetProperty(name, out var list)) return [];
        if (list.ValueKind != JsonValueKind.Array || list.GetArrayLength() > LongestList) throw Malformed(name);
        return [.. list.EnumerateArray().Select(read)];
    }

    int Number(JsonElement value, string name) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : throw Malformed(name);

    long LongNumber(JsonElement value, string name) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt64(out var number) ? number : throw Malformed(name);

    T? Read<T>(JsonElement value, string name) where T : class
    {
        try
        {
            return ServerJson.Read<T?>(value.GetRawText());
        }
        catch (JsonException)
        {
            throw Malformed(name);
        }
    }
}
