namespace Tomoshibi;

/// <summary>One damage calculation of a skill against each of its targets.</summary>
public sealed class MstAttack : MasterTable<MstAttack, MstAttack.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public AttributeType attributeType;
        public AttackPowerSource powerSource;
        public int powerCoeffLv1, powerCoeffLv10; // per cent of the source, or points
        public int armorPiercingFlag; // defence counts as 0
        public int guardPiercingFlag;
        public int shieldPenetratingFlag;
        public int attackTagId; // group in MstAttackTagGroup
        public UnitTag weakPoint; // units with this tag take more damage
    }
}

public enum AttributeType { Physical, Magic, None }

/// <summary>What an attack's power is a share of.</summary>
public enum AttackPowerSource { PhysicalDamage, MagicDamage, RateDamage, FixedDamage }

/// <summary>Extra damage against units that bear a tag.</summary>
public sealed class MstAttackTagGroup : MasterTable<MstAttackTagGroup, MstAttackTagGroup.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int groupId;
        public int tagId;
        public int param1; // per cent of extra damage
    }
}

/// <summary>One effect that a skill lays on a unit.</summary>
public sealed class MstBuff : MasterTable<MstBuff, MstBuff.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public BuffFuntion buffFuntion;
        public int param1Lv1, param1Lv10; // strength, or chance of an ailment
        public int param2Lv1, param2Lv10; // strength of an ailment
        public CycleType cycleType;
        public int cycleLv1, cycleLv10; // how many of cycleType it lasts
        public bool separateBuffId; // laid twice, it lasts longer instead of doubling
        public BuffType buffType;
        public bool deleteOnLeaveWave;
        public int effectId; // visual effect while it lasts
        public int buffIconId;
    }
}

/// <summary>What an effect does to the unit that bears it.</summary>
public enum BuffFuntion
{
    None = 0, BuffTurn, PositiveBuffRelease, NegativeBuffRelease, StateBuffRelease, RecoveryMaxHp,
    RecoveryMagicPower = 6, AbsorptionDamage, ReviveMaxHp, ReviveRunaway, ImpairedGuard, Penetration,
    ResistMultiAttack = 12, ResistWholeAttack, BeTargeted, NotTargeted, WithstandHp, OffensePower,
    OffensePhysical = 18, OffenseMagic, RateCritical, RateSmash, RateAddAttack, RateCounter, DefensePower,
    DefensePhysical = 25, DefenseMagic, RateGuard, Agility, GrantAllDamage, GrantPhysicalDamage,
    GrantMagicDamage = 31, AcceptAllDamage, AcceptPhysicalDamage, AcceptMagicDamage, ImpactCritical,
    ImpactDouble = 36, ImpactAddAttack, ImpactCounterAttack, ImpactWeak, CoolTimeA, CoolTimeB, RecoveryRate,
    ReflectionDamage = 43, DebuffOffensePower, DebuffOffensePhysical, DebuffOffenseMagic, DebuffRateCritical,
    DebuffRateSmash = 48, DebuffRateAddAttack, DebuffRateCounter, DebuffDefensePower, DebuffDefensePhysical,
    DebuffDefenseMagic = 53, DebuffRateGuard, DebuffAgility, DebuffGrantAllDamage, DebuffGrantPhysicalDamage,
    DebuffGrantMagicDamage = 58, DebuffAcceptAllDamage, DebuffAcceptPhysicalDamage, DebuffAcceptMagicDamage,
    DebuffImpactCritical = 62, DebuffImpactDouble, DebuffImpactAddAttack, DebuffImpactCounterAttack,
    DebuffImpactWeak = 66, DebuffCoolTimeA, DebuffCoolTimeB, DebuffRecoveryRate, DebuffReflectionDamage,
    AddBurn = 71, AddFreeze, AddElectric, AddCapture, AddPoison, AddSilence, AddBlind, AddDizzy, AddSleep,
    AddPetrifaction = 80, AddStun, AddParalysis, AddDecay, DisableAll, DisablePhysical, DisableMagic,
    DisablePenetration = 87, DisableImpairedGuard, DisableCondition, DisableBurn, DisableFreeze,
    DisableElectric = 92, DisableCapture, DisablePoison, DisableSilence, DisableBlind, DisableDizzy,
    DisableSleep = 98, DisablePetrifaction, DisableStun, DisableParalysis, DisableDecay, BoostPowerful,
    BoostTricky = 104, BoostSchemer, BoostNegative, BoostPositive, BoostTen, RateMaxHp, RegenHPRate,
    RegenHPImmediate = 111, BaseCoolTimeA, BaseCoolTimeB, DebuffBaseCoolTimeA, DebuffBaseCoolTimeB,
    AdditionalFixedDamage = 116, AddBleed, AddCharm, DisableBleed, DisableCharm, DisableDisablePenetration,
    GrantSkillDamage = 122, DebuffGrantSkillDamage, DisableDebuffCoolTime, RecoveryATK, RateCoolTimeA,
    RateCoolTimeB = 127, DebuffRateCoolTimeA, DebuffRateCoolTimeB,
}

