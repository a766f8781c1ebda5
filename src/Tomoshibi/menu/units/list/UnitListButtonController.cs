namespace Tomoshibi;

/// <summary>The ways in which a unit grows: which are open to it, and which it could go right now.</summary>
public sealed class UnitListButtonController : Component
{
    public Button _ButtonEnhance = null!;
    public Button _ButtonEvolution = null!;
    public Button _ButtonBoard = null!;
    public Button _ButtonAwakening = null!;

    public Node _NoticeEvolution = null!;
    public Node _NoticeAwake = null!;
    public Node _NoticeSphereBoard = null!;

    /// <summary>The unit has no further form.</summary>
    public Node _EvolutionInfo = null!;

    /// <summary>The board is still locked, and from which level on it is not.</summary>
    public Node _BoardMask = null!;

    public Text _BoardLevel = null!;

    public void UpdateView(Unit? unit)
    {
        var hasNextForm = unit is not null && MstUnitEvolution.instance.Search(unit.mst_id) is { newUnitId: not 0 };
        var hasBoard = unit is not null && UnitBoardManager.IsAbleToEnter(unit);
        _ButtonEnhance.Interactable = _ButtonAwakening.Interactable = unit is not null;
        (_ButtonEvolution.Interactable, _EvolutionInfo.Active) = (hasNextForm, unit is not null && !hasNextForm);
        (_ButtonBoard.Interactable, _BoardMask.Active) = (hasBoard, unit is not null && !hasBoard);
        if (unit is not null) _BoardLevel.Value = $"Lv{UnitBoardManager.GetMinLevelForSphereBoard(unit)}で解放";

        _NoticeEvolution.Active = UnitManager.IsEvolution(unit) >= 1 && !UnitManager.IsCheckElecCostOver(unit!);
        _NoticeAwake.Active = UnitManager.GetIsAbleToAwake(unit);
        _NoticeSphereBoard.Active = UnitManager.GetIsAbleToSphereBoardOpen(unit);
    }
}
