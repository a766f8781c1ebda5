namespace Tomoshibi;

/// <summary>
/// A payment whose answer hasn't come. The server makes each of them once or not at all; after a lost connection or a crash the
/// player is told which, as soon as their purse is known again.
/// </summary>
public sealed class UnansweredPayment
{
    const string Key = "UnansweredPayment";

    public long user;

    /// <summary>What was paid for, in the player's words.</summary>
    public string what = "";

    public ShopPaymentType type;

    /// <summary>For payments with an item.</summary>
    public int item;

    /// <summary>What the player had before.</summary>
    public int held;

    /// <summary>Call it before the request is sent.</summary>
    /// <param name="item">For payments with an item.</param>
    public static void Begin(string what, ShopPaymentType type, int item = 0)
    {
        if (MenuNetworkManager.IsOnline) Util.SetPlayerPrefsObject(
            Key, new UnansweredPayment { user = Player.GetUser()?.id ?? 0, what = what, type = type, item = item, held = GetHeld(type, item) });
    }

    /// <summary>The server has answered, whatever it said.</summary>
    public static void End()
    {
        PPlayerPrefs.DeleteKey(Key);
        PPlayerPrefs.Save();
    }

    /// <summary>The call has failed. Only when no answer came is it open what became of the payment.</summary>
    public static void End(int errorCode)
    {
        if (errorCode != Player.system_error) End();
    }

    /// <summary>Tells the player what became of it. The server must have answered something else since.</summary>
    public static void Tell()
    {
        if (Util.GetPlayerPrefsObject<UnansweredPayment>(Key) is not { } payment) return;

        End();
        if (payment.user != Player.GetUser()?.id) return;

        // While nobody plays, nothing else is taken out of the purse.
        var isMade = GetHeld(payment.type, payment.item) < payment.held;
        ConfirmDialog.Open("確認", isMade
            ? $"通信が途切れた{payment.what}は、\n一度だけ行われています。\n手に入れたものは、もう旅団にあります。"
            : $"通信が途切れた{payment.what}は、\n行われませんでした。\n何も減っていません。", null);
    }

    static int GetHeld(ShopPaymentType type, int item) => type switch
    {
        ShopPaymentType.ChargeVel => Player.GetUser()?.valuablevel,
        ShopPaymentType.AllVel => Player.GetUser()?.vel,
        ShopPaymentType.ZecPoint => Player.GetUser()?.zec,
        ShopPaymentType.SummonsTicket => UserManager.SummonTicket,
        ShopPaymentType.Item => ItemManager.GetHavingAmount(item),
        _ => null,
    } ?? 0;
}
