/*
 * Fills the rows of the party list. A row turns its index into positions in the page's UnitList
 * and gives each cell its unit. The cell reads from the page whether the unit is ticked and
 * reports a tap back to it, and the page then refreshes the rows.
 */
namespace Tomoshibi;

/// <summary>A row of those who could go.</summary>
public sealed class ExpeditionUnitSelectListItem : ScrollItem
{
    public ExpeditionUnitCell[] Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (Node.GetInParents<ExpeditionSelectPartyView>() is not { } page) return;

        for (var i = 0; i < Cells.Length; i++)
        {
            // With 8 cells, row 2 covers the positions 16 to 23. If there are 20 units, its last
            // four cells get null and hide.
            var place = index * Cells.Length + i;
            Cells[i].Show(page, index < 0 ? null : page.UnitList.ElementAtOrDefault(place), place);
        }
    }
}

/// <summary>Somebody to tick. Held, they show their details.</summary>
public sealed class ExpeditionUnitCell : Component
{
    public UnitIcon UnitIcon = null!;

    /// <summary>Shown with the place in the party.</summary>
    public Node Cursor = null!;

    public Text SelectNum = null!;

    public void Show(ExpeditionSelectPartyView page, Unit? unit, int index)
    {
        Node.Active = unit is not null;
        if (unit is null) return;

        UnitIcon.SetItemData(unit, page.SortType, index);
        // Compares ids, as OnButtonSelect does, because the ticked record may be another object
        // for the same unit. A unit that is not ticked gives -1, and its number "0" stays hidden
        // with the cursor.
        var place = page.SelectedUnitList.FindIndex(member => member.id == unit.id);
        UnitIcon.SetSelectedMask(place >= 0);
        Cursor.Active = place >= 0;
        SelectNum.Value = $"{place + 1}";
    }

    /// <summary>
    /// Show hides a cell that has no unit, so a cell that can be tapped has been given one.
    /// </summary>
    public void OnTap() => Node.GetInParents<ExpeditionSelectPartyView>()?.OnButtonSelect(UnitIcon.Unit!);

    public void OnHold() => UnitDetailDialog.Open(UnitIcon.Unit, null, "");
}
