namespace Tomoshibi;

/// <summary>What one address has: its bundles, their sizes, and those to download ahead of play.</summary>
public sealed class BundleCatalogue(string baseAddress)
{
    public const string ManifestBundle = "Android";
    public const string ManifestAsset = "AssetBundleManifest";

    public BundleManifest? Manifest { get; private set; }

    public AssetBundleSign? Sign { get; private set; }

    public IReadOnlyList<string>? FirstBundles { get; private set; }

    public bool IsComplete => Manifest is not null && Sign is not null && FirstBundles is not null;

    /// <summary>Each of the three parts comes in a bundle of its own; one that is missing stays null.</summary>
    public IEnumerator Load<TList>(string signBundle, string listBundle, Func<TList, IReadOnlyList<string>> namesOf) where TList : class
    {
        // The manifest's own hash stands in no list, so it is fetched anew each time, past all caches on the way.
        var now = Runtime.Options.Clock.GetUtcNow().UtcDateTime.ToBinary();
        using var manifest = Web.Get($"{baseAddress}{ManifestBundle}?d={now}.{ServerAddress.CachePurgeID}");
        Log.Info("GetAssetBundle: " + manifest.Address);
        yield return manifest.Send();
        Manifest = manifest.Succeeded
            ? Read<BundleManifest>(ManifestAsset, manifest.Address, manifest.Data, null)
            : Read<BundleManifest>(ManifestAsset, manifest.Address, null, manifest.Error ?? $"Status {manifest.Status}");
        if (Manifest is null) yield break;

        using var sign = Fetch(signBundle);
        using var list = Fetch(listBundle);
        yield return Task.WhenAll(sign?.Send() ?? Task.CompletedTask, list?.Send() ?? Task.CompletedTask);
        Sign = Read<AssetBundleSign>(sign);
        FirstBundles = Read<TList>(list) is { } names ? namesOf(names) : null;
    }

    /// <summary>Null, and a line in the log, for a bundle that the manifest doesn't know.</summary>
    public BundleRequest? Fetch(string bundle)
    {
        if (Manifest?.HashOf(bundle) is { } hash) return AssetBundleDB.Fetch(baseAddress, bundle, hash);

        Log.Info("AssetBundle Not Found: " + bundle);
        return null;
    }

    /// <summary>Those of the first bundles that are not on this machine yet.</summary>
    public IEnumerable<AssetBundleDB.PrefetchAssetData> Missing() =>
        from name in FirstBundles ?? []
        let hash = Manifest?.HashOf(name)
        where hash is not null && !BundleCache.Contains(name, hash.Value)
        select new AssetBundleDB.PrefetchAssetData(baseAddress, name, hash.Value, Sign!.SearchAssetSizes(name));

    // The sign and the list are assets named like their types.
    static T? Read<T>(BundleRequest? request) where T : class =>
        request is null ? null : Read<T>(typeof(T).Name, request.Address, request.File, request.Error);

    static T? Read<T>(string asset, string address, byte[]? file, string? error) where T : class
    {
        try
        {
            if (file is not null && Bundle.ReadOne<T>(asset, file) is { } read) return read;
        }
        catch (InvalidDataException exception)
        {
            error = exception.Message;
        }

        Log.Error($"GetAssetBundle: {address}: {error ?? "no " + asset}");
        return null;
    }
}
