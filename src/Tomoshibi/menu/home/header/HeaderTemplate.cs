/*
 * Builds the node tree of the header and returns the page view that refreshes it. Build lays out
 * the beam and hangs two halves on it, one from Profile and one from Means. Each half makes its
 * view first, with the texts and gauges as fields, and then places those same objects in the tree,
 * so what the view writes is what the player sees. The helpers below make the pieces, at fixed
 * offsets within their parents.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The beam at the top of the menu: who the player is, their points as they recover, and their purses.</summary>
static class HeaderTemplate
{
    const float Height = 66;
    /// <summary>
    /// Fixes the number of lights. SetBPGaugeUI lights the places below the player's points, so
    /// with 3 points places 0 to 2 are lit, and with 7 all five are.
    /// </summary>
    const int BattlePoints = 5;
    const float PointPitch = 29;

    public static HeaderPageView Build()
    {
        // The width can be 0 because the anchors set next, at both upper corners, stretch the beam
        // across its parent.
        var beam = Theme.Frame("Bar").Sized(0, Height).At(Point.Top);
        (beam.UINode.AnchorMin, beam.UINode.AnchorMax) = (Point.TopLeft, Point.TopRight);
        var view = new HeaderPageView { _MainView = Profile(), _SubView = Means() };
        return beam.With(view._MainView, view._SubView).Node.Add(view);
    }

    static MainHeaderParamView Profile()
    {
        // The icon hangs over the beam's edge, like a lantern.
        var icon = IconTemplate.Icon(84);
        var view = new MainHeaderParamView
        {
            _UserName = Theme.Caption("", alignment: Alignment.Left).Sized(250, 28).At(Point.TopLeft, 112, -5),
            _UserRank = Theme.Caption("", alignment: Alignment.Left).Sized(50, 26).At(Point.TopLeft, 143, -31),
            _ExpGauge = GaugeTemplate.Bar(GaugeLook.Experience, 124, 14).At(Point.TopLeft, 188, -38),
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
        };
        view._UserName.Literal = view._UserName.Bold = view._UserRank.Bold = true;
        // Starts 4 below the beam's top and is 84 high, so it ends at 88, which is 22 past the
        // beam's height of 66.
        var portrait = Theme.TapArea(view.OnButton_MyProfile, icon.UINode).Sized(84, 84).At(Point.TopLeft, 16, -4).With(icon);
        return new UINode("MainParamView").Add(view).Sized(370, Height).At(Point.TopLeft).With(
            view._UserName,
            Theme.Caption("Lv.", Theme.SmallText, alignment: Alignment.Left).Sized(40, 26).At(Point.TopLeft, 112, -32),
            view._UserRank,
            view._ExpGauge,
            portrait);
    }

    static SubHeaderParamView Means()
    {
        // The lights are made in order of place, and that order matters: SetBPGaugeUI goes by
        // their position in the array.
        var view = new SubHeaderParamView
        {
            _APNumber = Amount(),
            _APTimer = Timer(),
            _APGauge = GaugeTemplate.Easing(GaugeLook.Flame, 192, 14).At(Point.TopLeft, 0, -38),
            _BPNumber = Amount(),
            _BPTimer = Timer(),
            _BPGauge = [.. Enumerable.Range(0, BattlePoints).Select(BattlePoint)],
            _VelNumber = Sum(44),
            _ZecNumber = Sum(14),
        };
        // Covers the stretch from 2 to 30 off the purse's right edge. That is why the sum of
        // stones keeps 44 clear there, while the gold, with no picture at that end, needs only 14.
        var more = Theme.Picture("PlusCoin").Sized(28, 28).At(Point.Right, -2);
        // The gold purse lies 24 from the right edge and is 184 wide, so it reaches 208. The
        // stones begin at 264, which leaves 56 between the two.
        var stones = Purse("CurrencyStone", view.OnButton_AddGem, 160, view._VelNumber, more).At(Point.TopRight, -264, -17);
        var means = new UINode(SubHeaderParamView.NodeName).Add(view).Filling().With(
            Points(view.OnButton_AP, 400, 192, Sign("霊気"), view._APNumber, view._APTimer, view._APGauge),
            Points(view.OnButton_BP, 624, 146, [Sign("闘気"), view._BPNumber, view._BPTimer, .. view._BPGauge]),
            stones,
            Purse("CurrencyGold", null, 184, view._ZecNumber).At(Point.TopRight, -24, -17));
        // The tutorial hides the stones, as a tap on them leads to the shop.
        means.Node.Add(new DisactiveOnTutorial { _DisactiveObj = stones.Node });
        return means;
    }

    static Component Points(Action pressed, float x, float width, params ReadOnlySpan<Component> parts)
    {
        // One node holds the parts under a single CanvasGroup and fills the tap area, so sign,
        // number, timer and gauge can be faded as one.
        var look = new UINode("Points").Add(new CanvasGroup()).Filling().With(parts);
        return Theme.TapArea(pressed, look.UINode).Sized(width, Height - 6).At(Point.TopLeft, x).With(look);
    }

    static Text Sign(string name) =>
        Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Sized(40, 26).At(Point.TopLeft, 0, -7);

    static Text Amount()
    {
        var amount = Theme.Caption("", alignment: Alignment.Left).Sized(90, 26).At(Point.TopLeft, 42, -6);
        amount.Bold = true;
        return amount;
    }

    static Text Timer() =>
        Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Right).Sized(70, 26).At(Point.TopRight, 0, -7);

    /// <summary>
    /// Places count from 0. The first light starts at 2 and the fifth at 2 + 4 * 29 = 118, so it
    /// ends at 138, within the 146 given to the battle points.
    /// </summary>
    static SwitchUI BattlePoint(int place)
    {
        var (full, empty) = (Theme.Picture("PointFull"), Theme.Picture("PointEmpty"));
        return new UINode("BattlePoint").Add(new SwitchUI { _OnTarget = full.Node, _OffTarget = empty.Node })
            .Sized(20, 20).At(Point.TopLeft, 2 + place * PointPitch, -35).With(full, empty);
    }

    static Text Sum(float right)
    {
        var sum = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Right).Filling(36, 0, right, 0);
        sum.Bold = true;
        return sum;
    }

    static Component Purse(string currency, Action? pressed, float width, params ReadOnlySpan<Component> parts)
    {
        var pill = Theme.Frame("Purse").With(Theme.Picture(currency).At(Point.Left, -10)).With(parts);
        // A purse without an action is just the pill at its own size. With one, the tap area takes
        // the size and the pill fills it, so the caller can place either result in the same way.
        return pressed is null ? pill.Sized(width, 30) : Theme.TapArea(pressed, pill.UINode).Sized(width, 30).With(pill.Filling());
    }
}
