/*
 * Shows a thing's picture by type and id, and dresses it once the picture has arrived. SetItemData
 * fills in the item and its amount and goes through LoadItemIcon to LoadIcon, which notes what is
 * wanted before the base class asks for the picture. OnLoadIcon receives the answer and takes
 * frame and marks from the noted MasterType and MasterID, or asks once for a substitute.
 */
namespace Tomoshibi;

/// <summary>The icon of a reward or an owned item, with its amount.</summary>
public sealed class CommonIcon : IconBase
{
    // Shown for things whose own picture can't be loaded.
    const int UnknownItem = 999999;

    public Text? _Amount;
    public Node? _Selected;
    public Node? _Effect;

    /// <summary>For places that draw a frame of their own.</summary>
    public bool _IsInvalidIconFrame;

    /// <summary>
    /// Set when the substitute is asked for, so that a missing substitute can't be requested over
    /// and over; LoadIcon clears it for the next thing.
    /// </summary>
    bool m_IsUnknown;

    public RewardType MasterType { get; private set; }

    public int MasterID { get; private set; }

    /// <summary>
    /// Written by SetItemData alone; a direct LoadIcon leaves the earlier item here.
    /// </summary>
    public RewardData? Item { get; private set; }

    /// <summary>Shows an item; the record's own type plays no part.</summary>
    public void SetItemData(RewardData item, int index)
    {
        (Index, MasterID, Item) = (index, item.mst_id, item);
        SetSelectedMask(false);
        SetEffect(false);
        LoadItemIcon(item.mst_id);
        if (_Amount.Alive()) _Amount.Value = $"×{item.amount}";
    }

    public void SetItemData(UserItem item, int index) => SetItemData(
        new RewardData { id = item.id, reward_type = RewardType.Item, mst_id = item.mst_item_id, amount = item.amount }, index);

    public void LoadItemIcon(int mst_item_id) => LoadIcon(RewardType.Item, mst_item_id);

    public override void LoadIcon(RewardType type, int id)
    {
        // Nothing is requested for 0 or less, and the picture and MasterType stay as they were.
        if (id <= 0) return;

        (MasterType, MasterID, m_IsUnknown) = (type, id, false);
        base.LoadIcon(type, id);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is null)
        {
            // Without the picture for unknown things either, the icon stays empty.
            if (m_IsUnknown) return;

            m_IsUnknown = true;
            // MasterType and MasterID still name the thing that was wanted, so the substitute
            // wears that thing's frame and rarity.
            IconManager.LoadIcon(ResourceNames.ItemIcon(UnknownItem), OnLoadIcon);
            return;
        }

        _Icon.IconDataRef = icondata;
        IconFrameSetting(MasterType, MasterID);
        IconManager.SetIconIndex(_Icon, MasterType, MasterID);
        // Must follow IconFrameSetting, which gives an ordinary item rarity -1; this puts its real
        // rarity in.
        HideNeedlessMarks();
        if (_IsInvalidIconFrame) _Icon.overrideFrameIndex = -1;
    }

    public override void Release()
    {
        base.Release();
        if (_Amount.Alive()) _Amount.Value = "";
    }

    public void SetSelectedMask(bool isSelected)
    {
        if (_Selected.Alive()) _Selected.Active = isSelected;
    }

    public void SetEffect(bool isShown)
    {
        if (_Effect.Alive()) _Effect.Active = isShown;
    }

    void HideNeedlessMarks()
    {
        switch (MasterType)
        {
            case RewardType.Item:
                _Icon.overrideRarityIndex = ItemManager.GetRarity(MasterID);
                _Icon.overrideClassIndex = _Icon.overrideOverTalentIndex = _Icon.overrideAwakeIndex = -1;
                break;
            case RewardType.Memoria:
                _Icon.overrideOverTalentIndex = _Icon.overrideAwakeIndex = -1;
                break;
            case RewardType.PlayerIcon:
                // IconFrameSetting has left 0 here, which would let the picture's own frame and
                // rarity through.
                _Icon.overrideFrameIndex = _Icon.overrideRarityIndex = -1;
                _Icon.overrideClassIndex = _Icon.overrideOverTalentIndex = _Icon.overrideAwakeIndex = -1;
                break;
        }
    }
}
