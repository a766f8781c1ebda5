namespace Tomoshibi;

/// <summary>The page of a world: its sections, and the road through the one that is chosen.</summary>
public sealed partial class StageSelectView : SubPageContent
{
    static StageSelectView? s_instance;

    public ItemScrollLimitedSnap _ScrollLimited = null!;
    public SnapScroll _SnapScroll = null!;
    public StageDescriptionPanel _StageInfoWindow = null!;
    public UISA.Icon _BackGround = null!;

    /// <summary>On the background; brings it in.</summary>
    public TweenAlpha _BackGroundFade = null!;

    /// <summary>Keeps the player from pressing anything while something is shown.</summary>
    public Node _InputBan = null!;

    public SwitchUI _Switch_Main = null!;
    public SwitchUI _Switch_Free = null!;

    /// <summary>Hidden for side stories, which have no free quests.</summary>
    public Node _Tabs = null!;

    // The free quest's tab, as it is when it can be pressed and as it is before.
    public Node _FreeOpen = null!;
    public Node _FreeNotOpen = null!;

    public SimpleSoundPlayer _Voice = null!;

    WorldType _NowWorldType = WorldType.Normal;
    bool _IsFinishLapRewardDialog = true;

    /// <summary>The page, while it is there.</summary>
    public static StageSelectView? instance => s_instance.OrNull();

    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>Another player may have logged in: what the last one played and won is not theirs.</summary>
    public static void InitUser()
    {
        PrevPlaySection = null;
        StageManager.SetRewards(null, null, 0);
        SPQuestList.Forget();
    }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        s_instance = this;
        _SnapScroll.onSelected = OnStageSelect;
        Cache.SectionListAll.Clear();
        Cache.SectionList.Clear();
        _InputBan.Active = false;
        _StageInfoWindow.Clear();
    }

    public override void EndPageIn(WinMoniker thisMoniker)
    {
        LapRewardView();
        ResetWorldData(Cache.SelectWorld);
        if (!MenuNetworkManager.IsOnline) ShowOfflineChapter();
        else if (_Tabs.Active && Cache.FreeQuestList.Count == 0 && !Player.IsTutorial()) LearnOfWorld(Cache.SelectWorld);
        SoundManager.PlayBGM((int)BGM.STORY);
    }

    public override void OnRefresh() => UpdateView();

    public override void OnBackMenu()
    {
        // Not while a celebration is shown, which has the input ban on.
        if (!_InputBan.Active) MainMenuController.Instance?.ChangeMenu_QuestStoryMain();
    }

    /// <summary>Shows a world, as it was last fetched or as the server tells it.</summary>
    public void ResetWorldData(MstWorldToDefaultData world)
    {
        Cache.SelectWorld = world;
        if (StageManager.GetWorld(world.id) is { } row) ShowTabs(row.worldType, world);
        _StageInfoWindow.Clear();
        Cache.SectionListAll.Clear();
        Cache.SectionList.Clear();
        if (!MenuNetworkManager.IsOnline) return;

        LoadBackground(world.id);
        if (GetSectionBackup().TryGetValue(world.id, out var sections))
        {
            if (Player.IsTutorial() && HomeTutorialController.Instance is { } tutorial) tutorial.PostFinished_SectionList = true;
            ShowSections(world, sections);
            return;
        }

        InputLock.Lock(MenuNetworkManager.Post_QuestInfo((int)world.world_type, world.id, answer =>
        {
            if (answer.sections is not { Length: > 0 } fetched) return;

            GetSectionBackup()[world.id] = [.. fetched];
            // The player may have left, or gone on to the free quest.
            if (this.Alive() && Cache.SelectWorld == world) ShowSections(world, [.. fetched]);
        }));
    }

    public void UpdateView() => _ScrollLimited.RefreshAll(Cache.SectionList.Count);

    protected override void OnDestroyed()
    {
        IconManager.DelegateUnlink(OnLoadBackground);
        if (s_instance == this) s_instance = null;
    }

    /// <summary>Fetches the chapter's progress and its free quests for players who didn't come through the story's page, as after a quest resumed at the title.</summary>
    void LearnOfWorld(MstWorldToDefaultData world) => QuestStoryView.FetchWorlds(() =>
    {
        world.advance = Cache.WorldList.Find(known => known.id == world.id)?.advance ?? 0;
        if (this.Alive() && Cache.SelectWorld == world) ShowTabs(_NowWorldType, world);
    });

    Dictionary<int, List<UserSection>> GetSectionBackup() =>
        _NowWorldType == WorldType.FreeQuest ? Cache.SectionListBackupFree : Cache.SectionListBackup;

    /// <summary>The list ends with the first section that is still locked.</summary>
    void ShowSections(MstWorldToDefaultData world, List<UserSection> sections)
    {
        Cache.SectionListAll.AddRange(sections);
        var open = sections.TakeWhile(section => StageManager.GetSectionOpen(section, 0, sections)).Count();
        Cache.SectionList.AddRange(sections.Take(open + 1));
        StartRoutine(InitializeSections(world, sections));
    }

    void LoadBackground(int world) => IconManager.LoadIcon(ResourceNames.WorldImage($"World{world:0000}_bk"), OnLoadBackground);

    void OnLoadBackground(IconDataRef? icon)
    {
        if (icon is null) return;

        _BackGround.IconDataRef = icon;
        _BackGroundFade.JumpToStart();
        _BackGroundFade.PlayForward();
    }

    // Choosing a stage

    void Entry_SelectStage(UserStage[]? stages, int loopCount)
    {
        if (stages is not { Length: > 0 } || loopCount < 0) return;

        loopCount = Math.Min(loopCount, stages.Length - 1);
        var stage = stages[loopCount];
        Log.Info($"+++++ Entry_SelectStage {stage.mst_id}");
        Cache.SelectStage.SelectItem(stage, difficulty: 0, loopCount);
        Entry_SelectStage(stage);
    }

    void Entry_SelectStage(UserStage stage)
    {
        var (sections, selected) = (Cache.SectionList, Cache.SelectStage);
        var id = MstStage.instance.Search(stage.mst_id)!.mstSectionId;
        var index = sections.FindIndex(section => section.mst_section_id == id);
        if (index < 0) return;

        _StageInfoWindow.SetPanel(sections, selected, index);
        _StageInfoWindow.SetLock(sections, index);
        if (!StageManager.GetSectionOpen(sections[index], 0, sections)) return;

        _StageInfoWindow.SetReward();
        _StageInfoWindow.SetAdvance(selected, sections, index);
    }

    void Entry_SelectStage(UserSection section, int index)
    {
        Entry_SelectStage(section.stages, StageManager.GetStageProgressFromSection(section, 0));
        _SnapScroll.SetSnap(index);
        PrevPlaySection = section;
    }

    /// <summary>The list has stopped on a section.</summary>
    void OnStageSelect(int index)
    {
        if (Cache.SectionList.ElementAtOrDefault(index) is not { } section) return;

        Entry_SelectStage(section.stages, StageManager.GetStageProgressFromSection(section, 0));
        PrevPlaySection = section;
    }
}
