/*
 * Opens cells on a unit's boards and gives the rewards that come with them. A request names the
 * unit, the panel and the cell; once all conditions hold, materials and gold are taken and the
 * cell is added to the unit's record of that panel. Rank and completion are then worked out from
 * this record, so it has to be updated first.
 */
namespace Tomoshibi.Server;

/// <summary>The boards on which units grow cell by cell. Awakening is one of a board's panels.</summary>
static class SphereBoardMethods
{
    const int CellsPerRank = 10;

    [Method("unit/open_sphereboard")]
    static Response OpenCell(Call call)
    {
        var (player, now) = (call.Player, call.Now);
        var unit = player.OwnUnit(call.Long("unit_id"));
        var cell = MstSphereBoard.instance.Search(call.Int("sphereboard_id"));
        var panel = UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id, call.Int("sphereboard_index"));
        // The cell must belong to the very panel that was named, as the two come separately in the
        // request. It must also be unopened and far enough along for this unit.
        Call.Require(
            cell is not null && panel?.rootId == cell.groupId && IsOpen(unit, panel)
                && !UnitBoardManager.IsClearBoard(unit, cell.id) && UnitBoardManager.IsFarEnough(unit, cell),
            "この力は解放できません。");
        foreach (var material in UnitBoardManager.GetBoardMaterialList(unit, cell.id))
            Goods.TakeItem(player, material.MstItemID, material.Use);
        Goods.TakeGold(player, cell.requireElec);

        // This is the object that hangs on the unit, not a copy, so the new list of cells below
        // changes the unit itself.
        var opened = OpenedOn(unit, panel);
        opened.mst_sphere_board_ids = [.. opened.mst_sphere_board_ids!, cell.id];
        // The awakening level is simply the number of cells opened on this panel: the third one
        // makes it 3.
        if (panel.panelType == SpherePanelType.Awake) unit.awake_level = opened.mst_sphere_board_ids.Length;
        Deeds.Add(player, panel.panelType == SpherePanelType.Awake ? MissionType.UnitAwak : MissionType.UnitSkillRelease);
        var rewards = MstSphereReward.instance.Search(UnitManager.GetSeriesID(unit.mst_id));
        // RankUp stands first in its condition because it also raises the rank. That has to happen
        // even for a series without rewards.
        return new JsonRpc.UnitOpen_sphereboardRes
        {
            rewards_rank = RankUp(unit) && rewards is not null ? GiveForRank(player, unit, rewards, now) : [],
            rewards_panel = rewards is not null && IsComplete(panel, opened) ? GiveForPanel(player, panel, rewards, now) : null,
        };
    }

    /// <summary>
    /// Awakening panels skip the entry condition that the other panels have, but a lock holds for
    /// both.
    /// </summary>
    static bool IsOpen(Unit unit, MstSphereBoardPanel.Param panel) =>
        (panel.panelType == SpherePanelType.Awake || UnitBoardManager.IsAbleToEnter(unit)) && !UnitBoardManager.IsLocked(unit, panel);

    /// <summary>
    /// Finds the record of a panel, or adds an empty one to the unit when its first cell is opened.
    /// </summary>
    static UnitSphereBoardPanel OpenedOn(Unit unit, MstSphereBoardPanel.Param panel)
    {
        var panels = unit.sphere_panels ?? [];
        if (Array.Find(panels, opened => opened.panel_index == panel.panelIndex) is { } known) return known;

        var first = new UnitSphereBoardPanel { panel_index = panel.panelIndex, panel_mst_id = panel.id, mst_sphere_board_ids = [] };
        unit.sphere_panels = [.. panels, first];
        return first;
    }

    static bool RankUp(Unit unit)
    {
        // Whole division: 29 open cells give rank 2, the 30th gives rank 3. In between the rank
        // stays the same, so its reward is given once.
        var rank = UnitBoardManager.GetOpenSphereBoardsAmount(unit) / CellsPerRank;
        if (rank <= unit.sphere_board_level) return false;

        unit.sphere_board_level = rank;
        return true;
    }

    static RewardData[] GiveForRank(PlayerState player, Unit unit, MstSphereReward.Param rewards, DateTime now)
    {
        // The rank just reached, as RankUp has already stored it. The first entry below carries
        // this rank itself and so is due at each rise; the others are due only at the rank they
        // name, and come on top.
        var rank = unit.sphere_board_level;
        (int Rank, (RewardType, int, int) Reward)[] all =
        [
            (rank, (rewards.rankupRewardType, rewards.rankupRewardId, rewards.rankupRewardAmount)),
            (rewards.rankA, (rewards.rankRewardTypeA, rewards.rankRewardIdA, rewards.rankRewardAmountA)),
            (rewards.rankB, (rewards.rankRewardTypeB, rewards.rankRewardIdB, rewards.rankRewardAmountB)),
            (rewards.rankC, (rewards.rankRewardTypeC, rewards.rankRewardIdC, rewards.rankRewardAmountC)),
            (rewards.rankD, (rewards.rankRewardTypeD, rewards.rankRewardIdD, rewards.rankRewardAmountD)),
        ];
        return Goods.GiveAll(player, all.Where(due => due.Rank == rank).Select(due => due.Reward), now);
    }

    /// <summary>
    /// Compares numbers only, which works because a cell that is already open is refused before it
    /// could be added twice.
    /// </summary>
    static bool IsComplete(MstSphereBoardPanel.Param panel, UnitSphereBoardPanel opened) =>
        opened.mst_sphere_board_ids!.Length == UnitBoardManager.GetSphereBoardsFromPanel(panel).Count;

    // Null, not an empty list, when there is no reward: the client opens a window for any list.
    static RewardData[]? GiveForPanel(PlayerState player, MstSphereBoardPanel.Param panel, MstSphereReward.Param rewards, DateTime now)
    {
        // One reward for the whole panel, chosen by its kind.
        var reward = panel.panelType == SpherePanelType.Awake
            ? (rewards.awakeRewardType, rewards.awakeRewardId, rewards.awakeRewardAmount)
            : (rewards.normalRewardType, rewards.normalRewardId, rewards.normalRewardAmount);
        return Goods.GiveAll(player, [reward], now) is { Length: > 0 } given ? given : null;
    }
}
