namespace Tomoshibi;

/// <summary>
/// The catalogue of all downloadable content: the main bundles, and those of the story scenes. The splash loads it anew
/// each time; until then no bundle is known.
/// </summary>
public static class AssetBundleDB
{
    /// <summary>A bundle to download ahead of play.</summary>
    /// <param name="size">In bytes; 0 when nobody knows.</param>
    public readonly record struct PrefetchAssetData(string baseAddress, string assetBundleName, UInt128 hash, int size);

    static BundleCatalogue? s_main;
    static BundleCatalogue? s_scenario;

    public static BundleManifest? MainAssetBundleManifest => s_main?.Manifest;

    public static BundleManifest? ScenarioAssetBundleManifest => s_scenario?.Manifest;

    /// <summary>Loads both catalogues from the servers of <see cref="ServerAddress"/>, or answers false and keeps none.</summary>
    public static IEnumerator Init(Action<bool> onComplete)
    {
        Forget();
        var main = new BundleCatalogue(ServerAddress.AssetServerAddress + "assetbundles/android/");
        var scenario = new BundleCatalogue(ServerAddress.ScenarioAssetServerAddress + "Android/");
        yield return main.Load<AssetBundleLog>(AssetBundleSign.BundleName, AssetBundleLog.BundleName, log => log.m_MainAssets);
        yield return scenario.Load<InitialAssetBundle>(
            AssetBundleSign.ScenarioBundleName, InitialAssetBundle.BundleName, list => list.m_AssetBundles);

        var isComplete = main.IsComplete && scenario.IsComplete;
        if (isComplete)
        {
            (s_main, s_scenario) = (main, scenario);
            // The server answers again, so downloads that got stuck before get another chance.
            AssetBundleController.ResetRetryCount();
        }

        onComplete(isComplete);
    }

    /// <summary>What is still to be downloaded ahead of play: main bundles first.</summary>
    public static List<PrefetchAssetData> CheckPrefetchList() => [.. s_main?.Missing() ?? [], .. s_scenario?.Missing() ?? []];

    internal static void Forget() => s_main = s_scenario = null;

    /// <summary>Asks for a main bundle; null when the catalogue doesn't know it.</summary>
    internal static BundleRequest? Fetch(string bundle) => s_main?.Fetch(bundle);

    // A new purge id leads past all caches between here and the server.
    internal static BundleRequest Fetch(string baseAddress, string bundle, UInt128 hash) =>
        BundleCache.Fetch(baseAddress, bundle, hash, $"?d={hash:x32}.{ServerAddress.CachePurgeID}");
}
