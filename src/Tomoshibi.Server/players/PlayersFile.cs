using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tomoshibi.Server;

/// <summary>
/// The file with everybody's players, and its spare copy. When the file can't be read any more, or has lost what the copy
/// knows, it is put aside and the copy takes its place: the players hear of it at their next login.
/// </summary>
static class PlayersFile
{
    const string Name = "players.db";

    public static string PathIn(string folder) => Path.Combine(folder, Name);

    public static Store Open(string folder)
    {
        var (path, copy) = (PathIn(folder), CopyIn(folder));
        MakePrivate(folder);
        var kept = Look(path);
        var takesCopy = kept is { Players: > 0 } known ? IsBehind(known, copy) : Look(copy)?.Players > 0;
        if (kept is null || takesCopy) PutAside(folder);
        if (takesCopy) File.Copy(copy, path);

        var store = new Store(path);
        if (takesCopy) store.MarkRestored(File.GetLastWriteTime(copy));
        RefreshCopy(store, folder);
        return store;
    }

    /// <summary>Copies the players as they are now, unless that copy can't be read.</summary>
    public static void RefreshCopy(Store store, string folder)
    {
        var copy = CopyIn(folder);
        var draft = copy + ".tmp";
        try
        {
            lock (store.Turn)
            {
                File.Delete(draft);
                store.CopyTo(draft);
                if (Look(draft)?.Players > 0) File.Move(draft, copy, overwrite: true);
                else File.Delete(draft);
            }
        }
        catch (Exception exception) when (exception is SqliteException or IOException or UnauthorizedAccessException)
        {
            // The disk may be full. The previous copy is still there, and one can play.
            Engine.Log.Error($"The players can't be copied: {exception.Message}");
        }
    }

    static string CopyIn(string folder) => Path.Combine(folder, "copy-" + Name);

    /// <summary>
    /// The copy knows later calls, as when the file's journal was lost. A file that was played on elsewhere isn't behind: it has logins
    /// that the copy doesn't know.
    /// </summary>
    static bool IsBehind(Contents kept, string copy)
    {
        try
        {
            return Look(copy) is { Players: > 0 } copied && copied.Calls > kept.Calls
                && copied.Sessions.StartsWith(kept.Sessions, StringComparison.Ordinal);
        }
        catch (SqliteException)
        {
            return false; // one can play without the copy
        }
    }

    /// <summary>Null when the file is damaged.</summary>
    static Contents? Look(string path)
    {
        if (!File.Exists(path)) return default(Contents);

        using var connection = Store.Connect(path);
        try
        {
            connection.Open();
            using var check = connection.CreateCommand();
            check.CommandText = "PRAGMA quick_check";
            if (check.ExecuteScalar() is not "ok") return null;

            check.CommandText = """
                SELECT count(*), (SELECT count(*) + total(counter) FROM sessions),
                    coalesce((SELECT group_concat(token) FROM (SELECT token FROM sessions ORDER BY rowid)), '')
                FROM accounts HAVING total(NOT json_valid(player)) = 0
                """;
            using var row = check.ExecuteReader();
            return row.Read() ? new Contents(row.GetInt64(0), row.GetInt64(1), row.GetString(2)) : null;
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB
            || exception.SqliteExtendedErrorCode == SQLITE_IOERR_SHORT_READ)
        {
            return null;
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == SQLITE_ERROR)
        {
            return default(Contents); // emptied: there is no such table
        }
    }

    /// <summary>In a folder that was made by hand, other users could read the files that are there already.</summary>
    static void MakePrivate(string folder)
    {
        if (OperatingSystem.IsWindows()) return;

        foreach (var path in Directory.GetFiles(folder, $"*{Name}*"))
        {
            try
            {
                File.SetUnixFileMode(path, Store.OwnerOnly);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // Not every disk knows owners.
            }
        }
    }

    // With its journal, which must not be applied to the copy.
    static void PutAside(string folder)
    {
        foreach (var ending in new[] { "", "-wal", "-shm" })
        {
            var path = Path.Combine(folder, Name + ending);
            if (File.Exists(path)) File.Move(path, Path.Combine(folder, "broken-" + Name + ending), overwrite: true);
        }
    }

    /// <summary>Takes in the players that an earlier version kept beside the game's own files, accounts and all.</summary>
    public static void MoveIn(string folder, string otherFolder)
    {
        if (!File.Exists(PathIn(otherFolder)) || IsSame(folder, otherFolder)) return;

        Open(otherFolder).Dispose(); // mends it
        using (var store = new Store(PathIn(folder))) store.TakeIn(PathIn(otherFolder));

        // Not deleted, in case players are missing in the new file.
        File.Move(PathIn(otherFolder), PathIn(otherFolder) + ".moved", overwrite: true);
    }

    static bool IsSame(string folder, string other) =>
        Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) == Path.TrimEndingDirectorySeparator(Path.GetFullPath(other));

    /// <param name="Calls">All that it has ever answered.</param>
    /// <param name="Sessions">All that were ever opened, in turn.</param>
    readonly record struct Contents(long Players, long Calls, string Sessions);
}
