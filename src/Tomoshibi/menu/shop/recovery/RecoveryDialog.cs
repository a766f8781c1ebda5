namespace Tomoshibi;

/// <summary>Refills points, with recovery items or with stones. Action and battle points have a dialog each.</summary>
public abstract class RecoveryDialog : DialogBase
{
    /// <summary>Recovery items have ids up to this one.</summary>
    const int LastItem = 99;

    public ItemScrollLimited _ItemScrollLimited = null!;

    // What the rows were last filled for.
    (bool IsFull, int Payments) _shown;

    /// <summary>What can be used, by master id: stones first.</summary>
    public int[] ItemMstIdList { get; private set; } = [];

    /// <summary>Nothing more can be refilled.</summary>
    public virtual bool IsFull => false;

    /// <summary>What one refill costs in stones.</summary>
    public abstract int StonePrice { get; }

    // The messages that say what stones do, ask before something is used, and tell what it brought.
    public abstract int StoneMessage { get; }
    protected abstract int QuestionMessage { get; }
    protected abstract int ResultMessage { get; }

    protected abstract UserRecoveryType Type { get; }
    protected abstract ItemSubType RecoveryItem { get; }
    protected abstract string SpendCategory { get; }

    public static bool IsStone(int mstItemId) => MstItem.instance.Search(mstItemId)?.subType == ItemSubType.Vel;

    /// <summary>Asks, and uses the item or as many stones as it takes.</summary>
    public void Use(int mstItemId)
    {
        var amount = IsStone(mstItemId) ? StonePrice : 1;
        if (MstMessageManager.GetMstMessageParam(QuestionMessage, amount, ItemManager.GetName(mstItemId), null) is not { } question) return;

        ConfirmDialog.OpenReply(question.title, question.message, yes =>
        {
            if (yes) CallApiProcessing(mstItemId, amount);
        });
    }

    protected abstract string SpendNameOf(int mstItemId);

    protected override void OnStarted()
    {
        var rows = MstItem.instance.list.FindAll(static row => row.id <= LastItem);
        ItemMstIdList =
        [
            .. rows.Where(static row => row is { type: ItemType.Other, subType: ItemSubType.Vel }).Take(1)
                .Concat(rows.Where(row => row.type == ItemType.Recovery && row.subType == RecoveryItem)).Select(static row => row.id)
        ];
        _ItemScrollLimited.RefreshAll(ItemMstIdList.Length);
    }

    /// <summary>Points also refill by themselves, and when the answer to a refill is lost, only a later one tells what it has used up.</summary>
    protected override void OnFrame()
    {
        if (Change(ref _shown, (IsFull, UnansweredPayment.Payments))) _ItemScrollLimited.ReFresh();
    }

    void CallApiProcessing(int mstItemId, int amount)
    {
        var use = IsStone(mstItemId) ? API_UserRecoveryType.Gem : API_UserRecoveryType.Ticket;
        UnansweredPayment.Make<JsonRpc.UserRecoveryRes>(
            "回復",
            (onMade, onFailed) => MenuNetworkManager.Post_UserRecovery(Type, (int)use, mstItemId, amount, onMade, onFailed),
            response =>
            {
                TelemetryCall.Spend(SpendCategory, SpendNameOf(mstItemId), amount);
                MainMenuController.Instance?.RefreshView();
                if (MstMessageManager.GetMstMessageParam(ResultMessage, response.recovery, null, null) is { } result)
                    ConfirmDialog.Open(result.title, result.message, Close);
            });
    }

    void Close()
    {
        if (this.Alive()) OnButton_Close();
    }

    /// <param name="rows">How many things are seen at once.</param>
    protected static Node Build(string name, RecoveryDialog dialog, string title, int rows)
    {
        DialogTemplate.Title(out var plate).Value = title;
        var list = ListTemplate.Vertical(RecoveryListItem.Build(), 764, rows * RecoveryListItem.Pitch).At(Point.Top, 6, -54);
        dialog._ItemScrollLimited = list._LimitedController;
        return DialogTemplate.Popup(name, dialog, DialogTemplate.Paper(
            840, rows * RecoveryListItem.Pitch + 96, list, plate, Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }

    /// <summary>How the server knows what is used.</summary>
    enum API_UserRecoveryType { Ticket = 1, Gem = 2 }
}
