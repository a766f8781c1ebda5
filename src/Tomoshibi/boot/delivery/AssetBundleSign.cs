namespace Tomoshibi;

/// <summary>How large the bundles of a catalogue are.</summary>
[Saved]
public sealed class AssetBundleSign
{
    public const string BundleName = "assetbundlesign";
    public const string ScenarioBundleName = "assetbundlesign.asset";

    /// <summary>In ordinal order, with the sizes in bytes beside them.</summary>
    public string[] m_AssetBundles = [];
    public int[] m_AssetSizes = [];

    /// <summary>0 for a bundle that is not listed.</summary>
    public int SearchAssetSizes(string assetBundleName) =>
        Array.BinarySearch(m_AssetBundles, assetBundleName, StringComparer.Ordinal) is >= 0 and var index && index < m_AssetSizes.Length
            ? m_AssetSizes[index]
            : 0;
}
