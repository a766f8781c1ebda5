namespace Tomoshibi;

/// <summary>The player's progress in a story world.</summary>
public sealed class MstWorldToDefaultData : WireRecord
{
    public int id;
    public string? name;
    public WorldType world_type;
    public string? start_at;
    public string? end_at;
    public int advance; // 0 = new, above 1 = cleared
    public bool is_open;
}
