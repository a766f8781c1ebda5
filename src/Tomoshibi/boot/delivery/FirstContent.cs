/*
 * Brings content onto the machine in two steps: shipped bundles are copied into the cache, then
 * missing ones are downloaded if the player agrees. The views do the work and destroy themselves;
 * this coroutine waits for that, then reads IsFinished. A flag per server lets a finished step be
 * skipped next time.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>Brings onto this machine what a player needs first: once for each server, before the first login.</summary>
static class FirstContent
{
    const float Megabyte = 1024 * 1024;

    /// <param name="onEnd">Whether the game can go on; false when the player wants to wait.</param>
    public static IEnumerator Bring(Action<bool> onEnd)
    {
        var isReady = true;
        if (!IsDone("LocalAssets") && AssetBundleLocal.Load() is { } shipped && LocalAssetBundleCopyView.Open() is { } copy)
        {
            copy.StartCopy(shipped);
            yield return WaitFor(copy, "LocalAssets");
            isReady = copy.IsFinished;
        }

        // A null or empty list leaves isReady true and sets no flag, so the check runs again next
        // time.
        if (isReady && AssetBundleLogger.instance is null && !IsDone("PrefetchAssets") && AssetBundleDB.CheckPrefetchList() is { Count: > 0 } missing)
        {
            bool? wantsIt = null;
            ConfirmDialog.OpenReply("確認", $"データを {SizeOf(missing)} MBダウンロードします。", answer => wantsIt = answer);
            yield return Wait.Until(() => wantsIt is not null);
            // Stays false if the player declines or the view doesn't open.
            isReady = false;
            if (wantsIt == true && InitialLoadingView.Open() is { } download)
            {
                download.StartDownload(missing);
                yield return WaitFor(download, "PrefetchAssets");
                isReady = download.IsFinished;
            }
        }

        onEnd(isReady);
    }

    /// <summary>In megabytes, rounded up to one decimal.</summary>
    internal static string SizeOf(IEnumerable<AssetBundleDB.PrefetchAssetData> bundles)
    {
        var total = bundles.Sum(bundle => (long)bundle.size);
        // For example, 1,500,000 bytes give 14.3 tenths, rounded up to 15, shown as 1.5.
        return (MathF.Ceiling(total * 10 / Megabyte) / 10).ToString(CultureInfo.InvariantCulture);
    }

    static IEnumerator WaitFor(BundleTransferView view, string flag)
    {
        yield return Wait.Until(() => !view.Alive());
        if (!view.IsFinished) yield break;

        // Reached only after success, so a transfer that was given up is offered again.
        LPlayerPrefs.SetInt($"{flag}:{ServerAddress.ServerID}", 1);
        LPlayerPrefs.Save();
    }

    static bool IsDone(string flag) => LPlayerPrefs.GetInt($"{flag}:{ServerAddress.ServerID}", 0) != 0;
}
