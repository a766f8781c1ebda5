/*
 * Every entry is finished by the MakeEntryUnit that takes a row of MstUnit; it picks the weapon,
 * outfit, HP and models. Units from a player's records (own, lent or arena opponents) first pass
 * through the private overload, which copies levels and memorias and sums the sphere board. Map
 * enemies and support characters go there directly. The caller has to set the level and any weapon
 * before, since HP and the default weapon depend on them. Null means that there is no such unit,
 * and callers must expect it.
 */
namespace Tomoshibi;

// Makes the units' entries from the player's records and the tables. Who can't be found is told in the log and has none.
public sealed partial class GameInfo
{
    /// <summary>The tables give a unit's stats at level 1 and at this one.</summary>
    const int UnitLevels = 50;

    /// <param name="uid">One of the player's own units.</param>
    public static GameEntryUnit? MakePlayerEntryUnit(
        long uid, long memoria1, long memoria2, int posIdx, int posX, int posZ, bool leader)
    {
        if (Player.SearchUnit(uid) is not { } unit) return NotFound($"Unit UnitId :{uid}");

        // Without a weapon the id stays 0, which makes MakeEntryUnit choose the unit's default;
        // its level is then 1.
        var weapon = Player.SearchWeapon(unit.weapon);
        // Pieces that can't be found are gone before ids and levels are split into two arrays, so
        // both still match by index.
        var subWeapons = FindAll(unit.sub_weapons, Player.SearchWeapon);
        var subCloths = FindAll(unit.sub_cloths, Player.SearchCloth);
        var entry = new GameEntryUnit
        {
            isPlayerSide = true,
            leader = leader,
            weapon_mst_id = weapon?.mst_id ?? 0,
            weapon_level = weapon?.level ?? 1,
            sub_weapon_mst_ids = Array.ConvertAll(subWeapons, piece => piece.mst_id),
            sub_weapon_levels = Array.ConvertAll(subWeapons, piece => piece.level),
            sub_avatar_mst_ids = Array.ConvertAll(subCloths, piece => piece.mst_id),
            sub_avatar_levels = Array.ConvertAll(subCloths, piece => piece.level),
        };
        Memorial?[] memorias = [Player.SearchMemoria(memoria1), Player.SearchMemoria(memoria2)];
        // The worn cloths are passed on for the player's own units alone; the other makers leave
        // the unit in its default outfit.
        return MakeEntryUnit(entry, unit, memorias, posIdx, posX, posZ, FindAll(unit.cloths, Player.SearchCloth));
    }

    /// <param name="friend">The unit that another player lends.</param>
    public static GameEntryUnit? MakeFriendEntryUnit(TeamSupportUnitSlot? friend, int posIdx, int posX, int posZ)
    {
        // Having no friend is normal, so nothing is logged.
        if (friend?.unit is null) return null;

        // No weapon id is set, so a lent unit fights with its default weapon at level 1.
        var entry = new GameEntryUnit { isPlayerSide = true, isFriendUnit = true, weapon_level = 1 };
        return MakeEntryUnit(entry, friend.unit, [friend.memoria1, friend.memoria2], posIdx, posX, posZ);
    }

    /// <summary>
    /// isPlayerSide stays false, which makes BattleUnits hide the unit until its wave begins.
    /// </summary>
    public static GameEntryUnit? MakeArenaEnemyEntryUnit(Unit? su, Memorial? m1, Memorial? m2, int posIdx, int posX, int posZ) =>
        su is null ? null : MakeEntryUnit(new GameEntryUnit { weapon_level = 1 }, su, [m1, m2], posIdx, posX, posZ);

    /// <summary>
    /// The id is whatever the caller knows the enemy by: the row of the map's enemy, or a player's
    /// unit in the test modes.
    /// </summary>
    public static GameEntryUnit? MakeEnemyEntryUnit(
        long id, int unit_mst_id, int unit_level, int posIdx, int posX, int posZ, bool boss)
    {
        if (MstUnit.instance.Search(unit_mst_id) is not { } mstUnit) return NotFound($"MstUnit UnitId :{unit_mst_id}");

        return MakeEntryUnit(mstUnit, new GameEntryUnit
        {
            id = id, unit_level = unit_level, weapon_level = 1, posIdx = posIdx, posX = posX, posZ = posZ, boss = boss,
        });
    }

