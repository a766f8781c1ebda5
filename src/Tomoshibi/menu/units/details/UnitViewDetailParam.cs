/*
 * Shows a unit's level, experience, rarity, board and awakening as numbers, with icons where the
 * layout has them. SetUnitData handles the icons that can do without a unit first, then either
 * puts dashes everywhere or fills the values from the unit and its master row. SetEXP does the
 * gauge and the rest to the next level.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>How far a unit is on each of the ways on which it grows.</summary>
public sealed class UnitViewDetailParam : Component
{
    public Text _UnitLevel = null!;
    public Text _UnitExpToNextLevel = null!;
    public ImageSA _ExpGauge = null!;
    public RarityIcon _UnitRarityIcon = null!;
    public Text _UnitRarity = null!;

    /// <summary>Opened cells of the board.</summary>
    public Text _UnitSphereComp = null!;

    public Text _UnitAwake = null!;

    // Small layouts have only the numbers.
    public SphereCompIcon? _UnitSphereCompIcon;
    public UnitAwakeIcon? _AwakeIcon;

    public void SetUnitData(Unit? unit)
    {
        _UnitRarityIcon.Node.Active = unit is not null;
        _UnitSphereCompIcon?.SetIcon(UnitManager.GetBoardCompletionRank(unit));
        _AwakeIcon?.SetIcon(unit is null ? 0 : UnitManager.GetAwakeRank(unit));
        if (unit is null || MstUnit.instance.Search(unit.mst_id) is not { } row)
        {
            foreach (var text in new[] { _UnitLevel, _UnitExpToNextLevel, _UnitRarity, _UnitSphereComp, _UnitAwake }) text.Value = "-";
            _ExpGauge.FillAmount = 0;
            return;
        }

        _UnitLevel.Value = $"{unit.level}/{row.levelCap}";
        SetEXP(unit, row);
        _UnitRarityIcon.SetIcon(row.rarity, row.grade);
        _UnitRarity.Value = $"{row.rarity}/{UnitManager.GetMaxRarity(unit.mst_id)}";
        _UnitSphereComp.Value = $"{UnitManager.GetOpenSphereBoardNum(unit)}/{UnitManager.GetMaxOpenSphereBoardNum(unit)}";
        _UnitAwake.Value = $"{UnitManager.GetAwakeRank(unit)}/{UnitManager.GetMaxAwakeRank(unit)}";
    }

    void SetEXP(Unit unit, MstUnit.Param row)
    {
        // At the level cap the span is 0, which makes the gauge full and the rest 0.
        var span = unit.level < row.levelCap ? UnitManager.GetNextBaseExp(unit) : 0;
        var gained = UnitManager.GetNextExp(unit, unit.exp);
        // With a span of 200 and 50 gained, the gauge stands at 0.25 and 150 are left.
        _ExpGauge.FillAmount = span > 0 ? (float)gained / span : 1;
        _UnitExpToNextLevel.Value = $"あと {Math.Max(0, span - gained)}";
    }
}
