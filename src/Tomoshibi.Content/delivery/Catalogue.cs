using Tomoshibi.Engine;

namespace Tomoshibi.Content.Delivery;

/// <summary>Lists the bundles of a folder, so that the game can find and fetch them there.</summary>
public static class Catalogue
{
    /// <param name="first">The bundles to download ahead of play, in that order.</param>
    /// <param name="dependencies">For bundles that build on others: all that have to be open before them.</param>
    public static void WriteMain(string folder, IEnumerable<string> first, IReadOnlyDictionary<string, string[]>? dependencies = null) =>
        Write(folder, AssetBundleSign.BundleName, AssetBundleLog.BundleName,
            new AssetBundleLog { m_MainAssets = [.. first] }, dependencies);

    /// <summary>The same for the bundles of story scenes.</summary>
    public static void WriteScenario(string folder, IEnumerable<string> first) =>
        Write(folder, AssetBundleSign.ScenarioBundleName, InitialAssetBundle.BundleName,
            new InitialAssetBundle { m_AssetBundles = [.. first] }, null);

    public static UInt128 HashOf(string file) => BundleCache.HashOf(File.ReadAllBytes(file));

    static void Write(string folder, string signBundle, string listBundle, object list, IReadOnlyDictionary<string, string[]>? dependencies)
    {
        Directory.CreateDirectory(folder);
        foreach (var old in new[] { BundleCatalogue.ManifestBundle, signBundle, listBundle }) File.Delete(Path.Combine(folder, old));

        var files = FilesOf(folder);
        WriteBundle(folder, signBundle, nameof(AssetBundleSign), new AssetBundleSign
        {
            m_AssetBundles = [.. files.Select(file => file.Name)],
            m_AssetSizes = [.. files.Select(file => (int)file.Length)],
        });
        WriteBundle(folder, listBundle, list.GetType().Name, list);
        WriteBundle(folder, BundleCatalogue.ManifestBundle, BundleCatalogue.ManifestAsset, new BundleManifest(
            FilesOf(folder).Select(file => (file.Name, HashOf(file.FullName), dependencies?.GetValueOrDefault(file.Name) ?? []))));
    }

    static FileInfo[] FilesOf(string folder) =>
        [.. new DirectoryInfo(folder).EnumerateFiles().OrderBy(file => file.Name, StringComparer.Ordinal)];

    static void WriteBundle(string folder, string name, string asset, object content) =>
        File.WriteAllBytes(Path.Combine(folder, name), Bundles.Of(asset, content));
}
