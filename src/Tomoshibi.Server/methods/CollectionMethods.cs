namespace Tomoshibi.Server;

/// <summary>The dictionary of all that the player has met: what was had once stays readable, also when it is gone.</summary>
static class CollectionMethods
{
    const int Owned = 2;

    [Method("collection/unit")]
    static Response Units(Call call) => new JsonRpc.CollectionUnitRes
    {
        units = [.. call.Player.known_units.Select(met => Entry(met, MstUnit.instance.Search(met.Key)!.dictionaryId))],
    };

    [Method("collection/memoria")]
    static Response Memorias(Call call) => new JsonRpc.CollectionMemoriaRes
    {
        memorias = [.. call.Player.known_cards.Select(met => Entry(met, MstEquipment.instance.Search(met.Key)!.dictionaryId))],
    };

    static CollectionData Entry(KeyValuePair<int, string> met, int dictionaryId) =>
        new() { mst_id = met.Key, dictionary_id = dictionaryId, category = Owned, created_at = met.Value };
}
