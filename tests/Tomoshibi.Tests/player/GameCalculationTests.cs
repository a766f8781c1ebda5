/*
 * Checks the formulas and lookups of GameCalculation against small tables made for the purpose.
 * The constructor stops the clock at noon, fills the master data and tax rules, and diverts
 * Log.Write so that errors collect in _errors. Tests then call one static method and compare its
 * result, and where data is missing also the error text. Clock, tables and log are shared static
 * state, which Dispose stops or puts back.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class GameCalculationTests : IDisposable
{
    /// <summary>
    /// Taken before the constructor replaces Log.Write, so Dispose can restore it.
    /// </summary>
    readonly Action<LogLevel, string> _write = Log.Write;
    readonly List<string> _errors = [];

    public GameCalculationTests()
    {
        TestClock.Start("2026-04-02 12:00:00");
        // The gaps are part of the tests: grade 4 has no fusion tax, grade 1 no evolution tax, and
        // avatar part 79 is named but doesn't exist. Filling them would change the expected
        // results.
        TestRules.Set(new()
        {
            mst_equipments =
            [
                new() { id = 1, rarity = 3, grade = 2, equipmentType = EquipmentType.Attacker },
                new() { id = 2, rarity = 3, grade = 1, equipmentType = EquipmentType.Defender },
                new() { id = 3, rarity = 3, grade = 4, equipmentType = EquipmentType.StrengthOnly },
            ],
            mst_equipment_levels = [new() { id = 3, baseExp = 101, coefficient = 30 }],
            mst_equipment_special_exps = [new() { id = 3, exp = 1000 }],
            mst_constants = [new() { id = 33, value = "1.5" }, new() { id = 34, value = "1.1" }],
            mst_default_avatars = [new() { id = 7, bestMuchWeaponId = 70, head = 71, upper = 72, downer = 79 }],
            mst_weapons = [new() { id = 70 }],
            mst_avatars = [new() { id = 71 }, new() { id = 72 }],
        }, new()
        {
            users = new()
            {
                fusion_equipment_taxs = [new() { rarity = 1, tax = 100 }, new() { rarity = 2, tax = 200 }],
                evolve_equipment_taxs = [new() { rarity = 2, tax = 5000 }],
            },
        });
        Log.Write = (level, text) =>
        {
            // Messages of lower levels are dropped, so _errors can be compared as a whole.
            if (level == LogLevel.Error) _errors.Add(text);
        };
    }

    public void Dispose()
    {
        Runtime.Stop();
        Log.Write = _write;
    }

    /// <summary>
    /// The amounts follow tax × cards × (1 + (level - 1) / 10), with the tax chosen by the card's
    /// grade and not by its rarity. Card 2 of grade 1 at level 11 with three cards costs 100 × 3 ×
    /// 2 = 600.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 3, 300)]
    [InlineData(2, 11, 3, 600)]
    [InlineData(1, 11, 1, 400)]
    [InlineData(2, 3, 3, 360)] // 3 * 1.2 falls a hair short of 3.6,
    [InlineData(1, 14, 1, 460)] // and 2.3 * 200 of 460
    [InlineData(2, 5, 0, 0)]
    [InlineData(3, 5, 1, 0)] // no tax is known for grade 4
    public void EnhancingCostsByGradeLevelAndCards(int card, int level, int materials, int expected) =>
        Assert.Equal(expected, GameCalculation.GetStrengthenCost(new() { mst_id = card, level = level }, new Memorial[materials]));

    /// <summary>
    /// Rounding must happen after every step. For the same class 101 × 1.5 = 151.5 becomes 152, and
    /// 152 × 1.1 = 167.2 becomes 168; rounding only at the end would give 167. An unknown material
    /// adds nothing, whatever experience it has.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 112)] // 101 * 1.1
    [InlineData(2, 1, 113)] // 30% of 1 counts as 1
    [InlineData(1, 0, 168)] // of the same class: 152 * 1.1
    [InlineData(3, 0, 1212)] // made to be fed: 1101 * 1.1
    [InlineData(99, 50, 0)]
    public void EachStepOfTheExperienceIsRoundedUp(int material, int exp, int expected) =>
        Assert.Equal(expected, GameCalculation.GetStrengthenExp(new() { mst_id = 1 }, [new() { mst_id = material, exp = exp }]));

    /// <summary>
    /// A missing tax and an unknown card both cost 0, and only the logged text tells them apart.
    /// </summary>
    [Theory]
    [InlineData(1, 5000, null)]
    [InlineData(2, 0, "メモリア進化費用が存在しません")]
    [InlineData(99, 0, "該当メモリアが存在しません")]
    public void EvolvingCostsByGrade(int card, int expected, string? error)
    {
        Assert.Equal(expected, GameCalculation.GetEvolutionCost(new() { mst_id = card }));
        Assert.Equal(error is null ? [] : [error], _errors);
    }

    /// <summary>
    /// Now is 12:00:00 and seconds are cut off, so 5 minutes 59 seconds still count as 5. The
    /// limits in minutes include their end, as 30 minutes give 30分以内, but those in hours don't:
    /// exactly one hour already gives 2時間以内. A time in the future falls into the shortest span.
    /// </summary>
    [Theory]
    [InlineData("2026-04-02 11:54:01", "5分以内")]
    [InlineData("2026-04-02 11:54:00", "10分以内")]
    [InlineData("2026-04-02 11:49:00", "30分以内")]
    [InlineData("2026-04-02 11:30:00", "30分以内")]
    [InlineData("2026-04-02 11:29:00", "1時間以内")]
    [InlineData("2026-04-02 11:00:00", "2時間以内")]
    [InlineData("2026-04-01 12:01:00", "24時間以内")]
    [InlineData("2026-04-01 12:00:00", "1日以上")]
    [InlineData("2026-04-02 12:30:00", "5分以内")]
    [InlineData("0000-00-00 00:00:00", "")]
    [InlineData(null, "")]
    public void TheLastLoginIsToldRoughly(string? time, string expected) => Assert.Equal(expected, GameCalculation.GetLastLogin(time));

    [Fact]
    public void AWorkingCopyKeepsItsOwnListsAndNoBoard()
    {
        var unit = new Unit
        {
            id = 5, level = 9, cloths = [1], sphere_panels = [new()], is_favorite = true,
            created_at = "2026-01-01 00:00:00",
        };

        var copy = GameCalculation.CopyUnit(unit);
        // Writing into the copy's list shows whether it is shared; the original must keep its 1.
        copy.cloths![0] = 2;

        Assert.Equal((5, 9, 1), (copy.id, copy.level, unit.cloths[0]));
        // The panels come out empty although the original has one, and the favourite mark and
        // creation time are not taken over.
        Assert.Equal((0, 0, false, null), (copy.sphere_panels!.Length, copy.sub_weapons!.Length, copy.is_favorite, copy.created_at));
        // Cloths that are null stay null instead of becoming an empty list.
        Assert.Null(GameCalculation.CopyUnit(new()).cloths);
    }

    [Fact]
    public void AnOutfitHasOnlyWhatExists()
    {
        Assert.Equal(70, GameCalculation.GetDefaultWeapon(7)!.id);
        // Part 79 is left out without an error, which the empty list below confirms.
        Assert.Equal([71, 72], GameCalculation.GetDefaultAvatar(7).Select(part => part.id));
        Assert.Empty(_errors);

        Assert.Null(GameCalculation.GetDefaultWeapon(8));
        Assert.Equal(["MstDefaultAvatarに情報がありません:MstID=8"], _errors);
    }
}
