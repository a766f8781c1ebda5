/*
 * Works out what one damage part does to this unit, the target. CalcDamage lets power meet the
 * defence, then applies the random spread, resistance, element, crowd and tags, adds the fixed
 * amounts, and lets guard and shield act last. The helpers report what happened through HitFlags.
 * Reading a buff with Use also marks it as used, so the order of the draws and their short
 * circuits decide which buffs wear off.
 */
namespace Tomoshibi;

// The target's share of the damage formula.
public abstract partial class UnitController
{
    /// <summary>
    /// The defence that halves power: 1000 against 800 leaves 1000 * 800 / 1600 = 500.
    /// </summary>
    const int DefenceScale = 800;

    /// <summary>What a damage part brings along. Power meets the defence; the rest does not.</summary>
    /// <param name="coeff">What the row gives at the attack's level.</param>
    /// <param name="attackRate">Per cent of the target's maximum hit points.</param>
    readonly record struct AttackPower(int coeff, int attackPow, int attackFix, int attackRate, int attackAdditionalFix);

    /// <summary>The damage that the target's defence leaves, and how it came about.</summary>
    /// <param name="random">Per cent.</param>
    readonly record struct MetDamage(int damage, int defence, int random, HitFlags flags);

    /// <summary>
    /// A broken guard carries both flags and so doesn't count as guarding.
    /// </summary>
    static bool IsGuarded(HitFlags flags) => (flags & (HitFlags.Guard | HitFlags.GuardBreak)) == HitFlags.Guard;

    static bool IsShielded(HitFlags flags) => (flags & (HitFlags.Shield | HitFlags.ShieldBreak)) == HitFlags.Shield;

    /// <param name="pickupCount">How many targets the attack asked for.</param>
    MetDamage CalcDamage(AttackMaster part, UnitController attacker, int pickupCount, AttackPower power)
    {
        var row = part.mstAttack;
        var flags = GuardAgainst(row, attacker);
        var defence = row.armorPiercingFlag != 0 ? 0 : DefenceAgainst(row.attributeType);
        // The upper bound is exclusive, so this gives 90 to 100.
        var random = Runtime.Random.Next(90, 101);

        // Debuffs can take the defence far below nothing.
        var met = (long)power.attackPow * DefenceScale / Math.Max(defence + DefenceScale, 1);
        // If 500 got past the defence, a draw of 90 leaves 450 and a resistance of 20 then leaves
        // 360.
        var damage = (float)met * random / 100 * (100 - ResistanceTo(row.attributeType)) / 100;
        damage = WithElement(damage, attacker, ref flags);
        damage = WithCrowd(damage, pickupCount);
        damage = WithTags(damage, part, attacker, ref flags);
        // Added this late, these amounts escape defence, resistance, element, crowd and tags, but
        // not guard or shield. A rate of 5 against 2000 maximum hit points adds 100.
        damage += power.attackFix + power.attackAdditionalFix + (long)power.attackRate * maxHP / 100f;
        if (IsGuarded(flags)) damage *= 0.5f;

        flags |= ShieldAgainst(row, attacker);
        // An unbroken shield stops everything, fixed amounts included. Otherwise the result is
        // rounded down and kept from falling below zero, where it would heal.
        return new(IsShielded(flags) ? 0 : Math.Max(0, (int)MathF.Floor(damage)), defence, random, flags);
    }

    /// <summary>
    /// An attack of neither attribute meets the higher defence: 300 and 500 give 500.
    /// </summary>
    int DefenceAgainst(AttributeType attribute) => attribute switch
    {
        AttributeType.Magic => defenseMagic,
        AttributeType.Physical => defensePhysical,
        _ => Math.Max(defensePhysical, defenseMagic),
    };

    /// <summary>
    /// Per cent that CalcDamage takes off; a negative value adds damage instead.
    /// </summary>
    int ResistanceTo(AttributeType attribute) => attribute switch
    {
        AttributeType.Physical => UseNet(BuffKind.BuffAddDamageRegistorPhysical),
        AttributeType.Magic => UseNet(BuffKind.BuffAddDamageRegistorMagic),
        _ => UseLargerNet(BuffKind.BuffAddDamageRegistorPhysical, BuffKind.BuffAddDamageRegistorMagic),
    };

    HitFlags GuardAgainst(MstAttack.Param row, UnitController attacker)
    {
        var chance = Math.Max(2 * fortitude - 2, 0) + mstJob.addResistance + entryUnit.add_resistance + accessoryAddGuardRate;
        if (!RandomChk100(chance + UseNet(BuffKind.BuffAddGuardRate))) return HitFlags.None;

        // A row that pierces by itself doesn't touch the attacker's buff, and the target's counter
        // is read only once the guard is pierced.
        var isPierced = row.guardPiercingFlag != 0 || RandomChk100(attacker.Use(BuffKind.BuffGuardPiercingFlag));
        return isPierced && !RandomChk100(Use(BuffKind.BuffAntiGuardPiercingFlag)) ? HitFlags.Guard | HitFlags.GuardBreak : HitFlags.Guard;
    }

