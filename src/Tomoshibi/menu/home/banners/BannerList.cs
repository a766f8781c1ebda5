/*
 * Shows banners as pages of a carousel above a row of lights, and turns the page after
 * autoPagingWait seconds without a drag or a turn. SetItemData stores the banners, refreshes the
 * rows and turns to a valid page; the rows look up their banner through the static Instance. The
 * timer, a tapped light and new data go through TurnTo, which moves the scroll and calls ShowPage,
 * while the snap scroll reports its own selection straight to ShowPage. Both restart the wait in
 * _PreScrollTime.
 */
namespace Tomoshibi;

/// <summary>Banners to leaf through. Left alone, they turn by themselves.</summary>
public sealed class BannerList : Component
{
    const int MarkerCount = 8;
    const float MarkerPitch = 28;
    const float MarkerHeight = 36;

    public ScrollListManager _ScrollParent = null!;
    public SnapScroll _Snap = null!;

    /// <summary>A light for each page.</summary>
    public SwitchUI[] PagePointers = [];

    public float autoPagingWait = 5;

    BannerItem[] _BannerItems = [];
    int _PageIndex;
    double _PreScrollTime;

    /// <summary>The list that came up last. Its rows ask it what to show.</summary>
    public static BannerList? Instance { get; private set; }

    public IReadOnlyList<BannerItem> BannerItems => _BannerItems;

    public void SetItemData(BannerItem[] items)
    {
        // Too many banners are logged but still listed; the pages beyond the last light have none.
        if (items.Length > PagePointers.Length) Log.Error($"バナー数が多い :{PagePointers.Length}");
        // Stored before RefreshAll, because the rows read BannerItems in CallUpdate.
        _BannerItems = items;
        _ScrollParent._LimitedController.RefreshAll(items.Length);
        for (var i = 0; i < PagePointers.Length; i++)
        {
            // A single banner has nothing to leaf through, so it shows no light.
            PagePointers[i].Node.Active = i < items.Length && items.Length > 1;
            // Centres the lights in use: with 4 banners they stand at -42, -14, 14 and 42.
            PagePointers[i].UINode.AnchoredPosition = new((i - (items.Length - 1) / 2f) * MarkerPitch, 0);
        }

        // Stays on the current page where it still exists: from page 4, a list of 3 goes to page
        // 2. The inner Max gives 0 for an empty list, as Math.Clamp throws when the maximum is
        // below the minimum.
        TurnTo(Math.Clamp(_PageIndex, 0, Math.Max(0, items.Length - 1)));
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        // A newer list may have taken the place already, and must not be removed by an older one.
        if (Instance == this) Instance = null;
    }

    protected override void OnStarted()
    {
        _PreScrollTime = Time.RealNow;
        _Snap.onSelected = ShowPage;
    }

    protected override void OnFrame()
    {
        // A drag keeps moving the start of the wait, so the full time runs from the moment of
        // release.
        if (_ScrollParent._ScrollRect.IsDragging) _PreScrollTime = Time.RealNow;
        // The remainder leads from the last page to the first: with 3 banners, page 2 is followed
        // by 0.
        if (_BannerItems.Length > 1 && Time.RealNow > _PreScrollTime + autoPagingWait) TurnTo((_PageIndex + 1) % _BannerItems.Length);
    }

    void TurnTo(int page)
    {
        _PreScrollTime = Time.RealNow;
        _Snap.ToSnap(page);
        ShowPage(page);
    }

    void ShowPage(int page)
    {
        (_PageIndex, _PreScrollTime) = (page, Time.RealNow);
        for (var i = 0; i < PagePointers.Length; i++) PagePointers[i].SetSwitchOn(i == page);
    }

    /// <summary>The banners, with their lights below.</summary>
    public static BannerList Build(float width, float height)
    {
        var scroll = ListTemplate.Carousel(BannerListItem.Build(width, height), width, height).At(Point.Top);
        var list = new BannerList { _ScrollParent = scroll, _Snap = scroll._InfiniteScroll.Node.Get<SnapScroll>()! };
        list.PagePointers = [.. Enumerable.Range(0, MarkerCount).Select(page => Marker(list, page))];
        var markers = new UINode("Markers").Add(new CanvasGroup()).Sized(width, 10).At(Point.Bottom).With(list.PagePointers);
        return new UINode("Banners").Add(list).Sized(width, height + 18).With(scroll, markers);
    }

    // The area to tap is larger than the light, which a finger would miss.
    static SwitchUI Marker(BannerList list, int page)
    {
        var (on, off) = (Theme.Picture("PageDot", Theme.Cream), Theme.Picture("PageDot", Theme.Moonlight.WithAlpha(0.45f)));
        var light = new UINode("Light").Add(new CanvasGroup()).Sized(10, 10).With(on, off);
        var pointer = new PagePointer { _OnTarget = on.Node, _OffTarget = off.Node, _List = list, _Page = page };
        // The area is as wide as the distance between lights, so neighbouring areas touch without
        // overlapping.
        return Theme.TapArea(pointer.OnButton_PagePointer, light.UINode).Sized(MarkerPitch, MarkerHeight).With(light).Node.Add(pointer);
    }

    /// <summary>The light of a page. A tap turns to it.</summary>
    sealed class PagePointer : SwitchUI
    {
        public BannerList _List = null!;
        public int _Page;

        public void OnButton_PagePointer() => _List.TurnTo(_Page);
    }
}
