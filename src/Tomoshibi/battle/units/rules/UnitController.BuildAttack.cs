/*
 * Prepares an attack in m_CurrentAttack without hurting anybody. Choose settles the row, the
 * attack data and whether the hit is critical; PickUpTarget then finds the main and secondary
 * targets; AddStage gathers the hits and buffs of up to three stages. Chances are drawn anew on
 * each call, so a second call can give another attack.
 */
namespace Tomoshibi;

public abstract partial class UnitController
{
    const int SkillLevels = 10;

    CurrentAttack? m_CurrentAttack;

    /// <summary>Puts together the attack that the unit is about to make: whom it hits, and with what. Damage comes later.</summary>
    public void BuildAttack(int level, AttackMode attackMode)
    {
        // Stored before anything is chosen: if there is no row or data, the unit is left with an
        // empty attack and not the previous one.
        var attack = m_CurrentAttack = new();
        (attack.mstUnitAttack, attack.attackData, attack.fCritical) = Choose(attackMode);
        if (attack.mstUnitAttack is not { } row || attack.attackData is not { } data) return;

        attack.targetCount = AtLevel(row.targetNumLv1, row.targetNumLv10, level);
        attack.subTargetCount = AtLevel(row.subTargetNumLv1, row.subTargetNumLv10, level);
        attack.targets = PickUpTarget(
            row.target, attack.targetCount, false, row.limitedTarget, row.targetExtent, row.targetExtentRange);
        // damages, damagess and flags run parallel to targets, so a target's index serves for them
        // all.
        foreach (var _ in attack.targets)
        {
            attack.damages.Add(0);
            attack.damagess.Add(new int[data.attackCount]);
            attack.flags.Add(HitFlags.None);
        }

        attack.subTargets = PickUpTarget(
            row.subTarget, attack.subTargetCount, false, row.limitedSubTarget, row.subTargetExtent, row.subTargetExtentRange);
        AddStage(data.attack1, data.buff1, data.subBuff1);
        // The third stage depends on the second: with 50 per cent each, it comes in 25 of 100
        // attacks.
        if (!RandomChk100(row.attackProbability2)) return;

        AddStage(data.attack2, data.buff2, data.subBuff2);
        if (RandomChk100(row.attackProbability3)) AddStage(data.attack3, data.buff3, data.subBuff3);

        void AddStage(List<AttackMaster> hits, List<MstBuff.Param> buffs, List<MstBuff.Param> subBuffs)
        {
            attack.attack.AddRange(hits);
            attack.buff.AddRange(buffs);
            attack.subBuff.AddRange(subBuffs);
        }
    }

    /// <summary>A draw with a chance in per cent.</summary>
    static bool RandomChk100(int val) => Runtime.Random.Next(100) < val;

    static int AtLevel(int lv1, int lv10, int level) => PlayerUtils.LerpByLevel(lv1, lv10, level, SkillLevels, levelClip: false);

    (MstUnitAttack.Param?, AttackData?, bool IsCritical) Choose(AttackMode attackMode)
    {
        return attackMode switch
        {
            AttackMode.Normal => WithCritical(mstUnitAttackNormalAttack, normalAttack, mstUnitAttackNormalCritical, normalCritical),
            AttackMode.Double => WithCritical(mstUnitAttackDoubleAttack, doubleAttack, mstUnitAttackDoubleCritical, doubleCritical),
            AttackMode.Counter =>
                WithCritical(mstUnitAttackCounterAttack, counterAttack, mstUnitAttackCounterCritical, counterCritical),
            AttackMode.Skill1 => (mstUnitAttackSkill1, skill1Attack, CriticalCheck(mstUnitAttackSkill1)),
            AttackMode.Skill2 => (mstUnitAttackSkill2, skill2Attack, CriticalCheck(mstUnitAttackSkill2)),
            _ => default,
        };

        // Some units have an attack of its own for critical hits.
        (MstUnitAttack.Param?, AttackData?, bool) WithCritical(
            MstUnitAttack.Param? row, AttackData? data, MstUnitAttack.Param? criticalRow, AttackData? criticalData)
        {
            // The ordinary row's chance decides. Without critical data the ordinary attack is
            // kept, but still counts as critical.
            var isCritical = CriticalCheck(row);
            return isCritical && criticalData is not null ? (criticalRow, criticalData, true) : (row, data, isCritical);
        }
    }

    /// <summary>
    /// Dexterity 1 adds nothing and 11 adds 20. A sum of 100 or more always succeeds, and 0 or less
    /// never does.
    /// </summary>
    bool CriticalCheck(MstUnitAttack.Param? mstUnitAttack) => RandomChk100(
        Math.Max(2 * dexterity - 2, 0) + mstJob.addCritical + entryUnit.add_critical_chance + accessoryAddCriticalAttackRate
        + UseNet(BuffKind.BuffAddCriticalAttackRate) + (mstUnitAttack?.critical ?? 0));
}
