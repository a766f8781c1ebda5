using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Tomoshibi;

/// <summary>The stand-in server that the game brings along. It is a program of its own and ends with the game.</summary>
public sealed class LocalServer : IDisposable
{
    static readonly TimeSpan PauseAfterFailure = TimeSpan.FromSeconds(3);

    static bool s_isWanted;

    readonly Process _process;

    LocalServer(Process process, string apiAddress, string certificate)
    {
        _process = process;
        ApiAddress = apiAddress;
        Certificate = certificate;
    }

    /// <summary>The server that plays with this game; null until it is up.</summary>
    public static LocalServer? Current { get; private set; }

    /// <summary>Ends when the server that was shipped with the game is up, or when it did not start.</summary>
    public static Task Starting { get; private set; } = Task.CompletedTask;

    public string ApiAddress { get; }

    /// <summary>The address without the path of the game's calls.</summary>
    public string Root => ApiAddress[..(ApiAddress.IndexOf('/', "https://".Length) + 1)];

    /// <summary>The fingerprint of the server's certificate, for <see cref="Web.TrustedCertificate"/>.</summary>
    public string Certificate { get; }

    /// <summary>Starts the shipped server, which keeps its players beside the game's own files, and starts it again if it falls.</summary>
    public static void Begin()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "server", "Tomoshibi.Server.dll");
        if (!File.Exists(program)) return;

        s_isWanted = true;
        var hasAnswered = new TaskCompletionSource();
        Starting = hasAnswered.Task;
        _ = KeepRunning(program, hasAnswered);
    }

    /// <summary>Ends the server with the game.</summary>
    public static void End()
    {
        s_isWanted = false;
        Current?.Dispose();
        Current = null;
    }

    /// <summary>The first of two free ports in a row. They lie below those that the system hands out, so they stay free between two starts.</summary>
    public static int FindPorts()
    {
        while (true)
        {
            var port = Random.Shared.Next(20_000, 32_000);
            if (IsFree(port) && IsFree(port + 1)) return port;
        }
    }

    /// <param name="program">The server's dll.</param>
    /// <param name="port">0 takes any free one.</param>
    /// <exception cref="InvalidOperationException">The server ended before it was up.</exception>
    public static async Task<LocalServer> Start(string program, string dataFolder, string contentFolder, int port = 0)
    {
        var start = new ProcessStartInfo("dotnet", [program, dataFolder, contentFolder, $"{port}"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };
        var process = Process.Start(start)!;
        var line = await process.StandardOutput.ReadLineAsync().ConfigureAwait(false);
        if (line?.Split(' ') is [var address, var certificate]) return new LocalServer(process, address, certificate);

        // It may still run, but not as it should.
        process.Kill();
        process.Dispose();
        throw new InvalidOperationException("The local server does not start.");
    }

    /// <summary>Types a line into the server's console; answers what the server says to it.</summary>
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

    /// <summary>The server ends by itself when its input does.</summary>
    public void Dispose()
    {
        if (!_process.HasExited) _process.StandardInput.Close();
        if (!_process.WaitForExit(5000)) _process.Kill();
        _process.Dispose();
    }

    static async Task KeepRunning(string program, TaskCompletionSource hasAnswered)
    {
        while (s_isWanted)
        {
            try
            {
                // The game knows the server by the address of its first start.
                var port = Current is null ? FindPorts() : new Uri(Current.ApiAddress).Port;
                Current = await Start(program, Path.Combine(Files.Persistent, "server"), Path.Combine(Files.Shipped, "server"), port).ConfigureAwait(false);
                // Testers may ask it for goods.
                if (BuildConfig.ServerSelectable) Current.Command("goods on");
                hasAnswered.TrySetResult();
                await Current._process.WaitForExitAsync().ConfigureAwait(false);
            }
            catch (Exception exception) when (exception is InvalidOperationException or System.ComponentModel.Win32Exception or IOException)
            {
                Log.Exception(exception);
                hasAnswered.TrySetResult();
                await Task.Delay(PauseAfterFailure).ConfigureAwait(false);
            }
        }
    }

    static bool IsFree(int port)
    {
        try
        {
            using var listener = new TcpListener(IPAddress.Loopback, port);
            listener.Start();
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
