namespace Tomoshibi;

/// <summary>A piece in a list, with its name.</summary>
public sealed class EquipmentListCell : Component
{
    public EquipmentIcon _Icon = null!;

    public void OnTap() => Node.GetInParents<EquipmentListPage>()!.OnButtonSelect(_Icon);
}
