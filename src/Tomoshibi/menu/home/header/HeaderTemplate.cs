namespace Tomoshibi;

/// <summary>The strip at the top of the home scene.</summary>
static class HeaderTemplate
{
    const float Height = 74;
    const float IconSize = 100;
    const int BattlePoints = 5;

    public static HeaderPageView Build()
    {
        var strip = Theme.Frame("Bar").Sized(0, Height).At(Point.Top);
        (strip.UINode.AnchorMin, strip.UINode.AnchorMax) = (Point.TopLeft, Point.TopRight);
        var view = new HeaderPageView { _MainView = Profile(), _SubView = Means() };
        return strip.With(view._MainView, view._SubView).Node.Add(view);
    }

    static MainHeaderParamView Profile()
    {
        // The icon hangs over the strip's edge, like a lantern.
        var icon = IconTemplate.Icon(IconSize).At(Point.TopLeft, 12, -4);
        var view = new MainHeaderParamView
        {
            _UserName = Theme.Caption("", alignment: Alignment.Left).Sized(220, 30).At(Point.TopLeft, 122, -7),
            _UserRank = Theme.Caption("", alignment: Alignment.Left).Sized(60, 26).At(Point.TopLeft, 154, -38),
            _ExpGauge = GaugeTemplate.Bar(GaugeLook.Experience, 140, 16).At(Point.TopLeft, 196, -43),
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
        };
        view._UserName.Literal = true;
        return new UINode("MainParamView").Add(view).Sized(350, Height).At(Point.Left).With(
            view._UserName,
            Theme.Caption("Lv.", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(40, 26).At(Point.TopLeft, 122, -38),
            view._UserRank,
            view._ExpGauge,
            icon);
    }

    static SubHeaderParamView Means()
    {
        var view = new SubHeaderParamView
        {
            _APNumber = Amount(),
            _APTimer = Timer(),
            _APGauge = GaugeTemplate.Easing(GaugeLook.Flame, 210, 16).At(Point.BottomLeft, 0, 15),
            _BPNumber = Amount(),
            _BPTimer = Timer(),
            _BPGauge = [.. Enumerable.Range(0, BattlePoints).Select(BattlePoint)],
            _VelNumber = Sum(),
            _ZecNumber = Sum(),
        };
        return new UINode(SubHeaderParamView.NodeName).Add(view).Sized(800, Height).At(Point.Right).With(
            Block(-584, 210, Sign("AP"), view._APNumber, view._APTimer, view._APGauge),
            Block(-380, 180, Sign("BP"), view._BPNumber, view._BPTimer).With(view._BPGauge),
            Purse("CurrencyStone", view._VelNumber).At(Point.Right, -194, 3),
            Purse("CurrencyGold", view._ZecNumber).At(Point.Right, -16, 3));
    }

    static Component Block(float x, float width, params ReadOnlySpan<Component> parts) =>
        new UINode("Points").Add(new CanvasGroup()).Sized(width, Height).At(Point.Right, x).With(parts);

    static Text Sign(string name) =>
        Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Sized(40, 26).At(Point.TopLeft, 0, -9);

    static Text Amount() => Theme.Caption("", alignment: Alignment.Left).Sized(100, 26).At(Point.TopLeft, 34, -9);

    static Text Timer() => Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(70, 26).At(Point.TopRight, 0, -9);

    static SwitchUI BattlePoint(int place)
    {
        var (full, empty) = (Theme.Picture("PointFull"), Theme.Picture("PointEmpty"));
        return new UINode("BattlePoint").Add(new SwitchUI { _OnTarget = full.Node, _OffTarget = empty.Node })
            .Sized(20, 20).At(Point.BottomLeft, place * 26, 13).With(full, empty);
    }

    static Text Sum() => Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Filling(36, 0, 12, 0);

    static Component Purse(string currency, Text sum) =>
        Theme.Frame("GaugeBack").Sized(168, 34).With(Theme.Picture(currency).At(Point.Left, -4), sum);
}
