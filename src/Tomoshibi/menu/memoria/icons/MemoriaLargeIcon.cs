namespace Tomoshibi;

/// <summary>The large picture of a memoria card.</summary>
public sealed class MemoriaLargeIcon : MemoriaIconBase
{
    /// <summary>Off: the picture comes without its stars.</summary>
    public bool _DispRarity = true;

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        base.OnLoadIcon(icondata);
        if (!_DispRarity) _Icon.overrideRarityIndex = -1;
    }

    protected override string PictureOf(int seriesId) => ResourceNames.MemoriaLargeIcon(seriesId);
}
