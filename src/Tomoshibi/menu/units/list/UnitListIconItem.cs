/*
 * Fills a row of the unit list by turning its index into places in the filtered list, one for each
 * cell. The cells pass taps and holds on to the UnitListMenuView above them.
 */
namespace Tomoshibi;

/// <summary>A row of the unit list.</summary>
public sealed class UnitListIconItem : ScrollItem
{
    public UnitListCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (MenuGameData.Instance?.UnitList is not { } list) return;

        for (var i = 0; i < _Cells.Length; i++)
        {
            // With five cells, row 2 covers places 10 to 14.
            var place = index * _Cells.Length + i;
            // A negative row or a place past the end gives null, which hides the cell.
            _Cells[i].Show(list, index < 0 ? null : list.Items.ElementAtOrDefault(place), place);
        }
    }
}

/// <summary>Somebody of the unit list: a tap chooses, holding opens the details.</summary>
public sealed class UnitListCell : Component
{
    public UnitIcon _UnitIcon = null!;

    public void Show(UnitFilterList list, Unit? unit, int place)
    {
        Node.Active = unit is not null;
        if (unit is null) return;

        _UnitIcon.SetItemData(unit, list.Index, place);
        // Must follow SetItemData, which clears the mark.
        ShowMark();
    }

    /// <summary>
    /// Compares ids, so a replaced record of the same unit still counts as chosen.
    /// </summary>
    public void ShowMark() => _UnitIcon.SetSelectedMask(_UnitIcon.Unit is { } unit && unit.id == MenuGameData.Instance?.SelectedUnit.id);

    public void OnTap() => Node.GetInParents<UnitListMenuView>()?.SelectUnitElement(_UnitIcon.Unit!, _UnitIcon.Index);

    public void OnHold() => Node.GetInParents<UnitListMenuView>()?.OpenDetails(_UnitIcon.Unit!);
}
