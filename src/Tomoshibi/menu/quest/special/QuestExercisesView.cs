namespace Tomoshibi;

/// <summary>The training grounds: quests that open on some days of the week, or with a key. First the places, then their stages.</summary>
public sealed partial class QuestExercisesView : SubPageContent
{
    public ItemScrollLimited _ScrollLimitedSection = null!;
    public ItemScrollLimited _ScrollLimitedStage = null!;
    public Node _ScrollPanelSection = null!;
    public Node _ScrollPanelStage = null!;
    public SwitchUI[] _ActiveTabType = [];
    public SwitchUI[] _ActiveTabOpenClose = [];

    /// <summary>Only the list of places has them.</summary>
    public CanvasGroup _Tabs = null!;

    /// <summary>Fades the tabs.</summary>
    public TweenAlpha _TabCanvas = null!;

    /// <summary>The name of the chosen place, shown instead of the tabs.</summary>
    public Text _PlaceName = null!;

    public Node _Empty = null!;

    public SPQuestDetailWindow _QuestDetail = null!;

    /// <summary>The chosen place itself, behind its stages.</summary>
    public UISA.Icon _WorldBG = null!;

    public TweenAlpha _WorldBGFade = null!;

    static QuestExercisesView? s_instance;

    WinMoniker? _PrevMoniker;
    bool _showsStages;

    /// <summary>When the list was last asked for.</summary>
    DateTime _askedAt = Time.LocalNow;

    public static QuestExercisesView? Instance => s_instance.OrNull();

    public SPQuestList QuestList { get; } = new();

    /// <summary>The stages of the chosen place.</summary>
    public List<SPQuestParam> Stages { get; private set; } = [];

    static MenuGameData Cache => MenuGameData.Instance!;

