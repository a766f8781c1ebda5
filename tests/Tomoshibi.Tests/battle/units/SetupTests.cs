/*
 * Loads a small set of master tables, runs UnitController.Initialize on an entry that points into
 * them, and compares the stats, attacks and passives with figures worked out by hand. SetUp reads
 * _tables and _entry when it is called, so a test that changes a row must do so first. Log.Write
 * is replaced while a test runs, which gathers errors in _errors, and Dispose puts the former
 * delegate back.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>What a unit takes into battle from the tables and its entry.</summary>
public sealed class SetupTests : IDisposable
{
    readonly TestField _field = new();
    readonly List<string> _errors = [];
    /// <summary>
    /// Field initialisers run before the constructor body, so this holds the delegate from before
    /// the swap. Log.Write is static and would otherwise keep writing into this test's list.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;

    readonly JsonRpc.MasterDownloadRes _tables = new()
    {
        mst_units = [new()
        {
            // Values grow evenly between the two given levels: strength gains 490 over 49 levels,
            // 10 each, which makes 200 at level 11. The doubled Walk tag must end up in the unit's
            // tags once.
            id = 1, weaponType1 = WeaponType.Sword, battleType = UnitElementType.Tricky, tag1 = UnitTag.Walk, tag2 = UnitTag.Walk,
            strengthLv1 = 100, strengthLv50 = 590, intelligenceLv1 = 50, intelligenceLv50 = 50, defenseLv1 = 30, defenseLv50 = 30,
            courageLv1 = 20, courageLv50 = 20, agilityLv1 = 12, agilityLv50 = 12, luck = 2,
        }],
        mst_jobs = [new()
        {
            // The Num columns give the length of a run of ids: 1 with a count of 2 means passive
            // skills 1 and 2, not skill 1 twice.
            id = 1, weaponType = WeaponType.Sword, unitAttackId1 = 1, addAttack = 10, addHp = 100,
            passiveSkillId1 = 1, passiveSkillId1Num = 2,
        }],
        mst_weapons = [
            new()
            {
                // 290 over 29 levels is again 10 each, so the weapon has 200 at level 11.
                id = 1, weaponType = WeaponType.Sword, attributeType = AttributeType.None, attackLv1 = 100, attackLv30 = 390,
                ability = EnchantAbility.RateCounter, abilityParam = 5,
            },
            new() { id = 2, attributeType = AttributeType.Magic, attackLv1 = 100, attackLv30 = 100 },
        ],
        mst_avatars = [
            new() { id = 1, attributeType = AttributeType.Physical, defenseLv1 = 10, ability = EnchantAbility.MaxHp, abilityParam = 50 },
            new() { id = 2, attributeType = AttributeType.None, defenseLv1 = 100, ability = EnchantAbility.MaxHp, abilityParam = -500 },
        ],
        mst_equipments = [new() { id = 1, attackLv1 = 3, hpLv1 = 7, passiveSkillId1 = 2, passiveSkillId1Num = 1 }],
        mst_passive_skills = [new() { id = 1, buffId = 1 }, new() { id = 2, buffId = 1 }, new() { id = 3, buffId = 9 }],
        mst_buffs = [new() { id = 1, buffFuntion = BuffFuntion.ReviveMaxHp }],
        mst_unit_attack_sets = [new()
        {
            // Attack 9 has no row, which must leave skill2Attack null without logging an error.
            id = 1, normalAtk = 1, skill1Atk = 2, skill2Atk = 9, skill1CoolDownLv1 = 28, skill1CoolDownLv10 = 19,
        }],
        mst_unit_attacks = [
            new() { id = 1, skillModelId = 1, attackId1 = 1, attackIdNum1 = 3 },
            new() { id = 2, skillModelId = 11, buffId1 = 1, buffIdNum1 = 1 },
        ],
        mst_attacks = [new() { id = 1, attackTagId = 4 }, new() { id = 2 }],
        mst_attack_tag_groups = [new() { id = 1, groupId = 4, tagId = 1, param1 = 50 }, new() { id = 2, groupId = 4, tagId = 9 }],
        mst_tags = [new() { id = 1 }],
    };

    readonly GameEntryUnit _entry = new()
    {
        unit_mst_id = 1, unit_level = 11, job_mst_id = 1, weapon_mst_id = 1, weapon_level = 11, hp = 800, maxHp = 1000,
        cloth_mst_ids = [1], cloth_levels = [1], sub_avatar_mst_ids = [2], sub_avatar_levels = [1],
        sub_weapon_mst_ids = [2], sub_weapon_levels = [1],
        memoria_mst_ids = [1], memoria_levels = [1], add_skill_level_a = 3,
    };

    public SetupTests() => Log.Write = (level, text) =>
    {
        if (level >= LogLevel.Error) _errors.Add(text);
    };

    public void Dispose()
    {
        Log.Write = _log;
        _field.Dispose();
    }

    [Fact]
    public void StatsComeFromLevelsEquipmentAndCards()
    {
        // The attribute decides which side an item helps. The first weapon has None and adds its
        // 140 to both attacks, the second is Magic and adds 14 to magic only. Likewise the
        // Physical costume gives 7 to physical defence, and the None costume 14 to both.
        var unit = SetUp();

        // 200 of the unit, 10 of the job, 70 % of the weapon's 200, 3 of the card
        Assert.Equal(200 + 10 + 140 + 3, unit.baseAttackPhysical);
        // the same with 14 % of the second weapon's 100
        Assert.Equal(50 + 10 + 140 + 14 + 3, unit.baseAttackMagic);
        // 70 % of the costume's 10 and of a fifth of the second one's 100
        Assert.Equal((30 + 21, 20 + 14), (unit.baseDefensePhysical, unit.baseDefenseMagic));
        // The 800 HP carried in by the entry grow by the same 157 as the maximum: 50 of the
        // costume, 100 of the job, 7 of the card. The -500 of the second costume is left out.
        Assert.Equal((800 + 50 + 100 + 7, 1157), (unit.hp, unit.maxHP));
        // The 3 added skill levels come on top of level 1: the cooldown falls by 1 per level from
        // 28, so level 4 has 25.
        Assert.Equal((12, 15, 25), (unit.baseAgility, unit.baseCounterRate, unit.baseSkill1CoolDown));
        Assert.Equal([UnitTag.Walk, UnitTag.Tricky], unit.tags);
        // The job's run brings 1 and 2, the card brings 2 again, and duplicates are kept.
        Assert.Equal([1, 2, 2], unit.passiveSkills.Select(static passive => passive.skill!.id));
        Assert.Empty(_errors);
    }

    [Fact]
    public void AttacksComeFromTheirRowsAndMotions()
    {
        var unit = SetUp();

        // The two frames of motion 1 make two attacks; motion 11 names no frame and gets a single
        // one at 30.
        Assert.Equal((2, 30), (unit.normalAttack!.attackCount, unit.skill1Attack!.attackFrame.Single().frame));
        // The run of three starting at 1 has no row for 3, so that part is skipped. Tag 9 in the
        // group is dropped in the same way.
        Assert.Equal([1, 2], unit.normalAttack.attack1.Select(static part => part.mstAttack.id));
        Assert.Equal([1], unit.normalAttack.attack1[0].tags.Select(static tag => tag.id));
        // The first skill consists of a revival buff alone, so it counts as a resurrection and not
        // as an attack.
        Assert.Equal((true, false, true), (unit.normalAttack.isAttack, unit.skill1Attack.isAttack, unit.skill1Attack.isResurrection));
        Assert.Null(unit.skill2Attack);
    }

    [Fact]
    public void AResumedUnitKeepsWhatItsCardsGive()
    {
        var unit = SetUp(continueLoad: true);

        // Stats are worked out as for a new unit, but a resumed one gets no passive skills from
        // Initialize.
        Assert.Equal((1157, 353, 0), (unit.maxHP, unit.baseAttackPhysical, unit.passiveSkills.Length));
    }

    [Fact]
    public void AUnitFightsOnWithoutWhatTheTablesLack()
    {
        (_entry.weapon_mst_id, _entry.cloth_mst_ids, _entry.memoria_mst_ids) = (99, [98], [97]);
        _tables.mst_jobs![0]!.weaponType = WeaponType.Bow;

        var unit = SetUp();

        // What remains is the unit and its job: 1000 + 100 HP and 200 + 10 attack. There is no
        // normal attack either.
        Assert.Equal((1100, 210, null), (unit.maxHP, unit.baseAttackPhysical, unit.normalAttack));
        Assert.Equal(4, _errors.Count);
        // Cleared so that the last check covers only the attack made without a normalAttack.
        _errors.Clear();
        _field.Attack(unit);
        Assert.Empty(_errors);
    }

    UnitController SetUp(bool continueLoad = false)
    {
        // The tables have to be in place before Initialize looks up the ids of the entry.
        MasterDecoder.SetupMaster(TestRules.Fill(_tables));
        var unit = _field.Player();
        // The ids 1 and 11 match the skillModelId of the two attack rows; that is how an attack
        // finds its motion.
        var motions = new UnitDatabase.Unit
        {
            motionSet = [new() { skills = [Motion(1, 5, 3), Motion(11)] }],
        };
        unit.Initialize(null, null, null, null, null, null, null, null, false, motions, _entry, continueLoad);
        return unit;
    }

    static UnitSkillMotionTemplate Motion(int id, params int[] frames) => new()
    {
        skillModelId = id,
        skill = new() { Length = 2 },
        attackFrame = [.. frames.Select(static frame => new UnitMotionTemplate.AttackFrame { frame = frame })],
    };
}
