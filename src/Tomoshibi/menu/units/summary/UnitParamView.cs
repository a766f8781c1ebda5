/*
 * Shows a unit's name, level and experience on a panel that Build lays out and UpdateParam fills.
 */
namespace Tomoshibi;

/// <summary>A unit on one line: class, name, and the way to the next level.</summary>
public sealed class UnitParamView : Component
{
    public Text _UnitName = null!;
    public Text _UnitLevel = null!;
    public GaugeChange _ExpGauge = null!;
    public UnitElementIcon _ElementIcon = null!;

    public void UpdateParam(Unit unit)
    {
        // A unit without a master row changes nothing, so the panel keeps what it showed before.
        if (MstUnit.instance.Search(unit.mst_id) is not { } row) return;

        (_UnitName.Value, _UnitLevel.Value) = (row.name, $"Lv {unit.level}/{row.levelCap}");
        _ExpGauge.SetValue(UnitManager.GetNextExp(unit, unit.exp), UnitManager.GetNextBaseExp(unit));
        _ElementIcon.SetIcon(row.battleType);
    }

    /// <summary>
    /// Returns the view on the panel's own node, so callers place the panel through it. The icon
    /// ends at 16 + 56 = 72, and the name starts 12 further on.
    /// </summary>
    public static UnitParamView Build()
    {
        var view = new UnitParamView
        {
            _UnitName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(280, 40).At(Point.TopLeft, 84, -12),
            _UnitLevel = Theme.Caption("", color: Theme.Gold, alignment: Alignment.Right).Sized(140, 40).At(Point.TopRight, -20, -12),
            _ExpGauge = GaugeTemplate.Easing(GaugeLook.Experience, 400).At(Point.BottomRight, -20, 14),
            _ElementIcon = IconTemplate.Element(56).At(Point.Left, 16),
        };
        return Theme.Frame("PanelNight").Sized(520, 92).With(view._UnitName, view._UnitLevel, view._ExpGauge, view._ElementIcon).Node.Add(view);
    }
}
