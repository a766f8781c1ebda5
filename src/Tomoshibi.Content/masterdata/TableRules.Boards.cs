/*
 * Checks that the tables of sphere boards fit together and that a board can be finished. Boards
 * lists the rules, and a rule pairs a sentence that must hold with a test that is true where it
 * does. Two links join the tables: a unit's sphereBoardGroupId is the groupId of its panels, and a
 * panel's rootId is the groupId of its cells. CanOpenAll plays a board through with
 * UnitBoardManager instead of comparing columns, and names the cell it got stuck on in
 * s_tested.Missing.
 */
namespace Tomoshibi.Content.MasterData;

/// <summary>The boards on which units grow cell by cell.</summary>
static partial class TableRules
{
    /// <summary>
    /// The limits on panels and cells are counted anew for the row under test, so a fifth panel on
    /// a board breaks the rule for all five rows and not just for the last.
    /// </summary>
    static IEnumerable<string> Boards()
    {
        // A cell's groupId names a panel by its rootId and not by the panel's own groupId, which
        // is the board. Mixing the two would compare cells with boards.
        var cells = MstSphereBoard.instance.list;
        var panels = MstSphereBoardPanel.instance.list;
        // Holds the rootIds of awakening panels, to be matched with the groupId of cells. With 7
        // in the set, a cell of group 7 must have the colour AwakeLock, and a cell of a group
        // outside the set must not. The rule that a cell gives one thing skips the cells of these
        // groups.
        var awakening = panels.Where(static panel => panel.panelType == SpherePanelType.Awake).Select(static panel => panel.rootId).ToHashSet();
        return
        [
            .. Each(PlayerUnits, "the sphere board has panels",
                unit => panels.Exists(panel => panel.groupId == unit.sphereBoardGroupId)),
            .. Each(PlayerUnits, "the series has rewards for board ranks",
                unit => Has<MstSphereReward>(unit.unitSeriesId)),
            .. Each(PlayerUnits, "fifty cells of its board and five of its awakening bring the highest ranks, without which nobody is complete",
                static form => new Unit { mst_id = form.id } is var unit
                    && UnitManager.GetMaxSphereBoardRank(unit) == UnitManager.UnitMaxLvBoardCompletion && UnitManager.GetMaxAwakeRank(unit) == UnitManager.UnitMaxLvAwake),
            .. Each(PlayerUnits.Where(static unit => MstUnitEvolution.instance.Search(unit.id) is null), "the last form can open every cell of its board", CanOpenAll),

            .. Each(panels, "the page has a tab for each panel of a board: four",
                panel => panels.Count(other => other.groupId == panel.groupId) <= 4),
            .. Each(panels, "the panelIndex occurs once on its board: what players have opened is kept under it",
                panel => panels.Count(other => (other.groupId, other.panelIndex) == (panel.groupId, panel.panelIndex)) == 1),
            .. Each(panels, "the page has a place for each cell: twenty, and five for the awakening",
                panel => cells.Count(cell => cell.groupId == panel.rootId) <= (panel.panelType == SpherePanelType.Awake ? 5 : 20)),

            .. Each(cells, "the cell is on a panel, and its materials exist",
                cell => panels.Exists(panel => panel.rootId == cell.groupId)
                    && HasOrNone<MstItem>(cell.requireItemId1, cell.requireItemId2, cell.requireItemId3)),
            .. Each(cells, "the steps of the awakening have a colour of their own: by it the highest rank is counted",
                cell => (cell.boardColor == SeedColorType.AwakeLock) == awakening.Contains(cell.groupId)),
            .. Each(cells.Where(cell => !awakening.Contains(cell.groupId)), "it gives one thing: the panel below the board names no more",
                static cell => UnitBoardManager.GetParamUpTexts(cell, FirstSeries).Count == 1),
            .. Each(cells, "it takes three kinds of things at most",
                static cell => new[] { cell.requireItemId1, cell.requireItemId2, cell.requireItemId3, cell.requireSoulpiece }.Count(static part => part > 0) <= 3),
            .. Each(cells, "the cells to open before are on the same panel",
                static cell => new[] { cell.requireBoardId1, cell.requireBoardId2, cell.requireBoardId3 }.All(
                    before => before == 0 || MstSphereBoard.instance.Search(before)?.groupId == cell.groupId)),
        ];
    }

    /// <summary>Opens one cell after the other, as a player could who lacks nothing.</summary>
    static bool CanOpenAll(MstUnit.Param form)
    {
        // The unit holds this panel entry, so what the loop below adds to it is what IsLocked and
        // IsFarEnough see at the next question.
        var opened = new UnitSphereBoardPanel { mst_sphere_board_ids = [] };
        // Level and friendship stand at their highest, so that a cell which stays closed is the
        // fault of the board and not of a unit that has grown too little.
        var unit = new Unit { mst_id = form.id, level = form.levelCap, favorite_level = UnitManager.GetFriendshipMaxLevel(), sphere_panels = [opened] };
        var panels = UnitBoardManager.GetSphereBoardPanelMstFromUnit(form.id)!;
        var closed = panels.SelectMany(UnitBoardManager.GetSphereBoardsFromPanel).ToList();
        // Find starts again from the front after each opened cell, as that cell may have freed one
        // that was passed over. A pass takes one cell out of closed, so the loop ends when nothing
        // more can open or nothing is left.
        while (closed.Find(CanOpen) is { } next)
        {
            closed.Remove(next);
            opened.mst_sphere_board_ids = [.. opened.mst_sphere_board_ids, next.id];
        }

        // Without this the message would only name the unit. Later cells may be closed just
        // because this one is, so the first is enough to begin with.
        if (closed is [var first, ..]) s_tested.Missing = $" (cell {first.id} stays closed)";
        return closed.Count == 0;

        // Reads unit as it stands at the moment of the call, so the answer for the same cell can
        // change from one pass to the next.
        bool CanOpen(MstSphereBoard.Param cell) =>
            !panels.Exists(panel => panel.rootId == cell.groupId && UnitBoardManager.IsLocked(unit, panel)) && UnitBoardManager.IsFarEnough(unit, cell);
    }
}
