namespace Tomoshibi;

/// <summary>The gate to a world of quests, open or closed.</summary>
public sealed class QuestBannerIcon : IconBase
{
    /// <summary>Where one chooses a world it is a tall card instead of a strip.</summary>
    public bool _IsCard;

    int _IconId;
    bool _IsOpen;

    public int IconId => _IconId;

    public bool IsOpen => _IsOpen;

    public void LoadBannerIcon(MstWorldToDefaultData world, bool isOpen)
    {
        (_IconId, _IsOpen) = (world.id, isOpen);
        if (world.id < 1) Release();
        else if (StageManager.GetWorld(world.id) is { } row) Load(row);
    }

    public void LoadBannerIcon(MstWorld.Param? world, bool isOpen)
    {
        (_IconId, _IsOpen) = (world is { id: > 0 } ? world.id : -1, isOpen);
        if (_IconId < 0) Release();
        else Load(world!);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is not null) _Icon.IconDataRef = icondata;
    }

    void Load(MstWorld.Param world) =>
        IconManager.LoadIcon(_Icon, _IsCard ? NameOfCard(world.id, _IsOpen) : ResourceNames.QuestBannerIcon(world.id, _IsOpen), OnLoadIcon);

    public static string NameOfCard(int world, bool isOpen) => ResourceNames.WorldImage($"World{world:0000}_card{(isOpen ? "" : "Close")}");
}
