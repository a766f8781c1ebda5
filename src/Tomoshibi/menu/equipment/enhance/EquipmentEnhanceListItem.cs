namespace Tomoshibi;

/// <summary>A row of pieces, of which one is to be enhanced with others.</summary>
public sealed class EquipmentEnhanceListItem : EquipmentListItem
{
    static List<EquipmentCommon> Materials => MenuGameData.Instance!.SelectedMaterialList;

    /// <summary>The chosen piece lies in the dark, its materials are numbered.</summary>
    public override void SelectMaskEffect()
    {
        foreach (var icon in _IconList)
        {
            icon.SetFilter(icon.Item is { } piece && piece.id == Selected.id);
            var place = Materials.FindIndex(material => material.id == icon.Item?.id);
            ((EquipmentEnhanceItemIcon)icon).SetMaskSelectNum(place < 0 ? -1 : place + 1);
        }
    }
}
