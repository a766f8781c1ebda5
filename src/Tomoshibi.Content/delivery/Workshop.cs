using System.IO.Hashing;
using System.Runtime.CompilerServices;

namespace Tomoshibi.Content.Delivery;

/// <summary>
/// Keeps what was made, as long as the sources stay as they were. So each thing is made only once, whichever program and
/// folder it is for.
/// </summary>
sealed class Workshop
{
    static readonly TimeSpan s_keptFor = TimeSpan.FromDays(1);

    readonly string _shelf;

    /// <param name="sources">Files and folders below src that the results depend on.</param>
    public Workshop(string name, params IReadOnlyList<string> sources)
    {
        Name = name;
        var project = ProjectFolder();
        var room = Path.Combine(project, "obj", "made", name);
        _shelf = Path.Combine(room, HashOf(sources.Select(source => Path.Combine(project, "..", source))));
        Directory.CreateDirectory(_shelf);
        Directory.SetLastWriteTimeUtc(_shelf, DateTime.UtcNow);
        // Who goes back to an older branch finds its things again for a while.
        foreach (var old in Directory.GetDirectories(room))
            if (DateTime.UtcNow - Directory.GetLastWriteTimeUtc(old) > s_keptFor) Directory.Delete(old, recursive: true);
    }

    /// <summary>What it makes.</summary>
    public string Name { get; }

    /// <summary>Puts a thing in its place, and makes it only if the shelf has none.</summary>
    public void Deliver(string path, Func<byte[]> make)
    {
        var kept = Path.Combine(_shelf, Path.GetFileName(path));
        if (!File.Exists(kept))
        {
            // Another program may be making the same.
            var part = $"{kept}.{Environment.ProcessId}";
            File.WriteAllBytes(part, make());
            File.Move(part, kept, overwrite: true);
        }

        Copy(kept, path);
    }

    public static void Copy(string from, string to)
    {
        var (source, target) = (new FileInfo(from), new FileInfo(to));
        if (target.Exists && target.Length == source.Length && target.LastWriteTimeUtc == source.LastWriteTimeUtc) return;

        Directory.CreateDirectory(target.DirectoryName!);
        File.Copy(from, to, overwrite: true);
        File.SetLastWriteTimeUtc(to, source.LastWriteTimeUtc);
    }

    static string ProjectFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(Path.GetDirectoryName(file))!;

    static string HashOf(IEnumerable<string> sources)
    {
        var hash = new XxHash128();
        foreach (var source in sources)
        {
            var files = File.Exists(source) ? [source] : Directory.GetFiles(source, "*", SearchOption.AllDirectories);
            foreach (var file in files.Order(StringComparer.Ordinal)) hash.Append(File.ReadAllBytes(file));
        }

        return Convert.ToHexStringLower(hash.GetCurrentHash());
    }
}
