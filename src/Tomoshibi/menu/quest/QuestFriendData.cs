namespace Tomoshibi;

/// <summary>The support that the player takes into a quest.</summary>
public sealed class QuestFriendData : WireRecord
{
    public long id; // the lender
    public int seq; // the lent place
    public int npc_id;
}
