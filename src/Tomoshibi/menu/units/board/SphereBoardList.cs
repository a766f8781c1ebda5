namespace Tomoshibi;

/// <summary>One layer of a panel: the items for its cells, in the order of the tables.</summary>
public sealed class SphereBoardList : Component
{
    public SphereBoardBase[] _Objects = [];

    public void Refresh(Unit unit, int page)
    {
        var boards = UnitBoardManager.GetSphereBoardsFromPanel(UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id, page)) ?? [];
        for (var i = 0; i < _Objects.Length; i++) _Objects[i].SetData(unit, boards.ElementAtOrDefault(i));
        foreach (var item in _Objects)
        {
            item.Node.Active = item.Board is not null;
            if (item.Board is not null) item.Refresh(unit, this);
        }
    }
}
