namespace Tomoshibi;

/// <summary>A ribbon on the worlds that beginners start with.</summary>
public sealed class QuestBeginnerBannerView : IconBase
{
    /// <summary>The chapters up to this one are for beginners.</summary>
    public const int LastWorld = 1;

    /// <param name="world">0 for a world without a ribbon.</param>
    public void LoadIcon(int world)
    {
        Node.Active = false;
        Release();
        if (world > 0) IconManager.LoadIcon(ResourceNames.QuestBeginnerBannerIcon(world), OnLoadIcon);
    }

    /// <summary>The ribbon is shown once its picture is there.</summary>
    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is not null) _Icon.IconDataRef = icondata;
        Node.Active = true;
    }
}
