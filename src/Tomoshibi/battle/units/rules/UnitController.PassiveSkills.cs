namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>Something happened that passive skills may wait for.</summary>
    /// <returns>Whether a skill was cast on somebody who can be seen on the field.</returns>
    public bool TriggerPassiveSkill(PassiveSkillTrigger trigger)
    {
        foreach (var passive in passiveSkills)
        {
            if (passive.skill is not { deleteOnNoMatch: true } skill || skill.deleteTrigger != trigger) continue;
            if (CheckPassiveSkill(skill.condition, skill.conditionParam)) continue;

            passive.cast = false;
            TakeBack(passive);
        }

        foreach (var passive in passiveSkills)
        {
            if (!passive.alive || passive.skill is not { } skill || skill.resetTrigger != trigger) continue;
            if (CheckPassiveSkill(skill.resetCondition, skill.resetConditionParam)) passive.alive = false;
        }

        var isSeen = false;
        foreach (var passive in passiveSkills)
        {
            if (passive.alive || passive.skill is not { } skill || skill.trigger != trigger) continue;
            if (CheckPassiveSkill(skill.condition, skill.conditionParam)) isSeen |= Cast(passive, skill);
        }

        return isSeen;
    }

    /// <summary>The wave goes on after a defeat: all passive skills start anew.</summary>
    public void ResetPassiveSkills()
    {
        foreach (var passive in passiveSkills)
        {
            TakeBack(passive);
            (passive.alive, passive.cast) = (false, false);
        }
    }

    /// <summary>Gives a unit that joins the buffs of this unit's passive skills.</summary>
    public void RecastPassiveSkills(UnitController uc)
    {
        foreach (var passive in passiveSkills)
        {
            if (passive is not { skill: { } skill, buff: { } buff }) continue;
            if (!passive.cast && skill.target != AttackTarget.AllFriends || !uc.HasTag(skill.limitedTarget)) continue;

            FireBuff(uc, 1, buff, passive);
            uc.CheckResurrection();
        }
    }

    /// <summary>Brings a fallen unit back if that was asked for.</summary>
    public void CheckResurrection()
    {
        if (!bRequestResurrection) return;

        bRequestResurrection = false;
        if (AtCeaseFire || hp > 0) return;

        hp = m_RequestResurrectionHP;
        if (hp > 0) ComeBack();
    }

    void ComeBack()
    {
        state = State.Idle;
        // The unit runs in from the edge of the field, so it must not get up from a knockdown as well.
        DeadRetire = EnterSkillKnockdown = false;
        AttackQing();
        StopRoutine(DeadEffectCoroutine);
        StopRoutine(FadeingEffectCoroutine);
        (DeadEffectCoroutine, FadeingEffectCoroutine) = (null, null);
        if (entryUnit.isSupporter) return;

        VisibleOverride(1);
        FadeingEffectCoroutine = StartRoutine(_EntryUnit());
    }

    bool Cast(PassiveSkillData passive, MstPassiveSkill.Param skill)
    {
        (passive.alive, passive.cast) = (true, true);
        var isSeen = false;
        foreach (var target in PickUpTarget(skill.target, skill.targetNum, true, skill.limitedTarget, AttackTargetExtent.None, 0))
        {
            var unit = target.unit;
            isSeen |= unit is { isDead: false, entryUnit: { isSupporter: false, isSupportUnit: false } } && unit.UnitVisible();
            if (passive.buff is not null) FireBuff(unit, 1, passive.buff, passive);
            unit.CheckResurrection();
        }

        return isSeen;
    }

    void DeletePassiveSkillOnDead()
    {
        foreach (var passive in passiveSkills)
            if (passive.skill is { deleteOnDead: true }) TakeBack(passive);
    }

    /// <summary>Ends a skill's buffs, on whomever they lie.</summary>
    static void TakeBack(PassiveSkillData passive)
    {
        while (!passive.list.isIsolated)
        {
            var node = passive.list.next;
            var owner = node.value!.owner;
            // A buff that was merged into another one lies on nobody.
            if (owner is null || !owner.RemoveBuff(node.value)) node.Unlink();
            owner?.SumBuffEffect();
        }
    }
}
