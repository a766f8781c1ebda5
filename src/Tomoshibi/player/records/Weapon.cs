namespace Tomoshibi;

/// <summary>What an owned weapon and an owned costume piece have in common: all but the master table.</summary>
public abstract class EquipmentRecord<T> : IdRecord<T> where T : EquipmentRecord<T>, new()
{
    public int mst_id;
    public int level;
    public int exp;
    public int base_range;
    public int protect;
    public int random_param1_type;
    public int random_param1_value1;
    public int random_param1_value2;
    public int random_param2_type;
    public int random_param2_value1;
    public int random_param2_value2;
    public int random_param3_type;
    public int random_param3_value1;
    public int random_param3_value2;
    public long unit_id; // the unit that wears it, 0 = none
    public int position;
    public string? created_at;
}

/// <summary>An owned weapon; its master row is in <c>MstWeapon</c>.</summary>
public sealed class Weapon : EquipmentRecord<Weapon>;
