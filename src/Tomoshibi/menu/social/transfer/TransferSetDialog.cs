using Tomoshibi.Game.Common;
using Tomoshibi.Game.Scene;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Shows the code with which the account can move to another device, and takes the password for it.</summary>
public sealed class TransferSetDialog : GeneralDialogBase<TransferSetDialog>
{
    public enum TransferCodeStatus { NotSet, Set, Used }

    const string PrefabName = "PrefabTransferSetDialog";
    const string NotAvailable = "現在の引継ぎ設定が取得できませんでした。";
    const int SecondsBetweenCopies = 2;

    public Text transferCodeText = null!;
    public InputFieldSA transferPassInputField = null!;
    public Text transferPassPlaceholderText = null!;
    public ButtonSA transferPassSetButton = null!;
    public Text transferMessageText = null!;

    int passLengthMin;
    int passLengthMax;
    TransferCodeStatus codeStatus = TransferCodeStatus.Used;

    public static void Open() => Open(PrefabName, PrefabController.DirType.Dialog, true);

    /// <summary>Sets the password. If there is one already, the first press only clears the way for another.</summary>
    public void OnButton_SetPassword()
    {
        if (codeStatus == TransferCodeStatus.Set) ShowStatus(TransferCodeStatus.NotSet);
        else if (codeStatus == TransferCodeStatus.NotSet) SetPassword();
    }

    public void OnButton_Copy()
    {
        if (transferCodeText.Value.Length == 0 || TimeUtil.IsHitRepeatedly(SecondsBetweenCopies)) return;

        Device.Clipboard = transferCodeText.Value;
        NotificationMessage.Open("引継ぎコードをコピーしました");
    }

    public void OnButton_Close() => CloseDialog();

    protected override void OnStart()
    {
        (passLengthMin, passLengthMax) = (MstConstant.Int(MstConstantType.TAKEOVER_PASS_LENGTH_MIN), MstConstant.Int(MstConstantType.TAKEOVER_PASS_LENGTH_MAX));
        transferPassInputField.Interactable = transferPassSetButton.Interactable = false;
        var request = MenuNetworkManager.Post_UserGet_transfer_code(response =>
        {
            if (!this.Alive()) return;

            transferCodeText.Value = response.transfer?.code ?? "";
            ShowStatus((TransferCodeStatus)(response.transfer?.state ?? (int)TransferCodeStatus.Used));
        }, _ => ShowMessage(NotAvailable));
        if (request is null) ShowMessage(NotAvailable);
        else InputLock.Lock(request);
    }

    void ShowStatus(TransferCodeStatus status)
    {
        codeStatus = status;
        var isSet = status == TransferCodeStatus.Set;
        (transferPassInputField.Interactable, transferPassSetButton.Interactable) = (status == TransferCodeStatus.NotSet, status != TransferCodeStatus.Used);
        transferPassInputField.Value = "";
        transferPassPlaceholderText.Value = isSet ? "設定済みです。" : $"半角英数字{passLengthMin}～{passLengthMax}文字で入力してください。";
        transferPassSetButton.Label!.Value = isSet ? "再設定する" : "設定する";
        ShowMessage(status == TransferCodeStatus.Used ? NotAvailable : "");
    }

    void SetPassword()
    {
        var pass = transferPassInputField.Value;
        if (string.IsNullOrWhiteSpace(pass))
        {
            ShowMessage("未入力、または空白のみの文字列は指定できません。");
            return;
        }

        if (pass.Length < passLengthMin || pass.Length > passLengthMax)
        {
            ShowMessage($"パスワードは半角英数字{passLengthMin}～{passLengthMax}文字の間で入力してください。");
            return;
        }

        ShowMessage("");
        InputLock.Lock(MenuNetworkManager.Post_UserSet_transfer_pass(transferCodeText.Value, pass, _ => ConfirmDialog.Open(
            "完了", "引継ぎコードを登録しました。別端末から引き継ぐ場合、タイトル画面から引継ぎを行ってください。", () => Registered?.CloseDialog())));
    }

    void ShowMessage(string message)
    {
        if (this.Alive()) transferMessageText.Value = message;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new TransferSetDialog
        {
            transferCodeText = Theme.Label("", Theme.LargeText).Filling(16, 0, 16, 0),
            transferPassInputField = Theme.Field("", 32).Sized(580, 56).At(Point.Top, 0, -200),
            transferMessageText = Theme.Label("", Theme.SmallText, Theme.Closing).Sized(620, 30).At(Point.Top, 0, -272),
        };
        (dialog.transferCodeText.Bold, dialog.transferPassInputField.Kind) = (true, InputKind.Password);
        dialog.transferPassPlaceholderText = (Text)dialog.transferPassInputField.Placeholder!;
        dialog.transferPassSetButton = Theme.Button("設定する", dialog.OnButton_SetPassword).At(Point.Bottom, 130, 34);
        DialogTemplate.Title(out var plate).Value = "データ引き継ぎ";
        dialog.tweenScale = DialogTemplate.Paper(
            760, 430, plate,
            Theme.Label("このコードとパスワードで、ほかの端末に旅団を移せます。", Theme.SmallText, Theme.FaintInk).Sized(680, 30).At(Point.Top, 0, -60),
            Theme.Frame("PanelInset").Sized(420, 60).At(Point.Top, -80, -110).With(dialog.transferCodeText),
            Theme.Button("コピー", dialog.OnButton_Copy, ButtonLook.Paper).Sized(140, 56).At(Point.Top, 220, -112),
            dialog.transferPassInputField, dialog.transferMessageText,
            Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(), dialog.transferPassSetButton);
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
