/*
 * Turns an entry and its master rows into a unit that can fight. Initialize drives it: it builds
 * the model if there is one, looks up rows, puts the attacks together, and then works out tags,
 * stats, memoria cards and antibody rates, each step reading fields the earlier ones filled. For a
 * resumed battle it leaves out the passive skills, which SideloadPassiveSkill adds from the save,
 * and StartOnDead marks units that had already fallen.
 */
namespace Tomoshibi;

// How a unit is made ready for battle. A row that the tables lack is logged and counts as empty: the unit fights on without it.
public abstract partial class UnitController
{
    /// <param name="model">Null for a fight that nobody watches.</param>
    /// <param name="entry">A <see cref="GameEntryUnit"/>.</param>
    /// <param name="continueLoad">The battle is resumed: passive skills come back with the saved state.</param>
    public void Initialize(
        Node? model, Node? rightWeapon, Node? leftWeapon, EquipMeshRoot[]? accessories, string[]? accessoryBones, Node[]? clothes,
        Node? cutinIcon, Material? cutinBossMaterial, bool reverse, UnitDatabase.Unit unit, EntryUnit entry, bool continueLoad)
    {
        // Set before anything else, since Known reads entryUnit for its log entry. Another kind of
        // entry makes the cast throw.
        entryUnit = (GameEntryUnit)entry;
        mstUnit = Known(MstUnit.instance.Search(entryUnit.unit_mst_id), entryUnit.unit_mst_id);
        var scale = mstUnit.size * 0.01f;
        if (model.Alive()) InstantiateModel(model, rightWeapon, leftWeapon, accessories, accessoryBones, clothes, reverse, scale);
        BaseInitialize(unit);
        // The size is a percentage: 120 scales by 1.2. A size of 0 means none was given, and would
        // otherwise shrink the unit to nothing.
        if (mstUnit.size is not (0 or 100)) cachedTransform.LocalScale = new(scale);
        this.cutinIcon = cutinIcon?.Get<UIIconData>();
        this.cutinBossMaterial = cutinBossMaterial;

        // The order matters. The attacks need the job row, the stats need the weapon row and the
        // attack set, and the memoria cards add to base values that SetUpStats assigns, so cards
        // applied earlier would be overwritten.
        LookUpRows();
        PickUpAttacks();
        GatherTags();
        if (!continueLoad) AddPassiveSkill(mstJob.passiveSkillId1, mstJob.passiveSkillId1Num);
        SetUpStats();
        AddMemorias(withPassiveSkills: !continueLoad);
        SetUpAntibodies();

        random = Runtime.Random.Next(ushort.MaxValue);
        state = State.Idle;
        XCrossFade(motionSet?.normal?.idle, 0.2f);
    }

    /// <summary>In a resumed battle: the unit had fallen before, and is off the field.</summary>
    public void StartOnDead()
    {
        // Sets the outcome directly instead of going through CommitDamage, so no knockdown or
        // death effect plays for a unit that fell earlier.
        hp = 0;
        state = State.Dead;
        DeadRetire = true;
    }

    /// <summary>Gives the unit passive skills whose ids follow each other.</summary>
    public void AddPassiveSkill(int id, int num)
    {
        // An id without a skill row or buff row is skipped, and the rest are still added.
        for (var i = 0; i < num; i++)
            if (SearchMstPassiveSkill(id + i) is { } passive) passiveSkills = [.. passiveSkills, passive];
    }

    /// <summary>Puts back the passive skills of an interrupted battle.</summary>
    public void SideloadPassiveSkill(GameUnitInfo.PassiveSkill?[]? saved)
    {
        foreach (var skill in saved ?? [])
        {
            // Saved ids and flags are kept, so a skill that was already cast isn't taken for a new
            // one. Unlike in AddPassiveSkill, an entry whose skill or buff row is gone is still
            // added, with null in its place.
            if (skill is null) continue;

            var passive = new PassiveSkillData
            {
                uniqueId = skill.uniqueId,
                skill = MstPassiveSkill.instance.Search(skill.skillId),
                buff = MstBuff.instance.Search(skill.buffId),
                priority = skill.priority,
                alive = skill.alive,
                cast = skill.cast,
            };
            passiveSkills = [.. passiveSkills, passive];
        }
    }

