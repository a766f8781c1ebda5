namespace Tomoshibi;

/// <summary>A notice with one button, or a question with yes and no.</summary>
public sealed class ConfirmDialog : NoticeDialogBase<ConfirmDialog>
{
    const string PrefabName = "PrefabConfirmDialog";

    public static void Open(string title, string message, Action? call_back) => Open(title, message, call_back, null);

    /// <param name="onPutOff">For questions whose "no" would lose something: the back key closes them without an answer, and calls this.</param>
    public static void OpenReply(string title, string message, Action<bool> call_back, Action? onPutOff = null) => Open(title, message, onPutOff, call_back);

    public void OnButton_Close() => CloseDialog();

    static void Open(string title, string message, Action? onClosed, Action<bool>? onAnswer)
    {
        if (Open(PrefabName, PrefabController.DirType.Dialog, true)) Registered?.Show(title, message, onClosed, onAnswer);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ConfirmDialog();
        return DialogTemplate.Build(PrefabName, dialog, dialog.OnButton_Close, DialogTemplate.NoticeOrder);
    }
}
