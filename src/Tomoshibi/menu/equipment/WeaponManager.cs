/*
 * Answers questions about weapons, in the same pattern as ClothManager does for costume pieces.
 * GetWeapon and GetMstWeapon take the id of an owned weapon; the others take a master id or a
 * type. RowOf may find nothing, and the getters then return a stand-by value, such as model 100,
 * rarity 1 or level cap 0.
 */
namespace Tomoshibi;

/// <summary>Owned weapons and the kinds of weapons.</summary>
public static class WeaponManager
{
    /// <summary>
    /// Expects the id of the owned record, not an mst_id; both are whole numbers, so the compiler
    /// accepts a mix-up.
    /// </summary>
    public static Weapon? GetWeapon(long id) => Player.SearchWeapon(id);

    /// <summary>The master row of an owned weapon.</summary>
    public static MstWeapon.Param? GetMstWeapon(long weapon_id) =>
        GetWeapon(weapon_id) is { } weapon ? RowOf(weapon.mst_id) : null;

    public static int GetModelID(int mst_id) => RowOf(mst_id)?.modelId ?? 100;

    public static int GetEvolveID(int mst_id) => RowOf(mst_id)?.evolveWeaponsId ?? 0;

    public static int GetRarity(int mst_id) => RowOf(mst_id)?.rarity ?? 1;

    public static int GetLevelCap(int mst_id) => RowOf(mst_id)?.levelCap ?? 0;

    public static string GetName(int mst_id) => RowOf(mst_id)?.name ?? "(仮)武器の名前";

    public static string GetDisp(int mst_id) =>
        RowOf(mst_id) is { } row ? EquipmentManager.FillAbility(row.disp, row.abilityParam) : "";

    /// <summary>
    /// EquipmentManager calls this with a cast EquipmentCommonType, so a value may have no name
    /// here and then gives an empty text.
    /// </summary>
    public static string GetTypeText(WeaponType type) => type switch
    {
        WeaponType.Sword => "片手剣",
        WeaponType.Bow => "弓",
        WeaponType.Wand => "杖",
        WeaponType.Club => "ハンマー",
        WeaponType.Knife => "双剣",
        WeaponType.Spear => "槍",
        WeaponType.BigSword => "両手剣",
        WeaponType.Crossbow => "ボウガン",
        WeaponType.Gun => "銃",
        WeaponType.Magic => "魔法書",
        WeaponType.HandUnit => "ナックル",
        WeaponType.Monster => "モンスター",
        WeaponType.StrengthWeapon => "強化素材",
        WeaponType.EvolveWeapon => "進化素材",
        _ => "",
    };

    /// <summary>Something to show for a weapon that the player does not own.</summary>
    public static Weapon? MakeDummyWeapon(int mst_id)
    {
        // Callers must handle null, which is returned and logged for an mst_id without a master
        // row.
        if (RowOf(mst_id) is not null) return new() { mst_id = mst_id, level = 1, created_at = "" };

        Log.Info($"MakeDummyWeapon失敗。指定されたmst_weapon_idでマスターデータから見つからない。：{mst_id}");
        return null;
    }

    static MstWeapon.Param? RowOf(int mst_id) => MstWeapon.instance.Search(mst_id);
}
