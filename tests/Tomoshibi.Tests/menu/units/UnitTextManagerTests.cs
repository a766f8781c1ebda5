/*
 * Checks how UnitTextManager fills the placeholders of skill texts from an attack, its buffs and
 * the level, first by attack id and then through a unit's own texts and attack set. The
 * constructor sets the rules for each test, because the manager reads them from shared state.
 */
namespace Tomoshibi.Tests;

public class UnitTextManagerTests
{
    public UnitTextManagerTests() => TestRules.Set(new()
    {
        mst_attacks = [new() { id = 1, powerCoeffLv1 = 100, powerCoeffLv10 = 150 }, new() { id = 2 }],
        mst_unit_attacks = [new() { id = 1, subBuffId1 = 7 }, new() { id = 2, buffId1 = 8, subBuffId1 = 7 }],
        mst_buffs = [new() { id = 7, cycleLv1 = 2, cycleLv10 = 2 }, new() { id = 8, param1Lv1 = 10, param1Lv10 = 5 }],
        mst_unit_texts = [new() { id = 50, weapon1SkillTextA = "#{powerCoeff}%", weapon1SkillTextB = "#{param1}" }],
        mst_unit_attack_sets = [new() { id = 50, skill1Atk = 1, skill2Atk = 2 }],
    });

    /// <summary>
    /// Level 3 between 100 and 150 gives 100 + 50 * 2 / 9 = 111. Placeholders without a value stay
    /// as they are, and attack 99, which has no row, leaves even the line break code unreplaced.
    /// </summary>
    [Theory]
    [InlineData("#{powerCoeff}%、#{cycle}ターン\\n#{other}#{param1}", 1, 3, "111%、2ターン\n#{other}#{param1}")]
    [InlineData("#{powerCoeff}", 1, 1, "100")]
    [InlineData("#{powerCoeff}", 1, 9, "144")]
    [InlineData("#{powerCoeff}", 1, 10, "150")]
    [InlineData("#{param1}", 2, 4, "9")] // falls by 5 / 9 a level, cut toward the first value
    [InlineData("#{param1}\\n", 99, 4, "#{param1}\\n")]
    public void NumbersGrowWithTheSkill(string text, int attack, int level, string expected) =>
        Assert.Equal(expected, UnitTextManager.GetSkillText(text, attack, level));

    [Fact]
    public void AUnitTellsItsOwnSkills()
    {
        Assert.Equal(("105%", "10"), (UnitTextManager.GetUnitActiveSkillText(50, 2), UnitTextManager.GetUnitAutoSkillText(50, 1)));
        Assert.Equal("", UnitTextManager.GetUnitActiveSkillText(51, 2));
    }
}
