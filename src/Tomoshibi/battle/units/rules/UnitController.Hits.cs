/*
 * Carries one hit from the attacker to its target and back. FireSkill runs on the attacker, reads
 * the damage from m_CurrentAttack and calls AttackDamage on the target's unit. That shows the
 * popups and defence effects, lowers the hit points through Damage and returns the part that is
 * reflected, which FireSkill then takes from the attacker's own hit points. Along the way both
 * sides shorten the cooldown of their first skill by the rates of the battlefield. The state of a
 * unit at 0 hit points stays as it is here; CommitDamage has to follow.
 */
namespace Tomoshibi;

// What happens when a hit lands. Its damage was decided before.
public abstract partial class UnitController
{
    static bool AtCeaseFire => Battlefield.instance?.AtCeaseFire() ?? false;

    /// <summary>Lets a hit of the current attack land on one of its targets.</summary>
    /// <returns>Its damage.</returns>
    public int FireSkill(int targetIndex, int frameIdx, int lastFrameIdx, bool skillKnockdown)
    {
        // Targets may have fewer hits than the attack has frames, so a frame past the end of a
        // target's own list does nothing and counts as 0 damage.
        if (m_CurrentAttack is not { attackData: { } data } attack || frameIdx >= attack.damagess[targetIndex].Length) return 0;

        var damage = attack.damagess[targetIndex][frameIdx];
        var isLast = frameIdx == lastFrameIdx;
        var noattack = attack.attack.Count == 0;
        var noPopup = noattack || data.disableDamagePopup || data.disableDamagePopupAtZeroDamage && damage == 0;
        var reflected = attack.targets[targetIndex].unit
            .AttackDamage(damage, this, noattack, attack.flags[targetIndex], isLast, noPopup, skillKnockdown);

        // Absorption is a share of the hit's full damage, even where the target had fewer hit
        // points left to lose.
        if (!AtCeaseFire) Recovery(PerCent(damage, Use(BuffKind.BuffAbsorptionDamage)));
        if (reflected > 0)
        {
            StageInterfaceController.instance?.ShowReflectionPopup(this, reflected);
            StageInterfaceController.instance?.ShowDamagePopup(this, reflected);
            // Reflected damage goes through Damage and not AttackDamage, so it can't be reflected
            // again, and with noFlinch the attacker's motion isn't broken off.
            Damage(reflected, noFlinch: true, skillKnockdown: false);
        }

        if (Battlefield.instance is not { } battlefield) return damage;

        ShortenSkill1(battlefield.cooldownAttackPerHit);
        if (isLast) ShortenSkill1(battlefield.cooldownAttackPerTarget);
        // Three rates add up here. An attack that lands 2 hits on each of 3 targets applies the
        // first 6 times, the second 3 times, and this one once, with the last hit on target 0.
        if (isLast && targetIndex == 0) ShortenSkill1(battlefield.cooldownAttackPerAttack);
        return damage;
    }

    /// <summary>Takes hit points, down to 0. The unit dies only when the damage is committed.</summary>
    public void Damage(int damage, bool noFlinch, bool skillKnockdown)
    {
        // A unit already at 0 is left alone, so later hits of the same attack can't roll BuffGuts
        // again and lift it back to 1.
        if (!AtCeaseFire && hp > 0)
        {
            hp = Math.Max(hp - damage, 0);
            if (hp == 0 && RandomChk100(Use(BuffKind.BuffGuts))) hp = 1;
        }

        if (noFlinch) return;

        ShineFromBlow();
        if (skillKnockdown) PlaySkillKnockdown();
        else PlayFlinch();
    }

