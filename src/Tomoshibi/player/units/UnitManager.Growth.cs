/*
 * Tells how far a unit's sphere board and awakening have come, and whether the next step or an
 * evolution is possible, from the player's store and the master tables. PanelsOf, CellsOf and
 * CanOpenAny form one chain from a unit through its panels to their cells, and the final word on a
 * cell is UnitBoardManager's. IsEvolution checks the materials but not the zec, which
 * IsCheckElecCostOver judges apart.
 */
namespace Tomoshibi;

// The sphere board, awakening and evolution: how far a unit is, and what the player can do next.
public static partial class UnitManager
{
    public static int GetBoardCompletionRank(long unitId) => GetBoardCompletionRank(GetUnit(unitId));

    public static int GetBoardCompletionRank(Unit? unit) => unit?.sphere_board_level ?? 0;

    public static int GetMaxBoardCompletionRan(long unitId) => GetMaxBoardCompletionRank(GetUnit(unitId));

    /// <summary>
    /// Counts the panels that the unit itself holds, not those of the master table.
    /// </summary>
    public static int GetMaxBoardCompletionRank(Unit? unit) => unit?.sphere_panels?.Length ?? 0;

    public static int GetAwakeRank(long unitId) => GetAwakeRank(GetUnit(unitId));

    /// <summary>
    /// A negative awake_level counts as 0, as does a missing unit.
    /// </summary>
    public static int GetAwakeRank(Unit? unit) => Math.Max(unit?.awake_level ?? 0, 0);

    public static int GetMaxAwakeRank(long unitId) => GetMaxAwakeRank(GetUnit(unitId));

    /// <summary>
    /// Each AwakeLock cell on the unit's panels stands for one rank, so three such cells make a
    /// maximum of 3. Without a unit there are no panels and the result is 0.
    /// </summary>
    public static int GetMaxAwakeRank(Unit? unit) =>
        CellsOf(PanelsOf(unit)).Count(cell => cell.boardColor == SeedColorType.AwakeLock);

    public static int GetSphereBoardRank(Unit? unit) => GetBoardCompletionRank(unit);

    public static int GetMaxSphereBoardRank(Unit? unit) =>
        unit is null ? 0 : UnitBoardManager.GetMaxSphereBoardLevel(unit);

    public static int GetMaxOpenSphereBoardNum(Unit? unit) =>
        unit is null ? 0 : UnitBoardManager.GetMaxSphereBoardsAmount(unit);

    /// <summary>Opened cells, those of the awakening left out.</summary>
    public static int GetOpenSphereBoardNum(Unit? unit) => (unit?.sphere_panels ?? [])
        .Where(panel => MstSphereBoardPanel.instance.Search(panel.panel_mst_id)?.panelType == SpherePanelType.Normal)
        .Sum(panel => panel.mst_sphere_board_ids?.Length ?? 0);

    /// <summary>Some cell of the sphere board can be opened now.</summary>
    public static bool GetIsAbleToSphereBoardOpen(Unit? unit) =>
        unit is not null && UnitBoardManager.IsAbleToEnter(unit) && CanOpenAny(unit, PanelsOf(unit).Where(panel =>
            panel.panelType == SpherePanelType.Normal && panel.requireValue <= unit.favorite_level));

    /// <summary>
    /// The test for a single cell, to which the overload for the whole board and GetIsAbleToAwake
    /// both come down through CanOpenAny.
    /// </summary>
    public static bool GetIsAbleToSphereBoardOpen(Unit unit, MstSphereBoard.Param cell) => UnitBoardManager.GetOpenable(unit, cell);

    /// <summary>Some awakening of the unit is possible now.</summary>
    public static bool GetIsAbleToAwake(Unit? unit) =>
        unit is not null && CanOpenAny(unit, PanelsOf(unit).Where(panel => panel.panelType == SpherePanelType.Awake));

    /// <summary>The unit has no further form.</summary>
    public static bool IsEvolutionMax(int mstUnitId)
    {
        var row = MstUnitEvolution.instance.Search(mstUnitId);
        // A missing row and a row with newUnitId 0 both count as no further form; only the log
        // tells them apart.
        if (row is { newUnitId: not 0 }) return false;

        Log.Info(row is null ? $"進化情報が未設定[ mstID={mstUnitId} ]" : "進化上限に達している");
        return true;
    }

    /// <summary>1: the unit can evolve now; 0: the player lacks something; -1: it has no further form.</summary>
    public static int IsEvolution(Unit? unit)
    {
        if (unit is null) return 0;
        // Must come before the material check: once it is passed, the evolution row is known to
        // exist, and the lookup there relies on that.
        if (IsEvolutionMax(unit.mst_id)) return -1;

        if (MstUnitEvolution.instance.Search(unit.mst_id)!.Materials.Any(IsMissing))
        {
            Log.Info("必要アイテムが不足している");
            return 0;
        }
        if (RowOf(unit) is null)
        {
            Log.Info($"ユニットマスターデータに存在しない[ mstID={unit.mst_id} ]");
            return 0;
        }
        Log.Info($"進化可能なユニット[ mstID={unit.mst_id} ]");
        return 1;
    }

    /// <summary>The player cannot pay the unit's evolution.</summary>
    public static bool IsCheckElecCostOver(Unit unit) =>
        (Player.GetUser()?.zec ?? 0) < MstUnitEvolution.instance.Search(unit.mst_id)?.needZec;

    /// <summary>
    /// Gives an empty sequence for no unit or no panel data, so callers can chain on without a null
    /// check.
    /// </summary>
    static IEnumerable<MstSphereBoardPanel.Param> PanelsOf(Unit? unit) =>
        unit is null ? [] : UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id) ?? [];

    /// <summary>
    /// Stops at the first cell that can be opened; without panels the answer is false.
    /// </summary>
    static bool CanOpenAny(Unit unit, IEnumerable<MstSphereBoardPanel.Param> panels) =>
        CellsOf(panels).Any(cell => GetIsAbleToSphereBoardOpen(unit, cell));

    static IEnumerable<MstSphereBoard.Param> CellsOf(IEnumerable<MstSphereBoardPanel.Param> panels) =>
        panels.SelectMany(UnitBoardManager.GetSphereBoardsFromPanel);

    /// <summary>
    /// An item without a stack counts as missing. With 5 needed, a stack of 5 is enough and one of
    /// 4 is not.
    /// </summary>
    static bool IsMissing((int Item, int Amount) material) =>
        Player.GetItemData(material.Item) is not { } held || held.amount < material.Amount;
}
