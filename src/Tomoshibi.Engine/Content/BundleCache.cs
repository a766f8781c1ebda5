using System.IO.Hashing;

namespace Tomoshibi.Engine;

/// <summary>
/// Content bundles on this machine, by name and content hash, so that each comes over the network only once. One folder a
/// name holds the newest file.
/// </summary>
public static class BundleCache
{
    const string PartSuffix = ".part";

    // Icons are read within the frame that asks for them; waiting for the next one would take longer.
    const int SmallFile = 256 * 1024;

    static readonly TimeSpan s_longestWriting = TimeSpan.FromMinutes(10);

    static string Folder => Path.Combine(Files.Cache, "bundles");

    /// <summary>Names come from servers and lists, and become names of folders: nothing may lead out of the cache.</summary>
    public static bool IsName(string name) =>
        name.Length > 0 && name is not ("." or "..") && name.AsSpan().IndexOfAny("/\\:*?\"<>|") < 0 && !name.Any(char.IsControl);

    /// <summary>The hash by which catalogues and the cache know a bundle's file.</summary>
    public static UInt128 HashOf(ReadOnlySpan<byte> file) => XxHash128.HashToUInt128(file);

    public static bool Contains(string name, UInt128 hash) => IsName(name) && File.Exists(PathOf(name, hash));

    /// <summary>Asks for a bundle: out of the cache, or else from its address into it.</summary>
    /// <param name="baseAddress">Ends with a slash. A file address works too.</param>
    /// <param name="query">Behind the name in the address; it plays no part in the cache.</param>
    public static BundleRequest Fetch(string baseAddress, string name, UInt128 hash, string query = "") =>
        new($"{baseAddress}{name}{query}", name, hash);

    /// <summary>Forgets all bundles.</summary>
    /// <returns>Whether none is left.</returns>
    public static bool Clear()
    {
        try
        {
            if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The bundles can't be deleted: {exception.Message}");
            return false;
        }
    }

    /// <summary>
    /// Deletes what nobody has used for so long, and then the longest unused until the rest fits. What a killed program left
    /// half-written goes as well.
    /// </summary>
    public static void Trim(TimeSpan age, long size)
    {
        if (!Directory.Exists(Folder)) return;

        var left = size;
        var oldest = DateTime.UtcNow - age;
        var oldestPart = DateTime.UtcNow - s_longestWriting;
        foreach (var file in new DirectoryInfo(Folder).EnumerateFiles("*", SearchOption.AllDirectories)
            .OrderByDescending(file => file.LastWriteTimeUtc))
        {
            left -= file.Length;
            if (left < 0 || file.LastWriteTimeUtc < (file.Extension == PartSuffix ? oldestPart : oldest)) Delete(file.FullName);
        }
    }

    /// <summary>Null when the cache doesn't have it, or has it damaged.</summary>
    internal static async Task<byte[]?> Read(string name, UInt128 hash)
    {
        if (!Contains(name, hash)) return null;

        var path = PathOf(name, hash);
        try
        {
            var isSmall = new FileInfo(path).Length <= SmallFile;
            var file = isSmall ? File.ReadAllBytes(path) : await File.ReadAllBytesAsync(path).ConfigureAwait(false);
            if (HashOf(file) == hash)
            {
                File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
                return file;
            }

            Log.Warning($"The cached bundle {name} is damaged.");
            Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The cached bundle {name} can't be read: {exception.Message}");
        }

        return null;
    }

    /// <exception cref="IOException">It can't be written, as on a full disk.</exception>
    internal static async Task Write(string name, UInt128 hash, byte[] file)
    {
        var path = PathOf(name, hash);
        var folder = Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // The same bundle may be on its way twice.
        var part = $"{path}.{Guid.NewGuid():n}{PartSuffix}";
        try
        {
            await File.WriteAllBytesAsync(part, file).ConfigureAwait(false);
            File.Move(part, path, overwrite: true);
        }
        catch
        {
            Delete(part);
            throw;
        }

        foreach (var other in folder.EnumerateFiles())
            if (other.FullName != path && other.Extension != PartSuffix) Delete(other.FullName);
    }

    static string PathOf(string name, UInt128 hash) => Path.Combine(Folder, name, $"{hash:x32}");

    static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} can't be deleted: {exception.Message}");
        }
    }
}
