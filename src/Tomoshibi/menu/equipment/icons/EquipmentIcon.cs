namespace Tomoshibi;

/// <summary>A weapon or a costume piece.</summary>
public sealed class EquipmentIcon : IconBase
{
    public EquipmentCommon? Item { get; private set; }

    /// <param name="item">Null for an empty place.</param>
    public void SetItemData(EquipmentCommon? item)
    {
        Release();
        Item = item;
        if (item is null) return;

        IconManager.LoadIcon(item.IsWeapon ? ResourceNames.WeaponIcon(item.model_id) : ResourceNames.AvatarIcon(item.model_id), OnLoadIcon);
    }

    /// <summary>Shows the piece that is worn at a place.</summary>
    /// <param name="id">0 for none.</param>
    public void SetWorn(EquipmentPosition position, long id) => SetItemData(
        TriedOutfit.IsForWeapons(position) && Player.SearchWeapon(id) is { } weapon ? new EquipmentCommon().Set(weapon)
        : !TriedOutfit.IsForWeapons(position) && Player.SearchCloth(id) is { } cloth ? new EquipmentCommon().Set(cloth)
        : null);

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (Item is null)
        {
            icondata?.Dispose();
            return;
        }

        _Icon.IconDataRef = icondata;
        (_Icon.overrideRarityIndex, _Icon.overrideFrameIndex) = (Item.rarity, 1);
    }
}
