/*
 * Builds the node trees of the arena's opening (Start) and of its result (Result). Both take their
 * panels from Player, which creates the pieces, hands them to an ArenaUserInfoView and lays them
 * out. Names, points, icons and figures stay blank until that view's Init fills them, so a tree
 * has to be built first and filled afterwards. Start also adds the tweens that play when the
 * window is shown.
 */
namespace Tomoshibi;

/// <summary>Lays out how an arena battle begins and ends.</summary>
static class ArenaTemplate
{
    /// <summary>
    /// Icons in a panel. ArenaUserInfoView passes on the opponent's leader and up to three others,
    /// so its Take(3) has to change together with this.
    /// </summary>
    const int Party = 4;
    const float LanternsAt = -210;

    /// <summary>Both sides slide in from the edges.</summary>
    public static Node Start(string name)
    {
        var (own, enemy) = (Player(360, hasChange: false, turn: 25), Player(360, hasChange: false, turn: -25));
        var window = new StageStartWindow { _ArenaStartFrame = new ArenaStartFrame { _MyArenaUserInfo = own, _EnemyArenaUserInfo = enemy } };
        var letter = Theme.Burning("対", 96).Sized(160, 160).At(Point.Center, 0, 10);
        // Begins at 0.25 s, just before the sides arrive at 0.3 s, and ends at 0.47 s.
        letter.Node.Add(new TweenScale { From = new(2.4f), To = Vector3.One, Duration = 0.22f, Delay = 0.25f, Ease = Ease.OutBack, PlaysWhenShown = true });
        var frame = new UINode("Frame").Add(window._ArenaStartFrame).Filling().With(
            Slide(own, -280), Slide(enemy, 280), Theme.Picture("Glow", Theme.Flame.WithAlpha(0.8f)).Sized(300, 300).At(Point.Center, 0, 10), letter);
        var whole = new UINode("Whole").Add(new CanvasGroup()).Filling().With(frame);
        window._TweenScale = whole.Node.Add(new TweenScale { From = new(1.06f), To = Vector3.One, Duration = 0.15f, PlaysWhenShown = true });
        window._TweenScale.Finished.Bind(window.CloseFinished);
        return DialogTemplate.Frame(name, window, whole);
    }

    /// <summary>The lit or dead lanterns on the left, the player on the right.</summary>
    public static StageResultArenaFrame Result(Action next)
    {
        // Both signs stand in the same place, as StageResultArenaFrame.Init leaves just one of
        // them active.
        var (victory, defeat) = (LanternSign.Victory(LanternsAt), LanternSign.Defeat(LanternsAt));
        var frame = new StageResultArenaFrame { _VictoryFrame = victory, _DefeatFrame = defeat, _InfoView = Player(380, hasChange: true, turn: 20) };
        var root = new UINode("Arena") { Children = { victory, defeat } }.Add(frame).Filling();
        return root.With(frame._InfoView.At(Point.Center, 390, 36), Theme.Button("次へ", next).At(Point.Center, 390, -290).OnBackKey());
    }

    static Component Slide(Component side, float x)
    {
        // The way starts four times as far out on the same side: with x = -280 the panel moves
        // from -1120 to -280.
        side.At(Point.Center, x).Node.Add(new TweenPosition { From = new(x * 4, 0, 0), To = new(x, 0, 0), Duration = 0.3f, Ease = Ease.OutBack, PlaysWhenShown = true });
        return side;
    }

    /// <param name="hasChange">Also shows what a battle has changed.</param>
    /// <param name="turn">Degrees to which the figure looks aside.</param>
    static ArenaUserInfoView Player(float width, bool hasChange, float turn)
    {
        const float IconSize = 76;

        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(282, 282).At(Point.Top, 0, -22);
        var icons = Enumerable.Range(0, Party).Select(static _ => IconTemplate.Icon(IconSize)).ToArray();
        var view = new ArenaUserInfoView
        {
            _Figure = picture.Node.Add(new FigurePicture { _Picture = picture, _Turn = turn }),
            _UserName = Theme.Caption("", Theme.LargeText).Sized(width - 40, 40).At(Point.Top, 0, -14),
            _RankIcon = ArenaIcon.Build(72).At(Point.TopLeft, 14, -290),
            _ArenaPoint = Theme.Caption("", Theme.LargeText, Theme.Gold, Alignment.Left).Sized(190, 40).At(Point.TopLeft, 96, -306),
            _UnitIcons = Array.ConvertAll(icons, static icon => icon.Node.Add(new UnitIcon { _Icon = icon })),
        };
        (view._UserName.Literal, view._UserName.BestFit) = (true, true);
        var root = Theme.Frame("PanelNight").Sized(width, 470).Node.Add(view).With(picture, view._UserName, view._RankIcon, view._ArenaPoint);
        // Centres the row: icons are 84 apart, so four of them stand at -126, -42, 42 and 126. The
        // division has to be by 2f, as whole numbers would make 3 / 2 a 1 and push the row to the
        // right.
        for (var i = 0; i < icons.Length; i++) root.With(icons[i].At(Point.Bottom, (i - (Party - 1) / 2f) * (IconSize + 8), 18));
        // _GivingPoint stays null here, and ShowChange then leaves out the text.
        if (!hasChange) return root;

        view._GivingPoint = Theme.Caption("", Theme.LargeText, alignment: Alignment.Right).Sized(120, 40).At(Point.TopRight, -20, -306);
        return root.With(view._GivingPoint);
    }
}
