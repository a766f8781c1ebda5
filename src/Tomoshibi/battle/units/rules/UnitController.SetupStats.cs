/*
 * Works out the numbers a unit starts the battle with, from its level, job, equipment and entry.
 * SetUpStats first lets SumEquipment gather the bonuses in the accessoryAdd fields, then derives
 * attack, agility, defence, cooldowns and hit points from them. AddMemorias must come afterwards,
 * as it raises those finished values. The sums are added to the fields in place, so a second run
 * on the same unit would count equipment and cards twice.
 */
namespace Tomoshibi;

public abstract partial class UnitController
{
    const int UnitLevels = 50;
    const int EquipmentLevels = 30;
    const int MemoriaLevels = 40;

    // How much of the attack of weapons and costumes counts, and of that of a weapon that is only carried along.
    const float EquipmentShare = 0.7f;
    /// <summary>
    /// Multiplied with EquipmentShare, so a carried weapon counts 0.14 of its attack: 100 adds 14.
    /// </summary>
    const float SubWeaponShare = 0.2f;

    void SetUpStats()
    {
        dexterity = mstUnit.dexterity + mstJob.addDexterity;
        fortitude = mstUnit.fortitude + mstJob.addFortitude;
        reflexes = mstUnit.reflexes + mstJob.addReflexes;
        luck = mstUnit.luck + mstJob.addLuck;
        charisma = mstUnit.charisma + mstJob.addCharisma;
        sanity = mstUnit.sanity + mstJob.addSanity;

        // Has to come before the lines below, which read the accessoryAdd sums.
        SumEquipment();
        SetUpAttackPower();
        baseAgility = OfUnit(mstUnit.agilityLv1, mstUnit.agilityLv50) + mstJob.addAgility + entryUnit.add_agility + accessoryAddAgility;
        // Seven tenths of the equipment's defence count, in whole numbers: 15 gives 105 / 10, so
        // 10. The entry's add_defense goes in full into both kinds of defence.
        baseDefensePhysical = OfUnit(mstUnit.defenseLv1, mstUnit.defenseLv50) + mstJob.addDefense
            + accessoryAddDefensePhysical * 7 / 10 + entryUnit.add_defense;
        baseDefenseMagic = OfUnit(mstUnit.courageLv1, mstUnit.courageLv50) + mstJob.addCourage
            + accessoryAddDefenseMagic * 7 / 10 + entryUnit.add_defense;
        baseCounterRate = accessoryAddCounterRate + entryUnit.add_counter_chance + 10;

        var set = mstUnitAttackSet;
        // The entry stores levels gained, so 0 means skill level 1.
        baseSkill1CoolDown = AtLevel(set.skill1CoolDownLv1, set.skill1CoolDownLv10, entryUnit.add_skill_level_a + 1);
        baseSkill2CoolDown = AtLevel(set.skill2CoolDownLv1, set.skill2CoolDownLv10, entryUnit.add_skill_level_b + 1);
        // In TYPE2 the first skill begins with its full cooldown to wait out. In other modes, or
        // without a GameController, it begins at 0.
        skill1CoolDown = GameController.instance?.m_BattleMode == GameController.BATTLEMODE.TYPE2 ? baseSkill1CoolDown : 0;
        skill2CoolDown = 0;

        // The same bonus goes to current and maximum hit points, so a wounded unit lacks as many
        // as before: 300 of 500 with a bonus of 200 becomes 500 of 700.
        var addHp = accessoryAddMaxHP + mstJob.addHp + entryUnit.add_hp;
        (hp, maxHP) = (entryUnit.hp + addHp, entryUnit.maxHp + addHp);
    }

