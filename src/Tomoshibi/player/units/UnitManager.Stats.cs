/*
 * Works out a unit's stats on demand from its master row, its job row and the cells in its sphere
 * panels; no result is kept here. Growing stats start in Grown, chances in ChanceFrom, and OfJob
 * and OfBoard bring in what the job and the cells add. The totals then sum base, board_add and
 * board, except the two damage percentages, which go through Raised. The hidden parameters take a
 * path of their own: row plus job without the board, then a rank.
 */
namespace Tomoshibi;

// The stats that the menus show: grown with the level, raised by the job and by opened cells of the sphere board. The
// totals take one more bonus, board_add, for a cell that the player is about to open.
public static partial class UnitManager
{
    /// <summary>
    /// The level at which a stat reaches its Lv50 column. It has to match those columns, since
    /// another number would bend the growth of every stat that Grown computes.
    /// </summary>
    const int StatsMaxLevel = 50;

    public static int GetBaseMaxHp(Unit unit) => Grown(unit, row => (row.hpLv1, row.hpLv50));

    /// <summary>
    /// The job's bonus is flat and does not grow with the level. It still counts when the unit's
    /// row is missing and Grown gives 0.
    /// </summary>
    public static int GetBaseAttack(Unit unit) =>
        Grown(unit, row => (row.strengthLv1, row.strengthLv50)) + OfJob(unit, job => job.addAttack);

    public static int GetBaseDefence(Unit unit) => Grown(unit, row => (row.defenseLv1, row.defenseLv50));

    public static int GetBaseMagicDefence(Unit unit) => Grown(unit, row => (row.courageLv1, row.courageLv50));

    public static int GetBaseAgility(Unit unit) => Grown(unit, row => (row.agilityLv1, row.agilityLv50));

    public static int GetBaseDamage(Unit unit) => 100; // percent

    /// <summary>
    /// Starts from the row's own dexterity, so a job's addDexterity has no effect here; the job
    /// acts through addCritical. Dexterity 8 with addCritical 5 gives 14 + 5 = 19.
    /// </summary>
    public static int GetBaseCriticalChance(Unit unit) =>
        ChanceFrom(GetBaseDextrity(unit)) + OfJob(unit, job => job.addCritical);

    public static int GetBaseCriticalDamage(Unit unit) => 150; // percent

    public static int GetBaseResistance(Unit unit) =>
        ChanceFrom(GetBaseFortitude(unit)) + OfJob(unit, job => job.addResistance);

    public static int GetBaseCounterChance(Unit unit) => 10;

    /// <summary>
    /// The 10 is added after ChanceFrom has cut off negatives, so it is the least a unit can have:
    /// luck 0 gives 10, luck 6 gives 20.
    /// </summary>
    public static int GetBaseDoubleAttackChance(Unit unit) => ChanceFrom(GetBaseLuck(unit)) + 10;

    /// <summary>
    /// Takes null, as the other board sums do, and then gives 0, so a menu can ask before a unit is
    /// chosen.
    /// </summary>
    public static int GetBoardHP(Unit? unit) => OfBoard(unit, cell => cell.addHp);

    public static int GetBoardAtk(Unit? unit) => OfBoard(unit, cell => cell.addAttack);

    public static int GetBoardDef(Unit? unit) => OfBoard(unit, cell => cell.addDefense);

    public static int GetBoardMDef(Unit? unit) => 0; // no cell adds any

    public static int GetBoardAgi(Unit? unit) => OfBoard(unit, cell => cell.addAgility);

    public static int GetBoardDamage(Unit? unit) => OfBoard(unit, cell => cell.addDamage);

    public static int GetBoardCriticalChance(Unit? unit) => OfBoard(unit, cell => cell.addCriticalChance);

    public static int GetBoardCriticalDamage(Unit? unit) => OfBoard(unit, cell => cell.addCriticalDamage);

    public static int GetBoardResistance(Unit? unit) => OfBoard(unit, cell => cell.addResistance);

    public static int GetBoardCounterChance(Unit? unit) => OfBoard(unit, cell => cell.addCounterChance);

    public static int GetBoardDoubleAttackChance(Unit? unit) => OfBoard(unit, cell => cell.addDoubleattackChance);

    public static int GetBoardSkillLevelA(Unit? unit) => OfBoard(unit, cell => cell.addSkillLevelA);

    public static int GetBoardSkillLevelB(Unit? unit) => OfBoard(unit, cell => cell.addSkillLevelB);

    public static int GetBoardAddAccessorySlot(Unit? unit) => OfBoard(unit, cell => cell.addAccessorySlot);

    /// <summary>
    /// For the flat stats board_add is in points, the same measure as the cell's own column. Pass 0
    /// for the present value; the difference between both calls is the gain of the cell.
    /// </summary>
    public static int GetTotalHP(Unit unit, int board_add) => GetBaseMaxHp(unit) + board_add + GetBoardHP(unit);

