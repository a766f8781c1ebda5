/*
 * Fills a row of a scroll list from the shared MenuGameData.EquipmentList. CallUpdate gives the
 * icons their pieces and then has SelectMaskEffect draw the marks; OnFrame has them drawn again
 * when the id of the selected piece changes.
 */
namespace Tomoshibi;

/// <summary>A row of the player's weapons and clothes.</summary>
public class EquipmentListItem : ScrollItem
{
    public EquipmentIcon[] _IconList = [];

    long _NowSelectID = -1;

    protected static EquipmentCommon Selected => MenuGameData.Instance!.SelectedEquipment;

    static EquipmentFilterList List => MenuGameData.Instance!.EquipmentList;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // With 7 icons, row 2 shows places 14 to 20. A negative index becomes place -1, where no
        // piece is found, so the cells are hidden.
        for (var i = 0; i < _IconList.Length; i++) SetData_Panel(_IconList[i], index < 0 ? -1 : index * _IconList.Length + i);
        SelectMaskEffect();
    }

    /// <summary>Another piece is chosen now: marks what that changes.</summary>
    public virtual void SelectMaskEffect()
    {
    }

    protected override void OnFrame()
    {
        if (_NowSelectID == Selected.id) return;

        _NowSelectID = Selected.id;
        SelectMaskEffect();
    }

    static void SetData_Panel(EquipmentIcon icon, int place)
    {
        var piece = List.Items.ElementAtOrDefault(place);
        icon.Node.Parent!.Active = piece is not null;
        icon.SetItemData(piece, List.Index, place);
    }
}
