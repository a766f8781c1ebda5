using Tomoshibi.Game.Scene;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Takes an account over from another device, with the code and the password that were set there.</summary>
public sealed class TransferExeDialog : GeneralDialogBase<TransferExeDialog>
{
    const string PrefabName = "PrefabTransferExeDialog";

    public InputFieldSA transferCodeText = null!;
    public InputFieldSA transferPassText = null!;

    // They rest while a transfer is under way.
    public ButtonSA submitButton = null!;
    public ButtonSA closeButton = null!;

    public static void Open() => Open(PrefabName, PrefabController.DirType.Dialog, true);

    public void Button_Submit()
    {
        Log.Info("Button_Submit");
        if (string.IsNullOrWhiteSpace(transferCodeText.Value) || string.IsNullOrWhiteSpace(transferPassText.Value))
        {
            ConfirmDialog.Open("確認", "引継ぎコード、またはパスワードを入力してください。", null);
            return;
        }

        // A second window may have signed up since this one opened.
        SPlayerPrefs.Load();
        // The key on this device may be an old one of the same company. Only a login would tell, so the warning says "if".
        var loss = LoginController.isSignuped ? "\n\nこの端末にほかの旅団があるときは、戻れなくなります。" : "";
        ConfirmDialog.OpenReply("確認", $"ゲームデータの引継ぎを行います。\nよろしいですか？{loss}", yes =>
        {
            if (yes) Transfer();
        });
    }

    /// <summary>Not while a transfer is under way: whoever started the game meanwhile would find themselves in the old company once more.</summary>
    public void OnButton_Close()
    {
        if (closeButton.Interactable) CloseDialog();
    }

    void Transfer()
    {
        submitButton.Interactable = closeButton.Interactable = false;
        JsonRpc.instance!.DomainName = ServerAddress.APIServerAddress;
        LoginController.messagepack = ServerAddress.UseMessagePack;
        LoginController.debugStart = false;
        if (LoginController.isSignuped) TakeAccount();
        else LoginController.Nologin(TakeAccount, OnError);
    }

    void TakeAccount() => LoginController.AuthTransfer(transferCodeText.Value, transferPassText.Value, OnSuccess, OnError);

    void OnSuccess() => ConfirmDialog.Open(
        "確認",
        "引き継ぎが完了しました｡\r\n以前の端末で本アプリをプレイする際は､\r\n一度､アンインストールする必要があります｡\r\nご注意ください｡",
        CloseDialog);

    void OnError(string? error)
    {
        submitButton.Interactable = closeButton.Interactable = true;
        ConfirmDialog.Open("エラー", ProtocolError.Describe(error), null);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new TransferExeDialog
        {
            transferCodeText = Theme.Field("引き継ぎコード", 32).At(Point.Top, 0, -126),
            transferPassText = Theme.Field("パスワード", 32).At(Point.Top, 0, -194),
        };
        dialog.transferPassText.Kind = InputKind.Password;
        dialog.submitButton = Theme.Button("引き継ぐ", dialog.Button_Submit).At(Point.Bottom, 130, 34);
        dialog.closeButton = Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey();
        DialogTemplate.Title(out var plate).Value = "データ引き継ぎ";
        dialog.tweenScale = DialogTemplate.Paper(
            680, 400, plate,
            Theme.Label("以前の端末で発行したコードを入力してください。").Sized(600, 40).At(Point.Top, 0, -70),
            dialog.transferCodeText,
            dialog.transferPassText,
            dialog.closeButton,
            dialog.submitButton);
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
