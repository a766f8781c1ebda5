namespace Tomoshibi;

/// <summary>What frames a battle: the call to it, the victory, the offer to go on, the ribbons of skills and what is said.</summary>
static class BattleCuts
{
    const float StartTime = 1.7f;

    public static void AddTo(StageInterfaceController overlay)
    {
        overlay._GameStartDlg = Letters("いざ出陣", "#ffffff", "#ffd27c", "#7a2c14");
        overlay._GameStartDlg.Components.Add(new LeavesBySelf { Seconds = StartTime });
        overlay._GameWinDlg = Letters("勝利", "#fff6c8", "#ffb040", "#7a3a10");
        overlay._GameOverDlg = Letters("全滅", "#d8d8ec", "#7878a8", "#1c1c3c");
        foreach (var cut in new[] { overlay._GameStartDlg, overlay._GameWinDlg, overlay._GameOverDlg }) overlay.m_CutinRoot!.Children.Add(cut);
        overlay._ContinueDlg = Continue(overlay);
        overlay.m_SkillPopupPlayer = Ribbon(Point.TopLeft, "#1c2a68");
        overlay.m_SkillPopupEnemy = Ribbon(Point.TopRight, "#6a1c30");
        overlay.m_BattleChatPrefab = Chat();
    }

    /// <summary>Large letters that strike one after the other before a darker picture.</summary>
    static Node Letters(string text, string top, string foot, string rim)
    {
        const float Size = 118;

        var band = new UINode("Band").Add(new Image { Color = Theme.Night.WithAlpha(0.55f), RaycastTarget = false }).Sized(0, 220).At(Point.Center);
        (band.UINode.AnchorMin, band.UINode.AnchorMax) = (new(0, 0.5f), new(1, 0.5f));
        var cut = new UINode("Cut") { Active = false, Children = { band } };
        cut.Stretch();
        for (var i = 0; i < text.Length; i++)
        {
            var letter = Theme.Label(text[i].ToString(), Size, Color.White).Sized(160, 180).At(Point.Center, (i - (text.Length - 1) / 2f) * 150);
            letter.Bold = true;
            letter.Node.Add(new StruckLetters { Size = Size, Top = Color.FromHex(top), Foot = Color.FromHex(foot), Color = Color.FromHex(rim) });
            letter.Node.Add(new CanvasGroup { Alpha = 0 });
            letter.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.12f, Delay = 0.15f + i * 0.12f, PlaysWhenShown = true });
            letter.Node.Add(new TweenScale { From = new(2.1f), To = Vector3.One, Duration = 0.2f, Delay = 0.15f + i * 0.12f, Ease = Ease.OutBack, PlaysWhenShown = true });
            cut.Children.Add(letter);
        }

        return cut;
    }

    static BattleContinueDialog Continue(StageInterfaceController overlay)
    {
        var dialog = new BattleContinueDialog
        {
            _VelPossassion = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Sized(120, 40).At(Point.Center, 90, 34),
            _VelNeed = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Sized(120, 40).At(Point.Center, 90, -12),
            _ButtonBuy = Theme.Button("召喚石を買う", overlay.OnTestContinueDlgBuy).At(Point.Bottom, 130, 34),
            _ButtonContinue = Theme.Button("続ける", overlay.OnTestContinueDlgOk).At(Point.Bottom, 130, 34),
        };
        var title = DialogTemplate.Title(out var plate);
        title.Value = "灯りを継ぐ";
        var paper = Theme.Panel(640, 380).At(Point.Center).With(
            plate, Theme.Label("召喚石を使うと、全員が立ち上がります。").Sized(560, 40).At(Point.Top, 0, -66),
            Theme.Label("持っている数", alignment: Alignment.Left).Sized(200, 40).At(Point.Center, -90, 34), dialog._VelPossassion,
            Theme.Label("必要な数", alignment: Alignment.Left).Sized(200, 40).At(Point.Center, -90, -12), dialog._VelNeed,
            Theme.Button("あきらめる", overlay.OnTestContinueDlgNG, ButtonLook.Night).At(Point.Bottom, -130, 34), dialog._ButtonBuy, dialog._ButtonContinue);
        var frame = DialogTemplate.Frame("Continue", dialog, paper);
        frame.Active = false;
        return dialog;
    }

    static SkillPopup Ribbon(Vector2 corner, string color)
    {
        var ribbon = new SkillPopup { m_Text = Theme.Caption("", 24).Filling(16, 0, 16, 0) };
        var node = new UINode("Skill name") { Active = false, Components = { new CanvasGroup(), new LeavesBySelf { Seconds = 1.6f } } };
        node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.15f, PlaysWhenShown = true });
        return node.Add(ribbon).Sized(300, 40).At(corner, 0, -84).With(
            new UINode("Band").Add(new Image { Color = Color.FromHex(color).WithAlpha(0.9f), RaycastTarget = false }).Filling(),
            new UINode("Edge").Add(new Image { Color = Theme.Gold, RaycastTarget = false }).Sized(300, 2).At(Point.Bottom), ribbon.m_Text);
    }

    static Node Chat()
    {
        var chat = new BattleChat();
        (chat.m_Left, chat.m_LIcon, chat.m_LName, chat.m_LText) = Side(Point.Left);
        (chat.m_Right, chat.m_RIcon, chat.m_RName, chat.m_RText) = Side(Point.Right);
        return new UINode("Talk") { Active = false, Components = { chat }, Children = { chat.m_Left, chat.m_Right } };
    }

    static (Node Root, UISA.Icon Icon, Text Name, Text Line) Side(Vector2 side)
    {
        var icon = IconTemplate.Icon(76).At(side, side == Point.Left ? -30 : 30);
        var name = Theme.Label("", 16, Theme.FaintInk, Alignment.Left).Filling(56, 34, 56, 4);
        var line = Theme.Label("", Theme.NormalText, alignment: Alignment.Left).Filling(56, 4, 56, 22);
        var row = Theme.Frame("PanelRow").Sized(520, 58).At(Point.Center).With(name, line, icon);
        row.RaycastTarget = row.Node.Active = false;
        return (row.Node, icon, name, line);
    }
}
