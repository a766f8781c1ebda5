namespace Tomoshibi;

// After a quest, the page shows what has been won: the way to the next stage, the end of a section, or that of the whole world.
public sealed partial class StageSelectView
{
    /// <summary>The section that the player last chose: as it was before the quest, when the page comes back from one.</summary>
    public static UserSection? PrevPlaySection { get; set; }

    // The tutorial has the page show what was won.
    public static bool ForceProgressWorld { get; set; }
    public static bool ForceProgressSection { get; set; }
    public static bool ForceProgressStage { get; set; }

    /// <summary>Where the player goes on after the celebration.</summary>
    UserSection? _next;

    /// <summary>The shelf can be used during a celebration. It ends then, and counts as seen.</summary>
    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker)
    {
        if (!_InputBan.Active || _next is null) return;

        StopAllRoutines();
        Choose(_next, StageManager.GetStageProgressFromSection(_next, 0));
    }

    /// <summary>Chooses the section where the player goes on.</summary>
    IEnumerator InitializeSections(MstWorldToDefaultData world, List<UserSection> sections)
    {
        yield return Wait.Seconds(0.1f);
        // Meanwhile the player may have gone on to the free quest, or back.
        if (Cache.SelectWorld != world) yield break;

        var newIndex = GetLastNewSectionIndex();
        if (Player.IsTutorial())
        {
            yield return ShowForTutorial(sections, newIndex);
            yield break;
        }

        var selected = StageManager.GetMstSection(Cache.SelectStage.SectionID);
        if (selected?.worldId != world.id || PrevPlaySection is not { } played)
        {
            if (newIndex >= 0) Entry_SelectStage(sections[newIndex], newIndex);
            UpdateView();
            yield break;
        }

        ForgetForces();
        if (IsProgressWorld(sections)) yield return ProgressWorld(sections);
        else if (IsProgressSection(sections, newIndex)) yield return ProgressSection(sections, newIndex);
        else if (IsProgressStage(sections)) yield return ProgressStage(sections);
        else
        {
            UpdateView();
            var index = StageManager.GetSectionIndex(played.mst_section_id);
            Entry_SelectStage(sections[index], index);
        }
    }

    IEnumerator ShowForTutorial(List<UserSection> sections, int newIndex)
    {
        var index = Math.Max(newIndex, 0);
        var (isWorld, isSection, isStage) = (ForceProgressWorld, ForceProgressSection, ForceProgressStage);
        ForgetForces();
        if (isWorld)
        {
            Choose(sections[index], StageManager.GetStageNumFromSection(sections[index], 0) - 1);
            yield return ProgressWorld(sections);
        }
        else if (isSection)
        {
            index = Math.Max(newIndex - 1, 0);
            Choose(sections[index], sections[index].normal_loop_step - 1);
            yield return ProgressSection(sections, index + 1);
        }
        else if (isStage)
        {
            Choose(sections[index], sections[index].normal_loop_step);
            yield return ProgressStage(sections);
        }
        else
        {
            UpdateView();
            Entry_SelectStage(sections[index], index);
        }
    }

    static void Choose(UserSection section, int step)
    {
        PrevPlaySection = section;
        if (section.stages is not { Length: > 0 } stages) return;

        step = Math.Clamp(step, 0, stages.Length - 1);
        Cache.SelectStage.SelectItem(stages[step], difficulty: 0, step);
    }

    static void ForgetForces() => ForceProgressWorld = ForceProgressSection = ForceProgressStage = false;

    /// <summary>The last open section to which the player has come; -1 for none.</summary>
    static int GetLastNewSectionIndex()
    {
        var sections = Cache.SectionList;
        return MenuNetworkManager.IsOnline
            ? sections.FindLastIndex(section => StageManager.GetSectionOpen(section, 0, sections) && HasComeTo(sections.IndexOf(section)))
            : sections.FindLastIndex(static section => StageManager.GetStageProgressFromSection(section, 0) == 0);

        bool HasComeTo(int index) =>
            index == 0 || StageManager.GetStageProgressFromSection(sections[index - 1], 0) == (sections[index - 1].stages?.Length ?? 0) - 1;
    }

    static bool IsProgressWorld(List<UserSection> sections) =>
        StageManager.GetSectionClearAll(sections) && !StageManager.GetSectionClear(PrevPlaySection);

    static bool IsProgressSection(List<UserSection> sections, int newIndex) =>
        newIndex >= 1 && !StageManager.GetSectionClear(PrevPlaySection) && StageManager.GetSectionIndex(PrevPlaySection!.mst_section_id) < newIndex
        && sections[newIndex].mst_section_id != PrevPlaySection.mst_section_id;

    static bool IsProgressStage(List<UserSection> sections) =>
        sections.ElementAtOrDefault(GetSelectSectionIndex(sections)) is { } section
        && StageManager.GetStageProgressFromSectionExceptDummy(PrevPlaySection!, 0) != StageManager.GetStageProgressFromSectionExceptDummy(section, 0);

    /// <summary>The section of the selected stage; -1 when it is none of these.</summary>
    static int GetSelectSectionIndex(List<UserSection> sections) =>
        sections.FindIndex(static section => section.mst_section_id == Cache.SelectStage.SectionID);

    IEnumerator ProgressWorld(List<UserSection> sections)
    {
        const float Duration = 5;
        while (!_IsFinishLapRewardDialog) yield return null;

        var index = sections.Count - 1;
        (_InputBan.Active, _next) = (true, sections[index]);
        Open(Cache.SelectWorld.world_type switch
        {
            WorldType.FreeQuest => ClearBanner.WorldComplete,
            WorldType.QuietTalk => ClearBanner.QuietTalkClear,
            _ => ClearBanner.WorldClear,
        });
        UpdateView();
        Entry_SelectStage(PrevPlaySection!, index);
        _StageInfoWindow.EndSection();
        yield return Wait.Seconds(Duration);

        _InputBan.Active = false;
        Entry_SelectStage(sections[index], index);
        MainMenuController.Instance?.ChangeMenu_QuestStoryMain();
    }

    IEnumerator ProgressSection(List<UserSection> sections, int newIndex)
    {
        while (!_IsFinishLapRewardDialog) yield return null;

        (_InputBan.Active, _next) = (true, sections[newIndex]);
        Open(ClearBanner.SectionClear);
        UpdateView();
        Entry_SelectStage(PrevPlaySection!, newIndex - 1);
        _StageInfoWindow.EndSection();
        yield return Wait.Seconds(3);

        _SnapScroll.ToSnap(newIndex);
        yield return Wait.Seconds(2);

        _InputBan.Active = false;
        Entry_SelectStage(sections[newIndex], newIndex);
    }

    IEnumerator ProgressStage(List<UserSection> sections)
    {
        const float Duration = 2.5f;
        var index = GetSelectSectionIndex(sections);
        UpdateView();
        Entry_SelectStage(PrevPlaySection!, index);
        _StageInfoWindow.MoveToStage(StageManager.GetStageProgressFromSectionExceptDummy(sections[index], 0), Duration);
        Open(ClearBanner.StageClear);
        (_InputBan.Active, _next) = (true, sections[index]);
        yield return Wait.Seconds(Duration);

        _InputBan.Active = false;
        Entry_SelectStage(sections[index], index);
    }

    /// <summary>Opens a celebration within the page, so that the page's sign and the header stay above it.</summary>
    void Open(string banner)
    {
        if (PrefabController.OpenResoucesPrefab(banner, PrefabController.DirType.MenuQuest, isActive: true) is not UINode node) return;

        node.SetParent(Node);
        node.Stretch();
    }

    /// <summary>Shows what the last quest has brought for its section, once.</summary>
    void LapRewardView()
    {
        if (StageManager.LapReward is not { } reward || RewardUtil.GetRewardName(reward).Length == 0) return;

        _IsFinishLapRewardDialog = false;
        StageClearRewardDialog.Open(StageManager.GetRewardEpisodeName(), reward, isChapter: false, Node, "", nameof(OnFinishLapRewardCB));
        StageManager.LapReward = null;
    }

    [Handler]
    void OnFinishLapRewardCB()
    {
        Log.Info("OnFinishLapRewardCB");
        _IsFinishLapRewardDialog = true;
    }
}
