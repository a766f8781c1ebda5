/*
 * Builds the node tree of the result window and wires its parts together. Build creates the window
 * first, because the buttons and tweens of the pages are bound to its methods, and then places the
 * people, the rewards, the arena result and the level-up controller side by side under one node.
 * Each page comes from a method of its own, which fills the fields that the page's component later
 * reads. Which page is seen, and when, is not decided here.
 */
namespace Tomoshibi;

/// <summary>Puts the pages of the results together.</summary>
static class StageResultTemplate
{
    /// <summary>
    /// How many bars a bond gauge has. Bond divides its width by this.
    /// </summary>
    const int Bonds = 5;
    const float CardWidth = 236;
    /// <summary>
    /// Together with ShelfHeight this also sets how far below the lower part of the people page
    /// starts its slide.
    /// </summary>
    const float CardHeight = 150;
    const float ShelfHeight = 96;

    public static Node Build(string name)
    {
        var window = new StageResultWindow
        {
            _LevelUpDialogController = LevelUps(),
            _StageResultRewardFrame = Rewards(),
        };
        // Set after the window exists, since the button needs one of its methods. This page leads
        // to the level-up windows, the other two call OnButton_Next.
        window._StageResultUnitFrame = People(window.OnButton_OpenLevelUpDialogs);
        var rewards = Sheet("手に入れたもの", window._StageResultRewardFrame, window.OnButton_Next);
        // Rewards leaves this field empty because the tween belongs on the whole sheet.
        // StageResultRewardFrame.Close plays the same tween backward, and its end is reported to
        // OnCloseAllWindow.
        window._StageResultRewardFrame._TweenScale = rewards.Node.Add(new TweenScale { From = new(0.9f), Ease = Ease.OutBack, Duration = 0.2f, PlaysWhenShown = true });
        window._StageResultRewardFrame._TweenScale.Finished.Bind(window.OnCloseAllWindow);
        window._StageResultArenaFrame = ArenaTemplate.Result(window.OnButton_Next);
        var pages = new UINode("Pages").Add(new CanvasGroup()).Filling().With(
            window._StageResultUnitFrame, rewards, window._StageResultArenaFrame, window._LevelUpDialogController);
        var whole = DialogTemplate.Frame(name, window, pages);
        // Relies on DialogTemplate.Frame making a node named Shade that has an Image; without it
        // this line throws.
        window._Shade = whole.FindBelow("Shade")!.Get<Image>()!;
        return whole;
    }

    /// <summary>The bars of a bond, with its heart.</summary>
    public static UnitFriendshipGauge Bond(float width)
    {
        const float Gap = 3;
        const float Heart = 20;

        var gauge = new UnitFriendshipGauge { _NextExpTxt = Theme.Label("", 15, Theme.FaintInk, Alignment.Right).Sized(width, 20).At(Point.BottomRight) };
        var root = new UINode("Bond").Add(gauge).Sized(width, 42).With(
            Theme.Picture("IconHeart", Color.FromHex("#e8688a")).Sized(Heart, Heart).At(Point.TopLeft), gauge._NextExpTxt);
        // What is left after the heart, a space of 6 and the four gaps, shared by five bars. A
        // width of 360 gives (360 - 20 - 6 - 12) / 5 = 64.4 for each.
        var length = (width - Heart - 6 - Gap * (Bonds - 1)) / Bonds;
        // The spread runs the Select here and once, which matters because the lambda also adds the
        // bars to the root. The sliders stand in the array from left to right.
        gauge._Sliders = [.. Enumerable.Range(0, Bonds).Select(place =>
        {
            // Moves one bar and one gap further for each place: at width 360 the first starts at
            // 26, the second at 93.4.
            var bar = GaugeTemplate.Steps(GaugeLook.Enemy, length, 13).At(Point.TopLeft, Heart + 6 + place * (length + Gap), -4);
            var steps = bar.Node.Add(new UIGaugeSlider { _SliderGauge = bar });
            // The five bars report to the same method of the gauge.
            steps.onGaugeFinished.Bind(gauge.OnGaugeFinished_CB);
            root.With(bar);
            return steps;
        })];
        return root;
    }

