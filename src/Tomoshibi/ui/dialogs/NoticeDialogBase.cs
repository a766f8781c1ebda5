using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>What the notice and the error dialog share: a title, a message, and one button or two.</summary>
public abstract class NoticeDialogBase<T> : GeneralDialogBase<T> where T : NoticeDialogBase<T>
{
    public Text? _DialogTitle;
    public Text? _DialogText;
    public SwitchUI? _SwitchUI;
    public Button _ButtonNo = null!;

    bool isView;
    bool mayBePutOff;

    public void SetDialogData(string title, string message)
    {
        Log.Info($"SetDialogData:{title}");
        if (!_DialogTitle.Alive()) return;

        _DialogTitle.Value = title;
        DialogTemplate.FitPlate(_DialogTitle);
        if (_DialogText.Alive()) _DialogText.Value = message;
    }

    public void SetSwitchUI(bool isSingleButton) => _SwitchUI.OrNull()?.SetSwitchOn(isSingleButton);

    /// <summary>Opens the dialog again if it is on its way out.</summary>
    public void ReOpenDialog()
    {
        if (!isView) return;

        // It says something new: the second tap on the old question's button would answer this one unread.
        TapShield.Raise(Node.Get<Canvas>()!.SortingOrder + 1);
        OpenDialog();
    }

    public void OnButton_Yes() => CloseDialog(true);

    public void OnButton_No() => CloseDialog(false);

    /// <summary>The back key was pressed on a question: that means no, unless it can be put off.</summary>
    public void OnBackKey()
    {
        if (mayBePutOff) CloseDialog();
        else _ButtonNo.Clicked.Invoke();
    }

    protected override void Initialize() => isView = false;

    protected override void OnStart() => isView = true;

    /// <summary>Fills the dialog. Whoever opened it before is not answered any more.</summary>
    protected void Show(string title, string message, Action? onClosed, Action<bool>? onAnswer)
    {
        SetCallBack(onClosed);
        SetCallBack(onAnswer);
        SetDialogData(title, message);
        SetSwitchUI(onAnswer is null);
        mayBePutOff = onClosed is not null;
        ReOpenDialog();
    }
}
