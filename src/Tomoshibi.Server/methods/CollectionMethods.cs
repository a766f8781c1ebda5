namespace Tomoshibi.Server;

/// <summary>The dictionary of all that the player has met.</summary>
static class CollectionMethods
{
    const int Owned = 2;

    [Method("collection/unit")]
    static Response Units(Call call) => new JsonRpc.CollectionUnitRes
    {
        units = [.. call.Player.units.DistinctBy(unit => unit.mst_id).Select(unit =>
            Entry(unit.mst_id, MstUnit.instance.Search(unit.mst_id)!.dictionaryId, unit.created_at))],
    };

    [Method("collection/memoria")]
    static Response Memorias(Call call) => new JsonRpc.CollectionMemoriaRes
    {
        memorias = [.. call.Player.memorias.DistinctBy(card => card.mst_id).Select(card =>
            Entry(card.mst_id, MstEquipment.instance.Search(card.mst_id)!.dictionaryId, card.created_at))],
    };

    static CollectionData Entry(int mstId, int dictionaryId, string? createdAt) =>
        new() { mst_id = mstId, dictionary_id = dictionaryId, category = Owned, created_at = createdAt };
}
