using static Tomoshibi.FriendMenuView;

namespace Tomoshibi;

/// <summary>Asks before a friendship or a request ends.</summary>
public sealed class FriendResponseDialog : DialogBase
{
    const string PrefabName = "PrefabFriendResponseDialog";

    public PlayerIcon _PlayerIcon = null!;
    public Text _PlayerName = null!;
    public Text _PlayerLevel = null!;
    public Text _LastLoginTime = null!;
    public Text _Comment = null!;
    public Text _TitleText = null!;
    public Text _SubText = null!;
    public Text _ButtonText = null!;

    Action? _confirmed;

    public static void Open(FriendMenuListType type, Friend friend, Action<FriendMenuListType, Friend> confirmed)
    {
        if (Open<FriendResponseDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog._confirmed = () => confirmed(type, friend);
        dialog.SetItemData(type, friend);
    }

    public void OnButton_FriendResponse()
    {
        if (IsClosing) return;

        OnButton_Close();
        _confirmed?.Invoke();
    }

    void SetItemData(FriendMenuListType type, Friend friend)
    {
        (_ButtonText.Value, _TitleText.Value, _SubText.Value) = type switch
        {
            FriendMenuListType.Friend => ("解除", "フレンド解除", "このプレイヤーとフレンド解除してよろしいですか？"),
            FriendMenuListType.Accept => ("拒否", "フレンド申請拒否", "このプレイヤーからの申請を拒否してよろしいですか？"),
            _ => ("取消", "フレンド申請取消", "このプレイヤーへの申請を取り消してよろしいですか？"),
        };
        _PlayerIcon.LoadPlayerIcon(friend.mst_icon_id, isFriend: false);
        var user = friend.user!;
        (_PlayerName.Value, _PlayerLevel.Value, _Comment.Value) = (user.name ?? "", $"Lv. {user.level}", user.comment ?? "");
        _LastLoginTime.Value = GameCalculation.GetLastLogin(user.logged_in_at);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var icon = IconTemplate.Icon(110);
        var dialog = new FriendResponseDialog
        {
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
            _PlayerName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(360, 40).At(Point.TopLeft, 190, -74),
            _PlayerLevel = Theme.Label("", alignment: Alignment.Left).Sized(100, 30).At(Point.TopLeft, 190, -116),
            _LastLoginTime = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(220, 30).At(Point.TopRight, -44, -116),
            _Comment = Theme.Label("", Theme.SmallText, alignment: Alignment.Left).Sized(406, 56).At(Point.TopLeft, 190, -148),
            _TitleText = DialogTemplate.Title(out var plate),
            _SubText = Theme.Label("").Sized(600, 40).At(Point.Bottom, 0, 112),
        };
        dialog._PlayerName.Literal = dialog._Comment.Literal = true;
        var yes = Theme.Button("解除", dialog.OnButton_FriendResponse).At(Point.Bottom, 130, 36);
        dialog._ButtonText = yes.Label!;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            640, 400, plate, icon.At(Point.TopLeft, 48, -78), dialog._PlayerName, dialog._PlayerLevel, dialog._LastLoginTime, dialog._Comment, dialog._SubText,
            Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 36).OnBackKey(), yes));
    }
}
