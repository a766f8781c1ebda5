namespace Tomoshibi;

/// <summary>The gate to a world of quests, open or closed.</summary>
public sealed class QuestBannerIcon : IconBase
{
    /// <param name="world">Null for none.</param>
    public void LoadBannerIcon(MstWorld.Param? world, bool isOpen)
    {
        if (world is null) _Icon.IconDataRef = null;
        else IconManager.LoadIcon(ResourceNames.QuestBannerIcon(world.id, isOpen), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is not null) _Icon.IconDataRef = icondata;
    }
}
