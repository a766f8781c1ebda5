/*
 * Fills the stat lines and both skills with totals that already include what a cell would add.
 * UnitBoardMenuView hands the same unit and row to all of these pages, and null for the row when
 * nothing is to be added. CallUpdate is separate from the values: it picks which of the page
 * objects is seen.
 */
namespace Tomoshibi;

/// <summary>A page of the unit's values beside the board, with what the chosen cell would add.</summary>
public sealed class SphereBoardUnitData : ScrollItem
{
    public Node[] _PageObjects = [];

    /// <summary>In the order of the values below.</summary>
    public StatLine[] _Params = [];

    public SphereBoardSkill _SkillA = null!;
    public SphereBoardSkill _SkillB = null!;

    public void SetData(Unit unit, MstSphereBoard.Param? board)
    {
        // An empty row takes the place of null, so the lines below need no case of their own for
        // it.
        var add = board ?? new();
        (Func<Unit, int, int> Total, int Gain, string Suffix)[] values =
        [
            (UnitManager.GetTotalHP, add.addHp, ""),
            (UnitManager.GetTotalAttack, add.addAttack, ""),
            (UnitManager.GetTotalDefence, add.addDefense, ""),
            (UnitManager.GetTotalAgility, add.addAgility, ""),
            (UnitManager.GetTotalDamage, add.addDamage, "％"),
            (UnitManager.GetTotalCriticalChance, add.addCriticalChance, "％"),
            (UnitManager.GetTotalCriticalDamage, add.addCriticalDamage, "％"),
            (UnitManager.GetTotalResistance, add.addResistance, "％"),
            (UnitManager.GetTotalCounterChance, add.addCounterChance, "％"),
            (UnitManager.GetTotalDoubleAttackChange, add.addDoubleattackChance, "％"),
        ];
        // Paired by index: _Params needs at least as many entries as values, in the same order.
        // The gain goes into the total and is also passed by itself.
        for (var i = 0; i < values.Length; i++) _Params[i].Set(values[i].Total(unit, values[i].Gain), values[i].Gain, values[i].Suffix);

        var series = UnitManager.GetSeriesID(unit.mst_id);
        var texts = MstUnitText.instance.Search(series);
        // The board's skill level counts from 0 and the shown one from 1. With a board level of 2
        // and a cell that adds 1, the text reads 4, in orange and with its description for level
        // 4.
        _SkillA.Set(texts?.weapon1SkillNameA, UnitManager.GetBoardSkillLevelA(unit) + add.addSkillLevelA + 1, add.addSkillLevelA > 0,
            level => UnitTextManager.GetUnitActiveSkillText(series, level));
        _SkillB.Set(texts?.weapon1SkillNameB, UnitManager.GetBoardSkillLevelB(unit) + add.addSkillLevelB + 1, add.addSkillLevelB > 0,
            level => UnitTextManager.GetUnitAutoSkillText(series, level));
    }

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // An index with no page object hides them all.
        for (var i = 0; i < _PageObjects.Length; i++) _PageObjects[i].Active = i == index;
    }
}
