/*
 * Lets the player choose a borrowed unit for the selected stage, or none, and goes on to the party
 * page. A tab leads to ShowElement, which sets the filter, draws what the cache holds and fetches
 * the class's list if it is missing; Keep stores the answer and draws again. Filter, order and
 * sorting live in MenuGameData.SupportList, whose Items the rows read by index. Cards reach the
 * page through Instance.
 */
namespace Tomoshibi;

/// <summary>Whom to borrow for the chosen stage: one of those that the server proposes, by class, or nobody.</summary>
public sealed class SupportSelectView : SubPageContent
{
    static SupportSelectView? s_instance;

    public SwitchUI _OrderSwitch = null!;
    public Text _SortTypeText = null!;
    public ItemScrollLimited _ScrollLimited = null!;

    /// <summary>Tabs by class; the last one shows everybody.</summary>
    public SwitchUI[] _ElementTabs = [];

    /// <summary>
    /// The tab shown now; Keep compares a late answer with it.
    /// </summary>
    UnitElementType _SelectUnitElementID = UnitElementType.Ten;

    public static SupportSelectView? Instance => s_instance.OrNull();

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Somebody may have become a friend since.
        Cache.ClearCommonSupportLists();
        _OrderSwitch.SetSwitchOn(Cache.SupportList.Order == GameSort.OrderType.DESC);
        var shown = Cache.SupportList.Filter;
        // Turns the filter's bit back into an element, the reverse of ShowElement: element 3 sets
        // 1 << 2 = 4, and Log2(4) + 1 gives 3 again. No filter or the default one opens the tab
        // for everybody.
        ShowElement(shown is UnitFilterType.None or UnitFilterType.DefaultALL ? UnitElementType.Ten : (UnitElementType)(BitOperations.Log2((uint)shown) + 1));
    }

    public override void OnBackMenu()
    {
        if (Cache.QuestMode == QuestType.Event) MainMenuController.Instance?.ChangeMenu_QuestEvent();
        else MainMenuController.Instance?.ChangeMenu_StageSelect();
    }

    public void OnButton_ElementPower() => ShowElement(UnitElementType.Powerful);
    public void OnButton_ElementTricky() => ShowElement(UnitElementType.Tricky);
    public void OnButton_ElementSchemer() => ShowElement(UnitElementType.Schemer);
    public void OnButton_ElementNegative() => ShowElement(UnitElementType.Negative);
    public void OnButton_ElementPositive() => ShowElement(UnitElementType.Positive);
    public void OnButton_ElementAll() => ShowElement(UnitElementType.Ten);

    /// <summary>
    /// The callback is passed by name and not as a delegate, so no direct call to SortTypeCallBack
    /// appears here.
    /// </summary>
    public void OnButton_SortChange() => SupportSort.OpenSetting(Cache.SupportList.Index, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectItemIndex)
    {
        Cache.SupportList.Index = (SupportSort.Type)selectItemIndex;
        Refresh();
    }

    public void OnButton_Order()
    {
        var isDescending = Cache.SupportList.Order == GameSort.OrderType.ASC;
        _OrderSwitch.SetSwitchOn(isDescending);
        Cache.SupportList.Order = isDescending ? GameSort.OrderType.DESC : GameSort.OrderType.ASC;
        Refresh();
    }

    public void OnButton_SelectSupport(SupportSelectDetail card)
    {
        if (card.SupportCandidate is { } candidate) GoOn(candidate);
    }

    /// <summary>Goes on without a guest.</summary>
    public void OnDummyNextScene() => GoOn(null);

    public void OnButton_OpenStageInfo() => StageDetailDialog.Open(Cache.SelectStage, null, "");

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        // A newer page may have registered itself before this one is destroyed; its entry must
        // stay.
        if (s_instance == this) s_instance = null;
    }

    static void GoOn(SupportCandidate? support)
    {
        // Stored before the party page opens. Null also wipes a guest chosen earlier.
        Cache.SelectedSupport = support;
        Cache.FormationData.Init(PartyEditType.PartySelect);
        MainMenuController.Instance?.ChangeMenu_FormationParty();
    }

    void ShowElement(UnitElementType element)
    {
        // Set before Fetch, because offline Keep runs within it and compares its element with this
        // field.
        _SelectUnitElementID = element;
        Cache.SupportList.Filter = (UnitFilterType)(1 << ((int)element - 1));
        for (var i = 0; i < _ElementTabs.Length; i++) _ElementTabs[i].SetSwitchOn(i == (int)element - 1);
        Refresh();
        if (Cache.CommonSupportLists[(int)element - 1] is null) Fetch(element);
    }

    void Fetch(UnitElementType element)
    {
        // An answer without a list is kept as an empty one, so the class counts as fetched and
        // isn't asked for again until BeginPageIn clears the cache.
        if (Player.offline) Keep(element, [SupportCandidates.Offline]);
        else InputLock.Lock(MenuNetworkManager.Post_UnitSearch_support(
            (int)element, Cache.SelectStage.mst_id, answer => Keep(element, [.. answer.support_candidate_list ?? []])));
    }

    // The answer belongs to the tab that asked, whichever is shown by now.
    void Keep(UnitElementType element, List<SupportCandidate> candidates)
    {
        Cache.CommonSupportLists[(int)element - 1] = candidates;
        // Boards are opened before the redraw, as the cards show these same units.
        foreach (var candidate in candidates) SupportCandidates.OpenBoard(candidate);
        if (this.Alive() && element == _SelectUnitElementID) Refresh();
    }

    void Refresh()
    {
        // Filtering and sorting come before RefreshAll, since the rows read Items. The row count
        // rounds up: 5 candidates need (5 + 1) / 2 = 3 rows. The 2 must match the number of cards
        // in a SupportListItem.
        Cache.SupportList.Filtering();
        Cache.SupportList.Sorting();
        _ScrollLimited.RefreshAll((Cache.SupportList.Items.Count + 1) / 2);
        _SortTypeText.Value = SupportSort.ToTypeText(Cache.SupportList.Index);
    }
}
