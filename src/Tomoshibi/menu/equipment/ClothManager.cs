/*
 * Answers questions about costume pieces. GetCloth takes the id of an owned piece, while the other
 * lookups take a master id and go through RowOf. A missing master row leads to a stand-by value,
 * such as model 100, rarity 1 or level cap 0, so callers of these getters need no null check.
 */
namespace Tomoshibi;

/// <summary>Owned costume pieces and the kinds of them.</summary>
public static class ClothManager
{
    public static Cloth? GetCloth(long id) => Player.SearchCloth(id);

    public static int GetModelID(int mst_id) => RowOf(mst_id)?.avatarId ?? 100;

    public static int GetEvolveID(int mst_id) => RowOf(mst_id)?.evolveAvatarsId ?? 0;

    public static int GetRarity(int mst_id) => RowOf(mst_id)?.rarity ?? 1;

    public static int GetLevelCap(int mst_id) => RowOf(mst_id)?.levelCap ?? 0;

    public static string GetName(int mst_id) => RowOf(mst_id)?.name ?? "(仮)装備の名前";

    /// <summary>
    /// The row's text is a template; FillAbility puts the row's own ability value into it.
    /// </summary>
    public static string GetDisp(int mst_id) =>
        RowOf(mst_id) is { } row ? EquipmentManager.FillAbility(row.disp, row.abilityParam) : "";

    public static string GetTypeText(AvatarType type) => type switch
    {
        AvatarType.Head => "頭装備",
        AvatarType.Whole or AvatarType.Upper or AvatarType.Downer => "体装備",
        AvatarType.Accessory or AvatarType.Buckler => "アクセサリ",
        AvatarType.StrengthAvatar or AvatarType.StrengthAccessory => "強化素材",
        AvatarType.EvolveAvatar or AvatarType.EvolveAccessory => "進化素材",
        _ => "",
    };

    /// <summary>Something to show for a piece that the player does not own.</summary>
    public static Cloth? MakeDummyCloth(int mst_id)
    {
        // The master row is only checked for here. Level 1 makes the stats those of a new piece.
        if (RowOf(mst_id) is not null) return new() { mst_id = mst_id, level = 1, created_at = "" };

        Log.Info($"MakeDummyCloth失敗。指定されたmst_avatar_idでマスターデータから見つからない。：{mst_id}");
        return null;
    }

    static MstAvatar.Param? RowOf(int mst_id) => MstAvatar.instance.Search(mst_id);
}
