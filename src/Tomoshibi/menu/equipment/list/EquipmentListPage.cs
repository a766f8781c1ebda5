namespace Tomoshibi;

/// <summary>
/// A page that lists the player's weapons and clothes as the player has sorted and filtered them. A tap on a piece does what
/// the page is for; holding it opens its details.
/// </summary>
public abstract class EquipmentListPage : SubPageContent
{
    public ItemScrollLimited _ScrollLimited = null!;
    public Text _CountNumber = null!;
    public Text _SortTypeText = null!;

    /// <summary>On: ascending.</summary>
    public SwitchUI _OrderSwitch = null!;

    public EquipmentFilterElement[] _Filters = [];

    /// <summary>Stands in the place of pieces where there are none.</summary>
    public Node _EmptyView = null!;

    /// <summary>How many pieces stand in a row.</summary>
    public int _Columns;

    protected static MenuGameData Cache => MenuGameData.Instance!;

    protected static EquipmentFilterList List => Cache.EquipmentList;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Cache.SelectedEquipment = new();
        ViewUpdate();
    }

    /// <summary>A tap on a piece.</summary>
    public abstract void OnButtonSelect(EquipmentIcon icon);

    /// <summary>Shows a kind, or hides it.</summary>
    public void Flip(EquipmentFilterType type)
    {
        List.SetFilter((List.Filter & type) != 0 ? List.Filter & ~type : List.Filter | type, nameof(MenuGameData.EquipmentList));
        ViewUpdate();
    }

    public void OnButtonOrder()
    {
        List.FlipOrder();
        ChangeSorting();
    }

    public void OnButtonSortType() => EquipmentSort.OpenSetting(List.Index, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectIndex)
    {
        List.Index = (EquipmentSort.Type)selectIndex;
        ChangeSorting();
    }

    /// <summary>Lists the pieces anew, from the first on.</summary>
    protected void ViewUpdate()
    {
        List.Filtering();
        List.Sorting();
        _CountNumber.Value = $"{List.Count}個";
        _SortTypeText.Value = EquipmentSort.ToTypeText(List.Index);
        _OrderSwitch.SetSwitchOn(List.Order == GameSort.OrderType.ASC);
        foreach (var filter in _Filters) filter._Switch.SetSwitchOn((List.Filter & filter._Type) != 0);
        _EmptyView.Active = List.Count == 0;
        _ScrollLimited.RefreshAll((List.Count + _Columns - 1) / _Columns);
        _ScrollLimited.ScrollReset();
    }

    void ChangeSorting()
    {
        List.SaveUserSetting(nameof(MenuGameData.EquipmentList));
        ViewUpdate();
    }
}
