/*
 * Shows a unit's HP, ATK and DEF, and counts them up by a gain. SetData draws plain values;
 * PlayParamUpAnimation starts a routine that ends in SetData. Both first stop the routine held in
 * _counting, so two never draw at once.
 */
namespace Tomoshibi;

/// <summary>The values of a unit that awakens; they count up to the new ones.</summary>
public sealed class AwakeUnitParam : Component
{
    // The new values stay lit for a moment.
    const float Afterglow = 1;

    public StatLine _HP = null!;
    public StatLine _ATK = null!;
    public StatLine _DEF = null!;

    Routine? _counting;

    public void SetData(Unit unit)
    {
        StopRoutine(_counting);
        Show(unit, new(), 0);
    }

    /// <param name="before">The unit without the gain.</param>
    public void PlayParamUpAnimation(Unit before, MstSphereBoard.Param gain, float seconds)
    {
        StopRoutine(_counting);
        _counting = StartRoutine(CountUp(before, gain, seconds));
    }

    IEnumerator CountUp(Unit before, MstSphereBoard.Param gain, float seconds)
    {
        var start = Time.RealNow;
        while (Time.RealNow - start is var elapsed && elapsed < seconds)
        {
            Show(before, gain, (float)elapsed / seconds);
            yield return null;
        }

        // The loop ends before progress reaches 1, so the full gain is drawn here, even when
        // seconds is 0.
        Show(before, gain, 1);
        yield return Wait.RealSeconds(Afterglow);
        SetData(UnitManager.GetUnit(before.id) ?? before);
    }

    void Show(Unit unit, MstSphereBoard.Param gain, float progress)
    {
        // The cast drops fractions: a gain of 15 at half way adds 7.
        _HP.Set(UnitManager.GetTotalHP(unit, (int)(gain.addHp * progress)), gain.addHp);
        _ATK.Set(UnitManager.GetTotalAttack(unit, (int)(gain.addAttack * progress)), gain.addAttack);
        _DEF.Set(UnitManager.GetTotalDefence(unit, (int)(gain.addDefense * progress)), gain.addDefense);
    }
}
