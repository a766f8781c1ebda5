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

    public string ApiAddress { get; }

    /// <summary>The fingerprint of the server's certificate, for <see cref="Web.TrustedCertificate"/>.</summary>
    public string Certificate { get; }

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
        if (!process.HasExited) process.StandardInput.Close();
        if (!process.WaitForExit(5000)) process.Kill();
        process.Dispose();
    }
}
