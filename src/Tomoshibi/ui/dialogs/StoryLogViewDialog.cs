/*
 * Shows one text with a button to close and one to decide, the latter reported to the owner by
 * method name. Open fetches the template that Build registers, fills in the text and stores the
 * callback for OnButton_Decide.
 */
namespace Tomoshibi;

/// <summary>One text, and a button to agree.</summary>
public sealed class StoryLogViewDialog : DialogBase
{
    const string PrefabName = "PrefabSimpleConfDialog";

    public Text _LogText = null!;

    /// <param name="description">Not shown.</param>
    /// <param name="methodEnterCB">The owner's method that hears of the player's yes.</param>
    public static void Open(string title, string description, Node? go, string methodEnterCB)
    {
        if (Open<StoryLogViewDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.Initialize(title, description);
        dialog.SetCallBack(go, methodEnterCB, "");
    }

    public void Initialize(string title, string description) => _LogText.Value = title;

    public void OnButton_Decide()
    {
        // A press while the dialog is already closing is dropped, so a quick second tap doesn't
        // report the yes again.
        if (IsClosing) return;

        Log.Info("OnButton_Decide");
        OnButton_Close();
        SendMessageEnterCallback(0);
    }

    /// <summary>
    /// Has to match the path that PrefabController puts together for DirType.Dialog, or Open finds
    /// no template.
    /// </summary>
    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new StoryLogViewDialog { _LogText = Theme.Label("").Filling(48, 122, 48, 48) };
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            660, 400, dialog._LogText,
            Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(),
            Theme.Button("決定", dialog.OnButton_Decide).At(Point.Bottom, 130, 34)));
    }
}
