using System.Text.Json;
using Tomoshibi.Tests;

namespace Tomoshibi.Server.Tests;

/// <summary>A server within the test, with one player, whose clock stands still at a time of the test's choice.</summary>
sealed class ClockedServer : IAsyncDisposable
{
    static readonly Dictionary<string, Func<Call, Response>> s_methods = MethodAttribute.FindAll();

    readonly TestClock _clock;
    readonly GameServer _server;

    ClockedServer(TestClock clock, GameServer server)
    {
        (_clock, _server) = (clock, server);
        Player = NewPlayer.Make(1, "トモ", clock.GetLocalNow().DateTime);
    }

    public PlayerState Player { get; }

    /// <param name="running">The server whose content this one uses, too.</param>
    public static async Task<ClockedServer> Start(RunningServer running, string now)
    {
        var clock = new TestClock();
        clock.Set(now);
        var options = new ServerOptions { DataFolder = running.ClientFolder(), ContentFolder = running.ContentFolder, Clock = clock };
        return new(clock, await GameServer.Start(options));
    }

    public ValueTask DisposeAsync() => _server.DisposeAsync();

    /// <exception cref="RefusalException">The rules of the game say no.</exception>
    public T Ask<T>(string method, string values) where T : Response =>
        (T)s_methods[method](new Call(_server, JsonDocument.Parse(values).RootElement, Player));
}
