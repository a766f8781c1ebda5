namespace Tomoshibi;

/// <summary>
/// The rules of memoria cards: what they are, how strong, how they grow and evolve, and where they are worn. All
/// answers come from the master tables and the player's store; a missing row gives a neutral one.
/// </summary>
public static partial class MemoriaManager
{
    public const int MaxLevel = 40;

    public static Memorial? GetMemoria(long id) => Player.SearchMemoria(id);

    public static string GetName(int mst_id) => RowOf(mst_id)?.name ?? "";

    /// <summary>The text of the card's ability.</summary>
    public static string? GetDisp2(Memorial memoria) => RowOf(memoria)?.disp2;

    public static EquipmentType GetClass(int mst_memoria_id) =>
        RowOf(mst_memoria_id)?.equipmentType ?? EquipmentType.None;

    public static int GetSeriesID(int mstID) => RowOf(mstID)?.equipmentSeriesId ?? 0;

    public static string GetEventBonus(Memorial memoria) => "";

    public static int GetTotalHP(Memorial memoria) => Grown(memoria, row => (row.hpLv1, row.hpLv40));

    public static int GetTotalAttack(Memorial memoria) => Grown(memoria, row => (row.attackLv1, row.attackLv40));

    public static int GetBaseDefense(Memorial memoria) => Grown(memoria, row => (row.defenseLv1, row.defenseLv40));

    public static int GetTotalDefense(Memorial memoria) => GetBaseDefense(memoria);

    public static int GetRarity(int mst_id) => RowOf(mst_id)?.rarity ?? 1;

    public static int GetRarity(Memorial? memoria) => memoria is null ? 1 : GetRarity(memoria.mst_id);

    public static int GetGrade(int mst_memoria_id) => RowOf(mst_memoria_id)?.grade ?? 0;

    public static int GetGrade(Memorial? memoria) => memoria is null ? 1 : GetGrade(memoria.mst_id);

    /// <summary>The icon's frame.</summary>
    public static int GetRarityGradeIndex(int mst_memoria_id) =>
        PlayerUtils.RarityGradeIndex(GetGrade(mst_memoria_id), GetRarity(mst_memoria_id));

    /// <summary>The tag that a unit needs to wear the card; 0 when any unit can.</summary>
    public static int GetEquipTagID(Memorial? memoria)
    {
        if (memoria is null) return 0;

        var series = GetSeriesID(memoria.mst_id);
        return MstEquipmentLimits.instance.list.Find(row => row.equipmentSeriesId == series)?.tagsId ?? 0;
    }

    /// <summary>The two cards are of one class, which makes enhancing give more.</summary>
    public static bool IsMatchElement(Memorial a, Memorial b) =>
        RowOf(a) is { } rowA && RowOf(b) is { } rowB && rowA.equipmentType == rowB.equipmentType;

    /// <summary>How many cards and pieces of equipment the player can have, together.</summary>
    public static int GetMaxPossession() => Player.initialized ? UserManager.GetMaxMemoriaPossession() : 0;

    /// <summary>A copy to try things on, or a blank card.</summary>
    public static Memorial MakeMemoria(Memorial? memoria) => memoria is null
        ? new() { level = 1, created_at = "" }
        : new()
        {
            id = memoria.id,
            mst_id = memoria.mst_id,
            level = memoria.level,
            exp = memoria.exp,
            protect = memoria.protect,
            created_at = memoria.created_at,
        };

    /// <summary>Something to show for a card that the player does not own.</summary>
    public static Memorial? MakeDummyMemoria(int mst_memoria_id) =>
        RowOf(mst_memoria_id) is null ? null : new() { mst_id = mst_memoria_id, level = 1, created_at = "" };

    /// <summary>A placeholder of the dictionary for a card that the player has never had.</summary>
    public static bool IsDictionaryUndiscovered(Memorial memoria) => memoria is { id: 0, created_at: "dummy" };

    /// <summary>A placeholder of the dictionary for a card that the player once had.</summary>
    public static bool IsDictionaryNotPossession(Memorial memoria) =>
        memoria.id == 0 && !IsDictionaryUndiscovered(memoria);

    // The "Lv40" columns hold the values at the card's own cap.
    static int Grown(Memorial memoria, Func<MstEquipment.Param, (int First, int Last)> stat)
    {
        if (RowOf(memoria) is not { } row) return 0;

        var (first, last) = stat(row);
        return PlayerUtils.LerpByLevel(first, last, memoria.level, row.levelCap, levelClip: true);
    }

    static MstEquipment.Param? RowOf(int mst_id) => MstEquipment.instance.Search(mst_id);

    static MstEquipment.Param? RowOf(Memorial memoria) => RowOf(memoria.mst_id);
}
