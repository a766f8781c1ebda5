/*
 * Shows the cards of the memoria picker, row by row, from the request held in MenuGameData. A tap
 * goes up to the MemoriaSelectListMenu around the cell, while the cursor follows the request's
 * CursorIndex.
 */
namespace Tomoshibi;

/// <summary>A row of the memoria picker.</summary>
public sealed class MemoriaListItem : ScrollItem
{
    public MemoriaSelectCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (MenuGameData.Instance is not { MemoriaSelectData: var request }) return;

        for (var i = 0; i < _Cells.Length; i++)
        {
            // With four cells to a row, cell 1 of row 2 shows place 9. Places past the end, like
            // negative rows, give null and hide the cell.
            var place = index * _Cells.Length + i;
            _Cells[i].Show(request, index < 0 ? null : request.MemoriaList.Items.ElementAtOrDefault(place), place);
        }
    }
}

/// <summary>A card that can be chosen.</summary>
public sealed class MemoriaSelectCell : Component
{
    public MemoriaSelectIcon _MemoriaIcon = null!;

    /// <summary>Marks the cards that the party wears.</summary>
    public Node _OrganizationSymbol = null!;

    public Node _Cursor = null!;

    public void Show(MenuMemoriaSelectData request, Memorial? memoria, int place)
    {
        Node.Active = memoria is not null;
        if (memoria is null) return;

        _MemoriaIcon.SetItemData(memoria, request.MemoriaList.Index, place);
        _OrganizationSymbol.Active = request.OrganizationMemoria.Exists(card => card?.id == memoria.id);
    }

    public void OnTap() => Node.GetInParents<MemoriaSelectListMenu>()?.OnButtonSelect(_MemoriaIcon.Memoria);

    /// <summary>
    /// Compared anew on each call, so the cursor moves without the rows being filled again.
    /// </summary>
    protected override void OnFrame() => _Cursor.Active = MenuGameData.Instance?.MemoriaSelectData.CursorIndex == _MemoriaIcon.Index;
}
