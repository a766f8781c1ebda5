namespace Tomoshibi;

/// <summary>What a piece would become if others were fused into it, by the rules of memoria cards. No server does it: nothing is stored.</summary>
/// <param name="Piece">Afterwards.</param>
/// <param name="MissingExp">Up to its next level; 0 at the cap.</param>
public sealed record EquipmentEnhancement(EquipmentCommon Piece, int MissingExp)
{
    public const int MaxMaterials = 3;

    public static EquipmentEnhancement Of(EquipmentCommon piece, int exp)
    {
        if (EquipmentManager.ConvertToWeapon(piece) is { } weapon)
        {
            weapon = Grow(weapon, EquipmentManager.GetLevelCap(weapon), exp);
            return new(new EquipmentCommon().Set(weapon), MissingTo(EquipmentManager.GetNext_EquipLevelExpParam(weapon), weapon.exp));
        }

        var cloth = EquipmentManager.ConvertToCloth(piece)!;
        cloth = Grow(cloth, EquipmentManager.GetLevelCap(cloth), exp);
        return new(new EquipmentCommon().Set(cloth), MissingTo(EquipmentManager.GetNext_EquipLevelExpParam(cloth), cloth.exp));
    }

    public static int GetExp(IEnumerable<EquipmentCommon> materials) =>
        (int)materials.Sum(static material => GameCalculation.GetMaterialExp(material.rarity, material.exp));

    public static int GetCost(EquipmentCommon piece, int materials) =>
        GameCalculation.GetStrengthenCost(Player.GetUser(), piece.grade, piece.level, materials);

    static T Grow<T>(T piece, int cap, int exp) where T : EquipmentRecord<T>, new() => new()
    {
        id = piece.id,
        mst_id = piece.mst_id,
        exp = piece.exp + exp,
        level = MstEquipmentLevelExp.instance.list.LevelAfter(piece.level, piece.exp + exp, cap),
        protect = piece.protect,
        unit_id = piece.unit_id,
        created_at = piece.created_at,
    };

    static int MissingTo(MstEquipmentLevelExp.Param? next, int exp) => next is null ? 0 : next.exp - exp;
}
