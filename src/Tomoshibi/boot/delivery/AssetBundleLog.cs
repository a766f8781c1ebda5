namespace Tomoshibi;

/// <summary>The main bundles to download ahead of play, in that order.</summary>
[Saved]
public sealed class AssetBundleLog
{
    public const string BundleName = "assetbundlelog";

    public List<string> m_MainAssets = [];
}

/// <summary>The same for the bundles of story scenes.</summary>
[Saved]
public sealed class InitialAssetBundle
{
    public const string BundleName = "scenarioinitialassetbundle.asset";

    public string[] m_AssetBundles = [];
}
