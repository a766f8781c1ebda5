/*
 * Switches four pictures so that the one matching the filter type shows; all four are set on each
 * call, so an earlier choice goes and other types show none.
 */
namespace Tomoshibi;

/// <summary>The badge that tells weapons, clothes, accessories and materials apart.</summary>
public sealed class PartIcon : Component
{
    public Image _Weapon = null!;
    public Image _Cloth = null!;
    public Image _Accessory = null!;
    public Image _Material = null!;

    public void SetIcon(EquipmentFilterType eft)
    {
        _Weapon.Node.Active = eft == EquipmentFilterType.Weapon;
        _Cloth.Node.Active = eft == EquipmentFilterType.Cloth;
        _Accessory.Node.Active = eft == EquipmentFilterType.Accessory;
        _Material.Node.Active = eft == EquipmentFilterType.Material;
    }
}
