namespace Tomoshibi;

/// <summary>A row of pieces of which one can be sold: not a locked one, nor what somebody wears.</summary>
public sealed class ShopSaleListItem : EquipmentListItem
{
    public static bool CanSell(EquipmentCommon piece) => piece is { id: > 0, IsProtected: false, unit_id: <= 0 };

    public override void SelectMaskEffect()
    {
        foreach (var icon in _IconList)
        {
            if (icon.Item is not { } piece) continue;

            icon.SetCheckMark(piece.id == Selected.id);
            icon.SetFilter(!CanSell(piece));
            icon.SetMaskLabel(piece.IsProtected ? "ロック中" : piece.unit_id > 0 ? "装備中" : "");
        }
    }
}
