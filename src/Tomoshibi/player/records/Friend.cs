namespace Tomoshibi;

/// <summary>Another player: a friend, an applicant or a search hit.</summary>
public sealed class Friend : WireRecord
{
    public User? user;
    public Unit? leader_unit;
    public int is_gift_friend_point; // 1 once friend points were sent to this friend
    public int mst_icon_id;
    public TeamSupportUnitSlot[]? support_slots;
}
