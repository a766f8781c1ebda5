/*
 * Writes a unit's name, job and values to parts that the page's template has placed. Show must
 * come before Spread, which draws the web for the unit kept from the last Show.
 */
namespace Tomoshibi;

/// <summary>Who a unit is, and what it is worth in its outfit.</summary>
public sealed class OutfitStatus : Component
{
    public UnitElementIcon _ElementIcon = null!;
    public Text _UnitName = null!;
    public Text _JobName = null!;
    public Text _JobWeapon = null!;
    public RarityIcon _UnitRarityIcon = null!;
    public BonusLine _HP = null!;
    public BonusLine _Atk = null!;
    public BonusLine _Def = null!;
    public BonusLine _MDef = null!;
    public BonusLine _Spd = null!;
    public UnitParameter _UnitParameter = null!;

    Unit? _unit;

    /// <summary>
    /// The unit must already wear the outfit: the values are taken from the one and the bonuses
    /// from the other.
    /// </summary>
    public void Show(Unit unit, TriedOutfit outfit)
    {
        _unit = unit;
        var row = MstUnit.instance.Search(unit.mst_id)!;
        _ElementIcon.SetIcon(row.battleType);
        _UnitName.Value = row.name;
        _UnitRarityIcon.SetIcon(row.rarity, row.grade);
        // A unit may have no job; the name then reads 無し and the weapon type stays blank.
        var job = MstJob.instance.Search(row.jobId1);
        _JobName.Value = job?.name ?? "無し";
        _JobWeapon.Value = job is null ? "" : WeaponManager.GetTypeText(job.weaponType);

        // A main weapon worth 10 and a sub weapon worth 4 give 14 for attack and 10 for each other
        // value.
        var bonus = outfit.GetBonus();
        _HP.Set(UnitManager.GetTotalHP(unit, 0), bonus.HP);
        _Atk.Set(UnitManager.GetTotalAttack(unit, 0), bonus.Attack);
        _Def.Set(UnitManager.GetTotalDefence(unit, 0), bonus.Defence);
        _MDef.Set(UnitManager.GetTotalMagicDefence(unit, 0), bonus.MagicDefence);
        _Spd.Set(UnitManager.GetTotalAgility(unit, 0), bonus.Speed);
    }

    /// <summary>The web of the hidden values grows anew.</summary>
    public void Spread() => _UnitParameter.UpdateParam(_unit!);
}
