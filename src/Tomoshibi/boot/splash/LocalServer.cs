using System.Diagnostics;
using System.Security.Cryptography;

namespace Tomoshibi;

/// <summary>
/// The stand-in server that the game brings along: a program of its own. All games on the same players share one server,
/// which the first of them starts; it ends when the last of them has left.
/// </summary>
public sealed class LocalServer : IDisposable
{
    static readonly TimeSpan PauseAfterFailure = TimeSpan.FromSeconds(3);

    /// <summary>How long the game waits for the server to be up, and for its end.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

    /// <summary>With less than this, in bytes, a server that doesn't start has most likely no room for its files.</summary>
    const long LeastRoom = 16 << 20;

    static readonly string s_usualPlayers = Files.PersistentOf("Tomoshibi.Server");

    static bool s_isWanted;

    readonly Process _process;
    readonly HttpClient _client;

    /// <summary>Open as long as both sides run: the server counts its games by it, the game sees it end with the server.</summary>
    readonly Stream _connection;

    LocalServer(Process process, HttpClient client, Stream connection, string apiAddress, string certificate)
    {
        (_process, _client, _connection) = (process, client, connection);
        (ApiAddress, Certificate) = (apiAddress, certificate);
    }

    /// <summary>The server that plays with this game; null until it is up.</summary>
    public static LocalServer? Current { get; private set; }

    /// <summary>Ends when the game has its server, or when there was none to be had.</summary>
    public static Task Starting { get; private set; } = Task.CompletedTask;

    /// <summary>Where the server keeps its players.</summary>
    public static string Players { get; set => field = Path.TrimEndingDirectorySeparator(Path.GetFullPath(value)); } = s_usualPlayers;

    public static bool HasOtherPlayers => Players != s_usualPlayers;

    /// <summary>Another version of the game is open on the same players: this one has to wait for its end.</summary>
    public static bool IsTaken { get; private set; }

    /// <summary>The players are kept where this user may not write, or on a protected disk.</summary>
    public static bool IsReadOnly
    {
        get
        {
            try
            {
                File.Create(Path.Combine(Place.FullName, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
                return false;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return true;
            }
        }
    }

    /// <summary>There is next to no room left where the players are kept.</summary>
    public static bool IsDiskFull
    {
        get
        {
            try
            {
                return new DriveInfo(Place.FullName).AvailableFreeSpace < LeastRoom;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return false;
            }
        }
    }

    public string ApiAddress { get; }

    /// <summary>The address without the path of the game's calls.</summary>
    public string Root => RootOf(ApiAddress);

    /// <summary>The fingerprint of the server's certificate, for <see cref="Web.TrustedCertificate"/>.</summary>
    public string Certificate { get; }

    /// <summary>Ctrl+C in the terminal ends the server, too: a game that closes needs no other one.</summary>
    static bool IsNeeded => s_isWanted && !Device.IsQuitting;

    /// <summary>The players' folder, or the one where it would be made.</summary>
    static DirectoryInfo Place
    {
        get
        {
            var folder = new DirectoryInfo(Players);
            while (!folder.Exists && folder.Parent is { } parent) folder = parent;
            return folder;
        }
    }

    /// <summary>Joins the server, or starts the one that was shipped with the game, and does so again whenever it falls.</summary>
    public static void Begin()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "server", "Tomoshibi.Server.dll");
        if (!File.Exists(program))
        {
            Log.Warning("Server and content aren't beside the game. To make them, start it once with: dotnet run --project src/Tomoshibi");
            return;
        }

        s_isWanted = true;
        var hasAnswered = new TaskCompletionSource();
        Starting = hasAnswered.Task;
        _ = KeepRunning(program, hasAnswered);
    }

    /// <summary>The server goes on if others play there.</summary>
    public static void End()
    {
        s_isWanted = false;
        Current?.Leave();
        Current = null;
    }