    void SetUpAttackPower()
    {
        // Both sums stay fractional until all weapons are in. The job's addAttack raises physical
        // and magic attack alike.
        var physical = OfUnit(mstUnit.strengthLv1, mstUnit.strengthLv50) + mstJob.addAttack + accessoryAddAttackPhysical * EquipmentShare;
        var magic = OfUnit(mstUnit.intelligenceLv1, mstUnit.intelligenceLv50) + mstJob.addAttack + accessoryAddAttackMagic * EquipmentShare;
        AddWeapon(mstWeapon, entryUnit.weapon_level, EquipmentShare);
        for (var i = 0; i < (entryUnit.sub_weapon_mst_ids?.Length ?? 0); i++)
        {
            var id = entryUnit.sub_weapon_mst_ids![i];
            AddWeapon(Known(MstWeapon.instance.Search(id), id), LevelAt(entryUnit.sub_weapon_levels, i), EquipmentShare * SubWeaponShare);
        }

        // Rounded down once, at the end, so small shares can add up: two carried weapons with an
        // attack of 5 bring 0.7 each, together 1.4, and so 1 point instead of 0.
        baseAttackPhysical = (int)MathF.Floor(physical) + entryUnit.add_attack;
        baseAttackMagic = (int)MathF.Floor(magic) + entryUnit.add_attack;

        void AddWeapon(MstWeapon.Param weapon, int level, float share)
        {
            var attack = OfEquipment(weapon.attackLv1, weapon.attackLv30, level) * share;
            // A weapon that is neither purely magic nor purely physical passes both checks and
            // strengthens both.
            if (weapon.attributeType != AttributeType.Magic) physical += attack;
            if (weapon.attributeType != AttributeType.Physical) magic += attack;
        }
    }

    void SumEquipment()
    {
        AddAvatars(mstCloths, entryUnit.cloth_levels);
        AddAvatars(mstHeads, entryUnit.head_levels);
        AddAvatars(mstAccessoris, entryUnit.accessory_levels);
        if (mstShield is not null) AddAvatar(mstShield, entryUnit.shield_level);
        AddAbility(mstWeapon.ability, mstWeapon.abilityParam);
        // Avatars that are only carried along give a fifth of their defence, and their abilities
        // don't count.
        for (var i = 0; i < (entryUnit.sub_avatar_mst_ids?.Length ?? 0); i++)
        {
            var id = entryUnit.sub_avatar_mst_ids![i];
            AddDefense(Known(MstAvatar.instance.Search(id), id), LevelAt(entryUnit.sub_avatar_levels, i), 20);
        }

        void AddAvatars(MstAvatar.Param[] avatars, int[]? levels)
        {
            for (var i = 0; i < avatars.Length; i++) AddAvatar(avatars[i], LevelAt(levels, i));
        }

        void AddAvatar(MstAvatar.Param avatar, int level)
        {
            AddAbility(avatar.ability, avatar.abilityParam);
            AddDefense(avatar, level, 100);
        }

        void AddDefense(MstAvatar.Param avatar, int level, int percent)
        {
            // The percentage is cut to a whole number for each piece: a defence of 48 at 20 per
            // cent adds 9.
            var defense = OfEquipment(avatar.defenseLv1, avatar.defenseLv30, level) * percent / 100;
            if (avatar.attributeType != AttributeType.Magic) accessoryAddDefensePhysical += defense;
            if (avatar.attributeType != AttributeType.Physical) accessoryAddDefenseMagic += defense;
        }
    }

