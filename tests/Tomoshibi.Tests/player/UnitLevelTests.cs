/*
 * Checks how UnitManager turns experience totals into levels, gauges and remaining costs, for unit
 * levels and for friendship bonds. The constructor hands small tables to TestRules.Set, and
 * because xUnit builds a new instance for each case, they are set afresh before it. The tables
 * hold the total at which a level begins, not the cost of a step, so the expected spans are
 * differences between neighbouring rows. The last tests cover ids, rarities and levels that have
 * no row.
 */
namespace Tomoshibi.Tests;

public class UnitLevelTests
{
    const int Unit = 100;
    /// <summary>
    /// Its type 9 has no rows in either experience table, so lookups for it must fall back.
    /// </summary>
    const int WithoutCurve = 200;

    // Type 1 takes 10 more for each level, type 2 takes 100 a level. Bonds of type 3 take 10, 20, 30, 40, 50.
    public UnitLevelTests() => TestRules.Set(new()
    {
        mst_units =
        [
            new() { id = Unit, rarity = 2, levelCap = 20, expTypeId = 1, friendshipTypeId = 3 },
            new() { id = WithoutCurve, rarity = 2, levelCap = 20, expTypeId = 9, friendshipTypeId = 9 },
        ],
        mst_unit_levels = [new() { id = 2, maxLevel = 20 }],
        mst_unit_level_exps =
        [
            .. Enumerable.Range(1, 50)
                .Select(level => new MstUnitLevelExp.Param { id = level, type = 1, level = level, exp = 5 * level * (level - 1) }),
            .. Enumerable.Range(1, 50)
                .Select(level => new MstUnitLevelExp.Param { id = 50 + level, type = 2, level = level, exp = 100 * (level - 1) }),
        ],
        mst_unit_friendship_level_exps =
        [
            .. Enumerable.Range(0, 6)
                .Select(level => new MstUnitFriendshipLevelExp.Param { id = 1 + level, type = 2, level = level, exp = level }),
            .. Enumerable.Range(0, 6).Select(
                level => new MstUnitFriendshipLevelExp.Param { id = 7 + level, type = 3, level = level, exp = 5 * level * (level + 1) }),
        ],
    });

    /// <summary>
    /// Level 19 of type 1 begins at 5 * 19 * 18 = 1710 and level 20 at 1900, so a total of 1899 has
    /// gained 189 and misses 1. At the cap both parts are 0, however far the total goes beyond it.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 20, 1, 0, 10)]
    [InlineData(1, 9, 20, 1, 9, 1)]
    [InlineData(1, 10, 20, 2, 0, 20)]
    [InlineData(2, 199, 20, 2, 99, 1)]
    [InlineData(1, 1899, 20, 19, 189, 1)]
    [InlineData(1, 1900, 20, 20, 0, 0)]
    [InlineData(1, 99999, 50, 50, 0, 0)]
    public void ATotalStandsAtALevel(int type, int exp, int cap, int level, int gained, int missing)
    {
        var stand = UnitManager.GetLevelAndNextExp(type, exp, cap);

        Assert.Equal((level, cap, gained, missing), (stand.Level, stand.MaxLevel, stand.RestExp, stand.NextExp));
        Assert.Equal(gained + missing, stand.TableExp);
    }

    /// <summary>
    /// The gain is added to the stored total before the level is looked up: 35 + 65 = 100 is where
    /// level 5 begins. A level already above the cap of 20 is kept, not lowered.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 1)]
    [InlineData(1, 0, 9, 1)]
    [InlineData(1, 0, 10, 2)]
    [InlineData(3, 35, 65, 5)]
    [InlineData(3, 35, 1_000_000, 20)] // the curve goes on to 50
    [InlineData(20, 1900, 0, 20)]
    [InlineData(50, 0, 10, 50)] // the units of a new store have levels, but no experience
    public void EnhancingLiftsAUnitUpToItsRaritysCap(int level, int exp, int gain, int expected) =>
        Assert.Equal(expected, UnitManager.GetAttainedLevel(new() { mst_id = Unit, level = level, exp = exp }, gain));

    /// <summary>
    /// The last column is the whole cost of the level, not what is left of it: at 1800 the unit has
    /// 90 of 190, and 190 is expected again. Without a curve the span falls back to 1, but past the
    /// table's end it is 0.
    /// </summary>
    [Theory]
    [InlineData(Unit, 1, 5, 10, 5, 10)]
    [InlineData(Unit, 19, 1800, 190, 90, 190)]
    [InlineData(Unit, 20, 1900, 200, 0, 0)] // a gauge may go on, the cap does not
    [InlineData(Unit, 50, 12250, 0, 0, 0)]
    [InlineData(WithoutCurve, 1, 5, 1, 0, 0)]
    [InlineData(12345, 1, 5, 1, 0, 0)]
    public void AGaugeDividesWhatWasGainedByWhatTheLevelTakes(int unit, int level, int exp, int span, int gained, int toNext)
    {
        var shown = new Unit { mst_id = unit, level = level, exp = exp };

        Assert.Equal((span, gained), (UnitManager.GetNextBaseExp(shown), UnitManager.GetNextExp(shown, exp)));
        Assert.Equal(toNext, UnitManager.GetNextLevelExp(shown));
        // At level 20 the table does have a row for 21, yet the cap of the rarity must hide it.
        Assert.Equal(toNext == 0 ? null : level + 1, UnitManager.GetNext_UnitLevelExpParam(shown)?.level);
    }

    /// <summary>
    /// Bond levels begin at 0, 10, 30, 60, 100 and 150, so a total of 149 at level 4 has 49 of 50.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 10, 0, 10)]
    [InlineData(1, 15, 20, 5, 15)]
    [InlineData(4, 149, 50, 49, 1)]
    [InlineData(5, 150, 0, 0, 0)]
    public void TheBondCountsTotalsLikeLevelsDo(int level, int exp, int span, int gained, int missing)
    {
        var unit = new Unit { mst_id = Unit, favorite_level = level, favorite_exp = exp };
        var stand = UnitManager.GetFriendshipLevelAndNextExp(3, exp, 5);

        Assert.Equal((span, gained), (UnitManager.GetFriendshipNextTableExp(Unit, level), UnitManager.GetFriendshipNextExp(unit, exp)));
        Assert.Equal(missing, UnitManager.GetFriendshipRestExpForNextLevel(unit));
        Assert.Equal((level, 5, gained, missing), (stand.Level, stand.MaxLevel, stand.RestExp, stand.NextExp));
    }

    /// <summary>
    /// Level 1 begins at 10, so the plain difference would be 10 - 15 = -5; it is raised to 0.
    /// </summary>
    [Fact]
    public void ABondWhoseNextLevelNowBeginsEarlierMissesNothing() =>
        Assert.Equal(0, UnitManager.GetFriendshipRestExpForNextLevel(new() { mst_id = Unit, favorite_level = 0, favorite_exp = 15 }));

    [Fact]
    public void UnknownUnitsAndRaritiesAreNeutral()
    {
        Assert.Equal((20, 1), (UnitManager.GetMaxLevel(2), UnitManager.GetMaxLevel(7)));
        Assert.Equal(1, UnitManager.GetFriendshipNextTableExp(WithoutCurve, 0));
        Assert.Equal((0, 0), (UnitManager.GetLevelAndNextExp(9, 50, 20).Level, UnitManager.GetNextTableExp(1, 50)));
        // Without a master row there is no curve to climb, so the stored level is returned despite
        // the gain.
        Assert.Equal(7, UnitManager.GetAttainedLevel(new() { mst_id = 12345, level = 7 }, 100));
    }
}
