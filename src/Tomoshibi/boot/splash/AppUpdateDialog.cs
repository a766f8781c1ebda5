/*
 * Shows a notice whose only button opens the given address in the browser. Open has the base class
 * bring up the template, then hands the registered dialog its address and callback. The button
 * leaves the dialog up, so a player who comes back can press it again.
 */
using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>Sends a player whose client is too old to the page with the new one. There is no way round it.</summary>
public sealed class AppUpdateDialog : GeneralDialogBase<AppUpdateDialog>
{
    const string PrefabName = "PrefabAppUpdateDialog";

    string _URL = "";

    public static void Open(string url, Action? callBack)
    {
        // When no dialog comes up, the address and callback are dropped, and the callback isn't
        // called here.
        if (!Open(PrefabName, PrefabController.DirType.Dialog, true) || Registered is not { } dialog) return;

        dialog._URL = url;
        dialog.SetCallBack(callBack);
    }

    public void OnButton_OpenBrowser()
    {
        Log.Info($"OnButton_OpenBrowser url:{_URL}");
        Device.OpenAddress(_URL);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new AppUpdateDialog();
        DialogTemplate.Title(out var plate).Value = "アップデート";
        dialog.tweenScale = DialogTemplate.Note(
            plate,
            DialogTemplate.Message("新しいバージョンが公開されています。\n更新してから旅を続けてください。"),
            Theme.Button("ストアを開く", dialog.OnButton_OpenBrowser).At(Point.Bottom, 0, 34));
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
