using System.IO.Hashing;
using System.Runtime.CompilerServices;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Delivery;

/// <summary>
/// Keeps what was made, as long as the sources stay as they were. So each thing is made only once, whichever program and
/// folder it is for.
/// </summary>
sealed class Workshop
{
    /// <summary>For how many states of the sources things are kept. All pictures together take 130 MB, and a painter tries many colours in a day.</summary>
    const int MostShelves = 3;

    static readonly TimeSpan s_keptFor = TimeSpan.FromDays(1);

    // The code of each type, by the type's name.
    static readonly ILookup<string, string> s_code = FilesOf(SourceFolder(), "*.cs").ToLookup(static file => Path.GetFileName(file).Split('.')[0]);

    readonly string[] _sources;
    readonly string _shelf;

    /// <param name="sources">Files and folders below src that the results depend on.</param>
    public Workshop(string name, params IReadOnlyList<string> sources) : this(name, default, sources)
    {
    }

    /// <param name="rows">The rows of tables that the results depend on, too.</param>
    public Workshop(string name, ReadOnlySpan<byte> rows, params IReadOnlyList<string> sources)
    {
        Name = name;
        _sources = [.. sources.Select(static source => Path.GetFullPath(Path.Combine(SourceFolder(), source)))];
        var room = Path.Combine(SourceFolder(), "Tomoshibi.Content", "obj", "made", name);
        _shelf = Path.Combine(room, HashOf(_sources, rows));
        Directory.CreateDirectory(_shelf);
        Directory.SetLastWriteTimeUtc(_shelf, DateTime.UtcNow);
        // Who goes back to an older branch finds its things again for a while.
        foreach (var (newer, old) in Directory.GetDirectories(room).OrderByDescending(Directory.GetLastWriteTimeUtc).Index())
            if (newer >= MostShelves || DateTime.UtcNow - Directory.GetLastWriteTimeUtc(old) > s_keptFor) Delete(old);
    }

    /// <summary>What it makes.</summary>
    public string Name { get; }

    /// <summary>The shelf lacked something, so it was made now.</summary>
    public bool HasMade { get; private set; }

    /// <summary>Puts a thing in its place, and makes it only if the shelf has none.</summary>
    /// <exception cref="InvalidOperationException">The thing holds something whose code is not among the sources.</exception>
    public void Deliver(string path, Func<byte[]> make)
    {
        var kept = Path.Combine(_shelf, Path.GetFileName(path));
        if (!File.Exists(kept))
        {
            HasMade = true;
            var thing = make();
            if (Bundle.IsWhole(thing)) CheckSources(thing);
            // Another program may be making the same.
            var part = $"{kept}.{Environment.ProcessId}";
            File.WriteAllBytes(part, thing);
            File.Move(part, kept, overwrite: true);
        }

        Copy(kept, path);
    }

    /// <summary>The file of a type whose code isn't among the sources: after a change there, nothing would be made again.</summary>
    /// <returns>Null if it is among them, or the type has no file of its own.</returns>
    public string? Misses(string type)
    {
        if (!type.StartsWith(nameof(Tomoshibi))) return null;

        var files = s_code[type.Split('[')[0].Split('.')[^1].Split('+', '`')[0]].ToArray();
        return files.Length == 0 || files.Any(file => Array.Exists(_sources, source => file == source || file.StartsWith(source + Path.DirectorySeparatorChar)))
            ? null
            : Path.GetRelativePath(SourceFolder(), files[0]);
    }

    /// <summary>All files in a folder below src.</summary>
    public static IEnumerable<string> FilesIn(string folder, string pattern) => FilesOf(Path.Combine(SourceFolder(), folder), pattern).Order(StringComparer.Ordinal);

    public static void Copy(string from, string to)
    {
        var (source, target) = (new FileInfo(from), new FileInfo(to));
        if (target.Exists && target.Length == source.Length && target.LastWriteTimeUtc == source.LastWriteTimeUtc) return;

        Directory.CreateDirectory(target.DirectoryName!);
        File.Copy(from, to, overwrite: true);
        File.SetLastWriteTimeUtc(to, source.LastWriteTimeUtc);
    }

    void CheckSources(byte[] bundle)
    {
        foreach (var stored in Bundle.TypesIn(bundle))
        {
            // The base classes have fields that are stored, too.
            for (var type = stored; type is not null; type = type.BaseType)
                if (Misses(type.FullName!) is { } file) throw new InvalidOperationException($"The sources of \"{Name}\" lack {file}.");
        }
    }

    static void Delete(string shelf)
    {
        try
        {
            Directory.Delete(shelf, recursive: true);
        }
        catch (IOException)
        {
            // Another program that makes content is deleting it, too.
        }
    }

    static string SourceFolder([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(file)!, "..", ".."));

    static string[] FilesOf(string folder, string pattern) => Directory.GetFiles(folder, pattern, SearchOption.AllDirectories);

    static string HashOf(IEnumerable<string> sources, ReadOnlySpan<byte> rows)
    {
        var hash = new XxHash128();
        hash.Append(rows);
        foreach (var source in sources)
        {
            var files = File.Exists(source) ? [source] : FilesOf(source, "*");
            foreach (var file in files.Order(StringComparer.Ordinal)) hash.Append(File.ReadAllBytes(file));
        }

        return Convert.ToHexStringLower(hash.GetCurrentHash());
    }
}
