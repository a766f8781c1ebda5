/*
 * Asks the player to pay for one product and passes the answer to a callback. Open shows the
 * dialog, fills in the product and registers the callback; the buttons then close it with true or
 * false, on which ReceiptNetworkManager starts the purchase or tells of the cancellation. Build
 * makes the template that Open names.
 */
using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>The store's own window, where the player pays. No money changes hands: the store is the stand-in of this machine.</summary>
public sealed class StoreDialog : GeneralDialogBase<StoreDialog>
{
    const string PrefabName = "PrefabStoreDialog";

    public Text _Name = null!;
    public Text _Description = null!;
    public Text _Price = null!;

    public static void Open(MstProduct.Param product, Action<bool> onAnswer)
    {
        // When the dialog can't be opened or isn't registered, this returns before the callback is
        // set, so onAnswer gets no answer and no purchase starts.
        if (!Open(PrefabName, PrefabController.DirType.Dialog, true) || Registered is not { } dialog) return;

        (dialog._Name.Value, dialog._Description.Value, dialog._Price.Value) = (product.name, product.description, $"￥{product.price}");
        dialog.SetCallBack(onAnswer);
    }

    public void OnButton_Yes() => CloseDialog(true);

    public void OnButton_No() => CloseDialog(false);

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new StoreDialog
        {
            _Name = Theme.Label("", Theme.LargeText).Sized(560, 36).At(Point.Top, 0, -52),
            _Description = Theme.Label("", Theme.ButtonText, Theme.FaintInk).Sized(560, 30).At(Point.Top, 0, -94),
            _Price = Theme.Label("", Theme.HeroText).Sized(560, 56).At(Point.Top, 0, -138),
        };
        dialog._Name.Bold = dialog._Price.Bold = true;
        // Comes before Paper, which needs the plate that this call hands out.
        DialogTemplate.Title(out var plate).Value = "ストア";
        // The back key is bound to the cancel button, so it answers false.
        dialog.tweenScale = DialogTemplate.Paper(
            640, 380, plate, dialog._Name, dialog._Description, dialog._Price,
            Theme.Label("この端末のストアです。お金はかかりません。", Theme.SmallText, Theme.FaintInk).Sized(560, 28).At(Point.Top, 0, -206),
            Theme.Button("やめる", dialog.OnButton_No, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(DialogTemplate.NoticeOrder),
            Theme.Button("購入する", dialog.OnButton_Yes).At(Point.Bottom, 130, 34));
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale, DialogTemplate.NoticeOrder);
    }
}
