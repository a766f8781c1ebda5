/*
 * Shows one player of the friend page's current list and carries out what the two buttons offer
 * there. CallUpdate fills the row from ListData and names the buttons by ListType; an empty name
 * hides a button. A tap sends a request under InputLock, and its answer brings the page's lists up
 * to date through Keep, ClearCacheData or Drop. Rows are filled again for other players, so
 * answers work with values taken at the tap and not with the row.
 */
using Tomoshibi.UISA;
using static Tomoshibi.FriendMenuView;

namespace Tomoshibi;

/// <summary>Another player in a list, with what can be done about them there.</summary>
public sealed class FriendListItem : ScrollItem
{
    const float Width = 1176;
    const float Height = 100;
    const int MostUnits = 6;
    const float UnitSize = 66;

    public PlayerIcon _PlayerIcon = null!;
    public Text _FriendName = null!;
    public Text _FriendLevel = null!;
    public Text _LastLoginTime = null!;
    public UnitIcon[] _SupportUnits = [];
    public ButtonSA _Yes = null!;
    public ButtonSA _No = null!;

    /// <summary>
    /// Set by CallUpdate for rows that are shown, and then its user is not null. The button
    /// handlers rely on that.
    /// </summary>
    Friend _friend = null!;

    /// <summary>
    /// For use while the page is open, as during a tap. Answers may come after it has closed and
    /// ask Instance for null instead.
    /// </summary>
    static FriendMenuView Page => Instance!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        var friend = index < 0 ? null : Instance?.ListData.ElementAtOrDefault(index);
        // A negative index, one past the end, a closed page and an entry without a user all hide
        // the row.
        Node.Active = friend?.user is not null;
        if (!Node.Active) return;

        _friend = friend!;
        var user = _friend.user!;
        (_FriendName.Value, _FriendLevel.Value) = (user.name ?? "", $"{user.level}");
        _LastLoginTime.Value = GameCalculation.GetLastLogin(user.logged_in_at);
        _PlayerIcon.LoadPlayerIcon(_friend.mst_icon_id, isFriend: false);
        // Empty slots are dropped and the rest move up: unit, nothing, unit fills the first two
        // places.
        var units = (_friend.support_slots ?? []).Select(static slot => slot.unit).OfType<Unit>().Take(MostUnits).ToArray();
        for (var i = 0; i < _SupportUnits.Length; i++)
        {
            // The parent is the box that Build puts around each icon, so the whole place goes and
            // not just the picture.
            _SupportUnits[i].Node.Parent!.Active = i < units.Length;
            if (i < units.Length) _SupportUnits[i].SetItemData(units[i], UnitSort.Type.Level, 0);
        }

