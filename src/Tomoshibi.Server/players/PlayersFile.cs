using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tomoshibi.Server;

/// <summary>
/// The file with everybody's players, and its spare copy. When the file can't be read any more, or has lost everybody, it
/// is put aside and the copy takes its place: the players hear of it at their next login.
/// </summary>
static class PlayersFile
{
    const string Name = "players.db";

    public static string PathIn(string folder) => Path.Combine(folder, Name);

    public static Store Open(string folder)
    {
        var (path, copy) = (PathIn(folder), CopyIn(folder));
        var players = CountPlayers(path);
        var takesCopy = players is null or 0 && CountPlayers(copy) > 0;
        if (players is null || takesCopy) PutAside(folder);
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
                if (CountPlayers(draft) > 0) File.Move(draft, copy, overwrite: true);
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

    /// <summary>Null when the file is damaged.</summary>
    static int? CountPlayers(string path)
    {
        if (!File.Exists(path)) return 0;

        using var connection = Store.Connect(path);
        try
        {
            connection.Open();
            using var check = connection.CreateCommand();
            check.CommandText = "PRAGMA quick_check";
            if (check.ExecuteScalar() is not "ok") return null;

            check.CommandText = "SELECT count(*) FROM accounts HAVING total(NOT json_valid(player)) = 0";
            return (int?)(long?)check.ExecuteScalar();
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB
            || exception.SqliteExtendedErrorCode == SQLITE_IOERR_SHORT_READ)
        {
            return null;
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == SQLITE_ERROR)
        {
            return 0; // emptied: there is no such table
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

    /// <summary>Each game used to keep its players beside its own files. They move in with everybody else, accounts and all.</summary>
    public static void MoveIn(string folder, string otherFolder)
    {
        if (!File.Exists(PathIn(otherFolder)) || IsSame(folder, otherFolder)) return;

        Open(otherFolder).Dispose(); // mends it
        using (var store = new Store(PathIn(folder))) store.TakeIn(PathIn(otherFolder));

        // Kept for the day that somebody is missed.
        File.Move(PathIn(otherFolder), PathIn(otherFolder) + ".moved", overwrite: true);
    }

    static bool IsSame(string folder, string other) =>
        Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) == Path.TrimEndingDirectorySeparator(Path.GetFullPath(other));
}
