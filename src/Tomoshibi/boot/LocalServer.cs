using System.Diagnostics;

namespace Tomoshibi;

/// <summary>The stand-in server that the game brings along. It is a program of its own and ends with the game.</summary>
public sealed class LocalServer : IDisposable
{
    readonly Process process;

    LocalServer(Process process, string apiAddress, string certificate)
    {
        this.process = process;
        ApiAddress = apiAddress;
        Certificate = certificate;
    }

    /// <summary>The server that plays with this game; null until it is up.</summary>
    public static LocalServer? Current { get; private set; }

    public string ApiAddress { get; }

    /// <summary>The address without the path of the game's calls.</summary>
    public string Root => ApiAddress[..(ApiAddress.IndexOf('/', "https://".Length) + 1)];

    /// <summary>The fingerprint of the server's certificate, for <see cref="Web.TrustedCertificate"/>.</summary>
    public string Certificate { get; }

    /// <summary>Ends when the server that was shipped with the game is up, or when there is none.</summary>
    public static Task Starting { get; private set; } = Task.CompletedTask;

    /// <summary>Starts the shipped server. It keeps its players beside the game's own files.</summary>
    public static void Begin() => Starting = StartShipped();

    static async Task StartShipped()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "server", "Tomoshibi.Server.dll");
        if (Current is not null || !File.Exists(program)) return;

        Current = await Start(program, Path.Combine(Files.Persistent, "server"), Path.Combine(Files.Shipped, "server")).ConfigureAwait(false);
        Web.TrustedCertificate = Current.Certificate;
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

        process.Dispose();
        throw new InvalidOperationException("The local server does not start.");
    }

    /// <summary>Types a line into the server's console; answers what the server says to it.</summary>
    public string? Command(string line)
    {
        process.StandardInput.WriteLine(line);
        return process.StandardOutput.ReadLine();
    }

    /// <summary>Ends the server as a power cut would.</summary>
    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    /// <summary>The server ends by itself when its input does.</summary>
    public void Dispose()
    {
        if (Current == this) Current = null;
        if (!process.HasExited) process.StandardInput.Close();
        if (!process.WaitForExit(5000)) process.Kill();
        process.Dispose();
    }
}
