using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>A server process of its own with a fresh folder, shared by the tests of one class.</summary>
public sealed class RunningServer : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-server").FullName;

    // The server's process has the machine's clock, but takes its time zone from here. Where it is noon, the game's day doesn't
    // turn in the middle of a test.
    static RunningServer()
    {
        Environment.SetEnvironmentVariable("TZ", $"Etc/GMT{DateTime.UtcNow.Hour - 12:+0;-0}");
        TimeZoneInfo.ClearCachedData();
    }

    public RunningServer()
    {
        Directory.CreateDirectory(ContentFolder);
        TableArchive.Save(Path.Combine(ContentFolder, "master.zip"), ShippedTables.Read());
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(ContentFolder, "Android")).FullName, "bundle"), "content");
        Process = Start();
    }

    public LocalServer Process { get; private set; }

    public static string Program => Path.Combine(AppContext.BaseDirectory, "Tomoshibi.Server.dll");

    /// <summary>Where the server keeps its players.</summary>
    public string Players => Path.Combine(_folder, "server");

    public string Database => Path.Combine(Players, "players.db");

    public string Certificate => Path.Combine(Players, "server.pfx");

    public string ContentFolder => Path.Combine(_folder, "content");

    /// <summary>A folder for one client.</summary>
    public string ClientFolder() => Directory.CreateDirectory(Path.Combine(_folder, Path.GetRandomFileName())).FullName;

    /// <summary>What the server keeps of an account's player.</summary>
    internal PlayerState Read(string aid)
    {
        using var store = new Store(Database);
        return ServerJson.Read<PlayerState>(store.LoadPlayer(store.FindAccount(aid)!.Id));
    }

    internal void Change(string aid, Action<PlayerState> change)
    {
        var player = Read(aid);
        change(player);
        using var store = new Store(Database);
        store.SavePlayer(player.user.id, player);
    }

    /// <summary>Starts the server again on what it kept, under the same address.</summary>
    /// <param name="meanwhile">Happens while it doesn't run.</param>
    public void Restart(Action? meanwhile = null)
    {
        Process.Dispose();
        meanwhile?.Invoke();
        Process = Start();
    }

    public void Dispose()
    {
        Process.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    LocalServer Start() => LocalServer.Start(Program, Players, ContentFolder).Result!;
}
