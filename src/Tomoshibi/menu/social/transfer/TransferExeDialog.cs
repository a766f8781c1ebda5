using Tomoshibi.Game.Scene;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Takes an account over from another device, with the code and the password that were set there.</summary>
public sealed class TransferExeDialog : GeneralDialogBase<TransferExeDialog>
{
    const string PrefabName = "PrefabTransferExeDialog";

    public InputFieldSA transferCodeText = null!;
    public InputFieldSA transferPassText = null!;

    bool _isUnderWay;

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

    public void OnButton_Close() => CloseDialog();

    void Transfer()
    {
        _isUnderWay = true;
        // Whoever started the game meanwhile would find themselves in the old company once more.
        InputLock.Lock(() => !_isUnderWay || !this.Alive());
        JsonRpc.instance!.DomainName = ServerAddress.APIServerAddress;
        LoginController.messagepack = ServerAddress.UseMessagePack;
        LoginController.debugStart = false;
        if (LoginController.isSignuped) TakeAccount();
        else LoginController.Nologin(TakeAccount, OnError);
    }

    void TakeAccount() => LoginController.AuthTransfer(transferCodeText.Value, transferPassText.Value, OnSuccess, OnError);

    void OnSuccess()
    {
        _isUnderWay = false;
        ConfirmDialog.Open(
            "確認",
            "引き継ぎが完了しました｡\r\n以前の端末で本アプリをプレイする際は､\r\n一度､アンインストールする必要があります｡\r\nご注意ください｡",
            CloseDialog);
    }

    void OnError(string? error)
    {
        _isUnderWay = false;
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
        DialogTemplate.Title(out var plate).Value = "データ引き継ぎ";
        dialog.tweenScale = DialogTemplate.Paper(
            680, 400, plate,
            Theme.Label("以前の端末で発行したコードを入力してください。").Sized(600, 40).At(Point.Top, 0, -70),
            dialog.transferCodeText,
            dialog.transferPassText,
            Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(),
            Theme.Button("引き継ぐ", dialog.Button_Submit).At(Point.Bottom, 130, 34));
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
