namespace Tomoshibi.Server;

/// <summary>The memoria cards and the locks on equipment.</summary>
static class MemoriaMethods
{
    const int Evolution = 1;
    const int NormalSuccess = 1;

    [Method("memoria/lock")]
    static Response Lock(Call call)
    {
        var card = CardOf(call.Player, call.Long("id"));
        card.protect = call.Bool("is_protect") ? 1 : 0;
        return new JsonRpc.MemoriaLockRes { is_protect = card.protect == 1 };
    }

    /// <summary>Nobody owns equipment on this server, so there is none to protect.</summary>
    [Method("equipment/protect")]
    static Response Protect(Call call)
    {
        call.Long("equipment_id");
        throw new RefusalException(RefusalCode.NotOwned, "この装備は持っていません。");
    }

    [Method("fusion_memoria/start")]
    static Response Fuse(Call call)
    {
        var player = call.Player;
        var card = CardOf(player, call.Long("base_id"));
        var material = call.Longs("fusion_ids").Select(id => CardOf(player, id)).Distinct().ToArray();
        Call.Require(material.Length > 0 && material.All(used => used != card && used.protect == 0), RefusalCode.NotPossible, "この素材は使えません。");

        if (call.Int("type") == Evolution) Evolve(card);
        else card.exp += material.Sum(used => MstEquipmentLevel.instance.Search(MstEquipment.instance.Search(used.mst_id)!.rarity)!.baseExp);
        foreach (var used in material) player.memorias.Remove(used);
        return new JsonRpc.Fusion_memoriaStartRes { memoria = card, success = NormalSuccess };
    }

    [Method("fusion_memoria/check")]
    static Response Check(Call call) => new JsonRpc.Fusion_memoriaCheckRes { memoria = CardOf(call.Player, call.Long("base_id")) };

    public static Memorial? CardOrNone(PlayerState player, long id) => id > 0 ? CardOf(player, id) : null;

    static Memorial CardOf(PlayerState player, long id)
    {
        var card = player.memorias.Find(card => card.id == id);
        Call.Require(card != null, RefusalCode.NotOwned, "このメモリアは持っていません。");
        return card!;
    }

    static void Evolve(Memorial card)
    {
        var next = MstEquipment.instance.Search(card.mst_id)!.evolveAvatarsId;
        Call.Require(MstEquipment.instance.Search(next) != null, RefusalCode.NotPossible, "このメモリアは進化できません。");
        (card.mst_id, card.level, card.exp) = (next, 1, 0);
    }
}
