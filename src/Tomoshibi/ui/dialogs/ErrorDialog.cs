namespace Tomoshibi;

/// <summary>The dialog for errors. It can also tell its owner by the name of a method.</summary>
public sealed class ErrorDialog : NoticeDialogBase<ErrorDialog>
{
    const string PrefabName = "PrefabErrorDialog";

    Node? _TargetObject;
    string _CallBackMethod_Close = "";

    public static void Open(string title, string message, Action? call_back) => Open(title, message, call_back, null, null, "");

    public static void Open(string title, string message, Node call_back_object, string call_back_method_name) =>
        Open(title, message, null, null, call_back_object, call_back_method_name);

    public static void OpenReply(string title, string message, Action<bool> call_back) => Open(title, message, null, call_back, null, "");

    /// <summary>Asks until there is an answer: another error may take the dialog over, and a change of scenes takes it along.</summary>
    public static IEnumerator Ask(string title, string message, Action<bool> call_back)
    {
        var isAnswered = false;
        while (!isAnswered)
        {
            OpenReply(title, message, yes =>
            {
                isAnswered = true;
                call_back(yes);
            });
            yield return Wait.Until(() => isAnswered || Registered is null);
        }
    }

    public void SetCallBack(Node? go, string nMethodClose) => (_TargetObject, _CallBackMethod_Close) = (go, nMethodClose);

    public void CallBackInvoke(string method_name) => Tell(_TargetObject, method_name);

    public void OnButtonClose()
    {
        // The button can be tapped again while the dialog closes.
        if (!IsOpend) return;

        // Closed first: whoever hears of it may raise the next error.
        var (owner, method) = (_TargetObject, _CallBackMethod_Close);
        CloseDialog();
        Tell(owner, method);
    }

    static void Tell(Node? owner, string method)
    {
        if (owner.Alive() && method.Length > 0) owner.Call(method, required: true);
    }

    static void Open(string title, string message, Action? onClosed, Action<bool>? onAnswer, Node? owner, string method)
    {
        if (!Open(PrefabName, PrefabController.DirType.Dialog, true) || Registered is not { } dialog) return;

        dialog.SetCallBack(owner, method);
        dialog.Show(title, message, onClosed, onAnswer);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ErrorDialog();
        return DialogTemplate.Build(PrefabName, dialog, dialog.OnButtonClose, DialogTemplate.ErrorOrder);
    }
}
