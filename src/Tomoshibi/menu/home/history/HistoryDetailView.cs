namespace Tomoshibi;

/// <summary>The stages of one world whose story can be read again.</summary>
public sealed class HistoryDetailView : SubPageContent
{
    public Text _WorldTitle = null!;
    public ScrollListManager _ScrollLimited = null!;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    public override void EndPageIn(WinMoniker thisMoniker) => MainMenuButton.Instance?.MenuButtonEnabled(true);

    public override void OnRefresh()
    {
        Cache.SelectHistoryStages = Cache.SelectQuestHistory.GetMstStageParamList;
        _WorldTitle.Value = Cache.SelectQuestHistory.mst_world_param?.name ?? "";
        _ScrollLimited._LimitedController.RefreshAll(Cache.SelectHistoryStages.Count);
    }

    protected override void OnStarted() => OnRefresh();

    [Template(MenuPage.Folder + nameof(MenuPage.HistoryDetail))]
    static Node Build()
    {
        var page = new HistoryDetailView
        {
            _WorldTitle = Theme.Caption("", Theme.LargeText).Sized(700, 44).At(Point.Top, 0, -78),
            _ScrollLimited = HistoryDetailListItem.List(),
        };
        return PageTemplate.Page(page, "PlaceLibrary", page._WorldTitle, page._ScrollLimited);
    }
}
