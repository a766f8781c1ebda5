/*
 * Runs the friends page, where four tabs share one scroll list and ListType and ListData say what
 * it shows. The tabs for friends and requests go through Open, which draws what _caches holds and
 * asks the server only when it holds null; the search sends its own requests. Answers come back
 * through Keep, which stores them and redraws through ChangeList if their tab is still the one
 * shown. BeginPageIn empties the caches, so a new visit begins with fresh lists.
 */
using Tomoshibi.Game.Common;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Friends, requests that came in and went out, and the search for others.</summary>
public sealed class FriendMenuView : SubPageContent
{
    /// <summary>
    /// The numbers count: each is the slot in _caches, and less one the place in _Tabs. Accept is
    /// 2, so it uses slot 2 and tab 1. A new kind needs a longer _caches and a tab in the same
    /// order.
    /// </summary>
    public enum FriendMenuListType { None, Friend, Accept, Offer, Search }

    /// <summary>
    /// Used for the text of the count alone; nothing here stops at this number.
    /// </summary>
    const int MostFriends = 50;
    /// <summary>
    /// The notice in OnButtonFriendSearchStart has the number written into its text, so the two
    /// must change together.
    /// </summary>
    const int SecondsBetweenSearches = 3;

    static FriendMenuView? s_instance;

    public ItemScrollLimited _ScrollLimited = null!;
    public SwitchUI[] _Tabs = [];
    public Text _FriendListCount = null!;
    public Text _FriendPoint = null!;
    public Text _Empty = null!;
    public Node _NewApproveSymbol = null!;
    public Text _NewApproveNum = null!;
    public Node _SearchArea = null!;
    public InputFieldSA _SearchInput = null!;
    public SwitchUI _ToggleID = null!;
    public ButtonSA _ButtonSendAll = null!;

    // One for each kind of list; what isn't there has to be asked for.
    readonly Friend[]?[] _caches = new Friend[]?[5];
    /// <summary>
    /// True while the search goes by ID. ChangeList copies it to the toggle, so a redraw doesn't
    /// lose the choice.
    /// </summary>
    bool _searchesId;
    WinMoniker? _PrevMoniker;

    public static FriendMenuView? Instance => s_instance.OrNull();

    public FriendMenuListType ListType { get; private set; }

