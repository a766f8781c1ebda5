namespace Tomoshibi;

public abstract partial class UnitController
{
    // State popups that wait their turn, so that they don't cover each other.
    readonly List<BuffFuntion> m_BuffPopupStack = [];
    float m_BuffPopupStackInterval;

    /// <summary>A wave begins, or goes on after a defeat.</summary>
    public void InitWave()
    {
        RollTurnAgility();
        vitality = agility;
        unitScoreBoard.TurnNo = 0;
    }

    /// <summary>A step of the battle: the gauge grows.</summary>
    public void TickWave() => vitality += agility;

    /// <summary>The unit has acted, and queues up again.</summary>
    public void AttackQing()
    {
        RollTurnAgility();
        vitality = 0;
    }

    public void EnterWave() => waveState = WaveState.InBattle;

    public void LeaveWave()
    {
        if (RemoveBuffs(static buff => buff.deleteOnLeaveWave)) SumBuffEffect();
    }

    public void StartDirectAttack()
    {
        isCounterAttack = false;
        m_LastDamageTarget = null;
        StartCounterAttack();
    }

    public void StartCounterAttack()
    {
        unitScoreBoard.KillCount = 0;
        unitScoreBoard.RecvAttackDamage = 0;
    }

    protected override void OnFrame()
    {
        if (Battlefield.instance?.GetGameTimerActive() ?? false)
        {
            skill1CoolDown -= CooldownLock.skillADeltaTime;
            skill2CoolDown -= CooldownLock.deltaTime;
        }

        ShowNextStatePopup();
        base.OnFrame();
    }

    void ShowNextStatePopup()
    {
        m_BuffPopupStackInterval -= GameTime.unscaledDeltaTime;
        if (m_BuffPopupStackInterval > 0) return;

        m_BuffPopupStackInterval = 0;
        if (m_BuffPopupStack.Count == 0) return;

        StageInterfaceController.instance?.ShowStatePopup(this, m_BuffPopupStack[0]);
        m_BuffPopupStack.RemoveAt(0);
        m_BuffPopupStackInterval = GetUnitParam().buffPopupInterval;
    }

    void RollTurnAgility() => turnAgility = Runtime.Random.Next(mstUnit.minInitAgility, mstUnit.maxInitAgility + 1);
}
