namespace Tomoshibi;

/// <summary>
/// Loads assets out of content bundles. It knows those that ship with the game, in the folder "bundles"; nothing is
/// downloaded yet.
/// </summary>
public sealed class AssetBundleController : Component
{
    /// <summary>Gets the asset, or null. A routine that it returns runs to its end while the bundle is still open.</summary>
    public delegate IEnumerator? OnLoadDelegate(object? asset, object? etc);
    public delegate void OnProgressDelegate(float progress, object? etc);

    static AssetBundleController? s_instance;

    public static AssetBundleController instance =>
        s_instance.OrNull() ?? new Node(nameof(AssetBundleController)).Add<AssetBundleController>();

    /// <param name="_etc">Handed back to <paramref name="onComplete"/>.</param>
    /// <param name="_prog_etc">Handed back to <paramref name="onProgress"/>.</param>
    public static Routine LoadAsset<T>(
        string assetBundleName, string assetName, object? _etc, object? _prog_etc,
        OnLoadDelegate? onComplete, OnProgressDelegate? onProgress) where T : class
    {
        return instance.StartRoutine(Load());

        IEnumerator Load()
        {
            using var sleepLock = new SleepLock();
            var bundle = Open(assetBundleName);
            var loading = bundle?.Load(assetName, typeof(T));
            if (loading is not null) yield return loading;

            onProgress?.Invoke(1, _prog_etc);
            yield return new SafeEnumerator(onComplete?.Invoke(loading?.Result, _etc));
            bundle?.Close();
        }
    }

    protected override void OnCreated() => Util.RegisterSingleton(this, ref s_instance);

    static Bundle? Open(string name)
    {
        // Some names come from the server.
        var folder = Path.Combine(Files.Shipped, "bundles") + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(folder + name);
        try
        {
            if (path.StartsWith(folder, StringComparison.Ordinal) && File.Exists(path)) return Bundle.Open(name, File.ReadAllBytes(path));

            Log.Warning($"AssetBundle Not Found: {name}");
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            Log.Error($"{name}: {e.Message}");
        }
        return null;
    }
}
