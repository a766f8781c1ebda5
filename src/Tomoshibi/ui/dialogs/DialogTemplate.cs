namespace Tomoshibi;

/// <summary>The frame that all dialogs stand in: the scene darkens behind a sheet of paper with a title plate.</summary>
public static class DialogTemplate
{
    /// <summary>Above the pages, below the cover between scenes.</summary>
    public const int SortingOrder = 80;

    /// <summary>Notices and questions, above whatever raised them.</summary>
    public const int NoticeOrder = 90;

    /// <summary>Errors come at any time, above a question too.</summary>
    public const int ErrorOrder = 95;

    /// <summary>Lies over the scene behind a dialog.</summary>
    public static readonly Color Shade = Theme.Night.WithAlpha(0.62f);

    const float PlateWidth = 420;
    const float PlateEnd = 40;

    /// <summary>A canvas of its own with the dialog's component on it and the paper in the middle.</summary>
    public static UINode Frame(string name, Component dialog, Component paper, int order = SortingOrder)
    {
        var shade = new UINode("Shade") { Components = { new Image { Color = Shade } } };
        shade.Stretch();
        return new UINode(name)
        {
            Components = { new Canvas { SortingOrder = order }, new CanvasGroup(), new PaperFade { Paper = paper.Node }, dialog },
            Children = { shade, paper },
        };
    }

    /// <summary>The same for a dialog that opens by itself and leaves when it is closed.</summary>
    public static Node Popup(string name, DialogBase dialog, TweenScale paper)
    {
        dialog._TweenScale = paper;
        (paper.From, paper.PlaysWhenShown) = (paper.Node.LocalScale, true);
        paper.Finished.Bind(dialog.CloseFinished);
        return Frame(name, dialog, paper);
    }

    /// <summary>The back key presses the button too.</summary>
    /// <param name="priority">The key reaches only the highest of all that are on the screen.</param>
    public static T OnBackKey<T>(this T button, float priority = SortingOrder) where T : Button
    {
        button.Node.Add(new BackKeyButton { _Priority = priority });
        InterfaceSound.LeadBack(button.Node);
        return button;
    }

    /// <summary>A paper that pops open.</summary>
    public static TweenScale Paper(float width, float height, params ReadOnlySpan<Component> parts) =>
        Paper(InterfaceSound.Open, width, height, parts);

    /// <param name="sound">What is heard when it opens.</param>
    public static TweenScale Paper(string sound, float width, float height, params ReadOnlySpan<Component> parts)
    {
        var paper = Theme.Panel(width, height).With(parts).Sounding(sound);
        paper.Node.LocalScale = new(PaperFade.SmallestPaper);
        return paper.Node.Add(new TweenScale { Ease = Ease.OutBack });
    }

    /// <summary>The plate on the upper edge of the paper.</summary>
    public static Text Title(out UISA.ImageSA plate, float width = PlateWidth)
    {
        var title = Theme.Label("", Theme.LargeText, Theme.Gold).Filling(PlateEnd, 4, PlateEnd, 4);
        plate = Theme.Frame("TitlePlate").Sized(width, 62).At(Point.Top, 0, 26).With(title);
        return title;
    }

    /// <summary>Makes the plate of a note as wide as its title needs. Without a title there is none.</summary>
    public static void FitPlate(Text title)
    {
        if (title.Node.Parent is not UINode plate) return;

        plate.Active = title.Value.Length > 0;
        plate.Size = plate.Size with { X = Math.Clamp(title.NaturalSize.X + 2 * PlateEnd + 2, PlateWidth, 620) };
    }

    /// <summary>The paper of notices: smaller than other dialogs, so that it lies on them like a note.</summary>
    public static TweenScale Note(params ReadOnlySpan<Component> parts) => Note(InterfaceSound.Open, parts);

    static TweenScale Note(string sound, params ReadOnlySpan<Component> parts) => Paper(sound, 640, 360, parts);

    /// <summary>What a note says, above its buttons.</summary>
    public static Text Message(string text)
    {
        var message = Theme.Label(text).Filling(36, 116, 36, 50);
        message.LineSpacing = 1.25f;
        return message;
    }

    internal static Node Build<T>(string name, NoticeDialogBase<T> dialog, Action close, int order) where T : NoticeDialogBase<T>
    {
        dialog._DialogTitle = Title(out var plate);
        dialog._DialogText = Message("");
        var no = Theme.Button("いいえ", dialog.OnButton_No, ButtonLook.Night).At(Point.Center, -130);
        InterfaceSound.LeadBack(no.Node);
        dialog._ButtonNo = no;
        var question = One(no, Theme.Button("はい", dialog.OnButton_Yes).At(Point.Center, 130));
        var back = question.Add(new BackKeyButton { _Priority = order });
        back._Event.Bind(dialog.OnBackKey);
        var buttons = Switch(One(Theme.Button("閉じる", close).At(Point.Center).OnBackKey(order)), question);
        dialog._SwitchUI = buttons;
        dialog.tweenScale = Note(
            order == ErrorOrder ? InterfaceSound.Error : InterfaceSound.Open, plate, dialog._DialogText, buttons.Sized(600, 70).At(Point.Bottom, 0, 34));
        return Frame(name, dialog, dialog.tweenScale, order);
    }

    static SwitchUI Switch(UINode on, UINode off) =>
        new UINode("Buttons") { Children = { on, off } }.Add(new SwitchUI { _OnTarget = on, _OffTarget = off });

    static UINode One(params ReadOnlySpan<Component> buttons)
    {
        var row = new UINode("Row");
        row.Stretch();
        foreach (var button in buttons) row.Children.Add(button);
        return row;
    }
}
