namespace Tomoshibi;

/// <summary>A memoria card where one is chosen: in selection lists, and on the cards of the party page.</summary>
public sealed class MemoriaSelectIcon : MemoriaIconBase
{
    public Node? _Selected;

    /// <summary>Shows the whole picture.</summary>
    public bool _IsFullSize;

    public void SetSelectedMask(bool isSelected) => Show(_Selected, isSelected);

    protected override string PictureOf(int seriesId) => _IsFullSize ? ResourceNames.MemoriaFull(seriesId) : base.PictureOf(seriesId);

    protected override void HideSelection() => SetSelectedMask(false);
}
