using static Tomoshibi.BuffFuntion;

namespace Tomoshibi;

// How buffs wear off: by turns, by the hits that the bearer takes, or by being used.
public abstract partial class UnitController
{
    void BuffCountDownTurn()
    {
        foreach (var buff in m_CurrentBuff)
            if (buff.cycleType == CycleType.Turn) buff.cycle--;
        DropWornBuffs();
    }

    void BuffCountDownAttack(bool lastAttack)
    {
        foreach (var buff in m_CurrentBuff)
            if (buff.cycleType == CycleType.Severe || buff.cycleType == CycleType.Pack && lastAttack) buff.cycle--;
        DropWornBuffs();
    }

    /// <summary>An attack is over: takes a use off the buffs whose value it read, one for each value.</summary>
    void BuffCountDownBuffDamage()
    {
        foreach (var buff in m_CurrentBuff)
        {
            if (buff.cycleType != CycleType.Effects || !WearsByUse(buff.buffFuntion)) continue;

            foreach (var kind in BuffFeed.Of(buff.buffFuntion).Kinds)
                if (m_BuffCounts[(int)kind] > 0) buff.cycle--;
        }

        DropWornBuffs();
    }

    static bool WearsByUse(BuffFuntion function) => function
        is not (RegenHPRate or RegenHPImmediate or BaseCoolTimeA or BaseCoolTimeB or DebuffBaseCoolTimeA or DebuffBaseCoolTimeB
            or AdditionalFixedDamage);

    void DropWornBuffs()
    {
        if (!RemoveBuffs(static buff => buff.cycle < 1)) return;

        SumBuffEffect();
        if (state == State.Idle) UpdateIdleMotion(true);
    }
}