    HitFlags ShieldAgainst(MstAttack.Param row, UnitController attacker)
    {
        // Without an attribute either shell will do; the physical one is tried only if the magic
        // one fails.
        var isShielded = row.attributeType switch
        {
            AttributeType.Physical => RandomChk100(Use(BuffKind.BuffAntiPhysicalShell)),
            AttributeType.Magic => RandomChk100(Use(BuffKind.BuffAntiMagicShell)),
            AttributeType.None => RandomChk100(Use(BuffKind.BuffAntiMagicShell)) || RandomChk100(Use(BuffKind.BuffAntiPhysicalShell)),
            _ => false,
        };
        if (!isShielded) return HitFlags.None;

        var isPenetrated = row.shieldPenetratingFlag != 0 || RandomChk100(attacker.Use(BuffKind.BuffShieldPenetratingFlag));
        // The target's counter can save a penetrated shield, but the attacker's answer to that
        // counter breaks it after all.
        var isBroken = isPenetrated && (!RandomChk100(Use(BuffKind.BuffAntiShieldPenetratingFlag))
            || RandomChk100(attacker.Use(BuffKind.BuffAntiAntiShieldPenetratingFlag)));
        return isBroken ? HitFlags.Shield | HitFlags.ShieldBreak : HitFlags.Shield;
    }

    /// <summary>More against those whose tags the part, or the attacker's job, is made for.</summary>
    float WithTags(float damage, AttackMaster part, UnitController attacker, ref HitFlags flags)
    {
        var bonus = 0;
        foreach (var tag in part.tags)
            if (Array.Exists(unitTags, mine => mine.tagId == tag.tagId)) bonus += tag.param1;

        var isWeakPoint = IsWeakPoint(part.mstAttack.weakPoint) || IsWeakPoint(attacker.mstJob.weakPoint);
        // The gain enlarges the bonuses, not the whole damage: 50 turns a weak point's 130 per
        // cent into 145, and a tag bonus of 20 into 30. Where both apply they multiply.
        var gain = attacker.UseNet(BuffKind.BuffAddWeakPointDamage);
        if (isWeakPoint || bonus > 0) flags |= HitFlags.TagAttack;
        if (isWeakPoint) damage = (130 + gain * 30 / 100f) * damage / 100;
        return bonus == 0 ? damage : (100 + bonus + (long)gain * bonus / 100f) / 100 * damage;

        bool IsWeakPoint(UnitTag tag) => tag != UnitTag.None && HasTag(tag);
    }

    float WithElement(float damage, UnitController attacker, ref HitFlags flags)
    {
        var (theirs, mine) = (attacker.mstUnit.battleType, mstUnit.battleType);
        if (Beats(theirs, mine))
        {
            flags |= HitFlags.Weak;
            // The offset needs the boosts in BuffKind to follow the order of UnitElementType. A
            // boost of 20 raises 150 per cent to 160.
            return (150 + attacker.Use(BuffKind.BuffBoostPowerful + (theirs - UnitElementType.Powerful)) * 50 / 100f) * damage / 100;
        }

        // Ten resists all elements but None and itself, and has no place in Beats, so it is never
        // weak.
        var isAgainstTen = mine == UnitElementType.Ten && theirs is not (UnitElementType.None or UnitElementType.Ten);
        if (!isAgainstTen && !Beats(mine, theirs)) return damage;

        flags |= HitFlags.Resist;
        return damage * 0.67f;
    }

    /// <summary>
    /// Negative and Positive beat each other; WithElement asks for the attacker's advantage first,
    /// so both ways count as Weak.
    /// </summary>
    static bool Beats(UnitElementType attacker, UnitElementType target) => (attacker, target)
        is (UnitElementType.Powerful, UnitElementType.Tricky)
        or (UnitElementType.Tricky, UnitElementType.Schemer)
        or (UnitElementType.Schemer, UnitElementType.Powerful)
        or (UnitElementType.Negative, UnitElementType.Positive)
        or (UnitElementType.Positive, UnitElementType.Negative);

    /// <summary>Takes off what the unit resists of attacks on several targets, and on all five.</summary>
    float WithCrowd(float damage, int pickupCount)
    {
        // The number asked for counts, even if fewer targets were found. At five both reductions
        // apply in turn: 20 and 10 leave 72 per cent.
        if (pickupCount > 1) damage *= (100 - Use(BuffKind.BuffDamageRegistorMultiAttack)) / 100f;
        if (pickupCount == 5) damage *= (100 - Use(BuffKind.BuffDamageRegistorWholeAttack)) / 100f;
        return damage;
    }
}
