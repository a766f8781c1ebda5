namespace Tomoshibi;

/// <summary>What a unit is worth in a battle, how close it is to the player, and what it does for a living.</summary>
public sealed class UnitStatus : Component
{
    public Text _HP = null!;
    public Text _ATK = null!;
    public Text _DEF = null!;
    public Text _MDEF = null!;
    public Text _SPD = null!;
    public Text _BondLevel = null!;
    public Text _BondExpToNext = null!;
    public Text _JobName = null!;
    public Text _JobWeapon = null!;

    public void SetParams(Unit unit)
    {
        _HP.Value = $"{UnitManager.GetTotalHP(unit, 0)}";
        // Without what its board adds, unlike the others.
        _ATK.Value = $"{UnitManager.GetBaseAttack(unit)}";
        _DEF.Value = $"{UnitManager.GetTotalDefence(unit, 0)}";
        _MDEF.Value = $"{UnitManager.GetTotalMagicDefence(unit, 0)}";
        _SPD.Value = $"{UnitManager.GetTotalAgility(unit, 0)}";
        _BondLevel.Value = $"{unit.favorite_level}/{UnitManager.UnitBondLvMax}";
        _BondExpToNext.Value = $"{MissingBond(unit)}";
        if (MstJob.instance.Search(unit.job_id) is { } job) (_JobName.Value, _JobWeapon.Value) = (job.name, WeaponManager.GetTypeText(job.weaponType));
    }

    static int MissingBond(Unit unit) => unit.favorite_level == UnitManager.UnitBondLvMax
        ? 0
        : UnitManager.GetFriendshipNextTableExp(unit.mst_id, unit.favorite_level) - UnitManager.GetFriendshipNextExp(unit, unit.favorite_exp);

    public static UnitStatus Build()
    {
        var view = new UnitStatus();
        return Theme.Frame("PanelNight").Sized(248, 354).With(
            SummaryLine.Build("HP", 0, out view._HP), SummaryLine.Build("ATK", 1, out view._ATK), SummaryLine.Build("DEF", 2, out view._DEF),
            SummaryLine.Build("MDEF", 3, out view._MDEF), SummaryLine.Build("SPD", 4, out view._SPD),
            SummaryLine.Build("貢献度", 5, out view._BondLevel), SummaryLine.Build("あと", 6, out view._BondExpToNext),
            SummaryLine.Build("ジョブ", 7, out view._JobName), SummaryLine.Build("武器", 8, out view._JobWeapon)).Node.Add(view);
    }
}
