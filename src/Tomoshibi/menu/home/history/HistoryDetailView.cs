/*
 * Lists the stages of the world that was tapped on the history page, under its banner. The world
 * comes from SelectQuestHistory, which must be set before this page starts.
 */
namespace Tomoshibi;

/// <summary>The stages of one world whose story can be read again.</summary>
public sealed class HistoryDetailView : SubPageContent
{
    public QuestBannerIcon _QuestBanner = null!;
    public ScrollListManager _ScrollLimited = null!;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    public override void OnRefresh()
    {
        // The rows read their stages from this cached list by index, so it is replaced before
        // RefreshAll gets its count.
        Cache.SelectHistoryStages = Cache.SelectQuestHistory.GetMstStageParamList;
        _QuestBanner.LoadBannerIcon(Cache.SelectQuestHistory.mst_world_param, isOpen: true);
        _ScrollLimited._LimitedController.RefreshAll(Cache.SelectHistoryStages.Count);
    }

    /// <summary>
    /// BeginPageIn only sees to the music; the first filling happens here.
    /// </summary>
    protected override void OnStarted() => OnRefresh();

    [Template(MenuPage.Folder + nameof(MenuPage.HistoryDetail))]
    static Node Build()
    {
        // The world stays above its stages, as it was chosen.
        var banner = HistoryListItem.Banner();
        var list = HistoryDetailListItem.List();
        // Lowers the list's upper edge by 136, the banner's 120 and a gap of 16.
        list.UINode.OffsetMax -= new Vector2(0, HistoryListItem.Height + 16);
        var page = new HistoryDetailView { _QuestBanner = banner, _ScrollLimited = list };
        return PageTemplate.Page(page, "PlaceLibrary", banner.At(Point.Top, -12, -138), list);
    }
}
