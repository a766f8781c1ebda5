namespace Tomoshibi;

/// <summary>
/// Opens the player's mailer with a letter to the support that already says what machine they play on, and shows the address.
/// </summary>
public static class ContactMail
{
    /// <summary>The support's address is a setting: the text resource of that name.</summary>
    const string AddressResource = "SupportMail";

    const string Subject = "お問い合わせ";

    /// <param name="address">As the tables know it; before they are there, the setting counts.</param>
    public static void Open(string? address = null)
    {
        Log.Info("OpenMailer");
        address ??= TextResources.Load(AddressResource)?.Trim() ?? "";
        Device.OpenAddress($"mailto:{address}?subject={Uri.EscapeDataString(Subject)}&body={Uri.EscapeDataString(Body)}");
        // Shown in any case: no system tells whether a mailer has opened.
        ConfirmDialog.Open(Subject, $"メールソフトが開かないときは、\nこちらの宛先へお送りください。\n\n{address}", null);
    }

    static string Body =>
        $"Device   : {Device.Model}\n" +
        $"OS       : {Device.SystemName}\n" +
        $"Ver      : {Device.AppVersion}\n" +
        $"Id       : {UserManager.GetInfomationId()}\n" +
        $"Language : {Device.Language}\n" +
        "=====以下のスペースから、ご記入ください=====\n" +
        "ユーザID   :[ ご記入ください ]\n" +
        "ユーザ名   :[ ご記入ください ]\n" +
        "問題の発生日時   :[ ご記入ください ]\n" +
        "問題を確認した場所(画面）   :[ ご記入ください ]\n" +
        "問題の詳細（スクリーンショットがあれば添付をお願いいたします）:\n" +
        "\n";
}
