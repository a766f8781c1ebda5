namespace Tomoshibi;

/// <summary>Stands for a cell of a board: the cell itself, or the threads that lead to it.</summary>
public abstract class SphereBoardBase : Component
{
    /// <summary>Null where the panel has no cell.</summary>
    public MstSphereBoard.Param? Board { get; private set; }

    public bool IsOpened { get; private set; }

    /// <summary>Enough of the cells before it are open.</summary>
    public bool IsRequireOpen { get; private set; }

    /// <summary>The player can open it now.</summary>
    public bool IsOpenable { get; private set; }

    /// <summary>Called for all items of a list before the first of them shows anything.</summary>
    public void SetData(Unit unit, MstSphereBoard.Param? board)
    {
        Board = board;
        IsOpened = board is not null && UnitBoardManager.IsClearBoard(unit, board.id);
        IsRequireOpen = board is not null && (IsOpened || UnitBoardManager.GetRequireOpen(unit, board));
        IsOpenable = board is not null && UnitBoardManager.GetOpenable(unit, board);
    }

    public abstract void Refresh(Unit unit, SphereBoardList list);
}
