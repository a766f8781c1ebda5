namespace Tomoshibi.Server;

/// <summary>The dictionary of all that the player has met: what was had once stays readable, also when it is gone.</summary>
static class CollectionMethods
{
    const int Seen = 1;
    const int Owned = 2;

    [Method("collection/unit")]
    static Response Units(Call call) => new JsonRpc.CollectionUnitRes
    {
        units = Entries(call.Player.known_units, call.Player.seen_units, id => MstUnit.instance.Search(id)!.dictionaryId),
    };

    [Method("collection/memoria")]
    static Response Memorias(Call call) => new JsonRpc.CollectionMemoriaRes
    {
        memorias = Entries(call.Player.known_cards, call.Player.seen_cards, id => MstEquipment.instance.Search(id)!.dictionaryId),
    };

    // Owned ones first: of a series, the client shows the first entry.
    static CollectionData[] Entries(Dictionary<int, string> known, Dictionary<int, string> seen, Func<int, int> dictionaryIdOf)
    {
        return [.. known.Select(met => Entry(met, Owned)), .. seen.ExceptBy(known.Keys, met => met.Key).Select(met => Entry(met, Seen))];

        CollectionData Entry(KeyValuePair<int, string> met, int category) =>
            new() { mst_id = met.Key, dictionary_id = dictionaryIdOf(met.Key), category = category, created_at = met.Value };
    }
}
