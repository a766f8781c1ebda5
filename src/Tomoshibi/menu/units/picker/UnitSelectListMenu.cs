namespace Tomoshibi;

/// <summary>Whom to put in a place of a party. A tap chooses, and leads back to the page that asked.</summary>
public sealed class UnitSelectListMenu : SubPageContent
{
    public const int _MaxLineUnit = 7;

    public ItemScrollLimited _ScrollLimited = null!;
    public Text _UnitCountNumber = null!;

    /// <summary>On: ascending.</summary>
    public SwitchUI _OrderSwitch = null!;

    public Text _SortTypeText = null!;

    /// <summary>The classes that are shown, in their order.</summary>
    public SwitchUI[] _Switchs = [];

    static MenuUnitSelectData Request => MenuGameData.Instance!.UnitSelectData;

    static EditSession Session => Request.UnitSelectRootType == MenuUnitSelectData.RootType.FormationSupport
        ? MenuGameData.Instance!.FormationSupportData
        : MenuGameData.Instance!.FormationData;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _OrderSwitch.SetSwitchOn(Request.UnitList.Order == GameSort.OrderType.ASC);
        ViewUpdate();
    }

    public override void OnBackMenu()
    {
        var menu = MainMenuController.Instance!;
        switch (Request.UnitSelectRootType)
        {
            case MenuUnitSelectData.RootType.FormationParty: menu.ChangeMenu_FormationParty(); break;
            case MenuUnitSelectData.RootType.ArenaFormationParty: menu.ChangeMenu_ArenaFormationParty(); break;
            case MenuUnitSelectData.RootType.FormationSupport: menu.ChangeMenu_FormationSupport(); break;
        }
    }

    public override void OnLeave(Action leave) => Session.Leave(leave);

    /// <param name="unit">Null takes whoever is there out of their place.</param>
    public void OnButtonSelect(Unit? unit)
    {
        Request.OnDecideUnit?.Invoke(unit);
        OnBackMenu();
    }

    public void OnButtonUnitSelectCancel() => OnButtonSelect(null);

    public void OnButtonOrder()
    {
        Request.UnitList.Order = Request.UnitList.Order == GameSort.OrderType.ASC ? GameSort.OrderType.DESC : GameSort.OrderType.ASC;
        _OrderSwitch.SetSwitchOn(Request.UnitList.Order == GameSort.OrderType.ASC);
        ViewUpdate();
    }

    public void OnButtonSortType() => UnitSort.OpenSetting(Request.UnitList.Index, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectItemIndex)
    {
        Request.UnitList.Index = (UnitSort.Type)selectItemIndex;
        ViewUpdate();
    }

    public void OnButtonElement_Powerful() => Flip(UnitElementType.Powerful);
    public void OnButtonElement_Tricky() => Flip(UnitElementType.Tricky);
    public void OnButtonElement_Schemer() => Flip(UnitElementType.Schemer);
    public void OnButtonElement_Negative() => Flip(UnitElementType.Negative);
    public void OnButtonElement_Positive() => Flip(UnitElementType.Positive);
    public void OnButtonElement_Ten() => Flip(UnitElementType.Ten);

    /// <summary>The one to be replaced stands first, then the rest of the party.</summary>
    public static List<Unit> InOrder(List<Unit> sorted, IEnumerable<Unit?> party, Unit? selected)
    {
        long[] first = [selected?.id ?? 0, .. party.Select(static unit => unit?.id ?? 0)];
        return [.. sorted.OrderBy(unit => Array.IndexOf(first, unit.id) is >= 0 and var place ? place : first.Length)];
    }

    void Flip(UnitElementType element)
    {
        if (Request.IsClassMaskLock) return;

        Request.UnitList.Filter ^= element.ToFilterType();
        ViewUpdate();
    }

    void ViewUpdate()
    {
        var list = Request.UnitList;
        list.Filtering();
        list.Items = InOrder(list.Sorting(), Request.OrganizationUnit, Request.SelectedUnit);
        _UnitCountNumber.Value = $"{list.Items.Count}人";
        _SortTypeText.Value = UnitSort.ToTypeText(list.Index);
        for (var i = 0; i < _Switchs.Length; i++) _Switchs[i].SetSwitchOn(list.Filter.Shows((UnitElementType)(i + 1)));
        _ScrollLimited.RefreshAll((list.Items.Count + _MaxLineUnit - 1) / _MaxLineUnit);
        _ScrollLimited.ScrollReset();
    }
}
