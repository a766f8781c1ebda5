using System.Diagnostics;
using System.Reflection;

namespace Tomoshibi.Play.Tests;

/// <summary>The built game with its own server, played from outside on the files of a new player.</summary>
sealed class BuiltGame : IDisposable
{
    /// <summary>Making the pictures and the music takes minutes the first time, and longer on a busy machine.</summary>
    static readonly TimeSpan s_longestMaking = TimeSpan.FromMinutes(30);
    static readonly TimeSpan s_longestPlay = TimeSpan.FromMinutes(20);

    static readonly string s_project = MetadataOf("Game");
    static readonly string s_configuration = MetadataOf("Configuration");

    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-play-").FullName;

    public BuiltGame()
    {
        var (code, log) = Run(
            s_longestMaking, "build", s_project, "--target:MakeWhatTheGamePlaysWith", "--configuration", s_configuration, "--nologo", "--verbosity", "quiet");
        Assert.True(code == 0, $"The game's content can't be made:\n{log}");
    }

    /// <summary>Starts the game, takes the steps one after the other, and closes it. `./play --help` explains the steps.</summary>
    public void Play(params string[] steps)
    {
        var program = Path.Combine(s_project, "bin", s_configuration, "net10.0", "Tomoshibi.dll");
        // A small picture, since a machine that only runs tests may have to draw it without a graphics card.
        var way = string.Join(';', ["size 640 360", "patience 180", .. steps]);
        var (code, log) = Run(s_longestPlay, program, "--hidden", "--data", _folder, "--players", Path.Combine(_folder, "players"), "--do", way);
        var faults = log.Split('\n').Where(IsFault).ToArray();
        Assert.True(code == 0 && faults.Length == 0, $"The game ended with {code}.\n{string.Join('\n', faults)}\n\nThe end of its log:\n{Tail(log)}");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    // The game's own faults, those of the server, and a crash of either.
    static bool IsFault(string line) =>
        line.StartsWith("Error: ") || line.StartsWith("Exception: ") || line.StartsWith("fail: ") || line.StartsWith("crit: ") || line.StartsWith("Unhandled");

    static string Tail(string log) => log[Math.Max(0, log.Length - 3000)..];

    static (int Code, string Log) Run(TimeSpan longest, params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        using var process = Process.Start(start)!;
        var log = new List<string>();
        process.OutputDataReceived += (_, line) => Add(line.Data);
        process.ErrorDataReceived += (_, line) => Add(line.Data);
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
        if (!process.WaitForExit(longest))
        {
            process.Kill(entireProcessTree: true);
            Add($"Error: it did not end within {longest}.");
        }

        process.WaitForExit();
        lock (log) return (process.ExitCode, string.Join('\n', log));

        void Add(string? line)
        {
            lock (log) log.Add(line ?? "");
        }
    }

    static string MetadataOf(string key) =>
        typeof(BuiltGame).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == key).Value!;
}