    public static int GetTotalAttack(Unit unit, int board_add) => GetBaseAttack(unit) + board_add + GetBoardAtk(unit);

    public static int GetTotalDefence(Unit unit, int board_add) => GetBaseDefence(unit) + board_add + GetBoardDef(unit);

    /// <summary>
    /// GetBoardMDef is 0, so board_add alone can lift this above the base.
    /// </summary>
    public static int GetTotalMagicDefence(Unit unit, int board_add) =>
        GetBaseMagicDefence(unit) + board_add + GetBoardMDef(unit);

    public static int GetTotalAgility(Unit unit, int board_add) => GetBaseAgility(unit) + board_add + GetBoardAgi(unit);

    /// <summary>
    /// Here board_add is a percentage. It is summed with the opened cells first and applied once,
    /// so 10 and 10 give 120 and not 121.
    /// </summary>
    public static int GetTotalDamage(Unit unit, int board_add) =>
        Raised(GetBaseDamage(unit), board_add + GetBoardDamage(unit));

    public static int GetTotalCriticalChance(Unit unit, int board_add) =>
        GetBaseCriticalChance(unit) + board_add + GetBoardCriticalChance(unit);

    /// <summary>
    /// The percentage scales the base of 150 and is not added to it: 20 from the board gives 180,
    /// not 170.
    /// </summary>
    public static int GetTotalCriticalDamage(Unit unit, int board_add) =>
        Raised(GetBaseCriticalDamage(unit), board_add + GetBoardCriticalDamage(unit));

    public static int GetTotalResistance(Unit unit, int board_add) =>
        GetBaseResistance(unit) + board_add + GetBoardResistance(unit);

    public static int GetTotalCounterChance(Unit unit, int board_add) =>
        GetBaseCounterChance(unit) + board_add + GetBoardCounterChance(unit);

    public static int GetTotalDoubleAttackChange(Unit unit, int board_add) =>
        GetBaseDoubleAttackChance(unit) + board_add + GetBoardDoubleAttackChance(unit);

    public static int GetBaseDextrity(Unit unit) => RowOf(unit)?.dexterity ?? 0;

    public static int GetBaseFortitude(Unit unit) => RowOf(unit)?.fortitude ?? 0;

    public static int GetBasePotential(Unit unit) => RowOf(unit)?.potential ?? 0;

    public static int GetBaseCharisma(Unit unit) => RowOf(unit)?.charisma ?? 0;

    public static int GetBaseSanity(Unit unit) => RowOf(unit)?.sanity ?? 0;

    public static int GetBaseReflexes(Unit unit) => RowOf(unit)?.reflexes ?? 0;

    public static int GetBaseLuck(Unit unit) => RowOf(unit)?.luck ?? 0;

    public static int GetJobDextrity(Unit unit) => OfJob(unit, job => job.addDexterity);

    public static int GetJobFortitude(Unit unit) => OfJob(unit, job => job.addFortitude);

    public static int GetJobPotential(Unit unit) => OfJob(unit, job => job.addPotential);

    public static int GetJobCharisma(Unit unit) => OfJob(unit, job => job.addCharisma);

    public static int GetJobSanity(Unit unit) => OfJob(unit, job => job.addSanity);

    public static int GetJobReflexes(Unit unit) => OfJob(unit, job => job.addReflexes);

    public static int GetJobLuck(Unit unit) => OfJob(unit, job => job.addLuck);

    /// <summary>
    /// Feeds the rank only. The critical chance reads the base value, so a job's dexterity shows
    /// here but not there.
    /// </summary>
    public static int GetTotalDextrity(Unit unit) => GetBaseDextrity(unit) + GetJobDextrity(unit);

    public static int GetTotalFortitude(Unit unit) => GetBaseFortitude(unit) + GetJobFortitude(unit);

    public static int GetTotalPotential(Unit unit) => GetBasePotential(unit) + GetJobPotential(unit);

    public static int GetTotalCharisma(Unit unit) => GetBaseCharisma(unit) + GetJobCharisma(unit);

    public static int GetTotalSanity(Unit unit) => GetBaseSanity(unit) + GetJobSanity(unit);

    public static int GetTotalReflexes(Unit unit) => GetBaseReflexes(unit) + GetJobReflexes(unit);

    public static int GetTotalLuck(Unit unit) => GetBaseLuck(unit) + GetJobLuck(unit);

    /// <summary>
    /// Ranks the sum of row and job: 6 from the row and 3 from the job make 9, which is A. A type
    /// without a parameter counts as 0 and ranks C.
    /// </summary>
    public static UnitParameterRank GetParameterRank(Unit unit, UnitParameterType type) => GetParameterRank(GetTotalParameter(unit, type));

