namespace Tomoshibi;

// Levels and experience, and the same for the friendship with a unit.
public static partial class UnitManager
{
    public static int GetMaxLevel(int rarity) => MstUnitLevel.instance.Search(rarity)?.maxLevel ?? 1;

    public static List<MstUnitLevelExp.Param> _GetTargetExpTables(int mstUnitId) =>
        MstUnit.instance.Search(mstUnitId) is { } row ? CurveOf(row.expTypeId) : [];

    public static MstUnitLevelExp.Param? _GetTargetExpTable(int type, int level) => CurveOf(type).AtLevel(level);

    /// <summary>What the unit's level takes, for its gauge.</summary>
    public static int GetNextBaseExp(Unit unit) => _GetTargetExpTables(unit.mst_id).GaugeSpanOf(unit.level, UnitMaxLv);

    /// <summary>What of a total the unit gained within the level that it stands at.</summary>
    public static int GetNextExp(Unit unit, int exp) => _GetTargetExpTables(unit.mst_id).GainedOf(exp);

    /// <summary>What the unit's level takes; 0 at its cap.</summary>
    public static int GetNextLevelExp(Unit unit) =>
        RowOf(unit) is { } row && unit.level != row.levelCap ? GetNextTableExp(row.expTypeId, unit.level) : 0;

    public static MstUnitLevelExp.Param? GetNext_UnitLevelExpParam(Unit unit) =>
        RowOf(unit) is { } row && unit.level != row.levelCap ? _GetTargetExpTable(row.expTypeId, unit.level + 1) : null;

    public static int GetNextTableExp(int type, int level) => CurveOf(type).SpanOf(level);

    public static ExpData GetLevelAndNextExp(int type, int exp, int maxLevel) => CurveOf(type).StandOf(exp, maxLevel);

    /// <summary>The unit's level after it has gained experience.</summary>
    public static int GetAttainedLevel(Unit unit, int addExp) => RowOf(unit) is { } row
        ? CurveOf(row.expTypeId).LevelAfter(unit.level, unit.exp + addExp, GetMaxLevel(row.rarity))
        : unit.level;

    public static int GetFriendshipMaxLevel() => UnitBondLvMax;

    public static List<MstUnitFriendshipLevelExp.Param> GetTargetFriendshipExpTables(int mstUnitId) =>
        MstUnit.instance.Search(mstUnitId) is { } row ? FriendshipCurveOf(row.friendshipTypeId) : [];

    /// <summary>What a friendship level takes, for its gauge.</summary>
    public static int GetFriendshipNextTableExp(int mstUnitId, int level) =>
        GetTargetFriendshipExpTables(mstUnitId).GaugeSpanOf(level, UnitBondLvMax);

    /// <summary>What of a total was gained within the friendship level that it stands at.</summary>
    public static int GetFriendshipNextExp(Unit unit, int exp) =>
        GetTargetFriendshipExpTables(unit.mst_id).GainedOf(exp);

    public static MstUnitFriendshipLevelExp.Param? GetFriendshipNextLevelExpParam(Unit unit) =>
        GetTargetFriendshipExpTables(unit.mst_id).AtLevel(unit.favorite_level + 1);

    /// <summary>What is missing to the next friendship level; 0 at the last, and where new tables ask for less than the unit has.</summary>
    public static int GetFriendshipRestExpForNextLevel(Unit unit) =>
        GetFriendshipNextLevelExpParam(unit) is { } next ? Math.Max(0, next.exp - unit.favorite_exp) : 0;

    public static ExpData GetFriendshipLevelAndNextExp(int type, int exp, int maxLevel)
    {
        var stand = FriendshipCurveOf(type).StandOf(exp, maxLevel);
        stand.MaxLevel = maxLevel;
        return stand;
    }

    static List<MstUnitLevelExp.Param> CurveOf(int type) =>
        MstUnitLevelExp.instance.list.FindAll(row => row.type == type);

    static List<MstUnitFriendshipLevelExp.Param> FriendshipCurveOf(int type) =>
        MstUnitFriendshipLevelExp.instance.list.FindAll(row => row.type == type);
}
