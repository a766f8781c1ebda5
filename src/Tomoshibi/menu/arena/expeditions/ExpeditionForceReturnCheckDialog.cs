/*
 * Shows what an early return costs and passes a yes to the node that opened it, which does the
 * calling home itself. Open brings up the template made by Build, registers the owner's handler by
 * its name, then fills in the cost from the expedition item in MstItem. Yes messages that handler
 * and closes; no and the back key only close.
 */
namespace Tomoshibi;

/// <summary>Asks whether the party is to be called home before its time, and says what that costs.</summary>
public sealed class ExpeditionForceReturnCheckDialog : DialogBase
{
    const string PrefabName = "PrefabExpeditionForceReturnCheckDialog";
    /// <summary>
    /// Goes into the label alone; the owner's handler is sent 0, not this amount.
    /// </summary>
    const int ConsumeForceReturnItemAmount = 10;

    /// <summary>Hidden while there is nothing to pay with.</summary>
    public CommonIcon CostIcon = null!;

    public Text CostAmount = null!;

    /// <param name="methodEnterCB">The owner's handler that calls them home.</param>
    public static void Open(Node? owner, string methodEnterCB)
    {
        if (Open<ExpeditionForceReturnCheckDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.SetCallBack(owner, methodEnterCB, "");
        dialog.SetDetailData();
    }

    public void OnButton_ExecForceReturn()
    {
        // A second press while the dialog is closing would send the owner's handler another
        // message.
        if (IsClosing) return;

        SendMessageEnterCallback(0);
        OnButton_Close();
    }

    void SetDetailData()
    {
        var item = MstItem.instance.list.Find(static item => item.subType == ItemSubType.Expedition);
        CostIcon.Node.Active = item is not null;
        if (item is null)
        {
            // Returning here leaves CostAmount with the empty text from Build, so no amount stands
            // beside the hidden icon.
            Log.Info("遠征帰還アイテムが見つかりませんでした");
            return;
        }

        CostIcon.LoadItemIcon(item.id);
        CostAmount.Value = $"×{ConsumeForceReturnItemAmount}";
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ExpeditionForceReturnCheckDialog
        {
            CostIcon = IconTemplate.Common(84).At(Point.Center, -50, -8),
            CostAmount = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(120, 40).At(Point.Center, 70, -8),
        };
        dialog.CostAmount.Bold = true;
        DialogTemplate.Title(out var plate).Value = "帰還の確認";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            640, 360, plate, Theme.Label("遠征中の仲間を、いますぐ呼び戻しますか？").Sized(560, 40).At(Point.Top, 0, -58), dialog.CostIcon, dialog.CostAmount,
            Theme.Button("いいえ", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(),
            Theme.Button("はい", dialog.OnButton_ExecForceReturn).At(Point.Bottom, 130, 34)));
    }
}
