/*
 * Shows the present room, the room after a purchase and its price, and sends the purchase to the
 * server. Open refuses when the next step would pass the limit, and otherwise keeps a single
 * dialog in _Instance. Button_Submit posts the request; its answer tells the owner and closes the
 * dialog. OnFrame compares the room last shown with the player's data and refills the numbers when
 * they differ.
 */
namespace Tomoshibi;

/// <summary>Buys room for more memoria cards and equipment, which share one limit.</summary>
public sealed class MemoriaExtensionDialog : DialogBase
{
    const string PrefabName = "PrefabMemoriaExtensionDialog";

    static MemoriaExtensionDialog? _Instance;

    public Text _Title = null!;
    public Text _Message = null!;
    public Text _MemoriaSpaceBefore = null!;
    public Text _MemoriaSpaceAfter = null!;

    /// <summary>What the player has to pay with, and what it costs.</summary>
    public Text _Vel = null!;

    public Text _Amount = null!;

    /// <summary>
    /// The room as last shown, against which OnFrame notices a change.
    /// </summary>
    int _space;

    static int SpaceAfterPurchase => UserManager.GetMaxMemoriaPossession() + UserManager.GetAdditionalMemoriaPossessionPerPurchase();

    /// <param name="methodEnterCB">The owner's handler that hears of a purchase; empty for none.</param>
    public static void Open(Node? owner, string methodEnterCB)
    {
        // Reaching the limit exactly is allowed: with a limit of 200 and 10 for each purchase, 190
        // can still grow but 195 cannot. Offline the check is skipped, and the dialog opens to say
        // so.
        if (!Player.offline && SpaceAfterPurchase > UserManager.GetLimitMemoriaPossession())
        {
            NotificationMessage.Open("翠環録枠は、これ以上拡張できません");
            return;
        }

        // An open dialog is used again, but one that is closing is about to go and needs a
        // successor.
        if (!_Instance.Alive() || _Instance.IsClosing)
        {
            _Instance = Open<MemoriaExtensionDialog>(PrefabName, PrefabController.DirType.Dialog);
            _Instance?.SetDetailData();
        }

        // Also done for a dialog that was already open, so the latest caller is the one that hears
        // of the purchase.
        _Instance?.SetCallBack(owner, methodEnterCB, "");
    }

    public void Button_Submit()
    {
        if (IsClosing) return;

        UnansweredPayment.Make<JsonRpc.UserEquip_extensionRes>("翠環録枠の拡張", MenuNetworkManager.Post_UserEquip_extension, _ =>
        {
            NotificationMessage.Open("翠環録枠を拡張しました");
            // The dialog can be gone by the time the answer comes. The purchase still counts, so
            // the message above is shown either way, but there is nothing left to close.
            if (!this.Alive()) return;

            // Tells the owner before closing, while the dialog still stands.
            SendMessageEnterCallback(0);
            OnButton_Close();
        });
    }

    /// <summary>Also notices a purchase whose answer was lost, once the player's data tell of it.</summary>
    protected override void OnFrame()
    {
        // SetDetailData stores the new room in _space, so a change refills the texts once and not
        // on every frame.
        if (!IsClosing && !Player.offline && _space != UserManager.GetMaxMemoriaPossession()) SetDetailData();
    }

    protected override void OnDestroyed()
    {
        // A closing dialog may be destroyed after its successor was opened, and must not clear the
        // reference to that one.
        if (_Instance == this) _Instance = null;
    }

    void SetDetailData()
    {
        if (Player.offline)
        {
            (_Title.Value, _Message.Value) = ("通信がオフラインです", "オフラインの為、翠環録枠を拡張できません");
            (_MemoriaSpaceBefore.Value, _MemoriaSpaceAfter.Value, _Vel.Value, _Amount.Value) = ("XX", "YY", "XXXX", "YYYY");
            return;
        }

        _space = UserManager.GetMaxMemoriaPossession();
        _MemoriaSpaceBefore.Value = $"{_space}";
        _MemoriaSpaceAfter.Value = $"{SpaceAfterPurchase}";
        _Vel.Value = $"{UserManager.Format_AllStone:N0}";
        _Amount.Value = $"{UserManager.GetConsumeVelPerMemoriaSpaceAdditional()}";
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MemoriaExtensionDialog
        {
            _Title = DialogTemplate.Title(out var plate),
            _Message = Theme.Label("仙桃石を使って、翠環録の枠を拡張しますか？").Sized(600, 40).At(Point.Top, 0, -56),
            _MemoriaSpaceBefore = Number().At(Point.Center, -90, 40),
            _MemoriaSpaceAfter = Number().At(Point.Center, 90, 40),
            _Vel = Theme.Label("", alignment: Alignment.Right).Filling(),
            _Amount = Theme.Label("", alignment: Alignment.Right).Filling(),
        };
        dialog._Title.Value = "所持枠の拡張";
        dialog._Amount.Bold = true;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            680, 420, plate, dialog._Message, dialog._MemoriaSpaceBefore, dialog._MemoriaSpaceAfter,
            Theme.Picture("IconNext", Theme.Brass).Sized(36, 36).At(Point.Center, 0, 40),
            Line("必要な仙桃石", dialog._Amount, 150), Line("所持する仙桃石", dialog._Vel, 114),
            Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(),
            Theme.Button("拡張する", dialog.Button_Submit).At(Point.Bottom, 130, 34)));
    }

    static Text Number()
    {
        var number = Theme.Label("", Theme.HeroText).Sized(130, 60);
        number.Bold = true;
        return number;
    }

    /// <summary>
    /// Name and value fill the same row, one aligned left and the other right; y is counted from
    /// the bottom of the paper.
    /// </summary>
    static Component Line(string name, Text value, float y) => new UINode(name).Add(new CanvasGroup()).Sized(400, 34).At(Point.Bottom, 0, y)
        .With(Theme.Label(name, Theme.ButtonText, Theme.FaintInk, Alignment.Left).Filling(), value);
}
