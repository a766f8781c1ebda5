namespace Tomoshibi;

// The screen on which a piece for one place is chosen.
public sealed partial class AvatarChangeMenuView
{
    public Text _PlaceName = null!;
    public AvatarDetailView _Before = null!;
    public AvatarDetailView _After = null!;
    public Text _EquipmentDifference = null!;
    public ItemScrollLimited _ItemScrollLimited = null!;
    public Text _SortTypeText = null!;

    /// <summary>On: descending.</summary>
    public SwitchUI _OrderSwitch = null!;

    /// <summary>The place whose pieces are offered.</summary>
    public EquipmentPosition SelectEquipmentType { get; private set; }

    /// <summary>The pieces for that place. The first cell of the list takes off what is worn.</summary>
    public static EquipmentFilterList Candidates => MenuGameData.Instance!.ChangeCloseList;

    /// <summary>Offers what can be worn at a place.</summary>
    public void Open(EquipmentPosition position)
    {
        (SelectEquipmentType, _PlaceName.Value, _tried) = (position, EquipmentPlace.NameOf(position), _decided);
        Candidates.Sorting(TriedOutfit.CandidatesFor(position, _row));
        var worn = Candidates.Search(_decided[position]);
        _Before.Show(position, worn);
        Select(worn);
        UpdateEquipmentList();
        _ItemScrollLimited.ScrollReset();
        UpdateUIView(Page.EquipSelect);
    }

    /// <param name="piece">Null takes off what is worn there.</param>
    public void TryOn(EquipmentCommon? piece)
    {
        // Each try begins with the decided outfit, so that pieces tried before leave nothing behind.
        _tried = _decided.Copy();
        _tried.Put(SelectEquipmentType, piece?.id ?? 0);
        ModelCreate(_tried.Dress(_unit));
        Select(piece);
        foreach (var cell in Node.GetAllInChildren<AvatarChangeCell>()) cell.ShowMark();
    }

    public bool IsWorn(EquipmentCommon piece) => _tried.Wears(SelectEquipmentType, piece.id);

    public void OnButtonChangeSortTopic() => EquipmentSort.OpenSetting(Candidates.Index, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectIndex)
    {
        Candidates.Index = (EquipmentSort.Type)selectIndex;
        ChangeOrder();
    }

    public void OnButtonOrder()
    {
        Candidates.FlipOrder();
        ChangeOrder();
    }

    void ChangeOrder()
    {
        Candidates.SaveUserSetting(nameof(MenuGameData.ChangeCloseList));
        Candidates.Sorting();
        UpdateEquipmentList();
    }

    void UpdateEquipmentList()
    {
        _SortTypeText.Value = EquipmentSort.ToTypeText(Candidates.Index);
        _OrderSwitch.SetSwitchOn(Candidates.Order == GameSort.OrderType.DESC);
        _ItemScrollLimited.RefreshAll(Candidates.Count / AvatarChangeListItem.ItemOneLineMax + 1);
    }

    void Select(EquipmentCommon? piece)
    {
        MenuGameData.Instance!.SelectedEquipment = piece ?? new();
        _After.Show(SelectEquipmentType, piece);
        // Against what was decided, not against what was tried before.
        var gain = TriedOutfit.ValueOf(SelectEquipmentType, piece?.id ?? 0) - TriedOutfit.ValueOf(SelectEquipmentType, _decided[SelectEquipmentType]);
        _EquipmentDifference.Value = gain == 0 ? "" : $"{gain:+0;-0}";
        _EquipmentDifference.Node.Get<Outline>()!.Color = gain > 0 ? AvatarChangeTemplate.UpDiffColor : AvatarChangeTemplate.DownDiffColor;
    }
}
