/*
 * Answers the client's calls about units: marking, training on quartz, evolving, summoning from
 * soul pieces and lending to others. The handlers read their arguments from the Call, check them
 * with Call.Require and change the player's state in place. Units named by the client are looked
 * up through PlayerState.OwnUnit, which refuses an id the player doesn't hold. The list of
 * evolvable units asks EvolutionOf directly, while the check and the start of an evolution go
 * through Evolving, so both work from the same row. What LendUnits stores in support_unit is what
 * LentUnits later shows.
 */
namespace Tomoshibi.Server;

/// <summary>The player's units: growth, evolution, marks, and the ones that others may borrow.</summary>
static class UnitMethods
{
    const int Evolution = 3;
    const int LentPlaces = 6;
    const int MostQuartz = 10;
    const int StonesPerStar = 5; // for an evolution

    [Method("unit/set_favorite")]
    static Response SetFavorite(Call call)
    {
        var unit = call.Player.OwnUnit(call.Long("unit_id"));
        // Changed before the check, which has to count the new state: taking the mark off the last
        // favourite leaves none and is refused.
        unit.is_favorite = call.Bool("is_favorite");
        // The home page shows one of them.
        Call.Require(call.Player.units.Exists(held => held.is_favorite), "お気に入りが1名に満たなくなるため外せません。");
        return new JsonRpc.UnitSet_favoriteRes { is_favorite = unit.is_favorite };
    }

    [Method("unit/lock")]
    static Response Lock(Call call)
    {
        var unit = call.Player.OwnUnit(call.Long("id"));
        // The record keeps the lock as 1 or 0, while the client sends and gets a bool.
        unit.protect = call.Bool("is_protect") ? 1 : 0;
        return new JsonRpc.UnitLockRes { is_protect = unit.protect == 1 };
    }

    /// <summary>Feeds quartz to a unit, for gold.</summary>
    [Method("unit/fusion")]
    static Response Enhance(Call call)
    {
        var unit = call.Player.OwnUnit(call.Long("user_unit_id"));
        var ids = call.Ints("mst_item_id_list");
        // Ids that are unknown, no quartz or outside the param3 range drop out here, and the
        // length comparison below notices. Repeated ids stay: one sent three times gives three
        // pieces and takes three items.
        MstItem.Param[] quartz =
        [
            .. from id in ids
               let item = MstItem.instance.Search(id)
               where item is { subType: ItemSubType.Quartz, param3: >= 1 and <= 3 }
               select item,
        ];
        // One wrong id refuses the whole call: three ids of which one is no quartz leave two
        // pieces, and 2 is not 3.
        Call.Require(ids.Length is > 0 and <= MostQuartz && quartz.Length == ids.Length, "このアイテムでは強化できません。");
        Call.Require(unit.level < UnitManager.GetMaxLevel(UnitManager.GetRarity(unit.mst_id)), "これ以上は強化できません。");
        // The price depends on the unit as it is before training, so this must stay ahead of
        // Train.
        Goods.TakeGold(call.Player, UserManager.GetEnhanceCost(unit, quartz));
        foreach (var piece in quartz) Goods.TakeItem(call.Player, piece.id, 1);
        // Train changes the unit in place, so the old level is kept for the difference: from 12 to
        // 16 is 4 levels and gives success type 2.
        var level = unit.level;
        Growth.Train(unit, quartz.Sum(piece => piece.param));
        Deeds.Add(call.Player, MissionType.UnitStrength);
        return new JsonRpc.UnitFusionRes { success_type = SuccessOf(unit.level - level) };
    }

    /// <summary>How loudly the screen celebrates: more for more levels.</summary>
    static int SuccessOf(int levels) => levels switch
    {
        0 => 1,
        < 5 => 2,
        _ => 3,
    };

    /// <summary>Whose evolution the player can pay for.</summary>
    [Method("fusion_unit/evolution")]
    static Response ListEvolvable(Call call) => new JsonRpc.Fusion_unitEvolutionRes
    {
        unit_ids = [.. call.Player.units.Where(unit => EvolutionOf(unit) is { } row && CanPay(call.Player, row)).Select(unit => unit.id)],
    };

    /// <summary>What an evolution takes.</summary>
    [Method("fusion_unit/check")]
    static Response CheckEvolution(Call call)
    {
        var (unit, row) = Evolving(call);
        return new JsonRpc.Fusion_unitCheckRes
        {
            unit = unit,
            use_zec = row.needZec,
            item_list = [.. row.Materials.Select(material => new UserItem { mst_item_id = material.Item, amount = material.Amount })],
        };
    }

