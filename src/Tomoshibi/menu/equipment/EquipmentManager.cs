/*
 * Computes what equipment is worth and finds its texts, for owned weapons, owned costume pieces
 * and the mixed EquipmentCommon entries. The stat getters all end in one of the two StatOf
 * methods, and the Sub variants pass that result through InSubSlot. Methods that take an
 * EquipmentCommon ask IsWeapon and hand over to WeaponManager or ClothManager. Those two call back
 * here for FillAbility, so the three classes depend on each other.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// The stats and texts of equipment. A weapon has one curve, its attack, and a costume piece one, its defence: each
/// adds its curve to every stat of the unit that wears it.
/// </summary>
public static class EquipmentManager
{
    /// <summary>What a piece in one of the unit's sub slots is worth.</summary>
    public const double SubParamRatio = 0.2;

    /// <summary>
    /// These getters differ in name only: for one weapon they return the same number. A change to
    /// StatOf therefore moves HP, attack, defence and speed at once.
    /// </summary>
    public static int GetTotalHP(Weapon weapon) => StatOf(weapon);
    public static int GetBaseAttack(Weapon weapon) => StatOf(weapon);
    public static int GetTotalAttack(Weapon weapon) => StatOf(weapon);
    public static int GetTotalDefense(Weapon weapon) => StatOf(weapon);
    public static int GetTotalMagicDefense(Weapon weapon) => StatOf(weapon);
    public static int GetTotalSpeed(Weapon weapon) => StatOf(weapon);

    public static int GetTotalHP(Cloth cloth) => StatOf(cloth);
    public static int GetTotalAttack(Cloth cloth) => StatOf(cloth);
    public static int GetBaseDefense(Cloth cloth) => StatOf(cloth);
    public static int GetTotalDefense(Cloth cloth) => StatOf(cloth);
    public static int GetBaseMagicDefense(Cloth cloth) => StatOf(cloth);
    /// <summary>
    /// Equal to GetTotalDefense for the same piece, so a list sorted by physical or by magic
    /// defence has the same main key.
    /// </summary>
    public static int GetTotalMagicDefense(Cloth cloth) => StatOf(cloth);
    public static int GetTotalSpeed(Cloth cloth) => StatOf(cloth);

    /// <summary>
    /// The Sub getters round each piece by itself. Two pieces of 57 give 11 + 11 = 22, whereas
    /// their sum of 114 would give 22.8 before rounding.
    /// </summary>
    public static int GetTotalSubHP(Weapon weapon) => InSubSlot(GetTotalHP(weapon));
    public static int GetTotalSubAttack(Weapon weapon) => InSubSlot(GetTotalAttack(weapon));
    public static int GetTotalSubDefense(Weapon weapon) => InSubSlot(GetTotalDefense(weapon));
    public static int GetTotalSubMagicDefense(Weapon weapon) => InSubSlot(GetTotalMagicDefense(weapon));
    public static int GetTotalSubSpeed(Weapon weapon) => InSubSlot(GetTotalSpeed(weapon));

    public static int GetTotalSubHP(Cloth cloth) => InSubSlot(GetTotalHP(cloth));
    public static int GetTotalSubAttack(Cloth cloth) => InSubSlot(GetTotalAttack(cloth));
    public static int GetTotalSubDefense(Cloth cloth) => InSubSlot(GetTotalDefense(cloth));
    public static int GetTotalSubMagicDefense(Cloth cloth) => InSubSlot(GetTotalMagicDefense(cloth));
    public static int GetTotalSubSpeed(Cloth cloth) => InSubSlot(GetTotalSpeed(cloth));

    public static int GetLevelCap(Weapon weapon) => WeaponManager.GetLevelCap(weapon.mst_id);

    public static int GetLevelCap(Cloth cloth) => ClothManager.GetLevelCap(cloth.mst_id);

    /// <summary>
    /// The caps come from the master row and not from the entry. Without a row the cap is 0.
    /// </summary>
    public static int GetLevelCap(EquipmentCommon equipment) =>
        equipment.IsWeapon ? WeaponManager.GetLevelCap(equipment.mst_id) : ClothManager.GetLevelCap(equipment.mst_id);

    /// <summary>
    /// 0 when the master row is missing.
    /// </summary>
    public static int GetEvolveId(EquipmentCommon equipment) =>
        equipment.IsWeapon ? WeaponManager.GetEvolveID(equipment.mst_id) : ClothManager.GetEvolveID(equipment.mst_id);

    public static string GetDisp(EquipmentCommon equipment) =>
        equipment.IsWeapon ? WeaponManager.GetDisp(equipment.mst_id) : ClothManager.GetDisp(equipment.mst_id);

    /// <summary>
    /// Reverses EquipmentCommon.ToCommonType. Weapon kinds are cast back as they are; costume kinds
    /// lose the offset first, so Buckler becomes 20 - 15 = 5.
    /// </summary>
    public static string GetTypeText(EquipmentCommon equipment) => equipment.IsWeapon
        ? WeaponManager.GetTypeText((WeaponType)equipment.commonType)
        : ClothManager.GetTypeText((AvatarType)(equipment.commonType - EquipmentCommonType.Head));

    public static string GetEnchantAbilityName(EquipmentCommon equipment) =>
        GetEnchantAbilityName(AbilityOf(equipment).Ability);

    public static int GetEnchantAbilityParam(EquipmentCommon equipment) => AbilityOf(equipment).Param;

    /// <summary>
    /// Goes from a list entry back to the owned record by its id. Null means that the entry is no
    /// weapon or that the lookup found none.
    /// </summary>
    public static Weapon? ConvertToWeapon(EquipmentCommon equipment) =>
        equipment.IsWeapon ? WeaponManager.GetWeapon(equipment.id) : null;

    /// <summary>
    /// An entry of kind None is looked up here too, since only weapon kinds are turned away.
    /// </summary>
    public static Cloth? ConvertToCloth(EquipmentCommon equipment) =>
        equipment.IsWeapon ? null : ClothManager.GetCloth(equipment.id);

    /// <summary>An entry for equipment that the player does not own; empty when there is no such thing.</summary>
    public static EquipmentCommon MakeDummyEquipmentCommon(RewardType type, int mst_id)
    {
        // Starts at the default values and stays so for other reward types or an unknown mst_id.
        // Callers therefore always get an object, and can tell the empty one by its mst_id of 0.
        var entry = new EquipmentCommon();
        if (type == RewardType.Weapon && WeaponManager.MakeDummyWeapon(mst_id) is { } weapon) entry.Set(weapon);
        if (type == RewardType.Avatar && ClothManager.MakeDummyCloth(mst_id) is { } cloth) entry.Set(cloth);
        return entry;
    }

    /// <summary>The level after the weapon's own; null at its cap.</summary>
    public static MstEquipmentLevelExp.Param? GetNext_EquipLevelExpParam(Weapon? weapon)
    {
        // A missing weapon or master row also gives null, so null alone does not prove that the
        // cap was reached.
        if (weapon is null || MstWeapon.instance.Search(weapon.mst_id) is not { } row) return null;
        // With a cap of 30, a weapon at level 29 gets the row of level 30, and one at level 30
        // gets null and a log entry.
        if (weapon.level != row.levelCap) return MstEquipmentLevelExp.instance.list.AtLevel(weapon.level + 1);

        Log.Info("レベルキャップ制限");
        return null;
    }

    /// <summary>The level after the piece's own; null at its cap.</summary>
    public static MstEquipmentLevelExp.Param? GetNext_EquipLevelExpParam(Cloth? cloth) =>
        cloth is not null && MstAvatar.instance.Search(cloth.mst_id) is { } row && cloth.level != row.levelCap
            ? MstEquipmentLevelExp.instance.list.AtLevel(cloth.level + 1)
            : null;

    /// <param name="seconds">Since the beginning of 1970, in universal time.</param>
    public static string GetLastActivity(long seconds) =>
        TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(seconds), Runtime.Options.Clock.LocalTimeZone)
            .ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>
    /// Takes the ability itself; the overload for an entry finds the ability through AbilityOf and
    /// ends here. An ability without a case reads as "未設定", so a new enum member needs a line of
    /// its own to be named.
    /// </summary>
    public static string GetEnchantAbilityName(EnchantAbility ability) => ability switch
    {
        EnchantAbility.MaxHp => "最大HP",
        EnchantAbility.OffensePhysical => "物理攻撃力",
        EnchantAbility.OffenseMagic => "魔法攻撃力",
        EnchantAbility.OffensePower => "攻撃力",
        EnchantAbility.DefensePhysical => "物理防御力",
        EnchantAbility.DefenseMagic => "魔法防御力",
        EnchantAbility.Agility => "素早さ",
        EnchantAbility.Dexterity => "技量",
        EnchantAbility.Fortitude => "守護",
        EnchantAbility.Charisma => "魅力",
        EnchantAbility.Sanity => "精神",
        EnchantAbility.Reflexes => "連携",
        EnchantAbility.Luck => "幸運",
        EnchantAbility.RateGuard => "ガード発生率",
        EnchantAbility.RateCritical => "クリティカル率",
        EnchantAbility.RateSmash => "スマッシュ率",
        EnchantAbility.RateAddAttack => "二回攻撃発生率",
        EnchantAbility.RateCounter => "反撃率",
        EnchantAbility.ExtraDamage => "与ダメージ",
        EnchantAbility.ImpactCritical => "クリティカルダメージ",
        EnchantAbility.ImpactSmash => "スマッシュダメージ",
        EnchantAbility.DisableBurn => "火傷耐性",
        EnchantAbility.AttackBurn => "通常攻撃で火傷付与",
        EnchantAbility.DisableFreeze => "凍結耐性",
        EnchantAbility.AttackFreeze => "通常攻撃で凍結付与",
        EnchantAbility.DisableElectric => "感電耐性",
        EnchantAbility.AttackElectric => "通常攻撃で電撃付与",
        EnchantAbility.DisableCapture => "束縛耐性",
        EnchantAbility.AttackCapture => "通常攻撃で束縛付与",
        EnchantAbility.DisablePoison => "猛毒耐性",
        EnchantAbility.AttackPoison => "通常攻撃で猛毒付与",
        EnchantAbility.DisableSilence => "沈黙耐性",
        EnchantAbility.AttackSilence => "通常攻撃で沈黙付与",
        EnchantAbility.DisableBlind => "暗闇耐性",
        EnchantAbility.AttackBlind => "通常攻撃で暗闇付与",
        EnchantAbility.DisableDizzy => "目眩耐性",
        EnchantAbility.AttackDizzy => "通常攻撃で目眩付与",
        EnchantAbility.DisableSleep => "睡眠耐性",
        EnchantAbility.AttackSleep => "通常攻撃で睡眠付与",
        EnchantAbility.DisablePetrifaction => "石化耐性",
        EnchantAbility.AttackPetrifaction => "通常攻撃で石化付与",
        EnchantAbility.DisableStun => "気絶耐性",
        EnchantAbility.AttackStun => "通常攻撃で気絶付与",
        EnchantAbility.DisableParalysis => "麻痺耐性",
        EnchantAbility.AttackParalysis => "通常攻撃で麻痺付与",
        EnchantAbility.DisableDecay => "弱体耐性",
        EnchantAbility.AttackDecay => "通常攻撃で弱体付与",
        EnchantAbility.DisableOffensePower => "与ダメージ減少耐性",
        EnchantAbility.AttackOffensePower => "通常攻撃で与ダメージ減少付与",
        _ => "未設定",
    };

    /// <summary>
    /// The key must match the placeholder's name in the master texts. The invariant culture keeps
    /// the number's form the same whatever the device's language.
    /// </summary>
    internal static string FillAbility(string disp, int abilityParam) => MessageManager.ReplaceTemplate(disp, new()
    {
        ["abilityParam"] = abilityParam.ToString(CultureInfo.InvariantCulture),
    });

    /// <summary>
    /// Takes the curve's two ends from the master row and the level from the owned weapon. The
    /// row's own levelCap is passed as the limit, although the upper end is named for level 30.
    /// Without a row the stat is 0, so unknown equipment adds nothing.
    /// </summary>
    static int StatOf(Weapon weapon) => MstWeapon.instance.Search(weapon.mst_id) is { } row
        ? PlayerUtils.LerpByLevel(row.attackLv1, row.attackLv30, weapon.level, row.levelCap, levelClip: true)
        : 0;

    /// <summary>
    /// The same calculation on the defence columns; the cloth getters above, attack and speed
    /// included, rest on it.
    /// </summary>
    static int StatOf(Cloth cloth) => MstAvatar.instance.Search(cloth.mst_id) is { } row
        ? PlayerUtils.LerpByLevel(row.defenseLv1, row.defenseLv30, cloth.level, row.levelCap, levelClip: true)
        : 0;

    /// <summary>
    /// Rounds down: a stat of 57 gives 11.4 and so 11, and one below 5 gives 0.
    /// </summary>
    static int InSubSlot(int stat) => (int)Math.Floor(stat * SubParamRatio);

    /// <summary>
    /// Fetches ability and value in one search, so that the pair comes from the same row. Without a
    /// row both are the default, and the value is then 0.
    /// </summary>
    static (EnchantAbility Ability, int Param) AbilityOf(EquipmentCommon equipment)
    {
        if (equipment.IsWeapon)
            return MstWeapon.instance.Search(equipment.mst_id) is { } weapon ? (weapon.ability, weapon.abilityParam) : default;

        return MstAvatar.instance.Search(equipment.mst_id) is { } cloth ? (cloth.ability, cloth.abilityParam) : default;
    }
}
