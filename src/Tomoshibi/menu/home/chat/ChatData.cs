namespace Tomoshibi;

/// <summary>The messages of a chat channel.</summary>
public sealed class ChatData : WireRecord
{
    public Chat[]? logs;
    public string? request_time;
}

/// <summary>One chat message.</summary>
public sealed class Chat : WireRecord
{
    public int user_id;
    public string? name;
    public int style_id; // the master unit whose icon stands for the writer
    public int type; // 2 = stamp
    public string? text;
    public string? created_at;
    public bool my_flg;
}
