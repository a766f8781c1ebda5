/*
 * Turns the fade that TLFade works out from the clip's time into an override on the units that
 * m_SelectType picks. The choice is made anew on each call, also on the last one with 1, which
 * shows the units fully again.
 */
namespace Tomoshibi;

/// <summary>Fades some of the units out for as long as the clip plays.</summary>
public sealed class TLUnitFadeOut : TLFade
{
    public enum SelectType
    {
        FocusUnit,
        NoneFocusUnit,
        FocusAndTargetUnits,
        NoneFocusAndTargetUnits,
    }

    public SelectType m_SelectType;

    protected override void Show(TimelineBaseUnitLineUp tbulu, float fade)
    {
        if (tbulu.unit.OrNull() is not { } unit) return;

        if (m_SelectType is SelectType.FocusUnit or SelectType.FocusAndTargetUnits) unit.SheerOverride(fade);
        if (m_SelectType == SelectType.FocusAndTargetUnits) Show(tbulu.targetUnits, tbulu, fade);
        // The remaining types go through both sides and leave the attacker as it is.
        if (m_SelectType is not (SelectType.NoneFocusUnit or SelectType.NoneFocusAndTargetUnits)) return;

        Show(tbulu.playerUnits, tbulu, fade);
        Show(tbulu.enemyUnits, tbulu, fade);
    }

    void Show(UnitControllerBase[] units, TimelineBaseUnitLineUp tbulu, float fade)
    {
        foreach (var unit in units)
        {
            // The attacker is passed over even among the targets; where it should fade, the caller
            // has done that already.
            if (!unit.Alive() || unit == tbulu.unit) continue;
            if (m_SelectType == SelectType.NoneFocusAndTargetUnits && tbulu.ExistTarget(unit)) continue;

            unit.SheerOverride(fade);
        }
    }
}
