namespace Tomoshibi;

// What a unit is called, where it belongs and how it looks, by its master id. The texts are those of its series.
public static partial class UnitManager
{
    const string NoName = "noname";
    /// <summary>
    /// What GetSeriesID gives for an unknown unit. It is then searched for like any other series,
    /// by SkillIconOf for instance.
    /// </summary>
    const int NoSeries = 1000;
    /// <summary>
    /// Takes the place of a series id in the icon's name when there is no unit to show.
    /// </summary>
    const int UnknownIcon = 999999;

    /// <summary>
    /// Comes from the unit's own row, unlike the full name and the title, which units of one series
    /// share.
    /// </summary>
    public static string GetName(int mstUnitId) => MstUnit.instance.Search(mstUnitId)?.name ?? NoName;

    public static string GetFullName(int mstUnitId) => TextOf(mstUnitId)?.fullname ?? NoName;

    public static string GetTitleName(int mstUnitId) => TextOf(mstUnitId)?.name ?? NoName;

    public static string GetRuby(int mstUnitId) => TextOf(mstUnitId)?.ruby ?? "";

    public static string GetIllustrator(int mstUnitId) => TextOf(mstUnitId)?.illustrator ?? NoName;

    public static string GetFlavorText(int mstUnitId) => TextOf(mstUnitId)?.flavor ?? "";

    public static string GetVoiceActor(int mstUnitId) => TextOf(mstUnitId)?.voice ?? NoName;

    /// <summary>
    /// Ends in the label only; the caller has to append the level.
    /// </summary>
    public static string GetUnitComment(int mstUnitId) =>
        MstUnit.instance.Search(mstUnitId) is { } row ? row.name + " Lv" : "";

    public static string GetEventBonus(Unit unit) => "";

    public static int GetSeriesID(int mstUnitId) => MstUnit.instance.Search(mstUnitId)?.unitSeriesId ?? NoSeries;

    /// <summary>The series of an owned unit.</summary>
    public static int GetSeriesID(long unitId) => GetSeriesID(GetMstUnitID(unitId));

    public static int GetRarity(int mstUnitId) => MstUnit.instance.Search(mstUnitId)?.rarity ?? 1;

    /// <summary>
    /// The same for every known unit; 0 tells that the id is unknown.
    /// </summary>
    public static int GetMaxRarity(int mstUnitId) => MstUnit.instance.Search(mstUnitId) is null ? 0 : UnitMaxRarity;

    public static int GetGrade(int mstUnitId) => MstUnit.instance.Search(mstUnitId)?.grade ?? 1;

    public static UnitElementType GetClass(int mstUnitId) => GetElementType(mstUnitId);

    public static UnitElementType GetElementType(int mstUnitId) =>
        MstUnit.instance.Search(mstUnitId)?.battleType ?? UnitElementType.None;

    /// <summary>The icon's frame; units have frames up to grade 3.</summary>
    public static int GetRarityGradeIndex(int mstUnitId)
    {
        var grade = GetGrade(mstUnitId);
        // A grade above 3 gets index 0. An unknown unit counts as grade 1 and rarity 1.
        return grade > 3 ? 0 : PlayerUtils.RarityGradeIndex(grade, GetRarity(mstUnitId));
    }

    public static string GetIconResourceName(Unit? unit) => GetIconResourceName(unit?.mst_id ?? 0);

    public static string GetIconResourceName(int mstUnitId)
    {
        if (MstUnit.instance.Search(mstUnitId) is { } row) return ResourceNames.UnitIcon(row.unitSeriesId);

        // Id 0 stands for no unit, as the overload passes for null, so only other unknown ids are
        // worth a warning.
        if (mstUnitId != 0) Log.Warning($"マスターデータに無い情報が指定されている:UnitMstID={mstUnitId}");
        return ResourceNames.UnitIcon(UnknownIcon);
    }

    public static int GetSkillIconID1(int mstUnitId) => SkillIconOf(mstUnitId, attacks => attacks.skill1Atk);

    public static int GetSkillIconID2(int mstUnitId) => SkillIconOf(mstUnitId, attacks => attacks.skill2Atk);

    public static int GetPassiveSkillIconID(int mstUnitId) => 0;

