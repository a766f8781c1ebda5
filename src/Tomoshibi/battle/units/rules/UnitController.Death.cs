namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>An attack is over: who has no hit points left dies now, unless a revival was asked for.</summary>
    /// <returns>False when the unit died by this call.</returns>
    public bool CommitDamage()
    {
        CheckResurrection();
        if (hp > 0 || state == State.Dead) return true;

        Log.Info($"State.Dead:{mstUnit.name}");
        state = State.Dead;
        DeletePassiveSkillOnDead();
        RemoveAllBuff();
        SumBuffEffect();
        if (!EnterSkillKnockdown) PlayKnockdown();
        PlayDeathEffects();
        return false;
    }

    /// <summary>Shows the damage of the current attack over its targets, when the timeline of a skill asks for it.</summary>
    public void ShowExtDamagePopup(EffectController.DamagePopupType _type)
    {
        if (m_CurrentAttack is not { attackData: { } data, attack.Count: > 0 } attack) return;

        for (var i = 0; i < attack.targets.Count; i++)
        {
            var damage = attack.damages[i];
            if (data.attackCount > 0)
            {
                damage /= data.attackCount;
                if (_type == EffectController.DamagePopupType.TotalDamage) damage *= data.attackCount;
            }

            attack.targets[i].unit.ShowDamagePopup(damage, attack.flags[i]);
        }
    }

    void PlayDeathEffects()
    {
        if (motionSet?.normal is not { } motions) return;

        if (motions.deadEffect.Length > 0) DeadEffectCoroutine = FireEffect(InOrder(motions.deadEffect), virtualPosition);
        if (motions.randomDeadEffect.Length == 0) return;

        var chosen = motions.randomDeadEffect[Runtime.Random.Next(motions.randomDeadEffect.Length)];
        FireEffect(InOrder(chosen.effect), virtualPosition);
    }

    static UnitMotionTemplate.AttackEffect[] InOrder(UnitMotionTemplate.AttackEffect[] effects) =>
        [.. effects.OrderBy(static effect => effect.frame)];
}
