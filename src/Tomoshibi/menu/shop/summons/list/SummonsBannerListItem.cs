namespace Tomoshibi;

/// <summary>The tab of a summons.</summary>
public sealed class SummonsBannerListItem : ScrollItem
{
    public SummonsScrollList _List = null!;

    // One for each look of the tab.
    public Text _TitleOn = null!;
    public Text _TitleOff = null!;

    public void SetTitle(string title) => _TitleOn.Value = _TitleOff.Value = title;

    /// <summary>Bound to the tab's tap.</summary>
    public void OnTapItem() => _List.OnButtonSummonsItem(this);
}
