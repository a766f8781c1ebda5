/*
 * Draws the awakening page of the selected unit and leads from a tapped cell to the dialog with
 * its price. Entering the page and OnRefresh both go through Refresh, which sets _WorkUnit and
 * _Page, the values that the request later sends. OnClickCell keeps the cell and gives the dialog
 * the name of OpenSphereBoardAPICall as its handler, so the cell must be stored before the player
 * agrees.
 */
namespace Tomoshibi;

/// <summary>Awakens a unit step by step, with the soul pieces of its own kind.</summary>
public sealed partial class UnitAwakeView : SubPageContent
{
    public FigurePicture _Figure = null!;
    public UnitIcon _UnitIcon = null!;
    public AwakeUnitParam _UnitParam = null!;
    public SphereBoardList _ListCells = null!;

    /// <summary>The steps taken, and a mark at the next one.</summary>
    public Node[] _OpenRoots = [];

    public Node[] _Arrows = [];
    public CommonIcon _SoulPiece = null!;
    public Text _SoulPieceAmount = null!;

    Unit _WorkUnit = null!;
    int _Page;
    AwakeCell? _SelectedCell;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Refresh(MenuGameData.Instance!.GetSelectedUnit());
        _UnitParam.SetData(_WorkUnit);
        _Figure.Show(_WorkUnit);
    }

    public override void EndPageOut(WinMoniker thisMoniker) => _Figure.Clear();

    /// <summary>A step that had no answer may have been taken.</summary>
    public override void OnRefresh()
    {
        // The running sequence has done its own Refresh. Another one here would put out its lights
        // halfway.
        if (_InputLock.Active) return;

        Refresh(MenuGameData.Instance!.GetSelectedUnit());
        _UnitParam.SetData(_WorkUnit);
    }

    public void OnClickCell(AwakeCell cell)
    {
        if (cell.Board is not { } board) return;

        _SelectedCell = cell;
        UnitAwakeDialog.Open(_WorkUnit, board, Node, nameof(OpenSphereBoardAPICall));
    }

    void Refresh(Unit unit)
    {
        // A unit without panels, or without one of type Awake, gets page 0.
        var panels = UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id) ?? [];
        (_WorkUnit, _Page) = (unit, panels.Find(static panel => panel.panelType == SpherePanelType.Awake)?.panelIndex ?? 0);
        _UnitIcon.SetItemData(unit, UnitSort.Type.Level, 0);
        _ListCells.Refresh(unit, _Page);
        // At awake_level 2, roots 0 and 1 are lit and arrow 2 marks the next step. Once the level
        // reaches the number of roots, no arrow is left. _Arrows must be at least as long as
        // _OpenRoots.
        for (var i = 0; i < _OpenRoots.Length; i++) (_OpenRoots[i].Active, _Arrows[i].Active) = (i < unit.awake_level, i == unit.awake_level);
        _EffectMaxLoop.Active = _EffectLvUpMax.Active = unit.awake_level >= UnitManager.UnitMaxLvAwake;
        _EffectLvUp.Active = _EffectLvUpFront.Active = false;

        // Without a soul piece the amount reads 0 and the icon is left as it was.
        var piece = UnitManager.GetSoulpieceFromUnitId(unit.mst_id);
        if (piece is not null) _SoulPiece.LoadItemIcon(piece.id);
        _SoulPieceAmount.Value = $"{(piece is null ? 0 : ItemManager.GetHavingAmount(piece.id))}";
    }
}
