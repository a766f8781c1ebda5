/*
 * Shows who lent a unit and hands the player's consent to the owner through a named callback; it
 * sends no request itself. Open reuses the dialog that is there or makes one, then fills it and
 * sets the callbacks.
 */
namespace Tomoshibi;

/// <summary>Offers to become friends with who lent a unit for the last quest.</summary>
public sealed class FriendRequestDialog : FriendDialog
{
    const string PrefabName = "PrefabFriendRequestDialog";

    static FriendRequestDialog? _Instance;

    public static FriendRequestDialog? Instance => _Instance.OrNull();

    /// <param name="methodEnterCB">Called on the owner, who then goes on while the dialog stays.</param>
    public static void Open(SupportUnitData tmp, Node owner, string methodEnterCB, string methodCloseCB)
    {
        // A dialog that is already there gets the new player and the new callbacks in place of its
        // old ones.
        _Instance = Instance ?? Open<FriendRequestDialog>(PrefabName, PrefabController.DirType.Dialog);
        if (_Instance is null) return;

        _Instance.SetItemData(tmp);
        _Instance.SetCallBack(owner, methodEnterCB, methodCloseCB);
    }

    public void SetItemData(SupportUnitData? player)
    {
        // Without a player, what was shown before stays.
        if (player is null) return;

        Log.Info($"mst_unit_id = {player.mst_unit_id}");
        Log.Info($"player_icon_id = {player.player_icon_id}");
        ShowPlayer(player.player_icon_id, player.player_name, player.player_level, player.logged_in_at, player.comment, isFriend: false);
    }

    public void OnButton_RequestOK() => SendMessageEnterCallback(0);

    protected override void OnDestroyed()
    {
        // Clears the field only if it still points here, so that a newer dialog isn't forgotten.
        if (_Instance == this) _Instance = null;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new FriendRequestDialog();
        DialogTemplate.Title(out var plate).Value = "フレンド申請";
        return dialog.Build(
            PrefabName, plate, Theme.Label("力を貸してくれた団長に、申請しますか？"), "しない", Theme.Button("申請する", dialog.OnButton_RequestOK));
    }
}
