namespace Tomoshibi;

/// <summary>
/// Turns text assets into plain files, for those who read from a path. Each file stays as long as its bundle is the same and
/// somebody asks for it now and then.
/// </summary>
public static class BinFileCache
{
    const string InfoFile = "__info__";
    const int DaysUnused = 3;

    /// <summary>One folder an asset, below it one for the bundle's present hash.</summary>
    public static string savePath => Path.Combine(Files.Cache, "bincache");

    /// <param name="onComplete">Gets the file's path, or null; at once when the file is there.</param>
    public static void LoadFromAssetBundle(
        string assetBundleName, string assetName, string fileExt, Action<string?> onComplete, Action<float>? onProgress = null)
    {
        var (bundle, file) = (assetBundleName.ToLowerInvariant(), (assetName + fileExt).ToLowerInvariant());
        if (AssetBundleDB.MainAssetBundleManifest?.HashOf(bundle) is not { } hash || !BundleCache.IsName(bundle) || !BundleCache.IsName(file))
        {
            onComplete(null);
            return;
        }

        var entry = Path.Combine(savePath, $"{bundle}!{assetName.ToLowerInvariant()}");
        var path = Path.Combine(entry, $"{hash:x32}", file);
        if (File.Exists(path))
        {
            UpdateInfo(entry);
            onComplete(path);
            return;
        }

        AssetBundleController.LoadAsset<TextAsset>(
            bundle,
            assetName,
            asset => onComplete(asset is not null && SaveFile(entry, path, asset.Bytes) ? path : null),
            onProgress);
    }

    /// <summary>Deletes what nobody has asked for in three days.</summary>
    public static void CacheUpdate()
    {
        if (!Directory.Exists(savePath)) return;

        foreach (var entry in Directory.GetDirectories(savePath))
            if ((Time.LocalNow - LastUse(entry)).Days >= DaysUnused) Try(() => Directory.Delete(entry, recursive: true));
    }

    static bool SaveFile(string entry, string path, byte[] bytes)
    {
        CacheUpdate();
        // Older versions go.
        if (Directory.Exists(entry))
            foreach (var version in Directory.GetDirectories(entry).Where(version => version != Path.GetDirectoryName(path)))
                Try(() => Directory.Delete(version, recursive: true));
        var isSaved = Try(() =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
        });
        if (isSaved) UpdateInfo(entry);
        // Half a file would pass for a whole one.
        else Try(() => File.Delete(path));
        return isSaved;
    }

    static void UpdateInfo(string entry) =>
        Try(() =>
        {
            var now = DateTime.SpecifyKind(Time.LocalNow, DateTimeKind.Local);
            File.WriteAllBytes(Path.Combine(entry, InfoFile), BitConverter.GetBytes(now.ToBinary()));
        });

    // Without a readable time, an entry counts as old.
    static DateTime LastUse(string entry)
    {
        var time = DateTime.MinValue;
        Try(() => time = DateTime.FromBinary(BitConverter.ToInt64(File.ReadAllBytes(Path.Combine(entry, InfoFile)))));
        return time;
    }

    static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Info($"bincache: {exception.Message}");
            return false;
        }
    }
}
