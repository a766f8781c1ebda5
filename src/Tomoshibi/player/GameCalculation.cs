namespace Tomoshibi;

/// <summary>Prices and gains of memoria cards, copies of units to try things on, and short texts of several screens.</summary>
public static class GameCalculation
{
    public enum SeedMstID
    {
        PowSeed_S = 3011, PowSeed_M, PowSeed_L,
        TecSeed_S = 3021, TecSeed_M, TecSeed_L,
        DefSeed_S = 3031, DefSeed_M, DefSeed_L,
        VitSeed_S = 3041, VitSeed_M, VitSeed_L,
        CrystalJewel = 1000,
    }

    public enum PelvoroCoinMstID { Bronze, Silver, Gold }

    /// <summary>A unit for previews. It has no sphere board: its bonuses are those of the unit copied.</summary>
    public static Unit CopyUnit(Unit unit) => new()
    {
        id = unit.id,
        mst_id = unit.mst_id,
        job_id = unit.job_id,
        level = unit.level,
        additional_level = unit.additional_level,
        exp = unit.exp,
        favorite_level = unit.favorite_level,
        favorite_exp = unit.favorite_exp,
        awake_level = unit.awake_level,
        sphere_board_level = unit.sphere_board_level,
        protect = unit.protect,
        weapon = unit.weapon,
        cloths = unit.cloths?.ToArray(),
        sub_weapons = [.. unit.sub_weapons ?? []],
        sub_cloths = [.. unit.sub_cloths ?? []],
        sphere_panels = [],
    };

    public static MstWeapon.Param? GetDefaultWeapon(int mstUnitId) =>
        OutfitOf(mstUnitId) is { } outfit ? MstWeapon.instance.Search(outfit.bestMuchWeaponId) : null;

    public static List<MstAvatar.Param> GetDefaultAvatar(int mstUnitId)
    {
        if (OutfitOf(mstUnitId) is not { } outfit) return [];

        int[] parts = [outfit.head, outfit.upper, outfit.downer, outfit.accessory1, outfit.accessory2];
        var avatars = parts.Select(MstAvatar.instance.Search).OfType<MstAvatar.Param>().ToList();
        foreach (var avatar in avatars) Log.Info("DefaultAvatar:" + avatar.name);
        return avatars;
    }

    public static TimeSpan ElapsedTime(string time) =>
        TimeManager.TryRead(time, out var since) ? Time.LocalNow - since : default;

    public static TimeSpan GetTimeSpan(string time) => ElapsedTime(time);

    /// <summary>How long ago another player was last there.</summary>
    public static string GetLastLogin(string? time)
    {
        if (!TimeManager.TryRead(time, out _)) return "";

        return ElapsedTime(time!) switch
        {
            { Days: >= 1 } => "1日以上",
            { Hours: >= 1 and var hours } => $"{hours + 1}時間以内",
            { Minutes: >= 31 } => "1時間以内",
            { Minutes: >= 11 } => "30分以内",
            { Minutes: >= 6 } => "10分以内",
            _ => "5分以内",
        };
    }

    public static string GetArenaRank(int arenaRankId) => MstArenaRankList.instance.Search(arenaRankId)?.rank ?? "-";

    /// <summary>What it costs the player to feed cards to another.</summary>
    public static int GetStrengthenCost(Memorial? memoria, Memorial[]? materials) =>
        GetStrengthenCost(Player.GetUser(), memoria, materials);

    /// <inheritdoc cref="GetStrengthenCost(Memorial, Memorial[])"/>
    public static int GetStrengthenCost(User? user, Memorial? memoria, Memorial[]? materials)
    {
        if (memoria is null || materials is null)
        {
            Log.Info("ベースもしくは、素材用メモリアが指定されていません");
            return 0;
        }

        return GetStrengthenCost(user, MemoriaManager.GetGrade(memoria), memoria.level, materials.Length);
    }

    /// <summary>What it costs to feed so many things to one of that grade and level.</summary>
    public static int GetStrengthenCost(User? user, int grade, int level, int materials)
    {
        // The taxes are in the order of the grades.
        var tax = user?.fusion_equipment_taxs?.ElementAtOrDefault(grade - 1)?.tax ?? 0;
        return (int)((long)materials * tax * (9 + level) / 10);
    }

    /// <summary>The experience that the cards give to the one they are fed to.</summary>
    public static int GetStrengthenExp(Memorial memoria, Memorial[] materials) =>
        materials.Sum(material => GetStrengthenExp(memoria, material));

    /// <summary>What it costs the player to evolve a card.</summary>
    public static int GetEvolutionCost(Memorial memoria) => GetEvolutionCost(Player.GetUser(), memoria);

    /// <inheritdoc cref="GetEvolutionCost(Memorial)"/>
    public static int GetEvolutionCost(User? user, Memorial memoria)
    {
        if (MstEquipment.instance.Search(memoria.mst_id) is not { } row)
        {
            Log.Error("該当メモリアが存在しません");
            return 0;
        }

        Log.Info($"メモリア進化　MstId:{row.id} グレード:{row.grade}");
        if (Array.Find(user?.evolve_equipment_taxs ?? [], tax => tax.rarity == row.grade) is { } price) return price.tax;

        Log.Error("メモリア進化費用が存在しません");
        return 0;
    }

    /// <summary>What a thing of that rarity is worth as material, together with the experience that it has.</summary>
    public static float GetMaterialExp(int rarity, int exp) =>
        MstEquipmentLevel.instance.Search(rarity) is { } yield ? yield.baseExp + MathF.Ceiling((float)exp * yield.coefficient / 100) : 0;

    // Every step is rounded up, in single precision.
    static int GetStrengthenExp(Memorial memoria, Memorial material)
    {
        if (MstEquipment.instance.Search(material.mst_id) is not { } row) return 0;
        if (MstEquipmentLevel.instance.Search(row.rarity) is null) return 0;

        var exp = GetMaterialExp(row.rarity, material.exp);
        if (MemoriaManager.IsStrengthOnly(material)) exp += MstEquipmentSpecialExp.instance.Search(material.mst_id)?.exp ?? 0;
        if (MemoriaManager.IsMatchElement(memoria, material))
            exp = MathF.Ceiling(exp * MstConstant.Float(MstConstantType.FUSION_EQUIPMENT_SAME_EXP));
        return (int)MathF.Ceiling(exp * MstConstant.Float(MstConstantType.FUSION_EQUIPMENT_COEFFICIENT_EXP));
    }

    static MstDefaultAvatar.Param? OutfitOf(int mstUnitId)
    {
        var outfit = MstDefaultAvatar.instance.Search(mstUnitId);
        if (outfit is null) Log.Error($"MstDefaultAvatarに情報がありません:MstID={mstUnitId}");
        return outfit;
    }
}
