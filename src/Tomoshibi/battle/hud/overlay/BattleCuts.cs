/*
 * Makes the signs, ribbons and talk that frame a battle and stores them in the fields of the
 * overlay's controller. AddTo is the way in; it needs the layer m_CutinRoot to exist, because it
 * hangs signs and a CutinList there. The offer to go on is only stored, and whoever builds the
 * overlay hangs it into the tree. Continue, Ribbon and Chat build their pieces hidden.
 */
namespace Tomoshibi;

/// <summary>What frames a battle: the call to it, the victory, the offer to go on, the ribbons of skills and what is said.</summary>
static class BattleCuts
{
    public static void AddTo(StageInterfaceController overlay)
    {
        overlay._GameStartDlg = LanternSign.Beginning("戦闘開始");
        overlay._GameReturnDlg = LanternSign.Beginning("再起");
        overlay._GameWinDlg = LanternSign.Victory();
        overlay._GameWinDlg.Children.Add(OverlaySparks.Embers());
        overlay._GameOverDlg = LanternSign.Defeat();
        // These three share the layer of the cut-ins, which has to be set before this method is
        // called.
        foreach (var cut in new[] { overlay._GameStartDlg, overlay._GameWinDlg, overlay._GameOverDlg }) overlay.m_CutinRoot!.Children.Add(cut);
        // The list gets a template built from SkillBandTemplate, not a finished band hung in the
        // layer.
        overlay.m_CutinList = overlay.m_CutinRoot!.Add(new CutinList { m_CutinPrefabs = [Templates.Build(SkillBandTemplate.Build)] });
        overlay.m_SkillCaptionPrefabs = [Templates.Build(BandSigns.Caption)];
        overlay._ContinueDlg = Continue(overlay);
        overlay.m_SkillPopupPlayer = Ribbon(Point.TopLeft, "#1c2a68");
        overlay.m_SkillPopupEnemy = Ribbon(Point.TopRight, "#6a1c30");
        overlay.m_BattleChatPrefab = Chat();
    }

    static BattleContinueDialog Continue(StageInterfaceController overlay)
    {
        var dialog = new BattleContinueDialog
        {
            _Text = Theme.Label("", alignment: Alignment.Left).Sized(500, 64).At(Point.TopLeft, 240, -66),
            _VelPossassion = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Sized(120, 40).At(Point.TopLeft, 480, -148),
            _VelNeed = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Sized(120, 40).At(Point.TopLeft, 480, -194),
            _ButtonBuy = Theme.Button("仙桃石を買う", overlay.OnTestContinueDlgBuy),
            _ButtonContinue = Theme.Button("続ける", overlay.OnTestContinueDlgOk),
            _ButtonGiveUp = Theme.Button("あきらめる", overlay.OnTestContinueDlgNG, ButtonLook.Night),
        };
        // The title comes in two parts: the text to fill in, and the plate that has to be hung
        // into the paper.
        var title = DialogTemplate.Title(out var plate);
        title.Value = "灯りを継ぐ";
        var window = Theme.Frame("PanelNight").Sized(168, 192).At(Point.TopLeft, 44, -58);
        window.Node.Children.Add(LanternSign.Ember('灯', 0.7f));
        // BattleContinueDialog.Open shows either the button to buy or the one to go on, depending
        // on whether the stones suffice. The layout centres whatever buttons are left, so all
        // three can lie in one row.
        var paper = Theme.Panel(780, 390).At(Point.Center).With(
            plate, window, dialog._Text, Line("持っている数", -148), dialog._VelPossassion,
            Line("必要な数", -194), dialog._VelNeed,
            new UINode("Buttons").Add(new HorizontalLayout { Spacing = 44, ChildAlignment = Alignment.Center }).Sized(560, dialog._ButtonGiveUp.UINode.Size.Y)
                .At(Point.Bottom, 0, 34).With(dialog._ButtonGiveUp, dialog._ButtonBuy, dialog._ButtonContinue));
        var frame = DialogTemplate.Frame("Continue", dialog, paper);
        frame.Stretch();
        // Stays hidden until BattleContinueDialog.Open activates it.
        frame.Active = false;
        return dialog;
    }

