/*
 * Lists the side stories on a page of their own, from the same MenuGameData list that the story's
 * page fills. Entering the page takes the worlds from the cache, the server or the offline list,
 * and then OnRefresh draws them.
 */
namespace Tomoshibi;

/// <summary>The side stories by themselves.</summary>
public sealed class QuestQuietTalkView : SubPageContent, IWorldChooser
{
    public ItemScrollLimited _InfiniteScroll = null!;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Set before any refresh, because the list's cells choose their source of worlds by this
        // mode.
        Cache.QuestMode = QuestType.SubStory;
        if (!MenuNetworkManager.IsOnline) Cache.QuietTalkWorldList = QuestStoryView.OfflineWorlds("閑話");
        if (!MenuNetworkManager.IsOnline || Cache.IsQuietTalkListDownloaded) OnRefresh();
        else InputLock.Lock(MenuNetworkManager.Post_WorldInfo((int)WorldType.QuietTalk, ShowWorlds));
        SoundManager.PlayBGM((int)BGM.STORY);
    }

    public override void OnRefresh() => _InfiniteScroll.RefreshAll(Cache.QuietTalkWorldList.Count);

    public void OnChoose(ScenarioWorldListItem cell) => QuestStoryView.GoToQuietTalk(cell);

    void ShowWorlds(JsonRpc.QuestWorld_listRes answer)
    {
        Cache.QuietTalkWorldList = [.. QuestStoryView.Open(answer.world_list)];
        Cache.IsQuietTalkListDownloaded = true;
        // The answer is cached even if the player has left meanwhile; only the drawing needs a
        // living page.
        if (this.Alive()) OnRefresh();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.QuestQuietTalk))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var list = WorldListTemplate.Build();
        return PageTemplate.Page(new QuestQuietTalkView { _InfiniteScroll = list._LimitedController }, "PlaceRest", list);
    }
}
