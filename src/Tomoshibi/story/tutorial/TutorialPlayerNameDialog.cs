using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Asks a new player for their name, and for their yes to the terms of use.</summary>
public sealed class TutorialPlayerNameDialog : DialogBase
{
    const string PrefabName = "PrefabTutorialPlayerName";
    const string FirstName = "ビギナー";
    const int NameLength = 10;

    public delegate void OnNameSelected(string name);

    public InputFieldSA _UserName = null!;

    /// <summary>Usable only while the terms are accepted.</summary>
    public ButtonSA _ButtonAgree = null!;

    public Button _ButtonBack = null!;

    OnNameSelected? _Callback;
    Action? _onPutOff;
    string? _typed;

    /// <param name="typed">What the player chose before, when that could not be taken.</param>
    /// <param name="onPutOff">Called when the player goes back without a name. Null where there is no way back, as in the tutorial.</param>
    public static void Open(OnNameSelected? callback, string? typed = null, Action? onPutOff = null)
    {
        if (Open<TutorialPlayerNameDialog>(PrefabName, PrefabController.DirType.Tutorial) is not { } dialog) return;

        (dialog._Callback, dialog._typed, dialog._onPutOff) = (callback, typed, onPutOff);
        dialog._ButtonBack.Node.Active = onPutOff is not null;
    }

    public void OnPutOff()
    {
        if (IsClosing) return;

        _onPutOff?.Invoke();
        OnButton_Close();
    }

    public void OnNameChange()
    {
        if (IsClosing) return;

        if (_UserName.Value.Length == 0)
        {
            ConfirmDialog.Open("エラー", "プレイヤー名が空欄です。", null);
            return;
        }

        _Callback?.Invoke(_UserName.Value);
        OnButton_Close();
    }

    /// <summary>An emoji, or any other character that takes two places in a string, empties the whole field.</summary>
    public void OnEndEditName(string str)
    {
        if (str.Any(char.IsSurrogate)) _UserName.Value = "";
    }

    public void OnCheckAgreement(bool agree) => _ButtonAgree.Interactable = agree;

    public void OnTermOfService() => UrlManager.OpenWebViewDialog("利用規約", "pages/terms.html");

    protected override void OnStarted()
    {
        _UserName.Value = _typed ?? FirstName;
        if (_typed is null && !Player.offline) StartRoutine(ShowPresentName());
    }

    IEnumerator ShowPresentName()
    {
        while (Player.GetUser() is null) yield return Wait.EndOfFrame;
        if (Player.GetUser()!.name is { Length: > 0 } name) _UserName.Value = name;
    }

    [Template("Prefabs/Tutorial/" + PrefabName)]
    static Node Build()
    {
        var dialog = new TutorialPlayerNameDialog();
        DialogTemplate.Title(out var plate).Value = "旅券をつくる";
        var name = Theme.Field("名前", NameLength).At(Point.Top, 0, -118);
        name.SelectsAll = true;
        name.EditEnded.Bind(dialog.OnEndEditName);
        var terms = Theme.CheckBox("利用規約に同意する", 290).At(Point.Top, -82, -206);
        terms.Changed.Bind(dialog.OnCheckAgreement);
        var decide = Theme.Button("旅に出る", dialog.OnNameChange).At(Point.Bottom, 0, 34);
        decide.Interactable = false;
        var back = Theme.RoundButton("Close", dialog.OnPutOff).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey();
        (dialog._UserName, dialog._ButtonAgree, dialog._ButtonBack) = (name, decide, back);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            680, 420, plate,
            Theme.Label("旅団の名簿に、あなたの名前を書いてください。").Sized(600, 40).At(Point.Top, 0, -66),
            name,
            terms,
            Theme.Button("規約を読む", dialog.OnTermOfService, ButtonLook.Paper).Sized(160, 50).At(Point.Top, 160, -204),
            decide,
            back));
    }
}
