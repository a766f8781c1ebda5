namespace Tomoshibi;

/// <summary>Offers to become friends with who lent a unit for the last quest.</summary>
public sealed class FriendRequestDialog : DialogBase
{
    const string PrefabName = "PrefabFriendRequestDialog";

    static FriendRequestDialog? _Instance;

    public PlayerIcon _PlayerIcon = null!;
    public Text _PlayerName = null!;
    public Text _PlayerLevel = null!;
    public Text _LastLoginTime = null!;
    public Text _Comment = null!;

    public static FriendRequestDialog? Instance => _Instance.OrNull();

    /// <param name="methodEnterCB">Called on the owner, who then goes on while the dialog stays.</param>
    public static void Open(SupportUnitData tmp, Node owner, string methodEnterCB, string methodCloseCB)
    {
        _Instance = Instance ?? Open<FriendRequestDialog>(PrefabName, PrefabController.DirType.Dialog);
        if (_Instance is null) return;

        _Instance.SetItemData(tmp);
        _Instance.SetCallBack(owner, methodEnterCB, methodCloseCB);
    }

    public void SetItemData(SupportUnitData? player)
    {
        if (player is null) return;

        Log.Info($"mst_unit_id = {player.mst_unit_id}");
        Log.Info($"player_icon_id = {player.player_icon_id}");
        if (player.player_icon_id > 0) _PlayerIcon.LoadPlayerIcon(player.player_icon_id, isFriend: false);
        (_PlayerName.Value, _PlayerLevel.Value) = (player.player_name ?? "", $"{player.player_level}");
        (_LastLoginTime.Value, _Comment.Value) = (GameCalculation.GetLastLogin(player.logged_in_at), player.comment ?? "");
    }

    public void OnButton_RequestOK() => SendMessageEnterCallback(0);

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var icon = IconTemplate.Icon(110);
        var dialog = new FriendRequestDialog
        {
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
            _PlayerName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(360, 40).At(Point.TopLeft, 190, -74),
            _PlayerLevel = Theme.Label("", alignment: Alignment.Left).Sized(70, 30).At(Point.TopLeft, 226, -116),
            _LastLoginTime = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(220, 30).At(Point.TopRight, -44, -116),
            _Comment = Theme.Label("", Theme.SmallText, alignment: Alignment.Left).Sized(406, 56).At(Point.TopLeft, 190, -148),
        };
        (dialog._PlayerName.Literal, dialog._Comment.Literal) = (true, true);
        DialogTemplate.Title(out var plate).Value = "フレンド申請";
        var paper = DialogTemplate.Paper(
            640, 400, plate, icon.At(Point.TopLeft, 48, -78), dialog._PlayerName, dialog._PlayerLevel, dialog._LastLoginTime, dialog._Comment,
            Theme.Label("Lv.", Theme.SmallText, alignment: Alignment.Left).Sized(36, 30).At(Point.TopLeft, 190, -116),
            Theme.Label("力を貸してくれた仲間に、申請しますか？").Sized(560, 40).At(Point.Bottom, 0, 112),
            Theme.Button("しない", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 36).OnBackKey(),
            Theme.Button("申請する", dialog.OnButton_RequestOK).At(Point.Bottom, 130, 36));
        return DialogTemplate.Popup(PrefabName, dialog, paper);
    }
}
