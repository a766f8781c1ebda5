/*
 * Shows one returning member: Init loads the icon of the unit as it is now and lets the gauge run
 * from the earlier level and experience to the present ones. Build puts icon and gauge on a glass
 * frame.
 */
namespace Tomoshibi;

/// <summary>One of those who are back, with the experience that they have gained.</summary>
public sealed class ExpeditionResultUnit : Component
{
    public const float Height = 222;

    public UnitIcon m_Icon = null!;
    public TweenUnitExpGauge m_LevelBar = null!;

    public void Init(long unitId, int levelBefore, int expBefore)
    {
        if (UnitManager.GetUnit(unitId) is not { } unit) return;

        m_Icon.LoadUnitIcon(unit);
        // The gauge compares two units. The old values go into a dummy of the same kind, because
        // writing them into the unit itself would change the player's record.
        if (UnitManager.MakeDummyUnit(unit.mst_id) is not { } before) return;

        (before.level, before.exp) = (levelBefore, expBefore);
        m_LevelBar.BeginGaugeAnimation(before, unit);
    }

    public static ExpeditionResultUnit Build()
    {
        var icon = IconTemplate.Icon(120);
        var view = new ExpeditionResultUnit { m_Icon = icon.Node.Add(new UnitIcon { _Icon = icon }), m_LevelBar = GaugeTemplate.UnitGain(156) };
        view.m_LevelBar._FullText = "Max";
        return new UINode("Person").Add(view).Sized(180, Height).With(
            Theme.Frame("Glass").Filling(), icon.At(Point.Top, 0, -12), view.m_LevelBar.At(Point.Top, 0, -146));
    }
}