/// <summary>What counts a buff down.</summary>
public enum CycleType { None, Turn, Pack, Severe, Effects }

public enum BuffType { None, Good, Bad, State }

/// <summary>Effects that fire by themselves at a battle event.</summary>
public sealed class MstPassiveSkill : MasterTable<MstPassiveSkill, MstPassiveSkill.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public PassiveSkillTrigger trigger;
        public PassiveSkillCondition condition;
        public int conditionParam;
        public PassiveSkillTrigger resetTrigger; // when it may fire again
        public PassiveSkillCondition resetCondition;
        public int resetConditionParam;
        public PassiveSkillTrigger deleteTrigger; // when its buff is taken back if the condition no longer holds
        public bool deleteOnNoMatch;
        public bool deleteOnDead;
        public AttackTarget target;
        public int targetNum;
        public UnitTag limitedTarget;
        public int buffId;
    }
}

/// <summary>Battle event at which a passive skill may fire.</summary>
public enum PassiveSkillTrigger
{
    None = 0, WaveStart, WaveEnd, TurnStart, TurnEnd, MyAttackStart, MyAttackEnd, AttackStart, AttackEnd,
    WaveStartAndAttackEnd = 9, GameInit,
}

/// <summary>What must hold for a passive skill to fire. Left is the owner's side, Right the other.</summary>
public enum PassiveSkillCondition
{
    Never = 0, Always, TurnNumberEqual, RestHPGreaterOrEqual, RestHPLessOrEqual, KillsGreaterOrEqual,
    RecvAttackDamageGreaterOrEqual = 6, LeftUnitsGreaterOrEqual, LeftUnitsLessOrEqual,
    RightUnitsGreaterOrEqual = 9, RightUnitsLessOrEqual, LeftPowerfulElementsGreaterOrEqual,
    LeftTrickyElementsGreaterOrEqual = 12, LeftSchemerElementsGreaterOrEqual,
    LeftNegativeElementsGreaterOrEqual = 14, LeftPositiveElementsGreaterOrEqual,
    LeftTenElementsGreaterOrEqual = 16, RightPowerfulElementsGreaterOrEqual,
    RightTrickyElementsGreaterOrEqual = 18, RightSchemerElementsGreaterOrEqual,
    RightNegativeElementsGreaterOrEqual = 20, RightPositiveElementsGreaterOrEqual,
    RightTenElementsGreaterOrEqual = 22, LeftSwordUsersGreaterOrEqual, LeftKnifeUsersGreaterOrEqual,
    LeftClubUsersGreaterOrEqual = 25, LeftBowUsersGreaterOrEqual, LeftWandUsersGreaterOrEqual,
    LeftGunUsersGreaterOrEqual = 28, LeftSpearUsersGreaterOrEqual, LeftLargeSwordUsersGreaterOrEqual,
    LeftMagicUsersGreaterOrEqual = 31, LeftHandUsersGreaterOrEqual, RightSwordUsersGreaterOrEqual,
    RightKnifeUsersGreaterOrEqual = 34, RightClubUsersGreaterOrEqual, RightBowUsersGreaterOrEqual,
    RightWandUsersGreaterOrEqual = 37, RightGunUsersGreaterOrEqual, RightSpearUsersGreaterOrEqual,
    RightLargeSwordUsersGreaterOrEqual = 40, RightMagicUsersGreaterOrEqual, RightHandUsersGreaterOrEqual,
    WeaponSwordEquipped = 43, WeaponKnifeEquipped, WeaponClubEquipped, WeaponBowEquipped, WeaponWandEquipped,
    WeaponGunEquipped = 48, WeaponSpearEquipped, WeaponLargeSwordEquipped, WeaponMagicEquipped,
    WeaponHandUnitEquipped = 52, CoveringKillsGreaterOrEqual,
}

/// <summary>Which grid rows the bearers of a weapon type prefer to strike.</summary>
public sealed class MstTargetRule : MasterTable<MstTargetRule, MstTargetRule.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public WeaponType weaponType;
        public int rateZ1, rateZ2, rateZ3; // weights of the front, second and other rows
    }
}

/// <summary>Chance that an ailment takes hold for the n-th time on one unit; the id is n.</summary>
public sealed class MstAntibody : MasterTable<MstAntibody, MstAntibody.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int durability; // per cent
    }
}
