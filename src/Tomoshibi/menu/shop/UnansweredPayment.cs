namespace Tomoshibi;

/// <summary>
/// Makes payments, and keeps the one whose answer hasn't come. The server makes each of them once or not at all; after a lost
/// connection or a crash the player is told which, as soon as the server has answered something else.
/// </summary>
public sealed class UnansweredPayment
{
    const string Key = "UnansweredPayment";

    /// <summary>
    /// The request of the last payment. Until it is done, its answer may still come, and nothing is told: if none does, the next visit
    /// to the camp, the shop or the summons tells.
    /// </summary>
    static JsonRpcPacket? s_request;

    public long user;

    /// <summary>What was paid for, in the player's words.</summary>
    public string what = "";

    /// <summary>How many payments the server had made before.</summary>
    public int payments;

    /// <summary>How many payments the server is known to have made.</summary>
    public static int Payments => Player.Info?.payments ?? 0;

    static UnansweredPayment? Open => Util.GetPlayerPrefsObject<UnansweredPayment>(Key);

    /// <summary>Pays, and locks input meanwhile. As long as an earlier payment is open, the player hears of that one instead.</summary>
    /// <param name="send">Sends the request with the two callbacks it is given.</param>
    public static void Make<TRes>(
        string what, Func<Action<TRes>, MenuNetworkManager.MenuNetworkErrorCallBack, JsonRpcPacket?> send, Action<TRes> onMade,
        MenuNetworkManager.MenuNetworkErrorCallBack? onFailed = null)
    {
        if (!MenuNetworkManager.CheckOnline()) return;

        if (Open is not null)
        {
            ClearUp();
            return;
        }

        Util.SetPlayerPrefsObject(Key, new UnansweredPayment { user = Player.GetUser()!.id, what = what, payments = Payments });
        s_request = send(
            answer =>
            {
                End();
                onMade(answer);
            },
            error =>
            {
                // Any other error is the server's refusal, which is an answer, too.
                if (error != Player.system_error) End();
                onFailed?.Invoke(error);
            });
        InputLock.Lock(s_request);
    }

    /// <summary>Tells the player what became of an open payment. The server must have answered something else since.</summary>
    public static void Tell()
    {
        if (Open is not { } payment || s_request is { isDone: false }) return;

        End();
        if (payment.user != Player.GetUser()?.id) return;

        // A higher count can only come from this payment: no other is made while one is open.
        ConfirmDialog.Open("確認", Payments > payment.payments
            ? $"通信が途切れた{payment.what}は、\n一度だけ行われています。\n手に入れたものは、もう旅団にあります。"
            : $"通信が途切れた{payment.what}は、\n行われませんでした。\n何も減っていません。", null);
    }

    // Any request will do: after a lost answer, the next one brings the player's whole state.
    static void ClearUp() => InputLock.Lock(MenuNetworkManager.Post_Friend_list(static _ =>
    {
        Tell();
        MainMenuController.Instance?.RefreshView();
    }));

    static void End()
    {
        PPlayerPrefs.DeleteKey(Key);
        PPlayerPrefs.Save();
    }
}
