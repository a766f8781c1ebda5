namespace Tomoshibi;

public sealed partial class UnitFactory
{
    const int MotionCapacity = 30;

    readonly CachedDictionary<string, AssetData> loadedUnitDBM = new();
    readonly CachedDictionary<string, AssetData> loadedAssets = new();

    /// <summary>Loads an asset from the bundle of its name. The scene says whether it is kept.</summary>
    /// <param name="onComplete">Gets it, or null: before this returns if it is there already.</param>
    Routine LoadAsset<T>(string path, Action<T?> onComplete, Action<float>? onProgress = null) where T : class =>
        Load(loadedAssets, cacheEnable ? int.MaxValue : 0, path, onComplete, onProgress);

    /// <summary>Loads a template of motions. The last ones are kept in any case: units share them.</summary>
    Routine LoadUnitDBM(string path, Action<Node?> onComplete, Action<float>? onProgress) =>
        Load(loadedUnitDBM, cacheEnable ? int.MaxValue : MotionCapacity, path, onComplete, onProgress);

    Routine Load<T>(
        CachedDictionary<string, AssetData> cache, int capacity, string path, Action<T?> onComplete, Action<float>? onProgress)
        where T : class
    {
        cache.SetCapacity(capacity);
        if (!cache.TryGetValue(path, out var data))
        {
            var loading = data = new AssetData();
            cache.Add(path, loading);
            AssetBundleController.LoadAsset<T>(
                path.ToLowerInvariant(), path, asset => (loading.obj, loading.done) = (asset, true), onProgress);
        }

        return StartRoutine(DownloadWaiting(data!, onComplete));
    }

    static IEnumerator DownloadWaiting<T>(AssetData data, Action<T?> onComplete) where T : class
    {
        while (!data.done) yield return null;

        Util.Guard(() => onComplete(data.obj as T));
    }

    /// <summary>An asset that several may wait for. What could not be loaded is not tried again.</summary>
    sealed class AssetData
    {
        public object? obj;
        public bool done;
    }
}
