namespace Tomoshibi;

/// <summary>How a card stands in a list.</summary>
/// <param name="IsMasked">It can't be chosen.</param>
/// <param name="Note">A word across the card, such as the reason; null for none.</param>
/// <param name="Number">Its place among those picked, from 1; 0 for none.</param>
public readonly record struct MemoriaMark(bool IsChosen = false, bool IsMasked = false, string? Note = null, int Number = 0);

/// <summary>
/// A page that lists memoria cards as the player has sorted and filtered them. A tap on a card does what the page is for;
/// holding it opens its details.
/// </summary>
public abstract class MemoriaListPage : SubPageContent
{
    public ItemScrollLimited _ScrollLimited = null!;
    public Text _MemoriaCountNumber = null!;
    public Text _SortNameText = null!;

    /// <summary>On: the order that is written on it.</summary>
    public SwitchUI _OrderSwitch = null!;

    public GameSort.OrderType _OrderOfSwitch;

    /// <summary>The classes that are shown: attack, defence, support, and where they can be listed, materials.</summary>
    public SwitchUI[] _Switchs = [];

    /// <summary>Stands in the place of cards where there are none.</summary>
    public Node _EmptyView = null!;

    public IconRows _Rows = null!;

    static readonly MemoriaFilterType[] s_classes =
        [MemoriaFilterType.Attacker, MemoriaFilterType.Defender, MemoriaFilterType.Supporter, MemoriaFilterType.Material];

    public abstract MemoriaFilterList List { get; }

    /// <summary>Names the setting that keeps how the player has sorted and filtered this page.</summary>
    protected abstract string UserSettingKey { get; }

    /// <summary>What the number of listed cards is compared with.</summary>
    protected virtual int CountLimit => UserManager.GetMaxMemoriaPossession();

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        List.LoadUserSetting(UserSettingKey);
        if (_Switchs.Length < s_classes.Length) List.Filter &= ~MemoriaFilterType.Material;
        ViewUpdate();
    }

    /// <summary>Cards whose sale or fusion had no answer may be gone.</summary>
    public override void OnRefresh() => Callback_UpdateMemoriaLock();

    /// <summary>What the player may not find out alone.</summary>
    public virtual string Hint => "長押しで、くわしく見られます";

    /// <summary>A tap on a card.</summary>
    public abstract void OnButtonSelect(Memorial memoria);

    public virtual MemoriaMark MarkOf(Memorial memoria) => default;

    public void OpenDetails(Memorial memoria) => MemoriaDetailDialog.Open(memoria, Node, nameof(Callback_UpdateMemoriaLock));

    /// <summary>The details are closed; the card may be locked now.</summary>
    [Handler]
    public virtual void Callback_UpdateMemoriaLock() => RefreshCards();

    public void OnButtonOrder()
    {
        List.FlipOrder();
        ChangeSetting();
    }

    public void OnButtonSortType() => MemoriaSort.OpenSetting(List.Index, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectItemIndex)
    {
        List.Index = (MemoriaSort.Type)selectItemIndex;
        ChangeSetting();
    }

    public void OnAttack() => Flip(MemoriaFilterType.Attacker);
    public void OnDefense() => Flip(MemoriaFilterType.Defender);
    public void OnSupport() => Flip(MemoriaFilterType.Supporter);
    public void OnMaterial() => Flip(MemoriaFilterType.Material);

    /// <summary>The order in which the page shows its cards, and which of them.</summary>
    protected virtual IEnumerable<Memorial> Arrange(List<Memorial> sorted) => sorted;

    /// <summary>Lists the cards anew, from the first on.</summary>
    protected void ViewUpdate()
    {
        RefreshCards();
        _ScrollLimited.ScrollReset();
    }

    /// <summary>Lists the cards anew, as they are now. The list stays where it is.</summary>
    protected void RefreshCards()
    {
        List.Filtering();
        // Some pages put chosen cards first, whose records may be older than their locks.
        List.Items = [.. Arrange(List.Sorting()).Select(static card => MemoriaManager.GetMemoria(card.id) ?? card)];
        _MemoriaCountNumber.Value = $"{List.Count}/{CountLimit}";
        _SortNameText.Value = MemoriaSort.ToTypeText(List.Index);
        _OrderSwitch.SetSwitchOn(List.Order == _OrderOfSwitch);
        for (var i = 0; i < _Switchs.Length; i++) _Switchs[i].SetSwitchOn((List.Filter & s_classes[i]) != 0);
        _EmptyView.Active = List.Count == 0;
        _Rows.Show(List.Count);
    }

    /// <summary>Other cards are chosen now, or can be.</summary>
    protected void UpdateMarks()
    {
        foreach (var cell in Node.GetAllInChildren<MemoriaCell>()) cell.ShowMark();
    }

    void Flip(MemoriaFilterType shown)
    {
        List.Filter = (List.Filter & shown) != 0 ? List.Filter & ~shown : List.Filter | shown;
        ChangeSetting();
    }

    void ChangeSetting()
    {
        List.SaveUserSetting(UserSettingKey);
        ViewUpdate();
    }
}
