namespace Tomoshibi;

/// <summary>Puts the pages of the results together.</summary>
static class StageResultTemplate
{
    const int Bonds = 5;

    public static Node Build(string name)
    {
        var window = new StageResultWindow
        {
            _LevelUpDialogController = LevelUps(),
            _StageResultUnitFrame = People(),
            _StageResultRewardFrame = Rewards(),
        };
        var people = Sheet("戦いの記録", window._StageResultUnitFrame, window.OnButton_OpenLevelUpDialogs);
        var rewards = Sheet("手に入れたもの", window._StageResultRewardFrame, window.OnButton_Next);
        window._StageResultRewardFrame._TweenScale = rewards.Node.Add(new TweenScale { From = new(0.9f), Ease = Ease.OutBack, Duration = 0.2f, PlaysWhenShown = true });
        window._StageResultRewardFrame._TweenScale.Finished.Bind(window.OnCloseAllWindow);
        window._StageResultArenaFrame = ArenaTemplate.Result(window.OnButton_Next);
        var pages = new UINode("Pages").Add(new CanvasGroup()).Filling().With(people, rewards, window._StageResultArenaFrame, window._LevelUpDialogController);
        return DialogTemplate.Frame(name, window, pages);
    }

    /// <summary>The bars of a bond, with its heart.</summary>
    public static UnitFriendshipGauge Bond(float width)
    {
        const float Gap = 3;
        const float Heart = 20;

        var gauge = new UnitFriendshipGauge { _NextExpTxt = Theme.Label("", 15, Theme.FaintInk, Alignment.Right).Sized(width, 20).At(Point.BottomRight) };
        var root = new UINode("Bond").Add(gauge).Sized(width, 42).With(
            Theme.Picture("IconHeart", Color.FromHex("#e8688a")).Sized(Heart, Heart).At(Point.TopLeft), gauge._NextExpTxt);
        var length = (width - Heart - 6 - Gap * (Bonds - 1)) / Bonds;
        gauge._Sliders = [.. Enumerable.Range(0, Bonds).Select(place =>
        {
            var bar = GaugeTemplate.Steps(GaugeLook.Enemy, length, 13).At(Point.TopLeft, Heart + 6 + place * (length + Gap), -4);
            var steps = bar.Node.Add(new UIGaugeSlider { _SliderGauge = bar });
            steps.onGaugeFinished.Bind(gauge.OnGaugeFinished_CB);
            root.With(bar);
            return steps;
        })];
        return root;
    }

    static Component Sheet(string title, Component frame, Action next)
    {
        DialogTemplate.Title(out var plate).Value = title;
        var button = Theme.Button("次へ", next).At(Point.BottomRight, -34, 30).OnBackKey();
        var paper = Theme.Panel(1080, 604);
        frame.Sized(1080, 604).At(Point.Center, 0, -14).With(paper, plate, button);
        paper.Node.SiblingIndex = 0;
        return frame;
    }

    static LevelUpDialogController LevelUps()
    {
        var voice = new SimpleSoundPlayer();
        return new UINode("LevelUps").Add(voice).Node.Add(new LevelUpDialogController { _Voice = voice });
    }

