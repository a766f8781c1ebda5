/*
 * Turns the list of shipped bundles into cache requests and leaves running them, progress and
 * questions to the base class. Open comes first, then StartCopy once. BundleFetch doesn't repeat a
 * failed request whose address lacks http at its start, unless the disk is full.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>Copies the bundles that came with the game into the cache, where the loader looks for them.</summary>
public sealed class LocalAssetBundleCopyView : BundleTransferView
{
    const string PrefabName = "PrefabLocalAssetBundleCopyView";
    const string ShippedFolder = "lab";

    public static LocalAssetBundleCopyView? Open() =>
        PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Common, true)?.Get<LocalAssetBundleCopyView>();

    public void StartCopy(AssetBundleLocal list)
    {
        // The separator at the end lets a bundle's name follow the folder directly.
        var folder = Path.Combine(Files.Shipped, ShippedFolder) + Path.DirectorySeparatorChar;
        // Names and hashes are paired by position, and Zip stops at the shorter list. A hash that
        // isn't valid hexadecimal becomes 0 instead of throwing.
        Transfer(
            from bundle in list.assetBundleNames.Zip(list.assetBundleHashes)
            let hash = UInt128.TryParse(bundle.Second, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value) ? value : default
            select (Func<BundleRequest>)(() => BundleCache.Fetch(folder, bundle.First, hash)));
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        Artwork.Open("Interface");
        var view = new LocalAssetBundleCopyView();
        var root = LoadingTemplate.Frame(PrefabName, view);
        // A copy that is done sooner isn't shown.
        view._Fade.Delay = 0.4f;
        root.Children.Add(Theme.Picture("SkyLantern").At(Point.Center, 0, 30));
        root.Children.Add(Theme.Caption("旅のしたくをしています", Theme.LargeText, Theme.Gold).Sized(700, 50).At(Point.Center, 0, -70));
        return root;
    }
}
