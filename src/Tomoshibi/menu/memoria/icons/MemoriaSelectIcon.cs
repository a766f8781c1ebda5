namespace Tomoshibi;

/// <summary>A memoria card where one is chosen: in selection lists, and on the cards of the party page.</summary>
public sealed class MemoriaSelectIcon : MemoriaIconBase
{
    /// <summary>Shows the whole picture.</summary>
    public bool _IsFullSize;

    protected override string PictureOf(int seriesId) => _IsFullSize ? ResourceNames.MemoriaFull(seriesId) : base.PictureOf(seriesId);
}
