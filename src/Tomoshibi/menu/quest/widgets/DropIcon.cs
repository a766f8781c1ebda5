/*
 * Shows one reward as an icon and opens a small guide with its name and description when tapped.
 * SetItemData keeps the reward and starts loading its picture, OnLoadIcon puts the picture and
 * frame in place once there is one, and the tap handler reads the reward that was kept.
 */
namespace Tomoshibi;

/// <summary>Something that can be won on a stage. Tapped, it tells what it is.</summary>
public sealed class DropIcon : IconBase
{
    /// <summary>Plays when the icon gets something to show.</summary>
    public Node? _PrefabEffect;

    MstRewardDefaultData? _DropItem;
    Node? _PrefabEffectInstance;

    public MstRewardDefaultData? Item => _DropItem;

    public void SetItemData(MstRewardDefaultData? item, int index)
    {
        (Index, _DropItem) = (index, item);
        // Lets go of the former picture before anything else, so that a null item leaves the icon
        // empty.
        Release();
        if (item is null) return;

        LoadIcon(item.type, item.mst_id);
        SpawnEffect();
    }

    public void SpawnEffect()
    {
        // Build sets no effect, so icons made there show none unless one is assigned.
        if (_PrefabEffect.Alive()) _PrefabEffectInstance = Util.Instantiate(_PrefabEffect, Node, reverse: false);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        // The reward is checked again because it may have been cleared while the picture was
        // loading.
        if (icondata is null || _DropItem is null) return;

        _Icon.IconDataRef = icondata;
        IconFrameSetting(_DropItem.type, _DropItem.mst_id);
    }

    /// <summary>Bound to the icon's tap.</summary>
    public void OnButtonDropIcon()
    {
        Log.Info("OnButtonDropIcon");
        if (_DropItem is null) return;

        var (name, description) = RewardUtil.GetRewardInfo(_DropItem.type, _DropItem.mst_id);
        SimpleGuideDialog.OpenTapPosition(name, description, UINode);
    }

    public static DropIcon Build(float size)
    {
        var icon = IconTemplate.Icon(size);
        var drop = icon.Node.Add(new DropIcon { _Icon = icon });
        icon.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(drop.OnButtonDropIcon);
        return drop;
    }
}
