/*
 * Gives weapons and costume pieces one flat shape, so that lists can sort, filter and draw them
 * alike. Set copies the owned record, computes the stats and then adds what the master row knows.
 * The kind it stores decides later, through IsWeapon, which master table mst_id belongs to.
 */
namespace Tomoshibi;

/// <summary>A weapon or a costume piece as the lists show it.</summary>
public sealed class EquipmentCommon
{
    public long id;
    public EquipmentCommonType commonType;
    public EquipmentFilterType filterType;
    /// <summary>
    /// Weapons and costume pieces have separate master tables, so this number means nothing without
    /// commonType.
    /// </summary>
    public int mst_id;
    public string? name;
    public int level;
    public int exp;
    public int protect;
    public int model_id;
    public long unit_id;
    public int rarity;
    public int grade;
    public int base_attack;
    public int base_defence;
    public int base_mdef;
    public string? created_at;

    /// <summary>
    /// True for 1 to 14, weapon materials included. An entry of kind None counts as no weapon, so
    /// EquipmentManager looks it up among the costume pieces.
    /// </summary>
    public bool IsWeapon => commonType is > EquipmentCommonType.None and < EquipmentCommonType.Head;

    public bool IsProtected => protect != 0;

    /// <summary>Lets the entry stand for no piece.</summary>
    public void Initialize() => (id, mst_id) = (0, 0);

    /// <summary>Shows a weapon. Without its master row the kind, the name and the look stay as they were.</summary>
    public EquipmentCommon Set(Weapon weapon)
    {
        // Comes before the search for the master row, so the id, level and stats are up to date
        // even when the method returns early.
        SetOwned(weapon);
        (base_attack, base_defence, base_mdef) = (EquipmentManager.GetTotalAttack(weapon), 0, 0);
        if (MstWeapon.instance.Search(weapon.mst_id) is not { } row) return this;

        (commonType, filterType) = (ToCommonType(row.weaponType), ToFilterType(row.weaponType));
        (name, model_id, rarity, grade) = (row.name, row.modelId, row.rarity, row.grade);
        return this;
    }

    /// <inheritdoc cref="Set(Weapon)"/>
    public EquipmentCommon Set(Cloth cloth)
    {
        SetOwned(cloth);
        (base_attack, base_defence, base_mdef) =
            (0, EquipmentManager.GetTotalDefense(cloth), EquipmentManager.GetTotalMagicDefense(cloth));
        if (MstAvatar.instance.Search(cloth.mst_id) is not { } row) return this;

        (commonType, filterType) = (ToCommonType(row.avatarType), ToFilterType(row.avatarType));
        (name, model_id, rarity, grade) = (row.name, row.avatarId, row.rarity, row.grade);
        return this;
    }

    /// <summary>
    /// A plain cast, which works only while both enums give the weapon kinds the same numbers.
    /// Undefined values become None.
    /// </summary>
    public static EquipmentCommonType ToCommonType(WeaponType type) =>
        Enum.IsDefined(type) ? (EquipmentCommonType)type : EquipmentCommonType.None;

    /// <summary>
    /// Costume kinds are shifted by Head, which is 15: a type of value 4 becomes 19, Accessory.
    /// EquipmentManager.GetTypeText subtracts Head again, so the two must change together.
    /// </summary>
    public static EquipmentCommonType ToCommonType(AvatarType type) =>
        Enum.IsDefined(type) ? EquipmentCommonType.Head + (int)type : EquipmentCommonType.None;

    public static EquipmentFilterType ToFilterType(WeaponType type) =>
        type is WeaponType.StrengthWeapon or WeaponType.EvolveWeapon
            ? EquipmentFilterType.Material
            : EquipmentFilterType.Weapon;

    /// <summary>Pieces for the head are shown among the clothes.</summary>
    public static EquipmentFilterType ToFilterType(AvatarType type) => type switch
    {
        AvatarType.Accessory or AvatarType.Buckler => EquipmentFilterType.Accessory,
        >= AvatarType.StrengthAvatar and <= AvatarType.EvolveAccessory => EquipmentFilterType.Material,
        _ => EquipmentFilterType.Cloth,
    };

    /// <summary>
    /// Weapon and Cloth share this generic base, so one method copies the common fields of both.
    /// </summary>
    void SetOwned<T>(EquipmentRecord<T> owned) where T : EquipmentRecord<T>, new()
    {
        (id, mst_id, unit_id, created_at) = (owned.id, owned.mst_id, owned.unit_id, owned.created_at);
        (level, exp, protect) = (owned.level, owned.exp, owned.protect);
    }
}

/// <summary>The kinds of weapons, numbered as in <see cref="WeaponType"/>, followed by the kinds of costume pieces.</summary>
public enum EquipmentCommonType
{
    /// <summary>
    /// Position is value here. A kind inserted among the weapons would shift Head and the rest, and
    /// break the casts from WeaponType.
    /// </summary>
    None, Sword, Bow, Wand, Club, Knife, Spear, BigSword, Crossbow, Gun, Magic, HandUnit, Monster, StrengthWeapon,
    EvolveWeapon = 14, Head, Whole, Upper, Downer, Accessory, Buckler, StrengthAvatar, StrengthAccessory, EvolveAvatar,
    EvolveAccessory = 24,
}

/// <summary>
/// Single bits, so a filter can join several kinds with |. DefaultALL is 1 + 2 + 4 + 8 + 16 = 31.
/// </summary>
[Flags]
public enum EquipmentFilterType
{
    None = 0,
    Weapon = 1,
    Head = 2,
    Cloth = 4,
    Accessory = 8,
    Material = 16,
    DefaultALL = 31,
}
