/*
 * Checks the totals, ranks and price rates that UnitManager derives for a unit, and the
 * interpolation in PlayerUtils below them. A total is built from the value on the level curve, the
 * additions of the job, those of the opened sphere boards and an extra amount given by the caller.
 * The constructor sets one unit, one job and three boards, with numbers that let the tests write
 * each part of a sum separately. The unit s_grown ties them together by their ids.
 */
namespace Tomoshibi.Tests;

public class UnitStatTests
{
    /// <summary>
    /// One instance serves all cases of the class, so a test that changed it would disturb the
    /// others. The panel without boards and the ids 0 and 99, which have no row, must add nothing.
    /// </summary>
    static readonly Unit s_grown = new()
    {
        mst_id = 1,
        job_id = 3,
        level = 11,
        sphere_panels = [new() { mst_sphere_board_ids = [5, 6] }, new(), new() { mst_sphere_board_ids = [0, 7, 99] }],
    };

    public UnitStatTests() => TestRules.Set(new()
    {
        mst_units =
        [
            new()
            {
                // From level 1 to 50 there are 49 steps, so 4900 more HP is 100 a level and 49
                // more strength is 1 a level. Agility grows by 48 instead, to force a fraction.
                id = 1, grade = 2,
                hpLv1 = 1000, hpLv50 = 5900, strengthLv1 = 10, strengthLv50 = 59, defenseLv1 = 59, defenseLv50 = 10,
                courageLv1 = 7, courageLv50 = 7, agilityLv1 = 0, agilityLv50 = 48,
                dexterity = 1, fortitude = 4, luck = 0, charisma = 9, potential = 12, sanity = 3, reflexes = 6,
            },
        ],
        mst_jobs =
        [
            new()
            {
                id = 3, name = "弓使い", addAttack = 100, addCritical = 4, addResistance = 5, addDexterity = 2, addFortitude = 2,
                addCharisma = 1, addPotential = 1, addSanity = 1, addReflexes = 1, addLuck = 1,
            },
        ],
        mst_sphere_boards =
        [
            new() { id = 5, addHp = 50, addAttack = 1, addDamage = 3, addCriticalDamage = 1, addSkillLevelA = 1, addAccessorySlot = 1 },
            new() { id = 6, addHp = 30, addDefense = 2, addAgility = 3, addCriticalDamage = 2, addSkillLevelB = 1 },
            new() { id = 7, addCriticalChance = 6, addResistance = 7, addCounterChance = 8, addDoubleattackChance = 9, addSkillLevelA = 1 },
        ],
    });

    [Fact]
    public void TotalsAddTheJobAndTheOpenedCellsToTheCurve()
    {
        // Level 11 is ten steps up: 1000 + 4900 * 10 / 49 = 2000. Boards 5 and 6 add 50 + 30, and
        // the second argument adds 5.
        Assert.Equal(2000 + 80 + 5, UnitManager.GetTotalHP(s_grown, 5));
        Assert.Equal(20 + 100 + 1, UnitManager.GetTotalAttack(s_grown, 0));
        // Defence falls along its curve, from 59 to 49 after ten steps, so a negative slope is
        // covered too.
        Assert.Equal(49 + 2, UnitManager.GetTotalDefence(s_grown, 0));
        Assert.Equal(7 + 1, UnitManager.GetTotalMagicDefence(s_grown, 1));
        Assert.Equal(9 + 3, UnitManager.GetTotalAgility(s_grown, 0)); // 480 / 49, cut
        Assert.Equal(103, UnitManager.GetTotalDamage(s_grown, 0));
        Assert.Equal(0 + 4 + 6, UnitManager.GetTotalCriticalChance(s_grown, 0));
        Assert.Equal(154, UnitManager.GetTotalCriticalDamage(s_grown, 0)); // 150 * 1.03, cut
        Assert.Equal(6 + 5 + 7, UnitManager.GetTotalResistance(s_grown, 0));
        Assert.Equal(10 + 8 + 2, UnitManager.GetTotalCounterChance(s_grown, 2));
        Assert.Equal(0 + 10 + 9, UnitManager.GetTotalDoubleAttackChange(s_grown, 0));
        // Skill level A comes from boards 5 and 7, which lie in different panels, so the sum has
        // to run across panels.
        Assert.Equal((2, 1, 1),
            (UnitManager.GetBoardSkillLevelA(s_grown), UnitManager.GetBoardSkillLevelB(s_grown), UnitManager.GetBoardAddAccessorySlot(s_grown)));
    }

