/*
 * Switches between two states that shut each other out: a line of text while no cell is chosen,
 * and the details of one cell. UnitBoardMenuView calls NoSelect when a page or panel is entered,
 * and Show when a cell is tapped or drawn anew.
 */
namespace Tomoshibi;

/// <summary>The panel below the board: what the chosen cell gives and takes, and the way to open it.</summary>
public sealed class SphereBoardOpenView : Component
{
    public GrowthMaterial[] _ItemIcons = [];
    public Text _NowElec = null!;
    public Text _NeedElec = null!;
    public Text _Message = null!;
    public Text _ParamUpText = null!;
    public Node _NeedItemRoot = null!;
    public Button _ButtonOpen = null!;
    public Text _EmptyText = null!;
    public Node _NotEmptyObj = null!;

    public void NoSelect(bool isPanelComplete)
    {
        (_EmptyText.Node.Active, _NotEmptyObj.Active) = (true, false);
        _EmptyText.Value = isPanelComplete ? "この環の力は、すべて解放しました" : "解放したい力をえらんでください";
    }

    public void Show(Unit unit, MstSphereBoard.Param board)
    {
        (_EmptyText.Node.Active, _NotEmptyObj.Active) = (false, true);
        // A cell may bring several bonuses. The first one stands here, or nothing if the list is
        // empty.
        _ParamUpText.Value = UnitBoardManager.GetParamUpTexts(board, UnitManager.GetSeriesID(unit.mst_id)).FirstOrDefault() ?? "";
        (_ButtonOpen.Interactable, _Message.Value) = UnitBoardManager.GetMessage(unit, board);
        // A cell that is already open hides its price, though the fields below are filled all the
        // same.
        _NeedItemRoot.Active = !UnitBoardManager.IsClearBoard(unit, board.id);
        GrowthMaterial.ShowAll(_ItemIcons, [.. UnitBoardManager.GetBoardMaterialList(unit, board.id).Select(static line => (line.MstItemID, line.Use))]);
        _NowElec.Value = $"所持 {UserManager.Format_Zec:N0}";
        _NeedElec.Value = $"{board.requireElec:N0}";
        // Holding exactly the price is enough: 500 of 500 stays Cream, 499 turns to Missing.
        _NeedElec.Color = Player.GetUser()!.zec < board.requireElec ? Theme.Missing : Theme.Cream;
    }
}
