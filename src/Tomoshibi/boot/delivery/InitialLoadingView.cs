/*
 * Shows story pages with a row of dots while the base class fetches the bundles in the background.
 * Build makes the node tree, OnCreated copies one dot for each page, and swipes or the two buttons
 * then turn pages through SetImage. Pages and dots share one index, so both lists must keep the
 * same length and order. Turning pages has no effect on the transfer, whose end closes the view.
 */
namespace Tomoshibi;

/// <summary>Downloads what the game needs first, while the player leafs through the story so far.</summary>
public sealed class InitialLoadingView : BundleTransferView
{
    const string PrefabName = "PrefabInitialLoadingView";
    const string PageSheet = "Journey";

    /// <summary>The pages, of which one is shown.</summary>
    public Node[] _Images = [];

    /// <summary>Holds a dot for each page.</summary>
    public Node _ToggleRoot = null!;

    /// <summary>The dot to copy.</summary>
    public SwitchUI _TogglePrefab = null!;

    /// <summary>
    /// Filled in OnCreated; the dot at an index belongs to the page at that index in _Images.
    /// </summary>
    readonly List<SwitchUI> _ToggleInstances = [];
    int _SelectIndex;

    public static InitialLoadingView? Open() =>
        PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Common, true)?.Get<InitialLoadingView>();

    /// <summary>
    /// Passes functions instead of finished requests, because BundleFetch disposes of its request
    /// after each try and needs a new one for the next.
    /// </summary>
    public void StartDownload(List<AssetBundleDB.PrefetchAssetData> list) => Transfer(
        list.Select(bundle => (Func<BundleRequest>)(() => AssetBundleDB.Fetch(bundle.baseAddress, bundle.assetBundleName, bundle.hash))));

    /// <summary>Turns to a page. Behind the last one comes the first.</summary>
    public void SetImage(int index)
    {
        // Adding the length keeps -1 from staying negative: with four pages, -1 becomes 3 and 4
        // becomes 0. It needs at least one page, and an index no lower than minus the page count.
        index = (index + _Images.Length) % _Images.Length;
        // Off comes before on: in the first call both indexes are 0, and the other order would
        // leave that dot dark.
        _ToggleInstances[_SelectIndex].SetSwitchOn(false);
        _ToggleInstances[index].SetSwitchOn(true);
        foreach (var page in _Images) page.Active = page == _Images[index];
        _SelectIndex = index;
    }

    /// <summary>
    /// A swipe to the left pulls in the next page, so this counts up; the Next button calls it too.
    /// </summary>
    public void LeftSwipe() => SetImage(_SelectIndex + 1);

    public void RightSwipe() => SetImage(_SelectIndex - 1);

    protected override void OnCreated()
    {
        foreach (var _ in _Images) _ToggleInstances.Add(_TogglePrefab.Node.Copy(_ToggleRoot).Get<SwitchUI>()!);
        _TogglePrefab.Node.Active = false;
        // Must follow the loop, since SetImage reaches into the dots. It also hides the other
        // pages, which Build leaves as they were made.
        SetImage(0);
    }

    // The first download comes only once: its large pages needn't stay in memory.
    protected override void OnDestroyed() => Artwork.Close(PageSheet);

    [Handler]
    void OnSwipe(SwipeGesture swipe)
    {
        if (swipe.Direction == SwipeDirection.Left) LeftSwipe();
        if (swipe.Direction == SwipeDirection.Right) RightSwipe();
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        Artwork.Open("Interface");
        // Opened here for the Journey pictures and closed again in OnDestroyed.
        Artwork.Open(PageSheet);
        var view = new InitialLoadingView();
        var root = LoadingTemplate.Frame(PrefabName, view);
        root.Components.Add(new SwipeGesture());
        view._Images =
        [
            Page(root, 1, "千と二日前、夜は明けるのをやめました。"),
            Page(root, 2, "町の灯りは、ひとつずつ夜に呑まれていきます。"),
            Page(root, 3, "最後の種火を抱いて、小さな旅団が歩きだしました。"),
            Page(root, 4, "いつか、最初の朝を見るために。"),
        ];

        var dots = new UINode("Dots").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center }).Sized(400, 24).At(Point.Center, 0, -238);
        // Both pictures have the same size and centre, so the switch can show one in the place of
        // the other.
        var (on, off) = (Dot("Star"), Dot("StarEmpty"));
        view._TogglePrefab = new UINode("Dot") { Children = { on, off } }.Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }).Sized(24, 24);
        view._ToggleRoot = dots.Node;
        root.Children.Add(dots.With(view._TogglePrefab));
        // Previous is wired to RightSwipe, as a swipe to the right goes back a page.
        root.Children.Add(Theme.RoundButton("Previous", view.RightSwipe).At(Point.Left, 30, 40));
        root.Children.Add(Theme.RoundButton("Next", view.LeftSwipe).At(Point.Right, -30, 40));
        return root;
    }

    /// <summary>
    /// Adds the page to the root itself and returns just the node, which _Images needs for
    /// switching pages.
    /// </summary>
    static Node Page(UINode root, int number, string text)
    {
        var page = new UINode($"Page{number}").Add(new CanvasGroup()).Filling().With(
            Theme.Picture($"Journey{number}").At(Point.Center, 0, 64),
            Theme.Caption(text, Theme.LargeText).Sized(1000, 44).At(Point.Center, 0, -196));
        page.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.5f, PlaysWhenShown = true });
        root.Children.Add(page);
        return page.Node;
    }

    static Component Dot(string picture) => Theme.Picture(picture).Sized(24, 24).At(Point.Center);
}
