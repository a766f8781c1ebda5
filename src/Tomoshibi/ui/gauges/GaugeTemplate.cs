/*
 * Builds gauges in code: each method takes a groove and its bar from Theme, or a bar from a
 * sibling method, and adds the component that will drive it. Callers get that component back, not
 * the node, and feed it values later. The experience gauges also have their events bound here,
 * because their components count levels only when those events reach them. The small text helpers
 * at the end keep the level row alike in the unit, support character and player gauges.
 */
namespace Tomoshibi;

/// <summary>The gauges of the screens, ready to be placed.</summary>
public static class GaugeTemplate
{
    const float Height = 20;

    /// <summary>A bar that runs to its values.</summary>
    public static TweenGauge Bar(GaugeLook look, float width, float height = Height) => Bar<TweenGauge>(look, width, height);

    public static T Bar<T>(GaugeLook look, float width, float height = Height) where T : TweenGauge, new()
    {
        var groove = Theme.Gauge(look, width, height, out var bar);
        // A TweenGauge leaves the fill alone while it is hidden, so this is what shows until a run
        // starts on a visible bar.
        bar.FillAmount = 0;
        return groove.Node.Add(new T { _GaugeImage = bar });
    }

    /// <summary>A bar that eases toward its value without end.</summary>
    public static GaugeChange Easing(GaugeLook look, float width, float height = Height)
    {
        var groove = Theme.Gauge(look, width, height, out var bar);
        var whole = new UINode("Whole");
        // Inset by the rim, so that the size of this node is the length of one full bar, which
        // GaugeChange reads as its base.
        whole.Stretch(Theme.GaugeRim, Theme.GaugeRim, Theme.GaugeRim, Theme.GaugeRim);
        whole.Children.Add(bar);
        // GaugeChange sets the bar's size, not its fill amount. The bar is therefore a plain
        // image, held at the left edge and stretched only in height, so that its size delta is its
        // width.
        bar.Kind = ImageKind.Simple;
        bar.UINode.Stretch();
        (bar.UINode.AnchorMax, bar.UINode.Pivot) = (Vector2.UnitY, Point.Left);
        groove.Node.Children.Add(whole);
        // With the flag off, a bar exactly at its maximum shows full instead of empty. Beyond that
        // it wraps: on a length of 200, a value of 30 out of 20 eases to 300 and shows 100.
        return groove.Node.Add(new GaugeChange { _BaseGauge = whole, _ActiveGauge = bar.UINode, _MaxIsZeroValue = false });
    }

    /// <summary>A bar for a gauge that advances in steps.</summary>
    public static Slider Steps(GaugeLook look, float width, float height = Height)
    {
        var groove = Theme.Gauge(look, width, height, out var bar);
        return groove.Node.Add(new Slider
        {
            Fill = bar.UINode,
            Transition = SelectableTransition.None,
            Navigation = new() { Mode = NavigationMode.None },
        });
    }

    /// <summary>Level, bar and missing experience of a unit or a support character.</summary>
    public static T Experience<T>(float width, bool onPaper = false) where T : TweenExpGauge, new()
    {
        // Made before the gauge, which holds it. Filling the bar makes the gauge start the next
        // level's run, so without these bindings it would stop at the first full bar.
        var bar = Bar<TweenGaugeLoop>(GaugeLook.Experience, width).At(Point.Bottom);
        var gauge = new T { _TweenGaugeLoop = bar, _LvText = Level(onPaper), _NextExpText = NextExp(onPaper) };
        bar._FillEvent.Bind(gauge.OnFillGauge);
        bar._EndEvent.Bind(gauge.OnEnd);
        return new UINode("Experience").Add(gauge).Sized(width, 48).With(LevelSign(onPaper), gauge._LvText, gauge._NextExpText, bar);
    }

    /// <summary>The same for a unit, with what it has gained beside the bar.</summary>
    public static TweenUnitExpGauge UnitGain(float width, bool onPaper = false)
    {
        const float Gain = 54;

        var gauge = Experience<TweenUnitExpGauge>(width, onPaper);
        // Gives up 54 of the width to the gain text: a gauge 300 wide keeps a bar of 246, now held
        // at the left instead of the middle.
        gauge._TweenGaugeLoop.Sized(width - Gain, Height).At(Point.BottomLeft);
        gauge._AddExpTxt = Write("", Theme.SmallText, Theme.Gold, onPaper, Alignment.Right).Sized(Gain, Height).At(Point.BottomRight);
        return gauge.With(gauge._AddExpTxt);
    }

