namespace Tomoshibi;

/// <summary>Loads the pictures of icons, each a template in a bundle of its own, and knows which one belongs to what.</summary>
public sealed class IconManager : Component
{
    static IconManager? s_instance;

    readonly AssetCache<UIIconData> m_IconCache = new(asset => (asset as Node)?.Get<UIIconData>());

    public static IconManager instance => s_instance.OrNull() ?? new Node(nameof(IconManager)).Add<IconManager>();

    public static int QueueingCount => instance.m_IconCache.QueueingCount;

    /// <summary>Asks for a picture by one of the <see cref="ResourceNames"/>, as <see cref="AssetCache{T}.Load"/> does.</summary>
    public static bool LoadIcon(string iconname, Action<IconDataRef?> onLoad) => instance.m_IconCache.Load(iconname, onLoad);

    /// <summary>The same for an icon that was used for something else: until the new picture is there, it shows none.</summary>
    public static bool LoadIcon(UISA.Icon icon, string iconname, Action<IconDataRef?> onLoad)
    {
        icon.IconDataRef = null;
        return LoadIcon(iconname, onLoad);
    }

    /// <summary>Takes back the requests of <paramref name="onLoad"/> that are still loading.</summary>
    public static void DelegateUnlink(Action<IconDataRef?> onLoad) => s_instance.OrNull()?.m_IconCache.Unlink(onLoad);

    public static string GetResourceName(RewardData reward) => GetResourceName(reward.reward_type, reward.mst_id);

    /// <summary>Empty when the thing has no icon, or does not exist.</summary>
    public static string GetResourceName(RewardType type, int id) => type switch
    {
        RewardType.Item or RewardType.Gold => MstItem.instance.Search(id) is not { } item ? ""
            : item.subType == ItemSubType.SoulPiece ? ResourceNames.SoulPieceIcon(item.param) : ResourceNames.ItemIcon(id),
        RewardType.Unit when MstUnit.instance.Search(id) is { } unit => ResourceNames.UnitIcon(unit.unitSeriesId),
        RewardType.Weapon when MstWeapon.instance.Search(id) is { } weapon => ResourceNames.WeaponIcon(weapon.modelId),
        RewardType.Avatar when MstAvatar.instance.Search(id) is { } avatar => ResourceNames.AvatarIcon(avatar.avatarId),
        RewardType.Memoria when MstEquipment.instance.Search(id) is { } memoria => ResourceNames.MemoriaIcon(memoria.equipmentSeriesId),
        RewardType.Supportchar when MstSupportchar.instance.Search(id) is { } character => ResourceNames.SupportCharIcon(character.charImageId),
        RewardType.PlayerIcon when MstUserIcon.instance.Search(id) is { } icon => ResourceNames.PlayerIcon(icon.id),
        _ => "",
    };

    /// <summary>Gives an icon the frame and the marks that the thing has when it is new.</summary>
    public static void SetIconIndex(UISA.Icon icon, RewardType type, int id)
    {
        switch (type)
        {
            case RewardType.Item:
                icon.overrideFrameIndex = ItemManager.GetRarity(id);
                break;
            case RewardType.Unit when UnitManager.MakeDummyUnit(id) is { } unit:
                icon.overrideFrameIndex = UnitManager.GetSphereBoardRank(unit) + 1;
                icon.overrideClassIndex = (int)UnitManager.GetClass(id);
                icon.overrideRarityIndex = UnitManager.GetRarityGradeIndex(id);
                icon.overrideOverTalentIndex = unit.is_favorite ? 1 : 0;
                icon.overrideAwakeIndex = UnitManager.GetAwakeRank(unit) + 1;
                break;
            case RewardType.Memoria when MstEquipment.instance.Search(id) is { } memoria:
                icon.overrideFrameIndex = MemoriaManager.GetRarity(id);
                icon.overrideClassIndex = (int)memoria.equipmentType;
                icon.overrideRarityIndex = MemoriaManager.GetRarityGradeIndex(id);
                icon.overrideOverTalentIndex = icon.overrideAwakeIndex = 0;
                break;
        }
    }

    protected override void OnCreated() => Util.RegisterSingleton(this, ref s_instance);

    protected override void OnFrame() => m_IconCache.DropUnused();
}
