/*
 * Asks for a confirmation whose words depend on the list from which the friend was chosen. Open
 * binds the type and the friend into one action, and the confirming button closes the dialog and
 * runs it. The request itself is left to the caller.
 */
using static Tomoshibi.FriendMenuView;

namespace Tomoshibi;

/// <summary>Asks before a friendship or a request ends.</summary>
public sealed class FriendResponseDialog : FriendDialog
{
    const string PrefabName = "PrefabFriendResponseDialog";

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
        // A second press while the dialog closes would run the action twice.
        if (IsClosing) return;

        // Closes first, so the action starts with this dialog already on its way out.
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
        // The friend must come with a user; here null would throw.
        var user = friend.user!;
        ShowPlayer(friend.mst_icon_id, user.name, user.level, user.logged_in_at, user.comment, Player.IsFriend(user.id));
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new FriendResponseDialog { _TitleText = DialogTemplate.Title(out var plate), _SubText = Theme.Label("") };
        // The label only holds the place until SetItemData writes the word that fits the type.
        var yes = Theme.Button("解除", dialog.OnButton_FriendResponse);
        dialog._ButtonText = yes.Label!;
        return dialog.Build(PrefabName, plate, dialog._SubText, "やめる", yes);
    }
}