    /// <summary>The other abilities do nothing in battle.</summary>
    void AddAbility(EnchantAbility ability, int param)
    {
        // Abilities are summed over all equipment, the main weapon included. Each case writes back
        // the sum that it read.
        switch (ability)
        {
            case EnchantAbility.MaxHp: accessoryAddMaxHP = Raised(accessoryAddMaxHP); break;
            case EnchantAbility.OffensePhysical: accessoryAddAttackPhysical = Raised(accessoryAddAttackPhysical); break;
            case EnchantAbility.OffenseMagic: accessoryAddAttackMagic = Raised(accessoryAddAttackMagic); break;
            case EnchantAbility.DefensePhysical: accessoryAddDefensePhysical = Raised(accessoryAddDefensePhysical); break;
            case EnchantAbility.DefenseMagic: accessoryAddDefenseMagic = Raised(accessoryAddDefenseMagic); break;
            case EnchantAbility.RateGuard: accessoryAddGuardRate = Raised(accessoryAddGuardRate); break;
            case EnchantAbility.RateCritical: accessoryAddCriticalAttackRate = Raised(accessoryAddCriticalAttackRate); break;
            case EnchantAbility.RateSmash: accessoryAddSmashAttackRate = Raised(accessoryAddSmashAttackRate); break;
            case EnchantAbility.RateAddAttack: accessoryAddDoubleAttackRate = Raised(accessoryAddDoubleAttackRate); break;
            case EnchantAbility.RateCounter: accessoryAddCounterRate = Raised(accessoryAddCounterRate); break;
            case EnchantAbility.ExtraDamage: accessoryAddExtraDamage = Raised(accessoryAddExtraDamage); break;
            case EnchantAbility.ImpactCritical: accessoryAddCriticalDamage = Raised(accessoryAddCriticalDamage); break;
            case EnchantAbility.ImpactSmash: accessoryAddSmashDamage = Raised(accessoryAddSmashDamage); break;
        }

        // The sum is held at 0 after each item, so with negative values the order counts: -5 and
        // then 10 gives 10, but 10 and then -5 gives 5.
        int Raised(int sum) => Math.Max(sum + param, 0);
    }

    /// <summary>Memoria cards strengthen their bearer, and bring passive skills.</summary>
    void AddMemorias(bool withPassiveSkills)
    {
        for (var i = 0; i < (entryUnit.memoria_mst_ids?.Length ?? 0); i++)
        {
            var id = entryUnit.memoria_mst_ids![i];
            // An unknown card is skipped, while the index goes on, so the following cards still
            // get their own levels.
            if (MstEquipment.instance.Search(id) is not { } memoria)
            {
                Log.Error($"Memoria Not Found: unit({mstUnit.id}) memoriaId({id})");
                continue;
            }

            // Done in a resumed battle too, because SetUpStats has just worked out the values
            // without the cards. Only the passive skills are left to the save.
            Strengthen(memoria, LevelAt(entryUnit.memoria_levels, i));
            if (!withPassiveSkills) continue;

            AddPassiveSkill(memoria.passiveSkillId1, memoria.passiveSkillId1Num);
            AddPassiveSkill(memoria.passiveSkillId2, memoria.passiveSkillId2Num);
            AddPassiveSkill(memoria.passiveSkillId3, memoria.passiveSkillId3Num);
        }
    }

    /// <summary>
    /// Goes straight into the base values, so the shares that reduce equipment don't apply to
    /// cards. Attack and defence each raise the physical and the magic value, and hit points rise
    /// together with their maximum.
    /// </summary>
    void Strengthen(MstEquipment.Param memoria, int level)
    {
        var attack = AtCardLevel(memoria.attackLv1, memoria.attackLv40);
        baseAttackPhysical += attack;
        baseAttackMagic += attack;
        var defense = AtCardLevel(memoria.defenseLv1, memoria.defenseLv40);
        baseDefensePhysical += defense;
        baseDefenseMagic += defense;
        var addHp = AtCardLevel(memoria.hpLv1, memoria.hpLv40);
        hp += addHp;
        maxHP += addHp;

        int AtCardLevel(int lv1, int lv40) => PlayerUtils.LerpByLevel(lv1, lv40, level, MemoriaLevels, levelClip: false);
    }

    int OfUnit(int lv1, int lv50) => PlayerUtils.LerpByLevel(lv1, lv50, entryUnit.unit_level, UnitLevels, levelClip: false);

    static int OfEquipment(int lv1, int lv30, int level) => PlayerUtils.LerpByLevel(lv1, lv30, level, EquipmentLevels, levelClip: false);

    /// <summary>
    /// A missing list, or one shorter than the ids, means level 1: with 3 ids and 2 levels the
    /// third piece counts as level 1.
    /// </summary>
    static int LevelAt(int[]? levels, int index) => index < (levels?.Length ?? 0) ? levels![index] : 1;
}