    /// <summary>
    /// Empty while an answer is awaited, never null; only the argument of ChangeList tells waiting
    /// from empty.
    /// </summary>
    public Friend[] ListData { get; private set; } = [];

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Has to come before the first tab is opened: Open would otherwise show the friends of the
        // last visit and ask for nothing.
        ClearCacheData(FriendMenuListType.None);
        (_searchesId, _PrevMoniker) = (false, prevMoniker);
        OnButtonFriend();
    }

    /// <summary>Asks again for a list that was forgotten after a request without an answer.</summary>
    public override void OnRefresh()
    {
        // The search is left out because Open has no request for it and would fall through to the
        // one for sent requests. A list that is still cached is only drawn again.
        if (ListType != FriendMenuListType.Search) Open(ListType);
    }

    /// <summary>The page can be opened from two others: goes back to the one from which the player came.</summary>
    public override void OnBackMenu()
    {
        if (_PrevMoniker?.Address == MenuPage.FormationMain.Main.Address) MainMenuController.Instance?.ChangeMenu_FormationMain();
        else base.OnBackMenu();
    }

    /// <param name="type">None forgets all lists.</param>
    public void ClearCacheData(FriendMenuListType type)
    {
        // Null means "ask", while an empty array means "known to be empty", so forgetting must
        // write null.
        if (type == FriendMenuListType.None) Array.Clear(_caches);
        else _caches[(int)type] = null;
    }

    public void OnButtonFriend() => Open(FriendMenuListType.Friend);

    public void OnButtonApproval() => Open(FriendMenuListType.Accept);

    public void OnButtonApplying() => Open(FriendMenuListType.Offer);

    /// <summary>Begins with suggestions.</summary>
    public void OnButtonSearch()
    {
        // Null clears the old rows and shows no hint yet, as nothing is known until the answer
        // comes.
        ChangeList(FriendMenuListType.Search, null);
        InputLock.Lock(MenuNetworkManager.Post_FriendSearch(0, "", response => Keep(FriendMenuListType.Search, response.list)));
    }

    public void OnButtonChangeSearchInputType()
    {
        _searchesId = !_searchesId;
        _ToggleID.SetSwitchOn(_searchesId);
    }

    public void OnButtonFriendSearchStart()
    {
        // Only a search by ID refuses an empty field; an empty name is sent as it is.
        if (TimeUtil.IsHitRepeatedly(SecondsBetweenSearches)) NotificationMessage.Open("3秒以内は再検索できません");
        else if (_searchesId && _SearchInput.Value.Length == 0) ConfirmDialog.Open("注意", "IDを指定してください", null);
        else InputLock.Lock(MenuNetworkManager.Post_FriendSearch(_searchesId ? 1 : 0, _SearchInput.Value, response =>
        {
            // Null and an empty list are treated alike: the rows are cleared first, then the
            // player is told that nobody was found.
            Keep(FriendMenuListType.Search, response.list);
            if (response.list is null or []) ConfirmDialog.Open("確認", "検索条件に該当するプレイヤーがいません", null);
        }));
    }

    /// <summary>
    /// Takes those who haven't been given points yet. ChangeList enables the button by the same
    /// test, so a usable button has at least one ID to send. Each such friend must have a user.
    /// </summary>
    public void OnButtonSendRespectAll() => SendPoints(
        [.. ListData.Where(static friend => friend.is_gift_friend_point == 0).Select(static friend => friend.user!.id)], "雲嶺ポイントを一括送信しました");

    public void SendPoints(long[] ids, string notice) => InputLock.Lock(MenuNetworkManager.Post_FriendGift_FriendPoint(ids, response =>
    {
        // The answer brings the friends anew, and Keep puts them in place of the old list, whose
        // gift marks are outdated.
        NotificationMessage.Open(notice);
        Keep(FriendMenuListType.Friend, response.list);
    }, code =>
    {
        // The caches must be emptied before the routine runs, since OnRefresh asks the server only
        // for a list that is null.
        CallbackApiError(code);
        if (this.Alive()) StartRoutine(AskWhetherTheyArrived());
    }));

    /// <summary>Shows a new state of a list, if that is still the one that is looked at.</summary>
    public void Keep(FriendMenuListType type, Friend[]? list)
    {
        // Stored even when another tab is shown, so that going there later needs no request. A
        // missing list becomes an empty one, or Open would ask again each time.
        _caches[(int)type] = list ?? [];
        if (this.Alive() && ListType == type) ChangeList(type, list ?? []);
    }

    /// <summary>A request failed: what the server has now is unknown.</summary>
    public void CallbackApiError(int code) => ClearCacheData(FriendMenuListType.None);

    protected override void OnCreated() => s_instance = this;

    /// <summary>Points without an answer may have arrived, and then can't be sent again that day.</summary>
    IEnumerator AskWhetherTheyArrived()
    {
        // While the page asks, the error couldn't be closed.
        yield return Wait.Until(static () => ErrorDialog.Registered is null);
        // Asks for the tab that is shown by then, which may no longer be the friends.
        OnRefresh();
    }

    void Open(FriendMenuListType type)
    {
        // Draws before asking, so the tab changes at once. If nothing is cached, the list stays
        // blank until Keep brings the answer.
        ChangeList(type, _caches[(int)type]);
        if (_caches[(int)type] is not null) return;

        InputLock.Lock(type switch
        {
            FriendMenuListType.Friend => MenuNetworkManager.Post_Friend_list(response =>
            {
                // Whoever has become a friend meanwhile is no longer among the requests.
                ClearCacheData(FriendMenuListType.None);
                // Must follow the clearing, which would otherwise wipe out the list that has just
                // come.
                Keep(type, response.list);
            }),
            FriendMenuListType.Accept => MenuNetworkManager.Post_FriendApply_list(response => Keep(type, response.list)),
            _ => MenuNetworkManager.Post_FriendOffer_list(response => Keep(type, response.list)),
        });
    }

    /// <param name="answer">Null until it is there.</param>
    void ChangeList(FriendMenuListType type, Friend[]? answer)
    {
        // Compared before ListType is overwritten in the next step; afterwards no change could be
        // seen.
        var (isNew, list) = (ListType != type, answer ?? []);
        (ListType, ListData) = (type, list);
        for (var tab = 0; tab < _Tabs.Length; tab++) _Tabs[tab].SetSwitchOn(tab == (int)type - 1);
        // Leaving the search empties the field, but results that arrive keep what the player
        // typed.
        if (type != FriendMenuListType.Search) _SearchInput.Value = "";
        // Stays blank until the answer is there, so that "0 / 50" isn't shown to someone whose
        // friends are still on their way. With 12 friends it reads "12 / 50".
        _FriendListCount.Value = type == FriendMenuListType.Friend && answer is not null ? $"{list.Length} / {MostFriends}" : "";
        _FriendPoint.Value = $"{UserManager.Format_Zec:N0}P";
        _SearchArea.Active = type == FriendMenuListType.Search;
        _ToggleID.SetSwitchOn(_searchesId);
        _ButtonSendAll.Node.Active = type == FriendMenuListType.Friend;
        _ButtonSendAll.Interactable = Array.Exists(list, static friend => friend.is_gift_friend_point == 0);
        // The pattern matches an empty array but not null: the hint appears only once the server
        // has answered with nothing.
        _Empty.Value = answer is not [] ? "" : type switch
        {
            FriendMenuListType.Friend => "フレンドがいません。「探す」から申請してみましょう",
            FriendMenuListType.Accept => "届いている申請はありません",
            FriendMenuListType.Offer => "返事を待っている申請はありません",
            _ => "名前かIDで、ほかの団長を探せます",
        };
        ShowWaiting();
        _ScrollLimited.RefreshAll(list.Length);
        // Only another kind of list goes back to the top; a new state of the same one, as after
        // sending points, doesn't ask for it.
        if (isNew) _ScrollLimited.ScrollReset();
    }

    void ShowWaiting()
    {
        // The last active notice counts. If amount 2 is active and a later 5 is not, the badge
        // shows 2; with no active notice the amount is 0 and the badge is hidden.
        var amount = Player.GetUserNotices(NoticeType.FriendApply)?.LastOrDefault(static notice => notice.is_active > 0)?.amount ?? 0;
        _NewApproveSymbol.Active = amount > 0;
        _NewApproveNum.Value = $"{amount}";
    }

    [Template(MenuPage.Folder + nameof(MenuPage.Friend))]
    static Node Build()
    {
        var page = new FriendMenuView
        {
            _FriendListCount = Theme.Caption("", Theme.NormalText, Theme.Gold, Alignment.Right).Sized(140, 40).At(Point.TopRight, -250, -78),
            _FriendPoint = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Right).Sized(200, 40).At(Point.TopRight, -34, -78),
            _Empty = Theme.Caption("", Theme.NormalText, Theme.Moonlight).Sized(700, 60).At(Point.Center),
            _SearchInput = Theme.Field("名前、またはID", 20).Sized(420, 56).At(Point.BottomLeft, 300, 24),
        };
        // Made after the page because the handlers belong to it. The order must follow the enum,
        // as ChangeList finds the tab by the number less one.
        page._Tabs =
        [
            TabTemplate.OnPlace("フレンド", 140, page.OnButtonFriend), TabTemplate.OnPlace("届いた申請", 140, page.OnButtonApproval),
            TabTemplate.OnPlace("送った申請", 140, page.OnButtonApplying), TabTemplate.OnPlace("探す", 140, page.OnButtonSearch),
        ];
        page._NewApproveNum = Theme.Label("", Theme.SmallText, Color.White).Filling(0, 0, 0, -1);
        page._NewApproveNum.Bold = true;
        // Higher, the header would cut it.
        var badge = Theme.Frame("Badge").Sized(30, 30).At(Point.TopRight, 14, 8).With(page._NewApproveNum);
        page._NewApproveSymbol = badge.Node;
        TabTemplate.Area(page._Tabs[1]).With(badge);
        page._ToggleID = TabTemplate.OnPlace("IDで探す", 130, page.OnButtonChangeSearchInputType);
        var search = new UINode("Search").Add(new CanvasGroup()).Filling().With(
            TabTemplate.Area(page._ToggleID).At(Point.BottomLeft, 150, 32), page._SearchInput,
            Theme.GoButton("探す", page.OnButtonFriendSearchStart).Sized(200, 64).At(Point.BottomRight, -24, 22));
        page._SearchArea = search.Node;
        // Lies in the same corner as the button that starts a search. ChangeList never has both
        // active at once.
        page._ButtonSendAll = Theme.GoButton("みんなに送る", page.OnButtonSendRespectAll).Sized(300, 64).At(Point.BottomRight, -24, 22);
        var list = PageTemplate.LongList(FriendListItem.Build(), toEdge: 104);
        page._ScrollLimited = list._LimitedController;
        return PageTemplate.Page(page, "PlaceTent", TabTemplate.Row(page._Tabs, 154).At(Point.TopLeft, 300, -78),
            page._FriendListCount, page._FriendPoint, list, page._Empty, search, page._ButtonSendAll);
    }
}
