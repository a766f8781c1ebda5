namespace Tomoshibi;

/// <summary>Who lent a unit to the party.</summary>
public sealed class SupportUnitData
{
    public int player_icon_id;
    public int mst_unit_id;
    public string? player_name;
    public string? comment;
    public int player_level;
    public string? logged_in_at;
}