    /// <summary>The player's level, what was gained, the bar, and what is missing.</summary>
    public static PlayerExpGauge PlayerExp(float width, bool onPaper = false)
    {
        var bar = Steps(GaugeLook.Experience, width).At(Point.Bottom);
        var levelUp = LevelUp(Theme.LargeText).At(Point.Top, 0, 4);
        var gauge = new PlayerExpGauge
        {
            _SliderGauge = bar,
            _LevelTxt = Level(onPaper),
            _AddExpTxt = Write("", Theme.SmallText, Theme.Gold, onPaper, Alignment.Right).Sized(120, 24).At(Point.TopRight),
            _NextExpTxt = NextExp(onPaper),
            _LevelUpImage = levelUp.Node,
        };
        // The first raises the level by one and reveals the level-up words; the second writes what
        // is finally missing and calls the owner.
        gauge.onGaugeLoop.Bind(gauge.OnPlayerGaugeLoop_CB);
        gauge.onGaugeFinished.Bind(gauge.OnPlayerGaugeFinished_CB);
        return new UINode("PlayerExp").Add(gauge).Sized(width, 76).With(LevelSign(onPaper), gauge._LevelTxt, levelUp, gauge._AddExpTxt, gauge._NextExpTxt, bar);
    }

    /// <summary>Pops up when it is shown.</summary>
    public static Text LevelUp(float size)
    {
        var words = Theme.Burning("LEVEL UP!", size).Sized(180, 36);
        words.Node.Add(new TweenScale { From = new(0.4f), Ease = Ease.OutBack, PlaysWhenShown = true });
        // Starts hidden; the player gauge activates this node when a level is gained and hides it
        // again whenever new values are set.
        words.Node.Active = false;
        return words;
    }

    /// <summary>A chart of six values with their names around it, the first on top.</summary>
    public static RadarChartPolygon Radar(float size, Color ink, params ReadOnlySpan<string> names)
    {
        var web = Theme.Picture("Radar").Sized(size, size);
        // One corner for each name, replacing the default of five. The volumes are filled in
        // beforehand for their colour, as corners that SetVolume has to add would be white.
        var chart = new RadarChartPolygon
        {
            VerticesCount = names.Length,
            Color = Theme.Gold.WithAlpha(0.35f),
            Volumes = [.. names.ToArray().Select(_ => new RadarChartParam { _Color = Theme.Gold.WithAlpha(0.85f) })],
            RaycastTarget = false,
        };
        web.Node.Add(chart);
        for (var i = 0; i < names.Length; i++)
        {
            // Sine for x and cosine for y start at the top and go clockwise, as the chart's own
            // corners do. With six names and a size of 200, the first label sits at (0, 116) and
            // the second near (116, 58).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / names.Length);
            var label = Theme.Label(names[i], Theme.ButtonText, ink).Sized(80, 26).At(Point.Center);
            label.UINode.AnchoredPosition = new(sin * (size / 2 + 34), cos * (size / 2 + 16));
            web.With(label);
        }

        return chart;
    }

    /// <summary>
    /// Raised by 24, which keeps the row above the bar of height 20 at the bottom.
    /// </summary>
    static Text LevelSign(bool onPaper) => Write("Lv.", Theme.SmallText, Theme.Gold, onPaper, Alignment.Left).Sized(40, 24).At(Point.BottomLeft, 0, 24);

    static Text Level(bool onPaper) => Write("", Theme.NormalText, Theme.Cream, onPaper, Alignment.Left).Sized(100, 26).At(Point.BottomLeft, 34, 24);

    static Text NextExp(bool onPaper) => Write("", Theme.SmallText, Theme.Cream, onPaper, Alignment.Right).Sized(160, 24).At(Point.BottomRight, 0, 24);

    // Light words with a rim belong on the night, not on paper.
    static Text Write(string text, float size, Color light, bool onPaper, Alignment alignment) =>
        onPaper ? Theme.Label(text, size, alignment: alignment) : Theme.Caption(text, size, light, alignment);
}
