namespace Tomoshibi;

/// <summary>A dictionary of all that there is to be met, with what the player has met of it. It opens the same way every time.</summary>
public abstract class DictionaryMenu : SubPageContent
{
    public ItemScrollLimited _ScrollLimited = null!;
    public Text _CountNumber = null!;
    public Text _SortNameText = null!;

    /// <summary>On: ascending.</summary>
    public SwitchUI _OrderSwitch = null!;

    /// <summary>The kinds that are shown, in their order.</summary>
    public SwitchUI[] _Masks = [];

    public IconRows _Rows = null!;

    DictionaryEntry[] _all = [];
    readonly HashSet<int> _hidden = [];

    bool _isAnswered;

    public DictionarySort.Type SortNameIndex { get; private set; }

    /// <summary>What is shown.</summary>
    public List<DictionaryEntry> Entries { get; private set; } = [];

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        SoundManager.PlayBGM((int)BGM.HOME);
        (SortNameIndex, _isAnswered, _all) = (DictionarySort.Type.ID, false, MakeEntries());
        _hidden.Clear();
        _OrderSwitch.SetSwitchOn(true);
        ViewUpdate();
        Ask(met =>
        {
            if (!this.Alive()) return;

            _isAnswered = true;
            Mark(_all, met, SeriesOf);
            ViewUpdate();
        });
    }

    /// <summary>Enters what the player has met. The first record of a series speaks for all its forms.</summary>
    public static void Mark(IEnumerable<DictionaryEntry> entries, IEnumerable<CollectionData> met, Func<int, int> seriesOf)
    {
        var states = new Dictionary<int, DictionaryState>();
        foreach (var data in met)
            if (data.category != 0) states.TryAdd(seriesOf(data.mst_id), data.category == 1 ? DictionaryState.Seen : DictionaryState.Possessed);
        foreach (var entry in entries) entry.State = states.GetValueOrDefault(entry.SeriesId, DictionaryState.Undiscovered);
    }

    public void OnButtonOrder()
    {
        _OrderSwitch.SetSwitchOn(!_OrderSwitch.IsON);
        ViewUpdate();
    }

    public void OnButtonSortType() => DictionarySort.OpenSetting(SortNameIndex, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectItemIndex)
    {
        SortNameIndex = (DictionarySort.Type)selectItemIndex;
        ViewUpdate();
    }

    /// <summary>Somebody has been looked at and is no longer new.</summary>
    public void Refresh() => _ScrollLimited.ReFresh();

    /// <summary>All that has been released, still undiscovered.</summary>
    protected abstract DictionaryEntry[] MakeEntries();

    protected abstract void Ask(Action<CollectionData[]> onAnswer);

    protected abstract int SeriesOf(int mst_id);

    /// <summary>Shows or hides a kind.</summary>
    protected void OnButtonElement(int kind)
    {
        if (!_hidden.Remove(kind)) _hidden.Add(kind);
        ViewUpdate();
    }

    void ViewUpdate()
    {
        var order = _OrderSwitch.IsON ? GameSort.OrderType.ASC : GameSort.OrderType.DESC;
        Entries = [.. DictionarySort.Sort(_all.Where(Passes), SortNameIndex, order).OrderBy(static entry => entry.State)];
        _CountNumber.Value = $"{(_isAnswered ? $"{_all.Count(static entry => entry.State != DictionaryState.Undiscovered)}" : "??")}/{_all.Length}";
        _SortNameText.Value = DictionarySort.ToTypeText(SortNameIndex);
        for (var i = 0; i < _Masks.Length; i++) _Masks[i].SetSwitchOn(!_hidden.Contains(i + 1));
        _Rows.Show(Entries.Count);
        _ScrollLimited.ScrollReset();
    }

    // Cards that strengthen and cards that evolve others are both material, and share the last switch.
    bool Passes(DictionaryEntry entry) => entry.Kind > 0 && !_hidden.Contains(Math.Min(entry.Kind, _Masks.Length));
}
