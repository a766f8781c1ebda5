/*
 * Shows one panel of the unit's board with its tabs, rank, gauge and values, and keeps track of
 * the chosen cell. Refresh is the centre: it sets _WorkUnit and _Page, on which the other methods
 * rely, and hands the panel's rows to the threads and the cells. The gauge, the unit's values and
 * the panel below are not part of it, so callers update them afterwards. Choosing a cell goes
 * through Select, then UpdateUnitParam, then the panel with the price.
 */
namespace Tomoshibi;

/// <summary>The board on which a unit grows cell by cell: each gives something for good, and lets the next ones be lit.</summary>
public sealed partial class UnitBoardMenuView : SubPageContent
{
    /// <summary>
    /// Divides the count of open cells into ranks for the gauge, the rest text and the next reward
    /// alike.
    /// </summary>
    const int CellsPerRank = 10;

    public UnitIcon _UnitIcon = null!;
    public SphereBoardPanelButton[] _SphereBoardPanelButtons = [];

    /// <summary>The threads, and the cells above them.</summary>
    public SphereBoardList _ListRoots = null!;

    public SphereBoardList _ListCells = null!;
    public Text _NowRankText = null!;
    public Text _OpenedText = null!;
    public Text _RestText = null!;

    /// <summary>Where to begin, while nothing is lit yet.</summary>
    public Node _StartObject = null!;

    public TweenGaugeLoop _TweenGauge = null!;
    public SphereBoardOpenView _SphereBoardOpenView = null!;

    /// <summary>Shown once every rank is reached.</summary>
    public Node _RewardGetIcon = null!;

    /// <summary>What the next rank brings.</summary>
    public Text _RewardAmount = null!;

    public SwitchUI[] _UnitParamToggles = [];
    public ScrollListManager _UnitParamScroll = null!;

    Unit _WorkUnit = null!;
    int _Page;
    /// <summary>
    /// Null while nothing is chosen. It refers to an item of _ListCells, whose row changes with the
    /// panel.
    /// </summary>
    SphereBoardCell? _SelectedCell;

