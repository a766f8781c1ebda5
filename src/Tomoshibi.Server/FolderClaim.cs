using System.Security.Cryptography;

namespace Tomoshibi.Server;

/// <summary>
/// A server's claim on a folder of players: there is only one for each, and whoever comes later finds out here where it
/// is. The lock is the system's, which takes it back however the server ends.
/// </summary>
sealed class FolderClaim : IDisposable
{
    static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(30);
    static readonly TimeSpan s_waitStep = TimeSpan.FromSeconds(0.1);

    readonly FileStream _lock;
    readonly string _note;

    FolderClaim(FileStream fileLock, string note) => (_lock, _note) = (fileLock, note);

    /// <summary>
    /// What must be the same for a game to play on a server that another game started: the code of both, and the rules.
    /// </summary>
    public static string BuildOf(string contentFolder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var type in new[] { typeof(GameServer), typeof(JsonRpc) }) hash.AppendData(type.Module.ModuleVersionId.ToByteArray());
        hash.AppendData(File.ReadAllBytes(Path.Combine(contentFolder, "master.zip")));
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>Null when another server has the folder: then <see cref="ReadNote"/> tells where it is.</summary>
    public static async Task<FolderClaim?> Take(string folder)
    {
        for (var tries = 0; tries < s_longestWait / s_waitStep; tries++)
        {
            if (TryTake(folder) is { } claim) return claim;
            if (ReadNote(folder) is not null) return null;
            // The other server is about to start, or to end.
            await Task.Delay(s_waitStep);
        }
        return null;
    }

    /// <summary>What the folder's server announced; null while there is none that takes games in.</summary>
    public static string[]? ReadNote(string folder)
    {
        try
        {
            return File.ReadAllText(NoteIn(folder)).Split(' ');
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>Tells whoever comes later where this server is. On a full disk it serves only the game that started it.</summary>
    public void Announce(params string[] words)
    {
        try
        {
            // Written aside first, so that nobody reads half a note.
            File.WriteAllText(_note + ".tmp", string.Join(' ', words));
            File.Move(_note + ".tmp", _note, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Engine.Log.Error($"Other games can't find this server: {exception.Message}");
        }
    }

    /// <summary>This server takes no more games in.</summary>
    public void Withdraw()
    {
        try
        {
            File.Delete(_note);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The folder was moved away, or somebody is just reading the note. The next server in the folder deletes it.
        }
    }

    public void Dispose()
    {
        Withdraw();
        _lock.Dispose();
    }

    static FolderClaim? TryTake(string folder)
    {
        try
        {
            var fileLock = new FileStream(Path.Combine(folder, "server.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            var claim = new FolderClaim(fileLock, NoteIn(folder));
            claim.Withdraw(); // a server that was killed leaves its note behind
            return claim;
        }
        catch (IOException)
        {
            return null;
        }
    }

    static string NoteIn(string folder) => Path.Combine(folder, "server.txt");
}
