/*
 * Shows a unit's six hidden parameters on a radar chart. Build joins the chart, a tween and six
 * rank texts on one node. UpdateParam stores the totals, writes the ranks and restarts the tween,
 * whose Changed event calls Spread to redraw the web.
 */
namespace Tomoshibi;

/// <summary>The six hidden parameters as a web, which spreads when it is filled, with the rank of each at its corner.</summary>
public sealed class UnitParameter : Component
{
    /// <summary>
    /// The order sets the corner on the chart, and the index in _values and _Ranks as well.
    /// </summary>
    static readonly (UnitParameterType Type, string Name)[] s_axes =
    [
        (UnitParameterType.Dextrity, "器用"), (UnitParameterType.Potential, "潜在"), (UnitParameterType.Reflexes, "反射"),
        (UnitParameterType.Charisma, "魅力"), (UnitParameterType.Sanity, "正気"), (UnitParameterType.Luck, "幸運"),
    ];

    static readonly Color s_rank = Color.FromHex("#a8481c");

    public RadarChartPolygon _RaderChart = null!;
    public TweenValue _Tween = null!;
    public Text[] _Ranks = [];

    /// <summary>
    /// Kept between the steps, so that Spread only has to scale the totals.
    /// </summary>
    readonly int[] _values = new int[s_axes.Length];

    public void UpdateParam(Unit unit)
    {
        for (var i = 0; i < s_axes.Length; i++)
        {
            _values[i] = UnitManager.GetTotalParameter(unit, s_axes[i].Type);
            _Ranks[i].Value = $"{UnitManager.GetParameterRank(_values[i])}";
        }

        // Goes back to the start first, so the web spreads anew for another unit.
        _Tween.JumpToStart();
        _Tween.PlayForward();
    }

    public void Spread(float share)
    {
        // With a share of 0.5, a total of 40 is drawn as 20; the maximum isn't scaled.
        for (var i = 0; i < _values.Length; i++) _RaderChart.SetVolume(i, _values[i] * share, UnitManager.UnitSubParamMax);
    }

    /// <param name="isOnNight">On glass, not on paper.</param>
    public static UnitParameter Build(float size, bool isOnNight = false)
    {
        var chart = GaugeTemplate.Radar(size, isOnNight ? Theme.Moonlight : Theme.Ink, [.. s_axes.Select(static axis => axis.Name)]);
        var parameter = new UnitParameter
        {
            _RaderChart = chart,
            _Tween = new TweenValue { Duration = 2, Ease = Ease.InOutQuad },
            _Ranks = [.. s_axes.Select((_, i) => Rank(size, i, isOnNight ? Theme.Flame : s_rank))],
        };
        parameter._Tween.Changed.Bind(parameter.Spread);
        var web = chart.With(parameter._Ranks).Node;
        web.Add(parameter._Tween);
        return web.Add(parameter);
    }

    static Text Rank(float size, int axis, Color color)
    {
        // Sine serves as x and cosine as y, so axis 0 points straight up and the next ones follow
        // clockwise, 60 degrees apart.
        var (sin, cos) = MathF.SinCos(MathF.Tau * axis / s_axes.Length);
        var rank = Theme.Label("", Theme.LargeText, color).Sized(50, 34).At(Point.Center);
        rank.Bold = true;
        // Below the axis's name, but beside it at the top and at the bottom of the web.
        var fromName = MathF.Abs(sin) < 0.1f ? new Vector2(38, 0) : new Vector2(0, -26);
        // At size 270, axis 0 lands at (38, 151) and axis 3 at (38, -151).
        rank.UINode.AnchoredPosition = new Vector2(sin * (size / 2 + 34), cos * (size / 2 + 16)) + fromName;
        return rank;
    }
}
