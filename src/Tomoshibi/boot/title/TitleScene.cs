/*
 * Builds the nodes of the title scene around one TitleMain, which is made first because the
 * handlers and buttons call into it. Build makes the widgets, hands over through fields the ones
 * TitleMain works with, and then returns the root nodes. Buttons makes the column of chips for the
 * corner, each bound to a TitleMain method.
 */
namespace Tomoshibi;

/// <summary>The title's layout.</summary>
static class TitleScene
{
    /// <summary>The people of the brigade, each of whom has a call of their own: v_100100_01_01 to v_101200_01_01.</summary>
    const int CallerCount = 12;

    [Scene(TitleMain.SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Title");
        var title = new TitleMain
        {
            m_VerText = Theme.Label("", Theme.SmallText, Theme.Cream.WithAlpha(0.6f), Alignment.Left).Sized(300, 30).At(Point.BottomLeft, 24, 14),
        };
        // One unseen collider over the whole frame takes the tap, so the caption and the pictures
        // need no handlers of their own.
        var tapArea = new UINode("TapArea").Add(new ButtonInvisibleCollider()).Filling();
        tapArea.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(title.OnButton_GameStart);
        var tapWait = Theme.Caption("― 画面をタップして旅をはじめる ―", Theme.LargeText).Sized(800, 50).At(Point.Center, 0, -30);
        tapWait.Node.Add(new TweenAlpha
        {
            From = 0.7f,
            Duration = 1.3f,
            Ease = Ease.InOutSine,
            Repeat = TweenRepeat.PingPong,
            PlaysWhenShown = true,
        });
        // It stands on the very spot of the tap caption, so the two overlap if both are active;
        // TitleMain gets both nodes.
        var busy = Theme.Caption("灯りをともしています…", Theme.NormalText, Theme.Gold).Sized(600, 50).At(Point.Center, 0, -30);
        var buttons = Buttons(title);
        var back = new BackKeyButton();
        back._Event.Bind(title.OnBackKey);
        (title._TapElea, title._TapWaitObject, title._BusyMark) = (tapArea.Node, tapWait.Node, busy.Node);
        title._ButtonRoot = buttons.Node;
        title._Voice = new SimpleSoundPlayer();
        // Caller 7 gives 100000 + 700, so "v_100700_01_01". A higher CallerCount adds names here,
        // and each needs a voice of that name.
        title._TitleCallSounds = [.. Enumerable.Range(1, CallerCount).Select(number => $"v_{100000 + number * 100}_01_01")];
        title._TestMenuSkipToggle = Theme.CheckBox("テストメニューを開かない", 320).At(Point.TopLeft, 24, -20);
        title._TestMenuSkipToggle.IsOn = true;
        // The search includes inactive nodes, so the label is found even while hidden; a check box
        // without a Text would fail here.
        title._TestMenuSkipToggle.Node.GetInChildren<Text>(includeInactive: true)!.Color = Theme.Cream;

        // The player from BuildPlayer can be discarded because it lives on as a component of the
        // returned background.
        return
        [
            SoundManager.Build(),
            JsonRpcErrorPolicy.CreateNode(),
            Ceremony.CreateNode(),
            new Node("BackKey") { Components = { back } },
            new Node("TitleCall") { Components = { title._Voice } },
            .. SceneFrame.Around(
                title,
                TitlePictures.BuildPlayer(out _),
                Theme.Picture("TitleLogo").At(Point.Top, 0, -60),
                tapWait,
                busy,
                title.m_VerText,
                tapArea,
                buttons,
                title._TestMenuSkipToggle),
        ];
    }

    static Component Buttons(TitleMain title)
    {
        (string Text, Action Pressed)[] buttons =
        [
            ("データ引き継ぎ", title.OnButton_Transfer),
            ("キャッシュクリア", title.OnButton_CacheClear),
            ("お問い合わせ", title.OnButton_Contact),
            ("プライバシーポリシー", title.OnButton_PrivacyPolicy),
        ];
        // Four chips of 40 units fill 160 of the 300 in height, before any spacing, and gather at
        // the bottom right.
        var column = new UINode("Buttons")
            .Add(new VerticalLayout { ChildAlignment = Alignment.BottomRight })
            .Sized(216, 300).At(Point.BottomRight, -20, 16);
        // Small, so that they don't cover the travellers: they are seldom needed.
        foreach (var (text, pressed) in buttons) column.With(Theme.Chip(text, pressed, 208, 40));
        return column;
    }
}
