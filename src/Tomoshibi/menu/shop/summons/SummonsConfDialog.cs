/*
 * Shows the price of one draw option beside what the player holds, and hands the tapped button
 * back to the page once they agree. Open creates the dialog from the prefab that Build lays out,
 * stores the owner and the name of its handler, and then has Initialize fill the icons and texts.
 * The dialog spends nothing itself: OnButton_OK calls the handler on the owner and closes, and the
 * request is the owner's work.
 */
namespace Tomoshibi;

/// <summary>Names the price of a summons before it is paid.</summary>
public sealed class SummonsConfDialog : DialogBase
{
    const string PrefabName = "PrefabSummonsConfDialog";

    const int DrawMessage = 10001;
    const int PointDrawMessage = 10002;
    const int FirstDrawMessage = 10003;

    public Text _Comment = null!;
    public ShopConsumeIcon _ConsumeIconHaving = null!;
    public ShopConsumeIcon _ConsumeIconRequire = null!;
    public Text _HavingValue = null!;
    public Text _RequireValue = null!;

    Node? _owner;
    string _methodEnter = "";
    SummonsButton? _SummonsButton;

    /// <param name="methodEnterCB">Handler of the owner that gets the button when the player agrees.</param>
    public static void Open(SummonsButton item, Node owner, string methodEnterCB)
    {
        // When no dialog comes back, nothing is stored and the owner's handler isn't called, so no
        // draw follows.
        if (Open<SummonsConfDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        (dialog._owner, dialog._methodEnter) = (owner, methodEnterCB);
        dialog.Initialize(item);
    }

    /// <summary>What an option is paid with.</summary>
    static ShopPaymentType GetPaymentType(GachaUseType type) => type switch
    {
        GachaUseType.FriendPoint => ShopPaymentType.ZecPoint,
        GachaUseType.ChargeVel => ShopPaymentType.ChargeVel,
        GachaUseType.Ticket => ShopPaymentType.SummonsTicket,
        _ => ShopPaymentType.AllVel,
    };

    public void Initialize(SummonsButton item)
    {
        _SummonsButton = item;
        // SummonsButton has no detail until its SetParams has run, so only a button that shows an
        // option may be passed here.
        var option = item.GachaDetail!;
        Log.Info($"price = {option.use_count} numberOfTimes = {option.number_of_times} gachaID : {option.id}");
        // The tutorial's draw is set against all stones, whatever use_type its option names.
        var isFirst = item.GachaType == GachaType.Tutorial;
        var payment = isFirst ? ShopPaymentType.AllVel : GetPaymentType(option.use_type);
        // The tutorial is tested first, then points. A ticket option outside the tutorial, for
        // example, falls through to DrawMessage.
        var message = isFirst ? FirstDrawMessage : payment == ShopPaymentType.ZecPoint ? PointDrawMessage : DrawMessage;
        _ConsumeIconHaving.SetIcon(payment, 0);
        _ConsumeIconRequire.SetIcon(payment, 0);
        _Comment.Value = MessageManager.GetMessage(message, "Count", $"{option.number_of_times}");
        // N0 adds the culture's group separators and no decimals: 12500 reads 12,500 in an English
        // culture.
        _HavingValue.Value = $"{HeldOf(payment):N0}";
        _RequireValue.Value = $"{option.use_count:N0}";
    }

    public void OnButton_OK()
    {
        // A second tap while it closes would draw again.
        if (IsClosing) return;

        Log.Info("OnButton_OK");
        // The owner may have been destroyed while the dialog was open: then the call is left out,
        // but the dialog still closes. The handler is found by its name, so it must keep taking a
        // SummonsButton.
        if (_owner.Alive()) _owner.Call(_methodEnter, _SummonsButton, required: true);
        OnButton_Close();
    }

    /// <summary>
    /// Must know the same payment types as GetPaymentType: one missing here would show all stones
    /// as the amount held.
    /// </summary>
    static int HeldOf(ShopPaymentType payment) => payment switch
    {
        ShopPaymentType.ZecPoint => UserManager.Format_Zec,
        ShopPaymentType.ChargeVel => UserManager.Format_ChargeStone,
        ShopPaymentType.SummonsTicket => UserManager.SummonTicket,
        _ => UserManager.Format_AllStone,
    };

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new SummonsConfDialog { _Comment = Theme.Label("", Theme.LargeText).Sized(580, 90).At(Point.Top, 0, -52) };
        (dialog._ConsumeIconHaving, dialog._HavingValue) = (ShopConsumeIcon.Build(40), Amount());
        (dialog._ConsumeIconRequire, dialog._RequireValue) = (ShopConsumeIcon.Build(40), Amount());
        DialogTemplate.Title(out var plate).Value = "召喚";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Note(
            plate, dialog._Comment,
            Row("所持", dialog._ConsumeIconHaving, dialog._HavingValue).At(Point.Top, 0, -148),
            Row("消費", dialog._ConsumeIconRequire, dialog._RequireValue).At(Point.Top, 0, -204),
            Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 30).OnBackKey(),
            Theme.Button("召喚する", dialog.OnButton_OK).At(Point.Bottom, 130, 30)));

        static Text Amount() => Theme.Label("", Theme.LargeText, Theme.Cream, Alignment.Right);

        static Component Row(string name, ShopConsumeIcon icon, Text amount)
        {
            amount.Bold = true;
            // Tickets are too bright for paper.
            return Theme.Frame("Purse").Sized(380, 48).With(
                Theme.Label(name, Theme.ButtonText, Theme.Moonlight, Alignment.Left).Sized(80, 40).At(Point.Left, 24),
                icon.At(Point.Left, 120), amount.Sized(190, 40).At(Point.Right, -24));
        }
    }
}
