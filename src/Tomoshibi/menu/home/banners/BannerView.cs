/*
 * Loads banner pictures into the session's cache and passes those due on this page to its
 * BannerList. Init waits for the user and the banner data, keeps the pictures that are still
 * valid, shows them and then downloads the others one after another. UpdateBanners filters and
 * sorts the cache and works out when to look again; OnFrame calls it at that time, or when
 * Cache.IsNeedBannerUpdate is set.
 */
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>
/// Shows a page's banners: those that belong to it and are in their term. It fetches their pictures once a session and
/// looks again at the moment when one of them begins or ends.
/// </summary>
public sealed class BannerView : Component
{
    const int RetryMax = 3;
    const float Pause = 0.3f;
    const int LargestPicture = 4 << 20;

    /// <summary>The page that the view stands on.</summary>
    public ViewType _RootViewType;

    public BannerList _BannerList = null!;

    /// <summary>
    /// Counts for the whole view, not for one banner: once 3 retries are used up, each further
    /// banner gets a single attempt.
    /// </summary>
    int _RetryCount;
    /// <summary>
    /// MaxValue stands for no coming change, so OnFrame then waits for the flag alone.
    /// </summary>
    DateTime _BannerUpdateAt = DateTime.MaxValue;

    static MenuGameData Cache => MenuGameData.Instance!;

    protected override void OnStarted() => StartRoutine(Init());

    protected override void OnFrame()
    {
        if (Time.LocalNow > _BannerUpdateAt || Cache.IsNeedBannerUpdate) UpdateBanners();
    }

    IEnumerator Init()
    {
        while (Player.GetUser() is not { name: not null } || Player.Banners is null) yield return null;

        // Banners whose pictures are loaded already are shown at once, before the others are downloaded.
        Cache.BannerItemList = [.. Player.Banners
            .Select(banner => (banner, Cache.BannerItemList.Find(item => item.banner.id == banner.id && item.banner.img_url == banner.img_url)))
            .Where(pair => pair.Item2 is not null)
            .Select(pair => new BannerItem(pair.banner, pair.Item2!.imageData))];
        UpdateBanners();

        // Made an array before the loop, because the downloads add to BannerItemList and the check
        // after the loop needs the number from before.
        var missing = Player.Banners.Where(static banner => Cache.BannerItemList.All(item => item.banner.id != banner.id)).ToArray();
        foreach (var banner in missing)
        {
            yield return DownloadBannerImage(banner);
            yield return Wait.Seconds(Pause);
        }

        if (missing.Length > 0) UpdateBanners();
    }

    IEnumerator DownloadBannerImage(Banner banner)
    {
        while (true)
        {
            var request = Web.Get(UrlManager.Absolute(banner.img_url) ?? "");
            request.MaxBytes = LargestPicture;
            yield return request.Send();
            // A file that can't be decoded counts as a failed download and is tried again too.
            if (request.Succeeded && Decode(request.Data) is { } picture)
            {
                Cache.BannerItemList.Add(new(banner, picture));
                yield break;
            }

            if (_RetryCount == RetryMax)
            {
                Log.Info($"Retry回数制限. バナーを受信できませんでした. {request.Error}");
                yield break;
            }

            Log.Info($"バナーデータの受信リトライ＿回数：{++_RetryCount}");
            yield return Wait.Seconds(Pause);
        }
    }

    void UpdateBanners()
    {
        Cache.IsNeedBannerUpdate = false;
        var mine = Cache.BannerItemList.Where(item => item.banner.is_active && item.banner.display_view == _RootViewType).ToArray();
        // Takes the seconds left to the starts and ends, drops those below 1 and adds a second, so
        // that the look falls after the change. With 10 and 300 seconds left, it comes in 11.
        // Banners outside their term are still in mine here, since their start matters.
        _BannerUpdateAt = mine.SelectMany(static item => new[] { item.banner.start_at, item.banner.end_at })
            .Select(TimeUtil.GetRemainingTimeTotalSeconds)
            .Where(static seconds => seconds >= 1)
            .Select(static seconds => Time.LocalNow.AddSeconds(seconds + 1.0))
            .DefaultIfEmpty(DateTime.MaxValue)
            .Min();
        _BannerList.SetItemData([.. mine.Where(static item => IsOn(item.banner)).OrderByDescending(static item => item.banner.sort_id)]);
    }

    /// <summary>
    /// The banner for the beginners' guide also needs its icon to be on display; for the others the
    /// term decides.
    /// </summary>
    static bool IsOn(Banner banner) =>
        TimeUtil.IsInTerm(banner.start_at, banner.end_at)
        && (banner.open_view != ViewType.BeginnersGuideDialog || Cache.IsDisplayBeginnersGuideIcon);

    /// <summary>
    /// Null tells DownloadBannerImage that the data was no readable picture. Other exceptions are
    /// passed on.
    /// </summary>
    static Texture? Decode(byte[] file)
    {
        try
        {
            return Texture.Decode(file);
        }
        catch (InvalidDataException exception)
        {
            Log.Warning($"A banner's picture can't be read: {exception.Message}");
            return null;
        }
    }
}
