namespace Tomoshibi;

/// <summary>
/// The rules of units: what they are called, how they grow and what the player can do with them. All answers come
/// from the master tables and the player's store; a missing row gives a neutral one.
/// </summary>
public static partial class UnitManager
{
    public const int UnitSubParamMax = 15; // full scale of the radar chart
    public const int UnitBondLvMax = 5;
    public const int UnitMaxLv = 50;
    public const int UnitMaxLvAwake = 5;
    public const int UnitMaxLvBoardCompletion = 5;
    public const int UnitMaxRarity = 5;
    public const int UnitSkillLvMax = 5;

    public static Unit? GetUnit(long unitId) => Player.SearchUnit(unitId);

    public static int GetMstUnitID(long unitId) => GetUnit(unitId)?.mst_id ?? 0;

    public static MstUnit.Param? GetMstUnitParam(long unitId) => GetUnit(unitId) is { } unit ? RowOf(unit) : null;

    /// <summary>The player's first unit of a series, whatever its evolution.</summary>
    public static Unit? GetUnitFromSeriesID(int seriesId) =>
        Array.Find(Player.units ?? [], unit => RowOf(unit)?.unitSeriesId == seriesId);

    /// <summary>No unit is ever away: those on an expedition can be used as well.</summary>
    public static bool IsAbsent(long unitId) => false;

    /// <summary>Something to show for a unit that the player does not own.</summary>
    public static Unit? MakeDummyUnit(int mstUnitId) => MstUnit.instance.Search(mstUnitId) is not { } row ? null : new()
    {
        mst_id = mstUnitId,
        job_id = row.jobId1,
        level = 1,
        cloths = [],
        sub_weapons = [],
        sub_cloths = [],
        sphere_panels = [],
    };

    /// <summary>Every level is at its highest.</summary>
    public static bool GetCompleted(Unit unit) =>
        RowOf(unit) is not null
        && unit.level >= UnitMaxLv
        && unit.sphere_board_level >= UnitMaxLvBoardCompletion
        && GetAwakeRank(unit) >= UnitMaxLvAwake;

    /// <summary>A placeholder of the dictionary for a unit that the player has never seen.</summary>
    public static bool IsDictionaryUndiscovered(Unit unit) => unit is { id: 0, created_at: "dummy" };

    /// <summary>A placeholder of the dictionary for a unit that the player has seen, but does not own.</summary>
    public static bool IsDictionaryNotPossession(Unit unit) => unit.id == 0 && !IsDictionaryUndiscovered(unit);

    public static int GetFavoriteUnitNum() => (Player.units ?? []).Count(unit => unit.is_favorite);

    /// <summary>The master id of one of the favourites; -1 without any.</summary>
    public static int GetFavoriteUnitRandom()
    {
        var favorites = Array.FindAll(Player.units ?? [], unit => unit.is_favorite);
        return favorites.Length == 0 ? -1 : favorites[Random.Shared.Next(favorites.Length)].mst_id;
    }

    static MstUnit.Param? RowOf(Unit unit) => MstUnit.instance.Search(unit.mst_id);
}
