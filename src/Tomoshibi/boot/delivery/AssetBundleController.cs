namespace Tomoshibi;

/// <summary>
/// Loads assets out of the downloadable content: finds their bundle in the catalogue, gets it from the cache or the
/// server with all that it builds on, and keeps it open only as long as a load needs it.
/// </summary>
public sealed class AssetBundleController : Component
{
    /// <summary>After so many seconds without a dialog that asks the player, stuck downloads try again by themselves.</summary>
    const float TimeToAsk = 10;

    static AssetBundleController? s_instance;

    readonly Dictionary<string, BundleFetch> m_Loading = [];
    readonly Dictionary<string, LoadedAsset> m_Loaded = [];
    float _stuckFor;

    public static AssetBundleController instance =>
        s_instance.OrNull() ?? new Node(nameof(AssetBundleController)).Add<AssetBundleController>();

    /// <param name="onComplete">
    /// Gets the asset, or null. A routine that it returns runs to its end while the bundle is still open.
    /// </param>
    /// <param name="onProgress">Gets how much of the bundle has come, 0 to 1.</param>
    public static Routine LoadAsset<T>(
        string assetBundleName, string assetName, Func<T?, IEnumerator?> onComplete, Action<float>? onProgress = null) where T : class =>
        instance.StartRoutine(instance.Load(
            assetBundleName, bundle => bundle.Load(assetName, typeof(T)), asset => onComplete((T?)asset), onProgress));

    /// <inheritdoc cref="LoadAsset{T}(string, string, Func{T, IEnumerator}, Action{float})"/>
    public static Routine LoadAsset<T>(
        string assetBundleName, string assetName, Action<T?> onComplete, Action<float>? onProgress = null) where T : class =>
        LoadAsset<T>(assetBundleName, assetName, asset =>
        {
            onComplete(asset);
            return null;
        }, onProgress);

    /// <summary>Loads a bundle that holds a scene.</summary>
    /// <param name="onComplete">
    /// Gets the scene's name, or null. <see cref="Scenes.Load"/> knows it until the routine that this returns has ended.
    /// </param>
    public static Routine LoadLevel(string assetBundleName, Func<string?, IEnumerator?> onComplete, Action<float>? onProgress = null) =>
        instance.StartRoutine(instance.Load(assetBundleName, LoadScene, scene => onComplete((string?)scene), onProgress));

    /// <summary>Whether the catalogue knows the bundle.</summary>
    public static bool ExistAsset(string assetBundleName) => AssetBundleDB.MainAssetBundleManifest?.HashOf(assetBundleName) is not null;

    public static IReadOnlyList<string> GetAllAssetBundleNames() => AssetBundleDB.MainAssetBundleManifest?.BundleNames ?? [];

    /// <summary>No download gets anywhere: time to ask the player whether to try again.</summary>
    public static bool IsDownloadError() => instance.m_Loading.Count > 0 && instance.m_Loading.Values.All(fetch => fetch.IsStuck);

    public static bool IsDownloadError(string assetBundleName) => instance.m_Loading.GetValueOrDefault(assetBundleName) is { IsStuck: true };

    /// <summary>Lets the downloads that are stuck try again.</summary>
    public static void ResetRetryCount()
    {
        foreach (var fetch in instance.m_Loading.Values) fetch.ResetRetryCount();
    }

    protected override void OnCreated() => Util.RegisterSingleton(this, ref s_instance);

    // Stuck downloads try again by themselves where no dialog asks the player, as on most pages of the menu.
    protected override void OnFrame()
    {
        var isForgotten = IsDownloadError() && ErrorDialog.Registered is null && ConfirmDialog.Registered is null;
        _stuckFor = isForgotten ? _stuckFor + Time.UnscaledDelta : 0;
        if (_stuckFor > TimeToAsk) ResetRetryCount();
    }

    protected override void OnAppPaused(bool isPaused)
    {
        if (isPaused) return;

        foreach (var fetch in m_Loading.Values) fetch.ResetInterval();
    }

    static async Task<object?> LoadScene(Bundle bundle)
    {
        await bundle.PrepareScene().ConfigureAwait(false);
        return bundle.SceneName;
    }

    IEnumerator Load(string name, Func<Bundle, Task<object?>> read, Func<object?, IEnumerator?> onComplete, Action<float>? onProgress)
    {
        using var sleepLock = new SleepLock();
        var held = new List<LoadedAsset>();
        try
        {
            foreach (var dependency in DependenciesOf(name)) yield return Open(dependency, isDependency: true, held, null);
            var countBefore = held.Count;
            yield return Open(name, isDependency: false, held, Report);

            object? asset = null;
            if (held.Count > countBefore)
            {
                var reading = read(held[^1].Bundle);
                yield return reading;
                asset = reading.Result;
            }

            Report(1);
            IEnumerator? rest = null;
            Util.Guard(() => rest = onComplete(asset));
            yield return new SafeEnumerator(rest);
        }
        finally
        {
            held.ForEach(Release);
        }

        void Report(float progress)
        {
            if (onProgress is not null) Util.Guard(() => onProgress(progress));
        }
    }

    static IReadOnlyList<string> DependenciesOf(string name) => AssetBundleDB.MainAssetBundleManifest?.DependenciesOf(name) ?? [];

    /// <summary>Opens a bundle and adds it to <paramref name="held"/>, unless it can't be had.</summary>
    IEnumerator Open(string name, bool isDependency, List<LoadedAsset> held, Action<float>? onProgress)
    {
        while (m_Loading.ContainsKey(name)) yield return null;

        // A new catalogue may have another bundle of that name.
        var hash = AssetBundleDB.MainAssetBundleManifest?.HashOf(name);
        if (!m_Loaded.TryGetValue(name, out var loaded) || loaded.Hash != hash)
        {
            var fetch = m_Loading[name] = new BundleFetch(() => AssetBundleDB.Fetch(name));
            try
            {
                yield return fetch.Run(onProgress);
            }
            finally
            {
                m_Loading.Remove(name);
            }

            var buildsOn = held.Where(other => DependenciesOf(name).Contains(other.Name)).Select(other => other.Bundle).ToArray();
            if (fetch.File is null || TryOpen(name, fetch.File, buildsOn) is not { } bundle) yield break;

            if (loaded is { ReferencedCount: 0 }) loaded.Bundle.Close();
            m_Loaded[name] = loaded = new(name, hash, bundle);
        }

        loaded.IsDependency |= isDependency;
        loaded.ReferencedCount++;
        held.Add(loaded);
    }

    static Bundle? TryOpen(string name, byte[] file, Bundle[] buildsOn)
    {
        try
        {
            return Bundle.Open(name, file, buildsOn);
        }
        catch (InvalidDataException exception)
        {
            Log.Error($"{name}: {exception.Message}");
            return null;
        }
    }

    // A dependency stays open, since other bundles refer to its assets, until a new catalogue replaces it.
    void Release(LoadedAsset loaded)
    {
        var isCurrent = m_Loaded.GetValueOrDefault(loaded.Name) == loaded;
        if (--loaded.ReferencedCount > 0 || (isCurrent && loaded.IsDependency)) return;

        loaded.Bundle.Close();
        if (isCurrent) m_Loaded.Remove(loaded.Name);
    }

    sealed class LoadedAsset(string name, UInt128? hash, Bundle bundle)
    {
        public string Name => name;

        public UInt128? Hash => hash;

        public Bundle Bundle => bundle;

        /// <summary>Others build on it.</summary>
        public bool IsDependency;

        /// <summary>The loads that use it now.</summary>
        public int ReferencedCount;
    }
}
