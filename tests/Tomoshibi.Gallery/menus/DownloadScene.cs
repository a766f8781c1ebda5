namespace Tomoshibi.Gallery;

/// <summary>The story to leaf through while the first content comes, and the short wait before it.</summary>
static class DownloadScene
{
    [Scene("Download")]
    static IEnumerable<Node> Download() => Moving(InitialLoadingView.Open);

    [Scene("CopyShipped")]
    static IEnumerable<Node> Copy() => Moving(LocalAssetBundleCopyView.Open);

    static IEnumerable<Node> Moving(Func<BundleTransferView?> open)
    {
        BundleTransferView? view = null;
        return
        [
            new Node("Events") { Components = { new EventSystem() } },
            new Node("Progress") { Components = { new Swing(progress => (view ??= Shown(open()))?.ShowProgressBar(progress)) } },
        ];
    }

    // In the game they wait a little before they appear.
    static BundleTransferView? Shown(BundleTransferView? view)
    {
        view?._Fade.JumpToEnd();
        return view;
    }
}
