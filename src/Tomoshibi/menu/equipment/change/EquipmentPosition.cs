namespace Tomoshibi;

/// <summary>Where a unit wears a piece.</summary>
public enum EquipmentPosition
{
    Unset, Weapon, Head, Whole, AccessoryLeft, AccessoryRight, SubWeapon1, SubWeapon2, SubCloth1,
    SubCloth2 = 9,
}
