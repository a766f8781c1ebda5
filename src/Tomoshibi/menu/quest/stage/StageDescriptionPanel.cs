/*
 * Fills the panel below the road for the chosen section and passes on to the StageMode what
 * concerns the road itself. SetPanel comes first: it looks up and keeps the section, on which
 * SetReward, SetAdvance and the summary rely. It then shows either the story side or the battle
 * side, the latter with tabs for enemies and drops. SetLock decides separately whether any of this
 * is seen or only the text that tells what opens the section.
 */
namespace Tomoshibi;

/// <summary>What the chosen section is about: its story, or who waits there and what can be won. The road to it lies above.</summary>
public sealed class StageDescriptionPanel : Component
{
    public Text _StageName = null!;
    public ChapterDetail _ChapterDetail = null!;
    public Node _ActiveRoot = null!;
    public Node _LockedRoot = null!;
    public WorldImageIcon _DLImageIcon = null!;
    public StageMode _StageButton = null!;
    public Text _StageNo = null!;
    public Text _CostAp = null!;
    public Text _AgainCostAp = null!;
    public Text _LockedText = null!;
    public Node _BattleStageRoot = null!;
    public Node _StoryStageRoot = null!;
    public EnemyIcon[] _EnemyIcons = [];
    public DropIcon[] _DropIcons = [];

    /// <summary>Seen where no icon is.</summary>
    public Node[] _EnemyIconEmptys = [];
    public Node[] _DropIconEmptys = [];

    public Text _SummaryTitle = null!;
    public Text _SummaryText = null!;
    public Node _StoryButton = null!;
    public Node _SectionClearButton = null!;
    public SwitchUI _SwitchEnemy = null!;
    public SwitchUI _SwitchDropItem = null!;
    public Node _SummaryButton = null!;
    public Node _ConsumeRoot = null!;

    /// <summary>
    /// Both are set by SetPanel and kept for later calls. The second is null when the tables don't
    /// know the section.
    /// </summary>
    UserSection? section;
    MstSection.Param? mstSection;

    public void Initialize() => (_StageName.Value, _CostAp.Value) = ("", "0");

    /// <summary>Until a section is chosen there is only the landscape.</summary>
    public void Clear()
    {
        Initialize();
        _ActiveRoot.Active = _LockedRoot.Active = _StageButton.Node.Active = false;
    }

    public void SetPanel(List<UserSection> sections, SelectStageElement selected, int sectionIndex)
    {
        Initialize();
        // The index has to lie within the list here, whereas SetLock and SetAdvance simply return
        // when it doesn't.
        section = sections[sectionIndex];
        mstSection = StageManager.GetMstSection(selected.SectionID);
        // Leaves an empty name and a cost of 0; everything else keeps what it showed before.
        if (mstSection is null) return;

        var stage = StageManager.GetStage(section, 0);
        var isCleared = StageManager.GetSectionClear(section);
        _StageName.Value = mstSection.name;
        // Indexes count from 0 and chapters from 1, so index 0 reads 1話.
        _StageNo.Value = $"{sectionIndex + 1}話";
        // Both labels take the cost at difficulty 0, whatever is selected. The road gets the
        // selected cost in SetAdvance.
        _CostAp.Value = _AgainCostAp.Value = $"{getAppropriateCostAp(stage, 0)}";
        _ConsumeRoot.Active = !isCleared;
        _DLImageIcon.SetItemData(mstSection.worldId, sectionIndex);
        _SummaryButton.Active = StageManager.GetStageProgressFromSection(section, 0) > 0;

        // Stories, and sections that are won, show what has happened. Free quests go on showing their enemies.
        var isFreeQuest = MenuGameData.Instance!.SelectWorld.world_type == WorldType.FreeQuest;
        if (StageManager.GetMapType(selected.mst_id) == MapType.Movie || (isCleared && !isFreeQuest))
        {
            SetPanelStory(isCleared);
            return;
        }

        SetPanelBattle(stage, selected);
        OnTab_Enemy();
    }

    /// <summary>Shows what is there, or what opens it.</summary>
    public void SetLock(List<UserSection> sections, int sectionIndex)
    {
        if (sections.ElementAtOrDefault(sectionIndex) is not { } shown) return;

        // Panel and road are shown together, and the lock in their place. If no required section
        // is found, the lock keeps its former text.
        var isOpen = StageManager.GetSectionOpen(shown, 0, sections);
        (_ActiveRoot.Active, _LockedRoot.Active, _StageButton.Node.Active) = (isOpen, !isOpen, isOpen);
        if (!isOpen && StageManager.GetRequireSection(shown, sections) is { } required)
            _LockedText.Value = $"{StageManager.GetSectionIndex(required.mst_section_id) + 1}話をクリアで解放";
    }

