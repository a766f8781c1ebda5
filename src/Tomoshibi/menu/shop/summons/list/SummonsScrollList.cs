namespace Tomoshibi;

/// <summary>The summons of the page: a tab for each, and the panel of the one that is chosen.</summary>
public sealed class SummonsScrollList : Component
{
    public Node _ScrollRoot = null!;

    // The panels to copy: for summons that cost stones or tickets, and for those that cost points.
    public SummonsScrollItem _PrefabStonePanel = null!;
    public SummonsScrollItem _PrefabPointPanel = null!;

    /// <summary>No more summons are shown than there are tabs.</summary>
    public SummonsBannerListItem[] _TabButtons = [];

    readonly List<SummonsScrollItem> _SummonsContents = [];
    Action<SummonsButton>? _OnButtonSummonsStart;
    Action<SummonsBannerListItem>? _OnSelectScrollItem;

    public IReadOnlyList<SummonsScrollItem> Panels => _SummonsContents;

    public int SelectScrollIndex { get; private set; }

    /// <param name="onSummonsStart">A draw button was pressed.</param>
    /// <param name="onSelect">Another tab was chosen.</param>
    public void CreateScrollList(List<SummonsListItem> items, Action<SummonsButton> onSummonsStart, Action<SummonsBannerListItem> onSelect)
    {
        Initialize();
        (_OnButtonSummonsStart, _OnSelectScrollItem) = (onSummonsStart, onSelect);
        for (var index = 0; index < Math.Min(items.Count, _TabButtons.Length); index++)
        {
            var (item, tab) = (items[index], _TabButtons[index]);
            switch (item.GachaType)
            {
                case GachaType.Premium or GachaType.Event or GachaType.FreeTimes or GachaType.FreePeriod:
                    CreateScrollItem(_PrefabStonePanel, tab, item, index);
                    break;
                case GachaType.Respect:
                    CreateScrollItem(_PrefabPointPanel, tab, item, index);
                    break;
                case GachaType.Tutorial:
                    CreateScrollItem(_PrefabStonePanel, null, item, index);
                    break;
            }

            Log.Info($"scroll init {item.Title}");
        }
    }

    /// <summary>Lights the tab; the panel comes with <see cref="RefleshView(bool)"/>.</summary>
    public void SelectScrollItemIndex(int index)
    {
        SelectScrollIndex = index;
        if (index < _TabButtons.Length) _TabButtons[index].Node.Get<SwitchUI>()!.SetSynchronizationSwitchOn();
    }

    /// <param name="isParamOnly">Only amounts and prices have changed.</param>
    public void RefleshView(bool isParamOnly)
    {
        foreach (var panel in _SummonsContents)
        {
            // The chosen panel stays and only writes its amounts anew.
            if (isParamOnly && panel.m_Index == SelectScrollIndex) continue;

            panel.Release();
            panel.Node.Active = false;
        }

        if (_SummonsContents.Find(panel => panel.m_Index == SelectScrollIndex) is not { } chosen) return;

        chosen.Node.Active = true;
        chosen.RefleshView(isParamOnly);
    }

    /// <summary>Gives the panels a new list; they stay as they are otherwise.</summary>
    public void UpdateList(List<SummonsListItem> items)
    {
        foreach (var panel in _SummonsContents) panel.UpdateSummonsListItem(items);
    }

    public void OnButtonSummonsStart(SummonsButton button)
    {
        Log.Info($"ScrollList::OnButtonSummonsStart = {button.Node.Name}");
        _OnButtonSummonsStart?.Invoke(button);
    }

    public void OnButtonSummonsItem(SummonsBannerListItem tab)
    {
        Log.Info($"+++++ OnButtonSummonsItem = {tab.m_Index}");
        SelectScrollItemIndex(tab.m_Index);
        RefleshView(isParamOnly: false);
        _OnSelectScrollItem?.Invoke(tab);
    }

    void Initialize()
    {
        _PrefabStonePanel.Node.Active = _PrefabPointPanel.Node.Active = false;
        foreach (var tab in _TabButtons) tab.Node.Active = false;
        foreach (var panel in _SummonsContents) panel.Node.Destroy();
        _SummonsContents.Clear();
    }

    void CreateScrollItem(SummonsScrollItem template, SummonsBannerListItem? tab, SummonsListItem item, int index)
    {
        var panel = Util.Instantiate(template.Node, _ScrollRoot, reverse: false).Get<SummonsScrollItem>()!;
        _SummonsContents.Add(panel);
        panel.m_Index = index;
        panel.Initialize(item, this);
        if (tab is null) return;

        tab.m_Index = index;
        tab.SetTitle(item.Title);
        tab.Node.Active = true;
    }
}
