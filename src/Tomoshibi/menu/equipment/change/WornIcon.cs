namespace Tomoshibi;

/// <summary>The picture of what is worn at a place, without its marks, or of an empty hook.</summary>
public sealed class WornIcon : IconBase
{
    // An empty hook has no frame.
    int _frame;

    /// <param name="id">0 for nothing.</param>
    /// <param name="empty">The picture for that.</param>
    public void Show(EquipmentPosition position, long id, string empty)
    {
        var name = TriedOutfit.IsForWeapons(position)
            ? Player.SearchWeapon(id) is { } weapon ? ResourceNames.WeaponIcon(WeaponManager.GetModelID(weapon.mst_id)) : empty
            : Player.SearchCloth(id) is { } cloth ? ResourceNames.AvatarIcon(ClothManager.GetModelID(cloth.mst_id)) : empty;
        _frame = name == empty ? -1 : 1;
        IconManager.LoadIcon(_Icon, name, OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        _Icon.IconDataRef = icondata;
        (_Icon.overrideRarityIndex, _Icon.overrideFrameIndex, _Icon.overrideClassIndex) = (-1, _frame, -1);
    }
}