    [Fact]
    public void WithoutMasterRowsOnlyTheFixedPartsRemain()
    {
        var unknown = new Unit { mst_id = 77, job_id = 77, level = 50 };

        Assert.Equal((0, 0, 0),
            (UnitManager.GetTotalHP(unknown, 0), UnitManager.GetTotalAttack(unknown, 0), UnitManager.GetTotalCriticalChance(unknown, 0)));
        // The bases 100, 150 and 10 do not depend on a master row, unlike the curve values, which
        // drop to 0.
        Assert.Equal((100, 150, 10), (UnitManager.GetTotalDamage(unknown, 0),
            UnitManager.GetTotalCriticalDamage(unknown, 0), UnitManager.GetTotalDoubleAttackChange(unknown, 0)));
        Assert.Equal(("", 0), (UnitManager.GetJobName(unknown), UnitManager.GetBoardHP(null)));
    }

    /// <summary>
    /// The formula is first + (last - first) * (level - 1) / (lastLevel - 1), with the fraction
    /// cut: 100 + 400 * 9 / 19 = 289. Without clipping, level 21 runs on to 100 + 400 * 20 / 19 =
    /// 521. A last level of 1 would make the divisor 0, so the first value is returned.
    /// </summary>
    [Theory]
    [InlineData(100, 500, 10, 20, true, 289)]
    [InlineData(100, 500, 21, 20, true, 500)]
    [InlineData(100, 500, 21, 20, false, 521)]
    [InlineData(100, 500, 0, 20, true, 100)]
    [InlineData(100, 500, 40, 1, false, 100)]
    [InlineData(10, 5, 2, 10, true, 10)] // -5 / 9 is cut to 0
    public void AStatGrowsInWholeSteps(int first, int last, int level, int lastLevel, bool clip, int expected) =>
        Assert.Equal(expected, PlayerUtils.LerpByLevel(first, last, level, lastLevel, clip));

    /// <summary>
    /// The value ranked is the unit's own plus the job's addition, as for Dextrity, 1 + 2 = 3. The
    /// cases sit on the borders: 3 is still C, 4 and 6 are B, and 7 is A.
    /// </summary>
    [Theory]
    [InlineData(UnitParameterType.None, UnitParameterRank.C)]
    [InlineData(UnitParameterType.Dextrity, UnitParameterRank.C)] // 3
    [InlineData(UnitParameterType.Sanity, UnitParameterRank.B)] // 4
    [InlineData(UnitParameterType.Fortitude, UnitParameterRank.B)] // 6
    [InlineData(UnitParameterType.Reflexes, UnitParameterRank.A)] // 7
    [InlineData(UnitParameterType.Charisma, UnitParameterRank.S)] // 10
    [InlineData(UnitParameterType.Potential, UnitParameterRank.SS)] // 13
    [InlineData(UnitParameterType.Luck, UnitParameterRank.C)] // 1
    public void AParameterHasARank(UnitParameterType type, UnitParameterRank rank) =>
        Assert.Equal(rank, UnitManager.GetParameterRank(s_grown, type));

    [Fact]
    public void APriceFollowsTheGrade()
    {
        // Two rows share grade 2, to show that the first match wins; without a list the rate is 1.
        RateByGrade[] rates = [new() { grade = 1, rate = 3 }, new() { grade = 2, rate = 1.5f }, new() { grade = 2, rate = 9 }];

        Assert.Equal((1.5f, 1f), (UnitManager.GetRateByGrade(s_grown, rates), UnitManager.GetRateByGrade(s_grown, null)));
    }
}
