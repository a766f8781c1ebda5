namespace Tomoshibi;

/// <summary>A unit that another player lends for a quest.</summary>
public sealed class SupportCandidate : WireRecord
{
    public SupportUser? support_user;
    public TeamSupportUnitSlot? support_unit;
}

/// <summary>Who lends it: another player, or the game itself.</summary>
public sealed class SupportUser : IdRecord<SupportUser>
{
    public string? name;
    public string? comment;
    public int level;
    public string? logged_in_at;
    public int is_friend;
    public int is_offer_denied; // takes no friend request, or has one from the player already
    public int friend_point; // gained by choosing this support
    public int is_npc;
    public int npc_id;
    public int icon_id;
}
