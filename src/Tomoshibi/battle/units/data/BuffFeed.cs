/*
 * Translates a buff function into the value kinds it adds to, and into which of the buff's fields
 * supplies the amount. The mapping is worked out once, when the type is first used: Make runs for
 * each function number and the results are kept in a table, from which Of reads by number. Many
 * debuffs have no kinds written out; Twin takes those of the matching buff and shifts them by a
 * fixed distance in BuffKind. The numbering of both enums is therefore part of the logic.
 */
using static Tomoshibi.BuffFuntion;
using static Tomoshibi.BuffKind;

namespace Tomoshibi;

/// <summary>Which values a buff function feeds. Functions that act at once feed none.</summary>
/// <param name="Source">What a buff adds to each of them.</param>
public readonly record struct BuffFeed(BuffFeed.Amount Source, params BuffKind[] Kinds)
{
    /// <summary>
    /// Param1 and Param2 name the fields of BuffData. For an ailment param1 is the chance, so its
    /// strength has to come from param2. Flag marks kinds whose amount comes from neither.
    /// </summary>
    public enum Amount { Flag, Param1, Param2 }

    /// <summary>
    /// 102 with the present numbering (101 + 1). It is right only while BuffAdditionalFixedDamage
    /// is the highest kind.
    /// </summary>
    public const int KindCount = (int)BuffAdditionalFixedDamage + 1;

    /// <summary>From a kind to its debuff.</summary>
    public const int TwinOffset = DebuffAddAttackGainPhysical - BuffAddAttackGainPhysical;

    // From a function to its debuff.
    const int FunctionTwinOffset = DebuffOffensePower - OffensePower;

    /// <summary>
    /// The position in the table is the function's number, so DebuffRateCoolTimeB has to stay the
    /// highest one: Of throws an IndexOutOfRangeException for a function numbered after it. Numbers
    /// that Make does not know get an entry without kinds, which keeps the positions aligned.
    /// </summary>
    static readonly BuffFeed[] s_feeds = [.. Enumerable.Range(0, (int)DebuffRateCoolTimeB + 1).Select(number => Make((BuffFuntion)number))];

    /// <summary>
    /// Hands out the stored entry, whose Kinds array is shared: writing to it would change the
    /// mapping for every later caller. For a function that feeds nothing Kinds is empty, not null,
    /// so it can be looped over without a check.
    /// </summary>
    public static BuffFeed Of(BuffFuntion function) => s_feeds[(int)function];

    /// <summary>
    /// Debuffs in the range are turned back into their buff and go through Twin, which needs both
    /// groups to keep the same order in BuffFuntion. DebuffGrantSkillDamage names its buff directly
    /// and does not depend on that distance. The base cool time debuffs have kinds outside the twin
    /// block, so they are mapped by name. A name that occurs in both enums must be written with its
    /// enum, since both are imported statically.
    /// </summary>
    static BuffFeed Make(BuffFuntion function) => function switch
    {
        (>= DebuffOffensePower and <= DebuffImpactWeak) or DebuffRecoveryRate or BuffFuntion.DebuffReflectionDamage =>
            Twin(function - FunctionTwinOffset),
        DebuffGrantSkillDamage => Twin(GrantSkillDamage),
        OffensePower => Param1(BuffAddAttackGainPhysical, BuffAddAttackGainMagic),
        OffensePhysical => Param1(BuffAddAttackGainPhysical),
        OffenseMagic => Param1(BuffAddAttackGainMagic),
        RateCritical => Param1(BuffAddCriticalAttackRate),
        RateSmash => Param1(BuffAddSmashAttackRate),
        RateAddAttack => Param1(BuffAddDoubleAttackRate),
        RateCounter => Param1(BuffAddCounterRate),
        DefensePower => Param1(BuffAddDefenseGainPhysical, BuffAddDefenseGainMagic),
        DefensePhysical => Param1(BuffAddDefenseGainPhysical),
        DefenseMagic => Param1(BuffAddDefenseGainMagic),
        RateGuard => Param1(BuffAddGuardRate),
        Agility => Param1(BuffAddAgility),
        GrantAllDamage => Param1(BuffAddDamageGainPhysical, BuffAddDamageGainMagic),
        GrantPhysicalDamage => Param1(BuffAddDamageGainPhysical),
        GrantMagicDamage => Param1(BuffAddDamageGainMagic),
        GrantSkillDamage => Param1(BuffAddDamageGainSkill),
        AcceptAllDamage => Param1(BuffAddDamageRegistorPhysical, BuffAddDamageRegistorMagic),
        AcceptPhysicalDamage => Param1(BuffAddDamageRegistorPhysical),
        AcceptMagicDamage => Param1(BuffAddDamageRegistorMagic),
        ImpactCritical => Param1(BuffAddCriticalDamage),
        ImpactDouble => Param1(BuffAddSmashDamage),
        ImpactAddAttack => Param1(BuffAddDoubleDamage),
        ImpactCounterAttack => Param1(BuffAddCounterDamage),
        ImpactWeak => Param1(BuffAddWeakPointDamage),
        RecoveryRate => Param1(BuffAddRecoveryRate),
        ReflectionDamage => Param1(BuffReflectionDamage),
        AbsorptionDamage => Param1(BuffAbsorptionDamage),
        ImpairedGuard => Param1(BuffGuardPiercingFlag),
        Penetration => Param1(BuffShieldPenetratingFlag),
        ResistMultiAttack => Param1(BuffDamageRegistorMultiAttack),
        ResistWholeAttack => Param1(BuffDamageRegistorWholeAttack),
        BeTargeted => Flag(BuffProvocative),
        NotTargeted => Flag(BuffStealth),
        WithstandHp => Param1(BuffGuts),
        BoostPowerful => Param1(BuffBoostPowerful),
        BoostTricky => Param1(BuffBoostTricky),
        BoostSchemer => Param1(BuffBoostSchemer),
        BoostNegative => Param1(BuffBoostNegative),
        BoostPositive => Param1(BuffBoostPositive),
        BoostTen => Param1(BuffBoostTen),
        DisableAll => Param1(BuffAntiMagicShell, BuffAntiPhysicalShell),
        DisableMagic => Param1(BuffAntiMagicShell),
        DisablePhysical => Param1(BuffAntiPhysicalShell),
        DisableImpairedGuard => Param1(BuffAntiGuardPiercingFlag),
        DisablePenetration => Param1(BuffAntiShieldPenetratingFlag),
        DisableDisablePenetration => Param1(BuffAntiAntiShieldPenetratingFlag),
        DisableCondition => Param1(BuffAntiCondition),
        DisableBurn => Param1(BuffAntiBurn),
        DisableFreeze => Param1(BuffAntiFreeze),
        DisableElectric => Param1(BuffAntiElectric),
        DisableCapture => Param1(BuffAntiCapture),
        DisablePoison => Param1(BuffAntiPoison),
        DisableSilence => Param1(BuffAntiSilence),
        DisableBlind => Param1(BuffAntiBlind),
        DisableDizzy => Param1(BuffAntiDizzy),
        DisableSleep => Param1(BuffAntiSleep),
        DisablePetrifaction => Param1(BuffAntiPetrifaction),
        DisableStun => Param1(BuffAntiStun),
        DisableParalysis => Param1(BuffAntiParalysis),
        DisableDecay => Param1(BuffAntiDecay),
        DisableBleed => Param1(BuffAntiBleed),
        DisableCharm => Param1(BuffAntiCharm),
        DisableDebuffCoolTime => Param1(BuffAntiDebuffCoolTime),
        AddBurn => Param2(DebuffBurn),
        AddFreeze => Flag(DebuffFreeze),
        AddElectric => Flag(DebuffElectric),
        AddCapture => Param2(DebuffCapture),
        AddPoison => Param2(DebuffPoison),
        AddSilence => Flag(DebuffSilence),
        AddBlind => Param2(DebuffBlind),
        AddDizzy => Param2(DebuffDizzy),
        AddSleep => Flag(DebuffSleep),
        AddPetrifaction => Flag(DebuffPetrifaction),
        AddStun => Flag(DebuffStun),
        AddParalysis => Flag(DebuffParalysis),
        AddDecay => Param2(DebuffDecay),
        AddBleed => Param2(DebuffBleed),
        AddCharm => Flag(DebuffCharm),
        RegenHPRate => Param1(BuffRegenHPRate),
        RegenHPImmediate => Param1(BuffRegenHPImmediate),
        BaseCoolTimeA => Param1(BuffBaseCoolTimeA),
        BaseCoolTimeB => Param1(BuffBaseCoolTimeB),
        BuffFuntion.DebuffBaseCoolTimeA => Param1(BuffKind.DebuffBaseCoolTimeA),
        BuffFuntion.DebuffBaseCoolTimeB => Param1(BuffKind.DebuffBaseCoolTimeB),
        AdditionalFixedDamage => Param1(BuffAdditionalFixedDamage),
        _ => Flag(),
    };

    static BuffFeed Param1(params BuffKind[] kinds) => new(Amount.Param1, kinds);

    static BuffFeed Param2(params BuffKind[] kinds) => new(Amount.Param2, kinds);

    static BuffFeed Flag(params BuffKind[] kinds) => new(Amount.Flag, kinds);

    /// <summary>
    /// For DebuffOffensePower, Make passes OffensePower, whose kinds 0 and 1 become 22 and 23, the
    /// physical and magic attack debuffs. The buff's kinds must lie in 0 to 21:
    /// BuffAbsorptionDamage (44) would land on 66, BuffAntiElectric, without an error. The amount
    /// is Param1 whatever Source the buff has.
    /// </summary>
    static BuffFeed Twin(BuffFuntion function) => Param1(Array.ConvertAll(Make(function).Kinds, kind => kind + TwinOffset));
}
