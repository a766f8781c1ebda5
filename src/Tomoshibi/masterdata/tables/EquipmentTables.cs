/*
 * Describes weapons, costume parts and the default outfit of each unit, with the enums that sort
 * them. Weapon and costume rows run in parallel: both carry a rarity, a grade, a level cap, an
 * armor type and one enchant ability with its parameter, but one has attack figures and the other
 * defense. A default outfit row refers to its parts by number, one column for each place.
 */
namespace Tomoshibi;

/// <summary>Weapons.</summary>
public sealed class MstWeapon : MasterTable<MstWeapon, MstWeapon.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int bestMuchWeaponId;
        public int modelId;
        public string name = "";
        public int rarity;
        public int grade;
        public WeaponType weaponType;
        public int sellingPriceId;
        public int protection;
        public int evolveWeaponsId;
        public GenderType genderType;
        public ArmorType armorType;
        public int levelCap;
        public AttributeType attributeType; // which attack it adds to; None: both
        public int attackLv1, attackLv30;
        public int baseAttackRange;
        public EnchantAbility ability;
        public int abilityParam;
        public int baseAbilityParamRange;
        public string disp = "";
    }
}

/// <summary>Costume parts.</summary>
public sealed class MstAvatar : MasterTable<MstAvatar, MstAvatar.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int bestMuchAvatarId;
        public int avatarId, avatarId2; // numbers of its models; 0: none
        public string name = "";
        public int rarity;
        public int grade;
        public AvatarType avatarType;
        public int exclusiveId;
        public int sellingPriceId;
        public int protection;
        public int evolveAvatarsId;
        public GenderType genderType;
        public ArmorType armorType;
        public int levelCap;
        public AttributeType attributeType;
        public int defenseLv1, defenseLv30;
        public int baseDefenseRange;
        public EnchantAbility ability;
        public int abilityParam;
        public int baseAbilityParamRange;
        public string disp = "";
    }
}

/// <summary>
/// None and Any are separate values, 0 and 6, so a check for one does not cover the other.
/// </summary>
public enum ArmorType { None, Fixed, Light, Middle, Heavy, Robe, Any }

/// <summary>Slot that a costume part fills. The last four serve only as material.</summary>
public enum AvatarType
{
    /// <summary>
    /// The names count up from 0, which puts the four kinds that are only material at 6 to 9.
    /// Wearable parts are therefore those below StrengthAvatar, an order that a new slot must keep.
    /// </summary>
    Head = 0, Whole, Upper, Downer, Accessory, Buckler, StrengthAvatar, StrengthAccessory, EvolveAvatar,
    EvolveAccessory = 9,
}

/// <summary>Value that the ability of a weapon or costume part raises.</summary>
public enum EnchantAbility
{
    /// <summary>
    /// The number at the start of each line fixes the count again. A name added after Agility
    /// without a number would become 8 and silently share that value with Dexterity, since C#
    /// allows duplicates in an enum.
    /// </summary>
    None = 0, MaxHp, OffensePhysical, OffenseMagic, OffensePower, DefensePhysical, DefenseMagic, Agility,
    Dexterity = 8, Fortitude, Charisma, Sanity, Reflexes, Luck, RateGuard, RateCritical, RateSmash,
    /// <summary>
    /// From DisableBurn on, the names come in pairs, an even Disable and the odd Attack after it:
    /// DisableBurn is 22 and AttackBurn 23, DisableStun 42 and AttackStun 43.
    /// </summary>
    RateAddAttack = 17, RateCounter, ExtraDamage, ImpactCritical, ImpactSmash, DisableBurn, AttackBurn,
    DisableFreeze = 24, AttackFreeze, DisableElectric, AttackElectric, DisableCapture, AttackCapture,
    DisablePoison = 30, AttackPoison, DisableSilence, AttackSilence, DisableBlind, AttackBlind, DisableDizzy,
    AttackDizzy = 37, DisableSleep, AttackSleep, DisablePetrifaction, AttackPetrifaction, DisableStun,
    AttackStun = 43, DisableParalysis, AttackParalysis, DisableDecay, AttackDecay, DisableOffensePower,
    AttackOffensePower = 49,
}

/// <summary>What a unit wears by default; the id is the unit.</summary>
public sealed class MstDefaultAvatar : MasterTable<MstDefaultAvatar, MstDefaultAvatar.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int bestMuchAvatarId;
        public int bestMuchWeaponId;
        /// <summary>
        /// These places don't match AvatarType one for one: there are two accessories and two inner
        /// parts, but no column for Whole or Buckler.
        /// </summary>
        public int head;
        public int upper;
        public int downer;
        public int accessory1, accessory2;
        public int innerUpper;
        public int innerDowner;
    }
}
