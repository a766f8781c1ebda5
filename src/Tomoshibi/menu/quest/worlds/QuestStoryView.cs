/*
 * Runs the story's page with its two tabs, chapters and side stories, whose lists live in
 * MenuGameData and not in the page. Entering the page or tapping a tab goes through Select, which
 * sets the quest mode, shows one half, and gets the worlds from the cache, the server or the
 * offline list before OnRefresh draws them. The quest mode is the shared switch: the cells,
 * OnRefresh and OnChoose read it, so it must be set before they run.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The story's page: its chapters, and the side stories.</summary>
public sealed class QuestStoryView : SubPageContent, IWorldChooser
{
    /// <summary>Later chapters are listed only once they are open.</summary>
    const int FirstHiddenWorld = 1006;

    /// <summary>
    /// Does not count as new, so this world alone never lights the dot on the chapters' tab.
    /// </summary>
    const int UncountedWorld = 9999;

    public Node _MainStoryRoot = null!;
    public ItemScrollLimited _MainStoryScroll = null!;
    public SwitchUI _MainStoryTab = null!;
    public Node _MainStoryNewIcon = null!;
    public Node _SubStoryRoot = null!;
    public ItemScrollLimited _SubStoryScroll = null!;
    public SwitchUI _SubStoryTab = null!;
    public Node _SubStoryNewIcon = null!;

    /// <summary>
    /// The page the player came from, kept because OnBackMenu chooses its target by it.
    /// </summary>
    WinMoniker? _PrevMoniker;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _PrevMoniker = prevMoniker;
        // Both dots stay off until OnRefresh has lists to judge them by.
        _MainStoryNewIcon.Active = _SubStoryNewIcon.Active = false;
        if (Cache.QuestMode == QuestType.SubStory) SelectQuietTalk();
        else SelectMainStory();
        SoundManager.PlayBGM((int)BGM.STORY);
    }

    public override void OnRefresh()
    {
        ChapterRewardView();
        // Only the list of the current mode is redrawn. The other one catches up when its tab is
        // selected, since that ends here too.
        if (Cache.QuestMode == QuestType.SubStory) _SubStoryScroll.RefreshAll(Cache.QuietTalkWorldList.Count);
        else _MainStoryScroll.RefreshAll(Cache.WorldList.Count);

        // Both dots are worked out whichever tab is shown. Without an unlock manager the
        // comparison is null != true, so the side stories count as unlocked.
        _SubStoryNewIcon.Active = FeatureUnlockManager.Instance?.IsLocked(ViewType.QuestQuietTalkMain) != true && Cache.QuietTalkWorldList.Exists(IsNew);
        _MainStoryNewIcon.Active = Cache.WorldList.Exists(static world => IsNew(world) && world.id != UncountedWorld);
    }

    public override void OnBackMenu()
    {
        if (_PrevMoniker is null or { Index: MonikerIndex.Home }) MainMenuController.Instance?.ChangeMenu_HomeMain();
        else MainMenuController.Instance?.ChangeMenu_QuestMain();
    }

    public void OnTab_MainQuest() => SelectMainStory();

    public void OnTab_QuietTalk() => SelectQuietTalk();

    public void OnChoose(ScenarioWorldListItem cell)
    {
        if (Cache.QuestMode == QuestType.SubStory) OnButton_QuietTalkQuest(cell);
        else OnButton_StoryQuest(cell);
    }

    /// <summary>Goes to a chapter; when its story is told, to the free quests there.</summary>
    public void OnButton_StoryQuest(ScenarioWorldListItem cell)
    {
        Cache.QuestMode = QuestType.Story;
        Log.Info($"Select World id = {cell.WorldData?.id}");
        if (cell.WorldData is not { is_open: true } world) return;

        // A cleared chapter is swapped for its free quest world if GetFreeQuest finds one;
        // otherwise the chapter itself is selected.
        Cache.SelectWorld = (StageManager.GetWorldClear(world) ? StageManager.GetFreeQuest(world, Cache.FreeQuestList) : null) ?? world;
        MainMenuController.Instance?.ChangeMenu_StageSelect();
    }

    public void OnButton_QuietTalkQuest(ScenarioWorldListItem cell) => GoToQuietTalk(cell);

    internal static void GoToQuietTalk(ScenarioWorldListItem cell)
    {
        (Cache.QuestMode, Cache.SelectWorld) = (QuestType.SubStory, cell.WorldData!);
        MainMenuController.Instance?.ChangeMenu_StageSelect();
    }

    /// <summary>Stands in for the worlds while there is no server.</summary>
    internal static List<MstWorldToDefaultData> OfflineWorlds(string name) =>
        [.. Enumerable.Range(1, 4).Select(number => new MstWorldToDefaultData { id = number, name = $"{name}{number}章" })];

    /// <summary>
    /// A null answer becomes an empty sequence. The filter runs only when read, so callers copy the
    /// result into a list.
    /// </summary>
    internal static IEnumerable<MstWorldToDefaultData> Open(MstWorldToDefaultData[]? worlds) => (worlds ?? []).Where(StageManager.GetWorldOpen);

    /// <summary>The chapters, their free quests and the side stories come one after the other, and are kept until the next quest.</summary>
    internal static void FetchWorlds(Action then)
    {
        // Each request starts in the answer to the one before. Nothing is cached until the third
        // answer is in, so if one of them fails to come, the lists and flags stay as they were.
        Ask(WorldType.Normal, story => Ask(WorldType.FreeQuest, free => Ask(WorldType.QuietTalk, quiet =>
        {
            // Closed chapters stay in the list below the limit: 1005 is kept open or closed, 1006
            // only when open.
            Cache.WorldList = [.. (story ?? []).Where(static world => world.id < FirstHiddenWorld || StageManager.GetWorldOpen(world))];
            Cache.FreeQuestList = [.. free ?? []];
            Cache.QuietTalkWorldList = [.. Open(quiet)];
            // GetWorldList skips the requests only when both flags are set; if one is false, all
            // three lists are fetched again.
            Cache.IsQuietTalkListDownloaded = Cache.IsWorldListDownloaded = true;
            then();
        })));

        static void Ask(WorldType type, Action<MstWorldToDefaultData[]?> then) =>
            InputLock.Lock(MenuNetworkManager.Post_WorldInfo((int)type, answer => then(answer.world_list)));
    }

    static bool IsNew(MstWorldToDefaultData world) => world is { advance: 0, is_open: true };

    void SelectMainStory() => Select(QuestType.Story, static () => Cache.WorldList = OfflineWorlds("冒険"));

    void SelectQuietTalk() => Select(QuestType.SubStory, static () => Cache.QuietTalkWorldList = OfflineWorlds("閑話"));

    /// <summary>
    /// Common path of both tabs; fillOffline is called only without a server and must fill the list
    /// that belongs to the mode.
    /// </summary>
    void Select(QuestType mode, Action fillOffline)
    {
        Cache.QuestMode = mode;
        _MainStoryTab.SetSwitchOn(mode == QuestType.Story);
        _SubStoryTab.SetSwitchOn(mode == QuestType.SubStory);
        // Switched before the server answers: the side stories have a background of their own.
        (_MainStoryRoot.Active, _SubStoryRoot.Active) = (mode == QuestType.Story, mode == QuestType.SubStory);
        if (MenuNetworkManager.IsOnline)
        {
            // Refreshes by itself, at once from the cache or after the last answer, so the steps
            // below are for offline play only.
            GetWorldList();
            return;
        }

        fillOffline();
        OnRefresh();
    }

    void GetWorldList()
    {
        if (Cache is { IsWorldListDownloaded: true, IsQuietTalkListDownloaded: true })
        {
            // No request goes out when the lists are cached, so the tutorial is told here that
            // they are ready.
            if (Player.IsTutorial() && HomeTutorialController.Instance is { } tutorial) tutorial.PostFinished_WorldList = true;
            OnRefresh();
            return;
        }

        FetchWorlds(() =>
        {
            // The page may be gone after three requests. The caches are filled all the same, and
            // only the drawing is skipped.
            if (this.Alive()) OnRefresh();
        });
    }

    /// <summary>Shows what the last quest has brought for its chapter, once.</summary>
    static void ChapterRewardView()
    {
        if (StageManager.ChapterReward is not { } reward || RewardUtil.GetRewardName(reward).Length == 0) return;

        StageClearRewardDialog.Open(StageManager.GetRewardChapterName(), reward, isChapter: true, null, "", "");
        // Emptied because OnRefresh runs again at each change of tab and would open the dialog
        // once more.
        StageManager.ChapterReward = null;
    }

    [Template(MenuPage.Folder + nameof(MenuPage.QuestStory))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var page = new QuestStoryView();
        var (main, sub) = (WorldListTemplate.Build(), WorldListTemplate.Build());
        (page._MainStoryRoot, page._MainStoryScroll) = (main.Node, main._LimitedController);
        // The side stories' background and list share this node, so switching _SubStoryRoot shows
        // or hides both together.
        var interlude = new UINode("Interlude").Add(new CanvasGroup()).Filling().With(PageTemplate.Place("PlaceRest"), sub);
        (page._SubStoryRoot, page._SubStoryScroll) = (interlude.Node, sub._LimitedController);
        page._MainStoryTab = TabTemplate.OnPlace("物語", 136, page.OnTab_MainQuest);
        page._SubStoryTab = TabTemplate.OnPlace("幕間", 136, page.OnTab_QuietTalk);
        var row = new UINode("Tabs").Add(new HorizontalLayout { Spacing = 8 }).Sized(288, 40).At(Point.TopLeft, 24, -138);
        page._MainStoryNewIcon = Tab(page._MainStoryTab, row);
        FeatureUnlockView.Cover(page._SubStoryTab.Node.Parent!.Get<ButtonSA>()!, ViewType.QuestQuietTalkMain, TabTemplate.Locked("幕間"));
        page._SubStoryNewIcon = Tab(page._SubStoryTab, row);
        return PageTemplate.Page(page, "PlaceRoad", main, interlude, row);

        static Node Tab(SwitchUI tab, Component row)
        {
            // The switch sits one level below the tab's button, so the dot and the row both work
            // with its parent.
            var dot = Theme.Picture("BadgeDot").Sized(18, 18).At(Point.TopRight, 4, 4);
            tab.Node.Parent!.Children.Add(dot.Node);
            row.Node.Children.Add(tab.Node.Parent);
            return dot.Node;
        }
    }
}