    /// <returns>What falls back on the attacker.</returns>
    int AttackDamage(
        int damage, UnitController damageSource, bool noattack, HitFlags flags, bool lastAttack, bool noPopup, bool skillKnockdown)
    {
        m_LastDamageTarget = damageSource;
        if (!noPopup) ShowHitPopups(damage, flags);
        ShowDefenceEffects(flags);

        if (!noattack)
        {
            // A blow ends sleep. The buff totals are summed again before Damage reads them.
            if (RemoveBuffs(static buff => buff.buffFuntion == BuffFuntion.AddSleep)) SumBuffEffect();
            GameController.instance?.HitSlow();
            Damage(damage, noFlinch: false, skillKnockdown);
            // Counts the full damage, even beyond the hit points that were left. The passive
            // condition RecvAttackDamageGreaterOrEqual compares with this sum.
            unitScoreBoard.RecvAttackDamage += damage;
            if (Battlefield.instance is { } battlefield)
            {
                ShortenSkill1(battlefield.cooldownDamagePerHit);
                if (lastAttack) ShortenSkill1(battlefield.cooldownDamagePerAttack);
            }
        }

        BuffCountDownAttack(lastAttack);
        // A negative net rate would give a negative result, so the reflection is held at 0 or
        // more.
        return Math.Max(0, PerCent(damage, UseNet(BuffKind.BuffReflectionDamage)));
    }

    void ShowHitPopups(int damage, HitFlags flags)
    {
        if (StageInterfaceController.instance is not { } overlay) return;

        if (IsGuarded(flags)) overlay.ShowGuardPopup(this, damage);
        if (flags.HasFlag(HitFlags.TagAttack)) overlay.ShowTagAttackPopup(this, damage);
        ShowDamagePopup(damage, flags);
    }

    /// <summary>The number over the unit, in the look of what made it large or small.</summary>
    void ShowDamagePopup(int damage, HitFlags flags)
    {
        if (StageInterfaceController.instance is not { } overlay) return;

        if (flags.HasFlag(HitFlags.Critical)) overlay.ShowCriticalPopup(this, damage);
        else if (flags.HasFlag(HitFlags.Weak)) overlay.ShowWeekPopup(this, damage);
        else if (flags.HasFlag(HitFlags.Resist)) overlay.ShowResistPopup(this, damage);
        else overlay.ShowDamagePopup(this, damage);
    }

    void ShowDefenceEffects(HitFlags flags)
    {
        if (motionSet?.normal is not { } motions) return;

        // A broken guard takes the place of the plain guard effect. The shield is looked at
        // separately, so one hit can show both a guard and a shield effect.
        if (flags.HasFlag(HitFlags.GuardBreak))
        {
            if (motions.guardBreakEffect.Alive()) Util.RootEffectInstantiate(motions.guardBreakEffect, Node, !entryUnit.isPlayerSide);
            ShowDefenceEffect(motions.guardBreakEffect, motions.guardPosTagId);
        }
        else if (flags.HasFlag(HitFlags.Guard)) ShowDefenceEffect(motions.guardEffect, motions.guardPosTagId);

        if (!flags.HasFlag(HitFlags.Shield)) return;

        var isBroken = flags.HasFlag(HitFlags.ShieldBreak);
        ShowDefenceEffect(isBroken ? motions.shieldBreakEffect : motions.shieldEffect, motions.shieldPosTagId);
    }

    void ShowDefenceEffect(Node? effect, int tagId)
    {
        // A tag id below 1 marks an effect on the ground; negative ids are passed on as 0.
        if (effect.Alive()) CreateRemoraEffect(effect, Math.Max(tagId, 0), fGroundEffect: tagId < 1);
    }

    /// <summary>Fighting brings the first skill nearer.</summary>
    void ShortenSkill1(float percent)
    {
        // The percentage is of the full cooldown, not of what remains: with a base of 20, 5 per
        // cent takes off 1 each time. Nothing stops the value at 0, so it can go negative.
        if (percent > 0) skill1CoolDown -= baseSkill1CoolDown * percent / 100;
    }

    /// <summary>
    /// Multiplies as long, since 30,000,000 times 100 already exceeds an int. The division drops
    /// the fraction: 5 per cent of 19 is 0.
    /// </summary>
    static int PerCent(int value, int percent) => (int)((long)value * percent / 100);
}