    /// <param name="sid">The party's support character; negative for none.</param>
    public static SupportInfo? MakeSupportEntryUnit(long sid)
    {
        // A negative id means that nobody was chosen and isn't logged. From 0 up the character is
        // looked up, and a failure is logged.
        if (sid < 0) return null;

        if (Player.SearchSupportChar(sid) is not { } character)
        {
            NotFound($"SupportChar Id :{sid}");
            return null;
        }

        if (MstSupportchar.instance.Search(character.mst_id) is not { } mstSupportchar)
        {
            NotFound($"MstSupportchar Id :{character.mst_id}");
            return null;
        }

        if (MstUnit.instance.Search(mstSupportchar.charUnitId) is not { } mstUnit)
        {
            NotFound($"MstUnit SupportCharId :{mstSupportchar.charUnitId}");
            return null;
        }

        var level = character.level;
        // A level without a row gives a max_cost of 0.
        var cost = MstSupportcharLevelExp.instance.list.Find(row => row.type == mstSupportchar.expTypeId && row.level == level);
        // The division below is of integers and rounds down. Level 1 gives 0 / 9 + 1 = 1, level 2
        // gives 49 / 9 + 1 = 6, level 5 gives 196 / 9 + 1 = 22, and level 10 gives 441 / 9 + 1 =
        // 50.
        var info = new SupportInfo
        {
            mst_id = character.mst_id,
            // Levels 1 to 10 of a support character are levels 1 to 50 of its unit.
            unit_level = (49 * level - 49) / 9 + 1,
            skill_level = level,
            max_cost = cost?.maxCost ?? 0,
            skill1_cost = mstSupportchar.skill1Cost,
            skill2_cost = mstSupportchar.skill2Cost,
            skill3_cost = mstSupportchar.skill3Cost,
        };
        // The skill levels count from above the first, so level 1 adds 0. posX stays 0, which
        // would make this unit pass for the substitute; BattleUnits tells it apart because it
        // comes from supportUnit and not from frontUnits.
        info.unit = MakeEntryUnit(mstUnit, new GameEntryUnit
        {
            id = sid,
            supportchar_mst_id = mstSupportchar.id,
            unit_level = info.unit_level,
            unit_exp = character.exp,
            weapon_level = 1,
            isPlayerSide = true,
            isSupportUnit = true,
            add_skill_level_n = level - 1,
            add_skill_level_a = level - 1,
            add_skill_level_b = level - 1,
        });
        // A support without a unit is no support at all, so failing to make the entry drops the
        // costs as well.
        return info.unit is null ? null : info;
    }

    /// <summary>Completes an entry by what the unit's tables say.</summary>
    /// <param name="cloths">What the unit wears instead of its default outfit.</param>
    /// <returns>Null when the unit's job or weapon is missing.</returns>
    public static GameEntryUnit? MakeEntryUnit(MstUnit.Param mstUnit, GameEntryUnit entry, params Cloth[] cloths)
    {
        if (MstJob.instance.Search(mstUnit.jobId1) is not { } job)
        {
            Log.Error($"MstJob not found id:{mstUnit.jobId1}");
            return null;
        }

        // Only an unset weapon is replaced. One that is set but missing from the table makes the
        // entry fail below.
        if (entry.weapon_mst_id == 0) entry.weapon_mst_id = DefaultWeapon(mstUnit, job.weaponType);
        if (MstWeapon.instance.Search(entry.weapon_mst_id) is null)
        {
            Log.Error($"MstWeapon not found id:{entry.weapon_mst_id}");
            return null;
        }

        // The cloths have to be added before the avatar's ids and levels are copied to the entry
        // below.
        var avatar = new Avatar(mstUnit);
        foreach (var cloth in cloths) avatar.Add(MstAvatar.instance.Search(cloth.mst_id), cloth.level);

        // Given after the checks, so a unit that fails them uses up no id. BattleUnits.Restore
        // matches saved units by it.
        entry.uniqueId = GameStateSave.GenUniqueId();
        // Depends on unit_level, which must be set by now. A stage's offset can take an enemy past
        // level 50, and the level isn't clipped here. The sphere board's add_hp isn't included; it
        // stays in its own field.
        entry.hp = PlayerUtils.LerpByLevel(mstUnit.hpLv1, mstUnit.hpLv50, entry.unit_level, UnitLevels, levelClip: false);
        entry.maxHp = entry.hp;
        (entry.unit_mst_id, entry.unitSeriesId, entry.job_mst_id) = (mstUnit.id, mstUnit.unitSeriesId, job.id);
        entry.modelId = avatar.modelId;
        (entry.cloth_mst_ids, entry.cloth_levels) = (avatar.clothMstIds, avatar.clothLevels);
        (entry.head_mst_ids, entry.head_levels) = (avatar.headMstIds, avatar.headLevels);
        (entry.accessory_mst_ids, entry.accessory_levels) = (avatar.accessoryMstIds, avatar.accessoryLevels);
        (entry.shield_mst_id, entry.shield_level) = (avatar.shieldMstId, avatar.shieldLevel);
        // Comes last because it turns the weapon, job, cloth and shield ids set above into models.
        entry.MstLookUp();
        return entry;
    }

