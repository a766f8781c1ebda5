namespace Tomoshibi;

/// <summary>What a unit's higher friendship level brought.</summary>
public sealed class FriendshipRewardData : WireRecord
{
    public long unit_id;
    public RewardData[]? rewards;
}
