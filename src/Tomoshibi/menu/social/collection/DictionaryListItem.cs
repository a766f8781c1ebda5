/*
 * Fills one row: _Rows turns row and column into a place in Entries, and a place outside the list
 * gives null, which hides the cell.
 */
namespace Tomoshibi;

/// <summary>A row of a dictionary.</summary>
public sealed class DictionaryListItem : ScrollItem
{
    public DictionaryCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (Node.GetInParents<DictionaryMenu>() is not { } page) return;

        for (var i = 0; i < _Cells.Length; i++)
            _Cells[i].Show(page.Entries.ElementAtOrDefault(page._Rows.Place(_Cells[i], i, index)), page.SortNameIndex);
    }
}