    /// <summary>
    /// Gives a frame its paper, title and button, and returns that same frame, so what the caller
    /// adds to its node moves the whole sheet.
    /// </summary>
    static Component Sheet(string title, Component frame, Action next)
    {
        DialogTemplate.Title(out var plate).Value = title;
        var button = Theme.Button("次へ", next).At(Point.BottomRight, -34, 30).OnBackKey();
        var paper = Theme.Panel(1080, 604);
        frame.Sized(1080, 604).At(Point.Center, 0, -14).With(paper, plate, button);
        // The frame comes with its content already inside, and paper added after it would cover
        // that content. First place puts it behind.
        paper.Node.SiblingIndex = 0;
        return frame;
    }

    static LevelUpDialogController LevelUps()
    {
        var voice = new SimpleSoundPlayer();
        // The voice player must sit on a node as well as in the field, so both components share
        // this one.
        return new UINode("LevelUps").Add(voice).Node.Add(new LevelUpDialogController { _Voice = voice });
    }

    /// <summary>The middle of the screen belongs to the winners, who stand above what they have gained.</summary>
    static StageResultUnitFrame People(Action next)
    {
        var frame = new StageResultUnitFrame { _Voice = new SimpleSoundPlayer(), _SE_Exp = new SimpleSoundPlayer() };
        var root = new UINode("People").Add(frame);
        // Two players of the same type sit on one node, so they are told apart by the frame's
        // fields and not by a search for the type.
        root.Node.Components.Add(frame._Voice);
        root.Node.Components.Add(frame._SE_Exp);

        frame._PlayerGauge = GaugeTemplate.PlayerExp(1000);
        frame._PlayerGauge.onGaugeFinished.Bind(frame.OnPlayerGaugeFinished_CB);
        // One line above the bar, away from the edge of the screen.
        frame._PlayerGauge._AddExpTxt.At(Point.BottomRight, -124, 25).FontSize = Theme.LargeText;
        frame._PlayerGauge._LevelUpImage.Get<Text>()!.At(Point.Top, 0, -14);
        DialogTemplate.Title(out var plate).Value = "戦いの記録";
        frame._Title = plate.Node;
        var player = Board("Bar", Point.Top, 92).With(
            Theme.Caption("団長", Theme.LargeText, Theme.Gold).Sized(110, 40).At(Point.Center, -530, 4), frame._PlayerGauge.At(Point.Center, 86, 10));

        frame._DummyItem = Person();
        // Stands 8 above the shelf. The frame gets both the node, as the root for its items, and
        // the layout itself.
        var row = Across(new UINode("Party").Add(new HorizontalLayout { ChildAlignment = Alignment.Center }), Point.Bottom, CardHeight, ShelfHeight + 8);
        (frame._ItemRoot, frame._Party) = (row.Node, row);
        frame._SupportCharItem = Companion();
        // The upper part slides down from 160 above its place, the lower one up from 96 + 150 =
        // 246 below. Cards, companion and button share a slide with the shelf and so arrive
        // together with it.
        return root.Filling().With(
            SlideIn(160, player, plate.At(Point.Top, 0, -76)),
            SlideIn(
                -ShelfHeight - CardHeight, Board("Shelf", Point.Bottom, ShelfHeight),
                row.With(frame._DummyItem), frame._SupportCharItem.At(Point.Bottom, -120, 6), Theme.Button("次へ", next).At(Point.Bottom, 476, 17).OnBackKey()));
    }

    /// <summary>
    /// The tween sits on a wrapper that fills the page, so the parts keep their own positions and
    /// move as one.
    /// </summary>
    static Component SlideIn(float from, params ReadOnlySpan<Component> parts) =>
        new UINode("Slide").Add(new TweenPosition { From = new(0, from, 0), Duration = 0.25f, Ease = Ease.OutCubic, PlaysWhenShown = true }).Filling().With(parts);

    static Component Board(string picture, Vector2 edge, float height) => Across(Theme.Frame(picture), edge, height);

    /// <summary>Lets a part run across the screen along one of its edges.</summary>
    static T Across<T>(T part, Vector2 edge, float height, float y = 0) where T : Component
    {
        // The width of 0 is meant for the anchors set next: spread from 0 to 1 across, they make
        // the part as wide as its parent. They are set after At, so that its edge doesn't replace
        // them; the edge's height is kept.
        part.Sized(0, height).At(edge, 0, y);
        (part.UINode.AnchorMin, part.UINode.AnchorMax) = (edge with { X = 0 }, edge with { X = 1 });
        return part;
    }

