/*
 * Keeps the state of the page that picks the party: the filtered and sorted list of units, and the
 * members ticked so far. A change of filter, sort type or order ends in ViewUpdate, which rebuilds
 * the list, the switches and the rows, while a tick only refreshes the rows. The rows read
 * UnitList, SortType and SelectedUnitList from here. BeginPageIn starts from a copy of the
 * manager's selection, and OnButtonDecision hands the result back.
 */
namespace Tomoshibi;

/// <summary>Whom to send: up to five, in the order in which they are ticked. The first one leads.</summary>
public sealed class ExpeditionSelectPartyView : SubPageContent
{
    public const int MaxLineUnit = 8;

    public const int MaxMembers = 5;

    public ItemScrollLimited ScrollLimited = null!;
    public Text UnitCountNumber = null!;
    public Text SortNameText = null!;

    /// <summary>On: ascending.</summary>
    public SwitchUI OrderSwitch = null!;

    /// <summary>The classes that are shown, in their order.</summary>
    public SwitchUI[] Masks = [];

    readonly UnitFilterList _list = new() { Index = UnitSort.Type.Level };

    public List<Unit> UnitList => _list.Items;
    public UnitSort.Type SortType => _list.Index;

    /// <summary>Those who are ticked.</summary>
    public List<Unit> SelectedUnitList { get; private set; } = [];

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Working on a copy leaves the manager's party alone until the decision. Without a manager
        // nobody is ticked.
        SelectedUnitList = [.. ExpeditionManager.Instance?.SelectUnitList ?? []];
        ViewUpdate();
    }

    /// <summary>
    /// A tap on a ticked unit only removes it; otherwise it joins at the end if there is room, and
    /// with five ticked nothing happens. Taking B out of A, B, C makes C number 2.
    /// </summary>
    public void OnButtonSelect(Unit unit)
    {
        // Another answer of the server may have brought a new record of the same unit.
        if (SelectedUnitList.RemoveAll(member => member.id == unit.id) == 0 && SelectedUnitList.Count < MaxMembers) SelectedUnitList.Add(unit);
        // Other rows may need new numbers too, so more than the tapped cell is refreshed.
        ScrollLimited.ReFresh();
    }

    public void OnButtonSelectCancel()
    {
        SelectedUnitList.Clear();
        ViewUpdate();
    }

    public void OnButtonDecision()
    {
        if (ExpeditionManager.Instance is { } manager) manager.SelectUnitList = SelectedUnitList;
        MainMenuController.Instance?.ChangeMenu_ExpeditionMain();
    }

    public void OnButtonOrder()
    {
        // The order belongs to the shared list in MenuGameData; ViewUpdate copies it from there.
        MenuGameData.Instance!.UnitList.FlipOrder();
        ViewUpdate();
    }

    public void OnButtonSortType() => UnitSort.OpenSetting(SortType, Node, nameof(SortTypeCallBack));

    /// <summary>
    /// OpenSetting gets this method by name. The index is cast straight to UnitSort.Type, so the
    /// choices must follow the values of that enum.
    /// </summary>
    [Handler]
    public void SortTypeCallBack(int selectItemIndex)
    {
        _list.Index = (UnitSort.Type)selectItemIndex;
        ViewUpdate();
    }

    public void OnButtonElement_Powerful() => Flip(UnitElementType.Powerful);
    public void OnButtonElement_Tricky() => Flip(UnitElementType.Tricky);
    public void OnButtonElement_Schemer() => Flip(UnitElementType.Schemer);
    public void OnButtonElement_Negative() => Flip(UnitElementType.Negative);
    public void OnButtonElement_Positive() => Flip(UnitElementType.Positive);
    public void OnButtonElement_Ten() => Flip(UnitElementType.Ten);

    void Flip(UnitElementType element)
    {
        // XOR turns over this element's flag and leaves the others as they are.
        _list.Filter ^= element.ToFilterType();
        ViewUpdate();
    }

    void ViewUpdate()
    {
        _list.Order = MenuGameData.Instance!.UnitList.Order;
        _list.Filtering();
        _list.Sorting();
        OrderSwitch.SetSwitchOn(_list.Order == GameSort.OrderType.ASC);
        UnitCountNumber.Value = $"{UnitList.Count}人";
        SortNameText.Value = UnitSort.ToTypeText(SortType);
        for (var i = 0; i < Masks.Length; i++) Masks[i].SetSwitchOn(_list.Filter.Shows((UnitElementType)(i + 1)));
        // Rounds up to whole rows: 16 units give 23 / 8 = 2, 17 give 24 / 8 = 3, and none give 7 /
        // 8 = 0.
        ScrollLimited.RefreshAll((UnitList.Count + MaxLineUnit - 1) / MaxLineUnit);
        ScrollLimited.ScrollReset();
    }
}