    /// <summary>
    /// Needs both rows; if either is missing there is no passive skill. Each result gets a new
    /// unique id.
    /// </summary>
    static PassiveSkillData? SearchMstPassiveSkill(int id)
    {
        if (MstPassiveSkill.instance.Search(id) is not { } skill || MstBuff.instance.Search(skill.buffId) is not { } buff) return null;
        return new() { uniqueId = GameStateSave.GenUniqueId(), skill = skill, buff = buff, priority = 1 };
    }

    void LookUpRows()
    {
        mstUnitText = MstUnitText.instance.Search(mstUnit.unitSeriesId);
        mstSupportchar = MstSupportchar.instance.Search(entryUnit.supportchar_mst_id);
        mstJob = Known(MstJob.instance.Search(entryUnit.job_mst_id), entryUnit.job_mst_id);
        mstWeapon = Known(MstWeapon.instance.Search(entryUnit.weapon_mst_id), entryUnit.weapon_mst_id);
        // Weapon types without a target rule get these rates.
        mstTargetRule = MstTargetRule.instance.list.Find(rule => rule.weaponType == mstWeapon.weaponType)
            ?? new() { rateZ1 = 5, rateZ2 = 2, rateZ3 = 1 };
        // An unknown id becomes an empty row instead of being dropped, so each avatar keeps the
        // index under which its level is stored.
        mstCloths = Avatars(entryUnit.cloth_mst_ids);
        mstHeads = Avatars(entryUnit.head_mst_ids);
        mstAccessoris = Avatars(entryUnit.accessory_mst_ids);
        // An id of 0 means no shield, which is not an error and isn't logged.
        mstShield = entryUnit.shield_mst_id == 0 ? null : Avatar(entryUnit.shield_mst_id);

        MstAvatar.Param[] Avatars(int[]? ids) => Array.ConvertAll(ids ?? [], Avatar);
        MstAvatar.Param Avatar(int id) => Known(MstAvatar.instance.Search(id), id);
    }

    void GatherTags()
    {
        // The element of the unit counts as a tag too. TagOf carries its distance from Powerful
        // over to UnitTag, so both enums must list the elements in the same order.
        UnitTag[] own = [mstUnit.tag1, mstUnit.tag2, mstUnit.tag3, mstUnit.tag4, mstUnit.tag5, TagOf(mstUnit.battleType)];
        tags = [.. own.Where(static tag => tag != UnitTag.None).Distinct()];
        unitTags = [.. MstUnitTagGroup.instance.list.Where(
            row => row.groupId == mstUnit.unitTagId && MstTag.instance.Search(row.tagId) is not null)];

        static UnitTag TagOf(UnitElementType element) =>
            element == UnitElementType.None ? UnitTag.None : element - UnitElementType.Powerful + UnitTag.Powerful;
    }

    /// <summary>
    /// Fills one rate for each id from 1 up to that of the last row; index i holds id i + 1. An id
    /// without a row takes the durability of the last row below it, or 100 if there is none. Rows 2
    /// with 80 and 4 with 50 give 100, 80, 80, 50. The rows must be sorted by id, since the last
    /// one sets the length.
    /// </summary>
    void SetUpAntibodies()
    {
        var rows = MstAntibody.instance?.list ?? [];
        if (rows.Count == 0) return;

        antibodyRates = new int[rows[^1].id];
        for (var i = 0; i < antibodyRates.Length; i++) antibodyRates[i] = rows.FindLast(row => row.id <= i + 1)?.durability ?? 100;
    }

    /// <summary>An empty row for one that is missing.</summary>
    T Known<T>(T? row, int id)
        where T : MasterRow<T>, new()
    {
        // Log and go on: callers get a row with default values and needn't check for null.
        if (row is null) Log.Error($"{typeof(T).DeclaringType?.Name} has no row {id}: unit({entryUnit.unit_mst_id})");
        return row ?? new();
    }
}