    /// <summary>
    /// The stone hangs 42 to the left of the words, at 282 - 42 = 240, and so lines up with the
    /// left edge of the dialog's text.
    /// </summary>
    static Text Line(string words, float y) =>
        Theme.Label(words, alignment: Alignment.Left).Sized(200, 40).At(Point.TopLeft, 282, y).With(Theme.Picture("CurrencyStone").Sized(34, 34).At(Point.Left, -42));

    static SkillPopup Ribbon(Vector2 corner, string color)
    {
        var ribbon = new SkillPopup { m_Text = Theme.Caption("", 24).Filling(16, 0, 16, 0) };
        // Needs no one to take it away: it is made to leave after 1.6 seconds, and it fades in
        // over 0.15 seconds whenever it is shown.
        var node = new UINode("Skill name") { Active = false, Components = { new CanvasGroup(), new LeavesBySelf { Seconds = 1.6f } } };
        node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.15f, PlaysWhenShown = true });
        // The gold ribbon stands out by 2 above and below and by 3 on the right. It is hung before
        // the coloured one, so just this rim of it stays visible.
        var (edge, band) = (Theme.Frame("Ribbon").Filling(0, -2, -3, -2), Theme.Frame("Ribbon").Filling());
        (edge.Color, band.Color, edge.RaycastTarget, band.RaycastTarget) = (Theme.Gold, Color.FromHex(color), false, false);
        // The foes' ribbon comes from the right, so its slant is on the left.
        var look = new UINode("Look") { LocalScale = new(corner == Point.TopLeft ? 1 : -1, 1, 1) }.Add(new CanvasGroup()).Sized(300, 40).At(Point.Center);
        // The words hang beside the look and not inside it; otherwise the mirroring of the foes'
        // ribbon would turn the letters around as well.
        return node.Add(ribbon).Sized(300, 40).At(corner, 0, -84).With(look.With(edge, band), ribbon.m_Text);
    }

    static Node Chat()
    {
        var chat = new BattleChat();
        (chat.m_Left, chat.m_LIcon, chat.m_LName, chat.m_LText) = Side(Point.Left);
        (chat.m_Right, chat.m_RIcon, chat.m_RName, chat.m_RText) = Side(Point.Right);
        return new UINode("Talk") { Active = false, Components = { chat }, Children = { chat.m_Left, chat.m_Right } };
    }

    /// <summary>
    /// Builds one speaker's row and returns its parts, so that Chat can store them for the left and
    /// the right alike.
    /// </summary>
    static (Node Root, UISA.Icon Icon, Text Name, Text Line) Side(Vector2 side)
    {
        // Stands out of the row by 14 on its own side. That leaves 62 of its 76 units inside, and
        // the text's margin of 72 keeps 10 clear of it.
        var icon = IconTemplate.Icon(76).At(side, side == Point.Left ? -14 : 14);
        var (left, right) = side == Point.Left ? (72, 18) : (18, 72);
        // The row is 58 high: margins of 35 and 3 leave 20 for the name, and 5 and 23 leave 30 for
        // the line below it.
        var name = Theme.Label("", 16, Theme.FaintInk, Alignment.Left).Filling(left, 35, right, 3);
        var line = Theme.Label("", Theme.ButtonText, alignment: Alignment.Left).Filling(left, 5, right, 23);
        (line.Wrap, line.BestFit) = (false, true);
        var row = Theme.Frame("PanelRow").Sized(560, 58).At(Point.Center).With(name, line, icon);
        row.RaycastTarget = row.Node.Active = false;
        return (row.Node, icon, name, line);
    }
}
