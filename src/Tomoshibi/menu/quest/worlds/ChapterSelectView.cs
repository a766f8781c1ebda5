namespace Tomoshibi;

/// <summary>All chapters of the story, open or not. Only addresses lead here, such as those of news.</summary>
public sealed class ChapterSelectView : SubPageContent, IWorldChooser
{
    public ItemScrollLimited _ScrollLimited = null!;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Cache.QuestMode = QuestType.Story;
        _ScrollLimited.RefreshAll(0);
        if (MenuNetworkManager.IsOnline) MenuNetworkManager.Post_WorldInfo((int)WorldType.Normal, ShowWorlds);
        else Show(QuestStoryView.OfflineWorlds("冒険"));
    }

    public override void OnRefresh()
    {
        foreach (var world in Cache.WorldList) Log.Info($"{world.id} / {world.name}");
        _ScrollLimited.RefreshAll(Cache.WorldList.Count);
    }

    public void OnChoose(ScenarioWorldListItem cell)
    {
        Cache.SelectWorld = cell.WorldData!;
        MainMenuController.Instance?.ChangeMenu_StageSelect();
    }

    void ShowWorlds(JsonRpc.QuestWorld_listRes answer)
    {
        if (this.Alive()) Show([.. answer.world_list ?? []]);
    }

    void Show(List<MstWorldToDefaultData> worlds)
    {
        // This list also has hidden chapters. It counts as not downloaded, so that the story's page asks for its own.
        (Cache.WorldList, Cache.IsWorldListDownloaded) = (worlds, false);
        OnRefresh();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.ChapterSelect))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var list = WorldListTemplate.Build();
        return PageTemplate.Page(new ChapterSelectView { _ScrollLimited = list._LimitedController }, "PlaceRoad", list);
    }
}
