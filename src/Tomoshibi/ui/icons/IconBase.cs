namespace Tomoshibi;

/// <summary>A component that shows one thing by its icon. Each kind decides what to do with the loaded picture.</summary>
public abstract class IconBase : Component
{
    const int GoldItem = 2;

    public UISA.Icon _Icon = null!;

    public UISA.Icon Icon => _Icon;

    /// <summary>For the list that the icon stands in.</summary>
    [field: Saved]
    public int Index { get; set; }

    public Rect Rect => Node is UINode node ? node.Rect : default;

    /// <summary>Shows nothing any more, and waits for nothing.</summary>
    public virtual void Release()
    {
        if (_Icon.Alive()) _Icon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadIcon);
    }

    /// <param name="icondata">Null when there is no such picture.</param>
    public abstract void OnLoadIcon(IconDataRef? icondata);

    /// <summary>Asks for the picture of a thing. Weapons and costumes have icons of their own that load theirs by name.</summary>
    public virtual void LoadIcon(RewardType type, int id)
    {
        _Icon.IconDataRef = null;
        // A picture that is still being loaded would fill an icon that is to be empty now.
        IconManager.DelegateUnlink(OnLoadIcon);
        Log.Info($"*** load icon : master_type = {type} / target_id = {id}");
        var name = type switch
        {
            RewardType.ItemSet => ResourceNames.ItemIcon(id),
            RewardType.Gold => ResourceNames.ItemIcon(GoldItem),
            RewardType.Weapon or RewardType.Avatar => "",
            _ => IconManager.GetResourceName(type, id),
        };
        if (name.Length > 0) IconManager.LoadIcon(name, OnLoadIcon);
    }

    /// <summary>Frames the icon by the rarity of what it shows.</summary>
    public void IconFrameSetting(RewardType type, int id)
    {
        switch (type)
        {
            case RewardType.Item when MstItem.instance.Search(id) is { } item:
                var isSoulPiece = item.subType == ItemSubType.SoulPiece;
                Frame(isSoulPiece ? item.rarity : -1, isSoulPiece ? 1 : item.rarity);
                break;
            case RewardType.Unit:
                Frame(UnitManager.GetRarity(id), 1);
                break;
            case RewardType.Weapon:
                Frame(WeaponManager.GetRarity(id), 1);
                break;
            case RewardType.Avatar:
                Frame(ClothManager.GetRarity(id), 1);
                break;
            case RewardType.Gold:
                Frame(-1, 1);
                break;
            case RewardType.Memoria:
                Frame(MemoriaManager.GetRarity(id), 1);
                break;
            case RewardType.Supportchar:
                Frame(1, 1);
                break;
            case RewardType.PlayerIcon:
                Frame(0, 0);
                break;
            case RewardType.ItemSet:
                Frame(-1, -1);
                break;
        }
    }

    protected override void OnDestroyed() => Release();

    void Frame(int rarity, int frame) => (_Icon.overrideRarityIndex, _Icon.overrideFrameIndex) = (rarity, frame);
}