    /// <summary>The kind of damage that the unit's skills do: that of the first one which has any.</summary>
    public static UnitTag GetSkillAttribute(int mstUnitId)
    {
        // The attack set is found through the first job here, whereas the skill icons find theirs
        // by the series id.
        var job = MstJob.instance.Search(MstUnit.instance.Search(mstUnitId)?.jobId1 ?? 0);
        if (MstUnitAttackSet.instance.Search(job?.unitAttackId1 ?? 0) is not { } attacks) return UnitTag.None;

        var first = AttributeOf(attacks.skill1Atk);
        // The second skill counts only if the first has no kind: None and Fire give Fire, Ice and
        // Fire give Ice.
        return first != UnitTag.None ? first : AttributeOf(attacks.skill2Atk);
    }

    public static string GetSkillAttributeText(int mstUnitId) => UnitTagToString(GetSkillAttribute(mstUnitId));

    public static string UnitTagToString(UnitTag tag) => tag switch
    {
        UnitTag.Male => "男性",
        UnitTag.Female => "女性",
        UnitTag.Walk => "歩行",
        UnitTag.Fly => "飛行",
        UnitTag.Fire => "火",
        UnitTag.Ice => "氷",
        UnitTag.Elec => "電",
        UnitTag.Wind => "風",
        UnitTag.Light => "光",
        UnitTag.Dark => "闇",
        UnitTag.Cut => "斬",
        UnitTag.Stab => "突",
        UnitTag.Blow => "打",
        UnitTag.Spell => "魔",
        _ => "無",
    };

    /// <summary>The group of tags that the unit has; 0 for none.</summary>
    public static int GetUnitTag(Unit? unit) => unit is null ? 0 : RowOf(unit)?.unitTagId ?? 0;

    public static int[] GetTagGroup_AllTagID(int groupId) =>
        [.. MstUnitTagGroup.instance.list.Where(row => row.groupId == groupId).Select(row => row.tagId)];

    /// <summary>Some cards fit only units with a certain tag.</summary>
    public static bool CheckAbleToEquipMemoria(Unit unit, Memorial memoria)
    {
        var tag = MemoriaManager.GetEquipTagID(memoria);
        // Tag 0 means that the card fits everyone. Otherwise the unit needs a group that holds the
        // tag: with tags 3 and 7 in its group, a card for 7 fits and one for 5 does not. A unit
        // without a group fails.
        return tag == 0 || GetUnitTag(unit) is > 0 and var group && GetTagGroup_AllTagID(group).Contains(tag);
    }

    public static MstWeapon.Param? GetDefaultWeapon(int mstUnitId) => GameCalculation.GetDefaultWeapon(mstUnitId);

    /// <summary>The clothes that the unit's model wears, underwear included.</summary>
    public static List<MstAvatar.Param> GetDefaultAvatars(int mstUnitId)
    {
        if (MstDefaultAvatar.instance.Search(mstUnitId) is not { } outfit) return [];

        int[] parts = [outfit.downer, outfit.head, outfit.upper, outfit.innerUpper, outfit.innerDowner];
        // Places without clothes and ids without a row drop out, so the list can be shorter than
        // five and a position in it does not tell the body part.
        return [.. parts.Where(id => id > 0).Select(MstAvatar.instance.Search).OfType<MstAvatar.Param>()];
    }

    /// <summary>
    /// Null if either the unit or its series' text is missing; callers turn both into the same
    /// fallback.
    /// </summary>
    static MstUnitText.Param? TextOf(int mstUnitId) =>
        MstUnit.instance.Search(mstUnitId) is { } row ? MstUnitText.instance.Search(row.unitSeriesId) : null;

    /// <summary>
    /// The lambda picks which skill of the set is meant. A gap at any step gives 0.
    /// </summary>
    static int SkillIconOf(int mstUnitId, Func<MstUnitAttackSet.Param, int> skill) =>
        MstUnitAttackSet.instance.Search(GetSeriesID(mstUnitId)) is { } attacks
            ? MstUnitAttack.instance.Search(skill(attacks))?.iconId ?? 0
            : 0;

    static UnitTag AttributeOf(int attackId) => MstAttack.instance.Search(attackId)?.weakPoint ?? UnitTag.None;
}
