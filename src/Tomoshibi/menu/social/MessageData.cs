/*
 * Carries a conversation as wire records: MessageData holds the list of Message entries, each with
 * its sender and its target. Lists and texts may be null.
 */
namespace Tomoshibi;

/// <summary>The direct messages between two players.</summary>
public sealed class MessageData : WireRecord
{
    public Message[]? logs;
    public string? request_time;
}

public sealed class Message : WireRecord
{
    public int sender_user_id;
    public string? sender_name;
    public int sender_style_id;
    public int target_user_id;
    public string? target_name;
    public int target_style_id;
    public int type;
    public string? text;
    public string? created_at;
}
