namespace Tomoshibi;

/// <summary>Where the game keeps its files, and how it replaces them.</summary>
public static class SaveFileUtility
{
    /// <summary>For what must last: the account and the player's settings.</summary>
    public static string GetSavePath() => Files.Persistent;

    /// <summary>For what may be lost without harm.</summary>
    public static string GetCachePath() => Files.Cache;

    /// <summary>
    /// Writes the new file beside the previous one and then lets it take that one's place, so that a crash or a full disk
    /// leaves the previous content.
    /// </summary>
    internal static void ReplaceFile(string path, ReadOnlySpan<byte> content, bool onlyForOwner = false)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (onlyForOwner && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;

        var temporary = path + "new";
        // The player or the system may clear the cache folder at any time.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            File.Delete(temporary);
            using (var file = new FileStream(temporary, options))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(temporary, path, overwrite: true);
        }
        finally
        {
            if (File.Exists(temporary)) File.Delete(temporary);
        }
    }

    /// <summary>False when the file is there and cannot be deleted, which is logged.</summary>
    internal static bool DeleteFile(string path)
    {
        try
        {
            if (File.Exists(path)) File.Delete(path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception(exception);
            return false;
        }
    }
}
