/*
 * Takes what a battle reports about hits, recoveries, conditions and skills, as a unit with a
 * value or condition, a text with its side, or a bare id. The methods return nothing, unlike the
 * cuts of the same class, whose Routine a caller can wait for; so the battle goes on at once after
 * a call. Their bodies are empty, so a call changes no state.
 */
namespace Tomoshibi;

// What appears over the units and goes by itself.
public sealed partial class StageInterfaceController
{
    public void ShowDamagePopup(UnitController uc, int val)
    {
    }

    public void ShowCriticalPopup(UnitController uc, int val)
    {
    }

    public void ShowWeekPopup(UnitController uc, int val)
    {
    }

    public void ShowResistPopup(UnitController uc, int val)
    {
    }

    public void ShowGuardPopup(UnitController uc, int val)
    {
    }

    public void ShowTagAttackPopup(UnitController uc, int val)
    {
    }

    public void ShowReflectionPopup(UnitController uc, int val)
    {
    }

    public void ShowRecoveryPopup(UnitController uc, int value)
    {
    }

    public void ShowTotalDamagePopup(UnitController uc, int damage)
    {
    }

    public void ShowDoubleAttackPopup(UnitController uc)
    {
    }

    public void ShowCounterAttackPopup(UnitController uc)
    {
    }

    public void ShowStatePopup(UnitController uc, BuffFuntion func)
    {
    }

    public void ShowSkillPopup(string text, bool playerSide)
    {
    }

    public void ShowCutin(int id)
    {
    }

    public void ShowSkillCaption(int id)
    {
    }

    public void DoUnitFadeInOut(UnitFadeInOut ufio)
    {
    }
}
