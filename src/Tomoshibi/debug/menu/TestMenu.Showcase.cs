/*
 * Fills the menu's showcase. ShowPictures takes the first row of the unit, equipment and item
 * tables and has Show request a picture for each slot; the answer arrives through a delegate that
 * sets the slot. Those delegates stay in _loads until ReleasePictures unlinks them and empties the
 * slots as the menu goes. ShowModels hands one fixed equipment row to two loaders, as a costume
 * and as a weapon.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

// A look at one icon of each kind, one costume and one weapon.
public sealed partial class TestMenu
{
    /// <summary>Row of the costume and of the weapon.</summary>
    const int ShownEquipment = 9000100;

    public Icon m_Icon = null!;
    public Icon m_MemoriaIcon = null!;
    public Icon m_ItemIcon = null!;
    public Icon m_SoulIcon = null!;
    public Icon m_UnitFullIcon = null!;
    public EquipmentModelLoader m_Avatar = null!;
    public EquipmentModelLoader m_Weapon = null!;

    /// <summary>
    /// Unlinking takes the very delegate that was passed to LoadIcon, so it has to be kept here.
    /// </summary>
    readonly List<Action<IconDataRef?>> _loads = [];

    void ShowPictures()
    {
        // Where badges can lie over a picture, they show their highest step.
        (m_Icon.overrideFrameIndex, m_Icon.overrideRarityIndex, m_Icon.overrideOverTalentIndex, m_Icon.overrideAwakeIndex) = (5, 5, 5, 5);
        // An empty table fails the pattern, and its slots simply stay without a picture.
        if (MstUnit.instance.list is [var unit, ..])
        {
            Show(m_Icon, ResourceNames.UnitIcon(unit.unitSeriesId));
            Show(m_SoulIcon, ResourceNames.SoulPieceIcon(unit.unitSeriesId));
            Show(m_UnitFullIcon, ResourceNames.UnitFull(unit.unitSeriesId));
        }

        if (MstEquipment.instance.list is [var memoria, ..]) Show(m_MemoriaIcon, ResourceNames.MemoriaIcon(memoria.equipmentSeriesId));
        if (MstItem.instance.list is [var item, ..]) Show(m_ItemIcon, IconManager.GetResourceName(RewardType.Item, item.id));
    }

    void Show(Icon slot, string picture)
    {
        Action<IconDataRef?> load = data => slot.IconDataRef = data;
        // Stored before the request, so the list already holds it if the answer comes at once.
        _loads.Add(load);
        IconManager.LoadIcon(picture, load);
    }

    void ReleasePictures()
    {
        // Unlinking comes before clearing: a late answer would otherwise fill a slot again.
        foreach (var load in _loads) IconManager.DelegateUnlink(load);
        foreach (var slot in new[] { m_Icon, m_MemoriaIcon, m_ItemIcon, m_SoulIcon, m_UnitFullIcon }) slot.IconDataRef = null;
    }

    void ShowModels()
    {
        m_Avatar.CreateAvatarForPreview(ShownEquipment, null);
        m_Weapon.CreateWeaponForPreview(ShownEquipment);
    }
}
