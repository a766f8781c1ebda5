namespace Tomoshibi;

/// <summary>The rules of support characters: levels, skill costs, names and icons.</summary>
public static class SupportCharManager
{
    public const int SupportCharLvMax = 10;

    const int UnknownIcon = 999999;

    public static SupportChar? GetSupportChar(long id) => Player.SearchSupportChar(id);

    public static int GetMstSupportCharID(long id) => GetSupportChar(id)?.mst_id ?? 0;

    /// <summary>Something to show for a character that the player does not own.</summary>
    public static SupportChar MakeDummySupportchar(int mst_id) => new() { mst_id = mst_id, level = 1 };

    public static string GetSupportCharName(int mst_id) => RowOf(mst_id)?.charName ?? "";

    public static string GetSupportCharComment(int mst_id) => RowOf(mst_id)?.charFlavor ?? "";

    public static string GetEventBonus(SupportChar character) => "";

    /// <param name="isFullSize">For the whole figure.</param>
    public static string GetIconResourceName(int mst_id, bool isFullSize = false)
    {
        if (RowOf(mst_id) is { } row) return isFullSize ? ResourceNames.SupportCharFull(row.charImageId) : ResourceNames.SupportCharIcon(row.charImageId);

        if (mst_id != 0) Log.Warning($"マスターデータに無い情報が指定されている:SupportcharMstID={mst_id}");
        return ResourceNames.SupportCharIcon(UnknownIcon);
    }

    public static int GetSkillIconID1(int mst_id) => GetSkillIconID(RowOf(mst_id)?.charSkillId1 ?? 0);

    public static int GetSkillIconID2(int mst_id) => GetSkillIconID(RowOf(mst_id)?.charSkillId2 ?? 0);

    public static int GetSkillIconID3(int mst_id) => GetSkillIconID(RowOf(mst_id)?.charSkillId3 ?? 0);

    public static int GetSkillIconID(int skillId) => MstSupportcharSkill.instance.Search(skillId)?.iconId ?? 0;

    public static string _GetUnitSkillText(string disp, int id, int level) =>
        UnitTextManager.GetSkillText(disp, id, level);

    public static int GetMaxLevel(int mst_id) => RowOf(mst_id)?.levelCap ?? 1;

    /// <summary>The points that the character's skills can spend in a battle; 0 above its cap.</summary>
    public static int GetCost(SupportChar character) =>
        character.level <= GetMaxLevel(character.mst_id)
            ? _GetTargetExpTables(character).AtLevel(character.level)?.maxCost ?? 0
            : 0;

    public static List<MstSupportcharLevelExp.Param> _GetTargetExpTables(SupportChar character) =>
        RowOf(character.mst_id) is { } row ? CurveOf(row.expTypeId) : [];

    public static MstSupportcharLevelExp.Param? _GetTargetExpTable(int type, int level) => CurveOf(type).AtLevel(level);

    public static MstSupportcharLevelExp.Param? GetNext_SupportcharLevelExpParam(SupportChar character) =>
        character.level == GetMaxLevel(character.mst_id)
            ? null
            : _GetTargetExpTables(character).AtLevel(character.level + 1);

    /// <summary>What is missing to the next level; 0 at the cap.</summary>
    public static int GetNextLevelExp(SupportChar character) =>
        GetNext_SupportcharLevelExpParam(character) is { } next ? next.exp - character.exp : 0;

    public static int GetNextTableExp(int type, int level) => CurveOf(type).SpanOf(level);

    public static ExpData GetLevelAndNextExp(int type, int exp, int maxLevel) => CurveOf(type).StandOf(exp, maxLevel);

    /// <summary>What the character's level takes, for its gauge.</summary>
    public static int GetNextBaseExp(SupportChar character) =>
        _GetTargetExpTables(character).GaugeSpanOf(character.level, SupportCharLvMax);

    /// <summary>What of a total the character gained within the level that it stands at.</summary>
    public static int GetNextExp(SupportChar character, int exp) => _GetTargetExpTables(character).GainedOf(exp);

    /// <summary>The character's level after it has gained experience.</summary>
    public static int GetAttainedLevel(SupportChar character, int addExp) =>
        _GetTargetExpTables(character).LevelAfter(character.level, character.exp + addExp, GetMaxLevel(character.mst_id));

    static MstSupportchar.Param? RowOf(int mst_id) => MstSupportchar.instance.Search(mst_id);

    static List<MstSupportcharLevelExp.Param> CurveOf(int type) =>
        MstSupportcharLevelExp.instance.list.FindAll(row => row.type == type);
}