    /// <summary>
    /// For units from a player's records. It sets everything that depends on the record, then
    /// leaves the rest to the public overload, which needs unit_level.
    /// </summary>
    static GameEntryUnit? MakeEntryUnit(
        GameEntryUnit entry, Unit unit, Memorial?[] memorias, int posIdx, int posX, int posZ, params Cloth[] cloths)
    {
        if (MstUnit.instance.Search(unit.mst_id) is not { } mstUnit) return NotFound($"MstUnit UnitId :{unit.id}");

        // Empty memoria places are dropped first, so ids and levels match by index. A lone second
        // memoria therefore ends up at index 0.
        var cards = memorias.OfType<Memorial>().ToArray();
        (entry.id, entry.unit_level, entry.unit_exp) = (unit.id, unit.level, unit.exp);
        (entry.favorite_level, entry.favorite_exp) = (unit.favorite_level, unit.favorite_exp);
        (entry.posIdx, entry.posX, entry.posZ) = (posIdx, posX, posZ);
        entry.memoria_mst_ids = Array.ConvertAll(cards, card => card.mst_id);
        entry.memoria_levels = Array.ConvertAll(cards, card => card.level);
        AddSphereBoard(entry, unit);
        return MakeEntryUnit(mstUnit, entry, cloths);
    }

    /// <summary>
    /// Adds up the cells of all panels: two cells with addAttack 5 and 7 give 12, and an id listed
    /// twice counts twice. Ids that are 0 or not in the table are skipped without a log.
    /// </summary>
    static void AddSphereBoard(GameEntryUnit entry, Unit unit)
    {
        foreach (var id in (unit.sphere_panels ?? []).SelectMany(panel => panel.mst_sphere_board_ids ?? []))
        {
            if (id == 0 || MstSphereBoard.instance.Search(id) is not { } cell) continue;

            entry.add_attack += cell.addAttack;
            entry.add_damage += cell.addDamage;
            entry.add_critical_chance += cell.addCriticalChance;
            entry.add_critical_damage += cell.addCriticalDamage;
            entry.add_defense += cell.addDefense;
            entry.add_resistance += cell.addResistance;
            entry.add_counter_chance += cell.addCounterChance;
            entry.add_hp += cell.addHp;
            entry.add_agility += cell.addAgility;
            entry.add_doubleattack_chance += cell.addDoubleattackChance;
            entry.add_skill_level_a += cell.addSkillLevelA;
            entry.add_skill_level_b += cell.addSkillLevelB;
        }
    }

    /// <summary>
    /// The first of the unit's three weapon types that fits the job wins. If none fits, the 0 goes
    /// on to the caller's lookup in MstWeapon.
    /// </summary>
    static int DefaultWeapon(MstUnit.Param unit, WeaponType type) =>
        unit.weaponType1 == type ? unit.weaponId1
        : unit.weaponType2 == type ? unit.weaponId2
        : unit.weaponType3 == type ? unit.weaponId3
        : 0;

    /// <summary>
    /// Keeps the order but leaves out what isn't found, so the result may be shorter than ids:
    /// three ids with one unknown give two pieces. Null gives an empty array.
    /// </summary>
    static T[] FindAll<T>(long[]? ids, Func<long, T?> search) where T : class => [.. (ids ?? []).Select(search).OfType<T>()];

    /// <summary>
    /// Returns null so that a caller can log and leave in one expression. MakeSupportEntryUnit has
    /// another return type and uses it for the log alone.
    /// </summary>
    static GameEntryUnit? NotFound(string what)
    {
        Log.Error($"Not Found {what})");
        return null;
    }
}