    SPQuestParamSection? Section => QuestList.GetSPQuestParamRoot(Cache.SelectedSPQuestSectionIndex);

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        (Cache.QuestMode, _PrevMoniker) = (QuestType.Special, prevMoniker);
        // Whoever comes from a battle or from choosing a party goes on with the same place.
        _showsStages = prevMoniker.Address == MenuPage.SupportSelect.Main.Address || prevMoniker.Address == MenuPage.Empty.Main.Address;
        OnRefresh();
        SoundManager.PlayBGM((int)BGM.HOME);
    }

    public override void EndPageOut(WinMoniker thisMoniker) => SavePosition();

    public override void OnRefresh()
    {
        _askedAt = Time.LocalNow;
        if (!MenuNetworkManager.CheckOnline())
        {
            Show(OfflineWorlds());
            return;
        }

        int[] types = [(int)WorldType.SPEvent, .. Enumerable.Range((int)WorldType.SPEvolution, 4)];
        InputLock.Lock(MenuNetworkManager.Post_QuestListByType(types, answer =>
        {
            if (this.Alive()) Show(answer.worlds);
        }));
    }

    public override void OnBackMenu()
    {
        if (_showsStages) ShowSections();
        else if (_PrevMoniker?.Address == MenuPage.Home.Main.Address) MainMenuController.Instance?.ChangeMenu_HomeMain();
        else MainMenuController.Instance?.ChangeMenu_QuestMain();
    }

    public void OnTab_SpecialQuest() => ShowTab(SPQuestList.SPQuestListTab.TabSpecial);
    public void OnTab_EvolutionQuest() => ShowTab(SPQuestList.SPQuestListTab.TabEvolution);
    public void OnTab_StoneQuest() => ShowTab(SPQuestList.SPQuestListTab.TabSphereboard);
    public void TabPush_Open() => ShowOpenTab(SPQuestList.SPQuestOpenTab.Open);
    public void TabPush_OpenAndClose() => ShowOpenTab(SPQuestList.SPQuestOpenTab.All);

    /// <summary>Enters an open place, and offers to open a closed one.</summary>
    public void OnButton_SelectSection(QuestExercisesSectionListItem row)
    {
        SavePosition();
        (Cache.SelectedSPQuestSectionIndex, Cache.SPQuestScrollStage) = (row.m_Index, 0);
        if (Section is { } section && QuestList.IsOpen(section))
        {
            // Its stages appear under the finger.
            TapShield.Raise(Node);
            ShowStages(section);
        }
        else OnButton_OpenSPQuest();
    }

    /// <summary>Chooses whom to take along.</summary>
    public void OnButton_SelectStage(QuestExercisesStageListItem row)
    {
        var now = Time.LocalNow;
        if (Section is not { } section || row.Quest is not { } quest) CreateError("不正なクエストパラメータです。", reload: true);
        else if (!section.IsOpen() && !section.IsForceOpen(now)) CreateError("このクエストは未開放です。", reload: true);
        else
        {
            (Cache.SelectedSPQuestStageIndex, Cache.SelectedSPQuestStageID) = (quest.m_Index, quest.m_Stage.mst_id);
            Cache.SelectStage.SelectItem(quest.m_Stage, difficulty: 0);
            MainMenuController.Instance?.ChangeMenu_SupportSelect();
        }
    }

    protected override void OnCreated() => s_instance = this;

    /// <summary>Places open and close on the hour, or when a key runs out. A question that is open is answered first: it is about a place of the old list.</summary>
    protected override void OnFrame()
    {
        var now = Time.LocalNow;
        var isSameHour = (now.Date, now.Hour) == (_askedAt.Date, _askedAt.Hour);
        if ((isSameHour && !QuestList.HasKeyRunOut(_askedAt, now)) || ConfirmDialog.Registered is not null) return;
        // The others don't matter to a player who looks at the stages of one that is still open.
        if (_showsStages && Section?.GetCurrentEndTime(now) > now) return;

        SavePosition();
        OnRefresh();
    }

    protected override void OnDestroyed()
    {
        IconManager.DelegateUnlink(OnLoadBackground);
        if (s_instance == this) s_instance = null;
    }

    void Show(QuestWorld[]? worlds)
    {
        QuestList.Set(worlds);
        if (_showsStages && Section is { } section && section.SectionID == Cache.SelectedSPQuestSectionID) ShowStages(section);
        else ShowSections();
    }

    void ShowSections()
    {
        _showsStages = false;
        (_ScrollPanelSection.Active, _ScrollPanelStage.Active, _PlaceName.Value) = (true, false, "");
        _QuestDetail.Node.Active = false;
        UnloadIcon();
        if (_TabCanvas.Progress < 1) _TabCanvas.PlayForward();
        _Tabs.BlocksRaycasts = true;
        for (var i = 0; i < _ActiveTabType.Length; i++) _ActiveTabType[i].SetSwitchOn(i == (int)QuestList.Tab);
        for (var i = 0; i < _ActiveTabOpenClose.Length; i++) _ActiveTabOpenClose[i].SetSwitchOn(i == (int)QuestList.TabIndexOpenClose);
        var count = QuestList.GetCurrentList().Count;
        _Empty.Active = count == 0;
        _ScrollLimitedSection.RefreshAll(count, Cache.SPQuestScrollSection);
    }

    void ShowStages(SPQuestParamSection section)
    {
        _showsStages = true;
        Cache.SelectedSPQuestSectionID = section.SectionID;
        Stages = SPQuestList.StagesOf(section);
        var world = StageManager.GetWorld(StageManager.GetMstSection(section.SectionID)?.worldId ?? 0);
        _PlaceName.Value = world?.name ?? "";
        UnloadIcon();
        if (world is not null) IconManager.LoadIcon(ResourceNames.WorldImage($"World{world.id:0000}_bk"), OnLoadBackground);
        _QuestDetail.Node.Active = true;
        _QuestDetail.Show(section, Stages.Find(static quest => quest.m_Index == Cache.SelectedSPQuestStageIndex) ?? section.QuestList[0], QuestList.NowTime);
        (_ScrollPanelSection.Active, _ScrollPanelStage.Active, _Empty.Active) = (false, true, false);
        _TabCanvas.PlayBackward();
        // The name of the place appears there, and a tap on it isn't meant for a tab that can't be seen.
        _Tabs.BlocksRaycasts = false;
        _ScrollLimitedStage.RefreshAll(Stages.Count, Cache.SPQuestScrollStage);
    }

    void UnloadIcon()
    {
        IconManager.DelegateUnlink(OnLoadBackground);
        (_WorldBG.IconDataRef, _WorldBG.Color) = (null, Color.White.WithAlpha(0));
    }

    void OnLoadBackground(IconDataRef? icon)
    {
        if (icon is null) return;

        _WorldBG.IconDataRef = icon;
        _WorldBGFade.JumpToStart();
        _WorldBGFade.PlayForward();
    }

    void SavePosition()
    {
        QuestList.SavePosition();
        if (_showsStages) Cache.SPQuestScrollStage = _ScrollLimitedStage.Scrolled;
        else Cache.SPQuestScrollSection = _ScrollLimitedSection.Scrolled;
    }

    void ShowTab(SPQuestList.SPQuestListTab tab)
    {
        (QuestList.Tab, Cache.SPQuestScrollSection) = (tab, 0);
        ShowSections();
    }

    void ShowOpenTab(SPQuestList.SPQuestOpenTab tab)
    {
        (QuestList.TabIndexOpenClose, Cache.SPQuestScrollSection) = (tab, 0);
        ShowSections();
    }

    void CreateError(string message, bool reload = false)
    {
        ConfirmDialog.Open("エラー", message, null);
        if (reload) OnRefresh();
    }

    static QuestWorld[] OfflineWorlds() =>
    [
        Offline(1, WorldType.SPEvolution, section: 5010100),
        Offline(2, WorldType.SPEvolution, section: 5020100),
        Offline(3, WorldType.SPSpecialExp, section: 7010200),
    ];

    static QuestWorld Offline(int id, WorldType type, int section) => new()
    {
        id = id, name = $"test{id}", world_type = type, is_open = type == WorldType.SPEvolution,
        intervals = [new() { start_time = "00:00:00", end_time = "23:59:59" }],
        sections = [new() { mst_section_id = section, stages = [new() { id = id, mst_id = section }] }],
    };
}
