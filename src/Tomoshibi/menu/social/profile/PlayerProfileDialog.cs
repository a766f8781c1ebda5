namespace Tomoshibi;

/// <summary>The card of another player, with the way to become friends.</summary>
public sealed class PlayerProfileDialog : DialogBase
{
    const string PrefabName = "PrefabPlayerProfileDialog";

    static PlayerProfileDialog? _Instance;

    public Text _UserName = null!;
    public Text _UserComment = null!;
    public ProfileCard _Card = null!;
    public Node _ButtonFriendOffer = null!;
    public Button _ButtonClose = null!;

    User? _UserData;

    /// <summary>The open card; asking for it opens one.</summary>
    public static PlayerProfileDialog? Instance =>
        _Instance.Alive() && !_Instance.IsClosing ? _Instance : _Instance = Open<PlayerProfileDialog>(PrefabName, PrefabController.DirType.Dialog);

    /// <summary>Asks the server for a player and shows their card.</summary>
    public static void Visit(long userId, bool isArena = false) =>
        InputLock.Lock(MenuNetworkManager.Post_UserTarget_user_info(userId, response =>
            Instance?.SetUserData(response.user, response.arena, Player.IsFriend(userId), isArena, userId == Player.GetUser()?.id)));

    public void SetUserData(User? nUser, UserArena? nArena, bool isFriend, bool isArena, bool isSelf)
    {
        if (nUser is null) return;

        _UserData = nUser;
        (_UserName.Value, _UserComment.Value) = (nUser.name ?? "", nUser.comment ?? "");
        _Card.Show(nUser, nArena, nArena is null ? "-" : $"{nArena.total_arena_win_count:N0}勝", isFriend && !isSelf);
        _ButtonFriendOffer.Active = !isFriend && !isSelf;
        _ButtonClose.At(Point.Bottom, _ButtonFriendOffer.Active ? -140 : 0, 28);
        var arena = Array.ConvertAll(nArena?.arena_slots ?? [], static slot => slot.unit);
        _Card.ShowUnits(null, arena, isArena);
        MenuNetworkManager.Post_UnitSupport_list(nUser.id, response =>
        {
            if (this.Alive() && _UserData == nUser) _Card.ShowUnits(ProfileCard.UnitsOf(response.support_slots), arena);
        });
    }

    public void Button_Offer() => InputLock.Lock(MenuNetworkManager.Post_FriendOffer(_UserData!.id, isErrorDialog: true, static _ =>
    {
        NotificationMessage.Open("フレンド申請を送りました");
        FriendMenuView.Instance?.ClearCacheData(FriendMenuView.FriendMenuListType.Offer);
    }));

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new PlayerProfileDialog
        {
            _UserName = DialogTemplate.Title(out var plate),
            _UserComment = Theme.Label("").Sized(760, 40).At(Point.Top, 0, -54),
            _Card = ProfileCard.Build(),
        };
        dialog._UserName.Literal = dialog._UserComment.Literal = true;
        var offer = Theme.Button("フレンド申請", dialog.Button_Offer).Sized(240, 62).At(Point.Bottom, 140, 28);
        dialog._ButtonFriendOffer = offer.Node;
        dialog._ButtonClose = Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).OnBackKey();
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(920, 530, plate, dialog._UserComment, dialog._Card.At(Point.Top, 0, -112),
            dialog._ButtonClose, offer));
    }
}
