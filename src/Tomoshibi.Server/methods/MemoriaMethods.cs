/*
 * Locks memoria cards and fuses them into one another. Fuse finds the base card and its material
 * among the player's own, then leaves the work to Evolve for type 1 and to Enhance for other
 * types. Both check their own conditions, take the gold and change the card in place; Fuse removes
 * the material afterwards. The lock set by Lock keeps a card from being used as material.
 */
namespace Tomoshibi.Server;

/// <summary>The memoria cards and the locks on equipment.</summary>
static class MemoriaMethods
{
    const int Evolution = 1;
    const int NormalSuccess = 1;

    [Method("memoria/lock")]
    static Response Lock(Call call)
    {
        var card = call.Player.OwnCard(call.Long("id"));
        card.protect = call.Bool("is_protect") ? 1 : 0;
        return new JsonRpc.MemoriaLockRes { is_protect = card.protect == 1 };
    }

    /// <summary>Nobody owns equipment on this server, so there is none to protect.</summary>
    [Method("equipment/protect")]
    static Response Protect(Call call)
    {
        call.Long("equipment_id");
        throw new RefusalException(RefusalCode.NotOwned, "この翠環録は持っていません。");
    }

    [Method("fusion_memoria/start")]
    static Response Fuse(Call call)
    {
        var player = call.Player;
        var card = player.OwnCard(call.Long("base_id"));
        // An id sent twice counts once; otherwise one card would add its experience twice.
        var material = call.Longs("fusion_ids").Select(player.OwnCard).Distinct().ToArray();
        // All is true for an empty array, so the length is tested too. The base card can't be its
        // own material, since it would be removed at the end.
        Call.Require(material.Length > 0 && material.All(used => used != card && used.protect == 0), "この素材は使えません。");

        if (call.Int("type") == Evolution) Evolve(player, card, material);
        else Enhance(player, card, material);
        // Comes last, so a fusion refused for its conditions or its price doesn't reach the
        // removal.
        foreach (var used in material) player.memorias.Remove(used);
        return new JsonRpc.Fusion_memoriaStartRes { memoria = card, success = NormalSuccess };
    }

    [Method("fusion_memoria/check")]
    static Response Check(Call call) => new JsonRpc.Fusion_memoriaCheckRes { memoria = call.Player.OwnCard(call.Long("base_id")) };

    static void Enhance(PlayerState player, Memorial card, Memorial[] material)
    {
        Call.Require(!MemoriaManager.GetLevelCompleted(card), "この翠環録は最大レベルです。");
        Goods.TakeGold(player, GameCalculation.GetStrengthenCost(player.user, card, material));
        // Experience above the cap is lost: with a cap of 1000, 900 + 300 ends at 1000.
        card.exp = Math.Min(card.exp + GameCalculation.GetStrengthenExp(card, material), MemoriaManager.GetLevelCapExp(card));
        Growth.Level(card);
        Deeds.Add(player, MissionType.MemoriaStrength);
    }

    static void Evolve(PlayerState player, Memorial card, Memorial[] material)
    {
        // A card missing from the table gives 0, and the check below refuses an id that has no
        // entry.
        var next = MstEquipment.instance.Search(card.mst_id)?.evolveAvatarsId ?? 0;
        Call.Require(
            MstEquipment.instance.Search(next) is not null
                && material.Length == 1 && MemoriaManager.IsEvolveMaterial(card, material[0]),
            "この翠環録は進化できません。");
        Goods.TakeGold(player, GameCalculation.GetEvolutionCost(player.user, material[0]));
        // Only the kind of card changes; it stays the same object, with its id, experience and
        // lock untouched here.
        card.mst_id = next;
        Deeds.Add(player, MissionType.MemoriaEvolve);
    }
}
