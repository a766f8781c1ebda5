/*
 * Lists a unit's battle values, its bond and its job in one narrow panel. Build stacks the lines
 * with SummaryLine and keeps their texts in the fields; SetParams then writes the values, and
 * needs a unit that isn't null.
 */
namespace Tomoshibi;

/// <summary>What a unit is worth in a battle, how close it is to the player, and what it does for a living.</summary>
public sealed class UnitStatus : Component
{
    /// <summary>
    /// Room for rows 0 to 10: the last starts at 20 + 10 * 35 = 370 and ends at 404, which leaves
    /// 20 below as above.
    /// </summary>
    public const float Height = 424;

    public Text _HP = null!;
    public Text _ATK = null!;
    public Text _DEF = null!;
    public Text _MDEF = null!;
    public Text _SPD = null!;
    public Text _BondLevel = null!;
    public Text _BondExpToNext = null!;
    public UnitBondIcon _UnitBondIcon = null!;
    public Text _JobName = null!;
    public Text _JobType = null!;
    public Text _JobWeapon = null!;

    public void SetParams(Unit unit)
    {
        _HP.Value = $"{UnitManager.GetTotalHP(unit, 0)}";
        // Unlike the other values, the attack is shown without what the board adds.
        _ATK.Value = $"{UnitManager.GetBaseAttack(unit)}";
        _DEF.Value = $"{UnitManager.GetTotalDefence(unit, 0)}";
        _MDEF.Value = $"{UnitManager.GetTotalMagicDefence(unit, 0)}";
        _SPD.Value = $"{UnitManager.GetTotalAgility(unit, 0)}";
        _BondLevel.Value = $"{unit.favorite_level}/{UnitManager.UnitBondLvMax}";
        _UnitBondIcon.SetIcon(unit.favorite_level);
        _BondExpToNext.Value = $"{UnitManager.GetFriendshipRestExpForNextLevel(unit)}";
        // If the job isn't found, the three job texts keep what they had.
        if (MstJob.instance.Search(unit.job_id) is { } job)
            (_JobName.Value, _JobType.Value, _JobWeapon.Value) = (job.name, UnitManager.GetJobType(job.id), WeaponManager.GetTypeText(job.weaponType));
    }

    public static UnitStatus Build()
    {
        // Takes the place of row 6, which would start at 20 + 6 * 35 = 230. That is why the lines
        // below go from row 5 to row 7.
        var view = new UnitStatus { _UnitBondIcon = UnitBondIcon.Build().At(Point.TopRight, -24, -237) };
        return Theme.Frame("PanelNight").Sized(248, Height).With(
            Value("HP", 0, out view._HP), Value("ATK", 1, out view._ATK), Value("DEF", 2, out view._DEF), Value("MDEF", 3, out view._MDEF), Value("SPD", 4, out view._SPD),
            SummaryLine.Build("貢献度", 5, out view._BondLevel), view._UnitBondIcon, SummaryLine.Build("あと", 7, out view._BondExpToNext),
            SummaryLine.Build("ジョブ", 8, out view._JobName), SummaryLine.Build("しごと", 9, out view._JobType), SummaryLine.Build("武器", 10, out view._JobWeapon)).Node.Add(view);

        // Nothing adds to a unit's values yet.
        static Component Value(string name, int row, out Text value)
        {
            // The number gives up 52 at the right, where the caption for the addition stands. Both
            // align to the right, so without this they would overlap.
            var line = SummaryLine.Build(name, row, out value);
            value.Filling(right: 52);
            return line.With(Theme.Caption("(+0)", Theme.SmallText, Theme.Moonlight, Alignment.Right).Filling());
        }
    }
}