    static StageResultUnitFrame People()
    {
        var frame = new StageResultUnitFrame { _Voice = new SimpleSoundPlayer(), _SE_Exp = new SimpleSoundPlayer() };
        var root = new UINode("People").Add(frame);
        root.Node.Components.Add(frame._Voice);
        root.Node.Components.Add(frame._SE_Exp);

        frame._PlayerGauge = GaugeTemplate.PlayerExp(820, onPaper: true);
        frame._PlayerGauge.onGaugeFinished.Bind(frame.OnPlayerGaugeFinished_CB);
        var player = Theme.Frame("PanelInset").Sized(1012, 92).At(Point.Top, 0, -50).With(
            Theme.Label("団長").Sized(110, 40).At(Point.Left, 20), frame._PlayerGauge.At(Point.Right, -30));

        frame._DummyItem = Person();
        var row = new UINode("Party").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center }).Sized(1012, 286).At(Point.Top, 0, -150);
        frame._ItemRoot = row.Node;
        row.With(frame._DummyItem);
        frame._SupportCharItem = Companion();
        return root.With(player, row, frame._SupportCharItem.At(Point.BottomLeft, 34, 30));
    }

    static StageResultUnitItem Person()
    {
        var icon = IconTemplate.Icon(132);
        var person = new StageResultUnitItem
        {
            _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon }),
            _ExpGauge = GaugeTemplate.UnitGain(164, onPaper: true),
            _FriendshipGauge = Bond(164),
            _Voice = new(),
        };
        person._FriendshipGauge._OnLevelUpEvent.Bind(person.OnFriendshipLevelUp);
        return new UINode("Person").Add(person._Voice).Node.Add(person).Sized(196, 282).With(
            Theme.Frame("PanelInset").Filling(), icon.At(Point.Top, 0, -12), person._ExpGauge.At(Point.Top, 0, -160), person._FriendshipGauge.At(Point.Top, 0, -226));
    }

    static StageResultSupportCharItem Companion()
    {
        var icon = IconTemplate.Icon(84);
        var item = new StageResultSupportCharItem
        {
            _SupportCharIcon = icon.Node.Add(new SupportCharIcon { _Icon = icon }),
            _SupportCharName = Theme.Label("", alignment: Alignment.Left).Sized(260, 30).At(Point.TopLeft, 116, -8),
            _ExpGauge = GaugeTemplate.Experience<TweenSupportCharExpGauge>(540, onPaper: true).At(Point.BottomRight, -20, 10),
            _Voice = new(),
        };
        var enabled = new UINode("Enabled").Add(new CanvasGroup()).Filling().With(icon.At(Point.Left, 12), item._SupportCharName, item._ExpGauge);
        var disabled = Theme.Label("この戦いでは、同行の仲間は見守っていました。", color: Theme.FaintInk).Filling();
        (item._Enabled, item._Disabled) = (enabled.Node, disabled.Node);
        return new UINode("Companion").Add(item._Voice).Node.Add(item).Sized(700, 100).With(Theme.Frame("PanelInset").Filling(), enabled, disabled);
    }

    static StageResultRewardFrame Rewards()
    {
        var frame = new StageResultRewardFrame
        {
            _DummyRewardItem = Reward(),
            _CoinIcon = DropIcon.Build(48),
            _PlayerGetCoin = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Filling(60, 0, 24, 0),
            _GuestThanks = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(340, 40).At(Point.BottomLeft, 472, 43),
        };
        Artwork.Open("Spoils");
        var grid = new UINode("Rewards").Add(new GridLayout { CellSize = new(124, 124), Spacing = new(34, 26), ChildAlignment = Alignment.Center }).Filling(30, 20, 30, 20);
        frame._ItemRoot = grid.Node;
        var shelf = Theme.Frame("PanelInset").Sized(1012, 390).At(Point.Top, 0, -52).With(
            Theme.Picture("Spoils").At(Point.Center), grid.With(frame._DummyRewardItem));
        var coins = Theme.Frame("PanelInset").Sized(420, 66).At(Point.BottomLeft, 34, 30).With(
            frame._CoinIcon.At(Point.Left, 10), frame._PlayerGetCoin);
        return new UINode("Rewards").Add(frame).With(shelf, coins, frame._GuestThanks);
    }

    static StageResultRewardItem Reward()
    {
        var item = new StageResultRewardItem
        {
            _DropIcon = DropIcon.Build(124),
            _Text = Theme.Caption("", Theme.NormalText, alignment: Alignment.Right).Sized(110, 30).At(Point.BottomRight, -8, 6),
        };
        var first = Theme.Frame("Badge").Sized(58, 28).At(Point.TopLeft, -8, 8).With(Theme.Label("初回", Theme.SmallText, Color.White).Filling());
        var anchor = new UINode("Shown").Add(new TweenScale { From = new(0.5f), Ease = Ease.OutBack, Duration = 0.18f, PlaysWhenShown = true }).Filling();
        anchor.With(item._DropIcon.At(Point.Center).With(item._Text, first));
        (item._Anchor, item._FirstReward) = (anchor.Node, first.Node);
        return new UINode("Reward").Add(item).Sized(124, 124).With(anchor);
    }
}
