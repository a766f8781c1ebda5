using System.Globalization;

namespace Tomoshibi;

/// <summary>The player's units in rows. The player says how they are sorted and which classes they see, and taps one.</summary>
public sealed class UnitPicker : Component
{
    public ItemScrollLimited _ScrollLimited = null!;
    public IconRows _Rows = null!;
    public Text _UnitCountNumber = null!;
    public string _CountFormat = "{0}人";

    /// <summary>On: ascending.</summary>
    public SwitchUI _OrderSwitch = null!;

    public Text _SortTypeText = null!;

    /// <summary>The classes that are shown, in their order.</summary>
    public SwitchUI[] _Switchs = [];

    public Signal<Unit> _Picked = new();

    /// <summary>Who can be chosen, and for whom.</summary>
    public MenuUnitSelectData Request { get; private set; } = new();

    public void SetData(MenuUnitSelectData request)
    {
        Request = request;
        ViewUpdate();
    }

    public void OnButtonOrder()
    {
        Request.UnitList.FlipOrder();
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
        _UnitCountNumber.Value = string.Format(CultureInfo.InvariantCulture, _CountFormat, list.Items.Count);
        _SortTypeText.Value = UnitSort.ToTypeText(list.Index);
        _OrderSwitch.SetSwitchOn(list.Order == GameSort.OrderType.ASC);
        for (var i = 0; i < _Switchs.Length; i++)
        {
            _Switchs[i].SetSwitchOn(list.Filter.Shows((UnitElementType)(i + 1)));
            // Where only one class can be chosen, the switches of the others are hidden.
            TabTemplate.Area(_Switchs[i]).Node.Active = !Request.IsClassMaskLock || _Switchs[i].IsON;
        }

        _Rows.Show(list.Items.Count);
        _ScrollLimited.ScrollReset();
    }
}