    [Method("fusion_unit/start")]
    static Response Evolve(Call call)
    {
        var (unit, row) = Evolving(call);
        foreach (var (item, amount) in row.Materials) Goods.TakeItem(call.Player, item, amount);
        Goods.TakeGold(call.Player, row.needZec);
        // Only the master id changes. The unit keeps its own id, so parties and support slots that
        // refer to it still find it.
        unit.mst_id = row.newUnitId;
        Deeds.Add(call.Player, MissionType.UnitEvolve);
        // Counted after the change, so the stars are those of the new form: a rarity of 5 gives 5
        // * 5 = 25 stones.
        var stones = StonesPerStar * UnitManager.GetRarity(unit.mst_id);
        Goods.Give(call.Player, RewardType.Item, (int)ItemManager.MstItemID.FreeStone, stones, call.Now);
        return new JsonRpc.Fusion_unitStartRes { reward_list = new GachaReward { vel = stones } };
    }

    [Method("unit/summon_soulpiece")]
    static Response SummonFromSoulPieces(Call call)
    {
        var piece = call.Int("soulpiece_id");
        var row = MstSoulpieceSummon.instance.list.Find(row => row.soulpieceId == piece);
        // The null test comes first, since the second half reads the row. A character that the
        // player has already can't be summoned this way.
        Call.Require(row is not null && !Goods.HasCharacter(call.Player, row.summonUnitId), "このアイテムでは召喚できません。");
        Goods.TakeItem(call.Player, piece, row.soulpieceAmount);
        call.Results.Add(Goods.Give(call.Player, RewardType.Unit, row.summonUnitId, 1, call.Now));
        call.CountPayment();
        return new JsonRpc.UnitSummon_soulpieceRes();
    }

    [Method("unit/support_list")]
    static Response LentUnits(Call call)
    {
        var id = call.Long("user_id");
        return new JsonRpc.UnitSupport_listRes
        {
            support_slots = id == call.Player.user.id ? [.. call.Player.support_unit] : Neighbours.Find(call.Player, id, call.Now).support_slots,
        };
    }

    /// <summary>Only the ids of what the client sends count: units and cards are taken from the server's own records.</summary>
    [Method("unit/set_support")]
    static Response LendUnits(Call call)
    {
        var player = call.Player;
        var slots = call.Records<TeamSupportUnitSlot>("support_slots");
        // Places run from 1 to 6 and none may come twice: 1, 3, 3 has two distinct places for
        // three slots and is refused. An empty list passes and lends nobody.
        Call.Require(slots.All(slot => slot.seq is >= 1 and <= LentPlaces) && slots.DistinctBy(slot => slot.seq).Count() == slots.Length,
            "助っ人の編成が正しくありません。");
        // Replaces the whole list, so a place that the client leaves out is no longer lent. A
        // missing record or an id of 0 leaves its part of the slot empty. An id that isn't the
        // player's throws before the assignment, and the old list stays.
        player.support_unit = [.. slots.OrderBy(slot => slot.seq).Select(slot => new TeamSupportUnitSlot
        {
            seq = slot.seq,
            unit = slot.unit is { id: not 0 } unit ? player.OwnUnit(unit.id) : null,
            memoria1 = slot.memoria1 is { id: not 0 } first ? player.OwnCard(first.id) : null,
            memoria2 = slot.memoria2 is { id: not 0 } second ? player.OwnCard(second.id) : null,
        })];
        return new JsonRpc.UnitSet_supportRes { support_slots = [.. player.support_unit] };
    }

    [Method("unit/search_support")]
    static Response FindSupports(Call call)
    {
        var place = call.Int("battle_type");
        Call.Require(place is >= 1 and <= LentPlaces, "この属性の助っ人はいません。");
        call.Int("stage_mst_id");
        return new JsonRpc.UnitSearch_supportRes
        {
            support_candidate_list =
            [
                CompanyHelper.Candidate(call.Player, place, call.Now),
                .. Neighbours.All(call.Player, call.Now).Select(person => Neighbours.Candidate(call.Player, person, place)),
            ],
        };
    }

    static (Unit Unit, MstUnitEvolution.Param Row) Evolving(Call call)
    {
        if (call.Int("type") != Evolution) throw call.Malformed("type");
        var unit = call.Player.OwnUnit(call.Long("base_id"));
        // The row belongs to the master id the unit has now; Evolve therefore reads costs and new
        // form from it before and after changing the unit.
        return (unit, EvolutionOf(unit) ?? throw new RefusalException(RefusalCode.NotPossible, "この仲間は進化できません。"));
    }

    /// <summary>
    /// Null when the unit has no evolution, or when the row leads to a unit that the master data
    /// doesn't have, so no unit can evolve into an unknown one.
    /// </summary>
    static MstUnitEvolution.Param? EvolutionOf(Unit unit) =>
        MstUnitEvolution.instance.Search(unit.mst_id) is { } row && MstUnit.instance.Search(row.newUnitId) is not null ? row : null;

    /// <summary>
    /// Only looks and takes nothing: it filters the list, while Evolve leaves payment to Goods.
    /// </summary>
    static bool CanPay(PlayerState player, MstUnitEvolution.Param row) => player.user.zec >= row.needZec
        && row.Materials.All(material => player.items.Exists(item => item.mst_item_id == material.Item && item.amount >= material.Amount));
}