    public void SetReward()
    {
        // The section can't be null here, because SetPanel assigns it before mstSection.
        if (mstSection is not null) _StageButton.SetReward(mstSection, section!);
    }

    /// <summary>
    /// The list serves only to check the index; the progress comes from the section that SetPanel
    /// has kept.
    /// </summary>
    public void SetAdvance(SelectStageElement selected, List<UserSection> sections, int sectionIndex)
    {
        if (sectionIndex < 0 || sectionIndex >= sections.Count) return;

        _StageButton.SetCost(selected.cost);
        _StageButton.SetProgress(section!);
    }

    public void MoveToStage(int progress, float duration) => _StageButton.MoveToStage(progress, duration);

    public void EndSection() => _StageButton.EndSection();

    /// <summary>
    /// The fallback at the end covers a missing stage, and a difficulty outside 0 to 3 costs 0 as
    /// well.
    /// </summary>
    public static int getAppropriateCostAp(MstStage.Param? stage, int difficulty) => difficulty switch
    {
        0 => stage?.cost,
        1 => stage?.hardCost,
        2 => stage?.veryHardCost,
        3 => stage?.ultraHardCost,
        _ => 0,
    } ?? 0;

    public void OnTab_Enemy() => ShowTab(isEnemy: true);

    public void OnTab_DropItem() => ShowTab(isEnemy: false);

    /// <summary>Tells the story of the section so far.</summary>
    public void OnButtonSummary()
    {
        // The title is empty when the world isn't found, and then no dialog opens.
        if (mstSection is not null && SummaryTitle is { Length: > 0 } title) ConfirmDialog.Open(title, mstSection.description, null);
    }

    string SummaryTitle => StageManager.GetWorld(mstSection?.worldId ?? 0) is { } world ? $"{world.name}　{_StageNo.Value}　あらすじ" : "";

    /// <summary>
    /// A story not yet cleared offers the story button, a cleared section the other one. The text
    /// is the same description in both cases.
    /// </summary>
    void SetPanelStory(bool isClear)
    {
        (_StoryStageRoot.Active, _BattleStageRoot.Active) = (true, false);
        (_SummaryTitle.Value, _SummaryText.Value) = (SummaryTitle, mstSection?.description ?? "");
        (_StoryButton.Active, _SectionClearButton.Active) = (!isClear, isClear);
    }

    void SetPanelBattle(MstStage.Param? stage, SelectStageElement selected)
    {
        (_StoryStageRoot.Active, _BattleStageRoot.Active) = (false, true);
        _ChapterDetail.Init(stage, waveProgress: 0, selected.Difficulty);
        Fill(_EnemyIcons, _EnemyIconEmptys, selected.EnemyList, static (icon, enemy, index) => icon.SetItemData(enemy, index));
        Fill(_DropIcons, _DropIconEmptys, selected.DropItemList, static (icon, item, index) => icon.SetItemData(item, index));
    }

    /// <summary>Shows as many things as there are places.</summary>
    internal static void Fill<TIcon, T>(TIcon[] icons, Node[] empty, List<T> items, Action<TIcon, T, int> set) where TIcon : IconBase
    {
        // Both arrays run in parallel, so there must be at least as many empty nodes as icons.
        // With 5 places and 3 items, places 0 to 2 show icons and 3 and 4 their empty nodes; items
        // beyond the last place are left out.
        for (var i = 0; i < icons.Length; i++)
        {
            icons[i].Node.Active = i < items.Count;
            empty[i].Active = i >= items.Count;
            if (i < items.Count) set(icons[i], items[i], i);
        }
    }

    void ShowTab(bool isEnemy)
    {
        _SwitchEnemy.SetSwitchOn(isEnemy);
        _SwitchDropItem.SetSwitchOn(!isEnemy);
        // Switches the whole row through the parent of its first icon. This needs at least one
        // icon of each kind, and a separate parent for each row.
        _EnemyIcons[0].Node.Parent!.Active = isEnemy;
        _DropIcons[0].Node.Parent!.Active = !isEnemy;
    }
}
