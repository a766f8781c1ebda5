namespace Tomoshibi;

// Levels, evolution, and the cards that serve as material for both.
public static partial class MemoriaManager
{
    public static int GetLevelCap(Memorial memoria) => RowOf(memoria)?.levelCap ?? 0;

    public static MstEquipmentLevelExp.Param? Get_EquipLevelExpParam(Memorial? memoria, int level) =>
        memoria is not null && level is >= 0 and <= MaxLevel && RowOf(memoria) is not null
            ? MstEquipmentLevelExp.instance.list.AtLevel(level)
            : null;

    public static MstEquipmentLevelExp.Param? GetNext_EquipLevelExpParam(Memorial memoria) =>
        memoria.level < GetLevelCap(memoria) ? Get_EquipLevelExpParam(memoria, memoria.level + 1) : null;

    /// <summary>What is missing to the next level; -1 when there is none.</summary>
    public static int GetRemainNextLvExp(Memorial memoria) =>
        GetNext_EquipLevelExpParam(memoria) is { } next ? next.exp - memoria.exp : -1;

    /// <summary>Where enhancing ends.</summary>
    public static int GetLevelCapExp(Memorial memoria) =>
        MstEquipmentLevelExp.instance.Search(GetLevelCap(memoria))?.exp ?? 0;

    /// <summary>The card is at its own cap.</summary>
    public static bool GetLevelCompleted(Memorial memoria) => RowOf(memoria)?.levelCap == memoria.level;

    /// <summary>The card is at the highest level of all.</summary>
    public static bool GetCompleted(Memorial memoria) => RowOf(memoria) is not null && memoria.level == MaxLevel;

    /// <summary>The card is the last of its series, and cannot evolve.</summary>
    public static bool GetRarityCompleted(Memorial memoria) =>
        RowOf(memoria) is { } row
        && MstEquipment.instance.list.Last(other => other.equipmentSeriesId == row.equipmentSeriesId).rarity == row.rarity;

    /// <summary>The card as it will be after its evolution.</summary>
    public static Memorial? GetEvolvedMemoriaDummy(Memorial memoria) => RowOf(memoria) is { evolveAvatarsId: > 0 } row
        ? new() { id = memoria.id, mst_id = row.evolveAvatarsId, level = memoria.level, exp = memoria.exp }
        : null;

    /// <summary>A card evolves with another of its kind, or with a material of its rarity.</summary>
    public static bool IsEvolveMaterial(Memorial baseM, Memorial material)
    {
        // Asked for every pair of cards: what needs the whole table comes last.
        var fits = material.mst_id == baseM.mst_id || IsEvolveOnly(material) && GetRarity(material) == GetRarity(baseM);
        if (baseM.id == material.id || !fits) return false;
        if (!GetRarityCompleted(baseM)) return true;

        Log.Info("最大進化済みの翠環録が、ベース指定されています");
        return false;
    }

    public static bool IsNotExistEvolveMaterial(Memorial memoria) =>
        !Array.Exists(Player.memorias ?? [], held => IsEvolveMaterial(memoria, held));

    /// <summary>The player has no second card of this kind.</summary>
    public static bool IsLessThanOne(Memorial memoria) =>
        (Player.memorias ?? []).Count(held => held.mst_id == memoria.mst_id) < 2;

    public static bool IsStrengthOnly(int mst_memoria_id) => GetClass(mst_memoria_id) == EquipmentType.StrengthOnly;

    public static bool IsStrengthOnly(Memorial memoria) => IsStrengthOnly(memoria.mst_id);

    public static bool IsEvolveOnly(int mst_memoria_id) => GetClass(mst_memoria_id) == EquipmentType.EvolveOnly;

    public static bool IsEvolveOnly(Memorial memoria) => IsEvolveOnly(memoria.mst_id);

    public static bool IsMaterial(int mst_memoria_id) => IsStrengthOnly(mst_memoria_id) || IsEvolveOnly(mst_memoria_id);

    public static bool IsMaterial(Memorial memoria) => IsMaterial(memoria.mst_id);

    /// <summary>Whether an owned card is a material; an empty place is none.</summary>
    public static bool IsMaterial(long memoria_id) => GetMemoria(memoria_id) is { } memoria && IsMaterial(memoria);
}
