/*
 * Fills the picker's rows as the list scrolls. A row gets its index, finds the UnitPicker above
 * it, and asks its IconRows which place in the sorted list belongs to a cell; the cell then shows
 * that unit or hides. Taps go back to the picker as a signal.
 */
namespace Tomoshibi;

/// <summary>A row of the unit picker.</summary>
public sealed class UnitSelectListItem : ScrollItem
{
    public UnitSelectCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (Node.GetInParents<UnitPicker>() is not { Request: var request } picker) return;

        for (var i = 0; i < _Cells.Length; i++)
        {
            var place = picker._Rows.Place(_Cells[i], i, index);
            // A place outside the list gives null: with 10 units, place 10 has nobody, and the
            // cell hides.
            _Cells[i].Show(request, request.UnitList.Items.ElementAtOrDefault(place), place);
        }
    }
}

/// <summary>Somebody who can be chosen.</summary>
public sealed class UnitSelectCell : Component
{
    public UnitIcon _UnitIcon = null!;

    /// <summary>Marks the others of the party, besides the one to be replaced.</summary>
    public Node _OrganizationSymbol = null!;

    public void Show(MenuUnitSelectData request, Unit? unit, int place)
    {
        Node.Active = unit is not null;
        if (unit is null) return;

        _UnitIcon.SetItemData(unit, request.UnitList.Index, place);
        var isSelected = request.SelectedUnit?.id == unit.id;
        _UnitIcon.SetSelectedMask(isSelected);
        // The party can have empty places, hence the test for null members.
        _OrganizationSymbol.Active = !isSelected && request.OrganizationUnit.Exists(member => member?.id == unit.id);
    }

    public void OnTap() => Node.GetInParents<UnitPicker>()?._Picked.Invoke(_UnitIcon.Unit!);

    public void OnHold() => UnitDetailDialog.Open(_UnitIcon.Unit, null, "");
}
