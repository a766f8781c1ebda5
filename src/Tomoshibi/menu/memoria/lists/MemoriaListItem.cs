/*
 * Fills the rows of a memoria list and passes taps and holds on a card to the page around it. A
 * row asks the page's _Rows which place of the list each cell stands for, and the cell keeps the
 * page for later. The page can also call ShowMark on its own when only the choices change, without
 * filling the rows again.
 */
namespace Tomoshibi;

/// <summary>A row of memoria cards.</summary>
public sealed class MemoriaListItem : ScrollItem
{
    public MemoriaCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (Node.GetInParents<MemoriaListPage>() is not { } page) return;

        for (var i = 0; i < _Cells.Length; i++)
        {
            // A place outside the list gives null here, and Show then hides the cell, so the last
            // row may be partly empty.
            var place = page._Rows.Place(_Cells[i], i, index);
            _Cells[i].Show(page, page.List.Items.ElementAtOrDefault(place), place);
        }
    }
}

/// <summary>A card in a list.</summary>
public sealed class MemoriaCell : Component
{
    public MemoriaSelectIcon _MemoriaIcon = null!;
    public Node _Cursor = null!;
    public Node _Mask = null!;
    public Node _NoteBand = null!;
    public Text _Note = null!;
    public Node _SelectNumSymbol = null!;
    public Text _SelectNum = null!;

    MemoriaListPage? _page;

    public void Show(MemoriaListPage page, Memorial? memoria, int place)
    {
        _page = page;
        Node.Active = memoria is not null;
        if (memoria is null) return;

        _MemoriaIcon.SetItemData(memoria, page.List.Index, place);
        ShowMark();
    }

    public void ShowMark()
    {
        // UpdateMarks may reach a cell that was never filled; it has no page yet and is passed
        // over.
        if (_page is null || _MemoriaIcon.Memoria is not { } memoria) return;

        var mark = _page.MarkOf(memoria);
        (_Cursor.Active, _Mask.Active, _NoteBand.Active, _SelectNumSymbol.Active) = (mark.IsChosen, mark.IsMasked, mark.Note is not null, mark.Number > 0);
        _Note.Value = mark.Note ?? "";
        if (mark.Number > 0) _SelectNum.Value = $"{mark.Number}";
    }

    public void OnTap()
    {
        if (_MemoriaIcon.Memoria is { } memoria) _page?.OnButtonSelect(memoria);
    }

    public void OnHold()
    {
        if (_MemoriaIcon.Memoria is { } memoria) _page?.OpenDetails(memoria);
    }
}
