namespace Tomoshibi.Server;

/// <summary>The dictionary of all that the player has met: what was had once stays readable, also when it is gone.</summary>
static class CollectionMethods
{
    const int Seen = 1;
    const int Owned = 2;

    [Method("collection/unit")]
    static Response Units(Call call) => new JsonRpc.CollectionUnitRes
    {
        units = Entries(call.Player.known_units, call.Player.seen_units, static id => MstUnit.instance.Search(id)?.dictionaryId),
    };

    [Method("collection/memoria")]
    static Response Memorias(Call call) => new JsonRpc.CollectionMemoriaRes
    {
        memorias = Entries(call.Player.known_cards, call.Player.seen_cards, static id => MstEquipment.instance.Search(id)?.dictionaryId),
    };

    // Owned ones first: of a series, the client shows the first entry. What an update has taken out of the tables is left out.
    static CollectionData[] Entries(Dictionary<int, string> known, Dictionary<int, string> seen, Func<int, int?> dictionaryIdOf)
    {
        return
        [
            .. known.Select(met => Entry(met, Owned)).Concat(seen.ExceptBy(known.Keys, met => met.Key).Select(met => Entry(met, Seen)))
                .OfType<CollectionData>(),
        ];

        CollectionData? Entry(KeyValuePair<int, string> met, int category) => dictionaryIdOf(met.Key) is not { } id ? null
            : new() { mst_id = met.Key, dictionary_id = id, category = category, created_at = met.Value };
    }
}
