/*
 * Works out the damage of an attack before it is shown, from the attacker's bonuses, buffs and
 * random rolls. BuildSkillDamage walks the targets already chosen and builds one multiplier for
 * each; SumParts puts the parts of the attack through the target's CalcDamage with it, and
 * SplitIntoHits spreads the sum over the hits. The results go into m_CurrentAttack, in damages,
 * flags and damagess, which share the index of targets and must already have room. Buffs are read
 * through Use and its relatives, so a second call would count uses and roll again.
 */
namespace Tomoshibi;

// The attacker's share of the damage formula.
public abstract partial class UnitController
{
    /// <summary>
    /// Decides all damage of the current attack, hit by hit and before anything is seen; the motions only deliver it. The first
    /// target may decide to counter.
    /// </summary>
    /// <returns>The damage of all targets together.</returns>
    public int BuildSkillDamage(AttackMode attackMode, int level)
    {
        if (m_CurrentAttack is not { } attack) return 0;

        var total = 0;
        for (var i = 0; i < attack.targets.Count; i++)
        {
            var target = attack.targets[i].unit;
            // The first target takes the critical already stored in the attack; the others roll
            // here, so one blow can be critical for some targets only.
            var isCritical = i == 0 ? attack.fCritical : CriticalCheck(attack.mstUnitAttack);
            var rate = ModeRate(attackMode) * (100 + entryUnit.add_damage) / 100;
            if (isCritical) rate *= CriticalRate();
            // A counter can't be countered, which keeps two units from striking back at each other
            // without end.
            if (i == 0 && attackMode != AttackMode.Counter) target.RollCounter(this);
            // Bonuses multiply: a rate of 1.5 with 20 extra damage and a gain of 50 gives 1.5 *
            // 1.2 * 0.5 = 0.9.
            rate = rate * (100 + accessoryAddExtraDamage) / 100 * attack.targets[i].gain / 100;
            if (RandomChk100(accessoryAddSmashAttackRate + UseNet(BuffKind.BuffAddSmashAttackRate))) rate *= SmashRate();

            var damage = SumParts(attack, target, attackMode, level, rate, out var flags);
            attack.damages[i] = damage;
            // Nothing here lowers hp, so this compares with the hp from before the blow.
            if (i == 0) attack.isFinishing = damage >= target.hp;
            attack.flags[i] = isCritical ? flags | HitFlags.Critical : flags;
            SplitIntoHits(damage, attack.damagess[i]);
            total += damage;
        }

        return total;
    }

    /// <summary>
    /// Only the arm of the given mode runs, so only its buff counts as used. A net skill buff of 20
    /// gives 120 / 100f = 1.2.
    /// </summary>
    float ModeRate(AttackMode attackMode) => attackMode switch
    {
        AttackMode.Counter => 100 + UseNet(BuffKind.BuffAddCounterDamage),
        AttackMode.Double => 100 + UseNet(BuffKind.BuffAddDoubleDamage),
        AttackMode.Skill1 or AttackMode.Skill2 => 100 + UseNet(BuffKind.BuffAddDamageGainSkill),
        _ => 100,
    } / 100f;

    // One and a half times, and more with bonuses.
    float CriticalRate() => (150 + (accessoryAddCriticalDamage + UseNet(BuffKind.BuffAddCriticalDamage)) * 50 / 100f) / 100
        * (100 + entryUnit.add_critical_damage) / 100;

    /// <summary>
    /// A bonus counts by three tenths: 50 gives 130 + 15, a factor of 1.45.
    /// </summary>
    float SmashRate() => (130 + (accessoryAddSmashDamage + UseNet(BuffKind.BuffAddSmashDamage)) * 30 / 100f) / 100;

    /// <summary>This unit is attacked first, and may strike back afterwards.</summary>
    void RollCounter(UnitController attacker)
    {
        if (attacker.entryUnit.isPlayerSide == entryUnit.isPlayerSide) return;
        // A failed roll leaves the flag as it was; this only raises it.
        if (RandomChk100(baseCounterRate + UseNet(BuffKind.BuffAddCounterRate)) && counterAttack is not null) isCounterAttack = true;
    }