    /// <summary>One of the hidden parameters.</summary>
    public static int GetTotalParameter(Unit unit, UnitParameterType type) => type switch
    {
        UnitParameterType.Dextrity => GetTotalDextrity(unit),
        UnitParameterType.Fortitude => GetTotalFortitude(unit),
        UnitParameterType.Charisma => GetTotalCharisma(unit),
        UnitParameterType.Sanity => GetTotalSanity(unit),
        UnitParameterType.Reflexes => GetTotalReflexes(unit),
        UnitParameterType.Potential => GetTotalPotential(unit),
        UnitParameterType.Luck => GetTotalLuck(unit),
        _ => 0,
    };

    /// <summary>
    /// The arms are tried from the top, so they must stay in rising order. Each bound belongs to
    /// the next rank: 3 is C, 4 is B, 12 is S, 13 is SS. Negative values are C, and None is not
    /// given.
    /// </summary>
    public static UnitParameterRank GetParameterRank(int value) => value switch
    {
        < 4 => UnitParameterRank.C,
        < 7 => UnitParameterRank.B,
        < 10 => UnitParameterRank.A,
        < 13 => UnitParameterRank.S,
        _ => UnitParameterRank.SS,
    };

    /// <summary>The factor on a price for the unit's grade.</summary>
    public static float GetRateByGrade(MstUnit.Param? row, RateByGrade[]? rates) =>
        Array.Find(rates ?? [], rate => rate.grade == row?.grade)?.rate ?? 1;

    /// <inheritdoc cref="GetRateByGrade(MstUnit.Param?, RateByGrade[])"/>
    public static float GetRateByGrade(Unit unit, RateByGrade[]? rates) => GetRateByGrade(RowOf(unit), rates);

    public static int GetOpenSlotCount(Unit unit) => 0;

    public static string GetJobName(Unit unit) => GetJobName(unit.job_id);

    public static string GetJobName(int jobId) => MstJob.instance.Search(jobId)?.name ?? "";

    /// <summary>The kind of a job, which several can share.</summary>
    public static string GetJobType(int jobId) => MstJob.instance.Search(jobId)?.jobCategory switch
    {
        JobCategory.Swordsman => "けんし",
        JobCategory.HeavyWarrior => "たてもち",
        JobCategory.Hunter => "かりうど",
        JobCategory.Archer => "ゆみや",
        JobCategory.Miko => "みこ",
        JobCategory.Priest => "いのりて",
        JobCategory.StrikeFighter => "こぶし",
        JobCategory.Thief => "しのび",
        JobCategory.Gunner => "てっぽう",
        JobCategory.Scholar => "がくし",
        JobCategory.Witch => "まじない",
        JobCategory.Lancer => "やりもち",
        _ => "-",
    };

    // Levels above the last one go on along the line.
    static int Grown(Unit unit, Func<MstUnit.Param, (int First, int Last)> stat)
    {
        // A unit whose master row is missing shows 0 instead of failing.
        if (RowOf(unit) is not { } row) return 0;

        var (first, last) = stat(row);
        // levelClip is off so that a level beyond 50 is not held at the Lv50 value.
        return PlayerUtils.LerpByLevel(first, last, unit.level, StatsMaxLevel, levelClip: false);
    }

    /// <summary>
    /// The lambda picks the column of the job's row; an unknown job_id adds 0.
    /// </summary>
    static int OfJob(Unit unit, Func<MstJob.Param, int> bonus) =>
        MstJob.instance.Search(unit.job_id) is { } job ? bonus(job) : 0;

    /// <summary>
    /// Sums one column over the opened cells of all panels. A missing unit, panel list or id list
    /// counts as empty.
    /// </summary>
    static int OfBoard(Unit? unit, Func<MstSphereBoard.Param, int> bonus)
    {
        var sum = 0;
        foreach (var panel in unit?.sphere_panels ?? [])
        {
            foreach (var id in panel.mst_sphere_board_ids ?? [])
            {
                // Ids without a row are skipped, as is everything while the table itself is null.
                // An id listed twice counts twice.
                if (MstSphereBoard.instance?.Search(id) is { } cell) sum += bonus(cell);
            }
        }
        return sum;
    }

    /// <summary>
    /// Two points of chance for each point above 1. Parameters 0 and 1 both give 0, because the
    /// floor catches the -2 of a missing row; 10 gives 18.
    /// </summary>
    static int ChanceFrom(int parameter) => Math.Max(2 * parameter - 2, 0);

    /// <summary>
    /// Multiplies before it divides, because (100 + percent) / 100 alone would lose the fraction in
    /// whole numbers. The rest is dropped: 150 raised by 25 is 18750 / 100 = 187.
    /// </summary>
    static int Raised(int value, int percent) => value * (100 + percent) / 100;
}

/// <summary>
/// None has no arm in GetTotalParameter and so reads as 0.
/// </summary>
public enum UnitParameterType { None, Dextrity, Fortitude, Charisma, Sanity, Reflexes, Potential, Luck }

/// <summary>
/// Declared from lowest to highest, so ranks can be compared by their numbers.
/// </summary>
public enum UnitParameterRank { None, C, B, A, S, SS }
