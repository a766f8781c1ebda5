namespace Tomoshibi.Engine;

/// <summary>
/// The three folders of the program. Each can be set before the start: tests use fresh ones, and two clients on one
/// machine keep theirs apart.
/// </summary>
public static class Files
{
    static string? s_persistent;
    static string? s_cache;
    static string? s_shipped;

    /// <summary>What must last: accounts, settings, unfinished battles.</summary>
    public static string Persistent
    {
        get => s_persistent ??= Made(PersistentOf(AppName));
        set => s_persistent = Made(value);
    }

    /// <summary>What can be fetched or made again.</summary>
    public static string Cache
    {
        get => s_cache ??= Made(DefaultCache());
        set => s_cache = Made(value);
    }

    /// <summary>What came with the program. Read only.</summary>
    public static string Shipped
    {
        get => s_shipped ??= Path.Combine(AppContext.BaseDirectory, "content");
        set => s_shipped = Path.GetFullPath(value);
    }

    /// <summary>Where that program of this user keeps what must last, unless it was told otherwise.</summary>
    public static string PersistentOf(string program) =>
        Path.Combine(HomeOf(Environment.SpecialFolder.LocalApplicationData), program);

    static string AppName => AppDomain.CurrentDomain.FriendlyName;

    internal static void Reset() => s_persistent = s_cache = s_shipped = null;

    static string DefaultCache()
    {
        if (OperatingSystem.IsWindows()) return Path.Combine(Persistent, "cache");

        var home = HomeOf(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsMacOS()) return Path.Combine(home, "Library", "Caches", AppName);

        var caches = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
        return Path.Combine(string.IsNullOrEmpty(caches) ? Path.Combine(home, ".cache") : caches, AppName);
    }

    // Service accounts have no home; they get the system's folder for temporary files.
    static string HomeOf(Environment.SpecialFolder folder)
    {
        var path = Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
        return path.Length > 0 ? path : Path.GetTempPath();
    }

    static string Made(string folder) => Directory.CreateDirectory(folder).FullName;
}