    static StageResultUnitItem Person()
    {
        // Leaves 14 free on either side of the card. The bond takes 208 - 88 = 120 of it, so it
        // starts at 102, 12 to the right of the icon, which ends at 90.
        const float Width = CardWidth - 28;

        var icon = IconTemplate.Icon(78);
        var person = new StageResultUnitItem
        {
            _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon }),
            _ExpGauge = GaugeTemplate.UnitGain(Width, onPaper: true),
            _FriendshipGauge = Bond(Width - 88),
            _Voice = new(),
        };
        person._ExpGauge._LvText.FontSize = Theme.LargeText;
        var levelUp = GaugeTemplate.LevelUp(Theme.NormalText).At(Point.Top, 0, 22);
        // The sign belongs to the gauge but hangs on the card, where it can stand 22 above the
        // upper edge.
        person._ExpGauge._LevelUpImage = levelUp.Node;
        person._FriendshipGauge._OnLevelUpEvent.Bind(person.OnFriendshipLevelUp);
        return new UINode("Person").Add(person._Voice).Node.Add(person).Sized(CardWidth, CardHeight).With(
            Theme.Frame("PanelRow").Filling(), icon.At(Point.TopLeft, 12, -10),
            person._FriendshipGauge.At(Point.TopRight, -14, -26), person._ExpGauge.At(Point.Bottom, 0, 12), levelUp);
    }

    /// <summary>
    /// The end of this gauge isn't bound here, unlike that of the bond bars:
    /// StageResultSupportCharItem.Init names the callback each time it starts the bar.
    /// </summary>
    static StageResultSupportCharItem Companion()
    {
        var icon = IconTemplate.Icon(76);
        var item = new StageResultSupportCharItem
        {
            _SupportCharIcon = icon.Node.Add(new SupportCharIcon { _Icon = icon }),
            _SupportCharName = Theme.Caption("", alignment: Alignment.Left).Sized(190, 30).At(Point.Left, 96),
            _ExpGauge = GaugeTemplate.Experience<TweenSupportCharExpGauge>(620).At(Point.Right, 0, 2),
            _Voice = new(),
        };
        // Fills the same space as the notice below; StageResultSupportCharItem.Init shows one of
        // the two and hides the other.
        var enabled = new UINode("Enabled").Add(new CanvasGroup()).Filling().With(icon.At(Point.Left), item._SupportCharName, item._ExpGauge);
        var disabled = Theme.Caption("この戦いでは、同行の仲間は見守っていました。", color: Theme.Moonlight).Filling();
        (item._Enabled, item._Disabled) = (enabled.Node, disabled.Node);
        return new UINode("Companion").Add(item._Voice).Node.Add(item).Sized(930, 84).With(enabled, disabled);
    }

    /// <summary>
    /// Leaves _TweenScale unset. Build adds it once the sheet around this frame is made, and Close
    /// can't work before that.
    /// </summary>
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
        // The margins leave 1012 - 224 = 788 across, enough for five cells: 5 × 124 + 4 × 34 =
        // 756. Two rows need 2 × 124 + 26 = 274 of the 350 in height; a third would not fit.
        var grid = new UINode("Rewards").Add(new GridLayout { CellSize = new(124, 124), Spacing = new(34, 26), ChildAlignment = Alignment.Center }).Filling(112, 20, 112, 20);
        frame._ItemRoot = grid.Node;
        // The sample item lies in the grid, where its copies go too. StageResultRewardFrame.Init
        // switches it off.
        var shelf = Theme.Frame("PanelInset").Sized(1012, 390).At(Point.Top, 0, -52).With(
            Theme.Picture("Spoils").At(Point.Center), grid.With(frame._DummyRewardItem));
        // The icon ends at 10 + 48 = 58 and the number's space begins at 60, so a long number
        // doesn't run under it. The box ends at 454, and the guest's thanks start at 472 at the
        // same middle height.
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
        // PlaysWhenShown ties the springing up to StageResultRewardItem.Spawn: switching this node
        // on starts the tween from half size.
        var anchor = new UINode("Shown").Add(new TweenScale { From = new(0.5f), Ease = Ease.OutBack, Duration = 0.18f, PlaysWhenShown = true }).Filling();
        anchor.With(item._DropIcon.At(Point.Center).With(item._Text, first));
        (item._Anchor, item._FirstReward) = (anchor.Node, first.Node);
        // The outer node has the size of a grid cell and stays on while the anchor inside is
        // hidden, so the items don't shift as they appear.
        return new UINode("Reward").Add(item).Sized(124, 124).With(anchor);
    }
}
