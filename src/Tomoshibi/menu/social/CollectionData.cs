namespace Tomoshibi;

/// <summary>An entry of the dictionary of units and memoria cards that the player has met.</summary>
public sealed class CollectionData : WireRecord
{
    public int mst_id;
    public int dictionary_id;
    public int category; // 0 = not listed, 1 = listed without an owned card
    public string? created_at;
}