        var (yes, no) = Page.ListType switch
        {
            FriendMenuListType.Friend => ("ポイントを送る", "解除"),
            FriendMenuListType.Accept => ("承認", "拒否"),
            FriendMenuListType.Offer => ("", "取消"),
            _ => ("申請", ""),
        };
        Show(_Yes, yes);
        Show(_No, no);
        // The No button starts at -18 and is 130 wide, so it reaches to -148; -160 leaves a gap of
        // 12. Without it, Yes takes its place.
        _Yes.At(Point.Right, no.Length > 0 ? -160 : -18);
        // In the friend list a value other than 0 locks the button. The other lists do not look at
        // it.
        _Yes.Interactable = Page.ListType != FriendMenuListType.Friend || _friend.is_gift_friend_point == 0;
    }

    public void OnButtonVisit() => PlayerProfileDialog.Visit(_friend.user!.id);

    public void OnButtonYes()
    {
        // Copied now, because the row may show somebody else when the answer comes.
        var (friend, id) = (_friend, _friend.user!.id);
        // Offer has no case: its Yes button has no name and is hidden.
        switch (Page.ListType)
        {
            case FriendMenuListType.Friend:
                Page.SendPoints([id], "雲嶺ポイントを送りました");
                break;
            case FriendMenuListType.Accept:
                InputLock.Lock(MenuNetworkManager.Post_FriendAccept(id, response =>
                {
                    NotificationMessage.Open("フレンド申請を承認しました");
                    Player.AddFriend(friend);
                    // Clearing comes before Keep, so that it cannot take away the list that has
                    // just arrived.
                    Instance?.ClearCacheData(FriendMenuListType.None);
                    Instance?.Keep(FriendMenuListType.Accept, response.list);
                }, Page.CallbackApiError));
                break;
            case FriendMenuListType.Search:
                InputLock.Lock(MenuNetworkManager.Post_FriendOffer(id, isErrorDialog: true, _ =>
                {
                    NotificationMessage.Open("フレンド申請を送りました");
                    // The kept list of offers lacks the new one, so it is cleared, while the
                    // player leaves the search results.
                    Instance?.ClearCacheData(FriendMenuListType.Offer);
                    Drop(FriendMenuListType.Search, id);
                }, Page.CallbackApiError));
                break;
        }
    }

    /// <summary>
    /// The dialog is given Refuse to call, along with the list type and the friend, so a later
    /// change of the row does not matter.
    /// </summary>
    public void OnButtonNo() => FriendResponseDialog.Open(Page.ListType, _friend, Refuse);

    static void Refuse(FriendMenuListType type, Friend friend)
    {
        var id = friend.user!.id;
        // The answer to a rejection brings the new list with it. The other two do not use one and
        // take the player out through Drop.
        InputLock.Lock(type switch
        {
            FriendMenuListType.Friend => MenuNetworkManager.Post_FriendDiscord(id, _ =>
            {
                NotificationMessage.Open("フレンドを解除しました");
                Player.ReleaseFriend(id);
                Drop(type, id);
            }, Page.CallbackApiError),
            FriendMenuListType.Accept => MenuNetworkManager.Post_FriendReject(id, response =>
            {
                NotificationMessage.Open("フレンド申請を拒否しました");
                Instance?.Keep(type, response.list);
            }, Page.CallbackApiError),
            _ => MenuNetworkManager.Post_FriendCancel(id, _ =>
            {
                NotificationMessage.Open("フレンド申請を取り消しました");
                Drop(type, id);
            }, Page.CallbackApiError),
        });
    }

    /// <summary>
    /// If the page still shows this list, it is kept without the player: 5, 7, 9 without 7 becomes
    /// 5, 9. Otherwise the kept list is cleared. With the page closed nothing happens.
    /// </summary>
    static void Drop(FriendMenuListType type, long id)
    {
        if (Instance is { } page && page.ListType == type) page.Keep(type, [.. page.ListData.Where(friend => friend.user?.id != id)]);
        else Instance?.ClearCacheData(type);
    }

    static void Show(ButtonSA button, string verb)
    {
        button.Node.Active = verb.Length > 0;
        button.Label!.Value = verb;
    }

    public static UINode Build()
    {
        var icon = IconTemplate.Icon(76);
        icon.RaycastTarget = false;
        var item = new FriendListItem
        {
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
            _FriendName = Theme.Caption("", Theme.NormalText, alignment: Alignment.Left).Sized(240, 36).At(Point.TopLeft, 112, -14),
            _FriendLevel = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(56, 28).At(Point.BottomLeft, 144, 14),
            _LastLoginTime = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(150, 28).At(Point.BottomLeft, 200, 14),
            _SupportUnits = [.. Enumerable.Range(0, MostUnits).Select(static _ => UnitIcon.Build(UnitSize, isOwn: false))],
        };
        item._FriendName.Literal = item._FriendName.Bold = true;
        item._Yes = Theme.Button("ポイントを送る", item.OnButtonYes, ButtonLook.Night).Sized(200, 56);
        item._No = Theme.Button("解除", item.OnButtonNo, ButtonLook.Night).Sized(130, 56).At(Point.Right, -18);
        foreach (var button in new[] { item._Yes, item._No }) button.Label!.FontSize = Theme.ButtonText;
        var glass = Theme.Frame("Glass").Filling().With(
            icon.At(Point.Left, 16), item._FriendName, Theme.Caption("Lv.", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(32, 28).At(Point.BottomLeft, 112, 14),
            item._FriendLevel, item._LastLoginTime);
        for (var i = 0; i < MostUnits; i++)
        {
            var unit = item._SupportUnits[i];
            // Places are 73 apart: the sixth starts at 372 + 5 * 73 = 737 and ends at 803, short
            // of the Yes button, which starts at 1176 - 160 - 200 = 816.
            glass.With(new UINode("Lent").Add(new CanvasGroup()).Sized(UnitSize, UnitSize).At(Point.Left, 372 + i * (UnitSize + 7), 9).With(unit));
            // Below the icon, which is so small that the label would lie across the face.
            unit._Label!.At(Point.Bottom, 0, -23).Alignment = Alignment.Center;
        }
        var area = Theme.TapArea(item.OnButtonVisit, glass.UINode).Sized(Width, Height).At(Point.Center).With(glass);
        // The buttons stand beside the tap area and not inside it, so that they are not part of
        // what opens the profile. The extra 10 in height keeps rows apart.
        return new UINode("Player").Add(item).Sized(Width, Height + 10).With(area, item._Yes, item._No).UINode;
    }
}
