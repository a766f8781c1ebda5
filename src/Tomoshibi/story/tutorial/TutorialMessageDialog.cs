/*
 * Shows a message page by page, turned with the arrows or, where closing early is not allowed, by
 * OnClickClose too. The list of images sets the number of pages, so a page of text needs an empty
 * entry there. Open hands over the content and draws the first page; each turn limits the page
 * number and draws again. Pictures arrive through a callback, and the icon stays transparent until
 * then.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Explains the game on a few pages, with pictures. The tutorials have the player read to the end.</summary>
public sealed class TutorialMessageDialog : DialogBase
{
    const string PrefabName = "PrefabTutorialMessageDialog";

    public Text _Title = null!;

    /// <summary>Beside the picture.</summary>
    public Text _MessageText = null!;

    /// <summary>On pages without one.</summary>
    public Text _MessageTextNoImage = null!;

    public Icon _MessageImage = null!;
    public Node _ImageArea = null!;
    public Node _ButtonLeft = null!;
    public Node _ButtonRight = null!;
    public ButtonSA _ButtonOK = null!;

    IReadOnlyList<string> _Texts = [];
    IReadOnlyList<string> _Images = [];
    Action? _OnFinish;
    bool _IsClosable;
    int _Page;
    string _text = "";

    /// <summary>
    /// With three images page 2 is the last. With none the comparison is 0 &gt;= -1, so the only
    /// page is the last one and can be closed.
    /// </summary>
    bool IsLastPage => _Page >= _Images.Count - 1;

    /// <param name="images">One for each page, by the names of <see cref="ResourceNames.DLImage"/>; empty for a page of text.</param>
    /// <param name="onfinish">Called when the dialog has closed.</param>
    /// <param name="isClosable">Before the last page, too.</param>
    /// <returns>Whether it opened.</returns>
    public static bool Open(string title, IReadOnlyList<string> images, IReadOnlyList<string> texts, Action? onfinish, bool isClosable)
    {
        if (Open<TutorialMessageDialog>(PrefabName, PrefabController.DirType.Tutorial) is not { } dialog) return false;

        dialog._Title.Value = title;
        dialog._Title.Node.Parent!.Active = title.Length > 0;
        (dialog._Images, dialog._Texts, dialog._OnFinish, dialog._IsClosable) = (images, texts, onfinish, isClosable);
        dialog.ShowPage();
        return true;
    }

    public void OnClickLeft() => Turn(-1);

    public void OnClickRight() => Turn(1);

    public void OnClickClose()
    {
        if (_IsClosable || IsLastPage) OnButton_Close();
        else Turn(1);
    }

    public override void CloseFinished()
    {
        // Only a close that is under way reports the end to the caller, and it does so before the
        // base class finishes.
        if (IsClosing) _OnFinish?.Invoke();
        base.CloseFinished();
    }

    /// <summary>
    /// A picture may still be loading when the dialog goes; its callback must not reach for the
    /// icon then.
    /// </summary>
    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadImage);

    void Turn(int pages)
    {
        // Math.Clamp throws when its maximum is below its minimum, so the inner Max keeps the
        // upper bound at 0 for a message without images.
        _Page = Math.Clamp(_Page + pages, 0, Math.Max(0, _Images.Count - 1));
        ShowPage();
    }

    void ShowPage()
    {
        _ButtonLeft.Active = _Page > 0;
        _ButtonRight.Active = !IsLastPage;
        _ButtonOK.Interactable = _IsClosable || IsLastPage;
        // A page beyond the last text keeps the one shown before: with three images and two texts,
        // page 2 repeats the text of page 1.
        if (_Page < _Texts.Count) _text = _Texts[_Page].Replace("\\n", "\n").Replace("<br>", "\n");

        var image = _Page < _Images.Count ? _Images[_Page] : "";
        var hasImage = image.Length > 0;
        _ImageArea.Active = hasImage;
        (_MessageText.Value, _MessageTextNoImage.Value) = hasImage ? (_text, "") : ("", _text);
        _MessageImage.IconDataRef = null;
        // Hides the icon until the new picture is there, so that the text never stands beside an
        // empty or outdated one.
        _MessageImage.Color = Color.White.WithAlpha(0);
        if (hasImage) IconManager.LoadIcon(ResourceNames.DLImage(image), OnLoadImage);
    }

    void OnLoadImage(IconDataRef? data)
    {
        // Without data the icon stays transparent, as ShowPage left it.
        if (data is null) return;

        _MessageImage.IconDataRef = data;
        _MessageImage.Color = Color.White;
    }

    [Template("Prefabs/Tutorial/" + PrefabName)]
    static Node Build()
    {
        var dialog = new TutorialMessageDialog
        {
            _Title = DialogTemplate.Title(out var plate, 560),
            _MessageText = Theme.Label("", alignment: Alignment.Left).Filling(476, 110, 48, 60),
            _MessageTextNoImage = Theme.Label("").Filling(90, 110, 90, 60),
            _MessageImage = IconTemplate.Picture(392, 292),
        };
        var area = Theme.Frame("Field").Sized(400, 300).At(Point.Left, 56, 24).With(dialog._MessageImage);
        // The buttons bind methods of the dialog, so it has to exist before them, and they are put
        // into its fields afterwards.
        var left = Theme.RoundButton("Previous", dialog.OnClickLeft).At(Point.Left, -32);
        var right = Theme.RoundButton("Next", dialog.OnClickRight).At(Point.Right, 32);
        dialog._ButtonOK = Theme.Button("OK", dialog.OnClickClose).At(Point.Bottom, 0, 30).OnBackKey();
        (dialog._ImageArea, dialog._ButtonLeft, dialog._ButtonRight) = (area.Node, left.Node, right.Node);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            InterfaceSound.Notice, 940, 480, plate, area, dialog._MessageText, dialog._MessageTextNoImage, left, right, dialog._ButtonOK));
    }
}
