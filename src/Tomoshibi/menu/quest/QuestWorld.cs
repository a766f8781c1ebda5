namespace Tomoshibi;

/// <summary>An event or special quest world, with its opening hours and the player's progress.</summary>
public sealed class QuestWorld : WireRecord
{
    public int id;
    public string? name;
    public WorldType world_type;
    public int priority;
    public int release_item; // the key that opens it
    public string? start_at;
    public string? end_at;
    public QuestInterval[]? intervals;
    public bool is_open;
    public string? opened_at; // both set while a key holds it open
    public string? close_at;
    public int limit_count; // entries made in the window
    public UserSection[]? sections;
}

/// <summary>A window in which a world is open: a day of the week (0 every day, 1 Sunday to 7 Saturday) and its hours.</summary>
public sealed class QuestInterval : WireRecord
{
    public int id;
    public int group_id;
    public int day;
    public string? start_time;
    public string? end_time;
    public int limit_max; // entries allowed, 0 = any number
}
