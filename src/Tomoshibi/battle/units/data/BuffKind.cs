/*
 * Numbers the values that buffs feed. BuffFeed relies on two things here: the distance between a
 * buff and its debuff twin, and which member comes last. The number at the start of each row pins
 * that row: a member inserted into it would push the row's last one onto the number of the next
 * row's first, which C# accepts silently.
 */
namespace Tomoshibi;

/// <summary>
/// What buffs change on a unit, each kind with a summed value and a count of its uses. The first 22 have a debuff twin, 22
/// places further on.
/// </summary>
public enum BuffKind
{
    BuffAddAttackGainPhysical = 0, BuffAddAttackGainMagic, BuffAddDefenseGainPhysical, BuffAddDefenseGainMagic,
    BuffAddDamageGainPhysical = 4, BuffAddDamageGainMagic, BuffAddDamageGainSkill, BuffAddDamageRegistorPhysical,
    BuffAddDamageRegistorMagic = 8, BuffAddCriticalAttackRate, BuffAddDoubleAttackRate, BuffAddSmashAttackRate,
    BuffAddGuardRate = 12, BuffAddCounterRate, BuffAddAgility, BuffAddCriticalDamage, BuffAddDoubleDamage,
    BuffAddSmashDamage = 17, BuffAddCounterDamage, BuffAddWeakPointDamage, BuffAddRecoveryRate, BuffReflectionDamage,
    /// <summary>
    /// Repeats the order of 0 to 21: BuffAddAgility is 14, so its twin is 14 + 22 = 36. A change of
    /// order in one block needs the same change in the other.
    /// </summary>
    DebuffAddAttackGainPhysical = 22, DebuffAddAttackGainMagic, DebuffAddDefenseGainPhysical, DebuffAddDefenseGainMagic,
    DebuffAddDamageGainPhysical = 26, DebuffAddDamageGainMagic, DebuffAddDamageGainSkill, DebuffAddDamageRegistorPhysical,
    DebuffAddDamageRegistorMagic = 30, DebuffAddCriticalAttackRate, DebuffAddDoubleAttackRate, DebuffAddSmashAttackRate,
    DebuffAddGuardRate = 34, DebuffAddCounterRate, DebuffAddAgility, DebuffAddCriticalDamage, DebuffAddDoubleDamage,
    DebuffAddSmashDamage = 39, DebuffAddCounterDamage, DebuffAddWeakPointDamage, DebuffAddRecoveryRate,
    DebuffReflectionDamage = 43, BuffAbsorptionDamage, BuffGuardPiercingFlag, BuffShieldPenetratingFlag,
    BuffDamageRegistorMultiAttack = 47, BuffDamageRegistorWholeAttack, BuffProvocative, BuffStealth, BuffGuts,
    BuffBoostPowerful = 52, BuffBoostTricky, BuffBoostSchemer, BuffBoostNegative, BuffBoostPositive, BuffBoostTen,
    BuffAntiMagicShell = 58, BuffAntiPhysicalShell, BuffAntiGuardPiercingFlag, BuffAntiShieldPenetratingFlag,
    BuffAntiAntiShieldPenetratingFlag = 62, BuffAntiCondition, BuffAntiBurn, BuffAntiFreeze, BuffAntiElectric,
    BuffAntiCapture = 67, BuffAntiPoison, BuffAntiSilence, BuffAntiBlind, BuffAntiDizzy, BuffAntiSleep,
    BuffAntiPetrifaction = 73, BuffAntiStun, BuffAntiParalysis, BuffAntiDecay, BuffAntiBleed, BuffAntiCharm,
    BuffAntiDebuffCoolTime = 79, DebuffBurn, DebuffFreeze, DebuffElectric, DebuffCapture, DebuffPoison, DebuffSilence,
    DebuffBlind = 86, DebuffDizzy, DebuffSleep, DebuffPetrifaction, DebuffStun, DebuffParalysis, DebuffDecay, DebuffBleed,
    /// <summary>
    /// The base cool time debuffs follow their buffs by 2 places, not 22, so BuffFeed cannot derive
    /// them by its shift.
    /// </summary>
    DebuffCharm = 94, BuffRegenHPRate, BuffRegenHPImmediate, BuffBaseCoolTimeA, BuffBaseCoolTimeB, DebuffBaseCoolTimeA,
    /// <summary>
    /// BuffAdditionalFixedDamage must remain last, because BuffFeed.KindCount is taken from it.
    /// </summary>
    DebuffBaseCoolTimeB = 100, BuffAdditionalFixedDamage,
}
