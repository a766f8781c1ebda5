namespace Tomoshibi;

/// <summary>The expedition under way. Unset times read "0000-00-00 00:00:00".</summary>
public sealed class ExpeditionData : WireRecord
{
    public int mst_expedition_id;
    public string? started_at;
    public string? received_at;
    public string? limited_at; // when the party is back
}
