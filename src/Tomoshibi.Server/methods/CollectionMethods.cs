namespace Tomoshibi.Server;

/// <summary>The dictionary of all that the player has met.</summary>
static class CollectionMethods
{
    const int Met = 1;
    const int Owned = 2;

    /// <summary>Units never leave, they only change their form.</summary>
    [Method("collection/unit")]
    static Response Units(Call call) => new JsonRpc.CollectionUnitRes
    {
        units = [.. call.Player.known_units.Select(met => Entry(met, MstUnit.instance.Search(met.Key)!.dictionaryId, Owned))],
    };

    [Method("collection/memoria")]
    static Response Memorias(Call call) => new JsonRpc.CollectionMemoriaRes
    {
        memorias = [.. call.Player.known_cards.Select(met => Entry(met, MstEquipment.instance.Search(met.Key)!.dictionaryId,
            call.Player.memorias.Exists(card => card.mst_id == met.Key) ? Owned : Met))],
    };

    static CollectionData Entry(KeyValuePair<int, string> met, int dictionaryId, int category) =>
        new() { mst_id = met.Key, dictionary_id = dictionaryId, category = category, created_at = met.Value };
}
