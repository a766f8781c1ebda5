/*
 * Writes a unit's battle totals, which UnitManager works out, into the texts of the details page,
 * and passes its friendship experience and the unit itself on to the gauge and the parameter view.
 */
namespace Tomoshibi;

/// <summary>What a unit is worth in a battle, how close it is to the player, and its hidden parameters.</summary>
public sealed class UnitViewDatailStatus : Component
{
    public Text _ParamHP = null!;
    public Text _ParamATK = null!;
    public Text _ParamDEF = null!;
    public Text _ParamSPD = null!;
    public BattlePower _ParamBattlePower = null!;
    public UnitFriendshipGauge _FriendshipGauge = null!;
    public UnitParameter _UnitParam = null!;

    public void SetUnitData(Unit unit)
    {
        var (hp, attack, defence) = (UnitManager.GetTotalHP(unit, 0), UnitManager.GetTotalAttack(unit, 0), UnitManager.GetTotalDefence(unit, 0));
        (_ParamHP.Value, _ParamATK.Value, _ParamDEF.Value) = ($"{hp}", $"{attack}", $"{defence}");
        _ParamSPD.Value = $"{UnitManager.GetTotalAgility(unit, 0)}";
        // Speed is shown but doesn't count: 1000 HP, 300 attack and 200 defence give 1500.
        _ParamBattlePower.SetBattlePower(hp + attack + defence);
        _FriendshipGauge.SetValue(unit.mst_id, UnitManager.GetFriendshipMaxLevel(), unit.favorite_exp, 0);
        _UnitParam.UpdateParam(unit);
    }
}