    /// <param name="program">The server's dll. It finds out by itself whether there is a server to join.</param>
    /// <param name="otherPlayers">A folder whose players move in.</param>
    /// <returns>Null when another version of the server has the players.</returns>
    /// <exception cref="InvalidOperationException">The server ended before it was up.</exception>
    public static async Task<LocalServer?> Start(string program, string players, string content, string? otherPlayers = null)
    {
        string[] arguments = [program, players, content, .. otherPlayers is null ? [] : new[] { otherPlayers }];
        try
        {
            return await Run(arguments).ConfigureAwait(false);
        }
        catch (HttpRequestException)
        {
            // The server that was joined has just ended, with its last game. This time, a new one starts.
            return await Run(arguments).ConfigureAwait(false);
        }
    }

    /// <summary>Types a line into the console of a server that this game started; answers what the server says to it.</summary>
    public string? Command(string line)
    {
        _process.StandardInput.WriteLine(line);
        return _process.StandardOutput.ReadLine();
    }

    /// <summary>Ends the server as a power cut would.</summary>
    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    /// <summary>Leaves, and waits for the end of a server that nobody else plays on.</summary>
    public void Dispose()
    {
        Leave();
        if (!_process.WaitForExit(LongestWait)) _process.Kill();
        _process.Dispose();
    }

    public void Leave()
    {
        _connection.Dispose();
        _client.Dispose();
        _process.StandardInput.Dispose();
    }

    /// <summary>Until the server ends, or this game leaves.</summary>
    public async Task WaitForEnd()
    {
        try
        {
            await _connection.CopyToAsync(Stream.Null).ConfigureAwait(false);
        }
        catch (Exception exception) when (exception is IOException or HttpRequestException or ObjectDisposedException)
        {
        }
    }

    static async Task KeepRunning(string program, TaskCompletionSource hasAnswered)
    {
        while (IsNeeded)
        {
            var server = await TryStart(program).ConfigureAwait(false);
            Current = server ?? Current;
            hasAnswered.TrySetResult();
            await (server?.WaitForEnd() ?? Task.Delay(PauseAfterFailure)).ConfigureAwait(false);
        }
    }

    static async Task<LocalServer?> TryStart(string program)
    {
        try
        {
            // Earlier versions kept the players beside the game's other files. They move into the usual folder only: their account is saved for that one.
            var earlier = HasOtherPlayers ? null : Path.Combine(Files.Persistent, "server");
            var server = await Start(program, Players, Path.Combine(Files.Shipped, "server"), earlier).ConfigureAwait(false);
            if (server is null && !IsTaken)
                Log.Error($"Another version of the game is open on the players in {Players}. To play beside it, give this one its own: --players FOLDER");
            IsTaken = server is null;
            return server;
        }
        catch (TaskCanceledException)
        {
            Log.Warning($"The local server hasn't answered within {LongestWait.TotalSeconds} s, as on a busy machine. Trying again.");
            return null;
        }
        catch (Exception exception) when (exception
            is InvalidOperationException or System.ComponentModel.Win32Exception or IOException or HttpRequestException)
        {
            if (IsNeeded) Log.Exception(exception);
            return null;
        }
    }

    static async Task<LocalServer?> Run(string[] arguments)
    {
        var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        var line = await process.StandardOutput.ReadLineAsync().ConfigureAwait(false);
        if (line == "taken") return null;
        if (line?.Split(' ') is [var address, var certificate])
        {
            var client = ClientFor(certificate);
            var connection = await client.GetStreamAsync(RootOf(address) + "company").ConfigureAwait(false);
            return new LocalServer(process, client, connection, address, certificate);
        }

        // It has named no address, but may still run.
        process.Kill();
        process.Dispose();
        throw new InvalidOperationException("The local server does not start.");
    }

    static HttpClient ClientFor(string certificate) => new(new SocketsHttpHandler
    {
        SslOptions = { RemoteCertificateValidationCallback = (_, own, _, _) => own?.GetCertHashString(HashAlgorithmName.SHA256) == certificate },
        ResponseDrainTimeout = TimeSpan.Zero, // Leave must not wait for the end of _connection: its answer has none
    })
    {
        Timeout = LongestWait,
    };

    static string RootOf(string apiAddress) => apiAddress[..(apiAddress.IndexOf('/', "https://".Length) + 1)];
}