    /// <summary>Set by whoever opens the page.</summary>
    public static SphereBoardMode Mode { get; set; }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _UnitParamScroll._InfiniteScroll.Node.Get<SnapScroll>()!.onSelected = OnChangeUnitParamPage;
        var unit = MenuGameData.Instance!.GetSelectedUnit();
        // Must come before NoSelect, because IsPanelComplete reads the cells that Refresh fills.
        // If all normal panels are locked or complete, the page to go on with is 1.
        Refresh(unit, GetPanelToGoOn(unit));
        _SphereBoardOpenView.NoSelect(IsPanelComplete());
        UpdateUnitParam();
        ShowGauge();
    }

    /// <summary>A cell that had no answer may be open.</summary>
    public override void OnRefresh()
    {
        // The opening refreshes the page itself. ShowGauge would break into the run of the bar
        // here.
        if (_InputLock.Active) return;

        Refresh(MenuGameData.Instance!.GetSelectedUnit(), _Page);
        ShowGauge();
        // The choice is kept, but its price, message and gains have to be worked out again for the
        // refreshed unit.
        if (_SelectedCell is { } cell) OnClickCell(cell);
    }

    protected override void OnStarted()
    {
        _UnitParamScroll._LimitedController.RefreshAll(_UnitParamToggles.Length);
        OnChangeUnitParamPage(0);
        UpdateUnitParam();
    }

    public void OnPageChange(SphereBoardPanelButton tab)
    {
        // The same cell items are filled with the rows of the new panel, so a choice that was kept
        // would suddenly stand for another row.
        Select(null);
        Refresh(_WorkUnit, tab.Page);
        _SphereBoardOpenView.NoSelect(IsPanelComplete());
        UpdateUnitParam();
    }

    public void OnClickCell(SphereBoardCell cell)
    {
        // An item without a row cannot be chosen, and the earlier choice stays.
        if (cell.Board is not { } board) return;

        // Comes first, as UpdateUnitParam takes the gain from _SelectedCell.
        Select(cell);
        UpdateUnitParam();
        _SphereBoardOpenView.Show(_WorkUnit, board);
    }

    public void OnClickItemList() => UnitBoardMaterial.Open();

    /// <summary>The rank's bar is full: the next one begins empty, if there is one.</summary>
    public void OnFullGauge()
    {
        // At the highest level there is no next rank to fill, so the bar stays full and the reward
        // counts as taken.
        if (_WorkUnit.sphere_board_level >= UnitBoardManager.GetMaxSphereBoardLevel(_WorkUnit)) ShowReward(isTaken: true);
        else _TweenGauge.SetGauge(0);
    }

    /// <summary>The first panel with something left to light.</summary>
    static int GetPanelToGoOn(Unit unit) => UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id)?.Find(panel =>
        panel.panelType == SpherePanelType.Normal && !UnitBoardManager.IsLocked(unit, panel) && !UnitBoardManager.IsComplete(unit, panel))?.panelIndex ?? 1;

    /// <summary>
    /// Items without a row count as done, since a panel may have fewer cells than the list has
    /// items.
    /// </summary>
    bool IsPanelComplete() => Array.TrueForAll(_ListCells._Objects, static cell => cell.Board is null || cell.IsOpened);

    void Select(SphereBoardCell? cell)
    {
        // The old mark goes out before the new one is lit, so choosing the same cell twice leaves
        // it marked.
        _SelectedCell?.SetSelected(false);
        _SelectedCell = cell;
        cell?.SetSelected(true);
    }

    void Refresh(Unit unit, int page)
    {
        var panels = UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id) ?? [];
        // In Awake mode the page asked for gives way to that of the awakening panel, if the unit
        // has one.
        if (Mode == SphereBoardMode.Awake && panels.Find(static panel => panel.panelType == SpherePanelType.Awake) is { } awake) page = awake.panelIndex;
        (_WorkUnit, _Page) = (unit, page);
        _UnitIcon.SetItemData(unit, UnitSort.Type.Level, 0);
        ShowTabs(panels);
        ShowRank();
        var cells = UnitBoardManager.GetSphereBoardsFromPanel(panels.Find(panel => panel.panelIndex == page))?.Count ?? 0;
        foreach (var list in new[] { _ListRoots, _ListCells })
        {
            // Has to come before the list's Refresh, in which the threads measure the way between
            // the anchored positions of their items.
            UnitBoardTemplate.Arrange(list, cells);
            list.Refresh(unit, page);
        }

        // Reads the state that the lists have just taken on, so it cannot move above the loop.
        _StartObject.Active = !Array.Exists(_ListCells._Objects, static cell => cell.IsOpened);
    }

    void ShowTabs(List<MstSphereBoardPanel.Param> panels)
    {
        for (var i = 0; i < _SphereBoardPanelButtons.Length; i++)
        {
            var (tab, panel) = (_SphereBoardPanelButtons[i], panels.ElementAtOrDefault(i));
            // Tabs and panels are paired by index. A tab without a panel is hidden, and so is one
            // whose panel is not a normal one. In Awake mode they are all hidden.
            tab.Node.Active = panel?.panelType == SpherePanelType.Normal && Mode != SphereBoardMode.Awake;
            if (panel is null) continue;

            tab.SetPanel(_WorkUnit, panel);
            tab._Switch.SetSwitchOn(panel.panelIndex == _Page);
        }
    }

    void ShowRank()
    {
        var (open, max) = (UnitBoardManager.GetOpenSphereBoardsAmount(_WorkUnit), UnitBoardManager.GetMaxSphereBoardsAmount(_WorkUnit));
        _NowRankText.Value = $"{_WorkUnit.sphere_board_level}";
        _OpenedText.Value = $"{open}/{max}";
        // Cells left until the next rank: 13 open cells leave 7. At 20, with more to come, it
        // reads 10, as a new rank has just begun. Only a finished board reads 0.
        _RestText.Value = open < max ? $"{CellsPerRank - open % CellsPerRank}個" : "0個";
    }

    void ShowGauge()
    {
        var open = UnitBoardManager.GetOpenSphereBoardsAmount(_WorkUnit);
        var isComplete = open >= UnitBoardManager.GetMaxSphereBoardsAmount(_WorkUnit);
        ShowReward(isComplete);
        // A finished board shows a full bar even where the remainder is 0. Otherwise 13 open cells
        // give 0.3.
        _TweenGauge.SetGauge(isComplete ? 1 : open % CellsPerRank / (float)CellsPerRank);
        // Without a reward row the amount keeps its last text.
        if (isComplete || MstSphereReward.instance.Search(UnitManager.GetSeriesID(_WorkUnit.mst_id)) is not { } rewards) return;

        // The rank being filled, counted from 1: 13 / 10 + 1 = 2. The extra amount is added if
        // rankA is this very rank.
        var nextRank = open / CellsPerRank + 1;
        _RewardAmount.Value = $"x{rewards.rankupRewardAmount + (rewards.rankA == nextRank ? rewards.rankRewardAmountA : 0)}";
    }

    void ShowReward(bool isTaken) => (_RewardGetIcon.Active, _RewardAmount.Node.Active) = (isTaken, !isTaken);

    /// <summary>Shows the unit's values, and what the chosen cell would add to them.</summary>
    void UpdateUnitParam()
    {
        // Pages that are switched off are filled too, so they are right when scrolled into view.
        // An open cell passes null, because what it gives is no longer a gain to come.
        foreach (var page in _UnitParamScroll.Node.GetAllInChildren<SphereBoardUnitData>(includeInactive: true))
            page.SetData(_WorkUnit, _SelectedCell is { IsOpened: false } cell ? cell.Board : null);
    }

    void OnChangeUnitParamPage(int index)
    {
        // Lights the toggle at the index and puts out the rest, so one at most is on.
        for (var i = 0; i < _UnitParamToggles.Length; i++) _UnitParamToggles[i].SetSwitchOn(i == index);
    }
}