    int SumParts(CurrentAttack attack, UnitController target, AttackMode attackMode, int level, float rate, out HitFlags flags)
    {
        flags = HitFlags.None;
        if (attack.attack.Count == 0) DebugAttack(attackMode, target, "no attack");

        var sum = 0;
        foreach (var part in attack.attack)
        {
            var power = PowerOf(part.mstAttack, level, attack.attack.Count);
            var met = target.CalcDamage(part, this, attack.targetCount, power);
            // Rolled for each part, so an attack can land one part and miss with another. Blind 20
            // and dizzy 10 leave a chance of 70.
            var isHit = RandomChk100(100 - Use(BuffKind.DebuffBlind) - Use(BuffKind.DebuffDizzy));
            // A miss uses up no buff that would have strengthened the blow.
            var gain = isHit ? DamageGain(part.mstAttack.attributeType) - Use(BuffKind.DebuffDecay) : 0;
            // Rate 1.5, damage 200 and gain 120 give 360. The lower bound keeps a decay above the
            // gain from taking damage away from the other parts.
            var damage = Math.Max((int)MathF.Floor(rate * met.damage * gain / 100), 0);
            sum += damage;
            flags |= met.flags;
            if (GameController.instance is not null) DebugAttack(attackMode, target, DebugText(damage, rate, power, met), isHit);
        }

        return sum;
    }

    AttackPower PowerOf(MstAttack.Param row, int level, int parts)
    {
        var coeff = AtLevel(row.powerCoeffLv1, row.powerCoeffLv10, level);
        // The fixed bonus is shared among the parts in whole numbers: 100 over 3 parts adds 33 to
        // each. The count is at least 1, as SumParts calls this from its loop over the parts.
        var additionalFix = Use(BuffKind.BuffAdditionalFixedDamage) / parts;
        // The getters of attackPhysical and attackMagic count a use of their buffs, so each is
        // read only in the arm that needs it.
        return row.powerSource switch
        {
            AttackPowerSource.PhysicalDamage => new(coeff, Share(attackPhysical), 0, 0, additionalFix),
            AttackPowerSource.MagicDamage => new(coeff, Share(attackMagic), 0, 0, additionalFix),
            AttackPowerSource.RateDamage => new(coeff, 0, 0, coeff, additionalFix),
            AttackPowerSource.FixedDamage => new(coeff, 0, coeff, 0, additionalFix),
            _ => new(coeff, 0, 0, 0, additionalFix),
        };

        int Share(int value) => (int)Math.Floor((long)value * coeff / 100.0);
    }

    /// <summary>
    /// Other attributes take the larger buff less the larger debuff: buffs 20 and 30 with debuffs
    /// 10 and 5 give 100 + 30 - 10 = 120.
    /// </summary>
    int DamageGain(AttributeType attribute) => 100 + attribute switch
    {
        AttributeType.Physical => UseNet(BuffKind.BuffAddDamageGainPhysical),
        AttributeType.Magic => UseNet(BuffKind.BuffAddDamageGainMagic),
        _ => UseLargerNet(BuffKind.BuffAddDamageGainPhysical, BuffKind.BuffAddDamageGainMagic),
    };

    /// <summary>Every hit but the last is within a tenth of an even share; the last takes the rest.</summary>
    static void SplitIntoHits(int damage, int[] hits)
    {
        var rest = damage;
        for (var i = 0; i < hits.Length - 1; i++)
        {
            // 100 damage in 3 hits with draws of -10 and 5 gives 30 and 35, and 35 is left for the
            // last. With many hits, high draws could add up to more than the damage; the cap at
            // the rest keeps the last hit from going below 0.
            hits[i] = Math.Min(rest, (int)((long)damage * (100 + Runtime.Random.Next(-10, 10)) / (hits.Length * 100)));
            rest -= hits[i];
        }

        if (hits.Length > 0) hits[^1] = rest;
    }

    /// <summary>
    /// Works from its arguments alone, so logging counts no use of a buff.
    /// </summary>
    static string DebugText(int damage, float rate, AttackPower power, MetDamage met) =>
        $"{damage} ({MathF.Round(rate * 100)}%) atk {power.attackPow} ({power.coeff}%) def {met.defence} rnd {met.random}"
        + (met.flags.HasFlag(HitFlags.Weak) ? "W" : "") + (IsGuarded(met.flags) ? "G" : "");

    void DebugAttack(AttackMode attackMode, UnitController target, string text, bool isHit = true)
    {
        if (GameController.instance is not { } controller) return;

        var label = attackMode switch
        {
            AttackMode.Double => "DBL",
            AttackMode.Counter => "CNT",
            AttackMode.Skill1 => "SK1",
            AttackMode.Skill2 => "SK2",
            _ => "ATK",
        };
        controller.DebugOut($"{label}{(isHit ? "" : " MISS")}{DebugName} -> [{target.mstUnit.name}] {text}");
    }

    /// <summary>How the developers' log calls the unit.</summary>
    string DebugName => $" {(entryUnit.isPlayerSide ? 'P' : 'E')} : [{mstUnit.name}/{mstWeapon.weaponType}]";
}
